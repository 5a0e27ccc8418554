/*
 * Tests the profile requests against a running server that all tests share. Each test enters with
 * a client, changes the company directly on the server to meet or miss a condition, sends
 * requests, and reads the outcome from the client's own data. Companies stay in the world between
 * tests, so each test uses names of its own.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { MessageArguments, MessageName } from '../../src/net/protocol/codec';
import { OprateCode } from '../../src/net/protocol/OprateCode';
import { PlayerData } from '../../src/objects/player/PlayerData';
import { TestClient } from '../game/TestClient';
import { world } from '../game/world';
import { type RunningServer, startServer } from '../startServer';

const [NEW, GROWN] = [1, 2];
let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

/** A client, and what the server has of its company. */
async function enter(name: string, sid = GROWN) {
  const client = await TestClient.enter(server, name, sid);
  // This is the server's own object, so a test can set values here that no request would grant.
  const company = world.get(client.data.GetPlayerId())!;
  /** Asks, and waits until the server has answered. */
  const ask = async <K extends MessageName>(name: K, ...values: MessageArguments<K>) => {
    client.call(name, ...values);
    // A refused request may bring no answer of its own, so a second one that is always answered
    // follows it. This relies on the server handling requests in their order.
    client.call('sync_mstime', 0, 0, 0);
    await client.next('sync_mstime');
  };
  return { client, company, ask };
}

test('a company is renamed once for nothing, and then for diamonds', async () => {
  const { client, company, ask } = await enter('anna', NEW);
  await enter('ben', NEW);
  // Enough for one paid renaming at 200, but not for two.
  company.data.SetDiamond(250);
  const names = [];
  // The first name is free, the second has a space, the third is taken, the fourth costs 200, and
  // the fifth cannot be paid with the 50 left.
  for (const name of ['安娜', 'a b', 'ben', '安娜二', '安娜三']) {
    await ask('change_name', name);
    // The stored name is encoded and may have a prefix that ends in a comma, which is cut off
    // here.
    names.push([decodeURIComponent(client.data.GetName()).replace(/.*,/, ''), client.data.GetDiamond()]);
  }
  expect(names).toEqual([
    ['安娜', 250],
    ['安娜', 250],
    ['安娜', 250],
    ['安娜二', 50],
    ['安娜二', 50],
  ]);
  client.call('change_name', 'ben');
  expect(await client.next('operation_failed')).toMatchObject({
    type: OprateCode.OPRATE_PLAYER,
    reason: OprateCode.OPRATE_PLAYER_NAME_SAME_NAME,
  });
});

test('heads and titles belong to whoever has earned them, and the sex is chosen once', async () => {
  const { client, company, ask } = await enter('carl');
  const state = () => [client.data.GetHeadId(), client.data.GetTitlesId(), client.data.GetSex()];
  company.data.SetSex(1);
  // A head for a scale that the company has not reached, a title that has ended, and one that it lacks.
  await ask('change_head', '', 9);
  await ask('titles_opt', 0, 6);
  await ask('titles_opt', 0, 5);
  // Nothing has moved: head 0 and title 2 are what a grown company begins with.
  expect(state()).toEqual([0, 2, 1]);
  await ask('change_head', '', 3);
  await ask('titles_opt', 0, 8);
  await ask('change_sex', 2);
  await ask('change_sex', 1);
  expect(state()).toEqual([3, 8, 2]);
  expect(decodeURIComponent(client.data.GetHead())).toBe('ui/q_head/lead_3.jpg');
});

