import { tb_mdjy_province } from '../tables/store/provinces';
import { round } from './svg';

export type Point = readonly [x: number, y: number];
type Shape = readonly Point[];

/** Where the regions lie in a land of 1.5 × 1: the east, the south, the west, the north, the middle, and the islands. */
const centres: readonly Point[] = [
  [1.25, 0.27],
  [0.75, 0.77],
  [0.25, 0.25],
  [0.75, 0.25],
  [0.25, 0.75],
  [1.25, 0.77],
];
const ISLANDS = 6;
/** Where the provinces lie in their regions, from -1 to 1. */
const places: readonly (readonly Point[])[] = [
  [
    [-0.3, -0.9],
    [-0.6, 0.1],
    [0.8, 0.1],
    [0.1, 0.9],
  ],
  [
    [0.2, 0.8],
    [0.9, -0.1],
    [-0.9, 0.2],
    [0, -0.8],
  ],
  [
    [0.3, -0.3],
    [-0.2, 0.8],
    [0.9, 0.4],
    [-0.8, -0.5],
  ],
  [
    [0.6, -0.9],
    [0.8, 0],
    [0.3, 0.8],
    [-0.8, 0.2],
  ],
  [
    [-0.1, -0.8],
    [0.5, 0.8],
    [-0.9, 0.3],
    [0.9, -0.3],
  ],
  [
    [-0.7, 0.8],
    [-0.8, -0.5],
    [0.7, -0.7],
    [0.6, 0.6],
  ],
];
const REGION = 0.14;

/** The part of a shape that is nearer to `own` than to `other`. */
function nearer(shape: Shape, own: Point, other: Point): Shape {
  const distance = ([x, y]: Point) =>
    (x - (own[0] + other[0]) / 2) * (other[0] - own[0]) + (y - (own[1] + other[1]) / 2) * (other[1] - own[1]);
  return shape.flatMap((from, i): Point[] => {
    const to = shape[(i + 1) % shape.length];
    const [a, b] = [distance(from), distance(to)];
    const kept = a <= 0 ? [from] : [];
    if (a * b >= 0) return kept;
    const part = a / (a - b);
    return [...kept, [from[0] + (to[0] - from[0]) * part, from[1] + (to[1] - from[1]) * part]];
  });
}

const parts = (shape: Shape, seeds: readonly Point[]): Shape[] =>
  seeds.map((own) => seeds.reduce((rest, other) => (other === own ? rest : nearer(rest, own, other)), shape));

function middleOf(shape: Shape): Point {
  let [area, x, y] = [0, 0, 0];
  shape.forEach(([ax, ay], i) => {
    const [bx, by] = shape[(i + 1) % shape.length];
    const cross = ax * by - bx * ay;
    area += cross;
    x += (ax + bx) * cross;
    y += (ay + by) * cross;
  });
  return [x / (3 * area), y / (3 * area)];
}

/** Parts that become more alike with every step. */
function divided(shape: Shape, first: readonly Point[], steps: number): Shape[] {
  let seeds = first;
  for (let i = 0; i < steps; i++) seeds = parts(shape, seeds).map(middleOf);
  return parts(shape, seeds);
}

/** A shape within its former borders, with water around it. */
function island(shape: Shape): Shape {
  const [mx, my] = middleOf(shape);
  return shape.map(([x, y]) => [mx + (x - mx) * 0.84, my + (y - my) * 0.84]);
}

/** Bends straight borders. Neighbours bend alike, as the same point always goes the same way. */
function bent([x, y]: Point): Point {
  const wave = (a: number, b: number, phase: number) => Math.sin(a * x + b * y + phase);
  return [
    x +
      0.026 * wave(5, 11, 1) +
      0.011 * wave(23, 31, 2) +
      0.005 * wave(71, 59, 4) +
      0.0022 * wave(167, 131, 1),
    y +
      0.026 * wave(12, 4, 3) +
      0.011 * wave(33, -21, 5) +
      0.005 * wave(-53, 77, 2) +
      0.0022 * wave(149, 173, 3),
  ];
}

