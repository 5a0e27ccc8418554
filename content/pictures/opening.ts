/*
 * Draws the pictures of the opening story: comic pages, a hall, a street, a photo, a stamp and a
 * dice button. The large scenes use fixed coordinates on a page of 720 by 1600 and start with a
 * full ground, over which further layers are joined from far to near. Comic pages choose a frame
 * by the number in the path, let it draw, and lay the text plate over the result. The small
 * pictures measure themselves by the canvas instead. The same house serves the comic and the
 * photo.
 */
import { tones } from '../kit/palette';
import { beams, crowd, glow, skyline, sparkles } from './backdrops';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { drawStage, performer } from './stage';
import { icon, round, shade, star, text, vertical } from './svg';

/**
 * The large scenes don't read width and height from the canvas but draw in these units, and their
 * recipes are marked as scaled. Changing either number leaves the many literal coordinates, such
 * as 360 for the middle, where they are.
 */
const WIDTH = 720;
const HEIGHT = 1600;

/**
 * Covers the whole page, so it has to be the first layer of a scene; anything put before it would
 * vanish.
 */
const ground = (...colors: string[]): string => {
  const paint = vertical(...colors);
  return `${paint.def}<rect width="${WIDTH}" height="${HEIGHT}" fill="${paint.fill}"/>`;
};

/**
 * Fills from `top` to the lower edge of the page and hides what was painted there earlier. A top
 * of 1290 leaves a strip 310 high.
 */
const floor = (top: number, ...colors: string[]): string => {
  const paint = vertical(...colors);
  return `${paint.def}<rect y="${top}" width="${WIDTH}" height="${HEIGHT - top}" fill="${paint.fill}"/>`;
};

/**
 * Callers give the same height as base and as the top of the floor that follows, so the houses
 * meet the ground without a gap.
 */
const city = (random: Random, base: number, color: string, lights: string[]): string =>
  skyline(random, WIDTH, base, 420, color, lights, 7);

/** The company as a house with its name in neon. */
function house(x: number, y: number, isLit: boolean): string {
  // The point (x, y) is the middle of the house's foot. The wall rises 300 from it and the sign
  // ends 372 above it, so a caller can place the house by its ground line alone.
  const wall = isLit ? vertical('#ffb36b', '#ff7a8a', '#c44f9a') : vertical('#6f6a92', '#4b4672');
  const pane = isLit ? '#fff2b0' : '#2c2850';
  const windows = Array.from({ length: 9 }, (_, i) => {
    // Three by three, with columns 82 and rows 74 apart. Window 4, the middle one, starts at x -
    // 30 and y - 176. The grid spans x - 112 to x + 112 and so stays centred.
    const [wx, wy] = [x - 112 + (i % 3) * 82, y - 250 + Math.floor(i / 3) * 74];
    return `<rect x="${wx}" y="${wy}" width="60" height="48" rx="6" fill="${pane}" stroke="#3a2350" stroke-width="5"/>`;
  });
  const sign = isLit ? '#ff5fb0' : '#8d88b0';
  // The door comes after the windows because it overlaps the lowest middle one by 20 units. The
  // sign comes after the wall, whose upper edge it covers. An unlit house puts empty strings in
  // place of its two glows.
  return [
    wall.def,
    isLit ? glow(x, y - 160, 340, '#ffd9a0', 0.6) : '',
    `<rect x="${x - 150}" y="${y - 300}" width="300" height="300" rx="12" fill="${wall.fill}" stroke="#3a2350" stroke-width="7"/>`,
    ...windows,
    `<rect x="${x - 34}" y="${y - 74}" width="68" height="74" rx="8" fill="#3a2350"/>`,
    `<rect x="${x - 128}" y="${y - 372}" width="256" height="78" rx="16" fill="#241445" stroke="${sign}" stroke-width="6"/>`,
    isLit ? glow(x, y - 333, 190, sign, 0.5) : '',
    text('音乐公司', x, y - 334, { size: 48, fill: isLit ? '#ffe3f2' : '#aaa5cc', spacing: 3 }),
  ].join('');
}

/**
 * One page of the story. The words decide how high the plate becomes, and draw has to fill the
 * whole page, since nothing is painted beneath it.
 */
