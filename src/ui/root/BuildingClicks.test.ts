/*
 * Taps buildings through `BuildingClicks` against a faked app. Opened pages, tips, planted trees
 * and changed furniture go into one `log`, so that their content and order are compared together.
 * Time stands still until `pass` moves it, and `tap` moves it far enough for a delayed opening to
 * happen. Callbacks for the closing of a page pile up in `closers`, and a test calls one when it
 * wants that page closed.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { setApp } from '../../core/app';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { PlayerData } from '../../objects/player/PlayerData';
import { PageId } from '../registry/PageId';
import { BuildingClicks } from './BuildingClicks';

const names = new Map(Object.entries(PageId).map(([name, id]) => [id as number, name]));
/**
 * From a building's ID to its department, counted from 1. The two part after 4: building 6 is
 * department 5. An ID that is missing here is tapped with type 0.
 */
const departments: Record<number, number> = { 1: 1, 2: 2, 3: 3, 4: 4, 6: 5, 7: 6, 10: 7, 11: 8 };

let log: string[];
let closers: (() => void)[];
let player: PlayerData;
let clicks: BuildingClicks;
let services: Record<string, any>;

beforeEach(() => {
  clock.manual(1_700_000_000_000);
  log = [];
  closers = [];
  player = new PlayerData();
  player.SetTotalRecord(1);
  // Levels are stored from 0 while types count from 1, so department 5 goes to index 4, where
  // `levelOf` looks for it.
  for (const type of Object.values(departments)) player.SetbuildLv(type - 1, 1);
  const layer = {
    open(id: number, onOpened?: (page: object) => void, onClosed?: () => void) {
      let data: unknown[] = [];
      onOpened?.({ setData: (...values: unknown[]) => (data = values) });
      // Written after `onOpened`, which is what fills `data`. Turning it into JSON also reads the
      // getters of the mask's point, so the log keeps the numbers of this moment.
      log.push([names.get(id), ...data.map((value) => JSON.stringify(value))].join(' '));
      if (onClosed) closers.push(onClosed);
    },
    close: () => {},
  };
  let stage = 0;
  services = {
    uiRoot: {
      mouseEnabled: true,
      general: layer,
      top: layer,
    },
    showTip: (text: string) => log.push(text),
    carMgr: { getTreeState: () => '' },
    faxingMgr: { isHaveCanGet: false },
    pubrelMgr: { isOverTravelInvest: () => false },
    zhengjiaohuiMgr: { isAccomplishFirst: () => false },
    mainScene: {
      mouseEnabled: true,
      camera: { getScenePxByCellX: (x: number) => x - 100, getScenePxByCellY: (y: number) => y - 200 },
      avatarLayer: {
        searchBuilding: (id: number) => ({
          changeAllFurnitures: (look: number) => log.push(`${id} ${look}`),
        }),
      },
    },
    sceneScale: 2,
    objectMgr: { mainPlayerData: player },
    itemMgr: { getItemCount: () => 0 },
    guideMgr: { guid_id: 0, hud_pk_target: '', getSysopen: vi.fn(() => true) },
    clientDataRemoteMgr: {
      getIntFieldData: () => stage,
      setIntFieldData: (_: number, value: number) => (stage = value),
    },
    network: { call_planting_tree: (type: number) => log.push(`plant ${type}`) },
  };
  setApp(services as any);
  clicks = new BuildingClicks();
});

afterEach(() => clock.automatic());

const pass = (ms: number) => {
  clock.step(ms);
  timer.update();
};
const isFree = () => services.uiRoot.mouseEnabled && services.mainScene.mouseEnabled;
/** What has opened once the camera has arrived. */
function tap(id: number, x = id * 1000, y = 500): string[] {
  // A new array, not an emptied one: lists that earlier taps returned are compared after later
  // taps.
  log = [];
  // By default buildings lie 1000 apart, so another building is far away and takes 400 ms; the
  // same one again takes 50.
  clicks.onBuildingClick({ id, type: departments[id] ?? 0 }, x, y);
  pass(400);
  expect(isFree()).toBe(true);
  return log;
}

test('every building opens its page, once its system is open', () => {
  const seen = [1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11, 15, 12].map((id) => tap(id).join());
  expect(seen).toEqual([
    'BUMEN_MAIN_PAGE 1',
    'BUMEN_MAIN_PAGE 2',
    'BUMEN_MAIN_PAGE 3',
    'BUMEN_MAIN_PAGE 4',
    '',
    'TEAM_MIAN_PAGE',
    'QIYE_GUIMO_MAIN',
    'CAR_SHOW_PAGE',
    'ITEM_GET_TUJING 744',
    'RECYCLE_MAIN_PAGE',
    'ZHENGJIAOHUI_PAGE',
    'PLANE_MAIN_PAGE',
    '暂未开放,敬请期待~',
  ]);
  services.guideMgr.getSysopen.mockReturnValue(false);
  expect([2, 8, 1].map((id) => tap(id).join())).toEqual(['', '', 'BUMEN_MAIN_PAGE 1']);
});

