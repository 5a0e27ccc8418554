import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

export const isObtained = ({ id }: Row<'tb_guanghui'>): boolean => app.player.GetShowTimeBit(id - 1);

/** Of each kind the highest honour that the player has, or else the first one that he can reach. */
export function shownHonours(): Row<'tb_guanghui'>[] {
  const shown = new Map<number, Row<'tb_guanghui'>>();
  for (const row of TemplateStore.data.tb_guanghui ?? []) {
    const other = shown.get(row.type);
    if (!other || isBetter(row, other)) shown.set(row.type, row);
  }
  return [...shown.values()];
}

function isBetter(row: Row<'tb_guanghui'>, other: Row<'tb_guanghui'>): boolean {
  if (isObtained(row) !== isObtained(other)) return isObtained(row);
  return isObtained(row) ? row.target > other.target : row.target < other.target;
}
