import { app } from '../../core/app';
import { logd } from '../../core/log';
import type { Node } from '../../engine';
import { TemplateStore } from '../../templates/TemplateStore';
import type { PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { openGuild, openStores, openTrips } from '../root/openPage';

/** Where a way leads. */
interface Way {
  /** The system that must be open; whoever lacks it reads what it takes. */
  system?: number;
  page?: number;
  /** What the page is told when it opens. */
  told?: unknown;
  /** Any other way to get there. */
  go?: () => void;
}

const [ACTIVITY_XYZM, ACTIVITY_DJZY] = [2, 3];

/** Ways that the game does not take as they stand in the table, by id. */
const special: Readonly<Record<number, Way>> = {
  ...same([16, 39, 40, 75], { go: openStores }),
  ...same([30, 31, 32], { go: openGuild }),
  ...same([67, 77, 78, 79], { go: openGifts }),
  11: { system: 4, page: PageId.SELECT_CARD },
  17: { system: 20, page: PageId.TONGGAO_PAGE },
  18: { system: 8, page: PageId.PVE_YZ_MQTZ_PAGE },
  19: { system: 40, page: PageId.SELECT_XHYC_PAGE },
  20: { system: 11, page: PageId.DRAFT_MAIN_PAGE },
  21: { system: 12, page: PageId.SHANGYEYANCHU_MAIN_PAGE },
  22: { system: 14, page: PageId.MUSIC_FESTIVAL_MAIN_PAGE },
  23: { page: PageId.ZHUANJI_DABANG_PAGE },
  25: { system: 16, page: PageId.AVENUE_ENTRANCE_PAGE },
  42: { system: 13, page: PageId.BUSINESS_MAIN_PAGE },
  43: { system: 28, page: PageId.GEQU_CREATE },
  46: { system: 32, page: PageId.SELECT_TUTOR_PAGE },
  48: { system: 30, page: PageId.OVERSEA_PUBLISH },
  54: { page: PageId.PLANE_MAIN_PAGE },
  55: { system: 57, go: openTrips },
  56: { system: 73, page: PageId.CAR_SHOW_PAGE },
  57: { system: 6, page: PageId.STAR_MAIN_PAGE },
  58: { system: 58, page: PageId.TUTOR_LIST_PAGE },
  59: { system: 29, page: PageId.RECORD_LIST },
  61: { system: 17, go: openFanClubs },
  63: { go: () => openTab(PageId.SEVENDAY_TARGET_PAGE, 0) },
  66: { system: 23, page: PageId.STAFF_MAIN_PAGE, told: 1 },
  69: { system: 75, page: PageId.CAR_MAIN_PAGE },
  76: { system: 75, page: PageId.CAR_MAIN_PAGE, told: 1 },
  83: { go: openWishes },
  84: { go: () => openDjNight(2) },
  85: { go: () => openDjNight(0) },
  86: { system: 85, go: openWorldDraft },
  87: { go: openMarket },
  88: { go: openRush },
  89: { system: 86, page: PageId.ZHENGJIAOHUI3_PAGE },
};

/** Goes on with the recording, wherever it is. These need no row. */
const recording = [13, 45];

/** Leads the player to where he gets something: to the page of a row of `tb_tujing`. */
export function gotoOrderPageByPath(id: number): void {
  if (recording.includes(id)) {
    app.musicMgr.updateMusicProcess();
    return;
  }
  const row = TemplateStore.getTujingTempById(id);
  if (!row) logd('配置有误', id);
  else if (!row.class?.length) logd('没有目的页', id);
  else follow(special[id] ?? { system: row.system, page: row.class[0], told: row.class[1] || 0 });
}

function follow({ system, page, told, go }: Way): void {
  if (system && !app.guideMgr.getSysopen(system)) return;
  if (page !== undefined) open(page, told);
  else go?.();
}

/** A page that is open already only comes to the front. */
function open(page: number, told?: unknown, behind?: Node): void {
  const tell = (opened: PageOf<number>) => {
    if (told !== undefined) opened.setData?.(told);
  };
  app.uiRoot.general.open<number>(page, tell, null, behind);
}

function openTab(page: number, tab: number, told?: unknown): void {
  const held = app.uiRoot.general.getPage<number>(page);
  if (held?.view) held.selectTabOut(tab);
  else open(page, told);
}

function openGifts(): void {
  if (app.activityMgr.isHaveDaiYuan) open(PageId.ACT_GIFT_PAGE);
  else app.showTip('不在活动时间');
}

function openWishes(): void {
  if (app.activityMgr.getYysdDataByType(ACTIVITY_XYZM)) openTab(PageId.ACTIVITY_XYZM_MAIN_PAGE, 1, 1);
  else app.showTip('活动未开启~');
}

function openDjNight(tab: number): void {
  if (app.activityMgr.getYysdDataByType(ACTIVITY_DJZY)) openTab(PageId.ACTIVITY_DJZY_MAIN_PAGE, tab, tab);
  else app.showTip('活动未开启~');
}

function openWorldDraft(): void {
  open(app.dingliuMgr.mainPage);
}

function openMarket(): void {
  if (app.player.GetMarkHoldTime() <= 0) open(PageId.SHICHANGZHANLING_PAGE);
}

function openRush(): void {
  if (app.activityMgr.getMassesRankTime() > 0) open(PageId.MASSES_RANK_PAGE);
}

/** The fan clubs, or the first of them to be founded. `behind` is a window that is hidden meanwhile. */
export function openFanClubs(behind?: Node): void {
  const stars = app.starMgr;
  const [founder] = stars.starListSortWithFans;
  const found = () => void app.open(PageId.PUB_HYH_CREATE_PAGE, founder, false);
  if (stars.starListSortByHyh.length > 0 || stars.checkHaveCreateHyh())
    open(PageId.PUB_HYH_MAIN_PAGE, undefined, behind);
  else if (founder)
    app.uiRoot.alert('我们需要建立后援会来维系、发展艺人的粉丝团体', found, '前 往', null, false);
  else app.showTip('暂无可以创建的粉丝群体');
}

function same(ids: readonly number[], way: Way): Record<number, Way> {
  return Object.fromEntries(ids.map((id) => [id, way]));
}
