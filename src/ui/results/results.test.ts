/*
 * Sends operation results to a fresh `OperationResults` and compares the calls that come out of
 * it, in their order. The fake services from `beforeEach` write each call they note into `steps`,
 * and `answer` delivers one result, lets promises and timers run on, and returns what was written.
 * A test changes `player`, `app` or `onPage` first to set the scene. Chains can outlast one
 * `answer`, so some tests send a harmless result only to let time pass.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppServices, app, setApp } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { OperationResult } from '../../net/protocol/OperationResult';
import { OprateCode, type OprateName } from '../../net/protocol/OprateCode';
import { TemplateStore } from '../../templates/TemplateStore';
import { PageClass } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { OperationResults } from './OperationResults';

/**
 * Ids of the rows that `beforeEach` puts into `tb_item_copy`. In a reward list an id is followed
 * by its count.
 */
const ARTIST = 1015;
const CHEST = 7;
const HELMET = 8;
const SONG = 9;

/** What the player saw and what managers were told, in its order. */
let steps: unknown[][] = [];
/**
 * Turns `PageId` around, from id to name, so that expected steps can be written with page names.
 */
const names = Object.fromEntries(Object.entries(PageId).map(([name, id]) => [id, name]));
/**
 * Looks `steps` up when it is called, not when it is made, so it still writes to the right array
 * after `answer` has put a new one there.
 */
const note =
  (name: string) =>
  (...values: unknown[]) =>
    void steps.push([name, ...values]);

/** Pages close at once, but for what the player does on them. */
const onPage: Record<string, object> = {};
/**
 * The prefix tells the layers apart in `steps`. `general` and `HUD` both have an empty one, so
 * their pages look alike there.
 */
const layer = (prefix: string) => {
  const open = (id: number, fill?: (page: object) => void) => {
    // Recorded before `fill` runs; `setData` then adds its values to this same array. A page that
    // is given nothing stays a bare name, and steps noted during `fill` come after it.
    const told: unknown[] = [prefix + names[id]];
    steps.push(told);
    // What a test has put into `onPage` is spread first, so it can add properties to the page but
    // cannot replace `setData`.
    fill?.({ ...onPage[names[id]], setData: (...data: unknown[]) => told.push(...data), gotoSaleRank() {} });
  };
  return {
    open,
    // Resolves without waiting for anything, so a chain that waits for the page to close goes on
    // at the next microtask.
    openAndWait: async (...page: Parameters<typeof open>) => open(...page),
    getPage: () => undefined,
    // Takes the page last recorded as the top one, without its prefix: 'topUnder
    // SELECT_RESULT_STAR' gives the id of SELECT_RESULT_STAR.
    getTopKey: () => PageId[String(steps.at(-1)?.[0]).split(' ').at(-1) as keyof typeof PageId],
    isOpened: () => false,
    close: (id: number) => note('close')(names[id]),
    closeAll: note('closeAll'),
  };
};

const record = { name: '夏天的风', state: 3, total_sale: 500, cpTemp: { id: 1 } };
let player: Record<string, unknown>;
let results: OperationResults;
let flags: Set<number>;