interface Frame {
  /**
   * One entry is one line on the plate. Lines aren't wrapped, so a long sentence must be split
   * here.
   */
  words: readonly string[];
  draw(random: Random): string;
}

/** How the company came to its new owner. */
const frames: readonly Frame[] = [
  {
    words: ['很多年前，这座城市里', '有一家小小的音乐公司。'],
    // The house stands at (360, 1180), a little below the start of the floor, so it is in front of
    // the skyline. The third frame repeats the place with the lights out, so both should move
    // together.
    draw: (random) =>
      [
        ground('#1d1450', '#4a2aa0', '#c04fb0', '#ff9a7a'),
        sparkles(random, 40, WIDTH, 700, 9),
        glow(560, 330, 200, '#fff0c0', 0.6),
        '<circle cx="560" cy="330" r="62" fill="#fff6d8"/>',
        city(random, 1150, '#3a1f80', ['#ffe9a8', '#ffb0dc']),
        floor(1150, '#5a2f96', '#2a1458'),
        house(360, 1180, true),
      ].join(''),
  },
  {
    words: ['无数闪闪发光的明星，', '都从这里走上舞台。'],
    // Only the stage is inside the moved and scaled group; the performers use page coordinates and
    // must be shifted by hand if the stage moves. The second crowd is lower, larger and darker,
    // and is painted last to seem nearer.
    draw: (random) =>
      [
        ground('#1a0f50', '#5a22b0', '#e04fb0', '#ff9ad0'),
        beams(360, 240, 1100, ['#ff9ae0', '#8fe6ff', '#ffe08a'], 9),
        `<g transform="translate(30 600) scale(1.1)">${drawStage(random)}</g>`,
        performer('star_4', 'dance', 180, 1010, 0.5),
        performer('star_6', 'sing', 360, 1022, 0.58),
        performer('star_2', 'cheer', 545, 1010, 0.5),
        crowd(random, WIDTH, 1160, 66, '#3b1f80'),
        crowd(random, WIDTH, 1290, 88, '#1d0f4a'),
      ].join(''),
  },
  {
    words: ['可是有一天，', '舞台的灯光熄灭了……'],
    // Shares the skyline's base, the floor and the house's place with the first frame, and changes
    // the colours, the lamps and the number of sparkles. That is what lets a reader recognise the
    // same spot.
    draw: (random) =>
      [
        ground('#14122e', '#26244e', '#3d3b6a', '#55527e'),
        sparkles(random, 16, WIDTH, 600, 6),
        icon('crescent-moon', 560, 380, 120),
        city(random, 1150, '#1c1a3c', ['#4d4a78']),
        floor(1150, '#2c2a52', '#14122e'),
        house(360, 1180, false),
        icon('spider-web', 236, 860, 92),
        icon('fallen-leaf', 560, 1240, 62),
        icon('fallen-leaf', 150, 1270, 48),
      ].join(''),
  },
  {
    words: ['大家一个接一个地离开，', '只剩下一台旧唱机。'],
    // The light starts inside the window and is painted before the floor and the table, which
    // therefore cover its lower part. The player's box ends at 1010, exactly where the table top
    // begins.
    draw: (random) =>
      [
        ground('#3b2a4e', '#6a4a6e', '#a8748a', '#d8a08a'),
        '<rect x="110" y="420" width="250" height="330" rx="14" fill="#ffd9a8" stroke="#4a2f4e" stroke-width="14"/><path d="M235 420V750M110 585H360" stroke="#4a2f4e" stroke-width="10"/>',
        beams(235, 560, 900, ['#fff0c8'], 3, 1.2),
        floor(1080, '#8a5a4e', '#4a2a34'),
        '<path d="M190 1010H620V1060H190ZM230 1060V1290M580 1060V1290" fill="#b07a4e" stroke="#4a2a34" stroke-width="10"/>',
        '<rect x="270" y="900" width="270" height="110" rx="16" fill="#7a4a2e" stroke="#3a2020" stroke-width="8"/>',
        '<ellipse cx="405" cy="902" rx="118" ry="34" fill="#241a30" stroke="#3a2020" stroke-width="6"/><ellipse cx="405" cy="902" rx="36" ry="11" fill="#ff6d9c"/>',
        '<path d="M520 880C560 760 640 800 650 660C560 650 520 720 500 880Z" fill="#ffc93f" stroke="#8a4f06" stroke-width="8" stroke-linejoin="round"/>',
        icon('musical-notes', 450, 720, 90, 'opacity="0.65"'),
        sparkles(random, 12, WIDTH, 1000, 7),
      ].join(''),
  },
  {
    words: ['直到一天清晨，', '一封信寄到了你的手里。'],
    // The floor comes last and cuts off the rays and the glow at 1290. The letter, centred at 800,
    // lies well above that line.
    draw: (random) =>
      [
        ground('#5fb8ff', '#a8e0ff', '#ffe9c8', '#ffc4a0'),
        glow(360, 760, 520, '#fff6c8', 0.9),
        beams(360, 760, 900, ['#ffffff', '#fff0a8'], 14, 6.28),
        icon('cloud', 140, 420, 150),
        icon('cloud', 590, 500, 120),
        icon('love-letter', 360, 800, 380),
        sparkles(random, 26, WIDTH, 1200, 20),
        floor(1290, '#7fd86a', '#3fa052'),
      ].join(''),
  },
  {
    words: ['“孩子，公司就交给你了。', '音乐，从来不会骗人。”', '——爷爷'],
    // Three lines of words make the plate end at 390, still above the sheet, whose highest corner
    // is at 470. The strokes of writing rise by 35 from left to right, much like the sheet's tilt,
    // and their right ends repeat 560, 500, 440 to look like uneven lines.
    draw: (random) =>
      [
        ground('#ffe6b8', '#ffc890', '#e89a6a'),
        '<path d="M120 520L610 470L640 1110L150 1160Z" fill="#fffaf0" stroke="#d8a86a" stroke-width="8" stroke-linejoin="round"/>',
        ...Array.from(
          { length: 8 },
          (_, i) =>
            `<path d="M${180 + i} ${600 + i * 56}L${560 - (i % 3) * 60} ${565 + i * 56}" stroke="#c9a27a" stroke-width="7" stroke-linecap="round"/>`,
        ),
        icon('old-man', 220, 1080, 240),
        icon('old-key', 520, 1060, 210),
        sparkles(random, 14, WIDTH, 1300, 14),
      ].join(''),
  },
  {
    words: ['从今天起，', '新的旋律由你来写！'],
    // The two leads stand at 1290, well in front of the floor's edge at 1170, and are painted
    // after the skyline and the rays so that these stay behind them.
    draw: (random) =>
      [
        ground('#3f8bff', '#8fd0ff', '#ffd0e8', '#ffb070'),
        glow(360, 860, 560, '#fff6c8', 0.95),
        beams(360, 880, 1000, ['#ffffff', '#ffe08a', '#ff9ad0'], 16, 6.28),
        city(random, 1170, '#7a5ad0', ['#fff2b0', '#ffd0ec']),
        floor(1170, '#ffd8a0', '#e88a6a'),
        performer('lead_1', 'cheer', 240, 1290, 0.86),
        performer('lead_2', 'wave', 490, 1290, 0.86),
        icon('musical-notes', 130, 620, 120),
        icon('musical-note', 590, 560, 100),
        sparkles(random, 30, WIDTH, 1000, 18),
      ].join(''),
  },
];

