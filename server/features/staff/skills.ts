import { StaffMgr } from '../../../src/features/staff/StaffMgr';
import { abilityOf, type Worker } from '../../../src/features/staff/worth';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { workerOf } from './staff';

const { BM_TYPE_GGB, BM_TYPE_FXB, BM_TYPE_TGB } = PlayerData;
const { STAFF_SKILL_PQ, STAFF_SKILL_PQ_NL, STAFF_SKILL_SC_PQ, STAFF_SKILL_GG_PQ, STAFF_SKILL_ZS } = StaffMgr;
/** Makes somebody abler whom his department sends out. */
const errands: Readonly<Record<number, number>> = {
  [BM_TYPE_FXB]: STAFF_SKILL_SC_PQ,
  [BM_TYPE_GGB]: STAFF_SKILL_GG_PQ,
  [BM_TYPE_TGB]: STAFF_SKILL_ZS,
};

/** What somebody's skills of a type add. */
export const ownSkill = ({ temp }: Pick<Worker, 'temp'>, type: number): number =>
  (temp?.skill ?? [])
    .map((skill: number) => TemplateStore.getStaff_skillTempById(skill))
    .reduce((sum, row) => (row?.type === type ? sum + row.effect : sum), 0);

/** What the skills of a type add of those who work in a department. */
export const skillOf = (player: Player, type: number, department: number): number =>
  TemplateStore.data.tb_job
    .filter((job) => job.type === department)
    .flatMap(({ id }) => workerOf(player, player.data.GetbuildJobStaff(id - 1)) ?? [])
    .reduce((sum, worker) => sum + ownSkill(worker, type), 0);

/** How able somebody is whom a department sends out. */
export function errandAbility(worker: Worker, department: number): number {
  const percent = ownSkill(worker, STAFF_SKILL_PQ) + ownSkill(worker, errands[department]);
  return Math.floor((abilityOf(worker) * (100 + percent)) / 100) + ownSkill(worker, STAFF_SKILL_PQ_NL);
}
