/*
 * Fills one row of the player's own stocks. StockRow asks for changeOf only while the market is
 * open, so the profit is not worked out for a closed one.
 */
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import { TextHelper } from '../../../../core/text/TextHelper';
import { UIColor } from '../../../../ui/registry/UIColor';
import type { StockRecord } from '../../records';
import { profitOf } from '../../trading';
import { gainText, holdingText, showCompany } from '../texts';
import { StockRow } from './StockRow';

/** A stock that the player has: what he has paid, and what it has brought him. */
export class StockHoldingRow extends StockRow {
  override readonly viewName = 'component.ZhengJiaoHui3T_WDZHUI';

  protected show({ id, have }: StockRecord): void {
    showCompany(this.view, id);
    this.view.label_have.text = holdingText(have);
  }

  protected changeOf(stock: StockRecord): string {
    const profit = profitOf(stock);
    const change = `(${gainText(profit)})`;
    const shown = profit === 0 ? HtmlUtil.addHtmlColor('(0)', UIColor.COLOR_WHITE) : change;
    // The sum is what was paid plus the profit: 2400 paid and a profit of 100 give 2500, while a
    // profit of 0 leaves 2400 and a white (0).
    return `盈亏：${TextHelper.sampleNum(stock.buyMoney + profit)}${shown}`;
  }
}
