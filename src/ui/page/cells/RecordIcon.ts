/*
 * Shows one record's cover, or two side by side, with frame, stars, gold shine and lock. setData
 * first clears the covers and the shine, then finds the rows and stops early if a cover is
 * missing. The shine is a child of box_root, so it grows and turns with the record. The growing is
 * shared with the sale card.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { type Node, tween, type ViewOf } from '../../../engine';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { showRecordStars } from '../../display/stars';
import { EffectSprite } from '../../effects/EffectSprite';
import { AssetPath } from '../../registry/AssetPath';
import { isOpen } from '../../root/gates';

/** The system in which songs are adapted: before it opens, records show no stars. */
const SYS_GE_GAIBIAN = 29;

export const coverOf = (record: Row<'tb_changpian'>): string => `${AssetPath.icon}${record.icon}.jpg`;

/** The cover of a record, or of two that make a new one. */
export class RecordIcon {
  private gold: EffectSprite | undefined;

  constructor(private readonly view: ViewOf<'component.T_wpk_cpUI'>) {
    view.view_star.visible = false;
    view.box_lock.visible = false;
  }

  setData(record: number, stars = 0, gold = false, locked = false, pair?: readonly number[] | null): void {
    this.clear();
    const { view } = this;
    const row = TemplateStore.getChangpianTempById(record);
    // A pair replaces the record's own cover, while the frame below still comes from the record.
    // An empty or null pair counts as none.
    const parts = pair?.length ? pair.map((part) => TemplateStore.getChangpianTempById(part)) : [row];
    if (row) view.img_quality.skin = `${AssetPath.ui}tongyong/pzk_cp${row.quality}.png`;
    const covers = parts.flatMap((part) => (part ? coverOf(part) : []));
    // Missing rows were dropped from covers, so a shorter list means that one is unknown. For the
    // pair 1 and 999 both boxes stay hidden, rather than showing half a pair.
    if (covers.length < parts.length) return;
    const isPair = covers.length > 1;
    view.box_head.visible = !isPair;
    view.box_compose.visible = isPair;
    if (isPair) [view.image_head_0.skin, view.image_head_1.skin] = covers;
    else view.img_head.skin = covers[0];
    if (isOpen(SYS_GE_GAIBIAN)) showRecordStars(view.view_star, stars);
    if (gold) this.showGold();
    view.box_lock.visible = locked;
  }

  /**
   * The sprite is made on first need and played again on later calls until clear destroys it.
   */
  showGold(): void {
    if (!this.gold) {
      this.gold = this.view.box_root.addChild(new EffectSprite(EffectTable.MUSIC_GOLD));
      this.gold.blendMode = 'add';
      this.gold.scaleBoth(0.7);
      this.gold.position.set(-9, -9);
    }
    this.gold.play(true);
  }

  clear(): void {
    const { box_head, box_compose, img_head, image_head_0, image_head_1, img_quality } = this.view;
    for (const box of [box_head, box_compose]) box.visible = false;
    for (const picture of [img_head, image_head_0, image_head_1, img_quality]) picture.skin = '';
    this.gold?.destroy();
    // Forgetting the destroyed sprite lets the next showGold make a new one.
    this.gold = undefined;
  }

  /** Degrees that the record is turned by, as a disc that plays. */
  get rotation(): number {
    return this.view.box_root.angle;
  }
  set rotation(degrees: number) {
    this.view.box_root.angle = degrees;
  }

  /** The record grows into its place. */
  showTween(delay = 0): void {
    grow(this.view.box_root, delay);
  }
}

export function grow(box: Node, delay: number): void {
  // A tween still running on the box would pull at the same scale, so it ends first. The box then
  // stays at 0 until the delay is over.
  tween.clearAll(box);
  box.scaleBoth(0);
  tween.to(box, { scaleX: 1, scaleY: 1 }, 250, 'sineOut', undefined, delay);
}
