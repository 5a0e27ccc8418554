/*
 * Fills the mall's shared view with goods from a template table, laid out in rows. The table is
 * read anew on each opening and the list emptied on close; in between, a change of diamonds or
 * dollars only redraws the cells, because the goods themselves do not depend on the player's
 * money.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ShopGoodsCell } from '../goods/ShopGoodsCell';
import { inRows, Shop } from '../goods/ShopGoodsEntry';

/** Sells what everybody needs, as many as the player wants. */
export class PropShopPanel extends TabPanelBase<'YinYueShangChengUI'> {
  protected override onOpen(): void {
    const { box_shop, list_item } = this.view;
    box_shop.visible = true;
    list_item.itemRender = ShopGoodsCell;
    this.scope.watch(app.player, ['Diamond', 'Dollar'], this.refresh);
    list_item.array = inRows(
      TemplateStore.data.tb_activity_shop_prop.map((temp) => ({
        type: Shop.PROPS,
        temp,
        cost: temp.cost,
        show_item: temp.prop,
      })),
    );
    list_item.scrollTo(0);
    this.openEffList(list_item);
  }

  protected override onClose(): void {
    this.view.box_shop.visible = false;
    this.view.list_item.array = [];
  }

  private refresh(): void {
    this.view.list_item.refresh();
  }
}
