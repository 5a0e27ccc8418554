/*
 * Drives SingerMgr through a whole visit: server answers, player fields and page events go in, and
 * its fields, its events and the calls it sends come out. Each manager test builds its own game
 * with open, feeds messages through Handlers.answer and moves time with pass, since the calls to
 * the player and the welcome pages hang on timers. The tests of awardState and isVisitable need no
 * game, only a time in seconds. Clock, timers, page classes and one static flag are shared by all
 * tests, so beforeEach resets them.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { DAY } from '../../../core/time';
import { clock } from '../../../engine/time/Clock';
import { timer } from '../../../engine/time/Timer';
import { PlayerData } from '../../../objects/player/PlayerData';
import { enterGame } from '../../../testing/enterGame';
import { PageClass } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';
import { UIEvent } from '../../../ui/registry/UIEvent';
import { ActivityMgr } from '../../activity/ActivityMgr';
import { awardState, isVisitable } from './awardDay';
import { SingerMgr } from './SingerMgr';

/**
 * The clock is manual, so stepping it alone fires nothing; the update is what runs the timers that
 * have come due. Callers pass a little more than the delay, such as 2100 for 2000.
 */
function pass(ms: number): void {
  clock.step(ms);
  timer.update();
}

const { BIT_PINGJIANG, BIT_BUY_YUE_KA1 } = PlayerData;
/** In the same word as that of the reward. */
const OTHER_BIT = 3;
const OPENING_QUEST = 22;

/**
 * The numbers are chosen so that a result tells where it came from: reward 205 can only be row 2,
 * place 5 (100 * 2 + 5). luzhi_amount gives four record slots, so slot 3 is the last one.
 */
const tables = {
  tb_config: [{ id: 1, luzhi_amount: [4, 3] }],
  tb_changpian: [
    { id: 1, label: [2, 5] },
    { id: 2, label: [3] },
    { id: 3, label: [7] },
  ],
  tb_record_genre: [1, 2, 3, 4, 5, 6, 7].map((id) => ({ id, genre: `G${id}` })),
  tb_gwzb_yiren: [{ id: 1, type: [2, 7], weizhi_2: [3, 4] }],
  tb_jiequ: [1, 1, 2, 2].map((paihangbang_area, i) => ({ id: i + 1, paihangbang_area })),
  tb_gwzb_reward: [1, 2, 3, 4].map((id) => ({
    id,
    ...Object.fromEntries([1, 2, 3, 4, 5, 6, 7].map((place) => [`reward_${place}`, [1, 100 * id + place]])),
    reward_public: 2000,
    reward_give: [500, 400, 300, 200, 150, 100, 50],
  })),
  tb_artist: [],
  tb_item: [],
};

/**
 * The player's fields are set before init, because init reads the reward bit at once: with isTaken
 * false it asks for the knock-out, with true it starts the welcome pages.
 */
function open({ quest = true, isTaken = false } = {}) {
  const network = Object.assign(new Handlers(), { sent: [] as unknown[][] });
  const storage = { mark: '' };
  const services = {
    network: new Proxy(network, {
      // A name that starts with call_ becomes a recorder, which keeps the rest of the name and the
      // arguments: call_pingjiang('') is stored as ['pingjiang', '']. Other names reach the
      // Handlers object itself.
      get: (target, name: string) =>
        name.startsWith('call_')
          ? (...values: unknown[]) => void target.sent.push([name.slice(5), ...values])
          : Reflect.get(target, name),
    }),
    globalMgr: { globalObj: { GetPjRecordStyle: () => 1 } },
    guideMgr: { guid_id: 0, is_open: true, is_over: true, getSysopen: () => true, delayAddShow: vi.fn() },
    activityMgr: new ActivityMgr(),
    localStorageMgr: {
      getWatchPingJiang: () => storage.mark,
      setWatchPingJiang(mark: string) {
        storage.mark = mark;
      },
    },
  };
  const game = enterGame(tables, services);
  const { general } = game.uiRoot;
  // A getter, so that the answer follows the list of open pages instead of staying as it was at
  // the start.
  Object.defineProperty(general, 'isHavePage', { get: () => general.pages.length > 0 });
  game.tell(({ player }) => {
    player.SetZhuXianBit(OPENING_QUEST, quest);
    player.SetPlayerBit(BIT_PINGJIANG, isTaken);
    player.SetJieQu(2);
    player.SetSex(2);
  });
  const singers = new SingerMgr();
  Object.assign(game.game, { singerMgr: singers });
  // The listeners are added before init, so that nothing raised during it could be missed. The
  // list holds names only, in the order of the events.
  const calls: string[] = [];
  for (const event of ['singer_event', 'get_rank_data', 'red_point_event'])
    singers.on(event, null, () => void calls.push(event));
  singers.init();
  return { ...game, singers, network, calls, general, storage, guide: services.guideMgr };
}

