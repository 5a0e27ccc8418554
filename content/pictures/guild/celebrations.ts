/*
 * Builds the SVG markup of the guild's celebration pictures: two rooms, hands for rock, scissors,
 * paper, a rival, dishes and group scenes. A recipe ties a path pattern to a canvas size and a
 * draw function, which reads from the matched groups what to show and takes chance from the
 * canvas. Props such as lantern, steam and hotpot are drawn around their own origin, then moved
 * and scaled, so that rooms and group scenes can share them. Markup is joined in painting order:
 * what comes later covers what came before.
 */
import { glow, sparkles } from '../backdrops';
import { portrait } from '../people/portrait';
import { each, floor, type Place, plant, rect, shape, WIDTH } from '../placeParts';
import type { Canvas, Recipe } from '../recipe';
import { icon, round, text, vertical } from '../svg';

/**
 * Drawn around the middle of its body, with the cord running 300 units up from there. The cord
 * shrinks with the size: at y 330 and size 0.95 it ends at 330 - 285 = 45, so a lantern that is
 * moved down brings the upper end of its cord with it. The glow comes first to stay behind the
 * rest.
 */
const lantern = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${round(y)}) scale(${size})">${glow(0, 0, 120, '#ffb46a', 0.7)}<path d="M0 -300V-50" stroke="#7a2418" stroke-width="5"/>${rect(-24, -58, 48, 14, ['#ffe08f', '#d08a2e'], 4)}${shape('M-30 -46H30Q62 0 30 46H-30Q-62 0 -30 -46Z', ['#ff6a4a', '#d8202c'], 'stroke="#8a1420" stroke-width="4"')}<path d="M-12 -46Q-26 0 -12 46M12 -46Q26 0 12 46" fill="none" stroke="#ffb08a" stroke-width="3"/>${rect(-24, 44, 48, 12, ['#ffe08f', '#d08a2e'], 4)}<path d="M-8 58V96M0 58V106M8 58V96" stroke="#ffc23c" stroke-width="4"/></g>`;

/**
 * Rises from the origin to 170 units above it, so y names the surface that steams and not the
 * middle of the wisps.
 */
const steam = (x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${round(y)}) scale(${size})" fill="none" stroke="#fff" stroke-width="16" stroke-linecap="round" opacity=".34"><path d="M-70 0C-100 -50 -40 -80 -70 -140"/><path d="M0 -10C-34 -70 34 -100 0 -170"/><path d="M70 0C40 -50 100 -80 70 -140"/></g>`;

/** A pot with a clear and a spicy half, seen from above the edge of the table. */
function hotpot(x: number, y: number, size: number): string {
  const [clear, spicy, metal] = [
    vertical('#fff0c2', '#f6d488'),
    vertical('#ff7a3c', '#d8281c'),
    vertical('#fff6dc', '#e8b04a', '#a8641c'),
  ];
  // Spots count from the middle of the soup, an ellipse of 144 by 48: a negative x lies in the
  // clear half on the left, a positive one in the spicy half. The third number is the radius.
  const bubbles = [
    [-96, -10, 11],
    [-58, 22, 8],
    [-40, -26, 9],
    [46, 20, 11],
    [96, 4, 9],
    [62, -26, 8],
  ] as const;
  const food = [
    ['fish-cake-with-swirl', -74, -4],
    ['mushroom', -34, 12],
    ['shrimp', 66, 4],
    ['hot-pepper', 30, -14],
  ] as const;
  // Both halves and the divider follow one S-curve: T mirrors the control point of the Q before
  // it, so 40 -22 above the middle becomes -40 22 below. Change the curve in all three paths
  // together, or a half will show a gap or run out from under the divider. The last arc flag picks
  // the side, 0 for left and 1 for right.
  return `<g transform="translate(${x} ${round(y)}) scale(${size})">${clear.def}${spicy.def}${metal.def}<ellipse cy="74" rx="176" ry="54" fill="#3a0f14" opacity=".35"/><path d="M-160 0Q-150 96 -92 104H92Q150 96 160 0Z" fill="${metal.fill}" stroke="#6a3410" stroke-width="5"/><path d="M-158 10h-34q-16 0 -12 18t34 14M158 10h34q16 0 12 18t-34 14" fill="none" stroke="#8a4a1c" stroke-width="13" stroke-linecap="round"/><ellipse rx="164" ry="62" fill="${metal.fill}" stroke="#6a3410" stroke-width="5"/><path d="M0 -48A144 48 0 0 0 0 48Q-40 22 0 0T0 -48Z" fill="${clear.fill}"/><path d="M0 -48A144 48 0 0 1 0 48Q-40 22 0 0T0 -48Z" fill="${spicy.fill}"/><path d="M0 -48Q40 -22 0 0T0 48" fill="none" stroke="#b8742c" stroke-width="8"/>${bubbles.map(([cx, cy, r]) => `<circle cx="${cx}" cy="${cy}" r="${r}" fill="#fff" opacity=".4"/>`).join('')}${food.map(([name, cx, cy]) => icon(name, cx, cy, 44)).join('')}</g>`;
}

