/*
 * Draws a piece of equipment as a sticker, chosen by the number in its path. The number picks a
 * row of the equipment table, whose picture gives the icon and whose quality gives the colour turn
 * and the decoration. For qualities 5 to 7, glory lies behind the sticker and spark on top.
 */
import { ArtistQuality } from '../../src/objects/qualities';
import { qualities } from '../kit/palette';
import { equipment } from '../tables/people/equipment';
import type { Recipe } from './recipe';
import { icon, radial, round, star, sticker } from './svg';

/** Pieces that look alike differ by their colour, in degrees. */
const turns: Readonly<Record<number, number>> = { 2: 150, 3: 60, 4: 0, 5: -40, 6: 200, 7: 0 };
/**
 * Other pictures keep their own colours whatever their quality.
 */
const alike: readonly string[] = ['microphone', 'studio-microphone', 'headphone', 'radio'];

/** Rays and sparks tell a precious piece from afar. */
export function glory(quality: 5 | 6 | 7, side: number): string {
  const { rim, field } = qualities[quality];
  const light = radial(`${field[0]}/0.95`, `${rim[0]}/0.6`, `${rim[1]}/0`);
  // Each grade above SSR adds two rays to the six.
  const count = 6 + 2 * (quality - ArtistQuality.SSR);
  const middle = side / 2;
  const rays = Array.from({ length: count }, (_, i) => {
    // A ray fills 0.32 of its share of the circle: with six rays that is 19.2 of 60 degrees, and
    // the rest stays open.
    const [a, b] = [-0.16, 0.16].map((half) => (2 * Math.PI * (i + half)) / count);
    const at = (angle: number) =>
      `${round(middle + middle * 0.98 * Math.cos(angle))} ${round(middle + middle * 0.98 * Math.sin(angle))}`;
    return `M${middle} ${middle}L${at(a)}L${at(b)}Z`;
  });
  return `${light.def}<circle cx="${middle}" cy="${middle}" r="${round(middle * 0.9)}" fill="${light.fill}"/><path d="${rays.join('')}" fill="${light.fill}"/>`;
}

const sparks = [
  [0.16, 0.24, 0.085],
  [0.85, 0.2, 0.06],
  [0.82, 0.78, 0.09],
] as const;

export const spark = (side: number) =>
  sparks
    .map(([x, y, size]) => {
      // Drawn with radius 14 and then scaled, so the stroke shrinks and grows with the star. On a
      // side of 128 the first star gets 0.085 * 128 / 14, about 0.78.
      const drawn = `<path d="${star(0, 0, 14)}" fill="#fff8d0" stroke="#d98a12" stroke-width="2"/>`;
      return `<g transform="translate(${round(x * side)} ${round(y * side)}) scale(${round((size * side) / 14)})">${drawn}</g>`;
    })
    .join('');

/** What artists wear, by the id of the piece. */
export const gearRecipes: Recipe[] = [
  {
    pattern: /\/zb_(\d+)\.png$/,
    size: [128, 128],
    draw({ match, width, height }) {
      // Numbers start at 1 and begin again at the first row once the table is used up.
      const { picture, quality } = equipment[(Number(match[1]) - 1) % equipment.length];
      const side = Math.min(width, height);
      // A turn of 0 counts as none below, so such a piece is drawn without a filter.
      const turn = alike.includes(picture) ? turns[quality] : 0;
      const piece = icon(picture, side / 2, side * 0.49, side * 0.72);
      const body = turn
        ? `<filter id="turn"><feColorMatrix type="hueRotate" values="${turn}"/></filter><g filter="url(#turn)">${piece}</g>`
        : piece;
      // Spelled out value by value so that TypeScript narrows quality to what glory accepts.
      const isPrecious = quality === 5 || quality === 6 || quality === 7;
      const drawn = sticker(body, '#ffffff', side, side * 0.02);
      return isPrecious ? glory(quality, side) + drawn + spark(side) : drawn;
    },
  },
];
