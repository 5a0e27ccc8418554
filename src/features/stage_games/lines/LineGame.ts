import type { PointData } from 'pixi.js';

/** How near the finger must come to the middle of a point. */
const REACH = 83;
/** A finger moves on between two events: so often is its way looked at. */
const STEP = 12;
/** Points appear one after another; each needs a moment before its time begins to run. */
export const APPEAR = 80;
export const GROW = 200;

/** Points that one finger joins in their order, each before its time is over. Any slip ends the game. */
export class LineGame {
  /** How many points have been joined. */
  connected = 0;
  isOver = false;
  private finger: PointData | undefined;

  constructor(
    private readonly points: readonly PointData[],
    /** Milliseconds that each point waits. */
    private readonly patience: number,
  ) {}

  get isPressed(): boolean {
    return this.finger !== undefined;
  }

  press(at: PointData): void {
    if (this.isOver) return;
    this.finger = at;
    this.touch(at);
  }

  drag(to: PointData): void {
    const { finger: from } = this;
    if (!from || this.isOver) return;
    const steps = Math.ceil(Math.hypot(to.x - from.x, to.y - from.y) / STEP);
    for (let i = 1; i <= steps && !this.isOver; i++)
      this.touch({ x: from.x + ((to.x - from.x) * i) / steps, y: from.y + ((to.y - from.y) * i) / steps });
    if (!this.isOver) this.finger = to;
  }

  /** Lifting the finger ends the game, whatever has been joined. */
  release(): void {
    this.end();
  }

  /** The first point that still waits may have waited too long. */
  advance(time: number): void {
    if (time >= APPEAR * this.connected + GROW + this.patience) this.end();
  }

  private touch(at: PointData): void {
    for (let i = this.connected; i < this.points.length && !this.isOver; i++) {
      const { x, y } = this.points[i];
      if (Math.hypot(at.x - x, at.y - y) > REACH) continue;
      if (i === this.connected) this.connected++;
      else this.end();
    }
    if (this.connected === this.points.length) this.end();
  }

  private end(): void {
    this.isOver = true;
    this.finger = undefined;
  }
}
