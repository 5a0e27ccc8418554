/*
 * Drives MusicMgr through recordings without real pages or a server, and checks which pages open,
 * which requests go out and which tips appear. enter builds a game around a FakeLayer; moveTo then
 * changes the player's data as the server would, and the manager answers by opening pages on that
 * layer. Calling layer.take empties the list of opened pages, so an expectation sees what came
 * since the one before. Leaving a page fires its CLOSE event, which is what lets the manager go on
 * to the next.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { EventDispatcher } from '../../engine/events/EventDispatcher';
import { PlayerData } from '../../objects/player/PlayerData';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { MusicMgr } from './MusicMgr';
import { MusicRecordMgr } from './records/MusicRecordMgr';

const {
  MUSIC_STATE_BREW_RECORD,
  MUSIC_STATE_SELECT_MUSIC,
  MUSIC_STATE_SELECT_STAR,
  MUSIC_STATE_SELECT_TUTOR,
  MUSIC_STATE_START,
  MUSIC_STATE_MEDIA,
  MUSIC_STATE_SELECT_HOUSE,
  MUSIC_STATE_RESULT,
  RECORD_TYPE_QMKG,
} = PlayerData;

/**
 * The numbers are small so that results can be worked out by hand. The song has drum_time [3, 0,
 * 2, 1], that is six rings over four rounds, one of them empty.
 */
const tables = {
  tb_changpian: [
    {
      id: 1,
      name: '夏天的风',
      quality: 3,
      label: [5, 6],
      attr: [0, 4, 0, 3],
      star_pos: [1, 2],
      position_style: [5, 1],
      star_number: 2,
      only_stars: 0,
      drum_time: [3, 0, 2, 1],
      position5: 4,
      is_boom: 0,
      gaibian_attribute: [],
    },
  ],
  tb_vip: [{ id: 1, record_random_num: 3, vip_disc_cost: 1 }],
  tb_bumen: [
    { id: 1, type: 1 },
    { id: 2, type: 2 },
  ],
  tb_lz_config: [{ id: 1, condition_physical: [0, 80, 60, 100, 200, 120], connection_present: 10 }],
  tb_record_cross: [1, 2, 3, 4].map((id) => ({
    id,
    base_present: 20,
    click_present: 10,
    ld_click_present: 6,
  })),
  tb_fans_venue: [{ id: 1, show_time: 3000 }],
  tb_config: [{ id: 1, daoshi_time: [6000, 7000, 8000, 9000] }],
};

/** A page that has its view as soon as the test lets it load. */
class FakePage extends EventDispatcher {
  /**
   * Null until load runs, as for a page whose view is still on its way.
   */
  view: object | null = null;
  told: unknown[] = [];
  curTab = 1;

  constructor(
    readonly id: number,
    private readonly fill?: (page: FakePage) => void,
  ) {
    super();
  }
  setData(...data: unknown[]): void {
    this.told = data;
  }
  /**
   * Throws before the view exists, so a manager that switches tabs too early fails the test
   * instead of passing unseen.
   */
  setTab(tab: number): void {
    if (!this.view) throw new Error('a tab of a page without a view');
    this.curTab = tab;
  }
  /**
   * The view has to be there before fill runs, because fill may set a tab.
   */
  load(): void {
    this.view = {};
    this.fill?.(this);
  }
}

const names = new Map<number, string>(Object.entries(PageId).map(([name, id]) => [id, name]));

/** Opens pages as the game does: what is open already only comes to the front. */
class FakeLayer {
  /**
   * A Map keeps the order of insertion, so shown lists pages in the order they were opened.
   */
  readonly pages = new Map<number, FakePage>();
  /** Whatever has opened since the test last looked. */
  private opened: string[] = [];
  /**
   * When set, pages stay without a view until the test calls load on them.
   */
  isSlow = false;

