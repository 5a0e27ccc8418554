/*
 * Checks the layout and the tearing rules of the board without any UI. Fixed dice replace the
 * random ones, so each layout is known in advance.
 */
import { expect, test } from 'vitest';
import { layOut, type Prize, StrategyGame } from './board';

const prize = (index: number, isSmall = false): Prize => ({ index, item: 5, count: 1, isSmall });

test('presents never lie upon each other or beyond the edge, however the dice fall', () => {
  // On 30 cells these values draw 0, 5, 15 and 29. Each repeats for ever, so later prizes must
  // take the first free place.
  for (const value of [0, 0.17, 0.5, 0.999]) {
    const pieces = layOut([prize(0), prize(1), prize(2, true), prize(3)], () => value);
    const cells = pieces.flatMap((piece) => piece.cells);
    expect([pieces.length, new Set(cells).size, Math.max(...cells) < 30]).toEqual([4, 13, true]);
    for (const { cells: own } of pieces) expect(own[own.length - 1] % 6).toBeGreaterThanOrEqual(own[0] % 6);
  }
});

test('a large present is won once no paper is left on any of its cells', () => {
  const game = new StrategyGame(
    layOut([prize(0), prize(1, true)], () => 0),
    2,
    10,
  );
  const [large, small] = game.pieces;
  expect(game.tear(large.cells[0])).toEqual({ isClear: false });
  // The large prize covers 0, 1, 6 and 7 with two papers each. Eight tears bare it, leaving 2 of
  // 10; a tap on a bare cell returns undefined and ends the inner loop.
  for (const cell of large.cells) while (game.tear(cell));
  expect(game.report).toBe('[1]');
  expect([game.tear(large.cells[0]), game.left]).toEqual([undefined, 2]);
  game.tear(29);
  game.tear(small.cells[0]);
  expect([game.isOver, game.report, game.tear(28)]).toEqual([true, '[1,2]', undefined]);
});
