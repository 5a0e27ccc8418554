/*
 * Paints whole scenes as SVG and picks the one that suits a file's path. A scene is a function of
 * a height and a random source; it works in a field 720 wide and stacks its layers from the
 * farthest to the nearest. `drawPlace` finds the scene, asks for a suitable height and scales the
 * result evenly until it fills the picture. Several stages are the same `concert` with other
 * colours and edges. Random values are used up in the order of the calls, so moving a layer that
 * draws them can change the others.
 */
import { arena } from './arena';
import { auctionHall } from './auctionHall';
import { avenue } from './avenuePlace';
import { beams, crowd, glow, skyline, sparkles } from './backdrops';
import { club } from './djClub';
import { drawHall } from './drawHall';
import { dressingRoom } from './dressingRoom';
import { songPlanet } from './famousSongs';
import { clubRoom, clubStage } from './fanClubs';
import { gala } from './gala';
import { assembly } from './guild/assembly';
import { banquetRoom, meetingRoom } from './guild/celebrations';
import { airport, archive, library } from './journeys';
import { bellHall, towerRoom } from './listing';
import { musicBox } from './musicBox';
import { each, floor, type Place, plant, rect, shape, WIDTH } from './placeParts';
import { raceCourse } from './racing';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { recordLibrary } from './recordLibrary';
import { redCarpet } from './redCarpet';
import { exchange } from './stockMarket';
import { icon, round, shade, sticker } from './svg';
import { talentShow } from './talentShow';
import { themeIcon } from './themes';
import { tvStudio } from './tvStudio';
import { wishingNight } from './wishingNight';
import { worldStage } from './worldStage';

/**
 * The opacity is on the group, so pieces that overlap inside it fade as one and don't show through
 * each other.
 */
const faint = (opacity: number, ...drawn: string[]) => `<g opacity="${opacity}">${drawn.join('')}</g>`;

const cloud = (x: number, y: number, size: number, opacity: number) =>
  `<path transform="translate(${x} ${round(y)}) scale(${size})" d="M-90 20C-120 20 -118 -12 -86 -10C-84 -40 -40 -46 -28 -22C-10 -46 36 -40 36 -12C60 -26 92 -8 82 14C100 20 90 24 78 22Z" fill="#fff" opacity="${opacity}"/>`;

/** A lamp that hangs from above, with its cone of light. */
const lamp = (x: number, y: number, color: string, light = '#fff0b8') =>
  [
    shape(`M${x - 34} ${y}L${x + 34} ${y}L${x + 150} ${y + 420}L${x - 150} ${y + 420}Z`, [
      `${light}/.34`,
      `${light}/0`,
    ]),
    `<path d="M${x} 0V${y - 34}" stroke="#2a1746" stroke-width="4"/>`,
    shape(`M${x - 40} ${y}C${x - 38} ${y - 46} ${x + 38} ${y - 46} ${x + 40} ${y}Z`, [
      shade(color, 0.25),
      shade(color, -0.25),
    ]),
    `<ellipse cx="${x}" cy="${y}" rx="38" ry="8" fill="${light}"/>`,
    glow(x, y + 6, 92, light, 0.6),
  ].join('');

/** A beam that rises from the roofs and fades in the sky. */
const searchlight = (x: number, y: number, length: number, turn: number, color: string) =>
  shape(
    `M${x - 8} ${round(y)}L${x - 70} ${round(y - length)}H${x + 70}L${x + 8} ${round(y)}Z`,
    [`${color}/0`, `${color}/.5`],
    `transform="rotate(${turn} ${x} ${round(y)})"`,
  );

/**
 * The origin is the middle of the foot: the box reaches from -230 to 0, so `y` is the floor it
 * stands on.
 */
const speaker = (x: number, y: number, size: number) => {
  const cone = (cy: number, r: number) =>
    `<circle cy="${cy}" r="${r}" fill="#150b2c"/><circle cy="${cy}" r="${r * 0.78}" fill="#4d3a86"/><circle cy="${cy}" r="${r * 0.34}" fill="#c3adff"/>`;
  return `<g transform="translate(${x} ${round(y)}) scale(${size})"><rect x="-62" y="-230" width="124" height="230" rx="14" fill="#1d1138"/><rect x="-56" y="-225" width="112" height="218" rx="11" fill="#352459"/>${cone(-180, 28)}${cone(-80, 48)}</g>`;
};

