import type { FederatedPointerEvent, FederatedWheelEvent } from 'pixi.js';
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
  /** Wheel steps, up positive. */
  readonly delta: number;
  readonly touches: readonly Touch[];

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
    this.delta = 'deltaY' in source && source.deltaY ? -Math.sign(source.deltaY) * 3 : 0;
    this.touches = touches.slice();
  }

  stopPropagation(): void {
    this.source.stopPropagation();
  }
}

/** The events of PixiJS behind ours: these come from mouse and finger alike. */
export const pixiEvents: Record<string, readonly string[]> = {
  [EngineEvent.CLICK]: ['pointertap'],
  [EngineEvent.MOUSE_DOWN]: ['pointerdown'],
  [EngineEvent.MOUSE_UP]: ['pointerup'],
  [EngineEvent.MOUSE_MOVE]: ['pointermove'],
  [EngineEvent.MOUSE_OVER]: ['pointerover'],
  [EngineEvent.MOUSE_OUT]: ['pointerout', 'pointerupoutside'],
  [EngineEvent.MOUSE_WHEEL]: ['wheel'],
};