/** Red pillars, lanterns and a round table that is laid for everybody. */
export const banquetRoom: Place = (h, random) => {
  // The wall ends at 36% of the height, which is 576 for a height of 1600, while the table stays
  // at a fixed 690. The window is ground - 250 high and would turn negative for an h under about
  // 695, so these numbers suit tall pictures.
  const ground = h * 0.36;
  const table = 690;
  // One layer of the table, dy below its middle. The calls go from the widest and darkest layer to
  // the top one, since a later ellipse covers an earlier one. The first reaches down to 690 + 40 +
  // 214 = 944, the pale cloth to 888, and the difference is what hangs down in front.
  const cloth = (rx: number, ry: number, dy: number, colors: string[]) => {
    const paint = vertical(...colors);
    return `${paint.def}<ellipse cx="360" cy="${table + dy}" rx="${rx}" ry="${ry}" fill="${paint.fill}"/>`;
  };
  return [
    rect(0, 0, WIDTH, h, ['#5a1230', '#a8283a', '#e0603c', '#ffa85a']),
    each(10, (i) => rect(i * 80 - 12, 0, 34, ground, '#ffd08a', 0, 'opacity=".07"')),
    rect(150, 200, 420, ground - 250, ['#ffd98a', '#f0a04a'], 210, 'stroke="#7a1c20" stroke-width="14"'),
    glow(360, 330, 230, '#fff3c4', 0.9),
    icon('classical-building', 360, ground - 140, 190, 'opacity=".5"'),
    ...[26, 694].map((x) =>
      [
        rect(x - 40, 0, 80, ground, ['#e0343a', '#a01828']),
        rect(x - 48, ground - 34, 96, 40, ['#ffe0a0', '#c9822e'], 8),
      ].join(''),
    ),
    rect(0, 130, WIDTH, 30, ['#ffe08f', '#c9782e']),
    floor(ground, h, ['#c4683c', '#8a3434', '#5a1c34'], '#4a1424'),
    lantern(116, 330, 0.95),
    lantern(604, 330, 0.95),
    lantern(236, 240, 0.7),
    lantern(484, 240, 0.7),
    sparkles(random, 18, WIDTH, ground, 9),
    cloth(352, 214, 40, ['#6a1028', '#4a0c20']),
    cloth(346, 206, 14, ['#c4202e', '#8a1428']),
    cloth(340, 198, 0, ['#fff3dc', '#ffdca8']),
    cloth(310, 176, 0, ['#ffe9c4', '#ffd090']),
    hotpot(360, table - 6, 0.78),
    steam(360, table - 60, 0.9),
    plant(60, h - 180, 1.1),
    plant(660, h - 180, 1.1),
  ].join('');
};

