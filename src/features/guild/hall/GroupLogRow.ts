import { Sync } from '../../../net/Sync';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';

export interface LogEntry {
  readonly time: number;
  /** As the server marks it up. */
  readonly content: string;
}

/** Something that has happened in the guild. */
export class GroupLogRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanT_JTDT2UI';

  override set dataSource(entry: LogEntry | null) {
    if (!entry) return;
    this.view.label_time.text = Sync.getTimeStr(entry.time * 1000);
    HtmlTextHelper.setHtmlText(this.view.label_desc, entry.content);
  }
}
