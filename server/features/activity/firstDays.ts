/*
 * Handles three rewards spread over days: the awards after a first payment, the gifts of a
 * newcomer's days and the monthly cards. Requests check what is due, set a flag and then deliver.
 * Daily work posts gifts and card payments that were left, while the awards of the first payment
 * wait until they are asked for. The gifts also need `follow`, which keeps the day's count of
 * records up to date for both the request and the daily work.
 */
import { type MonthlyCard, monthlyCards } from '../../../src/features/activity/cards/cards';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { Sync } from '../../../src/net/Sync';
import { DAY, midnight, now } from '../../game/clock';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { deliver, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { readList } from '../../game/readList';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';

// The first purchase, and the two days after it.

const FIRST_DAYS = [1, 2, 3] as const;
/** The state of a company to which nobody offers it any more. */
const PAID = 6;

/**
 * Keeps the time of the first call, from which the award days are counted; later payments leave it
 * alone and just set the state again.
 */
export function noteRecharge({ activity }: Player): void {
  if (activity.GetActShouChongTime() === 0) activity.SetActShouChongTime(now());
  activity.SetActShouChong(PAID);
}

on('first_charge', (player, { id, index }) => {
  const { data, activity } = player;
  const paid = activity.GetActShouChongTime();
  // A stored choice beats the request: with 2 stored, asking for 1 still gives row 2.
  const chosen = data.GetFirstRechargeAwardId() || id;
  const row = TemplateStore.getShouchongTempById(chosen);
  const asked = readList(index);
  // Starting from the known days makes repeated or unknown numbers harmless: a list of 1, 1 and 9
  // gives day 1 once. Day 2 of a payment on Monday afternoon is due from midnight on.
  const days = FIRST_DAYS.filter(
    (day) =>
      asked.includes(day) &&
      !activity.GetActShouChongFlag(day - 1) &&
      now() > midnight(paid) + (day - 1) * DAY,
  );
  if (!row || !paid || days.length === 0) return;
  // Stored after the checks, so a request that brings nothing does not fix the choice.
  data.SetFirstRechargeAwardId(chosen);
  for (const day of days) activity.SetActShouChongFlag(day - 1, true);
  const list = days.flatMap((day) => row[`award${day}`]);
  player.tell(
    OprateCode.OPRATE_HUODONG,
    OprateCode.OPRATE_HUODONG_FIRST_CHARGE_SUCCESS,
    JSON.stringify(deliver(player, list)),
  );
});

// A gift for each of the first days.

const WAITS_FOR_HOUR = 1;

declare module '../../game/Player' {
  interface Memory {
    /** Records that the company had when the day began. */
    recordsBefore: number;
  }
}

/**
 * Counts from 0 on the day of registration, while the ids of the table count from 1. The second
 * day is 1 here: it has row 2 and bit 1.
 */
const giftDay = ({ data }: Player) => Sync.getDaysBetween(midnight(data.GetRegTime()), now());

everyDay((player) => {
  const { data, activity, memory } = player;
  // Must be set anew each day, as `follow` counts the day's records from here.
  memory.recordsBefore = data.GetTotalRecord();
  // Takes days that are over: with a gift day of 3 these are ids 1 to 3. Gifts that wait for an
  // hour are not sent later.
  const missed = TemplateStore.data.tb_kf_xslb.filter(
    ({ id, type, target }) =>
      id <= giftDay(player) &&
      type !== WAITS_FOR_HOUR &&
      !activity.GetActNewPlayerBit(id - 1) &&
      activity.GetActNewPlayer(id - 1) >= target,
  );
  for (const { id } of missed) activity.SetActNewPlayerBit(id - 1, true);
  postUnclaimed(
    player,
    '新手好礼',
    missed.map((row) => row.reward),
  );
});

/** The gifts wait for an hour, or for records of their day. */
follow((player) => {
  const { data, activity, memory } = player;
  const day = giftDay(player);
  const records = data.GetTotalRecord() - (memory.recordsBefore ?? 0);
  // Capped on both sides: with 300 records, comparing the bare number with the stored 255 would
  // write again at each run. Days beyond the table are not counted.
  if (TemplateStore.getKf_xslbTempById(day + 1) && activity.GetActNewPlayer(day) !== Math.min(records, 255))
    activity.SetActNewPlayer(day, Math.min(records, 255));
});

on('act_new_player_gift', (player, { id }) => {
  const { activity } = player;
  const day = giftDay(player);
  const row = TemplateStore.getKf_xslbTempById(day + 1);
  // Just the gift of the current day can be fetched; those of earlier days come by letter.
  if (!row || id !== day + 1 || activity.GetActNewPlayerBit(day)) return;
  // With a target of 18, a request at 17:59 gives 17 and is refused.
  const progress = row.type === WAITS_FOR_HOUR ? new Date().getHours() : activity.GetActNewPlayer(day);
  if (progress < row.target) return;
  activity.SetActNewPlayerBit(day, true);
  reward(player, row.reward);
});

// Cards that pay every day for a month.

const MONTH = 30 * DAY;

for (const card of monthlyCards) {
  const { kind, table, bought, taken, price } = card;
  // Returns undefined to refuse an order, or a function that carries it out. Nothing changes until
  // that function is called. An `extra` that is no number becomes NaN and matches no offer.
  sellFor([price], (player, extra) => {
    const { data, activity } = player;
    const offer = TemplateStore.data[table].find(({ id }) => id === Number(extra));
    if (!offer || offer.stage !== activity[`GetAct${kind}YueKaGroup`]() || data.GetPlayerBit(bought))
      return undefined;
    return () => {
      data.SetPlayerBit(bought, true);
      data.SetPlayerBit(taken, false);
      activity[`SetAct${kind}YueKaId`](offer.id);
      // Counted from midnight, so the day of purchase is the first of 30 that pay, whatever the
      // hour.
      activity[`SetActYueka${kind}Time`](midnight() + MONTH);
      const award = deliver(player, [offer.show_star, 1]);
      const { OPRATE_RECHARGE, OPRATE_RECHARGE_YUEKA_SUCCESS } = OprateCode;
      player.tell(OPRATE_RECHARGE, OPRATE_RECHARGE_YUEKA_SUCCESS, JSON.stringify({ id: offer.id, award }));
      return [];
    };
  });
}

/** What a card pays today, if it still waits. */
function awardOf(
  { data, activity }: Player,
  { kind, table, bought, taken }: MonthlyCard,
): readonly number[] | undefined {
  if (!data.GetPlayerBit(bought) || data.GetPlayerBit(taken)) return undefined;
  const id = activity[`GetAct${kind}YueKaId`]();
  return TemplateStore.data[table].find((offer) => offer.id === id)?.privilege_2;
}

/** Cards end, and the next one brings other artists. */
everyDay((player) => {
  const { data, activity } = player;
  for (const card of monthlyCards) {
    const { kind, table, bought, taken, price } = card;
    // Must come before the flags are cleared: afterwards a fetched award would look unclaimed, and
    // a card that has just ended would lose its last one.
    const award = awardOf(player, card);
    if (award) postUnclaimed(player, TemplateStore.getRechargeTempById(price)!.name, [award]);
    data.SetPlayerBit(taken, false);
    const stages = Math.max(...TemplateStore.data[table].map(({ stage }) => stage));
    const stage = activity[`GetAct${kind}YueKaGroup`]();
    const isOver = data.GetPlayerBit(bought) && activity[`GetActYueka${kind}Time`]() <= now();
    if (isOver) data.SetPlayerBit(bought, false);
    // With three stages, 0 becomes 1 and 3 goes back to 1. A stage of 0 has not been set yet.
    if (isOver || stage === 0) activity[`SetAct${kind}YueKaGroup`]((stage % stages) + 1);
  }
});

on('yueka_award', (player, { type }) => {
  const card = monthlyCards.find(({ id }) => id === type);
  const award = card && awardOf(player, card);
  if (!award) return;
  player.data.SetPlayerBit(card.taken, true);
  reward(player, award);
});