// Everything a test may alter in `player`, `flags` and `steps` is made anew here, and the clock
// stands still until it is stepped.
beforeEach(() => {
  clock.manual(1_700_000_000_000);
  steps = [];
  flags = new Set();
  // Stands in for local storage within one test: what `setFirstDaMai` keeps is read back by the
  // next recording, and the next test begins at 0 again.
  let firstHit = 0;
  player = {
    GetName: () => 'Bob',
    GetJieQu: () => 2,
    GetCompanyLv: () => 12,
    GetMaxMusicSaleId: () => 0,
    GetAppraisalFirstCount: () => 4,
    GetZhuXianBit: () => false,
    GetZhuXianId: () => 7,
    GetPlayerBit: () => false,
    GetVip: () => 0,
    GetPrivilegeGiftTime: () => 0,
    checkQiYeLv: () => false,
    checkJieQu: () => false,
  };
  const topUnder = {
    ...layer('topUnder '),
    flyIcon: note('fly'),
    // Leaves `_prev` and `done` out of the step and writes down the defaults: a call with only a
    // list is recorded as ['reward', list, true, true]. `done` runs at once, so whatever waits for
    // the reward goes on.
    showReward(
      list: unknown,
      _prev: unknown,
      fly = true,
      done?: () => void,
      keepMoney = true,
      ...more: unknown[]
    ) {
      steps.push(['reward', list, fly, keepMoney, ...more]);
      done?.();
    },
  };
  // `music` is a const from further down, which is fine because hooks run after the whole module
  // has been evaluated. Tests later replace whole managers with `Object.assign`, so a replacement
  // must bring every method that its test reaches.
  setApp({
    showTip: note('tip'),
    ...music(),
    uiRoot: { general: layer(''), topUnder, top: layer('top '), HUD: layer(''), alert: note('alert') },
    objectMgr: { mainPlayerData: player },
    localStorageMgr: { getFirstDaMai: () => firstHit, setFirstDaMai: (value: number) => (firstHit = value) },
    clientDataRemoteMgr: {
      getCommonBit: (flag: number) => flags.has(flag),
      setCommonBit: (flag: number) => flags.add(flag),
    },
    sync: { serverTimeBys: 1000 },
    soundMgr: { playSound: note('sound') },
    starMgr: { onOptHandler: note('starMgr') },
    pvpMgr: { sendHandel: note('pvpMgr') },
    pveMgr: { getChangeCpType: () => undefined },
    guideMgr: { guid_id: 0, getSysopen: () => true },
    mainScene: { camera: { getScenePxByCellX: (x: number) => x, getScenePxByCellY: (y: number) => y } },
    sceneScale: 2,
    top_offsetY: 0,
  } as unknown as AppServices);
  const item = (id: number, type: number, quality = 4, pos = 0) => ({ id, type, quality, pos });
  // `tb_task` ends with id 8. The fake player is at quest 7, so there is a next quest unless a
  // test moves him past the end.
  TemplateStore.setData({
    tb_lz_config: [{ id: 1, mdjy_skip_open: 10, mdjy_open: 15 }],
    tb_changpian: [{ id: 1, quality: 5 }],
    tb_task: Array.from({ length: 9 }, (_, id) => ({ id })),
  } as any);
  // Rows lie at the index of their id, so most of the array is empty. Id 20, which stands in many
  // of the rewards, has no row.
  TemplateStore.tb_item_copy = [];
  for (const row of [item(ARTIST, 2, 5, 15), item(CHEST, 16, 3), item(HELMET, 11, 5), item(SONG, 15, 6, 1)])
    TemplateStore.tb_item_copy[row.id] = row as any;
  // Made after the services and templates are in place, and anew for each test, so offers already
  // shown in one test do not count in the next.
  results = new OperationResults();
});

// A timer that survives `dispose` fails the test that left it behind instead of disturbing the
// next one.
afterEach(() => {
  results.dispose();
  expect(timer.size).toBe(0);
});

/** An operation ends; then time passes, and chains go on. */
async function answer(name: OprateName, data: unknown = ''): Promise<unknown[][]> {
  // Drops what came before this result, but not chains that still run: their later steps land in
  // the new array.
  steps = [];
  // The type is made of the first two words of the name: OPRATE_ITEM_USE_SUCCESS is sent with type
  // OPRATE_ITEM and its own code as the reason.
  const type = OprateCode[name.split('_', 2).join('_') as OprateName];
  // A string goes out as it is, which lets a test send text that is not JSON; anything else is
  // serialized.
  const text = typeof data === 'string' ? data : JSON.stringify(data);
  results.onOptHandler(5, { type, reason: OprateCode[name], data: text });
  // Twelve rounds of 60 move the clock by 720. Each round first yields to the event loop, so that
  // settled promises can set their timers, and only then steps the clock and fires what is due.
  for (let i = 0; i < 12; i++) {
    await new Promise((resolve) => setTimeout(resolve));
    clock.step(60);
    timer.update();
  }
  // `starMgr` hears of nearly every result and would clutter the expectations. The first test
  // reads `steps` itself to see it.
  return steps.filter(([step]) => step !== 'starMgr');
}

// Text that is no JSON still ends in a reward step and reaches `starMgr`, while an empty photo
// result leaves no step at all.
test('every result reaches the artists, but for a trip that brought nothing', async () => {
  await answer('OPRATE_CHAT_SHUTUP');
  expect(steps.map(([step]) => step)).toEqual(['tip', 'starMgr']);
  await answer('OPRATE_ITEM_USE_SUCCESS', 'no JSON');
  expect(steps.map(([step]) => step)).toEqual(['reward', 'starMgr']);
  await answer('OPRATE_PVE_GONGLUE_RESULT');
  expect(steps).toEqual([]);
  expect(await answer('OPRATE_GM_HINT', 'restart soon')).toEqual([['tip', '服务端返回：restart soon']]);
});

