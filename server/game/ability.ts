import { scaleHelp } from '../../src/objects/company/scaleHelp';
import type { Player } from './Player';
import { TemplateStore } from './tables';

/** How able a department is for the scale of its company, from 0. */
export function gradeOf({ data }: Player, department: number): number {
  const steps = TemplateStore.getQiye_zongheTempById(data.GetCompanyScale())?.bumen_nengli ?? [];
  return Math.max(steps.filter((step) => data.GetBuMenFight(department - 1) >= step).length - 1, 0);
}

/** The ability of a department, as far as its grade lets it count. */
export function usefulAbility(player: Player, department: number): number {
  const rate = TemplateStore.getQiye_configTempById(1)?.work_number[gradeOf(player, department)] ?? 0;
  return (player.data.GetBuMenFight(department - 1) * rate) / 100;
}

export const helpOf = ({ data }: Player, kind: number): number => scaleHelp(data.GetCompanyScale(), kind);
