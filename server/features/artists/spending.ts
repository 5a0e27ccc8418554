import { pairsOf } from '../../../src/core/pairs';
import type { Player } from '../../game/Player';
import { readFields } from '../../game/readList';

/** Keeps what went into the training of an artist: it is given back when he begins anew. */
export function spendOn({ stars }: Player, artist: number, cost: readonly number[]): void {
  const spent = readFields(stars.GetStarSubItem(artist - 1)) as Record<string, number>;
  for (const [item, count] of pairsOf(cost)) spent[item] = (spent[item] ?? 0) + count;
  stars.SetStarSubItem(artist - 1, JSON.stringify(spent));
}
