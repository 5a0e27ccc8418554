/*
 * Page on which a staff member gains a level, goes on to training for a star, or is dismissed.
 * setData has to come before opening, because onOpen draws at once from the stored index. Changes
 * of staff or items redraw everything, while the two watched player fields renew only the red
 * dots. The buttons merely send requests; the new level appears when the staff manager reports its
 * change.
 */
import { app } from '../../../core/app';
import { EngineEvent, timer, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { GuideId } from '../../../ui/registry/GuideId';
import { PageId } from '../../../ui/registry/PageId';
import { isGuided } from '../../../ui/root/gates';
import { askToDismiss } from '../askToDismiss';
import type { StaffMember } from '../StaffMember';
import { StaffProfilePage, short } from './StaffProfilePage';

const CULTURE = 2;
const REFRESH_DELAY = 200;
/** The guide about levels is content with this one. */
const GUIDED_LEVEL = 5;

/** One of the staff: he rises, gets more stars, or has to go. */
export class StaffUpPage extends StaffProfilePage {
  override readonly viewName = 'YuanGong_YGTSUI';
  protected override skillPlace = { x: 34, y: 227 };
  private index = 0;
  private readonly raising = this.scope.asking<string>();

  setData(index: number): void {
    this.index = index;
  }

  /**
   * Looked up afresh on each access, so nothing here holds on to a record that the roster may have
   * dropped.
   */
  protected override get shown(): StaffMember | null {
    return app.staffMgr.getStaffByIndex(this.index);
  }

  protected override onOpen(): void {
    const { view, scope } = this;
    this.makeCosts();
    this.bindHelp();
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.showAll);
    scope.listen(app.itemMgr, EngineEvent.CHANGE, this.showAll);
    scope.watch(app.player, ['SignaturePen', 'Banknote'], this.showDots);
    scope.tap(view.btn_up, this.raise);
    scope.tap(view.btn_culture, this.train);
    scope.tap(view.btn_dismiss, this.dismiss);
    this.showAll();
  }

  private showDots(): void {
    this.view.image_red.visible = app.staffMgr.checkStaffUpStar(this.index);
    this.view.image_red_lv.visible = app.staffMgr.checkStaffUpLevel(this.index);
  }

  private showAll(): void {
    const { view, shown: staff } = this;
    if (!staff?.temp) return;
    this.showDots();
    this.showHeader(staff);
    this.showSkills(staff);
    // The row of the next level decides between two layouts: if it exists, present and next worth
    // stand side by side with the cost; if not, the top level is reached and the full view takes
    // over.
    const next = TemplateStore.getStaff_lvTempSort(staff.lv + 1, staff.quality);
    for (const part of [view.view_cur, view.view_next, view.image_arrow, view.box_cost, view.btn_up])
      part.visible = !!next;
    view.box_full.visible = view.txt_full.visible = !next;
    if (next) {
      showWorth(view.view_cur, staff, staff.lv);
      showWorth(view.view_next, staff, staff.lv + 1);
      this.showLevelCost();
    } else showWorth(view.view_full, staff, staff.lv);
  }

  private showLevelCost(): void {
    const { shown: staff } = this;
    // What a rise costs stands in the row of the present level: going from 1 to 2 reads row 1.
    // Without a row the grids are emptied.
    const row = staff && TemplateStore.getStaff_lvTempSort(staff.lv, staff.quality);
    this.showCosts(row?.cost ?? []);
    // While that guide runs, the page closes itself from this level on, whether this is called by
    // a redraw or by the timer in `raise`.
    if (isGuided(GuideId.QUEST_STAFF_UP) && staff && staff.lv >= GUIDED_LEVEL) this.close();
  }

  private raise(): void {
    const { shown: staff } = this;
    if (!staff) return;
    // `row` holds the price and the company size needed; `next` only proves that there is a
    // further level.
    const [row, next] = [0, 1].map((more) =>
      TemplateStore.getStaff_lvTempSort(staff.lv + more, staff.quality),
    );
    if (!next) app.showTip('已满级~');
    if (!next || !row) return;
    // The size of the company is checked before the items, so a company that is too small gets the
    // tip about its size even if it could not pay either.
    if (!this.isLargeEnough(row.street_lv, (name) => `达到${name}可以提升!~`)) return;
    if (!app.itemMgr.checkItemCount(row.cost)) return;
    // The key joins person and level: a second press at the same level sends nothing more, and a
    // level gained makes a new key.
    this.raising.askNext(`${staff.tempID} ${staff.lv}`, () => app.network.call_staff_level(staff.tempID));
    timer.once(REFRESH_DELAY, this, this.showLevelCost);
  }

  private train(): void {
    const { shown: staff, index } = this;
    if (!staff) return;
    if (!TemplateStore.getStaff_StarTempSort(staff.star + 1, staff.quality)) app.showTip('已培养至满星~');
    else
      app.uiRoot.general.open(
        PageId.STAFF_INFO_PAGE,
        (page) => page.setData(index, CULTURE),
        null,
        this.view,
      );
  }

  private dismiss(): void {
    const { shown: staff } = this;
    // The record is taken before the question is put, so a yes applies to the person who was asked
    // about.
    askToDismiss(staff, this.view, () => {
      if (staff) app.network.call_staff_dismissal(staff.tempID);
      this.close();
    });
  }
}

function showWorth(view: ViewOf<'YuanGong_YGTS#view_curUI'>, staff: StaffMember, level: number): void {
  const { staffMgr } = app;
  view.txt_lv.text = `LV.${level}`;
  view.txt0.text = `薪资：${short(staffMgr.getSalaryByIndex(staff, level))}/小时`;
  view.txt1.text = `能力：${short(staffMgr.getStaffAbilityByIndex(staff, level))}`;
  // getXyByIndex counts by the minute and the label by the hour: 5 a minute is shown as 300.
  view.txt2.text = `企业效益：${short(60 * staffMgr.getXyByIndex(staff, level))}/小时`;
}