/** An evening in town: lit houses, lamps along the pavement, light beams over the roofs. */
const street: Place = (h, random) => {
  // The pavement keeps its height of 190, and the sky takes up whatever is left.
  const ground = h - 190;
  const post = (x: number) =>
    `${glow(x, ground - 208, 120, '#ffe3a0', 0.75)}<path d="M${x} ${ground + 22}V${ground - 190}" stroke="#2c1660" stroke-width="9"/><circle cx="${x}" cy="${ground - 208}" r="21" fill="#fff3c4" stroke="#2c1660" stroke-width="6"/>`;
  // The three rows of houses go from far to near, and the nearer ones are lower so that the
  // farther ones rise above them. Their heights follow `h` up to a cap: at 1600 they are 620, 430
  // and 270, at 900 they are 378, 270 and 180.
  return [
    rect(0, 0, WIDTH, h, ['#3c2a9c', '#6f45c4', '#b95cc0', '#ff8fa8', '#ffc79a']),
    sparkles(random, 26, WIDTH, h * 0.35, 9),
    glow(96, h * 0.33, 230, '#ffe9c0', 0.6),
    `<circle cx="96" cy="${round(h * 0.33)}" r="46" fill="#fff2cf"/>`,
    faint(
      0.8,
      cloud(120, h * 0.2, 1.3, 0.22),
      cloud(610, h * 0.25, 1.1, 0.3),
      cloud(330, h * 0.34, 0.9, 0.18),
    ),
    searchlight(90, ground, h * 0.8, 14, '#9fe6ff'),
    searchlight(250, ground, h * 0.75, -16, '#ff9ae0'),
    searchlight(480, ground, h * 0.75, 12, '#ffe9b0'),
    searchlight(650, ground, h * 0.8, -13, '#c3a5ff'),
    faint(0.5, skyline(random, 740, ground, Math.min(620, h * 0.42), '#9a55c4', ['#ffd9a0'], 9)),
    faint(0.85, skyline(random, 740, ground, Math.min(430, h * 0.3), '#6a3cb4', ['#ffe3a0', '#ffb7e0'], 9)),
    skyline(
      random,
      740,
      ground + 10,
      Math.min(270, h * 0.2),
      '#452a92',
      ['#ffe9a8', '#9fe6ff', '#ff9ad8'],
      10,
    ),
    rect(0, ground, WIDTH, 190, ['#7a4fc0', '#4a2c94']),
    rect(0, ground, WIDTH, 16, ['#d3a9ff', '#8f62d4']),
    each(6, (i) => rect(i * 140 - 20, ground + 92, 82, 10, '#ffe9b0', 5, 'opacity=".5"')),
    post(60),
    post(660),
  ].join('');
};

/** High windows over the town by day, plants and a light floor. */
const office: Place = (h, random) => {
  const ground = h - 280;
  // The frames start at 26, 254 and 482. Each is drawn from 12 further left and 236 wide, so
  // together they span 14 to 706, just like the pane behind them. Changing one of these numbers
  // means changing the pane and its clip as well.
  const frames = [0, 1, 2].map((i) => 26 + i * 228);
  // The clipped group is opened and closed by separate strings, so whatever belongs to the view
  // must stay between them. The clip is needed because the clouds reach past the pane and the
  // houses stand at `ground - 80`, 10 below its lower edge. The frames follow outside the clip,
  // with 'none' as paint, so that they are mere outlines.
  return [
    rect(0, 0, WIDTH, h, ['#3567c4', '#5c9ae8', '#8fc6f7']),
    rect(14, 60, 692, ground - 150, ['#79c0ff', '#bfe6ff', '#fff1dc'], 18),
    `<clipPath id="view"><rect x="14" y="60" width="692" height="${ground - 150}" rx="18"/></clipPath>`,
    `<g clip-path="url(#view)">`,
    glow(560, 210, 260, '#ffffff', 0.9),
    cloud(170, h * 0.17, 1.4, 0.85),
    cloud(520, h * 0.27, 1.1, 0.7),
    cloud(80, h * 0.38, 0.9, 0.55),
    faint(0.5, skyline(random, 740, ground - 80, Math.min(520, h * 0.36), '#7fb2ec', ['#e8f6ff'], 10)),
    faint(
      0.85,
      skyline(random, 740, ground - 80, Math.min(330, h * 0.24), '#5c90dc', ['#d8f0ff', '#fff3c4'], 10),
    ),
    '</g>',
    ...frames.map((x) =>
      rect(x - 12, 60, 212 + 24, ground - 150, 'none', 18, 'stroke="#2c57ae" stroke-width="12"'),
    ),
    rect(14, h * 0.3, 692, 10, '#2c57ae'),
    ...frames.map((x) =>
      shape(`M${x + 30} 66H${x + 92}L${x + 20} ${ground - 96}H${x - 2}Z`, ['#fff/.4', '#fff/.05']),
    ),
    rect(0, ground - 78, WIDTH, 78, ['#3a70cc', '#2f5fb8']),
    floor(ground, h, ['#f4c78f', '#dc9b62'], '#a8643a'),
    shape(`M120 ${ground}H360L300 ${h}H-60ZM470 ${ground}H640L760 ${h}H480Z`, ['#fff/.35', '#fff/.05']),
    plant(66, ground + 70, 1.15),
    plant(664, ground + 60, 1),
    lamp(180, 118, '#ff8a5a'),
    lamp(540, 118, '#ff8a5a'),
  ].join('');
};

