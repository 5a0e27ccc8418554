/*
 * Holds the two tabs, the player's tutors and the gallery, and leaves their content to a panel
 * each. The page itself keeps what both share: the red dots on the tabs, the heights on tall
 * screens, and the server's answers about raising tutors, which open a result page or show a tip.
 */
import { app } from '../../../core/app';
import { DESIGN_HEIGHT } from '../../../core/design';
import { HOUR } from '../../../core/time';
import { EngineEvent } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { TutorGalleryPanel } from './TutorGalleryPanel';
import { TutorListPanel } from './TutorListPanel';

const TOP = 100;
const HEIGHTS = { tutors: 856, gallery: 970 };
const BAR = 1030;

/** The player's tutors, and the gallery of all tutors. */
export class TutorListPage extends TabbedPageBase {
  static readonly TAB_TUTOR = 0;
  static readonly TAB_TUJIAN = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'DaoShi_LB2UI';
  protected override _asset = ['daoshi', 'tujian_yr'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;
  private tab = TutorListPage.TAB_TUTOR;
  private dots: number[] = [];

  /**
   * Has to be called before the page opens, because the tab is read once in onOpen.
   */
  setData(tab = TutorListPage.TAB_TUTOR): void {
    this.tab = tab;
  }

  protected override initTab(): void {
    this.addTabPage(TutorListPage.TAB_TUTOR, new TutorListPanel(this.view));
    this.addTabPage(TutorListPage.TAB_TUJIAN, new TutorGalleryPanel(this.view));
  }

  protected override onOpen(): void {
    const { scope, view } = this;
    this.initMoneyView();
    // The order of the checks is that of the tabs: hasWork belongs to item0, hasNews to item1.
    // updateDots needs the ids that come back.
    this.dots = [hasWork, hasNews].map((check, i) => {
      const tab = view.btn_tab[`item${i}`];
      return app.redPoint.addCheckInfo(this, tab, this, check, { x: tab.width - 35, y: -15 }, HOUR);
    });
    for (const manager of [app.itemMgr, app.tutorMgr])
      scope.listen(manager, EngineEvent.CHANGE, this.updateDots);
    scope.result('OPRATE_TUTOR_QUICK_UPGRADE', this.showPlan);
    scope.result('OPRATE_TUTOR_STAR', this.celebrate);
    // A panel hides its part when it closes, and the page may open with the other one.
    view.view_tutor.visible = false;
    this.useTabs(view.btn_tab, this.tab);
    this.updateDots();
  }

  override layout(): void {
    super.layout();
    const { view } = this;
    if (!view) return;
    // With offsets of 40 above and 20 below, room is 60: the parts start at 60, the tutor list is
    // 916 high and the bar stands at 1090. A part thus ends 20 below the design height.
    const room = app.top_offsetY + app.bottom_offsetY;
    for (const part of [view.view_tutor, view.view_tuJian]) {
      part.y = TOP - app.top_offsetY;
      part.height = DESIGN_HEIGHT - TOP + room;
    }
    view.view_tutor.list_tutor.height = HEIGHTS.tutors + room;
    view.view_tuJian.list_tujian.height = HEIGHTS.gallery + room;
    view.view_tutor.box_bottom.y = BAR + room;
  }

  protected override selectHandel(tab: number): void {
    ButtonTween.BtnTween(this.view.btn_tab[`item${tab}`]);
    this.selectTab(tab);
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private showPlan({ object: { tutor_list, cost } }: OperationResult): void {
    // An answer without a proper list gets the same tip as an empty one.
    if (!Array.isArray(tutor_list) || tutor_list.length === 0) {
      app.showTip('没有可提升的导师哦~');
      return;
    }
    app.open(PageId.TUTOR_ONE_KEY_PAGE, { tutor_list, cost });
  }

  private celebrate({ object: { id, lv, attrs, add_attrs } }: OperationResult): void {
    // No result is shown for a tutor whom the manager does not find.
    if (app.tutorMgr.getTutorById(id))
      app.open(PageId.TUTOR_STARUP_RESULT_PAGE, { id, lv, attrs, add_attrs });
  }
}

const hasWork = (): boolean => app.tutorMgr.checkTutorRed();
const hasNews = (): boolean => app.tujianMgr.checkTutorRed();
