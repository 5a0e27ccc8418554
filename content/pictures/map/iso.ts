import { round, shade } from '../svg';

/** Drawing on the slanted planes of the map: floors and walls fall one pixel for every two. */
export const planes = {
  floor: (x: number, y: number) => `matrix(1 0.5 -1 0.5 ${round(x)} ${round(y)})`,
  /** A wall that runs down to the right; its drawing goes up from the floor with negative y. */
  right: (x: number, y: number) => `matrix(1 0.5 0 1 ${round(x)} ${round(y)})`,
  /** A wall that runs up to the right. */
  left: (x: number, y: number) => `matrix(1 -0.5 0 1 ${round(x)} ${round(y)})`,
};

export const on = (plane: string, svg: string): string => `<g transform="${plane}">${svg}</g>`;

/** Corners of a box's ground around (x, y): `wide` runs down to the right, `deep` down to the left. */
const corners = (x: number, y: number, wide: number, deep: number) => ({
  back: [x + (deep - wide) / 2, y - (wide + deep) / 4] as const,
  right: [x + (wide + deep) / 2, y + (wide - deep) / 4] as const,
  front: [x + (wide - deep) / 2, y + (wide + deep) / 4] as const,
  left: [x - (wide + deep) / 2, y + (deep - wide) / 4] as const,
});

const path = (...points: (readonly [number, number])[]) =>
  `M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}Z`;

export interface Box {
  wide: number;
  deep: number;
  high: number;
  color: string;
  /** Drawn on the face towards the lower left, from its upper left corner. */
  leftFace?: string;
  rightFace?: string;
  line?: number;
}

/** A box that stands on (x, y), the middle of its ground. */
export function box(
  x: number,
  y: number,
  { wide, deep, high, color, leftFace = '', rightFace = '', line = 1.6 }: Box,
): string {
  const { back, right, front, left } = corners(x, y, wide, deep);
  const up = ([px, py]: readonly [number, number]) => [px, py - high] as const;
  const edge = `stroke="${shade(color, -0.45)}" stroke-width="${line}" stroke-linejoin="round"`;
  return [
    `<path d="${path(up(left), up(front), front, left)}" fill="${shade(color, -0.12)}" ${edge}/>`,
    leftFace && on(planes.right(left[0], left[1] - high), leftFace),
    `<path d="${path(up(front), up(right), right, front)}" fill="${shade(color, -0.28)}" ${edge}/>`,
    rightFace && on(planes.left(front[0], front[1] - high), rightFace),
    `<path d="${path(up(back), up(right), up(front), up(left))}" fill="${shade(color, 0.22)}" ${edge}/>`,
  ].join('');
}

export function diamond(x: number, y: number, wide: number, deep: number, paint: string): string {
  const { back, right, front, left } = corners(x, y, wide, deep);
  return `<path d="${path(back, right, front, left)}" ${paint}/>`;
}

/** Rows of lit windows for a face of `w` × `h`. */
export function windows(w: number, h: number, size: number, lit: (i: number) => string): string {
  let drawn = '';
  let i = 0;
  for (let y = size; y < h - size * 1.5; y += size * 2.1) {
    for (let x = size * 0.8; x < w - size * 1.2; x += size * 1.9)
      drawn += `<rect x="${round(x)}" y="${round(y)}" width="${size}" height="${round(size * 1.3)}" rx="1" fill="${lit(i++)}"/>`;
  }
  return drawn;
}
