/*
 * Shows one discounted bundle and buys it. The data setter takes an offer, reads from the activity
 * manager how many the player has bought, and compares that with the offer's limit to show either
 * the buy button or the sold out image. A tap works on the offer that the setter kept, so the
 * setter has to run first.
 */
import { app } from '../../../core/app';
import { ActivityData } from '../../../objects/player/ActivityData';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { showPrice } from '../../../ui/popups/purchase/showPrice';

/** An offer of the day or of the week, as the server describes it. */
export interface ShopOffer {
  type: number;
  info: Readonly<Record<string, any>>;
}

const CELLS = 5;

const isDaily = ({ type }: ShopOffer) => type === ActivityData.ACT_TYPE_TEHUI_RI;

/** How often the player has bought an offer. */
export function boughtOf(offer: ShopOffer): number {
  const { activityMgr } = app;
  const { bit } = offer.info;
  return isDaily(offer) ? activityMgr.GetActTeHuiRiCount(bit) : activityMgr.GetActTeHuiZhouCount(bit);
}

/** A bundle at a discount. */
export class ShopOfferCell extends ItemViewBase {
  override readonly viewName = 'component.YinYueShangChengT_THLBUI';
  private offer!: ShopOffer;
  private readonly buying = this.scope.asking<string>();

  protected override onCreate(): void {
    this.initGridView('view_item{0}', 0, CELLS);
    this.scope.tap(this.view.btn_buy, this.buy);
  }

  override set dataSource(offer: ShopOffer) {
    const { view } = this;
    const { title, count, reward = [] } = offer.info;
    const bought = boughtOf(offer);
    const limit = isDaily(offer) ? '今日限购' : '本周限购';
    this.offer = offer;
    view.lab_name.text = title;
    view.lab_limit.text = `${limit}:${bought}/${count}`;
    view.img_lost.visible = bought >= count;
    view.btn_buy.visible = bought < count;
    this.updateGridView(reward);
    this.showPrice();
  }

  private showPrice(): void {
    const { view } = this;
    const { cost, original } = this.offer.info;
    // In tenths of the original price, rounded down: 30 against 100 gives 3. Without a cost or a
    // positive original price it is 0, which hides the badge.
    const discount = cost && original?.[1] > 0 ? Math.floor((cost[1] / original[1]) * 10) : 0;
    view.img_discount.visible = discount !== 0;
    view.lab_discount.text = `限时${discount}折`;
    for (const node of [view.box_price, view.label_price, view.image_cost]) if (node) node.visible = !!cost;
    if (cost) showPrice(view.image_cost, view.label_price, cost);
  }

  private buy(): void {
    const { type, info } = this.offer;
    if (!app.itemMgr.checkItemCount(info.cost ?? [])) return;
    // The number already bought is part of the key, so a second tap before the count changes
    // repeats the same key, while the next purchase has a new one.
    this.buying.askNext(`${type} ${info.id} ${boughtOf(this.offer)}`, () =>
      app.network.call_yunying_huodong_base(type, info.id, info.bit, 0),
    );
  }
}
