import type { Node } from '../display/Node';
import { EventDispatcher } from '../events/EventDispatcher';
import type { TimelineData } from '../scene/sceneData';
import { valueAt } from './keys';
import { type Played, Playhead } from './Playhead';

/**
 * An animation of a scene: it moves properties of the view's named controls. Fires `LABEL` with the name of each label
 * that it reaches, `COMPLETE` at the end of each round, and `STOPPED` when no other round follows.
 */
export class Timeline extends EventDispatcher implements Played {
  private readonly head: Playhead;
  private readonly frameTime: number;

  constructor(
    private readonly data: TimelineData,
    private readonly view: Node,
  ) {
    super();
    this.frameTime = 1000 / data.fps;
    this.head = new Playhead(view, this);
    this.head.length = data.length * this.frameTime;
    this.head.marks = Object.entries(data.labels ?? {})
      .map(([name, frame]) => [frame * this.frameTime, name] as const)
      .sort((a, b) => a[0] - b[0]);
  }

  /** The current frame, from 0 to `count`. */
  get index(): number {
    return Math.floor(this.frameAt(this.head.time));
  }
  get count(): number {
    return this.data.length;
  }
  /** In milliseconds. */
  get duration(): number {
    return this.head.length;
  }
  get isPlaying(): boolean {
    return this.head.isPlaying;
  }

  /** Plays from a frame or a label. */
  play(from: number | string = 0, loop = true): void {
    this.head.play(this.timeOf(from), loop);
  }

  gotoAndStop(frame: number | string): void {
    this.head.stop();
    this.head.moveTo(this.timeOf(frame));
  }

  stop(): void {
    this.head.stop();
  }

  showTime(time: number): void {
    const frame = this.frameAt(time);
    for (const { target, property, keys } of this.data.tracks) {
      const control = target ? (this.view as any)[target] : this.view;
      if (control && !control.destroyed) control[property] = valueAt(keys, frame);
    }
  }

  tell(event: string, name?: string): void {
    this.event(event, name);
  }

  private timeOf(frame: number | string): number {
    return (typeof frame === 'string' ? (this.data.labels?.[frame] ?? 0) : frame) * this.frameTime;
  }

  /** Times made from frames lose a tiny part, which must not cost the frame. */
  private frameAt(time: number): number {
    return Math.round((time / this.frameTime) * 1e6) / 1e6;
  }
}