test('before the first record only the studio opens, and what is not built yet is built first', () => {
  player.SetTotalRecord(0);
  player.SetbuildLv(0, 0);
  expect([tap(8), tap(1)]).toEqual([['请先录制一张唱片~'], ['BUILDING_UP_PAGE 1']]);
});

test('the camera needs no time to a building that it shows already', () => {
  tap(8);
  // One off on both axes, within the tolerance of 2, so 50 ms do. The one entry in the log is
  // still from the first tap.
  clicks.onBuildingClick({ id: 8, type: 0 }, 8001, 499);
  expect([log.length, isFree()]).toEqual([1, false]);
  pass(50);
  expect([log.length, isFree()]).toEqual([2, true]);
  clicks.onBuildingClick({ id: 15, type: 0 }, 0, 0);
  clicks.dispose();
  pass(400);
  expect([log.length, isFree()]).toEqual([2, true]);
});

test('taps count again even when a page fails to open', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  services.uiRoot.general = {
    open() {
      throw new Error('no');
    },
  };
  // The other half of the check is inside `tap`: input is free although `open` threw, because
  // `act` frees it before it calls anything.
  expect(tap(8)).toEqual([]);
});

test('a guide that means the building points at it; what it means behind a department is left to that page', () => {
  const guided = (target: string, id: number) => {
    services.guideMgr.hud_pk_target = target;
    return [...tap(id), services.guideMgr.hud_pk_target];
  };
  player.SetbuildLv(1, 0);
  // Building 9 stands at 9000, 500 and is pointed at 40 aside: (9040 - 100) * 2 = 17880 and (540 -
  // 200) * 2 = 680.
  const mask = (x: number, y: number) => `LOCK_MASK {"x":${x},"y":${y}} true`;
  // Two buildings are meant by their own target, the third by the one for any department, the last
  // because its level is 0.
  expect([guided('qyzs', 9), guided('zjh', 11), guided('yyhcq', 1), guided('btn_lz', 2)]).toEqual([
    [mask(17880, 680), ''],
    [mask(21800, 600), ''],
    [mask(1800, 600), ''],
    [mask(3800, 600), ''],
  ]);
  expect([guided('btn_lz', 1), guided('btn_lz', 8), guided('btn_lz', 5), guided('btn_lz', 99)]).toEqual([
    ['BUMEN_MAIN_PAGE 1', 'btn_lz'],
    ['CAR_SHOW_PAGE', ''],
    [''],
    ['暂未开放,敬请期待~', ''],
  ]);
  // An offer has come while the camera was on its way.
  services.uiRoot.general.isHavePage = true;
  expect(guided('qyzs', 9)).toEqual(['']);
});

test('releases are collected at once, and then trips are shown that wait', () => {
  services.faxingMgr = { isHaveCanGet: true };
  services.pubrelMgr = { isOverTravelInvest: (trips: number) => trips === 3 };
  clicks.onBuildingClick({ id: 3, type: 3 }, 0, 0);
  expect([log, isFree()]).toEqual([['COMMON_ITEM_PAGE 3'], true]);
  closers[0]();
  expect(log[1]).toBe('PUBLIC_RELATION_INVEST');
  services.guideMgr.hud_pk_target = 'btn_lvup';
  expect(tap(3)).toEqual(['COMMON_ITEM_PAGE 3']);
  // The target was set aside while the releases were shown; closing them puts it back and goes on
  // to the department instead of the trips.
  closers[1]();
  expect([log[1], services.guideMgr.hud_pk_target]).toEqual(['BUMEN_MAIN_PAGE 3', 'btn_lvup']);
  services.guideMgr.guid_id = 112;
  expect(tap(3)).toEqual(['BUMEN_MAIN_PAGE 3']);
});

test('a tree is planted, cared for or looked for', () => {
  services.itemMgr = { getItemCount: (bag: number, item: number) => (bag === 0 && item === 744 ? 1 : 0) };
  expect(tap(9)).toEqual(['plant 0']);
  services.carMgr = { getTreeState: () => 'sz1_2' };
  expect(tap(9)).toEqual(['PLANT_MAIN_PAGE']);
});

test('the stock exchange changes with the company, and its papers follow the page of its size', () => {
  services.zhengjiaohuiMgr = { isAccomplishFirst: () => true };
  // The first tap moves the stage from 0 to 1 and changes the building; the second finds stage 1
  // and opens its page.
  expect([tap(11), tap(11)]).toEqual([['11 2'], ['ZHENGJIAOHUI2_PAGE']]);
  services.clientDataRemoteMgr.setIntFieldData(0, 2);
  expect(tap(11)).toEqual(['敬请期待~']);
  const checkQiyeNews = vi.fn();
  services.operationResults = { checkQiyeNews };
  tap(7);
  closers.at(-1)!();
  expect(checkQiyeNews).not.toHaveBeenCalled();
  // The same callback runs twice with a different outcome, since the bit is read when the page
  // closes and not when it opens.
  player.SetPlayerBit(PlayerData.BIT_IS_JIEQU_DAYS, true);
  closers.at(-1)!();
  expect(checkQiyeNews).toHaveBeenCalledOnce();
});
