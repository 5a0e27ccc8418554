/*
 * Lets the player raise the salary step of each department and works out what that costs. The
 * sliders themselves hold the choice: `wanted` reads a step from them, while stepOf gives the step
 * in force, below which no department may go. After a move or a common raise, setStep brings
 * slider and rate text into line and showTotal follows. open has to run before the sliders are
 * used, since the constructor only attaches the listeners.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, type Slider, type ViewOf } from '../../../engine';
import type { Scope } from '../../../ui/page/Scope';
import { UIColor } from '../../../ui/registry/UIColor';
import { departments } from '../../departments/departments';
import { costOf, hasStaff, stateRate, stepOf } from '../../departments/pay';
import { getTypeByValue, getValueByType, TOP_STEP } from '../../departments/salaries';
import { isKnown, types } from './departmentRows';
import type { SalaryChange } from './NewspaperDaypayPage';

const banknotes = () => app.player.GetBanknote();

/** A slider for each department: whoever is paid more works better. */
export class SalaryPanel {
  /** The player has changed something, or tried to. */
  isTouched = false;

  constructor(
    private readonly view: ViewOf<'RiBaoZhouBao_RBUI'>,
    scope: Scope<object>,
  ) {
    for (const type of types)
      scope.listen(this.sliderOf(type), EngineEvent.COMPLETE, () => this.onMouseOut(type));
    scope.tap(view.btn_onekey, () => this.setSalary());
  }

  open(): void {
    for (const type of types) {
      this.view[`box_bm${type - 1}`].visible = isKnown(type);
      this.setStep(type, stepOf(type));
    }
    this.showTotal();
  }

  private sliderOf(type: number): Slider {
    // Departments count from 1 and the parts of the view from 0, so department 4 has slider3.
    return this.view[`slider${type - 1}`];
  }

  private wanted(type: number): number {
    // A slider may stop between two steps. At 75 it means step 2, and setStep then moves it to
    // 100.
    return getTypeByValue(this.sliderOf(type).value);
  }

  private setStep(type: number, step: number): void {
    this.sliderOf(type).value = getValueByType(step);
    this.view[`txt_rate${type - 1}`].text = `${stateRate(step)}%`;
  }

  /** What all departments cost as the sliders stand, or with each at least at a step. */
  getSalaryTotal(least?: number): number {
    // Departments without staff are left out. Given a least step of 1, a department already on
    // step 2 is still counted with 2.
    return types
      .filter(hasStaff)
      .reduce(
        (sum, type) =>
          sum + costOf(type, least === undefined ? this.wanted(type) : Math.max(stepOf(type), least)),
        0,
      );
  }

  private showTotal(): void {
    const total = this.getSalaryTotal();
    const { txt_total } = this.view;
    txt_total.text = TextHelper.sampleNum(total);
    txt_total.color = banknotes() >= total ? UIColor.COLOR_DARK_GREEN : UIColor.COLOR_RED;
  }

  /** A slider has been moved. It goes back if that cannot be. */
  private onMouseOut(type: number): void {
    // Set even when the move is refused, so pay then sends a request instead of just closing.
    this.isTouched = true;
    const refusal = this.refusalOf(type);
    if (refusal) app.showTip(refusal);
    // A refused slider returns to the step in force, not to where it stood before the move.
    this.setStep(type, refusal ? stepOf(type) : this.wanted(type));
    this.showTotal();
  }

  private refusalOf(type: number): string {
    if (this.wanted(type) < stepOf(type)) return 'durav拒绝扣工资';
    if (!hasStaff(type)) return `${departments[type].name}没有员工呢，快去招募吧~~`;
    // The slider still stands where it was let go, so the total already includes the new step.
    // That is why this is asked before setStep.
    return this.getSalaryTotal() > banknotes() ? '公司当前钞票不足，无法提高员工薪资发放比例~' : '';
  }

  isReachSalaryTop(): boolean {
    const staffed = types.filter(hasStaff);
    // every() is true for an empty list, so without the length a company with no staff would count
    // as being at the top.
    return staffed.length > 0 && staffed.every((type) => this.wanted(type) === TOP_STEP);
  }

  /** Raises all salaries as far as the banknotes reach. */
  setSalary(): void {
    if (this.isReachSalaryTop()) {
      app.showTip('当前所有部门员工能力发挥度均为最高~');
      return;
    }
    const empty = types.filter((type) => isKnown(type) && !hasStaff(type));
    // The top step is tried first, then step 1, and the first that can be paid is taken. With no
    // staff the total is 0, so no step is found and only the tip about missing staff can follow.
    const step = [TOP_STEP, 1].find((one) => {
      const total = this.getSalaryTotal(one);
      return total > 0 && total <= banknotes();
    });
    if (step === undefined && types.some(hasStaff)) {
      app.showTip('公司当前钞票不足，无法同步提高员工薪资发放比例~');
      return;
    }
    if (step !== undefined) {
      this.isTouched = true;
      // Math.max keeps a department that already stands higher than the common step.
      for (const type of types) if (!empty.includes(type)) this.setStep(type, Math.max(stepOf(type), step));
      this.showTotal();
    }
    const names = empty.map((type) => departments[type].name).join('');
    if (names) app.showTip(`${names}没有员工呢，快去招募吧~`);
  }

  /** What is to be paid. Without the banknotes for it all departments stay as they are. */
  getSalaryData(): { amount: number; changes: SalaryChange[] } {
    // The banknotes may have shrunk since the sliders were set. If even the steps in force cost
    // too much, the amount becomes 0, but the changes still name each department.
    if (this.getSalaryTotal() > banknotes()) for (const type of types) this.setStep(type, stepOf(type));
    const total = this.getSalaryTotal();
    const changes = types.map((type) => ({ type, new_state: this.wanted(type), old_state: stepOf(type) }));
    return { amount: total > banknotes() ? 0 : total, changes };
  }
}
