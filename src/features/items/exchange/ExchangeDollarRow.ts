/*
 * Draws one of two offers, depending on the item id the list hands over. The diamond id leads to
 * showSale, any other id to showItem, and both finish their common part in show, which turns hours
 * into banknotes. The sale keeps its price in a field, so the buy button charges against the same
 * number that is on display.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { ItemData } from '../../../objects/player/ItemData';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { withinVipLimit } from '../../../ui/popups/purchase/vipLimit';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';

const { ui, icon } = AssetPath;
const { BAG_TYPE_PACK, ITEM_OPT_USE } = ItemData;
/** Where the table names no price. */
const [HOURS, PRICE] = [4, 120];

/** A way to banknotes: for diamonds, or by an item that brings some hours of income. */
export class ExchangeDollarRow extends ItemViewBase {
  override readonly viewName = 'component.HQMJ1_TUI';
  private item = itemIds.ITEM_DIAMOND as number;
  private price = PRICE;
  /**
   * Remembers the count for which a request was last sent, so a second press before the server has
   * changed that count sends nothing.
   */
  private readonly asking = this.scope.asking<number>();

  protected override onCreate(): void {
    const { btn_buy, btn_use, image_sel } = this.view;
    image_sel.visible = false;
    this.scope.tap(btn_buy, this.buy);
    this.scope.tap(btn_use, this.use);
  }

  override set dataSource(item: number) {
    const { view } = this;
    const isSold = item === itemIds.ITEM_DIAMOND;
    // Has to be set before showItem runs, because the table lookup and held both go by this field.
    this.item = item;
    view.btn_buy.visible = isSold;
    view.btn_use.visible = !isSold;
    // Not every version of the scene has a place of its own for the price.
    if (view.box_cost) view.box_cost.visible = isSold;
    if (isSold) this.showSale();
    else this.showItem();
  }

  private showSale(): void {
    const { view } = this;
    const player = app.player;
    const bought = player.GetZsToJbCount();
    // Rows are numbered by purchase, starting at 1: with 2 exchanges made, the next one is priced
    // by row 3.
    const row = TemplateStore.getVip_buyTempById(bought + 1);
    this.price = row?.duihuan_cost?.[1] ?? PRICE;
    this.show('钞票兑换', row?.duihuan_xjb ?? HOURS, `item_${itemIds.ITEM_BANKNOTE}`, 'tu_4', 'tu_jx1_2');
    const vip = TemplateStore.getVipTempById(player.GetVip());
    // Without a row for the VIP level there is no limit to show, so the texts for limit and cost
    // stay as they were.
    if (!vip) return;
    view.txt_have.text = `限购：${bought}/${vip.dollars_buy}`;
    view.txt_have.color = bought < vip.dollars_buy ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
    view.txt_cost.text = this.price;
    view.txt_cost.color = player.GetDiamond() >= this.price ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private showItem(): void {
    const { view, held } = this;
    const row = TemplateStore.getItemTempById(this.item);
    if (!row) return;
    // For these items the pos column holds the hours of income.
    this.show(row.name, row.pos, row.icon, 'tu_3', 'tu_jx1_1');
    view.txt_have.text = `拥有：${held}`;
    view.txt_have.color = held > 0 ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
  }

  private show(title: string, hours: number, picture: string, ground: string, sign: string): void {
    const { view } = this;
    // Rounded down after multiplying, so a fraction of a banknote is dropped: 4 hours at 600 an
    // hour show as 2400.
    const income = Math.floor(hours * app.player.GetBanknoteBenefit());
    view.txt_title.text = title;
    view.txt_desc.text = `获取${hours}小时的企业效益钞票`;
    view.txt_num.text = `X${TextHelper.sampleNum(income)}`;
    view.image_cost.skin = `${icon}${picture}.png`;
    view.image_bg_1.skin = `${ui}huoquchaopiao/${ground}.png`;
    view.image_title.skin = `${ui}huoquchaopiao/${sign}.png`;
  }

  private get held(): number {
    return app.itemMgr.getItemCount(BAG_TYPE_PACK, this.item);
  }

  private buy(): void {
    // The price is the one set by the last showSale; with too few diamonds neither the limit nor
    // the network is reached.
    if (!app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, this.price])) return;
    const used = app.player.GetZsToJbCount();
    withinVipLimit(
      { column: 'dollars_buy', used, usedUp: '兑换次数已用完，请明日再来~', action: '兑换' },
      () => this.asking.askNext(used, () => app.network.call_zs_to_jb()),
    );
  }

  private use(): void {
    const { held, item } = this;
    // One item is used per request, and the count held is the key: with 2 held, the next use has
    // to wait until the count differs from 2.
    if (held > 0) this.asking.askNext(held, () => app.network.call_item_opt(ITEM_OPT_USE, item, 1, ''));
    else app.showTip('道具不足，无法使用');
  }
}
