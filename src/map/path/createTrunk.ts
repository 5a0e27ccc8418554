import { pairsOf } from '../../core/pairs';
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
    const neighbours = pairsOf(next).map(([x, y]) => new MapPoint(Number(x), Number(y)));
    return new TrunkPoint(id, x, y, neighbours);
  });
