import { Rank } from '../../../src/features/competitions/award/contest';
import { MusicData } from '../../../src/objects/company/MusicData';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { approachTarget, Goal } from './targets';

/** What a company has earned since a day, and how it stood then. */
export interface Book {
  banknotes: number;
  coins: number;
  /** In a minute. */
  income: number;
  force: number;
  /** The record that has sold best. */
  record?: { name: string; sale: number };
  /** How often the company was first, second and third in the award show. */
  places: [number, number, number];
}

declare module '../../game/Player' {
  interface Memory {
    /** Of the day and of the week. */
    books: Book[];
    /** Banknotes and coins at the last look. */
    held: readonly [number, number];
  }
}

export const newBook = ({ data }: Player): Book => ({
  banknotes: 0,
  coins: 0,
  income: data.GetBanknoteBenefit(),
  force: data.GetForce(),
  places: [0, 0, 0],
});

follow(({ data, memory }) => {
  const held = [data.GetBanknote(), data.GetDollar()] as const;
  const [banknotes, coins] = memory.held ?? held;
  memory.held = held;
  for (const book of memory.books ?? []) {
    book.banknotes += Math.max(held[0] - banknotes, 0);
    book.coins += Math.max(held[1] - coins, 0);
  }
});

/** The papers tell of a record, and a good one may be what the company wants to reach. */
export function reportRecord(player: Player, name: string, sale: number, grade: number): void {
  for (const book of player.memory.books ?? [])
    if (sale > (book.record?.sale ?? 0)) book.record = { name, sale };
  if (grade >= MusicData.SALES_TYPE_DAMAI) approachTarget(player, Goal.GOOD_RECORD);
}

/** The ranks that the papers tell of, by how far a company has come in the award show. */
const ranks: Readonly<Record<number, number>> = {
  [Rank.RANK_1]: 1,
  [Rank.RANK_2]: 2,
  [Rank.RANK_3]: 3,
  [Rank.RANK_4]: 4,
  [Rank.RANK_8]: 7,
  [Rank.RANK_16]: 15,
};

/** The papers tell of a place in the award show, and a good one may be what the company wants to reach. */
export function reportAward(player: Player, round: number): void {
  player.data.SetTodayRank(ranks[round] ?? 0);
  if (round >= Rank.RANK_8) approachTarget(player, Goal.TOP_EIGHT);
  if (round >= Rank.RANK_4) approachTarget(player, Goal.TOP_FOUR);
}
