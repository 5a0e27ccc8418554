import { ItemViewBase } from '../../../../ui/page/ItemViewBase';
import { type LogLine, showLogLine } from './showLogLine';

/** What has moved a stock, on its own page. */
export class StockLogRow extends ItemViewBase {
  override readonly viewName = 'component.ZhengJiaoHui3T_GGXQ1UI';

  override set dataSource(line: LogLine | null) {
    if (line) showLogLine(this.view, line);
  }
}
