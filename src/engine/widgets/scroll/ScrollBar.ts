import { Image } from '../../display/Image';
import { clock } from '../../time/Clock';
import { timer } from '../../time/Timer';
import type { Direction } from './ScrollPress';

const SHORTEST = 40;
const SHOWN_MS = 500;
const FADE_MS = 300;

/** Shows which part of a scrolled content can be seen. */
export class ScrollBar extends Image {
  /** Whether the bar disappears when nothing moves. */
  hides = true;
  private at = Number.NaN;
  private shownUntil = 0;
  private fades = false;

  constructor(skin: string) {
    super(skin);
    this.visible = false;
  }

  show(direction: Direction, width: number, height: number, position: number, max: number): void {
    const isMoved = position !== this.at;
    this.at = position;
    if (max <= 0) {
      this.visible = false;
      return;
    }
    const whole = direction === 'vertical' ? height : width;
    // Drawn beyond an end, the bar is squeezed there.
    const beyond = Math.max(-position, position - max, 0);
    const length = Math.max(SHORTEST, (whole * whole) / (whole + max) - beyond);
    const offset = (whole - length) * Math.max(0, Math.min(position / max, 1));
    if (direction === 'vertical') {
      this.height = length;
      this.position.set(width - this.width, offset);
    } else {
      this.width = length;
      this.position.set(offset, height - this.height);
    }
    if (!this.hides) {
      this.alpha = 1;
      this.visible = true;
    } else if (isMoved) this.appear();
  }

  protected override onDestroy(): void {
    timer.clearAll(this);
    super.onDestroy();
  }

  private appear(): void {
    this.alpha = 1;
    this.visible = true;
    this.shownUntil = clock.now + SHOWN_MS;
    if (this.fades) return;
    this.fades = true;
    timer.frameLoop(1, this, this.fade);
  }

  private fade(): void {
    if (this.hides) this.alpha = Math.min(1, 1 - (clock.now - this.shownUntil) / FADE_MS);
    if (this.hides && this.alpha > 0) return;
    this.visible = !this.hides;
    this.fades = false;
    timer.clear(this, this.fade);
  }
}