/** The top floor at dusk: a long table between the two sides. */
export const meetingRoom: Place = (h, random) => {
  const table = 690;
  // The towers come before the two window bars, so the town seems to lie outside the glass.
  return [
    rect(0, 0, WIDTH, h, ['#2a2a78', '#5a46b4', '#a868c4']),
    rect(30, 150, 660, 430, ['#ff9a7a', '#ffc48a', '#ffe9b8'], 20, 'stroke="#ffe0a0" stroke-width="10"'),
    glow(360, 520, 260, '#fff6d0', 0.9),
    each(14, (i) => {
      // Each tower takes one value from random and grows up from a foot at y 576. Its lights start
      // 14, 40 and 66 below the roof whatever the height: for a height of 60 that is 530, 556 and
      // 582, so the last falls below the foot. The floor, painted later from 580 down, covers it
      // there.
      const top = random.range(60, 210);
      return `${rect(40 + i * 46, 576 - top, 42, top, i % 2 ? '#7a56b4' : '#5c429c')}${each(3, (k) => rect(50 + i * 46, 590 - top + k * 26, 8, 12, '#ffe9a0'))}`;
    }),
    each(2, (i) => rect(246 + i * 220, 150, 10, 430, '#ffe0a0')),
    rect(0, 580, WIDTH, h - 580, ['#4a3a94', '#33246c']),
    shape(`M110 ${table}H610L760 ${h}H-40Z`, ['#ffc98a', '#d98a52', '#a85a3c']),
    shape(`M110 ${table}H610L618 ${table + 22}H102Z`, ['#fff0c8', '#ffd08f']),
    shape(`M300 ${table + 22}H420L500 ${h}H220Z`, ['#fff/.22', '#fff/.04']),
    plant(46, table + 30, 1),
    plant(676, table + 30, 1),
  ].join('');
};

/** Whoever negotiates for the other side. */
const rival = ({ width, height, random }: Canvas): string =>
  portrait(random, width, height, { outfit: 'suit', mood: 'cool' });

/**
 * The digit in the file name is the index here and in tones: 0 is rock, 1 scissors, 2 paper. A
 * fourth sign needs a fourth pair of tones and a wider pattern, as the picture names are counted
 * from this list.
 */
const signs = ['raised-fist', 'victory-hand', 'hand-with-fingers-splayed'];
const tones = [
  ['#ffb46a', '#f0641e'],
  ['#8ce0ff', '#2f7fe8'],
  ['#b8ec8a', '#3fa84a'],
];

/** Rock, scissors, paper: as a button, or as the hand alone. */
function hand({ match }: Canvas): string {
  const i = Number(match[1]);
  // The second group is "_1" or undefined: tu_qt1.png gives the bare victory hand at 230,
  // tu_qt1_1.png the same hand at 148 on a blue button.
  if (!match[2]) return icon(signs[i], 130, 130, 230);
  const field = vertical(tones[i][0], tones[i][1]);
  return `${field.def}<circle cx="130" cy="138" r="118" fill="#1c0d33" opacity=".4"/><circle cx="130" cy="128" r="118" fill="#fff8e0" stroke="#5a3410" stroke-width="5"/><circle cx="130" cy="128" r="102" fill="${field.fill}"/><path d="M46 92A96 96 0 0 1 214 92Q130 50 46 92Z" fill="#fff" opacity=".35"/>${icon(signs[i], 130, 130, 148)}`;
}

const dishes = ['leafy-green', 'fish-cake-with-swirl', 'shrimp', 'cut-of-meat', 'crab', 'lobster'];

function dish({ match }: Canvas): string {
  const plate = vertical('#ffffff', '#dfe8f8');
  // The digit is used as it is, from 0 to 5. The icon is centred 20 above the inner ring of the
  // plate, so the food seems to stand on it.
  return `${plate.def}<ellipse cx="80" cy="98" rx="74" ry="36" fill="#5a1c14" opacity=".3"/><ellipse cx="80" cy="88" rx="74" ry="38" fill="${plate.fill}" stroke="#7a8ab8" stroke-width="3"/><ellipse cx="80" cy="86" rx="54" ry="25" fill="#f4f8ff" stroke="#a9c4ee" stroke-width="3"/>${icon(dishes[Number(match[1])], 80, 66, 88)}`;
}

/** Friends around the pot; each picture has others, and something of its own that flies over the table. */
const moments = ['speech-balloon', 'chopsticks', 'musical-notes', 'clinking-beer-mugs'];

