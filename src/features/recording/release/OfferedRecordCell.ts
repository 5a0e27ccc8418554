/*
 * Shows one newly written song in the result list: its cover with stars, its name and its score.
 * The cover is created once with the cell and given new data for each song.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { RecordIcon } from '../../../ui/page/cells/RecordIcon';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { OfferedRecord } from '../data/choices';

/** A song that has just been written, with its score. */
export class OfferedRecordCell extends ItemViewBase {
  override readonly viewName = 'component.LuZhi2T_CPCZCPUI';
  private cover!: RecordIcon;

  protected override onCreate(): void {
    this.cover = new RecordIcon(this.view.view_cp);
    // Ties the cover to the cell's scope, so that it is cleared along with it.
    this.scope.add(() => this.cover.clear());
  }

  override set dataSource({ id, starLv, baseScore }: OfferedRecord) {
    const { label_name, label_score } = this.view;
    // Only the part before the first bar is the name shown: "A|B" gives "A". An unknown song gets
    // an empty name.
    const [name = ''] = (TemplateStore.getChangpianTempById(id)?.name ?? '').split('|');
    this.cover.setData(id, starLv);
    label_name.text = name;
    label_score.text = `评分:${TextHelper.sampleNum(Math.floor(baseScore))}`;
  }
}
