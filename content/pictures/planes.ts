/*
 * Draws planes, the map of flights with its ways, the hangar and the airport as strings of SVG.
 * The recipes at the end tie a path pattern to a size and a draw function, and what a pattern
 * captures picks the plane, the frame, the way or the background. `aircraft` serves both the still
 * pictures and the flying one: it draws in its own field, and the callers scale that to the
 * canvas. `routeArea` gives a way's picture its size and also shifts its points, so the two agree.
 * Later parts paint over earlier ones, so the order in the lists matters.
 */
import { routes } from '../../src/features/planes/routes';
import { glow, sparkles } from './backdrops';
import { each, floor, type Place, rect, shape, WIDTH } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star } from './svg';

/** How a kind of plane is built: half its length and height, what drives it, and what makes it its own. */
interface Build {
  color: string;
  /**
   * Measured from the centre at x = 160, so 134 makes a body from 26 to 294. The fin and the small
   * tail wing reach 16 further back, which limits how long a plane can be.
   */
  length: number;
  /**
   * Wings, floats and the wing engine hang from the belly at 104 + height. Floats end 38 below it:
   * a height of 28 puts them at 170 of 200.
   */
  height: number;
  /**
   * Decides where the drive is painted: on the nose, under the wing, above the tail, or as a glow
   * behind the tail in place of an engine.
   */
  drive: 'propeller' | 'wing' | 'tail' | 'light';
  /** Rows of windows. */
  decks?: number;
  floats?: true;
  stars?: true;
}

/**
 * The position is the kind's number less one, so moving an entry changes which plane a picture
 * path shows.
 */
const builds: readonly Build[] = [
  { color: '#ff7a9c', length: 92, height: 29, drive: 'propeller' },
  { color: '#3f95f0', length: 100, height: 28, drive: 'propeller', floats: true },
  { color: '#ffa42a', length: 124, height: 20, drive: 'tail' },
  { color: '#5cb84e', length: 122, height: 24, drive: 'tail' },
  { color: '#e0a020', length: 126, height: 27, drive: 'wing' },
  { color: '#a678f0', length: 134, height: 25, drive: 'tail' },
  { color: '#2f86d8', length: 132, height: 42, drive: 'wing', decks: 2 },
  { color: '#f06ac0', length: 120, height: 23, drive: 'light', stars: true },
  { color: '#5a5ed0', length: 122, height: 34, drive: 'light', stars: true, decks: 2 },
];

