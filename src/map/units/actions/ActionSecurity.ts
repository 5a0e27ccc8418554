import { Action } from './Action';

/** Walks from place to place. */
export class ActionSecurity extends Action {
  override update(delta: number): boolean {
    this.owner.randomMove(delta);
    return false;
  }
}
