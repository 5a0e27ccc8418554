import type { RoadRow } from '../path/createTrunk';
import type { TiledGrid } from '../path/TiledGrid';
import type { TrunkPath } from '../path/TrunkPath';
import type { Vec2 } from '../path/Vec2';

/** A closed outline: x, y, x, y … */
export type Polygon = readonly number[];

/** What a key point is for: the bits of its `value_type`. */
export const KeyPointUse = {
  HANG: 1,
  WORK: 2,
  BORN: 4,
  LEAVE: 8,
  STOP: 16,
  SECURITY_BORN: 32,
  SECURITY_HANG: 64,
  ROBOT: 128,
  BOSS: 256,
} as const;

/** A place with a purpose, as it stands in the file. */
export interface KeyPointRow {
  /** The building that it belongs to, 0 for the map itself. */
  id: number;
  /** Its number among the places of the building. */
  index: number;
  value_type: number;
  value_x: number;
  value_y: number;
  /** Where a person looks who takes it: 0 to 3, or -1. */
  direction: number;
  /** The pose that he takes. */
  action?: number;
}

export interface KeyPoint extends KeyPointRow {
  readonly pos: Vec2;
}

/** One picture of a building. */
export interface MapPart {
  skin: string;
  x: number;
  y: number;
  /** 1 among the people, 2 below them, 3 to 5 above. */
  layer: number;
  /** Within its layer, the highest is drawn first. */
  sort: number;
  /** 1 still, 2 animated, 3 a door, 4 a notice board. */
  type: number;
  /** 2 if it appears only when the building opens. */
  state: number;
  /** The furniture slot that it shows, 0 for none. */
  showID: number;
  /** With bit 31 of `eff_type0`, the seat that it moves with. */
  index: number;
  eff_type0: number;
  pivotx: number | null;
  pivoty: number | null;
  width: number | null;
  flip_h: boolean;
  scaleX: number | null;
  scaleY: number | null;
  /** Seconds that a frame lasts, 0 for the usual time. */
  delta: number;
}

/** A car, boat or cloud that goes along a line of the map again and again. */
export interface Passer {
  skin: string;
  /** Its picture when it goes upwards; the same if it is missing. */
  away?: string;
  path: Polygon;
  /** Units in a second. */
  speed: number;
  /** Seconds from one round to the next, and until the first. */
  pause: number;
  start: number;
  /** Over everything that stands on the map. */
  isAbove?: boolean;
}

export interface BuildRecord {
  /** With `type` 2, the company building that it shows. */
  id: number;
  type: number;
  x: number;
  y: number;
  /** From there to its middle. */
  center_x: number;
  center_y: number;
  hitarea: Polygon;
  /** Who stands in it is drawn as a part of the building. */
  innerarea: Polygon;
  /** Who stands in it opens the door. Empty if there is none. */
  doorarea: Polygon;
  parts: readonly MapPart[];
}

interface MapBase {
  id: number;
  width: number;
  height: number;
  skin: string;
  /** Further pictures that are loaded with the background. */
  assets: readonly string[];
  initScale: number;
  minScale: number;
  maxScale: number;
  /** Where the camera looks first, unless one is 0. */
  scene_pivotX: number;
  scene_pivotY: number;
  /** Pixels of the pictures of people, cars, trees and signs for each unit of the map; 1 if it is missing. */
  density?: number;
  /** What passes by on its own. */
  passers?: readonly Passer[];
  /** People in these areas are half transparent. */
  amaskareas: readonly Polygon[];
  builds: readonly BuildRecord[];
}

/** One company map as it stands in the file. */
export interface MapRecord extends MapBase {
  /** Where idle people wander to. */
  xianguang: readonly { x: number; y: number }[];
  trunk_path: readonly (RoadRow & { key_point?: KeyPointRow })[];
}

/** One company map as the map logic reads it. */
export interface MapConf extends MapBase {
  readonly trunkPath: TrunkPath;
  readonly tiled: TiledGrid;
  readonly hungKeyPoints: readonly { readonly pos: Vec2 }[];
  /** The places of the buildings. The other lists hold those of the map by their purpose. */
  readonly keyPoints: readonly KeyPoint[];
  readonly bornKeyPoints: readonly KeyPoint[];
  readonly leaveKeyPoints: readonly KeyPoint[];
  readonly stopKeyPoints: readonly KeyPoint[];
  readonly securityBornPoint: KeyPoint | undefined;
  readonly securityHungPoints: readonly KeyPoint[];
  readonly robotPoints: readonly KeyPoint[];
  readonly bossPoints: readonly KeyPoint[];
}
