import { StringUtil } from '../../../core/text/StringUtil';
import type { View } from '../../../engine';
import type { ItemCell } from '../cells/ItemGridBase';
import { ItemTipGrid } from '../cells/ItemTipGrid';

/** A row of item cells that shows a reward. */
export class RewardRow {
  private readonly cells: ItemTipGrid[] = [];
  private readonly places: readonly number[];

  /**
   * Takes the item cells of a view whose names are the pattern with `count` numbers from `from` on. A centred row keeps
   * its middle when fewer are shown.
   */
  constructor(
    view: View,
    pattern: string,
    from: number,
    count: number,
    private readonly isCentred = false,
  ) {
    for (let i = from; i < from + count; i++) {
      const cell = (view as View & Record<string, ItemCell | undefined>)[StringUtil.substitute(pattern, i)];
      if (!cell) continue;
      cell.visible = false;
      this.cells.push(new ItemTipGrid(cell));
    }
    this.places = this.cells.map(({ viewUI }) => viewUI.x);
  }

  /** Shows [id, count, id, count …] and returns where the last cell ends. */
  update(list: readonly number[]): number {
    let edge = 0;
    const { places } = this;
    const last = Math.min(Math.ceil(list.length / 2), places.length) - 1;
    const shift = this.isCentred && last >= 0 ? (places[places.length - 1] - places[last]) / 2 : 0;
    this.cells.forEach((cell, i) => {
      const { viewUI } = cell;
      viewUI.visible = i <= last;
      if (!viewUI.visible) return;
      cell.setData(list[2 * i], list[2 * i + 1], true);
      viewUI.x = places[i] + shift;
      edge = viewUI.x + viewUI.width * viewUI.scaleX;
    });
    return edge;
  }

  /** Leaves the cells where they were, for the next row of the same view. */
  clear(): void {
    this.cells.forEach((cell, i) => {
      const { viewUI } = cell;
      if (!viewUI.destroyed) viewUI.x = this.places[i];
      cell.destroy();
    });
  }
}
