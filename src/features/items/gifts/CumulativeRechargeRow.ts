/*
 * Draws one reward for payments, either for a single day or for the total, and lets the player
 * claim it or go and pay. Each setting of dataSource works out one state from the day, the claim
 * and the sum paid, and that state decides which one of three pictures and two buttons is visible.
 */
import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { openRecharge } from '../../../ui/root/openPage';
import { colored } from './giftLooks';
import { type GiftRow, isClaimed, isDaily, paidFor } from './giftRows';

/** What comes for so much paid, on a day or in all. */
export class CumulativeRechargeRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.LiBaoRuKouT_XQT3UI';
  private row!: GiftRow;

  protected override onCreate(): void {
    const { btn_go, btn_get } = this.view;
    this.initGridView('view_item{0}', 0, 4);
    this.scope.tap(btn_go, () => openRecharge());
    this.scope.tap(btn_get, () => app.network.call_yunying_huodong_base(this.row.type, this.row.id, 0, 0));
  }

  override set dataSource(row: GiftRow | null) {
    if (!row) return;
    this.row = row;
    const { id, goal, reward } = row;
    const { view } = this;
    const paid = paidFor(row);
    const label = isDaily(row) ? `第${id}日充值${goal}元` : `累计充值${goal}元`;
    const progress = `(已累计:${paid}/${goal})`;
    view.txt_name.innerHTML = label + colored(progress, paid >= goal);
    this.updateGridView(reward);

    const state = this.state;
    view.image_close.visible = state === 'closed';
    view.image_miss.visible = state === 'missed';
    view.image_got.visible = state === 'claimed';
    view.btn_get.visible = state === 'reached';
    view.btn_go.visible = state === 'open';
  }

  private get state(): 'closed' | 'missed' | 'claimed' | 'reached' | 'open' {
    const { row } = this;
    // The counter starts at 0 while the ids of the days start at 1. With a counter of 2 today is
    // 3: row 4 is closed, an unpaid row 2 is missed, and an unpaid row 3 is open.
    const today = app.activityMgr.GetActTianTianDay() + 1;
    if (isDaily(row) && row.id > today) return 'closed';
    // Tested before the sum, because a claimed row has usually reached its goal too and would
    // offer its button again.
    if (isClaimed(row)) return 'claimed';
    if (paidFor(row) >= row.goal) return 'reached';
    return isDaily(row) && row.id < today ? 'missed' : 'open';
  }
}
