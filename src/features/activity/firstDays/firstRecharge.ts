import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import { Sync } from '../../../net/Sync';

export const DAYS = [0, 1, 2] as const;

/** The player has paid for something, ever. */
export const hasRecharged = (): boolean => app.activityMgr.GetActShouChongTime() > 0;
export const isDayTaken = (day: number): boolean => app.activityMgr.GetActShouChongFlag(day);

/** The days whose reward waits, from 0: the first at once, each other one after a midnight. */
export function waitingDays(): number[] {
  const begin = Sync.getDayZeroTime(app.activityMgr.GetActShouChongTime());
  const isReached = (day: number) => app.now > begin + day * DAY;
  return hasRecharged() ? DAYS.filter((day) => isReached(day) && !isDayTaken(day)) : [];
}
