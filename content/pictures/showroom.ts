/*
 * Draws a car hall and what belongs to it as SVG markup: the tall hall itself, a screen, a
 * platform, thought bubbles and a few small signs. showroomRecipes ties path patterns to draw
 * functions, and the groups a pattern catches reach its function through match. Hall, screen and
 * platform ask hallOf for colours by the digit in their path, so pieces with the same digit match.
 * The functions join strings from back to front, so the order in a list decides what covers what.
 * showroomPictures builds its bubble paths from the same keys that thought looks up.
 */
import { glow, skyline, sparkles } from './backdrops';
import { each, plant, rect, shape, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, text } from './svg';

/** The hall stands in pictures that begin above the page. */
const ABOVE = 160;
/** Where the wall meets the floor, and the counter on it. */
const GROUND = 300 + ABOVE;
const COUNTER = 515;
/** The way of the visitors from the door past the counter and the cars to the way out. */
const WAY = [
  [760, 335],
  [515, 335],
  [285, 505],
  [435, 678],
  [244, 805],
  [375, 989],
  [395, 1074],
] as const;

/** Each hall in its own colours: wall, carpet, light. */
const halls = [
  { wall: '#4a78d8', carpet: '#e8486c', light: '#fff0b8' },
  { wall: '#7a54d0', carpet: '#3fa8e8', light: '#ffd8f4' },
  { wall: '#2f9c94', carpet: '#f0883c', light: '#e0fff0' },
  { wall: '#c8506c', carpet: '#7a52d8', light: '#ffe8d0' },
  { wall: '#2c3c8c', carpet: '#d8a02c', light: '#cfe8ff' },
];
/**
 * Numbers count from 1 and wrap after five halls: 1 gives index 0, 5 gives 4, and 6 gives 0 again.
 * A 0 would give -1 and no colours.
 */
const hallOf = (number: string) => halls[(Number(number) - 1) % halls.length];

/**
 * Strokes one line through WAY, moved down by ABOVE, so the first point lands at y 495. hall calls
 * it with falling widths, and the narrower strokes leave the wider ones showing as borders: 86 on
 * 98 leaves 6 on either side.
 */
const way = (width: number, color: string) =>
  `<path d="M${WAY.map(([x, y]) => `${x} ${y + ABOVE}`).join('L')}" fill="none" stroke="${color}" stroke-width="${width}" stroke-linejoin="round" stroke-linecap="round"/>`;

/**
 * The cone of light widens from 52 at y 96 to 260 at y 480 and comes first, so that cord, shade
 * and bulb lie on top of it. The opacity is appended after a slash, so light has to be a plain
 * colour without one.
 */
const lamp = (x: number, light: string) =>
  [
    shape(`M${x - 26} 96L${x + 26} 96L${x + 130} ${GROUND + 20}L${x - 130} ${GROUND + 20}Z`, [
      `${light}/.34`,
      `${light}/0`,
    ]),
    `<path d="M${x} 0V70" stroke="#20143c" stroke-width="5"/>`,
    shape(`M${x - 32} 98C${x - 30} 60 ${x + 30} 60 ${x + 32} 98Z`, ['#5a4a86', '#2c1f50']),
    `<ellipse cx="${x}" cy="98" rx="31" ry="7" fill="${light}"/>`,
  ].join('');

/** Where the visitors go down to the street. */
const wayOut = (light: string) => {
  // The middle is at y 1254, just 20 below the last point of WAY at 1234, so the widest disc hides
  // the round end of the carpet. For that, wayOut has to be drawn after way.
  const [x, y] = [398, 1094 + ABOVE];
  const disc = (rx: number, ry: number, color: string) =>
    `<ellipse cx="${x}" cy="${y}" rx="${rx}" ry="${ry}" fill="${color}"/>`;
  return [
    disc(94, 42, '#20143c'),
    disc(88, 37, '#ffe9a8'),
    disc(78, 31, '#3c2a78'),
    disc(56, 21, '#6f58c8'),
    glow(x, y, 70, light, 0.7),
    text('出口', x, y, { size: 30, stroke: '#3c2a78' }),
  ].join('');
};