function moment({ match, random }: Canvas): string {
  // Portraits are 210 wide but stand 150 apart, so neighbours overlap and the right one is in
  // front. The remainder is 0 for the first and the last guest, who therefore sit 30 lower than
  // the two in the middle, as around a table.
  const guests = [0, 1, 2, 3].map((i) => {
    // The mood is picked before portrait runs, and both use the same random, so another draw added
    // here changes the guests that follow.
    const drawn = portrait(random, 210, 230, { mood: random.pick(['happy', 'open', 'smile']) });
    return `<g transform="translate(${i * 150 - 12} ${i % 3 ? 92 : 122})">${drawn}</g>`;
  });
  const wall = vertical('#a8283a', '#e0603c', '#ffb46a');
  const cloth = vertical('#fff0d0', '#ffd08f');
  // The cloth follows the guests so that the table stands in front of them; pot, steam and bowls
  // then go on top of it.
  return [
    `${wall.def}${cloth.def}<rect width="640" height="480" fill="${wall.fill}"/>`,
    lantern(70, 80, 0.6),
    lantern(570, 80, 0.6),
    glow(320, 220, 320, '#fff0b8', 0.6),
    guests.join(''),
    `<path d="M-20 480V370Q320 280 660 370V480Z" fill="${cloth.fill}" stroke="#b8642c" stroke-width="5"/>`,
    hotpot(320, 390, 0.62),
    steam(320, 330, 0.7),
    icon('steaming-bowl', 96, 418, 84),
    icon('meat-on-bone', 548, 418, 80),
    icon(moments[Number(match[1]) - 1], 320, 74, 110),
  ].join('');
}

/** A part of a place behind the name of what happens there. */
const glimpse =
  (title: string, place: Place, top: number, things: readonly string[]) =>
  ({ width, height, random }: Canvas): string =>
    [
      `<g transform="scale(${round(width / WIDTH)}) translate(0 ${-top})">${place(1600, random)}</g>`,
      `<rect width="${width}" height="${height}" fill="#2a0f3a" opacity=".06"/>`,
      ...things.map((name, i) => icon(name, width - 110 - i * 120, height * (i % 2 ? 0.4 : 0.46), 130)),
      text(title, 34, 60, { size: 54, fill: '#fff6c8', stroke: '#5a1c3c', strokeWidth: 8, anchor: 'start' }),
    ].join('');

/**
 * The ranges in the patterns keep the digits inside the lists, which are read without a fallback.
 * In the last two recipes the third argument of glimpse is the y in the room that lands on the
 * upper edge of the picture. It is in units of the room, because the translate stands inside the
 * scale: 574 begins just above the banquet floor, which lies at 576 in a room 1600 high.
 */
export const celebrationRecipes: Recipe[] = [
  { pattern: /^ui\/jituan_tp\/tu_qt([0-2])(_1)?\.png$/, size: [260, 260], draw: hand, scaled: true },
  { pattern: /^ui\/jituan_tp\/tu_duishou\.png$/, size: [380, 380], draw: rival, scaled: true },
  { pattern: /^ui\/jituan_yx\/tu_cai([0-5])\.png$/, size: [160, 140], draw: dish, scaled: true },
  { pattern: /^ui\/jituan_yx\/yx_([1-4])\.png$/, size: [640, 480], draw: moment, scaled: true },
  {
    pattern: /^ui\/jituan_shhd\/tu_zy\.jpg$/,
    size: [640, 270],
    draw: glimpse('商业谈判', meetingRoom, 330, ['handshake', 'briefcase']),
    scaled: true,
  },
  {
    pattern: /^ui\/jituan_shhd\/tu_yx\.jpg$/,
    size: [640, 270],
    draw: glimpse('商会宴席', banquetRoom, 574, ['crab']),
    scaled: true,
  },
];

/** What the game puts together from numbers. */
export const celebrationPictures = [
  ...signs.flatMap((_, i) => [`ui/jituan_tp/tu_qt${i}.png`, `ui/jituan_tp/tu_qt${i}_1.png`]),
  'ui/jituan_shhd/tu_zy.jpg',
  'ui/jituan_shhd/tu_yx.jpg',
];
