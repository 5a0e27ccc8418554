/*
 * A comment cell whose background grows with its text. `setData` must come before `realWidth` is
 * read, because it sets the width.
 */
import { EffectTable } from '../../../core/assets/EffectTable';
import { MathUtil } from '../../../core/math/MathUtil';
import { EffectSprite } from '../../../ui/effects/EffectSprite';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

/**
 * Room beside the text for the likes and the borders: a text 100 wide gives a background of 270.
 */
const MARGIN = 170;

/** What somebody writes about a record, and how many like it. */
export class BulletCommentCell extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_XS1UI';
  private light: EffectSprite | undefined;

  get realWidth(): number {
    return this.view.image_bg.width;
  }

  setData(text: string): void {
    const { label_Content, box_zan, label_zan, image_bg } = this.view;
    label_Content.text = text;
    box_zan.x = label_Content.x + label_Content.textWidth + 5;
    // The number of likes is drawn anew for each text.
    label_zan.text = `${MathUtil.randomRange(5, 50)}`;
    image_bg.width = label_Content.textWidth + MARGIN;
  }

  showLight(): void {
    if (!this.light) {
      this.light = this.view.box_root.addChild(new EffectSprite(EffectTable.EFFECT_REFRESH, true));
      this.light.position.set(-48, -6.5);
    }
    this.light.play();
  }

  /**
   * Drops the light, so a cell that is used again starts without one; `showLight` then builds it
   * afresh.
   */
  clear(): void {
    this.light?.destroy();
    this.light = undefined;
  }
}