/** A page of the comic: the drawing in a white frame, what is told on a plate above it. */
function comic({ match, random }: Canvas): string {
  // Pages are numbered from 1, the list from 0: page 1 takes the first frame and page 7 the last.
  // Page 8 starts again with the first.
  const { words, draw } = frames[(Number(match[1]) - 1) % frames.length];
  // Two lines give a plate of 144, three one of 194. The last line's position stays 40 above the
  // lower edge in both cases, because the lines below use the same step of 50.
  const high = 44 + 50 * words.length;
  const lines = words.map((line, i) =>
    text(line, 360, 250 + 50 * i, { size: 36, fill: '#4a2350', spacing: 1 }),
  );
  // The frame's drawing must come first, as it fills the page. The dark plate is 8 to the right
  // and 10 below the light one and serves as its shadow.
  return [
    draw(random),
    `<rect x="74" y="${round(206)}" width="580" height="${high}" rx="18" fill="#3a2350" opacity="0.35"/>`,
    `<rect x="66" y="196" width="588" height="${high}" rx="18" fill="#fffbe8" stroke="#4a2350" stroke-width="6"/>`,
    ...lines,
    text('点击继续', 360, 1392, { size: 28, fill: '#fff', stroke: '#3a2350', strokeWidth: 4 }),
  ].join('');
}

