/*
 * Draws the parts of a car race: cars, track pieces, things on the track, the finish line, gears
 * and rings, and the scene of the course. For most pictures a number in the path arrives through
 * `match` and picks a row of a table of colours and shapes, from which the markup is built.
 * `raceCourse` is different: it is a Place that gets a height and a random stream, and no recipe
 * here uses it. Pieces with chance in them take their numbers from the stream in a fixed order, so
 * an added or moved call changes the picture after it.
 */
import { beams, glow, skyline, sparkles } from './backdrops';
import { type TreeKind, tree } from './map/plants';
import { each, type Place, plant, rect, shape, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, text, vertical } from './svg';

/** The cars in the order of their rows: colour, and how wide the roof is. */
const cars = [
  { color: '#f0485a', kind: 'small' },
  { color: '#3f8ef0', kind: 'van' },
  { color: '#e8343c', kind: 'sport' },
  { color: '#ffc02e', kind: 'taxi' },
  { color: '#f0483c', kind: 'bike' },
  { color: '#d4dae4', kind: 'van' },
] as const;

/** A rider from above, bent over his machine. */
const bike = (color: string): string => {
  // All coordinates here belong to a box of 110 × 196. `carFromAbove` puts the group with the
  // scale around them, so nothing in this function needs to know the real size.
  const [dark, light] = [shade(color, -0.4), shade(color, 0.4)];
  const line = `stroke="${shade(color, -0.65)}" stroke-width="3"`;
  return [
    `<ellipse cx="58" cy="104" rx="30" ry="90" fill="#150c2c" opacity=".32"/>`,
    rect(46, 4, 18, 58, '#221a3c', 9),
    rect(46, 136, 18, 56, '#221a3c', 9),
    shape('M40 34Q55 22 70 34L74 120Q70 168 55 170Q40 168 36 120Z', [light, color, dark], line),
    `<path d="M18 66Q55 44 92 66" fill="none" stroke="#3a3258" stroke-width="8" stroke-linecap="round"/>`,
    // Arms, back and helmet.
    `<path d="M20 68L32 104M90 68L78 104" stroke="#4a5cc8" stroke-width="13" stroke-linecap="round"/>`,
    shape(
      'M28 100Q55 82 82 100L76 150Q55 162 34 150Z',
      ['#7a8cf0', '#4a5cc8'],
      'stroke="#26307a" stroke-width="3"',
    ),
    `<circle cx="55" cy="92" r="21" fill="#ffffff" stroke="#26307a" stroke-width="3.500"/><path d="M38 84Q55 66 72 84L68 92Q55 82 42 92Z" fill="#2a3c6a"/>`,
    rect(50, 96, 10, 16, color, 3),
    rect(44, 184, 22, 8, '#ff5a5a', 3),
  ].join('');
};

