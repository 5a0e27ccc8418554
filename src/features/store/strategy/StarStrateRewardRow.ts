/*
 * Shows one found item in a tip grid, or an empty place when there is none. The grid is made once
 * in onCreate and refilled by each assignment to dataSource.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { CHEST } from './board';

/** Chests are shown by their quality. */
const FIRST_CHEST = 5520;
/**
 * The quality that FIRST_CHEST stands for: a chest of quality 5 is shown as item 5520 + 5 - 3 =
 * 5522.
 */
const FIRST_QUALITY = 3;

/** Something that has been found, or a place for it. */
export class StarStrateRewardRow extends ItemViewBase {
  override readonly viewName = 'component.MingXingGongLueT_WPKUI';
  private cell!: ItemTipGrid;

  protected override onCreate(): void {
    this.cell = new ItemTipGrid(this.view.view_item);
  }

  override set dataSource(found: { id: number; count: number } | null) {
    const { view_item } = this.view;
    view_item.visible = !!found?.id;
    if (!found?.id) return;
    const { type, quality = 0 } = TemplateStore.getItemTempById(found.id) ?? {};
    this.cell.setData(type === CHEST ? FIRST_CHEST + quality - FIRST_QUALITY : found.id, found.count, true);
  }
}
