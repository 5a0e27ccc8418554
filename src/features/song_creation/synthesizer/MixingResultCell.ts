/*
 * Draws one outcome of the wheel in an item grid. Assigning the data asks thingOf for the item and
 * its count, and then either hides the view or fills the grid, which the scope empties again.
 */
import type { Row } from '../../../templates/rows';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { type Cell, thingOf } from './wheel';

export interface MixingResult {
  readonly cell: Cell;
  readonly scale: Row<'tb_lz2_guochang'>;
  readonly multiplier: number;
}

/** Something that the wheel has brought. */
export class MixingResultCell extends ItemViewBase {
  override readonly viewName = 'component.T_wpk2UI';
  private grid!: ItemGrid;

  protected override onCreate(): void {
    this.grid = new ItemGrid(this.view);
    this.scope.add(() => this.grid.clear());
  }

  override set dataSource({ cell, scale, multiplier }: MixingResult) {
    const [item, count] = thingOf(cell, scale, multiplier);
    // A cell with neither picture nor item, such as a doubling without one, stays hidden.
    this.view.visible = !!(cell.show || item);
    if (cell.show) this.grid.setData(cell.show);
    else if (item) this.grid.setData(item, count, true);
  }
}
