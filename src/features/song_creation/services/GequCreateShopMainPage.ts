/*
 * Runs a shop page with a single tab and keeps the player's voucher balance on display. initTab
 * registers the panel under the number that onOpen selects at its end. The balance is drawn once
 * on opening, then again whenever one of two sources reports a change.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { SongCreateShopPanel } from '../../items/mall/SongCreateShopPanel';

/** Sells for the vouchers that come with created songs. */
export class GequCreateShopMainPage extends TabbedPageBase {
  static readonly TAB_SHOP = 0;
  static readonly MAX_TAB = 1;

  override readonly viewName = 'GeQuChuangZuo_CPSDUI';
  protected override _asset = ['gequchuangzuo', 'yinyueshangcheng'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;

  protected override initTab(): void {
    this.addTabPage(GequCreateShopMainPage.TAB_SHOP, new SongCreateShopPanel(this.view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.image_tip.visible = false;
    this.initMoneyView();
    // Both the item manager and the player's own field lead to the same redraw, which reads the
    // balance afresh and so may run twice without harm.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showVouchers);
    scope.watch(app.player, 'ChangPianJuan', this.showVouchers);
    scope.tap(view.box_dhq, () =>
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_CHANGPIANJUAN)),
    );
    // The listeners report later changes, so the first balance has to be drawn by hand.
    this.showVouchers();
    this.selectTab(GequCreateShopMainPage.TAB_SHOP);
  }

  private showVouchers(): void {
    this.view.txt_dhq.text = TextHelper.sampleNum(app.player.GetChangPianJuan());
  }
}
