/*
 * Runs an event that follows the age of each company: every seven days since its registration make
 * a week, and the rules tell which tabs that week has and which group of rows each tab shows.
 * Requests check the tab, the goal and a mark, then set the mark before they give the reward.
 * Sales return a function that marks and delivers, or undefined when there is nothing to sell.
 * When the week changes, the daily work first posts what was left unclaimed, and only then
 * remembers the new week and clears the marks of prizes and card.
 */
import { itemIds } from '../../../content/tables/ids';
import type { CountedGoal } from '../../../content/tables/quests/sevenDays';
import { withCounts } from '../../../src/core/pairs';
import {
  cardReward,
  drawPrice,
  groupOf,
  isReached,
  prizesOf,
  Tab,
  tabsOf,
} from '../../../src/features/activity/sevenDays/rules';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { Sync } from '../../../src/net/Sync';
import type { Row } from '../../../src/templates/rows';
import { artistsOf } from '../../game/artists';
import { now } from '../../game/clock';
import { timesDone } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { deliver, onPayment, pay, reward } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { workerOf } from '../staff/staff';

const { OPRATE_HUODONG, OPRATE_HUODONG_SEVEN_DAY_CZKZ } = OprateCode;
const DAYS = 7;
/**
 * Counters of tasks stop here: 70,000 deeds are stored as 65,535.
 */
const MOST = 65_535;
/** What a grown company has of the points. */
const GROWN_POINTS = 150;
/** The first bit of the weekly card tells of its purchase, the others of its days. */
const BOUGHT = 0;

declare module '../../game/Player' {
  interface Memory {
    /** The week of the company whose prizes and card it has. */
    sevenDayWeek: number;
  }
}

/** Days since the company was founded. */
const age = ({ data }: Player) => Sync.getDaysBetween(Sync.getDayZeroTime(data.GetRegTime()), now());
/**
 * An age of 9 days gives week 2 and day 3; both start at 1, so the day of the founding is day 1 of
 * week 1.
 */
const weekOf = (player: Player) => Math.floor(age(player) / DAYS) + 1;
const dayOf = (player: Player) => (age(player) % DAYS) + 1;
/** Which rows a tab shows, if this week has it. */
const groupToday = (player: Player, type: number): number | undefined => {
  const week = weekOf(player);
  // Undefined equals no group of a row, so callers that compare with it refuse everything in a
  // week without the tab.
  return tabsOf(week).some((tab) => tab.type === type) ? groupOf(week, type) : undefined;
};

found((player, isGrown) => {
  if (!isGrown) return;
  // The days that have passed; the daily work adds the one that is beginning.
  player.data.SetNsdQrdlCount(age(player));
  player.data.SetQrmbJiFen(GROWN_POINTS);
});

/** Each week has its own prizes and card. */
everyDay((player) => {
  const { data, memory } = player;
  const week = weekOf(player);
  if (tabsOf(week).length > 0) data.SetNsdQrdlCount(data.GetNsdQrdlCount() + 1);
  if (memory.sevenDayWeek === week) return;
  // Both letters read the remembered week, and this one the marks of the card too, so they must
  // come before the lines below overwrite them.
  payRest(player);
  postReached(player);
  memory.sevenDayWeek = week;
  for (const { order } of prizesOf(groupOf(week, Tab.DRAW))) data.SetNsdCzkzBit(order, false);
  // Clears the mark of the purchase and those of days 1 to 7, so that the next card can be bought.
  for (let bit = BOUGHT; bit <= DAYS; bit++) data.SetNsdCzzkBit(bit, false);
});

onPayment(({ data }, item, count) => {
  // The sum runs through all weeks: nothing here sets it back.
  if (item === itemIds.diamond) data.SetNsdZsxfCount(data.GetNsdZsxfCount() + count);
});

// Tasks.

