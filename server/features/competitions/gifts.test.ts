/*
 * Drives the daily gifts through real requests to a test company: first claimed by hand, then left
 * lying until they arrive as mail. Each test sets the day's counts directly instead of playing,
 * and the clock is given back after each one, since the second test moves it.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY } from '../../game/clock';
import { enterGrown } from '../../game/testServer';

afterEach(() => {
  vi.useRealTimers();
});

test('shows and races bring their gifts once a day, when there have been enough of them', async () => {
  const player = await enterGrown('gifts');
  const { data, cars } = player.company;
  cars.SetMountDuanWei(2);
  const [shows, races] = [() => player.ask('gwzb_times_reward', 1), () => player.ask('mount_fight_award', 1)];
  // Counts of zero are answered with nothing, and so is 9, a number that names no game.
  expect([await shows(), await races(), await player.ask('gwzb_times_reward', 9)]).toEqual([[], [], []]);
  data.SetBusinessFightCount(5);
  cars.SetMountTodayFightCount(3);
  for (const claim of [shows, races]) {
    expect((await claim())[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
    expect(await claim()).toEqual([]);
  }
});

test('gifts that nobody has taken by midnight follow in letters, once', async () => {
  const player = await enterGrown('late gifts');
  const { data, cars, mails } = player.company;
  cars.SetMountDuanWei(2);
  data.SetBusinessFightCount(5);
  data.SetDailyDraftFightCount(5);
  cars.SetMountTodayFightCount(3);
  data.SetSwbSearchCount(1);
  const start = Date.now();
  for (const day of [1, 2, 3]) {
    // Only `Date` is faked, so real timers still run while the request is awaited.
    vi.useFakeTimers({ toFake: ['Date'], now: start + day * 1000 * DAY });
    await player.ask('ping_pong');
  }
  const titles = Array.from({ length: 50 }, (_, i) => mails.GetMailTitle(i));
  const late = ['商业演出', '全民选秀', '赛车', '品牌代言'];
  expect(late.map((title) => titles.filter((one) => one === title).length)).toEqual([1, 1, 1, 1]);
});