/** A plane seen from the side, its nose to the right, in a field of 320 × 200. `turn` turns its propeller. */
export function aircraft(kind: number, turn = 0): string {
  // Kinds count from 1 and start again after the last build: with nine builds, kind 9 takes index
  // 8 and kind 10 takes index 0.
  const { color, length: l, height: h, drive, decks = 1, floats, stars } = builds[(kind - 1) % builds.length];
  const [x, y] = [160, 104];
  const edge = `stroke="${shade(color, -0.58)}" stroke-width="4" stroke-linejoin="round"`;
  const dark = shade(color, -0.22);
  const light = shade(color, 0.28);
  const [tail, nose] = [x - l, x + l];
  // Runs from the tail tip along the back to the nose, then back under the belly. The tail tip
  // sits at 0.75 of the height above the centre, which makes the belly sweep upwards. The same
  // path serves as outline and as clip for the coloured stripe.
  const body = `M${tail} ${y - h * 0.75}C${tail + l * 0.4} ${y - h} ${x - l * 0.2} ${y - h} ${x + l * 0.3} ${y - h}C${nose - l * 0.24} ${y - h} ${nose} ${y - h * 0.2} ${nose} ${y + h * 0.24}C${nose} ${y + h * 0.8} ${nose - l * 0.24} ${y + h} ${x + l * 0.34} ${y + h}C${x - l * 0.3} ${y + h} ${tail + l * 0.2} ${y + h * 0.4} ${tail} ${y - h * 0.75}Z`;
  // Centred on `cx`, `cy` and twice `size` wide, with a white band towards the front. Size 24
  // gives a casing 48 wide and about 20 high.
  const engine = (cx: number, cy: number, size: number) =>
    `<rect x="${round(cx - size)}" y="${round(cy - size * 0.42)}" width="${round(size * 2)}" height="${round(size * 0.84)}" rx="${round(size * 0.4)}" fill="${light}" ${edge}/><path d="M${round(cx + size * 0.62)} ${round(cy - size * 0.36)}V${round(cy + size * 0.36)}" stroke="#fff" stroke-width="6"/>`;
  const windows = each(decks, (deck) => {
    // Rows lie 0.52 of the height apart. For a height of 42, deck 0 is at about 89.7 and deck 1 at
    // about 111.6.
    const top = y - h * 0.34 + deck * h * 0.52;
    // Windows stand 22 apart, and only whole ones count: a length of 92 gives 101.2 / 22, so 4,
    // and 134 gives 6.
    const count = Math.floor((l * 1.1) / 22);
    return each(
      count,
      (i) =>
        `<rect x="${round(x - l * 0.62 + i * 22)}" y="${round(top - 6)}" width="12" height="13" rx="5" fill="#bfe8ff" stroke="#3a5a8c" stroke-width="2.4"/>`,
    );
  });
  // The propeller seen edge-on looks shorter as it turns. Turn 0 gives 42, turn 1 about 18.5 and
  // turn 2 about 35.5. Whole turns repeat after five, so a loop of ten frames closes without a
  // jump. The absolute value keeps the radius from going negative, and the 8 keeps the blade from
  // vanishing.
  const blade = 34 * Math.abs(Math.cos((turn * Math.PI) / 2.5)) + 8;
  // Painted from back to front: the far wing and the fin come before the body, which hides their
  // roots, and the near wing comes after the windows. Parts a build lacks are false or undefined,
  // and the filter must drop them, since joining would write a false as a word. The clip has the
  // fixed id `hull`, so a picture should hold a single plane.
  return [
    drive === 'light' &&
      each(3, (i) => glow(tail - 4 - i * 12, y - h * 0.3, 34 - i * 7, i % 2 ? '#9af0ff' : '#fff0a8', 0.9)),
    // The wing on the far side, and the tail.
    shape(`M${x + 6} ${y - h * 0.6}L${x - 34} ${y - h - 30}H${x - 12}L${x + 44} ${y - h * 0.6}Z`, dark, edge),
    shape(
      `M${tail + 4} ${y - h * 0.7}L${tail - 16} ${y - h - 46}H${tail + 16}L${tail + l * 0.46} ${y - h * 0.86}Z`,
      [light, color],
      edge,
    ),
    floats &&
      `<path d="M${x - 30} ${y + h}V${y + h + 22}M${x + 30} ${y + h}V${y + h + 22}" stroke="#6a6390" stroke-width="7"/>${shape(`M${x - 66} ${y + h + 18}H${x + 56}Q${x + 74} ${y + h + 18} ${x + 62} ${y + h + 30}Q${x + 54} ${y + h + 38} ${x + 30} ${y + h + 38}H${x - 40}Q${x - 62} ${y + h + 36} ${x - 66} ${y + h + 18}Z`, [light, color], edge)}`,
    shape(body, ['#ffffff', '#f2f5ff', '#cfd8f2'], edge),
    `<clipPath id="hull"><path d="${body}"/></clipPath><g clip-path="url(#hull)"><path d="M${tail - 10} ${y + h * 0.1}Q${x} ${y + h * 0.62} ${nose + 10} ${y + h * 0.16}V${y + h + 8}H${tail - 10}Z" fill="${color}"/><path d="M${tail - 10} ${y}Q${x} ${y + h * 0.5} ${nose + 10} ${y + h * 0.06}" stroke="${shade(color, 0.5)}" stroke-width="4" fill="none"/></g>`,
    windows,
    shape(
      `M${nose - l * 0.34} ${y - h * 0.78}Q${nose - l * 0.1} ${y - h * 0.66} ${nose - l * 0.03} ${y - h * 0.1}H${nose - l * 0.3}Q${nose - l * 0.36} ${y - h * 0.3} ${nose - l * 0.34} ${y - h * 0.78}Z`,
      ['#d8f4ff', '#5fb8ec'],
      'stroke="#3a5a8c" stroke-width="3"',
    ),
    drive === 'tail' && engine(tail + l * 0.42, y - h * 0.86, 24),
    drive === 'wing' && engine(x + 18, y + h + 12, 26),
    // The near wing.
    shape(
      `M${x - 14} ${y + h * 0.3}L${x - 66} ${y + h + 34}Q${x - 60} ${y + h + 42} ${x - 44} ${y + h + 40}L${x + 46} ${y + h * 0.34}Z`,
      [light, color, dark],
      edge,
    ),
    shape(
      `M${tail + 14} ${y - h * 0.46}L${tail - 16} ${y - h * 0.1}H${tail + 6}L${tail + 40} ${y - h * 0.4}Z`,
      color,
      edge,
    ),
    stars &&
      `<path d="${star(tail + 6, y - h - 24, 12)}${star(x + l * 0.1, y + h * 0.62, 9)}${star(x + l * 0.34, y + h * 0.56, 7)}" fill="#fff3a8"/>`,
    drive === 'propeller' &&
      `<ellipse cx="${nose + 8}" cy="${y + h * 0.2}" rx="7" ry="${round(blade)}" fill="#4a4470" opacity="0.75"/><path d="M${nose - 3} ${y + h * 0.2 - 10}Q${nose + 20} ${y + h * 0.2} ${nose - 3} ${y + h * 0.2 + 10}Z" fill="${color}" ${edge}/>`,
    `<path d="M${x - l * 0.5} ${y - h * 0.78}H${x + l * 0.3}" stroke="#fff" stroke-width="5" stroke-linecap="round" opacity="0.9"/>`,
  ]
    .filter(Boolean)
    .join('');
}