/** Those that follow from what the company has; the others are counted. */
const states: Readonly<Record<number, (player: Player, level: number) => number>> = {
  // The level is the extra value of the task: staff who are not there count as level 0.
  25: (player, level) =>
    TemplateStore.data.tb_staff.filter(({ id }) => (workerOf(player, id)?.lv ?? 0) >= level).length,
  27: ({ data }) => data.GetDraftHistoryRank(),
  32: (player, level) =>
    artistsOf(player).filter(({ id }) => player.stars.GetStarStars(id - 1) >= level).length,
};

follow((player) => {
  const { data } = player;
  // Once the weeks with tabs are over, the counters stay as they are.
  if (tabsOf(weekOf(player)).length === 0) return;
  for (const { id, counts } of TemplateStore.data.tb_qr_jump) {
    // Rows without a deed to count belong to no counter and are left alone.
    if (!counts) continue;
    // Ids start at 1 and types at 0: the row with the id 26 describes type 25.
    const type = id - 1;
    const what = counts as CountedGoal;
    const count = Math.min(what === 'records' ? data.GetTotalRecord() : timesDone(player, what), MOST);
    // Writes only what has changed, so a run without news touches nothing.
    if (data.GetNsdQrrwCount(type) !== count) data.SetNsdQrrwCount(type, count);
  }
});

/** A task is done, and its reward waits. */
function isTaskDue(player: Player, task: Row<'tb_qr_qrrw'>): boolean {
  const { data } = player;
  // A state wins over the counter even when it is 0, for only a type without a state falls
  // through.
  const count = states[task.type]?.(player, task.extra) ?? data.GetNsdQrrwCount(task.type);
  return !data.GetNsdQrrwBit(task.order) && isReached(task, count);
}

on('nsd_qrrw', (player, { id }) => {
  const task = TemplateStore.getQr_qrrwTempById(id);
  // Tasks of earlier days stay open through the week: on day 3 those of days 1 to 3 can be
  // claimed.
  if (!task || task.week !== groupToday(player, Tab.TASKS) || task.day > dayOf(player)) return;
  if (!isTaskDue(player, task)) return;
  player.data.SetNsdQrrwBit(task.order, true);
  reward(player, task.reward);
});

// Days and diamonds.

const areDaysDue = ({ data }: Player, { id, goal }: Row<'tb_qr_qrdl'>): boolean =>
  !data.GetNsdQrdlBit(id - 1) && data.GetNsdQrdlCount() >= goal;
const isSpendingDue = ({ data }: Player, { order, cost }: Row<'tb_qr_zsxh'>): boolean =>
  !data.GetNsdZsxfBit(order) && data.GetNsdZsxfCount() >= cost;

on('nsd_qrdl', (player, { id }) => {
  const row = TemplateStore.getQr_qrdlTempById(id);
  // Only the presence of the tab matters, not its group, because the count of days goes on from
  // week to week.
  if (!row || groupToday(player, Tab.LOGIN) === undefined || !areDaysDue(player, row)) return;
  player.data.SetNsdQrdlBit(id - 1, true);
  reward(player, row.reward);
});

on('nsd_zsxf', (player, { id }) => {
  const row = TemplateStore.getQr_zsxhTempById(id);
  if (!row || row.type !== groupToday(player, Tab.SPENDING) || !isSpendingDue(player, row)) return;
  player.data.SetNsdZsxfBit(row.order, true);
  reward(player, row.reward);
});

/** What the last week has brought and nobody has taken. Days are rewarded as long as any week does. */
function postReached(player: Player): void {
  const last = player.memory.sevenDayWeek ?? 0;
  // After a week without tabs there is nothing to post, so the letter about the days is not
  // repeated in later weeks.
  if (tabsOf(last).length === 0) return;
  const { tb_qr_qrrw, tb_qr_zsxh, tb_qr_qrdl } = TemplateStore.data;
  // The age has already moved on: this asks about the new week, while the tasks and the spending
  // are those of the last one.
  const areDaysOver = groupToday(player, Tab.LOGIN) === undefined;
  const due = [
    ...tb_qr_qrrw.filter((task) => task.week === groupOf(last, Tab.TASKS) && isTaskDue(player, task)),
    ...tb_qr_zsxh.filter((row) => row.type === groupOf(last, Tab.SPENDING) && isSpendingDue(player, row)),
    ...tb_qr_qrdl.filter((row) => areDaysOver && areDaysDue(player, row)),
  ];
  // The rows get no mark here. They are posted once because the caller remembers the new week
  // right after.
  postUnclaimed(
    player,
    '七日助力',
    due.map((row) => row.reward),
  );
}

