/*
 * Sells stock capital within a daily limit set by the VIP level. The player's purchase count
 * drives everything: it picks the price row, gives the remaining number and shows whether a
 * request has succeeded. buy() remembers the count at the tap, and onBought() compares the new
 * count with it once the watched field changes. A change of diamonds only redraws the page.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { itemPicture } from '../../../../ui/popups/purchase/itemPicture';
import { showPrice } from '../../../../ui/popups/purchase/showPrice';
import { withinVipLimit } from '../../../../ui/popups/purchase/vipLimit';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { UIColor } from '../../../../ui/registry/UIColor';
import { marketConfig } from '../rules';

const { ITEM_STOCK_CAPITAL: CAPITAL } = itemIds;
/** What the request for more of something calls it. */
const KIND = 15;

/** Buys stock capital, a few times a day and each time at a higher price. */
export class Zhengjiaohui3GjgmPage extends PageBase {
  override readonly viewName = 'T_HQMJUI';
  private readonly buying = this.scope.asking<number>();

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.box_yyb.visible = view.label_tip.visible = false;
    view.image_title.skin = `${AssetPath.ui}tongyong/bt_gm.png`;
    view.image_icon.skin = itemPicture(CAPITAL);
    view.label_num.text = TextHelper.sampleNum(marketConfig().buy_gujin);
    scope.watch(player, 'BuyStockMoneyCount', this.onBought);
    scope.watch(player, 'Diamond', this.updateUI);
    scope.tap(view.btn_buy, this.buy);
    this.updateUI();
  }

  private get bought(): number {
    return app.player.GetBuyStockMoneyCount();
  }
  private get allowed(): number {
    const vip = app.player.GetVip();
    // A VIP level without a row allows no purchase.
    return TemplateStore.getVipTempById(vip)?.shangshi_gujin_buy ?? 0;
  }
  /** After the last purchase of a day its price stays. */
  private get price(): readonly number[] {
    const { bought, allowed } = this;
    // The price row is the number of the next purchase: 2 bought of 5 reads row 3, and 5 of 5
    // stays at row 5. With none bought and none allowed it is row 1, since the rows are read from
    // 1.
    const next = Math.max(bought < allowed ? bought + 1 : bought, 1);
    return TemplateStore.getVip_buyTempById(next)?.shangshi_gujin_buy ?? [];
  }

  private updateUI(): void {
    const { view, bought, allowed, price } = this;
    const left = HtmlUtil.addHtmlColor(
      `${Math.max(allowed - bought, 0)}/${allowed}`,
      bought >= allowed ? UIColor.COLOR_RED : UIColor.COLOR_GREEN,
    );
    HtmlTextHelper.setHtmlText(view.label_limit, `限购：${left} （每日 00:00重置）`);
    // Without a price row the cost on the view stays as it was.
    if (price.length > 0) showPrice(view.image_cost, view.label_cost, price);
  }

  private buy(): void {
    if (app.zhengjiaohuiMgr.isMonday()) {
      app.showTip('证交会的工作人员需要休息一天，明天再来吧~');
      return;
    }
    // Taken once, so that the limit check and the later comparison start from the same count.
    const { bought } = this;
    const limit = {
      column: 'shangshi_gujin_buy',
      used: bought,
      usedUp: '当前购买次数不足',
      otherwise: 0,
    } as const;
    const order = () => {
      // The price is read when the order goes through, and a failed check ends it before anything
      // is asked or sent.
      if (!app.itemMgr.checkItemCount(this.price, 1, true, false)) return;
      this.buying.ask(bought, () => app.network.call_buy_add_timer(KIND, 0));
    };
    withinVipLimit(limit, order, () => this.close());
  }

  private onBought(): void {
    this.updateUI();
    // Only a higher count than at the request brings the tip. A fall from 3 to 0 redraws the limit
    // and says nothing.
    if (this.buying.answered((before) => this.bought > before) !== undefined) app.showTip('购买成功~');
  }
}
