/*
 * Shows a number as a row of sprites, one for each sign that the sheet has. A new picture, sheet,
 * value or gap goes through `write`, which picks the textures and measures the row, and then
 * through `sizeChanged` to `arrange`, which places the sprites. A new alignment needs only the
 * last step. The cut pictures are kept per sheet texture and shared by the controls that use the
 * same signs.
 */
import { Sprite, Texture } from 'pixi.js';
import { Box } from '../display/Node';
import { texturePart } from '../display/texturePart';
import { textures } from '../load/textures';
import type { Align } from './writing/layoutText';

const DIGITS = '0123456789';

/** Pictures of the signs, by sheet picture and the signs on it. */
const signsOf = new WeakMap<Texture, Map<string, Map<string, Texture>>>();

/** A number written with pictures, for those that change often or shine. */
export class NumberFont extends Box {
  private path = '';
  private picture = Texture.EMPTY;
  private signs = DIGITS;
  private written = '';
  private gap = 0;
  private alignment: Align = 'left';
  /**
   * Width of the visible row without a gap after its last sign; `write` sets it before `arrange`
   * reads it.
   */
  private contentWidth = 0;

  /** Path of a picture with all signs in a row, each in the same room. */
  get skin(): string {
    return this.path;
  }
  set skin(path: string) {
    path ??= '';
    if (path === this.path || this.destroyed) return;
    this.path = path;
    // When `want` answers with a falsy value, the signs of the former picture are cleared at once.
    if (!textures.want(path, this, this.take)) this.take(Texture.EMPTY);
  }

  /** The signs in the picture, from left to right. */
  get sheet(): string {
    return this.signs;
  }
  set sheet(value: string) {
    if (value === this.signs) return;
    this.signs = value;
    this.write();
  }

  get value(): string {
    return this.written;
  }
  set value(value: string | number) {
    const text = `${value ?? ''}`;
    if (text === this.written) return;
    this.written = text;
    this.write();
  }

  /** Pixels between signs. */
  get spaceX(): number {
    return this.gap;
  }
  set spaceX(value: number) {
    if (value === this.gap) return;
    this.gap = value;
    this.write();
  }

  get align(): Align {
    return this.alignment;
  }
  set align(value: Align) {
    if (value === this.alignment) return;
    this.alignment = value;
    this.arrange();
  }

  override get dataSource(): any {
    return this.written;
  }
  override set dataSource(value: string | number) {
    this.value = value;
  }

  protected override measureWidth(): number {
    return this.contentWidth;
  }
  protected override measureHeight(): number {
    // The empty texture counts as no height, whatever size it reports itself.
    return this.picture === Texture.EMPTY ? 0 : this.picture.orig.height;
  }

  protected override sizeChanged(): void {
    this.arrange();
    super.sizeChanged();
  }

  protected override onDestroy(): void {
    // The loader knows this control as the owner of its request, which must end with it.
    textures.forget(this);
  }

  private take(texture: Texture): void {
    this.picture = texture;
    this.write();
  }

  /** Signs that the sheet lacks are left out. */
  private write(): void {
    const signs = cutSigns(this.picture, this.signs);
    let count = 0;
    for (const sign of this.written) {
      const texture = signs.get(sign);
      if (!texture) continue;
      // Sprites are reused from the front, so a number that changes often makes new ones only when
      // it gets longer than before.
      const sprite = (this.children[count] as Sprite) ?? this.addChild(new Sprite());
      sprite.texture = texture;
      sprite.visible = true;
      count++;
    }
    // Surplus sprites are hidden and kept for a longer number.
    for (let i = count; i < this.children.length; i++) this.children[i].visible = false;
    const step = this.picture.orig.width / this.signs.length + this.gap;
    // Four signs of 10 pixels with a gap of 2 make 4 * 12 - 2 = 46.
    this.contentWidth = count > 0 ? count * step - this.gap : 0;
    this.sizeChanged();
  }

  private arrange(): void {
    const step = this.picture.orig.width / this.signs.length + this.gap;
    // A row of 10 in a width of 100 starts at 0, 45 or 90. Without a width of its own the control
    // is as wide as its row, and the start is 0 for each alignment.
    const start = (this.width - this.contentWidth) * { left: 0, center: 0.5, right: 1 }[this.alignment];
    for (let i = 0; i < this.children.length; i++) this.children[i].x = start + i * step;
  }
}

/**
 * Cuts a sheet once for each string of signs and returns the kept map afterwards. The outer map
 * holds its textures weakly, so the parts do not keep an unused sheet alive. If a sign occurs
 * twice in the string, its later place wins.
 */
function cutSigns(sheet: Texture, signs: string): Map<string, Texture> {
  const known = signsOf.get(sheet) ?? new Map<string, Map<string, Texture>>();
  signsOf.set(sheet, known);
  let cut = known.get(signs);
  if (!cut) {
    const { width, height } = sheet.orig;
    const step = width / signs.length;
    cut = new Map();
    // The empty texture gets an empty map, so `write` finds no sign and hides the sprites.
    for (const [i, sign] of sheet === Texture.EMPTY ? [] : [...signs].entries()) {
      cut.set(sign, texturePart(sheet, i * step, 0, step, height));
    }
    known.set(signs, cut);
  }
  return cut;
}
