/*
 * Lists outfits in two assortments, one that stays and one that changes with the player's
 * `ClothShopNum`. Choosing a tab stores its index, and `updateList` then builds the entries from
 * the matching table, marks owned ones as sold out and cuts them into rows. The same method runs
 * when the bag or the shop number changes. It also tells the mall page which fabric to show, since
 * that depends on the assortment. The countdown runs apart from this, once a second.
 */
import { app } from '../../../core/app';
import { EngineEvent, Handler, timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { outfitFrom } from '../../artists/wardrobe/outfits';
import { ShopGoodsCell } from '../goods/ShopGoodsCell';
import { inRows, Shop, type ShopGoodsEntry } from '../goods/ShopGoodsEntry';

const { ITEM_TYPE_CLOTHE, ITEM_TYPE_CAILIAO, BAG_TYPE_CLOTHE, BAG_TYPE_CAILIAO } = ItemData;
/**
 * Items of other types have no bag here, so `isOwned` takes them as not owned.
 */
const bags: Readonly<Record<number, number>> = {
  [ITEM_TYPE_CLOTHE]: BAG_TYPE_CLOTHE,
  [ITEM_TYPE_CAILIAO]: BAG_TYPE_CAILIAO,
};

/** What is always there, and what changes; each is paid with a cloth of its own. */
const assortments = [
  { fabric: 664, request: 1, height: 873 },
  { fabric: 663, request: 0, height: 798 },
];

/** An outfit that has gone from the bag into the wardrobe is owned too, and so are its parts. */
function isOwned([item]: readonly number[]): boolean {
  // An outfit in the wardrobe is no longer counted in the bag, so its bit is checked first and the
  // bag only after that.
  const outfit = outfitFrom(item);
  if (outfit && app.player.GetStarClotheBit(outfit.id)) return true;
  const bag = bags[TemplateStore.getItemTempById(item)?.type ?? -1];
  return bag !== undefined && app.itemMgr.getItemCount(bag, item) > 0;
}

/** Sells outfits, each once. */
export class ClothShopPanel extends TabPanelBase<'YinYueShangChengUI'> {
  private select = 0;

  /** The selected assortment. */
  GetSelect(): number {
    return this.select;
  }

  /**
   * The mall page reads this when some money changes, to keep showing the fabric of the open
   * assortment.
   */
  get fabric(): number {
    return assortments[this.GetSelect()].fabric;
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    view.box_cloth.visible = true;
    view.list_cloth.itemRender = ShopGoodsCell;
    scope.watch(player, 'ClothShopTime', this.startCountdown);
    scope.watch(player, 'ClothShopNum', this.updateList);
    // A bought outfit lands in the bag, and the list must then mark it as sold out.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateList);
    // The index is set before the handler is attached, and `selectHandel` is called by hand below.
    // So the first list is drawn even if the tab already stood at 0.
    view.btn_tab.selectedIndex = 0;
    view.btn_tab.selectHandler = Handler.create(this, this.selectHandel);
    this.startCountdown();
    this.selectHandel(0);
  }

  protected override onClose(): void {
    const { box_cloth, btn_tab, list_cloth } = this.view;
    btn_tab.selectHandler = undefined;
    box_cloth.visible = false;
    list_cloth.array = [];
  }

  /**
   * The changing assortment gets a list 75 shorter, 798 instead of 873, and is the one that shows
   * the countdown.
   */
  override layout(): void {
    const { height } = assortments[this.select];
    this.view.list_cloth.height = height + app.top_offsetY + app.bottom_offsetY;
  }

  private selectHandel(index: number): void {
    const { box_cloth_time, list_cloth } = this.view;
    this.select = index;
    this.updateList();
    box_cloth_time.visible = index === 1;
    list_cloth.scrollTo(0);
    this.openEffList(list_cloth);
  }

  private updateList(): void {
    const { list_cloth } = this.view;
    const { request, fabric } = assortments[this.select];
    app.uiRoot.general.getPage(PageId.MUSIC_SHOP)?.updateMoney(fabric);
    this.layout();
    const entries = this.rows
      .sort((a, b) => a.num - b.num)
      .map(
        (temp): ShopGoodsEntry => ({
          type: Shop.CLOTHES,
          temp,
          cost: temp.cost,
          show_item: temp.prop,
          arg: request,
          sale_out: isOwned(temp.prop),
        }),
      );
    list_cloth.array = inRows(entries);
  }

  /**
   * Each branch returns a new array, because `updateList` sorts it in place. Handing out the table
   * itself would reorder it for its other readers.
   */
  private get rows(): Row<'tb_cloth_shop1'>[] {
    const { tb_cloth_shop, tb_cloth_shop1 } = TemplateStore.data;
    if (this.select === 0) return [...tb_cloth_shop1];
    const current = app.player.GetClothShopNum();
    return tb_cloth_shop.filter(({ shop_id }) => shop_id === current);
  }

  private startCountdown(): void {
    this.scope.everySecond(this.tick);
  }

  private tick(): void {
    // The added second keeps the text up at the moment of the change itself: with the time at 100,
    // a clock of 100 still gives 1, and 101 gives 0 and stops the ticking. A new `ClothShopTime`
    // starts it again.
    const left = app.player.GetClothShopTime() - app.now + 1;
    if (left > 0) this.view.txt_cloth_time.text = `${Sync.getTimeShortStr10(left)}后刷新`;
    else timer.clear(this, this.tick);
  }
}
