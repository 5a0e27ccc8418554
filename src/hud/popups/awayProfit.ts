import { HOUR } from '../../core/time';
import { TemplateStore } from '../../templates/TemplateStore';

/** Hours that count without a VIP level. */
const HOURS = 12;

const addedHours = (vip: number): number => TemplateStore.getVipTempById(vip)?.add_time ?? 0;

/** What an absence brings, in seconds, and how many hours of it count at most. */
export function awayProfit(away: number, income: number, vip: number): { profit: number; limit: number } {
  const limit = HOURS + addedHours(vip);
  return { profit: Math.floor(Math.min(away / HOUR, limit) * income), limit };
}

/**
 * The first VIP level above the player's that gives more hours, and how many. The highest level tells of itself; none
 * if all others give no more.
 */
export function moreHours(vip: number): [level: number, hours: number] | undefined {
  if (!TemplateStore.getVipTempById(vip + 1)) return [vip, addedHours(vip)];
  for (let level = vip + 1; TemplateStore.getVipTempById(level); level++)
    if (addedHours(level) > addedHours(vip)) return [level, addedHours(level)];
  return undefined;
}