/** A light hall over the town with a carpet for visitors. */
function hall({ match: [, number, isLocked], height: h, random }: Canvas): string {
  const { wall, carpet, light } = hallOf(number);
  // Cross lines of the tiles lie 42, 112 and 210 below GROUND, with gaps that grow by 28, and the
  // long lines fan out around x 360; together they give the floor its depth. The dark sheet of a
  // locked hall has to stay last to dim the whole picture. Without the optional _1 in the path,
  // isLocked is undefined, and join writes that as nothing.
  return [
    rect(0, 0, WIDTH, GROUND, [shade(wall, -0.45), wall, shade(wall, 0.35)]),
    // High windows, and the town behind them.
    each(3, (i) => {
      const x = 22 + i * 232;
      // The clip path cuts the town and the beam of light to the rounded pane. The frame follows
      // outside the group, so its stroke is not cut in half. The ids carry i because each window
      // needs its own clip.
      return [
        rect(x, 120, 212, GROUND - 170, ['#7cc4ff', '#c4ecff', '#ffeccc'], 16),
        `<clipPath id="w${i}"><rect x="${x}" y="120" width="212" height="${GROUND - 170}" rx="16"/></clipPath><g clip-path="url(#w${i})">`,
        skyline(random, 740, GROUND - 50, 230, '#86aee8', ['#ffffff', '#fff0b8'], 10),
        shape(`M${x + 20} 120h60l-90 ${GROUND}h-60Z`, ['#fff/.5', '#fff/.05']),
        '</g>',
        `<rect x="${x}" y="120" width="212" height="${GROUND - 170}" rx="16" fill="none" stroke="${shade(wall, -0.4)}" stroke-width="9"/>`,
      ].join('');
    }),
    rect(0, GROUND - 22, WIDTH, 22, [shade(wall, 0.6), shade(wall, -0.1)]),
    // Polished tiles.
    rect(0, GROUND, WIDTH, h - GROUND, ['#f4f0ff', '#dcd8f4', '#b8b4e0']),
    `<path d="${each(11, (i) => `M${(i - 5) * 92 + 360} ${GROUND}L${(i - 5) * 190 + 360} ${h}`)}${each(9, (i) => `M0 ${round(GROUND + 14 * (i + 1) * (i + 3))}H${WIDTH}`)}" stroke="#8f88c8" stroke-width="3" opacity=".3"/>`,
    rect(0, GROUND, WIDTH, 30, ['#20143c/.28', '#20143c/0']),
    lamp(110, light),
    lamp(360, light),
    lamp(610, light),
    each(4, (i) => glow([150, 585, 150, 585][i], [430, 600, 735, 915][i] + ABOVE, 210, '#ffffff', 0.8)),
    way(98, shade(carpet, -0.35)),
    way(86, '#ffe9a8'),
    way(76, carpet),
    way(52, shade(carpet, 0.14)),
    wayOut(light),
    // The counter with its tickets.
    rect(COUNTER - 78, GROUND - 62, 156, 66, [shade(wall, 0.2), shade(wall, -0.35)], 10),
    rect(COUNTER - 88, GROUND - 74, 176, 18, ['#ffffff', '#d8ccf4'], 8),
    icon('admission-tickets', COUNTER - 30, GROUND - 30, 46),
    icon('bellhop-bell', COUNTER + 44, GROUND - 92, 40),
    plant(690, GROUND + 10, 0.7),
    plant(690, 1330 + ABOVE, 1),
    plant(36, 1300 + ABOVE, 1.1),
    sparkles(random, 16, WIDTH, GROUND, 8),
    isLocked && rect(0, 0, WIDTH, h, ['#160c34/.78', '#241450/.62', '#160c34/.78']),
  ].join('');
}

/** A wide screen on the wall. */
function banner({ match: [, number], width, height, random }: Canvas): string {
  const { wall, carpet, light } = hallOf(number);
  // The first plate stays visible as a golden rim of 6. The second car is placed at the same 54
  // and then mirrored from the right edge, so in a width of 410 it stands at 356 and faces the
  // other way.
  return [
    rect(0, 0, width, height, ['#fff6d8', '#c89a4c']),
    rect(6, 6, width - 12, height - 12, [shade(wall, -0.65), shade(wall, -0.35), shade(carpet, -0.35)], 6),
    glow(width / 2, height, width * 0.36, carpet, 0.7),
    sparkles(random, 14, width - 20, height - 14, 7),
    icon('racing-car', 54, 32, 60),
    `<g transform="translate(${width} 0) scale(-1 1)">${icon('sport-utility-vehicle', 54, 32, 60)}</g>`,
    rect(6, 6, width - 12, 5, `${light}`, 0, 'opacity=".5"'),
  ].join('');
}

/** A round platform with lights along its edge. */
function platform({ match: [, number], width, height }: Canvas): string {
  const { carpet, light } = hallOf(number);
  const [x, rx, ry] = [width / 2, width / 2 - 6, height * 0.36];
  const disc = (y: number, size: number, color: string) =>
    `<ellipse cx="${x}" cy="${round(y)}" rx="${round(rx * size)}" ry="${round(ry * size)}" fill="${color}"/>`;
  const top = height * 0.4;
  // The same ellipse at top + 26, + 20, + 8 and + 0 builds up the thickness, lowest first. At a
  // height of 150 the lowest one reaches 60 + 26 + 54 = 140 and stays inside the box.
  return [
    disc(top + 26, 1, '#20143c'),
    disc(top + 20, 1, shade(carpet, -0.4)),
    disc(top + 8, 1, shade(carpet, -0.1)),
    disc(top, 1, '#ffffff'),
    disc(top, 0.95, '#d4ccf0'),
    disc(top, 0.78, '#f8f4ff'),
    each(9, (i) => {
      // Nine angles from 18 to 162 degrees. Their sine is positive and y grows downwards, so the
      // lights sit on the front half of the edge only.
      const turn = (Math.PI * (i + 1)) / 10;
      return `<circle cx="${round(x + Math.cos(turn) * rx)}" cy="${round(top + 15 + Math.sin(turn) * ry)}" r="5" fill="${light}"/>`;
    }),
  ].join('');
}