/** The hall of the company, full of reporters. */
const hall = ({ random }: Canvas): string =>
  [
    ground('#ffe9c8', '#ffd0a8', '#f0a88a'),
    ...[90, 330, 570].map(
      (x) =>
        `<rect x="${x - 50}" y="330" width="160" height="420" rx="80" fill="#bfe6ff" stroke="#fff" stroke-width="14"/>`,
    ),
    '<rect x="170" y="180" width="380" height="110" rx="22" fill="#5a2f96" stroke="#ffd23f" stroke-width="8"/>',
    text('音乐公司', 360, 236, { size: 64, fill: '#ffe08a', spacing: 6 }),
    floor(900, '#e0a070', '#a8604e'),
    ...['star_1', 'star_3', 'star_5', 'star_7'].map((name, i) =>
      performer(name, i % 2 ? 'wave' : 'stand', 110 + 170 * i, 1010, 0.62),
    ),
    ...[70, 260, 460].map((x) => glow(x, 1090, 150, '#ffffff', 0.8)),
    ...[60, 250, 450, 640].map((x) => icon('camera-with-flash', x, 1110 + (x % 40), 96)),
    crowd(random, WIDTH, 1210, 74, '#8a4a70'),
    crowd(random, WIDTH, 1350, 96, '#5a2f5e'),
  ].join('');

/** A shop with an awning and the sign of what it sells, standing at `y`. */
function shopfront(x: number, y: number, high: number, thing: string, color: string): string {
  // Here x is the left edge and y the ground. Only the wall, the roof and the upper panes depend
  // on `high`; door, window and awning are measured from y, so they line up along a street of
  // unequal shops.
  const wall = vertical(shade(color, 0.5), color);
  // The panes hang from the roof, two by two. In a shop 330 high the lower pair starts at y - 164
  // and is partly covered by the awning, which begins at y - 150.
  const panes = [0, 1, 2, 3].map(
    (i) =>
      `<rect x="${x + 24 + (i % 2) * 80}" y="${y - high + 84 + Math.floor(i / 2) * 82}" width="50" height="58" rx="8" fill="#d4f2ff" stroke="#fff" stroke-width="6"/>`,
  );
  // Six stripes of 30 make 180, one unit more than the wall on either side. Each ends in a half
  // circle of radius 15, and the colours alternate, starting with the darkened one.
  const stripes = [0, 1, 2, 3, 4, 5].map(
    (i) =>
      `<path d="M${x + i * 30 - 1} ${y - 150}h30v34a15 15 0 0 1 -30 0Z" fill="${i % 2 ? '#fff' : shade(color, -0.2)}"/>`,
  );
  // The awning is painted last because its scallops reach down to y - 101, over the top of the
  // shop window and the door at y - 122. The roof takes 190 units, so shops placed 192 apart leave
  // a gap of 2.
  return [
    wall.def,
    `<rect x="${x}" y="${y - high}" width="178" height="${high}" rx="10" fill="${wall.fill}"/>`,
    `<rect x="${x - 6}" y="${y - high - 8}" width="190" height="22" rx="8" fill="${shade(color, -0.25)}"/>`,
    ...panes,
    `<rect x="${x + 14}" y="${y - 122}" width="88" height="92" rx="6" fill="#fff6d8"/><rect x="${x + 114}" y="${y - 122}" width="48" height="122" rx="6" fill="${shade(color, -0.45)}"/>`,
    icon(thing, x + 58, y - 70, 72),
    ...stripes,
  ].join('');
}

/**
 * The trunk's foot is at (x, y). The crown's lowest point is 78 above it and the trunk is 90 high,
 * so they overlap by 12 and don't come apart.
 */
const treeAt = (x: number, y: number) =>
  `<path d="M${x - 8} ${y}V${y - 90}H${x + 8}V${y}Z" fill="#a86a48"/><circle cx="${x}" cy="${y - 140}" r="62" fill="#4fae68"/><circle cx="${x - 12}" cy="${y - 154}" r="44" fill="#7fd47c"/>`;

