import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import { Protocol } from '../../net/protocol/Protocol';
import type { Scope } from '../page/Scope';

/** A ranking as the server tells it. */
export interface Ranking<Entry> {
  /** From the first place on. */
  readonly entries: readonly Entry[];
  /** The player's own place and what he has, 0 for none. */
  readonly place: number;
  readonly value: number;
  /** What some rankings tell beside these. */
  readonly more: Readonly<Record<string, any>>;
}

/**
 * Asks for the first places of a ranking. Until the scope ends, its owner takes every answer about it, and none that
 * another page has asked for. The result asks again.
 */
export function askRanking<Owner extends object, Entry = any>(
  scope: Scope<Owner>,
  type: number,
  count: number,
  take: (this: Owner, ranking: Ranking<Entry>) => unknown,
): () => void {
  scope.receive(Protocol.SMSG_GET_RANK_INFO_RESULT, function (_, { typ, data }) {
    const answer = typ === type ? readObject(data) : undefined;
    if (!answer) return;
    const { rank, my_rank, my_val, ...more } = answer;
    const entries = Array.isArray(rank) ? rank : [];
    take.call(this, { entries, place: Number(my_rank) || 0, value: Number(my_val) || 0, more });
  });
  const ask = () => app.network.call_get_rank_info(type, 1, count);
  ask();
  return ask;
}

/** The entries before the first place that nobody has taken. */
export function takenPlaces<Entry extends { guid?: unknown }>(entries: readonly Entry[]): readonly Entry[] {
  const end = entries.findIndex(({ guid }) => !guid);
  return end < 0 ? entries : entries.slice(0, end);
}
