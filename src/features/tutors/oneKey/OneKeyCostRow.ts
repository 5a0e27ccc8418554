/*
 * Shows one pair of item and count in a grid cell, and clears the cell if either of the two is 0.
 */
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/** An item that is used up, with its count. */
export class OneKeyCostRow extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  private cell!: ItemTipGrid;

  protected override onCreate(): void {
    this.cell = new ItemTipGrid(this.view);
  }

  override set dataSource([item, count]: readonly [item: number, count: number]) {
    // The bare read is there for its effect: the cell is made in onCreate and must exist before
    // the next line uses it.
    this.view;
    if (item && count) this.cell.setData(item, count);
    else this.cell.clear();
  }

  protected override onDestroy(): void {
    this.cell?.destroy();
    super.onDestroy();
  }
}
