/*
 * Rewards payments in two ways, by single days of the week and by the sum of the week, and adds a
 * small gift that needs no payment. `isDayDue` and `isTotalDue` decide what is due, both when a
 * player claims a step and when the week ends. The weekly change first posts the steps left
 * unclaimed and then clears sums and flags, and that order is needed because the checks read these
 * same fields.
 */
import { itemIds } from '../../../../content/tables/ids';
import { ActivityData } from '../../../../src/objects/player/ActivityData';
import { everyDay } from '../../../game/everyDay';
import { reward } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { postUnclaimed } from '../../../game/post';
import { type ActivityRow, runs } from '../../activity/running';

const { coin, crystal, diamond, disk, pen, starStone, tutorContract, ticket, goldenTicket } = itemIds;
const { box, artistContract, training } = itemIds;

const { ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityData;

interface Step extends ActivityRow {
  /** In yuan. */
  goal: number;
  reward: readonly number[];
}

/**
 * Ids start at 1 and bits at 0, both by position; the bits lead to the saved flags, and for the
 * days also to the saved payments.
 */
const steps = (list: readonly (readonly [goal: number, reward: number[]])[]): Step[] =>
  list.map(([goal, content], i) => ({ id: i + 1, bit: i, goal, reward: content }));

/** Those of the single days of a week, and those of the whole week. */
const days = steps([
  [6, [diamond, 30, coin, 5000]],
  [6, [diamond, 30, disk, 10]],
  [6, [diamond, 30, training, 60]],
  [6, [diamond, 50, pen, 30]],
  [6, [diamond, 50, crystal, 10]],
  [6, [diamond, 80, tutorContract, 2]],
  [6, [diamond, 100, goldenTicket, 3, ticket, 5]],
]);
/**
 * The steps do not exclude each other: whoever has paid 200 can have the first four, up to 198.
 */
const totals = steps([
  [6, [diamond, 60, coin, 5000]],
  [30, [diamond, 150, disk, 20, pen, 30]],
  [98, [diamond, 300, ticket, 5, crystal, 20]],
  [198, [diamond, 500, goldenTicket, 5, starStone, 20]],
  [328, [diamond, 800, tutorContract, 10, box + 7, 1]],
  [648, [diamond, 1500, artistContract + 15, 30, box + 6, 1, goldenTicket, 10]],
]);

/** Whether the payments have reached a step that still waits. */
const isDayDue = ({ activity }: Player, { bit, goal }: Step): boolean =>
  !activity.GetActTianTianFlag(bit) && activity.GetActTianTian(bit) >= goal;
/**
 * Unlike the days, these share one sum, and only the flag belongs to the single step.
 */
const isTotalDue = ({ activity }: Player, { bit, goal }: Step): boolean =>
  !activity.GetActLeiJiFlag(bit) && activity.GetActLeiJi() >= goal;

runs(ACT_TYPE_TIAN_TIAN, days, (player, step) => {
  if (!isDayDue(player, step)) return;
  // Once the flag is set the step is no longer due, so neither a second claim nor the post at the
  // end of the week brings it again.
  player.activity.SetActTianTianFlag(step.bit, true);
  reward(player, step.reward);
});
runs(ACT_TYPE_LEI_JI, totals, (player, step) => {
  if (!isTotalDue(player, step)) return;
  player.activity.SetActLeiJiFlag(step.bit, true);
  reward(player, step.reward);
});

/** What everybody gets who looks at the payments of the week. */
const BASE_GIFT = 1;
const BASE_REWARD = [diamond, 20, coin, 3000];

on('hd_simple_gift_base', (player, { id }) => {
  const { data } = player;
  if (id !== BASE_GIFT || data.GetHdSimpleGiftBase(BASE_GIFT)) return;
  data.SetHdSimpleGiftBase(BASE_GIFT, true);
  reward(player, BASE_REWARD);
});

everyDay((player, isNewWeek) => {
  const { activity, data } = player;
  // Counts from Monday as 0 to Sunday as 6, for example (3 + 6) % 7 = 2 on a Wednesday.
  activity.SetActTianTianDay((new Date().getDay() + 6) % 7);
  if (!isNewWeek) return;
  // Gathered while the old week's payments and flags still stand. A player who paid 100 and
  // claimed nothing has the totals of 6, 30 and 98 in it.
  const rest = [
    ...days.filter((step) => isDayDue(player, step)),
    ...totals.filter((step) => isTotalDue(player, step)),
  ];
  postUnclaimed(
    player,
    '充值礼包',
    rest.map((step) => step.reward),
  );
  activity.SetActLeiJi(0);
  // One loop clears three fields over the places of `ActLeiJiFlag`.
  for (let bit = 0; bit < activity.fieldPlaces.ActLeiJiFlag.count; bit++) {
    activity.SetActLeiJiFlag(bit, false);
    activity.SetActTianTianFlag(bit, false);
    activity.SetActTianTian(bit, 0);
  }
  data.SetHdSimpleGiftBase(BASE_GIFT, false);
});