const photo = ({ match, width, height }: Canvas): string => {
  // The smaller ratio keeps the plane whole and in proportion. At 400 × 250 both are 1.25 and no
  // margin is left; at 400 × 400 the plane would be 250 high, with 75 free above and below.
  const scale = Math.min(width / 320, height / 200);
  return `<g transform="translate(${round((width - 320 * scale) / 2)} ${round((height - 200 * scale) / 2)}) scale(${round(scale)})">${aircraft(Number(match[1]))}</g>`;
};

/** The order's own plane, on its way: its propeller turns, and it rides the wind. */
const flying = ({ match, width, height }: Canvas): string => {
  // Frame numbers may have several digits; 10 falls back to 0, the start of the loop.
  const frame = Number(match[1]) % 10;
  // One full wave in ten frames, at most 3 up or down. Positive values move down in SVG, so frame
  // 2 sits about 2.85 lower.
  const lift = 3 * Math.sin((frame / 10) * 2 * Math.PI);
  // The shift stands outside the scale, so it counts in pixels of the picture. Width and height
  // are stretched separately, which keeps the shape only while the size has the ratio 320 to 200,
  // as 160 × 100 does. Kind 1 has a propeller, so the frame can show in it. The streaks move 9 a
  // frame and wrap within 40.
  return `<g transform="translate(0 ${round(lift)}) scale(${round(width / 320)} ${round(height / 200)})">${each(3, (i) => `<path d="M${14 + ((frame * 9 + i * 34) % 40)} ${60 + i * 40}h${30 - i * 6}" stroke="#fff" stroke-width="6" stroke-linecap="round" opacity="0.8"/>`)}${aircraft(1, frame)}</g>`;
};

// The map of all flights.

const MARGIN = 8;

