import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';

/** The server answers within this time, or too late to wait for it. */
const PATIENCE = 3000;

interface Ending {
  add(end: () => void): void;
}

/**
 * One thing that a page asks of the server. Until it is answered, further taps ask nothing; and only what was asked for
 * counts as answered, not every change that happens to come by. `scope.asking` makes one that ends with its page.
 */
export class Asking<What = true> {
  private what: What | undefined;
  /** The server was given up: taps ask again, but its answer may still come. */
  private isLate = false;
  private since = Number.NEGATIVE_INFINITY;

  constructor(
    private readonly scope: Ending,
    /** The server kept silent: buttons that wait for it can work again. */
    private readonly onSilence?: () => void,
    private readonly patience = PATIENCE,
    /** So long taps ask nothing, even if the answer comes before. */
    private readonly rest = 0,
  ) {}

  get isWaiting(): boolean {
    return (this.what !== undefined && !this.isLate) || clock.now < this.since + this.rest;
  }

  /** Asks, unless an answer is still awaited. `what` is what `answered` gives back. */
  ask(what: What, send: () => unknown): boolean {
    if (this.isWaiting) return false;
    this.what = what;
    this.isLate = false;
    this.since = clock.now;
    timer.once(this.patience, this, this.giveUp);
    this.scope.add(() => this.forget());
    send();
    return true;
  }

  /**
   * Asks for the next of many steps, as purchases that become dearer. `count` tells how many there were: another one than
   * before is the answer to the last step.
   */
  askNext(count: What, send: () => unknown): boolean {
    if (this.what !== count) this.forget();
    return this.ask(count, send);
  }

  /** What was asked for, once: `undefined` if nothing was, or if this change is not the answer to it. */
  answered(isAnswer: (what: What) => boolean = () => true): What | undefined {
    const { what } = this;
    if (what === undefined || !isAnswer(what)) return undefined;
    this.forget();
    return what;
  }

  private giveUp(): void {
    this.isLate = true;
    this.onSilence?.();
  }

  private forget(): void {
    this.what = undefined;
    this.isLate = false;
    timer.clearAll(this);
  }
}
