/*
 * Plays the timed activities through test players who send the client's messages, then checks both
 * the answers and the company's state. A granted request answers with a success code, mostly
 * followed by the reward, while a refused one answers with an empty list. The tests therefore also
 * compare goods before and after, to show that refusals cost nothing.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { DAY, monday } from '../../game/clock';
import { countOf } from '../../game/goods';
import { enter, enterGrown } from '../../game/testServer';

const [MULTIPLE, DAILY] = [17, 21];
const [EQUIP_BOX, COLLECTION_BOX] = [126, 127];

// The Monday test replaces the clock; without this the tests after it would run in its future
// week.
afterEach(() => {
  vi.useRealTimers();
});

test('what runs is told with its times, and an offer is sold as often as it says', async () => {
  const anna = await enterGrown('anna');
  const now = Date.now() / 1000;
  anna.call('yunying_huodong_query', '');
  const { data } = await anna.next('yunying_huodong_query');
  const running: any[] = JSON.parse(data);
  // The start belongs to the period and the end does not, so an activity ending right now no
  // longer counts as running.
  for (const { start_time, end_time } of running) expect(start_time <= now && now < end_time).toBe(true);
  const { count, cost, reward } = running.find(({ type }) => type === DAILY).info[0];
  const diamonds = countOf(anna.company, itemIds.diamond);
  for (let i = 0; i < count; i++)
    expect(await anna.ask('yunying_huodong_base', DAILY, 1, 0, 0)).toEqual([
      'OPRATE_ITEM_USE_SUCCESS',
      reward,
    ]);
  // Offer 1 is sold out by now and 99 does not exist. The diamonds are compared after both
  // refusals, so a charge for either would show.
  for (const offer of [1, 99]) expect(await anna.ask('yunying_huodong_base', DAILY, offer, 0, 0)).toEqual([]);
  expect(diamonds - countOf(anna.company, itemIds.diamond)).toBe(count * cost[1]);
  expect(running.some(({ type }) => type === MULTIPLE)).toBe(true);
});

test('whoever is there on a Monday hears of the new week without asking', async () => {
  const ada = await enterGrown('ada');
  // `monday()` and `DAY` are in seconds, `Date` wants milliseconds. Seven and a half days lead to
  // about noon of the next Monday, and `setHours` goes back to 00:05. The half day keeps a clock
  // change from landing on the Sunday.
  const next = new Date((monday() + 7.5 * DAY) * 1000).setHours(0, 5);
  // Only `Date` is replaced: real timers go on, so waiting for messages still works.
  vi.useFakeTimers({ toFake: ['Date'], now: next });
  ada.call('ping_pong');
  const running = JSON.parse((await ada.next('yunying_huodong_query')).data);
  expect(running[0].start_time).toBe(monday());
});

test('a box becomes the piece that was chosen, and nothing else opens it', async () => {
  const ben = await enterGrown('ben');
  const { company } = ben;
  const boxes = () => [EQUIP_BOX, COLLECTION_BOX].map((box) => countOf(company, box));
  const [equips, collections] = boxes();
  const pieces = company.data.GetStarEquipMaxIndex();
  await ben.ask('choose_box', EQUIP_BOX, 1, 2, 4);
  await ben.ask('choose_box', COLLECTION_BOX, 1, 4, 3);
  expect([boxes(), company.data.GetStarEquipMaxIndex()]).toEqual([[equips - 1, collections - 1], pieces + 1]);
  // Refused are two boxes at once, choices that do not exist and an item that is no such box. The
  // counts below must stay where the two good calls left them.
  for (const [box, count, first, second] of [
    [EQUIP_BOX, 2, 2, 4],
    [EQUIP_BOX, 1, 4, 9],
    [COLLECTION_BOX, 1, 0, 3],
    [itemIds.box, 1, 1, 1],
  ])
    await ben.ask('choose_box', box, count, first, second);
  expect(boxes()).toEqual([equips - 1, collections - 1]);
});

test('all players are rewarded once for the funds that others have bought', async () => {
  const carl = await enter('carl');
  expect((await carl.ask('jijin_num', 1))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  // Row 1 has just been claimed, the others cannot be. The flags count from 0, so row 1 is flag 0.
  for (const row of [1, 10, 99]) expect(await carl.ask('jijin_num', row)).toEqual([]);
  expect(carl.company.activity.GetActJiJinCountFlag(0)).toBe(true);
});
