/*
 * Holds the reward tables of a competition: for challenges done in a week, for score targets, and
 * for places in its two rounds. Awards are flat lists in which an item id is followed by its
 * count, so each needs an even number of entries. `score` and `place` collect such a list from
 * their trailing arguments, which keeps a row on one line. The tables are plain constants built
 * when the module loads, and they share nothing but the item ids.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { worldDraftCoin: star, diamond, coin, points, pen } = itemIds;

/** How many challenges of a week open each of the five chests. */
export const tb_timesaward = table(
  numbered([
    { times: 5, award: [star, 30, coin, 3000] },
    { times: 10, award: [star, 50, diamond, 20] },
    { times: 20, award: [star, 80, diamond, 30, coin, 8000] },
    { times: 30, award: [star, 120, diamond, 50, pen, 1] },
    { times: 45, award: [star, 200, diamond, 80, pen, 2] },
  ]),
  { award: 'pairs' },
);

/**
 * Takes the award as loose numbers: `score(20, 1, star, 20, coin, 2000)` gives `award: [star, 20,
 * coin, 2000]`. The `{0}` in `word` is literal text, since the string is no template.
 */
const score = (target: number, medal: number, ...award: readonly number[]) => ({
  target,
  icon: `tu_jf${medal}`,
  word: '积分达到{0}',
  award,
});

/** What the best score of a season brings. */
export const tb_targetaward = table(
  numbered([
    score(20, 1, star, 20, coin, 2000),
    score(60, 1, star, 30, coin, 4000),
    score(100, 1, star, 40, diamond, 20),
    score(160, 2, star, 60, coin, 8000),
    score(240, 2, star, 80, diamond, 30),
    score(320, 2, star, 100, diamond, 40, coin, 10_000),
    score(420, 3, star, 130, diamond, 50),
    score(540, 3, star, 160, diamond, 60, pen, 1),
    score(700, 3, star, 200, diamond, 80, pen, 1),
    score(1000, 3, star, 300, diamond, 120, pen, 3),
  ]),
  { award: 'pairs', icon: 'ui/dingliuzhizhan/{0}.png' },
);

/**
 * Both ends belong to the range, as the next row starts one after the last: 4 to 10, then 11 to
 * 20. Keep the ranges free of gaps and overlaps when changing one.
 */
const place = (first: number, last: number, ...award: readonly number[]) => ({ rank: [first, last], award });

/** What a place in the auditions is worth. */
export const tb_hx_rank = table(
  numbered([
    place(1, 1, star, 500, diamond, 200, coin, 30_000),
    place(2, 2, star, 420, diamond, 160, coin, 25_000),
    place(3, 3, star, 360, diamond, 140, coin, 20_000),
    place(4, 10, star, 300, diamond, 100, coin, 16_000),
    place(11, 20, star, 240, diamond, 80, coin, 12_000),
    place(21, 50, star, 180, diamond, 50, coin, 8000),
    place(51, 150, star, 120, diamond, 30, coin, 5000),
  ]),
  { award: 'pairs' },
);

/** The same for the knock-out. */
export const tb_js_rank = table(
  numbered([
    place(1, 1, star, 1000, diamond, 500, coin, 60_000, points, 500),
    place(2, 2, star, 800, diamond, 400, coin, 50_000, points, 400),
    place(3, 3, star, 650, diamond, 300, coin, 40_000, points, 300),
    place(4, 8, star, 500, diamond, 200, coin, 30_000),
    place(9, 16, star, 350, diamond, 120, coin, 20_000),
    place(17, 32, star, 200, diamond, 60, coin, 10_000),
  ]),
  { award: 'pairs' },
);