  getPage(id: number): FakePage | undefined {
    return this.pages.get(id);
  }
  open(id: number, fill?: (page: FakePage) => void): FakePage {
    const held = this.pages.get(id);
    // A page that is open already is handed back as it is: fill does not run and nothing is added
    // to opened.
    if (held) return held;
    const page = new FakePage(id, fill);
    this.pages.set(id, page);
    this.opened.push(names.get(id)!);
    if (!this.isSlow) page.load();
    return page;
  }
  openAndWait(id: number, fill?: (page: FakePage) => void): Promise<void> {
    // Resolves when the page closes, not when it has loaded. For a page already open it waits for
    // the close of that same one.
    return new Promise((resolve) => this.open(id, fill).once(EngineEvent.CLOSE, this, () => resolve()));
  }
  close(id: number): void {
    const page = this.pages.get(id);
    // Removed before the event fires, so a listener that opens the same id gets a new page.
    // Closing an id that is not open does nothing.
    this.pages.delete(id);
    page?.event(EngineEvent.CLOSE);
  }
  /** The player leaves a page, and the game goes on. */
  async leave(id: number): Promise<void> {
    // Fails with the page's name if the flow has not come as far as the test believes.
    expect(this.pages.has(id), `${names.get(id)} is open`).toBe(true);
    this.close(id);
    // The manager continues in promise callbacks after a close; a timer runs behind those, so the
    // next page is open by the time this returns.
    await new Promise((resolve) => setTimeout(resolve));
  }
  take(): string[] {
    const { opened } = this;
    this.opened = [];
    return opened;
  }
  /**
   * Tells what is open now, while take tells what has been opened, closed since or not.
   */
  get shown(): (string | undefined)[] {
    return [...this.pages.keys()].map((id) => names.get(id));
  }
}

/**
 * Matches id 2 in tb_bumen. Building slots count from 0, so its level goes into slot 1.
 */
const TUTORS_HOUSE = 2;
/**
 * The least a recording has; describe lays the fields of a step over it.
 */
const recording = { id: 1, name: '夏天的风', total_score: 1000, total_sale: 0, first_sale: 0, fans_id: 0 };

/**
 * Builds a fresh game. Entries in services come last and so replace the defaults, which is how a
 * test swaps in its own businessMgr or faxingMgr.
 */
function enter(services: object = {}) {
  const layer = new FakeLayer();
  const bits = new Set<number>();
  // Keeps the sale's end as the manager stores it; the test reads it through sale().
  let saleEnd = 0;
  const tip = vi.fn();
  const game = enterGame(tables, {
    showTip: tip,
    uiRoot: { general: layer, alert: vi.fn(), alertTwo: vi.fn() },
    localStorageMgr: {
      getRecordSaleEndTime: () => saleEnd,
      setRecordSaleEndTime: (time: number) => {
        saleEnd = time;
      },
    },
    clientDataRemoteMgr: { getCommonBit: (bit: number) => bits.has(bit), getNewPolicyState: () => false },
    musicRecordMgr: new MusicRecordMgr(),
    businessMgr: { isMaxContract: () => false },
    ...services,
  });
  const mgr = new MusicMgr();
  // The manager is made after the game exists and then put into it, so that other parts find this
  // same instance.
  Object.assign(game.game, { musicMgr: mgr });
  // VIP level 1 and two disks let a recording begin; tests about missing disks take them away
  // again.
  game.tell(({ player }) => {
    player.SetPlayerId(7);
    player.SetVip(1);
    player.SetDisk(2);
  });
  mgr.init();
  /** The server moves the recording on, with what belongs to the step. */
  const moveTo = (state: number, change: (player: PlayerData) => void = () => {}) =>
    game.tell(({ player }) => {
      // The state and its data go in within one tell, so the manager never meets a new step with
      // the data of the old one.
      player.SetRecordMusicState(state);
      change(player);
    });
  // The recording travels as JSON text, and fields in more win over the defaults.
  const describe = (more: object) => (player: PlayerData) =>
    player.SetRecordResultInfo(JSON.stringify({ ...recording, ...more }));
  return { ...game, mgr, layer, bits, tip, moveTo, describe, sale: () => saleEnd };
}
type Game = ReturnType<typeof enter>;
let game: Game;
// Each test gets its own game, so no open page or sent request carries over.
beforeEach(() => {
  game = enter();
});

