/*
 * Fills the list of additions and shows an empty hint when there are none. The opener has to call
 * setData before the page opens, since onOpen reads the additions once.
 */
import { PageBase } from '../../../ui/page/PageBase';
import { followGuild } from '../followGuild';
import type { Addition } from './banquetLog';
import { GroupBanquetLogRow } from './GroupBanquetLogRow';

/** Who has brought what to the banquet, the last one first. */
export class GroupActivityBanquetRecordPage extends PageBase {
  override readonly viewName = 'JiTuanyanxi_JLUI';
  private additions: readonly Addition[] = [];

  setData(additions: readonly Addition[]): void {
    this.additions = additions;
  }

  protected override onOpen(): void {
    const { list, view_empty } = this.view;
    followGuild(this, this.scope);
    list.itemRender = GroupBanquetLogRow;
    // Sorts a copy, because the array belongs to the caller and is readonly; times 5, 9, 7 come
    // out as 9, 7, 5.
    list.array = [...this.additions].sort((a, b) => b.time - a.time);
    view_empty.visible = this.additions.length === 0;
  }
}
