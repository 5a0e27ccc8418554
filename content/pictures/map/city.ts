/*
 * Builds the buildings, street furniture, cars and stage of a map as SVG strings, from solids
 * placed by [a, b, height] with flat details on their faces. No function keeps state or knows
 * where its piece will stand; the caller shifts the result with `moved`. SVG paints later elements
 * over earlier ones, so the order in which the strings are joined is the depth order. `tower` and
 * `house` take sizes, colours and windows from the `Random` handed to them, so an added or moved
 * draw changes what later buildings get.
 */
import type { Random } from '../random';
import { icon, radial, round } from '../svg';
import {
  ball,
  block,
  drum,
  edge,
  lit,
  onLeft,
  onRight,
  outline,
  type Place,
  roundShadow,
  shadow,
  spot,
  tone,
} from './solid';

/** What the streets around the premises are made of. Everything stands around (0, 0). */

export const moved = (x: number, y: number, svg: string, scale = 1): string =>
  `<g transform="translate(${round(x)} ${round(y)})${scale === 1 ? '' : ` scale(${round(scale)})`}">${svg}</g>`;

export interface Light {
  /** Windows that are lit, and those that are not. */
  lit: string;
  dark: string;
  /** The part of them that is lit. */
  share: number;
}

/**
 * Coordinates start at the upper left corner of the wall, with y running down. Rows stop early
 * enough for the last window, 1.35 sizes tall, to end above the foot: with `high` 60 they start at
 * 8, 26 and 44, and the last ends at 56.15. A wall that is too narrow or too low yields an empty
 * string.
 */
function windowsOn(wide: number, high: number, light: Light, random: Random, from = 8, size = 9): string {
  let drawn = '';
  const columns = Math.floor((wide - 4) / (size * 1.7));
  // The free width is shared evenly, with one gap more than there are windows: a wall 90 wide gets
  // 5 windows, and (90 - 45) / 6 leaves 7.5 before, between and after them.
  const gap = (wide - columns * size) / (columns + 1);
  for (let y = from; y < high - size * 1.7; y += size * 2) {
    for (let i = 0; i < columns; i++) {
      const x = round(gap + i * (size + gap));
      const paint = random.chance(light.share) ? light.lit : light.dark;
      drawn += `<rect x="${x}" y="${y}" width="${size}" height="${round(size * 1.35)}" rx="1" fill="${paint}"/><path d="M${x} ${round(y + size * 1.35)}h${size}" stroke="#fff" stroke-width="1.4" opacity="0.6"/>`;
    }
  }
  return drawn;
}

/**
 * Each entry draws around (0, 0), and `tower` lifts it to the roof. They are functions so that
 * only the chosen one draws from `random`: the green balls take three values, the others none.
 */
const roofThings: ((random: Random) => string)[] = [
  () => drum([0, 0, 0], 9, 13, '#c9d4ea') + drum([0, 0, 13], 9, 3, '#ff8f7a', 0.4),
  (random) =>
    [0, 1, 2].map((i) => ball(-14 + i * 13, -5 - (i % 2) * 3, random.range(6, 9), '#6cc25a')).join(''),
  () => block([-12, -8, 0], [13, 10, 8], '#dfe6f4') + block([4, 0, 0], [12, 9, 8], '#dfe6f4'),
  () =>
    `<path d="M0 0V-30" stroke="#6a6390" stroke-width="2.2"/><circle cy="-31" r="3" fill="#ff5a6a"/><path d="M-8 -14H8M-5 -21H5" stroke="#6a6390" stroke-width="1.6"/>`,
  () =>
    `<ellipse rx="22" ry="11" fill="#8f98bd" stroke="#fff" stroke-width="2"/><path d="M-5 -5V5M5 -5V5M-5 0H5" stroke="#fff" stroke-width="3"/>`,
];

