/*
 * Plays releases through a test client while the clock stands still until a test moves it, then
 * compares the answers with the data stored for the company. A shared helper fills the library and
 * turns stored end times into minutes from now, which shows whether a release is running, waiting
 * or over. On that base the tests cover the queue over time, ending a release early, requests that
 * must be refused, the ideas of the staff, and what a grown company starts with.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { finishPrice, rewardOf } from '../../../src/features/publishing/releaseRules';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { MINUTE } from '../../game/clock';
import { TemplateStore } from '../../game/tables';
import { enterGrown, enter as found } from '../../game/testServer';

const [ORDINARY, ADVANCED] = [0, 1];
const [FINISH_NOW, COLLECT] = [2, 3];

// Only Date is faked: real timers go on working for client and server while the game's time stands
// still.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

/**
 * MINUTE counts seconds, hence the factor of 1000 for Date.
 */
const later = (minutes: number) => vi.setSystemTime(Date.now() + 1000 * MINUTE * minutes);

/** A new company with so many records in its library. */
async function enter(name: string, count: number) {
  const client = await found(name);
  const { data } = client.company;
  for (let i = 0; i < count; i++)
    data.SetFaXingRecordBag(
      i,
      JSON.stringify({ name: `R${i}`, id: 1 + i, faxing_id: 1, state: 2, sale: 1000 }),
    );
  // Minutes until each release ends. An empty place gives '', and a waiting release, whose
  // sign_time is 0, a huge negative number: the minutes since 1970.
  const ends = () =>
    [0, 1, 2, 3].map((place) => {
      const text = data.GetFaXingRecordList(place);
      return text ? Math.round((JSON.parse(text).sign_time * 1000 - Date.now()) / 1000 / MINUTE) : '';
    });
  return { client, data, ends };
}

test('releases run one after the other while nobody plays, and pay what they have promised', async () => {
  const { client, data, ends } = await enter('releaser', 3);
  const channel = TemplateStore.getFaxingTempById(1)!;
  const [result, started] = await client.ask('faxing_start', 0, 0, ORDINARY);
  expect([result, started.index, started.name, started.events]).toEqual(['OPRATE_FAXING_START', 0, 'R0', []]);
  for (const place of [1, 2]) await client.ask('faxing_start', place, 0, ORDINARY);
  expect([0, 1, 2].map((place) => data.GetFaXingRecordBag(place))).toEqual(['', '', '']);
  const waiting = Math.round(-Date.now() / 1000 / MINUTE);
  expect(ends()).toEqual([channel.time, waiting, waiting, '']);
  expect(await client.ask('faxing_end', 0, COLLECT)).toEqual([]);
  // The three end at 1, 2 and 3 times channel.time, so at 2.5 two are over and the third has half
  // its time left. The waiting ones keep sign_time 0 until the queue is run, which the update
  // does.
  later(2.5 * channel.time);
  await client.ask('faxing_update', 0);
  expect(
    ends()
      .slice(0, 3)
      .map((end) => Math.sign(Number(end))),
  ).toEqual([-1, -1, 1]);
  const money = data.GetBanknote();
  const [, { reward }] = await client.ask('faxing_end', 0, COLLECT);
  // Without skill, help or bonus this is the least that can be paid, so the money is compared with
  // >=. rewardOf puts the banknotes last, while the server moves them to the front.
  const estimate = rewardOf(channel, ORDINARY, 1000, { rate: 1, skill: 0, help: 0 });
  const [item, paid, ...things] = reward;
  expect([item, paid >= estimate.at(-1)!, things]).toEqual([itemIds.banknote, true, estimate.slice(0, -2)]);
  expect(data.GetBanknote()).toBe(money + paid);
  expect(await client.ask('faxing_end', 0, COLLECT)).toEqual([
    'OPRATE_FAXING_REWARD',
    { reward: [], is_trip: 0 },
  ]);
  expect(data.GetBanknote()).toBe(money + paid);
});

