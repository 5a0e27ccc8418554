/*
 * Turns each layout into the record of its map and the list of pictures that the map needs.
 * `recordOf` first makes the street crossings, then links the offices to them and marks seats and
 * guards, and only then writes the nodes out as plain numbers. Crossings and key points are shared
 * by these steps and changed in place, so their order matters. Everything is computed once, when
 * the module is loaded.
 */
import { layouts } from './companies';
import {
  carPark,
  cornersOf,
  crossingsOf,
  density,
  frames,
  type Layout,
  link,
  onPlot,
  type Point,
  parkingStrips,
  plotSide,
  type RoadNode,
  spot,
  treeAside,
  wallHeight,
} from './layout';
import { CHOSEN_PLACES, furnitureAt, furniturePlaces, type Office, offices } from './offices';
import { passersOf } from './passers';

/** What a place is for; the client tests the bits. */
const use = { seat: 2, guard: 32, robot: 128, boss: 256 };

/**
 * These ids are the keys of `places` in the layouts.
 */
const building = { reception: 5, boss: 7, tree: 9, airfield: 15 };

/**
 * The game shows cars and the plane at fixed distances from their building, not in its middle: so far from there the
 * building is said to stand.
 */
const anchors: Record<number, readonly [x: number, y: number]> = {
  [carPark]: [148, 36],
  [building.airfield]: [0, 56],
};

