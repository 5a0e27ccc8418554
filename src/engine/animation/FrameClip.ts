import { Texture } from 'pixi.js';
import { Image } from '../display/Image';
import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { loader } from '../load/Loader';
import type { Atlas } from '../load/textures';
import { StageLoop } from './StageLoop';

/**
 * Pictures shown one after the other. Frames go by the time that has passed: a late frame skips pictures. Fires
 * `COMPLETE` at the end, unless it plays over and over.
 */
export class FrameClip extends Image {
  private atlas = '';
  private start = '';
  private pictures: readonly Texture[] = [];
  private shown = 0;
  private time = 0;
  private frameTime = 83;
  private loops = true;
  private playing = false;
  private readonly loop = new StageLoop(this, this);

  /** Path of the atlas that holds the frames. */
  override get skin(): string {
    return this.atlas;
  }
  override set skin(path: string) {
    path ??= '';
    if (path === this.atlas || this.destroyed) return;
    if (this.atlas) loader.cancelLoad(this.atlas, this);
    this.atlas = path;
    this.textures = [];
    if (path) loader.load(path, Handler.create(this, this.takeFrames), null, 'atlas');
  }

  /** What the paths of the frames begin with; their number follows, as in "effect/glow/10000.png". */
  get prefix(): string {
    return this.start;
  }
  set prefix(value: string) {
    if (value === this.start) return;
    this.start = value;
    this.takeFrames();
  }

  /** The pictures themselves, for frames that come from elsewhere. */
  get textures(): readonly Texture[] {
    return this.pictures;
  }
  set textures(value: readonly Texture[]) {
    this.pictures = value;
    this.index = 0;
  }

  /** Milliseconds that a frame is shown. */
  get interval(): number {
    return this.frameTime;
  }
  set interval(value: number) {
    this.frameTime = Math.max(1, value);
    this.time = this.shown * this.frameTime;
  }

  get autoPlay(): boolean {
    return this.playing;
  }
  set autoPlay(value: boolean) {
    if (value) this.play();
    else this.stop();
  }

  get count(): number {
    return this.pictures.length;
  }
  get index(): number {
    return this.shown;
  }
  set index(value: number) {
    this.shown = Math.max(0, Math.min(value, this.count - 1));
    this.time = this.shown * this.frameTime;
    this.texture = this.pictures[this.shown] ?? Texture.EMPTY;
  }

  get isPlaying(): boolean {
    return this.playing;
  }

  play(loop = true, from = 0): void {
    this.loops = loop;
    this.playing = true;
    this.index = from;
    this.loop.start();
  }

  stop(): void {
    this.playing = false;
    this.loop.stop();
  }

  /** Time does not count before the frames are loaded. */
  advance(ms: number): void {
    const { count } = this;
    if (count === 0) return;
    this.time += ms;
    const frame = Math.floor(this.time / this.frameTime);
    const isOver = frame >= count && !this.loops;
    if (this.loops) this.time %= count * this.frameTime;
    const shown = isOver ? count - 1 : frame % count;
    if (shown !== this.shown) {
      this.shown = shown;
      this.texture = this.pictures[shown];
    }
    if (!isOver) return;
    this.stop();
    this.fire(EngineEvent.COMPLETE);
  }

  protected override onDestroy(): void {
    this.stop();
    if (this.atlas) loader.cancelLoad(this.atlas, this);
    super.onDestroy();
  }

  private takeFrames(): void {
    const atlas = this.atlas && loader.getRes<Atlas>(this.atlas);
    if (atlas) this.textures = framesOf(atlas, loader.format(this.start));
  }
}

/** The frames of an atlas whose paths are a number after the prefix, in the order of the numbers. */
export function framesOf({ frames }: Atlas, prefix: string): Texture[] {
  const found: [number: number, texture: Texture][] = [];
  for (const [path, texture] of frames) {
    const number = path.startsWith(prefix) ? /^(\d+)\.\w+$/.exec(path.slice(prefix.length)) : null;
    if (number) found.push([Number(number[1]), texture]);
  }
  return found.sort((a, b) => a[0] - b[0]).map(([, texture]) => texture);
}
