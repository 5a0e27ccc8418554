/*
 * Draws the street outside the record stores, the snapshots of new cities and two thought bubbles,
 * each as a string of SVG markup. A recipe pairs a pattern for a picture's path with a draw
 * function; what the pattern captures reaches that function as match in the Canvas, together with
 * the size and the source of random numbers. The draw functions join their pieces in painting
 * order, so a later piece covers an earlier one. The table of sights feeds both the drawing of the
 * snapshots and the list of their paths, while the bubbles come from thought in stores.ts.
 */
import { glow, skyline, sparkles } from './backdrops';
import { each, plant, rect, shape, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { thought } from './stores';
import { icon, round, shade } from './svg';

/** Where the houses stand and the pavement begins, and where it ends at the road. */
const GROUND = 866;
/**
 * The 270 units between GROUND and KERB are filled exactly by the five rows of slabs in street, 54
 * units each. Move one of the two and the number or height of the rows has to follow.
 */
const KERB = 1136;
/** The middle of the door, to which everybody with a flyer walks. */
const DOOR = 523;

/**
 * The number of colours matters here: display moves through the list in steps of three, and since
 * three does not divide seven it meets all seven colours before one returns. With six entries it
 * would alternate between two.
 */
const sleeves = ['#ff7fa8', '#8f7bff', '#5fc3f0', '#ffc04d', '#6fd6a4', '#ff9a6c', '#d36be0'];

const cloud = (x: number, y: number, size: number, opacity: number) =>
  icon('cloud', x, y, size, `opacity="${opacity}"`);

/** A window full of records, lit from inside. */
const display = (x: number, width: number) => {
  // Both windows share this height and top edge, so their lower edge lies at 826, just above the
  // plinths that street draws from 832.
  const [top, height] = [650, 176];
  // The 16 is the frame, 8 on either side, and a record takes 56. A width of 186 gives 170 / 56,
  // so three columns, and 116 gives one. Below 72 there would be no column and the window would
  // stay empty.
  const columns = Math.floor((width - 16) / 56);
  return [
    rect(x, top, width, height, ['#7a3a28', '#4c2030'], 12),
    rect(x + 8, top + 8, width - 16, height - 16, ['#fff3c8', '#ffd28a', '#f5a86a'], 8),
    glow(x + width / 2, top + 40, width * 0.6, '#ffffff', 0.7),
    each(2 * columns, (i) => {
      // Columns are centred on the window, whatever their number. With x 266, width 186 and three
      // columns the centres are 303, 359 and 415; i = 4 is the middle one of the second row, at
      // 359 and 778.
      const [cx, cy] = [
        x + width / 2 + ((i % columns) - (columns - 1) / 2) * 56,
        top + 50 + 78 * Math.floor(i / columns),
      ];
      // Chosen by number, not at random, so neighbours differ and the window looks the same each
      // time. Three columns give the indices 3, 6, 2, 5, 1, 4, six different colours.
      const color = sleeves[(i * 3 + columns) % sleeves.length];
      // The disc lies between two rectangles of the same colour: the narrower one comes last and
      // hides its left part, so that it seems to slide out of the sleeve. It reaches 31 to the
      // right of the centre, and the next sleeve starts at 33.
      return `${rect(cx - 23, cy - 23, 46, 46, [shade(color, 0.3), color], 4)}<circle cx="${cx + 14}" cy="${cy}" r="17" fill="#2a1746"/><circle cx="${cx + 14}" cy="${cy}" r="6" fill="#ffe27a"/>${rect(cx - 23, cy - 23, 34, 46, [shade(color, 0.3), color], 4)}`;
    }),
    rect(x + 8, top + 88, width - 16, 6, '#8a4a2c'),
    shape(`M${x + 14} ${top + 10}h${width * 0.3}l-${width * 0.22} 150h-${width * 0.07}Z`, [
      '#fff/.4',
      '#fff/.05',
    ]),
  ].join('');
};

/**
 * Stripes with rounded lower ends under a bar that overhangs them by 6 on both sides. The bar
 * comes last, to cover their straight upper edges.
 */
const awning = (x: number, width: number, y: number, color: string) => {
  // Stripes are about 30 wide, but a whole number of them must fit: 206 gives 7 and 454 gives 15.
  // The width has to be at least 15, or the count is zero and the next line divides by it.
  const count = Math.round(width / 30);
  // Stretches or narrows the stripes to end exactly at the width: 454 / 15 is about 30.27.
  const step = width / count;
  return `${each(count, (i) => `<path d="M${round(x + i * step)} ${y}h${round(step)}v34a${round(step / 2)} 14 0 0 1 ${round(-step)} 0Z" fill="${i % 2 ? '#fff8ee' : color}"/>`)}${rect(x - 6, y - 10, width + 12, 14, [shade(color, 0.3), shade(color, -0.25)], 6)}`;
};

/**
 * Just x is free. The lamp hangs at 596 with radius 24, so the post ends at 620, where the circle
 * begins; change one height and the other must change too.
 */
const lantern = (x: number) =>
  `${glow(x, 596, 120, '#ffe7a8', 0.8)}<path d="M${x} ${GROUND + 16}V620" stroke="#33205c" stroke-width="10"/><path d="M${x - 20} ${GROUND + 18}h40" stroke="#33205c" stroke-width="12" stroke-linecap="round"/><circle cx="${x}" cy="596" r="24" fill="#fff6d0" stroke="#33205c" stroke-width="7"/>`;

/** The record store from the street, where passers-by get their flyers. */
function street({ height: h, random }: Canvas): string {
  // Painted from far to near: sky, houses, pavement, then road. DOOR moves the middle post, the
  // handles and the mat, but the frame (466 to 580) and the panes have their own numbers, of which
  // 523 is the middle. The height enters through the road alone, which fills what is left below
  // the kerb, 442 units at 1600, so it must exceed 1158.
  return [
    rect(0, 0, WIDTH, GROUND, ['#3f7be8', '#74b4fa', '#c4e4ff', '#ffe6c4']),
    glow(600, 210, 260, '#fff8d8', 0.95),
    cloud(120, 150, 190, 0.9),
    cloud(470, 250, 150, 0.8),
    cloud(660, 90, 130, 0.75),
    `<g opacity=".45">${skyline(random, 740, 640, 380, '#8a9cec', ['#f4f8ff'], 11)}</g>`,
    `<g opacity=".8">${skyline(random, 740, 640, 250, '#7d86d8', ['#fff3c4', '#e8f4ff'], 11)}</g>`,
    // A café beside the store.
    rect(-10, 520, 250, GROUND - 520, ['#8fdcc0', '#5fb49c']),
    rect(-10, 506, 260, 20, ['#e8fff4', '#9ad8c0'], 6),
    each(2, (i) =>
      rect(34 + i * 100, 546, 66, 74, ['#d8f6ff', '#8fc8e8'], 8, 'stroke="#3f7f6c" stroke-width="6"'),
    ),
    rect(24, 700, 190, 130, ['#3f6f66', '#2c5450'], 10),
    rect(32, 708, 174, 114, ['#fff0c0', '#ffcf94'], 6),
    icon('hot-beverage', 92, 766, 78),
    icon('shortcake', 158, 774, 62),
    awning(16, 206, 664, '#ff8a6a'),
    // The store itself.
    rect(246, 360, 474, GROUND - 360, ['#ff9a7c', '#ee6a74', '#c84a70']),
    each(14, (i) => rect(246, 380 + i * 36, 474, 3, '#8f2c50', 0, 'opacity=".2"')),
    rect(234, 340, 500, 30, ['#fff2dc', '#f0b890'], 8),
    each(4, (i) =>
      [
        rect(276 + i * 112, 392, 76, 82, ['#fff6d0', '#ffd08c'], 10, 'stroke="#8f2c50" stroke-width="7"'),
        `<path d="M${314 + i * 112} 392v82" stroke="#8f2c50" stroke-width="5"/>`,
      ].join(''),
    ),
    display(266, 186),
    rect(466, 640, 114, GROUND - 640, ['#7a3a28', '#4c2030'], 10),
    rect(476, 650, 94, GROUND - 656, ['#8fe4ff', '#dcf8ff', '#fff0cc'], 6),
    rect(DOOR - 3, 650, 6, GROUND - 656, '#6a3028'),
    shape('M482 656h30l-26 120ZM534 656h28l-26 130Z', ['#fff/.7', '#fff/.1']),
    rect(DOOR - 14, 752, 6, 40, '#ffe9a8', 3),
    rect(DOOR + 8, 752, 6, 40, '#ffe9a8', 3),
    display(594, 116),
    rect(246, 832, 220, 34, ['#a83c60', '#7c2850']),
    rect(580, 832, 140, 34, ['#a83c60', '#7c2850']),
    awning(256, 454, 604, '#8f62e8'),
    // Pavement, kerb and road.
    rect(0, GROUND, WIDTH, KERB - GROUND, ['#f7dcc0', '#ecc4a4', '#dcae94']),
    each(5, (row) =>
      [
        rect(0, GROUND + row * 54, WIDTH, 3, '#a87460', 0, 'opacity=".35"'),
        each(8, (i) =>
          rect(i * 104 + (row % 2) * 52 - 20, GROUND + row * 54, 3, 54, '#a87460', 0, 'opacity=".28"'),
        ),
      ].join(''),
    ),
    rect(0, GROUND, WIDTH, 24, ['#4c2030/.35', '#4c2030/0']),
    `<ellipse cx="${DOOR}" cy="${GROUND + 22}" rx="92" ry="18" fill="#6a3cb4"/><ellipse cx="${DOOR}" cy="${GROUND + 19}" rx="84" ry="14" fill="#a77bf4"/>`,
    lantern(240),
    plant(286, GROUND + 8, 0.6),
    plant(690, GROUND + 8, 0.66),
    rect(0, KERB, WIDTH, 22, ['#fff0e0', '#c09a90']),
    rect(0, KERB + 22, WIDTH, h - KERB - 22, ['#6a5a9c', '#4a3a80', '#33265c']),
    each(6, (i) => rect(30 + i * 132, KERB + 170, 78, 12, '#ffe9b0', 6, 'opacity=".7"')),
    each(7, (i) => shape(`M${70 + i * 88} ${KERB + 34}h50l8 90h-62Z`, ['#fff/.5', '#fff/.3'])),
    sparkles(random, 14, WIDTH, 420, 8),
  ].join('');
}

/** What a new city has to show, by the names in the table of the cities. */
const sights: Record<string, readonly [thing: string, sky: string, ground: string]> = {
  street: ['department-store', '#7ac0ff', '#c8a0f0'],
  harbour: ['sailboat', '#6fd0ff', '#3a8ee0'],
  square: ['fountain', '#9ad4ff', '#f0c890'],
  park: ['deciduous-tree', '#a8e4ff', '#7ccf6a'],
  tower: ['tokyo-tower', '#ffb48a', '#b86ac0'],
  market: ['shopping-bags', '#ffd890', '#f09a6a'],
  store1: ['convenience-store', '#ffc4dc', '#e87aa8'],
  store2: ['radio', '#c8b4ff', '#8a62e0'],
  store3: ['musical-notes', '#ffe29a', '#f0a048'],
};

/**
 * The paper frame is painted first, outside the clip. The group opened by the third string cuts
 * sky, hills and sight to the rounded photo inside the margin of 12, and the last string closes
 * it, so whatever belongs in the photo must stand between them.
 */
function snapshot({ match, width: w, height: h, random }: Canvas): string {
  // The name has to be a key of sights, since the pattern lets any word through and an unknown one
  // would make this line throw. For tu_harbour.png it takes the sailboat and its two blues.
  const [thing, sky, ground] = sights[match[1]];
  return [
    rect(0, 0, w, h, '#c9a078', 14),
    rect(1.5, 1, w - 3, h - 4, '#fffaf0', 13),
    `<clipPath id="photo"><rect x="12" y="12" width="${w - 24}" height="${h - 24}" rx="8"/></clipPath><g clip-path="url(#photo)">`,
    rect(0, 0, w, h, [shade(sky, -0.12), sky, '#fff8e4']),
    glow(w * 0.5, h * 0.45, h * 0.55, '#ffffff', 0.9),
    icon('cloud', w * 0.16, h * 0.24, h * 0.3, 'opacity=".9"'),
    icon('cloud', w * 0.86, h * 0.18, h * 0.24, 'opacity=".8"'),
    `<g opacity=".5">${skyline(random, w + 20, h * 0.8, h * 0.42, shade(ground, 0.1), ['#fff6c8'], 6)}</g>`,
    shape(`M0 ${h * 0.76}Q${w * 0.3} ${h * 0.68} ${w * 0.6} ${h * 0.77}T${w} ${h * 0.74}V${h}H0Z`, [
      shade(ground, 0.2),
      shade(ground, -0.25),
    ]),
    icon(thing, w / 2, h * 0.5, h * 0.66),
    sparkles(random, 8, w, h * 0.5, 7),
    '</g>',
  ].join('');
}

/**
 * Patterns are anchored at both ends and differ in folder or file name, so their order does not
 * matter. The folder also keeps these bubbles apart from those with the same file name in
 * stores.ts.
 */
export const storeStreetRecipes: Recipe[] = [
  { pattern: /^ui\/mendianjingying_xc\/bg_jie\.jpg$/, size: [720, 1600], draw: street, rigid: true },
  {
    pattern: /^ui\/mendianjingying_xc\/tu_qp([12])\.png$/,
    size: [76, 76],
    // File names count from 1 and the list from 0, so tu_qp2 gets the heart. The pattern admits 1
    // and 2 alone, so the index always fits.
    draw: ({ match }) => thought(['page-facing-up', 'red-heart'][Number(match[1]) - 1]),
    rigid: true,
  },
  { pattern: /^ui\/mendianjingying_mao\/tu_(\w+)\.png$/, size: [300, 220], draw: snapshot, scaled: true },
];

/**
 * Patterns cannot be turned into paths, so these are spelled out. A new entry in sights is drawn
 * and listed at once, provided its key consists of letters, digits or underscores, as the pattern
 * demands.
 */
export const storeStreetPictures: string[] = [
  ...[1, 2].map((n) => `ui/mendianjingying_xc/tu_qp${n}.png`),
  ...Object.keys(sights).map((name) => `ui/mendianjingying_mao/tu_${name}.png`),
];
