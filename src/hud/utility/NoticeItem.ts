import type { Notice } from '../../core/app/login/adapter';
import { ItemViewBase } from '../../ui/page/ItemViewBase';

/** One of several announcements. */
export class NoticeItem extends ItemViewBase {
  override readonly viewName = 'component.GongGao_TGGUI';

  override set dataSource(notice: Notice | undefined) {
    const { img_new, label_Title, label_Content, box_c } = this.view;
    img_new.visible = false;
    label_Title.text = notice?.title ?? '';
    label_Content.innerHTML = notice?.detail ?? '';
    box_c.height = label_Content.textHeight;
  }
}
