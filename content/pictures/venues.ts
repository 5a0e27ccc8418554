/*
 * Draws the venues of a town and the town itself, seen from above. The recipes at the end tie two
 * kinds of path to the drawing code, and the number in the path picks a venue or the look of a
 * season. Each venue is drawn around its own origin and moved into place by its recipe. The town
 * gathers its trees, lamps and fountain with their y first and sorts them, so that nearer things
 * cover farther ones.
 */
import { buildings, bulbs, plot } from './areas/buildings';
import { path, way } from './areas/grounds';
import { fountain, lamp, moved } from './map/city';
import { flowers, type TreeKind, tree } from './map/plants';
import { ball, block, drum, edge, outline } from './map/solid';
import { neon } from './map/wallThings';
import type { Canvas, Recipe } from './recipe';
import { icon, radial, round, vertical } from './svg';

/** A bar with its name in lights. */
const bar = (): string =>
  [
    plot('#9fdc7c'),
    block([-45, -38, 2], [90, 72, 46], '#5a3fa8', {
      left: `<rect x="8" y="6" width="74" height="24" rx="4" fill="#241445"/>${neon(45, 18, 'LIVE', '#ff7ad0', 17)}<rect x="14" y="34" width="20" height="12" fill="#ffe9a8"/><rect x="56" y="34" width="20" height="12" fill="#ffe9a8"/>`,
      right: `<rect x="8" y="14" width="24" height="32" rx="3" fill="#ff9a4f"/><rect x="40" y="12" width="24" height="16" fill="#ffe9a8" stroke="#fff" stroke-width="2"/>`,
    }),
    block([-49, -42, 48], [98, 80, 7], '#ff6fae', { left: bulbs(98, 3) }),
    icon('clinking-beer-mugs', -30, -78, 44),
    icon('guitar', 34, -76, 50),
  ].join('');

/** A white house with columns and a golden roof. */
function opera(): string {
  // A column every 15 units: a wall of 90 gets 6, the last at x = 80, and a wall of 80 gets 5. The
  // width passed in has to match the side of the block.
  const columns = (wide: number) =>
    Array.from(
      { length: Math.floor(wide / 15) },
      (_, i) =>
        `<rect x="${5 + i * 15}" y="6" width="7" height="40" fill="#fff" stroke="#c8a8a0" stroke-width="1"/>`,
    ).join('');
  // Built from the ground up, each part starting where the one below ends: 2 + 7 = 9, 9 + 48 = 57,
  // 57 + 8 = 65. The dome is a plain path and does not follow when a height changes.
  return [
    plot('#9fdc7c'),
    block([-54, -48, 2], [108, 96, 7], '#f0dccb'),
    block([-45, -40, 9], [90, 80, 48], '#e88a94', { left: columns(90), right: columns(80) }),
    block([-49, -44, 57], [98, 88, 8], '#fff3df'),
    drum([0, 0, 65], 26, 12, '#fff3df'),
    `<path d="M-37 -78A37 34 0 0 1 37 -78A37 18 0 0 1 -37 -78Z" fill="#ffc23c" ${edge('#ffc23c')}/><path d="M-22 -76Q-20 -104 0 -112Q20 -104 22 -76" fill="none" stroke="#fff0a8" stroke-width="3"/>`,
    ball(0, -117, 6, '#ffd34f'),
    `<path d="${outline([-12, 48, 9], [12, 48, 9], [12, 62, 1], [-12, 62, 1])}" fill="#d23a58"/>`,
  ].join('');
}

/** From the smallest venue to the largest. */
const venues: readonly ((random: Canvas['random']) => string)[] = [
  buildings.yyj,
  buildings.sczl,
  buildings.cjxt,
  bar,
  buildings.yrtg,
  opera,
  buildings.xhyc,
  buildings.xgdd,
  buildings.gwzb,
  buildings.dl,
];

interface Look {
  readonly grass: readonly string[];
  /**
   * A plain hex colour, because the town appends an opacity to it.
   */
  readonly light: string;
  /**
   * A tree takes one of these pairs at random, so kind and colour stay together.
   */
  readonly trees: readonly (readonly [TreeKind, string])[];
  readonly petals: readonly string[];
}

