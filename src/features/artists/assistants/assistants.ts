import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export interface Assistant {
  /** The artist who assists. */
  id: number;
  /** Counts through both groups. */
  place: number;
  /** The place of the attribute that he raises. */
  group: 0 | 1;
}

export const assistantsOf = ({ zhushou_pos1, zhushou_pos2 }: Row<'tb_artist'>): Assistant[] => [
  ...zhushou_pos1.map((id, i) => ({ id, place: i, group: 0 as const })),
  ...zhushou_pos2.map((id, i) => ({ id, place: zhushou_pos1.length + i, group: 1 as const })),
];

/** What an assistant adds at a level, by the qualities of both. */
export const assistantBonus = (quality: number, level: number, { quality: own }: Row<'tb_artist'>): number =>
  TemplateStore.getStarHelperSort(quality, level)?.[`pos${own}`] ?? 0;

/** The parts of his contract that a level takes; the first is free. Nothing when there is no such level. */
export function levelCost(quality: number, level: number, assistant: Row<'tb_artist'>): number[] | undefined {
  const row = TemplateStore.getStarHelperSort(quality, level);
  if (!row) return undefined;
  return level > 1 ? [assistant.contract, row[`pos${assistant.quality}_cost`]] : [];
}
