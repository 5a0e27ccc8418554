import { app } from '../../core/base/app';
import { highestFirst } from '../../core/base/highestFirst';
import { SystemId } from '../../ui/registry/SystemId';
import type { StaffMember } from '../staff/StaffMember';

/** What somebody of the staff is wanted for. */
export const StaffTask = { ANY: 0, INTERVIEW: 1, BUSINESS: 2, TRIP: 3, OVERSEAS: 4 } as const;

export interface StaffFilter {
  /** The attribute that he must be known for, 0 for any. */
  readonly tfB_limit: number;
}

export interface StaffChoice {
  readonly staff: StaffMember;
  readonly force: number;
  readonly g_info: StaffFilter | null;
  readonly type: number;
  /** The ids of those who are taken already. */
  readonly arg: readonly number[];
}

/** Leads to the search for new staff of a department. */
export interface StaffJump {
  readonly isJump: true;
  readonly build_id: number;
}

/** By task: the department, the points of action that make somebody useful, the offer when nobody has them. */
const tasks: Readonly<Record<number, readonly [department: number, points: number, offer: number]>> = {
  [StaffTask.BUSINESS]: [4, 3, 34],
  [StaffTask.TRIP]: [2, 1, 33],
  [StaffTask.OVERSEAS]: [3, 1, 32],
};
const jumps = [1, 1, 4, 2, 3];

/** Whom the player can choose for a task, the best first. */
export function pveStaffList(
  info: StaffFilter | null,
  type = 0,
  taken: readonly number[] = [],
  withJump = false,
): (StaffChoice | StaffJump)[] {
  const { staffMgr, guideMgr, network } = app;
  const attribute = info?.tfB_limit ?? 0;
  const task = tasks[type];
  const able = staffMgr
    .getStaffList()
    .filter(({ temp }) => attribute === 0 || temp?.attribute[0] === attribute)
    .filter(({ temp }) => !task || temp?.title.includes(task[0]));
  const rows: (StaffChoice | StaffJump)[] = able
    .map((staff) => ({
      staff,
      force: staffMgr.getStaffAbilityByIndex(staff),
      g_info: info,
      type,
      arg: taken,
    }))
    .sort(highestFirst(({ force, staff }) => force + staff.quality));
  const areTired = !task || !able.some(({ action }) => action >= task[1]);
  if (task && areTired) network.call_cost_push_gift(task[2], 0, 0, '');
  const canJump = withJump && areTired && type < jumps.length;
  if (canJump && guideMgr.getSysopen(SystemId.SYS_YGZM2, false))
    rows.push({ isJump: true, build_id: jumps[type] });
  return rows;
}
