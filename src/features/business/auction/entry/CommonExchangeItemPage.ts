/*
 * Offers extra chips during an auction, with the amount, the price and the purchases left. The
 * type given to setData must be there before onOpen runs, since any other type leaves the page
 * without texts and without a buy handler. Buying sends a request, and the page closes when the
 * player's chips change.
 */
import { app } from '../../../../core/app';
import { TextHelper } from '../../../../core/text/TextHelper';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { getItemIcon } from '../../../../ui/display/pictures';
import { PageBase } from '../../../../ui/page/PageBase';
import { showPrice } from '../../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../../ui/registry/AssetPath';

/** Sells more of what somebody has run out of. */
export class CommonExchangeItemPage extends PageBase {
  /** Chips for the auction that goes on. */
  static readonly TYPE_JINGPAI = 1;

  override readonly viewName = 'Tips_GM3UI';
  private type = 0;
  /** How often the player could still buy when the page opened. */
  private rest = 0;
  private readonly buying = this.scope.asking();

  setData(type: number): void {
    this.type = type;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const isAuction = this.type === CommonExchangeItemPage.TYPE_JINGPAI;
    const settings = TemplateStore.getBusiness_configTempById(1);
    if (!isAuction || !settings) return;
    const player = app.player;
    // Read once and not refreshed: a purchase that arrives changes the chips and closes the page,
    // so the next opening reads the count anew.
    this.rest = app.businessMgr.getExchangeCount();
    view.label_desc.text = '本次购买可获得';
    view.label_tip.text = '兑换的筹码仅用于本次竞拍中，请酌情兑换';
    view.label_limit.text = `剩余次数：${Math.max(this.rest, 0)}`;
    view.image_icon.skin = `${AssetPath.icon}${getItemIcon(itemIds.ITEM_JETTON)}.png`;
    view.label_num.text = `X${TextHelper.sampleNum(settings.add_jetton)}`;
    showPrice(view.image_cost, view.label_cost, settings.convert_cost);
    scope.tap(view.btn_buy, this.buy);
    scope.watch(player, 'Jetton', this.close);
  }

  private buy(): void {
    const cost = TemplateStore.getBusiness_configTempById(1)?.convert_cost ?? [];
    // The limit comes before the price, so a player without purchases left hears about that and
    // not about missing items.
    if (this.rest <= 0) app.showTip('兑换次数已用完~');
    else if (app.itemMgr.checkItemCount(cost))
      this.buying.ask(true, () => app.network.call_auction_buy_jetton());
  }
}
