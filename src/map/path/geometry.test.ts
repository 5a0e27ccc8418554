/*
 * Pins the conventions of the map geometry to worked numbers: how vectors become numbered
 * directions, when a point projects onto a segment, and how grid blocks map to pixels.
 */
import { expect, test } from 'vitest';
import { Direction } from './Direction';
import { MapPoint } from './MapPoint';
import { TiledGrid } from './TiledGrid';
import { Vec2 } from './Vec2';

test('vectors turn into the nearest of eight directions and back', () => {
  // The fourth vector lies just short of a full turn: about 7.99 eighths, plus 0.5, floors to 8,
  // and the modulo brings it back to 0. The last one is at about 7.14 eighths and gives 7.
  const directions = [new Vec2(1, 0), new Vec2(0, 1), new Vec2(-3, -3), new Vec2(1, -0.01), new Vec2(5, -4)];
  expect(directions.map((vector) => vector.getToward())).toEqual([0, 2, 5, 0, 7]);
  for (let toward = 0; toward < 8; toward++) expect(new Vec2().fromToward(toward).getToward()).toBe(toward);
});

test('a vector keeps its direction at another length, and none stays none', () => {
  const vector = new Vec2(3, 4);
  vector.len = 10;
  expect([vector.x, vector.y, vector.len]).toEqual([6, 8, 10]);
  expect(new Vec2().normalize().equal(Vec2.zero)).toBe(true);
  expect(new Vec2(0, 10).lerp(new Vec2(10, 10), 0.25)).toEqual(new Vec2(2.5, 10));
  // Without a target the result lands in the shared Vec2.vec2, so it has to be read before the
  // next such call overwrites it.
  expect(Vec2.sub(null, new Vec2(5, 5), new Vec2(2, 1))).toEqual(new Vec2(3, 4));
});

test('directions follow from angles and points', () => {
  expect([Direction.GetDirect(Math.PI * 1.99), Direction.GetDirect2(0), Direction.GetDirect2(9)]).toEqual([
    Direction.RIGHT,
    Direction.UP,
    9,
  ]);
  expect([Direction.ATan2(0, 0, 0, 9), Direction.ATan2(0, 0, -5, -5)]).toEqual([
    Direction.BOTTOM,
    Direction.UPPER_LEFT,
  ]);
  expect([Direction.AbsDirect(-1), Direction.GetAngle(Direction.BOTTOM)]).toEqual([7, 0]);
});

test('a point is projected onto a segment only beside it', () => {
  const [a, b] = [new MapPoint(0, 0), new MapPoint(10, 0)];
  expect(new MapPoint(4, 7).projectionPoint(a, b)).toEqual(new MapPoint(4, 0));
  // 11 is past the end of the segment at 10. The next case has a segment without length, which
  // gives no projection either.
  expect(new MapPoint(11, 7).projectionPoint(a, b)).toBeUndefined();
  expect(new MapPoint(1, 1).projectionPoint(a, a)).toBeUndefined();
});

test('blocks lie on slanted axes around the origin of the grid', () => {
  const grid = new TiledGrid(700, 0);
  // One block along x is 16 right and 8 up, one along y is 16 right and 8 down. The static
  // conversion leaves out the origin; the instance one takes off 700 first.
  expect(grid.blockToPx({ x: 1, y: 0 })).toEqual({ x: 716, y: -8 });
  expect(TiledGrid.pxToBlock({ x: 32, y: 0 })).toEqual({ x: 1, y: 1 });
  expect(grid.pxToBlock({ x: 716, y: 8 })).toEqual({ x: 0, y: 1 });
});