/** A car from above, which drives up the screen. */
function carFromAbove({ match, width, height }: Canvas): string {
  // Numbers in the path count from 1, rows from 0. Past the last row they start again: with six
  // rows, car 7 looks like car 1.
  const { color, kind } = cars[(Number(match[1]) - 1) % cars.length];
  // The two directions are scaled separately, so another proportion stretches the car. At its own
  // size both factors are 1; at 220 × 196 they are 2 and 1.
  const size = `scale(${round(width / 110)} ${round(height / 196)})`;
  if (kind === 'bike') return `<g transform="${size}">${bike(color)}</g>`;
  const [dark, light] = [shade(color, -0.35), shade(color, 0.35)];
  // `def` has to be written into the markup once, and `fill` is the paint that uses it. Leaving
  // out either half loses the colour of the body.
  const body = vertical(light, color, dark);
  const wheel = (x: number, y: number) => rect(x, y, 14, 36, '#221a3c', 5);
  // The first number is the top of the windscreen, the second the length of the roof. The
  // windscreen takes 24 units, then comes the roof, then a gap of 2 and the rear window. For the
  // van the roof runs from 88 to 166 and the rear window starts at 168; for the sports car it is
  // 102 to 142 and 144.
  const roof = kind === 'van' ? [64, 78] : kind === 'sport' ? [78, 40] : [70, 54];
  const [top, long] = roof;
  const glass = '#8fd8f8';
  // Parts for other kinds of car are `false` here, and the filter at the end removes them; without
  // it the word "false" would land in the markup. The order is shadow, wheels, body, glass and
  // roof: the body covers the inner side of the wheels, so only their outer 7 units stick out.
  return [
    body.def,
    `<g transform="${size}">`,
    `<ellipse cx="58" cy="104" rx="48" ry="92" fill="#150c2c" opacity=".32"/>`,
    wheel(8, 34),
    wheel(88, 34),
    wheel(8, 132),
    wheel(88, 132),
    `<path d="M30 ${kind === 'sport' ? 4 : 12}Q55 ${kind === 'sport' ? -6 : 2} 80 ${kind === 'sport' ? 4 : 12}Q96 22 95 60V150Q96 184 82 190H28Q14 184 15 150V60Q14 22 30 12Z" fill="${body.fill}" stroke="${shade(color, -0.6)}" stroke-width="3.5"/>`,
    `<path d="M26 20Q55 6 84 20L82 30Q55 20 28 30Z" fill="#fff" opacity=".4"/>`,
    // Windscreen, roof, rear window.
    shape(
      `M24 ${top}Q55 ${top - 16} 86 ${top}L80 ${top + 24}H30Z`,
      [shade(glass, 0.4), glass],
      'stroke="#2a3c6a" stroke-width="2.5"',
    ),
    rect(28, top + 24, 54, long, [light, color], 8, `stroke="${dark}" stroke-width="2"`),
    shape(
      `M30 ${top + 26 + long}H80L86 ${top + 44 + long}Q55 ${top + 52 + long} 24 ${top + 44 + long}Z`,
      [glass, shade(glass, -0.3)],
      'stroke="#2a3c6a" stroke-width="2.5"',
    ),
    kind === 'sport' && rect(12, 174, 86, 12, [dark, shade(color, -0.6)], 5),
    kind === 'sport' && rect(49, 8, 12, 60, '#fff', 3, 'opacity=".85"'),
    kind === 'sport' && rect(49, 104, 12, 36, '#fff', 3, 'opacity=".85"'),
    kind === 'taxi' && rect(38, top + 36, 34, 18, '#fff8d8', 5, 'stroke="#7a4a10" stroke-width="2"'),
    kind === 'taxi' && text('TAXI', 55, top + 45, { size: 11, fill: '#7a4a10' }),
    kind === 'van' && each(3, (i) => rect(34, top + 32 + i * 22, 42, 8, dark, 4, 'opacity=".6"')),
    `<path d="M24 18l14 -7v10l-14 6zM86 18l-14 -7v10l14 6z" fill="#fffbd0" stroke="#c8a23c" stroke-width="1.500"/>`,
    rect(22, 182, 18, 7, '#ff5a5a', 3),
    rect(70, 182, 18, 7, '#ff5a5a', 3),
    '</g>',
  ]
    .filter(Boolean)
    .join('');
}

/**
 * The strip beside the road, used by `track` and `finish` alike, so that the finish line fits the
 * road it crosses.
 */
const SIDE = 60;
/**
 * Four lanes and two sides fill the track exactly: 4 × 150 + 2 × 60 = 720. A change to one of
 * them, or to the width in the recipe, has to keep this sum.
 */
const LANE = 150;
const greens: readonly (readonly [TreeKind, string])[] = [
  ['round', '#57b85a'],
  ['tall', '#67c060'],
  ['round', '#ff9ac4'],
  ['pine', '#3f9f6a'],
  ['round', '#f0a83c'],
];

