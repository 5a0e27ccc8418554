/*
 * Fits the refreshing shop panel to the draft shop, with the price and the hours of a redraw from
 * config row 1. While open it follows two things: a change of the draft money draws the goods
 * again, and the result of a purchase shows the reward.
 */
import { app } from '../../../core/app';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells for the coins of the draft: in its own window, or in the mall. */
export class DraftShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.DRAFT;
  protected readonly goodsText = 'DraftShop';
  protected override readonly quest = QuestType.DRAFT_SHOP;
  protected override readonly shortColor = UIColor.COLOR_COST_RED;

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getConfigTempById(1)?.allstar_draft_shop_refresh_cost;
  }
  /**
   * Without the config row there are no hours, rather than an error.
   */
  protected override get hours(): readonly number[] {
    return TemplateStore.getConfigTempById(1)?.allstar_draft_shop_refresh_time ?? [];
  }

  protected override redraw(): void {
    // The first number is 0 for a redraw and 1 for a purchase, which `buyGoods` sends through the
    // same request.
    app.network.call_draft_shop(0, 0);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.watch(app.player, 'CurrencyDraft', this.showGoods);
    this.scope.result('OPRATE_DRAFT_DRAFT_SHOP', this.onBought);
  }

  private onBought({ list }: OperationResult): void {
    app.uiRoot.topUnder.showReward(list, null, true);
  }
}
