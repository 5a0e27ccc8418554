/*
 * Lists up to four bonus steps for artists of one type, or for those who fit the song's genre, and
 * marks which of them the given count has reached.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getMusicLabelSkin2, getStarTypeIcon } from '../../../ui/display/pictures';
import { getStarTypeDesc, getStarTypeName } from '../../../ui/display/texts';
import { PageBase } from '../../../ui/page/PageBase';
import { UIColor } from '../../../ui/registry/UIColor';

const LINES = [0, 1, 2, 3] as const;
const UNMET = '#565aa8';

/** What several artists of one type, or of the genre of the song, bring together. */
export class MusicStarTypePage extends PageBase {
  override readonly viewName = 'LuZhi2_MXLXUI';

  /** Type 0 are those who fit the genre. */
  setData(type: number, count: number, _places = 0, genre = 0): void {
    const { view } = this;
    const steps = TemplateStore.getStyleAddSort(type) ?? [];
    // The view has four fixed lines: further steps are not shown, and lines without a step are
    // hidden.
    for (const i of LINES) {
      const line = view[`txt_spell_detail_desc_${i}`];
      const step = steps[i];
      line.visible = !!step;
      if (!step) continue;
      const effect = StringUtil.substitute(getStarTypeDesc(step.eff_type), step.effect);
      line.text = `上阵${step.num}人：${effect}`;
      // Steps are judged one by one: with steps at 2 and 4 artists, a count of 3 lights the first
      // and leaves the second unmet.
      line.color = count >= step.num ? UIColor.COLOR_ORANGE : UNMET;
    }
    view.label_name.text = type ? `${getStarTypeName(type)}艺人` : '符合曲风的艺人';
    view.image_type.skin = type ? getStarTypeIcon(type) : getMusicLabelSkin2(genre);
    view.label_count.text = `X${count}`;
  }
}
