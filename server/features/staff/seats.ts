/*
 * Gives staff their jobs and keeps the strength and income of the departments in line with them.
 * Who has which job is stored both with the worker and with the job, 0 meaning none, so both sides
 * have to change together. A follower compares what the workers of a department are worth with
 * what was last booked.
 */
import { abilityOf, benefitOf, isUnlocked } from '../../../src/features/staff/worth';
import { follow } from '../../game/follow';
import { earnMore } from '../../game/income';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { workerOf } from './staff';

declare module '../../game/Player' {
  interface Memory {
    /** What each department has by those who work there: ability and income. */
    seated: Record<number, readonly [number, number]>;
  }
}

const departments = [1, 2, 3, 4];

/** Nobody has the job any more. */
export function leave({ data, staff }: Player, job: number): void {
  if (job === 0) return;
  const id = data.GetbuildJobStaff(job - 1);
  if (id > 0) staff.SetStaffJobs(id - 1, 0);
  data.SetbuildJobStaff(job - 1, 0);
}

on('staff_nominate', (player, { staff_id: id, job_id }) => {
  const { data, staff } = player;
  const job = TemplateStore.getJobTempById(job_id);
  if (!job || !workerOf(player, id)?.temp?.title.includes(job.type)) return;
  if (!isUnlocked(job, data.GetbuildLv(job.type - 1), data.GetBuildExtendLv(job.type - 1))) return;
  // Whoever already has the job keeps it, without being taken out and put back.
  if (data.GetbuildJobStaff(job_id - 1) === id) return;
  // First he leaves his old job, then the present holder leaves this one; otherwise a worker or a
  // job would be entered twice.
  leave(player, staff.GetStaffJobs(id - 1));
  leave(player, job_id);
  staff.SetStaffJobs(id - 1, job_id);
  data.SetbuildJobStaff(job_id - 1, id);
});

function seatedIn(player: Player, type: number): readonly [ability: number, income: number] {
  const workers = TemplateStore.data.tb_job
    .filter((job) => job.type === type)
    .flatMap(({ id }) => workerOf(player, player.data.GetbuildJobStaff(id - 1)) ?? []);
  return [
    workers.reduce((sum, worker) => sum + abilityOf(worker), 0),
    workers.reduce((sum, worker) => sum + benefitOf(worker), 0),
  ];
}

// A department is as good as those who work there.
follow((player) => {
  const { data, memory } = player;
  memory.seated ??= {};
  for (const type of departments) {
    const [ability, income] = seatedIn(player, type);
    const [before, earned] = memory.seated[type] ?? [0, 0];
    if (ability === before && income === earned) continue;
    memory.seated[type] = [ability, income];
    // Only the difference is booked, so other sources of strength stay: from 120 to 150 adds 30,
    // an emptied department loses its share.
    data.SetBuMenFight(type - 1, data.GetBuMenFight(type - 1) + ability - before);
    earnMore(player, type, income - earned);
  }
});
