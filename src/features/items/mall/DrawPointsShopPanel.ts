/*
 * Fits the refreshing shop panel to the draw points shop. It gives no hours of its own and listens
 * for no results, so both are left to the base class.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells for the points that come with each draw of artists. */
export class DrawPointsShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.DRAWS;
  protected readonly goodsText = 'ZhaoMuShop';
  protected override readonly countdownText = '下次刷新时间:{0}';

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getConfigTempById(1)?.cjxt_shop_refresh;
  }

  protected override redraw(): void {
    app.network.call_zhaomu_shop(0, 0);
  }
}
