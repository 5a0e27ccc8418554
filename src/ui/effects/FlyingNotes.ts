import type { PointData } from 'pixi.js';
import { MathUtil } from '../../core/math/MathUtil';
import { type EaseName, host, type Node, tween } from '../../engine';
import { MusicNoteImage } from './MusicNoteImage';

export interface Flight {
  from: PointData;
  to: PointData;
  /** Where the note bursts to before it flies: a direction in radians, any by default, and pixels from the start. */
  angle?: number;
  near?: number;
  far?: number;
  /** How it moves on each axis towards its end. */
  easeX?: EaseName;
  easeY?: EaseName;
  landed?: () => void;
}

const WAIT = 120;
const BURST = 250;
const REST = 200;
const REST_MORE = 150;

/** The notes of a page: each bursts from where it is thrown, rests and flies to its end. They are used again. */
export class FlyingNotes {
  private readonly free: MusicNoteImage[] = [];

  constructor(private readonly layer: Node) {}

  /** A note on the layer, to be moved by whoever took it. */
  take(at: PointData, scale?: number, skin?: string): MusicNoteImage {
    const note = this.free.pop() ?? new MusicNoteImage();
    note.init(scale, skin);
    note.position.copyFrom(at);
    return this.layer.addChild(note);
  }

  release(note: MusicNoteImage): void {
    note.clear();
    note.removeSelf();
    this.free.push(note);
  }

  throw(flight: Flight): void {
    const { from, to, angle = 2 * Math.PI * host.random(), easeX = 'sineOut', easeY = 'sineOut' } = flight;
    const note = this.take(from);
    const reach = MathUtil.randomRange(flight.near ?? 180, flight.far ?? 250);
    const burst = { x: from.x + reach * Math.cos(angle), y: from.y + reach * Math.sin(angle) };
    const wait = MathUtil.randomRange(0, WAIT);
    const start = wait + BURST + REST + MathUtil.randomRange(0, REST_MORE);
    const ms = MathUtil.randomRange(400, 800);
    const land = () => {
      this.release(note);
      flight.landed?.();
    };
    tween.to(note, burst, BURST, 'sineOut', undefined, wait);
    tween.to(note, { x: to.x }, ms, easeX, undefined, start);
    tween.to(note, { y: to.y }, ms, easeY, land, start);
  }

  /** With the page that shows them. Those on their way go with their layer. */
  destroy(): void {
    for (const note of this.free) note.destroy();
    this.free.length = 0;
  }
}
