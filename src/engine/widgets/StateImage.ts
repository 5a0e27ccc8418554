/*
 * Cuts a loaded texture into equal strips and displays the strip of the current state. Path,
 * number of strips and state may be set in any order, since each ends in `update`, which works
 * from the stored whole texture. The strips are kept per texture and shared by the images that use
 * it.
 */
import { Texture } from 'pixi.js';
import { Image } from '../display/Image';
import { texturePart } from '../display/texturePart';
import { textures } from '../load/textures';

/** A picture that holds several looks of a control, one below the other, and shows one of them. */
export class StateImage extends Image {
  private source = '';
  private whole = Texture.EMPTY;
  private count = 1;
  private shown = 0;

  override get skin(): string {
    return this.source;
  }
  override set skin(path: string) {
    path ??= '';
    if (path === this.source || this.destroyed) return;
    this.source = path;
    // Where `want` answers false, the picture is emptied at once.
    if (!textures.want(path, this, this.take)) this.take(Texture.EMPTY);
  }

  get stateNum(): number {
    return this.count;
  }
  set stateNum(value: number) {
    this.count = Math.max(1, value);
    this.update();
  }

  get state(): number {
    return this.shown;
  }
  set state(value: number) {
    if (value === this.shown) return;
    this.shown = value;
    this.update();
  }

  private take(texture: Texture): void {
    this.whole = texture;
    this.update();
  }

  private update(): void {
    if (this.whole === Texture.EMPTY && this.texture === Texture.EMPTY) return;
    // A state past the last strip shows the last one: with 2 strips, state 2 shows strip 1.
    const state = Math.min(this.shown, this.count - 1);
    const texture = this.count === 1 ? this.whole : statesOf(this.whole, this.count)[state];
    if (texture !== this.texture) this.texture = texture;
  }
}

/**
 * Holds one cut per texture; asking with another count replaces it. The weak keys let unused
 * textures be collected.
 */
const cache = new WeakMap<Texture, Texture[]>();

function statesOf(whole: Texture, count: number): Texture[] {
  const known = cache.get(whole);
  if (known?.length === count || whole === Texture.EMPTY) return known ?? Array(count).fill(whole);
  const { width } = whole.orig;
  // A texture 90 high with 3 states is cut at 0, 30 and 60.
  const height = whole.orig.height / count;
  const states = Array.from({ length: count }, (_, i) => texturePart(whole, 0, i * height, width, height));
  cache.set(whole, states);
  return states;
}
