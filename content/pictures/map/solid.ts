import { round } from '../svg';

/**
 * Solid things on the slanted ground of the map. A place is [a, b, h]: `a` runs down to the right, `b` down to the
 * left, `h` up. Light comes from the upper left.
 */
export type Place = readonly [a: number, b: number, h: number];
export type Extent = readonly [a: number, b: number, h: number];

export const spot = ([a, b, h]: Place): [x: number, y: number] => [a - b, (a + b) / 2 - h];

const write = (place: Place): string => spot(place).map(round).join(' ');
export const outline = (...places: Place[]): string => `M${places.map(write).join('L')}Z`;
export const line = (...places: Place[]): string => `M${places.map(write).join('L')}`;

const LIGHT = [255, 250, 238];
const DARK = [52, 30, 96];

/** Warmer and lighter (above 0), or deeper and towards violet (below 0), by a part of the way. */
export function tone(color: string, amount: number): string {
  const target = amount > 0 ? LIGHT : DARK;
  const part = Math.abs(amount);
  const channels = [1, 3, 5].map((at, i) => {
    const value = Number.parseInt(color.slice(at, at + 2), 16);
    return Math.round(value + (target[i] - value) * part);
  });
  return `#${channels.map((value) => value.toString(16).padStart(2, '0')).join('')}`;
}

/** How a colour looks on the three sides that can be seen. */
export const lit = { top: 0.3, left: 0, right: -0.2, line: -0.55 };

/** A drawing on the side of a thing that looks to the lower left; it begins at the upper left corner. */
export const onLeft = (place: Place, svg: string): string => slant(place, 0.5, svg);
/** The same on the side that looks to the lower right. */
export const onRight = (place: Place, svg: string): string => slant(place, -0.5, svg);
/** A drawing on the ground or on top: x follows `a`, y follows `b`. */
export const onTop = (place: Place, svg: string): string =>
  svg && `<g transform="matrix(1 0.5 -1 0.5 ${write(place)})">${svg}</g>`;

const slant = (place: Place, fall: number, svg: string): string =>
  svg && `<g transform="matrix(1 ${fall} 0 1 ${write(place)})">${svg}</g>`;

export interface Faces {
  left?: string;
  right?: string;
  top?: string;
  /** Width of the dark line around it, 0 for none. */
  line?: number;
}

export const edge = (color: string, width = 1.1): string =>
  width ? `stroke="${tone(color, lit.line)}" stroke-width="${width}" stroke-linejoin="round"` : '';

/** A block whose farthest lower corner is at a place. */
export function block([a, b, h]: Place, [da, db, dh]: Extent, color: string, faces: Faces = {}): string {
  const { left = '', right = '', top = '', line: width = 1.1 } = faces;
  const [a1, b1, h1] = [a + da, b + db, h + dh];
  const around = edge(color, width);
  return [
    `<path d="${outline([a, b1, h1], [a1, b1, h1], [a1, b1, h], [a, b1, h])}" fill="${tone(color, lit.left)}" ${around}/>`,
    onLeft([a, b1, h1], left),
    `<path d="${outline([a1, b1, h1], [a1, b, h1], [a1, b, h], [a1, b1, h])}" fill="${tone(color, lit.right)}" ${around}/>`,
    onRight([a1, b1, h1], right),
    `<path d="${outline([a, b, h1], [a1, b, h1], [a1, b1, h1], [a, b1, h1])}" fill="${tone(color, lit.top)}" ${around}/>`,
    onTop([a, b, h1], top),
    width > 0 && dh > 3
      ? `<path d="${line([a, b1, h1], [a1, b1, h1], [a1, b, h1])}" fill="none" stroke="#fff" stroke-width="0.9" opacity="0.55"/>`
      : '',
  ].join('');
}

/** Half width of a circle on the ground of a radius of 1; it is half as high. */
const ROUND = Math.SQRT2;

/** A round thing around a place. With `top` below 1 it narrows towards its upper end. */
export function drum(place: Place, radius: number, high: number, color: string, top = 1): string {
  const [x, y] = spot(place).map(round);
  const [rx, ry] = [round(radius * ROUND), round((radius * ROUND) / 2)];
  const [tx, ty] = [round(rx * top), round(ry * top)];
  const up = round(y - high);
  const around = edge(color);
  return [
    `<path d="M${x - rx} ${y}A${rx} ${ry} 0 0 0 ${x + rx} ${y}L${x + tx} ${up}A${tx} ${ty} 0 0 1 ${x - tx} ${up}Z" fill="${color}" ${around}/>`,
    `<path d="M${round(x + rx * 0.35)} ${round(y + ry * 0.93)}A${rx} ${ry} 0 0 0 ${x + rx} ${y}L${x + tx} ${up}A${tx} ${ty} 0 0 1 ${round(x + tx * 0.35)} ${round(up + ty * 0.93)}Z" fill="${tone(color, lit.right)}"/>`,
    `<ellipse cx="${x}" cy="${up}" rx="${tx}" ry="${ty}" fill="${tone(color, lit.top)}" ${around}/>`,
  ].join('');
}

/** A ball, lit from the upper left. */
export function ball(x: number, y: number, radius: number, color: string): string {
  const r = round(radius);
  return `<circle cx="${round(x)}" cy="${round(y)}" r="${r}" fill="${color}" ${edge(color)}/><path d="M${round(x + r * 0.94)} ${round(y - r * 0.2)}A${r} ${r} 0 0 1 ${round(x - r * 0.5)} ${round(y + r * 0.84)}A${round(r * 1.25)} ${round(r * 1.25)} 0 0 0 ${round(x + r * 0.94)} ${round(y - r * 0.2)}Z" fill="${tone(color, -0.2)}"/><ellipse cx="${round(x - r * 0.35)}" cy="${round(y - r * 0.45)}" rx="${round(r * 0.28)}" ry="${round(r * 0.17)}" transform="rotate(-35 ${round(x - r * 0.35)} ${round(y - r * 0.45)})" fill="#fff" opacity="0.6"/>`;
}

/** The soft shadow of a thing whose ground has these extents around a place. */
export function shadow([a, b, h]: Place, [da, db]: readonly [number, number], strength = 0.22): string {
  const grown = (by: number) =>
    outline(
      [a - by * 0.3, b - by, h],
      [a + da + by, b - by, h],
      [a + da + by, b + db + by * 0.7, h],
      [a - by * 0.3, b + db + by * 0.7, h],
    );
  return [1, 3, 5.5]
    .map(
      (by) =>
        `<path d="${grown(by)}" fill="#2c1a52" opacity="${round(strength / 2.4)}" stroke="#2c1a52" stroke-width="${by}" stroke-linejoin="round" stroke-opacity="0.35"/>`,
    )
    .join('');
}

export function roundShadow(place: Place, radius: number, strength = 0.22): string {
  const [x, y] = spot(place).map(round);
  return [1, 1.2, 1.42]
    .map(
      (by) =>
        `<ellipse cx="${round(x + radius * 0.25)}" cy="${y}" rx="${round(radius * ROUND * by)}" ry="${round((radius * ROUND * by) / 2)}" fill="#2c1a52" opacity="${round(strength / 2.2)}"/>`,
    )
    .join('');
}
