import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { type LogLine, showLogLine } from './showLogLine';

/** The same in the full log, where one of the lines may be marked. */
export class StockTradeLogRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui2T_JRCBUI';

  override set dataSource(row: { readonly log: LogLine; readonly select: boolean } | null) {
    if (!row) return;
    this.view.image_bg.visible = row.select;
    showLogLine(this.view, row.log);
  }
}
