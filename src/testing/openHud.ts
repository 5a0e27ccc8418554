/*
 * Brings up the main screen for a test, over the sample game and with simple managers whose
 * answers the test sets through plain fields. openHud fills the templates and the page table, lets
 * openUi install the services and stop the clock, and ties the server time to that clock. Then the
 * player gets its first data over the connection, and only after that does the screen open. Later
 * changes take the same way through tell, which also lets a frame pass. Tips are collected in a
 * list instead of being shown.
 */
import { vi } from 'vitest';
import { app } from '../core/app';
import { DAY } from '../core/time';
import { clock, EventDispatcher } from '../engine';
import { pages } from '../hud/pages';
import { ActivityData } from '../objects/player/ActivityData';
import type { PlayerData } from '../objects/player/PlayerData';
import { BinLogObject } from '../objects/sync/BinLogObject';
import { MainPlayerData } from '../profile/player/MainPlayerData';
import { TemplateStore } from '../templates/TemplateStore';
import { PageBase } from '../ui/page/PageBase';
import { PageClass, type PageOf } from '../ui/registry/PageClass';
import { PageId } from '../ui/registry/PageId';
import { connect } from './connect';
import { come, loaded, openUi, pass } from './openUi';
import { useSampleGame } from './sampleGame';

/** Midday: no test meets the end of a day. */
export const NOW = Date.UTC(2030, 4, 15, 4) / 1000;

/** An activity manager that has nothing to offer but what the test says. */
export class Activities extends ActivityData {
  /**
   * The highest number that isActOpen accepts: at 0 activity 1 is closed, at 3 the activities up
   * to 3 are open and 4 is not.
   */
  quests = 0;
  rush = -1;
  /**
   * One switch for the checks below that return it: setting it turns them all on together.
   */
  isDue = false;
  investigate_answer = [];
  curWeek = 1;
  yysdList: object[] = [];
  xianshiGiftList: { time: number }[] = [];
  xianshiPush: { time: number }[] = [];
  /**
   * These functions are fields of the instance, so they win over prototype methods of the same
   * name, and a test can replace one on a single object.
   */
  getQiriWeeks = () => 2;
  isActOpen = (quest: number) => quest <= this.quests;
  getMassesRankTime = () => this.rush;
  getGiftActivityData = () => [];
  /**
   * The wide return type leaves room for a test to put in a function that returns times.
   */
  getYysdDataByType = (): { khd_opentime: number; start_time: number; end_time: number } | null => null;
  huodongdatingRed = false;
  canDaiYan = () => this.isDue;
  checkAllGiftRed = () => this.isDue;
  checkAllJiJinRed = () => this.isDue;
  checkDJZYRed = () => this.isDue;
  checkFirstRecharge = () => this.isDue;
  checkNewPlayerState = () => this.isDue;
  checkVipReward = () => this.isDue;
  checkXYZMRed = () => this.isDue;
  checkYKRed = () => this.isDue;
  checkYYSDRed = () => this.isDue;
  getMassRankRedPoint = () => this.isDue;
  getQuanMinKGeState = () => this.isDue;
  updateSevenState = () => this.isDue;
}

/** Every system is open, and no guide runs. */
class Guides extends EventDispatcher {
  guid_id = 0;
  guid_step = 0;
  isLeading = false;
  questComplete = false;
  /**
   * Systems that getSysopen refuses. With 7 in the list, getSysopen(7) returns false and raises
   * the tip 'closed', while getSysopen(7, false) refuses silently.
   */
  closed: number[] = [];
  getSysopen = (system: number, tip = true): boolean => {
    const isOpen = !this.closed.includes(system);
    if (!isOpen && tip) app.showTip('closed');
    return isOpen;
  };
  getSystemOpen = () => [];
  isComplete = () => true;
  checkQuestComplete = () => false;
  gotoQuest = vi.fn();
}

