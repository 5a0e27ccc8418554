/*
 * Shows one stock with its price, holding, profit, chart and log, and opens the pages for trading
 * it. Its data comes by two ways: the manager's records fill the price part at once and at each
 * stock event, while the chart and the log wait for the answer to a query. That query is sent on
 * opening and again whenever StockIndex changes. The page closes itself if the company or the
 * stock can't be found.
 */
import { app } from '../../../../core/app';
import { readObject } from '../../../../core/readJson';
import type { MessageRecord } from '../../../../net/protocol/codec';
import { Protocol } from '../../../../net/protocol/Protocol';
import { HtmlTextHelper } from '../../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../../ui/page/PageBase';
import { AssetPath } from '../../../../ui/registry/AssetPath';
import { PageId } from '../../../../ui/registry/PageId';
import { Chart } from '../../chart/Chart';
import { ShortLogRow } from '../../chart/LogRow';
import { ZhengjiaohuiMgr } from '../../ZhengjiaohuiMgr';
import { chartOf, limitOf, limitTips, type PricePoint, plotOf } from '../rules';
import { showSectors } from '../showSectors';
import { gainText, holdingText, percent, priceText, showCompany, showLimit } from '../texts';
import { type LogLine, logEntry } from './logLine';

const BIG_PLATE = 2;

/** A stock: its price with all that has moved it, and the ways to trade it. */
export class Zhengjiaohui3GgxqPage extends PageBase {
  override readonly viewName = 'ZhengJiaoHui3_GGXQUI';
  protected override _asset = ['zhengjiaohui3', 'zhengjiaohui_tongyong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private id = 0;
  private chart!: Chart;
  private logs: readonly LogLine[] = [];
  /** Where the buttons stand when both can be pressed. */
  private places = { sell: 0, buy: 0 };

  setData(id: number): void {
    this.id = id;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const row = showCompany(view, this.id, BIG_PLATE);
    if (!row) {
      this.close();
      return;
    }
    view.label_desc.text = row.desc;
    showSectors(view, [row.plate]);
    this.chart = new Chart(view.box_histogram);
    // Read before updateInfo() first moves the buttons; placeButtons() works from these places
    // each time, so repeated calls don't shift them further.
    this.places = { sell: view.btn_sell.x, buy: view.btn_buy.x };
    view.list.itemRender = ShortLogRow;
    // The receiver is set before updateQuery() sends the first query.
    scope.receive(Protocol.CMSG_STOCK_QUERY, this.onGetStockInfoHander);
    scope.watch(app.globalMgr.globalObj, 'StockIndex', this.updateQuery);
    scope.listen(app.zhengjiaohuiMgr, ZhengjiaohuiMgr.EVENT_STOCK_CHANGE, this.updateInfo);
    this.bind();
    this.updateInfo();
    this.updateQuery();
  }

  private bind(): void {
    const { view, scope, id } = this;
    const trade = (isBuy: boolean) => app.open(PageId.ZHENGJIAOHUI3_BUY_PAGE, { id, isBuy });
    scope.tap(view.btn_tq, () => app.open(PageId.ZHENGJIAOHUI3_GJTQ_PAGE, id));
    // The log is read at the tap, so the page that opens gets the lines of the latest answer, or
    // none before the first one.
    scope.tap(view.btn_record, () => app.open(PageId.ZHENGJIAOHUI3_LOGS_PAGE, this.logs));
    scope.tap(view.btn_buy, () => trade(true));
    scope.tap(view.btn_sell, () => {
      // Selling needs at least some shares, while buying is left to the checks of the trading
      // page.
      if (app.zhengjiaohuiMgr.isHaveStockById(id)) trade(false);
      else app.showTip('当前持股为0');
    });
  }

  updateQuery(): void {
    app.network.call_stock_query(this.id, '');
  }

  private updateInfo(): void {
    const { view } = this;
    const stock = app.zhengjiaohuiMgr.getStockById(this.id);
    if (!stock) {
      this.close();
      return;
    }
    const limit = limitOf(stock.gains);
    view.label_price.text = priceText(stock.price);
    HtmlTextHelper.setHtmlText(view.label_change, `涨跌幅：${gainText(stock.gains, percent)}`);
    view.image_have.visible = stock.have > 0;
    view.label_have.text = holdingText(stock.have);
    HtmlTextHelper.setHtmlText(view.label_profit, gainText(app.zhengjiaohuiMgr.getStockProfitById(this.id)));
    showLimit(view.image_limit, limit);
    view.box_tip.visible = limit !== 0;
    view.label_tip.text = limitTips[limit] ?? '';
    this.placeButtons(limit);
  }

  /** At a limit only one of them is left, in the middle. */
  private placeButtons(limit: number): void {
    // With the sell button at 100 and the buy button at 300, the upper limit (1) hides buying and
    // puts selling at 200; the lower limit (-1) does the reverse; at 0 both stand at their own
    // places.
    const { btn_buy, btn_sell } = this.view;
    const { sell, buy } = this.places;
    const middle = (sell + buy) / 2;
    btn_sell.visible = limit >= 0;
    btn_buy.visible = limit <= 0;
    btn_sell.x = limit > 0 ? middle : sell;
    btn_buy.x = limit < 0 ? middle : buy;
  }

  /**
   * Text that yields no stock_info leaves the chart and the log as they were, while a missing list
   * inside it counts as empty.
   */
  private onGetStockInfoHander(_opcode: number, { id, data }: MessageRecord<'stock_query'>): void {
    const info = readObject(data)?.stock_info;
    // The answer for a stock that was open before may come late.
    if (id !== this.id || !info) return;
    const points: PricePoint[] = Array.isArray(info.pos_list) ? info.pos_list : [];
    // Reversed in a copy, and kept as raw lines because the full log page makes its own rows from
    // them.
    this.logs = Array.isArray(info.logs) ? [...info.logs].reverse() : [];
    this.chart.show(chartOf(points).map(plotOf));
    // Lines that logEntry() has no words for are dropped instead of leaving empty rows.
    this.view.list.array = this.logs.flatMap((line) => logEntry(line) ?? []);
  }
}
