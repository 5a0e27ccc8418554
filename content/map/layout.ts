export interface Point {
  x: number;
  y: number;
}

/** Half a room's width; rooms and roads follow lines that fall one pixel for every two. */
export const roomHalf = 156;
export const wallHeight = 84;

export interface Plot {
  /** Building id, as the client numbers its buildings. */
  id: number;
  /** Place on the lattice: columns of half a room's distance, rows downwards. Rooms stand where both are even or both odd. */
  column: number;
  row: number;
  kind: 'room' | 'lot';
  seats: number;
}

/** Colours of grass and trees. */
export type Season = 'spring' | 'summer' | 'autumn' | 'winter';

/** One company map: where its buildings stand and how large it is. */
export interface Layout {
  id: number;
  width: number;
  height: number;
  /** Middle of the plot at column 0, row 0. */
  origin: Point;
  /** Distance of two columns; rows are half as far apart. */
  step: number;
  plots: Plot[];
  season: Season;
  /** Columns to each side, and rows, that have roads. */
  roadColumns: number;
  roadRows: readonly [first: number, last: number];
}

export const spot = ({ origin, step }: Layout, column: number, row: number): Point => ({
  x: Math.round(origin.x + column * step),
  y: Math.round(origin.y + (row * step) / 2),
});

/** A point on a floor around its middle: `right` runs down to the right, `left` down to the left, both from −1 to 1. */
export const onFloor = (middle: Point, right: number, left: number): Point => ({
  x: Math.round(middle.x + ((right - left) * roomHalf) / 2),
  y: Math.round(middle.y + ((right + left) * roomHalf) / 4),
});

/** Corners of a floor: back, right, front, left. */
export const floor = (middle: Point, size = 1): Point[] => [
  onFloor(middle, -size, -size),
  onFloor(middle, size, -size),
  onFloor(middle, size, size),
  onFloor(middle, -size, size),
];

export interface RoadNode extends Point {
  next: RoadNode[];
  /** The seat or special place that a person can take here. */
  seat?: { building: number; index: number };
}

/** Seats of a room by number, as places on its floor. */
export const seatPlaces: readonly (readonly [right: number, left: number])[] = [
  [-0.35, 0.3],
  [0.35, 0.3],
  [-0.35, -0.35],
  [0.35, -0.35],
];

const link = (a: RoadNode, b: RoadNode): void => {
  a.next.push(b);
  b.next.push(a);
};

export interface Roads {
  nodes: RoadNode[];
  /** Crossings of the streets, where idle people stroll to. */
  crossings: RoadNode[];
}

/** Streets between the plots, a door to each room and the way to each seat. */
export function roadsOf(layout: Layout): Roads {
  const nodes: RoadNode[] = [];
  const crossings = new Map<string, RoadNode>();
  const add = (point: Point): RoadNode => {
    const node = { ...point, next: [] };
    nodes.push(node);
    return node;
  };
  const [first, last] = layout.roadRows;
  for (let row = first; row <= last; row++) {
    for (let column = -layout.roadColumns; column <= layout.roadColumns; column++) {
      if ((row + column) % 2 === 0) continue;
      const node = add(spot(layout, column, row));
      crossings.set(`${column},${row}`, node);
      for (const side of [-1, 1]) {
        const above = crossings.get(`${column + side},${row - 1}`);
        if (above) link(above, node);
      }
    }
  }
  for (const { id, column, row, kind, seats } of layout.plots) {
    const street = crossings.get(`${column},${row + 1}`);
    if (!street || kind !== 'room') continue;
    const middle = spot(layout, column, row);
    const door = add(onFloor(middle, 0.95, 0.95));
    const center = add(onFloor(middle, 0.05, 0.75));
    link(street, door);
    link(door, center);
    seatPlaces.slice(0, seats).forEach(([right, left], i) => {
      const seat = add(onFloor(middle, right, left));
      seat.seat = { building: id, index: i + 1 };
      link(center, seat);
    });
  }
  return { nodes, crossings: [...crossings.values()] };
}
