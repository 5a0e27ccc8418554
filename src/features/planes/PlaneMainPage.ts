/*
 * Holds the three tabs of the airport together with what they share: the number of plane parts and
 * two red dots. `setData` notes the first tab, `initTab` pairs each tab number with its panel, and
 * `onOpen` hooks up the listeners before it shows that tab. Every listener leads to the same
 * `update`, which works everything out again from the managers, so it can run at any moment and in
 * any order.
 */
import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { EngineEvent } from '../../engine';
import { ItemData } from '../../objects/player/ItemData';
import { itemIds } from '../../objects/player/itemIds';
import { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import type { TabPanelBase } from '../../ui/page/TabPanelBase';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../ui/registry/AssetPath';
import { PageId } from '../../ui/registry/PageId';
import { showRules } from '../../ui/root/showRules';
import { PlaneDispatchPanel } from './flights/PlaneDispatchPanel';
import { PlaneManagePanel } from './hangar/PlaneManagePanel';
import { PlaneShopPanel } from './hangar/PlaneShopPanel';
import { PlaneMgr } from './PlaneMgr';
import { planeAssets } from './showPlane';

const RULES = 171;

/** The airport: flights, the planes of the company, and others to buy. */
export class PlaneMainPage extends TabbedPageBase {
  /**
   * These numbers are the keys of the panels and also the index into `btn_tab.items`, so they have
   * to follow the order of the buttons in the view.
   */
  static readonly TAB_DETAIL = 0;
  static readonly TAB_MANAGER = 1;
  static readonly TAB_SHOP = 2;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'TingJiPingUI';
  protected override _asset = [...planeAssets, `${AssetPath.ui}tingjiping/bg_map.jpg`];
  protected override _isTweenOpen = false;
  private first = PlaneMainPage.TAB_DETAIL;

  /** The tab that the page opens with. */
  setData(tab = PlaneMainPage.TAB_DETAIL): void {
    // Only `onOpen` reads this, so a call on a page that is already open does not switch its tab.
    this.first = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    const { box_pages, view_tour, view_manage, view_shop } = view;
    // Each panel gets its own part of the view, but all three share `box_pages`.
    this.addTabPage(PlaneMainPage.TAB_DETAIL, new PlaneDispatchPanel(view_tour, box_pages));
    this.addTabPage(PlaneMainPage.TAB_MANAGER, new PlaneManagePanel(view_manage, box_pages));
    this.addTabPage(PlaneMainPage.TAB_SHOP, new PlaneShopPanel(view_shop, box_pages));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { planeMgr, uiRoot } = app;
    this.initMoneyView();
    scope.tap(view.box_mater, () =>
      uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_PLANE_PART)),
    );
    scope.tap(view.image_doubt, showRules, [RULES]);
    // Items matter twice in `update`: they give the number of parts, and they decide whether a
    // plane can pay for its next step. That is why a change in the bag also refreshes the dots.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.update);
    scope.listen(planeMgr, EngineEvent.CHANGE, this.update);
    scope.listen(planeMgr, PlaneMgr.PLANE_RED_STATE_CHANGE, this.update);
    // These two fields settle how many flights are left. With none left, a free destination no
    // longer lights the first dot.
    scope.watch(app.player, ['PlaneFlight', 'BuyPlaneFlight'], this.update);
    // A plane lands without a word.
    scope.everySecond(this.update);
    this.useTabs(view.btn_tab, this.first);
  }

  protected override onClose(): void {
    app.uiRoot.top.close(PageId.LOCK_MASK);
  }

  /** A tab with a detail goes back to its list first. */
  protected override onCloseTap(): void {
    // `goBack` is optional. A tab without it yields undefined and the page closes, as it does when
    // `goBack` returns false; only a true result keeps the page open.
    const tab = this.curTab as (TabPanelBase & { goBack?(): boolean }) | undefined;
    if (!tab?.goBack?.()) this.close();
  }

  protected override selectHandel(tab: number): void {
    ButtonTween.BtnTween(this.view.btn_tab.items[tab]);
    this.selectTab(tab);
  }

  /**
   * Both dots are computed from scratch, nothing is remembered. `image_0` stands for the flights,
   * `image_1` for a plane that can be raised.
   */
  private update(): void {
    const { txt_mater, image_0, image_1 } = this.view;
    const parts = app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, itemIds.ITEM_PLANE_PART);
    txt_mater.text = TextHelper.sampleNum(parts);
    image_0.visible = app.planeMgr.mainRedPoint();
    image_1.visible = app.planeMgr.strengRedPoint();
  }
}