test('a refused use of an item is told', async () => {
  const rest = [['tip', '使用失败，请确认道具数量~']];
  expect(await answer('OPRATE_ITEM_BAG_FULL')).toEqual([['tip', '背包已满，暂时无法使用~']]);
  expect(await answer('OPRATE_ITEM_COUNT_ERROR')).toEqual(rest);
  expect(await answer('OPRATE_ITEM_CANT_BATCH_USE')).toEqual(rest);
});

// `shown` has to be awaited before the guide is set, as the same result then turns from a reward
// window into flying icons.
test('a quest reward is shown, and only flies while a guide runs', async () => {
  const shown = await answer('OPRATE_ZHUXIAN_SUCCESS', [1, 20]);
  Object.assign(app, { guideMgr: { guid_id: 5, getSysopen: () => true } });
  expect([shown, await answer('OPRATE_ZHUXIAN_SUCCESS', [1, 20])]).toEqual([
    [['reward', [1, 20], true, true]],
    [['fly', [1, 20]]],
  ]);
});

// `slice(1)` takes off the reward step that the quest itself brings, so only offers are left to
// compare.
test('offers follow quests, each once, as soon as there is a page for it; one that asks for a higher VIP level is gone too', async () => {
  player.GetZhuXianBit = (quest: number) => [54, 112, 172].includes(quest);
  const offers = async () => (await answer('OPRATE_ZHUXIAN_SUCCESS', [])).slice(1);
  expect(await offers()).toEqual([['GIFTS_PRIVILEGE_PAGE']]);
  // Pretends that each page has a class. The offer that could not open before was kept, not used
  // up, so it comes now, while the one already shown does not return.
  const pages = vi.spyOn(PageClass, 'getPageClass').mockReturnValue(class {} as never);
  expect(await offers()).toEqual([['ACTIVITY_YK_PAGE']]);
  pages.mockRestore();
  player.GetVip = () => 9;
  expect(await offers()).toEqual([]);
});

test('offers wait while a guide leads the player or a page is open, and come one after the other', async () => {
  vi.spyOn(PageClass, 'getPageClass').mockReturnValue(class {} as never);
  player.GetZhuXianBit = (quest: number) => [54, 69].includes(quest);
  const { general } = app.uiRoot;
  // Sets guide and page state, then sends a result that makes just one tip. With that tip cut off,
  // what remains are offers that had been waiting.
  const seen = async (state: object, isBusy = false) => {
    Object.assign(app.guideMgr, state);
    Object.assign(general, { isHavePage: isBusy });
    return (await answer('OPRATE_CHAT_SHUTUP')).slice(1);
  };
  Object.assign(app.guideMgr, { isLeading: true });
  expect((await answer('OPRATE_ZHUXIAN_SUCCESS', [])).slice(1)).toEqual([]);
  // The two reasons to wait are tried one by one: first the guide still leads, then it has stopped
  // but a page is open.
  expect([await seen({}), await seen({ isLeading: false }, true)]).toEqual([[], []]);
  expect(await seen({})).toEqual([['ACTIVITY_YK_PAGE']]);
  // The entries are awaited from left to right: an open page holds the second offer back, the next
  // call shows it, and the last finds none left.
  expect([await seen({}, true), await seen({}), await seen({})]).toEqual([[], [['QIYEFULI_PAGE']], []]);
  vi.restoreAllMocks();
});

// The 15 given to the artist's page is the `pos` of the ARTIST row. The reward after it still
// lists the artist, but with flying switched off.
test('an artist comes before the other rewards, and what lay in a chest out of one, in the right frames', async () => {
  expect(await answer('OPRATE_ITEM_USE_SUCCESS', [1, 20, ARTIST, 1])).toEqual([
    ['topUnder SELECT_RESULT_STAR', 15, true],
    ['reward', [1, 20, ARTIST, 1], false, true],
  ]);
  // The list has become triples of id, count and frame: HELMET has quality 5 but gets frame 3,
  // SONG keeps 6. The 3 after the list is the quality in the CHEST row, and the 1 is the special
  // type that makes `CommonItemPage` read triples.
  expect(await answer('OPRATE_ITEM_USE_SUCCESS', [CHEST, 1, HELMET, 2, SONG, 1])).toEqual([
    ['COMMON_ITEM_PAGE', 0, [CHEST, 1, 3, HELMET, 2, 3, SONG, 1, 6], 3, 1],
  ]);
  Object.assign(app, { guideMgr: { guid_id: 1 } });
  expect(await answer('OPRATE_STAR_NEW_ADD_SUCCESS', [ARTIST, 0])).toEqual([
    ['SELECT_RESULT_STAR', 15, true],
  ]);
});

