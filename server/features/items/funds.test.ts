/*
 * Plays the pass, the diamond fund, the star funds and the delivery of people through a test
 * client and a grown company. Answers are compared with the rows of the tables, and the marks
 * behind them are read from the company's data. An empty answer means that a request brought
 * nothing; otherwise the result code comes first and the goods second. The clock itself is real: a
 * new day is made by lowering memory.day before update, and a season or fund is ended by moving
 * its end time.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { DAY, now } from '../../game/clock';
import { countOf, deliver, sum } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { workerOf } from '../staff/staff';

const [PASS, FUND] = [79, 10];
/**
 * The two ways to claim: one row by its id, or all reached rows, for which the id is ignored.
 */
const [ONE, ALL] = [0, 1];
const ARTIST = 2;

/** Orders something, and lets its payment come at once. */
async function buy(player: TestClient, price: number, extra = '') {
  // The timers are replaced before the order, because the payment is set on one while the order is
  // handled. Only setTimeout is faked, so dates go on as usual. The result tells whether the order
  // was accepted.
  vi.useFakeTimers({ toFake: ['setTimeout'] });
  const [result] = await player.ask('recharge', price, extra);
  vi.runAllTimers();
  vi.useRealTimers();
  return result === 'OPRATE_RECHARGE_ORDER_SUCCESS';
}

test('the pass pays what the points have reached, its second half once it is bought', async () => {
  const anna = await enterGrown('anna');
  const { data } = anna.company;
  // 250 points reach the first row but not the third, which is why the claim of row 3 brings
  // nothing yet.
  data.SetZhanLingExp(250);
  const [first, , third] = TemplateStore.data.tb_jj_qypp_reward;
  expect(await anna.ask('zhanling_award', ONE, 3)).toEqual([]);
  expect((await anna.ask('zhanling_award', ONE, 1))[1]).toEqual(first.reward_1);
  expect(await anna.ask('zhanling_award', ONE, 1)).toEqual([]);

  expect([await buy(anna, PASS), await buy(anna, PASS)]).toEqual([true, false]);
  // Buying the pass adds 700 points to the 250. The refused second order adds none, so 950 remain.
  expect([data.GetPlayerBit(PlayerData.BIT_IS_BUY_ZHANLING), data.GetZhanLingExp()]).toEqual([true, 950]);
  // Row 3 is now reached and the pass is open, so both halves come in one answer.
  expect((await anna.ask('zhanling_award', ONE, 3))[1]).toEqual([...third.reward_1, ...third.reward_2]);
  const [result] = await anna.ask('zhanling_award', ALL, 0);
  // Marks are kept at id - 1, so these places stand for rows 1, 9 and 10. With 950 points row 9 is
  // reached and row 10 is not.
  const taken = [0, 8, 9].map((place) => [data.GetZhanLingBit(place), data.GetZhanLingPayBit(place)]);
  expect([result, taken]).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [
      [true, true],
      [true, true],
      [false, false],
    ],
  ]);
  expect(await anna.ask('zhanling_award', ALL, 0)).toEqual([]);

  // What has been reached, but not fetched, follows the player into the next season.
  const { mails, memory } = anna.company;
  // 1000 points reach row 10, the one reached row that is still unclaimed. The letter must
  // therefore hold its two halves and nothing else.
  data.SetZhanLingExp(1000);
  data.SetZhanLingEndTime(now());
  // The daily work runs only when update finds a new day, and there the season that has just ended
  // is paid out before its points are cleared.
  memory.day!--;
  anna.company.update();
  const letter = Array.from({ length: 20 }, (_, i) => i).find(
    (place) => mails.GetMailTitle(place) === TemplateStore.getRechargeTempById(PASS)!.name,
  )!;
  const { reward_1, reward_2 } = TemplateStore.getJj_qypp_rewardTempById(10)!;
  expect([mails.GetMailItems(letter), data.GetZhanLingExp()]).toEqual([
    `${sum([...reward_1, ...reward_2]).flat()}`,
    0,
  ]);
});

test('the diamond fund pays for the levels that the company has', async () => {
  const ben = await enterGrown('ben');
  const { activity, data } = ben.company;
  // A company of level 30 reaches row 10 but not row 11.
  const [reached, missed] = [10, 11];
  expect(data.GetCompanyLv()).toBe(30);
  expect(await ben.ask('jijin', missed, ONE)).toEqual([]);
  expect((await ben.ask('jijin', 1, ONE))[1]).toEqual([itemIds.coin, 1000]);
  // Counted after the free half of row 1 has been fetched, so that the difference below covers
  // only the purchase and the claim of all rows.
  const diamonds = countOf(ben.company, itemIds.diamond);
  expect([await buy(ben, FUND), await buy(ben, FUND)]).toEqual([true, false]);
  await ben.ask('jijin', 0, ALL);
  const taken = [reached, missed].map((id) => activity.GetActJiJinFlag(id));
  expect([countOf(ben.company, itemIds.diamond) - diamonds, taken]).toEqual([6000, [true, false]]);
});