/** Where the picture of a way lies, with room for its line. */
export function routeArea(place: number): [x: number, y: number, width: number, height: number] {
  // Splits the points into all their x and all their y. The cast to 0 only satisfies the types; at
  // run time the axis is 0 or 1.
  const [xs, ys] = [0, 1].map((axis) => routes[place].map((point) => point[axis as 0]));
  // The widest line is 12, so 6 of it lies outside the points, and the margin of 8 keeps its round
  // ends uncut.
  const [left, top] = [Math.min(...xs) - MARGIN, Math.min(...ys) - MARGIN];
  // The margin counts on both sides: points from x = 100 to 180 give a left of 92 and a width of
  // 96.
  return [left, top, Math.max(...xs) + MARGIN - left, Math.max(...ys) + MARGIN - top];
}

const route = ({ match }: Canvas): string => {
  // The digit in the path is used as it stands, without taking one off as `aircraft` does.
  const place = Number(match[1]);
  const [left, top] = routeArea(place);
  // Moves the points from the map into the picture, so the leftmost one lands at x = 8 and the
  // topmost at y = 8.
  const way = `M${routes[place].map(([x, y]) => `${x - left} ${y - top}`).join('L')}`;
  // A wide, half clear line carries a row of beads: round ends make each dash of 2 about 8 long,
  // with about 9 free between them.
  return `<path d="${way}" fill="none" stroke="#1f5aa8" stroke-width="12" stroke-linecap="round" stroke-linejoin="round" opacity="0.4"/><path d="${way}" fill="none" stroke="#fff3b0" stroke-width="6" stroke-dasharray="2 15" stroke-linecap="round" stroke-linejoin="round"/>`;
};

const cloud = (x: number, y: number, size: number, opacity = 0.85) =>
  `<path transform="translate(${round(x)} ${round(y)}) scale(${size})" d="M-90 20C-120 20 -118 -12 -86 -10C-84 -40 -40 -46 -28 -22C-10 -46 36 -40 36 -12C60 -26 92 -8 82 14C100 20 90 24 78 22Z" fill="#fff" opacity="${opacity}"/>`;

/** A coast from above: sand, grass and a hill. */
const land = (d: string) =>
  [
    `<path d="${d}" fill="#8fe4f4" stroke="#8fe4f4" stroke-width="38" stroke-linejoin="round" opacity="0.55"/>`,
    `<path d="${d}" fill="#ffe6a8" stroke="#ffe6a8" stroke-width="16" stroke-linejoin="round"/>`,
    shape(d, ['#a8e088', '#6fc070']),
  ].join('');

