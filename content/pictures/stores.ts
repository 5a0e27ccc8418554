/*
 * Draws the inside of the record stores with their shelves, signs, thought bubbles and walking
 * customers, as strings of SVG markup. A recipe's pattern captures a digit from the path, and for
 * room, shelf and sign that digit picks a Style, so the pictures of one store share their colours
 * without knowing of each other. The small helpers take that style or plain coordinates and return
 * markup, which the larger functions join from back to front. Walkers use the frame number
 * instead, turned into the angles of a pose.
 */
import { glow, sparkles } from './backdrops';
import { standing } from './figures';
import { each, plant, rect, shape, WIDTH } from './placeParts';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, sticker } from './svg';

/** A store as it is furnished: everything in it has its colours. */
interface Style {
  /**
   * Goes into the wall's gradient behind a variant of its first colour, so one entry at least is
   * needed.
   */
  wall: readonly string[];
  /**
   * Needs two entries: the ceiling reads both by index, while the panelling takes the whole list.
   */
  panel: readonly string[];
  boards: readonly string[];
  /**
   * One base colour, from which shade derives the tones of door, counter, shelf and sign.
   */
  wood: string;
  accent: string;
  /**
   * The colour of light: lamps, the glow on a shelf, the outline of the sign and a third of the
   * bulbs in the garland.
   */
  neon: string;
  /**
   * In this order: on the poster, to the left below the counter, and to the right below it.
   */
  things: readonly [string, string, string];
}

/**
 * The order is fixed by the file names: bg_md3, tu_hj3 and tu_zp3 all take the third entry. Add
 * new styles at the end, since one put in between would refurnish the stores after it.
 */
const styles: readonly Style[] = [
  {
    wall: ['#ffd9a0', '#ffb98a'],
    panel: ['#d98a5a', '#b8643f'],
    boards: ['#f7d3a0', '#e8b47c', '#d99a62'],
    wood: '#b8703c',
    accent: '#ff7a5c',
    neon: '#ffe27a',
    things: ['radio', 'guitar', 'potted-plant'],
  },
  {
    wall: ['#bfe8c4', '#8ccfa8'],
    panel: ['#5fa882', '#3f7f66'],
    boards: ['#f4e0b8', '#e0c28c', '#c9a56c'],
    wood: '#8a6a3c',
    accent: '#3fae8a',
    neon: '#fff3b0',
    things: ['guitar', 'teacup-without-handle', 'sunflower'],
  },
  {
    wall: ['#5a3ab8', '#8a48d0'],
    panel: ['#4a2c9c', '#2f1a70'],
    boards: ['#a88af0', '#8462d8', '#6444b8'],
    wood: '#5c3cb0',
    accent: '#ff5fb0',
    neon: '#7af0ff',
    things: ['musical-keyboard', 'mirror-ball', 'tropical-drink'],
  },
  {
    wall: ['#e8d8c0', '#cdb08c'],
    panel: ['#8a5a3c', '#603a28'],
    boards: ['#d8b48c', '#b88c60', '#987048'],
    wood: '#6c442c',
    accent: '#c8903c',
    neon: '#ffe0a0',
    things: ['violin', 'saxophone', 'framed-picture'],
  },
  {
    wall: ['#8a4048', '#c05a50'],
    panel: ['#5c2838', '#3c1828'],
    boards: ['#c8a090', '#a87c70', '#886058'],
    wood: '#54303c',
    accent: '#ff5a3c',
    neon: '#ffb03c',
    things: ['drum', 'guitar', 'fire'],
  },
  {
    wall: ['#2c4ab0', '#4a7ae0'],
    panel: ['#243c94', '#182868'],
    boards: ['#9cc0f4', '#7ca4e4', '#5c84cc'],
    wood: '#3c5cb4',
    accent: '#5fd8ff',
    neon: '#fff6c0',
    things: ['headphone', 'rocket', 'ringed-planet'],
  },
  {
    wall: ['#ffe6f0', '#ffc0d8'],
    panel: ['#e87aa8', '#b84c84'],
    boards: ['#fff0e0', '#f8dcc4', '#ecc4a8'],
    wood: '#d08a5c',
    accent: '#ff5f94',
    neon: '#ffd45a',
    things: ['trophy', 'crown', 'bouquet'],
  },
];
/**
 * Digits count from 1, the list from 0. The patterns accept any digit, so 0, 8 and 9 find no entry
 * (0 asks for index -1) and fall back to the first style.
 */
