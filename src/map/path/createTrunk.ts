import { MapPoint, TrunkPoint } from './MapPoint';

export interface RoadRow {
  x: number;
  y: number;
  /** Positions of the neighbours: x, y, x, y … */
  next: readonly (number | string)[];
}

/** The nodes of a road graph from its rows. */
export const createTrunk = (rows: readonly RoadRow[]): TrunkPoint[] =>
  rows.map(({ x, y, next }, id) => {
    const neighbours: MapPoint[] = [];
    for (let i = 0; i + 1 < next.length; i += 2)
      neighbours.push(new MapPoint(Number(next[i]), Number(next[i + 1])));
    return new TrunkPoint(id, x, y, neighbours);
  });
