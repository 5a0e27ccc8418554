import { app } from '../../core/app';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { StaffChances } from './roster/StaffChances';
import type { StaffMember } from './StaffMember';

const departments = ['录音', '公关', '市场', '商务'];
const professions = 'DJ 调音 作曲 作词 编辑 渠道 执行 推广 穿搭 美妆 策划 摄影 销售 商务 营销 客服'.split(
  ' ',
);
const attributes = ['创意', '口才', '营销'];
const attributeIcons = ['cy', 'kc', 'yw'].map((name) => `ui/icon/ygsx_${name}.png`);
const states = ['一般', '积极', '爆棚'];

/** The company's staff. Fires `CHANGE`, after an update with the places of those who changed. */
export class StaffMgr extends StaffChances {
  /** Somebody has been chosen for a job, or no longer. Values: his place, and whether. */
  static readonly EVENT_SELECT_STAFF = 'event_select_staff';

  // What the skills of the staff are good for, by type.
  static readonly STAFF_SKILL_LZ1 = 1;
  static readonly STAFF_SKILL_LZ2 = 2;
  static readonly STAFF_SKILL_HXFS = 3;
  static readonly STAFF_SKILL_SW_YYB = 4;
  static readonly STAFF_SKILL_SC_PQ = 5;
  static readonly STAFF_SKILL_GG_PQ = 6;
  static readonly STAFF_SKILL_SW_CM = 7;
  static readonly STAFF_SKILL_PQ = 8;
  static readonly STAFF_SKILL_HWFX_CP = 9;
  static readonly STAFF_SKILL_PQ_FS = 10;
  static readonly STAFF_SKILL_CMZJ = 11;
  static readonly STAFF_SKILL_ZS = 12;
  static readonly STAFF_SKILL_FX_CP = 13;
  static readonly STAFF_SKILL_HWFX_JF = 14;
  static readonly STAFF_SKILL_PQ_NL = 15;

  selectStaff(index: number, isSelected: boolean): void {
    this.event(StaffMgr.EVENT_SELECT_STAFF, [index, isSelected]);
  }

  /** Shows somebody new, with what came with him. */
  getNewStaff(index: number, award: readonly number[] = []): void {
    this.newcomers.add(index, award);
  }
  /** Shows the next of those who are new. */
  getNewStaffs(): void {
    this.newcomers.next();
  }

  // Texts and pictures. A number that the game does not know has none.

  getTitleByType(department: number): string {
    return departments[department - 1] ?? '';
  }
  getJobByType(profession: number): string {
    return professions[profession - 1] ?? '';
  }
  getAttrByType(attribute: number): string {
    return attributes[attribute - 1] ?? '';
  }
  getAttrIconByType(attribute: number): string {
    return attributeIcons[attribute - 1] ?? '';
  }
  getStateLabelByIndex(staff: StaffMember | number): string {
    return states[this.recordOf(staff)?.state ?? -1] ?? '';
  }
  /** How well a department is paid. */
  getBuMenStateByType(department: number): string {
    return states[app.player.GetBuildSalaryRate(department - 1)] ?? '';
  }
}

ObjectManager.own(SharedDefs.TYPE_STAFF, () => app.staffMgr);
