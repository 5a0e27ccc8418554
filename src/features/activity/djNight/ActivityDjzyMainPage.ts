/*
 * Checks that the DJ night is running, then hosts its three tabs in one window and keeps the
 * counter in step with the open tab. The tab that setData stores is read by onOpen, which wires
 * the buttons and hands it to selectTabOut. From there the marker, the pressed button, the counter
 * and the inserted panel all follow `_select`.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EventType } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { DjNightDrawPanel } from './DjNightDrawPanel';
import { DjNightGiftPackPanel } from './DjNightGiftPackPanel';
import { DjNightShopPanel } from './DjNightShopPanel';
import { DJ_DECK, DJ_POINTS } from './djNight';

/** A night at the DJ's booth: plays, what their points buy, and packs with more plays. */
export class ActivityDjzyMainPage extends TabbedPageBase {
  static readonly TAB_DJZY = 0;
  static readonly TAB_SHOP = 1;
  static readonly TAB_GIFT = 2;
  static readonly MAX_TAB = 3;

  override readonly viewName = 'activity.DJZhiYeUI';
  protected override _asset = [
    ...['djzhiye', 'yinyueshangcheng', 'jijin', 'tongyong_huodong'].map(
      (name) => `${AssetPath.atlas_ui}${name}.atlas`,
    ),
    `${AssetPath.ui}djzhiye/bg_club.jpg`,
  ];
  protected override _isTweenOpen = false;
  private _select = ActivityDjzyMainPage.TAB_DJZY;
  /** Where the buttons of the tabs stand when none is pressed. */
  private marks: readonly number[] = [];

  /** The tab that the page opens with. */
  setData(tab = ActivityDjzyMainPage.TAB_DJZY): void {
    this._select = tab;
  }

  protected override initTab(): void {
    const { view } = this;
    this.addTabPage(ActivityDjzyMainPage.TAB_DJZY, new DjNightDrawPanel(view));
    this.addTabPage(ActivityDjzyMainPage.TAB_SHOP, new DjNightShopPanel(view));
    this.addTabPage(ActivityDjzyMainPage.TAB_GIFT, new DjNightGiftPackPanel(view));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const event = app.activityMgr.getYysdDataByType(EventType.DJZY);
    // Without event data, or before the start time, the page closes itself, and the return keeps
    // the watchers and the first tab from being set up.
    if (!event || app.now < event.start_time) {
      app.showTip('活动未开启~');
      this.close();
      return;
    }
    this.initMoneyView();
    scope.watch(app.player, ['ActiveDjzy35', 'ActiveDjzy36'], this.updateJifen);
    // Has to come before selectTabOut, which looks up the place of the marker in this list.
    this.marks = this.buttons.map(({ x }) => x);
    this.buttons.forEach((button, tab) => {
      scope.tap(button, this.selectTabOut, [tab]);
    });
    scope.tap(view.box_jf, this.onClickJf);
    this.selectTabOut(this._select);
  }

  /**
   * The order must match the TAB_ numbers, because the index of a button is used as its tab.
   */
  private get buttons() {
    const { btn_djzy, btn_shop, btn_gift } = this.view;
    return [btn_djzy, btn_shop, btn_gift];
  }

  /** Shows a tab of the open page. */
  selectTabOut(tab: number): void {
    this._select = tab;
    this.view.image_selelct.x = this.marks[tab];
    this.buttons.forEach((button, i) => {
      button.selected = i === tab;
    });
    // Comes after `_select` is set, since `counted` depends on it.
    this.updateJifen();
    this.selectTab(tab);
  }

  /** What counts in the open tab. */
  private get counted(): number {
    // The booth tab counts what plays cost; the shop and the pack tab both count points.
    return this._select === ActivityDjzyMainPage.TAB_DJZY ? DJ_DECK : DJ_POINTS;
  }

  private updateJifen(): void {
    const { image_jf, label_jf } = this.view;
    image_jf.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(this.counted)?.icon}.png`;
    label_jf.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(this.counted));
  }

  private onClickJf(): void {
    app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(this.counted));
  }
}