// `base_award` and `bx_award` are joined into a single reward, in that order.
test('what a draw has brought is shown also to whoever has left its page, and by that page alone as long as it is there', async () => {
  expect([
    await answer('OPRATE_HQXH_MINGQU_BOX_AWARD', [1, 20]),
    await answer('OPRATE_TOUR_AWARD_SUCCESS', { base_award: [1, 20], bx_award: [HELMET, 1] }),
    await answer('OPRATE_STAR_ZHAOMU_SUCCESS', { type: 0, hd_type: 1, award: [ARTIST, 1] }),
  ]).toEqual([
    [['reward', [1, 20], true, true]],
    [['reward', [1, 20, HELMET, 1], true, true]],
    [['SELECT_CARD_ONE_RESULT', 1, [ARTIST, 1], true]],
  ]);
  // Replaces the getter on the prototype, so results made inside the handler are covered too.
  vi.spyOn(OperationResult.prototype, 'isHeard', 'get').mockReturnValue(true);
  expect(await answer('OPRATE_HQXH_MINGQU_BOX_AWARD', [1, 20])).toEqual([]);
  vi.restoreAllMocks();
});

// What follows a recording.

const payload = { sale: 500, reward: [1, 20, 5, 3], fskh_old: 10, fskh_add: 5, dog_reward: [2, 100] };
/**
 * `more` is spread last and overrides the defaults. Assigning the result swaps the whole
 * `musicMgr`, so nothing from an earlier one remains.
 */
const music = (more: object = {}) => ({
  musicMgr: {
    checkSaleRank() {},
    getMusicRecordData: () => record,
    getRecordOptData: () => undefined,
    analyzeInfoArr: [],
    ...more,
  },
});

test('a recording shows its reward, the first hit and the ranking', async () => {
  Object.assign(app, music());
  const [reward, ...followed] = await answer('OPRATE_RECORD_RESULT', payload);
  // Of [1, 20, 5, 3] only [1, 20] is shown as the reward. The last three values are `dog_reward`,
  // `fskh_old` and `fskh_add` from the payload.
  expect(reward).toEqual(['reward', [1, 20], true, false, 0, 322, 640, [2, 100], 10, 5]);
  expect(followed).toEqual([['NEWS_PAGE', 2, 'Bob', '夏天的风', '3'], ['SINGER_MAIN']]);
  // The second one like it is no news.
  expect((await answer('OPRATE_RECORD_RESULT', payload)).slice(1)).toEqual([['SINGER_MAIN']]);
});

test('in the first district nobody cares for a record', async () => {
  Object.assign(app, music());
  player.GetJieQu = () => 1;
  // One step is the reward alone; in district 2 the same payload also brings news and the ranking.
  expect((await answer('OPRATE_RECORD_RESULT', payload)).length).toBe(1);
});

