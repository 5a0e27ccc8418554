import type { Row } from '../../../templates/rows';

/** What a record adds to an artist, by attribute. The record names them by their place among his, from 1. */
export function recordBonuses(
  { only_collect_add }: Row<'tb_changpian'>,
  { attr_type }: Row<'tb_artist'>,
): [type: number, add: number][] {
  const bonuses: [number, number][] = [];
  for (let i = 0; i + 1 < only_collect_add.length; i += 2)
    bonuses.push([attr_type[only_collect_add[i] - 1], only_collect_add[i + 1]]);
  return bonuses;
}
