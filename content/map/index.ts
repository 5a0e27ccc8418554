import { layouts } from './companies';
import {
  floor,
  type Layout,
  onFloor,
  type Point,
  type RoadNode,
  roadsOf,
  roomHalf,
  seatPlaces,
  spot,
  wallHeight,
} from './layout';

/** What the pictures of a seat or a special place are for; the client tests the bits. */
const use = { seat: 2, guard: 32, robot: 128, boss: 256 };
const pose = { sit: 2, work: 3 };

export interface MapPart {
  skin: string;
  x: number;
  y: number;
  layer: number;
  sort: number;
  type: number;
  state: number;
  showID: number;
  index: number;
  eff_type0: number;
  pivotx: number | null;
  pivoty: number | null;
  width: number | null;
  flip_h: boolean;
  scaleX: number | null;
  scaleY: number | null;
  delta: number;
}

export interface CompanyMap {
  /** The record of the map file. */
  record: ReturnType<typeof recordOf>;
  /** Pictures that it shows, by path. */
  pictures: string[];
}

const flat = (points: Point[]): number[] => points.flatMap(({ x, y }) => [x, y]);

const part = (
  skin: string,
  at: Point,
  pivot: readonly [number, number, number],
  rest: Partial<MapPart> = {},
): MapPart => ({
  skin: `maps/part/${skin}.png`,
  x: at.x,
  y: at.y,
  layer: 1,
  sort: 0,
  type: 1,
  state: 0,
  showID: 0,
  index: 0,
  eff_type0: 0,
  pivotx: pivot[0],
  pivoty: pivot[1],
  width: pivot[2],
  flip_h: false,
  scaleX: null,
  scaleY: null,
  delta: 0,
  ...rest,
});

/** Pivot and width of the pictures that `pictures/map` draws: their foot lies on the given point. */
export const pivots = {
  room: [roomHalf + 12, roomHalf / 2 + wallHeight + 12, roomHalf * 2 + 24],
  desk: [48, 62, 96],
  furniture: [36, 66, 72],
} as const;

/** Places for furniture along the walls, by slot from 1. */
const furniturePlaces = [
  [-0.85, -0.55],
  [-0.85, -0.05],
  [-0.85, 0.45],
  [-0.55, -0.85],
  [-0.05, -0.85],
  [0.45, -0.85],
  [0.85, -0.6],
  [-0.6, 0.85],
] as const;

const furnitureLevels = 5;

function recordOf(layout: Layout) {
  const { nodes, crossings } = roadsOf(layout);
  const special = specialPlaces(layout, nodes, crossings);
  return {
    id: layout.id,
    name: `map_m${layout.id}`,
    key: `p${layout.id}`,
    width: layout.width,
    height: layout.height,
    skin: `maps/region_map_bgg${layout.id}.jpg`,
    assets: [],
    initScale: 1.5,
    minScale: 1,
    maxScale: 1.5,
    scene_pivotX: Math.round(layout.width / 2),
    scene_pivotY: Math.round(layout.height / 2),
    amaskareas: [],
    xianguang: crossings.map(({ x, y }) => ({ x, y })),
    trunk_path: nodes.map((node) => {
      const { x, y, next, seat } = node;
      const key = seat && {
        id: seat.building,
        index: seat.index,
        value_type: use.seat,
        value_x: x,
        value_y: y,
        direction: seat.index % 2 ? 0 : 1,
        action: pose.work,
      };
      const key_point = special.get(node) ?? key;
      return { x, y, next: next.flatMap((other) => [other.x, other.y]), ...(key_point && { key_point }) };
    }),
    builds: layout.plots.map((plot) => {
      const middle = spot(layout, plot.column, plot.row);
      const [back, right, front, left] = floor(middle);
      const raised = plot.kind === 'room' ? wallHeight : 20;
      const up = ({ x, y }: Point) => ({ x, y: y - raised });
      return {
        id: plot.id,
        type: 2,
        x: middle.x,
        y: middle.y,
        center_x: 0,
        center_y: -30,
        index: null,
        hitarea: flat([up(left), up(back), up(right), right, front, left]),
        innerarea: flat(floor(middle, 0.96)),
        doorarea: [],
        parts:
          plot.kind === 'room'
            ? roomParts(plot.id, middle, plot.seats)
            : [part(`lot_${plot.id}`, middle, pivots.room, { layer: 2, sort: 9 })],
      };
    }),
  };
}

/** The boss at his desk, the robot and the guard on the streets. */
function specialPlaces(layout: Layout, nodes: RoadNode[], crossings: RoadNode[]) {
  const point = ({ x, y }: Point, value_type: number, direction: number, action?: number) => ({
    id: 0,
    index: 1,
    value_type,
    value_x: x,
    value_y: y,
    direction,
    action,
  });
  const boss = nodes.find((node) => node.seat?.building === 7) ?? nodes[0];
  const reception = layout.plots.find(({ id }) => id === 5) ?? layout.plots[0];
  const near = spot(layout, reception.column, reception.row + 1);
  const robot = crossings.find(({ x, y }) => x === near.x && y === near.y) ?? crossings[0];
  return new Map([
    [boss, point(boss, use.boss, 0, pose.sit)],
    [robot, point(robot, use.robot, 0)],
    [crossings[crossings.length - 1], point(crossings[crossings.length - 1], use.guard, 1)],
  ]);
}

function roomParts(id: number, middle: Point, seats: number): MapPart[] {
  const desks = seatPlaces
    .slice(0, seats)
    .map(([right, left], i) =>
      part(`desk_${id}`, onFloor(middle, right + 0.16, left + 0.16), pivots.desk, { state: 2, index: i + 1 }),
    );
  const furniture = furniturePlaces.map(([right, left], i) =>
    part(`f${i + 1}_1`, onFloor(middle, right, left), pivots.furniture, { state: 2, showID: i + 1 }),
  );
  return [part(`room_${id}`, middle, pivots.room, { layer: 2, sort: 9 }), ...furniture, ...desks];
}

const variants = (skin: string): string[] =>
  /\/f\d_1\.png$/.test(skin)
    ? Array.from({ length: furnitureLevels }, (_, i) => skin.replace('_1.', `_${i + 1}.`))
    : [skin];

export const maps: CompanyMap[] = layouts.map((layout) => {
  const record = recordOf(layout);
  const parts = record.builds.flatMap(({ parts }) => parts.flatMap(({ skin }) => variants(skin)));
  return { record, pictures: [`scene/${record.skin}`, ...new Set(parts)] };
});
