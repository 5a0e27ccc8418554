/*
 * Defines the gift packs and what they cost, as a price list in yuan and several tables of packs
 * that refer to it. A pack names its price by the key in `giftPrices`, under `pay`, `pay_id` or
 * `recharge_id`; 0 is used where no yuan are paid. The limited offers read their yuan from the
 * list, while the daily packs repeat theirs in `goal`, so a changed price there has to be changed
 * in both places. Rewards are flat lists of item id and count.
 */
import { itemIds } from '../ids';
import { numbered, table } from '../table';

/**
 * The ids stand at the even positions of the rewards below, each followed by its count. Swapping
 * two neighbours would turn a count into an item id.
 */
const { diamond, coin, disk, pen, training, crystal, artistContract, tutorNotes, tutorDiploma } = itemIds;
const { tutorContract, searchTicket, starStone, recordTicket, ticket, goldenTicket } = itemIds;

/** What the gifts cost in yuan, by their numbers in the table of prices. */
export const giftPrices: Readonly<Record<number, readonly [name: string, yuan: number]>> = {
  90: ['艺人小礼包', 6],
  91: ['艺人大礼包', 30],
  92: ['艺人豪华礼包', 98],
  93: ['导师小礼包', 6],
  94: ['导师大礼包', 30],
  95: ['导师豪华礼包', 98],
  96: ['资源小礼包', 6],
  97: ['资源大礼包', 30],
  98: ['资源豪华礼包', 98],
  99: ['座驾小礼包', 6],
  100: ['座驾大礼包', 30],
  101: ['座驾豪华礼包', 98],
  102: ['每日录音礼包', 6],
  103: ['每日训练礼包', 12],
  104: ['每日巨星礼包', 30],
  105: ['每日全部礼包', 40],
  106: ['录音棚特权', 30],
  107: ['限时小礼包', 6],
  108: ['限时大礼包', 30],
  109: ['心愿小礼包', 6],
  110: ['心愿大礼包', 30],
  111: ['心愿豪华礼包', 98],
  112: ['打碟小礼包', 6],
  113: ['打碟大礼包', 30],
  114: ['打碟豪华礼包', 98],
  115: ['限定皮肤礼包', 98],
};
/**
 * The key of the bundle in `giftPrices`. It costs 40 yuan, while the three paid packs of a day
 * cost 6 + 12 + 30 = 48, so changing one of those prices also changes what the bundle saves.
 */
const ALL_OF_A_DAY = 105;

/** The packs of every day; the first one is a present. */
export const tb_lb_mrlb = table(
  numbered([
    { name: '每日福利', reward: [diamond, 10, coin, 2000, pen, 5], goal: 0, limit: 1, pay: 0 },
    { name: '录音礼包', reward: [diamond, 60, disk, 5, pen, 20], goal: 6, limit: 1, pay: 102 },
    {
      name: '训练礼包',
      reward: [diamond, 120, training, 40, training + 1, 40],
      goal: 12,
      limit: 1,
      pay: 103,
    },
    { name: '巨星礼包', reward: [diamond, 300, crystal, 10, goldenTicket, 2], goal: 30, limit: 1, pay: 104 },
  ]),
  { reward: 'pairs', pay: 'tb_recharge' },
);

/** What buys all the packs of a day at once. */
export const tb_lb_config = table([{ id: 1, pay_id: ALL_OF_A_DAY }], { pay_id: 'tb_recharge' });

/** The gift for whoever pays so much on a day: another one each day. */
export const tb_lb_mrcz = table(
  numbered([
    { reward: [diamond, 30, coin, 5000, disk, 3, pen, 10], cost: 6 },
    { reward: [diamond, 50, training, 30, crystal, 5], cost: 6 },
    { reward: [diamond, 80, ticket, 3, disk, 5, coin, 8000], cost: 12 },
    { reward: [diamond, 50, tutorNotes, 20, tutorContract, 1], cost: 6 },
    { reward: [diamond, 150, goldenTicket, 1, starStone, 5, coin, 10_000], cost: 30 },
  ]),
  { reward: 'pairs' },
);

/** Lasting privileges, each with a reward. `time` is how many days they last; 0 is forever. */
export const tb_lb_tqlb = table(
  numbered([
    {
      name: '艺人攻略特权',
      desc: '攻略收获三倍领取',
      tip: '特权期间，艺人攻略的奖品都能获得三份（宝箱除外）。',
      reward: [coin, 5000, training, 20, disk, 3],
      icon: 'tu_gonglue',
      cost: [diamond, 120],
      pay: 0,
      time: 7,
    },
    {
      name: '录音棚特权',
      desc: '每天登录送5张光盘',
      tip: '特权期间，每天登录都会收到一封装有5张光盘的邮件。',
      reward: [diamond, 300, disk, 10, recordTicket, 100],
      icon: 'tu_luyin',
      cost: [],
      pay: 106,
      time: 30,
    },
    {
      name: '通告特权',
      desc: '通告永久快人一步',
      tip: '艺人通告需要的时间永久缩短20%。',
      reward: [coin, 20_000, pen, 30, ticket, 3],
      icon: 'tu_tonggao',
      cost: [diamond, 680],
      pay: 0,
      time: 0,
    },
  ]),
  { reward: 'pairs', cost: 'pairs', pay: 'tb_recharge', icon: 'ui/tequanlibao/{0}.png' },
);

/**
 * `reward` has to begin with the count of `show_item`, because the id is put in front of it here:
 * `diamond` with `[180, coin, 5000, pen, 10]` becomes 180 diamonds, 5000 coins and 10 pens. The
 * text says that something is lacking for ids below the contracts of artists, and that it is
 * wanted from there on, as for `artistContract + 15`. Its `{0}` stays in the string as it is. The
 * price comes from `giftPrices`, so 107 gives a `goal` of 6, and a `recharge_id` that the list
 * lacks throws while the module loads.
 */
const offer = (
  title: string,
  show_item: number,
  discount: number,
  reward: number[],
  recharge_id: number,
) => ({
  title,
  show_item,
  word: `${show_item < itemIds.artistContract ? '缺少' : '想要'}<span style='color:#ffe27a'>{0}</span>？限时特惠，一次补足！`,
  discount,
  reward: [show_item, ...reward],
  goal: giftPrices[recharge_id][1],
  recharge_id,
});

/** What the server offers for a while to whoever runs short of something. */
export const tb_tuisonglibao = table(
  numbered([
    offer('钻石特惠', diamond, 300, [180, coin, 5000, pen, 10], 107),
    offer('音乐币特惠', coin, 500, [30_000, diamond, 60, disk, 5], 107),
    offer('签字笔特惠', pen, 200, [80, diamond, 60, coin, 5000], 107),
    offer('唱片特惠', disk, 400, [30, diamond, 60, recordTicket, 50], 107),
    offer(
      '训练特惠',
      training,
      200,
      [200, training + 1, 200, training + 2, 100, crystal, 20, diamond, 300],
      108,
    ),
    offer('明星特惠', artistContract + 15, 800, [20, goldenTicket, 5, ticket, 10, diamond, 300], 108),
    offer('导师特惠', tutorDiploma, 200, [15, tutorNotes, 80, tutorContract, 3, searchTicket, 3], 108),
  ]),
  { show_item: 'tb_item', reward: 'pairs', recharge_id: 'tb_recharge' },
);
