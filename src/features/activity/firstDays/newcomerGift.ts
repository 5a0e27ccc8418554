/*
 * Joins the gift row of a day, counted from 0, with the progress that counts for it, so that a
 * caller learns at once whether the target is reached.
 */
import { app } from '../../../core/app';
import { Sync } from '../../../net/Sync';
import { companyDay } from '../../../objects/global/days';
import { TemplateStore } from '../../../templates/TemplateStore';

const WAITS_FOR_HOUR = 1;

/** The day of the company, from 0. */
export const giftDay = (): number => companyDay() - 1;
export const isGiftTaken = (day: number): boolean => app.activityMgr.GetActNewPlayerBit(day);

export function newcomerGift(day: number) {
  // Rows count from 1, so day 0 reads row 1.
  const row = TemplateStore.getKf_xslbTempById(day + 1);
  if (!row) return undefined;
  const isHour = row.type === WAITS_FOR_HOUR;
  const progress = isHour ? Sync.getHours(app.now * 1000) : app.activityMgr.GetActNewPlayer(day);
  return { ...row, isHour, progress, isReached: progress >= row.target };
}
