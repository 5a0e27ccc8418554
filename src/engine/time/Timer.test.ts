/*
 * Runs a timer on a hand-moved clock and reads from a shared log which calls were made, and in
 * what order. `page` is the usual caller, and its methods write to that log. `pass` plays whole
 * frames, while the test of `callLater` flushes by itself. Clock, timer and log are made anew
 * before each test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { Clock } from './Clock';
import { Timer } from './Timer';

let time: Clock;
let timer: Timer;
let log: unknown[];

const page = {
  show(...values: unknown[]) {
    log.push(values.length > 0 ? values : 'show');
  },
  close() {
    log.push('close');
  },
};

beforeEach(() => {
  time = new Clock(() => 0);
  // Sets `now` without adding to `elapsed`, so the timer still begins at 0.
  time.manual(1000);
  timer = new Timer(time);
  log = [];
});

afterEach(() => vi.restoreAllMocks());

function pass(ms: number, frames = 1) {
  for (let i = 0; i < frames; i++) {
    // The order of a real frame: time moves, due tasks run, and the queue of `callLater` comes
    // last.
    time.step(ms);
    timer.update();
    timer.flush();
  }
}

test('a call set again starts its delay anew; without covering, each call is made', () => {
  timer.once(100, page, page.show, ['old']);
  pass(60);
  // Due at 60 + 100 = 160, so nothing has run at 120.
  timer.once(100, page, page.show, ['new']);
  pass(60);
  expect(log).toEqual([]);
  pass(40);
  expect(log).toEqual([['new']]);

  for (const i of [1, 2]) timer.once(50 * i, page, page.show, [i], false);
  pass(50, 3);
  expect(log).toEqual([['new'], [1], [2]]);
  expect(timer.size).toBe(0);
});

test('a loop keeps its beat, and after a pause runs once instead of making up', () => {
  timer.loop(100, page, page.show);
  // 63 frames of 16 ms make 1008 ms, which holds the ten beats from 100 to 1000. After the pause
  // the time is 61008 and the next beat falls at 61108.
  pass(16, 63);
  expect(log).toHaveLength(10);
  pass(60_000);
  expect(log).toHaveLength(11);
  pass(16);
  expect(log).toHaveLength(11);
  pass(100);
  expect(log).toHaveLength(12);
});

test('frames are counted from the call on', () => {
  timer.frameOnce(2, page, page.show);
  timer.frameLoop(3, page, page.close);
  pass(1);
  expect(log).toEqual([]);
  // Frames 2 to 6: `show` is due at 2, `close` at 3 and 6.
  pass(1, 5);
  expect(log).toEqual(['show', 'close', 'close']);
});

test('callLater runs once before the next drawing, with the latest arguments and with what its calls add', () => {
  const grow = {
    start() {
      timer.callLater(page, page.close);
    },
  };
  timer.callLater(page, page.show, [1]);
  timer.callLater(page, page.show, [2]);
  timer.callLater(grow, grow.start);
  timer.flush();
  timer.flush();
  expect(log).toEqual([[2], 'close']);
});

test('an object that clears its calls hears nothing more, not even within the same frame', () => {
  const killer = {
    kill() {
      timer.clearAll(page);
    },
  };
  // Armed first, so it runs first and marks the page's tasks as gone while `update` is still going
  // through them.
  timer.once(10, killer, killer.kill);
  timer.once(10, page, page.show);
  timer.loop(10, page, page.close);
  timer.callLater(page, page.show);
  pass(10, 3);
  expect(log).toEqual([]);
  expect(timer.size).toBe(0);

  timer.once(10, page, page.show);
  timer.once(10, page, page.close);
  timer.clear(page, page.show);
  pass(10);
  expect(log).toEqual(['close']);
});

test('a call that fails keeps no other from running', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const broken = {
    fail() {
      throw new Error('broken');
    },
  };
  timer.once(10, broken, broken.fail);
  timer.once(10, page, page.show);
  timer.callLater(broken, broken.fail);
  timer.callLater(page, page.close);
  pass(10);
  expect(log).toEqual(['show', 'close']);
  expect(error).toHaveBeenCalledTimes(2);
});

test('the scale speeds up what is still to pass', () => {
  timer.once(100, page, page.show);
  // This frame also books its 50 ms at the old scale. The next 10 ms count fivefold and bring the
  // sum to 100.
  pass(50);
  timer.scale = 5;
  pass(10);
  expect(log).toEqual(['show']);
  expect(timer.elapsed).toBe(100);
});