// The prizes of the week.

on('nsd_czkz', (player) => {
  const { data } = player;
  const group = groupToday(player, Tab.DRAW);
  if (group === undefined) return;
  const prizes = prizesOf(group);
  const left = prizes.filter(({ order }) => !data.GetNsdCzkzBit(order));
  // The price depends on how many prizes are gone. One without an item is free, as the first draw
  // of a week is.
  const price = drawPrice(group, prizes.length - left.length);
  // The check for prizes left stands before the payment, or a draw from an empty pool would still
  // cost points.
  if (left.length === 0 || (price[0] && !pay(player, price))) return;
  const won = pick(left);
  data.SetNsdCzkzBit(won.order, true);
  player.tell(
    OPRATE_HUODONG,
    OPRATE_HUODONG_SEVEN_DAY_CZKZ,
    JSON.stringify({ index: won.order + 1, award: deliver(player, won.reward) }),
  );
});

// What is sold for money.

const { tb_qr_xslb: packs, tb_qr_czzk: cards } = TemplateStore.data;

sellFor(
  packs.map(({ recharge_id }) => recharge_id),
  (player, extra, price) => {
    const { data } = player;
    const pack = packs.find(({ id }) => id === Number(extra));
    // The pack must belong to the price that is being paid. An unknown id gives undefined here and
    // is refused by the same comparison.
    if (pack?.recharge_id !== price || data.GetNsdXslbBit(pack.id - 1)) return undefined;
    if (groupToday(player, Tab.PACKS) === undefined) return undefined;
    // Until this runs the pack counts as unsold.
    return () => {
      data.SetNsdXslbBit(pack.id - 1, true);
      return deliver(player, pack.reward);
    };
  },
);

const cardToday = (player: Player): Row<'tb_qr_czzk'> | undefined =>
  cards.find(({ id }) => id === groupToday(player, Tab.CARD));

sellFor(new Set(cards.map(({ pay_id }) => pay_id)), (player, extra) => {
  const { data } = player;
  const card = cardToday(player);
  // Without a card this week the left side is undefined, which no number equals, so the sale is
  // refused.
  if (card?.id !== Number(extra) || data.GetNsdCzzkBit(BOUGHT)) return undefined;
  // Bought on day 3, the card gives three times the counts of its immediate reward, which makes up
  // for the late start.
  const days = dayOf(player);
  return () => {
    data.SetNsdCzzkBit(BOUGHT, true);
    return deliver(
      player,
      withCounts(card.reward, (count) => count * days),
    );
  };
});

/** The days that the card of the last week still owes. */
function payRest(player: Player): void {
  const { data, memory } = player;
  const card = cards.find(({ id }) => id === groupOf(memory.sevenDayWeek ?? 0, Tab.CARD));
  if (!card || !data.GetNsdCzzkBit(BOUGHT)) return;
  // If days 1 and 2 are marked, days 3 to 7 are owed, whether or not she was there on them.
  const rest = Array.from({ length: DAYS }, (_, i) => i + 1).filter((day) => !data.GetNsdCzzkBit(day));
  postUnclaimed(
    player,
    TemplateStore.getRechargeTempById(card.pay_id)!.name,
    rest.map((day) => cardReward(card, day)),
  );
}

/** The first day that has not been paid, up to today. */
on('nsd_czzk', (player) => {
  const { data } = player;
  const card = cardToday(player);
  if (!card || !data.GetNsdCzzkBit(BOUGHT)) return;
  let day = 1;
  // With all seven days marked this stops at 8, which is later than any day of a week, so nothing
  // more is paid.
  while (data.GetNsdCzzkBit(day)) day++;
  if (day > dayOf(player)) return;
  data.SetNsdCzzkBit(day, true);
  reward(player, cardReward(card, day));
});
