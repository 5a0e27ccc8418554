/*
 * Holds the staff list and the headhunting panel as two tabs of one window, with a red dot on each
 * tab. setData chooses the tab before opening, onOpen applies it and registers the dots, and
 * selectHandel decides whether a chosen tab may be shown. Later changes to staff, items, client
 * flags or the watched player fields make the dots check again.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { HOUR } from '../../../core/time';
import { EngineEvent } from '../../../engine';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { QuestType } from '../../../ui/registry/QuestType';
import { SystemId } from '../../../ui/registry/SystemId';
import { HeadhuntPanel } from '../headhunting/HeadhuntPanel';
import { StaffListPanel } from './StaffListPanel';

/**
 * The order is that of the tab numbers, since selectHandel picks the title by index.
 */
const titles = ['bt_yg2', 'bt_lt'].map((name) => `${AssetPath.ui}yuangong/${name}.png`);
const LIST_HEIGHT = 1000;

/** The staff of the company, and the search for more. */
export class StaffMainPage extends TabbedPageBase {
  static readonly TAB_STAFF = 0;
  static readonly TAB_SHOP = 1;
  /**
   * The number of tabs, not a tab itself; it has to grow with each panel added in initTab.
   */
  static readonly MAX_TAB = 2;

  override readonly viewName = 'YuanGongUI';
  protected override _asset = [`${AssetPath.atlas_ui}yuangong.atlas`];
  protected override _isTweenOpen = false;
  private tab = StaffMainPage.TAB_STAFF;
  private dots: number[] = [];

  /**
   * Just stores the tab, which takes effect when onOpen runs. Numbers that are too high end at the
   * last tab, so 5 becomes 1.
   */
  setData(tab: number): void {
    this.tab = Math.min(tab, StaffMainPage.MAX_TAB - 1);
  }

  /** Shows another tab of the open window. */
  setData1(tab: number): void {
    this.view.btn_tab.selectedIndex = tab;
  }

  protected override initTab(): void {
    // Each panel shows its own part.
    this.view.box_staff.visible = this.view.view_employ.visible = false;
    // Both panels work on the page's own view, so each has to keep to its own boxes.
    this.addTabPage(StaffMainPage.TAB_STAFF, new StaffListPanel(this.view));
    this.addTabPage(StaffMainPage.TAB_SHOP, new HeadhuntPanel(this.view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { staffMgr, itemMgr, clientDataRemoteMgr, redPoint } = app;
    this.initMoneyView();
    this.addWeakGuide(QuestType.HUNTING);
    this.useTabs(view.btn_tab, this.tab);
    // The position of a check in this array is the index of its tab. The dot sits near the upper
    // right corner: on a tab 200 wide, x is 166 and y is 15 above the top.
    this.dots = [hasGrowth, hasSearch].map((check, i) => {
      const tab = view.btn_tab[`item${i}`];
      return redPoint.addCheckInfo(this, tab, this, check, { x: tab.width - 34, y: -15 }, HOUR);
    });
    scope.listen(staffMgr, EngineEvent.CHANGE, this.updataRedPoint);
    scope.listen(itemMgr, EngineEvent.CHANGE, this.updataRedPoint);
    scope.listen(clientDataRemoteMgr, ClientData.EVENT_UPDATE_FLAG, this.updataRedPoint);
    scope.watch(
      app.player,
      [
        'SignaturePen',
        'StaffRecruitId',
        'StaffRecruitJinDu',
        'StaffTaskCount',
        'StaffTaskJinDuAward',
        'StaffRecruitTaskVal',
        'BuyStaffTaskCount',
      ],
      this.updataRedPoint,
    );
  }

  override layout(): void {
    super.layout();
    // The layout can be asked for while there is no view yet.
    if (!this.view) return;
    // With offsets of 40 and 20 the room is 60: the list becomes 1060 high and the headhunting
    // part moves down by 20.
    const room = app.top_offsetY + app.bottom_offsetY;
    this.view.box_list.height = this.view.list_staff.height = LIST_HEIGHT + room;
    this.view.view_employ.y = room / 3;
  }

  protected override selectHandel(index: number): void {
    const { guideMgr } = app;
    const { TAB_STAFF, TAB_SHOP } = StaffMainPage;
    if (index === TAB_SHOP) {
      if (!guideMgr.getSysopen(SystemId.SYS_YGZM2)) {
        // While the system is still closed, the current tab is selected again instead of
        // headhunting, and Math.max turns an index below 0 into the staff tab. Returning here
        // keeps the title from changing.
        this.selectTab(Math.max(this.selectIdx, TAB_STAFF), true);
        return;
      }
    }
    this.view.image_title.skin = titles[index];
    this.selectTab(index);
  }

  private updataRedPoint(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}

/**
 * Growth counts as soon as one of the three checks reports something, and the later ones are then
 * not asked.
 */
const hasGrowth = (): boolean =>
  app.staffMgr.checkUpLevelRed() || app.staffMgr.checkUpStarRed() || !!app.tujianMgr.checkStaffRed();
const hasSearch = (): boolean => app.staffMgr.checkShopRed();
