/*
 * Builds the tables of the two opening weeks, from tabs and tasks to packs, draws and the weekly
 * card. Most rows are flattened from nested lists, so the place in a list decides week, day and
 * order. The seven highlights feed the day titles, the last task of a day and the login rewards,
 * while sevenDayPrices feeds both packs and card. The tables are worked out as the module loads,
 * so a constant must stand above the table that reads it.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const {
  diamond,
  coin,
  banknote,
  disk,
  pen,
  training,
  crystal,
  starStone,
  artist,
  artistContract,
  ticket,
  goldenTicket,
} = itemIds;
/**
 * Item that tasks pay and draws take. The 28 tasks of a week bring 10 each, 280 together, which is
 * just what its ten draws cost (0 + 10 + 15 and so on up to 60), so changing one side upsets the
 * balance.
 */
const POINTS = 31;

/** Kinds of tabs in the window of the first weeks. */
const Tab = { TASKS: 1, SPENDING: 2, DRAW: 3, PACKS: 4, CARD: 5, LOGIN: 6 } as const;
const banners: Readonly<Record<number, string>> = {
  [Tab.TASKS]: 'tu_rw',
  [Tab.SPENDING]: 'tu_xf',
  [Tab.PACKS]: 'tu_lb',
  [Tab.LOGIN]: 'tu_dl',
};

/**
 * A third week takes more than an entry here: tasks, spending and prizes keep their own lists per
 * week, draw prices have a column for each, and the login rewards pick from two artist contracts.
 */
const WEEKS = [1, 2] as const;
/**
 * Has to equal the length of highlights and the days per week in tasks. By it the login table
 * finds each seventh day, which gives 10 artist contracts instead of a highlight.
 */
const DAYS = 7;

/** What each of the first weeks of a company offers. */
export const tb_qr_open = table(
  numbered(
    WEEKS.flatMap((week) =>
      [Tab.TASKS, Tab.LOGIN, Tab.DRAW, Tab.SPENDING, Tab.PACKS, Tab.CARD].map((type) => ({
        week,
        type,
        parameter: week,
        banner: banners[type] ?? '',
      })),
    ),
  ),
  { banner: 'ui/qirizhuli/{0}.jpg' },
);

/** What the server counts for a goal, from the founding of the company on. */
export type CountedGoal =
  | 'records'
  | 'training'
  | 'drawing'
  | 'raising'
  | 'releasing'
  | 'performing'
  | 'chest'
  | 'hunting'
  | 'creating';

/** Types of goals. Those from 23 on follow from what the company has. */
const Goal = {
  RECORDS: 0,
  TRAINING: 1,
  DRAWING: 2,
  RAISING: 3,
  RELEASING: 4,
  GIGS: 5,
  CHESTS: 6,
  HUNTING: 7,
  CREATING: 8,
  STAFF: 25,
  DRAFT: 27,
  STARS: 32,
} as const;

/** Their words, and the way to where they are reached. */
const goals: Readonly<Record<number, readonly [tips: string, jump: number, counts?: CountedGoal]>> = {
  [Goal.RECORDS]: ['累计录制{0}张唱片', 13, 'records'],
  [Goal.TRAINING]: ['累计提升艺人{0}级', 57, 'training'],
  [Goal.DRAWING]: ['累计招募艺人{0}次', 11, 'drawing'],
  [Goal.RAISING]: ['累计升级部门{0}次', 90, 'raising'],
  [Goal.RELEASING]: ['累计发行{0}张唱片', 14, 'releasing'],
  [Goal.GIGS]: ['累计完成艺人通告{0}次', 17, 'performing'],
  [Goal.CHESTS]: ['累计打开活跃宝箱{0}个', 3, 'chest'],
  [Goal.HUNTING]: ['累计招募员工{0}次', 66, 'hunting'],
  [Goal.CREATING]: ['累计创作歌曲{0}首', 43, 'creating'],
  [Goal.STAFF]: ['{0}位员工达到{1}级', 66],
  [Goal.DRAFT]: ['全民选秀排名进入前{0}名', 20],
  [Goal.STARS]: ['{0}位艺人达到{1}星', 57],
};

/** Where each leads to, by type of goal + 1. */
export const tb_qr_jump = table(
  Array.from({ length: Math.max(...Object.keys(goals).map(Number)) + 1 }, (_, type) => ({
    id: type + 1,
    jump: goals[type]?.[1] ?? 0,
    counts: goals[type]?.[2] ?? ('' as const),
  })),
  { jump: 'tb_tujing' },
);

/**
 * The extra number fills {1} in the goal's words: [Goal.STAFF, 3, 10] asks for three employees of
 * level 10. Left out, it becomes 0.
 */
type Task = readonly [type: number, goal: number, extra?: number];

/**
 * Weeks, then days, then exactly four tasks: a fifth would find no reward and throw on load.
 * Counted goals run on into the second week, so records climb 2, 5, 10, 20, 25, 32, 45, while the
 * draft is a rank and falls 500, 300, 100.
 */