/** Padded walls, a window into the booth, and the desk with its faders. */
const studio: Place = (h, random) => {
  const ground = h - 290;
  // Eight pads of 90 fill the width, and the number of rows is rounded up so that no gap stays
  // above the floor: at a height of 1600 the wall is 1310 high and gets 15 rows, whose overhang
  // the floor covers later.
  const pads = each(Math.ceil(ground / 90) * 8, (i) => {
    const [x, y] = [(i % 8) * 90, Math.floor(i / 8) * 90];
    // Adding the row number makes the chequered pattern. As a row has eight pads, an even number,
    // `i % 2` alone would repeat in every row and give upright stripes.
    return (i + Math.floor(i / 8)) % 2
      ? `<path d="M${x + 4} ${y + 4}h82l-41 41Z" fill="#fff" opacity=".1"/><path d="M${x + 4} ${y + 86}h82l-41 -41Z" fill="#3a0f3a" opacity=".13"/>`
      : `<path d="M${x + 4} ${y + 4}v82l41 -41Z" fill="#fff" opacity=".07"/><path d="M${x + 86} ${y + 4}v82l-41 -41Z" fill="#3a0f3a" opacity=".1"/>`;
  });
  const colors = ['#ff6d9c', '#ffd45a', '#5fd8ff', '#8be06a'];
  // The knob's top lies at most 62 below `h - 122`. With its height of 18 it ends at `h - 42` or
  // higher, inside the slot, which ends at `h - 36`.
  const fader = (i: number) => {
    const x = 40 + i * 40;
    return `${rect(x - 3, h - 128, 6, 92, '#150b2c', 3)}${rect(x - 12, h - 122 + random.range(0, 62), 24, 18, colors[i % 4], 5)}<circle cx="${x}" cy="${h - 152}" r="8" fill="${colors[(i * 3) % 4]}"/>`;
  };
  // Up to a height of 1175 the booth window grows with the room, then it stays at 470. The glow,
  // the microphone and the reflection are placed by this value and move with it. The name hides
  // the global `window` in here.
  const window = Math.min(470, h * 0.4);
  // The faders come last because they sit on the desk, which would otherwise be painted over them.
  return [
    rect(0, 0, WIDTH, h, ['#a83a70', '#dc5f6a', '#f58c5c', '#ffb76a']),
    pads,
    rect(70, 90, 580, window, ['#2b1758', '#5b2f9c'], 34, 'stroke="#ffcf8a" stroke-width="12"'),
    glow(360, 90 + window * 0.45, 260, '#ff8ad0', 0.75),
    icon('studio-microphone', 360, 90 + window * 0.52, window * 0.62, 'opacity=".6"'),
    shape(`M130 96H250L150 ${84 + window}H90V180Z`, ['#fff/.22', '#fff/.04']),
    each(
      5,
      (i) =>
        `<circle cx="${120 + i * 120}" cy="${round(h * 0.56)}" r="48" fill="#251542"/><circle cx="${120 + i * 120}" cy="${round(h * 0.56)}" r="34" fill="none" stroke="#6a4c9c" stroke-width="3"/><circle cx="${120 + i * 120}" cy="${round(h * 0.56)}" r="18" fill="${colors[i % 4]}"/>`,
    ),
    lamp(60, 120, '#ffd45a'),
    lamp(660, 120, '#ffd45a'),
    floor(ground, h, ['#c4623c', '#8a3550'], '#5a1f40'),
    speaker(82, ground + 74, 1.25),
    speaker(638, ground + 74, 1.25),
    shape(`M20 ${h - 190}H700L740 ${h}H-20Z`, ['#5a3f9c', '#2b1a56']),
    rect(14, h - 198, 692, 16, ['#b79bff', '#7a58c8'], 8),
    each(17, fader),
  ].join('');
};

