/*
 * Draws one lot in the list of the auction room, with a thicker outline and a frame for the one
 * that is up. The room page works out the state and hands it in, so the cell decides nothing
 * itself.
 */
import { TemplateStore } from '../../../../templates/TemplateStore';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import type { AuctionGoods } from '../../AuctionGoods';
import { lotPicture, stampOf } from './pictures';

export const LotState = { NONE: 0, PASSED: 1, SOLD: 2 } as const;

export interface LotCell {
  readonly goods: AuctionGoods;
  readonly state: number;
  readonly isSelected: boolean;
}

/** A lot in the row of all. */
export class AuctionGoodsCell extends ItemViewBase {
  override readonly viewName = 'component.JingPai_JPUI';

  override set dataSource({ goods, state, isSelected }: LotCell) {
    const { view } = this;
    view.image_goods.skin = lotPicture(goods.id);
    view.txt_name.text = TemplateStore.getAuction_goodsTempById(goods.id)?.title ?? '';
    view.txt_name.stroke = isSelected ? 5 : 3;
    view.image_select.visible = isSelected;
    view.image_stamp.visible = state !== LotState.NONE;
    // PASSED gets the other stamp; the skin stays untouched while the stamp is hidden.
    if (state !== LotState.NONE) view.image_stamp.skin = stampOf(state === LotState.SOLD);
  }
}
