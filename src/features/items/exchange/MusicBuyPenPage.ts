/*
 * Sells one of three goods for diamonds, each described by an entry in a table that says how to
 * read its price list, daily limit and purchases so far. The item is chosen with setData before
 * the page opens. On opening, the page works out price and remaining purchases once, and buying
 * relies on those two fields. It closes after a request, so they are not used for a second one.
 */
import { app } from '../../../core/app';
import { itemIds } from '../../../objects/player/itemIds';
import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

/**
 * The three functions get the player or the VIP row at opening time, so an entry holds no state of
 * its own.
 */
interface DailyOffer {
  /** What the server calls it, and how much a purchase brings. */
  type: number;
  count: number;
  bought(player: PlayerData): number;
  prices(vip: Row<'tb_vip'>): readonly number[];
  limit(vip: Row<'tb_vip'>): number;
}

/**
 * Read on each call, so prices follow the table as it is when a page opens, not when the module
 * loads.
 */
const config = () => TemplateStore.getMusic_configTempById(1);

const offers: Readonly<Record<number, DailyOffer>> = {
  [itemIds.ITEM_PEN]: {
    type: 4,
    count: 50,
    bought: (player) => player.GetBuyPenCount(),
    prices: (vip) => vip.vip_qzb,
    // Pens have no limit column; the number of prices is the limit.
    limit: (vip) => vip.vip_qzb.length,
  },
  108: {
    type: 5,
    count: 5,
    bought: (player) => player.GetTrainTicketBuy(),
    prices: () => config()?.ticket_cost1 ?? [],
    limit: (vip) => vip.xy_buynumber_1,
  },
  110: {
    type: 6,
    count: 5,
    bought: (player) => player.GetPlaneTicketBuy(),
    prices: () => config()?.ticket_cost2 ?? [],
    limit: (vip) => vip.xy_buynumber_2,
  },
};

/** Sells pens or tickets, a few times a day. */
export class MusicBuyPenPage extends PageBase {
  override readonly viewName = 'Tips_GMUI';
  protected override _asset = [`${AssetPath.atlas_ui}luzhi1.atlas`];
  private item = itemIds.ITEM_PEN as number;
  private price = 0;
  private remaining = 0;

  /** A link in the chat names the item as text, or 0 for the pens. */
  setData(item: number | string = itemIds.ITEM_PEN): void {
    // Text such as '108' becomes a number; 0, empty text and text that is no number all fall back
    // to the pens.
    this.item = Number(item) || itemIds.ITEM_PEN;
  }

  protected override onOpen(): void {
    const { view, scope, item } = this;
    const player = app.player;
    const offer = offers[item];
    const row = TemplateStore.getItemTempById(item);
    const vip = TemplateStore.getVipTempById(player.GetVip());
    // Closing before the tap is bound means that buy can count on an offer for the item.
    if (!offer || !row || !vip) {
      this.close();
      return;
    }
    const prices = offer.prices(vip);
    const bought = offer.bought(player);
    // The list is indexed by purchases made, so the first costs prices[0]. Past its end the last
    // price stays on show, and an empty list gives 0.
    this.price = prices[bought] ?? prices.at(-1) ?? 0;
    // A purchase needs both room under the limit and a price of its own. With one price and 3
    // bought, 1 - 3 is raised to 0, which buy compares against exactly.
    this.remaining = Math.max(Math.min(offer.limit(vip), prices.length) - bought, 0);
    const cell = new ItemTipGrid(view.grid);
    scope.add(() => cell.destroy());
    cell.setData(item, offer.count);
    view.label_name.text = row.name;
    view.label_desc.text = row.itemdesc;
    view.label_limit.text = `还可以购买${this.remaining}次`;
    view.label_price.text = this.price;
    view.label_price.color = player.GetDiamond() >= this.price ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
    view.image_cost.skin = itemPicture(itemIds.ITEM_DIAMOND);
    scope.tap(view.btn_buy, this.buy);
  }

  private buy(): void {
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price])) return;
    if (this.remaining === 0) {
      app.showTip('已达到购买上限');
      return;
    }
    app.network.call_buy_add_timer(offers[this.item].type, 0);
    this.close();
  }
}
