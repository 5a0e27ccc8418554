import { app } from '../../core/base/app';
import type { AnyRow } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

export const isObtained = ({ id }: AnyRow): boolean => app.objectMgr.mainPlayerData.GetShowTimeBit(id - 1);

/** Of each kind the highest honour that the player has, or else the first one that he can reach. */
export function shownHonours(): AnyRow[] {
  const shown = new Map<number, AnyRow>();
  for (const row of TemplateStore.data.tb_guanghui ?? []) {
    const other = shown.get(row.type);
    if (!other || isBetter(row, other)) shown.set(row.type, row);
  }
  return [...shown.values()];
}

function isBetter(row: AnyRow, other: AnyRow): boolean {
  if (isObtained(row) !== isObtained(other)) return isObtained(row);
  return isObtained(row) ? row.target > other.target : row.target < other.target;
}
