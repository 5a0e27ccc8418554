import type { Layout, Plot } from './layout';

/** Columns and rows of the buildings by id; the open lots stand in front. */
type Places = Record<number, readonly [column: number, row: number]>;

const lots = [8, 9, 15];

const plots = (places: Places, seats: number): Plot[] =>
  Object.entries(places)
    .map(([id, [column, row]]): Plot => {
      const isLot = lots.includes(Number(id));
      return {
        id: Number(id),
        column,
        row,
        kind: isLot ? 'lot' : 'room',
        seats: isLot ? 0 : Number(id) < 5 ? 4 : Math.min(seats, Number(id) === 7 ? 1 : 4),
      };
    })
    .sort((a, b) => a.row - b.row || a.column - b.column);

/** The four sites of the company, the smallest first. */
export const layouts: Layout[] = [
  {
    id: 0,
    width: 1420,
    height: 1580,
    origin: { x: 710, y: 470 },
    step: 268,
    season: 'spring',
    roadColumns: 2,
    roadRows: [-1, 6],
    plots: plots(
      {
        10: [-2, 0],
        7: [0, 0],
        11: [2, 0],
        4: [-1, 1],
        3: [1, 1],
        6: [-2, 2],
        5: [0, 2],
        2: [2, 2],
        1: [-1, 3],
        9: [1, 3],
        8: [-1, 5],
        15: [1, 5],
      },
      2,
    ),
  },
  {
    id: 1,
    width: 1960,
    height: 1880,
    origin: { x: 980, y: 520 },
    step: 268,
    season: 'summer',
    roadColumns: 3,
    roadRows: [-1, 8],
    plots: plots(
      {
        7: [0, 0],
        10: [-2, 0],
        11: [2, 0],
        1: [-1, 3],
        2: [1, 3],
        3: [3, 1],
        4: [-3, 1],
        5: [0, 2],
        6: [-3, 3],
        9: [3, 3],
        8: [-2, 6],
        15: [2, 6],
      },
      3,
    ),
  },
  {
    id: 2,
    width: 1960,
    height: 2080,
    origin: { x: 980, y: 560 },
    step: 268,
    season: 'autumn',
    roadColumns: 3,
    roadRows: [-1, 10],
    plots: plots(
      {
        7: [0, 0],
        11: [-1, 1],
        10: [1, 1],
        1: [-2, 2],
        2: [2, 2],
        5: [0, 4],
        3: [-3, 3],
        4: [3, 3],
        6: [0, 6],
        9: [-2, 6],
        15: [2, 6],
        8: [-1, 9],
      },
      4,
    ),
  },
  {
    id: 3,
    width: 1960,
    height: 2280,
    origin: { x: 980, y: 600 },
    step: 268,
    season: 'winter',
    roadColumns: 3,
    roadRows: [-1, 12],
    plots: plots(
      {
        7: [0, 2],
        11: [-2, 0],
        10: [2, 0],
        1: [-1, 5],
        2: [1, 5],
        3: [-3, 3],
        4: [3, 3],
        5: [0, 8],
        6: [-2, 8],
        9: [2, 8],
        15: [-1, 11],
        8: [1, 11],
      },
      4,
    ),
  },
];