/** Whatever the server tells again, and whoever comes back to the studio, must not open anything twice. */
function repeat({ mgr, player, tell }: Game): void {
  // Stands at the top because the text has to be read before it is sent again. The added blank
  // makes it a different string that still parses to the same recording, so it arrives as a change
  // without changing anything.
  const text = player.GetRecordResultInfo();
  for (let i = 0; i < 3; i++) mgr.updateMusicProcess();
  if (text) tell((server) => server.player.SetRecordResultInfo(`${text} `));
}

test('each step of a recording opens its pages once, from the first idea to the sale', async () => {
  const { layer, mgr, moveTo, describe, requests, tell, sale } = game;
  // Repeats everything first and looks afterwards, so a page opened twice would show up in the
  // list.
  const opens = (...pages: string[]) => {
    repeat(game);
    expect(layer.take()).toEqual(pages);
  };
  // Level 1 for the tutors' house, which the step with the tutors later on builds upon.
  tell(({ player }) => player.SetbuildLv(TUTORS_HOUSE - 1, 1));
  mgr.updateMusicProcess();
  expect(requests).toEqual([['record_ready']]);

  moveTo(MUSIC_STATE_BREW_RECORD);
  opens('MUSIC_CREATE');
  // The songs arrive while the first page is still open. Nothing may open until the player leaves
  // it.
  moveTo(MUSIC_STATE_SELECT_MUSIC, (player) =>
    player.SetRecordRandomInfo(0, '{"id":1,"name":"a","studio_score":3000}'),
  );
  opens();
  await layer.leave(PageId.MUSIC_CREATE);
  opens('MUSIC_RECORD_SELECT');
  moveTo(MUSIC_STATE_SELECT_STAR, (player) => player.SetRecordingMusicId(1));
  opens('MUSIC_STAR_SELECT');
  // The page for choosing a song was never left by the player; the manager has closed it itself.
  expect(layer.shown).toEqual(['MUSIC_STAR_SELECT']);

  moveTo(MUSIC_STATE_SELECT_TUTOR, (player) => {
    describe({ attr_target_exp: 5 })(player);
    player.SetRecordTutorSkill('[{"id":1,"skill":1,"flag":0}]');
  });
  opens('MUSIC_TARGET');
  await layer.leave(PageId.MUSIC_TARGET);
  opens('MUSIC_TUTOR_SELECT');

  moveTo(MUSIC_STATE_START);
  opens('MUSIC_GC');
  // Held here to check below that opening the stage, and all the repeats, keep the same result
  // object. A new one would lose what has been played.
  const result = mgr.handResult;
  await layer.leave(PageId.MUSIC_GC);
  opens('MUSIC_RECORDING');
  expect(mgr.handResult).toBe(result);

  moveTo(MUSIC_STATE_MEDIA, (player) => player.SetRecordTutorInfo('[1]'));
  opens('MUSIC_REPORT');
  await layer.leave(PageId.MUSIC_REPORT);
  opens('MUSIC_SCORE');
  await layer.leave(PageId.MUSIC_SCORE);
  opens('MUSIC_YS');
  expect(layer.getPage(PageId.MUSIC_YS)?.curTab).toBe(1);

  // The page is open already, so it moves from tab 1 to tab 3 and nothing new opens.
  moveTo(MUSIC_STATE_SELECT_HOUSE, describe({ first_sale: 500 }));
  opens();
  expect(layer.getPage(PageId.MUSIC_YS)?.curTab).toBe(3);
  // From here the chain runs on closes alone, with the state unchanged: leaving one page brings
  // the next.
  for (const [page, next] of [
    ['MUSIC_YS', 'MUSIC_FIRST_SALE'],
    ['MUSIC_FIRST_SALE', 'MUSIC_YSSHOW'],
    ['MUSIC_YSSHOW', 'MUSIC_BUILD_SELECT'],
  ] as const) {
    await layer.leave(PageId[page]);
    opens(next);
  }

  moveTo(MUSIC_STATE_RESULT, describe({ first_sale: 500, total_sale: 2000, fans_id: 1 }));
  opens('MUSIC_SALE');
  expect(layer.shown).toEqual(['MUSIC_SALE']);
  // The final 3000 is the show_time of venue 1, the one that fans_id names.
  expect(sale()).toBe(1_700_000_003_000);
  await layer.leave(PageId.MUSIC_SALE);
  moveTo(0);
  // State 0 ends the recording and must not start another, so the single record_ready is the one
  // from the beginning.
  expect([layer.take(), requests.filter(([name]) => name === 'record_ready').length]).toEqual([[], 1]);
});

