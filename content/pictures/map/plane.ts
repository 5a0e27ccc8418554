/*
 * Draws the frames of a private plane with blinking lights as SVG. Parts are given as places in
 * space, which `spot` and the helpers of `./solid` turn into flat shapes. The path names livery
 * and frame; `plane` reads both and joins the parts from far to near, since later shapes cover
 * earlier ones. The list of pictures and the recipe share one path scheme, so change them
 * together.
 */
import { glow } from '../backdrops';
import type { Canvas, Recipe } from '../recipe';
import { round } from '../svg';
import { edge, outline, type Place, shadow, spot, tone } from './solid';

const liveries = [
  '#ff7a9c',
  '#5aa4f0',
  '#ffb636',
  '#7fc46a',
  '#a678f0',
  '#f2545b',
  '#3fb6c8',
  '#ff8fd0',
  '#4a4e7a',
] as const;

/**
 * A multiple of 6, the period of the lights, so the loop closes without a jump.
 */
const FRAMES = 12;
const WHITE = '#f4f6ff';

/** A private plane on its apron, its nose to the lower left. Its lights blink. */
function plane({ match, width, height }: Canvas): string {
  // Paths count liveries from 1; a number outside of the list, such as 0, takes the first.
  const color = liveries[Number(match[1]) - 1] ?? liveries[0];
  // Files count from 10000, and 10000 % 12 is 4, so the first file shows the white light lit and
  // the coloured ones dark.
  const frame = Number(match[2]) % FRAMES;
  const line = (from: Place, to: Place, wide: number, paint: string, cap = 'round') => {
    const [[x0, y0], [x1, y1]] = [spot(from), spot(to)];
    return `<path d="M${round(x0)} ${round(y0)}L${round(x1)} ${round(y1)}" stroke="${paint}" stroke-width="${wide}" stroke-linecap="${cap}"/>`;
  };
  const flat = (paint: string, ...places: Place[]) =>
    `<path d="${outline(...places)}" fill="${paint}" ${edge(paint, 1.4)}/>`;
  const wing = (side: 1 | -1) =>
    flat(
      side > 0 ? tone(color, -0.08) : tone(color, 0.24),
      [side * 6, 18, 17],
      [side * 66, -18, 22],
      [side * 66, -30, 22],
      [side * 6, -14, 17],
    );
  const tailWing = (side: 1 | -1) =>
    flat(
      tone(color, side > 0 ? 0 : 0.3),
      [0, -56, 34],
      [side * 26, -70, 36],
      [side * 26, -78, 36],
      [0, -72, 34],
    );
  // A dark stroke of 13 under one of 10.5 leaves a rim of 1.25 on either side.
  const engine = (a: number) =>
    line([a, -46, 24], [a, -28, 24], 13, tone(color, -0.5)) +
    line([a, -46, 24], [a, -28, 24], 10.5, a > 0 ? color : tone(color, 0.3));
  // A stroke of almost no length with round caps shows as a dot.
  const windows = [-34, -24, -14, -4, 6, 16, 26].map((b) => {
    const [x, y] = spot([6, b, 25]);
    return `M${round(x)} ${round(y)}v.1`;
  });
  const light = (place: Place, paint: string, isOn: boolean) => {
    const [x, y] = spot(place);
    return `${isOn ? glow(x, y, 14, paint, 0.9) : ''}<circle cx="${round(x)}" cy="${round(y)}" r="2.6" fill="${paint}"/>`;
  };
  const [bodyFrom, bodyTo]: [Place, Place] = [
    [0, -66, 24],
    [0, 50, 20],
  ];
  return `<g transform="translate(${width / 2} ${height / 2 + 20}) scale(${round((width / 220) * 0.93)})">${[
    shadow([-7, -70, 0], [14, 130], 0.3),
    shadow([-62, -26, 0], [124, 20], 0.14),
    line([0, 34, 0], [0, 34, 14], 3, '#6a6390'),
    line([-14, -10, 0], [-10, -10, 12], 3, '#6a6390'),
    line([14, -10, 0], [10, -10, 12], 3, '#6a6390'),
    wing(-1),
    tailWing(-1),
    engine(-13),
    line(bodyFrom, bodyTo, 27, tone(WHITE, -0.55)),
    line(bodyFrom, bodyTo, 24.4, tone(WHITE, -0.14)),
    line([-1, -64, 27], [-1, 49, 23], 17, WHITE),
    line([7, -66, 20], [7, 40, 17], 4, color, 'butt'),
    `<path d="${windows.join('')}" stroke="#4a6a9a" stroke-width="4.4" stroke-linecap="round"/>`,
    flat('#5fb8ec', [-7, 52, 29], [6, 52, 29], [8, 40, 33], [-7, 40, 34]),
    wing(1),
    engine(13),
    tailWing(1),
    flat(color, [0, -44, 35], [0, -72, 35], [0, -84, 64], [0, -70, 64]),
    light([66, -24, 23], '#ff4a4a', frame % 6 < 2),
    light([-66, -24, 23], '#4aff7a', frame % 6 < 2),
    light([0, -78, 66], '#ffffff', frame % 6 > 3),
  ].join('')}</g>`;
}

export const planePictures = liveries.flatMap((_, i) =>
  Array.from({ length: FRAMES }, (_, frame) => `maps/map_item/anim_plane${i + 1}/${10000 + frame}.png`),
);

export const planeRecipes: Recipe[] = [
  { pattern: /^maps\/map_item\/anim_plane(\d)\/(\d+)\.png$/, size: [220, 180], draw: plane },
];
