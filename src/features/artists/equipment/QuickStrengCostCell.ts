/*
 * Shows one pair of item and count by passing it on to an ItemTipGrid that is built on the cell's
 * own view.
 */
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** An item that all the strengthening costs. */
export class QuickStrengCostCell extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  private readonly cell = new ItemTipGrid(this.view);

  override set dataSource([item, count]: readonly [item: number, count: number]) {
    this.cell.setData(item, count, true);
  }
}
