import { DAY } from '../../../core/time';
import { Sync } from '../../../net/Sync';

const { SUNDAY } = Sync;

/** Midnight after the next Sunday, when the markets begin to ask for other genres. */
function periodEnd(seconds: number): number {
  const weekday = Sync.getTimeWeekDay(seconds * 1000);
  const rest = weekday === SUNDAY ? 1 : 8 - weekday;
  return Sync.getDayZeroTime(seconds) + rest * DAY;
}

/** How long that takes. */
export const getOverseaEndTime = (now: number): number => periodEnd(now) - now;

/** A name of the period, for those who want to know whether it is still the same. */
export const getOverseaWeekStr = (time: number): string => Sync.getTimeStr(periodEnd(time) * 1000);