export function tower(random: Random, colors: readonly string[], light: Light, high: number): string {
  const color = random.pick(colors);
  const [wide, deep] = [random.int(74, 104), random.int(74, 104)];
  const [a, b] = [-wide / 2, -deep / 2];
  // Above 130 the last 34 units become a narrower storey, 13 further in on each side. The total is
  // unchanged: 140 gives a body of 106 and a top of 34 starting at 106, so the roof thing belongs
  // at `-high` in both cases.
  const top = high > 130 ? 34 : 0;
  const body = (inset: number, from: number, tall: number) =>
    block([a + inset, b + inset, from], [wide - 2 * inset, deep - 2 * inset, tall], color, {
      left: windowsOn(wide - 2 * inset, tall, light, random),
      right: windowsOn(deep - 2 * inset, tall, light, random),
      line: 1.3,
    });
  return (
    shadow([a, b, 0], [wide, deep], 0.24) +
    body(0, 0, high - top) +
    (top ? body(13, high - top, top) : '') +
    moved(0, -high, random.pick(roofThings)(random))
  );
}

/** A small house with a gabled roof and a shop on the ground floor. */
export function house(random: Random, colors: readonly string[], light: Light): string {
  const color = random.pick(colors);
  const roof = random.pick(['#f2785c', '#5f9fe0', '#8f6fd8', '#e86a8c', '#4fb09a']);
  const [wide, deep, high] = [random.int(64, 84), random.int(58, 72), random.int(40, 62)];
  const [a, b] = [-wide / 2, -deep / 2];
  const [ridge, over] = [26, 5];
  const stripes = Array.from(
    { length: Math.floor(wide / 8) },
    (_, i) => `<rect x="${i * 8}" y="0" width="8" height="9" fill="${i % 2 ? '#fff' : roof}"/>`,
  ).join('');
  // The shop takes the lowest 19 units of the left wall, so the windows there are fitted into
  // `high - 16`. With `high` 62 the lower row ends at 36.15, the awning begins at 37 and the shop
  // at 43; the awning comes last because it overlaps the shop.
  const walls = block([a, b, 0], [wide, deep, high], color, {
    left: `${windowsOn(wide, high - 16, light, random, 6)}<rect x="5" y="${high - 19}" width="${wide - 10}" height="19" fill="${light.lit}" stroke="${tone(color, -0.4)}" stroke-width="1.2"/><rect x="${wide / 2 - 6}" y="${high - 17}" width="12" height="17" fill="${tone(roof, -0.2)}"/><g transform="translate(0 ${high - 25})">${stripes}</g>`,
    right: windowsOn(deep, high, light, random, 6),
    line: 1.3,
  });
  // The ridge runs along `a`: one slope falls to the lower left, the gable shows at the right.
  const [a0, a1, b0, b1, m] = [a - over, a + wide + over, b - over, b + deep + over, b + deep / 2];
  // Four lines split the near slope into five equal strips. `place` interpolates between the ridge
  // at `high + 26` and the eaves at `high - 3`, so the first line, at 0.2, lies at `high + 20.2`.
  // The 3 must match the eaves in the outlines below, or the lines leave the roof.
  const tiles = Array.from({ length: 4 }, (_, i) => {
    const part = (i + 1) / 5;
    const place = (at: number): Place => [at, m + (b1 - m) * part, high + ridge * (1 - part) - 3 * part];
    const [[x0, y0], [x1, y1]] = [spot(place(a0)), spot(place(a1))];
    return `M${round(x0)} ${round(y0)}L${round(x1)} ${round(y1)}`;
  }).join('');
  // Walls and gable come before the slopes, whose eaves reach 5 units past them, and the tile
  // lines must follow the slope they lie on.
  return (
    shadow([a, b, 0], [wide, deep], 0.24) +
    walls +
    `<path d="${outline([a + wide, b, high], [a + wide, m, high + ridge], [a + wide, b + deep, high])}" fill="${tone(color, lit.right)}" ${edge(color)}/>` +
    `<path d="${outline([a0, m, high + ridge], [a1, m, high + ridge], [a1, b0, high - 3], [a0, b0, high - 3])}" fill="${tone(roof, -0.25)}" ${edge(roof)}/>` +
    `<path d="${outline([a0, m, high + ridge], [a1, m, high + ridge], [a1, b1, high - 3], [a0, b1, high - 3])}" fill="${roof}" ${edge(roof, 1.3)}/>` +
    `<path d="${tiles}" stroke="${tone(roof, -0.28)}" stroke-width="1.2"/>` +
    block([a + 12, m - 9, high + ridge - 10], [8, 8, 17], '#e8d8c8')
  );
}

