/*
 * Paints a tab from a pushed offer. The title goes into both boxes, and the select flag then shows
 * exactly one of them, so switching needs no other text. An id without a template gives an empty
 * title.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { PushGiftEntry } from '../../activity/gifts';

export interface PushedTab extends PushGiftEntry {
  readonly select: boolean;
}

/** A tab of an offer that the server has pushed. */
export class TimeLimitGiftTab extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.XianShiLiBaoT_TUI';

  override set dataSource(tab: PushedTab | null) {
    if (!tab) return;
    const { box_0, box_1 } = this.view;
    const title = TemplateStore.getTuisonglibaoTempById(tab.id)?.title ?? '';
    box_0.txt_name.text = box_1.txt_name.text = title;
    box_0.visible = !tab.select;
    box_1.visible = tab.select;
  }
}
