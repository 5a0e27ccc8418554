import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { draftCoin, diamond, coin, points } = itemIds;

/** Everybody down to a place gets the same each day. */
const bands: readonly (readonly [last: number, award: readonly number[]])[] = [
  [1, [draftCoin, 500, diamond, 100, coin, 20_000, points, 200]],
  [2, [draftCoin, 420, diamond, 80, coin, 16_000]],
  [3, [draftCoin, 360, diamond, 70, coin, 14_000]],
  [10, [draftCoin, 300, diamond, 60, coin, 12_000]],
  [20, [draftCoin, 250, diamond, 50, coin, 10_000]],
  [50, [draftCoin, 200, diamond, 40, coin, 8000]],
  [100, [draftCoin, 160, diamond, 30, coin, 6000]],
  [200, [draftCoin, 120, diamond, 20, coin, 4000]],
  [350, [draftCoin, 90, diamond, 15, coin, 3000]],
  [500, [draftCoin, 60, diamond, 10, coin, 2000]],
];

/** What a place in the draft is worth each day. */
export const tb_allstar_draft_rank = table(
  rows(500, (rank) => ({ daily_award: bands.find(([last]) => rank <= last)![1] })),
  { daily_award: 'pairs' },
);

/** How many challenges of a day bring a gift. */
export const tb_times_reward = table(
  numbered([{ times_num: 5, times_reward: [draftCoin, 50, diamond, 20, coin, 3000] }]),
  { times_reward: 'pairs' },
);
