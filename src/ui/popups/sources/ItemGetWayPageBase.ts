/*
 * Fills a page with an item's name, description and amounts, and lists the ways to get it.
 * `setData` has to come first, since item, ways and need are read on opening. Each list entry
 * carries the page along, so that a row can close it or ask what is lacking.
 */
import { StringUtil } from '../../../core/text/StringUtil';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Label } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGetWayRow, type WayEntry } from './ItemGetWayRow';
import { heldOf, waysTo } from './itemWays';
import { SourcePageBase } from './SourcePageBase';

/** Money whose amount nobody can see. */
const uncounted: readonly number[] = [24, 26];

/** Shows an item, how much of it the player has and needs, and the ways to get it. */
export class ItemGetWayPageBase extends SourcePageBase {
  override readonly viewName: 'T_HQTJUI' | 'T_HQTJ_CPUI' | 'T_HQTJ_ZBUI' = 'T_HQTJUI';

  protected initList(): void {
    const { list } = this.view;
    list.scrollBar = 'ui/tongyong/vscrollbar_1.png';
    list.itemRender = ItemGetWayRow;
    list.hideScrollBar = true;
    list.elasticDistance = 100;
  }

  protected override onOpen(): void {
    this.showAmounts();
    this.view.list.array = waysTo(this.item, this.ways).map((way): WayEntry => ({ way, page: this }));
  }

  private showAmounts(): void {
    const row = TemplateStore.getItemTempById(this.item);
    // Without a row the texts stay as they are and `needed` remains the full need.
    if (!row) return;
    const { txt_name, txt_desc, txt_have, txt_need } = this.view;
    const held = heldOf(row);
    txt_name.text = row.name;
    txt_desc.text = row.itemdesc;
    showCount(txt_have, '拥有：{0}', held, !uncounted.includes(row.id));
    showCount(txt_need, '需要：{0}', this.needed, this.needed > 0);
    // Comes after the label, which shows the full need. With 5 needed and 2 held it reads 5, while
    // `getNeed` then gives 3; a surplus makes it negative.
    this.needed -= held;
  }
}

function showCount(label: Label, pattern: string, count: number, isShown: boolean): void {
  label.visible = isShown;
  label.text = StringUtil.substitute(pattern, TextHelper.sampleNum(count));
}
