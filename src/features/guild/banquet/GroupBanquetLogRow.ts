/*
 * Shows one addition as a list row: who brought it, when, and what it did for the taste. The list
 * passes its entries through dataSource; a null leaves the row as it was.
 */
import { TextHelper } from '../../../core/text/TextHelper';
import { Sync } from '../../../net/Sync';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { type Addition, additionEntry } from './banquetLog';

/** Somebody has brought something to the banquet. */
export class GroupBanquetLogRow extends ItemViewBase {
  override readonly viewName = 'component.JiTuanyanxiT_JLUI';

  override set dataSource(addition: Addition | null) {
    if (!addition) return;
    const { view } = this;
    view.label_name.text = TextHelper.getPlayerName(addition.name);
    // The time comes in seconds and is passed on in milliseconds.
    view.label_timer.text = Sync.getTimeStr(addition.time * 1000);
    // additionEntry returns colour markup, which a plain text field would show as raw characters.
    HtmlTextHelper.setHtmlText(view.label_desc, additionEntry(addition));
  }
}
