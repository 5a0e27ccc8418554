/*
 * Fits the refreshing shop panel to the contract shop, which reads its goods by itself because the
 * player's text comes in two shapes. Both shapes become entries whose `arg` is the place that a
 * purchase names. A change of money redraws just the cells, while new goods go through
 * `showGoods`, which ignores an empty result.
 */
import { app } from '../../../core/app';
import { readList, readObject } from '../../../core/readJson';
import { Sync } from '../../../net/Sync';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { UIColor } from '../../../ui/registry/UIColor';
import { Shop, type ShopGoodsEntry } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/**
 * The hours 0 to 23, so the goods change at each full hour without a config value.
 */
const EVERY_HOUR = Array.from({ length: 24 }, (_, hour) => hour);
const REDRAW = 0;

/** Sells for parts of contracts: in the window where those come from, and in the mall. */
export class ContractShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.CONTRACTS;
  protected readonly goodsText = 'HeTongShop';
  protected override readonly shortColor = UIColor.COLOR_COST_RED;
  protected override readonly isLoud = false;

  protected override get cost(): readonly number[] | undefined {
    return TemplateStore.getConfigTempById(1)?.hs_shop_refresh_cost;
  }
  protected override get hours(): readonly number[] {
    return EVERY_HOUR;
  }

  protected override redraw(): void {
    app.network.call_hetong_shop(REDRAW, 0);
  }

  protected override onOpen(): void {
    super.onOpen();
    this.scope.result('OPRATE_RECYCLE_HETONG_SHOP_REFRESH_SUCCESS', () => app.showTip('刷新成功'));
    this.scope.result('OPRATE_RECYCLE_HETONG_SHOP_BUY_SUCCESS', () => app.showTip('购买成功'));
    // Money affects how prices look but not which goods there are, so the text needn't be read
    // again.
    this.scope.watch(app.player, 'HeTongMoney', this.refreshPrices);
  }

  /** The offers stand in a list, or under their places. */
  protected override readGoods(): ShopGoodsEntry[] {
    const text = app.player.GetHeTongShop();
    // A text such as `{"3":{…}}` keeps its own place and gives `arg` 3, while in a list the index
    // is the place. The key is a string either way and is turned into a number below. An object
    // that can't be read counts as empty.
    const offers = text.trimStart().startsWith('{') ? (readObject(text) ?? {}) : readList(text);
    return Object.entries(offers).map(([place, offer]) => ({
      type: this.type,
      temp: offer,
      cost: [itemIds.ITEM_HETONGSUIPIAN, offer.price],
      show_item: [offer.id, offer.count],
      arg: Number(place),
      sale_out: offer.state > 0,
    }));
  }

  /** What nobody can read changes nothing. */
  protected override showGoods(): void {
    // Goods already on the screen stay there when the new text is empty or broken, instead of
    // giving way to a blank list.
    if (this.readGoods().length > 0) super.showGoods();
  }

  protected override showTimeLeft(seconds: number): string {
    return Sync.getTimeShortStr9(seconds - 1);
  }

  private refreshPrices(): void {
    this.list.refresh();
  }
}
