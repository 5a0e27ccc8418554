import { readObject } from '../../../core/readJson';

/** Somebody who sells in a market, as the server tells of him. */
export interface Seller {
  readonly guid: string;
  readonly name: string;
  readonly head: string;
  readonly val: number;
}

export interface Standing {
  /** The player's place, 999 for none. */
  readonly rank: number;
  /** What part of the best sellers' sales is his. */
  readonly share: number;
  readonly sale: number;
  readonly sellers: readonly Seller[] | undefined;
}

/** Whatever a ranking's answer holds. */
export interface RankAnswer {
  readonly rank: readonly Seller[] | undefined;
  /** 0 for none. */
  readonly my_rank: number;
  readonly my_val: number;
}

const RANKINGS = 30;
const LAST_MARKET = 4;
export const NOWHERE = 999;
/** So many sellers share a market, and are paid at the end of the week. */
export const SHOWN = 7;
/** The rankings in the order in which they are shown. */
export const rankTypes = [31, 33, 32] as const;

/** The market that a ranking is about, 0 for another kind of ranking. */
export function marketOf(type: number): number {
  const market = type - RANKINGS;
  return market >= 1 && market <= LAST_MARKET ? market : 0;
}

export function readRanks(text: string): RankAnswer {
  const { rank, my_rank, my_val } = readObject(text) ?? {};
  return {
    rank: Array.isArray(rank)
      ? rank.filter(Boolean).map(({ guid, name, head, val }) => ({
          guid: `${guid ?? ''}`,
          name: `${name ?? ''}`,
          head: `${head ?? ''}`,
          val: Number(val) || 0,
        }))
      : undefined,
    my_rank: Number(my_rank) || 0,
    my_val: Number(my_val) || 0,
  };
}

const nothing: Standing = { rank: NOWHERE, share: 0, sale: 0, sellers: undefined };

/** How the player stands in each market, as far as the server has told. */
export class MarketStandings {
  private readonly known = new Map<number, Standing>();

  of(market: number): Standing {
    return this.known.get(market) ?? nothing;
  }

  take(market: number, { rank, my_rank, my_val }: RankAnswer): void {
    const all = (rank ?? []).slice(0, SHOWN).reduce((sum, { val }) => sum + val, 0);
    const isShown = my_rank > 0 && my_rank <= SHOWN;
    this.known.set(market, {
      rank: my_rank || NOWHERE,
      share: isShown && all > 0 ? my_val / all : 0,
      sale: my_val,
      sellers: rank,
    });
  }
}
