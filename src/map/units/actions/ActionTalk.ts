/*
 * Stays on top of the stack, running nothing else, until the deltas passed to it add up to 3
 * seconds.
 */
import type { Creature } from '../Creature';
import { Action } from './Action';

const TALK_TIME = 3;

/** Says something and does nothing else meanwhile. */
export class ActionTalk extends Action {
  private timer = TALK_TIME;

  constructor(owner: Creature) {
    super(owner);
    owner.speakEndTime = TALK_TIME;
  }

  override update(delta: number): boolean {
    this.timer -= delta;
    return this.timer <= 0;
  }
}
