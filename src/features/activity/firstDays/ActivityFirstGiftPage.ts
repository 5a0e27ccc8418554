/*
 * Shows today's newcomer gift, or tomorrow's once today's is taken, and asks the server for
 * today's. Drawing happens in updateInfo, run by changes of the watched fields and by a new hour;
 * it closes the page when no gift is left to show.
 */
import { app } from '../../../core/app';
import { StringUtil } from '../../../core/text/StringUtil';
import { timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import { giftDay, isGiftTaken, newcomerGift } from './newcomerGift';

const CELLS = 3;
/** The way out comes when the player has had time to look. */
const LOOK = 3000;

/** A gift for each of the company's first days. */
export class ActivityFirstGiftPage extends PageBase {
  override readonly viewName = 'activity.ShouRiXinShouLiBaoUI';
  protected override _asset = [`${AssetPath.atlas_ui}shourixinshou.atlas`];
  /**
   * No real hour equals -1, so the first check draws.
   */
  private hour = -1;

  protected override onOpen(): void {
    const { view, scope } = this;
    this.initGridView('item_{0}', 0, CELLS, true);
    view.btn_close_1.visible = false;
    timer.once(LOOK, this, () => {
      view.btn_close_1.visible = true;
    });
    scope.tap(view.btn_close_1, this.close);
    scope.tap(view.btn_get, this.take);
    scope.watch(app.activityMgr, ['ActNewPlayer', 'ActNewPlayerBit'], this.updateInfo);
    scope.everySecond(this.checkHour);
  }

  /** Gifts wait for an hour, or for another day. */
  private checkHour(): void {
    // The clock counts seconds, while getHours is given milliseconds.
    const hour = Sync.getHours(app.now * 1000);
    if (hour === this.hour) return;
    this.hour = hour;
    this.updateInfo();
  }

  private updateInfo(): void {
    const { image_title, txt_condition, txt_pro, btn_get } = this.view;
    const today = giftDay();
    const isTaken = isGiftTaken(today);
    // Days count from 0: with day 1 taken, day 2 is shown under picture tu_zi3.
    const day = isTaken ? today + 1 : today;
    const gift = newcomerGift(day);
    // Reached when the last day's gift is taken, as the day after it has none.
    if (!gift) {
      app.showTip('活动已结束');
      this.close();
      return;
    }
    const { reward, desc, target, isHour, progress, isReached } = gift;
    this.updateGridView(reward);
    image_title.skin = `${AssetPath.ui}shourixinshou/tu_zi${day + 1}.png`;
    txt_condition.text = StringUtil.substitute(desc, target);
    txt_pro.text = isTaken
      ? '明日开启'
      : StringUtil.substitute(isHour ? '进度：{0}点/{1}点' : '进度：{0}/{1}', progress, target);
    txt_pro.color = !isTaken && isReached ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    // Only the look: a tap still gets through and take() answers with the reason.
    btn_get.gray = isTaken || !isReached;
  }

  private take(): void {
    // Works on today even while the view shows tomorrow. The server counts from 1, so day 1 is
    // asked for as 2.
    const day = giftDay();
    const gift = newcomerGift(day);
    if (isGiftTaken(day)) app.showTip('今日奖励已领取~');
    else if (gift?.isReached) app.network.call_act_new_player_gift(day + 1);
    else app.showTip(gift?.isHour ? '时间还没到~' : '目标尚未达成~');
  }
}
