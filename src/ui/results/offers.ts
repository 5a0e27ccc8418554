import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { timer } from '../../engine/time/Timer';
import { PlayerData } from '../../objects/player/PlayerData';
import type { PageBase } from '../page/PageBase';
import { PageClass, type PageOf } from '../registry/PageClass';
import { PageId } from '../registry/PageId';
import { currentQuest, isGuided } from '../root/gates';

interface Offer {
  /** Set in the player's own data once he has been offered it. */
  flag: number;
  /** The main quest that has to be done. */
  quest: number;
  /** Whoever has a lower VIP level is offered nothing. */
  vip?: number;
  /** The page that it opens: the offer waits until the code of that has loaded. */
  page?: number;
  make(): void;
}

const STAR_FUND = 2;
const FOREVER = 1;
const LOOK_EVERY = 500;

/**
 * Opens a page that the player has not asked for. Afterwards the hand points at the main quest again. If he has gone on
 * while it loaded, it waits until he is free.
 */
export function offer<Id extends number>(page: Id, fill?: (page: PageOf<Id>) => void): void {
  const { general } = app.uiRoot;
  let isLate = false;
  general.open(
    page,
    (opened) => {
      isLate = general.getTopKey() !== page;
      fill?.(opened);
      if (isLate) (opened as PageBase).close();
    },
    () => (isLate ? whenFree(() => offer(page, fill)) : app.guideMgr.delayAddShow()),
  );
}
const open = (page: number) => () => offer(page);

/** What a player is offered once, after main quests. */
const offers: Readonly<Record<string, Offer>> = {
  checkFirstCharge: {
    flag: ClientData.GUID_FIRST_CHARGE,
    quest: 16,
    make: () => app.singerMgr.checkPage(),
  },
  checkMonthCardPush: {
    flag: ClientData.GUID_MONTH_CARD,
    quest: 54,
    page: PageId.ACTIVITY_YK_PAGE,
    make() {
      const { BIT_BUY_YUE_KA1, BIT_BUY_YUE_KA2 } = PlayerData;
      const player = app.player;
      const hasCard = [BIT_BUY_YUE_KA1, BIT_BUY_YUE_KA2].some((card) => player.GetPlayerBit(card));
      if (!hasCard) open(PageId.ACTIVITY_YK_PAGE)();
    },
  },
  checkQYFLPop: {
    flag: ClientData.GUID_QYFL_CKQ,
    quest: 69,
    page: PageId.QIYEFULI_PAGE,
    make: open(PageId.QIYEFULI_PAGE),
  },
  checkStarJiJinPush: {
    flag: ClientData.GUID_YRJJ_PUSH,
    quest: 112,
    vip: 3,
    make: () => offer(PageId.JIJIN_MASS_PAGE, (page) => page.setData(STAR_FUND)),
  },
  checkTonggaoPush: { flag: ClientData.GUID_TONGGAO_PUSH, quest: 172, make: () => isBuyTQ(3) },
  checkMxglPush: { flag: ClientData.GUID_MXGL_PUSH, quest: 148, vip: 2, make: () => isBuyTQ(1) },
};

/** Who waits with offers until nothing else wants the player. */
const waits = {};
/** The main quest during which he has read of a new company level. */
let eventful: number | undefined;

/**
 * Makes the next offer whose quest is done, each once in the player's life, and the others after it. While a guide leads
 * him, or another page is open, they wait. Returns whether it has made one.
 */
export function makeOffers(): boolean {
  const player = app.player;
  const known = app.clientDataRemoteMgr;
  timer.clear(waits, makeOffers);
  const due = Object.values(offers).filter(
    ({ flag, quest, page }) =>
      !known.getCommonBit(flag) && player.GetZhuXianBit(quest) && (!page || PageClass.getPageClass(page)),
  );
  if (due.length > 0) timer.once(LOOK_EVERY, waits, makeOffers);
  if (!isCalm()) return false;
  for (const { flag, vip = 0, make } of due) {
    known.setCommonBit(flag);
    if (player.GetVip() < vip) continue;
    make();
    return true;
  }
  return false;
}

/** The player has enough to read until he has done the main quest, if he still has one: no offer comes before. */
export function putOffOffers(): void {
  eventful = currentQuest()?.id;
}

const isCalm = () => isFree() && app.player.GetZhuXianId() !== eventful;

/** Makes an offer as soon as nothing else wants the player. */
export function whenFree(show: () => void): void {
  if (isCalm()) show();
  else timer.once(LOOK_EVERY, waits, whenFree, [show], false);
}

/** The player leaves the game. */
export function endOffers(): void {
  eventful = undefined;
  timer.clearAll(waits);
}

/** Whoever is led somewhere, or reads what he has got, must not be held up. */
export function isFree(): boolean {
  const { general, topUnder } = app.uiRoot;
  return !app.guideMgr.isLeading && !topUnder.isOpened(PageId.COMMON_REWARD_PAGE) && !general.isHavePage;
}

/** Offers a privilege, unless the player has it now. */
function isBuyTQ(privilege: number): void {
  const end = app.player.GetPrivilegeGiftTime(privilege);
  if (end !== FOREVER && end <= app.now) open(PageId.GIFTS_PRIVILEGE_PAGE)();
}

/** Shows offers that have just begun. */
export function pushXianShiGift(): void {
  const { general, topUnder } = app.uiRoot;
  const begun = app.activityMgr.xianshiPush;
  if (begun.length === 0) return;
  general.close(PageId.ITEM_GET_TUJING);
  if (isGuided() || general.isOpened(PageId.ACTIVITY_TIME_LIMIT_PAGE)) return;
  // On the top layer it would cover what he buys there.
  topUnder.open(PageId.ACTIVITY_TIME_LIMIT_PAGE, (page) => page.setData(structuredClone(begun)));
}
