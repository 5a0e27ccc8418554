/*
 * Checks the random, number and bit helpers with small inputs worked out by hand. Tests that need
 * certain random numbers replace `host.random`, which is put back after each test.
 */
import { afterEach, expect, test } from 'vitest';
import { host } from '../../engine/platform/host';
import { BitUtil } from './BitUtil';
import { MathUtil } from './MathUtil';
import { wholes } from './rounding';
import { SeededRandom } from './SeededRandom';

afterEach(() => {
  host.random = Math.random;
});

test('random numbers reach both ends of their range', () => {
  host.random = () => 0;
  expect([MathUtil.randomRange(3, 5), MathUtil.randomBoolen()]).toEqual([3, true]);
  // Just below 1: 3 × 0.9999999 is cut to 2, and adding 3 gives the upper end, 5.
  host.random = () => 0.9999999;
  expect([MathUtil.randomRange(3, 5), MathUtil.randomBoolen()]).toEqual([5, false]);
});

test('picks are taken from the range without what is excluded', () => {
  expect(MathUtil.randomRangeArr(2, 6, 4).sort()).toEqual([2, 3, 4, 5]);
  expect(MathUtil.randomRangeArr(2, 4, 3).length).toBe(3);
  // Without 1 nothing is left of the second range, as its end 2 is not part of it, hence
  // undefined.
  expect([MathUtil.randomRangeNum(1, 3, 1), MathUtil.randomRangeNum(1, 2, 1)]).toEqual([2, undefined]);
  expect(MathUtil.randomRangeArr2(0, 4, [0, 1, 3])).toBe(2);
});

test('numbers, angles and rewards', () => {
  // Rounding each alone would give 2, 2, 1, 0 and a sum of 5, but the parts add up to 4.1.
  expect(wholes([1.5, 1.7, 0.9, 0])).toEqual([1, 2, 1, 0]);
  expect([MathUtil.toInt(2 ** 31), MathUtil.toInt(-1.7), MathUtil.parseInt(-1.7)]).toEqual([
    -(2 ** 31),
    -1,
    -1,
  ]);
  expect(MathUtil.getAngle(0, 0, 0, -1)).toBeCloseTo((3 * Math.PI) / 2);
  expect([MathUtil.getRotation(Math.PI / 2), MathUtil.getRadiusByBox(6, 8)]).toEqual([90, 5]);
  expect(MathUtil.clearUpReward([1, 10, 2, 5, 1, 7])).toEqual([1, 17, 2, 5]);
});

test('the shared generator begins with 0, and any with its seed', () => {
  // Has to be the first use of the shared generator, which still stands at 0 here.
  expect([1, 2, 3, 4].map(() => SeededRandom.rand())).toEqual([
    1013904223, 1196435762, 3519870697, 2868466484,
  ]);
  // The seed is cut to 0, so the next float is about 0.24; times 2 that is cut to 0, leaving the
  // lower bound 1.
  SeededRandom.scand(0.5);
  expect(SeededRandom.randInt(2, 1)).toBe(1);
  const a = new SeededRandom(7);
  const b = new SeededRandom(7);
  expect(a.randFloat()).toBe(b.randFloat());
});

test('bits are numbered within their word', () => {
  // Shifts count modulo 32, so bit 33 is bit 1.
  expect([BitUtil.GetBit(2, 1), BitUtil.GetBit(2, 33), BitUtil.GetBit(-1, 31)]).toEqual([true, true, true]);
  expect([BitUtil.SetBit(0, 31, true), BitUtil.SetBit(7, 1, false)]).toEqual([-(2 ** 31), 5]);
});