test('a page that still loads is not opened again, and shows what has become of the recording', async () => {
  const { layer, moveTo, describe, mgr } = game;
  // Pages now hang in loading, which is when a manager that looks for a view could mistake them
  // for missing.
  layer.isSlow = true;
  moveTo(MUSIC_STATE_MEDIA, describe({}));
  repeat(game);
  expect(layer.take()).toEqual(['MUSIC_SCORE']);
  await layer.leave(PageId.MUSIC_SCORE);
  moveTo(MUSIC_STATE_SELECT_HOUSE, describe({ first_sale: 500 }));
  repeat(game);
  expect(layer.take()).toEqual(['MUSIC_YS']);
  // Loading late runs fill, which must look at the state of now: the page comes up on tab 3.
  layer.getPage(PageId.MUSIC_YS)!.load();
  expect(layer.getPage(PageId.MUSIC_YS)!.curTab).toBe(3);
  expect(mgr.curState).toBe(MUSIC_STATE_SELECT_HOUSE);
});

test('pages that the recording has left behind lead nowhere', async () => {
  const { layer, moveTo, describe, requests } = game;
  // Leaving the first page leads to the first sale, and that page is still open when the state
  // moves on.
  moveTo(MUSIC_STATE_SELECT_HOUSE, describe({ first_sale: 500 }));
  await layer.leave(PageId.MUSIC_YS);
  expect(layer.take()).toEqual(['MUSIC_YS', 'MUSIC_FIRST_SALE']);
  // The sale closes it.
  moveTo(MUSIC_STATE_RESULT, describe({ first_sale: 500, total_sale: 2000, fans_id: 1 }));
  // Closing the first sale wakes whoever waited for it. The timer gives that code its turn, so a
  // wrong MUSIC_YSSHOW would be in the list.
  await new Promise((resolve) => setTimeout(resolve));
  expect(layer.take()).toEqual(['MUSIC_SALE']);
  expect(requests.map(([name]) => name)).toEqual(['pingjiang_ranks']);
});

/** The line was lost: the server sends everything anew. */
const reconnect = ({ tell }: Game, change: (player: PlayerData) => void = () => {}) =>
  tell(({ player }) => {
    // With no log of single changes, the update counts as everything at once.
    player.changeLog = undefined;
    change(player);
  });

test('after a lost line the stage is told of again, or the recording goes on where it has come to', async () => {
  const { layer, moveTo, describe, mgr, requests } = game;
  // Counts how often the result of the stage has been sent.
  const told = () => requests.filter(([name]) => name === 'record_start').length;
  moveTo(MUSIC_STATE_START, describe({}));
  await layer.leave(PageId.MUSIC_GC);
  reconnect(game);
  // No result has been sent yet, so the lost line causes no request, and the stage opened after
  // MUSIC_GC is not opened a second time.
  expect([layer.take(), told()]).toEqual([['MUSIC_GC', 'MUSIC_RECORDING'], 0]);

  // The first send makes one request. The reconnect in the same state sends it again, which makes
  // two, and opens no page.
  mgr.handResult!.total_score = 700;
  mgr.sendHandResult();
  reconnect(game);
  expect([told(), layer.take()]).toEqual([2, []]);
  // The server is past the stage now, so the count stays at 2 and the score opens once, even after
  // another reconnect.
  reconnect(game, (player) => player.SetRecordMusicState(MUSIC_STATE_MEDIA));
  reconnect(game);
  expect([told(), layer.take()]).toEqual([2, ['MUSIC_SCORE']]);
});