export interface MapPart {
  skin: string;
  x: number;
  y: number;
  layer: number;
  sort: number;
  type: number;
  /**
   * 0 for the shell of a room and for fixed things, 2 for furniture and the other things.
   */
  state: number;
  /**
   * Number of the furniture place, from 1, where the player chooses what stands there; 0 for
   * everything else. `variants` relies on this to list all grades.
   */
  showID: number;
  index: number;
  eff_type0: number;
  /**
   * Where the foot lies once the picture has shrunk around its middle. With a scale of 0.5, a foot
   * at 150 of a width of 200 gives 100 - (100 - 150) * 0.5 = 125.
   */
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

interface KeyPoint {
  id: number;
  index: number;
  value_type: number;
  value_x: number;
  value_y: number;
  direction: number;
  action?: number;
}

const scale = 1 / density;

/** A picture shrinks around its middle; the pivot is counted from where it lay before. */
const part = (
  skin: string,
  at: Point,
  { size, foot }: (typeof frames)[keyof typeof frames],
  rest: Partial<MapPart> = {},
): MapPart => ({
  skin: `maps/${skin}.png`,
  x: at.x,
  y: at.y,
  layer: 1,
  sort: 0,
  type: 1,
  state: 0,
  showID: 0,
  index: 0,
  eff_type0: 0,
  pivotx: size[0] / 2 - (size[0] / 2 - foot[0]) * scale,
  pivoty: size[1] / 2 - (size[1] / 2 - foot[1]) * scale,
  width: size[0],
  flip_h: false,
  scaleX: scale,
  scaleY: scale,
  delta: 0,
  ...rest,
});

const flat = (points: readonly Point[]): number[] => points.flatMap(({ x, y }) => [x, y]);

function recordOf(layout: Layout) {
  const crossings = crossingsOf(layout);
  // Keyed by the node object itself, so a copy of a node would no longer find its key point.
  const points = new Map<RoadNode, KeyPoint>();
  // Must run before `trunk_path` is built: `flat` copies the links as they are at that moment, and
  // later ones would be lost.
  const inside = Object.keys(offices).flatMap((id) => enter(layout, Number(id), crossings, points));
  placeGuards(layout, crossings, points);
  const streets = [...crossings.values()];
  // Building 1 is where the view starts, so each layout needs a place for it.
  const start = spot(layout, ...layout.places[1]);
  return {
    id: layout.id,
    name: `map_m${layout.id}`,
    key: `p${layout.id}`,
    width: layout.width,
    height: layout.height,
    skin: `maps/region_map_bgg${layout.id}.jpg`,
    assets: [],
    density,
    passers: passersOf(layout),
    initScale: 1.5,
    minScale: layout.columns > 2 ? 0.8 : 1,
    maxScale: 1.5,
    scene_pivotX: start.x,
    scene_pivotY: start.y,
    amaskareas: [],
    xianguang: streets.flatMap((place) => strolls(place, start)),
    trunk_path: [...streets, ...inside].map((node) => {
      // Most nodes have none; spreading `undefined` then adds no field at all.
      const key_point = points.get(node);
      return {
        x: node.x,
        y: node.y,
        next: flat(node.next),
        ...(key_point && { key_point }),
      };
    }),
    builds: Object.keys(layout.places).map((id) => buildingOf(layout, Number(id))),
  };
}

/** Where people stroll to. The nearer a place is to what the player sees first, the more of them like it. */
function strolls({ x, y }: Point, start: Point): Point[] {
  // Vertical distance counts double, and the result is measured in sides of a plot.
  const far = Math.hypot(x - start.x, 2 * (y - start.y)) / plotSide;
  // The weight is the number of copies: 0.4 sides away gives 5, 2.6 gives 3, and from 4 on it
  // stays at 1, so that no crossing drops out.
  return Array.from({ length: Math.max(5 - Math.floor(far), 1) }, () => ({ x, y }));
}

/** The way from the street into an office, and to each seat. */
function enter(
  layout: Layout,
  id: number,
  crossings: ReadonlyMap<string, RoadNode>,
  points: Map<RoadNode, KeyPoint>,
): RoadNode[] {
  // Throws if the layout has no place for an office, so each site must place all of them.
  const [column, row] = layout.places[id];
  const middle = spot(layout, column, row);
  const { aisle, seats } = offices[id];
  const nodes = aisle.map(([a, b]): RoadNode => ({ ...onPlot(middle, a, b), next: [] }));
  // The crossing in front of a plot has the next row number: an office at column 0, row 2 opens to
  // `0,3`.
  const street = crossings.get(`${column},${row + 1}`);
  if (street) link(street, nodes[0]);
  // The aisle is a chain in the order of its points, and the first point is the one that meets the
  // street.
  for (let i = 1; i < nodes.length; i++) link(nodes[i - 1], nodes[i]);
  return [
    ...nodes,
    ...seats.map(({ at, toward, action, from }, i) => {
      const node: RoadNode = { ...onPlot(middle, ...at), next: [] };
      // `from` is an index into the aisle. A seat hangs on that one node and is not linked to its
      // neighbours here.
      link(nodes[from], node);
      const isBoss = id === building.boss;
      // The boss's seat carries id 0 instead of that of his office; `index` counts the seats of
      // the office from 1.
      points.set(node, {
        id: isBoss ? 0 : id,
        index: i + 1,
        value_type: isBoss ? use.boss : use.seat,
        value_x: node.x,
        value_y: node.y,
        direction: toward,
        action,
      });
      return node;
    }),
  ];
}

/** The robot greets in front of the reception, the guard begins his round at the gate. */
function placeGuards(
  layout: Layout,
  crossings: ReadonlyMap<string, RoadNode>,
  points: Map<RoadNode, KeyPoint>,
) {
  const [column, row] = layout.places[building.reception];
  const places: [RoadNode | undefined, number][] = [
    [crossings.get(`${column},${row + 1}`), use.robot],
    [crossings.get(`0,${layout.lastRow + 1}`), use.guard],
  ];
  // A crossing that does not exist is skipped. If both shared one, the guard would replace the
  // robot, as he is set last; that takes a reception at column 0 of the last row.
  for (const [node, value_type] of places)
    if (node)
      points.set(node, { id: 0, index: 1, value_type, value_x: node.x, value_y: node.y, direction: 1 });
}

function buildingOf(layout: Layout, id: number) {
  const { x, y } = spot(layout, ...layout.places[id]);
  // What is added to the position here is taken off the centre again below. The airfield is moved
  // down by 56 and its `center_y` is less by 56, so the centre stays where it was on the map.
  const [dx, dy] = anchors[id] ?? [0, 0];
  const record = { id, type: 2, x: x + dx, y: y + dy, index: null, doorarea: [] };
  const middle = { x, y };
  // Gets the shifted record, since the centre of the car park is counted from that point too.
  if (id === carPark) return { ...record, ...carParkOf(layout, record) };
  const isLot = !(id in offices);
  const aside = id === building.tree ? treeAside : 0;
  return {
    ...record,
    center_x: -dx - aside,
    center_y: (isLot ? 0 : -56) - dy - aside,
    hitarea: raisedOutline(middle, isLot ? 20 : wallHeight),
    innerarea: isLot ? [] : flat(cornersOf(middle, -2)),
    parts: isLot ? [] : roomParts(id, middle, offices[id]),
  };
}

/** A plot and what stands up from it. */
function raisedOutline(middle: Point, high: number): number[] {
  // Corners come in the order back, right, front, left. The outline runs along the raised left,
  // back and right corners and returns on the ground through the front, six points in all.
  const [back, right, front, left] = cornersOf(middle);
  const up = ({ x, y }: Point) => ({ x, y: y - high });
  return flat([up(left), up(back), up(right), right, front, left]);
}

/** Both strips in one outline: the line from one to the other encloses nothing. */
function carParkOf(layout: Layout, { x, y }: Point) {
  // A strip runs from its far plot to its near one: the first gives the back and right corners,
  // the second the front and left. Repeating the back corner closes the strip before the path goes
  // on to the next.
  const strips = parkingStrips(layout).map(([far, near]) => {
    const [back, right] = cornersOf(spot(layout, ...far));
    const [, , front, left] = cornersOf(spot(layout, ...near));
    return [back, right, front, left, back];
  });
  // Only the first strip sets the centre, halfway between its back and front corners.
  const [back, , front] = strips[0];
  return {
    center_x: (back.x + front.x) / 2 - x,
    center_y: (back.y + front.y) / 2 - y,
    hitarea: flat(strips.flat()),
    innerarea: [],
    parts: [],
  };
}

function roomParts(id: number, middle: Point, { things, slots }: Office): MapPart[] {
  const shell = part(`build_item/room_${id}`, onPlot(middle, 0, 0), frames.room, { layer: 2, sort: 9 });
  const equipment = things.map(({ name, at, isTurned, isFixed }) =>
    part(`part/${name}`, onPlot(middle, ...at), frames.thing, {
      state: isFixed ? 0 : 2,
      flip_h: !!isTurned,
    }),
  );
  // An office with fewer slots uses the first places of the list, so the order of
  // `furniturePlaces` decides which stay empty.
  const furniture = furniturePlaces.slice(0, slots).map(([a, b, isTurned], i) =>
    part(`part/f${furnitureAt(id, i + 1)}_1`, onPlot(middle, a, b), frames.thing, {
      state: 2,
      showID: i < CHOSEN_PLACES ? i + 1 : 0,
      flip_h: isTurned,
    }),
  );
  return [shell, ...furniture, ...equipment];
}

/**
 * One digit each, as `variants` replaces just the character before `.png`: a skin ending in
 * `_1.png` yields `_1.png` to `_5.png`.
 */
const grades = [1, 2, 3, 4, 5];

/** A part that shows what the player has set up comes in every grade. */
const variants = ({ skin, showID }: MapPart): string[] =>
  showID ? grades.map((grade) => skin.replace(/.\.png$/, `${grade}.png`)) : [skin];

export const maps: CompanyMap[] = layouts.map((layout) => {
  const record = recordOf(layout);
  const parts = record.builds.flatMap((build) => build.parts.flatMap(variants));
  const passing = record.passers.flatMap(({ skin, away }) => (away ? [skin, away] : [skin]));
  // The set drops pictures that several rooms or passers share; the ground picture comes first and
  // is the only one prefixed with `scene/` here.
  return { record, pictures: [`scene/${record.skin}`, ...new Set([...parts, ...passing])] };
});