const tasks: readonly (readonly (readonly Task[])[])[] = [
  [
    [
      [Goal.RECORDS, 2],
      [Goal.TRAINING, 5],
      [Goal.RAISING, 1],
      [Goal.CHESTS, 1],
    ],
    [
      [Goal.RECORDS, 5],
      [Goal.RELEASING, 2],
      [Goal.DRAWING, 1],
      [Goal.CHESTS, 4],
    ],
    [
      [Goal.TRAINING, 20],
      [Goal.RAISING, 4],
      [Goal.HUNTING, 1],
      [Goal.STARS, 1, 1],
    ],
    [
      [Goal.RECORDS, 10],
      [Goal.GIGS, 2],
      [Goal.DRAWING, 10],
      [Goal.STAFF, 1, 5],
    ],
    [
      [Goal.RELEASING, 6],
      [Goal.TRAINING, 40],
      [Goal.RAISING, 8],
      [Goal.GIGS, 6],
    ],
    [
      [Goal.CREATING, 1],
      [Goal.CHESTS, 15],
      [Goal.HUNTING, 5],
      [Goal.STAFF, 3, 10],
    ],
    [
      [Goal.RECORDS, 20],
      [Goal.DRAWING, 30],
      [Goal.STARS, 2, 2],
      [Goal.DRAFT, 500],
    ],
  ],
  [
    [
      [Goal.RECORDS, 25],
      [Goal.TRAINING, 80],
      [Goal.GIGS, 10],
      [Goal.CHESTS, 20],
    ],
    [
      [Goal.RELEASING, 12],
      [Goal.RAISING, 12],
      [Goal.HUNTING, 10],
      [Goal.DRAWING, 40],
    ],
    [
      [Goal.RECORDS, 32],
      [Goal.CREATING, 3],
      [Goal.TRAINING, 120],
      [Goal.STAFF, 5, 15],
    ],
    [
      [Goal.GIGS, 18],
      [Goal.CHESTS, 30],
      [Goal.RAISING, 16],
      [Goal.STARS, 3, 2],
    ],
    [
      [Goal.RELEASING, 20],
      [Goal.DRAWING, 60],
      [Goal.HUNTING, 15],
      [Goal.DRAFT, 300],
    ],
    [
      [Goal.CREATING, 6],
      [Goal.TRAINING, 160],
      [Goal.GIGS, 25],
      [Goal.STAFF, 8, 20],
    ],
    [
      [Goal.RECORDS, 45],
      [Goal.CHESTS, 45],
      [Goal.STARS, 3, 3],
      [Goal.DRAFT, 100],
    ],
  ],
];

/** What the last task of a day brings besides: it is shown on the day. */
const highlights: readonly (readonly [item: number, count: number])[] = [
  [ticket, 2],
  [training + 1, 20],
  [pen, 30],
  [crystal, 5],
  [disk, 8],
  [starStone, 5],
  [goldenTicket, 1],
];

export const tb_qr_qrtitle = table(numbered(WEEKS.flatMap(() => highlights.map(([extra]) => ({ extra })))), {
  extra: 'tb_item',
});

/**
 * The task's place in its day picks what follows the 10 points: coins, banknotes, diamonds or the
 * highlight. The second task of day 3 in week 2 (w = 1, d = 2, i = 1) gets order (7 + 2) * 4 + 1 =
 * 37 and 5000 * 3 * 2 = 30,000 banknotes.
 */
export const tb_qr_qrrw = table(
  numbered(
    tasks.flatMap((week, w) =>
      week.flatMap((day, d) =>
        day.map(([type, goal, extra = 0], i) => ({
          week: w + 1,
          day: d + 1,
          type,
          extra,
          goal,
          order: (w * DAYS + d) * 4 + i,
          tips: goals[type][0],
          reward: [
            POINTS,
            10,
            ...[
              [coin, 1000 * (d + 1) * (w + 1)],
              [banknote, 5000 * (d + 1) * (w + 1)],
              [diamond, 20 * (w + 1)],
              [...highlights[d]],
            ][i],
          ],
        })),
      ),
    ),
  ),
  { reward: 'pairs' },
);

/** For each day on which the player has looked in. */
export const tb_qr_qrdl = table(
  numbered(
    Array.from({ length: WEEKS.length * DAYS }, (_, i) => ({
      goal: i + 1,
      tips: '累计登录{0}天',
      reward: [
        diamond,
        20 + 5 * i,
        ...(i % DAYS === DAYS - 1
          ? [artistContract + [11, 15][Math.floor(i / DAYS)], 10]
          : highlights[i % DAYS]),
      ],
    })),
  ),
  { reward: 'pairs' },
);

