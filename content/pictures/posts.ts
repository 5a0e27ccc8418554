/*
 * Draws the pictures in the posts of artists and the cover above them. The name in a photo's path
 * picks an entry of `photos`, which gives the colours and the icons, while the shared `photo`
 * function adds the glow, the sparkles and the rounded corners. The cover has a scene of its own,
 * built the same way.
 */
import { glow, sparkles } from './backdrops';
import { rect } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon } from './svg';

/** Pictures that artists post: the light of the place, and what can be seen there. Places and sizes are parts of the height. */
const photos: Readonly<
  Record<
    string,
    {
      sky: readonly string[];
      /**
       * Listed from back to front. As x counts in heights too, a picture of 500 × 260 is about
       * 1.92 wide, and 0.96 is its middle: 0.96 × 260 = 249.6.
       */
      sights: readonly (readonly [thing: string, x: number, y: number, size: number])[];
    }
  >
> = {
  moon: {
    sky: ['#140a4a', '#3f34b8', '#b06ae0'],
    sights: [
      ['full-moon', 1.4, 0.34, 0.46],
      ['microphone', 0.5, 0.66, 0.6],
      ['sparkles', 1.02, 0.5, 0.24],
    ],
  },
  cabbage: {
    sky: ['#6ac6ff', '#d8f4ff', '#8fd46a', '#4a9a3c'],
    sights: [
      ['leafy-green', 0.3, 0.76, 0.4],
      ['leafy-green', 0.72, 0.8, 0.46],
      ['leafy-green', 1.18, 0.78, 0.42],
      ['leafy-green', 1.62, 0.8, 0.46],
      ['world-map', 0.96, 0.36, 0.5],
    ],
  },
  drums: {
    sky: ['#4a1030', '#c8305a', '#ffb04a'],
    sights: [
      ['drum', 0.96, 0.58, 0.72],
      ['fire', 0.36, 0.6, 0.5],
      ['fire', 1.56, 0.6, 0.5],
    ],
  },
  cats: {
    sky: ['#bfe6ff', '#eaf4ff', '#c8b8f0'],
    sights: [
      ['cat', 0.42, 0.58, 0.62],
      ['black-cat', 0.98, 0.62, 0.58],
      ['cat-face', 1.54, 0.62, 0.5],
    ],
  },
  office: {
    sky: ['#ffb86a', '#ffe0b0', '#b86a8a'],
    sights: [
      ['hot-beverage', 0.4, 0.66, 0.5],
      ['musical-notes', 0.98, 0.34, 0.4],
      ['guitar', 1.46, 0.54, 0.74],
    ],
  },
};

function photo({ match, width, height, random }: Canvas): string {
  // The pattern accepts any word, so a name without an entry gets the office.
  const { sky, sights } = photos[match[1]] ?? photos.office;
  // The first string opens the clipped group and the last one closes it, so new parts belong
  // between them.
  return [
    `<clipPath id="photo"><rect width="${width}" height="${height}" rx="18"/></clipPath><g clip-path="url(#photo)">`,
    rect(0, 0, width, height, sky as string[]),
    glow(width / 2, height * 0.3, height * 0.7, '#fffbe0', 0.35),
    sparkles(random, 9, width, height * 0.6, height * 0.03),
    ...sights.map(([thing, x, y, size]) => icon(thing, x * height, y * height, size * height)),
    '</g>',
  ].join('');
}

/** The evening above the posts of the phone. */
function cover({ width, height, random }: Canvas): string {
  // Icons take their size from the height, as the strip is only 92 high: the city is 0.8 × 92 =
  // 73.6. Their x follows the width, so they spread when the strip grows wider.
  return [
    `<clipPath id="cover"><rect width="${width}" height="${height}" rx="20"/></clipPath><g clip-path="url(#cover)">`,
    rect(0, 0, width, height, ['#5a3ac8', '#e06ac0', '#ffb88a']),
    glow(width * 0.3, height, height * 1.1, '#fff0b0', 0.7),
    sparkles(random, 16, width, height * 0.7, height * 0.05),
    icon('musical-notes', width * 0.12, height * 0.42, height * 0.42),
    icon('cityscape', width * 0.26, height * 0.62, height * 0.8),
    '</g>',
  ].join('');
}

export const postRecipes: Recipe[] = [
  { pattern: /^ui\/haoyou_pyq\/cover\.png$/, size: [640, 92], draw: cover },
  { pattern: /^ui\/haoyou_pyq\/photo_(\w+)\.png$/, size: [500, 260], draw: photo },
];
