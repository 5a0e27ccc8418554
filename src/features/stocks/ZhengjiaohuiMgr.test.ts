/*
 * Checks the manager of the stock exchange from field to answer: a test writes fields of the
 * player or the global object, then reads what the manager makes of them. enter() builds a fresh
 * game and manager for each test, with small tables and simple objects in place of the network,
 * the guide and the remembered client data. Writes that the field watchers must hear go through
 * tell(), and time moves by setting serverTimeBys. The stage is fixed when enter() is called, so a
 * test stays either in the listing or in the market value.
 */
import { expect, test } from 'vitest';
import { ClientData } from '../../core/platform/ClientData';
import { DAY, HOUR } from '../../core/time';
import { Protocol } from '../../net/protocol/Protocol';
import { GlobalObj } from '../../objects/global/GlobalObj';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { Rank } from '../competitions/award/contest';
import { ZhengjiaohuiMgr } from './ZhengjiaohuiMgr';

/**
 * These numbers are written out instead of being taken from Stage and Gain, so a changed value
 * there makes the tests fail.
 */
const [LISTING, VALUE] = [0, 1];
const [AWARD_SHOW, SCALE] = [1, 2];
const [BUY, SELL] = [0, 1];
/** A Thursday at noon, on the clock of this place. */
const NOON = new Date(2026, 11, 31, 12).getTime() / 1000;

/**
 * Steps count from 1 while phases count from 0, so a task of step 3 belongs to phase 2. The target
 * ends up in extra[0], where the progress is compared with it.
 */
const task = (id: number, step: number, type: number, target: number) => ({
  id,
  step,
  type,
  extra: [target],
});
/**
 * The upper limit of the market value grows with the level, 6000 for level 1 and 12000 for level
 * 2, while limit_once stays at 1000. An effect is a pair of its type and its percentage.
 */
const level = (id: number, effect: number[]) => ({
  id,
  effect,
  condition: 5000 * id,
  limit: [0, 6000 * id],
  limit_once: [1000],
  basis_gelaimei: 400,
  personnel_add: [1, 50, 10, 20],
});

/**
 * The order of the tasks matters, as the phase is that of the first one not yet done. Effects 6
 * and 1 each stand in two levels to show which one counts, and guban changes between rewards 2 and
 * 3, where the company can rise.
 */
const tables = {
  tb_shangshi_open: [
    task(1, 1, 4, 10),
    task(2, 1, 1, 2),
    task(3, 2, 1, 3),
    task(4, 3, 4, 20),
    task(5, 3, 5, 60),
  ],
  tb_shangshi_run: [level(1, [6, 5]), level(2, [1, 9]), level(3, [6, 8]), level(4, [1, 9])],
  tb_shangshi_reward: [
    { id: 1, guban: 1, target: 1000 },
    { id: 2, guban: 1, target: 2000 },
    { id: 3, guban: 2, target: 3000 },
  ],
  tb_shangshi_config: [{ id: 1, coefficient: [1, 300, 8, 100], time_open: [9, 21] }],
  tb_shangshi_gupiao: [1, 2, 3].map((id) => ({ id, buy_limit: 1000 })),
  tb_qiye: [{ id: 1, shangshi_add: 500 }],
  tb_artist: [],
};

/** The exchange as it is with this player, whose client remembers a stage. */
function enter(stage = LISTING) {
  const marks = new Set<number>();
  const tips: string[] = [];
  const handlers = new Map<number, (opcode: number, answer: object) => void>();
  const globalObj = new GlobalObj();
  const led: number[] = [];
  const game = enterGame(tables, {
    globalMgr: { globalObj },
    clientDataRemoteMgr: { getIntFieldData: () => stage, getCommonBit: (mark: number) => marks.has(mark) },
    musicRecordMgr: { GetMusicMaxSale: () => 0 },
    showTip: (text: string) => tips.push(text),
  });
  // This must come before init(), which takes the network from the app and registers its handler
  // there at once. The handler is bound to its caller because the tests call it as a bare
  // function.
  Object.assign(game.game, {
    network: {
      addHanlder: (opcode: number, caller: object, method: (opcode: number, answer: object) => void) =>
        handlers.set(opcode, method.bind(caller)),
      removeHanlder: (opcode: number) => handlers.delete(opcode),
    },
    guideMgr: { ...game.game.guideMgr, gotoPage: (place: number) => led.push(place) },
  });
  const exchange = new ZhengjiaohuiMgr();
  exchange.init();
  return { ...game, exchange, marks, tips, handlers, globalObj, led, end: () => exchange.dispose() };
}

