/*
 * Counts a shown number towards a target in steps, one for every 50 of elapsed time, and passes
 * each new number to the show callback. The frame loop ends itself once nothing is left to add.
 */
import { SeededRandom } from '../../../core/math/SeededRandom';
import { clock, timer } from '../../../engine';

const EVERY = 50;

/** A force that rolls to its new value. It may go beyond it and come back. */
export class ForceCounter {
  private curNum = 0;
  private targetNum = 0;
  private due = 0;

  constructor(private readonly show: (force: number) => void) {}

  rollTo(force: number): void {
    // A new roll starts at the former target, even if the last one had not got there.
    this.curNum = this.targetNum;
    this.targetNum = force;
    this.due = 0;
    timer.frameLoop(1, this, this.count);
  }

  /** Another artist: his force is there at once. */
  jumpTo(force: number): void {
    // rollTo copies the target into curNum, so setting it first leaves a rest of 0.
    this.targetNum = force;
    this.rollTo(force);
  }

  stop(): void {
    timer.clearAll(this);
  }

  private count(): void {
    this.due += clock.delta;
    if (this.due < EVERY) return;
    for (; this.due >= EVERY; this.due -= EVERY) {
      const rest = this.targetNum - this.curNum;
      if (rest === 0) this.stop();
      this.curNum += stepFor(rest);
    }
    this.show(this.curNum);
  }
}

function stepFor(rest: number): number {
  const [far, sign] = [Math.abs(rest), Math.sign(rest)];
  if (far > 500) return Math.floor(rest / 2);
  if (far > 100) return SeededRandom.randInt(80, 98) * sign;
  if (far > 80) return SeededRandom.randInt(30, 80) * sign;
  return far > 5 ? SeededRandom.randInt(5, 29) * sign : sign;
}
