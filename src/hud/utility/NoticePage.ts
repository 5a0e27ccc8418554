import type { Notice } from '../../core/app/login/adapter';
import { app } from '../../core/base/app';
import { PageBase } from '../../ui/page/PageBase';
import { AssetPath } from '../../ui/registry/AssetPath';
import { NoticeItem } from './NoticeItem';

/** What the operators announce, the latest first. */
export class NoticePage extends PageBase {
  override readonly viewName = 'GongGaoUI';
  protected override _asset = ['gonggao', 'tongyong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isPlayOCSound = false;
  private notices: readonly Notice[] | undefined;

  setData(notices: readonly Notice[]): void {
    this.notices = [...notices].sort((a, b) => b.send_time - a.send_time);
    const { box_0, img_new, label_Title, label_Content, box_c, c_list } = this.view;
    const isSingle = notices.length === 1;
    box_0.visible = isSingle;
    c_list.visible = !isSingle;
    if (isSingle) {
      img_new.visible = false;
      label_Title.text = notices[0].title;
      label_Content.innerHTML = notices[0].detail;
      box_c.height = label_Content.textHeight;
      return;
    }
    c_list.itemRender = NoticeItem;
    c_list.hideScrollBar = notices.length <= 2;
    c_list.array = this.notices;
  }

  protected override onOpen(): void {
    if (!this.notices) this.setData(app.notice_data ?? []);
  }
}
