/*
 * Drives sequences with a clock moved by hand and notes in `told` what ran, to pin down the order
 * of steps, skipping, cancelling and failing.
 */
import { beforeEach, expect, it, vi } from 'vitest';
import { clock } from '../../engine/time/Clock';
import { Timer, timer } from '../../engine/time/Timer';
import { Sequence } from './Sequence';

/**
 * One call is one frame, however long: the clock jumps, then the timer updates once.
 */
const pass = (ms: number) => {
  clock.step(ms);
  timer.update();
};

let told: string[];
const tell = (text: string) => () => void told.push(text);

beforeEach(() => {
  clock.manual();
  // Refilled in place, because `Sequence` uses this same imported object.
  Object.assign(timer, new Timer());
  told = [];
});

it('runs each step once, in the order of their times, also when a slow frame passes several', () => {
  const show = new Sequence(null, [
    [500, tell('c')],
    [100, tell('a')],
    [120, tell('b')],
  ]);
  pass(99);
  expect(told).toEqual([]);
  // At 399 ms the steps at 100 and 120 are due, the one at 500 is not.
  pass(300);
  expect(told).toEqual(['a', 'b']);
  pass(102);
  pass(1000);
  expect([told, show.isOver, timer.size]).toEqual([['a', 'b', 'c'], true, 0]);
});

it('skips to the end, and stops for good when a step cancels it', () => {
  const show = new Sequence(null, [
    [0, tell('a')],
    [900, tell('b')],
    [950, () => show.cancel()],
    [960, tell('never')],
  ]);
  pass(16);
  // `cancel` empties the list that the running loop reads, so 960 is not reached.
  show.skip();
  expect([told, timer.size]).toEqual([['a', 'b'], 0]);
});

it('goes on after a step that fails', () => {
  vi.spyOn(console, 'error').mockReturnValue();
  new Sequence(null, [
    [
      10,
      () => {
        throw new Error('no such control');
      },
    ],
    [20, tell('end')],
  ]);
  // At 50 ms both steps are due, but the error leaves the loop; the second waits for the next
  // frame.
  pass(50);
  pass(16);
  expect(told).toEqual(['end']);
});
