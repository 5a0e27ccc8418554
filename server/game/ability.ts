import type { Player } from './Player';
import { TemplateStore } from './tables';

/** The ability of a department, as far as its grade lets it count. */
export function usefulAbility({ data }: Player, department: number): number {
  const ability = data.GetBuMenFight(department - 1);
  const steps = TemplateStore.getQiye_zongheTempById(data.GetCompanyScale())?.bumen_nengli ?? [];
  const grade = steps.filter((step) => ability >= step).length - 1;
  const rate = TemplateStore.getQiye_configTempById(1)?.work_number[Math.max(grade, 0)] ?? 0;
  return (ability * rate) / 100;
}
