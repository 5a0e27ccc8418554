import { app } from '../../../../core/app';
import { DAY } from '../../../../core/time';
import { Sync } from '../../../../net/Sync';

/** How long the records of today can still be made: the show takes place at midnight. */
export function untilAward(): string {
  const now = app.now;
  return `距离颁奖：${Sync.getTimeShortStr2(Sync.getDayZeroTime(now + DAY) - now)}`;
}
