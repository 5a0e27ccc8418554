/*
 * Plays the seven-day event against a test server: the tests send requests as a client does and
 * compare the answers, where an empty list means that nothing was granted. Time passes by moving
 * the registration of the company back, since its age decides the week and the day. Counters and
 * purses are set directly on the company to reach the edge of each rule.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../game/clock';
import { count } from '../../game/deeds';
import { sum } from '../../game/goods';
import { sellerOf } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

const { tb_qr_qrrw: tasks, tb_qr_czkz: prizes, tb_qr_xslb: packs, tb_qr_czzk: cards } = TemplateStore.data;
const REWARD = 'OPRATE_ITEM_USE_SUCCESS';

test('a task pays once, when it is done and its day has come', async () => {
  const anna = await enter('tasks');
  const { company } = anna;
  // Both tasks are of type 1 and so read the same counter; only the day on which they open tells
  // them apart.
  const [first, later] = [1, 3].map((day) => tasks.find((one) => one.day === day && one.type === 1)!);
  expect(await anna.ask('nsd_qrrw', first.id)).toEqual([]);
  count(company, 'training', later.goal);
  // No task has the id 0, so this pays nothing, but the counter has followed the deeds once it is
  // answered.
  await anna.ask('nsd_qrrw', 0);
  expect(company.data.GetNsdQrrwCount(1)).toBe(later.goal);
  // The count is reached, yet the company is on its first day and this task opens on the third.
  expect(await anna.ask('nsd_qrrw', later.id)).toEqual([]);
  expect(await anna.ask('nsd_qrrw', first.id)).toEqual([REWARD, first.reward]);
  expect(await anna.ask('nsd_qrrw', first.id)).toEqual([]);
});

test('what a week has brought and nobody has taken follows in a letter, once', async () => {
  const { company } = await enter('forgetful');
  const { data, memory, mails } = company;
  const week = tasks.filter((one) => one.week === 1 && one.type === 1);
  count(company, 'training', week[1].goal);
  company.update();
  const letters = () =>
    Array.from({ length: 20 }, (_, i) => i)
      .filter((place) => mails.GetMailTitle(place) === '七日助力')
      .map((place) => mails.GetMailItems(place));
  // The first pass ends week 1 and the second ends week 2. The letter about the tasks must be the
  // same after both.
  for (let i = 0; i < 2; i++) {
    data.SetRegTime(data.GetRegTime() - 7 * DAY);
    // The remembered day has to differ from today, or the update would not begin a new day and the
    // change of week would go unnoticed.
    memory.day!--;
    company.update();
    expect(letters()[0]).toBe(`${sum(week.slice(0, 2).flatMap(({ reward }) => reward))}`);
  }
  // The days on which she was there are rewarded until the last week ends.
  expect(letters()).toHaveLength(2);
});

test('ten draws win the ten prizes of the week, and the next week has others', async () => {
  const anna = await enter('draws');
  const { company } = anna;
  const { data } = company;
  const week = prizes.filter(({ type }) => type === 1);
  const draw = async () => (await anna.ask('nsd_czkz')) as [string, { index: number; award: number[] }];
  const won = [(await draw())[1]];
  // Only the first one is free.
  expect(await draw()).toEqual([]);
  // Nine paid draws follow the free one. They cost 280 points together, which leaves the 720
  // expected below.
  data.SetQrmbJiFen(1000);
  while (won.length < 10) won.push((await draw())[1]);
  expect(won.map(({ index }) => index).sort((a, b) => a - b)).toEqual([1, 2, 3, 4, 5, 6, 7, 8, 9, 10]);
  for (const { index, award } of won) expect(award).toEqual(week[index - 1].reward);
  // An eleventh draw finds no prize left and must not take points either.
  expect([await draw(), data.GetQrmbJiFen()]).toEqual([[], 720]);
  data.SetRegTime(data.GetRegTime() - 7 * DAY);
  company.memory.day = 0;
  await anna.ask('nsd_qrrw', 0);
  expect((await draw())[0]).toBe('OPRATE_HUODONG_SEVEN_DAY_CZKZ');
});

test('the weekly card pays for the days before it too, one after the other', async () => {
  const anna = await enter('card');
  const { company } = anna;
  // She is now on the second day of her week, so the purchase pays its counts twice and two daily
  // rewards are open.
  company.data.SetRegTime(company.data.GetRegTime() - DAY);
  const [card] = cards;
  const order = () => sellerOf(card.pay_id)!(company, `${card.id}`, card.pay_id);
  expect(await anna.ask('nsd_czzk')).toEqual([]);
  expect(order()!()).toEqual(card.reward.map((value, i) => (i % 2 ? 2 * value : value)));
  expect(order()).toBeUndefined();
  expect(await anna.ask('nsd_czzk')).toEqual([REWARD, card.reward1]);
  expect(await anna.ask('nsd_czzk')).toEqual([REWARD, card.reward2]);
  expect(await anna.ask('nsd_czzk')).toEqual([]);

  // The others follow her when she is away until the event is over.
  company.data.SetRegTime(company.data.GetRegTime() - 40 * DAY);
  // With 41 days since the registration the company is in its sixth week. Days 1 and 2 were taken
  // above, so the letter owes days 3 to 7.
  company.memory.day!--;
  company.update();
  const { mails } = company;
  const letter = [0, 1, 2, 3].find((place) => mails.GetMailTitle(place) === '超级周卡')!;
  const rest = sum([card.reward3, card.reward4, card.reward5, card.reward6, card.reward7].flat());
  expect([mails.GetMailItems(letter), company.data.GetNsdCzzkBit(0)]).toEqual([`${rest}`, false]);
});

test('days and diamonds are counted, a pack is sold once, and all ends with the last week', async () => {
  const anna = await enter('days');
  const { company } = anna;
  const { data } = company;
  expect((await anna.ask('nsd_qrdl', 1))[0]).toBe(REWARD);
  expect([await anna.ask('nsd_qrdl', 1), await anna.ask('nsd_qrdl', 2)]).toEqual([[], []]);
  expect(await anna.ask('nsd_zsxf', 1)).toEqual([]);
  data.SetDiamond(1000);
  data.SetVip(16);
  // Buys something for diamonds until 100 of them are counted as spent.
  while (data.GetNsdZsxfCount() < 100) await anna.ask('buy_add_timer', 4, 0);
  expect((await anna.ask('nsd_zsxf', 1))[0]).toBe(REWARD);
  const [pack] = packs;
  const order = (id = pack.id) => sellerOf(pack.recharge_id)!(company, `${id}`, pack.recharge_id);
  // Nobody gets a dear pack at the price of a cheap one.
  expect(order(packs[3].id)).toBeUndefined();
  expect(order()!()).toEqual(pack.reward);
  expect(order()).toBeUndefined();
  data.SetRegTime(data.GetRegTime() - 14 * DAY);
  // Five days are counted, so the refusal below comes from the third week, which has no tabs.
  data.SetNsdQrdlCount(5);
  expect([await anna.ask('nsd_qrdl', 2), await anna.ask('nsd_czkz')]).toEqual([[], []]);
});
