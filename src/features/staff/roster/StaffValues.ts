import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { StaffMember } from '../StaffMember';
import { abilityOf, attributeOf, benefitOf, salaryOf } from '../worth';
import { StaffRoster } from './StaffRoster';

type Staff = StaffMember | number;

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
    return record ? abilityOf(record, level, stars, withState) : 0;
  }
  /** What his state adds to that. */
  getStaffAbilityDiffByIndex(index: number): number {
    return this.getStaffAbilityByIndex(index) - this.getStaffAbilityByIndex(index, 0, 0, false);
  }

  /** What somebody earns for the company in a minute. */
  getXyByIndex(staff: Staff, level = 0, stars = 0): number {
    const record = this.recordOf(staff);
    return record ? benefitOf(record, level, stars) : 0;
  }

  /** What somebody gets in an hour, at one of the salary rates of the departments or (-1) at none. */
  getSalaryByIndex(staff: Staff, level = 0, stars = 0, rate = -1): number {
    const record = this.recordOf(staff);
    return record ? salaryOf(record, level, stars, rate) : 0;
  }

  /** The attribute that somebody is known for. */
  getAttrByIndex(staff: Staff, stars = 0): number {
    const record = this.recordOf(staff);
    return record ? attributeOf(record, stars) : 0;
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
    const player = app.player;
    return jobRows(type)
      .map(({ id }) => player.GetbuildJobStaff(id - 1))
      .filter((id) => id > 0);
  }

  /** What everybody gets in an hour who can serve there, at the salary rate of the department or another one. */
  getBuMenSalaryByType(type: number, rate = -1): number {
    const own = rate === -1 ? app.player.GetBuildSalaryRate(type - 1) : rate;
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
