/*
 * Drives an object manager with blocks of creates and updates and checks which object a guid leads
 * to, when the start-up callbacks run, and what survives a reconnect or a logout. Time stands
 * still unless a test moves it, so the waits can be checked to the millisecond. Each test gets a
 * fresh manager, and the clock goes back to automatic afterwards.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { logging } from '../../core/log';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { StarRosterData } from '../company/StarRosterData';
import { PlayerData } from '../player/PlayerData';
import { BinLogObject } from './BinLogObject';
import { ObjectManager } from './ObjectManager';
import { TestBlock } from './testBlock';

const PLAYER = 'playerdata.1';
let objects: ObjectManager;
const block = () => new TestBlock();

/**
 * Moves the clock first and then updates the timers; in the other order they would still see the
 * old time.
 */
function pass(ms: number): void {
  clock.step(ms);
  timer.update();
}

beforeEach(() => {
  logging.level = 0;
  clock.manual();
  objects = new ObjectManager();
});

afterEach(() => {
  objects.dispose();
  clock.automatic();
  logging.level = 4;
});

test('objects go to the owner of their kind or guid, others to nobody', () => {
  const star = new StarRosterData();
  const config = new BinLogObject();
  ObjectManager.own('star', () => star);
  ObjectManager.own('conf.global', () => config);
  // An owner that fails leaves its guid without an object, and the error must not escape from
  // `applyTo`.
  ObjectManager.own('broken', () => {
    throw new Error('no manager');
  });
  block()
    .create('star.1')
    .create('conf.global')
    .create('conf.other')
    .create('star')
    .create('')
    .create('broken.1')
    .applyTo(objects);
  expect([objects.Get('star.1'), objects.Get('conf.global')]).toEqual([star, config]);
  // Comparing constructors demands the plain base class, not a subclass. The guid `star` gets it
  // too, although that kind has an owner: without a dot it has no prefix.
  for (const guid of ['conf.other', 'star']) expect(objects.Get(guid)?.constructor).toBe(BinLogObject);
  expect([objects.Get(''), objects.Get('broken.1')]).toEqual([undefined, undefined]);
});

test('start-up waits until everything that came with the player has settled', () => {
  // Returns the level at the moment of the call, so the recorded result shows which values
  // start-up saw.
  const started = vi.fn(() => objects.mainPlayerData.GetLevel());
  const settings = vi.fn();
  objects.onMPlayerDataFunc = started;
  objects.onRemoteDataFunc = settings;
  block()
    .create(PLAYER, { [PlayerData.PLAYERDATA_INT_LEVEL]: 1 })
    .create('clientdata.1')
    .applyTo(objects);
  // The update arrives 49 ms after the create, and nothing may have started by then. Start-up
  // later has to see level 2, not 1.
  pass(49);
  block()
    .update(PLAYER, { [PlayerData.PLAYERDATA_INT_LEVEL]: 2 })
    .applyTo(objects);
  expect([started.mock.calls.length, settings.mock.calls.length]).toEqual([0, 0]);
  pass(1);
  pass(100);
  expect(started.mock.results).toEqual([{ type: 'return', value: 2 }]);
  expect(settings).toHaveBeenCalledTimes(1);
});

test('the player object outlives a reconnect with its listeners, who hear nothing in between, and then what has changed', () => {
  const started = vi.fn();
  objects.onMPlayerDataFunc = started;
  block().create(PLAYER, { 29: 1 }, { 0: 'Ann' }, 3).applyTo(objects);
  pass(50);
  const player = objects.mainPlayerData;
  const heard = vi.fn();
  player.AddListen(29, heard, heard);

  objects.onMPlayerDataFunc = started;
  // The 5 must not reach the kept object: its level stays 1 and its listener silent.
  block().update(PLAYER, { 29: 5 }).update('', { 29: 5 }, {}, 3).applyTo(objects);
  expect([player.GetLevel(), player.GetName(), heard.mock.calls.length]).toEqual([1, 'Ann', 0]);

  block()
    .create(PLAYER, { 29: 2 })
    .create('playerdata.2', { 29: 9 })
    .update(PLAYER, { 29: 3 })
    .applyTo(objects);
  pass(50);
  expect(objects.mainPlayerData).toBe(player);
  // Two calls are due: the create is compared with the values from before, 1 to 2, and the update
  // then brings 2 to 3. The name is empty because a create resets what it does not carry.
  expect([player.GetLevel(), player.GetName(), heard.mock.calls.length]).toEqual([3, '', 2]);
  expect(started).toHaveBeenCalledTimes(2);
  expect((objects.Get('playerdata.2') as PlayerData).GetLevel()).toBe(9);
});

test('a logout right after the login starts nothing any more', () => {
  const started = vi.fn();
  objects.onMPlayerDataFunc = started;
  block().create(PLAYER).applyTo(objects);
  // Disposing comes before the wait is over, so the 100 ms that follow would expose a start-up
  // still pending.
  objects.dispose();
  pass(100);
  expect(started).not.toHaveBeenCalled();
});

test('guids fall into parts', () => {
  // Taken off the class and called without `this`, so these helpers must not rely on it.
  const { getGUIDIndex, getLastfix, getPrefix, getThirdfix, testUG } = ObjectManager;
  expect([getPrefix('star.10.2'), getPrefix('star'), getPrefix('.x')]).toEqual(['star', '', '']);
  expect([getLastfix('a.b.c'), getLastfix('a'), getThirdfix('a.b.c.d'), getThirdfix('a.b')]).toEqual([
    'c',
    '',
    'c',
    '',
  ]);
  expect([getGUIDIndex('p123.abc'), getGUIDIndex('p7')]).toEqual([123, 7]);
  expect([testUG('star.1001', '1001'), testUG('1001', '1001')]).toEqual([true, false]);
});
