/*
 * Supplies the building blocks for places: filled shapes, repetition, a floor and a plant, each
 * returned as SVG markup. The shapes send their paint through `fill`, which is where a list of
 * colours becomes a gradient.
 */
import type { Random } from './random';
import { round, vertical } from './svg';

/** Places are drawn 720 wide and as high as asked for. */
export const WIDTH = 720;

export type Place = (height: number, random: Random) => string;

type Fill = string | readonly string[];

/**
 * A single colour is used as it is. A list becomes a vertical gradient whose definition is put
 * right before the element, so callers needn't collect definitions.
 */
function fill(paint: Fill, draw: (fill: string) => string): string {
  if (typeof paint === 'string') return draw(paint);
  const { def, fill } = vertical(...paint);
  return def + draw(fill);
}

export const rect = (x: number, y: number, w: number, h: number, paint: Fill, rx = 0, extra = ''): string =>
  fill(
    paint,
    (color) =>
      `<rect x="${round(x)}" y="${round(y)}" width="${round(w)}" height="${round(h)}" rx="${rx}" fill="${color}" ${extra}/>`,
  );

export const shape = (d: string, paint: Fill, extra = ''): string =>
  fill(paint, (color) => `<path d="${d}" fill="${color}" ${extra}/>`);

export const each = (count: number, draw: (i: number) => string): string =>
  Array.from({ length: count }, (_, i) => draw(i)).join('');

/** Planks or tiles that run towards the viewer, from `top` down to `height`. */
export function floor(top: number, height: number, colors: readonly string[], line: string): string {
  // Thirteen lines fan out from the middle, 62 apart at the top and 190 at the bottom, which gives
  // the depth. The seventh, with i = 6, stands upright at x 360.
  const lines = each(
    13,
    (i) => `M${WIDTH / 2 + (i - 6) * 62} ${round(top)}L${WIDTH / 2 + (i - 6) * 190} ${height}`,
  );
  return [
    rect(0, top, WIDTH, height - top, colors),
    `<path d="${lines}" stroke="${line}" stroke-width="3" opacity=".35"/>`,
    rect(0, top, WIDTH, 26, ['#1c0f3a/.35', '#1c0f3a/0']),
  ].join('');
}

/**
 * `x` and `y` mark the middle of the pot's foot. The seven leaves turn about (0, -40) from -72 to
 * 72 degrees, and the pot is painted after them to hide where they meet.
 */
export const plant = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${round(y)}) scale(${size})">${each(
    7,
    (i) =>
      `<path d="M0 -40C-26 -80 -22 -130 0 -164C22 -130 26 -80 0 -40Z" transform="rotate(${(i - 3) * 24} 0 -40)" fill="${i % 2 ? '#3fae6a' : '#2c8c5c'}"/>`,
  )}<path d="M-36 -50H36L27 0H-27Z" fill="#f08a5a"/><path d="M-40 -58H40V-42H-40Z" fill="#ffb07a"/></g>`;
