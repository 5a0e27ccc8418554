import { createTrunk, type RoadRow } from '../../../map/path/createTrunk';
import { TrunkPath } from '../../../map/path/TrunkPath';

type Place = readonly [x: number, y: number];

/** The floor of a store in pixels. */
export const ROOM = { width: 720, height: 940 } as const;
export const DOOR: Place = [550, 165];
export const EXIT: Place = [547, 160];
export const TILL: Place = [360, 780];
/** Where customers stand before a shelf. */
export const BROWSING: readonly Place[] = [
  [105, 475],
  [360, 475],
  [616, 475],
  [104, 717],
  [360, 717],
  [616, 717],
];
/** Through the upper and the left aisle to the first shelf. */
export const FIRST_WAY = [547, 230, 492, 230, 230, 230, 230, 475, 105, 475] as const;

const nodes: readonly (readonly [...Place, ...neighbours: number[]])[] = [
  [...EXIT, 1],
  [547, 230, 2, 0],
  [492, 230, 1, 3, 7],
  [230, 230, 2, 4],
  [230, 475, 3, 5, 6, 10],
  [...BROWSING[0], 4],
  [...BROWSING[1], 4, 7],
  [485, 475, 6, 8, 2, 12],
  [...BROWSING[2], 7],
  [...BROWSING[3], 10],
  [230, 717, 9, 4, 11],
  [...BROWSING[4], 10, 12, 14],
  [485, 717, 11, 13, 7],
  [...BROWSING[5], 12],
  [...TILL, 11],
];

/** The aisles between the shelves. */
export const aisles = new TrunkPath(
  createTrunk(
    nodes.map(
      ([x, y, ...neighbours]): RoadRow => ({ x, y, next: neighbours.flatMap((i) => nodes[i].slice(0, 2)) }),
    ),
  ),
);

export const isAt = ({ x, y }: { x: number; y: number }, [placeX, placeY]: Place): boolean =>
  x === placeX && y === placeY;
