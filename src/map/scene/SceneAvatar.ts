import type { Node } from '../../engine';
import { HitAreaObject } from '../camera/HitAreaObject';
import { Vec2 } from '../path/Vec2';

let avatars = 0;

/** Whoever or whatever stands on the map, as it is drawn. */
export abstract class SceneAvatar extends HitAreaObject {
  readonly pos = new Vec2();
  /** How near to the viewer it stands. */
  sortScore = 0;
  readonly oid = avatars++;
  /** Its picture, in map units. */
  abstract readonly node: Node;

  /** A frame, with the milliseconds since the last one. */
  abstract update(elapsed: number): void;

  /** Takes everything off the map that belongs to it. */
  clear(): void {
    this.offAll();
    this.node.destroy();
  }
}