test('the first release ends at once for nothing, the next for its price, and whoever waits begins', async () => {
  const { client, data, ends } = await enter('hasty', 3);
  for (const place of [0, 1, 2]) await client.ask('faxing_start', place, 0, ORDINARY);
  data.SetDiamond(0);
  await client.ask('faxing_end', 0, FINISH_NOW);
  const { time } = TemplateStore.getFaxingTempById(1)!;
  expect([data.GetPlayerBit(PlayerData.BIT_FIRST_FAXING), ends().slice(0, 2)]).toEqual([true, ['', time]]);
  // There are no diamonds to pay with, so the second one keeps running. As the clock stands still,
  // it later costs the price of its whole time.
  await client.ask('faxing_end', 1, FINISH_NOW);
  expect(ends()[1]).toBe(time);
  data.SetDiamond(100);
  await client.ask('faxing_end', 1, FINISH_NOW);
  expect([data.GetDiamond(), ends()[1], ends()[2]]).toEqual([100 - finishPrice(time * MINUTE), '', time]);
});

test('nothing is released that is not there, has no room or is not paid', async () => {
  const { client, data } = await enter('greedy', 9);
  data.SetDiamond(0);
  // Diamonds are lacking, the type is unknown, and the last two places lie outside the library.
  for (const [place, type] of [
    [0, ADVANCED],
    [0, 7],
    [12, ORDINARY],
    [255, ORDINARY],
  ])
    expect(await client.ask('faxing_start', place, 0, type)).toEqual([]);
  const room = TemplateStore.getFaxing_configTempById(1)!.scb_bag;
  // This asks for one release more than there are places: the last request is refused and its
  // record stays in the library.
  for (let place = 0; place <= room; place++) await client.ask('faxing_start', place, 0, ORDINARY);
  expect([room - 1, room].map((place) => data.GetFaXingRecordBag(place) !== '')).toEqual([false, true]);
  expect(data.GetFaXingRecordList(room)).toBe('');
  const price = TemplateStore.getFaxingTempById(1)!.cost[1];
  await client.ask('faxing_end', 0, FINISH_NOW);
  data.SetDiamond(price);
  await client.ask('faxing_start', room, 0, ADVANCED);
  expect([data.GetDiamond(), data.GetFaXingRecordBag(room)]).toEqual([0, '']);
});

test('the player takes one idea for a release, and only once', async () => {
  const { client, data } = await enter('thinker', 2);
  // Without this bit a release brings no ideas. The fixed random value keeps the draw the same on
  // every run.
  data.SetPlayerBit(PlayerData.BIT_FIRST_FAXING, true);
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const [, { index, events }] = await client.ask('faxing_start', 0, 0, ORDINARY);
  expect(events.length).toBe(2);
  // Ideas are counted from 1: of two, 3 is out of range and 2 means events[1].
  expect(await client.ask('faxing_event', index, 3)).toEqual([]);
  const [result, { flag, reward }] = await client.ask('faxing_event', index, 2);
  const { award } = TemplateStore.getScb_eventTempById(events[1].id)!;
  expect([result, flag, reward]).toEqual(['OPRATE_FAXING_EVENT', true, award]);
  expect(await client.ask('faxing_event', index, 1)).toEqual([]);
});

test('a grown company has records to release, one on sale and one that has earned something', async () => {
  const { company } = await enterGrown('tycoon');
  const { data } = company;
  const lists = [0, 1].map((place) => JSON.parse(data.GetFaXingRecordList(place)));
  expect(lists.map(({ sign_time }) => sign_time * 1000 > Date.now())).toEqual([true, false]);
  expect(lists.every(({ reward }) => reward.includes(itemIds.banknote))).toBe(true);
  expect(JSON.parse(data.GetFaXingRecordBag(0)).faxing_id).toBeGreaterThan(0);
});
