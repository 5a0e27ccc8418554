import { EventDispatcher } from '../engine/events/EventDispatcher';

/** The base of all that belongs to the company map and lives on from frame to frame. */
export class MapObject extends EventDispatcher {
  update(_delta: number): void {}
}