/** A street lamp; at night its light falls on the ground. */
export function lamp(isNight: boolean): string {
  const glow = radial('#ffe9a0/0.85', '#ffd66a/0.25', '#ffd66a/0');
  // `glow.def` goes in once, ahead of the two shapes that refer to it through `glow.fill`: the
  // pool under the post and the halo behind the bulb. By day all three are left out together.
  return `${isNight ? `${glow.def}<ellipse cy="2" rx="62" ry="31" fill="${glow.fill}" opacity="0.75"/>` : ''}${roundShadow([0, 0, 0], 4, 0.2)}<path d="M0 0V-44" stroke="#4a4170" stroke-width="3.2" stroke-linecap="round"/><path d="M-4 0h8" stroke="#4a4170" stroke-width="4" stroke-linecap="round"/>${isNight ? `<circle cy="-49" r="24" fill="${glow.fill}"/>` : ''}<circle cy="-49" r="7" fill="#fff6cc" ${edge('#d8b860')}/><path d="M-6 -55Q0 -61 6 -55" stroke="#4a4170" stroke-width="3" fill="none" stroke-linecap="round"/>`;
}

export const bench = (): string =>
  shadow([-14, -4, 0], [28, 9], 0.16) +
  block([-14, -5, 6], [28, 2, 10], '#c98a52') +
  block([-14, -3, 5], [28, 8, 2.4], '#e0a468');

export type CarKind = 'small' | 'sport' | 'van' | 'open';

/**
 * A car as long as two people are tall, which drives to the lower right; `away` shows it from behind, driving to the
 * upper left. Mirrored it takes the other two ways.
 */
export function car(color: string, kind: CarKind, away = false): string {
  const long = kind === 'van' ? 62 : 58;
  const wide = 27;
  const [a, b] = [-long / 2, -wide / 2];
  const low = kind === 'sport' ? 9 : 11;
  // Each entry holds the start of the cabin measured from the rear, its length and its height. A
  // small car is 58 long and begins at -29, so its cabin runs from -13 to 13; its body ends at
  // height 15 and its roof lies at 26.
  const cabin = { small: [16, 26, 11], sport: [20, 22, 8], van: [8, 46, 16], open: [20, 20, 5] }[kind];
  const [from, length, high] = cabin;
  const glass = '#8fd4f4';
  // Wheels are drawn on the near long side only. Their centre is at height 4, where the body
  // begins, so they must be painted after it for their upper halves to show.
  const wheel = (at: number) => {
    const [x, y] = spot([a + at, b + wide, 4]);
    return `<ellipse cx="${round(x)}" cy="${round(y)}" rx="5.2" ry="6" fill="#2c2548"/><ellipse cx="${round(x + 0.4)}" cy="${round(y)}" rx="2.6" ry="3.2" fill="#d5daea"/>`;
  };
  const [front, back] = ['#fff6c0', '#ff5a5a'];
  const lights = `<rect x="2" y="2.500" width="6" height="4" rx="1.500" fill="${away ? back : front}"/><rect x="${wide - 8}" y="2.500" width="6" height="4" rx="1.500" fill="${away ? back : front}"/><rect x="9.500" y="5" width="8" height="3" rx="0.800" fill="#fff"/>`;
  const h = 4 + low;
  const [c0, c1] = [a + from, a + from + length];
  const slope = kind === 'van' ? 3 : 7;
  const roof = h + high;
  const cabinShape =
    kind === 'open'
      ? block([c0, b + 3, h], [length, wide - 6, 1.5], '#5a3a30') +
        `<path d="${outline([c1, b + 3, h], [c1, b + wide - 3, h], [c1 - 4, b + wide - 3, h + 8], [c1 - 4, b + 3, h + 8])}" fill="${glass}" opacity="0.7" stroke="#fff" stroke-width="1"/>`
      : [
          `<path d="${outline([c0, b + wide - 2, h], [c1, b + wide - 2, h], [c1 - slope, b + wide - 4, roof], [c0 + 4, b + wide - 4, roof])}" fill="${glass}" ${edge(color)}/>`,
          `<path d="${outline([c1, b + 2, h], [c1, b + wide - 2, h], [c1 - slope, b + wide - 4, roof], [c1 - slope, b + 4, roof])}" fill="${tone(glass, -0.14)}" ${edge(color)}/>`,
          `<path d="${outline([c0 + 4, b + 4, roof], [c1 - slope, b + 4, roof], [c1 - slope, b + wide - 4, roof], [c0 + 4, b + wide - 4, roof])}" fill="${tone(color, lit.top)}" ${edge(color)}/>`,
          `<path d="${outline([(c0 + c1) / 2 - 2, b + wide - 2, h], [(c0 + c1) / 2 + 1, b + wide - 2, h], [(c0 + c1) / 2 + 1, b + wide - 4, roof], [(c0 + c1) / 2 - 2, b + wide - 4, roof])}" fill="${color}"/>`,
        ].join('');
  return (
    shadow([a, b, 0], [long, wide], 0.26) +
    block([a, b, 4], [long, wide, low], color, {
      left: `<path d="M2 3H${long - 2}" stroke="#fff" stroke-width="1.600" opacity="0.5"/><path d="M${from + length / 2} 1V${low}" stroke="${tone(color, -0.3)}" stroke-width="1"/>`,
      right: lights,
    }) +
    wheel(12) +
    wheel(long - 12) +
    cabinShape
  );
}

