/*
 * Gathers the daily and weekly offers when the tab opens, keeps those still below their limit and
 * lists them. A change of either purchase count lays out the same selection again, so an offer
 * that sells out meanwhile stays in view, marked as such, until the tab is next opened.
 */
import { app } from '../../../core/app';
import { ActivityData } from '../../../objects/player/ActivityData';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { boughtOf, type ShopOffer, ShopOfferCell } from './ShopOfferCell';

const { ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU } = ActivityData;

/** Sells bundles at a discount, a few times a day or a week. */
export class ShopOfferPanel extends TabPanelBase<'YinYueShangChengUI'> {
  /** Those that could be bought when the tab opened. */
  private offers: ShopOffer[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    const { activityMgr } = app;
    view.box_th.visible = true;
    view.list_th.itemRender = ShopOfferCell;
    scope.watch(activityMgr, ['ActTeHuiRiCount', 'ActTeHuiZhouCount'], this.showOffers);
    this.offers = [ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU]
      .flatMap((type) =>
        (activityMgr.getActivityInfoByType(type)?.temp ?? []).map((info) => ({ type, info })),
      )
      .filter((offer) => boughtOf(offer) < offer.info.count);
    this.showOffers();
  }

  protected override onClose(): void {
    this.view.box_th.visible = false;
    this.view.list_th.array = [];
  }

  private showOffers(): void {
    // The list gets a copy, so `offers` is never the array that the list itself holds.
    this.view.list_th.array = [...this.offers];
    this.openEffList(this.view.list_th, 150, 80);
  }
}