test('all that can follow a recording, one after the other', async () => {
  Object.assign(player, {
    GetMaxMusicSaleId: () => 1,
    checkQiYeLv: () => true,
    checkJieQu: () => true,
  });
  // The best sale at index 0 equals the 500 of the payload, which goes with the second news page.
  Object.assign(app, {
    musicRecordMgr: { GetMusicMaxSale: (index: number) => (index === 0 ? 500 : 0) },
    pveMgr: { getChangeCpType: () => 2 },
    ...music({
      // With state 5 both runs below expect the first news page, whereas with state 3 above the
      // second recording brought none.
      getMusicRecordData: () => ({ ...record, state: 5 }),
      myRankInfo: { rank: 3 },
      otherRankInfo: { rank: 4 },
      analyzeInfoArr: [{}],
      getRecordOptData: () => ({ name: '夏天的风', state: 5 }),
    }),
  });
  const all = [
    ['NEWS_PAGE', 2, 'Bob', '夏天的风', '5'],
    ['NEWS_PAGE', 1, 'Bob', '500'],
    ['MUSIC_RANK', { rank: 3 }, { rank: 4 }],
    ['SINGER_MAIN'],
    ['QIYE_LEVEL_UP', true],
    ['NEWS_NOTICE_PAGE', 2, 2],
    ['MUSIC_FENXI'],
    ['closeAll'],
    ['MUSIC_SELECT_MODE', '夏天的风', 5],
    ['closeAll'],
    ['MUSIC_MD', 2],
  ];
  expect((await answer('OPRATE_RECORD_RESULT', payload)).slice(1)).toEqual(all);
  // Whoever has chosen a market goes there.
  onPage.MUSIC_SELECT_MODE = { is_click: true };
  // The last two steps, `closeAll` and MUSIC_MD, are missing: the layer hands `is_click` to the
  // page through `onPage`, and the chain ends there.
  expect((await answer('OPRATE_RECORD_RESULT', payload)).slice(1)).toEqual(all.slice(0, -2));
});

test('a new level of the district is celebrated once, and nothing else follows', async () => {
  // `pop` gives true once and then undefined, read as false, so the level is reported a single
  // time.
  const news = [true];
  player.checkQiYeLv = () => news.pop() ?? false;
  // The entry in `analyzeInfoArr` could bring MUSIC_FENXI after a recording; here it must not.
  Object.assign(app, music({ analyzeInfoArr: [{}] }));
  expect(await answer('OPRATE_PLAYER_JIEQU_LEVEL')).toEqual([['QIYE_LEVEL_UP', false]]);
  // Pages that bring points ask as well, also when they have not brought a level.
  steps = [];
  results.checkJieQu(false);
  expect(steps).toEqual([]);
});

test('what follows a recording or an award neither covers nor closes the level that it has brought', async () => {
  // The real resolver is put in by the promise executor, which runs at once, so `read` is ready
  // before it is called.
  let read = () => {};
  const levels = [true];
  player.checkQiYeLv = () => levels.pop() ?? false;
  Object.assign(app, music(), { singerMgr: { myRound: 7 } });
  const untilRead = new Promise<void>((resolve) => {
    read = resolve;
  });
  // Only the first `openAndWait`, that of the level page, gets the pending promise, and it leaves
  // no step. Later calls go to the fake layer again.
  const pages = vi.spyOn(app.uiRoot.general, 'openAndWait').mockReturnValueOnce(untilRead);
  await answer('OPRATE_PLAYER_JIEQU_LEVEL');
  expect(await answer('OPRATE_RECORD_RESULT', payload)).toHaveLength(1);
  expect(await answer('OPRATE_PJ_AWARD', { reward: [1, 20] })).toHaveLength(1);
  read();
  // The tip comes from this result; the ranking is what the recording had held back until the
  // level page was read.
  expect((await answer('OPRATE_CHAT_SHUTUP')).at(-1)).toEqual(['SINGER_MAIN']);
  pages.mockRestore();
});

test('offers leave a new level alone, and come after the next quest', async () => {
  Object.assign(player, { GetZhuXianBit: (quest: number) => quest === 172, checkQiYeLv: () => true });
  await answer('OPRATE_PLAYER_JIEQU_LEVEL');
  const offers = async () => (await answer('OPRATE_ZHUXIAN_SUCCESS', [])).slice(1);
  expect(await offers()).toEqual([]);
  // Going from quest 7 to 8 is what releases the offers; another quest result alone was not
  // enough.
  player.GetZhuXianId = () => 8;
  expect(await offers()).toEqual([['GIFTS_PRIVILEGE_PAGE']]);
});

test('whoever has done all quests does not wait for another one with the offers', async () => {
  Object.assign(player, {
    // Quest 9 lies past the last row of `tb_task`, so there is no next quest that could release
    // the offers.
    GetZhuXianId: () => 9,
    GetZhuXianBit: (quest: number) => quest === 172,
    checkQiYeLv: () => true,
  });
  await answer('OPRATE_PLAYER_JIEQU_LEVEL');
  expect((await answer('OPRATE_ZHUXIAN_SUCCESS', [])).slice(1)).toEqual([['GIFTS_PRIVILEGE_PAGE']]);
});

