import { app } from '../../core/app';
import { ClientData } from '../../core/platform/ClientData';
import { LocalStorageMgr } from '../../core/platform/LocalStorageMgr';
import { DAY, HOUR } from '../../core/time';
import { Sync } from '../../net/Sync';
import { companyDay, foundingDay, Midnight, today } from '../../objects/global/days';
import { ActivityData } from '../../objects/player/ActivityData';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import type { ActivityRow, ActivityTimeRecord } from './ActivityTimeRecord';

const { ACT_TYPE_RI_LI_BAO, ACT_TYPE_ZHOU_LI_BAO, ACT_TYPE_YUE_LI_BAO } = ActivityData;
const { BIT_BUY_YUE_KA1, BIT_BUY_YUE_KA2, BIT_RECHARGE_YUE_KA1, BIT_RECHARGE_YUE_KA2 } = PlayerData;
const DIAMOND = 1;
/** The privilege that belongs to gigs. */
const GIG_PRIVILEGE = 3;
/** Of the simple gifts, the one that consecutive recharges begin with. */
const BASE_GIFT = 1;
const FIRST_RECHARGE_DAYS = [0, 1, 2] as const;
const firstPayment = new Midnight();
const PUSHED_GIFTS = 10;
/** The gift of the day waits for an hour. */
const WAITS_FOR_HOUR = 1;

/** An offer that the server pushes for a while. */
export interface PushGiftEntry {
  readonly index: number;
  readonly time: number;
  readonly id: number;
  readonly val: number;
  /** The player has seen it. */
  readonly flag: boolean;
}

const activity = () => app.activityMgr;

// Gifts of the gift hall, by their rows.

/** A gift of the day that costs nothing. */
export const hasDailyGift = (rows: readonly ActivityRow[]): boolean => rows.some(isDailyGiftFree);
const isDailyGiftFree = ({ id, goal }: ActivityRow) => goal <= 0 && app.player.GetLocalDailyGiftVal(id) === 0;

/** A reward for all that the player has paid since the activity began. */
export const hasTotalReward = (rows: readonly ActivityRow[]): boolean => rows.some(isTotalReached);
const isTotalReached = ({ bit, goal }: ActivityRow) =>
  !activity().GetActLeiJiFlag(bit) && activity().GetActLeiJi() >= goal;

/** The gift for today's payment has not been looked at today, or can be taken. */
export function hasRechargeGift(rows: readonly ActivityRow[]): boolean {
  const [taken, tier] = [app.player.GetDailyRechargeGift(0), app.player.GetDailyRechargeGift(1)];
  if (taken > 0) return false;
  const seen = app.localStorageMgr.getItem(LocalStorageMgr.GIFT_DAY_RECHARGE_OPEN);
  return seen !== dateOf(today()) || app.player.GetTodayRecharge() >= (rows[tier - 1]?.cost ?? Infinity);
}

let [dated, date] = [0, ''];
function dateOf(midnight: number): string {
  if (midnight !== dated) [dated, date] = [midnight, Sync.getTimeStr1(midnight * 1000)];
  return date;
}

/** Payments on several days. */
export const hasConsecutiveReward = (rows: readonly ActivityRow[]): boolean =>
  !app.player.GetHdSimpleGiftBase(BASE_GIFT) || rows.some(isSeriesReached);
const isSeriesReached = ({ bit, goal }: ActivityRow) =>
  !activity().GetActTianTianFlag(bit) && activity().GetActTianTian(bit) >= goal;

/** A privilege that the player can buy for diamonds. */
export const hasPrivilege = (rows: readonly ActivityRow[]): boolean => rows.some(isPrivilegeLeft);
const isPrivilegeLeft = ({ id, cost }: ActivityRow) =>
  cost?.[0] === DIAMOND &&
  app.player.GetPrivilegeGiftTime(id) === 0 &&
  (id !== GIG_PRIVILEGE || isOpen(SystemId.SYS_YRTG));

// Packs of the operators: of the day, the week, the month, and limited ones.

/** How often the player has bought a pack. Limited ones are not counted. */
export function boughtPacks(type: number, bit: number): number {
  if (type === ACT_TYPE_RI_LI_BAO) return activity().GetActRiLiBao(bit);
  if (type === ACT_TYPE_ZHOU_LI_BAO) return activity().GetActZhouLiBao(bit);
  return type === ACT_TYPE_YUE_LI_BAO ? activity().GetActYueLiBao(bit) : 0;
}

/** A pack that costs nothing, or is paid already. */
export function hasPack({ isOpen: runs, type, temp }: ActivityTimeRecord): boolean {
  if (!runs) return false;
  const isPaid = type === ACT_TYPE_RI_LI_BAO && activity().GetActRiLiBaoPayTime() > app.now;
  for (const { bit, count, goal } of temp)
    if ((isPaid || goal <= 0) && boughtPacks(type, bit) < (count || 1)) return true;
  return false;
}

// Gifts that the server pushes.

/** Those that still run, the next to end first. */
export function pushedGifts(): PushGiftEntry[] {
  const now = app.now;
  return Array.from({ length: PUSHED_GIFTS }, (_, index) => ({
    index,
    time: app.player.GetPushGiftTime(index),
    id: app.player.GetPushGiftId(index),
    val: app.player.GetPushGiftVal(index),
    flag: app.player.GetReadPushGiftBit(index),
  }))
    .filter(({ time }) => time >= now)
    .sort((a, b) => a.time - b.time);
}

// Rewards of the main screen.

/** What the first payment brings, a part each day; before it, the offer as long as it is new today. */
export function hasFirstRecharge(): boolean {
  const paid = activity().GetActShouChongTime();
  const seen = app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_CLICK_FIRSTCHARGE_TIME);
  if (paid === 0) return seen < today();
  const days = (today() - firstPayment.before(paid)) / DAY;
  for (const day of FIRST_RECHARGE_DAYS) if (day <= days && !activity().GetActShouChongFlag(day)) return true;
  return false;
}
export const hasTakenFirst = (): boolean =>
  FIRST_RECHARGE_DAYS.some((day) => activity().GetActShouChongFlag(day));

export const hasSilverCard = (): boolean => app.player.GetPlayerBit(BIT_BUY_YUE_KA1);
export const hasGoldCard = (): boolean => app.player.GetPlayerBit(BIT_BUY_YUE_KA2);
/** The reward of the day of a monthly card. */
export const hasCardReward = (): boolean =>
  (hasSilverCard() && !app.player.GetPlayerBit(BIT_RECHARGE_YUE_KA1)) ||
  (hasGoldCard() && !app.player.GetPlayerBit(BIT_RECHARGE_YUE_KA2));

/** The gift of the lowest VIP level that the player has not taken: others have to wait for it. */
export function hasVipGift(): boolean {
  const vip = app.player.GetVip();
  for (const { vip_level, buy_vip_gift: cost } of TemplateStore.data.tb_vip) {
    if (vip_level > vip || app.player.GetVipAwardBit(vip_level - 1)) continue;
    return cost[1] <= 0 || app.itemMgr.getMaterialCount(cost[0]) >= cost[1];
  }
  return false;
}

/** The gift of one of the company's first days. */
export function hasNewcomerGift(): boolean {
  const day = companyDay() - 1;
  const row = TemplateStore.getKf_xslbTempById(day + 1);
  if (!row || activity().GetActNewPlayerBit(day)) return false;
  if (row.type === WAITS_FOR_HOUR) return app.now >= foundingDay() + day * DAY + row.target * HOUR;
  return activity().GetActNewPlayer(day) >= row.target;
}
