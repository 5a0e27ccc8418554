/*
 * Lets the player pick a number of shares and sends a purchase or a sale of one stock. setData
 * must come before the page opens, since onOpen reads the side to choose its titles. From then on
 * two things redraw it: a change of the player's capital starts the count again at one lot, while
 * a stock event keeps the count unless it completes a pending trade. A completed trade closes this
 * page and the stock's own page, and hands the earlier holdings to the manager.
 */
import { app } from '../../../../core/app';
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { StringUtil } from '../../../../core/text/StringUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { itemIds } from '../../../../objects/player/itemIds';
import { TemplateStore } from '../../../../templates/TemplateStore';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { itemPicture } from '../../../../ui/popups/purchase/itemPicture';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { StockRecord } from '../../records';
import { costOf, LOT, Trade } from '../../trading';
import { ZhengjiaohuiMgr } from '../../ZhengjiaohuiMgr';
import { feeOf, limitOf, limitTips } from '../rules';
import { gainText, holdingText, MARKET } from '../texts';

const { ITEM_STOCK_CAPITAL: CAPITAL } = itemIds;
const { COLOR_CHENG, COLOR_RED, COLOR_GREEN, COLOR_WHITE, COLOR_COST_RED } = UIColor;

/** Where the description stands above what the player has, and without that. */
const [ABOVE, ALONE] = [8, 34];

/** What the player had when he asked for a trade. */
interface Request {
  have: number;
  held: readonly StockRecord[];
}

