/*
 * Plays songs, music boxes and blessings through requests to a test server, and checks the
 * formulas for chance and price directly. Helpers read the state that the client has received,
 * while the tests set up force, diamonds or experience on the company itself. An empty answer,
 * `[]`, means that the server told the player nothing, which is how a refusal shows. The clock
 * stands still unless a test moves it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { offersOf, passRate } from '../../../../src/features/festival/songs/challenges';
import { bxQuickCost } from '../../../../src/features/festival/songs/musicBoxes';
import { countOf, give } from '../../../game/goods';
import type { TestClient } from '../../../game/TestClient';
import { TemplateStore } from '../../../game/tables';
import { enter, enterGrown } from '../../../game/testServer';

const [BUY, CHALLENGE] = [1, 2];

beforeEach(() => {
  // Only `Date` is faked, so timers go on as usual. Months count from 0, so this is noon on 20
  // May.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 20, 12) });
});
afterEach(() => {
  vi.useRealTimers();
  vi.restoreAllMocks();
});

const idOf = ({ company }: TestClient) => `${company.id}`;
const boxesOf = ({ data }: TestClient) =>
  TemplateStore.data.tb_musci_box.map(({ id }) => data.GetMingQuBoxCount(id - 1));
/**
 * Seconds that are left until each slot ends; 0 means that it is done at this moment.
 */
const timesOf = ({ data }: TestClient) =>
  [0, 1, 2, 3].map((place) => data.GetMingQuBoxPosTime(place) - Math.floor(Date.now() / 1000));

// The pairs sit on both sides of each jump: 42 becomes 48 at 0.6, 80 becomes 85 at 1, and 95
// becomes 100 at 1.2.
test.each([
  [0.5, 35],
  [0.599, 42],
  [0.6, 48],
  [0.999, 80],
  [1, 85],
  [1.1, 90],
  [1.199, 95],
  [1.2, 100],
])('a company with %d of the ability wins in %d per cent', (part, chance) => {
  expect(passRate(1000 * part, 1000)).toBe(chance);
});

test('songs are won and lost, and paid with notes before the attempts of the day', async () => {
  const player = await enterGrown('songs');
  const { company, data } = player;
  const chance = vi.spyOn(Math, 'random');
  // Fixes the roll for this request: 0 is the luckiest, 0.9999 the worst there is here.
  const sing = async (slot: number, luck: number) => {
    chance.mockReturnValue(luck);
    return player.ask('mingqu_challenge', CHALLENGE, slot);
  };
  // Brings the notes to exactly three, whatever a grown company begins with.
  give(company, [itemIds.musicNote, 3 - countOf(company, itemIds.musicNote)]);
  const [song] = offersOf(company.data, company.stores.GetStorePveId());
  expect([song.starnum, song.index, countOf(company, itemIds.musicNote)]).toEqual([3, 0, 3]);
  // The first one is always heard.
  expect(await sing(0, 0.9999)).toEqual(['OPRATE_HQXH_MINGQU_SUCCESS', { award: song.reward, box_id: [1] }]);
  expect([
    data.GetYuePuId(0) !== song.YuePu,
    data.GetMingQuExp(),
    countOf(company, itemIds.musicNote),
  ]).toEqual([true, 10, 2]);
  // With a force of 1 the worst roll loses. The old force comes back afterwards for the songs that
  // follow.
  const force = company.data.GetForce();
  company.data.SetForce(1);
  expect(await sing(1, 0.9999)).toEqual(['OPRATE_HQXH_MINGQU_FAIL', '']);
  // A series that is full brings a music box, and the next one begins.
  company.data.SetForce(force);
  company.data.SetMingQuExp(25);
  expect(await sing(0, 0)).toMatchObject(['OPRATE_HQXH_MINGQU_SUCCESS', { box_id: [2] }]);
  // What goes beyond the end of a series stays for the next, here 5. Three songs used up the three
  // notes, the lost one included, so no attempt of the day is gone yet.
  expect([data.GetMingQuExp(), data.GetMingQuJinDuId(), data.GetMingQuCount()]).toEqual([5, 2, 0]);

  for (let i = 0; i < 5; i++) await sing(0, 0);
  expect(data.GetMingQuCount()).toBe(5);
  expect([await sing(0, 0), await sing(9, 0)]).toEqual([[], []]);
  // Enough for one more attempt, so the second purchase is refused.
  company.data.SetDiamond(30);
  expect(await player.ask('mingqu_challenge', BUY, 0)).toEqual(['OPRATE_HQXH_MINGQU_BUY_SUCCESS', '']);
  expect([await player.ask('mingqu_challenge', BUY, 0), data.GetDiamond()]).toEqual([[], 0]);
  expect((await sing(0, 0))[0]).toBe('OPRATE_HQXH_MINGQU_SUCCESS');
  company.data.SetVip(1);
  expect(await sing(3, 0)).toEqual([]);
});

