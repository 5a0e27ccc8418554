/*
 * Runs the wish event as a page with two tabs, one to draw and one for packs. A tab given by
 * setData is kept until onOpen, which first checks that the event has begun and then wires the
 * buttons and shows that tab. Later changes go through selectTabOut, which sets the header and the
 * panel together. The ticket count at the top follows the bag, and results of a draw arrive
 * through onOptHandler.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { today } from '../../../objects/global/days';
import { EventType } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { TabbedPageBase } from '../../../ui/page/TabbedPageBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import { showRules } from '../../../ui/root/showRules';
import { prepareHall } from '../../recruitment/result/DrawHall';
import { showDraw } from '../../recruitment/result/showDraw';
import { Pool, ticketOf } from '../../recruitment/rules/costs';
import { WishGiftPackPanel } from './WishGiftPackPanel';
import { WishRecruitPanel } from './WishRecruitPanel';

const RULES = 185;
/**
 * In the order of the tab numbers, like MARKS, because selectTabOut uses the tab as the index into
 * both.
 */
const titles = ['bt_xyzm', 'bt_xylb'];
/** Where the mark of the open tab stands. */
const MARKS = [10, 212];
/**
 * The same item gives the icon, the count and the page opened from box_chouka.
 */
const TICKET = ticketOf(Pool.WISH);

/** Draws of an artist whom the player wishes for, and packs with tickets for them. */
export class ActivityXyzmMainPage extends TabbedPageBase {
  static readonly TAB_XYZM = 0;
  static readonly TAB_XYLB = 1;
  static readonly MAX_TAB = 2;

  override readonly viewName = 'activity.XinYuanZhaoMuUI';
  protected override _asset = [
    ...['xinyuanzhaomu', 'tongyong_huodong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`),
    `${AssetPath.ui}xinyuanzhaomu/bg_wishes.jpg`,
  ];
  protected override _isTweenOpen = false;
  private first = ActivityXyzmMainPage.TAB_XYZM;

  /** The tab that the page opens with. */
  setData(tab = ActivityXyzmMainPage.TAB_XYZM): void {
    // Just remembers the tab, since the view is not touched before onOpen. For a page already
    // open, setData2 switches at once.
    this.first = tab;
  }

  /** Shows a tab of the open page. */
  setData2(tab: number): void {
    this.selectTabOut(tab);
  }
  /**
   * Buttons, setData2 and the opening all come through here. Calling selectTab alone would leave
   * the mark, the title and the rules button on the former tab.
   */
  selectTabOut(tab: number): void {
    const { view } = this;
    view.image_sel.x = MARKS[tab];
    view.image_title.skin = `${AssetPath.ui}xinyuanzhaomu/${titles[tab]}.png`;
    view.image_tip.visible = tab === ActivityXyzmMainPage.TAB_XYZM;
    this.updateZmq();
    this.selectTab(tab);
  }

  protected override initTab(): void {
    const { view } = this;
    this.addTabPage(ActivityXyzmMainPage.TAB_XYZM, new WishRecruitPanel(view.view_xyzm, view.box_tab));
    this.addTabPage(ActivityXyzmMainPage.TAB_XYLB, new WishGiftPackPanel(view.view_xylb, view.box_tab));
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    const event = app.activityMgr.getYysdDataByType(EventType.XYZM);
    // A missing event or one that has not begun closes the page, and the return keeps the setup
    // below from running on it.
    if (!event || app.now < event.start_time) {
      app.showTip('活动未开启~');
      this.close();
      return;
    }
    this.initMoneyView();
    // What prepareHall returns is handed to the scope, so it is released along with the page.
    scope.add(prepareHall());
    scope.result('OPRATE_STAR_ZHAOMU_SUCCESS', this.onOptHandler);
    // Tickets can change while the page is open, by a draw or a pack, so the count follows the
    // changes of the bag.
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.updateZmq);
    scope.tap(view.btn_xyzm, this.selectTabOut, [ActivityXyzmMainPage.TAB_XYZM]);
    scope.tap(view.btn_xylb, this.selectTabOut, [ActivityXyzmMainPage.TAB_XYLB]);
    scope.tap(view.box_chouka, () =>
      app.uiRoot.topUnder.open(PageId.ITEM_GET_TUJING, (page) => page.setData(TICKET)),
    );
    scope.tap(view.image_tip, showRules, [RULES]);
    // Comes after the wiring and shows the first tab, with its title, mark and ticket count.
    this.selectTabOut(this.first);
    const seen = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_CLICK_XYZM_TIME);
    // Stores the visit if the last stored one lies before today. Further openings on the same day
    // find a newer time and write nothing.
    if (seen < today()) app.clientDataRemoteMgr.setActivityXyzmClickTime(app.now);
  }

  private updateZmq(): void {
    const { img_chouka, lab_dollar } = this.view;
    img_chouka.skin = `${AssetPath.icon}${TemplateStore.getItemTempById(TICKET)?.icon}.png`;
    lab_dollar.text = TextHelper.sampleNum(app.itemMgr.getMaterialCount(TICKET));
  }

  /** While the recruitment is open too, it shows what is drawn. */
  private onOptHandler(result: OperationResult): void {
    // The selection page counts as open only if it has a view. Without this check, the same result
    // would be shown from both pages.
    if (!app.uiRoot.general.getPage(PageId.SELECT_CARD)?.view) showDraw(result, undefined, this.view);
  }
}
