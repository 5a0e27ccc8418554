/*
 * Shows a promotion that has just taken place: the stage before and after, the raised level cap
 * and up to four attribute rows that slide in one after another. onOpen reads the artist and the
 * stage, so setData has to run first. The close button stays dead until the entrance is over.
 */
import { timer, tween } from '../../../engine';
import { getAttrLabel } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import type { StarData } from '../StarData';
import { gainedLevels, levelBonus, stageBonus } from '../training';

const SLOTS = [0, 1, 2, 3];
const OUTSIDE = -720;
const ROW = 138;

/** An artist has reached his next stage. */
export class StarJinxiuPage extends PageBase {
  override readonly viewName = 'YiRen_JXWCUI';
  protected override _asset = [`${AssetPath.atlas_ui}shengji.atlas`];
  private star!: StarData;
  private stage = 0;

  setData(star: StarData, stage: number): void {
    this.star = star;
    this.stage = stage;
  }

  protected override onOpen(): void {
    const { view, stage } = this;
    view.ani1.play(0, false);
    view.txt_jx_lv.text = `Lv.${stage - 1}`;
    view.txt_jx_lv_new.text = `Lv.${stage}`;
    view.txt_desc.text = `艺人等级上限+${gainedLevels(stage)}`;
    view.image_arrow.alpha = 0;
    // The arrow starts at 600 ms and is full at 800, just when allowClose is due; the fourth row
    // lands sooner, at 3 * 150 + 200 = 650 ms.
    tween.to(view.image_arrow, { alpha: 1 }, 200, undefined, undefined, 600);
    SLOTS.forEach(this.showRow, this);
    // The player shall see what he has got before a tap of his closes it.
    view.btn_close.mouseEnabled = false;
    timer.once(800, this, this.allowClose);
  }

  private showRow(slot: number): void {
    const { view } = this;
    const { starLv, starTemp } = this.star;
    const { attr_type, quality } = starTemp!;
    const row = view[`box_attr_${slot}`];
    row.visible = slot < attr_type.length;
    if (!row.visible) return;
    const name = getAttrLabel(attr_type[slot]);
    // Both texts take the same level, so old and new differ by the stage bonus alone.
    const textAt = (stage: number) =>
      `${name}+${levelBonus(starLv, quality, slot) + stageBonus(stage, quality, slot)}`;
    view[`txt_attr_${slot}`].text = textAt(this.stage - 1);
    view[`txt_attr_new_${slot}`].text = textAt(this.stage);
    row.x = OUTSIDE;
    tween.to(row, { x: ROW }, 200, 'sineOut', undefined, 150 * slot);
  }

  private allowClose(): void {
    this.view.btn_close.mouseEnabled = true;
  }
}
