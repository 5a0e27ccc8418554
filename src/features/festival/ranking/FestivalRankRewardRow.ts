/*
 * Fills one reward row from a range of places and its award list. A range that starts at place 3
 * or better shows pictures numbered by its first place, another shows the range as text.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

const PODIUM = 3;
const CELLS = 4;

/** What some places of the album chart bring. */
export class FestivalRankRewardRow extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
    this.view.img_liang.visible = false;
  }

  override set dataSource(row: {
    readonly rank: readonly number[];
    readonly award: readonly number[];
  } | null) {
    if (!row) return;
    const { view } = this;
    const [first, last] = row.rank;
    const isOnPodium = first <= PODIUM;
    view.label_rank.visible = !isOnPodium;
    // A rank of [4, 10] reads 4-10; on the podium the text is set too but stays hidden.
    view.label_rank.text = `${first}-${last}`;
    view.img_title.visible = view.img_top.visible = isOnPodium;
    if (isOnPodium) {
      view.img_title.skin = `${AssetPath.ui}tongyong/di_6_${first}.png`;
      view.img_top.skin = `${AssetPath.ui}tongyong/tu_top${first}.png`;
    }
    this.updateGridView(row.award);
  }
}
