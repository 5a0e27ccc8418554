/*
 * Passes a pair from FurnitureShopTab on to an inner list of FurnitureShopCell.
 */
import type { Row } from '../../../templates/rows';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { FurnitureShopCell } from './FurnitureShopCell';

/** Two pieces of furniture beside each other. */
export class FurnitureShopRow extends ItemViewBase {
  override readonly viewName = 'component.ZhuangXiuT_JJSC1UI';

  protected override onCreate(): void {
    this.view.list.itemRender = FurnitureShopCell;
  }

  /**
   * The last pair may hold a single piece, which leaves the second position without a cell.
   */
  override set dataSource(pair: readonly Row<'tb_zhuangxiu'>[]) {
    this.view.list.array = [...pair];
  }
}
