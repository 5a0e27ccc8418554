import { Texture } from 'pixi.js';
import { Image } from '../display/Image';
import { Handler } from '../events/Handler';
import { loader } from '../load/Loader';
import type { Atlas } from '../load/textures';
import { type Played, Playhead } from './Playhead';

/**
 * Pictures shown one after the other. Frames go by the time that has passed: a late frame skips pictures. Fires
 * `COMPLETE` at the end of each round and `STOPPED` when no other follows.
 */
export class FrameClip extends Image implements Played {
  private atlas = '';
  private start = '';
  private pictures: readonly Texture[] = [];
  private frameTime = 83;
  private readonly head = new Playhead(this, this);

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
    this.head.length = this.count * this.frameTime;
    this.index = 0;
  }

  /** Milliseconds that a frame is shown. */
  get interval(): number {
    return this.frameTime;
  }
  set interval(value: number) {
    const { index } = this;
    this.frameTime = Math.max(1, value);
    this.head.length = this.count * this.frameTime;
    this.index = index;
  }

  get autoPlay(): boolean {
    return this.isPlaying;
  }
  set autoPlay(value: boolean) {
    if (value) this.play();
    else this.stop();
  }

  get count(): number {
    return this.pictures.length;
  }
  get index(): number {
    return this.frameAt(this.head.time);
  }
  set index(value: number) {
    this.head.moveTo(value * this.frameTime);
  }
  get isPlaying(): boolean {
    return this.head.isPlaying;
  }

  /** Played before its frames are loaded, it begins when they come. */
  play(loop = true, from = 0): void {
    this.head.play(from * this.frameTime, loop);
  }
  stop(): void {
    this.head.stop();
  }

  showTime(time: number): void {
    const texture = this.pictures[this.frameAt(time)] ?? Texture.EMPTY;
    if (texture !== this.texture) this.texture = texture;
  }
  tell(event: string): void {
    this.fire(event);
  }

  protected override onDestroy(): void {
    this.stop();
    if (this.atlas) loader.cancelLoad(this.atlas, this);
    super.onDestroy();
  }

  /** The last picture stays until the very end. */
  private frameAt(time: number): number {
    return Math.max(0, Math.min(Math.floor(time / this.frameTime), this.count - 1));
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
