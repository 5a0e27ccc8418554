/*
 * Checks the rules behind the competition's windows: which records fill the places, which reward
 * belongs to a rank, where a running light stops and how a prize turned out. The tests work on
 * plain numbers, records and a JSON answer, and need no view.
 */
import { expect, test } from 'vitest';
import { SingerRecord } from '../contest';
import { entrySlots, isInShow, rewardOf } from './entry/entrySlots';
import { stopsAt } from './prizes/nominees';
import { Outcome, prizeRecords } from './prizes/prizeRecords';

const record = (id: number, sale: number) => Object.assign(new SingerRecord(), { id, sale });

test('limited places keep their records, free ones show the best of the others', () => {
  const records = [record(0, 0), record(2, 10), record(3, 5), record(4, 1), record(5, 30), record(6, 20)];
  // The first three records stay in their order, and the last of them gets `lastGenres`. The
  // others compete by sale, so 30 and 20 get in and 1 drops out.
  const slots = entrySlots(records, { shown: 5, limited: 3, genres: [1, 2], lastGenres: [3] });
  expect(slots.map(({ id }) => id)).toEqual([0, 2, 3, 5, 6]);
  expect(slots.map(({ styleArr }) => styleArr)).toEqual([[1, 2], [1, 2], [3], [], []]);
  expect(entrySlots([], { shown: 5, limited: 3, genres: [], lastGenres: [] }).length).toBe(5);
});

test('each place has its reward; whoever is not in the show sees the smallest', () => {
  const ranks = [1, 2, 3, 4, 5, 8, 9, 16, 17, 32, 33, 0, -1];
  expect(ranks.map(rewardOf)).toEqual([0, 1, 2, 3, 4, 4, 5, 5, 6, 6, 6, 6, 6]);
  expect(ranks.map(isInShow).lastIndexOf(true)).toBe(ranks.indexOf(32));
});

test('the light passes all cards seven times, then stops on the winner, or at last without one', () => {
  const stop = (winner: number) => {
    let step = 0;
    // Step 1 is card 0. Seven passes of five cards take 35 steps, so winner 4 stops on step 35 and
    // winner 0 on step 36.
    while (!stopsAt(++step, 5, (step - 1) % 5 === winner));
    return [step, (step - 1) % 5];
  };
  expect([0, 1, 2, 3, 4].map(stop)).toEqual([
    [36, 0],
    [37, 1],
    [38, 2],
    [39, 3],
    [35, 4],
  ]);
  expect(stop(-1)[0]).toBe(39);
});

test('a prize tells whether the player was named for it, once it has been given', () => {
  const named = (theme_id: number, win_flag: number, guid = '7') => ({
    ...{ guid, theme_id, win_flag, music_name: 'A', star_name: 'B' },
  });
  // Theme 3 names another guid and counts as missed. Theme 4 has a winning entry, but stays open
  // because it is not given yet.
  const answer = JSON.stringify({ nominates: [named(1, 1), named(2, 0), named(3, 1, '8'), named(4, 1)] });
  const prizes = [1, 2, 3, 4].map((theme) => ({ theme, event: 1, isGiven: theme < 4 }));
  const { WON, NAMED, MISSED, OPEN } = Outcome;
  expect(prizeRecords(prizes, answer, '7').map(({ state }) => state)).toEqual([WON, NAMED, MISSED, OPEN]);
  expect(prizeRecords(prizes, 'broken', '7').map(({ state }) => state)).toEqual([
    MISSED,
    MISSED,
    MISSED,
    OPEN,
  ]);
});
