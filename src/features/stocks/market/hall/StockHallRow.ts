/*
 * Fills one row of the hall's list. StockRow calls show for the lasting part, then changeOf while
 * trade is open or rest while it is closed. Both of these go through showMark, so the text beside
 * the mark is placed anew on each draw.
 */
import { HtmlUtil } from '../../../../core/text/HtmlUtil';
import type { StockRecord } from '../../records';
import { limitOf } from '../rules';
import { showSectors } from '../showSectors';
import { gainText, holdingText, percent, priceText, showCompany, showLimit } from '../texts';
import { StockRow } from './StockRow';

const THICK = 4;
const TEXT_X = 150;
/** Where the text begins beside the mark of a limit. */
const BESIDE_MARK = 234;

/** A stock in the hall: what it costs, and how it has moved today. */
export class StockHallRow extends StockRow {
  override readonly viewName = 'component.ZhengJiaoHui3T_JYDTUI';

  protected show({ id, price, have }: StockRecord): void {
    const { view } = this;
    const row = showCompany(view, id);
    if (!row) return;
    showSectors(view, [row.plate]);
    view.label_desc.text = row.desc;
    view.label_price.text = priceText(price);
    view.label_have.visible = have > 0;
    view.label_have.text = holdingText(have);
  }

  protected changeOf({ gains, red_cardCount, black_cardCount }: StockRecord): string {
    const limit = limitOf(gains);
    this.showMark(limit);
    // A red card hides a black one when both have been played; without either the text is empty
    // and no bracket is added.
    const card = red_cardCount > 0 ? '红卡' : black_cardCount > 0 ? '黑卡' : '';
    return `涨跌幅：${gainText(gains, percent)}${card && HtmlUtil.addHtmlBracket(card, THICK)}`;
  }

  protected override rest(): void {
    // A row may have been drawn at a limit before the market closed, so the mark is taken away and
    // the text goes back to 150.
    this.showMark(0);
  }

  private showMark(limit: number): void {
    const { image_limit, label_change } = this.view;
    showLimit(image_limit, limit);
    label_change.x = limit === 0 ? TEXT_X : BESIDE_MARK;
  }
}
