/*
 * Plays the robbing of fragments from the side of a client: a lineup is sent, targets are asked
 * for, and fights, revenge, protection and a designer's reward follow. The tests share one helper
 * that prepares a grown company, then set its stored counters, records and terms directly to reach
 * the case they want. Several pin Math.random before the helper runs, because the strength of the
 * targets is drawn there too. A refused request shows as an empty answer.
 */
import { afterEach, expect, test, vi } from 'vitest';
import type { BattleRecord } from '../../../src/features/guild/battle/battleRecord';
import { settings } from '../../../src/features/song_creation/creationRules';
import { artistsOf } from '../../game/artists';
import { HOUR } from '../../game/clock';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { suffer } from './fights';
import { lineupOf } from './lineups';
import { creationAt, missingFragments } from './slots';

const TICKET = 654;
/** The hand points at the one between them. */
const [EASY, POINTED_AT, HARD] = [3, 2, 0];

// A pinned Math.random must not reach the next test, since some of them rely on real chance.
afterEach(() => void vi.restoreAllMocks());

/** A company with a lineup, which looks for the first fragment of its first place. */
async function openRobber(name: string) {
  const client = await enterGrown(name);
  const { company, data } = client;
  const artists = artistsOf(company);
  const star = artists.slice(1, 6).map(({ id }) => id);
  await client.ask('gqcz_sz', JSON.stringify({ star, staff: [1, 0, 0, 0] }));
  const creation = creationAt(company, 0)!;
  // The server remembers this place and fragment together with the targets, and a fight that names
  // others is refused.
  await client.ask('gqcz_query_target', creation.type, creation.id, 0, '');
  data.SetCurGqczFightCount(0);
  return { client, company, creation, item: creation.fragments[0] };
}

const used = ({ company }: TestClient) => company.data.GetCurGqczFightCount();

test('a lineup holds whom the company has, each once, and loses who is dismissed', async () => {
  const { client, company } = await openRobber('lineup');
  const [first] = JSON.parse(company.data.GetGqczFightInfo()).star;
  // The second of a pair, an unknown id, a negative one and a text each leave their seat at 0. The
  // 4 is dropped because it would be the sixth of five.
  await client.ask('gqcz_sz', JSON.stringify({ star: [first, first, 999, -1, 'x', 4], staff: [1, 1, 200] }));
  expect(JSON.parse(company.data.GetGqczFightInfo())).toEqual({
    star: [first, 0, 0, 0, 0],
    staff: [1, 0, 0, 0],
  });
  await client.ask('staff_dismissal', 1);
  expect(JSON.parse(company.data.GetGqczFightInfo()).staff).toEqual([0, 0, 0, 0]);
  await client.ask('gqcz_sz', 'null');
  expect(lineupOf(company).force).toBe(0);
});

test('a weaker company can be robbed and a stronger one cannot; each attempt counts', async () => {
  // With 0.3 nobody robs the player first, which takes less than 0.2, and each victory finds the
  // fragment. The form of the targets becomes 0.85 + 0.3 * 0.3 = 0.94, so HARD has about 1.03
  // times the player's force and EASY about 0.56.
  vi.spyOn(Math, 'random').mockReturnValue(0.3);
  const { client, company, item } = await openRobber('robber');
  const held = countOf(company, item);
  const rob = async (target: number): Promise<BattleRecord> =>
    (await client.ask('gqcz_fight', 0, 1, 0, target))[1];
  expect(await rob(HARD)).toMatchObject({ result: 0, award: [] });
  const { force } = company.memory.robTargets!.list[EASY];
  expect(await rob(EASY)).toMatchObject({
    result: 1,
    award: [item, 1],
    fightData: { target_info: { max_hp: force } },
  });
  expect([countOf(company, item), used(client)]).toEqual([held + 1, 2]);
});

test('the hand points at somebody who is beaten on his best day', async () => {
  // Nearly the highest draw gives a form of about 1.15, so this target reaches 0.8 * 1.15 = 0.92
  // of the player's force. The fragment is not found at such a draw, so only the result is
  // compared.
  vi.spyOn(Math, 'random').mockReturnValue(0.999);
  const { client } = await openRobber('newcomer');
  expect((await client.ask('gqcz_fight', 0, 1, 0, POINTED_AT))[1]).toMatchObject({ result: 1 });
});

