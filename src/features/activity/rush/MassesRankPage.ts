/*
 * Builds the tabbed window of the ranking rush from the server day: today's ranking and the shop
 * while the shop is open, then the ranking that ended yesterday. buildTabs turns that calendar
 * into entries, and the position of an entry is both its index in the button list and its page
 * index, so the two must be filled in the same order. A tap goes through choose to selectTabOut,
 * while a check every second rebuilds the tabs when the server day changes. Changes of the watched
 * player fields only redraw the buttons.
 */
import { app } from '../../../core/app';
import { Handler } from '../../../engine';
import { serverDay } from '../../../objects/global/days';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { MassRankShopPanel } from './MassRankShopPanel';
import { MassRankTabButton, type RushTab } from './MassRankTabButton';
import { MassRankTabPanel } from './MassRankTabPanel';
import { endedRanking, isShopOpen, todaysRanking } from './rush';

/** The rankings of a server's first days, each for a day, and a shop. */
export class MassesRankPage extends TabbedPageBase {
  static readonly TAB_RANK = 0;
  static readonly TAB_GM = 1;
  static readonly TAB_LAST = 2;

  override readonly viewName = 'QuanMinChongBangUI';
  protected override _asset = [`${AssetPath.atlas_ui}paihangbang.atlas`];
  protected override _isTweenOpen = false;
  private entries: readonly RushTab[] = [];
  private selected = 0;
  private day = 0;

  protected override init(): void {
    const { box_rank, box_buy, box_recharge } = this.view;
    // Each lies in the window only while its tab is open.
    for (const box of [box_rank, box_buy, box_recharge]) box.removeSelf();
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    view.list_btn.itemRender = MassRankTabButton;
    view.list_btn.selectHandler = Handler.create(this, this.choose, undefined, false);
    this.initMoneyView();
    scope.watch(
      app.player,
      ['RechargeDetails', 'ChongBangRecharge', 'ChongBangRank', 'TodayRecharge'],
      this.showTabs,
    );
    this.buildTabs();
    this.scope.everySecond(this.checkDay);
  }

  getSelPos(): number {
    return this.selected;
  }

  selectTabOut(tab: number): void {
    if (!this.entries[tab]) return;
    this.selected = tab;
    this.showTabs();
    this.selectTab(tab, true);
  }

  private choose(tab: number): void {
    if (tab >= 0 && tab !== this.selected) this.selectTabOut(tab);
  }

  private checkDay(): void {
    if (serverDay() !== this.day) this.buildTabs();
  }

  /** Today's ranking and the shop, and the ranking of yesterday. */
  private buildTabs(): void {
    const { view } = this;
    // splice empties the page list while the old panels are destroyed, so the panels added below
    // start again from index 0.
    for (const panel of this._tabPages.splice(0)) panel?.destory();
    this.day = serverDay();
    const [current, ended] = [todaysRanking(), endedRanking()];
    const isOpen = isShopOpen();
    this.entries = [
      ...(isOpen && current ? [{ type: current, last: false }] : []),
      ...(isOpen ? [{ type: MassRankTabButton.SHOP, last: false }] : []),
      ...(ended ? [{ type: ended, last: true }] : []),
    ].map((tab, index) => ({ ...tab, index, page: this }));
    this.entries.forEach(({ type, last }, index) => {
      const isShop = type === MassRankTabButton.SHOP;
      this.addTabPage(index, isShop ? new MassRankShopPanel(view) : new MassRankTabPanel(this, type, !last));
    });
    // The chosen position survives a rebuild if it still exists. From day 7 to day 8 three tabs
    // can shrink to the ended ranking alone, and position 2 then falls back to 0.
    if (this.entries.length > 0) this.selectTabOut(this.entries[this.selected] ? this.selected : 0);
    else {
      app.showTip('活动已结束');
      this.close();
    }
  }

  private showTabs(): void {
    this.view.list_btn.array = [...this.entries];
  }

  /** The shop, wherever its tab stands. */
  openShop(): void {
    // Once the shop has closed, findIndex gives -1, and selectTabOut returns without a change
    // because no entry stands there.
    this.selectTabOut(this.entries.findIndex(({ type }) => type === MassRankTabButton.SHOP));
  }
}