interface Show {
  /**
   * `concert` reads the second, third and fourth colour by index, so a sky needs at least four,
   * though the type doesn't demand it.
   */
  sky: readonly string[];
  lights: readonly [string, string, string, string];
  floor: readonly [near: string, far: string];
}

/**
 * `satisfies` checks each entry against `Show` but keeps the exact keys, so that a misspelt
 * `shows.…` is a compile error.
 */
const shows = {
  pink: {
    sky: ['#1b0f4c', '#3f1f8f', '#8a35b8', '#e05aa8'],
    lights: ['#ff6fc0', '#6fdcff', '#ffd86a', '#b48aff'],
    floor: ['#ffd0f4', '#a05ce0'],
  },
  blue: {
    sky: ['#0b1650', '#1f48a8', '#3a8fe0', '#8fdcff'],
    lights: ['#6fe8ff', '#ffffff', '#8fa4ff', '#a8ffe0'],
    floor: ['#d8f6ff', '#4a8ce8'],
  },
  amber: {
    sky: ['#3a0f3c', '#8f2450', '#e8603e', '#ffbe5a'],
    lights: ['#ffd23f', '#ff8a5a', '#fff3b8', '#ff7aa0'],
    floor: ['#fff0c4', '#f0884a'],
  },
  violet: {
    sky: ['#1c0b52', '#5224b4', '#9a52ec', '#f0a0f4'],
    lights: ['#ffe27a', '#ff9af0', '#9ae8ff', '#c8a0ff'],
    floor: ['#f4dcff', '#8a52e0'],
  },
} satisfies Record<string, Show>;

/** A stage under its lights; its boards begin at `back` and end at `front`, where the crowd stands. */
export function concert(
  random: Random,
  h: number,
  [back, front]: readonly [back: number, front: number],
  { sky, lights, floor }: Show = shows.pink,
): string {
  // The screen rises 640 above the back of the stage, but never beyond y 150, which keeps it below
  // the truss at 64 to 110. With `back` at 1250 it starts at 610; with 690 it would start at 50
  // and is held at 150.
  const screen = Math.max(150, back - 640);
  const edge = shade(sky[1], -0.2);
  // Everything in the show is placed by `back` and `front`. The wall below `front` is painted
  // after the stage and its lights, and the two rows of the crowd after the wall, the nearer one
  // larger and darker.
  return [
    rect(0, 0, WIDTH, Math.max(back, front), sky),
    glow(360, back - 260, 480, lights[0], 0.6),
    each(5, (i) => rect(84 + i * 114, screen, 98, back - screen, [`${sky[2]}/.75`, `${sky[3]}/.5`], 10)),
    each(20, (i) => {
      // Bars like those of an equaliser: a sine gives the wave and the random factor makes it
      // uneven. The share of the screen's height stays between 0.12 and 0.62, so no bar grows out
      // of it. The first has sine 0 and thus the least height, 76.8 on a screen of 640.
      const high = (back - screen) * (0.12 + 0.5 * Math.abs(Math.sin(i * 0.7)) * random.range(0.5, 1));
      return rect(96 + i * 26.8, back - high, 17, high, lights[i % 4], 5, 'opacity=".5"');
    }),
    rect(0, back, WIDTH, front - back, floor),
    each(
      9,
      (i) =>
        `<path d="M${360 + (i - 4) * 92} ${back}L${360 + (i - 4) * 150} ${front}" stroke="#fff" stroke-width="3" opacity=".35"/>`,
    ),
    `<ellipse cx="360" cy="${(back + front) / 2}" rx="330" ry="${(front - back) * 0.36}" fill="#fff" opacity=".3"/>`,
    ...[90, 270, 450, 630].map((x, i) => beams(x, 96, front * 0.96, [lights[i], '#ffffff'], 3, 0.85)),
    rect(-10, 64, 740, 12, '#8f78d8'),
    rect(-10, 98, 740, 12, '#6a54b4'),
    `<path d="${each(19, (i) => `M${i * 40} 104l20 -34l20 34`)}" stroke="#7d66c8" stroke-width="6" fill="none"/>`,
    each(
      8,
      (i) =>
        `${glow(45 + i * 90, 124, 74, lights[i % 4], 0.95)}<circle cx="${45 + i * 90}" cy="122" r="17" fill="#fff"/>`,
    ),
    sparkles(random, 40, WIDTH, back, 10),
    rect(0, front, WIDTH, h - front, [edge, shade(edge, -0.4)]),
    rect(0, front, WIDTH, 10, '#fff', 0, 'opacity=".7"'),
    each(
      19,
      (i) => `<circle cx="${i * 40}" cy="${front + 28}" r="7" fill="${i % 2 ? '#fff4c0' : lights[0]}"/>`,
    ),
    crowd(random, WIDTH, front + 76, 46, shade(edge, 0.12)),
    crowd(random, WIDTH, front + 150, 62, shade(edge, -0.3)),
  ].join('');
}

