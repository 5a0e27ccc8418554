import type { PointData } from 'pixi.js';

/** A rope on which prizes ride from one side to the other. */
export interface Line {
  readonly start: PointData;
  readonly end: PointData;
  /** The way from start to end, one pixel long. */
  readonly direction: PointData;
  readonly speed: number;
  /** Milliseconds from one prize to the next. */
  readonly interval: number;
  /** Prizes that come from the left are mirrored. */
  readonly isMirrored: boolean;
}

function line(start: PointData, end: PointData, speed: number, interval: number): Line {
  const [x, y] = [end.x - start.x, end.y - start.y];
  const length = Math.hypot(x, y);
  return { start, end, direction: { x: x / length, y: y / length }, speed, interval, isMirrored: x > 0 };
}

/** The lower rope, and the upper one, which has the better prizes. */
export const lines = {
  1: line({ x: -120, y: 505 }, { x: 720, y: 566 }, 60, 4800),
  2: line({ x: 720, y: 242 }, { x: -122, y: 315 }, 75, 3000),
} as const;

export type LineNumber = keyof typeof lines;