test('the listing goes through its phases to the ceremony, and the building tells when something can be claimed', () => {
  const { player, exchange, closed } = enter();
  const state = () => [exchange.getPhase(), exchange.showEmpower(), exchange.isPlot(), exchange.showOpen()];
  player.SetForce(15);
  player.SetListedRankCount(1);
  // The force of 15 is enough for task 1, but task 2 wants two ranked artists. A phase before the
  // last is claimed as a whole, so one open task holds it back.
  expect([state(), exchange.isPerformableByPhase(0)]).toEqual([[0, false, false, false], false]);
  player.SetListedRankCount(2);
  expect([state(), exchange.isPerformableByPhase(0)]).toEqual([[0, true, false, false], true]);
  closed.add(SystemId.SYS_ZJH);
  expect(exchange.showEmpower()).toBe(false);
  closed.clear();
  for (const id of [1, 2]) player.SetListedTaskFlag(id, true);
  expect([state(), exchange.isAccomplishByPhase(0)]).toEqual([[1, false, false, false], true]);
  player.SetListedTaskFlag(3, true);
  player.SetForce(20);
  // The last ones are claimed one by one.
  expect([state(), exchange.isPerformableByPhase(2)]).toEqual([[2, true, false, false], false]);
  // With every task done the phase falls back to 0 and no task is left open there. The ceremony
  // still counts as a claim, because a check of every task in an empty list is true.
  for (const id of [4, 5]) player.SetListedTaskFlag(id, true);
  expect(state()).toEqual([0, true, true, false]);
  player.SetListedTaskFlag(0, true);
  expect(state()).toEqual([0, false, false, true]);
});

test('the progress of a task is green once it is reached', () => {
  const { player, exchange } = enter();
  player.SetListedRankCount(1);
  expect(exchange.getTaskStrByType(1)).toBe("有<span style='color:#ff6866'>1/2</span>个艺人进入排行榜前10位");
  player.SetForce(99);
  // No task is of type 9, which gives an empty text and not an error.
  expect([exchange.getTaskStrByType(4), exchange.getTaskStrByType(9)]).toEqual([
    "<span style='color:#98ff6f'>99/10</span>",
    '',
  ]);
});

test('a gain of the market value is raised by the ranking and held by the limits of the level', () => {
  const { player, exchange } = enter(VALUE);
  const gains = () => [
    exchange.getValChangeByType(AWARD_SHOW, Rank.RANK_1),
    exchange.getValChangeByType(AWARD_SHOW, Rank.RANK_4),
    exchange.getValChangeByType(AWARD_SHOW, Rank.RANK_32),
    exchange.getValChangeByType(SCALE),
  ];
  player.SetCompanyScale(1);
  player.SetListedRandom(1, 50);
  // Being in the stage of the market value is not enough: without a level nothing is gained.
  expect(gains()).toEqual([0, 0, 0, 0]);
  player.SetListedId(1);
  expect(gains()).toEqual([600, 200, 0, 500]);
  // Rank 3 adds a fifth: 600 becomes 720, 200 becomes 240 and 500 becomes 600.
  player.SetListedRank(3);
  expect(gains()).toEqual([720, 240, 0, 600]);
  player.SetListedRandom(1, 100);
  expect(gains()[0]).toBe(1000);
  // Only 300 are left below the level's 6000, so larger gains are cut to that, and at 6000 itself
  // nothing more can be gained.
  player.SetListedValue(5700);
  expect(gains()).toEqual([300, 300, 0, 300]);
  player.SetListedValue(6000);
  expect(gains()).toEqual([0, 0, 0, 0]);
});

test('of a bonus counts what the highest level says', () => {
  const { player, exchange } = enter(VALUE);
  player.SetListedId(2);
  expect(exchange.getEffadd(6)).toBe(0.05);
  // Levels 1 and 3 both carry effect 6, with 5 and 8. At level 4 the answer is 8 percent and not
  // the sum of 13; as a factor it is 1.08.
  player.SetListedId(4);
  expect([exchange.getEffadd(6), exchange.getEffadd(6, true), exchange.getEffadd(2)]).toEqual([
    0.08, 1.08, 0,
  ]);
});

test('rewards are taken in their order, then the company can rise', () => {
  const { player, exchange } = enter(VALUE);
  const state = () => [exchange.rewardTemp?.id, exchange.checkSHRewardRed(), exchange.checkSHUpRed()];
  player.SetListedId(1);
  player.SetListedValue(2500);
  expect(state()).toEqual([1, true, false]);
  player.SetListedRewardFlag(1, true);
  expect(state()).toEqual([2, true, false]);
  // Reward 2 remains the current one after it is taken, since reward 3 has another guban. This
  // change is what lets the company rise.
  player.SetListedRewardFlag(2, true);
  expect(state()).toEqual([2, false, true]);
  // A taken reward is not enough for rising: the value must still reach its target of 2000.
  player.SetListedValue(1500);
  expect(state()).toEqual([2, false, false]);
  player.SetListedId(2);
  player.SetListedValue(9000);
  // After the last reward there is no next one to compare with, so there is nothing to rise to.
  player.SetListedRewardFlag(3, true);
  expect(state()).toEqual([3, false, false]);
});

