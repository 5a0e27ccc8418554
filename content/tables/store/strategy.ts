import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, disk, training, crystal, starStone, slotParts, points } = itemIds;

/** Chests under the papers of the strategy game, from the third quality on. */
export const strategyChests = [5520, 5521, 5522, 5523];
const [, silver, gold, royal] = strategyChests;

export const tb_sczl_config = table(
  numbered([
    {
      // Papers that can be torn, games a day, and how many of them an artist takes by his quality.
      mxgl_step: 16,
      mxgl_time: 3,
      mxgl_use_time: [1, 1, 1, 1, 1, 2, 2],
      mxgl_yiren_time: 2,
      // What there is to win: without an artist, and by his quality from 4 on.
      mxgl_show_0: [silver, gold, training, crystal, points, slotParts],
      mxgl_show_1: [silver, gold, training, crystal, points, slotParts],
      mxgl_show_2: [gold, royal, starStone, crystal, disk, slotParts],
      mxgl_show_3: [gold, royal, starStone, crystal, disk, diamond],
      // What each step of the multiplier costs, by the quality of the artist. The first one is free.
      mxgl_multiple_cost_4: [0, 30, 60],
      mxgl_multiple_cost_5: [0, 50, 100],
      mxgl_multiple_cost_6: [0, 80, 160],
    },
  ]),
  {
    mxgl_multiple_cost_4: 'plain',
    mxgl_multiple_cost_5: 'plain',
    mxgl_multiple_cost_6: 'plain',
    mxgl_show_0: 'tb_item',
    mxgl_show_1: 'tb_item',
    mxgl_show_2: 'tb_item',
    mxgl_show_3: 'tb_item',
  },
);

/** How many papers lie on each part of a large prize. */
export const tb_mxgl = table(numbered([1, 1, 2].map((time_click) => ({ time_click }))));

/** Things under the small papers; their counts rise with the quality of the artist. */
export const smallPrizes: readonly (readonly [item: number, count: number])[] = [
  [training, 4],
  [training + 1, 4],
  [crystal, 3],
  [points, 20],
  [slotParts, 2],
  [coin, 1500],
  [disk, 1],
  [starStone, 1],
];
