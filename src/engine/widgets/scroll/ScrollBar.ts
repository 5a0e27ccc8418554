import { Image } from '../../display/Image';
import { EngineEvent } from '../../events/EngineEvent';
import { clock } from '../../time/Clock';
import { timer } from '../../time/Timer';
import type { Direction } from './ScrollPress';

const SHORTEST = 40;
const SHOWN_MS = 500;
const FADE_MS = 300;

/** Shows which part of a scrolled content can be seen. Its picture is as thick as the bar, with round ends. */
export class ScrollBar extends Image {
  /** Whether the bar disappears when nothing moves. */
  hides = true;
  private direction: Direction = 'vertical';
  private roomX = 0;
  private roomY = 0;
  private thickness = 0;
  private at = Number.NaN;
  private max = 0;
  private shownUntil = 0;
  private fades = false;

  constructor(skin: string) {
    super(skin);
    this.visible = false;
    this.listen(EngineEvent.LOADED, this, this.arrange);
  }

  /** Shows a position of a content that can go up to `max`, in a view of this size. */
  show(direction: Direction, width: number, height: number, position: number, max: number): void {
    const isMoved = position !== this.at;
    this.direction = direction;
    this.roomX = width;
    this.roomY = height;
    this.at = position;
    this.max = max;
    this.arrange();
    if (max <= 0) this.visible = false;
    else if (!this.hides) {
      this.alpha = 1;
      this.visible = true;
    } else if (isMoved) this.appear();
  }

  protected override onDestroy(): void {
    timer.clearAll(this);
    super.onDestroy();
  }

  private arrange(): void {
    if (this.max <= 0) return;
    const { at, max, roomX, roomY } = this;
    const isVertical = this.direction === 'vertical';
    const room = isVertical ? roomY : roomX;
    // Drawn beyond an end, the bar is squeezed there.
    const beyond = Math.max(-at, at - max, 0);
    const length = Math.max(SHORTEST, (room * room) / (room + max) - beyond);
    const offset = (room - length) * Math.max(0, Math.min(at / max, 1));
    const thickness = isVertical ? this.measureWidth() : this.measureHeight();
    if (thickness !== this.thickness) {
      this.thickness = thickness;
      const end = Math.floor(thickness / 2);
      this.sizeGrid = isVertical ? `${end},0,${end},0` : `0,${end},0,${end}`;
    }
    this.width = isVertical ? thickness : length;
    this.height = isVertical ? length : thickness;
    this.position.set(isVertical ? roomX - thickness : offset, isVertical ? offset : roomY - thickness);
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
