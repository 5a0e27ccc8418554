/*
 * Checks the requests for buildings, extensions and disks against a running server with a client
 * of its own for each test. A test sets money, scale or levels directly in the record that the
 * server keeps, sends requests through the client and reads the same record again. Types count
 * from 1 while the record counts from 0, hence the type - 1 throughout.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { TestClient } from '../game/TestClient';
import { TemplateStore } from '../game/tables';
import { world } from '../game/world';
import { type RunningServer, startServer } from '../startServer';

const [STUDIO, PUBLISHING, PRACTICE, NOTHING] = [1, 3, 5, 99];

let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

/** A new company, and a way to ask for something and wait until it is done. */
async function enter(name: string) {
  const client = await TestClient.enter(server, name, 1);
  // The record of the server and not the copy of the client, so a value set here counts for the
  // next request.
  const { data } = world.get(client.data.GetPlayerId())!;
  const ask = async (request: 'build_level' | 'build_extend_level', ...types: number[]) => {
    for (const type of types) client.call(request, type);
    // The requests are sent without waiting for answers, as a refused one may give none. The
    // answer to this last one shows that those before it have been handled; without any types, ask
    // just waits for earlier calls.
    client.call('sync_mstime', 0, 0, 0);
    await client.next('sync_mstime');
  };
  return { client, data, ask };
}

test('a building is put up for nothing, and a department can be extended from then on', async () => {
  const { data, ask } = await enter('builder');
  const [money, income] = [data.GetBanknote(), data.GetBanknoteBenefit()];
  const { ability, reward } = TemplateStore.getBumen_buildTempById(1)!;
  // PRACTICE is a building but no department, so it gets a level and no extension; 99 and 0 are
  // not in the table and change nothing.
  await ask('build_level', PUBLISHING, PRACTICE, NOTHING, 0);
  expect([PUBLISHING, PRACTICE].map((type) => data.GetbuildLv(type - 1))).toEqual([1, 1]);
  expect([PUBLISHING, PRACTICE].map((type) => data.GetBuildExtendLv(type - 1))).toEqual([1, 0]);
  expect([data.GetBuMenFight(PUBLISHING - 1), data.GetBuildBenefit(PUBLISHING - 1)]).toEqual([
    ability,
    reward,
  ]);
  expect([data.GetBanknote(), data.GetBanknoteBenefit()]).toEqual([money, income + reward]);
});

test('a department rises for its price, as far as the money and the scale of the company go', async () => {
  const { data, ask } = await enter('riser');
  // The row of a level holds the price and the scale needed to leave it, so level 4 has the limit
  // for reaching 5.
  const [{ cost }, { limit }] = [1, 4].map((level) => TemplateStore.getBumen_lvTempById(level)!);
  data.SetBanknote(cost[1]);
  // The money is enough for one step, so the second request must fail and leave a balance of 0.
  await ask('build_level', STUDIO, STUDIO);
  expect([data.GetbuildLv(STUDIO - 1), data.GetBanknote()]).toEqual([2, 0]);
  data.SetBanknote(1e7);
  // Two of the four requests succeed, from 2 to 4; then the scale stops the rest, although there
  // is money left.
  await ask('build_level', STUDIO, STUDIO, STUDIO, STUDIO);
  expect(data.GetbuildLv(STUDIO - 1)).toBe(4);
  data.SetCompanyScale(limit);
  await ask('build_level', STUDIO);
  expect(data.GetbuildLv(STUDIO - 1)).toBe(5);
});

test('an extension is paid, makes the department stronger and ends with the last star', async () => {
  const { data, ask } = await enter('extender');
  const [now, next, late] = [1, 2, 3].map((level) => TemplateStore.getBumen_buildTempById(level)!);
  // Publishing has not been built, and there is no row for extension 0 to take a price from.
  await ask('build_extend_level', PUBLISHING, NOTHING);
  expect(data.GetBuildExtendLv(PUBLISHING - 1)).toBe(0);
  data.SetBanknote(1e7);
  await ask('build_extend_level', STUDIO);
  expect(data.GetBanknote()).toBe(1e7 - now.cost1[1]);
  expect(data.GetBuMenFight(STUDIO - 1)).toBe(now.ability + next.ability);
  data.SetCompanyScale(late.limit - 1);
  data.SetBuildExtendLv(STUDIO - 1, 3);
  await ask('build_extend_level', STUDIO);
  expect(data.GetBuildExtendLv(STUDIO - 1)).toBe(3);
  data.SetCompanyScale(35);
  // At the last star no further row exists, so nothing may be paid: the balance is still the one
  // after the single extension.
  data.SetBuildExtendLv(STUDIO - 1, 35);
  await ask('build_extend_level', STUDIO);
  expect([data.GetBuildExtendLv(STUDIO - 1), data.GetBanknote()]).toEqual([35, 1e7 - now.cost1[1]]);
});

test('a disk comes when it is due, as long as the studio has room and the day has some left', async () => {
  const { client, data, ask } = await enter('disks');
  data.SetDisk(0);
  // The first call moves the reply time into the future, so the second one comes too early.
  for (let i = 0; i < 2; i++) client.call('get_record_card');
  await ask('build_level');
  expect([data.GetDisk(), data.GetRecordReplyCount()]).toEqual([1, 1]);
  expect(data.GetRecordReplyTime()).toBeGreaterThan(Date.now() / 1000);
  for (const [disks, count] of [
    [3, 1],
    [1, 4],
  ]) {
    // A time of 0 is long past, so the refusal can come from nothing but the full studio of 3
    // disks or the 4 disks already had that day.
    data.SetRecordReplyTime(0);
    data.SetDisk(disks);
    data.SetRecordReplyCount(count);
    client.call('get_record_card');
    await ask('build_level');
    expect(data.GetDisk()).toBe(disks);
  }
});
