import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, disk, pen, training, crystal, starStone, lightStick, ticket, goldenTicket, silk } =
  itemIds;
/** What a play costs, and the points that it brings. */
const [DECK, POINTS] = [35, 36];
const [FOR_ITEMS, DAILY, ONCE] = [0, 1, 2];
const PERIODS = [1, 2];

/** The rewards that the booth shows. The others come as often, each of them. */
const shown = [
  [goldenTicket, 2],
  [starStone, 5],
  [silk, 3],
  [diamond, 188],
  [crystal, 6],
  [ticket, 2],
  [training + 4, 6],
];
const others = [
  [coin, 5000],
  [coin, 8000],
  [disk, 3],
  [disk, 4],
  [pen, 15],
  [pen, 20],
  [lightStick, 20],
  [training, 20],
  [training + 1, 15],
  [coin, 6000],
  [training + 2, 10],
];
const [SHOWN, HIDDEN] = [1, 2];

/** What a play at the booth can bring; each row comes as often as any other. */
export const tb_hy_dj = table(
  numbered(
    PERIODS.flatMap((group) => [
      ...shown.map((award) => ({ group, type: SHOWN, award })),
      ...others.map((award) => ({ group, type: HIDDEN, award })),
    ]),
  ),
  { award: 'pairs' },
);

const goods: readonly (readonly [award: readonly [number, number], points: number, limit: number])[] = [
  [[goldenTicket, 1], 300, 3],
  [[starStone, 5], 260, 4],
  [[silk, 1], 180, 6],
  [[ticket, 1], 100, 10],
  [[crystal, 2], 80, 10],
  [[training + 4, 5], 120, 6],
  [[disk, 5], 60, 20],
  [[pen, 10], 40, 20],
  [[coin, 5000], 30, 50],
];

/** What the points buy in each period. */
export const tb_hy_djshop = table(
  numbered(
    PERIODS.flatMap((group) =>
      goods.map(([award, points, limit_times]) => ({
        group,
        award: [...award],
        cost: [POINTS, points],
        limit_times,
      })),
    ),
  ),
  { award: 'pairs', cost: 'pairs' },
);

const packs = [
  { title: '打碟钻石包', type: FOR_ITEMS, limit: 5, cost: [diamond, 200], reward: [DECK, 5, coin, 2000] },
  { title: '打碟加量包', type: FOR_ITEMS, limit: 3, cost: [diamond, 380], reward: [DECK, 10, disk, 2] },
  { title: '打碟小礼包', type: DAILY, limit: 2, recharge_id: 112, goal: 6, reward: [DECK, 8, diamond, 60] },
  {
    title: '打碟大礼包',
    type: DAILY,
    limit: 2,
    recharge_id: 113,
    goal: 30,
    reward: [DECK, 40, diamond, 300, crystal, 5],
  },
  {
    title: '打碟豪华礼包',
    type: ONCE,
    limit: 2,
    recharge_id: 114,
    goal: 98,
    reward: [DECK, 140, diamond, 980, goldenTicket, 3, silk, 5],
  },
];

/** The packs of each period. */
export const tb_hy_djlb = table(
  numbered(
    PERIODS.flatMap((group) =>
      packs.map((pack) => ({ group, cost: [] as number[], goal: 0, recharge_id: 0, ...pack })),
    ),
  ),
  { reward: 'pairs', cost: 'pairs', recharge_id: 'tb_recharge' },
);
