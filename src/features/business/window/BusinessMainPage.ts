/*
 * Hosts the two tabs of the department on one shared view and keeps the red dot on the second tab
 * up to date. The tab to start with is set before opening and read in onOpen; an open window is
 * switched through its tab bar instead. Choosing a tab changes the title and the parts outside the
 * panels, then hands over to the base class.
 */
import { app } from '../../../core/app';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { QuestType } from '../../../ui/registry/QuestType';
import { showRules } from '../../../ui/root/showRules';
import { BusinessMgr } from '../BusinessMgr';
import { BrandEndorsePanel } from './BrandEndorsePanel';
import { EndorseManagePanel } from './EndorseManagePanel';

const { ui, atlas_ui } = AssetPath;
/**
 * Ordered like the tabs, since selectHandel picks the title by tab index.
 */
const titles = ['bt_ppdy', 'bt_dygl'].map((name) => `${ui}shangwubu/${name}.png`);
const RULES = 122;
const LIST_HEIGHT = 900;
const FOOT = 912;

/** The business department: a brand to prepare, and those on the market. */
export class BusinessMainPage extends TabbedPageBase {
  static readonly TAB_PPDY = 0;
  static readonly TAB_DYGL = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'ShangWuBuUI';
  protected override _asset = ['shangwubu', 'bumen_tips'].map((name) => `${atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  private tab = BusinessMainPage.TAB_PPDY;
  /**
   * The handle of the red dot, which updateDot needs. It is -1 until onOpen has registered the
   * dot.
   */
  private dot = -1;

  setData(tab: number): void {
    // Too high a number ends up on the last tab: 5 becomes 1. There is no lower bound, so callers
    // must not pass a negative one.
    this.tab = Math.min(tab, BusinessMainPage.MAX_TAB - 1);
  }

  /** Shows another tab of the open window. */
  setData1(tab: number): void {
    this.view.btn_tab.selectedIndex = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    // Each panel shows its own part.
    view.box_ppdy.visible = view.box_dygl.visible = view.box_dygl_title.visible = false;
    this.addTabPage(BusinessMainPage.TAB_PPDY, new BrandEndorsePanel(view));
    this.addTabPage(BusinessMainPage.TAB_DYGL, new EndorseManagePanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { businessMgr, redPoint } = app;
    const { item1 } = view.btn_tab;
    this.initMoneyView();
    this.addWeakGuide(QuestType.ENDORSEMENTS);
    this.useTabs(view.btn_tab, this.tab);
    // Placed from the right edge of the tab: with a width of 200 the dot sits at x 168, a little
    // above the top.
    this.dot = redPoint.addCheckInfo(this, item1, this, hasReward, { x: item1.width - 32, y: -15 });
    scope.listen(businessMgr.handel, BusinessMgr.BUSINESS_CHANGED, this.updateDot);
    scope.watch(app.player, 'SwbRewardFlag', this.updateDot);
    scope.tap(view.image_doubt, showRules, [RULES]);
    if (!businessMgr.isClick) businessMgr.isClick = true;
  }

  override layout(): void {
    super.layout();
    // A layout may be asked for while there is no view yet.
    if (!this.view) return;
    const { list, box_count, box_work } = this.view;
    const room = app.top_offsetY + app.bottom_offsetY;
    // The list takes up all the extra room and the count below it moves down by as much, which
    // keeps their distance. With 60 of room the list is 960 high, the count is at 972 and box_work
    // at 104.
    list.height = LIST_HEIGHT + room;
    box_count.y = FOOT + room;
    box_work.y = 84 + room / 3;
  }

  protected override selectHandel(index: number): void {
    const { view } = this;
    const isFirst = index === BusinessMainPage.TAB_PPDY;
    view.image_title.skin = titles[index];
    view.box_act_ability.visible = view.image_doubt.visible = isFirst;
    this.selectTab(index);
  }

  private updateDot(): void {
    app.redPoint.checkTargetNow(this.dot);
  }
}

const hasReward = (): boolean => app.businessMgr.checkBusinessRed() || app.businessMgr.checkBusinessNumRed();
