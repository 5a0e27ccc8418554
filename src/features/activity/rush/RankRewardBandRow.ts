import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { type Band, bandReward } from './rush';

export interface RewardBand {
  readonly band: Band;
  readonly type: number;
  /** Where the player stands. */
  readonly place: number;
}

const PODIUM = 3;
const CELLS = 4;

/** Places of a ranking that bring the same. */
export class RankRewardBandRow extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(row: RewardBand | null) {
    if (!row) return;
    const { view } = this;
    const [first, last] = row.band.rank;
    const isOnPodium = first === last && first <= PODIUM;
    view.label_rank.visible = !isOnPodium;
    view.label_rank.text = `${first}-${last}`;
    view.img_title.visible = view.img_top.visible = isOnPodium;
    if (isOnPodium) {
      view.img_title.skin = `${AssetPath.ui}tongyong/di_6_${first}.png`;
      view.img_top.skin = `${AssetPath.ui}tongyong/tu_top${first}.png`;
    }
    view.img_liang.visible = first <= row.place && row.place <= last;
    this.updateGridView(bandReward(row.band, row.type));
  }
}