/** Buys or sells shares of a stock, by the hundred. */
export class Zhengjiaohui3BuyPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3_MRUI';
  protected override _asset = [`${AssetPath.atlas_ui}zhengjiaohui3.atlas`];
  /**
   * Holds what was owned at the moment of asking, until update() finds that the holding has
   * changed.
   */
  private readonly trading = this.scope.asking<Request>();
  private id = 0;
  private isBuy = true;
  private count = LOT;
  private max = 0;

  setData({ id, isBuy }: { id: number; isBuy: boolean }): void {
    this.id = id;
    this.isBuy = isBuy;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.listen(app.zhengjiaohuiMgr, ZhengjiaohuiMgr.EVENT_STOCK_CHANGE, this.update);
    scope.watch(app.player, 'StockCapital', this.updateUI);
    scope.tap(view.btn_add, () => this.choose(this.count + LOT));
    scope.tap(view.btn_reduce, () => this.choose(this.count - LOT));
    scope.tap(view.btn_use, this.trade);
    view.image_title.skin = `${MARKET}${this.isBuy ? 'bt_mr' : 'bt_mc'}.png`;
    view.btn_use.label = this.isBuy ? '买 入' : '卖 出';
    view.label_count.text = this.isBuy ? '购买数量' : '卖出数量';
    view.image_cost.skin = view.image_icon.skin = itemPicture(CAPITAL);
    this.updateUI();
  }

  private get stock(): StockRecord | undefined {
    return app.zhengjiaohuiMgr.getStockById(this.id);
  }

  /** The price of a purchase, or the fee of a sale. */
  private get cost(): number {
    // A stock that is gone counts as price 0 here; draw() closes the page in that case.
    const price = this.stock?.price ?? 0;
    return this.isBuy ? costOf(price, this.count) : feeOf(price, this.count);
  }

  private updateUI(): void {
    this.count = LOT;
    this.draw();
  }

  private draw(): void {
    const { view, stock } = this;
    const exchange = app.zhengjiaohuiMgr;
    if (!stock) {
      this.close();
      return;
    }
    // Taken afresh at each draw, because the price, the holding and the day's purchases all may
    // change it. choose() and updateCost() rely on this value, so it has to be set before them.
    this.max = exchange.getTradeMaxNum(this.id, this.isBuy ? Trade.BUY : Trade.SELL);
    view.box_have.visible = exchange.isHaveStockById(this.id);
    // Without the holding box the description moves down into the free space.
    view.label_desc.y = view.box_have.visible ? ABOVE : ALONE;
    view.label_have.text = holdingText(stock.have);
    HtmlTextHelper.setHtmlText(view.label_profit, gainText(exchange.getStockProfitById(this.id)));
    this.showDescription();
    this.updateCost();
  }

  private showDescription(): void {
    const { stock } = this;
    const row = TemplateStore.getShangshi_gupiaoTempById(this.id);
    if (!row || !stock) return;
    const name = HtmlUtil.addHtmlColor(row.name, COLOR_CHENG);
    const { buy_limit: limit } = row;
    // Never below zero: with a limit of 1000 and 1200 already bought, the text shows 0/1000 in
    // red.
    const left = Math.max(limit - stock.dailyCount, 0);
    const text = this.isBuy
      ? StringUtil.substitute(
          '您将购买股票{0}, 今日还可购买{1}股',
          name,
          HtmlUtil.addHtmlColor(`${left}/${limit}`, left > 0 ? COLOR_GREEN : COLOR_RED),
        )
      : `您将卖出股票${name}, 需要支付手续费${HtmlUtil.addHtmlColor(this.cost, COLOR_CHENG)}`;
    HtmlTextHelper.setHtmlText(this.view.label_desc, text);
  }

  private choose(count: number): void {
    // The lower bound is applied last and wins. With a max of 0 the count still stays at one lot,
    // and trade() turns the purchase down.
    this.count = Math.max(Math.min(count, this.max), LOT);
    this.updateCost();
    // Only the text of a sale holds the fee, which grows with the count; the text of a purchase
    // speaks of the day's limit alone.
    if (!this.isBuy) this.showDescription();
  }

  private updateCost(): void {
    const { view, count, cost } = this;
    view.label_num.text = TextHelper.sampleNum(count);
    view.btn_add.disabled = count >= this.max;
    view.btn_reduce.disabled = count <= LOT;
    view.label_cost.text = TextHelper.sampleNum(cost);
    // Only a warning colour. The button stays usable, and trade() then leads the player to the
    // page for getting more capital.
    view.label_cost.color = app.itemMgr.getMaterialCount(CAPITAL) < cost ? COLOR_COST_RED : COLOR_WHITE;
  }

  private trade(): void {
    const { isBuy, stock, id, count } = this;
    const exchange = app.zhengjiaohuiMgr;
    if (!stock || !exchange.isTrade()) return;
    // The upper limit (1) stops purchases and the lower one (-1) stops sales; the other side can
    // still trade. These checks come before the one for capital, so a player who could not trade
    // anyway is not sent off to get more.
    const limit = limitOf(stock.gains);
    // It may have been reached since the page was opened.
    if (limit === (isBuy ? 1 : -1)) app.showTip(limitTips[limit]);
    else if (isBuy && this.max === 0) app.showTip('今日可买股数已达上限');
    else if (!app.itemMgr.checkItemCount([CAPITAL, this.cost], 1, false, false))
      app.uiRoot.general.open(PageId.ZHENGJIAOHUI3_GJGM_PAGE);
    else {
      // The records are filled anew when the trade is done.
      const held = exchange.allMyStock.map((one) => ({ ...one }));
      // The holding is stored along with the call, so that update() can compare it with the new
      // one: 300 shares before and 400 after mean that the trade went through, while 300 and 300
      // mean that only something else changed.
      this.trading.ask({ have: stock.have, held }, () =>
        app.network.call_stock_trading(isBuy ? Trade.BUY : Trade.SELL, id, count),
      );
    }
  }

  /** Prices change all the time: only another number of shares ends the trade. */
  private update(): void {
    // A stock that is no longer listed counts as 0 shares.
    const have = this.stock?.have ?? 0;
    const request = this.trading.answered((asked) => asked.have !== have);
    if (!request) {
      this.draw();
      return;
    }
    const { general } = app.uiRoot;
    general.close(PageId.ZHENGJIAOHUI3_GGXQ_PAGE);
    general.getPage(PageId.ZHENGJIAOHUI3_PAGE)?.setData(1);
    // Gets the copies made before the trade, since the manager's own records already hold the new
    // numbers by now.
    app.zhengjiaohuiMgr.exchangeStock(this.id, request.held, this.isBuy);
    this.close();
  }
}
