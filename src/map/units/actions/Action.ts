import type { Creature } from '../Creature';

/** Seconds from one step of an action to the next. */
export const ACTION_INTERVAL = 0.2;

/** What a creature does. This one does nothing and never ends. */
export class Action<Owner extends Creature = Creature> {
  /** Runs once when the action ends, also when it is broken off. */
  onFinalize: (() => void) | undefined;

  constructor(protected readonly owner: Owner) {}

  /** A step of the action, with the seconds since the last one. The answer true ends it. */
  update(_delta: number): boolean {
    return false;
  }

  finalize(): void {
    const { onFinalize } = this;
    this.onFinalize = undefined;
    onFinalize?.();
  }
}
