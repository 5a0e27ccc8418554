import type { Node } from '../../engine/display/Node';
import type { PointerInput } from '../../engine/events/PointerInput';

/** The city, which lies behind all pages. */
export interface Scene extends Node {
  onMouseDown(event: PointerInput): unknown;
  onMouseUp(event: PointerInput): unknown;
  /** A second finger has come: the city is not dragged any more. */
  doubleTouch(x: number, y: number): void;
  update(elapsed: number): void;
  resize(width: number, height: number, fit: number, zoom: number): void;
  /** Moves the camera to a building. */
  moveToBuilding(building: number): void;
  clear(): void;
  dispose(): void;
}
