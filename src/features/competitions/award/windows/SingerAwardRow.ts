/*
 * Shows one place with its background, its place picture and its reward cells. Setting dataSource
 * does the drawing on the grid that onCreate prepared, and sets the visibility of both pictures
 * each time, so a row can be reused for another place.
 */
import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';

const MAX_GRID = 6;
const PODIUM = 3;

export interface PlaceReward {
  /** Counts from 0; the last ones stand for several places. */
  readonly place: number;
  readonly reward: readonly number[];
}

/** What a place of the show is worth. */
export class SingerAwardRow extends ItemViewBase {
  override readonly viewName = 'component.PingJiangT_JLYLUI';

  protected override onCreate(): void {
    this.initGridView('view_{0}', 0, MAX_GRID);
  }

  override set dataSource(row: PlaceReward | null) {
    if (!row) return;
    const { img_type, img_type1, image_bg } = this.view;
    const number = row.place + 1;
    const isOnPodium = number <= PODIUM;
    const { ui } = AssetPath;
    img_type.visible = isOnPodium;
    img_type1.visible = !isOnPodium;
    // Place 0 is number 1 with di_6_1 and tu_top1; place 3 is number 4 with the shared di_6_4 and
    // tu_rw_2; place 6 ends at tu_rw_5.
    image_bg.skin = `${ui}tongyong/di_6_${isOnPodium ? number : PODIUM + 1}.png`;
    if (isOnPodium) img_type.skin = `${ui}tongyong/tu_top${number}.png`;
    else img_type1.skin = `${ui}pingjiang_tongyong/tu_rw_${number - 2}.png`;
    this.updateGridView(row.reward);
  }
}
