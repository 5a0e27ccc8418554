/*
 * Checks how a market is divided for players who rise, enter or stay outside, and that the planned
 * coins add up to the sales.
 */
import { expect, test } from 'vitest';
import { host } from '../../../../engine/platform/host';
import { coinsFor } from './coins';
import { divideMarket } from './marketShare';

const own = { guid: 'me', name: 'me', head: '' };
/**
 * The guid comes from the sales, so the numbers in one list must differ.
 */
const others = (...sales: number[]) => sales.map((val) => ({ guid: `r${val}`, name: '', head: '', val }));

// In the third case 5 stays behind the last kept seller with 20, which gives the gap of 15.
test.each([
  [
    'overtakes another one',
    [...others(50, 30, 20), { ...own, val: 10 }],
    15,
    10,
    { before: 4, after: 3, gap: 5 },
  ],
  ['comes from nowhere to the top', others(50, 30, 20, 10), 90, 0, { before: 0, after: 1 }],
  ['stays outside', others(50, 30, 20, 10), 5, 0, { before: 0, after: 0, gap: 15 }],
  ['meets almost nobody', others(50), 50, 0, { total: 50, ownShare: 0.5 }],
])('whoever %s', (_, sellers, added, previous, expected) => {
  const share = divideMarket(sellers, added, previous, own);
  expect(share).toMatchObject(expected);
  expect(share.shares.reduce((sum, part) => sum + part, 0)).toBeCloseTo(1);
});

test('the coins of a show stand for all sales, in order and in time', () => {
  for (const random of [0, 0.5, 0.999]) {
    const { random: before } = host;
    host.random = () => random;
    const coins = coinsFor(12345);
    // Restored before the checks, so a failing one cannot leave the fixed random number to other
    // tests.
    host.random = before;
    expect(coins.reduce((sum, { addValue }) => sum + addValue, 0)).toBeCloseTo(12345);
    expect(coins.at(-1)!.time).toBeLessThanOrEqual(5000);
  }
});
