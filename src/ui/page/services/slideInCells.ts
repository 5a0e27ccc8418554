import { type List, timer, tween } from '../../../engine';

const OUTSIDE = -720;

/** Lets the cells of a list slide in from the left, one after the other. The result ends that and puts them in place. */
export function slideInCells(list: List, delay = 100, step = 50): () => void {
  const slides = list.cells.map((cell) => ({ cell, x: cell.x }));
  slides.forEach(({ cell, x }, i) => {
    cell.x = OUTSIDE;
    timer.once(delay + step * i, slides, () => tween.to(cell, { x }, 300, 'sineOut'));
  });
  return () => {
    timer.clearAll(slides);
    for (const { cell, x } of slides) {
      if (cell.destroyed) continue;
      tween.clearAll(cell);
      cell.x = x;
    }
  };
}
