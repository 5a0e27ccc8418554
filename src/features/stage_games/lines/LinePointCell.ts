/*
 * Draws one numbered point whose red pie shrinks while it waits, and lights it up once it is
 * joined. The cell measures no time itself: its owner calls setData first, because showLeft
 * divides by the patience stored there, then show to let it grow, and showLeft again and again
 * with the time waited so far. showEffect starts both effects at once and leaves the change of
 * skin to a timer.
 */
import { app } from '../../../core/app';
import { EffectTable } from '../../../core/assets/EffectTable';
import { SoundMgr } from '../../../core/assets/SoundMgr';
import { timer, tween } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GROW } from './LineGame';

const SIZE = 168;
const PIE = { x: 86, y: 86, radius: 100, from: -90, to: 270 };
const RED = '#ff0000';
const LIT = `${AssetPath.ui}luzhi2/btn_luzhi2.png`;
/** The point turns in the middle of its burst. */
const TURN = 4000 / 12;

/** One point of the line, with the time that it still waits. */
export class LinePointCell extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_LZ3_2UI';
  private readonly burst = new EffectSprite(EffectTable.EFFECT_DIANLIANG1);
  private readonly light = new EffectSprite(EffectTable.EFFECT_DIANLIANG2);
  private patience = 0;

  /** Its number from 1, and the milliseconds that it waits. */
  setData(index: number, patience: number): void {
    this.patience = patience;
    this.setSize(SIZE, SIZE);
    this.anchorX = 0.5;
    this.anchorY = 0.5;
    this.mouseEnabled = false;
    this.view.clip_Score.value = `${index}`;
    this.addChildAt(this.light, 0);
    this.addChild(this.burst);
    const { image_circle, image_mask } = this.view;
    image_circle.mask = image_mask;
    this.light.position.set(-43, -43);
    this.burst.position.set(-97, -90);
    for (const effect of [this.light, this.burst]) effect.blendMode = 'add';
    this.scaleBoth(0);
    this.showLeft(0);
  }

  show(delay: number): void {
    tween.to(this, { scaleX: 1, scaleY: 1 }, GROW, 'backOut', undefined, delay);
  }

  /** The pie empties clockwise from when the point has grown. */
  showLeft(waited: number): void {
    const { x, y, radius, from, to } = PIE;
    const { graphics } = this.view.image_mask;
    // A negative wait, from before the point has grown, counts as 0 and leaves the pie full. With
    // 1500 of 6000 waited the pie reaches from 0 to 270 degrees.
    const start = from + (to - from) * Math.min(Math.max(waited / this.patience, 0), 1);
    graphics.clear();
    if (start < to) graphics.drawPie(x, y, radius, start, to, RED);
  }

  /** The line has reached it. */
  showEffect(): void {
    this.burst.play();
    this.light.play(true);
    app.soundMgr.playSound(SoundMgr.SOUND_38);
    timer.once(TURN, this, this.turn);
  }

  protected override onDestroy(): void {
    // A delayed show or a pending turn could otherwise still reach the cell after it is destroyed.
    tween.clearAll(this);
    timer.clearAll(this);
    super.onDestroy();
  }

  private turn(): void {
    this.view.box_circle.visible = false;
    this.view.btn_hit.skin = LIT;
  }
}