const styleOf = ({ match }: Canvas): Style => styles[Number(match[1]) - 1] ?? styles[0];

/**
 * Here records picks at random, so equal colours may stand side by side, unlike in the shop
 * windows of the street.
 */
const sleeves = ['#ff7fa8', '#8f7bff', '#5fc3f0', '#ffc04d', '#6fd6a4', '#ff9a6c', '#d36be0', '#f7f0ff'];

/** Where the room lies in its picture: the wall ends here, and above the customers walk. */
const TOP = 310;
/**
 * At 482. Lamps, door, counter and rugs are all measured from TOP or from here and move along with
 * it; the ceiling and its garland keep their own heights.
 */
const SKIRTING = TOP + 172;

/**
 * Everything is drawn around 0, 0 and then turned and moved, so the poster tilts about its own
 * middle. With rotate before translate it would swing around the corner of the whole picture
 * instead.
 */
const poster = (x: number, y: number, turn: number, color: string, thing: string) =>
  `<g transform="translate(${x} ${y}) rotate(${turn})">${rect(-44, -56, 88, 112, ['#fffaf0', '#f4e2cc'], 6)}${rect(-36, -48, 72, 72, [shade(color, 0.3), color], 4)}${icon(thing, 0, -12, 56)}${rect(-30, 32, 60, 6, shade(color, -0.2), 3)}${rect(-30, 43, 38, 5, shade(color, 0.1), 3)}</g>`;

/** The door to the street, through which the customers come. */
const door = (style: Style) =>
  [
    rect(474, TOP + 30, 148, 144, [shade(style.wood, 0.1), shade(style.wood, -0.3)], 12),
    rect(486, TOP + 40, 124, 134, ['#8fe0ff', '#d8f6ff', '#fff4d8'], 6),
    icon('cityscape', 548, TOP + 108, 108, 'opacity=".55"'),
    rect(545, TOP + 40, 6, 134, shade(style.wood, -0.1)),
    shape(`M494 ${TOP + 60}h22l-22 80ZM560 ${TOP + 60}h24l-24 90Z`, ['#fff/.7', '#fff/.15']),
    rect(532, TOP + 104, 7, 32, '#ffe9a8', 3),
    rect(557, TOP + 104, 7, 32, '#ffe9a8', 3),
    // The awning.
    each(
      8,
      (i) =>
        `<path d="M${462 + i * 21.5} ${TOP + 24}h21.5l${i < 4 ? -2 : 2} 40q-11 14 -21.5 0Z" fill="${i % 2 ? '#ffffff' : style.accent}"/>`,
    ),
    rect(456, TOP + 14, 184, 14, [shade(style.accent, 0.3), shade(style.accent, -0.2)], 6),
    // A mat before it.
    `<ellipse cx="548" cy="${SKIRTING + 20}" rx="78" ry="20" fill="${shade(style.accent, -0.35)}"/><ellipse cx="548" cy="${SKIRTING + 17}" rx="72" ry="16" fill="${style.accent}"/>`,
  ].join('');

/** A counter with the till, drawn from the side of whoever pays. */
const counter = (style: Style) => {
  // The upper edge of the counter, 1110, from which all its parts are measured. The till reaches
  // from 50 above it to 8 below, so it has to be painted after the top to stand on it. Its eight
  // keys form two rows of four: i = 5 is the second key of the second row, at x 274.
  const y = TOP + 800;
  return [
    `<ellipse cx="360" cy="${y + 116}" rx="200" ry="22" fill="#1c0f3a" opacity=".28"/>`,
    rect(182, y + 20, 356, 92, [shade(style.wood, 0.18), shade(style.wood, -0.28)], 16),
    each(6, (i) => rect(204 + i * 54, y + 40, 42, 56, ['#fff/.22', '#fff/.06'], 8)),
    rect(172, y, 376, 34, [shade(style.wood, 0.62), shade(style.wood, 0.3)], 14),
    // The till.
    rect(246, y - 50, 84, 58, [shade(style.accent, 0.35), shade(style.accent, -0.15)], 10),
    rect(256, y - 42, 64, 22, '#24305c', 5),
    rect(262, y - 36, 40, 10, '#8affc4', 3),
    each(8, (i) => rect(258 + (i % 4) * 16, y - 14 + Math.floor(i / 4) * 9, 11, 6, '#fff8e8', 2)),
    icon('bell', 438, y - 16, 42),
    icon('teddy-bear', 206, y - 24, 66),
    icon('optical-disk', 490, y - 12, 44),
  ].join('');
};

