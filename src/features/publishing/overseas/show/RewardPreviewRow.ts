/*
 * Draws one line of the reward list: a medal or number for the rank, and the rewards as a grid.
 */
import { showMedal } from '../../../../ui/display/showMedal';
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';

export class RewardPreviewRow extends ItemViewBase {
  static readonly MAX_GRID = 4;
  override readonly viewName = 'component.T_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('grid{0}', 0, RewardPreviewRow.MAX_GRID);
  }

  override set dataSource({ rankArr, dataArr }: { rankArr: readonly number[]; dataArr: readonly number[] }) {
    const { image_rank0, image_rank1, label_rank } = this.view;
    // Only the first rank of the array is used; for [4, 10] that is 4.
    const [best] = rankArr;
    showMedal(best, image_rank0, image_rank1, label_rank);
    this.updateGridView(dataArr);
  }
}
