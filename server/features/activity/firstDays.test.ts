/*
 * Checks the awards after a first payment, the monthly cards and the gifts of a newcomer's first
 * days. Time passes by moving stored times back, or by lowering `memory.day` and calling `update`,
 * which then does the daily work. What was not fetched is looked for among the company's mails.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../game/clock';
import { sellerOf } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';
import { noteRecharge } from './firstDays';

test('the first payment brings its days one by one, and the package stays the chosen one', async () => {
  const buyer = await enter('buyer');
  const { company } = buyer;
  const { activity } = company;
  const [, second] = TemplateStore.data.tb_shouchong;
  expect(await buyer.ask('first_charge', 2, '[1]')).toEqual([]);
  noteRecharge(company);
  expect(activity.GetActShouChong()).toBe(6);
  // All three days are asked for, but on the day of payment just the first is due; the others are
  // dropped without an error.
  expect(await buyer.ask('first_charge', 2, '[1,2,3]')).toEqual([
    'OPRATE_HUODONG_FIRST_CHARGE_SUCCESS',
    second.award1,
  ]);
  expect(await buyer.ask('first_charge', 2, '[1]')).toEqual([]);
  activity.SetActShouChongTime(activity.GetActShouChongTime() - 2 * DAY);
  // Package 1 is asked for, yet the awards are those of package 2, which the first claim has
  // stored.
  expect(await buyer.ask('first_charge', 1, '[2,3]')).toEqual([
    'OPRATE_HUODONG_FIRST_CHARGE_SUCCESS',
    [...second.award2, ...second.award3],
  ]);
});

test('a monthly card brings its artist at once and pays once a day', async () => {
  const owner = await enter('cards');
  const { company } = owner;
  const [silver] = TemplateStore.data.tb_yueka1;
  const order = (offer: number) => sellerOf(8)!(company, String(offer), 8);
  expect([order(99), order(8), await owner.ask('yueka_award', 1)]).toEqual([undefined, undefined, []]);
  order(silver.id)!();
  // The card is still running, so the same offer is refused.
  expect(order(silver.id)).toBeUndefined();
  expect(await owner.ask('yueka_award', 1)).toEqual(['OPRATE_ITEM_USE_SUCCESS', silver.privilege_2]);
  expect(await owner.ask('yueka_award', 1)).toEqual([]);
  // What he does not fetch by midnight follows him.
  const card = TemplateStore.getRechargeTempById(8)!.name;
  const letters = () => {
    company.memory.day!--;
    company.update();
    const places = [0, 1, 2, 3, 4, 5].filter((place) => company.mails.GetMailTitle(place) === card);
    return places.map((place) => company.mails.GetMailItems(place));
  };
  // The first midnight finds the award fetched and clears that mark; the second finds it waiting
  // and sends it by letter.
  expect([letters(), letters()]).toEqual([[], [`${silver.privilege_2}`]]);
});

test("a newcomer's gift waits for what its day asks", async () => {
  const anna = await enter('newcomer');
  const { data, activity } = anna.company;
  expect(await anna.ask('act_new_player_gift', 1)).toEqual([]);
  data.SetTotalRecord(1);
  // Day 9 pays nothing, but the request lets the server note the new record, which the next claim
  // needs.
  await anna.ask('act_new_player_gift', 9);
  expect((await anna.ask('act_new_player_gift', 1))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  expect(await anna.ask('act_new_player_gift', 1)).toEqual([]);
  // The second day asks for two records.
  data.SetRegTime(data.GetRegTime() - DAY);
  // Set by hand, as no daily work has run: the record of the first day must not count for the
  // second.
  anna.company.memory.recordsBefore = data.GetTotalRecord();
  expect(await anna.ask('act_new_player_gift', 2)).toEqual([]);
  data.SetTotalRecord(data.GetTotalRecord() + 2);
  await anna.ask('act_new_player_gift', 3);
  expect(activity.GetActNewPlayer(1)).toBe(2);
  expect((await anna.ask('act_new_player_gift', 2))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  // The fourth one asks for four; she has them, and forgets it.
  data.SetRegTime(data.GetRegTime() - 2 * DAY);
  // The total is now 5 and the day began with 1, so four records count.
  data.SetTotalRecord(data.GetTotalRecord() + 2);
  anna.company.update();
  const { mails, memory } = anna.company;
  const letters = () => {
    // Registration moves back together with `memory.day`, so that the gift day goes forward with
    // each midnight.
    data.SetRegTime(data.GetRegTime() - DAY);
    memory.day!--;
    anna.company.update();
    const places = Array.from({ length: 20 }, (_, i) => i);
    return places
      .filter((place) => mails.GetMailTitle(place) === '新手好礼')
      .map((i) => mails.GetMailItems(i));
  };
  const { reward } = TemplateStore.getKf_xslbTempById(4)!;
  // The second midnight adds no further letter, because the gift was marked when it was posted.
  expect([letters(), letters()]).toEqual([[`${reward}`], [`${reward}`]]);
});
