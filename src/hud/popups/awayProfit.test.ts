/*
 * Checks the arithmetic of absences against a small VIP table built for each case, without opening
 * a page.
 */
import { afterEach, expect, test } from 'vitest';
import { HOUR } from '../../core/time';
import { TemplateStore } from '../../templates/TemplateStore';
import { awayProfit, moreHours } from './awayProfit';

/**
 * Each argument is the added time of one level, counted from 1: hours(0, 0, 3) gives only level 3
 * more.
 */
const hours = (...add: number[]) =>
  TemplateStore.setData({
    tb_vip: add.map((add_time, i) => ({ id: i + 1, vip_level: i + 1, add_time })),
  } as any);

afterEach(() => TemplateStore.setData({} as any));

test.each([
  ['100 hours count as the most that can be kept', 100, 1, 12_000, 12],
  ['half an hour brings half of an hour', 0.5, 1, 500, 12],
  ['a VIP level keeps more', 100, 3, 15_000, 15],
  ['whoever is no VIP at all has no row', 100, 0, 12_000, 12],
])('%s', (_, away, vip, profit, limit) => {
  hours(0, 0, 3);
  expect(awayProfit(away * HOUR, 1000, vip)).toEqual({ profit, limit });
});

test('the hint names the next level that really gives more hours', () => {
  hours(0, 0, 3, 3);
  // Level 3 finds that level 4 gives no more, hence undefined; level 4 is the highest and names
  // itself.
  expect([0, 1, 2, 3, 4].map(moreHours)).toEqual([[3, 3], [3, 3], [3, 3], undefined, [4, 3]]);
});