/** A page that shows nothing but stays open, for any ID that the main screen leads to. */
class Empty extends PageBase {
  override readonly viewName = 'SheZhiUI';
  protected override _isPlayOCSound = false;
  data: unknown;
  /**
   * Keeps the first argument only, unlike a page that collects all of them.
   */
  setData(data: unknown): void {
    this.data = data;
  }
}
/**
 * All these names share one class, so a test tells the pages apart by ID or name, not by their
 * type.
 */
const others = Object.fromEntries(
  [
    ...['ActivityTimeLimitPage', 'CommonRewardPage', 'SelectCardPage', 'StarMainPage', 'TaskMainlinePage'],
    ...['HuodongdatingPage', 'SevendayTargetPage', 'ActivityYysdMainPage', 'MassesRankPage', 'HudRanksPage'],
    ...['MusicShopPage', 'JijinMassPage', 'FirstRechargePage', 'ActivityYkPage', 'ActivityFirstGiftPage'],
  ].map((name) => [name, Empty]),
);

/** The main screen in the sample game, with a player whom the test changes as the server would. */
export async function openHud({ managers = {}, begin = (_: MainPlayerData) => {} } = {}) {
  // Comes first, so that the player, the managers and the screen meet the sample tables and not
  // those of an earlier test.
  await useSampleGame();
  PageClass.init([pages, others]);
  const player = new MainPlayerData();
  player.guid = 'playerdata.1';
  const activityMgr = new Activities();
  const guideMgr = new Guides();
  const root = await openUi({
    objectMgr: { mainPlayerData: player },
    clientDataRemoteMgr: Object.assign(new BinLogObject(), {
      getCommonBit: () => false,
      getIntFieldData: () => 0,
    }),
    localStorageMgr: { deleteBigCache: vi.fn() },
    itemMgr: Object.assign(new EventDispatcher(), {
      haveCanHeCheng: () => false,
      getThbxItem: () => undefined,
      thbx_ids: [],
      getItemCount: () => 0,
      checkItemCount: () => false,
    }),
    gameMgr: { getBuildingByType: () => undefined },
    dingliuMgr: {
      info: Object.assign(new EventDispatcher(), { stage: 0 }),
      getHudTipsType: () => -1,
      getHxRed: () => false,
      getJfJlRed: () => false,
    },
    wxTool: { TADataInfo() {}, senMsgToPlatform() {} },
    templateStore: TemplateStore,
    province: '',
    city: '',
    activityMgr,
    guideMgr,
    ...managers,
  } as object);
  // Read after openUi, which sets the clock anew; an earlier reading would shift the server time.
  const start = clock.now;
  // The clock counts milliseconds and the server seconds: after wait(2000) the server time is NOW
  // + 2.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockImplementation(() => NOW + (clock.now - start) / 1000);
  const tips: (string | undefined)[] = [];
  vi.spyOn(root.topUnder, 'showTip').mockImplementation((text) => void tips.push(text));
  const connection = connect();
  const tell = (change: (server: PlayerData) => void) => connection(({ player }) => change(player));
  // The player is filled before the screen opens, so its first view already shows this data. begin
  // runs last and can overrule the values above it.
  tell((data) => {
    data.SetName('1_1,Bob');
    data.SetRegTime(NOW - 3 * DAY);
    data.SetCompanyLv(2);
    data.SetZhuXianId(5);
    begin(data as MainPlayerData);
  });
  const hud = root.HUD.open(PageId.HUD_PAGE)!;
  await loaded();
  return {
    root,
    hud,
    view: hud.view,
    player,
    activityMgr,
    guideMgr,
    tips,
    /** The same as below, without a frame. */
    change: tell,
    /** Everybody who listens to the player hears of the change, and the next frame shows it. */
    tell(change: (server: PlayerData) => void): void {
      tell(change);
      pass(16);
    },
    wait: (ms: number) => pass(ms),
    /** Opens a page over the screen, with its resources loaded. */
    async open<Id extends number>(id: Id, fill?: (page: PageOf<Id>) => void, closed?: () => void) {
      const page = root.general.open(id, fill, closed)!;
      // A page that closes itself while opening may never get a view, so being closed ends the
      // wait too.
      await come(() => !page.isOpened || !!page.view);
      return page;
    },
  };
}
