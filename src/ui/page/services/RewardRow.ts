import { StringUtil } from '../../../core/base/text/StringUtil';
import type { View } from '../../../engine';
import { ItemTipGrid } from '../cells/ItemTipGrid';

/** A row of item cells that shows a reward. */
export class RewardRow {
  private readonly cells: ItemTipGrid[] = [];

  /** Takes the item cells of a view whose names are the pattern with `count` numbers from `from` on. */
  constructor(view: View, pattern: string, from: number, count: number) {
    for (let i = from; i < from + count; i++) {
      const cell = (view as any)[StringUtil.substitute(pattern, i)];
      if (!cell) continue;
      cell.visible = false;
      this.cells.push(new ItemTipGrid(cell));
    }
  }

  /** Shows [id, count, id, count …] and returns where the last cell ends. */
  update(list: readonly number[]): number {
    let edge = 0;
    this.cells.forEach((cell, i) => {
      const { viewUI } = cell;
      viewUI.visible = 2 * i < list.length;
      if (!viewUI.visible) return;
      cell.setData(list[2 * i], list[2 * i + 1], true);
      edge = viewUI.x + viewUI.width * viewUI.scaleX;
    });
    return edge;
  }

  clear(): void {
    for (const cell of this.cells) cell.destroy();
  }
}
