/*
 * Runs one real server for all tests and lets a new or a grown company claim its rewards through a
 * client. Each test enters under its own name, so they do not share progress. Most rewards are
 * asked for twice or too early, to show that a claim counts once and only when it is due.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { MessageArguments, MessageName } from '../../src/net/protocol/codec';
import { TestClient } from '../game/TestClient';
import { world } from '../game/world';
import { type RunningServer, startServer } from '../startServer';

const [NEW, GROWN] = [1, 2];
const [ACTIVITY, FIRST_CHEST] = [40, 1];
let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

/**
 * What comes back as data is the client's view, while company is the player on the server, which a
 * test can change directly.
 */
async function enter(name: string, sid = NEW) {
  const client = await TestClient.enter(server, name, sid);
  const { data } = client;
  /** Asks, and returns what the server tells about it. */
  const ask = async <K extends MessageName>(name: K, ...values: MessageArguments<K>) => {
    // Successful answers arrive under the name operation_failed too; type and reason tell them
    // apart.
    client.call(name, ...values);
    const { type, reason, data: answer } = await client.next('operation_failed');
    return [type, reason, answer && JSON.parse(answer)];
  };
  /** Asks for something that the server does not answer. */
  const waste = async <K extends MessageName>(name: K, ...values: MessageArguments<K>) => {
    client.call(name, ...values);
    // Silence cannot be awaited, so a second request that does get an answer follows. Once that is
    // here, the first has been handled, and checks that nothing changed mean something.
    client.call('sync_mstime', 0, 0, 0);
    await client.next('sync_mstime');
  };
  return { client, data, ask, waste, company: world.get(data.GetPlayerId())! };
}

test('a company gets its first artist once, and its first record with the end of that guide', async () => {
  const { data, ask, waste } = await enter('anna');
  // An artist who is not on offer changes nothing; after 4 has been taken, 5 comes too late.
  await waste('yindao_star', 20);
  expect([data.GetFirstStarId(), data.GetForce()]).toEqual([0, 0]);
  expect(await ask('yindao_star', 4)).toEqual([10, 7, [1004, 1]]);
  await waste('yindao_star', 5);
  expect(data.GetFirstStarId()).toBe(4);

  expect(data.GetZhuXianVal()).toBe(0);
  const [type, reason] = await ask('complete_yindao', 1, 0, 0);
  expect([type, reason, data.GetTotalRecord(), data.GetYinDaoBit(2)]).toEqual([4, 8, 1, true]);
  // Asking again brings no second record. The value of the first quest has followed the number of
  // records to 1.
  await waste('complete_yindao', 1, 0, 0);
  expect([data.GetTotalRecord(), data.GetZhuXianId(), data.GetZhuXianVal()]).toEqual([1, 1, 1]);
});

test('quests are claimed in their order, and tasks and chests once', async () => {
  const { data, ask, waste } = await enter('ben');
  // The quest has made no progress and there is no activity yet, so both claims are refused.
  await waste('complete_zhuxian', 1);
  await waste('daily_task_award', FIRST_CHEST);
  expect([data.GetZhuXianId(), data.GetDailyTaskBit(FIRST_CHEST)]).toEqual([1, false]);

  const tasks = () => JSON.parse(data.GetDailyTask());
  const [login] = tasks();
  expect(login).toEqual({ id: 1, val: 1, state: 0 });
  await ask('complete_daily_task', login.id);
  await waste('complete_daily_task', login.id);
  expect([tasks()[0].state, data.GetDailyTaskExp()]).toEqual([1, ACTIVITY]);

  // The record from this guide fulfils the first quest, which can now be claimed.
  await ask('complete_yindao', 1, 0, 0);
  expect((await ask('complete_zhuxian', 1)).slice(0, 2)).toEqual([18, 1]);
  expect([data.GetZhuXianId(), data.GetZhuXianVal(), data.GetZhuXianBit(1), tasks()[1].val]).toEqual([
    2,
    0,
    true,
    1,
  ]);
  const before = data.GetDiamond();
  // Opening the chest pays 10 diamonds and also counts for the second quest, whose value goes from
  // 0 to 1.
  await ask('daily_task_award', FIRST_CHEST);
  expect([data.GetZhuXianVal(), data.GetDiamond() - before]).toEqual([1, 10]);
});

test('achievements, levels and goals pay for what a grown company has done', async () => {
  const { data, ask, waste, company } = await enter('carl', GROWN);
  expect([data.GetZhuXianId() > 3, data.GetAchievementVal(3)]).toEqual([true, 120]);
  const [, reason, { id, reward }] = await ask('achievement_award', 2, 0);
  expect([reason, id.length > 0, reward.length > 0]).toEqual([4, true, true]);
  await waste('achievement_award', 2, 0);
  expect(await ask('achievement_award', 1, 1)).toEqual([65, 1, [1, 50, 2, 2000]]);
  // The state needed for both claims is set on the server instead of being played for.
  const slot = [0, 1, 2, 3, 4].find((one) => company.data.GetJieQuTaskCount(one) === 0)!;
  company.data.SetJieQuTaskVal(slot, 100);
  company.data.SetForce(1e9);
  expect((await ask('complete_jiequ', slot)).slice(0, 2)).toEqual([18, 2]);
  expect((await ask('sale_target_award')).slice(0, 2)).toEqual([4, 8]);
  // The repeated claim must leave the count at 1.
  await waste('sale_target_award');
  expect([data.GetJieQuTaskCount(slot), data.GetSaleTargetCount()]).toEqual([1, 1]);
});
