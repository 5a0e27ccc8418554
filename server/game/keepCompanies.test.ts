/*
 * Starts a server, changes companies through clients, closes it and starts another on the same
 * port to compare what is left. The port links the two, since the name of the saved file contains
 * it. The last tests give a damaged or unreadable file instead.
 */
import { mkdtempSync, readdirSync, readFileSync, rmSync, writeFileSync } from 'node:fs';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, afterEach, expect, test, vi } from 'vitest';
import { SharedDefs } from '../../src/objects/SharedDefs';
import { GROWN_COMPANIES } from '../adapter/sessions';

const saves = mkdtempSync(join(tmpdir(), 'companies-'));
afterAll(() => rmSync(saves, { recursive: true }));
afterEach(() => vi.useRealTimers());

/** A server that knows nothing but its file, as after a restart. */
async function start(port = 0) {
  // The world keeps its companies in module variables. Without this the second server would find
  // them still in memory, file or no file. Both imports come after it, so that they share the
  // fresh modules.
  vi.resetModules();
  const { startServer } = await import('../startServer');
  const { TestClient } = await import('./TestClient');
  const server = await startServer(port, [], { saves });
  return { server, enter: (name: string, sid?: number) => TestClient.enter(server, name, sid) };
}

test('a company is found again after a restart, with what only the server knows of it', async () => {
  const first = await start();
  const anna = await first.enter('anna');
  await anna.ask('build_level', 1);
  await anna.ask('cdkey_award', 'MUSIC666');
  const { company } = anna;
  const state = [company.id, company.name, company.data.GetDiamond(), company.data.GetbuildLv(0)];
  await first.server.close();

  const second = await start(first.server.port);
  const back = await second.enter('anna');
  const { data, name, id } = back.company;
  expect([id, name, data.GetDiamond(), data.GetbuildLv(0)]).toEqual(state);
  expect(await back.ask('cdkey_award', 'MUSIC666')).toEqual(['OPRATE_CD_KEY_FAIL_KEY_ERROR', 7]);
  // What all players share goes on too, though nobody's day begins.
  const { global } = (await import('./world')).world;
  const { GLOBAL_ACT_GPLQ, GLOBAL_ACT_FSKH } = SharedDefs;
  expect([GLOBAL_ACT_GPLQ, GLOBAL_ACT_FSKH].map((activity) => global.GetActOpenFlag(activity))).toEqual([
    true,
    true,
  ]);
  expect(global.GetCZhuTiId()).toBeGreaterThan(0);
  // Restoring a company sets the count of ids by its own, so the next one founded follows anna. A
  // count begun anew could give ben her id.
  expect((await second.enter('ben')).company.id).toBe(id + 1);
  await second.server.close();
});

test('a battle of the guilds that was fought has ended the same after a restart', async () => {
  // While its results are shown.
  vi.useFakeTimers({ toFake: ['Date'], now: Date.UTC(2026, 4, 4, 14, 45) });
  // Only Date stands still. Timers run on, and the delayed writing of the file needs them.
  const first = await start();
  const places = async ({ enter }: typeof first, name: string) => {
    const player = await enter(name, GROWN_COMPANIES);
    player.call('jituan_fight_rank', 2, '');
    return JSON.parse((await player.next('jituan_fight_rank')).data);
  };
  const fought = await places(first, 'dora');
  // Guilds that come later, one for each of them.
  for (const name of ['emil', 'fritz']) expect(await places(first, name)).toEqual(fought);
  await first.server.close();

  const second = await start(first.server.port);
  expect(await places(second, 'dora')).toEqual(fought);
  await second.server.close();
});

test('what somebody has paid for is kept, though he and everybody else has left when it comes', async () => {
  const first = await start();
  const anna = await first.enter('anna');
  const { data } = anna.company;
  const diamonds = data.GetDiamond();
  await anna.ask('recharge', 4, '');
  anna.close();
  // The company stays in the world without its connection, so its data can still be watched here.
  await vi.waitFor(() => expect(data.GetDiamond()).toBeGreaterThan(diamonds), 3000);
  await first.server.close();

  const second = await start(first.server.port);
  expect((await second.enter('anna')).data.GetDiamond()).toBe(data.GetDiamond());
  await second.server.close();
});

test('the contests of an older file do not end because somebody founds a company', async () => {
  const first = await start();
  const { data, memory } = (await first.enter('anna')).company;
  data.SetYxzxMaxJiFen(100);
  // Makes the file like an older one: restore then fills the field from the company's last day.
  delete memory.settled;
  await first.server.close();

  const second = await start(first.server.port);
  await second.enter('ben');
  expect((await second.enter('anna')).data.GetYxzxMaxJiFen()).toBe(100);
  await second.server.close();
});

test('a company with a fault keeps no other from being saved, nor from hearing what changes', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const first = await start();
  // The order matters: the world goes through companies as they were added, so a fault that ended
  // the loop at the first would leave anna out.
  const [faulty, anna] = [await first.enter('faulty'), await first.enter('anna')];
  await anna.ask('build_level', 1);
  await faulty.ask('build_level', 1);
  const { world } = await import('./world');
  // Keeps a good copy of the faulty company in memory. When saving it fails later, this copy is
  // written instead, with its build level of 1.
  world.save();
  // No text of this length can be sent.
  world.find({ sid: 1, account: 'faulty' })!.data.SetHead('x'.repeat(70_000));
  await anna.ask('cdkey_award', 'MUSIC666');
  const diamonds = anna.company.data.GetDiamond();
  expect(anna.data.GetDiamond()).toBe(diamonds);
  await first.server.close();
  expect(report).toHaveBeenCalled();
  report.mockRestore();

  const second = await start(first.server.port);
  expect((await second.enter('anna')).data.GetDiamond()).toBe(diamonds);
  expect((await second.enter('faulty')).data.GetbuildLv(0)).toBe(1);
  await second.server.close();
});

// All three end in the same catch of read: the empty text is no JSON, the second has the expected
// format 1 but fails in restore, and the third has format 0.
test.each(['', '{"format":1,"companies":[{"id":1,"objects":"AAAA"}]}', '{"format":0,"companies":[]}'])(
  'a file that says %j is put aside, and the server starts',
  async (text) => {
    const report = vi.spyOn(console, 'error').mockImplementation(() => {});
    const { server } = await start();
    await server.close();
    const file = join(saves, `companies-${server.port}.json`);
    writeFileSync(file, text);
    const again = await start(server.port);
    expect(readFileSync(`${file}.old`, 'utf8')).toBe(text);
    await again.enter('carl');
    await again.server.close();
    // The damaged file was renamed, so one of this name must have been written since.
    expect(readdirSync(saves)).toContain(`companies-${server.port}.json`);
    expect(report).toHaveBeenCalledOnce();
    report.mockRestore();
  },
);

test('a file that is there but cannot be read is not written over', async () => {
  // Only a missing file counts as a fresh start. Other reading errors are thrown before any write
  // can be scheduled, so what is there stays.
  const { keepCompanies } = await import('./keepCompanies');
  // A folder cannot be read by anybody.
  expect(() => keepCompanies(saves)).toThrow('EISDIR');
});
