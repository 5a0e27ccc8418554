/*
 * Draws one tab of the rankings.
 */
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

export interface RankTab {
  readonly index: number;
  readonly isSelected: boolean;
}

/** Leads to one of the rankings. */
export class RankTabButton extends ItemViewBase {
  override readonly viewName = 'component.PaiHangBangT_1UI';

  override set dataSource(tab: RankTab | null) {
    if (!tab) return;
    const { image_sel, image_tab } = this.view;
    // The picture goes by the position of the tab, so `boards` and the numbered pictures have to
    // keep the same order: tab 0 shows `btn_0.png`.
    image_tab.skin = `${AssetPath.ui}paihangbang/btn_${tab.index}.png`;
    image_sel.visible = tab.isSelected;
  }
}