/** A lamp on its cord, with the light that it throws on the shelves. */
const lamp = (x: number, color: string, light: string) =>
  [
    `<path d="M${x} 0V${TOP - 120}" stroke="#3a2348" stroke-width="5"/>`,
    shape(`M${x - 34} ${TOP - 84}C${x - 32} ${TOP - 130} ${x + 32} ${TOP - 130} ${x + 34} ${TOP - 84}Z`, [
      shade(color, 0.3),
      shade(color, -0.2),
    ]),
    glow(x, TOP - 76, 150, light, 0.55),
    `<ellipse cx="${x}" cy="${TOP - 83}" rx="32" ry="7" fill="${light}"/>`,
  ].join('');

/** The ceiling with garlands, as tall phones show it. */
const ceiling = (style: Style) =>
  [
    rect(0, 0, WIDTH, 70, [shade(style.panel[1], -0.1), style.panel[0]]),
    `<path d="M0 92Q120 190 240 92T480 92T720 92" fill="none" stroke="${shade(style.panel[1], -0.2)}" stroke-width="4"/>`,
    each(24, (i) => {
      // How far along its bow a bulb hangs, from 0 to 7/8. Three bows of eight bulbs, 30 apart,
      // span the 720 of the picture.
      const part = (i % 8) / 8;
      // Follows the cord drawn above. Its control point at 190 pulls the curve down to halfway,
      // 141, which is 49 below 92; T mirrors that point, so the middle bow arches upward and needs
      // the minus. Bulb 4 gets 141 and bulb 12 gets 43, before the 12 by which bulbs hang lower.
      const y = 92 + (Math.floor(i / 8) === 1 ? -1 : 1) * 49 * Math.sin(part * Math.PI);
      // Eight bulbs are no multiple of three colours, so each bow starts with a different one:
      // neon, white, accent.
      const color = [style.neon, style.accent, '#ffffff'][i % 3];
      return `${glow(15 + i * 30, y + 12, 24, color, 0.6)}<circle cx="${15 + i * 30}" cy="${round(y + 12)}" r="8" fill="${color}"/>`;
    }),
  ].join('');

