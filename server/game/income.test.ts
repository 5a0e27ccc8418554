/*
 * Moves a faked clock and compares what a company earns with its income per minute.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { DAY } from './clock';
import { enter } from './testServer';

afterEach(() => void vi.useRealTimers());

test('a company earns by the minute, and for some hours while nobody plays', async () => {
  // Only the date is faked, so real timers still run while the test awaits answers.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2024, 4, 6, 12) });
  const player = await enter('anna');
  const { data } = player.company;
  const income = data.GetBanknoteBenefit();
  const earnedAfter = async (seconds: number) => {
    const before = data.GetBanknote();
    vi.setSystemTime(Date.now() + 1000 * seconds);
    await player.ask('ping_pong');
    return data.GetBanknote() - before;
  };
  const minutes = [];
  // The 59 seconds pay nothing yet still count: one more second completes the minute.
  for (const seconds of [59, 1, 600, 7 * DAY]) minutes.push((await earnedAfter(seconds)) / income);
  // VIP 1 adds an hour.
  expect(minutes).toEqual([0, 1, 10, 13 * 60]);
});
