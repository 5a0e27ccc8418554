import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin, crystal, disk, pen, training, wishedContract, ticket, goldenTicket, silk } = itemIds;

/** Stands for the wished artist in person. */
const WISHED = 0;
const [FREE, FOR_ITEMS, FOR_MONEY] = [0, 1, 2];
const [DAILY, ONCE] = [0, 1];

/**
 * What a wish can bring, and in how many of a thousand draws: the rarer the wished artist, the more seldom he comes. The
 * first four stand in the window.
 */
const pool: readonly (readonly [item: number, count: number, ssr: number, sp: number, ur: number])[] = [
  [WISHED, 1, 40, 20, 10],
  [wishedContract, 10, 90, 90, 90],
  [silk, 2, 70, 70, 70],
  [goldenTicket, 1, 80, 80, 80],
  [ticket, 2, 120, 120, 120],
  [crystal, 3, 120, 120, 120],
  [training + 1, 15, 160, 170, 170],
  [disk, 3, 120, 130, 130],
  [pen, 10, 100, 100, 110],
  [coin, 5000, 100, 100, 100],
];
const SHOWN = 4;

export const tb_zdzm = table(
  numbered(
    pool.map(([item, count, show5_probability, show6_probability, show7_probability], i) => ({
      house_6: [item, count],
      show_6: Number(i < SHOWN),
      show5_probability,
      show6_probability,
      show7_probability,
    })),
  ),
);

/** Who can be wished for in a period, the featured artist first, and the draw at which each comes for sure. */
export const tb_zdzmyr = table(
  numbered([
    { type: 1, star: [24, 20, 21, 15], must_times: [80, 60, 60, 40] },
    { type: 2, star: [23, 22, 17, 19], must_times: [80, 60, 40, 40] },
  ]),
  { star: 'tb_artist' },
);

const packs = [
  { title: '心愿见面礼', type: FREE, recharge_type: DAILY, limit: 1, reward: [163, 1, coin, 2000] },
  {
    title: '心愿钻石包',
    type: FOR_ITEMS,
    recharge_type: DAILY,
    limit: 3,
    cost: [diamond, 300],
    reward: [163, 2, pen, 10, coin, 3000],
  },
  {
    title: '心愿小礼包',
    recharge_type: DAILY,
    limit: 2,
    recharge_id: 109,
    goal: 6,
    reward: [163, 1, diamond, 60],
  },
  {
    title: '心愿大礼包',
    recharge_type: ONCE,
    limit: 3,
    recharge_id: 110,
    goal: 30,
    reward: [163, 4, diamond, 300, crystal, 10],
  },
  {
    title: '心愿豪华礼包',
    recharge_type: ONCE,
    limit: 2,
    recharge_id: 111,
    goal: 98,
    reward: [163, 12, diamond, 980, silk, 10, goldenTicket, 3],
  },
];

/** The packs of each period. */
export const tb_zdzmlb = table(
  numbered(
    [1, 2].flatMap((group) =>
      packs.map((pack) => ({
        group,
        type: FOR_MONEY,
        cost: [] as number[],
        goal: 0,
        recharge_id: 0,
        ...pack,
      })),
    ),
  ),
  { reward: 'pairs', cost: 'pairs', recharge_id: 'tb_recharge' },
);
