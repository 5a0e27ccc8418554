/*
 * Tests SystemGates against forty made-up systems and a small fake app. Before each test the
 * tables, the player and the app are set up anew, and the gates are made last. The fakes write
 * down what the gates do: windows go to `popups`, messages to `tips`, saves to `saved`. Time
 * stands still until `wait` moves it.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { ClientDataRemoteMgr } from '../../app/ClientDataRemoteMgr';
import { setApp } from '../../core/app';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import type { TableSet } from '../../templates/TemplateTables';
import { PageId } from '../../ui/registry/PageId';
import { SystemGates } from './SystemGates';

/** Systems 1 to 40: one of each kind comes first, then some that open with the first two districts. */
const rows = Array.from({ length: 40 }, (_, i) => ({
  id: i + 1,
  condition: [1, 2, 2, 3, 4][i] ?? 3,
  guide: 8,
  task: 5,
  rank_msg: i === 2 ? 2 : 0,
  rank: [4, 32].includes(i + 1) ? 2 : 9,
  rank_show: [0, 3, 0, 1][i] ?? 0,
}));

class Gates extends SystemGates {
  /**
   * Reads `player` at each call, so it asks the player of the running test. While `is_open` is
   * false, each guide counts as complete.
   */
  override isComplete = (guide: number) => !this.is_open || player.GetYinDaoBit(guide);
}

let player: PlayerData;
let gates: Gates;
let services: { isRemoteDataInit: boolean };
let tips: (string | undefined)[];
/**
 * The window that is open comes first; closing it takes it out.
 */
let popups: { system?: number; close(): void }[];
/** The page of the general layer. */
let shown: number | undefined;
const saved = vi.fn();

beforeEach(() => {
  saved.mockClear();
  // Some tests change rows of this table; the copy keeps `rows` as they are for the next test.
  TemplateStore.setData({
    tb_open: structuredClone(rows),
    tb_jiequ: [{ name: '一区' }, { name: '二区' }],
  } as unknown as TableSet);
  player = new PlayerData();
  tips = [];
  popups = [];
  shown = undefined;
  clock.manual();
  const top = {
    getPage: () => popups[0],
    open(_: number, onOpened: (page: object) => void, onClosed: () => void) {
      const page = {
        setData(system: number) {
          this.system = system;
        },
        system: 0,
        // The window is taken out before `onClosed` runs, so `getPage` no longer finds it if the
        // next one is opened from there.
        close() {
          popups.shift();
          onClosed();
        },
      };
      popups.push(page);
      onOpened(page);
    },
  };
  const clientDataRemoteMgr = new ClientDataRemoteMgr();
  const managers = {
    isRemoteDataInit: true,
    objectMgr: { mainPlayerData: player },
    clientDataRemoteMgr,
    network: { call_save_clientdata: saved },
    uiRoot: { top, general: { isOpened: (page: number) => page === shown } },
    showTip: (text?: string) => text && tips.push(text),
  };
  // The same object as the app has, so a test can switch `isRemoteDataInit` after the gates are
  // made.
  services = managers;
  setApp(managers as any);
  gates = new Gates();
});

afterEach(() => {
  // A timer that still waits for these gates would otherwise go off in a later test.
  timer.clearAll(gates);
  clock.automatic();
});

const wait = (ms: number) => {
  // The clock must move first: the timers are then run against the new time.
  clock.step(ms);
  timer.update();
};

const open = () => rows.map(({ id }) => id).filter((id) => gates.getSysComplete(id));

test('a closed system tells what opens it, if anybody knows', () => {
  const answers = [1, 2, 3, 4, 5, 6, 99].map((system) => gates.getSysopen(system));
  expect(answers).not.toContain(true);
  // Seven systems are asked and four tips come. System 4 has rank 2, and the second name of
  // `tb_jiequ` is in the last tip; system 6 has rank 9, for which the table has no name.
  expect(tips).toEqual([
    '完成新手引导开启哦！',
    '完成主线任务开启哦！',
    '完成相应的主线任务解锁！',
    "达到<span style='color:#fa7c00'>二区</span>开启哦！",
  ]);
  // With false as second argument the answer is the same, but the count of tips stays at 4.
  expect([gates.getSysopen(1, false), tips.length]).toEqual([false, 4]);
});

test('guides, quests and districts open systems for good, once the data of the client is there', () => {
  player.SetYinDaoBit(8, true);
  player.SetZhuXianId(5);
  player.SetJieQu(2);
  services.isRemoteDataInit = false;
  gates.checkSysOpen();
  expect(open()).toEqual([]);
  services.isRemoteDataInit = true;
  gates.checkSysOpen();
  // Guide 8 opens system 1, quest 5 opens 2 and 3, and district 2 opens 4 and 32. The others of
  // condition 3 have rank 9 and stay closed.
  expect(open()).toEqual([1, 2, 3, 4, 32]);
  // Neither a later quest nor a lower district closes what is already open.
  player.SetZhuXianId(6);
  player.SetJieQu(0);
  expect([gates.getSysopen(2), gates.getSysopen(32), tips]).toEqual([true, true, []]);
});

test('systems of a new district are announced one after the other once the player knows of it, but not those that open silently', () => {
  // Index 5 is system 6: it gets a district that the player has reached, and `close`, which keeps
  // it from being announced.
  Object.assign(TemplateStore.data.tb_open[5], { rank: 1, close: 1 });
  for (const system of [25, 30]) TemplateStore.data.tb_open[system - 1].rank = 1;
  player.SetJieQu(2);
  gates.checkSysOpen();
  // The results that the server has sent with the district show these.
  for (const page of [undefined, PageId.QIYE_LEVEL_UP, PageId.NEWS_NOTICE_PAGE]) {
    // In the first round no page is shown, and still nothing is announced within 1000 ms; after
    // that each of the two pages holds it back.
    shown = page;
    wait(1000);
    expect(popups).toEqual([]);
  }
  shown = undefined;
  wait(600);
  const seen: unknown[] = [];
  // Closing a window opens the next one at once, so the loop runs until no more follow, and there
  // is never more than one.
  while (popups.length > 0) {
    expect(popups.length).toBe(1);
    seen.push(popups[0].system);
    popups[0].close();
  }
  expect([seen, open()]).toEqual([
    [4, 30, 32],
    [4, 6, 25, 30, 32],
  ]);
});

test('the player is promised the systems with a place in the list', () => {
  // Only systems 2 and 4 have a `rank_show` other than 0.
  expect(gates.getSystemOpen().map(({ id }) => id)).toEqual([2, 4]);
  gates.setSysComplete(2);
  expect(gates.getSystemOpen().map(({ id }) => id)).toEqual([4]);
  // Systems 19 and 22 stay closed, and yet all count as open: these two are not asked for.
  for (const { id } of rows) if (id !== 19 && id !== 22) gates.setSysComplete(id);
  expect(gates.isSysAllopen()).toBe(true);
});

test('an operator opens everything, but what is kept stays as it is', () => {
  const heard = vi.fn();
  gates.on(SystemGates.EVENT_SYS_OPEN, null, heard);
  gates.openSysGm();
  // System 7 may be used but is not marked as complete. Guide 50 was never set for this player, so
  // it counts as complete only because `is_open` is now false.
  expect([gates.getSysopen(7), gates.getSysComplete(7), gates.isComplete(50)]).toEqual([true, false, true]);
  gates.checkSysOpen();
  // The one event comes from openSysGm; the check after it adds no event, tip or save.
  expect([heard.mock.calls.length, tips, saved.mock.calls]).toEqual([1, [], []]);
});