const spending = [
  [100, 300, 600, 1000, 2000],
  [3000, 5000, 8000, 12_000, 20_000],
];
/**
 * Order runs on over both weeks, 0 to 9, which needs lists of equal length. The last step of week
 * 2 (week = 1, i = 4) gives 1 + 4 + 3 = 8 tickets, 200,000 coins and 10 crystals; crystals start
 * with the fourth step.
 */
export const tb_qr_zsxh = table(
  numbered(
    spending.flatMap((costs, week) =>
      costs.map((cost, i) => ({
        type: week + 1,
        order: week * costs.length + i,
        cost,
        reward: [ticket, 1 + i + 3 * week, coin, 10 * cost, ...(i > 2 ? [crystal, 5 * (i - 2)] : [])],
      })),
    ),
  ),
  { reward: 'pairs' },
);

/** What the packs and the weekly cards cost in yuan, by their numbers in the table of prices. */
export const sevenDayPrices: Readonly<Record<number, readonly [name: string, yuan: number]>> = {
  140: ['七日新星礼包', 6],
  141: ['七日录音礼包', 12],
  142: ['七日巨星礼包', 30],
  143: ['七日传奇礼包', 98],
  144: ['超级周卡', 28],
};
const CARD = 144;

/**
 * Rewards alternate item and count. The cost is separate from the price in yuan: pack 140 has 30
 * here and 6 there.
 */
const packs = [
  { recharge_id: 140, cost: 30, reward: [diamond, 60, ticket, 2, coin, 10_000] },
  { recharge_id: 141, cost: 36, reward: [diamond, 120, disk, 10, pen, 60, coin, 20_000] },
  { recharge_id: 142, cost: 128, reward: [diamond, 300, goldenTicket, 2, crystal, 15, ticket, 5] },
  {
    recharge_id: 143,
    cost: 328,
    reward: [diamond, 980, artistContract + 16, 30, goldenTicket, 5, starStone, 20, coin, 100_000],
  },
];
export const tb_qr_xslb = table(
  numbered(
    packs.map((pack) => {
      // For 141 the goal becomes 12, its price in yuan. An id that sevenDayPrices lacks throws on
      // load, and a title or goal in the pack itself would win, as it is spread last.
      const [title, goal] = sevenDayPrices[pack.recharge_id];
      return { title, goal, ...pack };
    }),
  ),
  { reward: 'pairs', recharge_id: 'tb_recharge' },
);

/** Ten prizes each week; the first is an artist, who stands in the middle. */
const prizes: readonly (readonly (readonly [item: number, count: number])[])[] = [18, 17].map(
  (star, week) => [
    [artist + star, 1],
    [goldenTicket, 2 + week],
    [diamond, 200 * (week + 1)],
    [crystal, 10],
    [ticket, 5],
    [disk, 10],
    [starStone, 10],
    [pen, 50],
    [training + 2, 30],
    [coin, 20_000 * (week + 1)],
  ],
);
/**
 * Order starts again at 0 each week, unlike in the spending table, so it is unique only together
 * with type.
 */
export const tb_qr_czkz = table(
  numbered(prizes.flatMap((list, week) => list.map((reward, order) => ({ type: week + 1, order, reward })))),
  { reward: 'pairs' },
);

/** Row n holds the price of the n-th draw in each week. The first one is free: its item is 0. */
export const tb_qr_czkzcost = table(
  numbered(
    [0, 10, 15, 20, 25, 30, 35, 40, 45, 60].map((points) => ({
      draw_cost1: [points && POINTS, points],
      draw_cost2: [points && POINTS, points],
    })),
  ),
);

/**
 * Week counts from 0: 50 diamonds in the first, 100 in the second. The rest must come as item and
 * count, and doesn't grow with the week.
 */
const day = (week: number, ...more: number[]) => [diamond, 50 * (week + 1), ...more];
/**
 * Both weeks cost the same. The plain reward comes with the purchase, the numbered ones on the
 * seven days; in week 1 that makes 60 + 7 * 50 = 410 diamonds.
 */
export const tb_qr_czzk = table(
  numbered(
    WEEKS.map((_, week) => ({
      pay: sevenDayPrices[CARD][1],
      pay_id: CARD,
      word: '购买后立得大礼，七天内每日再领一份奖励！',
      reward: [diamond, 60 * (week + 1), coin, 5000 * (week + 1)],
      reward1: day(week, ticket, 1),
      reward2: day(week, disk, 3),
      reward3: day(week, pen, 20),
      reward4: day(week, training + 1, 20),
      reward5: day(week, ticket, 2),
      reward6: day(week, crystal, 5),
      reward7: day(week, goldenTicket, 2),
    })),
  ),
  {
    reward: 'pairs',
    reward1: 'pairs',
    reward2: 'pairs',
    reward3: 'pairs',
    reward4: 'pairs',
    reward5: 'pairs',
    reward6: 'pairs',
    reward7: 'pairs',
    pay_id: 'tb_recharge',
  },
);
