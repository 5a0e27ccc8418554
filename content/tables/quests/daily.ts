/*
 * Builds the table of daily and weekly tasks and that of the chests which their points open. A
 * task pays its points as the first pair of its award, in one item for the day and another for the
 * week, and chests carry the same classify as the tasks that fill them. Both lists of tasks end up
 * in one table, the daily ones first.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, banknote, disk, training, activity, weeklyActivity, ticket, goldenTicket } = itemIds;

/**
 * Also a factor in the chests, 10 * classify * (i + 1) diamonds: 10 to 50 for the day, 20 to 100
 * for the week. Another number would change these rewards too.
 */
const DAILY = 1;
const WEEKLY = 2;
/** What a task counts, for the server. */
export type Counted =
  | 'days'
  | 'quests'
  | 'scale'
  | 'records'
  | 'chests'
  | 'policies'
  | 'furniture'
  | 'training'
  | 'raising'
  | 'gigs'
  | 'journeys'
  | 'festival'
  | 'songs'
  | 'shows';

/** Ways that the window of the tasks knows; any other only closes it. */
const Way = {
  NONE: 99,
  ARTISTS: 2,
  SONGS: 3,
  CLUBS: 5,
  GIGS: 9,
  SHOWS: 12,
  FESTIVAL: 15,
  RAISING: 21,
  QUEST: 22,
  CHESTS: 23,
  DAYS: 24,
} as const;

/**
 * Keys into tb_open, not ways: SONGS is 8 here while Way.SONGS is 3, and FESTIVAL is 14 against
 * 15. They belong in system, those of Way in hud.
 */
const [SONGS, SHOWS, FESTIVAL, GIGS] = [8, 12, 14, 20];

interface Task {
  counts: Counted;
  target: number;
  group?: number;
  name?: string;
  describe: string;
  points: number;
  /**
   * Item and count in turn, so the length must be even: it follows the pair of points in award,
   * which is typed as pairs.
   */
  reward: number[];
  hud?: number;
  /** Only for whoever has reached this system. */
  system?: number;
}

/**
 * All together give 360 points, and the last chest takes 200. Without the two tasks that need a
 * system, 240 are left, which is still enough.
 */
const daily: Task[] = [
  {
    counts: 'days',
    target: 1,
    group: 2,
    describe: '登录游戏{0}',
    points: 40,
    // Whoever has none left gets those for another strong piece, whatever else he can do.
    reward: [coin, 300, itemIds.crystal, 8],
  },
  {
    counts: 'quests',
    target: 1,
    group: 2,
    describe: '完成主线任务{0}',
    points: 40,
    reward: [coin, 500],
    hud: Way.QUEST,
  },
  {
    counts: 'training',
    target: 3,
    group: 2,
    describe: '训练艺人{0}',
    points: 40,
    reward: [banknote, 1000],
    hud: Way.ARTISTS,
  },
  {
    counts: 'raising',
    target: 1,
    group: 2,
    describe: '升级部门{0}',
    points: 40,
    reward: [coin, 500],
    hud: Way.RAISING,
  },
  {
    counts: 'gigs',
    target: 2,
    group: 3,
    describe: '完成艺人通告{0}',
    points: 40,
    reward: [training, 5],
    hud: Way.GIGS,
    system: GIGS,
  },
  {
    counts: 'journeys',
    target: 2,
    group: 3,
    describe: '完成后援会行程{0}',
    points: 40,
    reward: [banknote, 2000],
    hud: Way.CLUBS,
  },
  {
    counts: 'festival',
    target: 1,
    group: 3,
    describe: '录制音乐节歌曲{0}',
    // Whoever has nothing left to train and to build still reaches the last chest.
    points: 80,
    reward: [coin, 1000],
    hud: Way.FESTIVAL,
    system: FESTIVAL,
  },
  {
    counts: 'chests',
    target: 3,
    group: 4,
    describe: '打开活跃宝箱{0}',
    points: 40,
    reward: [diamond, 10],
    hud: Way.CHESTS,
  },
];

/**
 * These texts spell out the number instead of using {0}, so a new target needs a new text. The
 * three tasks without a system give 3 * 40 = 120 points, exactly what the last weekly chest takes.
 */
const weekly: Task[] = [
  {
    counts: 'days',
    target: 3,
    name: '常来常往',
    describe: '本周登录3天',
    points: 40,
    reward: [diamond, 30],
    hud: Way.DAYS,
  },
  {
    counts: 'quests',
    target: 3,
    name: '步步为营',
    describe: '本周完成3个主线任务',
    points: 40,
    reward: [coin, 2000, disk, 2],
    hud: Way.QUEST,
  },
  {
    counts: 'raising',
    target: 5,
    name: '蒸蒸日上',
    describe: '本周升级部门5次',
    points: 40,
    reward: [banknote, 3000, training, 5],
    hud: Way.RAISING,
  },
  {
    counts: 'songs',
    target: 5,
    name: '唱响世界',
    describe: '本周挑战世界名曲5次',
    points: 40,
    reward: [itemIds.musicNote, 2, diamond, 20],
    hud: Way.SONGS,
    system: SONGS,
  },
  {
    counts: 'shows',
    target: 5,
    name: '场场爆满',
    describe: '本周参加5次商业演出',
    points: 40,
    reward: [itemIds.lightStick, 100, diamond, 20],
    hud: Way.SHOWS,
    system: SHOWS,
  },
];

/**
 * Fields with a default are taken out first, so the spread at the end adds just counts, target and
 * describe and overwrites nothing. The daily login, for example, has no hud and gets 99, and its
 * award becomes [activity, 40, coin, 300, crystal, 8].
 */
export const tb_daily_task = table(
  numbered(
    [[DAILY, activity, daily] as const, [WEEKLY, weeklyActivity, weekly] as const].flatMap(
      ([classify, item, tasks]) =>
        tasks.map(({ points, reward, group = 0, name = '', hud = Way.NONE, system = 0, ...task }) => ({
          classify,
          group,
          name,
          hud,
          system,
          award: [item, points, ...reward],
          ...task,
        })),
    ),
  ),
  { system: 'tb_open', award: 'pairs' },
);

/** The points for each chest, and what only this one brings. */
const chests: readonly (readonly [
  classify: number,
  list: readonly (readonly [points: number, item: number, count: number])[],
])[] = [
  [
    DAILY,
    [
      [40, coin, 500],
      [80, itemIds.invitation, 1],
      [120, itemIds.tutorNotes, 5],
      [160, itemIds.draftTicket, 1],
      [200, ticket, 1],
    ],
  ],
  [
    WEEKLY,
    [
      [20, itemIds.tourTicket, 1],
      [40, itemIds.tutorDiploma, 2],
      [60, itemIds.searchTicket, 1],
      [80, itemIds.worldTicket, 1],
      [120, goldenTicket, 1],
    ],
  ],
];

/** The chests that activity opens, five for the day and five for the week. */
export const tb_activity_award = table(
  numbered(
    chests.flatMap(([classify, list]) =>
      list.map(([target_activity, item, count], i) => ({
        classify,
        target_activity,
        icon: `tu_bx${i + 1}`,
        award: [diamond, 10 * classify * (i + 1), item, count, disk, 1 + Math.floor(i / 2)],
      })),
    ),
  ),
  { award: 'pairs', icon: 'ui/baoxiang/{0}.png' },
);
