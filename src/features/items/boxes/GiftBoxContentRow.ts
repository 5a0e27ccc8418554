import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { openItemPage } from '../../../ui/page/cells/openItemPage';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import type { BoxContent } from './boxContents';

/** Artists, tutors and staff: a tap tells who they are. */
const people: readonly number[] = [2, 8, 19];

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
    const { item } = this.content!;
    if (people.includes(item.type)) openItemPage(item);
  }

  protected override onDestroy(): void {
    this.cell?.destroy();
    super.onDestroy();
  }
}