/** The sea from high above, with the coasts that planes fly to. */
const world: Place = (h, random) =>
  [
    rect(0, 0, WIDTH, h, ['#4fc0f4', '#3a9be8', '#2f78d8']),
    each(46, () => {
      const [x, y] = [random.range(0, WIDTH), random.range(0, h)];
      // The `t` mirrors the first arc, so a crest is followed by a trough and a wave is 40 long.
      return `<path d="M${round(x)} ${round(y)}q10 -8 20 0t20 0" stroke="#bfeaff" stroke-width="3" fill="none" opacity="0.4"/>`;
    }),
    land(
      `M-40 ${h * 0.2}C60 ${h * 0.17} 150 ${h * 0.22} 190 ${h * 0.27}S120 ${h * 0.36} 170 ${h * 0.42}S90 ${h * 0.52} -40 ${h * 0.5}Z`,
    ),
    land(
      `M420 ${h * 0.12}C520 ${h * 0.1} 640 ${h * 0.13} 780 ${h * 0.12}V${h * 0.32}C660 ${h * 0.35} 600 ${h * 0.29} 520 ${h * 0.27}S380 ${h * 0.17} 420 ${h * 0.12}Z`,
    ),
    land(
      `M440 ${h * 0.48}C540 ${h * 0.43} 660 ${h * 0.46} 780 ${h * 0.44}V${h * 0.76}C660 ${h * 0.78} 560 ${h * 0.72} 500 ${h * 0.66}S390 ${h * 0.52} 440 ${h * 0.48}Z`,
    ),
    land(
      `M90 ${h * 0.7}C200 ${h * 0.64} 340 ${h * 0.66} 400 ${h * 0.74}S330 ${h * 0.9} 200 ${h * 0.9}S20 ${h * 0.78} 90 ${h * 0.7}Z`,
    ),
    // The island of the airport.
    land(
      `M236 ${h * 0.38}C300 ${h * 0.35} 390 ${h * 0.36} 426 ${h * 0.41}S400 ${h * 0.5} 320 ${h * 0.51}S190 ${h * 0.43} 236 ${h * 0.38}Z`,
    ),
    ...(
      [
        ['deciduous-tree', 300, 0.38, 50],
        ['evergreen-tree', 60, 0.25, 60],
        ['snow-capped-mountain', 110, 0.3, 110],
        ['evergreen-tree', 150, 0.335, 54],
        ['houses', 620, 0.2, 90],
        ['palm-tree', 690, 0.26, 66],
        ['castle', 640, 0.56, 110],
        ['deciduous-tree', 560, 0.64, 56],
        ['deciduous-tree', 700, 0.7, 64],
        ['camel', 190, 0.74, 60],
        ['cactus', 330, 0.8, 54],
      ] as const
    ).map(([name, x, y, size]) => icon(name, x, h * y, size)),
    cloud(110, h * 0.6, 0.9, 0.7),
    cloud(620, h * 0.38, 0.7, 0.7),
    cloud(60, h * 0.94, 1, 0.8),
    cloud(660, h * 0.9, 1.2, 0.8),
    icon('sailboat', 60, h * 0.62, 46),
    icon('spouting-whale', 640, h * 0.84, 70),
    sparkles(random, 20, WIDTH, h, 7),
  ].join('');

/** The hangar with its open gate, where planes are looked after. */
const hangar: Place = (h, random) => {
  const ground = h * 0.5;
  // The view outside is painted first and the gate's frame over its edges. The floor follows, so
  // it can cover what reaches below `ground`.
  return [
    rect(0, 0, WIDTH, h, ['#4a5aa8', '#7a8cd8', '#b8c8f4']),
    shape(`M80 ${ground}V${h * 0.26}Q360 ${h * 0.08} 640 ${h * 0.26}V${ground}Z`, [
      '#7ad0ff',
      '#d8f2ff',
      '#ffe8c0',
    ]),
    cloud(240, h * 0.27, 0.7),
    cloud(470, h * 0.22, 0.9),
    glow(500, h * 0.36, 200, '#fff3c8', 0.9),
    rect(80, ground - 34, 560, 40, ['#8ac88c', '#5a9c7a']),
    `<path d="M80 ${ground}V${h * 0.26}Q360 ${h * 0.08} 640 ${h * 0.26}V${ground}" fill="none" stroke="#36427e" stroke-width="22"/>`,
    each(
      7,
      (i) =>
        `<path d="M${i * 120} 0Q360 ${h * 0.1} ${720 - i * 120} 0" stroke="#3c4a90" stroke-width="7" fill="none" opacity="0.5"/>`,
    ),
    each(4, (i) => {
      const x = 90 + i * 180;
      // At a height of 1600 the cord ends at 96, just under the top of the shade at about 94, so
      // the shade must be painted after it to hide the end.
      return `<path d="M${x} 0V${round(h * 0.06)}" stroke="#2c3870" stroke-width="6"/>${shape(`M${x - 44} ${h * 0.085}C${x - 38} ${h * 0.05} ${x + 38} ${h * 0.05} ${x + 44} ${h * 0.085}Z`, ['#ffd27a', '#f08a4a'])}${glow(x, h * 0.1, 130, '#fff3b8', 0.8)}`;
    }),
    floor(ground, h, ['#c8d4f4', '#6a7cc0'], '#4a5aa0'),
    shape(`M330 ${ground}H390L470 ${h}H250Z`, ['#ffe27a/.8', '#ffb636/.6']),
    icon('toolbox', 92, ground + 80, 110),
    icon('hammer-and-wrench', 636, ground + 76, 100),
    sparkles(random, 14, WIDTH, ground, 8),
  ].join('');
};

