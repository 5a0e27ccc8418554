/*
 * Adapts the refreshing shop to the world draft by naming its goods field, its prices and its
 * refresh hours, the last two from row 1 of the pvp configuration. The base class does the rest
 * and calls back through `redraw` when new goods are wanted.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../../items/goods/ShopGoodsEntry';
import { RefreshingShopPanel } from '../../items/mall/RefreshingShopPanel';

const config = () => TemplateStore.getPvpconfigTempById(1);

/** What the coins of the world draft buy. */
export class WorldDraftShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.WORLD_DRAFT;
  protected readonly goodsText = 'WorldDraftShopInfo';
  protected override readonly shortColor = UIColor.COLOR_COST_RED;

  /**
   * Stays undefined while the configuration row is missing; `hours` becomes an empty list then.
   */
  protected override get cost(): readonly number[] | undefined {
    return config()?.refresh_shop;
  }
  protected override get hours(): readonly number[] {
    return config()?.refresh_time ?? [];
  }

  protected override onOpen(): void {
    this.view.visible = true;
    super.onOpen();
    // Goods are shown again when the coins change.
    this.scope.watch(app.player, 'WorldDraftMoney', this.showGoods);
  }

  protected override onClose(): void {
    super.onClose();
    this.view.visible = false;
  }

  protected override redraw(): void {
    app.network.call_world_draft_shop_refresh();
  }
}