test('stocks follow the market and what the player has of them', () => {
  const { tell, exchange } = enter();
  const heard: string[] = [];
  exchange.on(ZhengjiaohuiMgr.EVENT_STOCK_CHANGE, null, () => heard.push('stocks'));
  tell(({ global }) => {
    global.SetStockPrice(0, 12.34);
    global.SetStockPrice(2, 5);
  });
  // Forgets the events of the price changes, so that the one left below belongs to the four player
  // fields, which together raise a single event.
  heard.length = 0;
  tell(({ player }) => {
    player.SetStockCurCount(0, 250);
    player.SetStockBuyMoney(0, 3085);
    player.SetStockDailyCount(0, 950);
    player.SetStockDailyCount(2, 1100);
  });
  const [first, third] = exchange.allHallStock;
  expect([heard, first.price, third.id, exchange.allMyStock]).toEqual([['stocks'], 12.34, 3, [first]]);
  // Bought at this price: nothing is won or lost by the rounding of the price.
  expect([exchange.getStockProfitById(1), exchange.getStockProfitById(2)]).toEqual([0, 0]);
  // Stock 3 is already past its buy_limit, 1100 against 1000, and must give 0 and not a negative
  // number. Stock 9 does not exist.
  expect([1, 3, 9].map((id) => exchange.getTradeMaxNum(id, BUY))).toEqual([0, 0, 0]);
  // Of the 250 shares held 200 can be sold, and an unknown kind of trade gives 0.
  expect([exchange.getTradeMaxNum(1, SELL), exchange.getTradeMaxNum(1, 7)]).toEqual([200, 0]);
  // A price of 0 takes the stock off the market. The manager then leaves its other numbers unread,
  // so the shares held vanish from the list by way of the price.
  tell(({ global }) => global.SetStockPrice(0, 0));
  expect([exchange.getStockById(1), exchange.allMyStock]).toEqual([undefined, []]);
});

test('shares are traded between the opening and the closing hour, and never on a Monday', () => {
  const { exchange, now, tips } = enter();
  const at = (seconds: number) => {
    now.serverTimeBys = seconds;
    return exchange.isTrade();
  };
  const midnight = NOON - 12 * HOUR;
  // Both hours are themselves outside: at 9:00:00 it is still closed, one second later open, and
  // at 21:00:00 closed again.
  expect([at(NOON), at(midnight + 9 * HOUR), at(midnight + 9 * HOUR + 1), at(midnight + 21 * HOUR)]).toEqual([
    true,
    false,
    true,
    false,
  ]);
  // Four days after the Thursday is a Monday. The order in the array counts, as isMonday() reads
  // the time that the call before it has set.
  expect([at(NOON + 4 * DAY), exchange.isMonday(), at(NOON + 5 * DAY)]).toEqual([false, true, true]);
  expect(tips).toEqual([
    '证交会的工作人员还没上班，一会再来吧~',
    '证交会的工作人员已经下班了，明天再来吧~',
    '证交会的工作人员需要休息一天，明天再来吧~',
  ]);
  now.serverTimeBys = midnight;
  expect([exchange.isTrade(false), tips.length]).toEqual([false, 3]);
});

test('news come when they are published, and half an hour after the last one the next', () => {
  const { exchange, now, globalObj } = enter();
  const publish = (place: number, id: number, time: number) =>
    globalObj.SetStockEvent(place, JSON.stringify({ id, desc_id: 1, hour: 9, time, rate: 3 }));
  publish(0, 12, 5000);
  publish(1, 11, 1000);
  publish(3, 13, 9000);
  // Text that cannot be read must neither throw nor appear among the news.
  globalObj.SetStockEvent(4, '{broken');
  exchange.updateStockNews();
  const seen = (time: number) => {
    now.serverTimeBys = time;
    return exchange.allStockNews.map(({ id }) => id);
  };
  // News 11 is there even before its time of 1000. News 12, due at 5000, comes early once more
  // than 1800 seconds have passed since 1000: not at 2800, but at 2801.
  expect([seen(500), seen(2800), seen(2801), seen(5000)]).toEqual([[11], [11], [11, 12], [11, 12]]);
});

test('a ranking is kept until the next one comes', () => {
  const { exchange, handlers, end } = enter();
  const heard: unknown[] = [];
  exchange.on(ZhengjiaohuiMgr.EVENT_UPDATE_RANK3, null, () => heard.push(exchange.stock_ranks));
  const answer = (data: string) => handlers.get(Protocol.CMSG_STOCK_RANKS)!(0, { data });
  // An empty answer raises no event and leaves the last ranking in place, so only the middle one
  // of the three is heard.
  answer('');
  answer('[{"guid":"7"}]');
  answer('');
  expect(heard).toEqual([[{ guid: '7' }]]);
  end();
  expect([handlers.size, exchange.stock_ranks, exchange.allHallStock]).toEqual([0, null, []]);
});

test('the stock market introduces itself after each new system, until the player has been there', async () => {
  const { uiRoot, marks, led } = enter();
  const { general } = uiRoot;
  const announce = () => general.open(PageId.SYSTEM_OPEN_PAGE).close();
  announce();
  expect(general.getPage(PageId.NPC_TALK_PAGE)?.data[0]).toHaveLength(8);
  general.close(PageId.NPC_TALK_PAGE);
  // The guide is called after an await in the manager, so the test must let that continuation run
  // first.
  await Promise.resolve();
  expect(led).toEqual([47]);
  marks.add(ClientData.GUID_ZJH3);
  announce();
  expect(general.getPage(PageId.NPC_TALK_PAGE)).toBeUndefined();
});