test('the first place of an award is news', async () => {
  Object.assign(app, { singerMgr: { myPJRank: 3, myRound: 7 } });
  const [reward, news] = await answer('OPRATE_PJ_AWARD', { reward: [1, 20] });
  expect([reward[0], news]).toEqual(['reward', ['NEWS_PAGE', 0, 'Bob', '4', '1']]);
  // Whoever has sold most may go out early.
  Object.assign(app, { singerMgr: { myPJRank: 1, myRound: 3 } });
  expect(await answer('OPRATE_PJ_AWARD', { reward: [1, 20] })).toHaveLength(1);
});

test('whole photos come first, then pieces with the money if there are many, then the rest', async () => {
  // Twenty pairs make 40 values, more than the 36 from which `showGetPhoto` takes the larger page.
  const pieces = Array.from({ length: 20 }, (_, i) => [i + 1, 2]).flat();
  // The whole photo, marked by -1, stands between the pieces, yet it comes out first and the
  // pieces keep their order. `money_award` has three values, which would not pass as pairs.
  const result = {
    photo_award: [...pieces.slice(0, 4), 77, -1, ...pieces.slice(4)],
    money_award: [2, 50, 3],
  };
  expect(await answer('OPRATE_PVE_GONGLUE_RESULT', { ...result, award: [1, 20] })).toEqual([
    ['XIANG_CHE_GET', 77, true],
    ['GET_XC_DEBRIS_PAGE2', { photo_award: pieces, money_award: [2, 50, 3] }],
    ['GET_XC_DEBRIS_CHANGE_PAGE', [2, 50, 3]],
    ['reward', [1, 20], true, true],
  ]);
});

test('what a worker is given flies from where he stands', async () => {
  const worker = { eventID: 4, pos: { x: 100, y: 200 }, avatar: { setFlyStr: note('flyStr') } };
  Object.assign(app, { gameMgr: { getWorker: (staff: number) => (staff === 3 ? worker : undefined) } });
  // The worker stands at 100, 200 and the scene scale is 2, so the reward starts from 200, 400.
  expect(await answer('OPRATE_YG_WELFARE', { id: 3, reward: [19, 500] })).toEqual([
    ['flyStr', '+500'],
    ['reward', [19, 500], false, false, 0, 200, 400],
    ['sound', SoundMgr.SOUND_4],
  ]);
  expect(worker.eventID).toBe(0);
  // Without a worker of that id nothing happens, not even the reward.
  expect(await answer('OPRATE_YG_WELFARE', { id: 4, reward: [19, 500] })).toEqual([]);
});

test('a show without an opponent pays at once; any other one is played; the map follows what has changed', async () => {
  const left = ['SHANGYEYANCHU_ZD_PAGE', 'SHANGYEYANCHU_MY_VENUE', 'SHANGYEYANCHU_QUICK'].map((page) => [
    'close',
    page,
  ]);
  expect(await answer('OPRATE_BUSINESS_NORMAL_SUCCESS', { empty: 1, award: [2, 50] })).toEqual([
    ['reward', [2, 50], false, true],
    ['pvpMgr', 'updata_hot'],
    ...left,
  ]);
  // The battle page gets the whole payload, and `pvpMgr` is not told to refresh the map.
  expect(await answer('OPRATE_BUSINESS_NORMAL_SUCCESS', { empty: 0, win: 1 })).toEqual([
    ['SHANGYEYANCHU_BATTLE_PAGE', { empty: 0, win: 1 }, 0, false],
    ...left,
  ]);
  expect(await answer('OPRATE_BUSINESS_NORMAL_ERROR_OWNGUID')).toEqual([
    ['tip', '场馆信息发生改变，请确认后重试！'],
    ['pvpMgr', 'updata_hot'],
    ...left,
  ]);
});

test('records that wait to be published are warned of before there is no room left', async () => {
  player.GetJieQu = () => 3;
  // `Array(waiting)` has a length but no entries, so only the number of records counts. With room
  // for 5, three waiting bring nothing and four bring the alert.
  const faxing = (waiting: number) => ({ faxingMgr: { record_kuList: Array(waiting), faXingCount: 5 } });
  Object.assign(app, faxing(3));
  // `checkFX` is called directly here, without `answer` to empty `steps`.
  steps = [];
  results.checkFX();
  expect(steps).toEqual([]);
  Object.assign(app, faxing(4));
  results.checkFX();
  expect(steps.map(([step]) => step)).toEqual(['closeAll', 'alert']);
});
