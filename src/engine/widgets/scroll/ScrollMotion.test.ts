/*
 * Checks how a scroll position reacts to dragging, letting go, travelling and a changed range.
 * Time is simulated: hold, drag and release get a timestamp, step gets elapsed milliseconds, so no
 * test waits. A gesture goes hold, drag, release, and run then steps until the motion rests. Each
 * test starts with a new motion of range 0 to 1000 and the shared time at 0.
 */
import { beforeEach, describe, expect, it } from 'vitest';
import { ScrollMotion } from './ScrollMotion';

let motion: ScrollMotion;
let now: number;

beforeEach(() => {
  motion = new ScrollMotion();
  motion.setMax(1000);
  now = 0;
});

/** A finger that moves by `speed` pixels a millisecond. */
function drag(speed: number, ms: number): void {
  // Time advances in whole steps of 16, so it can pass the end: 50 ms gives four moves and leaves
  // the time 64 later.
  for (const end = now + ms; now < end; ) {
    now += 16;
    motion.drag(speed * 16, now);
  }
}

/** Runs until the content rests and gives every position on the way. */
function run(frame = 16): number[] {
  const way = [motion.position];
  // The cap ends the loop even if the motion never rests.
  while (motion.moving && way.length < 2000) {
    motion.step(frame);
    way.push(motion.position);
  }
  return way;
}

describe('a content that is let go', () => {
  it('glides on and comes to rest, equally far at any frame rate', () => {
    const ends = [8, 16, 50].map((frame) => {
      motion.jump(0);
      motion.hold(now);
      drag(1, 160);
      const before = motion.position;
      motion.release(now);
      const way = run(frame);
      expect(way.every((at, i) => i === 0 || at >= way[i - 1])).toBe(true);
      return way.at(-1)! - before;
    });
    expect(ends[0]).toBeGreaterThan(250);
    expect(Math.max(...ends) - Math.min(...ends)).toBeLessThan(15);
  });

  it('stays where a finger held it still before lifting', () => {
    motion.hold(now);
    drag(2, 160);
    // Thirteen moves of zero distance; the position stays at the 320 pixels of the ten moves
    // before.
    drag(0, 200);
    motion.release(now);
    expect(motion.moving).toBe(false);
    expect(motion.position).toBe(320);
  });

  it('glides on after a throw of two slow frames', () => {
    motion.hold(0);
    motion.drag(100, 150);
    // Both moves and the release carry the same timestamp, so no time lies between them to divide
    // by.
    motion.drag(20, 150);
    motion.release(150);
    expect(run().at(-1)).toBeGreaterThan(250);
  });

  it('runs over the end by no more than the elastic distance and comes back to it', () => {
    for (const speed of [1, 3, 20]) {
      motion.jump(900);
      motion.hold(now);
      // Two moves: speed 1 leaves 900 for 932 and must glide over the end, while speed 20 asks for
      // 640 pixels and would pass 1100 unresisted.
      drag(speed, 32);
      motion.release(now);
      const way = run();
      expect(Math.max(...way)).toBeGreaterThan(1000);
      expect(Math.max(...way)).toBeLessThanOrEqual(1100);
      expect(way.at(-1)).toBe(1000);
    }
  });
});

it('gives way less and less beyond its ends, and is caught there without a jump', () => {
  motion.hold(now);
  motion.drag(-50, 16);
  const first = -motion.position;
  motion.drag(-50, 32);
  const second = -motion.position - first;
  expect(first).toBeGreaterThan(15);
  expect(second).toBeLessThan(first);
  motion.drag(-5000, 48);
  expect(motion.position).toBeGreaterThan(-100);

  const before = motion.position;
  motion.hold(64);
  // A drag of zero must not shift a content caught beyond its end.
  motion.drag(0, 80);
  expect(motion.position).toBeCloseTo(before, 5);
});

it('stops dead at its ends without an elastic distance', () => {
  motion.elasticDistance = 0;
  motion.hold(now);
  drag(-1, 50);
  expect(motion.position).toBe(0);
  motion.jump(900);
  motion.hold(now);
  drag(3, 32);
  motion.release(now);
  expect(Math.max(...run())).toBe(1000);
});

it('travels to a place in the time given, and no further than its end', () => {
  motion.travel(400, 200);
  motion.step(100);
  // Past 200 at half the time means the travel starts faster than it ends.
  expect(motion.position).toBeGreaterThan(200);
  motion.step(100);
  expect([motion.position, motion.moving]).toEqual([400, false]);
  motion.travel(5000, 100);
  motion.step(500);
  expect(motion.position).toBe(1000);
});

it('comes back when the content gets shorter', () => {
  motion.jump(1000);
  motion.setMax(300);
  expect(motion.position).toBe(300);
});
