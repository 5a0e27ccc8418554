import { type Node, timer, tween } from '../../../engine';

const SCREEN = 720;

/** Lets the cells of a list, or other boxes, slide in from the left one after the other. The result ends that, with all in place. */
export function slideInCells(
  list: { readonly cells: readonly Node[] },
  delay = 100,
  step = 50,
  ms = 300,
): () => void {
  const slides = list.cells.map((cell) => ({ cell, x: cell.x }));
  slides.forEach(({ cell, x }, i) => {
    cell.x = Math.min(x, 0) - SCREEN;
    timer.once(delay + step * i, slides, () => tween.to(cell, { x }, ms, 'sineOut'));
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
