/*
 * Fits the refreshing shop panel to the star avenue: which goods it reads, how they are bought,
 * and what a redraw costs and when it comes, both from config row 1. The server's answers to a
 * purchase and to a redraw arrive as separate results, and both end in a tip with the sentence
 * they carry.
 */
import { app } from '../../../core/app';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells for what shows on the star avenue bring. */
export class AvenueShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.AVENUE;
  protected readonly goodsText = 'AosShop';
  protected override readonly countdownText = '下次刷新时间:{0}';
  protected override readonly shortColor = UIColor.COLOR_COST_RED;

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getConfigTempById(1)?.starlight_shop_refresh_cost;
  }
  protected override get hours(): readonly number[] {
    return TemplateStore.getConfigTempById(1)?.starlight_shop_refresh_time ?? [];
  }

  protected override redraw(): void {
    // The same request buys goods when its first number is 1, as `buyFromAvenue` sends it.
    app.network.call_aos_shop(0, 0);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.result('OPRATE_AOS_AOS_SHOP', this.tell);
    this.scope.result('OPRATE_AOS_AOS_SHOP_REFRESH', this.tell);
  }

  private tell({ sentence }: OperationResult): void {
    app.showTip(sentence);
  }
}