/** A town by its season: spring, beach, autumn, snow, and evening. */
const looks: readonly Look[] = [
  {
    grass: ['#b4e88c', '#8cd470', '#78c464'],
    light: '#f0ffc0',
    trees: [
      ['round', '#57b85a'],
      ['round', '#ff9ac4'],
      ['tall', '#67c060'],
    ],
    petals: ['#ff7ab0', '#ffffff', '#ffd34f'],
  },
  {
    grass: ['#7fdcf0', '#f8e4ac', '#f0d08c'],
    light: '#fffbe0',
    trees: [
      ['palm', '#4fb46a'],
      ['palm', '#5cc070'],
      ['bush', '#67c060'],
    ],
    petals: ['#ff8a6a', '#ffffff', '#5ac8fa'],
  },
  {
    grass: ['#f4cf7a', '#e8b45c', '#d89a4c'],
    light: '#fff0b0',
    trees: [
      ['round', '#f08a3c'],
      ['round', '#e8583c'],
      ['tall', '#f4b43c'],
    ],
    petals: ['#ff6a4a', '#ffe27a', '#ffffff'],
  },
  {
    grass: ['#eaf6ff', '#cfe6fa', '#b4d4f0'],
    light: '#ffffff',
    trees: [
      ['pine', '#5ca89a'],
      ['pine', '#8cc8c0'],
      ['pine', '#4a988c'],
    ],
    petals: ['#ffffff', '#8fd0ff', '#d8ecff'],
  },
  {
    grass: ['#6a5cc8', '#5a54b8', '#44489c'],
    light: '#c8a8ff',
    trees: [
      ['round', '#4a8ca8'],
      ['tall', '#5a7cc0'],
      ['round', '#a86cc8'],
    ],
    petals: ['#ffe27a', '#ff9ae0', '#8fe6ff'],
  },
];

/** Pictures reach this far above a screen of 1280. */
const ABOVE = 160;

/** A town from above, with a way that leads past all of its venues. */
function town({ match, width, height, random }: Canvas): string {
  // Numbers begin at 1 and wrap after the last look: 5 gives the evening and 6 the spring again.
  const { grass, light, trees, petals } = looks[(Number(match[1]) - 1) % looks.length];
  const ground = vertical(...grass);
  const shine = radial(`${light}/0.75`, `${light}/0`);
  // Bands 80 wide and 160 apart that bend at half height: the sixth goes from x = 0 at the top to
  // 800 and back to 0 at the bottom.
  const stripes = Array.from(
    { length: 14 },
    (_, i) =>
      `<path d="M${-800 + i * 160} 0L${i * 160} 800L${i * 160 - 800} 1600h80L${i * 160 + 80} 800L${i * 160 - 720} 0z" fill="#fff" opacity="0.07"/>`,
  ).join('');
  // Pairs of y and drawing; the y serves only for sorting.
  const things: [number, string][] = [];
  const plant = (x: number, y: number) => {
    const [kind, color] = random.pick(trees);
    things.push([y, tree(x, y, kind, color, random.range(0.75, 1.1))]);
  };
  // Rows from -150 to 1400 line both edges. They can start below zero because the whole group is
  // later moved down by 160.
  for (let y = -150; y < 1440; y += 62)
    for (const side of [-10, width + 10]) plant(side + random.range(-14, 14), y);
  for (const [x, y] of [
    [52, 520],
    [668, 530],
    [50, 890],
    [672, 900],
    [360, 520],
    [360, 890],
    [240, 700],
    [480, 690],
  ])
    plant(x, y);
  // These can be added in any order, as the sort below settles what covers what.
  for (const [x, y] of [
    [240, 360],
    [480, 355],
    [300, 1070],
  ])
    things.push([y, moved(x, y, lamp(false))]);
  things.push([1180, moved(110, 1180, fountain(), 1.3)]);
  things.sort(([one], [other]) => one - other);
  // Flower beds are not sorted with the rest: they lie flat and are painted before all the
  // standing things.
  const beds = [
    [360, 330],
    [130, 720],
    [600, 730],
    [360, 1130],
    [610, 1170],
  ].map(([x, y]) => flowers(x, y, 46, 16, [...petals], random));
  // Both ends lie outside the picture, at x = -60 and at y = 1500 + 160, so that the way doesn't
  // stop in view.
  const road = path(
    way([
      [-60, 430],
      [126, 440],
      [360, 425],
      [600, 440],
      [560, 615],
      [240, 625],
      [120, 800],
      [360, 815],
      [600, 815],
      [500, 995],
      [240, 1005],
      [330, 1210],
      [360, 1500],
    ]),
  );
  return `${ground.def}${shine.def}<rect width="${width}" height="${height}" fill="${ground.fill}"/>${stripes}<ellipse cx="${width / 2}" cy="800" rx="480" ry="560" fill="${shine.fill}"/><g transform="translate(0 ${ABOVE})">${road}${beds.join('')}${things.map(([, svg]) => svg).join('')}</g>`;
}

export const venueRecipes: Recipe[] = [
  {
    pattern: /^ui\/shangyeyanchu1\/cg(\d+)\.png$/,
    size: [260, 240],
    scaled: true,
    // The origin of a venue goes to the middle, 74 above the bottom edge: (130, 166) at 260 by
    // 240. With ten venues, number 11 shows the first again.
    draw: ({ match, width, height, random }) =>
      `<g transform="translate(${width / 2} ${round(height - 74)})">${venues[(Number(match[1]) - 1) % venues.length](random)}</g>`,
  },
  { pattern: /^ui\/shangyeyanchu1\/bg_yc(\d)\.jpg$/, size: [720, 1600], draw: town, scaled: true },
];
