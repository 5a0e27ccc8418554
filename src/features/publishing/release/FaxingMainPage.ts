import { app } from '../../../core/app';
import { MathUtil } from '../../../core/math/MathUtil';
import { clock, timer } from '../../../engine';
import { type OperationResult, readPairs } from '../../../net/protocol/OperationResult';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { BuildingId } from '../../../ui/registry/BuildingId';
import { PageId } from '../../../ui/registry/PageId';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';
import { adviser } from '../events/adviser';
import { FaxingMgr } from '../FaxingMgr';
import { FaxingListPanel } from './FaxingListPanel';
import { FaxingStartPanel } from './FaxingStartPanel';

const CHECK = 500;
const COLLECT = 3;
/** So long the page waits for what it has collected, before it lets the player do it. */
const ANSWER = 3000;
/** So many trips of artists invite to look at them. */
const TRIPS = 3;
const INVITE = 400;
const IDEAS = 1000;

/** Releases records, and shows those that run. What they have earned is collected here by itself. */
export class FaxingMainPage extends TabbedPageBase {
  /** The release of a record, and the list of releases. */
  static readonly TYPE_ONE = 0;
  static readonly TYPE_TWO = 1;
  static readonly MAX_TYPE = 2;

  override readonly viewName = 'FaXingBu1UI';
  protected override _asset = ['faxingbu', 'bumen_tips'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;

  /** The player has closed the rewards without getting them; only a change of the releases shows them again. */
  private isRefused = false;
  /** Until when the answer to the page's own request is waited for. */
  private waitsUntil = 0;
  private hasTrips = false;

  protected override initTab(): void {
    const { view } = this;
    view.view_xf.visible = false;
    view.view_list.visible = false;
    this.addTabPage(FaxingMainPage.TYPE_ONE, new FaxingStartPanel(view));
    this.addTabPage(FaxingMainPage.TYPE_TWO, new FaxingListPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const { TYPE_ONE, TYPE_TWO } = FaxingMainPage;
    this.initMoneyView();
    this.useTabs(view.btn_tab, app.faxingMgr.record_kuList.length > 0 ? TYPE_ONE : TYPE_TWO);
    scope.result('OPRATE_FAXING_REWARD', this.onReward);
    scope.result('OPRATE_FAXING_REWARD1', this.onReward);
    scope.result('OPRATE_FAXING_START', this.onStart);
    scope.result('OPRATE_FAXING_EVENT', this.onEvent);
    scope.listen(app.faxingMgr.handel, FaxingMgr.FAXING_CHANGED, this.onReleases);
    timer.loop(CHECK, this, this.check);
  }

  /** Selects a tab as if the player had. */
  selectTabOut(tab: number): void {
    this.selectTab(tab);
  }

  // What releases have earned.

  private onReleases(): void {
    this.isRefused = false;
  }

  private check(): void {
    const { faxingMgr, sync } = app;
    if (isCollecting() || clock.now < this.waitsUntil) return;
    if (faxingMgr.isHaveCanGet) {
      if (!this.isRefused) this.collect();
      return;
    }
    const running = faxingMgr.recordList.find(({ time }) => time !== 0);
    if (running && running.time <= sync.serverTimeBys) {
      this.waitsUntil = clock.now + ANSWER;
      app.network.call_faxing_end(running.index, COLLECT);
    }
    if (!running && this.hasTrips) timer.once(INVITE, this, this.invite);
  }

  private collect(): void {
    const { topUnder, general } = app.uiRoot;
    this.isRefused = true;
    topUnder.open(
      PageId.COMMON_ITEM_PAGE,
      (page) => page.setData(BuildingId.BUILD_FAXING),
      () => {
        if (app.pubrelMgr.isOverTravelInvest(TRIPS) && isOpen(SystemId.SYS_GONGGUAN_DT))
          general.open(PageId.PUBLIC_RELATION_INVEST);
      },
    );
  }

  private onReward({ object }: OperationResult): void {
    this.waitsUntil = 0;
    if (isCollecting()) return;
    const reward = readPairs(object.reward);
    if (reward.length > 0)
      app.uiRoot.topUnder.open(PageId.COMMON_ITEM_PAGE, (page) => page.setData(0, reward, 1));
    if (object.is_trip >= TRIPS) this.hasTrips = true;
  }

  private invite(): void {
    if (isCollecting()) return;
    this.hasTrips = false;
    if (isOpen(SystemId.SYS_GONGGUAN_DT)) app.uiRoot.general.open(PageId.PUBLIC_RELATION_INVEST);
  }

  // The staff has ideas for a release.

  private onStart({ object: { index, events }, sentence }: OperationResult): void {
    app.showTip(sentence);
    if (!Array.isArray(events) || events.length === 0) return;
    const district = TemplateStore.getOpen_configTempById(1)?.open_ksfx;
    if (district && app.player.GetJieQu() >= district) {
      app.network.call_faxing_event(index, MathUtil.randomRange(1, events.length));
      return;
    }
    const { general } = app.uiRoot;
    general.open(PageId.MARKET_GC);
    timer.once(IDEAS, this, () => app.open(PageId.MARKET_SUGGEST, { index, events }));
  }

  private onEvent(result: OperationResult): void {
    const { text, object } = result;
    const { general } = app.uiRoot;
    if (!text || general.isOpened(PageId.MARKET_SUGGEST)) return;
    const reward = readPairs(object.reward);
    general.open(PageId.MARKET_RESULT, (page) => {
      const { name } = adviser(true);
      if (object.flag === undefined || object.flag)
        page.SuccessData(reward, name, result.sentenceAbout(name));
      else page.FailData(reward);
    });
  }
}

const isCollecting = () => app.uiRoot.topUnder.isOpened(PageId.COMMON_ITEM_PAGE);
