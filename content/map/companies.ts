import type { Layout } from './layout';

/** The four sizes of the company, the smallest first. */
export const layouts: Layout[] = [
  {
    id: 0,
    width: 1420,
    height: 1580,
    origin: { x: 710, y: 470 },
    step: 268,
    roadColumns: 2,
    roadRows: [-1, 6],
    plots: [
      { id: 10, column: -2, row: 0, kind: 'room', seats: 2 },
      { id: 7, column: 0, row: 0, kind: 'room', seats: 1 },
      { id: 11, column: 2, row: 0, kind: 'room', seats: 2 },
      { id: 4, column: -1, row: 1, kind: 'room', seats: 4 },
      { id: 3, column: 1, row: 1, kind: 'room', seats: 4 },
      { id: 6, column: -2, row: 2, kind: 'room', seats: 2 },
      { id: 5, column: 0, row: 2, kind: 'room', seats: 2 },
      { id: 2, column: 2, row: 2, kind: 'room', seats: 4 },
      { id: 1, column: -1, row: 3, kind: 'room', seats: 4 },
      { id: 9, column: 1, row: 3, kind: 'lot', seats: 0 },
      { id: 8, column: -1, row: 5, kind: 'lot', seats: 0 },
      { id: 15, column: 1, row: 5, kind: 'lot', seats: 0 },
    ],
  },
];
