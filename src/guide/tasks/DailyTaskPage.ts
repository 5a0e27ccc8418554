/*
 * Gathers four panels on one shared view behind a row of tabs. On opening, the tabs are placed
 * without those still closed, and the red dots are drawn, then again whenever a watched value of
 * the player changes. Tab numbers tie it all together: the constants, the order of tabs, isTabOpen
 * and view names such as image_rp_2 must agree. Closing the page also calls off the guide.
 */
import { app } from '../../core/app';
import { TabbedPageBase } from '../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../ui/registry/AssetPath';
import { AchievementPanel } from '../honours/AchievementPanel';
import { DailyTaskPanel } from './DailyTaskPanel';
import { followGuide } from './followGuide';
import { PaparazziTargetPanel } from './PaparazziTargetPanel';
import { isTabOpen, tabs } from './taskTabs';
import { WeeklyTaskPanel } from './WeeklyTaskPanel';

/**
 * Measured inside btn_tab, like the step.
 */
const FIRST_TAB = 194;
const TAB_STEP = 172;
/** From the middle of a tab to its red dot. */
const DOT = 52;
const BACKDROP = { height: 872, short: 799 };

/** What the red dots on the tabs follow from. */
const sources = [
  'AchievementExp',
  'AchievementExpBit',
  'ShowTimeVal',
  'ShowTimeBit',
  'AchievementVal',
  'AchievementBit',
  'DailyTask',
  'DailyTaskBit',
  'DailyTaskExp',
  'WeekTaskExp',
  'PaparazziTarget',
] as const;

/** Daily and weekly tasks, achievements, and the targets of the paparazzi. */
export class DailyTaskPage extends TabbedPageBase {
  static readonly TAB_RCRW = 0;
  static readonly TAB_CJ = 1;
  static readonly TAB_MZ = 2;
  static readonly TAB_GZ = 3;
  static readonly MAX_TAB = 4;

  override readonly viewName = 'RenWu_RCUI';
  protected override _asset = ['renwu', 'renwu_hz'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  protected override _isTweenOpen = false;

  /** The tab to begin with, if it is open. */
  setData(tab: number = DailyTaskPage.TAB_RCRW): void {
    // A caller may ask for a tab that the player does not have yet; he then gets the daily tasks.
    this.selectTab(isTabOpen(tab) ? tab : DailyTaskPage.TAB_RCRW);
  }

  protected override initTab(): void {
    const { view } = this;
    // The panels share the view and the boxes would overlap. The daily and the paparazzi panel
    // show their own box on opening and hide it on closing.
    for (const box of [view.box_rc, view.box_cj, view.box_mz, view.box_gz]) box.visible = false;
    this.addTabPage(DailyTaskPage.TAB_RCRW, new DailyTaskPanel(view));
    this.addTabPage(DailyTaskPage.TAB_CJ, new AchievementPanel(view));
    this.addTabPage(DailyTaskPage.TAB_MZ, new WeeklyTaskPanel(view));
    this.addTabPage(DailyTaskPage.TAB_GZ, new PaparazziTargetPanel(view));
  }

  protected override onOpen(): void {
    const player = app.player;
    this.scope.watch(player, sources, this.updateDots);
    this.initMoneyView();
    this.useTabs(this.view.btn_tab);
    this.placeTabs();
    this.updateDots();
  }

  protected override onClose(): void {
    followGuide(false);
  }

  override layout(): void {
    super.layout();
    // layout can be called while there is no view.
    if (this.view) this.fitBackdrop();
  }

  protected override selectHandel(index: number): void {
    super.selectHandel(index);
    const { btn_tab, img_di } = this.view;
    ButtonTween.BtnTween(btn_tab[`item${index}`]);
    img_di.skin = `${AssetPath.ui}renwu/tu_rwd${index === DailyTaskPage.TAB_GZ ? '_1' : '1'}.png`;
    this.fitBackdrop();
  }

  private fitBackdrop(): void {
    // The backdrop of the achievements is shorter. The offsets are added to either height: with 40
    // above and 20 below, 872 becomes 932.
    const height = this.selectIdx === DailyTaskPage.TAB_CJ ? BACKDROP.short : BACKDROP.height;
    this.view.img_di.height = height + app.top_offsetY + app.bottom_offsetY;
  }

  /** Closed tabs leave no gaps. */
  private placeTabs(): void {
    const { view } = this;
    let x = FIRST_TAB;
    tabs.forEach((_, i) => {
      const isOpen = isTabOpen(i);
      const [button, ground] = [view.btn_tab[`item${i}`], view[`image_tab_di${i}`]];
      button.visible = isOpen;
      ground.visible = isOpen;
      if (!isOpen) return;
      // If tabs 0 and 2 are open and 1 is closed, they stand at 194 and 366. Ground and dot lie
      // outside btn_tab, so its own x is added for them.
      button.x = x;
      ground.x = view.btn_tab.x + x;
      view[`image_rp_${i}`].x = view.btn_tab.x + x + DOT;
      x += TAB_STEP;
    });
  }

  private updateDots(): void {
    const { view } = this;
    tabs.forEach(({ isDue }, i) => {
      // A closed tab shows no dot, even if something behind it is due.
      view[`image_rp_${i}`].visible = isTabOpen(i) && isDue();
    });
  }
}
