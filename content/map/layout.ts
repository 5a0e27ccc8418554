export interface Point {
  x: number;
  y: number;
}

/** The side of a plot along the slanted lines of the ground, and the height of its two walls. */
export const plotSide = 200;
export const wallHeight = 76;
/** Pixels of a picture for each unit of the map, so that it is sharp when the player looks closely. */
export const density = 2;
/** Sizes of the pictures of offices and things in their own pixels, and the place in them that stands on the map. */
export const frames = {
  /** The back corner of the floor. */
  room: { size: [880, 692], foot: [440, 244] },
  /** Its middle on the ground. */
  thing: { size: [360, 340], foot: [180, 240] },
  /** The middle of what passes by. */
  passer: { size: [300, 220], foot: [150, 110] },
} as const;

/** From one column of plots to the next; rows are half as far apart. */
const step = 262;

export const carPark = 8;

/** The guide points so far to the right of and below the middle of the tree: the map says that it lies beside the tree. */
export const treeAside = 40;

export interface Layout {
  id: number;
  theme: 'spring' | 'seaside' | 'autumn' | 'night';
  width: number;
  height: number;
  /** The middle of the plot at column 0, row 0. */
  origin: Point;
  /** Columns to each side. */
  columns: number;
  /** The last row of the middle column. To both sides the premises end earlier, at the street. */
  lastRow: number;
  /** Where the buildings stand, by id. Plots lie where column and row are both even or both odd. */
  places: Readonly<Record<number, Plot>>;
}

export type Plot = readonly [column: number, row: number];

export const spot = ({ origin }: Layout, column: number, row: number): Point => ({
  x: origin.x + column * step,
  y: origin.y + (row * step) / 2,
});

/** A place on a plot around its middle: `a` runs down to the right, `b` down to the left, from the back corner. */
export const onPlot = ({ x, y }: Point, a: number, b: number): Point => ({
  x: Math.round(x + a - b),
  y: Math.round(y + (a + b - plotSide) / 2),
});

/** The corners of a plot: back, right, front, left. */
export const cornersOf = (middle: Point, margin = 0): Point[] => {
  const [near, far] = [-margin, plotSide + margin];
  return [
    onPlot(middle, near, near),
    onPlot(middle, far, near),
    onPlot(middle, far, far),
    onPlot(middle, near, far),
  ];
};

/** The street around the front of the premises, so far below their last path. */
export function streetLine(layout: Layout, down: number): Point[] {
  const corner = spot(layout, 0, layout.lastRow + 1);
  const at = (x: number) => ({ x, y: corner.y + down - Math.abs(x - corner.x) / 2 });
  return [at(-90), at(corner.x), at(layout.width + 90)];
}

export const isInside = ({ columns, lastRow }: Layout, column: number, row: number): boolean =>
  Math.abs(column) <= columns && row >= 0 && row <= lastRow - Math.abs(column);

export const isPlot = (column: number, row: number): boolean => (column + row) % 2 === 0;

/** The car park: two strips of two plots each, above and below the plot that is its place. */
export const parkingStrips = ({ places }: Layout): [Plot, Plot][] => {
  const [column, row] = places[carPark];
  return [
    [
      [column, row - 2],
      [column - 1, row - 1],
    ],
    [
      [column + 1, row + 1],
      [column, row + 2],
    ],
  ];
};

export interface RoadNode extends Point {
  next: RoadNode[];
}

export const link = (a: RoadNode, b: RoadNode): void => {
  a.next.push(b);
  b.next.push(a);
};

/** The crossings of the paths between the plots, by column and row. No path leads over the car park. */
export function crossingsOf(layout: Layout): Map<string, RoadNode> {
  const blocked = parkingStrips(layout).map(([[column, row]]) => `${column - 1},${row} ${column},${row + 1}`);
  const crossings = new Map<string, RoadNode>();
  for (let row = 0; row <= layout.lastRow + 1; row++) {
    for (let column = -layout.columns; column <= layout.columns; column++) {
      const isBeside = isInside(layout, column, row - 1) || isInside(layout, column, row);
      if (isPlot(column, row) || !isBeside) continue;
      const node: RoadNode = { ...spot(layout, column, row), next: [] };
      crossings.set(`${column},${row}`, node);
      for (const side of [-1, 1]) {
        const key = `${column + side},${row - 1}`;
        const above = crossings.get(key);
        if (above && !blocked.includes(`${key} ${column},${row}`)) link(above, node);
      }
    }
  }
  return crossings;
}
