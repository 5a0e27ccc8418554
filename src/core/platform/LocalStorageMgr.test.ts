/*
 * Checks the manager of kept values against a fake device: a map stands in for the storage, and a
 * stub app names the player. Each test begins with an empty map and a manager from login(), which
 * learns its guid from the stub when it first builds a key. The map is open to the tests, so they
 * can see the exact keys and tell memory from storage.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { loader } from '../../engine/load/Loader';
import { storage } from '../../engine/platform/Storage';
import { type AppServices, setApp } from '../app';
import { LocalStorageMgr } from './LocalStorageMgr';

const { IS_MUTE_MUSIC, ACCOUNT, STAR_MSG_COUNT_ARR, VISITOR_DATA } = LocalStorageMgr;
const kept = new Map<string, string>();
const login = (guid?: string) => {
  // The guid is read from this global stub, not handed over, so a manager must use its first key
  // before the next login() replaces the stub.
  setApp({ objectMgr: { mainPlayerData: guid && { guid } } } as unknown as AppServices);
  return new LocalStorageMgr();
};

beforeEach(() => {
  kept.clear();
  vi.spyOn(storage, 'getItem').mockImplementation((key) => kept.get(key) ?? null);
  vi.spyOn(storage, 'setItem').mockImplementation((key, value) => void kept.set(key, value));
});
afterEach(() => vi.restoreAllMocks());

test('players of one device keep their values apart', () => {
  login('A').setItem(IS_MUTE_MUSIC, 1);
  // The second login('A') is a new manager with an empty memory, so its "1" can only come from the
  // device.
  expect([login('B').getItem(IS_MUTE_MUSIC), login('A').getItem(IS_MUTE_MUSIC)]).toEqual(['', '1']);
  LocalStorageMgr.setItem(ACCOUNT, 'bob');
  expect([LocalStorageMgr.getItem(ACCOUNT), LocalStorageMgr.getItem('x')]).toEqual(['bob', '']);
  expect([...kept.keys()]).toEqual(['VELD5_IsMuteMusicA', 'VELD5_Account']);
});

test('a value is read back from memory, and a write is heard', () => {
  const local = login('A');
  const hear = vi.fn();
  local.on('key', undefined, hear);
  expect(local.getItem('key')).toBe('');
  local.setItem('key', 'a');
  // With the device emptied, the "a" below must come from memory. The one call heard belongs to
  // the write; reads fire nothing.
  kept.clear();
  expect([local.getItem('key'), hear.mock.calls.length]).toEqual(['a', 1]);
});

test.each([
  ['', true],
  ['0', true],
  ['1', false],
])('with %j kept the first time is still to come: %s', (value, isFirst) => {
  const local = login('A');
  local.setIsFirstStyle(value);
  local.setItem(LocalStorageMgr.IS_FIRST_BOOM, value);
  expect([local.getIsFirstStyle(), local.getFirstBoom()]).toEqual([isFirst, isFirst]);
});

test('lists are changed in place, and begin anew when the device holds something else', () => {
  const local = login('A');
  local.setStarMsgCount(3, 7);
  expect(JSON.parse(local.getItem(STAR_MSG_COUNT_ARR)).length).toBe(50);
  expect([local.getStarMsgCount(3), local.getStarMsgCount(4)]).toEqual([7, 0]);
  local.setVisitorData('[{"id":1},{"id":2}]');
  // The id is kept as the number 1 and given as text: both sides are compared as text.
  local.removeVistorData('1');
  local.removeVistorData(9);
  expect(local.getVisitorData()).toBe('[{"id":2}]');
  vi.spyOn(console, 'error').mockImplementation(() => {});
  local.setItem(VISITOR_DATA, '{');
  // The broken text yields an empty list, so nothing is found and nothing is written over it.
  local.removeVistorData(2);
  expect(local.getVisitorData()).toBe('{');
});

test('other values', () => {
  const local = login('A');
  expect([local.getMarketOpen(), local.getRecordSaleEndTime(), local.getFirstHit()]).toEqual([
    ['0', '0'],
    undefined,
    0,
  ]);
  local.setMarketOpen(3, 4);
  local.setRecordSaleEndTime(0);
  // A kept 0 must stay distinct from undefined, which means that nothing was kept.
  expect([local.getMarketOpen(), local.getRecordSaleEndTime()]).toEqual([['3', '4'], 0]);
});

test('large pictures are freed, but not those that the main screen shows', () => {
  const addresses = ['common/ui/icon/item_1.png', 'common/ui/icon/item_9.png', 'common/ui/hud/a.png'];
  vi.spyOn(loader, 'loaded').mockImplementation(function* () {
    for (const address of addresses) yield [address, 'image'];
    // Its address matches a large picture's too; only the type spares it.
    yield ['common/ui/icon.atlas', 'atlas'];
  });
  const clear = vi.spyOn(loader, 'clearRes').mockReturnValue();
  login('A').deleteBigCache();
  expect(clear.mock.calls).toEqual([[addresses[1]]]);
});
