/*
 * Shows and sells one of the dealer's goods, either a car or a plain item. Setting dataSource
 * keeps the goods and draws the half of the view that fits, with the stock and the price. Buying
 * goes by the kept goods, and its checks run in order: stock, room for a car, then the price.
 */
import { app } from '../../../core/app';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { PageId } from '../../../ui/registry/PageId';
import { showCar } from '../showCar';
import { hasRoom, isCarItem } from './rules';

/** What the dealer sells at one of his places, from 0. */
export interface CarGoods {
  /**
   * Counted from 0, and not the same as the row's place in the list, since empty slots are left
   * out there.
   */
  readonly slot: number;
  readonly item: number;
  readonly count: number;
  readonly left: number;
}

/** The dealer's goods among those that can be asked for. */
const DEALER = 2;

export class CarShopGoodsRow extends ItemViewBase {
  override readonly viewName = 'component.QiangCheWeiT_SSSC1UI';
  private goods: CarGoods | undefined;
  private grid: ItemTipGrid | undefined;
  private readonly buying = this.scope.asking<string>();

  protected override onCreate(): void {
    const { view, scope } = this;
    this.grid = new ItemTipGrid(view.view_item);
    scope.add(() => this.grid?.destroy());
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.image_tip, () => {
      // For an item that is a car, pos holds the car's id.
      const car = this.row?.pos ?? 0;
      app.open(PageId.CAR_DETAIL, car);
    });
  }

  private get row() {
    return TemplateStore.getItemTempById(this.goods?.item ?? 0);
  }

  override set dataSource(goods: CarGoods | null) {
    if (!goods) return;
    this.goods = goods;
    const { view, row } = this;
    // An item without a template leaves the view as it was, and buy ignores it too.
    if (!row) return;
    const isCar = isCarItem(row.id);
    view.box_car.visible = view.image_tip.visible = isCar;
    view.box_item.visible = !isCar;
    if (isCar) showCar(view, row.pos, true);
    else {
      this.grid?.setData(goods.item, goods.count);
      view.label_item.text = row.name;
    }
    view.label_limit.text = goods.left > 0 ? `剩余：${goods.left}` : '已售完';
    showPrice(view.image_cost, view.label_cost, row.buy_price);
  }

  private buy(): void {
    const { goods, row } = this;
    if (!goods || !row) return;
    if (goods.left <= 0) app.showTip('已售完~');
    else if ((!isCarItem(row.id) || hasRoom()) && app.itemMgr.checkItemCount(row.buy_price))
      this.buying.askNext(`${goods.slot} ${goods.left}`, () =>
        app.network.call_mount_shop(DEALER, goods.slot + 1, 1),
      );
  }
}