/** A piece of the track; 0 is the start. They follow each other without a seam. */
function track({ match, width, height, random }: Canvas): string {
  const number = Number(match[1]);
  // Ten stripes, an even number, so a piece begins with red and ends with white and the next one
  // carries on the change of colours.
  const curb = (x: number) =>
    each(10, (i) => rect(x, (i * height) / 10, 16, height / 10, i % 2 ? '#ffffff' : '#f0485a'));
  const road = width - 2 * SIDE;
  // The trees are made here, before the specks on the road, although they come later in the
  // markup. They therefore take the first numbers of the random stream: for each tree one for its
  // height on the strip and one for its size.
  const things = [0, 1, 2].flatMap((i) =>
    [16, width - 16].map((x) => {
      // Both trees of a row get the same kind and colour. The choice moves on by one with each
      // piece: piece 3 uses rows 3, 4 and 0.
      const [kind, color] = greens[(number + i) % greens.length];
      return tree(x, 110 + i * 130 + random.range(-16, 16), kind, color, random.range(0.62, 0.8));
    }),
  );
  const grid = (i: number) => {
    // The box leaves 18 pixels free on each side of its lane. Lane 0 goes from 60 to 210, its box
    // from 78 to 192. The 57 for the digit is half the box width of 114 and must follow if LANE
    // changes.
    const x = SIDE + LANE * i + 18;
    return `<path d="M${x} 210V96H${x + LANE - 36}V210" fill="none" stroke="#fff" stroke-width="7" opacity=".9"/>${text(`${i + 1}`, x + 57, 352, { size: 44, fill: '#ffffff' })}`;
  };
  // Adding the row to the column shifts the second row by one square, which makes the chequered
  // pattern. With a road of 600 the squares are 25 × 25.
  const start = [
    each(2, (row) =>
      each(24, (i) =>
        rect(SIDE + (i * road) / 24, 28 + row * 25, road / 24, 25, (i + row) % 2 ? '#ffffff' : '#1c1430'),
      ),
    ),
    each(4, grid),
  ].join('');
  // The repeats fit a height of 400, which keeps the seam hidden. The lane marks run from 20 to 76
  // in every 100 pixels, so the gap across a seam, 24 + 20, equals the gap of 44 inside a piece.
  // The specks keep 4 pixels away from the top and bottom and have a radius of at most 3, so none
  // is cut.
  return [
    rect(0, 0, width, height, '#83cf68'),
    each(4, (i) => rect(0, i * 100, width, 50, '#ffffff', 0, 'opacity=".07"')),
    rect(SIDE, 0, road, height, '#57507a'),
    each(
      26,
      () =>
        `<circle cx="${random.int(SIDE + 8, width - SIDE - 8)}" cy="${random.int(4, height - 4)}" r="${random.range(1.5, 3).toFixed(1)}" fill="#fff" opacity=".16"/>`,
    ),
    // The marks between the lanes.
    each(3, (i) =>
      each(4, (k) => rect(SIDE + LANE * (i + 1) - 4, k * 100 + 20, 8, 56, '#ffffff', 3, 'opacity=".85"')),
    ),
    curb(SIDE - 16),
    curb(width - SIDE),
    rect(SIDE + 6, 0, 6, height, '#ffe27a'),
    rect(width - SIDE - 12, 0, 6, height, '#ffe27a'),
    number === 0 ? start : '',
    ...things,
    number % 2 ? icon('chequered-flag', 22, 40, 44) : icon('megaphone', width - 22, 46, 42),
  ].join('');
}

/** What waits on the track: a boost, oil, or ice. */
const events = [
  ['high-voltage', '#ffd23f', '#ff7a2a'],
  ['banana', '#c9b8f0', '#6a54b8'],
  ['snowflake', '#c8f0ff', '#3f9bff'],
] as const;

function marker({ match, width, height }: Canvas): string {
  // The number counts from 1 and wraps after the last row, so 4 would show the same sign as 1.
  const [sign, light, dark] = events[(Number(match[1]) - 1) % events.length];
  const [x, y] = [width / 2, height / 2];
  const disc = vertical(light, dark);
  // The glow lies at the bottom, then a dark ellipse 6 pixels lower as a shadow, then the coloured
  // disc. The sign comes last and sits 2 pixels above the centre.
  return [
    glow(x, y, width * 0.5, light, 0.8),
    `${disc.def}<ellipse cx="${x}" cy="${y + 6}" rx="${width * 0.38}" ry="${height * 0.34}" fill="#20143c" opacity=".5"/><ellipse cx="${x}" cy="${y}" rx="${width * 0.38}" ry="${height * 0.34}" fill="${disc.fill}" stroke="#fff" stroke-width="6"/>`,
    icon(sign, x, y - 2, width * 0.48),
  ].join('');
}

