import type { Vec2 } from '../../path/Vec2';
import type { Creature } from '../Creature';
import { Action } from './Action';

/** Walks to a place. Ends there, or at once where no road leads to it. */
export class ActionMoveTo extends Action {
  constructor(
    owner: Creature,
    private readonly place: Readonly<Vec2>,
    /** How to look there, -1 for any way. */
    private readonly toward = -1,
  ) {
    super(owner);
    owner.moveStop();
  }

  override update(): boolean {
    const { owner, place } = this;
    if (owner.isMoving) return false;
    const isThere = Math.abs(owner.pos.x - place.x) <= 1 && Math.abs(owner.pos.y - place.y) <= 1;
    if (isThere && this.toward >= 0) owner.toward = this.toward;
    if (!isThere) owner.goto(place.x, place.y);
    return !owner.isMoving;
  }
}
