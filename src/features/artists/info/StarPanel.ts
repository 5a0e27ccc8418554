import { app } from '../../../core/app';
import { clock, EngineEvent, type Node, timer, tween } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import type { StarData } from '../StarData';
import { StarFigures } from './StarFigures';
import type { StarInfoPage } from './StarInfoPage';

const BELOW = 1280;
const ROW_DELAY = 250;

/** A tab of the artist's window: the figure, which the player swipes, and a frame with rows that slide in. */
export abstract class StarPanel extends TabPanelBase<'YiRen_XXUI'> {
  protected figures!: StarFigures;
  private freeAt = 0;
  private readonly moving = new Set<Node>();

  constructor(protected readonly window: StarInfoPage) {
    super(window.view);
  }

  /** The part of the view that the panel drives, and its frame. */
  protected abstract readonly box: Node;
  protected abstract readonly frame: Node;
  protected readonly frameY: number = 456;
  /** Shows the artist. */
  protected abstract updataInfo(): void;
  /** Lets the rows come in, each after `delay` and its own time. */
  protected abstract enterRows(delay: number): void;
  /** Another artist is about to come. */
  protected leaveStar(): void {}

  protected get star(): StarData {
    return app.starMgr.getStarByIndex(this.window.index)!;
  }

  protected override onOpen(): void {
    const { btn_prv_base, btn_next_base, image_ava } = this.view;
    this.figures = new StarFigures(image_ava);
    this.box.visible = true;
    this.freeAt = 0;
    this.scope.listen(app.starMgr, EngineEvent.CHANGE, this.onStars);
    this.scope.tap(btn_prv_base, this.swipe, [true]);
    this.scope.tap(btn_next_base, this.swipe, [false]);
    this.updataInfo();
    this.slideFrame();
    this.enterRows(ROW_DELAY);
  }

  protected override onClose(): void {
    for (const node of this.moving) tween.clearAll(node);
    this.moving.clear();
    this.figures.destroy();
    this.box.visible = false;
  }

  /** Whether a tap counts; then none does for a while. */
  protected accepts(ms = 300): boolean {
    if (clock.now < this.freeAt) return false;
    this.freeAt = clock.now + ms;
    return true;
  }

  /** The shown artist has changed, or all have come anew. */
  protected onChange(): void {
    this.updataInfo();
  }

  /** Moves a row in from the left. */
  protected enter(row: Node, from: number, to: number, delay: number, fades = true): void {
    tween.clearAll(row);
    this.moving.add(row);
    row.x = from;
    if (fades) row.alpha = 0;
    tween.to(row, fades ? { x: to, alpha: 1 } : { x: to }, 250, 'sineOut', undefined, delay);
  }

  private slideFrame(): void {
    const { frame, frameY: y } = this;
    tween.clearAll(frame);
    this.moving.add(frame);
    frame.y = BELOW;
    tween.to(frame, { y }, 350, 'sineOut');
  }

  private onStars(places?: readonly number[]): void {
    if (!places || places.includes(this.window.index)) this.onChange();
  }

  private swipe(back: boolean): void {
    if (!this.accepts()) return;
    this.leaveStar();
    if (this.window.isCanChange(back) < 0) return;
    this.figures.swipe(this.star.starId, back);
    timer.once(StarFigures.SWIPE, this, this.arrive);
  }

  private arrive(): void {
    this.updataInfo();
    this.enterRows(0);
  }
}
