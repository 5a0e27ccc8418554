import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export interface FestivalRewardBand {
  readonly band: number;
  /** Items that these places may win. */
  readonly items: readonly number[];
  readonly text: string;
}

const { ui } = AssetPath;
const CELLS = 5;
const places = ['1', '2-3', '4-5'];
/** The chest of the first place is the best. */
const BEST_CHEST = 6;

/** What some places of a group may win. */
export class FestivalRankRewardBand extends ItemViewBase {
  override readonly viewName = 'component.YinYueJieT_PHB1UI';

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
  }

  override set dataSource(row: FestivalRewardBand | null) {
    if (!row) return;
    const { view } = this;
    const { band, items, text } = row;
    view.label_rank.text = places[band];
    view.img_bg.skin = `${ui}yinyuejie/tu_jlyl${band + 1}.png`;
    view.img_box.skin = `${ui}baoxiang/tu_bx${BEST_CHEST - band}.png`;
    view.label_desc.text = text;
    this.updateGridView(items.flatMap((item) => [item, 0]));
  }
}
