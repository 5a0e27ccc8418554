import { MusicData } from '../../objects/company/MusicData';
import { TemplateStore } from '../../templates/TemplateStore';
import { ownCompany } from '../recording/rules/Company';

/** Scores from which a record has each grade. */
export function thresholds(isGold: boolean): readonly number[] {
  const row = TemplateStore.getLz2_guochangTempById(ownCompany.scale);
  return (isGold ? row?.record_gold_score : row?.record_base_score) ?? [];
}

/** How far a score has come from its grade to the next, 0 to 1. */
export function progress(score: number, grade: number, steps: readonly number[]): number {
  const lower = grade <= MusicData.SALES_TYPE_ZHIXIAO ? 0 : (steps[grade - 1] ?? 0);
  const upper = steps[grade] ?? steps[grade - 1] ?? 0;
  return upper > lower ? Math.min(Math.max((score - lower) / (upper - lower), 0), 1) : 1;
}
