import { app } from '../../core/app';
import { DAY } from '../../core/time';
import { PlayerData } from '../../objects/player/PlayerData';
import { TemplateStore } from '../../templates/TemplateStore';

const { BIT_IS_BUY_ZHANLING } = PlayerData;
const FUND_BOUGHT = 0;
/** A star fund pays for so many days; the marks of each begin with a slot of their own. */
const FUND_DAYS = 14;
const MARKS = 32;
/** Staff, artists, tutors and cars, each with a golden and a red fund. */
const STAR_FUNDS = [1, 2, 3, 4] as const;
const [GOLD, RED] = [0, 1];

const activity = () => app.activityMgr;

/** What the diamond fund pays when the company grows. The first half is free. */
export function hasDiamondReward(): boolean {
  const level = app.player.GetCompanyLv();
  const isBought = activity().GetActJiJinFlag(FUND_BOUGHT);
  for (const row of TemplateStore.data.tb_jijin ?? []) {
    if (level < row.level) continue;
    if (!activity().GetActJiJinBaseFlag(row.id)) return true;
    if (isBought && !activity().GetActJiJinFlag(row.id)) return true;
  }
  return false;
}

/** What everybody gets when enough players of the server have bought that fund. */
export function hasWelfare(): boolean {
  const sold = fundsSold();
  for (const { id, num } of TemplateStore.data.tb_jijin_fl ?? [])
    if (sold >= num && !activity().GetActJiJinCountFlag(id - 1)) return true;
  return false;
}
export const fundsSold = (): number => app.globalMgr.globalObj.GetJiJinBuyTatalCount();

/** What the pass brings for points. */
export function hasPassReward(): boolean {
  const points = app.player.GetZhanLingExp();
  const isBought = app.player.GetPlayerBit(BIT_IS_BUY_ZHANLING);
  for (const { id, fraction } of TemplateStore.data.tb_jj_qypp_reward ?? []) {
    if (points < fraction) continue;
    if (!app.player.GetZhanLingBit(id - 1)) return true;
    if (isBought && !app.player.GetZhanLingPayBit(id - 1)) return true;
  }
  return false;
}

// Funds for artists and others: each pays something on 14 days.

/** The day of a star fund, counted back from its end. */
export const fundDay = (kind: number): number =>
  FUND_DAYS - Math.floor((app.player.JiJinEndTime(kind) - app.now) / DAY);

export function hasStarReward(kind: number, variant: number): boolean {
  const issue = app.player.JiJinQiShu(kind);
  const slot = 2 * (kind - 1) + variant;
  if (issue === 0 || app.player.GetJiJinBuyTime(slot) === 0) return false;
  const order = variant === RED ? app.player.JiJinOrderIdRed(kind) : app.player.JiJinOrderIdGold(kind);
  const isOffered = (TemplateStore.data.tb_star_jijin ?? []).some(
    (row) => row.time === issue && row.type === kind && row.star_type === variant + 1 && row.order === order,
  );
  const last = Math.min(fundDay(kind), FUND_DAYS);
  for (let day = 0; isOffered && day < last; day++)
    if (!app.player.GetJiJinAwardBit(MARKS * slot + day)) return true;
  return false;
}

export const hasRewardOfKind = (kind: number): boolean =>
  hasStarReward(kind, GOLD) || hasStarReward(kind, RED);
export const hasAnyStarReward = (): boolean => STAR_FUNDS.some(hasRewardOfKind);
