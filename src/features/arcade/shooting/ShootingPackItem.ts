/*
 * Shows a won item and its count in a cell that is built once with the view and refilled whenever
 * dataSource is set.
 */
import type { Row } from '../../../templates/rows';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

interface Won {
  readonly data: Row<'tb_item'>;
  readonly count: number;
}

/** Something that has been won in this game. */
export class ShootingPackItem extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  private cell: ItemTipGrid | undefined;

  protected override onCreate(): void {
    this.cell = new ItemTipGrid(this.view, false);
  }

  /**
   * Null hides the whole view and clears the cell; the next value makes it visible again.
   */
  override set dataSource(won: Won | null) {
    // Made with the view.
    this.view.visible = !!won;
    if (won) this.cell?.setData(won.data, won.count, true);
    else this.cell?.clear();
  }
}
