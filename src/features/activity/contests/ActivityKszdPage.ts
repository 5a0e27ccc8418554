/*
 * Lays out a button for each open contest, up to eight, and shows the chosen one in a single
 * shared panel. checkDay drives the page: when the server day changes it reloads the contests,
 * rebuilds buttons and red dots, requests new rankings and restores the choice. The rankings
 * arrive later through ActivityMgr's event, which refreshes the panel and the dots.
 */
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import type { Button } from '../../../engine';
import { serverDay } from '../../../objects/global/days';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { ActivityMgr } from '../ActivityMgr';
import { isContestDue, openContests } from './contests';
import { KszdContestPanel } from './KszdContestPanel';

/** Where the first button stands, and the next ones after it. */
const [FIRST, STEP] = [75, 143];
/**
 * The selection mark stands this far left of its button: at place 2 the button is at 75 + 143 * 2
 * = 361 and the mark at 291.
 */
const MARK = 70;
const DOT = { y: -15, fromRight: 35 };

/** The contests of the first days of a server. */
export class ActivityKszdPage extends TabbedPageBase {
  static readonly TAB_KSZD = 0;

  override readonly viewName = 'activity.KuiShouZhengDuoUI';
  protected override _asset = ['kuishouzhengduo', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  /**
   * Server days count from 1, so 0 makes the first checkDay do the full setup.
   */
  private day = 0;
  private contests = openContests();
  private panel!: KszdContestPanel;
  private place = 0;
  private readonly dots: number[] = [];

  /** The contest that the page opens with, by its place. */
  setData(place = 0): void {
    // Must be set before the first checkDay, which reads the place against the contest list made
    // with the page.
    this.place = place;
  }

  private get buttons(): Button[] {
    const { item0, item1, item2, item3, item4, item5, item6, item7 } = this.view;
    return [item0, item1, item2, item3, item4, item5, item6, item7];
  }

  protected override initTab(): void {
    this.panel = new KszdContestPanel(this.view.view_ks);
    this.addTabPage(ActivityKszdPage.TAB_KSZD, this.panel);
  }

  protected override onOpen(): void {
    const { scope } = this;
    this.initMoneyView();
    this.buttons.forEach((button, place) => {
      scope.tap(button, this.choose, [place]);
    });
    scope.listen(app.activityMgr, ActivityMgr.ACTIVITY_KSZD_CHECK, this.onRanks);
    scope.watch(app.player, ['ChiefListReward0', 'ChiefListReward1'], this.updateDots);
    scope.everySecond(this.checkDay);
  }

  /** Each day may bring and end contests. */
  private checkDay(): void {
    if (serverDay() === this.day) return;
    this.day = serverDay();
    // The contest itself is remembered, not its place, because the new list may put it elsewhere.
    const chosen = this.contests[this.place];
    this.contests = openContests();
    if (this.contests.length === 0) {
      app.showTip('活动未开启~');
      this.close();
      return;
    }
    this.showButtons();
    app.activityMgr.updateKszd();
    // A contest that has ended gives -1, which choose turns into place 0. Finding it again relies
    // on openContests handing out the same row objects.
    this.choose(this.contests.indexOf(chosen));
  }

  private showButtons(): void {
    const { contests } = this;
    const { redPoint } = app;
    // Old dots check the contest their button had before, so they go before the buttons are
    // assigned anew.
    for (const dot of this.dots.splice(0)) redPoint.removeCheckInfo(dot);
    this.buttons.forEach((button, place) => {
      const contest = contests[place];
      button.visible = !!contest;
      if (!contest) return;
      button.x = FIRST + STEP * place;
      button.skin = `${AssetPath.ui}kuishouzhengduo/${contest.btn_icon}.png`;
      const offset = { x: button.width - DOT.fromRight, y: DOT.y };
      this.dots.push(redPoint.addCheckInfo(this, button, this, () => isContestDue(contest.id), offset, HOUR));
    });
  }

  private choose(place: number): void {
    this.place = this.contests[place] ? place : 0;
    this.view.img_select.x = FIRST + STEP * this.place - MARK;
    // The contest is set before the tab is selected: a closed panel just stores it and draws it on
    // opening, an open one redraws at once.
    this.panel.setContest(this.contests[this.place]);
    this.selectTab(ActivityKszdPage.TAB_KSZD);
  }

  private onRanks(): void {
    // A closed panel can skip this, since its onOpen calls update anyway.
    if (this.panel.isTabOpen) this.panel.update();
    this.updateDots();
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}
