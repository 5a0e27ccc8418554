/*
 * Shows one of two boxes, chosen by the type that setData stores before the page opens. Without
 * that call the golden lesson is shown. That box also gets two record grades and the sales bonus
 * from the templates, while the other needs a title alone.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const GOLDEN = 2;

/** A short lesson about something new: golden songs, or the synthesizer. */
export class MusicTsPage extends PageBase {
  static readonly TYPE_JQ = 0;
  static readonly TYPE_HCQ = 1;

  override readonly viewName = 'TuiSongUI';
  protected override _asset = [`${AssetPath.atlas_ui}tuisong.atlas`];
  private type: number = MusicTsPage.TYPE_JQ;

  setData(type: number): void {
    this.type = type;
  }

  protected override onOpen(): void {
    const { view } = this;
    const isGold = this.type === MusicTsPage.TYPE_JQ;
    view.box_1.visible = isGold;
    view.box_2.visible = !isGold;
    view.label_title.text = isGold ? '金曲小课堂' : '合成器教学指南';
    // What follows fills labels and pictures of the golden lesson.
    if (!isGold) return;
    // The lesson shows the first and the third grade of this row and passes over model_2. Without
    // a row both are 0.
    const { model_1 = 0, model_3 = 0 } = TemplateStore.getModel_maxTempById(GOLDEN) ?? {};
    view.image_type1.skin = getRecordQualitySkinByType(model_1);
    view.image_type2.skin = getRecordQualitySkinByType(model_3);
    const { gold_add = 0 } = TemplateStore.getLz_configTempById(1) ?? {};
    view.label_jqTips.text = `唱片销量+${gold_add}%`;
  }
}