/** A border with enough points to bend. */
const coast = (shape: Shape): Point[] =>
  shape.flatMap(([ax, ay], i) => {
    const [bx, by] = shape[(i + 1) % shape.length];
    const count = Math.max(1, Math.round(Math.hypot(bx - ax, by - ay) / 0.004));
    return Array.from({ length: count }, (_, k) =>
      bent([ax + ((bx - ax) * k) / count, ay + ((by - ay) * k) / count]),
    );
  });

/** The whole land before it is bent. */
const land: Shape = Array.from({ length: 32 }, (_, i) => {
  const [x, y] = [Math.cos((i * Math.PI) / 16), Math.sin((i * Math.PI) / 16)];
  const round = (value: number) => Math.sign(value) * Math.abs(value) ** 0.6;
  return [0.75 + 0.73 * round(x), 0.5 + 0.48 * round(y)];
});

export interface Province {
  id: number;
  region: number;
  icon: string;
  shape: readonly Point[];
  middle: Point;
}

const rows = tb_mdjy_province.rows.filter(({ last }) => !last);
const regions = [...new Set(rows.map(({ region_id }) => region_id))];
const areas = divided(land, centres.slice(0, regions.length), 3);

/** Every province with its borders. */
export const provinces: readonly Province[] = regions.flatMap((region, i) => {
  const own = rows.filter(({ region_id }) => region_id === region);
  const [x, y] = middleOf(areas[i]);
  const seeds = places[i].map(([dx, dy]): Point => [x + REGION * dx, y + REGION * dy]);
  return divided(areas[i], seeds.slice(0, own.length), 4).map((whole, k) => {
    const shape = region === ISLANDS ? island(whole) : whole;
    return {
      id: own[k].id,
      region,
      icon: own[k].province_icon,
      shape: coast(shape),
      middle: bent(middleOf(shape)),
    };
  });
});

export interface Frame {
  x: number;
  y: number;
  width: number;
  height: number;
}

export function frameOf(shapes: readonly Pick<Province, 'shape'>[]): Frame {
  const points = shapes.flatMap(({ shape }) => shape);
  const [xs, ys] = [points.map(([x]) => x), points.map(([, y]) => y)];
  const [x, y] = [Math.min(...xs), Math.min(...ys)];
  return { x, y, width: Math.max(...xs) - x, height: Math.max(...ys) - y };
}

/** The room for the map of a region. */
export const MAP = { width: 680, height: 700 };
/** Around a province: for its rim and the edge on which it stands. */
export const RIM = 16;

/** By how much a region is larger on its own map, where it fills the room. */
export function regionFrame(region: number): Frame & { scale: number; left: number; top: number } {
  const frame = frameOf(provinces.filter((one) => one.region === region));
  const scale = Math.min((MAP.width - 2 * RIM) / frame.width, (MAP.height - 2 * RIM) / frame.height);
  return {
    ...frame,
    scale,
    left: (MAP.width - frame.width * scale) / 2,
    top: (MAP.height - frame.height * scale) / 2,
  };
}

/** Where a province lies on the map of its region, in pixels, with its rim. */
export function placeOf(province: Province): Frame {
  const { x, y, scale, left, top } = regionFrame(province.region);
  const own = frameOf([province]);
  return {
    x: Math.round(left + (own.x - x) * scale - RIM),
    y: Math.round(top + (own.y - y) * scale - RIM),
    width: Math.ceil(own.width * scale + 2 * RIM),
    height: Math.ceil(own.height * scale + 2 * RIM),
  };
}

/** The outline of a shape in a picture. */
export function outline(shape: Shape, { x, y }: Pick<Frame, 'x' | 'y'>, scale: number, shift = 0): string {
  const points = shape.map(
    ([px, py]) => `${round((px - x) * scale + shift)} ${round((py - y) * scale + shift)}`,
  );
  return `M${points.join('L')}Z`;
}
