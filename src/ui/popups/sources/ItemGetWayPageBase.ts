import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { AnyView, Label } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGrid } from '../../page/cells/ItemGrid';
import { ItemGetWayRow, type WayEntry } from './ItemGetWayRow';
import { heldOf, waysTo } from './itemWays';
import { SourcePageBase } from './SourcePageBase';

/** Money whose amount nobody can see. */
const uncounted: readonly number[] = [24, 26];

/** Shows an item, how much of it the player has and needs, and the ways to get it. */
export class ItemGetWayPageBase extends SourcePageBase {
  protected initList(): void {
    const { list, pan } = this.view as AnyView;
    list.scrollBar = 'ui/tongyong/vscrollbar_1.png';
    list.itemRender = ItemGetWayRow;
    for (const box of [list, pan]) {
      if (!box) continue;
      box.hideScrollBar = true;
      box.elasticDistance = 100;
    }
  }

  protected override onOpen(): void {
    const { item, scope } = this;
    const { view_item, list } = this.view as AnyView;
    if (view_item) {
      const cell = new ItemGrid(view_item);
      cell.setData(item, 0);
      scope.add(() => cell.destroy());
    }
    this.showAmounts();
    list.array = waysTo(item, this.ways).map((way): WayEntry => ({ way, page: this }));
  }

  private showAmounts(): void {
    const row = TemplateStore.getItemTempById(this.item);
    if (!row) return;
    const { txt_name, txt_desc, txt_have, txt_need } = this.view as AnyView;
    const held = heldOf(row);
    txt_name.text = row.name;
    txt_desc.text = row.itemdesc;
    showCount(txt_have, '拥有：{0}', held, !uncounted.includes(row.id));
    showCount(txt_need, '需要：{0}', this.needed, this.needed > 0);
    this.needed -= held;
  }
}

/** Some of these pages do not have both labels. */
function showCount(label: Label | undefined, pattern: string, count: number, isShown: boolean): void {
  if (!label) return;
  label.visible = isShown;
  label.text = StringUtil.substitute(pattern, TextHelper.sampleNum(count));
}
