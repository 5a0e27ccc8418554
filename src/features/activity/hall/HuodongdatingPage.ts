/*
 * Gathers several daily activities behind one row of buttons, shows the ways to those that are
 * open and switches between their panels. Tab codes, buttons, visibility flags and red-dot checks
 * are matched by index, so a new tab has to take the same position in each. The buttons are laid
 * out before the first tab is chosen, since the marker is placed by a button. A timer then looks
 * each second whether the sign-in cycle has begun or ended, and at every sixth look refreshes the
 * red dots.
 */
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { type Button, timer } from '../../../engine';
import { Sync } from '../../../net/Sync';
import { SharedDefs } from '../../../objects/SharedDefs';
import { InsertedPanel } from '../../../ui/page/InsertedPanel';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { DailySignInPanel } from './DailySignInPanel';
import { FreeDiskPanel } from './FreeDiskPanel';
import { FansAssessmentPanel } from './fans/FansAssessmentPanel';
import { signTimeLeft } from './signIn';

const { GLOBAL_ACT_SWB, GLOBAL_ACT_FSKH } = SharedDefs;
/** Where the first button stands, and the next ones after it. */
const [FIRST, STEP] = [75, 144];
const MARK = 70;
const DOT = { y: 5, fromRight: 28 };
/** Seconds between two looks at the red dots. */
const LOOK_EVERY = 6;
/**
 * The number of the activity that decides whether the way to the disks is shown.
 */
const FIRST_QUEST = 1;

/** The small presents of every day. */
export class HuodongdatingPage extends TabbedPageBase {
  static readonly TAB_QD = 0;
  static readonly TAB_GP = 1;
  static readonly TAB_HL = 2;
  static readonly TAB_DL = 3;
  static readonly TAB_GIFT = 4;
  static readonly TAB_FANS = 5;
  static readonly TAB_KFFL = 6;
  static readonly MAX_TAB = 7;

  override readonly viewName = 'activity.HuoDongDaTingUI';
  protected override _asset = [`${AssetPath.atlas_ui}meiriqiandao.atlas`];
  protected override _isTweenOpen = false;
  private first = HuodongdatingPage.TAB_QD;
  private dots: number[] = [];
  private ticks = 0;
  private isCycleOver = false;

  /** The tab that the page opens with. */
  setData(tab = HuodongdatingPage.TAB_QD): void {
    // Only stored here; onOpen chooses the tab once the buttons have their places.
    this.first = tab;
  }

  /** The ways to the tabs, by their codes. */
  private get buttons(): Button[] {
    const { btn_qd, btn_gp, btn_hl, btn_dl, btn_gift, btn_fskh, btn_kf } = this.view;
    return [btn_qd, btn_gp, btn_hl, btn_dl, btn_gift, btn_fskh, btn_kf];
  }

  protected override initTab(): void {
    const { view } = this;
    const { TAB_QD, TAB_GP, TAB_FANS, TAB_KFFL } = HuodongdatingPage;
    const { box_tab, box_qd, box_gp, box_fs, box_kf } = view;
    // The codes that get no panel here belong to buttons that btnPos keeps hidden.
    this.addTabPage(TAB_QD, new DailySignInPanel(view, box_tab, box_qd));
    this.addTabPage(TAB_GP, new FreeDiskPanel(view, box_tab, box_gp));
    this.addTabPage(TAB_FANS, new FansAssessmentPanel(box_fs, box_tab));
    this.addTabPage(TAB_KFFL, new InsertedPanel(view, box_tab, box_kf));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const player = app.player;
    this.initMoneyView();
    this.buttons.forEach((button, tab) => {
      scope.tap(button, this.choose, [tab]);
    });
    const { globalConfigObj, globalObj } = app.globalMgr;
    const times = [
      Sync.getDayZeroTime(globalConfigObj.GetOpenTime()),
      globalObj.GetActOpenTime(GLOBAL_ACT_SWB),
    ];
    // The times are in seconds and are turned into milliseconds for the formatter.
    view.txt_time.text = times.map((time) => Sync.getTimeStr2(time * 1000)).join('-');
    // Kept so that updateTime can tell a change from the state that is drawn here.
    this.isCycleOver = signTimeLeft() <= 0;
    this.btnPos();
    this.addDots();
    scope.watch(
      player,
      ['SignInGetBit', 'SignInBeginTm', 'PlayerBit', 'Vip', 'Diamond', 'ReceiveDiskFlag', 'TaskFskhCount'],
      this.updateDots,
    );
    timer.loop(1000, this, this.updateTime);
    this.choose(this.first);
  }

  private choose(tab: number): void {
    // A button whose place is 219 puts the marker at 149.
    this.view.img_select.x = ButtonTween.placeOf(this.buttons[tab]).x - MARK;
    this.selectTab(tab);
  }

  /** Puts the ways to what goes on beside each other. */
  private btnPos(): void {
    const { activityMgr, globalMgr } = app;
    const isShown = [
      signTimeLeft() > 0,
      activityMgr.isActOpen(FIRST_QUEST),
      false,
      false,
      false,
      globalMgr.globalObj.GetActOpenFlag(GLOBAL_ACT_FSKH),
      activityMgr.isOpenKFFL(),
    ];
    // A hidden button takes up no room: with tabs 0, 1 and 5 shown, they stand at 75, 219 and 363.
    let x = FIRST;
    this.buttons.forEach((button, tab) => {
      button.visible = isShown[tab];
      if (!button.visible) return;
      button.x = x;
      x += STEP;
    });
  }

  private updateTime(): void {
    const isCycleOver = signTimeLeft() <= 0;
    // The row is laid out again only on a change. The other buttons shift when the sign-in button
    // comes or goes, so the marker has to be placed anew as well.
    if (isCycleOver !== this.isCycleOver) {
      this.isCycleOver = isCycleOver;
      this.btnPos();
      this.choose(isCycleOver ? HuodongdatingPage.TAB_QD : this.selectIdx);
    }
    this.ticks++;
    if (this.ticks % LOOK_EVERY === 0) this.updateDots();
  }

  private addDots(): void {
    const { activityMgr, redPoint } = app;
    const checks = [
      () => activityMgr.checkQDRed(),
      () => activityMgr.checkDiskRed(),
      () => activityMgr.checkHLRed(),
      () => activityMgr.checkQRRed(),
      () => activityMgr.checkCZGiftRed(),
      () => activityMgr.checkFSKH(),
    ];
    // The checks cover the first six tabs, so the last one gets no dot. On a button 140 wide the
    // dot stands at x 112.
    this.dots = checks.map((check, tab) => {
      const button = this.buttons[tab];
      const place = { x: button.width - DOT.fromRight, y: DOT.y };
      return redPoint.addCheckInfo(this, button, this, check, place, HOUR);
    });
    this.updateDots();
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }
}