/** A kiosk with a striped roof. */
export function kiosk(color: string, sign: string): string {
  // Rounded up so that the stripes reach the end of the roof edge, even if they run slightly past
  // it: 54 gives 8 stripes, 56 units in all.
  const stripes = (wide: number) =>
    Array.from(
      { length: Math.ceil(wide / 7) },
      (_, i) => `<rect x="${i * 7}" width="7" height="11" fill="${i % 2 ? '#fff' : color}"/>`,
    ).join('');
  return (
    shadow([-24, -18, 0], [48, 36]) +
    block([-24, -18, 0], [48, 36, 34], '#fff3dc', {
      left: `<rect x="5" y="10" width="38" height="13" fill="#6a4a5a"/>${icon(sign, 24, 16.5, 13)}<rect x="3" y="23" width="42" height="3" fill="#c98a52"/>`,
      right: `<rect x="6" y="10" width="24" height="13" fill="#8fd4f4"/>`,
    }) +
    onLeft([-27, 22, 38], stripes(54)) +
    onRight([27, 22, 38], stripes(44)) +
    `<path d="${outline([-27, -21, 38], [27, -21, 38], [27, 22, 38], [-27, 22, 38])}" fill="${tone(color, 0.3)}" ${edge(color)}/>` +
    icon(sign, 0, -54, 26)
  );
}

/** A table with a sunshade. */
export const parasol = (color: string): string => {
  const ribs = [-1, -0.5, 0, 0.5, 1];
  return `${roundShadow([0, 0, 0], 13, 0.2)}${drum([0, 0, 0], 2, 13, '#c9cfe2')}${drum([0, 0, 13], 11, 2.5, '#fff6e6')}<path d="M0 -14V-46" stroke="#c98a52" stroke-width="2.600"/><path d="M-28 -34Q0 -70 28 -34Q0 -22 -28 -34Z" fill="${color}" ${edge(color)}/>${ribs.map((part, i) => (i % 2 ? `<path d="M0 -52Q${part * 20} -48 ${part * 27} -33Q${part * 10} -29 ${part * 4} -28Z" fill="#fff" opacity="0.85"/>` : '')).join('')}<circle cy="-53" r="2.200" fill="#fff"/>`;
};

