/*
 * Checks play time against a clock stepped by hand: it moves with that clock, halts while at least
 * one reason to stop is left, and can be halted at a moment already gone by. Each test sets its
 * own start, and the clock is set back to automatic afterwards.
 */
import { afterEach, expect, it } from 'vitest';
import { PlayTime } from '../../core/PlayTime';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { host } from '../../engine/platform/host';
import { clock } from '../../engine/time/Clock';

const look = (background: boolean) => {
  host.pretend({ background });
  host.event(EngineEvent.VISIBILITY_CHANGE);
};

afterEach(() => {
  host.pretend();
  clock.automatic();
});

it('stands still while the player looks away or reads, for as long as the last reason holds', () => {
  clock.manual(5000);
  const time = new PlayTime();
  for (const frame of [60, 37, 2, 1]) clock.step(frame);
  expect([time.now, time.heard, time.at(clock.now + 7)].map(Math.round)).toEqual([100, 60, 107]);
  time.stop('alert');
  clock.step(1000);
  look(true);
  time.go('alert');
  // The alert is gone but the background still holds, so this minute adds nothing.
  clock.step(60_000);
  expect(Math.round(time.now)).toBe(100);
  look(false);
  clock.step(50);
  expect(Math.round(time.now)).toBe(150);
  time.end();
  look(true);
  expect(time.isRunning).toBe(true);
});

it('stops where the game should have stopped, though a long frame has passed that', () => {
  clock.manual(0);
  const time = new PlayTime();
  clock.step(900);
  time.stop('guide', 640);
  clock.step(900);
  expect(time.now).toBe(640);
  time.end();
});
