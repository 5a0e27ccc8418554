/*
 * Draws two kinds of picture from the table of photos, choosing by the number in the file name: an
 * artist before a single landscape, and a strip of all landscapes of one region. The recipes at
 * the end tie each file pattern to its size and drawing function, and their one captured group is
 * the number that both functions read.
 */
import { photos } from '../tables/company/photos';
import { portraitOf } from './icons';
import type { Canvas, Recipe } from './recipe';
import { icon, round, vertical } from './svg';

/** Landscapes are square and have round corners, which must lie outside. */
const COVER = 1.16;

/** Behind the places that come without a sky. */
function sky(width: number, height: number): string {
  const { def, fill } = vertical('#58b8ff', '#c9efff');
  return `${def}<rect width="${width}" height="${height}" fill="${fill}"/>`;
}

/**
 * File numbers start at 1 and wrap around at the end of the table: with 20 photos, number 21 shows
 * the first again.
 */
const photoOf = ({ match }: Canvas) => photos[(Number(match[1]) - 1) % photos.length];

/** An artist before the place where he has performed. */
function photo(canvas: Canvas): string {
  const { match, width, height } = canvas;
  const { landscape } = photoOf(canvas);
  const size = height * 0.72;
  const x = [0.06, 0.52][Number(match[1]) % 2] * width;
  // 7 and 20 share no divisor, so twenty numbers in a row give twenty different artists: 1 gives
  // 8, 2 gives 15, 3 gives 2.
  const artist = 1 + ((Number(match[1]) * 7) % 20);
  return [
    sky(width, height),
    icon(landscape, width / 2, height / 2, width * COVER),
    `<g transform="translate(${round(x)} ${round(height - size)})">${portraitOf({ ...canvas, width: size, height: size }, `ui/icon/star_${artist}.png`, 1)}</g>`,
  ].join('');
}

/** The landscape of a region, wide and a little darker where its name stands. */
function region({ match, width, height }: Canvas): string {
  const places = photos.filter((one) => one.region === Number(match[1]));
  const part = width / places.length;
  const shade = vertical('#1c0f4a/0', '#1c0f4a/0.45');
  const views = places.map(({ landscape }, i) => {
    const left = round(i * part);
    // Neighbours share a slanting edge, 24 further right at the top and 24 further left at the
    // bottom. `i && 24` is 0 for the first view, which keeps the left border upright. With four
    // places in 668, the second view runs from 191 to 358 at the top and from 143 to 310 at the
    // bottom, hence the icon's extra width of 48.
    const shape = `M${round(left + (i && 24))} 0H${round(left + part + 24)}L${round(left + part - 24)} ${height}H${round(left - (i && 24))}Z`;
    return [
      `<clipPath id="part${i}"><path d="${shape}"/></clipPath>`,
      `<g clip-path="url(#part${i})">${icon(landscape, left + part / 2, height / 2, (part + 48) * COVER)}</g>`,
      i ? `<path d="M${left + 24} 0L${left - 24} ${height}" stroke="#fff" stroke-width="6"/>` : '',
    ].join('');
  });
  return `${sky(width, height)}${views.join('')}${shade.def}<rect width="${width}" height="${height}" fill="${shade.fill}"/>`;
}

export const photoRecipes: Recipe[] = [
  { pattern: /^ui\/xiangpian\/tu_xp(\d+)\.jpg$/, size: [300, 200], draw: photo },
  { pattern: /^ui\/tujian_xp\/tu_dq(\d+)\.jpg$/, size: [668, 162], draw: region },
];
