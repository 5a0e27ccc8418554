/*
 * Draws a ring that is painted anew whenever its radius is set, by the game on each frame or by
 * the tween of the burst. After bursting it destroys itself, so its holder must let go of it.
 */
import { Sprite, tween } from '../../../engine';
import { RANGE_1 } from './RingGame';

const WIDE = '#ffffff';
const NEAR = '#ff8e00';
const LINE = 5;
const GLOW = 20;
const GROWTH = 100;
const FADE = 500;

/** One ring around its own middle. */
export class TimingRing extends Sprite {
  private size = 0;

  get radius(): number {
    return this.size;
  }
  set radius(value: number) {
    this.size = value;
    // Turns orange at 250 pixels, the same bound from which judge no longer calls a tap a miss.
    const color = value > RANGE_1 ? WIDE : NEAR;
    this.graphics.clear();
    this.graphics.drawRing(0, 0, value, GLOW, color, 0.25);
    this.graphics.drawRing(0, 0, value, LINE, color);
  }

  /** It has been judged. */
  burst(): void {
    tween.to(this, { radius: this.size + GROWTH, alpha: 0 }, FADE, 'sineOut', () => this.destroy());
  }
}
