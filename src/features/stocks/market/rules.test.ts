/*
 * Checks the market's calculations against a small configuration with a fee of 5 percent, a daily
 * range of 10 and trade from 9 to 21. The times are built in local time, as the rules read them.
 */
import { beforeAll, expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { TableSet } from '../../../templates/TemplateTables';
import { chartOf, clockText, feeOf, heightOf, isLimitMove, limitOf, marketClock, readNews } from './rules';

beforeAll(() => {
  const config = {
    id: 1,
    service: 5,
    range: 10,
    time_open: [9, 21],
    time_news: [9, 19],
    box: [],
    duihuan: 0,
  };
  TemplateStore.setData({
    tb_shangshi_config: [config],
    tb_shangshi_news: [
      { id: 1, type: 4, plate: [5, 6, 1] },
      { id: 2, type: 1, plate: [5] },
    ],
    tb_phb_good: [{ id: 1, word: 'a rumour|a report' }],
  } as unknown as TableSet);
});

/** A Thursday. */
const at = (hour: number, minute = 0, day = 31) => new Date(2026, 11, day, hour, minute).getTime() / 1000;

test('a fee is a whole number, whatever binary fractions make of it', () => {
  // 5 percent of 1230 is 61.5 and goes up to 62, while an exact 60 must not become 61.
  expect([feeOf(12.3, 100), feeOf(12, 100), feeOf(0.2, 100)]).toEqual([62, 60, 1]);
  // The limit itself counts, 9.9 does not, and anything beyond gives only the sign.
  expect([10, 9.9, -10, 15].map(limitOf)).toEqual([1, 0, -1, 1]);
});

test('the market rests at night and on Mondays, and its last news end before it does', () => {
  const read = (time: number) => {
    const { isRestDay, isRest, isNewsOver } = marketClock(time);
    return [isRestDay, isRest, isNewsOver];
  };
  // At 9:00 sharp the market still rests and a second later it is open. News end at 19:30, half an
  // hour after their last hour.
  expect([at(9), at(9) + 1, at(19, 29), at(19, 30), at(21)].map(read)).toEqual([
    [false, true, false],
    [false, false, false],
    [false, false, false],
    [false, false, true],
    [false, true, true],
  ]);
  // The 28th is a Monday: the rest day is told apart from the hours, so noon does not count as
  // rest.
  expect(read(at(12, 0, 28))).toEqual([true, false, false]);
});

test('news are told half an hour early, and count for half an hour', () => {
  const news = { id: 1, descId: 1, hour: 13, time: at(13, 5), rate: 3 };
  // 31 minutes ahead the rumour is shown with the time of publication. At 30 minutes the report
  // takes over, with the end of its effect at 1:35 and the first two of three sectors.
  expect(readNews(news, at(12, 34))).toEqual({
    isPublished: false,
    text: 'a rumour',
    time: '下午：1:05',
    sectors: [],
  });
  expect(readNews(news, at(12, 35))).toMatchObject({ text: 'a report', time: '下午：1:35', sectors: [5, 6] });
  // News of type 1 name no sectors, even though their row has one.
  expect(readNews({ ...news, id: 2 }, at(14)).sectors).toEqual([]);
  // Only hours above 12 count as afternoon, so 12:30 still reads 上午.
  expect([at(12, 30), at(0, 7)].map(clockText)).toEqual(['上午：12:30', '上午：0:07']);
});

test('the chart shows eleven prices in the scale of all', () => {
  // Of twelve prices the 50 is dropped from the points but still sets the top of the scale.
  const prices = [50, ...Array.from({ length: 11 }, () => 10)];
  const points = chartOf(prices.map((price) => ({ price, diff: 0 })));
  expect([points.length, points[0].max, points[0].min]).toEqual([11, 50, 0]);
  const [level] = chartOf([{ price: 12.34, diff: 0 }]);
  // A single price equals the mean, so the top is doubled: 12.34 lies midway between 0 and 24.68,
  // and the margin of a tenth makes that 1.2 / 2.2.
  expect(heightOf(level)).toBeCloseTo(1.2 / 2.2);
  expect(chartOf([])).toEqual([]);
  // The step is measured against the price before it, here 10: 1 is 10 percent and a limit, 0.9 is
  // not, and -1.2 is beyond it.
  expect([1, 0.9, -1.2].map((diff) => isLimitMove({ ...level, val: 10 + diff, diff }))).toEqual([
    true,
    false,
    true,
  ]);
});
