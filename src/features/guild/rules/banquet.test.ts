/*
 * Fixes the rules of the guild banquet by example: its phases and opening hours, the dishes for
 * each level, the surprises and the weighted draw. Time and chance are passed in as arguments, so
 * the results do not depend on the clock or on luck.
 */
import { expect, test } from 'vitest';
import { HOUR } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import {
  banquetPhase,
  drawByWeight,
  isOpeningTime,
  isServed,
  phaseRest,
  surprisesOf,
  tierOf,
} from './banquet';

const START = 1_800_000_000;
/**
 * In minutes: preparation lasts 600 seconds, and the meal ends 1800 later, at 2400.
 */
const config = { preparation_time: 10, receive_time: 30 };

// The edges matter here: second 600 still belongs to the preparation with 0 left, while 2400 is
// already over.
test.each([
  [-1, 'preparation', 601],
  [0, 'preparation', 600],
  [600, 'preparation', 0],
  [601, 'meal', 1799],
  [2399, 'meal', 1],
  [2400, 'over', 0],
])('%d seconds after its begin a banquet is at: %s', (seconds, phase, rest) => {
  const now = START + seconds;
  expect([banquetPhase(START, now, config), phaseRest(START, now, config)]).toEqual([phase, rest]);
});

test('no banquet without a begin, and it begins within its hours, both ends included', () => {
  expect(banquetPhase(0, START, config)).toBe('none');
  const at = (hours: number, seconds = 0) => Sync.getDayZeroTime(START) + HOUR * hours + seconds;
  // Read in threes, of which the last two are hours: 12 to 14 and 18 to 20. The leading 1 and 2
  // are no hours, as the last two cases show.
  const isOpen = (time: number) => isOpeningTime(time, [1, 12, 14, 2, 18, 20]);
  expect([at(12), at(14), at(14, 1), at(18), at(2), at(1)].map(isOpen)).toEqual([
    true,
    true,
    false,
    true,
    false,
    false,
  ]);
});

test('a better banquet has more dishes; above the last level is nothing', () => {
  const served = (level: number) => [0, 1, 2, 3, 4, 5].filter((dish) => isServed(dish, level)).length;
  expect([0, 1, 2, 5, 7, 9].map(served)).toEqual([0, 0, 1, 4, 6, 6]);
  const tiers = [{ id: 1 }, { id: 2 }] as unknown as Parameters<typeof tierOf>[0];
  // The level serves as the index, held at the last tier: level 0 gives id 1, level 8 still id 2.
  expect([0, 1, 2, 8].map((level) => tierOf(tiers, level)?.id)).toEqual([1, 2, 2, 2]);
});

test('members are surprised by what is not for the guild', () => {
  const tier = { show_award: [5, 71, 6], award2: [6, 3, 50] };
  // The guild's own item 71 leaves a 0 in its place, so those after it do not move up.
  expect(surprisesOf(tier, 71)).toEqual([5, 0, 6, 3]);
});

test('chance follows the weights', () => {
  // Each call for chance takes the next of the given parts, and 0 when they are used up.
  const draw = (weights: number[], ...parts: number[]) => drawByWeight(weights, () => parts.shift() ?? 0);
  expect(draw([1, 1], 0.4)).toBe(1);
  expect(draw([0, 100, 100], 0.2)).toBe(1);
  expect(draw([100, 0, 100], 0.8, 0.99)).toBe(2);
  expect(draw([], 0.5)).toBe(0);
});
