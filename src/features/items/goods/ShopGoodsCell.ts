/*
 * Shows a row of up to three shop goods and passes their purchase on. The setter keeps the row,
 * hides places beyond its end and paints the others; a tap finds its entry by place in the kept
 * row, so the handlers are bound once and serve later rows too.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import type { Node } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { itemPicture } from '../../../ui/popups/purchase/itemPicture';
import { UIColor } from '../../../ui/registry/UIColor';
import { buyGoods, isOwnedRecord, isUsedUp } from './buyGoods';
import { Shop, type ShopGoodsEntry } from './ShopGoodsEntry';

const ENOUGH = '#934c1c';
const SOLD_OUT = 'ui/yinyueshangcheng/tu_ysq.png';
const OWNED = 'ui/yinyueshangcheng/tu_yhd.png';

/** Up to three goods of a shop beside each other. */
export class ShopGoodsCell extends ItemViewBase {
  override readonly viewName = 'component.YinYueShangChengT_2UI';
  private row: readonly ShopGoodsEntry[] = [];
  private cells: ItemTipGrid[] = [];
  /**
   * Handed to buyGoods with each purchase, so the three places share one.
   */
  private readonly buying = this.scope.asking<string>();

  protected override onCreate(): void {
    this.cells = this.places.map(({ view_item }) => new ItemTipGrid(view_item));
    this.places.forEach(({ btn_buy }, i) => {
      this.scope.tap(btn_buy, this.buy, [i]);
    });
  }

  override set dataSource(row: readonly ShopGoodsEntry[] | null | undefined) {
    if (!row) return;
    this.row = row;
    this.places.forEach((place, i) => {
      place.visible = i < row.length;
      if (row[i]) this.show(row[i], i);
    });
  }

  /** What buys one of the goods. */
  buttonOf(place: number): Node {
    return this.places[place].btn_buy;
  }

  private get places() {
    const { view0, view1, view2 } = this.view;
    return [view0, view1, view2];
  }

  private show(entry: ShopGoodsEntry, i: number): void {
    const place = this.places[i];
    const { type, cost, show_item, sale_out = false } = entry;
    const item = TemplateStore.getItemTempById(show_item[0]);
    // The server may sell what this version does not know.
    place.visible = !!item;
    if (!item) return;
    place.lab_name.text = item.name;
    // Goods of the props shop are given 0 instead of the amount in show_item.
    this.cells[i].setData(item, type === Shop.PROPS ? 0 : show_item[1]);
    place.img_cost.skin = itemPicture(cost[0]);
    place.lab_cost.text = TextHelper.sampleNum(cost[1]);
    // Having exactly the cost is enough.
    place.lab_cost.color = app.itemMgr.getMaterialCount(cost[0]) >= cost[1] ? ENOUGH : UIColor.COLOR_RED;
    const isOwned = isOwnedRecord(entry);
    // Three reasons close a place. The picture for owned goods is used only without the sale_out
    // flag: a record that is both owned and flagged shows as sold out.
    place.image_sale_out.visible = sale_out || isOwned || isUsedUp(entry);
    place.image_state.skin = isOwned && !sale_out ? OWNED : SOLD_OUT;
  }

  private buy(i: number): void {
    // A place beyond the end of a short row has no entry, so a tap there does nothing.
    if (this.row[i]) buyGoods(this.row[i], this.buying);
  }

  protected override onDestroy(): void {
    // The grids were made by this class in onCreate, so it destroys them itself before the base
    // class cleans up.
    for (const cell of this.cells) cell.destroy();
    super.onDestroy();
  }
}
