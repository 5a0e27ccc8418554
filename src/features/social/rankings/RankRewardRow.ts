/*
 * Draws a range of places and the rewards they bring. `onCreate` prepares the reward cells once,
 * `dataSource` fills them from `award`, and `hasMedal` decides whether pictures or a written range
 * stand for the places.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const PODIUM = 3;
const CELLS = 4;

export interface RewardedPlaces {
  /** The first and the last one. */
  readonly rank: readonly number[];
  readonly award: readonly number[];
}

/** Places of a ranking that bring the same. */
export class RankRewardRow extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
    this.view.img_liang.visible = false;
  }

  override set dataSource(row: RewardedPlaces | null) {
    if (!row) return;
    const { view } = this;
    const [first, last] = row.rank;
    const hasMedal = this.hasMedal(first, last);
    view.label_rank.visible = !hasMedal;
    view.label_rank.text = `${first}-${last}`;
    view.img_title.visible = view.img_top.visible = hasMedal;
    if (hasMedal) {
      view.img_title.skin = `${AssetPath.ui}tongyong/di_6_${first}.png`;
      view.img_top.skin = `${AssetPath.ui}tongyong/tu_top${first}.png`;
    }
    this.updateGridView(row.award);
  }

  /**
   * Goes by the first place alone: 3 brings the pictures `di_6_3` and `tu_top3`, while 4 to 10 is
   * written as `4-10`. Subclasses can decide otherwise and get both ends of the range for it.
   */
  protected hasMedal(first: number, _last: number): boolean {
    return first <= PODIUM;
  }
}
