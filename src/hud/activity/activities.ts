/*
 * Holds the table of activities and decides which are on offer and which are due. The panel takes
 * the filtered list when it is built, so a gate that changes later has no effect until a rebuild,
 * unless the panel watches it itself. The order of the table is the order on the screen.
 */
import { type AppServices, app } from '../../core/app';
import { WEEK } from '../../core/time';
import { Sync } from '../../net/Sync';
import { PageClass } from '../../ui/registry/PageClass';
import { PageId } from '../../ui/registry/PageId';

type ActivityMgr = AppServices['activityMgr'];

/** A way to something that goes on for a time, or to a shop. */
export interface Activity {
  name: string;
  pageID: number;
  icon: string;
  /** Whether it is offered at all, and whether something waits there. */
  isOpen(manager: ActivityMgr): boolean;
  /**
   * Left out where nothing ever waits; isActivityDue then answers false.
   */
  isDue?(manager: ActivityMgr): boolean | undefined;
}

/** Main quests that open activities. */
const SP_QUSET_1 = 1;
/**
 * ActivityPanel rebuilds on a new main quest only if its own list, sp_quest_complete, has the
 * number. A new gate here has to be entered there too.
 */
const SP_QUSET_3 = 24;
const SP_QUSET_5 = 67;
const SP_QUSET_6 = 112;

/** Timed events by their type. */
export const ACTIVITY_XYZM = 2;
export const ACTIVITY_DJZY = 3;

/** When the first weeks of the company end, by their number. */
export const endOfWeek = (week: number): number => Sync.getDayZeroTime(app.player.GetRegTime()) + week * WEEK;

/**
 * False without an event of this type. The start second itself counts as begun; the end is not
 * looked at.
 */
function hasBegun(manager: ActivityMgr, type: number): boolean {
  const event = manager.getYysdDataByType(type);
  return !!event && event.start_time <= app.now;
}

/** In the order in which they stand. */
const activities: readonly Activity[] = [
  {
    name: '活动大厅',
    pageID: PageId.HUODONGDATING,
    icon: 'ui/hud/btn_1hddt.png',
    isOpen: (manager) => manager.isActOpen(SP_QUSET_1),
    isDue: (manager) => manager.huodongdatingRed,
  },
  {
    name: '七日',
    pageID: PageId.SEVENDAY_TARGET_PAGE,
    icon: 'ui/hud/btn_1qrzl.png',
    // The panel hides this button by itself in countSevenDays, once the week is over or curWeek
    // has passed the last one.
    isOpen: (manager) => manager.isActOpen(SP_QUSET_3) && endOfWeek(manager.getQiriWeeks()) > app.now,
    isDue: (manager) => manager.updateSevenState(),
  },
  {
    name: '音乐盛典',
    pageID: PageId.ACTIVITY_YYSD_MAIN_PAGE,
    icon: 'ui/hud/btn_1yysd.png',
    // The quest alone is not enough: an empty list of events keeps the button away.
    isOpen: (manager) => manager.isActOpen(SP_QUSET_5) && manager.yysdList.length > 0,
    isDue: (manager) => manager.checkYYSDRed(),
  },
  {
    name: '基金',
    pageID: PageId.JIJIN_MASS_PAGE,
    icon: 'ui/hud/btn_1jijin.png',
    isOpen: (manager) => manager.isActOpen(SP_QUSET_6),
    isDue: (manager) => manager.checkAllJiJinRed(),
  },
  {
    name: '礼包',
    pageID: PageId.ACT_GIFT_PAGE,
    icon: 'ui/hud/btn_1libao.png',
    isOpen: (manager) => manager.isActOpen(SP_QUSET_5) && manager.getGiftActivityData().length > 0,
    isDue: (manager) => manager.checkAllGiftRed(),
  },
  {
    name: '冲榜活动',
    pageID: PageId.MASSES_RANK_PAGE,
    icon: 'ui/hud/btn_1chongbang.png',
    // The opposite of the gate of the rank lists below, so from this quest on exactly one of the
    // two is offered: 90,061 seconds give the rush, 0 or -1 the lists. updateMassesRank relies on
    // this when it swaps them; if both could be open, it would ask for a refresh each time.
    isOpen: (manager) => manager.isActOpen(SP_QUSET_5) && manager.getMassesRankTime() > 0,
    isDue: (manager) => manager.getMassRankRedPoint(),
  },
  {
    name: '排行榜',
    pageID: PageId.HUD_RANKS,
    icon: 'ui/hud/btn_2phb.png',
    isOpen: (manager) => manager.isActOpen(SP_QUSET_5) && manager.getMassesRankTime() <= 0,
  },
  {
    name: '商城',
    pageID: PageId.MUSIC_SHOP,
    icon: 'ui/hud/btn_1shangcheng.png',
    // The shop has no gate, so it stands in the panel as long as its page class is registered.
    isOpen: () => true,
  },
  {
    name: '心愿招募',
    pageID: PageId.ACTIVITY_XYZM_MAIN_PAGE,
    icon: 'ui/hud/btn_1xyzm.png',
    isOpen: (manager) => manager.isActOpen(SP_QUSET_5) && hasBegun(manager, ACTIVITY_XYZM),
    isDue: (manager) => manager.checkXYZMRed(),
  },
  {
    name: 'DJ之夜',
    pageID: PageId.ACTIVITY_DJZY_MAIN_PAGE,
    icon: 'ui/hud/btn_1djzy.png',
    isOpen: (manager) => manager.isActOpen(SP_QUSET_5) && hasBegun(manager, ACTIVITY_DJZY),
    isDue: (manager) => manager.checkDJZYRed(),
  },
  {
    name: '问卷调查',
    pageID: PageId.INVESTIGATE_PAGE,
    icon: 'ui/hud/btn_2wjdc.png',
    // The same check opens it and makes it due, so it comes with a red dot.
    isOpen: () => app.player.checkInvestigate(),
    isDue: () => app.player.checkInvestigate(),
  },
];

/** Those that the player can go to. */
export const openActivities = (): Activity[] =>
  activities.filter(({ pageID, isOpen }) => PageClass.getPageClass(pageID) && isOpen(app.activityMgr));

/**
 * The function is taken out of its activity and called without it, so entries of the table must
 * not use "this".
 */
export const isActivityDue = ({ isDue }: Activity): boolean => isDue?.(app.activityMgr) ?? false;
