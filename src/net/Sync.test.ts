/*
 * Drives Sync with a clock stepped by hand and a Network whose request for the time is a spy.
 * Answers go in through the network's dispatch, so they reach Sync only between init and dispose.
 * The other tests call the static helpers for dates and durations, which keep no state of their
 * own.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppServices, app, setApp } from '../core/app';
import { clock } from '../engine/time/Clock';
import { Network } from './Network';
import { Sync } from './Sync';

let sync: Sync;
const ask = vi.fn();

beforeEach(() => {
  clock.manual(1_700_000_000_000);
  setApp({ network: new Network('test') } as AppServices);
  app.network.call_sync_mstime = ask;
  sync = new Sync();
  sync.init();
});
afterEach(() => {
  clock.automatic();
  ask.mockClear();
});

const tell = (time_now: number) =>
  app.network.disptchHanlder(6, { mstime_now: 5000, time_now, open_time: 0 });

test('the time goes on from what the server said', () => {
  tell(1000);
  clock.step(2500);
  expect([sync.serverTimeBys, sync.systemRunTimeByms]).toEqual([1002.5, 7500]);
  sync.dispose();
  tell(2000);
  expect(sync.serverTimeBys).toBe(1002.5);
});

test('an unknown time is that of the device, and asked for twice a minute at most', () => {
  sync.update(16);
  expect(ask).not.toHaveBeenCalled();
  const frames = (count: number) => {
    for (let i = 0; i < count; i++) {
      expect(sync.serverTimeBys).toBeCloseTo(Date.now() / 1000, 0);
      sync.update(100);
    }
  };
  // The first read notes that the time is wanted, and no wait is left, so this frame asks at once.
  // The wait is then 30000 ms: 299 frames of 100 leave 100 of it, and the next frame asks again.
  frames(1);
  expect(ask).toHaveBeenCalledExactlyOnceWith(0, 0, 0);
  frames(299);
  expect(ask).toHaveBeenCalledTimes(1);
  frames(1);
  expect(ask).toHaveBeenCalledTimes(2);
});

test('a device that leaps in time asks what it is', () => {
  tell(1000);
  clock.step(9 * 3_600_000);
  const { network } = app;
  Object.defineProperty(network, 'connected', { value: true });
  // The clock has moved nine hours, but update judges by the elapsed time it is given: 100 is
  // below the limit of 5000, nine hours are not. A leap counts only while the network is
  // connected.
  sync.update(100);
  expect(ask).not.toHaveBeenCalled();
  sync.update(9 * 3_600_000);
  expect(ask).toHaveBeenCalledOnce();
});

test('dates', () => {
  const ms = new Date(2024, 2, 5, 9, 7, 2, 15).getTime();
  expect([
    Sync.getTimeStr(ms),
    Sync.getTimeStr1(ms),
    Sync.getTimeStr2(ms),
    Sync.getTimeStr7(ms / 1000),
    Sync.getTimeShortStr1(ms),
  ]).toEqual(['2024-3-5 09:07:02', '2024-03-05', '3月5日 09:07', '3月5日', '9:7:2:15']);
  expect(Sync.getTimeWeekDay(ms)).toBe(Sync.TUESDAY);
});

test('a day begins at midnight', () => {
  const day = (...time: [number, number, number]) => new Date(2024, 1, 11, ...time).getTime() / 1000;
  expect(Sync.getDayZeroTime(day(23, 59, 59))).toBe(day(0, 0, 0));
  expect(Sync.getDaySomeTime(5, 30, day(9, 0, 1))).toBe(day(5, 30, 0));
  expect(Sync.getDaySomeTime(0, 0)).toBe(Sync.getDayZeroTime(clock.now / 1000));
  expect(Sync.IsSameday(day(0, 0, 0), day(23, 59, 59))).toBe(true);
  expect(Sync.IsSameday(day(0, 0, 0), new Date(2024, 11, 1).getTime() / 1000)).toBe(false);
});

test('days are counted by the calendar where clocks change', () => {
  const time = (date: string) => Date.parse(date) / 1000;
  const [summer, winter] = [time('2027-03-28T02:00+01:00'), time('2027-10-31T03:00+02:00')];
  // The tests share the time zone of their process.
  const offset = vi.spyOn(Date.prototype, 'getTimezoneOffset').mockImplementation(function (this: Date) {
    const now = this.getTime() / 1000;
    return now >= summer && now < winter ? -120 : -60;
  });
  // From 15 March 00:00 to 29 March 00:20 only 13 days 23:20 pass; the offset going from -60 to
  // -120 adds the hour back, which makes 14. In autumn 15 days 0:20 lose an hour and are floored
  // to 14.
  expect(Sync.getDaysBetween(time('2027-03-15T00:00+01:00'), time('2027-03-29T00:20+02:00'))).toBe(14);
  expect(Sync.getDaysBetween(time('2027-10-18T00:00+02:00'), time('2027-11-01T23:20+01:00'))).toBe(14);
  offset.mockRestore();
});

// The last two columns part where a unit is 0: for 86460 getTimeShortStr8 skips the empty hours
// and gives 1天01分, while getTimeShortStr9 keeps the unit right below the days and gives 1天00时.
test.each([
  [0, '0秒', '0秒', '00秒', '00秒'],
  [65, '1分5秒', '1分钟', '01分', '01分05秒'],
  [3600, '1时0秒', '1小时', '01时', '01时00分'],
  [3665, '1时1分5秒', '1小时', '01时01分', '01时01分'],
  [86399, '23时59分59秒', '23小时', '23时59分', '23时59分'],
  [86400, '1天0秒', '1天', '1天', '1天00时'],
  [86460, '1天1分0秒', '1天', '1天01分', '1天00时'],
  [90061, '1天1时1分1秒', '1天', '1天01时', '1天01时'],
])('%d seconds in words', (seconds, ...texts) => {
  expect([
    Sync.getTimeShortStr5(seconds),
    Sync.getTimeShortStr6(seconds),
    Sync.getTimeShortStr8(seconds),
    Sync.getTimeShortStr9(seconds),
  ]).toEqual(texts);
});

test('durations as figures', () => {
  // Fractions are cut off, not rounded, so 359999.9 stays below 100 hours. Two digits are a
  // minimum: 100 keeps its three.
  expect([3725, 359999.9, 360000].map(Sync.getTimeShortStr2)).toEqual(['01:02:05', '99:59:59', '100:00:00']);
  expect(Sync.getTimeShortStr3(3725)).toBe('62:05');
});
