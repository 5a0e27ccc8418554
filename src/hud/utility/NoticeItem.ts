/*
 * Fills one row of the notice list, handing whatever notice its data source is set to straight to
 * `showNotice`.
 */
import type { Notice } from '../../app/login/adapter';
import { ItemViewBase } from '../../ui/page/ItemViewBase';
import { showNotice } from './showNotice';

/** One of several announcements. */
export class NoticeItem extends ItemViewBase {
  override readonly viewName = 'component.GongGao_TGGUI';

  override set dataSource(notice: Notice | undefined) {
    showNotice(this.view, notice);
  }
}