/** The finish line under its banner. */
function finish({ width, height }: Canvas): string {
  const road = width - 2 * SIDE;
  // The squares begin at y 60, below the banner that ends at 54. The posts stand outside the road,
  // from 30 to 56 and from 664 to 690, and the banner reaches 4 pixels past each of them.
  return [
    each(3, (row) =>
      each(24, (i) =>
        rect(SIDE + (i * road) / 24, 60 + row * 25, road / 24, 25, (i + row) % 2 ? '#ffffff' : '#1c1430'),
      ),
    ),
    rect(SIDE - 30, 6, 26, height - 12, ['#ffe27a', '#f08a2c'], 8, 'stroke="#8c3a0c" stroke-width="3"'),
    rect(
      width - SIDE + 4,
      6,
      26,
      height - 12,
      ['#ffe27a', '#f08a2c'],
      8,
      'stroke="#8c3a0c" stroke-width="3"',
    ),
    rect(SIDE - 34, 0, road + 68, 54, ['#ff7ab0', '#d2286e'], 14, 'stroke="#ffffff" stroke-width="4"'),
    text('终 点', width / 2, 28, { size: 34, fill: '#ffffff', stroke: '#8c1f5c', strokeWidth: 4 }),
    icon('chequered-flag', SIDE + 40, 27, 40),
    icon('chequered-flag', width - SIDE - 40, 27, 40),
  ].join('');
}

/** The race course in the evening: stands, lights, and the road to the start. */
export const raceCourse: Place = (h, random) => {
  const ground = h * 0.5;
  // The seats are worked out before the rest of the scene, so these 75 colours use the first
  // numbers of the random stream, although the sparkles and the skyline come earlier in the
  // markup.
  const seats = each(5, (row) =>
    each(15, (i) => {
      const [x, y] = [i * 50 + (row % 2) * 22, ground - 190 + row * 34];
      // `int` includes its upper end, so the 4 must stay the last index of this list.
      const color = ['#ff7ab0', '#ffd34f', '#8fe0ff', '#b58cff', '#ffffff'][random.int(0, 4)];
      return `<circle cx="${x}" cy="${round(y)}" r="14" fill="${color}" opacity="${round(0.5 + row * 0.1)}"/>`;
    }),
  );
  // The list goes from back to front, and each part covers what lies before it. Below the horizon
  // the road widens from 210–510 to well past both edges, always around the middle at 360; the
  // border stripes and the marks use the same centre.
  return [
    rect(0, 0, WIDTH, h, ['#2c1f78', '#6a3cb4', '#d0609c', '#ffb070']),
    sparkles(random, 24, WIDTH, ground * 0.5, 9),
    [70, 260, 460, 650]
      .map((x, i) => beams(x, ground - 300, ground * 0.8, [['#ffe9b0', '#9fe6ff'][i % 2], '#ffffff'], 3, 0.6))
      .join(''),
    skyline(random, 740, ground - 190, 260, '#4c2f9c', ['#ffe9a8', '#9fe6ff'], 9),
    rect(-10, ground - 214, 740, 214, ['#3a2a8c', '#241a5c'], 10),
    seats,
    rect(0, ground - 22, WIDTH, 30, ['#ffffff', '#d8ccff']),
    each(18, (i) => rect(i * 40, ground - 22, 40, 30, i % 2 ? '#f0485a' : '#ffffff')),
    rect(0, ground + 8, WIDTH, h - ground, ['#7cc862', '#4f9f4c']),
    shape(`M210 ${ground + 8}H510L900 ${h}H-180Z`, ['#6a628c', '#3c3560']),
    shape(
      `M210 ${ground + 8}L-180 ${h}H-120L222 ${ground + 8}ZM510 ${ground + 8}L900 ${h}H840L498 ${ground + 8}Z`,
      ['#ffffff', '#f0485a'],
    ),
    each(8, (i) => {
      // The power of 1.7 makes the marks longer towards the viewer. With 600 pixels below the
      // horizon the first is about 5 pixels long and the fifth about 41. Each mark fills half of
      // its step; the other half is the gap.
      const [from, to] = [i, i + 0.5].map((part) => ground + 20 + (h - ground) * (part / 8) ** 1.7);
      // Half the width of a mark: 4 at the horizon and 20 at the lower edge. Taking it at both
      // ends of a mark gives the slanted sides.
      const wide = (y: number) => 4 + (16 * (y - ground)) / (h - ground);
      return shape(
        `M${360 - wide(from)} ${round(from)}H${360 + wide(from)}L${360 + wide(to)} ${round(to)}H${360 - wide(to)}Z`,
        '#ffe27a',
      );
    }),
    each(2, (row) =>
      each(12, (i) =>
        rect(206 + i * 25.6, ground + 12 + row * 13, 25.6, 13, (i + row) % 2 ? '#ffffff' : '#1c1430'),
      ),
    ),
    plant(40, ground + 90, 0.9),
    plant(680, ground + 90, 0.9),
  ].join('');
};

