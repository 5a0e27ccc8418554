import type { PointData } from 'pixi.js';
import { app } from '../../core/app';
import { EffectTable } from '../../core/assets/EffectTable';
import { DESIGN_HEIGHT, DESIGN_WIDTH } from '../../core/design';
import {
  Box,
  Button,
  createView,
  EngineEvent,
  type Node,
  Sprite,
  timer,
  View,
  type ViewOf,
} from '../../engine';
import { EffectSprite } from '../../ui/effects/EffectSprite';
import { PageBase } from '../../ui/page/PageBase';
import { placeHand } from '../../ui/page/services/GuidePointer';
import { UIColor } from '../../ui/registry/UIColor';
import { Hole } from './Hole';
import { hintFor } from './hints';
import { MASK_ATLAS } from './maskAtlas';

/** Covers the longest phones, their notch included, and controls that stand out of the screen. */
const BEYOND = 250;
const mask = { x: -BEYOND, y: -BEYOND, width: DESIGN_WIDTH + 2 * BEYOND, height: DESIGN_HEIGHT + 2 * BEYOND };

const SKIP = { x: 638, y: 1200, after: 4000 };
/** Explanations keep this distance from the edge of the screen. */
const EDGE = 10;
/** Seconds in which the player can only read. */
const READ = 1;
const LAST_GUIDE = 999;

/** Darkens the screen but for one control, at which a hand points, or lets the hand alone point at it. */
export class LockMaskPage extends PageBase {
  protected override _asset = [MASK_ATLAS];
  protected override _isModal = false;
  protected override _isTweenOpen = false;
  protected override _isPlayOCSound = false;
  protected override _isShowLoad = false;
  // One that is not wanted any more must not come later.
  protected override _isCloseLoading = true;

  private _gparnet: Node | PointData | undefined;
  private _is_lock = true;
  private _isCircle = true;
  private _luzhi_type = 0;
  /** Server seconds from which on a tap ends an explanation. */
  private _luzhi_time = 0;
  private hole: Hole | undefined;

  private dark!: Sprite;
  private hand!: ViewOf<'component.XinShouYinDao_ShouUI'>;
  private glow!: EffectSprite;
  private skip!: Button;
  /** Takes every tap while the player reads. */
  private catcher!: Box;
  private hint: ViewOf<'component.XinShouYinDao_TIPS1UI'> | undefined;

  /**
   * Shows a control or a point of the page view. Without `locked` everything stays usable. A `hint` from 1 to 12 is an
   * explanation in place of the hand, which goes with a tap anywhere.
   */
  setData(target: Node | PointData | undefined, locked = true, circle = true, hint = 0): void {
    this._gparnet = target;
    this._is_lock = locked;
    this._isCircle = circle;
    this._luzhi_type = hint;
    this._luzhi_time = app.now + READ;
    this.draw();
  }

  protected override createView(): View {
    const view = new View();
    view.setSize(DESIGN_WIDTH, DESIGN_HEIGHT);
    view.hitArea = { contains: (x, y) => y >= mask.y && !this.hole?.contains(x, y) };
    this.dark = view.addChild(new Sprite());
    this.glow = view.addChild(new EffectSprite(EffectTable.EFFECT_YINDAO, true));
    this.glow.blendMode = 'add';
    this.hand = view.addChild(createView('component.XinShouYinDao_ShouUI'));
    this.hand.mouseEnabled = false;
    this.catcher = view.addChild(new Box());
    this.catcher.setSize(mask.width, mask.height);
    this.catcher.position.set(mask.x, mask.y);
    this.skip = view.addChild(new Button('ui/tongyong/btn_tg.png'));
    this.skip.anchorX = 0.5;
    this.skip.anchorY = 0.5;
    this.skip.position.set(SKIP.x, SKIP.y);
    this.skip.visible = false;
    return view;
  }

