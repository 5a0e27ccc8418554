import { HOUR, MINUTE } from '../../../core/time';
import { Sync } from '../../../net/Sync';

/** What a day of company awards has: times as 1930 for 19:30, and what each award is given for. */
export interface AwardDay {
  readonly nomination_time: readonly number[];
  readonly prize_time: readonly number[];
  themeAt(index: number): number;
  eventAt(index: number): number;
}

/** Until its nominations, until its prize, and while that is given. */
export const AwardState = { NOMINATING: 0, WAITING: 1, GIVING: 2, OVER: 3 } as const;

const CEREMONY = HOUR / 2;
/** The awards can be visited from 9:00 until 23:30. */
const [OPENS, CLOSES] = [32400, 84600];

/** Seconds since midnight of a time as 1930. */
export const secondsAt = (time: number): number => Math.floor(time / 100) * HOUR + (time % 100) * MINUTE;

/** How an award stands, until when, its theme, its event and its number; after the last one only when the first begins. */
export function awardState(day: AwardDay, now: number): number[] {
  const midnight = Sync.getDayZeroTime(now);
  const time = now - midnight;
  for (const [i, nomination] of day.nomination_time.entries()) {
    const nominated = secondsAt(nomination);
    const given = secondsAt(day.prize_time[i]);
    const ends = [nominated, given, given + CEREMONY];
    const state = ends.findIndex((end) => time <= end);
    if (state >= 0) return [state, midnight + ends[state], day.themeAt(i), day.eventAt(i), i];
  }
  return [AwardState.OVER, day.nomination_time[0] ?? 0];
}

export function isVisitable(time: number): boolean {
  const passed = time - Sync.getDayZeroTime(time);
  return passed >= OPENS && passed < CLOSES;
}
