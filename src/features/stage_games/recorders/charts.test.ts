/*
 * Runs both charts on made-up times that lie right at their limits for taps and pauses.
 */
import { expect, test } from 'vitest';
import { BeatChart, TwoKeyChart } from './charts';

test('keys become notes, and a pause begins the next group', () => {
  const chart = new BeatChart();
  const strike = (key: string, time: number, held: number) => {
    chart.press(key, time, 1500);
    return chart.release(key, time + held);
  };
  expect(strike('Space', 1000, 200)).toBe('1000,0,1,1,0,[点击],');
  expect(strike('Space', 2000, 201)).toBe('2000,1,1,2,201,[长按],');
  // The last key was let go at 2201, so the pause is 1499, one short of a new group.
  expect(strike('KeyD', 3700, 900)).toBe('3700,2,1,3,0,[双按],');
  // This key writes no note, but after a pause of 1500 it opens group 2 and uses up its first
  // number.
  expect(strike('KeyX', 6100, 10)).toBeUndefined();
  expect(strike('Space', 7000, 50)).toBe('7000,0,2,2,0,[点击],');
});

test('two keys are written down on their own', () => {
  const chart = new TwoKeyChart();
  chart.press('KeyA', 500);
  chart.press('KeyD', 520);
  chart.press('KeyA', 560);
  expect(chart.release('KeyA', 599)).toBe('500,0,0,0,');
  expect(chart.release('KeyD', 720)).toBe('520,1,1,200,');
  chart.press('KeyA', 800);
  expect([chart.release('KeyA', 900), chart.release('KeyA', 950)]).toEqual(['800,0,1,100,', undefined]);
});
