import { DAY } from '../../src/core/time';

export { DAY, HOUR, MINUTE, WEEK } from '../../src/core/time';

/** The time in seconds, as everything that a company has keeps it. */
export const now = () => Math.floor(Date.now() / 1000);

/** The last midnight that began a Monday. */
export function monday(): number {
  const date = new Date();
  const day = (date.getDay() + 6) % 7;
  return new Date(date.getFullYear(), date.getMonth(), date.getDate() - day).getTime() / 1000;
}

/** The last midnight before a time, in seconds: days begin where the server stands. */
export const midnight = (time = Date.now() / 1000): number =>
  new Date(time * 1000).setHours(0, 0, 0, 0) / 1000;
/** The number of a day: what the server makes up is the same for all of it. */
export function today(time = Date.now() / 1000): number {
  const date = new Date(time * 1000);
  return Date.UTC(date.getFullYear(), date.getMonth(), date.getDate()) / (1000 * DAY);
}