export const fountain = (): string => {
  // The control point only pulls the curve and is not reached: for `x` 30 and `high` 16 it lies at
  // (15, -62), while the water peaks at (7.5, -50) before it comes down at y -14.
  const jet = (x: number, high: number) =>
    `<path d="M0 -46Q${x * 0.5} ${-46 - high} ${x} -14" fill="none" stroke="#e8faff" stroke-width="3" stroke-linecap="round" opacity="0.9"/>`;
  // The heights build on one another: the basin is 10 tall with its water at y -10, the post runs
  // from 8 to 32, and the bowl from 32 to 36 with its water at -36. Change one and whatever stands
  // on it must shift too.
  return `${roundShadow([0, 0, 0], 40, 0.2)}${drum([0, 0, 0], 38, 10, '#e6dcc8')}<ellipse cy="-10" rx="46" ry="23" fill="#58c0f0"/><ellipse cx="-6" cy="-13" rx="34" ry="15" fill="#8fe0fb"/><path d="M-30 -8q8 -4 16 0M8 -3q8 -4 16 0M-8 -22q7 -3 14 0" stroke="#fff" stroke-width="2" fill="none" stroke-linecap="round"/>${drum([0, 0, 8], 5, 24, '#efe6d4', 0.7)}${drum([0, 0, 32], 13, 4, '#e6dcc8')}<ellipse cy="-36" rx="15" ry="7" fill="#8fe0fb"/>${[-30, -16, 16, 30].map((x) => jet(x, 16)).join('')}<path d="M0 -38V-62" stroke="#fff" stroke-width="4" stroke-linecap="round"/>`;
};

/** The stage of the company, ready for the next concert. */
export const concertStage = (isNight: boolean): string => {
  // The beam turns about its tip, which stays at (`x`, -92) while the foot swings. A positive turn
  // sends the foot to the left: 12 degrees move it by 84 * sin 12, about 17 units.
  const beam = (x: number, turn: number, color: string) =>
    `<path d="M0 0L-14 84H14Z" transform="translate(${x} -92) rotate(${turn})" fill="${color}" opacity="${isNight ? 0.5 : 0.28}"/>`;
  const light =
    '<path d="M4 7H104" stroke="#ffe27a" stroke-width="4" stroke-dasharray="0.1 9" stroke-linecap="round"/>';
  // The back wall and the two boxes start at 14, the top of the platform. The beams follow so that
  // their translucent colour falls on them, and the microphone comes last and stays untinted.
  return (
    shadow([-54, -46, 0], [108, 92]) +
    block([-54, -46, 0], [108, 92, 14], '#9a72e8', {
      left: light,
      right: light,
      top: '<rect x="8" y="8" width="92" height="76" fill="none" stroke="#c9a8ff" stroke-width="2.400"/>',
    }) +
    block([-54, -46, 14], [108, 5, 74], '#4a3a8c', {
      left: `<rect x="8" y="6" width="92" height="54" rx="2" fill="#2b2060"/>${icon('musical-notes', 54, 33, 42)}${[12, 26, 82, 94].map((x, i) => `<path d="M${x} 56v-${14 + i * 6}" stroke="${['#ff7ac0', '#ffd34f', '#6fe0ff', '#8effa8'][i]}" stroke-width="6"/>`).join('')}`,
    }) +
    block([-52, -36, 14], [15, 14, 40], '#3a3068', {
      left: '<circle cx="7.500" cy="11" r="4.400" fill="#9a90cc"/><circle cx="7.500" cy="27" r="5.600" fill="#9a90cc"/>',
    }) +
    block([36, -36, 14], [15, 14, 40], '#3a3068', {
      left: '<circle cx="7.500" cy="11" r="4.400" fill="#9a90cc"/><circle cx="7.500" cy="27" r="5.600" fill="#9a90cc"/>',
    }) +
    beam(-26, 12, '#ffe27a') +
    beam(10, -4, '#ff9ad8') +
    beam(44, -16, '#8fe6ff') +
    moved(
      6,
      0,
      `<path d="M0 -14V-42" stroke="#d5daea" stroke-width="2.400"/><circle cy="-45" r="4.600" fill="#fff"/>`,
    )
  );
};