/** Hears what the server sends. */
class Handlers {
  private readonly handlers = new Map<number, (message: unknown) => void>();
  addHanlder(opcode: number, caller: unknown, method: (...values: unknown[]) => void): void {
    // The manager's methods expect the opcode first and the message second, and need their caller
    // as this.
    this.handlers.set(opcode, (message) => method.call(caller, opcode, message));
  }
  removeHanlder(opcode: number): void {
    this.handlers.delete(opcode);
  }
  answer(opcode: number, data: unknown): void {
    // Text goes out as it is, which lets a test send something unreadable; other values become
    // JSON. An opcode without a handler is passed over silently.
    this.handlers.get(opcode)?.({ data: typeof data === 'string' ? data : JSON.stringify(data) });
  }
}
/**
 * These have to equal the opcodes under which SingerMgr registers its handlers, or the answers
 * reach nobody.
 */
const [RANKS, BRACKET] = [64, 65];

const company = (guid: string, sale: number) => ({
  guid,
  head: guid.includes('robot') ? 'head_1' : 'ui%2Fq_head%2Fa.jpg',
  name: guid,
  total_sale: sale,
  sex: 1,
  records: [{ id: 1, name: 'a', sale }],
});
/**
 * The player is guid 7. His fight is the second of its round, he stands second in it and wins, so
 * reading it has to move the fight, swap the two companies and turn winner 2 into 3 - 2 = 1.
 */
const bracket = {
  ranks: {
    robot1: { head: 'head_2', name: 'R', round: 1, total_sale: 5 },
    7: { head: 'ui%2Fq_head%2Fa.jpg', name: 'Me', round: 3, total_sale: 9 },
  },
  round_infos: [
    {
      fights: [
        { win: 1, player1: company('robot2', 3), player2: company('robot3', 2) },
        { win: 2, player1: company('robot1', 5), player2: company('7', 9) },
      ],
    },
  ],
  jiequ: 2,
  player_ranks: { 7: 4 },
};

// The offline flag is static and would otherwise carry over from one test to the next, keeping the
// profit page shut. With no page classes registered, checkPage finds nothing to offer.
beforeEach(() => {
  clock.manual();
  timer.clearAll(undefined);
  ActivityMgr.SHOW_OFFLINE_PROFIT_STATE = false;
  PageClass.init([]);
});

test('in his own fight the player is the first of the two, and it is the first of its round', () => {
  const { singers, network } = open();
  network.answer(BRACKET, bracket);
  const [own, other] = singers.battleInfo[0];
  expect([own.player1.isMain(), own.winner, own.player1.isWinner, own.player1.sex, own.player1.head]).toEqual(
    [...[true, 1, true, 2], 'ui/q_head/a.jpg'],
  );
  // Only one record was sent, so the second slot keeps its blank id 0.
  expect([other.isMain, other.player1.head, other.player1.records[1].id]).toEqual([
    false,
    'ui/q_head/head_1.jpg',
    0,
  ]);
  // Round 3 comes from ranks and place 4 from player_ranks, two separate parts of the answer. The
  // reward follows the round and district 2, not the place.
  expect([singers.myRound, singers.myPJRank, singers.awardArr]).toEqual([3, 4, [1, 205, 2, 300]]);
  // An unreadable answer leaves onBracket before it assigns anything, so the earlier knock-out
  // stays.
  network.answer(BRACKET, 'damaged');
  expect(singers.battleInfo).toHaveLength(1);
});