/** What visitors have in mind when they take a photo. */
const thoughts = {
  7: 'camera-with-flash',
  '7_1': 'eyes',
  8: 'star-struck',
  '8_1': 'thumbs-up',
  '8_2': 'smiling-face-with-heart-eyes',
  '8_3': 'red-heart',
} as const;

/**
 * The name is what follows tu_czt in the path, such as 7_1. It has to be a key of thoughts,
 * because the cast checks nothing at run time.
 */
function thought({ match: [, name], width, height }: Canvas): string {
  const [x, y] = [width / 2, height / 2 - 6];
  // The white wedge without an outline comes after the box to open the border between box and
  // tail. At a height of 100 the box ends at 80, and the wedge covers its line from 76 to 90.
  return [
    `<path d="M${x - 12} ${height - 24}h24l-12 20Z" fill="#fff" stroke="#4a3478" stroke-width="4"/>`,
    `<rect x="4" y="4" width="${width - 8}" height="${height - 24}" rx="22" fill="#fff" stroke="#4a3478" stroke-width="4"/>`,
    `<path d="M${x - 10} ${height - 24}h20l-10 14Z" fill="#fff"/>`,
    icon(thoughts[name as keyof typeof thoughts], x, y - 4, height * 0.56),
  ].join('');
}

/** Up or down goes what the halls earn. */
const arrow = ({ match: [, way], width, height }: Canvas): string =>
  shape(
    way === 'up'
      ? `M${width / 2} 4L${width - 4} ${height * 0.52}H${width * 0.68}V${height - 4}H${width * 0.32}V${height * 0.52}H4Z`
      : `M${width / 2} ${height - 4}L${width - 4} ${height * 0.48}H${width * 0.68}V4H${width * 0.32}V${height * 0.48}H4Z`,
    way === 'up' ? ['#c8ff9a', '#3fb84a'] : ['#ff9a8a', '#d83a3a'],
    'stroke="#ffffff" stroke-width="4" stroke-linejoin="round"',
  );

const of = (name: string) => new RegExp(`^ui/qiangchewei_qczl/${name}$`);

/**
 * The order of the groups in a pattern has to fit what its draw function takes from match. No path
 * fits two of these patterns.
 */
export const showroomRecipes: Recipe[] = [
  { pattern: of('tu_zt(\\d)(_1)?\\.jpg'), size: [720, 1600], draw: hall, rigid: true },
  { pattern: of('tu_hf(\\d)\\.jpg'), size: [410, 100], draw: banner, rigid: true },
  { pattern: of('tu_zw(\\d)\\.png'), size: [280, 150], draw: platform, rigid: true },
  { pattern: of('tu_czt(\\w+)\\.png'), size: [92, 100], draw: thought, rigid: true },
  { pattern: of('tu_(up|down)\\.png'), size: [44, 48], draw: arrow, scaled: true },
  {
    pattern: of('tu_jia\\.png'),
    size: [84, 84],
    draw: ({ width: w }) =>
      `<circle cx="${w / 2}" cy="${w / 2}" r="${w / 2 - 4}" fill="#3f2a78" opacity=".72" stroke="#fff" stroke-width="4"/><path d="M${w / 2} ${w * 0.26}V${w * 0.74}M${w * 0.26} ${w / 2}H${w * 0.74}" stroke="#ffe27a" stroke-width="11" stroke-linecap="round"/>`,
    rigid: true,
  },
  {
    pattern: of('tu_jlyl5_([12])\\.png'),
    size: [52, 52],
    // State 1 draws a chevron pointing down, state 2 one pointing right.
    draw: ({ match: [, state], width: w }) =>
      `<circle cx="${w / 2}" cy="${w / 2}" r="${w / 2 - 3}" fill="#fff" stroke="#f0a03c" stroke-width="4"/><path d="${state === '1' ? `M${w * 0.28} ${w * 0.4}L${w / 2} ${w * 0.64}L${w * 0.72} ${w * 0.4}` : `M${w * 0.4} ${w * 0.28}L${w * 0.64} ${w / 2}L${w * 0.4} ${w * 0.72}`}" fill="none" stroke="#d8742c" stroke-width="7" stroke-linecap="round" stroke-linejoin="round"/>`,
    rigid: true,
  },
  {
    pattern: of('tu_suo\\.png'),
    size: [120, 120],
    draw: ({ width: w }) =>
      `<path d="${star(w / 2, w / 2, w / 2, 0.86, 12)}" fill="#ffe9a8" opacity=".35"/>${icon('locked', w / 2, w / 2, w * 0.8)}`,
    rigid: true,
  },
];

/** Pictures that only the game's code names. */
export const showroomPictures: string[] = [
  ...Object.keys(thoughts).map((name) => `ui/qiangchewei_qczl/tu_czt${name}.png`),
  ...[1, 2].map((state) => `ui/qiangchewei_qczl/tu_jlyl5_${state}.png`),
];