function room(canvas: Canvas): string {
  const { height: h, random } = canvas;
  const style = styleOf(canvas);
  const [one, other, third] = style.things;
  const board = 96;
  const rows = Math.ceil((h - SKIRTING) / board);
  return [
    rect(0, 0, WIDTH, SKIRTING, [shade(style.wall[0], 0.15), ...style.wall]),
    each(13, (i) => rect(i * 60, 0, 30, SKIRTING, '#fff', 0, 'opacity=".09"')),
    ceiling(style),
    lamp(104, style.accent, style.neon),
    lamp(360, style.accent, style.neon),
    rect(0, SKIRTING - 64, WIDTH, 64, style.panel),
    each(10, (i) => rect(12 + i * 72, SKIRTING - 54, 56, 44, ['#fff/.16', '#fff/.03'], 6)),
    rect(0, SKIRTING - 70, WIDTH, 10, [shade(style.wood, 0.5), shade(style.wood, 0.1)]),
    // Planks from wall to viewer: whoever walks on them is seen from above.
    rect(0, SKIRTING, WIDTH, h - SKIRTING, style.boards),
    each(rows, (row) => {
      // The number of rows is rounded up. At a height of 1600, 1118 / 96 makes 12 rows, the last
      // from 1538 to 1634: it runs past the lower edge rather than leaving a bare strip.
      const y = SKIRTING + row * board;
      // Half a plank, for odd rows, so that joints do not line up. Five planks of 180 then cover
      // -90 to 810 or 0 to 900, and both contain the full width.
      const shift = (row % 2) * 90;
      // Each plank gets a faint veil of white or wood over the common gradient, at 0.02 to 0.12
      // opacity, so that planks differ while the shading from wall to viewer still shows through.
      // The dark line at its left edge is the joint.
      return `${rect(0, y, WIDTH, 3, shade(style.wood, -0.1), 0, 'opacity=".3"')}${each(5, (i) => {
        const x = i * 180 + shift - 90;
        const tint = random.chance(0.5) ? '#fff' : style.wood;
        return `${rect(x, y + 3, 178, board - 3, tint, 0, `opacity="${round(random.range(0.02, 0.12))}"`)}${rect(x, y, 3, board, shade(style.wood, -0.1), 0, 'opacity=".26"')}`;
      })}`;
    }),
    rect(0, SKIRTING, WIDTH, 34, ['#1c0f3a/.32', '#1c0f3a/0']),
    // Light through the door, and a carpet along the way.
    shape(`M488 ${SKIRTING}H608L700 ${SKIRTING + 420}H400Z`, ['#fff7d8/.42', '#fff7d8/0']),
    rect(
      196,
      TOP + 466,
      328,
      34,
      [shade(style.accent, 0.45), shade(style.accent, 0.25)],
      17,
      'opacity=".55"',
    ),
    `<ellipse cx="360" cy="${TOP + 742}" rx="330" ry="54" fill="${shade(style.accent, 0.1)}" opacity=".34"/><ellipse cx="360" cy="${TOP + 742}" rx="290" ry="40" fill="none" stroke="#fff" stroke-width="4" stroke-dasharray="14 12" opacity=".5"/>`,
    door(style),
    poster(400, TOP + 96, 4, style.accent, one),
    counter(style),
    icon(third, 596, TOP + 880, 88),
    icon(other, 122, TOP + 880, 92),
    plant(674, SKIRTING + 6, 0.62),
    // A rug to sit and listen on, which only tall phones show.
    `<ellipse cx="360" cy="${TOP + 1012}" rx="300" ry="52" fill="${shade(style.accent, -0.1)}" opacity=".4"/><ellipse cx="360" cy="${TOP + 1012}" rx="262" ry="40" fill="none" stroke="${style.neon}" stroke-width="4" opacity=".45"/>`,
    icon('musical-notes', 360, TOP + 1008, 60, 'opacity=".55"'),
    // Below the counter, as tall phones show it.
    sparkles(random, 22, WIDTH, SKIRTING, 8),
    rect(0, h - 260, WIDTH, 260, ['#1c0f3a/0', '#1c0f3a/.5']),
  ].join('');
}

/** Records side by side on a board. */
const records = (random: Random, x: number, y: number, width: number, height: number) =>
  each(Math.floor(width / 11), (i) => {
    // A slot is 11 wide and a record 9.5, which leaves a narrow gap. The shelf's width of 160
    // holds 14 of them, and what remains stays free at the right.
    const color = random.pick(sleeves);
    // Shortens a record by a few units, so that the row looks uneven at the top.
    const own = height - random.int(0, 8);
    // Starting at y + height - own keeps the lower edges level. On the shelf, with y 145 and
    // height 40, a record of 35 runs from 150 to 185, and the board painted later from 184 hides
    // its foot.
    return rect(x + i * 11, y + height - own, 9.5, own, [shade(color, 0.15), shade(color, -0.18)], 2);
  });

