/*
 * Lets the player choose an amount of one bag item and sends the request to use it. The item has
 * to be handed over by setData before the page opens, because onOpen stops early without one.
 * setData copies id, fail time and count, and what the page shows comes from these copies. On
 * confirmation the copies of id and fail time are compared with the entry as it is by then, and a
 * mismatch closes the page without a request.
 */
import { app } from '../../../core/app';
import type { BagItem } from '../../../objects/player/BagItem';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGrid } from '../../../ui/page/cells/ItemGrid';
import { PageBase } from '../../../ui/page/PageBase';
import { AmountBox } from '../../../ui/popups/purchase/AmountBox';
import { AssetPath } from '../../../ui/registry/AssetPath';

const ITEM_TYPE_TITLE = 33;
const ENDS = 1;

/** Asks how many of an item the player wants to use. */
export class ItemUsePage extends PageBase {
  static readonly TYPE_USE = 0;

  override readonly viewName = 'Tips_SYUI';
  protected override _asset = [`${AssetPath.atlas_ui}beibao.atlas`];
  private mode = ItemUsePage.TYPE_USE;
  private item: BagItem | undefined;
  /** What lay in the place of the bag when the page opened. Something else may lie there by now. */
  private id = 0;
  private failTime = 0;
  private held = 0;
  private amount!: AmountBox;

  setData(mode: number, item: BagItem): void {
    this.mode = mode;
    this.item = item;
    this.id = item.oid;
    this.failTime = item.failTime;
    this.held = item.count;
  }

  protected override init(): void {
    const { view, scope } = this;
    view.box_item.visible = false;
    view.box_buy.visible = false;
    view.btn_buy.visible = false;
    view.btn_sure.visible = false;
    // Not every version of the scene shows a price here.
    if (view.box_price) {
      view.box_price.visible = false;
      // Closes half of the gap that the hidden price leaves: with a price 60 high, the item box
      // moves down by 30.
      view.box_item.y += view.box_price.height / 2;
    }
    view.image_title.skin = 'ui/tongyong/bt_tishi.png';
    this.amount = new AmountBox(view, scope, {
      // All three limits are the count copied by setData, read whenever the box asks for them.
      // With 12 held, a written 999 becomes 12.
      bounds: () => ({ written: this.held, stepwise: this.held, atOnce: this.held }),
      changed: () => {
        view.txt_num.text = `数量:${this.amount.value}`;
      },
    });
  }

  protected override onOpen(): void {
    const { view, scope, id, held } = this;
    if (!this.item) return;
    const cell = new ItemGrid(view.view_0);
    scope.add(() => cell.destroy());
    cell.setData(id, held);
    view.label_name.text = TemplateStore.getItemTempById(id)?.name ?? '';
    view.box_item.visible = true;
    view.btn_sure.visible = true;
    view.btn_max.visible = held !== 1;
    scope.tap(view.btn_sure, this.confirm);
    this.amount.value = 1;
  }

  private confirm(): void {
    const { mode, item, id, failTime, amount } = this;
    // The entry may have been given to another item while the page was open. Then oid or failTime
    // differs from the copy, and nothing is sent.
    if (mode === ItemUsePage.TYPE_USE && item?.oid === id && item.failTime === failTime) {
      if (hasTitleOf(id)) {
        app.showTip('该称号已经激活了！');
        // Leaves before close(), so the page stays open under the tip.
        return;
      }
      app.network.call_item_opt(ItemData.ITEM_OPT_USE, id, amount.value, '');
    }
    this.close();
  }
}

/** Whether the item brings a title that the player has for good. */
function hasTitleOf(item: number): boolean {
  const { type, pos } = TemplateStore.getItemTempById(item) ?? {};
  const title = type === ITEM_TYPE_TITLE && pos ? TemplateStore.getRole_chenghaoTempById(pos) : null;
  // Title bits count from 0 while ids count from 1, so title 5 is bit 4. A title that ends passes,
  // even when its bit is set.
  return !!title && title.time_type !== ENDS && app.player.GetTitlesBit(title.id - 1);
}
