/*
 * Draws one row of the ranking rewards: the span of places with its medal, and the items for it.
 */
import type { Row } from '../../../templates/rows';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

const CELLS = 4;

/** What places in the sales war bring. */
export class GroupPveRankRewardRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanXiaoShouZhanT_PHB1UI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(row: Row<'tb_jt_pve_rank'> | null) {
    if (!row) return;
    const { view } = this;
    const [first, last] = row.rank;
    showMedal(first, view.image_rank, view.image_title, view.label_rank, `${first}-${last}`);
    // The two lists of awards are joined into one and share the same four cells, `award` first.
    this.updateGridView([...row.award, ...row.award1]);
  }
}
