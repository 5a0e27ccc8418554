/*
 * Fires a click directly on a node; stopPropagation exists for handlers that call it.
 */
import { EngineEvent, type Node } from '../engine';

/** A tap. */
export const press = (node: Node): void => {
  node.fire(EngineEvent.CLICK, { type: EngineEvent.CLICK, stopPropagation() {} });
};