/** Two levels of a part share a colour. */
const tones = ['#5fbf4a', '#3f8ef0', '#a85cf0', '#f0902e', '#f0485a'];
const TEETH = 8;

/** A gear with the level of a part; without one it has not been refitted. */
function gear({ match, width }: Canvas): string {
  // The path without a number leaves the group undefined, which becomes level 0. That level gets
  // the grey colour and a plain dot in place of a digit.
  const level = Number(match[1] ?? 0);
  // Rounding up puts levels 1 and 2 in the first tone and 9 and 10 in the fifth, so the five tones
  // reach up to level 10. `ring` uses its number as the tone directly: ring 3 has the colour of
  // gears 5 and 6.
  const color = level ? tones[Math.ceil(level / 2) - 1] : '#a49cba';
  const [half, dark] = [width / 2, shade(color, -0.55)];
  // Each tooth is the same one at the top, turned around the centre in steps of 45 degrees. It
  // reaches down to 23% of the width while the disc begins at 14%, so the disc must be drawn
  // afterwards to hide the roots.
  const tooth = (i: number) =>
    `<rect x="${round(half - width * 0.1)}" y="${round(width * 0.03)}" width="${round(width * 0.2)}" height="${round(width * 0.2)}" rx="3" fill="${color}" stroke="${dark}" stroke-width="2.5" transform="rotate(${(360 / TEETH) * i} ${half} ${half})"/>`;
  const body = vertical(shade(color, 0.45), color);
  return [
    each(TEETH, tooth),
    body.def,
    `<circle cx="${half}" cy="${half}" r="${round(width * 0.36)}" fill="${body.fill}" stroke="${dark}" stroke-width="3"/>`,
    level
      ? text(`${level}`, half, half, { size: width * 0.42, stroke: dark, strokeWidth: 3 })
      : `<circle cx="${half}" cy="${half}" r="${round(width * 0.15)}" fill="${dark}" opacity=".6"/>`,
  ].join('');
}

/** The ring around it, of which the game shows as much as has been reached. */
const ring = ({ match, width }: Canvas): string =>
  `<circle cx="${width / 2}" cy="${width / 2}" r="${round(width * 0.44)}" fill="none" stroke="${tones[Number(match[1]) - 1]}" stroke-width="${round(width * 0.1)}"/>`;

/** A place for a car that has not been chosen. */
const noCar = ({ width, height }: Canvas): string =>
  `<ellipse cx="${width / 2}" cy="${height * 0.8}" rx="${width * 0.42}" ry="${height * 0.12}" fill="#3a2a6a" opacity=".25"/><g opacity=".28">${icon('racing-car', width / 2, height / 2, height * 0.9)}</g>`;

/**
 * `track` and `finish` work with fixed pixels and are therefore rigid. The pattern for gears wants
 * a digit right after `gz`, so it does not take the paths of the rings.
 */
export const racingRecipes: Recipe[] = [
  { pattern: /^ui\/chezi\/car_(\d+)_1\.png$/, size: [110, 196], draw: carFromAbove },
  { pattern: /^ui\/chezi\/tu_cz0\.png$/, size: [420, 300], draw: noCar },
  { pattern: /^ui\/qiangchewei_scyx\/tu_sd(\d)\.jpg$/, size: [720, 400], draw: track, rigid: true },
  { pattern: /^ui\/qiangchewei_scwf\/tu_buff(\d)\.png$/, size: [120, 120], draw: marker },
  { pattern: /^ui\/qiangchewei_scyx\/tu_zd\.png$/, size: [720, 140], draw: finish, rigid: true },
  { pattern: /^ui\/qiangchewei_ty\/tu_(?:gz(\d+)|wjs)\.png$/, size: [72, 72], draw: gear },
  { pattern: /^ui\/qiangchewei_ty\/tu_gzt(\d)\.png$/, size: [96, 96], draw: ring },
];

/**
 * Cars and events are listed from their tables, with 1 added to the row, the reverse of the step
 * in `carFromAbove` and `marker`. A new row brings its path along.
 */
export const racingPictures: string[] = [
  'ui/qiangchewei_ty/tu_wjs.png',
  'ui/chezi/tu_cz0.png',
  ...cars.map((_, i) => `ui/chezi/car_${i + 1}_1.png`),
  ...events.map((_, i) => `ui/qiangchewei_scwf/tu_buff${i + 1}.png`),
];
