import { type List, type Node, timer, tween } from '../../../engine';

const STEP = 80;
const TIME = 300;

/** Lets the cells of a list grow to a size, one after the other. The result ends that, with all of them there. */
export function popIn(list: List, size = 1, delay = 0): () => void {
  const views = list.cells.map((cell) => (cell as unknown as { view: Node }).view);
  views.forEach((view, i) => {
    view.scaleBoth(0);
    timer.once(delay + STEP * i, views, () =>
      tween.to(view, { scaleX: size, scaleY: size }, TIME, 'sineOut'),
    );
  });
  return () => {
    timer.clearAll(views);
    for (const view of views) {
      if (view.destroyed) continue;
      tween.clearAll(view);
      view.scaleBoth(size);
    }
  };
}