/** A show at night, seen from behind the crowd. */
const stage: Place = (h, random) => concert(random, h, [h - 350, h - 250]);

/** The same in the evening sun. */
const festival: Place = (h, random) => concert(random, h, [h - 350, h - 250], shows.amber);

/** The stage of an artist, by what she does best: she stands in the upper half, a sheet lies over the rest. */
const ownStage =
  (show: Show): Place =>
  (h, random) =>
    concert(random, h, [690, 1240], show);

/** Two sides that meet, each with a platform in its colour. */
const duel: Place = (h, random) => {
  // The platforms give way by half of any change in height, so that the space above and below them
  // shrinks alike: at 1600 they stand at 1076, at 1400 at 976.
  const foot = 1076 + (h - 1600) / 2;
  // The first colour is the platform's top, the other two shade its front. The cone of light is
  // painted first, so the platform covers its lower rim.
  const side = (x: number, colors: readonly [string, string, string]) =>
    [
      shape(`M${x - 70} 0H${x + 70}L${x + 165} ${foot}H${x - 165}Z`, ['#fff/.05', '#fff/.42']),
      rect(x - 160, foot, 320, h - foot, [colors[1], colors[2]]),
      `<ellipse cx="${x}" cy="${foot}" rx="160" ry="30" fill="${colors[0]}"/><ellipse cx="${x}" cy="${foot - 3}" rx="124" ry="19" fill="#fff" opacity=".6"/>`,
    ].join('');
  // Blue fills the whole field and the red side is laid over it along a slanting edge, which the
  // lightning then hides. The 14 rays are 0.449 apart, together about one full turn, and each is
  // 0.2 wide. Their length of 1100 reaches past the corners: at a height of 1600 the farthest is
  // about 936 away.
  return [
    rect(0, 0, WIDTH, h, ['#1f3fb8', '#4f8cf4', '#9fd4ff']),
    shape(`M430 0H720V${h}H290Z`, ['#b81f5c', '#f4527a', '#ffb08a']),
    each(
      14,
      (i) =>
        `<path d="M360 ${h * 0.46}L${round(360 + Math.cos(i * 0.449) * 1100)} ${round(h * 0.46 + Math.sin(i * 0.449) * 1100)}L${round(360 + Math.cos(i * 0.449 + 0.2) * 1100)} ${round(h * 0.46 + Math.sin(i * 0.449 + 0.2) * 1100)}Z" fill="#fff" opacity=".1"/>`,
    ),
    `<path d="M440 0L388 ${h * 0.36}L424 ${h * 0.38}L330 ${h * 0.64}L362 ${h * 0.66}L280 ${h}" fill="none" stroke="#fff6c0" stroke-width="16" stroke-linejoin="round"/>`,
    sparkles(random, 34, WIDTH, h * 0.7, 12),
    side(185, ['#bfe4ff', '#3f7cf0', '#1c3585']),
    side(535, ['#ffd0e0', '#f0486e', '#7c1844']),
  ].join('');
};

