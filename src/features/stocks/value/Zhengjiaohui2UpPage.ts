/*
 * Shows the pictures of the old and the new level, the new level's description and its effect
 * lines, then plays an animation once. setData has to come before the page opens, because onOpen
 * reads both levels. A new level without a template row closes the page at once.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { effectLines } from './effects';

const LINES = [0, 1, 2, 3];
const LINE = 46;
const picture = (level: number) =>
  `${AssetPath.ui}zhengjiaohui2/${TemplateStore.getShangshi_runTempById(level)?.icon}.png`;

/** The company has risen to a higher level. */
export class Zhengjiaohui2UpPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui2_TSBGUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui2.atlas`];
  private before = 0;
  private level = 0;

  setData(before: number, level: number): void {
    this.before = before;
    this.level = level;
  }

  protected override onOpen(): void {
    const { view } = this;
    const row = TemplateStore.getShangshi_runTempById(this.level);
    if (!row) {
      this.close();
      return;
    }
    view.image_old.skin = picture(this.before);
    view.image_new.skin = picture(this.level);
    view.label_desc.text = row.describe_rise;
    const lines = effectLines(row);
    for (const i of LINES) view[`label_eff${i}`].text = lines[i] ?? '';
    // Keeps a shorter text centred: with two lines, two of the four rows stay empty, so the box
    // moves down by 2 * 46 / 2 = 46.
    view.box_eff.y += ((LINES.length - lines.length) * LINE) / 2;
    view.ani1.play(0, false);
  }
}
