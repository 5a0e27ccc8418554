/*
 * Checks the scoring, timing and tile rules of StarFight and TileRow. Dice with fixed results
 * replace the random ones, so every expected number can be worked out by hand.
 */
import { expect, test } from 'vitest';
import { canBeWon, drawTurn, StarFight, startSupport } from './StarFight';
import { type Dice, TileRow } from './TileRow';

const lowest: Dice = (min) => min;
const highest: Dice = (_, max) => max;
/** Gives the listed numbers, one after the other. */
const rolls = (...numbers: number[]): Dice => {
  let next = 0;
  return () => numbers[next++ % numbers.length];
};
/** The theme 0 and the attributes 1 and 2, in the row from its first place on. */
function rowOf(letters: string): TileRow {
  // The two leading zeros make the constructor pick 1 and 2 as the other attributes. After them 0,
  // 30 and 65 are the lowest rolls that give the theme, the first and the second.
  const draws = [...letters].map((letter) => ({ A: 0, B: 30, C: 65 })[letter]!);
  return new TileRow(0, rolls(0, 0, ...draws));
}

test.each([
  [2000, 1000, 80],
  [1050, 1000, 55],
  [1000, 1200, 35],
  [1000, 1000, 50],
  [0, 10, 20],
  [0, 0, 50],
])('with %s against %s the fight begins at %s per cent', (own, rival, support) => {
  // For 1000 against 1200 the ratio is 1.2: 0.1 × 100 + 0.1 × 50 = 15 points behind, hence 35. The
  // lead stops growing at 1.7, where it is 30, so even an ability of 0 still begins at 20.
  expect(startSupport(own, rival)).toBe(support);
});

test('a better artist moves the audience without limit, a worse one loses little', () => {
  expect(drawTurn({ own: 100, rival: 100 }, 5, lowest)).toEqual({ ms: 2500, points: 4 });
  // Three times the ability gives 15 + 10 × (3 − 2) = 25 points. The weaker side below would lose
  // 85 and is held at 10.
  expect(drawTurn({ own: 300, rival: 100 }, 5, lowest)).toEqual({ ms: 1500, points: 25 });
  expect(drawTurn({ own: 100, rival: 900 }, 4, lowest)).toEqual({ ms: 2000, points: -10 });
  expect(drawTurn({ own: 100, rival: 110 }, 3, highest)).toEqual({ ms: 4500, points: -6 });
});

test('a tap clears the tile with one neighbour on each side, or two on one', () => {
  const middle = rowOf('BAAAAABC');
  expect(middle.clear(3)).toEqual({ attribute: 0, isTheme: true, places: [2, 3, 4] });
  expect(rowOf('BAAAABCB').runAt(1)).toEqual([1, 2, 3]);
  expect(rowOf('AAAABCBC').runAt(1)).toEqual([1, 2, 0]);
  expect(rowOf('BCBCBCBC').runAt(7)).toEqual([7]);
});

test('tiles above a run close the gap, and its own come in again behind them', () => {
  const row = rowOf('BAACBCBC');
  row.clear(2);
  // Tiles 1 and 2 were cleared, so they return under their old ids at the high end.
  expect(row.tiles.map(({ id }) => id)).toEqual([0, 3, 4, 5, 6, 7, 1, 2]);
});

const even = [
  { own: 100, rival: 100 },
  { own: 100, rival: 100 },
];

test('a fight follows the clock, however rarely it is looked at', () => {
  const [often, once] = [0, 1].map(() => new StarFight(even, 200, 200, lowest));
  for (let time = 0; time <= 9520; time += 17) often.advance(time);
  // Each turn lasts 2500 ms here: 2000 + 1000 + 2500 + 500 + 1000 + 2500 = 9500. Two turns of 4
  // points lift 50 to 58.
  expect(once.advance(9500)).toEqual(['intro', 'drift', 'outro', 'intro', 'drift', 'over']);
  expect([often.support, often.isOver]).toEqual([once.support, true]);
  expect(once.support).toBeCloseTo(58, 3);
});

test('runs count from the first turn until the end', () => {
  const run = { attribute: 0, isTheme: true, places: [1, 2, 3] };
  const fight = new StarFight(even, 200, 200, lowest);
  fight.clear(run);
  fight.advance(2999);
  expect([fight.support, fight.takesTaps]).toEqual([50, false]);
  fight.advance(3000);
  fight.clear(run);
  fight.clear({ ...run, isTheme: false });
  fight.clear({ ...run, places: [1, 2] });
  fight.clear({ ...run, places: [1] });
  // The run before the first turn was dropped; the others add 2, 1, 0.4 and 0.
  expect(fight.support).toBe(53.4);
  for (let i = 0; i < 30; i++) fight.clear(run);
  expect([fight.support, fight.isOver, fight.isWon]).toEqual([100, true, true]);
});

test('half of the audience is not enough', () => {
  // Only the draw of points starts at 4, so it alone becomes 0 and the support never moves.
  const fight = new StarFight([{ own: 0, rival: 0 }], 0, 0, (min) => (min === 4 ? 0 : min));
  fight.advance(60_000);
  expect([fight.support, fight.isOver, fight.isWon]).toEqual([50, true, false]);
});

test('nobody wins in no time, nor against all odds', () => {
  expect(canBeWon(even, 200, 200, 2000)).toBe(false);
  // One second after the opening at most 50 + 12 + 20 = 82 can be reached, and the shortest fight
  // takes 8000 ms.
  expect(canBeWon(even, 200, 200, 4000)).toBe(false);
  expect(canBeWon(even, 200, 200, 9000)).toBe(true);
});
