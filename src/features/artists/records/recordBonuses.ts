import { pairsOf } from '../../../core/pairs';
import type { Row } from '../../../templates/rows';

/** What a record adds to an artist, by attribute. The record names them by their place among his, from 1. */
export function recordBonuses(
  { only_collect_add }: Row<'tb_changpian'>,
  { attr_type }: Row<'tb_artist'>,
): [type: number, add: number][] {
  return pairsOf(only_collect_add).map(([place, add]) => [attr_type[place - 1], add]);
}
