/*
 * Lists the rows of a template table, each with a medal, its range of places and its rewards. The
 * page names the row class and hands over the whole table, and the row fills itself when it is
 * given its record.
 */
import type { Row } from '../../../../templates/rows';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { showMedal } from '../../../../ui/display/showMedal';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { PageBase } from '../../../../ui/page/PageBase';

const CELLS = 4;

class WorldDraftAwardRow extends ItemViewBase {
  override readonly viewName = 'component.T_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('grid{0}', 0, CELLS);
  }

  override set dataSource(row: Row<'tb_js_rank'> | null) {
    if (!row) return;
    const { image_rank0, image_rank1, label_rank } = this.view;
    const { id, rank, award } = row;
    // The id picks the medal, not the range. The range goes along as text: [5, 8] becomes 5-8.
    showMedal(id, image_rank0, image_rank1, label_rank, rank.join('-'));
    this.updateGridView(award);
  }
}

/** What the places of the knock-out are worth. */
export class DingliuDraftAwardPage extends PageBase {
  override readonly viewName = 'DingLiuZhiZhan_PMJLUI';

  protected override onOpen(): void {
    const { list } = this.view;
    list.itemRender = WorldDraftAwardRow;
    list.array = TemplateStore.data.tb_js_rank ?? [];
  }
}
