/*
 * Checks CarryFight without any templates: the luck, the rhythm and the dice are made up here, so
 * the expected numbers can be worked out by hand. The tests cover the points of a run, the throws
 * over time, the burst and the upper limit of mostPoints.
 */
import { expect, test } from 'vitest';
import type { Run } from '../fight/TileRow';
import { CarryFight, type Luck, mostPoints, type Performer } from './CarryFight';

const none: Luck = { score: 0, ability: 0, seconds: 0, critical: 0 };
/**
 * With ability 1000 an ordinary throw is worth 1000 * 0.73 / 73 = 10, and a burst throw 1000 *
 * 0.075 / 75 + 10 = 11.
 */
const rhythm = {
  id: 1,
  range: [0, 1],
  add: 73,
  baofa: 75,
  play: Array.from({ length: 15 }, (_, i) => i % 3),
  big_play: Array(10).fill(1),
} as unknown as Performer['rhythm'];
const singer = { ability: 1000, rhythm };
/**
 * clear looks only at isTheme and the number of places, so the other values don't matter.
 */
const run = (count: number, isTheme = false): Run => ({
  attribute: 0,
  isTheme,
  places: Array.from({ length: count }, (_, i) => i),
});

test.each([
  [none, 1, false, 20],
  [none, 2, true, 40],
  [none, 3, false, 100],
  [none, 3, true, 200],
  [{ ...none, critical: 30 }, 3, true, 400],
  [{ ...none, score: -20 }, 1, false, 16],
])('with %o a run of %i brings points (theme: %s)', (luck, count, isTheme, points) => {
  expect(new CarryFight([], luck, () => 0).clear(run(count, isTheme)).points).toBe(points);
});

test('artists throw points in their rhythm until the time is up', () => {
  const fight = new CarryFight([singer], { ...none, seconds: 5 });
  // At 1000 ms the second is counted before the throw, so the first throw reads play[1], which is
  // 1, and not play[0], which is 0.
  expect(fight.advance(1999)).toEqual([{ performer: 0, value: 10, count: 1, isBurst: false }]);
  // The throw at 2000 ms reads a 2; the one at 3000 ms reads a 0 and is left out.
  expect(fight.advance(3000).map(({ count }) => count)).toEqual([2]);
  fight.advance(49_999);
  expect([fight.left, fight.isOver]).toEqual([1, false]);
  fight.advance(50_000);
  fight.add(100);
  expect([fight.isOver, fight.score, fight.clear(run(3)).points]).toEqual([true, 0, 0]);
});

test('a full gauge makes them throw ten times as often for a moment', () => {
  const fight = new CarryFight([singer], none);
  fight.advance(500);
  // Eight runs of 200 make 1600, just under the 1650 of a full gauge; the ninth starts the burst
  // and throws at once.
  for (let i = 0; i < 8; i++) fight.clear(run(3, true));
  expect([fight.isBursting, fight.fullness < 1]).toEqual([false, true]);
  expect(fight.clear(run(3, true)).thrown).toEqual([{ performer: 0, value: 11, count: 1, isBurst: true }]);
  fight.clear(run(3, true));
  // The burst began at 500 ms, so throws follow from 600 to 1900 ms, which makes 14. At 2000 ms
  // its end comes before a throw that is due then.
  expect(fight.advance(1999)).toHaveLength(14);
  expect([fight.isBursting, fight.gauge]).toEqual([true, 0]);
  fight.advance(2000);
  expect(fight.isBursting).toBe(false);
});

test('no game brings more than the most', () => {
  const fight = new CarryFight([singer], none, (_, max) => max);
  // One themed run every 100 ms is ten a second, the pace that mostPoints assumes. The runs alone
  // bring 45 * 2000, so the throws must lift the score above that.
  for (let time = 0; !fight.isOver; time += 100) {
    for (const { value, count } of fight.advance(time)) fight.add(value * count);
    for (const { value, count } of fight.clear(run(3, true)).thrown) fight.add(value * count);
  }
  expect(fight.score).toBeGreaterThan(45 * 2000);
  expect(fight.score).toBeLessThanOrEqual(mostPoints([singer], none));
});
