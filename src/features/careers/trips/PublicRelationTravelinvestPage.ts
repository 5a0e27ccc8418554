/*
 * Holds two tabs on one view, the trips and the artists' titles, and shows the count of the item
 * that matters on the current one. initTab builds both panels, and onOpen starts with the tab that
 * setData named. Choosing a tab goes through selectHandel, which can refuse the titles while they
 * are locked. Changes to items or artists redraw the count and have the red dot on the first tab's
 * button checked at once.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import { EngineEvent, type Node } from '../../../engine';
import { getItemIcon } from '../../../ui/display/pictures';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isGuided } from '../../../ui/root/gates';
import { showRules } from '../../../ui/root/showRules';
import { StarTitlePanel } from '../titles/StarTitlePanel';
import { CERTIFICATE } from '../titles/titles';
import { TravelPanel } from './TravelPanel';
import { LETTER } from './trips';

const RULES = 163;

/** The artists in public: the trips that they are asked for, and the titles that they win. */
export class PublicRelationTravelinvestPage extends TabbedPageBase {
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TWO = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'YiRenDongTaiUI';
  protected override _asset = ['yirendongtai', 'chengjiu'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private tab = PublicRelationTravelinvestPage.TYPE_ONE;
  private titles!: StarTitlePanel;
  /**
   * What addCheckInfo returned for the red dot; refresh needs it to have that dot checked. It is
   * -1 until onOpen has registered the dot.
   */
  private dot = -1;

  /** The tab to begin with. */
  setData(tab: number): void {
    this.tab = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    // Both parts start hidden. TravelPanel shows view_guest when it opens and hides it when it
    // closes, so the two tabs do not overlap.
    view.view_guest.visible = view.view_nick.visible = false;
    this.titles = new StarTitlePanel(view);
    this.addTabPage(PublicRelationTravelinvestPage.TYPE_ONE, new TravelPanel(view));
    this.addTabPage(PublicRelationTravelinvestPage.TYPE_TWO, this.titles);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { item1 } = view.btn_tab;
    this.initMoneyView();
    this.useTabs(view.btn_tab, this.tab);
    this.dot = app.redPoint.addCheckInfo(
      this,
      item1,
      app.pubrelMgr,
      app.pubrelMgr.checkStarTitleRedHud,
      { x: item1.width - 34, y: -15 },
      HOUR,
    );
    for (const source of [app.itemMgr, app.starMgr]) scope.listen(source, EngineEvent.CHANGE, this.refresh);
    scope.tap(view.box_item, this.showSources);
    scope.tap(view.image_doubt, showRules, [RULES]);
  }

  /** The guide lines artists up and sends them off. Whoever has left the game behind that finds them on their way. */
  override getGuideTarget(path: string): Node | undefined {
    // Paths ending in btn_sz or btn_cost_go are turned to btn_get while that button is visible,
    // and other paths pass unchanged. The view may not exist yet when the guide asks, hence the
    // optional access.
    const isUnderWay = /btn_(sz|cost_go)$/.test(path) && this.view?.view_guest.btn_get.visible;
    return super.getGuideTarget(isUnderWay ? 'view_guest,btn_get' : path);
  }

  /** The detail of an artist leads back to the list. */
  protected override onCloseTap(): void {
    // While the guide for the titles is running, the close button shuts the whole page even from a
    // detail.
    const isDetail = this.curTab === this.titles && this.titles.isDetail;
    if (isDetail && !isGuided(GuideId.QUEST_GONGGUAN_YRCJ)) this.titles.onGoBack();
    else this.close();
  }

  protected override selectHandel(index: number): void {
    if (index === PublicRelationTravelinvestPage.TYPE_TWO) {
      if (!app.guideMgr.getSysopen(SystemId.SYS_GONGGUAN_CJ)) {
        // The button is already marked when the tab is refused, so the mark is put back on the
        // current tab. A negative selectIdx, with no tab chosen, becomes 0.
        this.view.btn_tab.selectedIndex = Math.max(this.selectIdx, 0);
        return;
      }
    }
    this.selectTab(index);
    // Comes after the switch, because the item depends on selectIdx.
    this.showItem();
  }

  private refresh(): void {
    this.showItem();
    app.redPoint.checkTargetNow(this.dot);
  }

  /** What counts on this tab. */
  private get item(): number {
    // Before a tab is chosen this falls back to the letters.
    return this.selectIdx === PublicRelationTravelinvestPage.TYPE_TWO ? CERTIFICATE : LETTER;
  }

  private showItem(): void {
    const { img_item, txt_item } = this.view;
    img_item.skin = `${AssetPath.icon}${getItemIcon(this.item)}.png`;
    txt_item.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(this.item));
  }

  private showSources(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(this.item));
  }
}
