/*
 * Moves plain objects with a tween whose timer hangs on a hand-moved clock, and checks their
 * values after each frame. `pass` steps the clock and updates the tween; the timer itself needs no
 * update, since the tween reads only its `elapsed`. The last test calls the ease functions
 * directly, without any clock.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { Clock } from './Clock';
import { type EaseName, ease } from './ease';
import { Timer } from './Timer';
import { Tween } from './Tween';

let time: Clock;
let tween: Tween;

beforeEach(() => {
  time = new Clock(() => 0);
  tween = new Tween(new Timer(time));
});

function pass(ms: number, frames = 1) {
  for (let i = 0; i < frames; i++) {
    time.step(ms);
    tween.update();
  }
}

test('moves properties by the clock, ends exactly, and tells once', () => {
  const box = { x: 0, alpha: 1 };
  const done = vi.fn();
  const step = vi.fn();
  tween.to(box, { x: 100, alpha: 0 }, 200, 'linear', done, 0, step);
  pass(50);
  expect(box).toEqual({ x: 25, alpha: 0.75 });
  expect(done).not.toHaveBeenCalled();
  // Far beyond the end at 200 ms: the last frame writes the target values themselves instead of
  // asking the ease, so no overshoot or rounding remains.
  pass(1000);
  expect(box).toEqual({ x: 100, alpha: 0 });
  pass(50);
  expect(done).toHaveBeenCalledOnce();
  expect(step).toHaveBeenCalledTimes(2);
  expect(tween.size).toBe(0);
});

test('a delayed motion starts from where its target is by then', () => {
  const box = { x: 0 };
  tween.to(box, { x: 100 }, 100);
  // Its start value is read in the frame at 100 ms, after the first motion has written 100 there.
  // Read at the call, it would be 0 and the box would not come back gradually.
  tween.to(box, { x: 0 }, 100, 'linear', undefined, 100);
  pass(50, 3);
  expect(box.x).toBe(50);
  pass(50);
  expect(box.x).toBe(0);
});

test('motions of a cleared or destroyed target end without a word', () => {
  const done = vi.fn();
  const [cleared, destroyed, other] = [{ x: 0 }, { x: 0, destroyed: false }, { x: 0 }];
  for (const box of [cleared, destroyed, other]) tween.to(box, { x: 10 }, 100, 'sineOut', done);
  pass(50);
  tween.clearAll(cleared);
  // Noticed by the next `update`, before it moves anything, so the value of the first 50 ms stays.
  destroyed.destroyed = true;
  const { x } = cleared;
  pass(50);
  expect([cleared.x, destroyed.x, other.x]).toEqual([x, x, 10]);
  expect(done).toHaveBeenCalledOnce();
  expect(tween.size).toBe(0);
});

test('what is done may start the next motion; an error ends only its own', () => {
  const error = vi.spyOn(console, 'error').mockImplementation(() => {});
  const [box, broken] = [{ x: 0 }, { x: 0 }];
  tween.to(broken, { x: 1 }, 10, 'linear', () => {
    throw new Error('broken');
  });
  // The new motion is added during `update`, which goes only through those it counted at its
  // beginning. It therefore starts from 10 and first moves in the next frame.
  tween.to(box, { x: 10 }, 10, 'linear', () => tween.to(box, { x: 0 }, 10));
  pass(10);
  expect(box.x).toBe(10);
  pass(10);
  expect(box.x).toBe(0);
  expect(error).toHaveBeenCalledOnce();
  error.mockRestore();
});

test('every ease leads from the start to the end, also as a function of time', () => {
  for (const name of Object.keys(ease) as EaseName[]) {
    expect(ease[name](0), name).toBeCloseTo(0);
    expect(ease[name](1), name).toBeCloseTo(1);
    expect(ease[name](0, 50, -20, 300), name).toBeCloseTo(50);
    // With four arguments the third is the change, not the end: 50 - 20 = 30. At 400 the time is
    // past the duration and is held at its end.
    expect(ease[name](300, 50, -20, 300), name).toBeCloseTo(30);
    expect(ease[name](400, 50, -20, 300), name).toBeCloseTo(30);
  }
  expect(ease.sineOut(150, 0, 10, 300)).toBeCloseTo(10 * Math.SQRT1_2);
  // `back` eases shoot past the target before they settle, so values between start and end may lie
  // outside the two.
  expect(ease.backOut(0.6)).toBeGreaterThan(1);
});
