/*
 * Turns a map record from the file into the form that the map logic reads. The raw road rows and
 * idle places are taken out of the record and come back as a road graph and lists of positions,
 * while the other fields pass through unchanged.
 */
import { createTrunk } from '../path/createTrunk';
import { TiledGrid } from '../path/TiledGrid';
import { TrunkPath } from '../path/TrunkPath';
import { Vec2 } from '../path/Vec2';
import { type KeyPoint, KeyPointUse, type MapConf, type MapRecord } from './mapRecords';

/** Builds the road graph of a map, its depth grid and the lists of its key points. */
export function prepareMap({ trunk_path, xianguang, ...record }: MapRecord): MapConf {
  // Rows without a key point drop out here; file order is kept.
  const points: KeyPoint[] = trunk_path.flatMap(({ key_point: point }) =>
    point ? [{ ...point, pos: new Vec2(point.value_x, point.value_y) }] : [],
  );
  // Purposes are bits, so a point with 4 | 8 is in both the BORN and the LEAVE list, as the same
  // object.
  const pointsFor = (use: number) => points.filter(({ value_type }) => value_type & use);
  return {
    ...record,
    trunkPath: new TrunkPath(createTrunk(trunk_path)),
    tiled: new TiledGrid(record.width / 2, 0),
    hungKeyPoints: xianguang.map(({ x, y }) => ({ pos: new Vec2(x, y) })),
    keyPoints: points.filter(({ id }) => id !== 0),
    bornKeyPoints: pointsFor(KeyPointUse.BORN).filter(({ id }) => id === 0),
    leaveKeyPoints: pointsFor(KeyPointUse.LEAVE),
    stopKeyPoints: pointsFor(KeyPointUse.STOP),
    securityBornPoint: pointsFor(KeyPointUse.SECURITY_BORN).at(-1),
    securityHungPoints: pointsFor(KeyPointUse.SECURITY_HANG),
    robotPoints: pointsFor(KeyPointUse.ROBOT),
    bossPoints: pointsFor(KeyPointUse.BOSS),
  };
}