  protected override onOpen(): void {
    const isSolid = this._is_lock || this._luzhi_type > 0;
    if (isSolid) this.view.mouseEnabled = true;
    else this.mouseEnabled = false;
    this.skip.listen(EngineEvent.CLICK, this, this.close);
    this.catcher.listen(EngineEvent.CLICK, this, this.endHint);
    if (this._is_lock) timer.once(SKIP.after, this, this.showSkip);
    timer.frameLoop(1, this, this.follow);
  }

  override layout(): void {
    super.layout();
    if (this._gparnet) this.draw();
  }

  /** The hole goes with the control, which may still slide to its place. */
  private follow(): void {
    const hole = this._gparnet && Hole.around(this._gparnet, this._isCircle);
    if (hole && this.hole && !hole.equals(this.hole)) this.draw();
  }

  private draw(): void {
    const { dark, _gparnet: target, _is_lock: isLocked } = this;
    this.hole = target && Hole.around(target, this._isCircle);
    dark.graphics.clear();
    if (!this.hole) {
      this.close();
      return;
    }
    if (isLocked)
      for (const half of halvesAround(this.hole)) dark.graphics.drawPolygon(half, UIColor.COLOR_BLACK, 0.5);
    const isHint = this._luzhi_type > 0;
    for (const part of [this.hand, this.glow]) part.visible = !isHint;
    this.catcher.visible = isHint;
    if (isHint) this.showHint(this.hole);
    else this.pointAt(this.hole);
  }

  private pointAt(hole: Hole): void {
    const { hand, glow } = this;
    placeHand(hand, glow, hole.middle);
    hand.ani1.play();
    if (!glow.isPlaying) glow.play(true);
  }

  private showHint(hole: Hole): void {
    this.hint ??= this.view.addChildAt(createView('component.XinShouYinDao_TIPS1UI'), 3);
    const view = this.hint;
    const { middle, reach } = hole;
    const hint = hintFor(this._luzhi_type, hole);
    view.position.set(middle.x, middle.y + reach);
    for (let i = 0; i < 8; i++) view[`box_${i}`].visible = false;
    if (!hint) return;
    const box = view[hint.box];
    box.visible = true;
    if (hint.x) box.x = hint.x(hole);
    if (hint.y) box.y = hint.y(hole);
    view.dataSource = hint.parts;
    keepOnScreen(box, view);
  }

  private showSkip(): void {
    this.skip.visible = true;
  }

  private endHint(): void {
    const { guideMgr, sync } = app;
    if (sync.serverTimeBys < this._luzhi_time) return;
    if (guideMgr.guid_id > 0 && guideMgr.guid_id <= LAST_GUIDE) guideMgr.clearMask();
    else this.close();
  }
}

/** Moves a box of the explanations as far as it stands out of the screen. */
function keepOnScreen(box: Box, { x, y }: PointData): void {
  const parts = (box.children as Node[]).filter(({ visible }) => visible);
  const [left, top] = [x + box.x - box.width * box.anchorX, y + box.y];
  const shift = (from: number, to: number, first: number, last: number) =>
    Math.max(Math.min(0, last - EDGE - to), first + EDGE - from);
  box.x += shift(
    left + Math.min(...parts.map((part) => part.x)),
    left + Math.max(...parts.map((part) => part.x + part.width)),
    0,
    DESIGN_WIDTH,
  );
  box.y += shift(
    top,
    top + Math.max(...parts.map((part) => part.y + part.height)),
    -app.top_offsetY,
    DESIGN_HEIGHT + app.bottom_offsetY,
  );
}

/** The outlines of the two halves of the mask, which meet above and below the hole. */
function halvesAround({ outline, middle }: Hole): number[][] {
  const { x, y, width, height } = mask;
  const [right, bottom] = [x + width, y + height];
  const lowest = outline.length / 2;
  return [
    [x, y, middle.x, y, ...outline.slice(0, lowest + 2), middle.x, bottom, x, bottom],
    [
      right,
      bottom,
      middle.x,
      bottom,
      ...outline.slice(lowest),
      ...outline.slice(0, 2),
      middle.x,
      y,
      right,
      y,
    ],
  ];
}