/** Shelves of records and gifts under a striped awning. */
const shop: Place = (h, random) => {
  const ground = h - 250;
  const colors = ['#ff7f9f', '#ffc04d', '#5fb4ff', '#79d36a', '#b48aff', '#ff9a5c'];
  const goods = [
    'guitar',
    'wrapped-gift',
    'teddy-bear',
    'headphone',
    'potted-plant',
    'trumpet',
    'crown',
    'drum',
  ];
  // `y` is the top of the board, on which records and gifts stand. The board is drawn after them.
  const shelf = (y: number, row: number) => {
    let x = 46;
    let drawn = '';
    // Each round moves `x` on, by 96 for a gift or by at least 17 for a record, so the loop ends.
    // How many random values a shelf uses up depends on what it holds, and the shelves below it
    // change with that.
    while (x < 640) {
      if (random.chance(0.3)) {
        // Gifts lie at least 96 apart and the index advances every 90, from 0 to 7 along the
        // shelf, so none of the eight occurs twice in a row. `row * 3` makes the next shelf begin
        // elsewhere: in row 1 at x 200 the index is 3 + 2, a trumpet.
        drawn += icon(goods[(row * 3 + Math.floor(x / 90)) % goods.length], x + 44, y - 46, 88);
        x += 96;
      } else {
        const [w, tall] = [random.range(15, 24), random.range(70, 104)];
        drawn += rect(x, y - tall, w, tall, random.pick(colors), 3);
        x += w + 2;
      }
    }
    return `${rect(30, y - 128, 660, 128, ['#8a3f6e/.55', '#b35a78/.35'])}${drawn}${rect(22, y, 676, 18, ['#ffd9a0', '#d98f58'], 6)}`;
  };
  // Rounded down, so that the lowest board stays at least 68 above the floor. At a height of 1600
  // the floor begins at 1350 and there are 6 shelves, the last at 1270; at 900 there is one.
  const rows = Math.floor((ground - 330) / 168);
  // Nine strips of 80 make up the width of 720. Each ends in a half circle of radius 40, so the
  // awning reaches down to y 250.
  const stripes = each(9, (i) => {
    const x = i * 80;
    return shape(
      `M${x} 0H${x + 80}V210A40 40 0 0 1 ${x} 210Z`,
      i % 2 ? ['#ffe9d0', '#fff8ec'] : ['#d93a70', '#ff6d9c'],
    );
  });
  return [
    rect(0, 0, WIDTH, h, ['#8f3a86', '#d4617e', '#f79a70']),
    each(rows, (i) => shelf(430 + i * 168, i)),
    rect(0, 200, WIDTH, 110, ['#3a0f3a/.4', '#3a0f3a/0']),
    stripes,
    floor(ground, h, ['#ffe0b8', '#f0a878'], '#c4683c'),
    plant(60, ground + 60, 1.1),
    plant(664, ground + 66, 1.1),
    glow(360, h * 0.45, 420, '#fff0c0', 0.35),
  ].join('');
};

/** A lawn by day with trees, hills and a path. */
const park: Place = (h, random) => {
  // The horizon is a share of the height here, not a fixed distance from the bottom as in the
  // rooms, so lawn and sky grow together.
  const ground = h * 0.62;
  const tree = (x: number, y: number, s: number) =>
    `<g transform="translate(${x} ${round(y)}) scale(${s})"><ellipse rx="70" ry="13" fill="#1c6a4a" opacity=".35"/><path d="M-11 0L-7 -90H7L11 0Z" fill="#9c6440"/><g fill="#3f9f5c"><circle cx="-40" cy="-104" r="44"/><circle cx="40" cy="-104" r="44"/><circle cy="-150" r="58"/></g><g fill="#69c96a"><circle cx="-34" cy="-118" r="32"/><circle cx="30" cy="-122" r="30"/><circle cx="-8" cy="-166" r="42"/></g></g>`;
  // The radius grows from about 3 near the horizon to 10 at the lower edge, which makes the
  // flowers there look closer. They are made before the scene is put together, so their random
  // values are drawn ahead of those for the skyline.
  const flowers = each(46, () => {
    const y = random.range(ground + 70, h);
    const s = 3 + ((y - ground) / (h - ground)) * 7;
    return `<circle cx="${round(random.range(0, WIDTH))}" cy="${round(y)}" r="${round(s)}" fill="${random.pick(['#fff', '#ffe27a', '#ff9ec0', '#ffc9f0'])}"/>`;
  });
  // The flowers come after the path and may lie on it. The last two trees stand near the lower
  // edge, larger than the others and half outside the sides, and frame the view.
  return [
    rect(0, 0, WIDTH, ground + 60, ['#3fa0e8', '#86d4f4', '#e2f8dc']),
    glow(570, h * 0.13, 270, '#fffbd8', 0.95),
    cloud(150, h * 0.15, 1.6, 0.9),
    cloud(540, h * 0.26, 1.2, 0.75),
    cloud(250, h * 0.37, 1, 0.6),
    faint(0.6, skyline(random, 740, ground, Math.min(250, h * 0.2), '#8fc8e0', ['#e8fbff'], 9)),
    shape(`M0 ${ground}Q180 ${ground - 130} 380 ${ground - 10}T720 ${ground - 60}V${h}H0Z`, [
      '#8fdc9a',
      '#5cbf7a',
    ]),
    tree(70, ground + 30, 0.8),
    tree(640, ground + 20, 0.95),
    tree(500, ground + 6, 0.55),
    shape(`M0 ${ground + 40}Q360 ${ground - 30} 720 ${ground + 50}V${h}H0Z`, ['#a4e67a', '#4fb465']),
    shape(
      `M380 ${ground + 8}C420 ${ground + 90} 250 ${ground + 140} 270 ${ground + 260}S420 ${h - 60} 330 ${h}H620C640 ${h - 80} 430 ${ground + 300} 420 ${ground + 220}S480 ${ground + 90} 400 ${ground + 8}Z`,
      ['#fff1c4', '#f5d496'],
    ),
    flowers,
    tree(24, h - 130, 1.5),
    tree(706, h - 200, 1.4),
  ].join('');
};

