/*
 * Draws one thing on the shop's shelf, with its price and what is left of its limit, and sends the
 * purchase. The list assigns `dataSource`, which stores the goods before anything else, since
 * `bought` and `missing` are worked out from them. A change of the points repaints the price
 * alone; the limit is repainted when the goods are assigned again.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemTipGrid } from '../../../ui/page/cells/ItemTipGrid';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { UIColor } from '../../../ui/registry/UIColor';
import { DJ_POINTS, type DjGoods } from './djNight';

const AFFORDABLE = '#934c1c';

/** Something that is sold for the points of the DJ night. */
export class DjNightShopItem extends ItemViewBase {
  override readonly viewName = 'activity.activity_c.DJZhiYeT_SDUI';
  private goods: DjGoods | undefined;
  private cell!: ItemTipGrid;
  private readonly buying = this.scope.asking<string>();

  protected override onCreate(): void {
    const cell = new ItemTipGrid(this.view.view_item);
    this.cell = cell;
    this.scope.add(() => cell.destroy());
    this.scope.watch(app.player, 'ActiveDjzy36', this.updateCost);
    this.scope.tap(this.view.btn_buy, this.buy);
  }

  override set dataSource(goods: DjGoods | null) {
    if (!goods) return;
    this.goods = goods;
    const { view } = this;
    const { award, limit_times } = goods.row;
    // With a limit of 4 and 4 bought, the label reads 0/4 in red and the sold-out picture appears.
    const left = limit_times - this.bought;
    this.cell.setData(award[0], award[1]);
    view.label_name.text = TemplateStore.getItemTempById(award[0])?.name ?? '';
    view.label_limit.text = `${left}/${limit_times}`;
    view.label_limit.color = left > 0 ? UIColor.COLOR_WHITE : UIColor.COLOR_RED;
    view.image_empty.visible = left <= 0;
    this.updateCost();
  }

  private get bought(): number {
    // Places start at 1 and the counters at 0, so the goods with `sort_id` 2 read counter 1.
    return app.player.GetActiveDjzyShopByte((this.goods?.sort_id ?? 1) - 1);
  }
  private get missing(): number {
    // Zero or less means that the points suffice.
    return (this.goods?.row.cost[1] ?? 0) - app.player.GetActiveDjzy36();
  }

  private updateCost(): void {
    const [item, price] = this.goods?.row.cost ?? [];
    // The points can change before the cell has been given any goods; then there is no price to
    // paint.
    if (!item) return;
    const { image_cost, label_cost } = this.view;
    image_cost.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(item)?.icon}.png`;
    label_cost.text = TextHelper.sampleNum(price);
    label_cost.color = this.missing > 0 ? UIColor.COLOR_RED : AFFORDABLE;
  }

  private buy(): void {
    const { goods, missing, bought } = this;
    if (!goods) return;
    // The key joins the place with the number bought, such as "4 0". A second tap before the
    // counter moves repeats that key, while the next purchase has "4 1".
    if (missing <= 0)
      this.buying.askNext(`${goods.sort_id} ${bought}`, () => app.network.call_acs_djzy_shop(goods.sort_id));
    else
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) =>
        page.setData(DJ_POINTS, undefined, undefined, goods.row.cost[1]),
      );
  }
}
