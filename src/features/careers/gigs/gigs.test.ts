/*
 * Checks the rules of gigs by themselves, without pages or a server: bonuses, seating, free hours,
 * prices and the reading of a lineup. Small tables made up here replace the game's own, so the
 * expected numbers follow from the values below.
 */
import { beforeAll, expect, test } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { bonusOf, fillSeats, finishPrice, fits, freeHours, raised, readLineup, resetPrice } from './gigs';

const [SINGER, VERSATILE] = [1, 4];

beforeAll(() => {
  TemplateStore.setData({
    tb_announcement_config: [
      { id: 1, add_coefficient: [20, 0], quality_add: [0, 15, 35], quickly_cost: [1, 5] },
    ],
    tb_Announcement_task: [
      { id: 1, time: 3, type: 1 },
      { id: 2, time: 2, type: 1 },
      { id: 3, time: 1, type: 2 },
    ],
    tb_Announcement_refresh: [
      { id: 1, cost: [1, 20] },
      { id: 2, cost: [1, 40] },
    ],
    tb_tglimit: [{ id: 1, name: 'A', pos: [0, 1], limit_time: 5, limit_type: [2] }],
  } as any);
});

test('an artist gains by suiting the seat and by quality, and bonuses add up before they are cut', () => {
  const singer = { identity: SINGER, quality: 2 };
  // Suiting the seat gives 10 * 20, and quality 2 adds 15; in the wrong seat just the 15 remain.
  expect([bonusOf(singer, 1), bonusOf(singer, 2)]).toEqual([215, 15]);
  expect(bonusOf({ identity: VERSATILE, quality: 3 }, 2)).toBe(235);
  expect(raised(1000, 215 + 235)).toBe(1450);
});

test('the best artist moves to the last seat that he suits, and the others take those before', () => {
  const bonus: Record<number, readonly number[]> = { 7: [50, 50, 50], 8: [30, 10, 10], 9: [5, 20, 0] };
  const best = (candidates: number[]) =>
    fillSeats(candidates, [0, 0, 0], (id, seat) => bonus[id]?.[seat] ?? 0);
  // Artist 7 first takes seat 0, then leaves it for seat 1 and that for seat 2. Each seat he frees
  // is filled anew: 8 gets seat 0 with 30, and 9 beats 8 in seat 1 by 20 to 10.
  expect(best([8, 7, 9])).toEqual([8, 9, 7]);
  expect(best([7])).toEqual([0, 0, 7]);
  expect(best([1])).toEqual([0, 0, 0]);
});

test('a gig fits as long as its time of the day has hours left, and wants its kind', () => {
  const gigs = [2, 0];
  const gigAt = (slot: number) => gigs[slot] ?? 0;
  // Gig 2 takes two of the five hours; slot 4 belongs to no group and has none.
  expect([freeHours(1, gigAt), freeHours(4, gigAt)]).toEqual([3, 0]);
  expect([1, 2, 3, 9].map((gig) => fits(1, gig, gigAt))).toEqual([true, true, false, false]);
  gigs[0] = 1;
  expect([fits(1, 1, gigAt), fits(4, 2, gigAt)]).toEqual([false, false]);
});

test.each([
  [1, 5],
  [1800, 5],
  [1801, 10],
  [7200, 20],
])('%d seconds are skipped for %d', (seconds, price) => {
  expect(finishPrice(seconds)).toEqual([1, price]);
});

test('resets get dearer until the last price; a damaged lineup is an empty one', () => {
  expect([0, 1, 9].map((resets) => resetPrice(resets)[1])).toEqual([20, 40, 40]);
  for (const text of ['', '{', '[]', '{"daoshi":"x","star":5}'])
    expect(readLineup(text)).toEqual({ tutorId: 0, starIds: [0, 0, 0] });
});
