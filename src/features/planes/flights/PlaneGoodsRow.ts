/*
 * Draws one of the goods and passes a tap on to the owner of the list. The row keeps no tick of
 * its own: it shows isSelected, calls toggle, and is drawn again when the owner assigns the list
 * anew.
 */
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';

/** Something that a destination sells; item 0 for an empty place. */
export interface PlaneGoods {
  readonly item: number;
  readonly count: number;
  isSelected: boolean;
  /** The player wants it, or does not want it any more. */
  toggle(goods: PlaneGoods): void;
}

export class PlaneGoodsRow extends ItemViewBase {
  override readonly viewName = 'component.TingJiPingT_TUI';
  private goods: PlaneGoods | undefined;
  private cell: ItemTipGrid | undefined;

  protected override onCreate(): void {
    const { view, scope } = this;
    this.cell = new ItemTipGrid(view.view_item);
    scope.add(() => this.cell?.destroy());
    // Registered once per row, so it reads goods at the time of the tap and reaches whatever the
    // row shows by then.
    scope.tap(view.box_bg, () => this.goods?.toggle(this.goods));
  }

  override set dataSource(goods: PlaneGoods | null) {
    if (!goods) return;
    this.goods = goods;
    const { view } = this;
    const { item, count, isSelected } = goods;
    view.image_bg.skin = `${AssetPath.ui}tingjiping/${item ? 'tu_dd1' : 'tu_dd1_1'}.png`;
    // An empty place hides the box that takes the tap, so it cannot be ticked.
    view.box_bg.visible = item > 0;
    if (!item) return;
    view.btn_check.selected = isSelected;
    view.txt_name.text = TemplateStore.getItemTempById(item)?.name ?? '';
    this.cell?.setData(item, count);
  }
}
