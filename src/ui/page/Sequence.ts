import { timer } from '../../engine/time/Timer';

/** After so many milliseconds this happens, with the owner as `this`. */
export type Step<Owner> = readonly [ms: number, run: (this: Owner) => unknown];

/**
 * A list of what happens when, as result pages are. Steps run in the order of their times, each once, also those that
 * one slow frame has passed together. `scope.play` starts one that ends with its page.
 */
export class Sequence {
  private readonly start = timer.elapsed;
  private readonly steps: Step<any>[];

  constructor(
    private readonly owner: unknown,
    steps: readonly Step<any>[],
  ) {
    this.steps = [...steps].sort(([a], [b]) => a - b);
    this.wait();
  }

  get isOver(): boolean {
    return this.steps.length === 0;
  }

  /** Runs all that is still to come at once. */
  skip(): void {
    this.runUntil(Number.POSITIVE_INFINITY);
  }

  cancel(): void {
    this.steps.length = 0;
    timer.clearAll(this);
  }

  private run(): void {
    this.runUntil(timer.elapsed - this.start);
  }

  private runUntil(time: number): void {
    try {
      while (this.steps.length && this.steps[0][0] <= time) this.steps.shift()![1].call(this.owner);
    } finally {
      // Also after a step that failed: the player must get to the end.
      this.wait();
    }
  }

  private wait(): void {
    timer.clearAll(this);
    if (this.steps.length) timer.once(this.start + this.steps[0][0] - timer.elapsed, this, this.run);
  }
}
