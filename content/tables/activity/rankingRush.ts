import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const {
  diamond,
  coin,
  disk,
  pen,
  training,
  crystal,
  starStone,
  tutorNotes,
  tutorContract,
  carCoin,
  ticket,
  goldenTicket,
} = itemIds;
const FIRST_TYPE = 10_000;
const TYPES = 23;

/** Conditions for what everybody can get: so much money spent today, or so much of what is ranked. */
const [RECHARGE, VALUE] = [0, 1];

interface Rush {
  type: number;
  /** Kind and amount. */
  goal: readonly [number, number];
  /** What everybody gets who reaches the goal, and what the places bring beside diamonds. */
  base: readonly number[];
  prize: number;
  /** Ways to get there. */
  ways: readonly number[];
}

/** The discount shop of the rush. */
const SHOP = 65;

/** What is ranked on each day after a server has opened. */
const days: readonly Rush[] = [
  {
    type: 10_011,
    goal: [VALUE, 5],
    base: [disk, 5, pen, 20, coin, 5000],
    prize: disk,
    ways: [13, 43, SHOP],
  },
  { type: 10_003, goal: [VALUE, 10_000], base: [disk, 5, diamond, 50], prize: pen, ways: [13, 14, SHOP] },
  {
    type: 10_020,
    goal: [VALUE, 5000],
    base: [training, 30, crystal, 3],
    prize: starStone,
    ways: [11, 57, 17, SHOP],
  },
  { type: 10_021, goal: [VALUE, 800], base: [coin, 8000, diamond, 50], prize: ticket, ways: [66, SHOP] },
  {
    type: 10_022,
    goal: [VALUE, 800],
    base: [tutorNotes, 20, diamond, 50],
    prize: tutorContract,
    ways: [46, 58, SHOP],
  },
  {
    type: 10_006,
    goal: [VALUE, 10_000],
    base: [ticket, 2, coin, 10_000],
    prize: goldenTicket,
    ways: [57, 58, 66, SHOP],
  },
  {
    type: 10_023,
    goal: [RECHARGE, 6],
    base: [carCoin, 100, diamond, 60],
    prize: carCoin,
    ways: [69, 56, SHOP],
  },
];

export const tb_wholenation = table(numbered(days.map(({ type }) => ({ type: [type] }))));

/** Every kind of ranking; those that no day holds bring nothing. */
export const tb_open_rank_time = table(
  rows(TYPES, (id) => {
    const rush = days.find(({ type }) => type === FIRST_TYPE + id);
    return {
      type: FIRST_TYPE + id,
      time: 1,
      limit_award: [...(rush?.base ?? [])],
      path: [...(rush?.ways ?? [])],
      path_limit: [...(rush?.goal ?? [RECHARGE, 0])],
    };
  }),
  { limit_award: 'pairs', path: 'tb_tujing' },
);

/** Places that bring the same, and how much that is. */
const bands = [
  [1, 1, 20],
  [2, 2, 15],
  [3, 3, 12],
  [4, 10, 8],
  [11, 20, 5],
  [21, 50, 3],
  [51, 100, 2],
] as const;
/** What one share is of a thing. */
const shares: Readonly<Record<number, number>> = {
  [goldenTicket]: 0.5,
  [carCoin]: 50,
  [pen]: 10,
  [disk]: 3,
};

export const tb_cb_award = table(
  numbered(
    bands.map(([first, last, share]) => ({
      rank: [first, last],
      ...(Object.fromEntries(
        days.map(({ type, prize }) => [
          `type_${type}`,
          [diamond, 50 * share, prize, Math.ceil(share * (shares[prize] ?? 1)), coin, 2000 * share],
        ]),
      ) as Record<`type_${number}`, number[]>),
    })),
  ),
  Object.fromEntries(days.map(({ type }) => [`type_${type}`, 'pairs'])),
);

const shop: readonly (readonly [
  name: string,
  days: readonly [number, number],
  price: number,
  discount: number,
  limit: number,
  award: readonly number[],
])[] = [
  ['录音特惠包', [1, 7], 60, 6, 5, [disk, 10, pen, 20]],
  ['训练特惠包', [1, 7], 30, 5, 5, [training, 40, training + 1, 40, crystal, 2]],
  ['明星特惠包', [1, 3], 180, 5, 3, [ticket, 5, starStone, 3]],
  ['导师特惠包', [4, 7], 180, 5, 3, [tutorNotes, 60, tutorContract, 5, coin, 5000]],
  ['座驾特惠包', [5, 7], 240, 7, 3, [carCoin, 400, coin, 20_000]],
  ['巨星特惠包', [1, 7], 480, 6, 2, [goldenTicket, 3, ticket, 10, starStone, 5, crystal, 5, coin, 20_000]],
];

/** Packs at a discount, and the days of the server on which they are sold. */
export const tb_cb_shop = table(
  numbered(
    shop.map(([name, [open_time, end_time], price, discount, limit, award]) => ({
      name,
      award: [...award],
      discount,
      limit,
      cost: [diamond, price],
      open_time,
      end_time,
    })),
  ),
  { award: 'pairs', cost: 'pairs' },
);
