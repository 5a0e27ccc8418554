/*
 * Shows one sale as member, time and amount; a null entry leaves the row as it was.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { Sync } from '../../../net/Sync';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { SaleEntry } from './war';

/** What a member has sold. */
export class GroupPveRecordRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanXiaoShouZhanT_JLUI';

  override set dataSource(sale: SaleEntry | null) {
    if (!sale) return;
    const { view } = this;
    view.label_name.text = TextHelper.getPlayerName(sale.name);
    // Entries carry seconds, while the formatter is given milliseconds.
    view.label_time.text = Sync.getTimeStr(sale.time * 1000);
    view.label_desc.text = `为商会增加了${TextHelper.sampleNum(sale.num)}的销售额!`;
  }
}
