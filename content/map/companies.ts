/*
 * Holds the plots of each site, set by hand, and derives the pixel size and grid origin of its map
 * from them. `places` leads from a building's id to its column and row, with column 0 in the
 * middle. Column and row add up to an even number in each entry, a pattern that new plots have to
 * keep.
 */
import type { Layout } from './layout';

type Site = Pick<Layout, 'id' | 'theme' | 'columns' | 'lastRow' | 'places'>;

/**
 * The four sites of the company, the smallest first. Each opens with a look at the studio: who comes to work first
 * sits right behind it.
 */
const sites: Site[] = [
  {
    id: 0,
    theme: 'spring',
    columns: 2,
    lastRow: 8,
    places: {
      10: [-2, 0],
      7: [0, 0],
      11: [2, 0],
      3: [-2, 2],
      5: [0, 2],
      4: [2, 2],
      2: [-2, 4],
      6: [2, 4],
      1: [0, 6],
      8: [1, 5],
      9: [-2, 6],
      15: [0, 8],
    },
  },
  {
    id: 1,
    theme: 'seaside',
    columns: 2,
    lastRow: 10,
    places: {
      11: [-2, 0],
      7: [0, 0],
      10: [2, 0],
      4: [0, 2],
      5: [-2, 4],
      1: [0, 4],
      3: [2, 4],
      2: [-2, 6],
      6: [2, 6],
      8: [0, 8],
      9: [-2, 8],
      15: [2, 8],
    },
  },
  {
    id: 2,
    theme: 'autumn',
    columns: 3,
    lastRow: 8,
    places: {
      10: [-3, 1],
      7: [-1, 1],
      4: [1, 1],
      11: [3, 1],
      6: [-3, 3],
      1: [1, 3],
      3: [3, 3],
      5: [1, 5],
      2: [3, 5],
      8: [-1, 5],
      9: [-3, 5],
      15: [0, 8],
    },
  },
  {
    id: 3,
    theme: 'night',
    columns: 3,
    lastRow: 10,
    places: {
      10: [-2, 0],
      7: [0, 0],
      11: [2, 0],
      3: [-3, 3],
      4: [-1, 3],
      5: [1, 3],
      6: [3, 3],
      1: [-1, 5],
      2: [1, 5],
      8: [0, 8],
      9: [-3, 7],
      15: [2, 8],
    },
  },
];

/**
 * Half the width of a map, and the x of column 0: 735 for two columns, 997 for three.
 */
const middle = (columns: number) => 735 + (columns - 2) * 262;
const skyline = 318;

/**
 * Height follows the last row: with `lastRow` 8 it is 318 + 9 * 131 + 250 = 1747, with 10 it is
 * 2009.
 */
export const layouts = sites.map(
  (site): Layout => ({
    ...site,
    width: 2 * middle(site.columns),
    height: skyline + (site.lastRow + 1) * 131 + 250,
    origin: { x: middle(site.columns), y: skyline },
  }),
);
