/*
 * Runs the staff tab: it lists the ids of the chosen department in order of rank and offers a way
 * to headhunting when there are none. Opening, a change of tab and changes of staff, items or
 * SignaturePen all end in showStaff, which builds the list anew.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { EngineEvent, Handler, timer, tween } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { popIn } from '../../../ui/page/services/popIn';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { StaffListCell } from './StaffListCell';

/** What each tab shows: everybody, studio, marketing, public relations, business. */
const posts = [0, 1, 3, 2, 4];
const HEADHUNT_TAB = 1;
const TIP = { from: -38, to: -65, time: 2000 };

/** Everybody who works for the company or could, by department. */
export class StaffListPanel extends TabPanelBase<'YuanGongUI'> {
  private endGrowth: (() => void) | undefined;

  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_staff.visible = true;
    view.list_staff.itemRender = StaffListCell;
    view.view_empty.label_tips1.text = '尚无员工';
    view.view_empty.label_tips2.text = '前往获取~';
    view.view_empty.label_chat.visible = false;
    view.box_staff_tip.visible = false;
    scope.tap(view.view_empty.label_tips2, this.headhunt);
    scope.tap(view.image_staff_tip, this.showTip);
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.showStaff);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showStaff);
    scope.watch(app.player, 'SignaturePen', this.showStaff);
    view.tab_staff.selectedIndex = 0;
    view.tab_staff.selectHandler = Handler.create(this, this.selectPost);
    // The tab is set before its handler is attached, so the first filling is done by hand here.
    this.selectPost();
  }

  protected override onClose(): void {
    const { view } = this;
    this.endGrowth?.();
    view.tab_staff.selectHandler = undefined;
    tween.clearAll(view.box_staff_tip);
    view.box_staff.visible = false;
  }

  private selectPost(): void {
    this.view.list_staff.scrollTo(0);
    this.showStaff();
  }

  private showStaff(): void {
    const { view } = this;
    // Tab and department numbers differ: the third tab, index 2, asks for department 3. An index
    // outside the table falls back to 0, everybody.
    const ids = app.staffMgr.getStaffIdsByPost(posts[view.tab_staff.selectedIndex] ?? 0);
    // The growth still running belongs to the old rows and has to end before the array is
    // replaced.
    this.endGrowth?.();
    view.list_staff.array = ids.sort(highestFirst(rankOf));
    view.box_list.visible = ids.length > 0;
    view.view_empty.visible = ids.length === 0;
    // While the page for raising is open, the list is refreshed without playing its entrance
    // again.
    if (!app.uiRoot.general.isOpened(PageId.STAFF_UP_PAGE)) this.endGrowth = popIn(view.list_staff);
  }

  private showTip(): void {
    const { box_staff_tip: box } = this.view;
    // Another tap starts the tip over. Without clearing the earlier timer, the tip would vanish
    // before its full 2000 ms, counted from the last tap.
    timer.clear(this, this.hideTip);
    tween.clearAll(box);
    box.visible = true;
    box.alpha = 0.5;
    box.y = TIP.from;
    tween.to(box, { y: TIP.to, alpha: 1 }, 300, 'sineOut');
    timer.once(TIP.time, this, this.hideTip);
  }

  private hideTip(): void {
    this.view.box_staff_tip.visible = false;
  }

  private headhunt(): void {
    app.uiRoot.general.getPage(PageId.STAFF_MAIN_PAGE)?.setData1(HEADHUNT_TAB);
  }
}

/** Those who work come first, then those who did, then the others: the best of each in front. */
function rankOf(id: number): number {
  // With quality 4 and 3 stars, somebody at work ranks 10403000 and somebody with isflag 9403000;
  // without a record, quality 4 gives 400000. The groups stay apart, and quality outweighs stars,
  // as long as quality stays below 10 and stars below 100.
  const staff = app.staffMgr.getStaffById(id);
  const quality = TemplateStore.getStaffTempById(id)?.quality ?? 0;
  const own = staff ? 1e7 - (staff.isflag ? 1e6 : 0) + 1000 * staff.star : 0;
  return own + 1e5 * quality;
}
