import type { Player } from '../../game/Player';
import { readFields } from '../../game/readList';

/** Keeps what went into the training of an artist: it is given back when he begins anew. */
export function spendOn({ stars }: Player, artist: number, cost: readonly number[]): void {
  const spent = readFields(stars.GetStarSubItem(artist - 1)) as Record<string, number>;
  for (let i = 0; i + 1 < cost.length; i += 2) spent[cost[i]] = (spent[cost[i]] ?? 0) + cost[i + 1];
  stars.SetStarSubItem(artist - 1, JSON.stringify(spent));
}
