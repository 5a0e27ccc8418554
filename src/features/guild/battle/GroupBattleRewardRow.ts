/*
 * Shows one row of the tb_jt_fight_rank template, its place and its award, the latter in a grid of
 * four cells.
 */
import type { Row } from '../../../templates/rows';
import { showMedal } from '../../../ui/display/showMedal';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

const CELLS = 4;

/** What a place in the battle brings. */
export class GroupBattleRewardRow extends ItemViewBase {
  override readonly viewName = 'component.T_JLYLUI';

  protected override onCreate(): void {
    // The grid is set up on creation because dataSource fills it through updateGridView.
    this.initGridView('grid{0}', 0, CELLS);
  }

  override set dataSource(row: Row<'tb_jt_fight_rank'> | null) {
    if (!row) return;
    const { view } = this;
    showMedal(row.id, view.image_rank0, view.image_rank1, view.label_rank, row.name);
    this.updateGridView(row.award);
  }
}