/** The airport in the middle of the map: runway, tower and hall. */
const airfield = (): string =>
  [
    '<ellipse cx="110" cy="112" rx="104" ry="36" fill="#1c4a34" opacity="0.3"/>',
    shape(
      'M14 112L176 62L206 82L44 138Z',
      ['#8a90b0', '#6a6f92'],
      'stroke="#4a4e74" stroke-width="4" stroke-linejoin="round"',
    ),
    '<path d="M40 122L190 74" stroke="#fff" stroke-width="4" stroke-dasharray="12 9"/>',
    shape(
      'M30 92V60Q74 36 118 52V82Z',
      ['#e8f4ff', '#8cc0f0'],
      'stroke="#34508c" stroke-width="4" stroke-linejoin="round"',
    ),
    '<path d="M30 60Q74 36 118 52" stroke="#ff8a4a" stroke-width="10" fill="none" stroke-linecap="round"/><path d="M48 88V62M66 86V58M84 84V56M102 82V57" stroke="#fff" stroke-width="3"/>',
    shape(
      'M136 74V28H156V68Z',
      ['#fff6e0', '#f0c890'],
      'stroke="#8a5a34" stroke-width="4" stroke-linejoin="round"',
    ),
    shape(
      'M126 30L132 8H160L166 30Z',
      ['#bfeaff', '#4fa0e0'],
      'stroke="#34508c" stroke-width="4" stroke-linejoin="round"',
    ),
    '<path d="M146 8V-2" stroke="#ff5a5a" stroke-width="4"/><circle cx="146" cy="4" r="4" fill="#ff5a5a"/>',
  ].join('');

/** The sky of a flight: the airport in one corner, a far market in the other. */
const sky = ({ random }: Canvas): string =>
  [
    rect(0, 0, 600, 330, ['#58b8f8', '#9adcff', '#ffe8c8'], 24),
    glow(500, 60, 130, '#fff6d0', 0.9),
    each(5, () => cloud(random.range(60, 540), random.range(60, 200), random.range(0.3, 0.6), 0.75)),
    '<path d="M0 196Q110 176 196 222T396 288T600 262V306Q600 330 576 330H24Q0 330 0 306Z" fill="#7cc878"/>',
    '<path d="M113 104L208 231L418 101L542 177" fill="none" stroke="#fff" stroke-width="5" stroke-dasharray="2 14" stroke-linecap="round" opacity="0.9"/>',
    `<g transform="translate(26 112) scale(0.72)">${airfield()}</g>`,
    icon('department-store', 530, 236, 96),
  ].join('');

/**
 * The keys must match the names that the background pattern lets through, as nothing steps in for
 * a missing one.
 */
const backgrounds: Readonly<Record<string, Place>> = { map: world, hangar };

export const flightRecipes: Recipe[] = [
  { pattern: /^ui\/tingjiping\/tu_fj(\d)\.png$/, size: [400, 250], draw: photo },
  { pattern: /tingjiping_xfj\/(\d+)\.png$/, size: [160, 100], draw: flying, rigid: true },
  {
    pattern: /^ui\/tingjiping\/tu_hx(\d)\.png$/,
    // Takes width and height from the same area that `route` uses for its shift; a different size
    // here would cut the line or leave it off its place.
    size: ([, place]) => routeArea(Number(place)).slice(2) as [number, number],
    draw: route,
    rigid: true,
  },
  { pattern: /^ui\/tingjiping\/tu_lx\.jpg$/, size: [600, 330], draw: sky, rigid: true },
  { pattern: /^ui\/tingjiping\/tu_jc\.png$/, size: [220, 150], draw: airfield, rigid: true },
  {
    pattern: /^ui\/tingjiping\/bg_(map|hangar)\.jpg$/,
    size: [WIDTH, 1600],
    draw: ({ match, height, random }) => backgrounds[match[1]](height, random),
    rigid: true,
  },
];