test('the player is called as long as he has not taken his reward, but only while he is free', () => {
  const { singers, network, calls, general, tell, uiRoot } = open();
  const closePage = () => {
    uiRoot.fire(UIEvent.GENERAL_PAGE_OPEN_CLOSE);
    pass(1100);
  };
  general.open(PageId.VIP_PAGE);
  network.answer(BRACKET, bracket);
  // The call is due after 2000 ms but finds a page open, so the manager only sets itself another
  // look.
  pass(2100);
  expect(calls).toEqual([]);
  // What the page has brought comes first.
  general.close(PageId.VIP_PAGE);
  uiRoot.topUnder.open(PageId.COMMON_REWARD_PAGE);
  closePage();
  expect(calls).toEqual([]);
  uiRoot.topUnder.closeAll();
  closePage();
  closePage();
  // Without a claim the call is repeated at each look, hence two events for two closed pages.
  expect(calls).toEqual(['singer_event', 'singer_event']);
  // The claim may get lost: the same show does not call again in this visit, the next one does.
  singers.claimAward();
  closePage();
  expect([calls.length, network.sent.at(-1)]).toEqual([2, ['pingjiang_reward']]);
  // The reward bit shares its word with other bits, so changing a neighbour also runs
  // getBattleInfo. The reward is still not taken, and the knock-out is asked for again.
  tell(({ player }) => player.SetPlayerBit(OTHER_BIT, true));
  expect(network.sent.at(-1)).toEqual(['pingjiang', '']);
  // A claim is tied to the exact text of the answer. Another jiequ makes that text differ, so it
  // counts as a new show and the player is called again.
  network.answer(BRACKET, { ...bracket, jiequ: 3 });
  pass(2100);
  expect(calls).toHaveLength(3);
});

test('nobody is called to a show before he has seen his first one, to which a quest leads', () => {
  const { network, calls, guide, uiRoot, tell } = open();
  // The running quest equals pingjiangId and is not complete, which makes isFirstShow true and
  // sends checkSingerEvent to the welcome pages instead of the call.
  Object.assign(guide, { pingjiangId: 27, questComplete: false });
  tell(({ player }) => player.SetZhuXianId(27));
  network.answer(BRACKET, bracket);
  pass(2100);
  expect(calls).toEqual([]);
  Object.assign(guide, { questComplete: true });
  // Completing the quest starts no look by itself; the page event does, 1000 ms later.
  uiRoot.fire(UIEvent.GENERAL_PAGE_OPEN_CLOSE);
  pass(1100);
  expect(calls).toEqual(['singer_event']);
});

test('a running ceremony keeps its stage when the server tells of the knock-out again', () => {
  const { singers, network, general } = open();
  general.open(PageId.SINGER_BATTLE);
  // Any stage but 0 would do, since 0 is what onBracket sets when the ceremony's page is not open.
  singers.curStage = 3;
  network.answer(BRACKET, bracket);
  expect(singers.curStage).toBe(3);
});

class FirstRechargePage {}
class ActivityYkPage {}
class OfflineProfitPage {}

