/*
 * Shows a fraction by widening one picture over another. A new value, size or size grid leads to
 * the same private layout method, which reads the clamped fraction and the group's own size and
 * sets both pictures from them. When the groove picture changes its size, that layout runs as
 * well, and a bar without a fixed size measures itself by the groove. `CHANGE` is fired after the
 * layout, so a listener finds the new state in place.
 */
import { Image } from '../display/Image';
import { Box } from '../display/Node';
import { EngineEvent } from '../events/EngineEvent';

/** A groove that fills from left to right: its skin, and over it the picture of the same name with "$bar". */
export class ProgressBar extends Box {
  private readonly groove = new Image();
  private readonly bar = new Image();
  private part = 0;

  constructor(skin = '') {
    super();
    this.addChild(this.groove, this.bar);
    this.groove.listen(EngineEvent.RESIZE, this, this.pictureChanged);
    this.bar.visible = false;
    if (skin) this.skin = skin;
  }

  /** 0 to 1. */
  get value(): number {
    return this.part;
  }
  set value(value: number) {
    // NaN, undefined and text that is no number become 0 before the clamp; 1.7 ends as 1.
    const part = Math.max(0, Math.min(1, Number(value) || 0));
    if (part === this.part) return;
    this.part = part;
    this.arrange();
    this.fire(EngineEvent.CHANGE, part);
  }

  get skin(): string {
    return this.groove.skin;
  }
  set skin(value: string) {
    this.groove.skin = value;
    // The suffix goes before the extension: "hp.png" gives "hp$bar.png". A path without an
    // extension stays as it is, so both pictures are then the same.
    this.bar.skin = value.replace(/(\.\w+)$/, '$bar$1');
  }

  get sizeGrid(): string {
    return this.groove.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.groove.sizeGrid = value;
    this.bar.sizeGrid = value;
    this.arrange();
  }

  override get dataSource(): any {
    return this.part;
  }
  override set dataSource(data: any) {
    if (typeof data === 'number') this.value = data;
    else super.dataSource = data;
  }

  protected override measureWidth(): number {
    return this.groove.width;
  }
  protected override measureHeight(): number {
    return this.groove.height;
  }

  protected override sizeChanged(): void {
    // `bar` is unset until the base constructor has returned, so a call from there must pass it
    // by.
    if (this.bar) this.arrange();
    super.sizeChanged();
  }

  private pictureChanged(): void {
    // The sum is NaN as soon as one side has no fixed size.
    if (Number.isNaN(this.ownWidth + this.ownHeight)) this.sizeChanged();
    else this.arrange();
  }

  /** Even a small part shows both round ends of the bar. */
  private arrange(): void {
    const { groove, bar, part, ownWidth, ownHeight } = this;
    if (!Number.isNaN(ownWidth)) groove.width = ownWidth;
    if (!Number.isNaN(ownHeight)) groove.height = ownHeight;
    const { grid } = bar;
    const ends = grid ? grid.left + grid.right : 0;
    bar.visible = part > 0;
    // With ends of 10 and 10, a groove of 200 and a part of 0.25 the width is 20 + 180 * 0.25 =
    // 65.
    bar.width = ends + Math.max(0, groove.width - ends) * part;
    bar.height = groove.height;
  }
}
