import type { Node } from '../display/Node';
import { EngineEvent } from '../events/EngineEvent';
import { StageLoop } from './StageLoop';

/** What a playhead moves. */
export interface Played {
  /** Shows the animation as it is at a time, in milliseconds. */
  showTime(time: number): void;
  /** Hears `LABEL` with a name, `COMPLETE` at the end of each round, and `STOPPED` when no other round follows. */
  tell(event: string, name?: string): void;
}

export type Mark = readonly [time: number, name: string];

/** The position in an animation. It moves with the time that the node spends on the stage. */
export class Playhead {
  /** Milliseconds; at 0 the animation is not there yet, and time waits for it. */
  length = 0;
  /** Times with a name, in their order. */
  marks: readonly Mark[] = [];
  rate = 1;
  private now = 0;
  private loops = false;
  private playing = false;
  /** Counts what was asked for: a listener may want something else while an event runs. */
  private order = 0;
  private readonly loop: StageLoop;

  constructor(
    node: Node,
    private readonly played: Played,
  ) {
    this.loop = new StageLoop(node, this);
  }

  get time(): number {
    return this.now;
  }
  get isPlaying(): boolean {
    return this.playing;
  }

  play(from: number, loop: boolean): void {
    this.moveTo(from);
    this.loops = loop;
    this.resume();
    this.tellMarks(this.now, this.now, this.order);
  }

  resume(): void {
    this.playing = true;
    this.loop.start();
  }

  stop(): void {
    this.order++;
    this.playing = false;
    this.loop.stop();
  }

  moveTo(time: number): void {
    this.order++;
    this.now = Math.min(Math.max(time, 0), this.length);
    this.played.showTime(this.now);
  }

  advance(ms: number): void {
    const { order, length } = this;
    if (length === 0) return;
    let rest = ms * this.rate;
    while (this.now + rest >= length) {
      const before = this.now;
      // Of many rounds in one frame only the last is played.
      rest = (rest - (length - before)) % length;
      this.now = length;
      if (!this.tellMarks(before, length, order) || !this.endRound(order)) return;
      this.now = 0;
      if (!this.tellMarks(0, 0, order)) return;
    }
    const before = this.now;
    this.now += rest;
    this.played.showTime(this.now);
    this.tellMarks(before, this.now, order);
  }

  /** Says whether another round begins. */
  private endRound(order: number): boolean {
    const isLast = !this.loops;
    if (isLast) {
      this.stop();
      this.played.showTime(this.now);
      order = this.order;
    }
    this.played.tell(EngineEvent.COMPLETE);
    if (isLast && order === this.order) this.played.tell(EngineEvent.STOPPED);
    return !isLast && order === this.order;
  }

  /** Tells the marks after one time up to another, and says whether nobody has asked for something else then. */
  private tellMarks(after: number, upTo: number, order: number): boolean {
    for (const [time, name] of this.marks) {
      if (after === upTo ? time !== upTo : time <= after || time > upTo) continue;
      this.played.tell(EngineEvent.LABEL, name);
      if (order !== this.order) return false;
    }
    return true;
  }
}
