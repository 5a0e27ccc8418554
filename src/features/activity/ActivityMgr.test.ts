/*
 * Plays the server, the clock and the player around a real ActivityMgr and reads what it lists and
 * which checks call the player. Each test calls begin for a fresh manager on small tables, with
 * the clock and the opening day set before init. It then moves the clock, changes the player
 * through tell, or feeds answers to the handlers that the manager registered with the fake
 * network. The expected values follow from the rows in tables, so a changed row can break several
 * tests.
 */
import { expect, test, vi } from 'vitest';
import { DAY } from '../../core/time';
import { Protocol } from '../../net/protocol/Protocol';
import { GlobalMgr } from '../../objects/global/GlobalMgr';
import { GlobalObj } from '../../objects/global/GlobalObj';
import { EventType } from '../../objects/global/timedEvents';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { TestBlock } from '../../objects/sync/testBlock';
import { enterGame } from '../../testing/enterGame';
import { ActivityMgr } from './ActivityMgr';

/**
 * Seconds since 1970 of a moment in May 2030, as month 4 counts from 0. The time is local, so days
 * change at local midnight: at(3, 0, 1) is one second into the third.
 */
const at = (day: number, hour = 12, second = 0) => new Date(2030, 4, day, hour, 0, second).getTime() / 1000;
const [DIAMOND, NOTE] = [1, 100];

/**
 * Rows are picked to collide or to fall just short: two DJZY events overlap, and only the gift of
 * VIP level 2 costs notes.
 */
const tables = {
  tb_zslb: [
    { id: 1, typeid: 0 },
    { id: 2, typeid: 1 },
    { id: 3, typeid: 2 },
  ],
  tb_lb_mrlb: [
    { id: 1, goal: 0 },
    { id: 2, goal: 6 },
  ],
  tb_lb_tqlb: [{ id: 1, cost: [DIAMOND, 100] }],
  tb_lb_mrcz: [{ id: 1, cost: 30 }],
  tb_hy_open: [
    { id: 1, type: EventType.DJZY, parameter: 7, khd_opentime: 2, fwq_oepntime: 4, fwq_endtime: 6 },
    { id: 2, type: EventType.DJZY, parameter: 8, khd_opentime: 0, fwq_oepntime: 1, fwq_endtime: 9 },
    { id: 3, type: EventType.KSZD, parameter: 0, khd_opentime: 0, fwq_oepntime: 1, fwq_endtime: 1 },
  ],
  tb_kf_wujia: [
    { id: 1, open_time: 1, stop_time: 2 },
    { id: 2, open_time: 3, stop_time: 4 },
  ],
  tb_wholenation: [{ id: 1, type: [10001, 10006] }],
  tb_vip: [1, 2, 3].map((id) => ({ id, vip_level: id, buy_vip_gift: [NOTE, id === 2 ? 5 : 0] })),
  tb_kf_xslb: [
    { id: 1, type: 1, target: 18 },
    { id: 2, type: 2, target: 3 },
  ],
  tb_jijin: [{ id: 1, level: 3 }],
  tb_jijin_fl: [{ id: 1, num: 50 }],
  tb_jj_qypp_reward: [{ id: 1, fraction: 100 }],
  tb_star_jijin: [{ id: 1, time: 4, type: 1, star_type: 2, order: 1 }],
  tb_item: [{ id: NOTE, type: 1 }],
};

/** The server opened, and the company was founded, on the first of May. */
function begin(day = 1, hour = 12) {
  // Methods by opcode, so that a test can answer as the server would. Dispose has to empty this
  // map again.
  const handlers = new Map<number, (opcode: number, message: object) => void>();
  const asked: string[] = [];
  const globalMgr = new GlobalMgr();
  const game = enterGame(tables, {
    globalMgr,
    localStorageMgr: { getItem: () => '2030-05-01' },
    clientDataRemoteMgr: { getIntFieldData: () => at(1) },
    network: {
      // The method is bound to its caller here, because the tests later call it without one.
      addHanlder: (opcode: number, caller: object, method: () => void) =>
        handlers.set(opcode, method.bind(caller)),
      removeHanlder: (opcode: number) => handlers.delete(opcode),
      call_chief_list: () => asked.push('chief_list'),
    },
  });
  const manager = new ActivityMgr();
  Object.assign(game.game, { activityMgr: manager });
  game.now.serverTimeBys = at(day, hour);
  // Opened at nine, not at midnight: event days must still count from the midnight before.
  globalMgr.globalConfigObj.SetOpenTime(at(1, 9));
  game.tell(({ player }) => player.SetRegTime(at(1, 9)));
  manager.init();
  const told = vi.fn();
  // Listens only after init, so what is told during init is not counted.
  manager.on(ActivityMgr.ACTIVITY_INFO_CHANGED, null, told);
  return {
    ...game,
    manager,
    globalMgr,
    handlers,
    asked,
    told,
    // A string goes through unchanged, which lets a test send broken JSON. The handler exists only
    // after init.
    activities: (data: unknown) =>
      handlers.get(Protocol.MSG_YUNYING_HUODONG_QUERY)!(0, {
        data: typeof data === 'string' ? data : JSON.stringify(data),
      }),
  };
}

