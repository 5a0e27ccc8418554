/*
 * Tests the rules of LineGame without a page: joining in order, the slips that end a game, and
 * whether each layout can be won by going straight from point to point.
 */
import { expect, it } from 'vitest';
import { LineGame } from './LineGame';
import { layouts } from './layouts';

const points = [
  { x: 100, y: 100 },
  { x: 500, y: 100 },
  { x: 500, y: 600 },
];
const start = () => new LineGame(points, 6000);

it('joins points in their order, also when the finger is faster than the frames', () => {
  const game = start();
  game.drag({ x: 100, y: 100 });
  expect(game.connected).toBe(0);
  // Exactly 83 below the first point, the farthest that still counts as reached.
  game.press({ x: 100, y: 183 });
  game.drag({ x: 480, y: 120 });
  expect([game.connected, game.isOver]).toEqual([2, false]);
  // The finger stops 300 beyond the last point, which is joined on the way by the steps of 12.
  game.drag({ x: 500, y: 900 });
  expect([game.connected, game.isOver, game.isPressed]).toEqual([3, true, false]);
});

it.each<[string, (game: LineGame) => void, number]>([
  ['a point out of order', (game) => game.drag(points[2]), 1],
  ['a finger that leaves', (game) => game.release(), 1],
  ['the time of the next point', (game) => game.advance(80 + 200 + 6000), 1],
])('%s ends the game with what has been joined', (_, slip, connected) => {
  const game = start();
  game.press(points[0]);
  // One point is joined, so the limit is now 80 + 200 + 6000 = 6280, and 6200 does not end the
  // game.
  game.advance(200 + 6000);
  expect(game.isOver).toBe(false);
  slip(game);
  expect(game.isOver).toBe(true);
  game.press(points[1]);
  expect(game.connected).toBe(connected);
});

it('can be won in every layout by straight lines', () => {
  for (const [count, choice] of Object.entries(layouts))
    for (const layout of choice) {
      const places = layout.map(([x, y]) => ({ x, y }));
      const game = new LineGame(places, 6000);
      game.press(places[0]);
      for (const place of places.slice(1)) game.drag(place);
      expect([places.length, game.connected]).toEqual([Number(count), Number(count)]);
    }
});
