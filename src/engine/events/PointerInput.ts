import type { FederatedPointerEvent, FederatedWheelEvent } from 'pixi.js';
import { clock } from '../time/Clock';
import { EngineEvent } from './EngineEvent';

export interface Touch {
  id: number;
  stageX: number;
  stageY: number;
}

/** Fingers and pressed mouse buttons that touch the stage now, in stage pixels. */
export const touches: Touch[] = [];

/** What listeners of pointer events get. Positions are in stage pixels, that is device pixels. */
export class PointerInput<T = unknown> {
  readonly type: string;
  readonly stageX: number;
  readonly stageY: number;
  /** The node under the pointer, and the node whose listener runs. */
  readonly target: T;
  readonly currentTarget: T;
  /** Wheel steps, up positive; parts of a step from a touchpad. */
  readonly delta: number;
  readonly touches: readonly Touch[];
  /** When it happened, as `clock.now` counts: games judge a tap by this, however long the frame is. */
  readonly time: number;
  readonly pointerId: number;

  constructor(
    type: string,
    private readonly source: FederatedPointerEvent | FederatedWheelEvent,
    resolution: number,
  ) {
    this.type = type;
    this.stageX = source.global.x * resolution;
    this.stageY = source.global.y * resolution;
    this.target = source.target as T;
    this.currentTarget = source.currentTarget as T;
    this.delta = 'deltaY' in source ? stepsOf(source) : 0;
    this.touches = touches.slice();
    this.time = clock.timeOf((source.nativeEvent as Event | undefined)?.timeStamp ?? Number.NaN);
    this.pointerId = 'pointerId' in source ? source.pointerId : 0;
  }

  /** Where the pointer has been since the event before, in stage pixels: a browser tells of many moves at once. */
  get way(): readonly Pick<PointerInput, 'stageX' | 'stageY'>[] {
    const event = this.source.nativeEvent as PointerEvent;
    const moves = event.getCoalescedEvents?.() ?? [];
    return moves.length < 2
      ? [this]
      : moves.map(({ clientX, clientY }) => ({
          stageX: this.stageX + (clientX - event.clientX) * devicePixelRatio,
          stageY: this.stageY + (clientY - event.clientY) * devicePixelRatio,
        }));
  }

  stopPropagation(): void {
    this.source.stopPropagation();
  }
}

/** What browsers report for one notch of a wheel, in pixels, lines and pages. */
const NOTCH = [100, 3, 1];

/** A notch is three steps; a touchpad moves by parts of one, many times a second. */
function stepsOf({ deltaY, deltaMode }: FederatedWheelEvent): number {
  const notches = deltaY / NOTCH[deltaMode];
  return -3 * Math.min(Math.max(notches, -1), 1) || 0;
}

/** The events of PixiJS behind ours: these come from mouse and finger alike. */
export const pixiEvents: Record<string, readonly string[]> = {
  [EngineEvent.CLICK]: ['pointertap'],
  [EngineEvent.CLICK_INSIDE]: ['pointertapcapture'],
  [EngineEvent.MOUSE_DOWN]: ['pointerdown'],
  [EngineEvent.MOUSE_UP]: ['pointerup'],
  [EngineEvent.MOUSE_MOVE]: ['pointermove'],
  [EngineEvent.MOUSE_OVER]: ['pointerover'],
  [EngineEvent.MOUSE_OUT]: ['pointerout', 'pointerupoutside'],
  [EngineEvent.MOUSE_WHEEL]: ['wheel'],
};
