/*
 * Rolls a number by tweening its own value, whose setter hands each step to the callback.
 */
import { type EaseName, tween } from '../../../engine';

/** A number that rolls to its new value. */
export class RollingNumber {
  private now = 0;

  constructor(private readonly show: (value: number) => void) {}

  get value(): number {
    return this.now;
  }
  set value(value: number) {
    this.now = value;
    this.show(value);
  }

  jumpTo(value: number): void {
    tween.clearAll(this);
    this.value = value;
  }

  rollTo(value: number, ms: number, ease: EaseName = 'linear'): void {
    // An unfinished roll ends here, and the next starts from the number displayed.
    tween.clearAll(this);
    if (value !== this.now) tween.to(this, { value }, ms, ease);
  }

  stop(): void {
    tween.clearAll(this);
  }
}
