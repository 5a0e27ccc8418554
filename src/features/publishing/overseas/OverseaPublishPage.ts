/*
 * Builds the window with its three tabs on one shared view and passes the publishing panel two
 * callbacks: one leads to the queue tab, the other refreshes the guide. On opening, the first tab
 * is selected, the results of the last period may pop up, and the red dots are drawn once and
 * again after each change of the bag or of the publications.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { QuestType } from '../../../ui/registry/QuestType';
import { showRules } from '../../../ui/root/showRules';
import { FaxingMgr } from '../FaxingMgr';
import { OverseaPublishPanel } from './publish/OverseaPublishPanel';
import { OverseaQueuePanel } from './queue/OverseaQueuePanel';
import { OverseaRankPanel } from './rank/OverseaRankPanel';

const RULES = 143;
const MARKETS = [0, 1, 2, 3];

/** Sells records abroad. */
export class OverseaPublishPage extends TabbedPageBase {
  /** A record and its market, what is sold now, and the rankings of the markets. */
  static readonly TAB_FX = 0;
  static readonly TAB_GL = 1;
  static readonly TAB_PH = 2;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'FaXingHaiWaiUI';
  protected override _asset = [`${AssetPath.atlas_ui}faxinghaiwai.atlas`];
  protected override _isTweenOpen = false;
  private publishing!: OverseaPublishPanel;

  protected override initTab(): void {
    const { view } = this;
    // All three views start hidden; the publishing panel makes its own visible when it opens.
    for (const tab of [view.view_tab1, view.view_tab2, view.view_tab3]) tab.visible = false;
    this.publishing = new OverseaPublishPanel(
      view,
      () => this.setTab(OverseaPublishPage.TAB_GL),
      () => this.updateTask(),
    );
    this.addTabPage(OverseaPublishPage.TAB_FX, this.publishing);
    this.addTabPage(OverseaPublishPage.TAB_GL, new OverseaQueuePanel(view));
    this.addTabPage(OverseaPublishPage.TAB_PH, new OverseaRankPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { handel } = app.faxingMgr;
    this.initMoneyView();
    // The target is a function because `wanted` changes with each step of the release.
    this.addWeakGuide(QuestType.OVERSEAS, false, () => this.publishing.wanted);
    this.useTabs(view.btn_tab, OverseaPublishPage.TAB_FX);
    this.showResults();
    this.showDots();
    scope.listen(handel, FaxingMgr.OVERSEA_BAG_CHANGED, this.showDots);
    scope.listen(handel, FaxingMgr.OVERSEA_PUBLISH_CHANGED, this.showDots);
    scope.tap(view.image_doubt, showRules, [RULES]);
  }

  /** Shows the record in a place of the bag. Places count from 1. */
  setBagIndex(place: number): void {
    // The tab comes first: the setter below redraws at once just when its tab is open.
    this.setTab(OverseaPublishPage.TAB_FX);
    this.publishing.curIndex = place - 1;
  }

  setTab(tab: number): void {
    this.selectTab(tab);
  }

  private showDots(): void {
    const { image_red1, image_red2 } = this.view;
    image_red1.visible = app.faxingMgr.canOverseaPublish();
    image_red2.visible = app.faxingMgr.canOverseaAward();
  }

  /** In a new week the player reads once how well he has sold in the last one. */
  private showResults(): void {
    const { faxingMgr, localStorageMgr, sync, clientDataRemoteMgr } = app;
    const week = faxingMgr.getOverseaWeekStr(sync.serverTimeBys);
    if (localStorageMgr.getItem(LocalStorageMgr.OVERSEA_STR) === week) return;
    // Stored before the bit is checked, so the period counts as read even when nothing is opened.
    localStorageMgr.setItem(LocalStorageMgr.OVERSEA_STR, week);
    if (!clientDataRemoteMgr.getCommonBit(ClientData.GUID_FIRST_HW)) return;
    // One rank for each market, in the order of `MARKETS`, which counts from 0 while market ids
    // count from 1.
    const ranks = MARKETS.map((market) => app.player.GetHwFaXingOldRank(market));
    app.open(PageId.OVERSEA_RANK_TIPS, ranks);
  }
}
