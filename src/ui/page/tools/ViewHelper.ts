import type { PointData } from 'pixi.js';
import { DESIGN_HEIGHT } from '../../../core/design';
import { logd } from '../../../core/log';
import { EngineEvent, type Node } from '../../../engine';
import { PageBase } from '../PageBase';

type Method = (...args: any[]) => unknown;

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

  /** Listens for taps with one or more handlers, or stops that. */
  setMouseListener(
    target: Node | null | undefined,
    on: boolean,
    caller: unknown,
    ...handlers: (Method | null | undefined)[]
  ): void {
    for (const handler of handlers)
      ViewHelper.setEventListener(target, on, EngineEvent.CLICK, caller, handler);
  },

  setEventListener(
    target: Node | null | undefined,
    on: boolean,
    event: string,
    caller: unknown,
    handler: Method | null | undefined,
  ): void {
    if (!target) logd('this EventDispatcher is null');
    else if (caller && handler) {
      if (on) target.listen(event, caller, handler);
      else target.unlisten(event, caller, handler);
    }
  },
};

function viewAround(node: Node): Node {
  let view = node;
  while (view.parent && !(view.parent instanceof PageBase)) view = view.parent as Node;
  return view;
}
