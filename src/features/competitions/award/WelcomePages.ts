import { app } from '../../../core/app';
import { timer } from '../../../engine/time/Timer';
import { PlayerData } from '../../../objects/player/PlayerData';
import { PageClass } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';
import { isFree, offer, whenFree } from '../../../ui/results/offers';
import { isGuided } from '../../../ui/root/gates';
import { ActivityMgr } from '../../activity/ActivityMgr';

const { BIT_BUY_YUE_KA1, BIT_BUY_YUE_KA2 } = PlayerData;
const PAUSE = 1000;
/** Newcomers have enough to look at. */
const FIRST_DISTRICT = 2;
const RECHARGED = 6;

/** What a player may be offered when he comes: the first page that concerns him, and that the game has. */
const offers: readonly (readonly [page: number, concerns: () => boolean])[] = [
  [PageId.FIRST_RECHARGE_PAGE, () => app.activityMgr.GetActShouChong() < RECHARGED],
  [
    PageId.ACTIVITY_YK_PAGE,
    () => ![BIT_BUY_YUE_KA1, BIT_BUY_YUE_KA2].some((card) => app.player.GetPlayerBit(card)),
  ],
];

/** What greets the player once nothing else wants him: the profit of his absence, then an offer. */
export class WelcomePages {
  private hasOffered = false;

  /** Shows them after a moment, or once the player has read what else there is. */
  showOffline(): void {
    const { is_open, is_over } = app.guideMgr;
    if (!is_open || (!isGuided() && is_over)) timer.once(PAUSE, this, this.showProfit);
  }

  /** Makes the offer, once in a visit. */
  checkPage(): void {
    if (this.hasOffered) return;
    this.hasOffered = true;
    const show = () => {
      const due = offers.find(([page, concerns]) => PageClass.getPageClass(page) && concerns());
      if (due) offer(due[0]);
    };
    PageClass.load(() => whenFree(show));
  }

  end(): void {
    timer.clearAll(this);
  }

  private async showProfit(): Promise<void> {
    if (isGuided() || app.player.GetJieQu() < FIRST_DISTRICT) return;
    if (!isFree()) {
      timer.once(PAUSE, this, this.showProfit);
      return;
    }
    if (app.player.checkShowOffline() && !ActivityMgr.SHOW_OFFLINE_PROFIT_STATE)
      await app.uiRoot.general.openAndWait(PageId.OFFLINE_PROFIT_PAGE);
    this.checkPage();
  }
}