/** Shops in the morning, before the house of the company. */
const street = ({ random }: Canvas): string =>
  [
    ground('#4f94ff', '#a0d8ff', '#ffe6ee', '#ffd0a8'),
    glow(540, 420, 300, '#fff6c8', 0.9),
    icon('cloud', 150, 380, 150),
    icon('cloud', 590, 540, 110),
    `<g opacity="0.5">${city(random, 1120, '#9a8ce8', ['#fff2b0', '#ffffff'])}</g>`,
    shopfront(-20, 1120, 330, 'guitar', '#ff9a8a'),
    shopfront(172, 1120, 400, 'optical-disk', '#8aa4ff'),
    shopfront(364, 1120, 350, 'hot-beverage', '#ffc46a'),
    shopfront(556, 1120, 420, 'headphone', '#c49aff'),
    floor(1120, '#e8d8ec', '#b09acc'),
    '<path d="M0 1210H720V1600H0Z" fill="#8f80b8"/><path d="M0 1210H720" stroke="#fff" stroke-width="10" opacity="0.7"/>',
    treeAt(168, 1176),
    treeAt(552, 1176),
    ...Array.from(
      { length: 5 },
      (_, i) =>
        `<rect x="${40 + i * 150}" y="1330" width="84" height="16" rx="8" fill="#fff" opacity="0.8"/>`,
    ),
  ].join('');

/** The house of the company on a photo. */
const photo = ({ width, height }: Canvas): string => {
  const sky = vertical('#8fd0ff', '#ffe0ec');
  // The house is drawn at the origin, then moved and shrunk, so its foot lands 60 above the lower
  // edge, on the strip of grass. At a height of 440 the sign's top is about 75 from the upper
  // edge, inside the frame.
  return [
    sky.def,
    `<rect x="6" y="6" width="${width - 12}" height="${height - 12}" rx="20" fill="#fff" stroke="#f0a64a" stroke-width="6"/>`,
    `<rect x="26" y="26" width="${width - 52}" height="${height - 52}" rx="10" fill="${sky.fill}"/>`,
    `<rect x="26" y="${height - 90}" width="${width - 52}" height="64" fill="#8fd070"/>`,
    `<g transform="translate(${width / 2} ${height - 60}) scale(0.82)">${house(0, 0, true)}</g>`,
  ].join('');
};

const stamp = ({ width }: Canvas): string => {
  // Half the width serves as both x and y of the centre, so the picture has to be square. At 170
  // the centre is 85 and the rings have radii of 77 and 65.
  const [c, red] = [width / 2, '#d8283c'];
  // The turn is about the centre, which keeps the rings in place and tilts only the star and the
  // words.
  return `<g transform="rotate(-14 ${c} ${c})" opacity="0.9"><circle cx="${c}" cy="${c}" r="${c - 8}" fill="none" stroke="${red}" stroke-width="8"/><circle cx="${c}" cy="${c}" r="${c - 20}" fill="none" stroke="${red}" stroke-width="3"/><path d="${star(c, c - 18, 26)}" fill="${red}"/>${text('准予开业', c, c + 26, { size: 25, fill: red })}</g>`;
};

const dice = ({ width, height }: Canvas): string => {
  const { face, lip, edge } = tones.violet;
  const paint = vertical(...face);
  // The face ends 11 above the lower edge and the lip only 2, so 9 units of lip show as the
  // button's thickness. At 76 the face runs from 5 to 65, and raising the icon by 3 puts it at 35,
  // the middle of the face.
  return `${paint.def}<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="20" fill="${lip}" stroke="${edge}" stroke-width="4"/><rect x="5" y="5" width="${width - 10}" height="${height - 16}" rx="17" fill="${paint.fill}"/>${icon('game-die', width / 2, height / 2 - 3, width * 0.62)}`;
};

/** Pictures of the story that every new account sees. */
export const openingRecipes: Recipe[] = [
  { pattern: /^ui\/manhua\/(\d+)\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: comic },
  { pattern: /^ui\/kaichang\/tu_dating\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: hall },
  { pattern: /^ui\/kaichang\/tu_bj\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: street },
  { pattern: /^ui\/kaichang\/tu_gongsi\.png$/, size: [500, 440], draw: photo },
  { pattern: /^ui\/kaichang\/tu_zhang\.png$/, size: [170, 170], draw: stamp },
  { pattern: /^ui\/kaichang\/btn_touzi\.png$/, size: [76, 76], draw: dice },
];
