import type { FederatedPointerEvent } from 'pixi.js';
import { screen } from '../../display/Node';
import { stage } from '../../display/Stage';
import { timer } from '../../time/Timer';
import { Button } from '../Button';
import { findTouch } from '../findTouch';

export type Direction = 'vertical' | 'horizontal';

/** What a finger can scroll. */
export interface Scrollable {
  readonly direction: Direction;
  readonly destroyed: boolean;
  /** A finger comes down: stops the content and says whether it was under way. */
  catchContent(): boolean;
  /** Whether there is anything to scroll, and whether it can go on in a direction. */
  canScroll(towards?: number): boolean;
  startDrag(): void;
  /** The way of the finger since the last call, in units of the screen. */
  dragBy(distance: number): void;
  letGo(): void;
}

/** A finger that went this far means to scroll. */
const SCROLL_AFTER = 10;
/** And this far it means no tap, even where nothing scrolls that way. */
const NO_TAP_AFTER = 24;

/**
 * The finger on a scrolled content. Boxes inside each other share it: the innermost one that can go where the
 * finger goes takes it. What was a drag is no tap for anybody.
 */
class ScrollPress {
  /** Boxes under the finger, the innermost first. */
  private readonly takers: Scrollable[] = [];
  private owner: Scrollable | undefined;
  /** The browser's events that began and ended the press. */
  private pressEvent: unknown;
  private liftEvent: unknown;
  private pointer = -1;
  private startX = 0;
  private startY = 0;
  private lastX = 0;
  private lastY = 0;
  private isTap = true;
  private isOver = true;

  /** Every scroll box under the finger calls this, the outermost first. */
  join(taker: Scrollable, event: FederatedPointerEvent): void {
    if (event.nativeEvent !== this.pressEvent) {
      if (!this.isOver) return;
      this.begin(event);
    }
    this.takers.unshift(taker);
    if (taker.catchContent()) this.isTap = false;
  }

  /** The box follows the finger no more. */
  leave(taker: Scrollable): void {
    const at = this.takers.indexOf(taker);
    if (at >= 0) this.takers.splice(at, 1);
    if (this.owner === taker) this.owner = undefined;
  }

  /** Something under the finger needs it for itself, as a slider. */
  leaveAll(): void {
    this.end();
  }

  private begin(event: FederatedPointerEvent): void {
    this.forget();
    this.pressEvent = event.nativeEvent;
    this.liftEvent = undefined;
    this.pointer = event.pointerId;
    this.startX = this.lastX = event.global.x;
    this.startY = this.lastY = event.global.y;
    this.isTap = true;
    this.isOver = false;
    this.takers.length = 0;
    this.owner = undefined;
    stage.on('pointerupcapture', this.lift, this);
    stage.on('pointertapcapture', this.tap, this);
    timer.frameLoop(1, this, this.follow);
  }

  private follow(): void {
    const touch = findTouch(this.pointer);
    if (touch) {
      this.move(touch.stageX / screen.resolution, touch.stageY / screen.resolution);
      return;
    }
    this.end();
    // Only now: the tap comes after the finger has left.
    this.forget();
  }

  private forget(): void {
    timer.clear(this, this.follow);
    stage.off('pointerupcapture', this.lift, this);
    stage.off('pointertapcapture', this.tap, this);
    this.pressEvent = undefined;
  }

  private lift(event: FederatedPointerEvent): void {
    if (event.pointerId !== this.pointer || this.liftEvent) return;
    this.liftEvent = event.nativeEvent;
    if (this.isOver) return;
    this.move(event.global.x, event.global.y);
    this.end();
  }

  private tap(event: FederatedPointerEvent): void {
    if (event.nativeEvent !== this.liftEvent || this.isTap) return;
    event.stopImmediatePropagation();
    // PixiJS would still call the other listeners of the stage itself.
    event.eventPhase = event.NONE;
  }

  private end(): void {
    if (this.isOver) return;
    this.isOver = true;
    for (const taker of this.takers) if (!taker.destroyed) taker.letGo();
    this.takers.length = 0;
    this.owner = undefined;
  }

  private move(x: number, y: number): void {
    if (!this.owner) this.choose(x - this.startX, y - this.startY);
    else if (this.owner.direction === 'vertical') this.owner.dragBy(y - this.lastY);
    else this.owner.dragBy(x - this.lastX);
    this.lastX = x;
    this.lastY = y;
  }

  private choose(x: number, y: number): void {
    const distance = Math.max(Math.abs(x), Math.abs(y));
    if (distance < SCROLL_AFTER || this.takers.length === 0) return;
    const direction = Math.abs(x) > Math.abs(y) ? 'horizontal' : 'vertical';
    this.owner = this.taker(direction, direction === 'vertical' ? -y : -x) ?? this.taker(direction);
    if (!this.owner) {
      if (distance < NO_TAP_AFTER) return;
      // The finger does something else, as to leaf through pages: it will not scroll later on.
      this.end();
    }
    this.isTap = false;
    Button.cancelPress();
    this.owner?.startDrag();
  }

  private taker(direction: Direction, towards?: number): Scrollable | undefined {
    for (const taker of this.takers)
      if (!taker.destroyed && taker.direction === direction && taker.canScroll(towards)) return taker;
    return undefined;
  }
}

export const scrollPress = new ScrollPress();
