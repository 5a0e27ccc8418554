/*
 * Buys and claims gifts as a client would: limited packs, rewards for payments, daily gifts,
 * privileges and offers for what runs short. Most tests place an order through buy, which lets the
 * payment arrive, and then check what is refused, what is granted and what the company's data has
 * counted. Days pass by lowering memory.day and calling update, which also sends the letters with
 * unclaimed goods. An empty answer stands for a refusal.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ActivityData } from '../../../src/objects/player/ActivityData';
import { DAY, now } from '../../game/clock';
import { countOf } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityData;

/** Orders something, and lets its payment come at once. */
async function buy(player: TestClient, price: number, extra: unknown = '') {
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  // The extra text tells which pack or place the payment is for, so numbers are turned into text
  // here.
  const [result] = await player.ask('recharge', price, `${extra}`);
  vi.runAllTimers();
  vi.useRealTimers();
  // The news of the payment is no answer to what is asked next.
  await player.ask('read_push_gift', '');
  return result === 'OPRATE_RECHARGE_ORDER_SUCCESS';
}

test('a limited pack is sold so many times, and only at its own price', async () => {
  const anna = await enter('anna');
  const { activity } = anna.company;
  const [small, large] = [90, 91];
  // Pack 3 goes with price 91. Another price, or no pack named at all, is refused.
  expect([await buy(anna, small, 3), await buy(anna, small), await buy(anna, large, 3)]).toEqual([
    false,
    false,
    true,
  ]);
  // Together with the purchase above this makes three, the limit of the pack, so the last order
  // fails.
  expect([await buy(anna, large, 3), await buy(anna, large, 3), await buy(anna, large, 3)]).toEqual([
    true,
    true,
    false,
  ]);
  const ask = (id: number) => anna.ask('yunying_huodong_base', ACT_TYPE_STAR_LIMIT_GIFT, id, 0, 0);
  // Gift 1 can be fetched once without payment; gift 2 cannot.
  expect([(await ask(1))[0], await ask(1), await ask(2)]).toEqual(['OPRATE_ITEM_USE_SUCCESS', [], []]);
  // Counters lie at id - 1: gift 1 was taken once, gift 2 never, and pack 3 was sold three times.
  expect([0, 1, 2].map((bit) => activity.GetActStarLimitLiBao(bit))).toEqual([1, 0, 3]);
});

test('payments are rewarded on their day and in all, each once', async () => {
  const ben = await enter('ben');
  const { activity } = ben.company;
  // The stored day counts from 0, the ids of the rewards from 1.
  const day = activity.GetActTianTianDay() + 1;
  const claim = async (type: number, id: number) =>
    (await ben.ask('yunying_huodong_base', type, id, 0, 0)).length > 0;
  // Monthly cards do not count.
  expect(await buy(ben, 8, 1)).toBe(true);
  expect([await claim(ACT_TYPE_TIAN_TIAN, day), await claim(ACT_TYPE_LEI_JI, 1)]).toEqual([false, false]);
  await buy(ben, 1);
  // The missed id is the following day, with 7 going round to 1. Claiming it first shows that a
  // payment opens the reward of its own day only.
  for (const [type, id, missed] of [
    [ACT_TYPE_TIAN_TIAN, day, (day % 7) + 1],
    [ACT_TYPE_LEI_JI, 1, 2],
  ])
    expect([await claim(type, missed), await claim(type, id), await claim(type, id)]).toEqual([
      false,
      true,
      false,
    ]);
  // What they have reached but he has not fetched follows him when the day and the week are over.
  await buy(ben, 2);
  const { company } = ben;
  const [gift] = TemplateStore.data.tb_lb_mrcz;
  // Seven days back lets one update close both the day and the week, so both kinds of unclaimed
  // rewards arrive as letters.
  company.memory.day! -= 7;
  company.update();
  const letters = Array.from({ length: 20 }, (_, i) => [
    company.mails.GetMailTitle(i),
    company.mails.GetMailItems(i),
  ]);
  expect(letters).toContainEqual([
    '充值礼包',
    `${[itemIds.diamond, 150, itemIds.disk, 20, itemIds.pen, 30]}`,
  ]);
  expect(letters).toContainEqual(['每日充值礼', `${gift.reward}`]);

  const free = async (id: number) => (await ben.ask('hd_simple_gift_base', id)).length > 0;
  expect([await free(2), await free(1), await free(1)]).toEqual([false, true, false]);
});

test('the gifts of a day: one for payments, one for nothing, and the others together or alone', async () => {
  const carl = await enter('carl');
  const { data } = carl.company;
  const gift = TemplateStore.data.tb_lb_mrcz[0];
  const take = () => carl.ask('daily_recharge_gift', gift.id);
  expect(await take()).toEqual([]);
  // Sets the day's payments to exactly the cost of the gift, which is already enough.
  data.SetTodayRecharge(gift.cost);
  expect([(await take())[1], await take()]).toEqual([gift.reward, []]);

  const free = async (id: number) => (await carl.ask('local_daily_gift', id)).length > 0;
  expect([await free(2), await free(1), await free(1)]).toEqual([false, true, false]);
  // The price of the whole bundle, which is ordered with 0 as its extra. Naming a single pack with
  // this price is refused below.
  const all = TemplateStore.getLb_configTempById(1)!.pay_id;
  const [, second, third] = TemplateStore.data.tb_lb_mrlb;
  expect([await buy(carl, second.pay, 2), await buy(carl, second.pay, 2), await buy(carl, all, 2)]).toEqual([
    true,
    false,
    false,
  ]);
  // The bundle is still sold after pack 2 was bought alone, but not a second time.
  expect([await buy(carl, all, 0), await buy(carl, all, 0)]).toEqual([true, false]);
  // Pack 2 stays at 1 although it was bought alone before the bundle, so nothing is counted twice.
  expect([1, 2, 3, 4].map((id) => data.GetLocalDailyGiftVal(id))).toEqual([1, 1, 1, 1]);
  // What is left costs less alone than all the packs together.
  const dave = await enter('dave');
  // Here pack 3 was bought first, and that is enough to close the bundle.
  expect([await buy(dave, third.pay, 3), await buy(dave, all, 0)]).toEqual([true, false]);
});

