import { ActivityData } from '../../../objects/player/ActivityData';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { neighbours } from '../neighbours';
import { boughtOf, type ShopOffer, ShopOfferCell } from './ShopOfferCell';

const { ACTIVITY_INT_ACT_TE_HUI_RI_COUNT, ACTIVITY_INT_ACT_TE_HUI_ZHOU_COUNT } = ActivityData;
const { ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU } = ActivityData;
const COUNT_WORDS = 8;

/** Sells bundles at a discount, a few times a day or a week. */
export class ShopOfferPanel extends TabPanelBase<'YinYueShangChengUI'> {
  /** Those that could be bought when the tab opened. */
  private offers: ShopOffer[] = [];

  protected override onOpen(): void {
    const { view, scope } = this;
    const { activityMgr } = neighbours();
    view.box_th.visible = true;
    view.list_th.itemRender = ShopOfferCell;
    if (activityMgr)
      for (const counts of [ACTIVITY_INT_ACT_TE_HUI_RI_COUNT, ACTIVITY_INT_ACT_TE_HUI_ZHOU_COUNT])
        scope.watchRange(activityMgr, counts, counts + COUNT_WORDS - 1, this.showOffers);
    this.offers = [ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU]
      .flatMap((type) =>
        (activityMgr?.getActivityInfoByType(type)?.temp ?? []).map((info) => ({ type, info })),
      )
      .filter((offer) => boughtOf(offer) < offer.info.count);
    this.showOffers();
  }

  protected override onClose(): void {
    this.view.box_th.visible = false;
    this.view.list_th.array = [];
  }

  private showOffers(): void {
    this.view.list_th.array = [...this.offers];
    this.openEffList(this.view.list_th);
  }
}
