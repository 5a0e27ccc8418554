import { ownSkill } from '../../../src/features/staff/errands';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { workerOf } from './staff';

/** What the skills of a type add of those who work in a department. */
export const skillOf = (player: Player, type: number, department: number): number =>
  TemplateStore.data.tb_job
    .filter((job) => job.type === department)
    .flatMap(({ id }) => workerOf(player, player.data.GetbuildJobStaff(id - 1)) ?? [])
    .reduce((sum, worker) => sum + ownSkill(worker, type), 0);