// The threshold is 6: a player with 0 gets the recharge page, one with 6 moves on to the card, and
// a card already bought leaves no offer. The profit page appears even without classes, because
// only offers are checked against PageClass.
test.each([
  [
    'the profit of his absence comes first, then one offer',
    {},
    ['OFFLINE_PROFIT_PAGE', 'FIRST_RECHARGE_PAGE'],
  ],
  ['whoever has recharged is offered a card', { recharged: 6 }, ['OFFLINE_PROFIT_PAGE', 'ACTIVITY_YK_PAGE']],
  ['and nothing if he has one', { recharged: 6, card: true }, ['OFFLINE_PROFIT_PAGE']],
  ['pages that the game does not have are passed over', { built: false }, ['OFFLINE_PROFIT_PAGE']],
] as const)('%s', async (_, { recharged = 0, card = false, built = true }: any, expected) => {
  PageClass.init([built ? { FirstRechargePage, ActivityYkPage, OfflineProfitPage } : {}]);
  const { singers, tell, general, now, uiRoot } = open({ isTaken: true });
  tell(({ player, activity }) => {
    // Two hours of absence, in seconds, so that there is a profit to show.
    player.SetOffLineTime(now.serverTimeBys - 7200);
    player.SetBanknoteBenefit(10);
    player.SetPlayerBit(BIT_BUY_YUE_KA1, card);
    activity.SetActShouChong(recharged);
  });
  const seen: number[] = [];
  // He reads what he has won before.
  uiRoot.topUnder.open(PageId.COMMON_REWARD_PAGE);
  // showProfit finds the reward page open and starts its pause anew, so it takes a second pass
  // after closing that page.
  pass(1100);
  expect(general.pages).toEqual([]);
  uiRoot.topUnder.closeAll();
  pass(1100);
  // Closing the profit page settles a promise, and the offer follows only after that, so each
  // round waits for a real timeout. Three rounds are one more than the longest list, so a second
  // offer would be noticed.
  for (let i = 0; i < 3; i++) {
    const [page] = general.pages;
    if (page) seen.push(page.pageId);
    page?.close();
    await new Promise((resolve) => setTimeout(resolve));
  }
  // The offer of this visit is spent, so asking again opens nothing.
  singers.checkPage();
  expect(seen).toEqual(expected.map((name) => PageId[name]));
  expect(general.pages).toEqual([]);
});

test('an offer that has loaded while the player went on does not open behind his page, but when he is free', () => {
  PageClass.init([{ FirstRechargePage }]);
  const { singers, general } = open({ isTaken: true });
  // Only the first question gets this answer; later ones reach the real method, as if the player
  // had closed his page meanwhile.
  const top = vi.spyOn(general, 'getTopKey').mockReturnValueOnce(PageId.BEI_BAO);
  const closed = vi.spyOn(general, 'open');
  singers.checkPage();
  expect([top.mock.calls.length, closed.mock.calls.length]).toEqual([2, 2]);
  expect(general.pages.map(({ pageId }) => pageId)).toEqual([PageId.FIRST_RECHARGE_PAGE]);
});

test('nobody is greeted before he has learned the game, or while he is busy', () => {
  // The pause before the greeting is already running when the guide's state changes below. That is
  // why showProfit asks isGuided again when it fires instead of relying on the check made at the
  // start.
  const { singers, general, guide, tell } = open({ isTaken: true });
  guide.is_over = false;
  pass(1100);
  tell(({ player }) => player.SetPlayerBit(BIT_BUY_YUE_KA1, false));
  const opened = vi.spyOn(general, 'openAndWait');
  guide.is_over = true;
  guide.guid_id = 5;
  pass(5000);
  expect(opened).not.toHaveBeenCalled();
  expect(singers.isGetAward).toBe(true);
});

