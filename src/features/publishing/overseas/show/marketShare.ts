import { highestFirst } from '../../../../core/highestFirst';
import type { Seller } from '../MarketStandings';

const NAMED = 3;

/** How a market is divided once the player has sold there. */
export interface MarketShare {
  readonly sellers: readonly Seller[];
  /** The player's place before and after, 0 for none. */
  readonly before: number;
  readonly after: number;
  readonly total: number;
  /** The parts of the first three sellers, and of all others together. */
  readonly shares: readonly number[];
  readonly ownShare: number;
  /** What is missing to the next place, or to the last one. */
  readonly gap: number;
}

export function divideMarket(
  sellers: readonly Seller[],
  added: number,
  previous: number,
  own: Omit<Seller, 'val'>,
): MarketShare {
  const placeIn = (list: readonly Seller[]) => list.findIndex(({ guid }) => guid === own.guid) + 1;
  const before = placeIn(sellers);
  const total = previous + added;
  const others = before ? sellers.filter((_, i) => i !== before - 1) : sellers;
  const mine = { ...own, val: before ? sellers[before - 1].val + added : total };
  // One less than there were, but the chart needs some.
  const kept = [...others, mine]
    .sort(highestFirst(({ val }) => val))
    .slice(0, Math.max(sellers.length - 1, NAMED));
  const all = kept.reduce((sum, { val }) => sum + val, 0);
  const part = (value: number) => (all > 0 ? value / all : 0);
  const shares = Array.from({ length: NAMED }, (_, i) => part(kept[i]?.val ?? 0));
  const after = placeIn(kept);
  return {
    sellers: kept,
    before,
    after,
    total,
    shares: [...shares, kept.slice(NAMED).reduce((sum, { val }) => sum + part(val), 0)],
    ownShare: part(total),
    gap: ((after > 0 ? kept[after - 2] : kept.at(-1))?.val ?? total) - total,
  };
}
