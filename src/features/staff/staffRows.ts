import { app } from '../../core/app';
import { highestFirst } from '../../core/highestFirst';
import { TemplateStore } from '../../templates/TemplateStore';
import { BuildingId } from '../../ui/registry/BuildingId';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import type { StaffMember } from './StaffMember';

/** What somebody is wanted for. */
export const StaffTask = { ANY: 1, AUCTION: 2, TRIP: 3, ABROAD: 4 } as const;

/** Somebody who can be chosen. */
export interface StaffChoice {
  readonly staff: StaffMember;
  readonly force: number;
  readonly type: number;
  /** Those whom the page that asks has chosen already. */
  readonly arg: readonly number[];
}

/** The way to more staff of a department. */
export interface StaffJump {
  readonly isJump: true;
  readonly build_id: number;
}

export type StaffPick = StaffChoice | StaffJump;

interface Task {
  readonly department: number;
  /** What the task takes at least out of somebody. */
  readonly action: number;
  /** The offer for a player whose staff is tired. */
  readonly gift: number;
}

const tasks: Readonly<Record<number, Task>> = {
  [StaffTask.AUCTION]: { department: BuildingId.BUILD_TUIGUANG, action: 3, gift: 34 },
  [StaffTask.TRIP]: { department: BuildingId.BUILD_GONGGUAN, action: 1, gift: 33 },
  [StaffTask.ABROAD]: { department: BuildingId.BUILD_FAXING, action: 1, gift: 32 },
};

/** Whom the player can choose, the best first. `attribute` is what he must be known for, 0 for anything. */
export function pveStaffList(
  attribute: number,
  type: number,
  arg: readonly number[],
  addJump: boolean,
): StaffPick[] {
  const task = tasks[type];
  const rows: StaffChoice[] = app.staffMgr
    .getStaffList()
    .filter(({ temp }) => !attribute || temp?.attribute[0] === attribute)
    .filter(({ temp }) => !task || temp?.title.includes(task.department))
    .map((staff) => ({ staff, force: app.staffMgr.getStaffAbilityByIndex(staff), type, arg }))
    .sort(highestFirst(({ force, staff }) => force + staff.quality));
  if (!task || rows.some(({ staff }) => staff.action >= task.action)) return rows;
  app.network.call_cost_push_gift(task.gift, 0, 0, '');
  return addJump && isOpen(SystemId.SYS_YGZM2)
    ? [...rows, { isJump: true, build_id: task.department }]
    : rows;
}

const gradeIn = (steps: readonly number[], ability: number): number => {
  const grade = steps.findIndex((step) => ability < step);
  return grade < 0 ? 5 : grade;
};

/** How well somebody suits his task, from 0 to 5. */
export function gradeOf({ type, force }: StaffChoice): number | undefined {
  const scale = TemplateStore.getQiye_zongheTempById(app.player.GetCompanyScale());
  if (type === StaffTask.ANY) return undefined;
  if (type !== StaffTask.TRIP)
    return scale ? gradeIn(type === StaffTask.AUCTION ? scale.jp_worker : scale.hwfx_worker, force) : 1;
  const sections: readonly number[] = TemplateStore.getDevelop_configTempById(1)?.staff_ability_section ?? [];
  const percent = scale ? (100 * force) / scale.staff_ability : -1;
  return Math.max(sections.filter((section) => section <= percent).length, 1);
}

/** What keeps somebody from his task, as his row says it and as a tap on it is answered. */
export function hindranceOf({ type, staff, arg }: StaffChoice): [mark: string, tip: string] | undefined {
  const needed =
    type === StaffTask.AUCTION ? (TemplateStore.getBusiness_configTempById(1)?.xingdongli ?? 0) : 1;
  if (arg.includes(staff.id)) return ['已上阵', '员工已上阵'];
  if (type === StaffTask.ANY) return undefined;
  if (type !== StaffTask.TRIP && staff.isAtWork) return ['正在工作', '员工正在工作中...'];
  return staff.action < needed ? ['行动力不足', '员工行动力不足...'] : undefined;
}
