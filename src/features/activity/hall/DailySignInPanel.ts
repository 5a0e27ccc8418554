/*
 * Fills a list with the month's sign-in rewards and refreshes it when the player's data change or
 * the day turns. Both ways end in initSignData, which hands the rewards to the list again. The
 * check for a new day runs each second and compares the current day with the stored one.
 */
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { SignInDayCell } from './SignInDayCell';
import { signRewards, signTimeLeft } from './signIn';

/** A present for each day of the month. */
export class DailySignInPanel extends InsertedPanel<'activity.HuoDongDaTingUI'> {
  private day = 0;

  protected override onOpen(): void {
    super.onOpen();
    this.view.list_sign.itemRender = SignInDayCell;
    this.scope.watch(app.player, ['SignInGetBit', 'PlayerBit', 'SignId', 'SignInBeginTm'], this.initSignData);
    this.scope.everySecond(this.updateTime);
    this.day = app.activityMgr.getcurday();
    this.initSignData();
  }

  protected override onClose(): void {
    super.onClose();
    this.view.list_sign.array = [];
  }

  private initSignData(): void {
    const rewards = signRewards();
    // With no rewards at hand the list keeps what it showed before.
    if (rewards.length > 0) this.view.list_sign.array = rewards;
  }

  private updateTime(): void {
    const left = signTimeLeft();
    if (left > 0)
      this.view.lab_qr_time.text = `${left <= DAY ? '今日24点' : Sync.getTimeShortStr6(left)}后重置`;
    const day = app.activityMgr.getcurday();
    // The cells draw themselves by today's number, so a new day needs a refresh even if no player
    // field has changed.
    if (day === this.day) return;
    this.day = day;
    this.initSignData();
  }
}
