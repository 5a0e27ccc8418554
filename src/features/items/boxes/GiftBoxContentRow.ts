import { app } from '../../../core/app';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { BoxContent } from './boxContents';

const INFO_ONLY = 1;

/** Types that have a page of their own, with what it is told beside the place. */
const infoPages: Readonly<Record<number, readonly [page: number, ...told: unknown[]]>> = {
  2: [PageId.TUJIAN_YIREN_XQ_PAGE],
  8: [PageId.TUJIAN_TUTOR_XQ_PAGE],
  19: [PageId.STAFF_INFO_PAGE, INFO_ONLY, false],
};

/** Something that can come out of a box, and how likely it is. */
export class GiftBoxContentRow extends ItemViewBase {
  override readonly viewName = 'component.HQTJ_T1UI';
  private cell!: ItemGrid;
  private content: BoxContent | undefined;

  protected override onCreate(): void {
    this.cell = new ItemGrid(this.view.view_item);
    this.scope.tap(this.view.view_item, this.openInfo);
  }

  override set dataSource(content: BoxContent) {
    const { txt_name, txt_desc, txt_kind } = this.view;
    this.content = content;
    txt_name.text = content.item.name;
    txt_desc.text = content.item.itemdesc;
    txt_kind.text = content.way;
    this.cell.setData(content.item, content.count);
  }

  private openInfo(): void {
    const { type, pos } = this.content!.item;
    const info = infoPages[type];
    if (!info) return;
    const [page, ...told] = info;
    app.uiRoot.topUnder.open<number>(page, (opened) => opened.setData(pos - 1, ...told));
  }

  protected override onDestroy(): void {
    this.cell?.destroy();
    super.onDestroy();
  }
}
