import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { StaffMgr } from './StaffMgr';
import { abilityOf, type Worker } from './worth';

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

/** How able somebody is whom a department sends out. */
export function errandAbility(worker: Worker, department: number): number {
  const percent = ownSkill(worker, STAFF_SKILL_PQ) + ownSkill(worker, errands[department]);
  return Math.floor((abilityOf(worker) * (100 + percent)) / 100) + ownSkill(worker, STAFF_SKILL_PQ_NL);
}