test('robberies end with those of the day and the tickets', async () => {
  vi.spyOn(Math, 'random').mockReturnValue(0.9);
  const { client, company } = await openRobber('greedy');
  const { count } = settings()!;
  company.data.SetCurGqczFightCount(count - 1);
  // One robbery of the day and two tickets are left, so the five that are asked for stop after
  // three, and each of these tells a result and an award: six keys.
  give(company, [TICKET, 2 - countOf(company, TICKET)]);
  const [name, told] = await client.ask('gqcz_fight', 0, 5, 0, 1);
  expect([name, Object.keys(told).length]).toEqual(['OPRATE_GQCZ_FIGHT_FIVE', 6]);
  expect([used(client), countOf(company, TICKET)]).toEqual([count, 0]);
  expect(await client.ask('gqcz_fight', 0, 1, 0, EASY)).toEqual([]);
  await client.ask('buy_add_timer', 7, 0);
  expect(await client.ask('gqcz_fight', 0, 1, 0, EASY)).toHaveLength(2);
  // Nobody has offered this.
  company.data.SetCurGqczFightCount(0);
  // With the count back at zero, only the mismatch with the remembered offer can refuse these two:
  // first another fragment, then another place.
  expect(await client.ask('gqcz_fight', 0, 1, 1, EASY)).toEqual([]);
  expect(await client.ask('gqcz_fight', 1, 1, 0, EASY)).toEqual([]);
});

test('what was robbed is won back by revenge, once', async () => {
  const { client, company, item } = await openRobber('avenger');
  // A loss goes into the first empty record, so the old ones are cleared to make room for it.
  for (let i = 0; i < 15; i++) company.data.SetGqczRecord(i, '');
  give(company, [item, 1]);
  const held = countOf(company, item);
  // A fragment that a protected place needs is passed over, and the loop below would then never
  // end.
  for (let place = 0; place < 19; place++) company.data.SetGqczChangPianTime(place, 0);
  while (countOf(company, item) === held) suffer(company);
  // The comma after the number keeps an id from matching a longer one that begins with the same
  // digits.
  const place = Array.from({ length: 15 }, (_, i) => i).findIndex((i) =>
    company.data.GetGqczRecord(i).includes(`"item_id":${item},`),
  );
  const loss = JSON.parse(company.data.GetGqczRecord(place));
  // Revenge is fought against the force in the record, so a force of 1 makes the victory
  // independent of chance.
  company.data.SetGqczRecord(place, JSON.stringify({ ...loss, force: 1 }));
  expect(await client.ask('gqcz_fuchou', place)).toMatchObject(['OPRATE_GQCZ_FIGHT', { award: [item, 1] }]);
  expect([countOf(company, item), company.data.GetGqczRecord(place)]).toEqual([held, '']);
  expect(await client.ask('gqcz_fuchou', place)).toEqual([]);
});

test('nobody robs what a protected place needs', async () => {
  const { client, company, item } = await openRobber('protector');
  const { protect_time, protect_cost } = settings()!;
  // The costs are pairs of item and count, so index 3 is the price of the second kind. It is
  // enough for one purchase: the request for kind 4 must take nothing, and the repeated one fails
  // for want of diamonds.
  company.data.SetDiamond(protect_cost[3]);
  give(company, [item, 1]);
  const held = countOf(company, item);
  await client.ask('gqcz_baohu', 0, 4);
  await client.ask('gqcz_baohu', 0, 2);
  await client.ask('gqcz_baohu', 0, 2);
  const left = company.data.GetGqczChangPianTime(0) - Date.now() / 1000;
  expect([Math.round(left / HOUR), company.data.GetDiamond()]).toEqual([protect_time[1], 0]);
  for (let i = 0; i < 20; i++) suffer(company);
  expect(countOf(company, item)).toBe(held);

  // Something new to create does not end it.
  const end = company.data.GetGqczChangPianTime(0);
  // A term that ended long ago makes the update draw new creations, which rewrites what the places
  // hold but not their protection.
  company.data.SetGqczTime(1);
  company.update();
  expect([company.data.GetGqczTime() > 1, company.data.GetGqczChangPianTime(0)]).toEqual([true, end]);
});

test('one key robs until everything is there', async () => {
  // A draw of 0 finds the fragment at every attempt, and the raised limit lets the robbing end
  // because nothing is missing.
  vi.spyOn(Math, 'random').mockReturnValue(0);
  const { client, company, creation } = await openRobber('hasty');
  company.data.SetGqczFightBuyCount(40);
  const [name, won] = await client.ask('gqcz_auto_make', 0);
  expect([name, won.length % 2, missingFragments(company, creation)]).toEqual([
    'OPRATE_GQCZ_AUTO_FIGHT',
    0,
    [],
  ]);
});

test('a designer rewards his whole collection, once', async () => {
  const { client, company } = await openRobber('collector');
  const { changpian_show: songs, reward } = TemplateStore.getDesignerTempById(1)!;
  // One song is taken away first, so the first request meets an incomplete collection. The last
  // one is refused because the reward has been marked as taken.
  company.music.SetMusicId(songs[0] - 1, 0);
  expect(await client.ask('gqcz_award', 1)).toEqual([]);
  for (const song of songs) company.music.SetMusicId(song - 1, song);
  expect(await client.ask('gqcz_award', 1)).toEqual(['OPRATE_ITEM_USE_SUCCESS', reward]);
  expect(await client.ask('gqcz_award', 1)).toEqual([]);
});
