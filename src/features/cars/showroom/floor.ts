/*
 * Holds the fixed points of the hall floor and builds from them the network of ways that visitors
 * walk.
 */
import { createTrunk, type RoadRow } from '../../../map/path/createTrunk';
import { TrunkPath } from '../../../map/path/TrunkPath';

type Place = readonly [x: number, y: number];

export const DOOR: Place = [727, 335];
export const COUNTER: Place = [515, 335];
export const EXIT: Place = [398, 1094];
/** Where visitors stand before a car. */
export const VIEWS: readonly Place[] = [
  [165, 505],
  [599, 678],
  [148, 805],
  [585, 989],
];

/**
 * Each row is a point followed by the row numbers of its neighbours: row 1, the counter, leads to
 * rows 0 and 2. Links are entered on both sides, and a row inserted in the middle shifts the
 * numbers after it.
 */
const nodes: readonly (readonly [...Place, ...neighbours: number[]])[] = [
  [...DOOR, 1],
  [...COUNTER, 0, 2],
  [285, 505, 1, 3, 4],
  [...VIEWS[0], 2],
  [435, 678, 5, 2, 6],
  [...VIEWS[1], 4],
  [244, 805, 4, 7, 8],
  [...VIEWS[2], 6],
  [375, 989, 6, 9, 10],
  [...VIEWS[3], 8],
  [...EXIT, 8],
];

/** The way past the cars. */
export const ways = new TrunkPath(
  createTrunk(
    nodes.map(
      ([x, y, ...neighbours]): RoadRow => ({ x, y, next: neighbours.flatMap((i) => nodes[i].slice(0, 2)) }),
    ),
  ),
);

/**
 * Compares exactly, with no tolerance, so it holds for a visitor who has come to rest on the point
 * and not for one nearby.
 */
export const isAt = ({ x, y }: { x: number; y: number }, [placeX, placeY]: Place): boolean =>
  x === placeX && y === placeY;
