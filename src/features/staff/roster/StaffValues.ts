import { app } from '../../../core/base/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { StaffMember } from '../StaffMember';
import { StaffRoster } from './StaffRoster';

type Staff = StaffMember | number;

/** The rows of the level and of the stars of somebody; 0 stands for those that he has. */
function steps({ lv, star, quality }: StaffMember, level = 0, stars = 0) {
  return [
    TemplateStore.getStaff_lvTempSort(level || lv, quality),
    TemplateStore.getStaff_StarTempSort(stars || star, quality),
  ] as const;
}

const jobRows = (type: number): Row<'tb_job'>[] =>
  (TemplateStore.data.tb_job ?? []).filter((job) => job.type === type);

/** What the staff can do, bring and cost: whole numbers, by record or by its place. */
export class StaffValues extends StaffRoster {
  protected recordOf(staff: Staff): StaffMember | null {
    return staff instanceof StaffMember ? staff : this.getStaffByIndex(staff);
  }

  /** How able somebody is. His state counts unless `withState` is off. */
  getStaffAbilityByIndex(staff: Staff, level = 0, stars = 0, withState = true): number {
    const record = this.recordOf(staff);
    if (!record) return 0;
    const base: number = record.temp?.ability ?? 0;
    if (!record.isOwned) return base;
    const [step, star] = steps(record, level, stars);
    const rates = withState ? TemplateStore.getStaff_configTempById(1)?.state_rate : undefined;
    let ability = base + (step?.total_ability ?? 0);
    if (star) ability = (ability * (star.total_ability + 100)) / 100;
    if (rates) ability = (ability * (rates[record.state] ?? 100)) / 100;
    // [type, value …]: the last value.
    const attribute: number | undefined = record.temp?.attribute?.at(-1);
    if (star && attribute !== undefined) ability *= 1 + 0.001 * (attribute + star.total_attr);
    return Math.floor(ability);
  }
  /** What his state adds to that. */
  getStaffAbilityDiffByIndex(index: number): number {
    return this.getStaffAbilityByIndex(index) - this.getStaffAbilityByIndex(index, 0, 0, false);
  }

  /** What somebody earns for the company in a minute. */
  getXyByIndex(staff: Staff, level = 0, stars = 0): number {
    const record = this.recordOf(staff);
    if (!record?.temp) return 0;
    const [step, star] = steps(record, level, stars);
    const benefit = record.temp.xiaoyi + (step?.total_benefit ?? 0);
    return Math.floor(star ? (benefit * (star.total_benefit + 100)) / 100 : benefit);
  }

  /** What somebody gets in an hour, at one of the salary rates of the departments or (-1) at none. */
  getSalaryByIndex(staff: Staff, level = 0, stars = 0, rate = -1): number {
    const record = this.recordOf(staff);
    if (!record) return 0;
    if (!record.isOwned) return record.temp?.salary ?? 0;
    const [step, star] = steps(record, level, stars);
    if (!record.temp || !step || !star) return 0;
    const salary = record.temp.salary + (step.total_salary * (100 + star.total_salary)) / 100;
    const ratio = rate === -1 ? 100 : (TemplateStore.getStaff_configTempById(1)?.salary_ratio[rate] ?? 100);
    return Math.floor((salary * ratio) / 100);
  }

  /** The attribute that somebody is known for. */
  getAttrByIndex(staff: Staff, stars = 0): number {
    const record = this.recordOf(staff);
    if (!record?.temp) return 0;
    const [, star] = steps(record, 0, stars);
    return Math.floor((record.temp.attribute?.[1] ?? 0) + (star?.total_attr ?? 0));
  }

  getMaxStaffAbility(): StaffMember | null {
    let best: StaffMember | null = null;
    let most = -1;
    for (const staff of this.getStaffList(true)) {
      const ability = this.getStaffAbilityByIndex(staff);
      if (ability <= most) continue;
      most = ability;
      best = staff;
    }
    return best;
  }

  calcStaffForce(): number {
    return this.getStaffList().reduce((sum, staff) => sum + this.getStaffAbilityByIndex(staff), 0);
  }

  // Departments.

  getBuMenJobList(type: number): Row<'tb_job'>[] {
    return jobRows(type);
  }

  /** The ids of those who have been appointed there. */
  getBuMenStaffByType(type: number): number[] {
    const player = app.objectMgr.mainPlayerData;
    return jobRows(type)
      .map(({ id }) => player.GetbuildJobStaff(id - 1))
      .filter((id) => id > 0);
  }

  /** What everybody gets in an hour who can serve there, at the salary rate of the department or another one. */
  getBuMenSalaryByType(type: number, rate = -1): number {
    const own = rate === -1 ? app.objectMgr.mainPlayerData.GetBuildSalaryRate(type - 1) : rate;
    return this.getStaffsByPost(type).reduce(
      (sum, staff) => sum + this.getSalaryByIndex(staff, 0, 0, own),
      0,
    );
  }
  getBuMenSalary(type: number, hours: number, ratio: number): number {
    return Math.floor(
      this.getStaffsByPost(type).reduce(
        (sum, staff) => sum + this.getSalaryByIndex(staff) * hours * ratio,
        0,
      ),
    );
  }

  /** What the skills of a type bring to a department. */
  getBuildSkillAddByType(type: number, skillType: number): number {
    return this.getBuMenStaffByType(type)
      .map((id) => this.getStaffByIndex(id - 1))
      .flatMap((staff) => (staff?.job ? (staff.temp?.skill ?? []) : []))
      .map((skill: number) => TemplateStore.getStaff_skillTempById(skill))
      .reduce((sum, row) => (row?.type === skillType ? sum + row.effect : sum), 0);
  }
  /** The type of a skill. */
  getEffectBySkillId(skill: number): number {
    return TemplateStore.getStaff_skillTempById(skill)?.type ?? 0;
  }
}