/** Curtains, spotlights and steps: where prizes are given. */
const hall: Place = (h, random) => {
  const ground = h - 300;
  // Each fold is 36 wide but set 34 after the last, and the overlap of 2 avoids gaps. Towards the
  // middle they get 16 shorter each time, from `ground + 30` to `ground - 34`. The same markup
  // serves for the right side, flipped about the middle of the field.
  const curtain = each(5, (i) =>
    rect(
      i * 34 - 20,
      0,
      36,
      ground + 30 - i * 16,
      i % 2 ? ['#e0486c', '#8f1d4c'] : ['#b82a58', '#701440'],
      16,
    ),
  );
  // Each step is 42 wider on both sides than the one above and begins 44 lower at a height of 46,
  // so the steps overlap by 2. The carpet follows them, since it runs down over all three.
  return [
    rect(0, 0, WIDTH, h, ['#4a1763', '#8f2f7c', '#d9596e', '#ffa968']),
    ...[160, 360, 560].map((x) => beams(x, -40, h * 0.95, ['#fff0c0', '#ffd27a'], 3, 0.7)),
    each(
      4,
      (i) =>
        rect(168 + i * 116, h * 0.16, 34, ground - h * 0.16, ['#ffe6c0/.6', '#f09a78/.6'], 6) +
        rect(158 + i * 116, h * 0.16 - 16, 54, 22, '#ffe9c4', 6, 'opacity=".7"'),
    ),
    glow(360, h * 0.5, 400, '#fff3c4', 0.6),
    floor(ground, h, ['#f2b07a', '#a84868'], '#7a2450'),
    each(3, (i) => rect(150 - i * 42, ground - 36 + i * 44, 420 + i * 84, 46, ['#fff0d4', '#e8a680'], 8)),
    shape(`M290 ${ground - 36}H430L520 ${h}H200Z`, ['#ff6a7c', '#b3204c']),
    curtain,
    `<g transform="translate(720 0) scale(-1 1)">${curtain}</g>`,
    shape(
      `M0 0H720V70Q660 150 600 74Q540 150 480 74Q420 150 360 74Q300 150 240 74Q180 150 120 74Q60 150 0 70Z`,
      ['#f05a7c', '#a0204c'],
    ),
    sparkles(random, 36, WIDTH, ground, 12),
  ].join('');
};

/** Words in the names of folders and files, and the place where that happens. */
const places: [RegExp, Place][] = [
  [/tu_di_wd/, ownStage(shows.blue)],
  [/tu_di_yz/, ownStage(shows.amber)],
  [/tu_di_qn/, ownStage(shows.violet)],
  [/tu_di_/, ownStage(shows.pink)],
  [/tu_sq1/, studio],
  [/tu_sq3/, stage],
  [/tu_sq4|bg_festival/, festival],
  [/bg_duel/, duel],
  [/bg_planet/, songPlanet],
  [/bg_draw/, drawHall],
  [/bg_gala/, gala],
  [/bg_avenue/, avenue],
  [/bg_foyer/, hall],
  [/bg_fensi/, clubRoom],
  [/bg_yingyuan/, clubStage],
  [/bg_battle|ty_gk2/, arena],
  [/bg_draft/, talentShow],
  [/bg_world/, worldStage],
  [/bg_paimai/, auctionHall],
  [/bg_yigui/, dressingRoom],
  [/bg_shelves/, recordLibrary],
  [/bg_library/, library],
  [/bg_airport/, airport],
  [/bg_archive/, archive],
  [/bg_musicbox/, musicBox],
  [/bg_tv/, tvStudio],
  [/bg_carpet/, redCarpet],
  [/bg_guild/, assembly],
  [/bg_yanxi/, banquetRoom],
  [/bg_tanpan/, meetingRoom],
  [/bg_wishes/, wishingNight],
  [/bg_market/, exchange],
  [/bg_gong/, bellHall],
  [/bg_tower/, towerRoom],
  [/bg_club/, club],
  [/bg_saiche/, raceCourse],
  [/tu_cj3/, festival],
  [/stage|wutai|yanchu/, stage],
  [/bg_blue|laobanshi|qiye|bumen|shangwu|gupiao|shangshi|zhengjiaohui|jituan|yuangong|zhaomu|office/, office],
  [/bg_warm|luzhi|recording|studio|gequ|chuangzuo|hecheng|changpian|faxing|daoshi/, studio],
  [/bg_shop|shangcheng|mendian|zhuangxiu|chongzhi|libao|shop|mall|vip|chouka/, shop],
  [/bg_green|park|tree|zhisen|youleyuan|lvxing|dongtai|game/, park],
  [/bg_hall|pingjiang|jingjiang|paihang|rongyu|chengjiu|jinxiu|chenghao/, hall],
  [/bg_night|yinyuejie|xunhui|xingguang|dj|yiren|dating|live/, stage],
];

