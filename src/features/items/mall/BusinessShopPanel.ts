/*
 * Fits the refreshing shop panel to the business shop, whose redraw price and hours come from its
 * own config table. The panel works in two places, told apart by the `shop` number: the mall
 * passes its tab, 5, while the shop's own window passes nothing and leaves it to the panel to show
 * and hide the view.
 */
import { app } from '../../../core/app';
import type { ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel, type ShopWindow } from './RefreshingShopPanel';

const config = () => TemplateStore.getBusiness_fight_configTempById(1);

/** Sells for the sticks of the audience: in its own window, or in the mall. */
export class BusinessShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.BUSINESS;
  protected readonly goodsText = 'BusinessShop';
  protected override readonly quest = QuestType.SHOW_SHOP;
  protected override readonly countdownText = '下次刷新时间:{0}';
  protected override readonly shortColor = UIColor.COLOR_COST_RED;

  /** The mall tells which of its shops it opens. Elsewhere the view shows nothing else. */
  constructor(
    view: ViewOf<ShopWindow>,
    private readonly shop = 0,
  ) {
    super(view);
  }

  protected override get cost(): readonly number[] | undefined {
    return config()?.refresh_shop;
  }
  protected override get hours(): readonly number[] {
    return config()?.shop_refresh_time ?? [];
  }

  protected override redraw(): void {
    app.network.call_business_shop(0, 0);
  }

  protected override onOpen(): void {
    // In the mall the view is shared with the other shops, so hiding it on closing would blank
    // them too. Hence a tab number of 0 must not be passed: it reads as the own window.
    if (!this.shop) this.view.visible = true;
    super.onOpen();
    // The goods are drawn again when the player's money for this shop changes.
    this.scope.watch(app.player, 'YingYuanBang', this.showGoods);
  }

  protected override onClose(): void {
    super.onClose();
    if (!this.shop) this.view.visible = false;
  }

  protected override onNewGoods(): void {
    super.onNewGoods();
    this.slideIn();
  }
}
