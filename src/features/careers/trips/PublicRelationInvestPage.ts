/*
 * Tells the player how many trips are waiting with a picture chosen by the length of the trip
 * list, then leads on to the travel page or just closes.
 */
import { app } from '../../../core/app';
import { PageBase } from '../../../ui/page/PageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';

/** So many trips wait that the player should look at them. */
export class PublicRelationInvestPage extends PageBase {
  override readonly viewName = 'YiRenDongTai_YQHUI';
  protected override _asset = [`${AssetPath.atlas_ui}yirendongtai.atlas`];

  protected override onOpen(): void {
    const { view, scope } = this;
    view.ani1.play(0, false);
    // With three trips waiting the picture is tu_zi3.png, so each length the list can have needs a
    // picture.
    view.img_invest_count.skin = `${AssetPath.ui}yirendongtai/tu_zi${app.pubrelMgr.travelData.length}.png`;
    scope.tap(view.btn_sure, this.openTrips);
    scope.tap(view.btn_close_0, this.close);
  }

  private openTrips(): void {
    app.uiRoot.general.open(PageId.PUBLIC_RELATION_TRAVELINVEST);
    this.close();
  }
}