test('activities come from the server and from the tables, whose rows count', () => {
  const { manager, activities, told, tell } = begin();
  const [now, rows] = [at(1), [{ id: 5 }]];
  activities([
    { type: 17, start_time: now - 1, end_time: now + 1, info: rows },
    { type: 18, start_time: now + 1, end_time: now + 9, info: rows },
    { type: ActivityMgr.ACT_TYPE_MRLB, start_time: 1, end_time: 2, info: [] },
    { type: ActivityMgr.ACT_TYPE_STAR_LIMIT_GIFT, start_time: 1, end_time: 2 },
  ]);
  // At noon exactly, type 17 began a second ago, type 18 begins in a second, and 10001 ended long
  // ago.
  expect([17, 18, 10001].map((type) => manager.getActivityInfoByType(type)?.isOpen)).toEqual([
    true,
    false,
    false,
  ]);
  // The times are the server's, but the rows are those of the table, although the server sent an
  // empty list.
  expect(manager.getActivityInfoByType(10001)).toMatchObject({ endTime: 2, temp: tables.tb_lb_mrlb });
  expect(manager.getGiftActivityData().map(({ type }) => type)).toEqual([10001, 10002, 10003, 23]);

  const lifetime = () => manager.getActivityInfoByType(10000)!.temp.map(({ id }) => id);
  expect(lifetime()).toEqual([1]);
  tell(({ player }) => player.SetFirstRechargeAwardId(2));
  // The award id 2 lets row 3, of typeid 2, join row 1. The two calls are one for the server's
  // answer and one for the player's change.
  expect([lifetime(), told.mock.calls.length]).toEqual([[1, 3], 2]);
  vi.spyOn(console, 'error').mockReturnValue();
  activities('{');
  // An unreadable answer drops what the server had sent before, while the activities made from
  // tables stay.
  expect([manager.getActivityInfoByType(17), lifetime()]).toEqual([undefined, [1, 3]]);
});

test('events follow the days of the server, from their preview on, and the first of a type counts', () => {
  const { manager, now } = begin();
  const typesOn = (day: number, hour?: number) => {
    now.serverTimeBys = at(day, hour);
    manager.updateYYSDData();
    return manager.yysdList.map(({ type, parameter }) => [type, parameter]);
  };
  // Row 1 has its preview only from day 2 on, so row 2 with parameter 8 stands for DJZY.
  expect(typesOn(1)).toEqual([
    [EventType.DJZY, 8],
    [EventType.KSZD, 0],
  ]);
  // At the first moment of day 2 the preview of row 1 begins, and it hides row 2, which would run
  // until day 9.
  expect(typesOn(2, 0)).toEqual([
    [EventType.DJZY, 7],
    [EventType.KSZD, 0],
  ]);
  const midnight = at(1, 0);
  // Day n begins at midnight + (n − 1) days, and the last day counts in full: opening day 4 gives
  // 3 days, closing day 6 gives 6.
  expect(manager.getYysdDataByType(EventType.DJZY)).toMatchObject({
    khd_opentime: midnight + DAY,
    start_time: midnight + 3 * DAY,
    end_time: midnight + 6 * DAY,
  });
  // Its own row says day 1, yet it ends with day 4, as the last stop_time in tb_kf_wujia does.
  expect(manager.getYysdDataByType(EventType.KSZD)?.end_time).toBe(midnight + 4 * DAY);
  expect(typesOn(5)).toEqual([[EventType.DJZY, 7]]);
});

test('an event that the server holds by itself is listed when it begins, and ends', () => {
  // On day 12 the events of the tables are over, so the list starts empty.
  const { manager, now, tell } = begin(12);
  const start = now.serverTimeBys + 60;
  tell(({ player }) => {
    player.SetBackStageStartTime(9, start);
    player.SetBackStageEndTime(9, start + 60);
    player.SetBackStageByte(9, 3);
  });
  // Goes through update instead of updateYYSDData: passing time alone has to refresh the list.
  const listed = (time: number) => {
    now.serverTimeBys = time;
    manager.update(2000);
    return manager.yysdList.map(({ type, parameter }) => [type, parameter]);
  };
  expect([start - 1, start + 1, start + 61].map(listed)).toEqual([[], [[EventType.PFLB, 3]], []]);
  // No update follows, so the player's change itself must refresh the list. The pairs are days 2
  // and 3, 4 and 5, up to 12 and 13, hence the start on day 12.
  tell(({ player }) => player.SetCurGameType(2));
  // The days of the games go two by two from the second day on.
  expect(manager.yysdList).toMatchObject([{ type: EventType.YXZX_BY, start_time: at(12, 0) }]);
});

