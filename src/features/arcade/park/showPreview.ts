import type { Box } from '../../../engine';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import type { ItemCell } from '../../../ui/page/cells/ItemGridBase';

/** Shows items that can be won, without their counts, in the middle of their box. The result ends that. */
export function showPreview(views: readonly ItemCell[], items: readonly number[], box: Box): () => void {
  const cells = views.map((view) => new ItemGrid(view));
  let edge = 0;
  cells.forEach((cell, i) => {
    cell.visible = i < items.length;
    if (i >= items.length) return;
    cell.setData(items[i]);
    edge = views[i].x + views[i].width * views[i].scaleX;
  });
  const middle = box.x + box.width / 2;
  box.width = edge;
  box.x = middle - edge / 2;
  return () => {
    for (const cell of cells) cell.destroy();
  };
}
