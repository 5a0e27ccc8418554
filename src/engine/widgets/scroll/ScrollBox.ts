import { type FederatedPointerEvent, type FederatedWheelEvent, Graphics } from 'pixi.js';
import { Box, screen } from '../../display/Node';
import { EngineEvent } from '../../events/EngineEvent';
import { clock } from '../../time/Clock';
import { timer } from '../../time/Timer';
import { ScrollBar } from './ScrollBar';
import { ScrollMotion } from './ScrollMotion';
import { type Direction, type Scrollable, scrollPress } from './ScrollPress';

const WHEEL_MS = 180;
/** A content that moves slower than this, in pixels per millisecond, can be tapped. */
const TAPPABLE_SPEED = 0.15;

/** A box that shows a part of its content and moves it by finger, wheel or call. Fires `change` when it moves. */
export abstract class ScrollBox extends Box implements Scrollable {
  /** What moves; its main length is that of everything in it. */
  protected readonly content: Box = new Box();
  private readonly clip = new Graphics();
  private readonly motion = new ScrollMotion();
  private way: Direction = 'vertical';
  private bar: ScrollBar | undefined;
  private barHides = true;

  constructor() {
    super();
    super.addChild(this.content);
    this.content.mask = super.addChild(this.clip);
    this.on('pointerdowncapture', this.pressed, this);
    this.on('wheel', this.wheeled, this);
    this.mouseEnabled = true;
  }

  get direction(): Direction {
    return this.way;
  }
  set direction(value: Direction) {
    if (value === this.way) return;
    this.way = value;
    this.content.position.set(0);
    this.motion.jump(0);
    this.layout();
  }

  /** How far the content can be drawn beyond its ends. */
  get elasticDistance(): number {
    return this.motion.elasticDistance;
  }
  set elasticDistance(value: number) {
    this.motion.elasticDistance = value;
  }

  /** Picture of the scroll bar; empty for none. */
  get scrollBar(): string {
    return this.bar?.skin ?? '';
  }
  set scrollBar(skin: string) {
    if (skin === this.scrollBar) return;
    this.bar?.destroy();
    this.bar = skin ? new ScrollBar(skin) : undefined;
    if (!this.bar) return;
    this.bar.hides = this.barHides;
    super.addChild(this.bar);
    this.showBar();
  }

  /** Whether the scroll bar shows only while something moves. */
  get hideScrollBar(): boolean {
    return this.barHides;
  }
  set hideScrollBar(value: boolean) {
    this.barHides = value;
    if (!this.bar) return;
    this.bar.hides = value;
    this.showBar();
  }

  /** How far the content is scrolled, in pixels from its beginning. */
  get scrollValue(): number {
    return this.motion.position;
  }
  set scrollValue(value: number) {
    this.updateLength();
    this.motion.jump(value);
    this.moved();
  }

  /** The room that all of the content takes. */
  get contentLength(): number {
    return this.measureContent();
  }
  get maxScroll(): number {
    return this.motion.max;
  }

  get scrolling(): boolean {
    return this.motion.moving;
  }

  /** Keeps the content where it is; a finger on it scrolls no more until it comes down again. */
  stopScroll(): void {
    scrollPress.leave(this);
    this.motion.hold(clock.now);
    this.letGo();
  }

  canScroll(towards = 0): boolean {
    const { position, max } = this.motion;
    if (max <= 0) return false;
    if (towards > 0) return position < max;
    return towards === 0 || position > 0;
  }

  catchContent(): boolean {
    this.updateLength();
    if (!this.motion.moving) return false;
    const wasFast = Math.abs(this.motion.speed) > TAPPABLE_SPEED;
    this.motion.hold(clock.now);
    return wasFast;
  }

  startDrag(): void {
    this.motion.hold(clock.now);
  }

  dragBy(distance: number): void {
    const { a, d } = this.worldTransform;
    this.motion.drag(-distance / ((this.way === 'vertical' ? d : a) || 1), clock.now);
    this.moved();
  }

  letGo(): void {
    this.motion.release(clock.now);
    this.run();
  }

  /** The length of the whole content in the direction of scrolling. */
  protected abstract measureContent(): number;

  /** Runs whenever the content has moved. */
  protected scrolled(): void {}

  /** Arranges the content for the present size. */
  protected layout(): void {
    this.updateLength();
    this.moved();
  }

  protected get viewLength(): number {
    return this.way === 'vertical' ? this.height : this.width;
  }

  protected updateLength(): void {
    this.motion.setMax(Math.max(0, this.measureContent() - this.viewLength));
  }

  protected travelTo(position: number, ms: number): void {
    this.updateLength();
    this.motion.travel(position, ms);
    if (this.motion.moving) this.run();
    else this.moved();
  }

  protected override sizeChanged(): void {
    if (this.clip) {
      this.clip.clear().rect(0, 0, this.width, this.height).fill(0xffffff);
      this.layout();
    }
    super.sizeChanged();
  }

  protected override onDestroy(): void {
    scrollPress.leave(this);
    timer.clearAll(this);
  }

  private run(): void {
    if (this.motion.moving) timer.frameLoop(1, this, this.advance);
  }

  private advance(): void {
    this.motion.step(clock.delta);
    if (!this.motion.moving) timer.clear(this, this.advance);
    this.moved();
  }

  private moved(): void {
    // Whole device pixels keep texts sharp.
    const at = -Math.round(this.motion.position * screen.resolution) / screen.resolution;
    if (this.way === 'vertical') this.content.y = at;
    else this.content.x = at;
    this.scrolled();
    this.showBar();
    if (this.hasListener(EngineEvent.CHANGE)) this.fire(EngineEvent.CHANGE);
  }

  private showBar(): void {
    this.bar?.show(this.way, this.width, this.height, this.motion.position, this.motion.max);
  }

  private pressed(event: FederatedPointerEvent): void {
    if (event.button === 0) scrollPress.join(this, event);
  }

  private wheeled(event: FederatedWheelEvent): void {
    const { deltaX, deltaY, deltaMode } = event;
    const isSideways = Math.abs(deltaX) > Math.abs(deltaY);
    const way = (isSideways ? deltaX : deltaY) * (deltaMode === 1 ? 40 : 1);
    this.updateLength();
    if (way === 0 || !this.canScroll(way)) return;
    // A common wheel moves a row too, unless the row stands in something that goes up and down.
    const isAcross = isSideways !== (this.way === 'horizontal');
    if (isAcross && (isSideways || this.isInside('vertical', way))) return;
    event.stopPropagation();
    this.travelTo(this.motion.target + way, WHEEL_MS);
  }

  private isInside(direction: Direction, towards: number): boolean {
    for (let box = this.parent; box; box = box.parent)
      if (box instanceof ScrollBox && box.direction === direction && box.canScroll(towards)) return true;
    return false;
  }
}
