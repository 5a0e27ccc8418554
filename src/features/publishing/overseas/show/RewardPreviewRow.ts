import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const { ui } = AssetPath;
const MEDALS = 3;
const PLAIN = 4;

export class RewardPreviewRow extends ItemViewBase {
  static readonly MAX_GRID = 4;
  override readonly viewName = 'component.T_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('grid{0}', 0, RewardPreviewRow.MAX_GRID);
  }

  override set dataSource({ rankArr, dataArr }: { rankArr: readonly number[]; dataArr: readonly number[] }) {
    const { image_rank0, image_rank1, label_rank } = this.view;
    const [best] = rankArr;
    const hasMedal = best <= MEDALS;
    image_rank0.visible = hasMedal;
    label_rank.visible = !hasMedal;
    image_rank1.skin = `${ui}tongyong/di_6_${hasMedal ? best : PLAIN}.png`;
    if (hasMedal) image_rank0.skin = `${ui}tongyong/tu_top${best}.png`;
    else label_rank.text = best;
    this.updateGridView(dataArr);
  }
}
