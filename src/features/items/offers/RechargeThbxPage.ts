/*
 * Offers one chest for a price until its time runs out. `setData` has to come before the page
 * opens, because it keeps the item, its template row and its expiry, which the picture, price,
 * countdown and purchase all rely on. Buying compares these with the item as it is now; declining
 * withdraws the offer from the main screen. Without a template row nothing of the chest is shown
 * and buying does nothing.
 */
import { app } from '../../../core/app';
import { logd } from '../../../core/log';
import { timer, tween } from '../../../engine';
import { Sync } from '../../../net/Sync';
import type { BagItem } from '../../../objects/player/BagItem';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { PageBase } from '../../../ui/page/PageBase';
import { RewardRow } from '../../../ui/page/services/RewardRow';
import { showPrice } from '../../../ui/popups/purchase/showPrice';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ItemMgr } from '../ItemMgr';

const CELLS = 4;
const SCREEN = 720;
const [CELL_STEP, GAP] = [109, 28];

/** A chest that can be opened for a price, for a short time. */
export class RechargeThbxPage extends PageBase {
  override readonly viewName = 'BeiBao_THBXUI';
  protected override _asset = [`${AssetPath.atlas_ui}beibao_thbx.atlas`];
  private item: BagItem | undefined;
  /** What lay in the place of the bag at first. Something else may lie there by now. */
  private chest: Row<'tb_item'> | undefined;
  /**
   * The expiry as it was in `setData`, kept apart from the item so that `buy` can notice a change.
   */
  private failTime = 0;

  setData(item: BagItem): void {
    this.item = item;
    this.chest = item.getT() ?? undefined;
    this.failTime = item.failTime;
  }

  protected override init(): void {
    this.view.btn_close_1.visible = false;
    // The close button is hidden at first and begins to fade in after 200 milliseconds.
    timer.once(200, this, this.showClose);
  }

  protected override onOpen(): void {
    const { view, scope, chest } = this;
    scope.watch(app.player, 'Diamond', this.showPrice);
    scope.tap(view.btn_buy, this.buy);
    scope.tap(view.btn_close_1, this.decline);
    if (!chest) return;
    view.image_title.skin = `${AssetPath.ui}beibao_thbx/${chest.picture}.png`;
    this.showContent(chest.box_drop);
    this.showPrice();
    scope.everySecond(this.showTime);
  }

  private showClose(): void {
    const { btn_close_1: button } = this.view;
    button.visible = true;
    button.alpha = 0;
    tween.to(button, { alpha: 1 }, 400, 'sineOut');
  }

  private showContent(content: readonly number[]): void {
    const { view, scope } = this;
    const row = new RewardRow(view, 'view{0}', 0, CELLS);
    scope.add(() => row.clear());
    row.update(content);
    // Content holds two numbers for each reward, hence the halving, and the last cell needs no gap
    // after it. Six numbers make 3 cells, 3 * 109 - 28 = 299 wide, so the row starts at 210.5.
    view.box_item.x = (SCREEN - (CELL_STEP * (content.length >> 1) - GAP)) / 2;
  }

  private showPrice(): void {
    if (this.chest) showPrice(this.view.image_cost, this.view.label_cost, this.chest.cost);
  }

  private get timeLeft(): number {
    return this.failTime - app.now;
  }

  private showTime(): void {
    const { timeLeft, view } = this;
    // At exactly 0 seconds the chest still counts as valid, here and in `buy`.
    const isOver = timeLeft < 0;
    view.label_time.text = isOver ? '已失效' : `${Sync.getTimeShortStr2(timeLeft)}后消失`;
    if (isOver) timer.clear(this, this.showTime);
  }

  private buy(): void {
    const { item, chest, failTime, timeLeft } = this;
    if (!item || !chest) return;
    // The item object may describe something else by now. Unless both id and expiry still match,
    // the page closes before anything is spent.
    if (item.oid !== chest.id || item.failTime !== failTime) {
      this.close();
      return;
    }
    if (timeLeft < 0) {
      app.showTip('已失效~');
      return;
    }
    if (!app.itemMgr.checkItemCount(chest.cost)) return;
    app.network.call_item_opt(ItemData.ITEM_OPT_USE, chest.id, 1, '');
    logd('opens the chest', chest.id);
    this.close();
  }

  /** The main screen does not offer it any more. */
  private decline(): void {
    // Cleared before the event, so that those who hear it already find the offer gone.
    app.itemMgr.thbx_show = false;
    app.itemMgr.event(ItemMgr.EVENT_THBX);
    this.close();
  }
}
