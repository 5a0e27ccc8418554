import { itemIds } from '../../../content/tables/ids';
import { isUnlocked, type Worker } from '../../../src/features/staff/worth';
import { ItemData } from '../../../src/objects/player/ItemData';
import type { Row } from '../../../src/templates/rows';
import { found } from '../../game/found';
import { give, keep } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const DISMISSED = 0;
/** Staff whom a grown company has yet to find, and one whom it has sent away. */
const MISSING = [9, 11, 13, 16, 17, 18, 20];
const GONE = 7;

/** Somebody whom the company has, dismissed or not. */
export function memberOf({ staff }: Player, id: number): Worker | undefined {
  const place = id - 1;
  const temp = TemplateStore.getStaffTempById(id);
  if (!temp || staff.GetStaffId(place) !== id) return undefined;
  return {
    temp,
    isOwned: true,
    lv: staff.GetStaffLevel(place),
    star: staff.GetStaffStar(place),
    state: staff.GetStaffState(place),
  };
}

/** Those whom the company has never had. */
export const strangersTo = ({ staff }: Player): Row<'tb_staff'>[] =>
  TemplateStore.data.tb_staff.filter(({ id }) => staff.GetStaffId(id - 1) === 0);

export const isDismissed = ({ staff }: Player, id: number): boolean => staff.GetStaffFlag(id - 1, DISMISSED);
export const setDismissed = ({ staff }: Player, id: number, is: boolean): void =>
  staff.SetStaffFlag(id - 1, DISMISSED, is);

/** Somebody who is there for work. */
export const workerOf = (player: Player, id: number): Worker | undefined =>
  isDismissed(player, id) ? undefined : memberOf(player, id);

export function hire(player: Player, id: number, level = 1, stars = 1): void {
  const { staff } = player;
  staff.SetStaffId(id - 1, id);
  staff.SetStaffLevel(id - 1, level);
  staff.SetStaffStar(id - 1, stars);
  join(player, id);
}

/** Whoever comes in the middle of a day works as well as his department is paid today. */
export function join({ data, staff }: Player, id: number): void {
  const title = TemplateStore.getStaffTempById(id)?.title ?? [];
  staff.SetStaffState(id - 1, Math.max(0, ...title.map((type) => data.GetBuildSalaryRate(type - 1))));
}

/** The diamonds that it costs to win somebody back. Whoever comes a second time is worth as much. */
export const recoveryPrice = (id: number): number =>
  TemplateStore.getConfigTempById(1)!.yg_fapin_cost[(TemplateStore.getStaffTempById(id)?.quality ?? 1) - 1];

export function recover(player: Player, id: number): void {
  setDismissed(player, id, false);
  join(player, id);
}

keep(ItemData.ITEM_TYPE_STAFF, {
  count: ({ staff }, { pos }) => (staff.GetStaffId(pos - 1) > 0 ? 1 : 0),
  add(player, { pos }) {
    if (workerOf(player, pos)) give(player, [itemIds.diamond, recoveryPrice(pos)]);
    else if (memberOf(player, pos)) recover(player, pos);
    else hire(player, pos);
  },
  turn: (player, { id, pos }, count) =>
    workerOf(player, pos) ? [itemIds.diamond, recoveryPrice(pos)] : [id, count],
});

// Two people work for a new company; a grown one has many, and the first jobs are taken.
found((player, isGrown) => {
  const { staff, data } = player;
  for (const { id } of TemplateStore.data.tb_staff) {
    if (isGrown ? MISSING.includes(id) : id > 2) continue;
    hire(player, id, isGrown ? 1 + ((id * 3) % 25) : 1, isGrown ? 1 + (id % 4) : 1);
    staff.SetStaffState(id - 1, id % 3);
  }
  if (!isGrown) return;
  data.SetSignaturePen(200);
  setDismissed(player, GONE, true);
  for (const job of TemplateStore.data.tb_job) {
    const type = job.type - 1;
    const free = TemplateStore.data.tb_staff.find(
      ({ id, title }) => title.includes(job.type) && workerOf(player, id) && staff.GetStaffJobs(id - 1) === 0,
    );
    if (!free || job.pos > 1 || !isUnlocked(job, data.GetbuildLv(type), data.GetBuildExtendLv(type)))
      continue;
    staff.SetStaffJobs(free.id - 1, job.id);
    data.SetbuildJobStaff(job.id - 1, free.id);
  }
});