test('music boxes open one after the other; diamonds save time for all of them', async () => {
  const player = await enterGrown('boxes');
  const { company, data } = player;
  company.data.SetMingQuBoxBuff(1);
  expect(boxesOf(player)).toEqual([1, 2, 1, 0, 0, 0]);
  // Pairs of box and place. Only the first two may leave the stock.
  for (const [box, place] of [
    [1, 0],
    [2, 1],
    // Not there, taken, nothing chosen, no place.
    [6, 2],
    [3, 1],
    [0, 2],
    [3, 4],
  ])
    await player.ask('mingqu_add_box', box, place);
  expect([boxesOf(player), timesOf(player).slice(0, 2)]).toEqual([
    [0, 1, 1, 0, 0, 0],
    [5 * 60, 20 * 60],
  ]);
  expect(await player.ask('mingqu_get_box', 0)).toEqual([]);
  // The one that waits cannot be sped up, and the first time is free.
  company.data.SetDiamond(20);
  await player.ask('mingqu_fast_box', 1);
  await player.ask('mingqu_fast_box', 0);
  expect([timesOf(player).slice(0, 2), data.GetDiamond()]).toEqual([[0, 15 * 60], 20]);
  const [name, reward] = await player.ask('mingqu_get_box', 0);
  // The first pair of the reward is a piece drawn by luck, so the coins are read from the second.
  expect([name, reward.slice(2, 4), data.GetMingQuBoxPosId(0)]).toEqual([
    'OPRATE_HQXH_MINGQU_BOX_AWARD',
    [itemIds.coin, 1500],
    0,
  ]);
  expect(countOf(company, reward[0])).toBeGreaterThan(0);
  // With the first slot empty, the second box is the one that runs. This time it costs the 20
  // diamonds.
  await player.ask('mingqu_fast_box', 1);
  expect([timesOf(player)[1], data.GetDiamond()]).toEqual([0, 0]);
  // Nothing is left to pay with, so the bonus stays as it is.
  await player.ask('mingqu_buff');
  expect(data.GetMingQuBoxBuff()).toBe(1);
  company.data.SetDiamond(30);
  await player.ask('mingqu_buff');
  expect([data.GetMingQuBoxBuff() !== 1, data.GetDiamond()]).toEqual([true, 0]);
});

test('bonuses make a speed-up cheaper, but never pay for it', async () => {
  const { data } = (await enter('prices')).company;
  const price = (bonus: number, star: number) => {
    data.SetMingQuBoxBuff(bonus);
    return bxQuickCost(data, star);
  };
  // Prices may be fractions, such as 17.5; the server rounds down when it takes the diamonds. A
  // discount greater than the price ends at 0.
  expect([price(0, 3), price(1, 3), price(2, 3), price(3, 3), price(3, 1), price(1, 99)]).toEqual([
    35, 35, 17.5, 25, 0, 0,
  ]);
});

test('friends bless each other, each once a day', async () => {
  const [anna, berta] = [await enter('AnnaB'), await enter('BertaB')];
  await anna.ask('apply_friend', idOf(berta), '');
  await berta.ask('add_friend', idOf(anna));
  // The lists are JSON objects with company ids as keys. Empty text would not parse, so it is read
  // as an object without keys.
  const read = (text: string) => Object.keys(JSON.parse(text || '{}'));
  // No stranger, and not the built-in friend.
  for (const guid of ['robot100', 'npc', '__proto__']) await anna.ask('mingqu_invite_zhufu', 0, 0, guid);
  expect(anna.data.GetMingQuBoxSendInviteList()).toBe('');
  await anna.ask('mingqu_invite_zhufu', 0, 0, idOf(berta));
  expect(read(anna.data.GetMingQuBoxSendInviteList())).toEqual([idOf(berta)]);
  expect(read(berta.company.data.GetMingQuBoxGetInviteList())).toContain(idOf(anna));
  // The second blessing of the same day must not count: the total below is 1.
  for (let i = 0; i < 2; i++) await berta.ask('mingqu_zhufu', 1, '');
  expect(read(anna.company.data.GetMingQuBoxGetZhuFuList())).toEqual([idOf(berta)]);
  expect(anna.company.data.GetMingQuZuFuCount()).toBe(1);
  // One minute past midnight; the request that follows lets the server notice the new day.
  vi.setSystemTime(new Date(2026, 4, 21, 0, 1));
  await anna.ask('sync_mstime', 0, 0, 0);
  expect([anna.company.data.GetMingQuZuFuCount(), anna.data.GetMingQuBoxSendInviteList()]).toEqual([0, '']);
});
