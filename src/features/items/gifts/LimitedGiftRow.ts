/*
 * Paints one limited pack and handles its purchase, with the setter keeping the row that a later
 * tap works from. The bought count is read again at the tap, so a pack that has been used up since
 * it was painted is still refused.
 */
import { app } from '../../../core/app';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { buyForMoney } from '../../../ui/root/buyForMoney';
import { colored } from './giftLooks';
import { boughtOf, type GiftRow } from './giftRows';

const CELLS = 4;

/** A pack of which each player can buy so many. */
export class LimitedGiftRow extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.LiBaoRuKouT_XQT1UI';
  private row!: GiftRow;

  protected override onCreate(): void {
    this.scope.tap(this.view.$price, this.buy);
  }

  override set dataSource(row: GiftRow | null) {
    if (!row) return;
    this.row = row;
    const { title, reward, goal, count: limit } = row;
    const count = boughtOf(row);
    const name = title + colored(`(限购:${count}/${limit})`, count < limit);
    this.updateGiftView({ name, rewards: reward, price: goal, limit, count }, CELLS);
  }

  private buy(): void {
    const { type, id, goal, count, recharge_id } = this.row;
    // The limit comes before the price, so it also stops free packs. A goal of 0 skips payment and
    // asks the server directly.
    if (boughtOf(this.row) >= count) app.showTip('当前无法购买！~');
    else if (goal > 0) buyForMoney(recharge_id, id);
    else app.network.call_yunying_huodong_base(type, id, 0, 0);
  }
}
