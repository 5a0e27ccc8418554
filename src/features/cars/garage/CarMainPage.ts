/*
 * Holds the garage, workshop and dealer panels under one row of tabs, with the coins and two red
 * dots that they share. On opening it binds the updates, draws the numbers once and then picks the
 * first tab. Each change of tab goes through selectHandel, which turns the player back from a
 * system that is not open yet. setData acts on the next opening, while setData2 needs the page's
 * view.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { CarMakePanel } from './CarMakePanel';
import { CarShopPanel } from './CarShopPanel';
import { GaragePanel } from './GaragePanel';

/** By tab: its title, and the system that opens it. */
const tabs = [
  { title: 'bt_ck' },
  {
    title: 'bt_zzcj',
    system: SystemId.SYS_CAR_HC,
  },
  { title: 'bt_4ssc', system: SystemId.SYS_CAR_SHOP },
];

/** The garage, the workshop and the dealer. */
export class CarMainPage extends TabbedPageBase {
  /**
   * These numbers are also the places in the tabs table above, so both have to keep the same
   * order.
   */
  static readonly TAB_GARAGE = 0;
  static readonly TAB_MAKE = 1;
  static readonly TAB_SHOP = 2;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'QiangCheWeiUI';
  protected override _asset = [
    ...['qiangchewei', 'qiangchewei_ty'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`),
    `${AssetPath.ui}qiangchewei/bg_garage.jpg`,
  ];
  protected override _isTweenOpen = false;
  private first = CarMainPage.TAB_GARAGE;

  /** The tab that the page opens with. */
  setData(tab = CarMainPage.TAB_GARAGE): void {
    this.first = tab;
  }
  /** Shows a tab of the open page. */
  setData2(tab: number): void {
    this.view.btn_tab.selectedIndex = tab;
  }
  selectTabOut(tab: number): void {
    this.setData2(tab);
  }

  protected override initTab(): void {
    const { view } = this;
    const { box_tab, view_garage, view_make, view_shop } = view;
    this.addTabPage(CarMainPage.TAB_GARAGE, new GaragePanel(view_garage, box_tab));
    this.addTabPage(CarMainPage.TAB_MAKE, new CarMakePanel(view_make, box_tab));
    this.addTabPage(CarMainPage.TAB_SHOP, new CarShopPanel(view_shop, box_tab));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { topUnder } = app.uiRoot;
    this.addWeakGuide(QuestType.CARS);
    this.initMoneyView();
    scope.tap(view.box_coin, () =>
      topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_GAIZHUANGBI)),
    );
    // The coins are counted as an item, and the dots depend on cars as well as on parts, so both
    // managers are followed.
    for (const source of [app.carMgr, app.itemMgr]) scope.listen(source, EngineEvent.CHANGE, this.update);
    scope.watch(app.player, ['GaiZhuangBi', 'Diamond'], this.update);
    this.update();
    const { system } = tabs[this.first];
    // A caller may ask for a tab whose system is still shut: the page then opens with the garage,
    // which needs no system.
    const isShut = system !== undefined && !app.guideMgr.getSysopen(system);
    this.useTabs(view.btn_tab, isShut ? CarMainPage.TAB_GARAGE : this.first);
  }

  protected override selectHandel(tab: number): void {
    // The garage's entry has no system, so the check below lets it through.
    const { system, title } = { system: undefined, ...tabs[tab] };
    if (system !== undefined && !app.guideMgr.getSysopen(system)) {
      // Puts the mark back on the tab that is still shown. The index may be below 0 while no tab
      // has been shown, hence the 0.
      this.view.btn_tab.selectedIndex = Math.max(this.selectIdx, 0);
      return;
    }
    this.view.image_title.skin = `${AssetPath.ui}qiangchewei/${title}.png`;
    this.selectTab(tab);
  }

  private update(): void {
    const { label_coin, image_red0, image_red1 } = this.view;
    label_coin.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(itemIds.ITEM_GAIZHUANGBI));
    image_red0.visible = app.carMgr.checkUpRed();
    image_red1.visible = app.carMgr.checkMakeRed();
  }
}
