import { found } from '../../game/found';
import { keep } from '../../game/goods';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const ITEM_TYPE_STAFF = 19;
/** Staff whom a grown company has yet to find. */
const MISSING = [12, 15];

function hire({ staff }: Player, id: number, level = 1): void {
  staff.SetStaffId(id - 1, id);
  staff.SetStaffLevel(id - 1, level);
  staff.SetStaffStar(id - 1, 1);
}

keep(ITEM_TYPE_STAFF, {
  count: ({ staff }, { pos }) => (staff.GetStaffId(pos - 1) > 0 ? 1 : 0),
  add(player, { pos }) {
    if (player.staff.GetStaffId(pos - 1) === 0) hire(player, pos);
  },
});

// Two people work for a new company; a grown one has nearly everybody, and the first jobs are taken.
found((player, isGrown) => {
  const { staff, data } = player;
  for (const { id } of TemplateStore.data.tb_staff) {
    if (isGrown ? MISSING.includes(id) : id > 2) continue;
    hire(player, id, isGrown ? 1 + ((id * 3) % 25) : 1);
    staff.SetStaffState(id - 1, id % 3);
  }
  for (const { id, type } of isGrown ? TemplateStore.data.tb_job : []) {
    const free = TemplateStore.data.tb_staff.find(
      (row) =>
        row.title.includes(type) && staff.GetStaffId(row.id - 1) > 0 && staff.GetStaffJobs(row.id - 1) === 0,
    );
    if (!free || id % 4 > 2) continue;
    staff.SetStaffJobs(free.id - 1, id);
    data.SetbuildJobStaff(id - 1, free.id);
  }
});