test.each([
  ['played', {}, 'MUSIC_RECORDING'],
  ['skipped', { skip: 1 }, undefined],
])('a stage that is %s', async (_, more, page) => {
  const { layer, moveTo, describe, requests } = game;
  moveTo(MUSIC_STATE_START, describe(more));
  await layer.leave(PageId.MUSIC_GC);
  // The first entry is MUSIC_GC in both cases; the second is the stage, or undefined when it is
  // skipped.
  expect(layer.take()[1]).toBe(page);
  if (page) return;
  // A skipped stage sends a result of its own. Per round, perfect and perfect_num add up to
  // drum_time: 1+2, 0+0, 1+1 and 1+0 give 3, 0, 2 and 1. The 60 in liandian is 6 % of the
  // total_score of 1000.
  const [name, result, ...rest] = requests[0];
  expect([name, rest]).toEqual(['record_start', [0, 0, 0]]);
  // Every ring in one streak; a lucky round brings 6 % of the score.
  expect(result).toBe(
    '{"lianxian":4,"stage_score":[0,0,0,0],"total_score":0,"miss":[0,0,0,0],"good":[0,0,0,0],' +
      '"perfect":[1,0,1,1],"perfect_num":[2,0,1,0],"liandian":[60,0,0,0]}',
  );
  // The answer leads on, and not to the stage once more.
  moveTo(MUSIC_STATE_MEDIA, describe({ ...more, calc_score: 900 }));
  expect(layer.take()).toEqual(['MUSIC_SCORE']);
});

test('a song to play to asks once whether it plays itself', () => {
  const { layer, bits, moveTo, describe, game: services } = game;
  const { alertTwo } = services.uiRoot as any;
  bits.add(23);
  // The mock opens the question on the layer as well, so take counts it like a page.
  alertTwo.mockImplementation(() => layer.open(PageId.TWO_BUTTON_ALERT));
  moveTo(MUSIC_STATE_START, describe({ is_boom: 1 }));
  repeat(game);
  expect([alertTwo.mock.calls.length, layer.take()]).toEqual([1, ['TWO_BUTTON_ALERT']]);
  // Calls the third argument, as pressing that button would. The page of the game is then told 1
  // and false.
  alertTwo.mock.calls[0][2]();
  expect(layer.getPage(PageId.MUSIC_OSU_GAME)?.told).toEqual([1, false]);
});

test('at the festival the player may skip stage and sale', () => {
  const { layer, bits, moveTo, describe, mgr, requests } = game;
  bits.add(10);
  // The type of the recording is set in the same update as the state, so the step is already
  // judged as part of the festival.
  const festival = (state: number, more: object) =>
    moveTo(state, (player) => {
      player.SetRecordType(RECORD_TYPE_QMKG);
      describe(more)(player);
    });
  festival(MUSIC_STATE_START, {});
  // Both numbers come back at the end of the request, after a 1; a stage skipped in an ordinary
  // recording sends three zeros there.
  mgr.YyjSkipRecord(2, 3);
  festival(MUSIC_STATE_RESULT, { total_sale: 900, fans_id: 3, jifen: 4 });
  repeat(game);
  // Neither the stage nor MUSIC_SALE is in the list: the result follows the plan directly.
  expect(layer.take()).toEqual(['MUSIC_FESTIVEL_QMKG_PLAN_PAGE', 'MUSIC_RESULT']);
  // The second field, the long text of the result, is left out of the comparison.
  expect(requests.map(([name, , ...rest]) => [name, ...rest])).toEqual([['record_start', 1, 2, 3]]);
  expect(layer.getPage(PageId.MUSIC_RESULT)?.told[0]).toMatchObject({ type: 0, total_sale: 900, jifen: 4 });
});

/**
 * Neither list has room, at home or abroad.
 */