test('a new record is news until the player has looked; its genre counts for the day', () => {
  const { singers, tell, calls } = open();
  const make = (id: number, sale: number) => JSON.stringify({ id, name: 'x', sale, compound_info: [] });
  tell(({ player }) => player.SetMakeRecord(0, make(1, 100)));
  tell(({ player }) => player.SetMakeRecord(3, make(2, 50)));
  // The sale is 100 + 50. Only the first label counts: record 1 has genre 2, from the list 2 and
  // 7, and record 2 has genre 3, from 3 and 4.
  expect([singers.hasNewMusicRecords(), singers.myTodaySale, singers.getSingerState()]).toEqual([
    ...[true, 150],
    ['G2/G7', 1, 'G3/G4', 1, 2],
  ]);
  singers.resetMusicRecordsNew();
  // An emptied slot is cleared and does not become news, yet its change still raises the event.
  // Two records made, one look and this one give four events.
  tell(({ player }) => player.SetMakeRecord(3, ''));
  expect([singers.hasNewMusicRecords(), singers.getRecordCount(), calls.length]).toEqual([false, 1, 4]);
  expect([singers.isPjStyle(7), singers.isPjStyle([1, 3]), singers.isPjStyle2([1, 3])]).toEqual([
    true,
    false,
    true,
  ]);
});

test('without a district in the answer the size of the company counts', () => {
  const { singers, network, tell, calls } = open();
  tell(({ player }) => player.SetCompanyScale(9));
  // An empty answer is dropped before the rank is touched, so -1 stays and no event is raised.
  network.answer(RANKS, '');
  expect([singers.myRank, calls]).toEqual([-1, []]);
  network.answer(RANKS, { rank: 3, group: 1, ranks: [{ guid: '7' }] });
  expect([singers.myRank, singers.myJieQu, singers.saleRankArr.length, calls]).toEqual([
    3,
    9,
    1,
    ['get_rank_data'],
  ]);
});

test('districts that compete with each other, with what the best company of the last one wins', () => {
  // Districts 1 and 2 share an area, and the prize shown is that of the last, 100 * 2 + 1 = 201;
  // the other area shows 301, from district 3.
  expect(open().singers.getPjAreaArr()).toEqual([
    { id: 1, compScaleArr: [1, 2], showAward: [1, 201, 2, 1000] },
    { id: 2, compScaleArr: [3], showAward: [1, 301, 2, 1000] },
  ]);
});

/**
 * Built in local time, because the awards are counted from midnight; the result is in seconds, as
 * the game's time is.
 */
const at = (hour: number, minute = 0, second = 0) =>
  new Date(2024, 4, 6, hour, minute, second).getTime() / 1000;
const day = {
  nomination_time: [1000, 1930],
  prize_time: [1200, 2100],
  themeAt: (i: number) => 10 + i,
  eventAt: (i: number) => 20 + i,
};

// A boundary belongs to the state that ends there: 10:00:00 is still 0, and one second later it is
// 1, until 12:00. After the last award the second value is no timestamp but the plain 1000 of the
// table, meaning 10:00.
test.each([
  ['until its nominations', at(10), [0, at(10), 10, 20, 0]],
  ['until its prize', at(10, 0, 1), [1, at(12), 10, 20, 0]],
  ['half an hour long it is given', at(12, 30), [2, at(12, 30), 10, 20, 0]],
  ['then comes the next', at(12, 30, 1), [0, at(19, 30), 11, 21, 1]],
  ['after the last, the first of tomorrow', at(21, 30, 1), [3, 1000]],
])('an award: %s', (_, now, state) => {
  expect(awardState(day, now)).toEqual(state);
});

test('awards can be visited from nine until half past eleven', () => {
  // The opening second is included and the closing one is not.
  expect([at(8, 59, 59), at(9), at(23, 29, 59), at(23, 30)].map(isVisitable)).toEqual([
    false,
    true,
    true,
    false,
  ]);
});

test('an award counts as watched on its day alone', () => {
  const { singers, now, storage } = open();
  singers.setWatchedPJ(2, true);
  expect([singers.getWatchedPJ(2), singers.getWatchedPJ(1)]).toEqual([true, false]);
  // The mark begins with the day, so the same award number no longer matches tomorrow. One mark is
  // kept in all, so setting another replaces it.
  now.serverTimeBys += DAY;
  expect(singers.getWatchedPJ(2)).toBe(false);
  singers.setWatchedPJ(2, false);
  expect([storage.mark.endsWith('-2-0'), singers.getWatchedPJ(2)]).toEqual([true, false]);
});