/** A shelf: a lit place for the record of the day, and others below. */
function shelf(canvas: Canvas, isLocked = false): string {
  const { random } = canvas;
  const style = styleOf(canvas);
  // Shared by the outer frame and both recesses, so that they read as the same wood in shadow.
  const dark = shade(style.wood, -0.42);
  const drawn = [
    `<ellipse cx="98" cy="202" rx="94" ry="7" fill="#1c0f3a" opacity=".3"/>`,
    rect(2, 12, 192, 190, dark, 14),
    rect(6, 12, 184, 184, [shade(style.wood, 0.28), shade(style.wood, -0.12)], 12),
    rect(14, 24, 168, 108, [shade(dark, 0.06), shade(dark, 0.24)], 8),
    glow(98, 66, 76, style.neon, 0.75),
    rect(14, 140, 168, 46, [dark, shade(dark, 0.2)], 6),
    isLocked ? '' : records(random, 18, 145, 160, 40),
    rect(8, 130, 180, 11, [shade(style.wood, 0.6), shade(style.wood, 0.2)], 5),
    rect(8, 184, 180, 11, [shade(style.wood, 0.6), shade(style.wood, 0.2)], 5),
    rect(0, 2, 196, 24, [shade(style.accent, 0.35), shade(style.accent, -0.12)], 12),
    each(7, (i) => `<circle cx="${20 + i * 26}" cy="14" r="5" fill="${i % 2 ? '#fff' : style.neon}"/>`),
  ].join('');
  // Both states come from the same drawing, so a change to the shelf reaches the locked one too.
  // Up to here it differs just by its empty lower recess, for which no random numbers are drawn.
  if (!isLocked) return drawn;
  // The veil goes on last, over boards and trim, and is translucent so that the store's colours
  // can still be made out.
  return `${drawn}${rect(2, 2, 192, 200, '#241848', 14, 'opacity=".58"')}`;
}

/** The sign over the shelves with the store's name, which the game writes on it. */
function sign(canvas: Canvas): string {
  // The layers are inset by 2, 6 and 13 and depend on the width and height, as does the gloss. The
  // ornaments keep 34 from either end, at 34 and 296 for a width of 330, and leave the middle
  // free. The neon line has no fill, so the accent shows inside it.
  const { width: w, height: h } = canvas;
  const { accent, wood, neon } = styleOf(canvas);
  return [
    `<path d="M60 0V20M${w - 60} 0V20" stroke="${shade(wood, -0.4)}" stroke-width="7"/>`,
    rect(2, 14, w - 4, h - 18, shade(wood, -0.45), 24),
    rect(6, 16, w - 12, h - 28, [shade(accent, 0.25), accent, shade(accent, -0.22)], 20),
    rect(13, 23, w - 26, h - 42, 'none', 15, `stroke="${neon}" stroke-width="3.5"`),
    shape(`M24 28H${w - 24}Q${w / 2} ${h * 0.5} 24 ${h * 0.42}Z`, ['#fff/.34', '#fff/.04']),
    icon('musical-note', 34, h * 0.52, 36),
    icon('optical-disk', w - 34, h * 0.52, 40),
  ].join('');
}

/** What a customer thinks: he looks around, is happy with his flyer, pays, and finds it good or not for him. */
const thoughts = ['eyes', 'musical-notes', 'money-bag', 'red-heart', 'thinking-face'];

/**
 * Two bubbles, one inside the other: the dark one spans 8 to 68 and the white one 12 to 64, which
 * leaves a rim of 4. The tail points down to the left. All coordinates are fixed for a picture of
 * 76 by 76, the size that the recipes here and in storeStreet.ts ask for, so another size needs
 * new paths.
 */
export const thought = (thing: string) =>
  [
    `<path d="M8 34C8 14 22 4 38 4S68 14 68 34S54 62 38 62C35 62 32 61.500 30 61L18 72L20 56C12 51 8 43 8 34Z" fill="#3a2348" opacity=".85"/>`,
    `<path d="M12 34C12 17 24 8 38 8S64 17 64 34S52 58 38 58C34 58 31 57 29 56.500L22 63L23 54C16 50 12 43 12 34Z" fill="#fff"/>`,
    icon(thing, 38, 33, 36),
  ].join('');

/**
 * Takes the symbol and colour first and returns the function that a recipe needs as draw, so two
 * recipes can share it without capturing anything from their paths. Light, star and symbol are
 * measured from the width and the centre.
 */
const arrowSign =
  (thing: string, color: string) =>
  ({ width, height }: Canvas) =>
    [
      glow(width / 2, height / 2, width * 0.52, color, 0.85),
      `<path d="${star(width / 2, height / 2, width * 0.46, 0.8, 12)}" fill="${color}" stroke="#fff" stroke-width="4"/>`,
      sticker(icon(thing, width / 2, height / 2, width * 0.58), '#ffffff', width, 2),
    ].join('');

/**
 * Frames in one full cycle of two steps. Frame 13 would repeat frame 1, so a sequence of 12 loops
 * without a jolt.
 */
