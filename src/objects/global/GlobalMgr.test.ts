/*
 * Feeds blocks of creates, updates and records through an object manager and checks what arrives
 * in the shared objects of the server. Every test gets a new manager and a new holder, and the
 * holder is set as part of the app because the object manager looks the objects up there.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppServices, setApp } from '../../core/app';
import { logging } from '../../core/log';
import { AppConfig } from '../../core/platform/AppConfig';
import { watchFields } from '../fields/watchFields';
import { ObjectManager } from '../sync/ObjectManager';
import { TestBlock } from '../sync/testBlock';
import type { ChatMessage } from './ChatMessage';
import { GlobalChatObj } from './GlobalChatObj';
import { GlobalMgr } from './GlobalMgr';

const CONFIG = 'globalconfig.global';
const CHAT = 'globalworldmsg.global';
let objects: ObjectManager;
let globals: GlobalMgr;
const block = () => new TestBlock();

beforeEach(() => {
  logging.level = 0;
  objects = new ObjectManager();
  // This also sets `AppConfig.isMerge` to false, so no test inherits it from the one before.
  globals = new GlobalMgr();
  setApp({ globalMgr: globals } as AppServices);
});

afterEach(() => {
  logging.level = 4;
  // The sink is static and would otherwise outlive the test.
  GlobalChatObj.sink = undefined;
});

test('the objects of the server are those of the holder', () => {
  block()
    .create('globalobject.global', { 84: 7 })
    .create(CONFIG, { 0: 5 })
    .create(CHAT)
    .create('x.global')
    .applyTo(objects);
  expect([globals.globalObj.GetJiTuanFightTime(), globals.globalConfigObj.GetOpenTime()]).toEqual([7, 5]);
  expect(objects.Get(CHAT)).toBe(globals.globalChatObj);
});

test('after a reconnect whoever watches the server hears also what has ended meanwhile', () => {
  const { globalObj } = globals;
  block().create('globalobject.global', { 262: 11 }).applyTo(objects);
  const heard = vi.fn();
  watchFields(globalObj, ['WorldDraftState'], undefined, heard);
  // The second create leaves slot 262 out, so the state falls from 11 to 0. The watcher was added
  // after the first create and counts this change alone.
  block().create('globalobject.global').applyTo(objects);
  expect([globalObj.GetWorldDraftState(), heard.mock.calls.length]).toEqual([0, 1]);
});

test('names carry their server exactly while the servers are merged', () => {
  const merged = () => AppConfig.isMerge;
  // Slot 4 is the merge finish time, the fifth number of the layout.
  block().create(CONFIG, { 0: 5, 4: 100 }).applyTo(objects);
  expect(merged()).toBe(true);
  // Slot 0 alone changes, so the bit of slot 4 is not set and `isMerge` stays as it was.
  block().update(CONFIG, { 0: 6 }).applyTo(objects);
  expect(merged()).toBe(true);
  block().records(CONFIG, { index: 4, value: 0 }).applyTo(objects);
  expect(merged()).toBe(false);
  AppConfig.isMerge = true;
  new GlobalMgr();
  expect(merged()).toBe(false);
});

test('server names are listed in order, and one is drawn', () => {
  const config = globals.globalConfigObj;
  expect([config.GetAllServerName(), config.getRandomServer()]).toEqual([[], undefined]);
  // One text and 99 reserved ones come first, so text 100 is server name 0 and text 105 is server
  // name 5. The empty names between them are dropped.
  block().create(CONFIG, {}, { 100: 'first', 105: 'second' }).applyTo(objects);
  expect(config.GetAllServerName()).toEqual(['first', 'second']);
  expect(['first', 'second']).toContain(config.getRandomServer());
});

test('new chat lines are told ring by ring, but not those that were there at the login', () => {
  const changes: ChatMessage[][] = [];
  const updataChat = vi.fn();
  GlobalChatObj.sink = () => ({ updataChat, updataSigleChat: (lines) => changes.push([...lines]) });
  const { localChat, worldChat, sysChat } = globals.globalChatObj;
  const { GLOBALWORLDMSG_INT_WORLD_CHAT_TIME: worldTime, GLOBALWORLDMSG_STR_WORLD_CHAT_GUID: worldGuid } =
    GlobalChatObj;
  const { GLOBALWORLDMSG_INT_LOCAL_CHAT_TIME: localTime, GLOBALWORLDMSG_STR_LOCAL_CHAT_GUID: localGuid } =
    GlobalChatObj;
  const { GLOBALWORLDMSG_INT_GONG_GAO_CHAT_TIME: sysTime, GLOBALWORLDMSG_STR_GONG_GAO_CHAT_GUID: sysGuid } =
    GlobalChatObj;

  block()
    .create(CHAT, { [localTime]: 10 }, { [localGuid]: 'a' })
    .applyTo(objects);
  // The rings are filled and `updataChat` is called, but a create reports no new lines.
  expect([localChat[0].guid, localChat[0].time, changes.length]).toEqual(['a', 10, 0]);
  expect(updataChat).toHaveBeenLastCalledWith(localChat, worldChat);

  block()
    .update(
      CHAT,
      { [worldTime + 7]: 20, [localTime + 1]: 21, [sysTime]: 22 },
      { [worldGuid + 7]: 'b', [localGuid + 1]: 'c', [sysGuid]: 'system' },
    )
    .applyTo(objects);
  // The lines come in the order of the rings, not in that of the update: local place 1, world
  // place 7, announcement 0.
  expect(changes).toEqual([[localChat[1], worldChat[7], sysChat[0]]]);
  expect(changes[0].map((line) => line.chat_select)).toEqual([0, 1, 999]);

  block()
    .update(CHAT, { [worldTime + 7]: 20 }, { [worldGuid + 7]: 'd', [localGuid]: '' })
    .applyTo(objects);
  // The time in world place 7 is still 20, so its guid becomes "d" without counting as new. Local
  // place 0 has lost its guid and keeps the old line. The sink is still called, with an empty
  // list.
  expect([worldChat[7].guid, localChat[0].guid, changes[1]]).toEqual(['d', 'a', []]);
});
