import { app } from '../../core/app';
import { DAY } from '../../core/time';
import { Sync } from '../../net/Sync';

/** The midnight before a moment. Red dots ask for the same ones all the time. */
export class Midnight {
  private begin = 0;
  private end = 0;

  before(time: number): number {
    if (time < this.begin || time >= this.end) {
      this.begin = Sync.getDayZeroTime(time);
      // Where clocks change, not every day has 24 hours.
      this.end = Sync.getDayZeroTime(this.begin + 1.5 * DAY);
    }
    return this.begin;
  }
}

const [current, founding, opening] = [new Midnight(), new Midnight(), new Midnight()];

const now = () => app.now;
const dayOf = (begin: number) => Math.round((today() - begin) / DAY) + 1;

/** The midnight that began today. */
export const today = (): number => current.before(now());
/** The midnight before the company was founded, and the day of the company, from 1. */
export const foundingDay = (): number => founding.before(app.player.GetRegTime());
export const companyDay = (): number => dayOf(foundingDay());
/** The midnight before the server opened, and the day of the server, from 1. */
export const openingDay = (): number => opening.before(app.globalMgr.globalConfigObj.GetOpenTime());
export const serverDay = (): number => dayOf(openingDay());

/** The week of the company and its day, both from 1, and the midnight that ends it. */
export const companyWeek = (): number => Math.floor((companyDay() - 1) / 7) + 1;
export const dayOfWeek = (): number => ((companyDay() - 1) % 7) + 1;
export const weekEnd = (): number => foundingDay() + 7 * companyWeek() * DAY;