test('the scale rises when its conditions are met, and brings policies', async () => {
  const { client, company, ask } = await enter('dora', NEW);
  // A new company does not meet the conditions yet, so its scale stays at 1.
  await ask('company_scale_lv', 0, '', '');
  expect(client.data.GetCompanyScale()).toBe(1);
  company.data.SetForce(1e6);
  company.data.SetHistoryMaxSale(1e9);
  company.data.SetBanknoteBenefit(1e6);
  await ask('company_scale_lv', 0, '', '');
  expect([client.data.GetCompanyScale(), client.data.GetCompanyPolicyId(1)]).toEqual([2, true]);

  const place = async (policies: number[]) => {
    await ask('company_policy', JSON.stringify(policies));
    // Only the first two places are read, which is enough to see a refusal in either.
    return [0, 1].map((at) => client.data.GetCompanyPolicyPos(at));
  };
  // Of another kind, not owned, in a place that is closed.
  expect(await place([2, 0, 0, 0, 0])).toEqual([0, 0]);
  expect(await place([3, 0, 0, 0, 0])).toEqual([0, 0]);
  expect(await place([0, 2, 0, 0, 0])).toEqual([0, 0]);
  // Policy 1 is owned and fits the first place; 0 leaves a place empty.
  expect(await place([1, 0, 0, 0, 0])).toEqual([1, 0]);
});

test('a contest of abilities decides about every fifth scale', async () => {
  const { client, company, ask } = await enter('emil');
  company.data.SetCompanyScale(5);
  // High values meet the other conditions, so that only the contest stands before the next scale.
  company.data.SetForce(1e9);
  company.data.SetHistoryMaxSale(1e9);
  company.data.SetBanknoteBenefit(1e9);
  client.call('company_scale_lv', 0, '', '');
  // The message named operation_failed also carries the record of a contest that was won.
  const { type, reason, data } = await client.next('operation_failed');
  expect([type, reason, JSON.parse(data)]).toMatchObject([76, 8, { result: 1, fight_info: { length: 5 } }]);
  // Winning sets the bit but leaves the scale at 5; the next request uses the win to rise to 6.
  expect([client.data.GetCompanyScale(), client.data.GetPlayerBit(PlayerData.BIT_COMPANY_SCALE_LV)]).toEqual([
    5,
    true,
  ]);
  await ask('company_scale_lv', 0, '', '');
  expect(client.data.GetCompanyScale()).toBe(6);
});

test('a thread on the phone takes only lines that follow', async () => {
  const { client, ask } = await enter('fritz');
  const say = async (index: number, line: number) => {
    await ask('star_msg', 2, index, line);
    return JSON.parse(client.data.GetFriendMsg(index)).next;
  };
  expect([await say(0, 5), await say(0, 2), await say(0, 4), await say(2, 21)]).toEqual([
    [1],
    [1, 2],
    [1, 2, 4],
    [19, 21],
  ]);
});

test('players can look at each other', async () => {
  const [{ client, ask }, { client: other }] = [await enter('gerd'), await enter('hans')];
  // Type 1 asks for one artist of the other company, here the one with id 2.
  client.call('query_player_info', `${other.data.GetPlayerId()}`, 1, 2, 0, 0);
  const { type, info } = await client.next('query_player_info_result');
  expect([type, JSON.parse(info)]).toMatchObject([1, { id: 2, name: '林小满' }]);
  // Nothing is expected of this answer; the test passes if the server still replies afterwards.
  await ask('query_player_info', '999', 0, 0, 0, 0);
});

test('the award of a region needs all of its photos', async () => {
  const { client, company, ask } = await enter('photo');
  const before = company.data.GetDiamond();
  await ask('photos_award', 1);
  await ask('photos_award', 0);
  // Asked twice on purpose: the difference of 100 below shows that the award is paid once.
  await ask('photos_award', 0);
  const { data } = client;
  expect([data.GetPhotosAwardBit(0), data.GetPhotosAwardBit(1), data.GetDiamond() - before]).toEqual([
    true,
    false,
    100,
  ]);
  // Photo ids count from 1 and bits from 0. Photo 1 is complete but not yet activated in a grown
  // company, while photo 9 lacks pieces.
  await ask('photos_jihuo', 1);
  await ask('photos_jihuo', 9);
  expect([data.GetAllPhotosBit(0), data.GetAllPhotosBit(8)]).toEqual([true, false]);
});
