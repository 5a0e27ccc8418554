/*
 * Checks the plain rules of the stores without any page: what a shelf adds to a record, which
 * publicity place gains from another artist, and how far a city has come. Template tables are
 * replaced by tiny ones, so the expected figures can be worked out by hand.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { cityProgress } from './floor/cityProgress';
import { placeToBetter } from './publicists';
import { bonusOn, isBetterOn, saleOn } from './selling';
import type { StoreSlot } from './stores';

/**
 * The genre that the shelf below asks for.
 */
const POP = 3;
const slot = {
  index: 0,
  is_open: true,
  storeLv: 0,
  musicSale: 1200,
  postion_temp: { shop: 1, add: 10, limit: POP, star_number: 5, star_add: 2 },
} as unknown as StoreSlot;
/**
 * With `max_sale` 1000 a bonus of 20 per cent gives 1200, exactly what the shelf sells already.
 */
const record = (genre: number, starLv = 0, is_lock2 = true) =>
  ({ is_lock2, starLv, max_sale: 1000, temp: { label: [genre] } }) as never;

test('a shelf sells its own genre and records with stars better, and nothing that is not recorded', () => {
  TemplateStore.setData({ tb_mdjy_lv: [] } as never);
  // The genre gives 10. Nine stars count as five, 5 * 2 = 10, which makes 20 together. Another
  // genre with two stars gets 2 * 2 = 4.
  expect([record(POP), record(POP, 9), record(1, 2)].map((one) => bonusOn(slot, one))).toEqual([10, 20, 4]);
  expect([saleOn(slot, record(POP, 9)), saleOn(slot, record(POP, 9, false))]).toEqual([1200, 1000]);
  const closed = { ...slot, is_open: false };
  const cases: [StoreSlot | undefined, never][] = [
    [slot, record(POP, 9)],
    [{ ...slot, musicSale: 1199 }, record(POP, 9)],
    [{ ...closed, musicSale: 0 }, record(POP, 9)],
    [{ ...slot, musicSale: 0 }, record(POP, 9, false)],
    [undefined, record(POP)],
  ];
  // Equal sales of 1200 are not better, 1200 against 1199 is. A closed shelf, an unrecorded record
  // and a missing shelf each give false.
  expect(cases.map(([one, other]) => isBetterOn(one, other))).toEqual([false, true, false, false, false]);
});

test('the first place to better is one that asks for somebody, and never a free one', () => {
  const artists = [7, 8, 0];
  const now = () => 5;
  // Both taken places would rise from 5 to 6, and place 1 goes before place 0. Next only place 0
  // gains, and at last nobody does, which gives -1.
  expect(placeToBetter([0, 0, 2, 1, 2, 1], artists, () => 6, now)).toBe(1);
  expect(placeToBetter([0, 0, 2, 1, 2, 1], artists, (place) => (place === 0 ? 6 : 5), now)).toBe(0);
  expect(placeToBetter([0, 0, 2, 1, 2, 1], artists, () => 5, now)).toBe(-1);
});

test('a city without a goal left is full, and counts for its province once it is won', () => {
  TemplateStore.setData({ tb_mdjy_city: [{ id: 1, pass_city: 3 }] } as never);
  // 500 of 2000 is a quarter. Without a demand the sales themselves stand in for it, so the part
  // is 1 and nothing is divided by a missing number.
  expect(cityProgress(1, 4, 500, 2000)).toEqual({ passed: 50, demand: 2000, part: 0.25 });
  expect(cityProgress(1, 4, 500, undefined)).toEqual({ passed: 50, demand: 500, part: 1 });
});
