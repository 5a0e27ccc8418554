/*
 * Paints one idea for a record into its bubble and plays the bubble in and out. `setData()` sets
 * the pictures, the lock and the glow but leaves the bubble as visible as it was; `show()` and
 * `hide()` then start the animations, at once or after a delay. Both go through one timer, so the
 * later call replaces one that is still waiting. `clear()` stops everything and hides the bubble,
 * which can then be filled again, while `end()` also clears the tip.
 */
import { type EffectData, EffectTable } from '../../../core/assets/EffectTable';
import { timer, tween, type ViewOf } from '../../../engine';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ToggleTip } from '../../../ui/page/tools/ToggleTip';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { RecordChoice } from '../data/choices';
import { gates } from '../gates';

const HINT = 3000;
/**
 * By quality; one that has no entry here gets no glow.
 */
const glows: Readonly<Record<number, EffectData>> = { 4: EffectTable.MUSIC_SSR, 5: EffectTable.MUSIC_SP };

/** An idea for a record, in a bubble: its genre, and how good it may become. */
export class StyleBubbleCell {
  /** The picture of the bubble, by quality. */
  protected readonly skin: string = 'tu_qfd';
  /** Part of its height that the glow has. */
  protected readonly glowHeight: number = 1;
  private readonly storeTip: ToggleTip;
  private glow: EffectSprite | undefined;

  constructor(readonly view: ViewOf<'kit.StyleBubbleUI'>) {
    view.visible = false;
    view.box_md.visible = true;
    this.storeTip = new ToggleTip(view.image_md, view.box_md, HINT);
  }

  setData(style: RecordChoice): void {
    const { view, skin } = this;
    const { quality, type, isLock } = style;
    // The number in the file name is one above the quality: quality 4 loads `tu_qfd5.png` in a
    // large bubble and `tu_qf5.png` in a small one.
    view.image_bg.skin = `${AssetPath.ui}luzhi_cpcz/${skin}${quality + 1}.png`;
    view.image_quality.skin = `${AssetPath.ui}tongyong/pzk_yr${quality + 1}.png`;
    view.image_style.skin = `${AssetPath.icon}qufeng_${type}.jpg`;
    view.image_pj.visible = style.isPj && gates.isOpenPJ;
    view.image_zs.visible = style.isZs;
    view.image_qd.visible = style.isWish;
    view.image_md.visible = style.isMenDian;
    view.box_lock.visible = isLock;
    if (isLock) view.label_lock.text = `VIP${style.unLockVip}解锁`;
    this.shine(quality);
  }

  /**
   * Hidden first, so that a reused bubble does not show its new pictures before its turn comes.
   */
  show(delay = 0): void {
    this.view.visible = false;
    this.later(delay, this.appear);
  }

  hide(delay = 0): void {
    this.later(delay, this.vanish);
  }

  /** Takes the bubble away at once. */
  clear(): void {
    const { view } = this;
    timer.clearAll(this);
    tween.clearAll(view);
    view.cx.stop();
    view.xs.stop();
    view.visible = false;
    this.glow?.destroy();
    this.glow = undefined;
  }

  end(): void {
    this.clear();
    this.storeTip.clear();
  }

  /**
   * Clearing first keeps at most one call waiting, so a late `hide()` cannot take away a bubble
   * that has been shown since. Without a delay the method runs within this call.
   */
  private later(delay: number, method: (this: this) => void): void {
    timer.clearAll(this);
    if (delay > 0) timer.once(delay, this, method);
    else method.call(this);
  }

  private appear(): void {
    this.view.visible = true;
    // Both animations belong to the same view, so the opposite one is stopped before this one
    // starts from its beginning.
    this.view.xs.stop();
    this.view.cx.play(0, false);
  }

  private vanish(): void {
    this.view.cx.stop();
    this.view.xs.play(0, false);
  }

  private shine(quality: number): void {
    // `setData()` may run again on the same cell, and without this the old glow would stay beneath
    // the new one.
    this.glow?.destroy();
    this.glow = undefined;
    if (!glows[quality]) return;
    const { box_bubble, image_bg } = this.view;
    this.glow = new EffectSprite(glows[quality], true);
    this.glow.blendMode = 'add';
    // The middle of the picture: with x 10 and width 100 it is at 60.
    this.glow.position.set(image_bg.x + image_bg.width / 2, image_bg.y + image_bg.height / 2);
    this.glow.scale.y = this.glowHeight;
    box_bubble.addChildAt(this.glow, 1);
    this.glow.play(true);
  }
}

/** Up to four have room for large ones. */
export class StyleBubbleLargeCell extends StyleBubbleCell {}

/**
 * These fields get their values after the base constructor has run, so that constructor must not
 * read `skin` or `glowHeight`.
 */
export class StyleBubbleSmallCell extends StyleBubbleCell {
  protected override readonly skin = 'tu_qf';
  protected override readonly glowHeight = 0.83;
}