const WALK = 12;
const { PI, sin } = Math;

/** Customers who walk. */
const walking = ({ match: [, name, frame], width, height }: Canvas): string => {
  // Frame 1 gives 0, frame 4 gives 1 and frame 10 gives -1, and all angles below follow from it.
  // At frame 4 the legs stand at 24 and -24, the right shin bends by -26 while the left stays
  // straight, and the arms, at -16 and 16, go against the legs. Six frames later the sides change
  // roles. Body and head turn by 2 in opposite directions, which keeps the head level.
  const swing = sin(((Number(frame) - 1) / WALK) * PI * 2);
  const pose = {
    legL: 24 * swing,
    legR: -24 * swing,
    shinL: swing < 0 ? 26 * swing : 0,
    shinR: swing > 0 ? -26 * swing : 0,
    armL: 10 - 26 * swing,
    armR: -10 + 26 * swing,
    foreL: -14,
    foreR: 14,
    body: 2 * swing,
    head: -2 * swing,
  };
  // The name is the folder captured from the path and goes on as it is; it is not compared with
  // the list of customers.
  return standing(name, pose, width, height);
};

/**
 * For the shelves the ending matters: the plain pattern wants .png directly after the digit, so it
 * does not catch the _h pictures, and the two may stand in any order.
 */
export const storeRecipes: Recipe[] = [
  { pattern: /^ui\/mendianjingying\/bg_md(\d)\.jpg$/, size: [720, 1600], draw: room, rigid: true },
  {
    pattern: /^ui\/mendianjingying\/tu_hj(\d)\.png$/,
    size: [196, 208],
    // Wrapped so that the canvas alone is passed on and isLocked keeps its default.
    draw: (canvas) => shelf(canvas),
    rigid: true,
  },
  {
    pattern: /^ui\/mendianjingying\/tu_hj(\d)_h\.png$/,
    size: [196, 208],
    draw: (canvas) => shelf(canvas, true),
    rigid: true,
  },
  { pattern: /^ui\/mendianjingying\/tu_zp(\d)\.png$/, size: [330, 90], draw: sign, rigid: true },
  {
    pattern: /^ui\/mendianjingying\/tu_qp(\d)\.png$/,
    size: [76, 76],
    // Digits 1 to 5 have an entry in thoughts; tu_qp3, for instance, shows the money bag. A new
    // thought goes at the end, or the existing pictures change their meaning.
    draw: ({ match }) => thought(thoughts[Number(match[1]) - 1]),
    rigid: true,
  },
  { pattern: /^ui\/mendianjingying\/tu_kgh\.png$/, size: [72, 72], draw: arrowSign('up-arrow', '#ffcf3c') },
  {
    pattern: /^ui\/mendianjingying\/tu_kgh2\.png$/,
    size: [72, 72],
    draw: arrowSign('optical-disk', '#ff7fb4'),
  },
  { pattern: /^effect\/yuangong\/(\w+)\/300(\d\d)\.png$/, size: [260, 330], draw: walking },
];

/** Customers of the stores, by the name of their pictures. */
export const customers = [
  'erciyuan',
  'fanquannvhai',
  'guangchangwu',
  'huoxingren',
  'jianpanxia',
  'shamate',
  'shangbanzu',
  'zhongerbing',
];

/**
 * Hands numbers from 1 to length to path, to suit file names that start at 1; a length of 0 gives
 * an empty list.
 */
const count = (length: number, path: (n: number) => string) => Array.from({ length }, (_, i) => path(i + 1));

/**
 * The 7 stands for the styles and the 5 for the thoughts. Neither is derived from its list, so
 * both have to be raised by hand when one grows. Listed are the locked shelves, the bubbles and
 * the two star signs, 14 paths in all; rooms, open shelves, name boards and walkers are reached
 * through their recipes but not named here.
 */
export const storePictures: string[] = [
  ...count(7, (n) => `ui/mendianjingying/tu_hj${n}_h.png`),
  ...count(5, (n) => `ui/mendianjingying/tu_qp${n}.png`),
  'ui/mendianjingying/tu_kgh.png',
  'ui/mendianjingying/tu_kgh2.png',
];
