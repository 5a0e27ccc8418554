import { drawRules } from '../../../src/features/recruitment/rules/chances';
import { itemIds } from '../ids';
import { numbered, table } from '../table';
import { artists } from './artists';

const { diamond, coin, disk, artistContract, tutorNotes, tutorDiploma, tutorContract, ticket, goldenTicket } =
  itemIds;
const [ARTISTS, TUTORS] = [1, 2];

/** What comes at so many draws: five chests for artists, then those for tutors. */
const chests: readonly (readonly [type: number, time: number, reward: number[]])[] = [
  [ARTISTS, 10, [ticket, 2, coin, 5000]],
  [ARTISTS, 30, [goldenTicket, 1, coin, 10000]],
  [ARTISTS, 60, [ticket, 5, 175, 10]],
  [ARTISTS, 100, [goldenTicket, 3, 176, 10]],
  [ARTISTS, 160, [goldenTicket, 5, artistContract + 20, 40]],
  [TUTORS, 5, [tutorNotes, 20, coin, 5000]],
  [TUTORS, 15, [tutorDiploma, 5, diamond, 50]],
  [TUTORS, 30, [tutorNotes, 50, tutorContract, 5]],
  [TUTORS, 50, [tutorContract, 10, disk, 5]],
  [TUTORS, 80, [tutorContract, 30, diamond, 200]],
];

export const tb_time_box = table(numbered(chests.map(([type, time, reward]) => ({ type, time, reward }))), {
  reward: 'pairs',
});

/** The genres of each theme, as great artists sing them. */
const themes = [
  ['国风幻想', 1, 8],
  ['街头诗人', 2, 3],
  ['摇滚舞池', 4, 6],
  ['心动电台', 5, 7],
] as const;

/** The texts about the themes follow each other. */
export const FIRST_THEME_TEXT = 281;
const THEME = 2;

export const tb_pumping_activity = table(
  numbered(
    themes.map(([name], i) => ({
      name,
      activity_type: THEME,
      banner: `tu_zt${i + 1}`,
      // The artists of `tb_artist_random` with that type.
      artist_id: i + 1,
      rule: FIRST_THEME_TEXT + i,
    })),
  ),
  { artist_id: 'tb_artist', banner: 'ui/chouka/{0}.jpg', rule: 'tb_phb_good' },
);

const everybody = artists.map(([, quality], i) => ({ id: i + 1, quality }));
/** Whom a theme can bring. */
const singersOf = (genres: readonly number[]) =>
  everybody.filter(
    ({ id, quality }) =>
      drawRules.isDrawn(quality) &&
      artists[id - 1].slice(3, 5).some((genre) => genres.includes(Number(genre))),
  );

export const tb_artist_random = table(
  numbered(
    themes.flatMap(([, ...genres], i) => singersOf(genres).map(({ id }) => ({ type: i + 1, random_id: id }))),
  ),
  { random_id: 'tb_artist' },
);

/**
 * Free wishes of a day, how often wishes may be paid in diamonds, by how many per cent an album on the charts helps its
 * artist, and what a play at the DJ night costs.
 */
export const tb_hy_config = table(
  numbered([{ free_zdzm: 1, zdzm_limt: 20, artistadd: 10, dj_cost: [35, 1] }]),
  { dj_cost: 'pairs' },
);

const rulesOf = (pool: typeof everybody) =>
  `${drawRules.describe(pool)}\n首次招募与每次十连招募，必得一位SR或以上艺人。\n已拥有的艺人会自动转化为资料，可用于升星。`;
/** What the player reads about the draws. */
export const poolTexts: Record<number, string> = {
  41: rulesOf(everybody),
  ...Object.fromEntries(
    themes.map(([name, ...genres], i) => [
      FIRST_THEME_TEXT + i,
      `本期主题“${name}”，只会遇见该曲风的艺人。\n${rulesOf(singersOf(genres))}`,
    ]),
  ),
};