/**
 * The first entry that matches wins, so narrow words must stand above wide ones: were `tu_di_`
 * listed before `tu_di_wd`, the blue stage would never be reached. The words are sought anywhere
 * in the path, folders included, which makes short ones such as `dj` or `live` easy to hit by
 * chance. Without a match it is the street.
 */
const placeOf = (path: string): Place => places.find(([words]) => words.test(path))?.[1] ?? street;

/** A place of any size: nothing in it is stretched. */
export function drawPlace({ path, width, height, random }: Canvas): string {
  // The larger of the two factors makes the place cover the picture, with any excess width cut off
  // equally on both sides. It also means that `height / scale` can't exceed 1600, so scenes are
  // asked for heights from 900 to 1600.
  const scale = Math.max(width / WIDTH, height / 1600);
  // Flat pictures show the lower part of a place, where its ground is.
  const full = Math.max(900, height / scale);
  const left = (width - WIDTH * scale) / 2;
  // Above 900 the place is exactly as high as the picture and this is 0. A picture of 600 by 340
  // has a scale of 0.833, so its place of 900 is 750 high; 70 percent of the excess of 410 is cut
  // off above, 287, and 123 below.
  const top = (height - full * scale) * (full > 900 ? 1 : 0.7);
  return `<g transform="translate(${round(left)} ${round(top)}) scale(${round(scale)})">${placeOf(path)(full, random)}</g>`;
}

/** Any other large picture: a place, and before it the sign of its page. */
export function backdrop(canvas: Canvas): string {
  const { path, width, height } = canvas;
  const size = Math.min(width, height);
  const sign = icon(themeIcon(path), width / 2, height / 2, size * 0.5);
  // Only pictures wider than high show the sign. It measures half the shorter side, and its white
  // rim grows with it: at 600 by 340 the sign is 170 and the rim 4.76.
  return drawPlace(canvas) + (width > height ? sticker(sign, '#ffffff', size, size * 0.014) : '');
}

/**
 * A pattern here settles only that a file is drawn as a place, and at what size. Which place it
 * shows is decided by the words in `places`, so a new file may need an entry there too, or it
 * becomes the street. `\w+` doesn't match a slash, so folders nested deeper are not covered.
 */
export const placeRecipes: Recipe[] = [
  // The photographs in the company's papers.
  { pattern: /^ui\/ribaozhoubao\/tu_tp_\w+\.jpg$/, size: [600, 340], draw: drawPlace },
  { pattern: /^ui\/yirendongtai\/tu_cj\d\.jpg$/, size: [620, 380], draw: drawPlace },
  // What a contest area is like, behind its sign.
  { pattern: /^ui\/pingjiang2\/tu_sq\d\.jpg$/, size: [672, 300], draw: drawPlace, rigid: true },
  { pattern: /^ui\/\w+\/bg_\w+\.jpg$/, size: [720, 1600], draw: drawPlace, rigid: true },
  { pattern: /^ui\/shichangzhanling\/ty_gk2?\.jpg$/, size: [720, 1600], draw: drawPlace, rigid: true },
  // A stage in a window.
  { pattern: /^ui\/\w+\/tu_wutai\.jpg$/, size: [648, 562], draw: drawPlace },
  // Stages behind an artist are as tall as the longest phone.
  { pattern: /^ui\/yiren\/tu_di_\w+\.jpg$/, size: [720, 1600], draw: drawPlace, rigid: true },
];
