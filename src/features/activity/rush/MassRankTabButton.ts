import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { isBaseTaken, isGoalReached } from './rush';

export interface RushTab {
  /** A ranking, or the shop. */
  readonly type: number;
  readonly index: number;
  /** It ended yesterday. */
  readonly last: boolean;
  readonly page: { getSelPos(): number };
}

/** Leads to a ranking of the rush, or to its shop. */
export class MassRankTabButton extends ItemViewBase {
  static readonly SHOP = 2;
  override readonly viewName = 'component.QuanMinChongBangT_3UI';

  override set dataSource(tab: RushTab | null) {
    if (!tab) return;
    const { img_icon, img_sel, img_point } = this.view;
    const { type, index, last, page } = tab;
    const isShop = type === MassRankTabButton.SHOP;
    img_icon.skin = `${AssetPath.ui}paihangbang/btn_${isShop ? 9 : last ? 11 : 12}.png`;
    img_sel.visible = index === page.getSelPos();
    img_point.visible = !isShop && !last && !isBaseTaken(type) && isGoalReached(type);
  }
}