test('contests are asked for again when the server says so, and the market waits for a week', () => {
  const { manager, handlers, asked, now } = begin();
  const answer = (id: number, ranks: string) => handlers.get(Protocol.MSG_CHIEF_LIST)!(0, { id, ranks });
  answer(0, '[[{"guid":"a"}]]');
  answer(1, '[]');
  // An empty answer must not wipe the ranks that came first.
  answer(0, '');
  const [guid, counter] = ['globalobject.global', GlobalObj.GLOBALOBJECT_INT_GLOBAL_OBJ_BYTE6];
  new TestBlock()
    .create(guid)
    .update(guid, { [counter]: 1 })
    .applyTo(new ObjectManager());
  expect([manager.contestRanks, asked.length]).toEqual([[[{ guid: 'a' }]], 2]);

  // Half of day 1 is gone: 7.5 days remain until day 8 is over, and 6.5 until it begins.
  expect([manager.getMassesRankType(), manager.getMassesRankTime()]).toEqual([[10001, 10006], 7.5 * DAY]);
  expect([manager.getSczlOpen(), manager.curWeek]).toEqual([6.5 * DAY, 1]);
  now.serverTimeBys = at(9, 0);
  expect([manager.getMassesRankType(), manager.getMassesRankTime()]).toEqual([0, -1]);
  expect([manager.getSczlOpen(), manager.curWeek]).toEqual([0, 2]);
  manager.dispose();
  expect(handlers.size).toBe(0);
});

test('gifts call the player when one is free or has been earned', () => {
  const { manager, activities, tell, now } = begin();
  activities([
    { type: ActivityMgr.ACT_TYPE_LEI_JI, start_time: 1, end_time: 2, info: [{ id: 1, bit: 2, goal: 60 }] },
    { type: ActivityMgr.ACT_TYPE_TIAN_TIAN, start_time: 1, end_time: 2, info: [{ id: 1, bit: 1, goal: 3 }] },
  ]);
  const checks = () => [
    manager.checkDailyGiftRed(),
    manager.checkTQLBDiamondRed(),
    manager.checkDailyRechargeRed(),
    manager.checkLXRechargeRed(),
    manager.checkLJRechargeRed(),
  ];
  // In the order of checks. The last two belong to the server's activities, the others to the
  // player and the tables.
  expect(checks()).toEqual([true, true, false, true, false]);
  tell(({ player }) => {
    player.SetLocalDailyGiftVal(1, 1);
    player.SetPrivilegeGiftTime(1, 1);
    player.SetDailyRechargeGift(1, 1);
    player.SetTodayRecharge(30);
    player.SetHdSimpleGiftBase(1, true);
  });
  // Reaches the goal of 60 exactly, which is enough.
  manager.SetActLeiJi(60);
  expect(checks()).toEqual([false, false, true, false, true]);
  manager.SetActLeiJiFlag(2, true);
  // One short of the cost of 30, so the daily recharge calls no more.
  tell(({ player }) => player.SetTodayRecharge(29));
  expect([checks(), manager.checkAllGiftRed()]).toEqual([Array(5).fill(false), false]);
  // The window has not been looked at on the next day.
  now.serverTimeBys += DAY;
  expect(manager.checkAllGiftRed()).toBe(true);
});

test('packs of the operators count while they run: free ones, and those that are paid', () => {
  const { manager, activities, now } = begin();
  // The default end is worked out at each call, nine seconds after the current clock. Fields in
  // row replace the default bit.
  const run = (type: number, row: object, end_time = now.serverTimeBys + 9) => {
    activities([{ type, start_time: 1, end_time, info: [{ id: 1, bit: 0, ...row }] }]);
    return manager.canDaiYan();
  };
  expect([run(5, { goal: 6 }), run(6, { goal: 0 }), run(6, { goal: 0 }, 2)]).toEqual([false, true, false]);
  manager.SetActRiLiBaoPayTime(now.serverTimeBys + 9);
  manager.SetActZhouLiBao(0, 1);
  // One pack has been taken: that uses up the free one without a count, but leaves one where count
  // is 2.
  expect([run(5, { goal: 6 }), run(6, { goal: 0 }), run(6, { goal: 0, count: 2 })]).toEqual([
    true,
    false,
    true,
  ]);
});

