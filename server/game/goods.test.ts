/*
 * Checks on a bare player, without a server, how goods are given, paid for and turned into others.
 * The import without names matters for its effects.
 */
import { expect, test } from 'vitest';
import '../features/artists';
import { countOf, give, pay } from './goods';
import { Player } from './Player';

const [DIAMOND, NOTES, ARTIST, CONTRACT] = [1, 100, 1009, 1109];

test('things are paid for together or not at all', () => {
  const player = new Player(1, 'Ann');
  give(player, [DIAMOND, 100, NOTES, 5, NOTES, 5]);
  const state = () => [DIAMOND, NOTES].map((item) => countOf(player, item));
  // Equal items are added up first, so 60 and 60 ask for 120 of 100. In the second payment the
  // missing note also saves the diamonds.
  expect([pay(player, [DIAMOND, 60, DIAMOND, 60]), pay(player, [DIAMOND, 10, NOTES, 11]), state()]).toEqual([
    false,
    false,
    [100, 10],
  ]);
  expect([pay(player, [DIAMOND, 10, NOTES, 5], 2), state()]).toEqual([true, [80, 0]]);
  expect([pay(player, [DIAMOND, -5]), pay(player, [])]).toEqual([false, true]);
});

test('the points of a company that cannot rise yet do not begin anew', () => {
  const player = new Player(1, 'Cid');
  // The second gift would make 80,000, so it is cut at the limit.
  for (let i = 0; i < 2; i++) give(player, [5, 40_000]);
  expect(countOf(player, 5)).toBe(65_535);
});

test('an artist comes once, and then as parts of his contract', () => {
  const player = new Player(1, 'Bob');
  give(player, [ARTIST, 1]);
  // Places count from 0, so artist 9 is at place 8.
  expect([player.stars.GetStarId(8), countOf(player, CONTRACT)]).toEqual([9, 0]);
  expect(player.data.GetForce()).toBe(player.stars.GetStarForce(8));
  expect(player.data.GetForce()).toBeGreaterThan(0);
  give(player, [ARTIST, 2]);
  expect(countOf(player, CONTRACT)).toBe(80);
});
