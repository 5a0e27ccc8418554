/*
 * Runs a hall of six tabs in which four star funds share one view, each with its own panel. The
 * tab given to `setData` is read in `onOpen`, so it has to be set before that. Opening places the
 * buttons first, then picks the tab, and last registers a red dot for each button. Choosing a tab
 * leads to `selectHandel`, which shows the panel and moves the marker, title and rules button
 * along with it. The position of a button among the items is its tab number, and the kinds, titles
 * and dots all rely on that.
 */
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import type { Button } from '../../../engine';
import { ActivityData } from '../../../objects/player/ActivityData';
import { MainPlayerData } from '../../../profile/player/MainPlayerData';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { ButtonTween } from '../../../ui/page/tools/ButtonTween';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { showRules } from '../../../ui/root/showRules';
import { BrandPassPanel } from './BrandPassPanel';
import { DiamondFundPanel } from './DiamondFundPanel';
import { StarFundPanel } from './StarFundPanel';
import { FundType } from './starFunds';

/** The row of `tb_phb_good` with the rules of the pass. */
const RULES = 183;
/** The place of the last tab that is shown, and the way to the one before it. */
const [LAST_X, STEP] = [575, 102];

/** The kinds of the star funds, by their tabs. */
const types: Readonly<Record<number, number>> = {
  2: FundType.ARTIST,
  3: FundType.STAFF,
  4: FundType.TUTOR,
  5: FundType.CAR,
};
/**
 * Looked up by tab number. Tabs 2 and 3 both use 'yrjj', so they show the same title picture.
 */
const titles = ['qypp', 'zsjj', 'yrjj', 'yrjj', 'dsjj', 'zjjj'];

/** The hall of the funds: each is bought once and pays out over time. */
export class JijinMassPage extends TabbedPageBase {
  static readonly TAB_PINPAI = 0;
  static readonly TAB_ZHUANSHI = 1;
  static readonly TAB_YIREN = 2;
  static readonly TAB_YG = 3;
  static readonly TAB_DS = 4;
  static readonly TAB_CAR = 5;
  static readonly MAX_TAB = 6;

  override readonly viewName = 'activity.JiJinUI';
  protected override _asset = ['qiyepinpai', 'jijin', 'zuanshijijin', 'yirenjijin', 'tongyong_huodong'].map(
    (name) => `${AssetPath.atlas_ui}${name}.atlas`,
  );
  protected override _isTweenOpen = false;
  private first = JijinMassPage.TAB_PINPAI;
  /**
   * The handles of the red dots, in the order of the buttons; empty until `onOpen` has registered
   * them, so an early `updateDots` does nothing.
   */
  private dots: readonly number[] = [];

  /** The tab that the page opens with. */
  setData(tab: number): void {
    this.first = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    const { view_zhanling, view_zhuanshi, view_yiren } = view;
    this.addTabPage(JijinMassPage.TAB_PINPAI, new BrandPassPanel(view_zhanling, view));
    this.addTabPage(JijinMassPage.TAB_ZHUANSHI, new DiamondFundPanel(view_zhuanshi, view));
    // Object.entries gives the keys as strings, so they are turned back into tab numbers. All four
    // panels write to `view_yiren`, so each must set up whatever another kind may have left there.
    for (const [tab, type] of Object.entries(types))
      this.addTabPage(Number(tab), new StarFundPanel(view_yiren, view, type));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    app.activityMgr.isLookStock();
    this.initMoneyView();
    // Comes before the tab is chosen, because `selectHandel` takes the marker's place and
    // visibility from the button.
    this.updataBtn();
    scope.tap(view.btn_tip, showRules, [RULES]);
    this.useTabs(view.tab_btn, this.first);
    scope.listen(app.player, MainPlayerData.EVENT_JIJIN_CHANGED, this.updateDots);
    scope.listen(app.activityMgr, ActivityData.ACTIVITY_STOCK_CHECK, this.updateDots);
    this.dots = this.buttons.map((button) =>
      app.redPoint.addCheckInfo(this, button, this, this.isDue, { x: button.width - 18, y: 2 }, HOUR),
    );
  }

  private get buttons(): Button[] {
    return this.view.tab_btn.items;
  }

  /** Funds that run now stand side by side up to the right edge. */
  private updataBtn(): void {
    const player = app.player;
    let x = LAST_X;
    // Goes from the last tab to the first, so a hidden button takes up no place. With only tabs 0,
    // 1 and 2 visible, tab 2 gets 575, tab 1 gets 473 and tab 0 gets 371.
    for (const [tab, button] of [...this.buttons.entries()].reverse()) {
      // Tabs 0 and 1 have no entry in `types` and stay visible. A kind must not be numbered 0, or
      // its tab would count as one of these.
      button.visible = !types[tab] || player.JiJinEndTime(types[tab]) > app.now;
      if (!button.visible) continue;
      button.x = x;
      x -= STEP;
    }
  }

  protected override selectHandel(index: number): void {
    const { tab_btn, image_sel, img_title, btn_tip } = this.view;
    // A kind that has no fund yet has nothing to show.
    if (types[index] && app.player.JiJinQiShu(types[index]) === 0) {
      // Moves to the pass and stops here, so that neither the marker nor the title is set for the
      // refused tab.
      tab_btn.selectedIndex = JijinMassPage.TAB_PINPAI;
      return;
    }
    const button = this.buttons[index];
    ButtonTween.BtnTween(button);
    this.selectTab(index);
    // A fund that is over has no visible button, yet `setData` can still open its tab; the marker
    // is then hidden too.
    image_sel.visible = button.visible;
    const { x, y } = ButtonTween.placeOf(button);
    image_sel.position.set(x - 61, y - 63);
    img_title.skin = `${AssetPath.ui}jijin/bt_${titles[index]}.png`;
    btn_tip.visible = index === JijinMassPage.TAB_PINPAI;
  }

  private updateDots(): void {
    for (const dot of this.dots) app.redPoint.checkTargetNow(dot);
  }

  private isDue(button: Button): boolean {
    const { activityMgr } = app;
    const tab = this.buttons.indexOf(button);
    if (tab === JijinMassPage.TAB_PINPAI) return activityMgr.checkZhanLingRed();
    if (tab === JijinMassPage.TAB_ZHUANSHI) return activityMgr.checkStockRed();
    return activityMgr.checkStarJiJinRed(types[tab]);
  }
}