test('pushed gifts stand in the order in which they end', () => {
  const { manager, now, tell } = begin();
  tell(({ player }) => {
    // Slot 2 has ended already, and slots 0 and 3 end together, so they keep the order of their
    // slots.
    [50, 20, -1, 50].forEach((rest, i) => {
      player.SetPushGiftTime(i, now.serverTimeBys + rest);
    });
    // Ends before all the others, yet must not be listed: slot 10 is no pushed gift here.
    player.SetPushGiftTime(10, now.serverTimeBys + 9);
    // A gift that was read stays in xianshiGiftList and leaves only xianshiPush.
    player.SetReadPushGiftBit(1, true);
  });
  const slots = (list: readonly { index: number }[]) => list.map(({ index }) => index);
  expect([slots(manager.xianshiGiftList), slots(manager.xianshiPush)]).toEqual([
    [1, 0, 3],
    [0, 3],
  ]);
});

test('the first recharge brings something on three days', () => {
  const { manager, now, tell } = begin(2, 23);
  expect(manager.checkFirstRecharge()).toBe(false);
  tell(({ player }) => player.SetZhuXianId(6));
  expect(manager.checkFirstRecharge()).toBe(true);
  manager.SetActShouChongTime(now.serverTimeBys);
  manager.SetActShouChongFlag(0, true);
  expect([manager.checkFirstRecharge(), manager.haveGetFirst]).toEqual([false, true]);
  // Little more than an hour after the payment, but another calendar day, so the second part is
  // due.
  now.serverTimeBys = at(3, 0, 1);
  expect(manager.checkFirstRecharge()).toBe(true);
});

test('only the gift of the lowest VIP level that is left can call the player', () => {
  const { manager, tell } = begin();
  tell(({ player }) => player.SetVip(3));
  expect(manager.checkVipReward()).toBe(true);
  tell(({ player }) => player.SetVipAwardBit(0, true));
  // Bit 0 stands for level 1. Level 2 is now the lowest left and costs 5 notes, so the free gift
  // of level 3 has to wait behind it.
  expect(manager.checkVipReward()).toBe(false);
  tell(({ player }) => player.SetVipAwardBit(1, true));
  expect(manager.checkVipReward()).toBe(true);
});

test('gifts of the first days wait for an hour or for records', () => {
  const { manager, now } = begin(1, 17);
  expect(manager.checkNewPlayerState()).toBe(false);
  now.serverTimeBys = at(1, 18);
  expect(manager.checkNewPlayerState()).toBe(true);
  // The hour of 18 counts for the first day's gift only; the second one wants 3 records.
  now.serverTimeBys = at(2, 18);
  expect(manager.checkNewPlayerState()).toBe(false);
  manager.SetActNewPlayer(1, 3);
  expect(manager.checkNewPlayerState()).toBe(true);
  manager.SetActNewPlayerBit(1, true);
  expect(manager.checkNewPlayerState()).toBe(false);
});

test('funds are news until the player has looked, and then call for what they pay', () => {
  const { manager, now, tell, globalMgr } = begin();
  expect(manager.checkAllJiJinRed()).toBe(true);
  manager.isLookStock();
  expect(manager.checkAllJiJinRed()).toBe(false);

  globalMgr.globalObj.SetJiJinBuyTatalCount(50);
  expect([manager.QMFLRed(), manager.checkStockRed()]).toEqual([true, true]);
  manager.SetActJiJinCountFlag(0, true);
  tell(({ player }) => player.SetCompanyLv(3));
  manager.SetActJiJinBaseFlag(1, true);
  // The level that the fund asks for is reached, but without flag 0 it still pays nothing.
  expect(manager.checkStockRed()).toBe(false);
  manager.SetActJiJinFlag(0, true);
  expect(manager.checkStockRed()).toBe(true);

  // Two full days are left: the twelfth has begun.
  tell(({ player }) => {
    player.SetStaffJiJinQiShu(4);
    player.SetGjStaffJiJinOrderId(1);
    player.SetStaffJiJinEndTime(now.serverTimeBys + 2.5 * DAY);
    player.SetJiJinBuyTime(1, 1);
    // Days 1 to 11 are taken, in bits 32 to 42. Day 12 has bit 43, the only one left to call the
    // player.
    for (let day = 0; day < 11; day++) player.SetJiJinAwardBit(32 + day, true);
  });
  expect([manager.curDay(1), manager.singleCheckStar(1, 1), manager.singleCheckStar(0, 1)]).toEqual([
    12,
    true,
    false,
  ]);
  tell(({ player }) => player.SetJiJinAwardBit(32 + 11, true));
  expect(manager.checkAllStarJiJinRed()).toBe(false);
});
