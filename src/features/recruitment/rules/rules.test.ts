/*
 * Checks the pure rules with plain numbers and without a page: costs, free draws, count chests and
 * the chances of a draw. Small builders fill in the fields that a case doesn't name. Draws take
 * their random numbers from a seeded generator, so the counted shares come out the same in each
 * run.
 */
import { expect, test } from 'vitest';
import { type Candidate, chancesOf, drawFrom } from './chances';
import { costOf, isFreeDraw, missingPrice, nextOf, type Purse } from './costs';
import { currentChest } from './countChests';

/**
 * Ten draws from the basic pool without tickets, at 120 each and without a discount; a case names
 * just what differs.
 */
const purse = (values: Partial<Purse>): Purse => ({
  pool: 0,
  times: 10,
  held: 0,
  price: 120,
  discount: 1,
  isFree: false,
  ...values,
});

test('tickets come first, diamonds make up for those that are missing', () => {
  // Each case holds the purse, the player's diamonds, the cost and the next step. 1199 is one
  // short of 1200. 360 * 0.55 gives slightly more than 198 in floating point, so without rounding
  // a player with exactly 198 would be turned away.
  const cases: [Partial<Purse>, number, unknown, string][] = [
    [{ times: 1, isFree: true }, 0, { kind: 'free' }, 'draw'],
    [{ isFree: true }, 1199, { kind: 'diamonds', amount: 1200 }, 'diamonds'],
    [{ discount: 0.55, times: 1, price: 360 }, 198, { kind: 'diamonds', amount: 198 }, 'draw'],
    [{ held: 4 }, 0, { kind: 'tickets', held: 4, need: 10 }, 'missing'],
    [{ held: 10 }, 0, { kind: 'tickets', held: 10, need: 10 }, 'draw'],
    [{ pool: 1, held: 0, times: 1 }, 9999, { kind: 'tickets', held: 0, need: 1 }, 'tickets'],
    [{ pool: 1, held: 9 }, 9999, { kind: 'tickets', held: 9, need: 10 }, 'tickets'],
  ];
  for (const [values, diamonds, cost, next] of cases)
    expect([costOf(purse(values)), nextOf(purse(values), diamonds)]).toEqual([cost, next]);
  // Three of ten tickets are missing: 3 * 120 = 360, then the discount, as in 360 * 0.88 = 316.8.
  expect([0.85, 0.88, 0.7].map((discount) => missingPrice(purse({ held: 7, discount })))).toEqual([
    306, 316.8, 252,
  ]);
});

test('a draw is free once its time has come, or twice a day while everybody may draw', () => {
  const later = { freeTime: 200, activityDraws: 1, isActivityOpen: true, activityEnd: 100 };
  expect(isFreeDraw({ ...later, isActivityOpen: false }, 199)).toBe(false);
  expect(isFreeDraw({ ...later, isActivityOpen: false }, 200)).toBe(true);
  // The second in which the activity ends still counts; one later, freeTime 200 is all that is
  // left to wait for.
  expect([100, 101].map((now) => isFreeDraw(later, now))).toEqual([true, false]);
  expect(isFreeDraw({ ...later, activityDraws: 2 }, 100)).toBe(false);
});

test('chests are opened in their order, each counted from the one before of its kind', () => {
  const row = (id: number, type: number, time: number) => ({ id, type, time, reward: [] });
  const table = [row(1, 1, 10), row(2, 1, 30), row(3, 1, 60), row(4, 2, 5)];
  const at = (type: number, count: number, ...taken: number[]) => {
    const state = currentChest(table, type, count, (id) => taken.includes(id));
    return state && [state.chest.id, state.isDue, state.have, state.need];
  };
  // Chest 2 counts from the 10 of chest 1: 35 - 10 = 25 of 30 - 10 = 20. A chest that is due can
  // have more than it needs.
  expect(at(1, 35, 1)).toEqual([2, true, 25, 20]);
  expect(at(1, 35, 1, 2)).toEqual([3, false, 5, 30]);
  // The last one stays.
  expect(at(1, 99, 1, 2, 3)).toEqual([3, false, 30, 30]);
  // The row before is of another kind, so this chest counts from 0 and not from 60.
  expect(at(2, 3)).toEqual([4, false, 3, 5]);
});

/** The same numbers in each run. */
function generator(seed: number): () => number {
  return () => {
    // Math.imul keeps the low 32 bits, which a plain product could lose beyond 2 ** 53; >>> 0
    // makes the seed unsigned, so the result lies from 0 up to but not including 1.
    seed = (Math.imul(seed, 1_664_525) + 1_013_904_223) >>> 0;
    return seed / 2 ** 32;
  };
}

test('a million draws bring what the preview promises', () => {
  const DRAWS = 500_000;
  const everybody: Candidate[] = [3, 3, 3, 4, 4, 5, 5, 6].map((quality, id) => ({ id, quality }));
  const random = generator(7);
  // The second pool lacks quality 5, so the preview has to agree with the draws for a gap in the
  // qualities too.
  for (const pool of [everybody, everybody.filter(({ quality }) => quality !== 5)]) {
    const came = new Map<number, number>();
    const ids = new Map<number, number>();
    for (let i = 0; i < DRAWS; i++) {
      const { artist, isPart } = drawFrom(pool, random)!;
      // Parts aren't counted but stay in the divisor DRAWS: the chances are those of whole artists
      // among all draws.
      if (isPart) continue;
      came.set(artist.quality, (came.get(artist.quality) ?? 0) + 1);
      ids.set(artist.id, (ids.get(artist.id) ?? 0) + 1);
    }
    // A precision of 0.5 allows a difference of 10 ** -0.5 / 2, about 0.16 percentage points.
    for (const [quality, chance] of chancesOf(pool))
      expect((100 * came.get(quality)!) / DRAWS).toBeCloseTo(chance, 0.5);
    // Equals are equally likely.
    expect(ids.get(0)! / ids.get(2)!).toBeCloseTo(1, 1);
  }
});

test('a sure draw brings an artist of rank in person, wherever there is one', () => {
  const pool: Candidate[] = [3, 4, 6].map((quality, id) => ({ id, quality }));
  const random = generator(3);
  for (let i = 0; i < 1000; i++) {
    const { artist, isPart } = drawFrom(pool, random, true)!;
    expect([artist.quality >= 4, isPart]).toEqual([true, false]);
  }
  // With nobody of quality 4 or more, even a sure draw takes whoever is there.
  expect(drawFrom([{ id: 1, quality: 3 }], random, true)?.artist.id).toBe(1);
  expect(drawFrom([], random)).toBeUndefined();
});
