/*
 * Shows announcements in one of two layouts: a single notice fills the page itself through
 * `showNotice`, while none or several go to a list with `NoticeItem` rows. `setData` may come
 * before the opening; `onOpen` then leaves its notices alone instead of taking those of `app`.
 */
import type { Notice } from '../../app/login/adapter';
import { app } from '../../core/app';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { NoticeItem } from './NoticeItem';
import { showNotice } from './showNotice';

const SCROLL_BAR = 'ui/tongyong/vscroll.png';
/** So many stand on the page without scrolling. */
const ROOM = 2;

/** What the operators announce, the latest first. */
export class NoticePage extends PageBase {
  override readonly viewName = 'GongGaoUI';
  protected override _asset = ['gonggao', 'tongyong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isPlayOCSound = false;
  private isFilled = false;

  setData(notices: readonly Notice[]): void {
    const { box_0, c_list } = this.view;
    const isSingle = notices.length === 1;
    this.isFilled = true;
    box_0.visible = isSingle;
    c_list.visible = !isSingle;
    if (isSingle) {
      showNotice(this.view, notices[0]);
      return;
    }
    c_list.scrollBar = notices.length > ROOM ? SCROLL_BAR : '';
    c_list.itemRender = NoticeItem;
    // Sorts a copy, as `sort` would reorder the caller's array: times 5, 9, 7 stand as 9, 7, 5.
    c_list.array = [...notices].sort((a, b) => b.send_time - a.send_time);
  }

  protected override onOpen(): void {
    if (!this.isFilled) this.setData(app.notice_data ?? []);
  }
}
