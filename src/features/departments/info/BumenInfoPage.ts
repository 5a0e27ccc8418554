/*
 * Shows the staff of one department and lets the player choose a higher salary step with a slider.
 * Releasing the slider turns its position into a step, which is either refused or previewed with
 * its extra cost; nothing is sent until the player confirms. A full redraw runs on opening and
 * whenever the salary rate or the staff changes, and it ends by putting the slider back to the
 * step that is paid now. The extra cost of the previewed step is shared between the preview and
 * the payment.
 */
import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent } from '../../../engine';
import type { OperationResult } from '../../../net/protocol/OperationResult';
import { itemIds } from '../../../objects/player/itemIds';
import { HtmlTextHelper } from '../../../ui/display/HtmlTextHelper';
import { PageBase } from '../../../ui/page/PageBase';
import { slideInCells } from '../../../ui/page/services/slideInCells';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { PageId } from '../../../ui/registry/PageId';
import type { StaffMember } from '../../staff/StaffMember';
import { departments } from '../departments';
import { hasStaff, riseOf, stateRate, stepOf } from '../pay';
import { getTypeByValue, getValueByType } from '../salaries';
import { abilityText } from './abilityText';
import { DepartmentStaffRow } from './DepartmentStaffRow';

const SLIDE = { delay: 150, step: 80 };

/** Who works in a department, how well, and for how much. The player can pay more, never less. */
export class BumenInfoPage extends PageBase {
  override readonly viewName = 'BuMen_BMXQUI';
  protected override _asset = ['bumen', 'yuangong'].map((name) => `${AssetPath.atlas_ui}${name}.atlas`);
  private type = 1;
  /** What the step at the slider costs more today. */
  private extra = 0;
  /** With what is paid. */
  private readonly asking = this.scope.asking<number>();

  setData(type: number): void {
    this.type = type;
  }

  protected override onOpen(): void {
    const { view, scope, type } = this;
    view.image_bumen.skin = departments[type].icon;
    view.list.itemRender = DepartmentStaffRow;
    scope.watch(app.player, 'BuildSalaryRate', this.updateUI);
    scope.listen(app.staffMgr, EngineEvent.CHANGE, this.updateUI);
    scope.result('OPRATE_BUILD_SALARY', this.onPaid);
    scope.listen(view.slider, EngineEvent.COMPLETE, this.onRelease);
    scope.tap(view.btn_sure, this.pay);
    scope.tap(view.image_tip, this.showHint);
    this.updateUI();
    // The list is filled by updateUI, so this has to come after it. An empty list has no cells to
    // slide in.
    if (view.list.array.length) scope.add(slideInCells(view.list, SLIDE.delay, SLIDE.step));
  }

  private get staff(): StaffMember[] {
    const { staffMgr } = app;
    // Ids without a staff member are dropped. The result is a new array on each read, so updateUI
    // can sort it in place without disturbing the manager's order.
    return staffMgr.getBuMenStaffByType(this.type).flatMap((id) => staffMgr.getStaffById(id) ?? []);
  }

  private updateUI(): void {
    const { view, type, staff } = this;
    const { staffMgr } = app;
    const mood = staff.reduce((sum, { index }) => sum + staffMgr.getStaffAbilityDiffByIndex(index), 0);
    const ability = app.player.GetBuMenFight(type - 1);
    HtmlTextHelper.setHtmlText(view.txt_ability, abilityText(ability, mood));
    view.txt_state.text = staffMgr.getBuMenStateByType(type);
    // A job adds 100 to the quality: quality 3 with a job counts 103 and quality 5 without one
    // counts 5. Those with a job come first as long as qualities differ by less than 100.
    view.list.array = staff.sort(highestFirst(({ job, quality }) => (job > 0 ? 100 : 0) + quality));
    view.view_empty.visible = staff.length === 0;
    // This also drops a step that was chosen but not yet paid, because the costs shown for it may
    // no longer hold.
    this.goBack();
  }

  /** The slider stands at what the department is paid. */
  private goBack(): void {
    const step = stepOf(this.type);
    this.view.slider.value = getValueByType(step);
    this.showStep(step, 0);
  }

  private showStep(step: number, extra: number): void {
    const { view, type } = this;
    this.extra = extra;
    view.txt_rate.text = `${stateRate(step)}%`;
    view.txt_salary.text = `${TextHelper.sampleNum(app.staffMgr.getBuMenSalaryByType(type, step))}/小时`;
    view.txt_pay.text = TextHelper.sampleNum(extra);
    view.box_pay.visible = view.btn_sure.visible = extra > 0;
  }

  private onRelease(): void {
    const { view, type } = this;
    const step = getTypeByValue(view.slider.value);
    const refusal = this.refusalOf(step);
    if (refusal) app.showTip(refusal);
    // A refused step costs nothing, so no shortage follows from it and the banknote page does not
    // open on top of the refusal.
    const extra = refusal ? 0 : riseOf(type, step);
    const missing = extra - app.itemMgr.getMaterialCount(itemIds.ITEM_BANKNOTE);
    // With an extra of 500 and 300 banknotes in hand, 200 are missing and are handed to the page.
    // A count that matches exactly leaves 0 and passes.
    if (missing > 0) app.open(PageId.BANKNOTE_TIP_PAGE, missing);
    if (refusal || missing > 0) {
      this.goBack();
      return;
    }
    // The slider can be let go between two steps. Going from value to step and back puts it
    // exactly on the step that will be paid.
    view.slider.value = getValueByType(step);
    this.showStep(step, extra);
  }

  private refusalOf(step: number): string {
    const { type } = this;
    if (!hasStaff(type)) return `${departments[type].name}没有员工呢，快去招募吧~~`;
    return step < stepOf(type) ? 'durav拒绝扣工资' : '';
  }

  private pay(): void {
    const { type } = this;
    const step = getTypeByValue(this.view.slider.value);
    // The step is read from the slider again. If it equals the paid one there is nothing to raise.
    if (step === stepOf(type)) return;
    // The extra goes along with the question because goBack sets the field to 0, which can happen
    // before the answer is handled.
    this.asking.ask(this.extra, () =>
      app.network.call_staff_grant_salary(JSON.stringify([type]), JSON.stringify([step])),
    );
  }

  private onPaid({ list: [change] }: OperationResult): void {
    const extra = this.asking.answered(() => !!change);
    // Leaving here comes before the change is taken apart, which would throw for an empty list.
    if (extra === undefined) return;
    const { type, cur: new_state, old: old_state } = change;
    this.goBack();
    app.open(PageId.NEWSPAPER_DAYPAY, extra, { type, new_state, old_state });
  }

  private showHint(): void {
    // A rate of 100 is the neutral point: 120 reads +20%, 85 reads -15% and 100 reads +0%.
    const more = stateRate(stepOf(this.type)) - 100;
    const change = `${more < 0 ? '-' : '+'}${Math.abs(more)}`;
    app.showTip(`此薪资为部门中所有员工的薪资，部门全体员工能力${change}%`);
  }
}
