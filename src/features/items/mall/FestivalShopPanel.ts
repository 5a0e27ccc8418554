/*
 * Fits the refreshing shop panel to the festival shop, with the price and the hours of a redraw
 * from config row 1. A redraw and a purchase share one request, told apart by a first number of 0
 * or 1, and the result of a purchase shows what the player has got.
 */
import { app } from '../../../core/app';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells for the coins of the music festival. */
export class FestivalShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.FESTIVAL;
  protected readonly goodsText = 'MusicFestivalShop';
  protected override readonly shortColor = UIColor.COLOR_COST_RED;
  protected override readonly isLoud = false;

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getConfigTempById(1)?.music_festival_shop_refresh;
  }
  protected override get hours(): readonly number[] {
    return TemplateStore.getConfigTempById(1)?.music_festival_shop_refresh_time ?? [];
  }

  protected override redraw(): void {
    app.network.call_music_festival_shop(0, 0);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.result('OPRATE_MUSIC_FESTIVAL_BUY_SUCCESS', this.onBought);
  }

  private onBought({ rewards }: OperationResult): void {
    // A success may come without rewards, and then no reward window opens.
    if (rewards.length > 0) app.uiRoot.topUnder.showReward(rewards, null, false);
  }
}
