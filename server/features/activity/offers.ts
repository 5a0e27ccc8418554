/*
 * Offers extra diamonds on some purchases, and bundles at a discount by the day and by the week.
 * The rows go to `runs` under their activity types, for the bundles together with a function that
 * sells one. How often something was bought is counted in the player's activity data, and the
 * daily work sets these counts back.
 */
import { itemIds } from '../../../content/tables/ids';
import { ActivityData } from '../../../src/objects/player/ActivityData';
import { everyDay } from '../../game/everyDay';
import { pay, reward } from '../../game/goods';
import type { Player } from '../../game/Player';
import { type ActivityRow, runs } from './running';

const { ACT_TYPE_MULTIPLE, ACT_TYPE_TEHUI_RI, ACT_TYPE_TEHUI_ZHOU } = ActivityData;

const { diamond, coin, disk, pen, training, ticket, goldenTicket } = itemIds;

// Diamonds for money count more than once, the first few times.

const multiples = [
  { recharge_id: 2, count: 2, rate: 2 },
  { recharge_id: 6, count: 1, rate: 3 },
].map((row, i) => ({ id: i + 1, bit: i, ...row }));
runs(ACT_TYPE_MULTIPLE, multiples);

/** Counts a purchase, and tells how often it counts; 0 if it is like any other. */
export function takeMultiple({ activity }: Player, price: number): number {
  // For price 2 the first two purchases give 2 and the third gives 0. Counts are kept at the price
  // less one.
  const row = multiples.find(({ recharge_id }) => recharge_id === price);
  const bought = activity.GetActMultipleCount(price - 1);
  if (!row || bought >= row.count) return 0;
  activity.SetActMultipleCount(price - 1, bought + 1);
  return row.rate;
}

// Bundles at a discount, a few times a day or a week.

interface Bundle extends ActivityRow {
  count: number;
  title: string;
  reward: readonly number[];
  cost: readonly number[];
  /**
   * The full price; `sells` charges `cost` instead.
   */
  original: readonly number[];
}

/**
 * Ids count from 1 and bits from 0, both by position. Changing the order of a list would attach
 * counts already stored to other bundles.
 */
const bundles = (
  ...list: readonly (readonly [title: string, count: number, price: number, full: number, reward: number[]])[]
): Bundle[] =>
  list.map(([title, count, price, full, content], i) => ({
    id: i + 1,
    bit: i,
    title,
    count,
    reward: content,
    cost: [diamond, price],
    original: [diamond, full],
  }));

const sells =
  (counter: 'ActTeHuiRiCount' | 'ActTeHuiZhouCount') =>
  (player: Player, { bit, count, cost, reward: content }: Bundle): void => {
    const { activity } = player;
    const bought = activity[`Get${counter}`](bit);
    // The limit is checked first, since `pay` takes the price; a refused payment leaves the count
    // as it was.
    if (bought >= count || !pay(player, cost)) return;
    activity[`Set${counter}`](bit, bought + 1);
    reward(player, content);
  };

runs(
  ACT_TYPE_TEHUI_RI,
  bundles(
    ['录音日包', 3, 30, 60, [disk, 5, pen, 25]],
    ['训练日包', 2, 20, 50, [training, 40, training + 1, 40, coin, 2000]],
    ['招募日包', 1, 90, 300, [ticket, 3, coin, 5000]],
  ),
  sells('ActTeHuiRiCount'),
);
runs(
  ACT_TYPE_TEHUI_ZHOU,
  bundles(
    ['成长周包', 2, 200, 380, [training + 4, 10, training + 5, 10, coin, 10_000]],
    ['巨星周包', 1, 500, 1500, [goldenTicket, 5, ticket, 10, disk, 30, itemIds.box + 5, 1]],
  ),
  sells('ActTeHuiZhouCount'),
);

everyDay(({ activity }, isNewWeek) => {
  const { fieldPlaces } = activity;
  // Clears each place of the field, not just those that have a bundle now.
  for (let i = 0; i < fieldPlaces.ActTeHuiRiCount.count; i++) activity.SetActTeHuiRiCount(i, 0);
  if (!isNewWeek) return;
  for (let i = 0; i < fieldPlaces.ActTeHuiZhouCount.count; i++) activity.SetActTeHuiZhouCount(i, 0);
  // The extra diamonds can be had again each new week.
  for (const { recharge_id } of multiples) activity.SetActMultipleCount(recharge_id - 1, 0);
});
