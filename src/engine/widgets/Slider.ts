/*
 * Turns the place of a finger into a value between two limits and draws that value as a knob over
 * a progress bar. A press moves the knob at once and starts a loop that asks for the finger in
 * each frame until it is gone. Moves by finger, by code and by new limits all pass through the
 * `value` setter, which rounds, clamps, lays out and then fires `CHANGE`.
 */
import type { FederatedPointerEvent } from 'pixi.js';
import { Image } from '../display/Image';
import { Box, screen } from '../display/Node';
import { EngineEvent } from '../events/EngineEvent';
import { timer } from '../time/Timer';
import { findTouch } from './findTouch';
import { ProgressBar } from './ProgressBar';
import { scrollPress } from './scroll/ScrollPress';

/**
 * A progress bar with a knob that a finger moves: the picture of the same name with "$knob". Fires `CHANGE` with each
 * new value, and `COMPLETE` when the finger has let go, wherever it is by then.
 */
export class Slider extends Box {
  private readonly bar = new ProgressBar();
  private readonly knob = new Image();
  private from = 0;
  private to = 1;
  private current = 0;
  private grain = 0;
  private pointer = -1;

  constructor(skin = '') {
    super();
    this.addChild(this.bar, this.knob);
    this.bar.listen(EngineEvent.RESIZE, this, this.arrange);
    this.knob.listen(EngineEvent.RESIZE, this, this.arrange);
    this.on('pointerdown', this.press, this);
    this.mouseEnabled = true;
    if (skin) this.skin = skin;
  }

  get value(): number {
    return this.current;
  }
  set value(value: number) {
    // Steps count from the lower limit: from 1 with a step of 2, 4.2 gives round(1.6) * 2 + 1 = 5.
    // The clamp comes afterwards, so an upper limit that lies between two steps can still be
    // reached.
    const step =
      this.grain > 0 ? Math.round((value - this.from) / this.grain) * this.grain + this.from : value;
    const next = Math.max(this.from, Math.min(this.to, step));
    if (next === this.current) return;
    this.current = next;
    this.arrange();
    this.fire(EngineEvent.CHANGE, next);
  }

  get min(): number {
    return this.from;
  }
  set min(value: number) {
    this.from = value;
    // The setter pulls the old value inside the new limits. It returns early when the value still
    // fits, yet the knob's place depends on the limits too, hence the layout after it.
    this.value = this.current;
    this.arrange();
  }

  get max(): number {
    return this.to;
  }
  set max(value: number) {
    this.to = value;
    this.value = this.current;
    this.arrange();
  }

  /** Distance between two values; 0 for any value. */
  get step(): number {
    return this.grain;
  }
  set step(value: number) {
    this.grain = value;
    this.value = this.current;
  }

  get skin(): string {
    return this.bar.skin;
  }
  set skin(value: string) {
    this.bar.skin = value;
    this.knob.skin = value.replace(/(\.\w+)$/, '$knob$1');
  }

  get sizeGrid(): string {
    return this.bar.sizeGrid;
  }
  set sizeGrid(value: string) {
    this.bar.sizeGrid = value;
  }

  override get dataSource(): any {
    return this.current;
  }
  override set dataSource(data: any) {
    if (typeof data === 'number') this.value = data;
    else super.dataSource = data;
  }

  protected override measureWidth(): number {
    return this.bar.width;
  }
  protected override measureHeight(): number {
    return Math.max(this.bar.height, this.knob.height);
  }

  protected override sizeChanged(): void {
    if (this.knob) this.arrange();
    super.sizeChanged();
  }

  protected override onDestroy(): void {
    // The slider may go while a finger holds it, and the loop would then run on.
    timer.clearAll(this);
  }

  /** The way of the knob's middle. */
  private get way(): number {
    // At least 1, because `moveTo` divides by it.
    return Math.max(1, this.width - this.knob.width);
  }

  private arrange(): void {
    const { bar, knob } = this;
    if (!Number.isNaN(this.ownWidth)) bar.width = this.ownWidth;
    // Equal limits would divide by zero.
    const part = this.to > this.from ? (this.current - this.from) / (this.to - this.from) : 0;
    bar.y = (this.height - bar.height) / 2;
    knob.position.set(part * this.way, (this.height - knob.height) / 2);
    // The fill ends under the knob's middle: width 200, knob 20 and part 0.25 put the knob at 45
    // and fill 55 / 200 = 0.275. At part 0 the bar stays empty instead of showing half a knob's
    // width.
    bar.value = part && (knob.x + knob.width / 2) / this.width;
  }

  private press(event: FederatedPointerEvent): void {
    scrollPress.leaveAll();
    this.pointer = event.pointerId;
    this.moveTo(event.global.x, event.global.y);
    timer.frameLoop(1, this, this.follow);
  }

  private follow(): void {
    const touch = findTouch(this.pointer);
    // The division brings the touch into the units of `event.global`, which `press` hands to the
    // same method.
    if (touch) this.moveTo(touch.stageX / screen.resolution, touch.stageY / screen.resolution);
    else {
      // A lifted finger is no longer found, so the loop ends itself here; `COMPLETE` comes even if
      // the value did not change.
      timer.clear(this, this.follow);
      this.fire(EngineEvent.COMPLETE, this.current);
    }
  }

  private moveTo(x: number, y: number): void {
    // Half a knob is taken off so that its middle, not its left edge, comes under the finger.
    // Places beyond the ends are left to the clamp in `value`.
    const at = this.toLocal({ x, y }).x - this.knob.width / 2;
    this.value = this.from + (at / this.way) * (this.to - this.from);
  }
}
