import type { Box } from '../../engine';
import type { ItemViewBase } from '../../ui/page/ItemViewBase';
import type { Scope } from '../../ui/page/Scope';

export interface Rows {
  /** Where a row starts, by how many there are in all. */
  readonly starts: readonly [one: number, two: number, more: number];
  readonly stepX: number;
  readonly stepY: number;
  /** Below the heading of the box. */
  readonly top: number;
}

/** Puts cells into a box, three in a row; an empty box is hidden. They end with the page. */
export function fillRows(scope: Scope<object>, box: Box, cells: readonly ItemViewBase[], rows: Rows): void {
  const { starts, stepX, stepY, top } = rows;
  const x = starts[Math.min(cells.length, 3) - 1];
  cells.forEach((cell, i) => {
    cell.position.set(x + (i % 3) * stepX, top + Math.floor(i / 3) * stepY);
    box.addChild(cell);
    scope.add(() => cell.destroy());
  });
  box.visible = cells.length > 0;
  box.height = top + Math.ceil(cells.length / 3) * stepY;
}
