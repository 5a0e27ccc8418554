/*
 * Turns the friend shop's goods into entries for the refreshing shop panel. They need their own
 * reading because each already carries its whole cost, and counts as sold out once `buy` is above
 * 0. The place in the list is what a purchase names.
 */
import { app } from '../../../core/app';
import { readList } from '../../../core/readJson';
import { Shop, type ShopGoodsEntry } from '../goods/ShopGoodsEntry';
import { RefreshingShopPanel } from './RefreshingShopPanel';

/** Sells for the coins that friends give each other. */
export class FriendShopPanel extends RefreshingShopPanel {
  protected readonly type = Shop.FRIENDS;
  protected readonly goodsText = 'FriendShop';
  protected override readonly isLoud = false;

  protected override readGoods(): ShopGoodsEntry[] {
    return readList(app.player.GetFriendShop()).map((goods, arg) => ({
      type: this.type,
      temp: goods,
      cost: goods.cost,
      show_item: [goods.item_id, goods.item_num],
      arg,
      sale_out: goods.buy > 0,
    }));
  }
}
