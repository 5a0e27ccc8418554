import { app } from '../../../core/app';
import type { AnyView, Label, List, View } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { QuestType } from '../../../ui/registry/QuestType';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

const config = () => TemplateStore.getBusiness_fight_configTempById(1);

/** Sells for the sticks of the audience: in its own window, or in the mall. */
export class BusinessShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.BUSINESS;
  protected readonly goodsText = 'BusinessShop';
  protected override readonly quest = QuestType.SHOW_SHOP;
  protected override readonly countdownText = '下次刷新时间:{0}';
  protected override readonly shortColor = UIColor.COLOR_COST_RED;
  private readonly stock: AnyView | undefined;

  /** The mall tells which of its shops it opens. */
  constructor(view: View, shop = 0) {
    super(shop ? view : (view as AnyView).view_shop);
    if (!shop) this.stock = (view as AnyView).view_shop;
  }

  protected override get cost(): readonly number[] | undefined {
    return config()?.refresh_shop;
  }
  protected override get hours(): readonly number[] {
    return config()?.shop_refresh_time ?? [];
  }
  protected override get list(): List {
    return this.stock?.list_shop ?? super.list;
  }
  protected override get costLabel(): Label {
    return this.stock?.txt_cost ?? super.costLabel;
  }
  protected override get timeLabel(): Label {
    return this.stock?.txt_shop_time ?? super.timeLabel;
  }

  protected override redraw(): void {
    app.network.call_business_shop(0, 0);
  }

  protected override onOpen(): void {
    if (this.stock) this.stock.visible = true;
    super.onOpen();
    this.scope.watch(app.player, 'YingYuanBang', this.showGoods);
  }

  protected override onClose(): void {
    super.onClose();
    if (this.stock) this.stock.visible = false;
  }

  protected override onNewGoods(): void {
    super.onNewGoods();
    this.slideIn();
  }
}
