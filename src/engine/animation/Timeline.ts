import type { Node } from '../display/Node';
import { EngineEvent } from '../events/EngineEvent';
import { EventDispatcher } from '../events/EventDispatcher';
import type { TimelineData, TimelineTrack } from '../scene/sceneData';
import { ease as eases } from '../time/ease';
import { StageLoop } from './StageLoop';

/**
 * An animation of a scene: it moves properties of the view's named controls. Fires `LABEL` with the name of each label
 * that it reaches, and `COMPLETE` at its end, also at that of each round of a loop.
 */
export class Timeline extends EventDispatcher {
  /** Frames from the beginning, with the part of the current one. */
  private position = 0;
  private loops = false;
  private playing = false;
  /** Counts what was asked for, so that a listener can play something else from inside an event. */
  private order = 0;
  private readonly loop: StageLoop;
  private readonly labels: [name: string, frame: number][];

  constructor(
    private readonly data: TimelineData,
    private readonly view: Node,
  ) {
    super();
    this.loop = new StageLoop(view, this);
    this.labels = Object.entries(data.labels ?? {}).sort((a, b) => a[1] - b[1]);
  }

  /** The current frame, from 0 to `count`. */
  get index(): number {
    return Math.floor(this.position);
  }
  get count(): number {
    return this.data.length;
  }
  get isPlaying(): boolean {
    return this.playing;
  }

  /** Plays from a frame or a label. */
  play(from: number | string = 0, loop = true): void {
    this.show(from);
    this.loops = loop;
    this.playing = true;
    this.loop.start();
    this.fireLabels(this.position, this.position);
  }

  gotoAndStop(frame: number | string): void {
    this.stop();
    this.show(frame);
  }

  stop(): void {
    this.order++;
    this.playing = false;
    this.loop.stop();
  }

  advance(ms: number): void {
    const { order, count } = this;
    let rest = (ms * this.data.fps) / 1000;
    while (this.position + rest >= count) {
      const before = this.position;
      rest -= count - before;
      // Of many rounds in one frame only the last is played.
      if (count > 0) rest %= count;
      this.position = count;
      if (!this.loops) {
        this.apply();
        this.playing = false;
        this.loop.stop();
      }
      if (!this.fireLabels(before, count, order)) return;
      this.event(EngineEvent.COMPLETE);
      if (order !== this.order || !this.loops || count === 0) return;
      this.position = 0;
      if (!this.fireLabels(0, 0, order)) return;
    }
    const before = this.position;
    this.position += rest;
    this.apply();
    this.fireLabels(before, this.position, order);
  }

  private show(frame: number | string): void {
    this.order++;
    const wanted = typeof frame === 'string' ? (this.data.labels?.[frame] ?? 0) : frame;
    this.position = Math.min(Math.max(wanted, 0), this.count);
    this.apply();
  }

  /** Fires the labels after one frame up to another, and says whether nobody has asked for something else then. */
  private fireLabels(after: number, upTo: number, order = this.order): boolean {
    for (const [name, frame] of this.labels) {
      const isReached = after === upTo ? frame === upTo : frame > after && frame <= upTo;
      if (isReached) this.event(EngineEvent.LABEL, name);
      if (order !== this.order) return false;
    }
    return true;
  }

  private apply(): void {
    for (const track of this.data.tracks) {
      const target = (track.target ? (this.view as any)[track.target] : this.view) as Node | undefined;
      if (target && !target.destroyed) (target as any)[track.property] = valueAt(track, this.position);
    }
  }
}

/** The value of a property at a frame. Numbers move from key to key, anything else jumps. */
export function valueAt({ keys }: Pick<TimelineTrack, 'keys'>, frame: number): number | string | boolean {
  let next = 0;
  while (next < keys.length && keys[next][0] <= frame) next++;
  if (next === 0) return keys[0][1];
  const [start, from] = keys[next - 1];
  if (next === keys.length) return from;
  const [end, to, ease = 'linear'] = keys[next];
  if (typeof from !== 'number' || typeof to !== 'number' || ease === 'step') return from;
  return (eases[ease as keyof typeof eases] ?? eases.linear)(frame - start, from, to - from, end - start);
}