test('a star fund is for whom the player chose before he bought it, and pays each day once until its end', async () => {
  const carl = await enterGrown('carl');
  const { data } = carl.company;
  // Two golden funds of the issue that runs now, differing in whom they are for.
  const [first, second] = TemplateStore.data.tb_star_jijin.filter(
    (row) => row.time === data.GetJiJinQiShu() && row.type === ARTIST && row.star_type === 1,
  );
  const claim = (id: number, day: number) => carl.ask('star_jijin_award', id, day);
  // No row has order 99, so the choice stays at 0.
  await carl.ask('star_jijin_change', ARTIST, 1, 99);
  expect(data.GetJiJinOrderIdGold()).toBe(0);
  await carl.ask('star_jijin_change', ARTIST, 1, 1);
  // Choosing is not enough: without payment even the first day brings nothing.
  expect([data.GetJiJinOrderIdGold(), await claim(second.id, 1)]).toEqual([1, []]);

  // The first order names a fund that does not exist, the second a real one at a price that is not
  // its own.
  expect([await buy(carl, second.recharge_id, '9999'), await buy(carl, 81, `${second.id}`)]).toEqual([
    false,
    false,
  ]);
  expect(await buy(carl, second.recharge_id, `${second.id}`)).toBe(true);
  // After the purchase the choice is fixed, so this request leaves it at 1.
  await carl.ask('star_jijin_change', ARTIST, 1, 0);
  expect(data.GetJiJinOrderIdGold()).toBe(1);
  // It is the fifth day.
  expect((await claim(second.id, 5))[1]).toEqual(second.reward5);
  // In turn: a day already fetched, a day still to come, a day below the range, and a fund that
  // was not bought.
  for (const [id, day] of [
    [second.id, 5],
    [second.id, 6],
    [second.id, 0],
    [first.id, 1],
  ])
    expect(await claim(id, day)).toEqual([]);

  // Moves the end from 10 days ahead to 4 days back. That is past the rest of 2 days too, so the
  // next daily run both pays what is owed and begins a new issue.
  data.SetJiJinEndTime(data.GetJiJinEndTime() - 14 * DAY);
  expect([await claim(second.id, 1), await buy(carl, 81, '6')]).toEqual([[], false]);
  // What he has not fetched follows him, once.
  const letters = () => {
    // Each call makes one more day pass. The second call must find the same letters, which shows
    // that the days are not paid again.
    carl.company.memory.day!--;
    carl.company.update();
    const { mails } = carl.company;
    const places = [0, 1, 2, 3, 4, 5, 6, 7, 8, 9].filter((place) => mails.GetMailTitle(place) === '金装基金');
    return places.map((place) => mails.GetMailItems(place));
  };
  // Day 5 is left out because it was fetched above.
  const days = [1, 2, 3, 4, 6, 7, 8, 9, 10, 11, 12, 13, 14] as const;
  const rest = sum(days.flatMap((day) => second[`reward${day as 1}`]));
  // A letter shows six things.
  const sent = [rest.slice(0, 6), rest.slice(6)].map(String);
  expect([letters(), letters()]).toEqual([sent, sent]);
});

test('people whom the company has already are told of as what they turn into', async () => {
  const { company } = await enterGrown('doris');
  // The first three are in the company before the delivery; the other two staff members are not,
  // and line up as newcomers in the expected answer.
  const [ARTIST_HERE, TUTOR_HERE, STAFF_HERE, STAFF_GONE, STAFF_NEW] = [15, 5, 14, 7, 13];
  const parts = [itemIds.artistContract + ARTIST_HERE, TemplateStore.getArtistTempById(ARTIST_HERE)!.syn_num];
  const tutorParts = [itemIds.tutorPart + TUTOR_HERE, TemplateStore.getDaoshiTempById(TUTOR_HERE)!.compose];
  const held = () => [parts[0], tutorParts[0], itemIds.diamond].map((item) => countOf(company, item));
  // Taken before the delivery, since a grown company may already hold some of these.
  const before = held();
  const staff = [STAFF_HERE, STAFF_GONE, STAFF_NEW].map((id) => itemIds.staff + id);
  const people = [itemIds.artist + ARTIST_HERE, itemIds.tutor + TUTOR_HERE, ...staff];
  const told = deliver(
    company,
    people.flatMap((item) => [item, 1]),
  );
  const gained = held().map((count, i) => count - before[i]);
  expect(gained.slice(0, 2)).toEqual([parts[1], tutorParts[1]]);
  expect(gained[2]).toBeGreaterThan(0);
  // The artist is named with a count of 0 and followed by the contracts, while the tutor appears
  // only as parts and the known staff member only as diamonds. The other two are told of as
  // themselves.
  expect(told).toEqual([
    ...[people[0], 0, ...parts],
    ...tutorParts,
    ...[itemIds.diamond, gained[2]],
    ...[staff[1], 1, staff[2], 1],
  ]);
  expect([STAFF_GONE, STAFF_NEW].map((id) => !!workerOf(company, id))).toEqual([true, true]);
});
