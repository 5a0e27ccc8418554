import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { banknote, coin, crystal, diamond, disk, points, slotParts, starStone, training } = itemIds;

const STAGES = 25;
const GROUP = 5;

/** What a company sells with its best record, and the market that is hard enough for it. */
const difficulties = [
  2000, 5000, 10_000, 20_000, 40_000, 80_000, 160_000, 320_000, 640_000, 1_200_000, 2_500_000, 5_000_000,
  10_000_000,
];

/** Columns for each stage, or each fight, counted from 1. */
const columns = (name: string, count: number, reward: (n: number) => number[]): Record<string, number[]> =>
  Object.fromEntries(Array.from({ length: count }, (_, i) => [`${name}${i + 1}`, reward(i + 1)]));

const stageReward = (n: number, level: number): number[] => [
  ...(n % 2 ? [banknote, 500 * n * level] : [coin, 400 * n * level]),
  ...[
    [training, 2 + Math.floor(n / 5)],
    [crystal, 2 + Math.floor(n / 5)],
    [points, 10 + n],
    [slotParts, 1 + Math.floor(n / 8)],
    [disk, 1],
  ][n % GROUP],
];

export const tb_sczl_hard = table(
  numbered(
    difficulties.map((standard_difficulty, i) => ({
      standard_difficulty,
      difficulty_section: Array.from({ length: STAGES }, (_, stage) => 100 + 15 * stage),
      ...columns('difficulty_award', STAGES, (n) => stageReward(n, i + 1)),
      ...columns('boss_award', STAGES / GROUP, (n) => [
        diamond,
        20 + 10 * n,
        starStone,
        2 + n,
        slotParts,
        2 * n,
      ]),
    })),
  ),
);

export const tb_sczl_timesaward = table(
  numbered(
    difficulties.map((_, i) => ({
      times: [5, 10, 15, 20, 25],
      ...columns('award', STAGES / GROUP, (n) => [diamond, 30 * n, banknote, 3000 * n * (i + 1), disk, n]),
    })),
  ),
);

/** The genre that sells best in a period, and the artists who convince most. */
export const tb_sczl_bestadd = table(
  numbered(Array.from({ length: 8 }, (_, i) => ({ best: i + 1, best_percentage: 20 + 5 * (i % 3) }))),
);
export const tb_sczl_identityadd = table(
  numbered([1, 2, 3, 4].map((identity) => ({ identity, identity_percentage: identity === 4 ? 20 : 30 }))),
);

export const tb_sczlconfig = table(numbered([{ add: 20, ratio: [1, 2], add_times: 3, sczl_award: 1 }]));

const districts = ['街角', '夜市', '校园', '地铁', '商圈'];
const signs = ['试听会', '签售台', '快闪店', '榜单墙', '旗舰店'];
const leaders = ['老街唱片行', '星河音像城', '环球唱片', '巨浪娱乐', '传奇唱片集团'];

/** The names of the stages, and of those who lead the market. */
export const tb_sczl_loop = table(
  numbered([
    ...Array.from({ length: STAGES }, (_, i) => ({
      type: 1,
      title: `${districts[Math.floor(i / GROUP)]}${signs[i % GROUP]}`,
    })),
    ...leaders.map((title) => ({ type: 2, title })),
  ]),
);
