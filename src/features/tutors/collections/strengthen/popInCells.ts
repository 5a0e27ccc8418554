import { type List, timer, tween } from '../../../../engine';

const STEP = 80;

/** Lets the cells of a list grow to their size, one after the other. The result ends that. */
export function popInCells(list: List): () => void {
  const cells = [...list.cells];
  cells.forEach((cell, i) => {
    cell.scaleBoth(0);
    timer.once(STEP * (i + 1), cells, () => tween.to(cell, { scaleX: 1, scaleY: 1 }, 300, 'sineOut'));
  });
  return () => {
    timer.clearAll(cells);
    for (const cell of cells) {
      if (cell.destroyed) continue;
      tween.clearAll(cell);
      cell.scaleBoth(1);
    }
  };
}
