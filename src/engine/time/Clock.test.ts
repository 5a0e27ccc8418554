/*
 * Runs a clock on a device time held in a variable, or on faked `Date` and `performance`, and
 * checks what a frame sees of it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { Clock } from './Clock';

afterEach(() => vi.useRealTimers());

test('time stands still within a frame', () => {
  let device = 1000;
  const clock = new Clock(() => device);
  device = 1016;
  expect([clock.now, clock.frame]).toEqual([1000, 0]);
  clock.tick();
  expect([clock.now, clock.delta, clock.frame]).toEqual([1016, 16, 1]);
});

test('a device clock set back is ignored; after sleep the time is caught up', () => {
  vi.useFakeTimers({ now: 1_000_000, toFake: ['Date', 'performance'] });
  const clock = new Clock();
  const start = clock.now;
  vi.advanceTimersByTime(100);
  clock.tick();
  expect(clock.now - start).toBe(100);

  // Only the wall clock goes back; `performance` keeps counting, so the offset stays as it is.
  vi.setSystemTime(500_000);
  clock.tick();
  expect(clock.now - start).toBe(100);

  vi.setSystemTime(start + 3_600_000);
  clock.tick();
  expect(clock.now - start).toBe(3_600_000);
});

test('a test moves time by hand and gives it back without a leap for those who measure it', () => {
  let device = 5_000_000;
  const clock = new Clock(() => device);
  clock.manual(0);
  device += 100;
  clock.tick();
  expect(clock.now).toBe(0);
  clock.step(40);
  expect([clock.now, clock.elapsed]).toEqual([40, 40]);
  // Sets `now` directly instead of through `advanceTo`, so the leap from 40 to today's epoch time
  // never enters `elapsed`.
  clock.automatic();
  expect(clock.now).toBeGreaterThan(1_000_000);
  expect(clock.elapsed).toBe(40);
});

test('knows when an event happened that had to wait, unless its device counts otherwise', () => {
  const clock = new Clock(() => 5000);
  // Ages below zero or from 1000 ms up count as none, so only 80 is taken off.
  const ages = [0, 80, 90_000, -300].map((age) => Math.round(clock.timeOf(performance.now() - age)));
  expect(ages).toEqual([5000, 4920, 5000, 5000]);
  expect(clock.timeOf(Number.NaN)).toBe(5000);
});
