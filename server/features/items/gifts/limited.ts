/*
 * Offers four groups of packs, each with one present and three paid packs, and limits how many of
 * each a player can have in a week. `packs` builds the entries from reward lists and a first
 * price. The loop then registers each group twice, with `runs` for the present and with `sellFor`
 * for the rest, and both ways use the same counter in `activity`. A new week sets these counters
 * back to 0.
 */
import { itemIds } from '../../../../content/tables/ids';
import { giftPrices } from '../../../../content/tables/items/gifts';
import { ActivityData } from '../../../../src/objects/player/ActivityData';
import { everyDay } from '../../../game/everyDay';
import { deliver, reward } from '../../../game/goods';
import type { Player } from '../../../game/Player';
import { sellFor } from '../../../game/sellers';
import { type ActivityRow, runs } from '../../activity/running';

const { coin, crystal, diamond, disk, pen, starStone, tutorContract, tutorDiploma, tutorNotes } = itemIds;
const { box, carCoin, artistContract, training, ticket, goldenTicket } = itemIds;

interface Pack extends ActivityRow {
  title: string;
  reward: readonly number[];
  /** In yuan; 0 for a present. */
  goal: number;
  count: number;
  /**
   * Index into `giftPrices` and the price asked of `sellFor`; 0 stands for the present.
   */
  recharge_id: number;
}

/**
 * The position has to fit the reward lists below: first the present, which can be had once, then
 * packs with limits of 5, 3 and 2.
 */
const sizes = [
  ['见面礼', 1],
  ['小礼包', 5],
  ['大礼包', 3],
  ['豪华礼包', 2],
] as const;

/** A present and three packs at the prices from `price` on. */
const packs = (kind: string, price: number, rewards: readonly number[][]): Pack[] =>
  rewards.map((content, i) => {
    const [size, count] = sizes[i];
    // Stays 0 for the present. From a `price` of 93 the paid packs get 93, 94 and 95, so each
    // group needs three prices in a row.
    const recharge_id = i && price + i - 1;
    const goal = i && giftPrices[recharge_id][1];
    // The place in the list decides both the id that a buyer sends and the bit under which the
    // count is saved, so the order has to stay as it is.
    return { id: i + 1, bit: i, title: `${kind}${size}`, reward: content, goal, count, recharge_id };
  });

const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_ZY_LIMIT_GIFT } = ActivityData;
const { ACT_TYPE_MOUNT_LIMIT_GIFT } = ActivityData;

/**
 * Item and amount take turns in each reward. The literal `counter` names the pair of accessors, as
 * in `GetActZyLimitLiBao` and `SetActZyLimitLiBao`.
 */
const limited = [
  {
    type: ACT_TYPE_STAR_LIMIT_GIFT,
    counter: 'ActStarLimitLiBao',
    list: packs('艺人', 90, [
      [coin, 2000, training, 10],
      [diamond, 60, training, 60, training + 1, 60, coin, 5000],
      [diamond, 300, ticket, 5, goldenTicket, 2, crystal, 20],
      [diamond, 980, artistContract + 15, 20, goldenTicket, 8, ticket, 15],
    ]),
  },
  {
    type: ACT_TYPE_TUTOR_LIMIT_GIFT,
    counter: 'ActTutorLimitLiBao',
    list: packs('导师', 93, [
      [coin, 2000, tutorNotes, 10],
      [diamond, 60, tutorNotes, 60, tutorDiploma, 5],
      [diamond, 300, tutorContract, 5, tutorDiploma, 20],
      [diamond, 980, tutorContract, 20, box + 7, 1, tutorNotes, 300],
    ]),
  },
  {
    type: ACT_TYPE_ZY_LIMIT_GIFT,
    counter: 'ActZyLimitLiBao',
    list: packs('资源', 96, [
      [coin, 2000, pen, 5],
      [diamond, 60, disk, 10, pen, 20],
      [diamond, 300, disk, 40, starStone, 10, coin, 20_000],
      [diamond, 980, box + 6, 1, disk, 100, starStone, 40],
    ]),
  },
  {
    type: ACT_TYPE_MOUNT_LIMIT_GIFT,
    counter: 'ActMountLimitLiBao',
    list: packs('座驾', 99, [
      [coin, 2000, carCoin, 10],
      [diamond, 60, carCoin, 100, coin, 5000],
      [diamond, 300, carCoin, 500, coin, 20_000],
      [diamond, 980, carCoin, 2000, itemIds.car + 3, 1],
    ]),
  },
] as const;

for (const { type, counter, list } of limited) {
  const isLeft = ({ activity }: Player, { bit, count }: Pack) => activity[`Get${counter}`](bit) < count;
  const countPack = ({ activity }: Player, { bit }: Pack) =>
    activity[`Set${counter}`](bit, activity[`Get${counter}`](bit) + 1);
  runs(type, list, (player, pack) => {
    // Leaves paid packs to the seller below, and gives the present only while its count allows.
    if (pack.goal > 0 || !isLeft(player, pack)) return;
    countPack(player, pack);
    reward(player, pack.reward);
  });
  // The 0 of the present is dropped, so the first group registers 90, 91 and 92.
  sellFor(
    list.flatMap(({ recharge_id }) => recharge_id || []),
    (player, extra, price) => {
      // In the group that starts at 96, price 97 fits only id 3; any other `extra` finds no pack.
      const pack = list.find(({ id, recharge_id }) => recharge_id === price && id === Number(extra));
      if (!pack || !isLeft(player, pack)) return undefined;
      return () => {
        countPack(player, pack);
        return deliver(player, pack.reward);
      };
    },
  );
}

everyDay(({ activity }, isNewWeek) => {
  // The limits hold for a week, so an ordinary change of day leaves them alone.
  if (!isNewWeek) return;
  for (const { counter, list } of limited) for (const { bit } of list) activity[`Set${counter}`](bit, 0);
});