const full = { isCanLuZhi: false, isCanLuZhi2: false };
// A row holds a title, the services to replace, a change to the game and the one reaction
// expected. That may be a page, the word alert, the text of a tip or the name of a request.
test.each<[string, object, (game: Game) => void, string]>([
  [
    'a record whose market is open',
    { businessMgr: { isMaxContract: () => true } },
    ({ tell }) => tell(({ player }) => player.SetHwfxOrCphcData('{"data":{"music":{"state":4,"name":"a"}}}')),
    'MUSIC_SELECT_MODE',
  ],
  ['contracts', { businessMgr: { isMaxContract: () => true }, faxingMgr: full }, () => {}, 'alert'],
  ['a full library', { faxingMgr: full }, () => {}, '唱片库列表已满,请前往发行！'],
  [
    'a full list abroad',
    { faxingMgr: { isCanLuZhi: true, isCanLuZhi2: false } },
    () => {},
    '海外发行列表已满,请前往发行！',
  ],
  [
    'nothing, as long as nobody publishes abroad',
    { faxingMgr: { isCanLuZhi: true, isCanLuZhi2: false } },
    ({ closed }) => closed.add(SystemId.SYS_HWFX),
    'record_ready',
  ],
  ['a free disk', { activityMgr: { canGetDisk: true } }, noDisk, 'HUODONGDATING'],
  ['a disk to buy', {}, noDisk, 'MUSIC_BUY_DISK'],
  [
    'a disk, with all of the day bought',
    {},
    (one) => {
      // Without a disk and with the day's purchase used up, the offer to buy must not come.
      noDisk(one);
      one.tell(({ player }) => player.SetRecordBuyCount(1));
    },
    'DISK_TJ',
  ],
])('what comes before a recording: %s', (_, services, prepare, expected) => {
  // The guideMgr needs the closed systems of the finished game, so it is left undefined here and
  // put in afterwards.
  const one = enter({ ...services, guideMgr: undefined });
  const guideMgr = { getSysopen: (system: number) => !one.closed.has(system), gotoPage: vi.fn() };
  Object.assign(one.game, { guideMgr });
  prepare(one);
  one.mgr.updateMusicProcess();
  const alerts = (one.game.uiRoot as any).alert.mock.calls.map(() => 'alert');
  const requests = one.requests.map(([name]) => name);
  // All kinds of reaction go into one list, so a second one of whatever kind fails the test too.
  expect([...one.layer.take(), ...alerts, ...one.tip.mock.calls.flat(), ...requests]).toEqual([expected]);
});
function noDisk({ tell }: Game): void {
  tell(({ player }) => player.SetDisk(0));
}

test('the player reads of a purchase when he has it, and not long after', () => {
  const { mgr, tell, tip, now } = game;
  mgr.buyGoldChallenge();
  // The gold count alone says nothing about a purchase. The tip waits for the count of purchases
  // below.
  tell(({ player }) => player.SetRecordGoldCount(1));
  expect(tip).not.toHaveBeenCalled();
  tell(({ player }) => player.SetRecordGoldBuyCount(1));
  expect(tip.mock.calls).toEqual([['购买成功！~']]);
  mgr.saveWishs([1]);
  // The answer comes too late for a tip, yet the wish itself counts.
  now.serverTimeBys += 10;
  tell(({ player }) => player.SetRecordWishList(0, 1));
  expect([tip.mock.calls.length, mgr.isWishRecord(1), mgr.getUnRecordWishCount]).toEqual([1, true, 1]);
});

test('a sale overtakes others only if the player was in the ranking', () => {
  const { mgr, requests } = game;
  const row = (guid: string, total_sale: number) => ({ guid, name: guid, total_sale, jiequ: 2 });
  // Wraps the rows as the server's answer does: JSON text in the data field. The player has id 7,
  // so the row with guid 7 is his, and an empty row has to be passed over.
  const rank = (...ranks: unknown[]) => mgr.onGetRankData(64, { data: JSON.stringify({ ranks }) });
  rank(row('robot1', 900), row('7', 100), null, row('robot2', 500));
  // 400 stays below the 500 of robot2, so nobody is overtaken. With 600 the player takes rank 2
  // and robot2 falls to 3.
  mgr.checkSaleRank(400);
  expect(mgr.myRankInfo).toBeNull();
  mgr.checkSaleRank(600);
  expect(mgr.myRankInfo).toMatchObject({ name: '7', totalSale: 600, rank: 2 });
  expect(mgr.otherRankInfo).toMatchObject({ name: 'robot2', rank: 3, isRobot: true });
  // The main screen shows his new place.
  expect(requests.at(-1)).toEqual(['pingjiang_ranks', '']);
  rank(row('robot1', 900), row('robot2', 500));
  // 1000 would beat both rows, but he has none of his own to rise from.
  mgr.checkSaleRank(1000);
  expect([mgr.myRankInfo, mgr.otherRankInfo]).toEqual([null, null]);
});
