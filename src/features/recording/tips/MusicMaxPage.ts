import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { getRecordQualitySkinByType } from '../../../ui/display/pictures';
import { PageBase } from '../../../ui/page/PageBase';

const NORMAL = 1;
const GOLDEN = 2;

/** How well records of each kind can sell at best, and what genres do to a line-up. */
export class MusicMaxPage extends PageBase {
  override readonly viewName = 'LuZhi2_LZSMSUI';

  protected override onOpen(): void {
    const { view } = this;
    [...bestGrades(NORMAL), ...bestGrades(GOLDEN)].forEach((grade, i) => {
      view[`image_${i + 1}`].skin = getRecordQualitySkinByType(grade);
    });
    const { qufeng_add = 0, qufeng_sub = 0 } = TemplateStore.getRecord_genreTempById(1) ?? {};
    view.label_tips.text = `曲风符合时艺人上阵属性+${qufeng_add}%，曲风相克时艺人上阵属性-${qufeng_sub}%`;
  }
}

/** Those of an ordinary record, of one for the rhythm game, and of one that its own artist sings. */
function bestGrades(mode: number): [number, number, number] {
  const level = app.player.GetCompanyLv();
  const row = TemplateStore.data.tb_model_max?.find(
    ({ type, lv: [first, last] }) => type === mode && first <= level && level <= last,
  );
  return row ? [row.model_1, row.model_2, row.model_3] : [0, 0, 0];
}
