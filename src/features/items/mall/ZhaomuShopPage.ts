/*
 * Puts the draw points shop on a page of its own as its single tab, with the player's points and
 * diamonds beside it. Opening selects the tab, then watches both amounts and writes them once, so
 * that they are right before the first change. The buttons next to them lead to recharging and to
 * the ways of earning points.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { openRecharge } from '../../../ui/root/openPage';
import { DrawPointsShopPanel } from './DrawPointsShopPanel';

const LIST_HEIGHT = 944;

/** The shop for the points of draws, beside the draws themselves. */
export class ZhaomuShopPage extends TabbedPageBase {
  static readonly TAB_SHOP = 0;
  static readonly MAX_TAB = 1;

  override readonly viewName = 'ChouKa_SCUI';
  protected override _asset = [`${AssetPath.atlas_ui}yinyueshangcheng.atlas`];
  protected override _isTweenOpen = false;

  protected override initTab(): void {
    this.addTabPage(ZhaomuShopPage.TAB_SHOP, new DrawPointsShopPanel(this.view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.selectTab(ZhaomuShopPage.TAB_SHOP);
    scope.watch(player, 'ChoukaJiFen', this.updateAmounts);
    scope.watch(player, 'Diamond', this.updateAmounts);
    scope.tap(view.btn_jf, this.openSource);
    scope.tap(view.btn_diamond, () => openRecharge());
    this.updateAmounts();
  }

  override layout(): void {
    super.layout();
    const { view } = this;
    // A layout can be asked for while there is no view; the base class has had its turn by then.
    if (!view) return;
    const { top_offsetY: top, bottom_offsetY: bottom } = app;
    view.box_list_item.y = 80 - top;
    // The list grows by both screen offsets: with 40 at the top and 30 at the bottom it starts at
    // 40 and is 1014 high.
    view.list_item.height = LIST_HEIGHT + top + bottom;
    view.image_refresh_btm.y = 1018 + bottom;
  }

  private updateAmounts(): void {
    const player = app.player;
    this.view.label_diamond.text = TextHelper.sampleNum(player.GetDiamond());
    this.view.label_jf.text = TextHelper.sampleNum(player.GetChoukaJiFen());
  }

  private openSource(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.CHOUKA_JIFEN));
  }
}
