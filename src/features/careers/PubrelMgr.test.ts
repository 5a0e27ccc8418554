/*
 * Pins down the rules for trips and titles by calling their functions directly, without any page.
 * Where a rule reads templates, the test first puts a few small rows into the shared
 * TemplateStore, so the expected values follow from the numbers written here.
 */
import { expect, test } from 'vitest';
import { TemplateStore } from '../../templates/TemplateStore';
import { allowsRaise, isPrestigeMet, remindedLevel, type Title } from './titles/titles';
import { lineUp } from './trips/lineUp';
import { fillFactor, readTrips, type Trip } from './trips/trips';

test('trips come in their order, and texts that make no sense are none', () => {
  const text = (create_time: number, pos: number) => JSON.stringify({ id: 1, create_time, pos });
  // The list '[]' is valid JSON but still no trip. Equal times are ordered by pos, which is why 5,
  // 1 comes before 5, 2.
  const trips = readTrips([text(5, 2), 'nonsense', '', '[]', text(5, 1), text(4, 9)]);
  expect(trips.map(({ create_time, pos }) => [create_time, pos])).toEqual([
    [4, 9],
    [5, 1],
    [5, 2],
  ]);
});

test.each([
  [1, 2, 0.9],
  [1, 3, 0.8],
  [2, 3, 0.9],
  [3, 3, 1],
  [1, 0, 0.8],
])('%i artists for %i places bring %f of the fans', (artists, places, factor) => {
  // The comparison is exact, so even a tiny floating point error in the factor would fail.
  expect(fillFactor(artists, places)).toBe(factor);
});

test('a title asks for single kinds of prestige or for all of them together', () => {
  const rows = [{ type: 1 }, { type: 2 }];
  const title = (id: number, title_id: number[]) => ({ id, title_id }) as unknown as Title;
  // Read in pairs of kind and level: kind 2 needs level 3, and kind 0 stands for the sum, which
  // needs 5. Levels 2 and 3 meet both, 1 and 3 add up to only 4, and 9 and 2 fail on kind 2. A
  // title without conditions counts as not met.
  const first = title(1, [2, 3, 0, 5]);
  TemplateStore.setData({ tb_star_prestige: rows, tb_star_title: [first, title(2, [])] } as any);
  const prestige =
    (...levels: number[]) =>
    (type: number) =>
      levels[type - 1] ?? 0;
  expect([
    isPrestigeMet(first, prestige(2, 3)),
    isPrestigeMet(first, prestige(1, 3)),
    isPrestigeMet(first, prestige(9, 2)),
    isPrestigeMet(title(2, []), prestige(9, 9)),
  ]).toEqual([true, false, false, false]);
  // The button follows the last condition, the red dot the own one.
  expect([allowsRaise(first, 2, 4), remindedLevel(first, 2), remindedLevel(first, 1)]).toEqual([
    true,
    3,
    undefined,
  ]);
});

test('the game sends singers, a guest whom the letters invite, and nobody who can gain no more', () => {
  // Pairs by quality, the second number being the letters: quality 3 takes 2 and quality 5 takes
  // 9.
  const cost = [0, 0, 2, 0, 9].flatMap((letters) => [1, letters]);
  const artist = (quality: number) => ({ quality });
  TemplateStore.setData({
    tb_artist: [1, 3, 3, 5, 3].map(artist),
    tb_develop_config: [{ ordinary_cost: [1, 1], special_cost: cost }],
  } as any);
  const trip = { artist_list: [2, 3] } as unknown as Trip;
  const send = (places: number, letters: number, ...full: number[]) =>
    lineUp(trip, places, [4, 3, 2, 5], letters, (id) => full.includes(id));
  // Artists 3 and 2 are the singers. Nine letters invite guest 4, eight are enough only for guest
  // 5, and one invites nobody.
  expect([send(1, 9), send(3, 9), send(3, 8), send(3, 1)]).toEqual([
    [3, 0, 0],
    [3, 2, 4],
    [3, 2, 5],
    [3, 2, 0],
  ]);
  // The last arguments are artists who are full: 3 yields a single place to 2, and guest 4 yields
  // to 5.
  expect([send(1, 9, 3), send(2, 9, 3), send(3, 9, 4)]).toEqual([
    [2, 0, 0],
    [3, 2, 0],
    [3, 2, 5],
  ]);
});
