import type { PointData } from 'pixi.js';
import { DESIGN_HEIGHT } from '../../../core/design';
import type { Node } from '../../../engine';
import { PageBase } from '../PageBase';

export const ViewHelper = {
  /** A point of a node in the coordinates of the page view that holds it. */
  targetToPageView(node: Node, point: PointData): PointData {
    const view = viewAround(node);
    return view === node ? { x: point.x, y: point.y } : view.toLocal(point, node);
  },

  /** The height of the page view that holds a node. */
  targetView(node: Node): number {
    const view = viewAround(node);
    return view.parent instanceof PageBase ? view.height : DESIGN_HEIGHT;
  },
};

function viewAround(node: Node): Node {
  let view = node;
  while (view.parent && !(view.parent instanceof PageBase)) view = view.parent as Node;
  return view;
}
