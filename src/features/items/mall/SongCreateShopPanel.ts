/*
 * Gives the refreshing shop its goods, price and hours, the last two from row 1 of a configuration
 * table. Without that row the base class sends no redraw, and the countdown runs to midnight.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells records for vouchers. */
export class SongCreateShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.SONGS;
  protected readonly goodsText = 'GqczShop';

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getGqcz_configTempById(1)?.shop_refresh_cost;
  }
  protected override get hours(): readonly number[] {
    return TemplateStore.getGqcz_configTempById(1)?.shop_time ?? [];
  }

  protected override redraw(): void {
    app.network.call_gqcz_shop(0, 0);
  }

  protected override onOpen(): void {
    super.onOpen();
    const player = app.player;
    // The base class follows only diamonds.
    this.scope.watch(player, 'ChangPianJuan', this.showGoods);
  }
}