test('a privilege lasts its time, or forever, and is not sold again meanwhile', async () => {
  const dora = await enterGrown('dora');
  const { data } = dora.company;
  data.SetDiamond(1000);
  const order = async (id: number) => (await dora.ask('buy_tequan_gift', id)).length > 0;
  // Privilege 1 is refused while it runs, and privilege 2 is not sold for diamonds; it takes a
  // payment, as shown below.
  expect([await order(1), await order(1), await order(2), await order(3)]).toEqual([
    true,
    false,
    false,
    true,
  ]);
  // Only the two accepted orders cost something: 120 and 680, which leaves 200.
  expect(countOf(dora.company, itemIds.diamond)).toBe(1000 - 120 - 680);
  expect(await buy(dora, 106, 1)).toBe(false);
  expect([await buy(dora, 106, 2), await buy(dora, 106, 2)]).toEqual([true, false]);
  // Rounded, because some moments have passed between the purchase and this reading.
  const days = [1, 2].map((id) => Math.round((data.GetPrivilegeGiftTime(id) - now()) / DAY));
  // Privilege 3 holds 1 instead of an end time, which marks it as lasting forever.
  expect([...days, data.GetPrivilegeGiftTime(3)]).toEqual([7, 30, 1]);
  // One second past its end the privilege can be bought again, and exactly its price of 120 is
  // enough.
  data.SetPrivilegeGiftTime(1, now() - 1);
  data.SetDiamond(120);
  expect(await order(1)).toBe(true);
});

test('the privilege of the studio brings blank records each day', async () => {
  const { company } = await enter('eve');
  // Counts all such letters so far, not just those of the last day.
  const letters = () =>
    [0, 1, 2, 3].filter((place) => company.mails.GetMailTitle(place) === '录音棚特权').length;
  const nextDay = () => {
    company.memory.day!--;
    company.update();
    return letters();
  };
  expect(nextDay()).toBe(0);
  company.data.SetPrivilegeGiftTime(2, now() + DAY);
  // One letter comes with each new day. The clock does not move along with memory.day, so the
  // privilege is still valid on the second.
  expect([nextDay(), nextDay()]).toEqual([1, 2]);
  company.data.SetPrivilegeGiftTime(2, now() - 1);
  // Still 2, since the ended privilege adds no letter.
  expect(nextDay()).toBe(2);
});

test('whoever runs short of something is offered it for a while', async () => {
  const emil = await enter('emil');
  const { data } = emil.company;
  const missing = (item: number) => emil.ask('cost_push_gift', 0, 0, 0, JSON.stringify([item, 20, 3]));
  // Of these three requests, only the one for pens opens an offer.
  expect([await missing(itemIds.exp), (await missing(itemIds.pen))[0], await missing(itemIds.coin)]).toEqual([
    [],
    'OPRATE_ACT_PUSH_SUCCESS',
    [],
  ]);
  // One unusable entry spoils the whole list: place 0 is valid, yet it stays unread.
  await emil.ask('read_push_gift', '[0, 99, "x"]');
  expect(data.GetReadPushGiftBit(0)).toBe(false);
  await emil.ask('read_push_gift', '[0]');
  const { recharge_id, show_item, reward } = TemplateStore.getTuisonglibaoTempById(data.GetPushGiftId(0))!;
  expect([data.GetReadPushGiftBit(0), show_item]).toEqual([true, itemIds.pen]);
  // An offer is ordered by its place, which is 0 here. A wrong place, no place and a foreign price
  // all fail.
  expect([await buy(emil, recharge_id, 1), await buy(emil, recharge_id), await buy(emil, 108, 0)]).toEqual([
    false,
    false,
    false,
  ]);
  // Ordered twice before the first payment has come, it is delivered once.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  // The timers are faked by hand instead of through buy, because both orders must be waiting
  // before the first payment comes.
  const count = countOf(emil.company, itemIds.pen);
  const tell = vi.spyOn(emil.company, 'tell');
  for (const _ of [1, 2]) await emil.ask('recharge', recharge_id, '0');
  // Lets only the first payment arrive, so that what it brought can be measured by itself.
  vi.advanceTimersToNextTimer();
  const brought = countOf(emil.company, itemIds.pen) - count;
  // With the red packet that comes with every payment.
  expect(tell).toHaveBeenCalledWith(
    OprateCode.OPRATE_RECHARGE,
    OprateCode.OPRATE_RECHARGE_SUCCESS,
    JSON.stringify({ id: recharge_id, reward: [...reward, itemIds.redPacket, 1] }),
  );
  // Now the second payment comes, and the number of pens must stay as it was after the first.
  vi.runAllTimers();
  vi.useRealTimers();
  expect([brought > 0, countOf(emil.company, itemIds.pen)]).toEqual([true, count + brought]);
  // Once delivered, the offer is gone from its place and cannot be ordered again.
  expect(await buy(emil, recharge_id, 0)).toBe(false);
});
