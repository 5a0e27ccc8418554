/*
 * Sells a chosen number of one item, either at its own price or through an offer of the activity
 * shop. Both setters store a request to send later and pass the item, price and count to `sell`,
 * which draws them. The amount box then calls back for its bounds and for every change, so the
 * total and its colour follow what the player enters. `buy` checks the amount and the money, runs
 * the stored request and closes the page.
 */
import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemGrid } from '../../page/cells/ItemGrid';
import { PageBase } from '../../page/PageBase';
import { AssetPath } from '../../registry/AssetPath';
import { UIColor } from '../../registry/UIColor';
import { AmountBox } from './AmountBox';
import type { Cost } from './buyTypes';
import { itemPicture } from './itemPicture';

const { ITEM_DIAMOND: DIAMOND } = itemIds;
const MOST = 999;

/** Sells an item, as many as the player wants. */
export class ItemTipsSyPage extends PageBase {
  override readonly viewName = 'Tips_SYUI';
  protected override _asset = [`${AssetPath.atlas_ui}tongyong.atlas`];
  /** Of one piece. */
  private price: Cost = [DIAMOND, 0];
  private amount!: AmountBox;
  private request = () => {};

  /** Sells what the activity shop offers in one of its rows. */
  setMusicData(item: number, offer: number, price: number, count = 1): void {
    // Only the currency comes from the offer, with diamonds as the fallback; the price is the
    // caller's.
    const [currency] = TemplateStore.getActivity_shop_propTempById(offer)?.cost ?? [DIAMOND];
    // The amount is read when the request runs, so it is the one at the time of buying.
    this.request = () => app.network.call_activity_shop(offer, this.amount.value);
    this.sell(item, [currency, price], count);
  }

  /** Sells an item at its own price. */
  setData(item: number, count = 1): void {
    const row = TemplateStore.getItemTempById(item);
    // An item without a price changes nothing, and the request remains the empty one if none was
    // set before.
    if (!row?.buy_price.length) return;
    this.request = () => app.network.call_buy_something(item, this.amount.value, 0);
    this.sell(item, [row.buy_price[0], row.buy_price[1]], count);
  }

  protected override init(): void {
    const { view, scope } = this;
    view.box_item.visible = true;
    view.box_buy.visible = false;
    view.btn_buy.visible = true;
    view.btn_sure.visible = false;
    view.image_title.skin = 'ui/tongyong/bt_gm.png';
    // The callbacks read `price` and `amount`, which works because the constructor of the amount
    // box calls neither of them.
    this.amount = new AmountBox(view, scope, {
      bounds: () => this.bounds(),
      changed: () => this.showPrice(),
    });
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    scope.tap(view.btn_buy, this.buy);
    scope.watch(app.player, 'Diamond', this.refresh);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.refresh);
  }

  private sell(item: number, price: Cost, count: number): void {
    const { view, scope } = this;
    const row = TemplateStore.getItemTempById(item);
    // The price must be in place before the amount is set below, because that asks for the bounds
    // and redraws the total.
    this.price = price;
    view.label_name.text = row?.name ?? '';
    view.txt_num.text = row?.itemdesc ?? '';
    // Not every version of the scene can show another money than diamonds.
    if (view.image_cost) view.image_cost.skin = itemPicture(price[0]);
    const cell = new ItemGrid(view.view_0);
    cell.setData(item, 0);
    scope.add(() => cell.destroy());
    this.amount.value = count;
  }

  /** The last step may take the player over what he has: then he sees what is missing. */
  private bounds() {
    const [currency, price] = this.price;
    // With 100 held at a price of 30 this is 3.33: the steps go up to 4, the button for the most
    // gives 3. With 20 held it is 0.67, and the 0 at once becomes 1 in the amount box. Something
    // free is bounded by 999 alone.
    const affordable = price > 0 ? app.itemMgr.getMaterialCount(currency) / price : MOST;
    return {
      written: MOST,
      stepwise: Math.min(MOST, Math.ceil(affordable)),
      atOnce: Math.floor(affordable),
    };
  }

  private refresh(): void {
    // This only updates the step buttons and does not call `changed`, so the price has to be
    // redrawn separately.
    this.amount.refresh();
    this.showPrice();
  }

  private showPrice(): void {
    const { label_price } = this.view;
    const [currency, price] = this.price;
    const total = price * this.amount.value;
    const isAffordable = app.itemMgr.getMaterialCount(currency) >= total;
    label_price.text = total;
    label_price.color = isAffordable ? UIColor.COLOR_WHITE : UIColor.COLOR_COST_RED;
  }

  private buy(): void {
    // An empty field passes as a number and stands for an amount of 1; only other characters end
    // up here.
    if (!this.amount.isNumber) {
      app.showTip('请输入数字~');
      this.amount.value = 1;
    } else if (app.itemMgr.checkItemCount(this.price, this.amount.value)) {
      this.request();
      this.close();
    }
  }
}
