/*
 * Holds the window of the seven-day event and opens one panel for each offer of the current
 * company week. The offers are fixed when the page is created, and an offer's position serves as
 * tab index, page index and place of its button. selectTabOut moves the mark and the banner before
 * it switches the panel. Player changes refresh the red dots, and a timer each second shows the
 * time left and closes the page when the day changes, because day and offers are never recomputed
 * in an open page.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { HOUR } from '../../../core/time';
import type { Button } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { companyWeek, today, weekEnd } from '../../../objects/global/days';
import { itemIds } from '../../../objects/player/itemIds';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { Tab, tabsOf } from './rules';
import { SevendayDrawPanel } from './SevendayDrawPanel';
import { SevendayGiftPanel, SevendayLoginPanel, SevendaySpendPanel } from './SevendayGoalPanels';
import { SevendayTaskPanel } from './SevendayTaskPanel';
import { SevendayWeekCardPanel } from './SevendayWeekCardPanel';

/** Where the first button stands, and the next ones after it. */
const [FIRST, STEP] = [47, 108];
/**
 * The mark starts this far left of its button: tab 0 puts it at 47 - 61 = -14, tab 2 at 47 + 216 -
 * 61 = 202.
 */
const MARK = 61;
const DOT = { y: 5, fromRight: 28 };
/** These fill the place of the banner too. */
const tall: readonly number[] = [Tab.DRAW, Tab.CARD];

/** What the first weeks of a company bring: tasks, presents and offers. */
export class SevendayTargetPage extends TabbedPageBase {
  override readonly viewName = 'activity.QiRiZhuLiUI';
  protected override _asset = ['qirizhuli', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private readonly day = today();
  private readonly offers = tabsOf(companyWeek());
  private dots: number[] = [];

  /** The way to a kind of tab. */
  private buttonOf(type: number): Button {
    const { btn_task, btn_xfzl, btn_czkz, btn_xslb, btn_czzk, btn_login } = this.view;
    // The kinds of tab count from 1, and this list must keep their order; a button out of place
    // would open another kind's panel.
    return [btn_task, btn_xfzl, btn_czkz, btn_xslb, btn_czzk, btn_login][type - 1];
  }

  protected override initTab(): void {
    const { box_tab, view_login, view_task, view_czkz, view_czzk } = this.view;
    // These are functions so that only the panels on offer are built. Spending, packs and login
    // share view_login as their window part.
    const panels = {
      [Tab.TASKS]: () => new SevendayTaskPanel(view_task, box_tab),
      [Tab.SPENDING]: () => new SevendaySpendPanel(view_login, box_tab),
      [Tab.DRAW]: () => new SevendayDrawPanel(view_czkz, box_tab),
      [Tab.PACKS]: () => new SevendayGiftPanel(view_login, box_tab),
      [Tab.CARD]: () => new SevendayWeekCardPanel(view_czzk, box_tab),
      [Tab.LOGIN]: () => new SevendayLoginPanel(view_login, box_tab),
    };
    // All buttons are hidden first; those on offer are then shown again and lined up from the left
    // without gaps.
    for (const type of Object.values(Tab)) this.buttonOf(type).visible = false;
    this.offers.forEach(({ type }, tab) => {
      const button = this.buttonOf(type);
      button.visible = true;
      button.x = FIRST + STEP * tab;
      this.addTabPage(tab, panels[type as keyof typeof panels]());
    });
    // Each lies in the window only while its tab is open.
    for (const part of [view_login, view_task, view_czkz, view_czzk]) part.removeSelf();
  }

  protected override onOpen(): void {
    const { view, scope, offers } = this;
    // Without offers there is no tab 0 to select, so the page must leave before anything below
    // reads one.
    if (offers.length === 0) {
      this.leave();
      return;
    }
    const player = app.player;
    this.initMoneyView();
    // The dots must exist before updatePoints below, which checks them at once.
    this.addDots();
    scope.watch(
      player,
      [
        'NsdZsxfCount',
        'NsdZsxfBit',
        'NsdCzkzBit',
        'NsdXslbBit',
        'NsdCzzkBit',
        'NsdQrrwCount',
        'NsdQrrwBit',
        'NsdQrdlCount',
        'NsdQrdlBit',
      ],
      this.updateDots,
    );
    scope.watch(player, 'QrmbJiFen', this.updatePoints);
    offers.forEach(({ type }, tab) => {
      scope.tap(this.buttonOf(type), this.selectTabOut, [tab]);
    });
    // drawTab may be -1 here, but selectTabOut hides this button in a week without a draw.
    scope.tap(view.btn_go, this.selectTabOut, [this.drawTab]);
    scope.tap(view.box_jf, () =>
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(itemIds.ITEM_QIRIJIFEN)),
    );
    this.updatePoints();
    this.selectTabOut(0);
    scope.everySecond(this.runTimer);
  }

  /** Where the points are spent, -1 if not this week. */
  private get drawTab(): number {
    return this.offers.findIndex(({ type }) => type === Tab.DRAW);
  }

  selectTabOut(tab: number): void {
    if (tab === this.selectIdx) return;
    const { view } = this;
    const { type, banner } = this.offers[tab];
    const hasBanner = !tall.includes(type);
    view.image_sel.x = FIRST + STEP * tab - MARK;
    view.box_banner.visible = hasBanner;
    // The picture is set only for tabs that show a banner; the tall panels cover its place.
    if (hasBanner) view.image_banner.skin = `${AssetPath.ui}qirizhuli/${banner}.jpg`;
    view.btn_go.visible = type === Tab.TASKS && this.drawTab >= 0;
    this.selectTab(tab);
  }

  private updatePoints(): void {
    this.view.label_jf.text = TextHelper.sampleNum(app.player.GetQrmbJiFen());
    this.updateDots();
  }

  /** A new day brings other tasks, and maybe other tabs: the player comes back to them. */
  private runTimer(): void {
    if (today() !== this.day) {
      this.leave();
      return;
    }
    // The last second counts as well, so at weekEnd itself the rest is still 1.
    const rest = weekEnd() - app.now + 1;
    this.view.txt_time.text = `剩余时间：${Sync.getTimeShortStr8(rest)}`;
  }

  private leave(): void {
    // The offers are looked up afresh for today. If some remain, the page closes without a tip,
    // since only the day has changed.
    if (tabsOf(companyWeek()).length === 0) app.showTip('活动已结束');
    this.close();
  }

  private addDots(): void {
    const { activityMgr, redPoint } = app;
    this.dots = this.offers.map((tab) => {
      const button = this.buttonOf(tab.type);
      // Measured from the right edge, so the dot fits buttons of any width: a width of 100 gives x
      // 72.
      const place = { x: button.width - DOT.fromRight, y: DOT.y };
      return redPoint.addCheckInfo(this, button, this, () => activityMgr.checkQiriTab(tab), place, HOUR);
    });
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}
