/*
 * Draws buttons, headings, badges, chests, stars and panels as strings of SVG markup, chosen by
 * the path of the picture. Each entry of interfaceRecipes ties a path pattern to a size and a draw
 * function, which reads the captured groups, the path, the measures and the random source from its
 * Canvas. Gradients come as a pair: the def has to be put into the markup, or the fill that refers
 * to it finds nothing. Patterns overlap and run from narrow to broad, ending in one that matches
 * any path, so their order carries meaning for a lookup that takes the first match.
 */
import { qualities, tones } from '../kit/palette';
import { portraitOf, thing } from './icons';
import { backdrop } from './places';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, text, vertical } from './svg';
import { themeIcon } from './themes';

/**
 * The base of panel, bar and chapterTitle: a rounded rectangle with a gradient and an edge that
 * stays inside the box it is given.
 */
const plate = (
  x: number,
  y: number,
  w: number,
  h: number,
  radius: number,
  colors: readonly string[],
  edge: string,
  line = 3,
): string => {
  const paint = vertical(...colors);
  return `${paint.def}<rect x="${round(x + line / 2)}" y="${round(y + line / 2)}" width="${round(w - line)}" height="${round(h - line)}" rx="${round(radius)}" fill="${paint.fill}" stroke="${edge}" stroke-width="${line}"/>`;
};

/** A round raised button with the sign of what it opens. */
function roundButton({ path, width, height, random }: Canvas): string {
  const size = Math.min(width, height);
  const tone = tones[random.pick(['orange', 'blue', 'pink', 'violet', 'green', 'amber'] as const)];
  // The radius leaves room for the lowest disc, which sits 0.03 of the size below the middle: 0.5
  // + 0.03 + 0.46 = 0.99, just inside the picture. The discs are painted from dark edge to bright
  // face, each smaller and higher than the one before, and that offset is what makes the button
  // look raised.
  const [x, y, r] = [width / 2, height / 2, size * 0.46];
  const face = vertical(...tone.face);
  return [
    face.def,
    `<circle cx="${x}" cy="${y + size * 0.03}" r="${r}" fill="${tone.edge}"/>`,
    `<circle cx="${x}" cy="${y + size * 0.005}" r="${r * 0.95}" fill="${tone.lip}"/>`,
    `<circle cx="${x}" cy="${y - size * 0.02}" r="${r * 0.92}" fill="${face.fill}"/>`,
    `<ellipse cx="${x}" cy="${y - r * 0.52}" rx="${r * 0.62}" ry="${r * 0.3}" fill="#fff" opacity="0.32"/>`,
    icon(themeIcon(path), x, y - size * 0.02, r * 1.2),
  ].join('');
}

/**
 * The keys are the words that the heading pattern in interfaceRecipes can capture. A word added to
 * that pattern needs an entry here too, because the recipe spreads the entry into arguments and
 * spreading undefined throws. The flag picks the warm or the cool colours.
 */
const results: Record<string, [words: string, good: boolean]> = {
  shengli: ['胜利', true],
  shibai: ['失败', false],
  cg: ['成功', true],
  sb: ['失败', false],
  tzcg: ['挑战成功', true],
  tzsb: ['挑战失败', false],
  huode: ['恭喜获得', true],
  kswc: ['快速完成', true],
  cjcg: ['创建成功', true],
  cgsj: ['成功升级', true],
  ylq: ['已领取', true],
  lq: ['领取', true],
  lqjl: ['领取奖励', true],
  ljgm: ['立即购买', true],
  qwcz: ['前往充值', true],
  tishi: ['提示', true],
  gm: ['购买', true],
  gzsm: ['规则说明', true],
};

/** A heading drawn as letters, golden for good news and cool for bad. */
export function heading(words: string, good: boolean, { width, height }: Canvas): string {
  // The smaller of two limits wins, so that long words still fit the width. Four characters on 280
  // by 90 get min(59.4, 63) = 59.4; on a picture 200 wide they would get 45.
  const size = Math.min(height * 0.66, (width * 0.9) / words.length);
  const face = good ? vertical('#fff7c2', '#ffd23f', '#ff9a2e') : vertical('#ffffff', '#c9d6f0', '#8ea4d0');
  const edge = good ? '#a3320f' : '#34406e';
  return `${face.def}${text(words, width / 2, height / 2, { size, fill: face.fill, stroke: edge, strokeWidth: size * 0.1 })}`;
}

/**
 * The place in this list is the rank less one, so the seven names have to stay in step with the
 * clamp in rankBadge.
 */
const ranks = ['N', 'R', 'SR', 'SSR', 'SP', 'UR', 'EX'];

function rankBadge({ match, width, height }: Canvas): string {
  // Keeps the rank within 1 to 7, as both qualities and ranks are looked up with it. A 0 is falsy
  // and becomes 1, while 8 and 9 become 7.
  const rank = Math.min(7, Math.max(1, Number(match[1]) || 1)) as keyof typeof qualities;
  const { rim, edge } = qualities[rank];
  // Names of one or two letters count as two, so "N" isn't blown up to fill the width. On 70 by
  // 44, "SSR" gets min(35.2, 28) = 28 and "N" gets 35.2.
  const size = Math.min(height * 0.8, (width * 1.2) / Math.max(2, ranks[rank - 1].length));
  const face = vertical('#ffffff', rim[0], rim[1]);
  return `${face.def}${text(ranks[rank - 1], width / 2, height / 2, { size, fill: face.fill, stroke: edge, strokeWidth: size * 0.11 })}`;
}

/**
 * Draws the chest around the origin in units of a hundredth of the smaller side, then moves and
 * scales the whole group into the picture. The lid comes before the body, so the body and its
 * metal band cover the lower rim of the lid.
 */
export function chest({ match, width, height }: Canvas): string {
  const size = Math.min(width, height);
  // An empty number counts as 1, and the remainder wraps round the six tones: 1 gives green, 5
  // gives pink and 6 gives sand, the entry at index 0.
  const tone =
    tones[(['sand', 'green', 'blue', 'violet', 'amber', 'pink'] as const)[(Number(match[1]) || 1) % 6]];
  // The state is read from the whole matched string, since the patterns don't capture the suffix.
  // A name that ends in "_1.png" is open; one without a suffix or with another digit is shut.
  const open = /_1\.png$/.test(match.input ?? '');
  const s = size / 100;
  const wood = vertical(tone.face[0], tone.face[1], tone.face[2]);
  const metal = vertical('#fff0b0', '#ffc53a');
  const line = `stroke="${tone.edge}" stroke-width="3.4" stroke-linejoin="round"`;
  const gold = `fill="${metal.fill}" stroke="#95550a" stroke-width="3" stroke-linejoin="round"`;
  const lid = open
    ? `<path d="M-38 -12L-34 -34Q0 -48 34 -34L38 -12Z" fill="${shade(tone.lip, -0.2)}" ${line}/><path d="${star(0, -22, 17)}" fill="#fff6c0"/><ellipse cy="-9" rx="34" ry="9" fill="#fff3a8"/>`
    : `<path d="M-40 -6C-40 -34 -28 -38 0 -38C28 -38 40 -34 40 -6Z" fill="${wood.fill}" ${line}/><path d="M-26 -35V-6M26 -35V-6" stroke="#95550a" stroke-width="11"/><path d="M-26 -35V-6M26 -35V-6" stroke="#ffc53a" stroke-width="6"/>`;
  return `${wood.def}${metal.def}<g transform="translate(${width / 2} ${height / 2 + size * 0.04}) scale(${round(s)})"><ellipse cy="38" rx="42" ry="7" fill="#2a1840" opacity="0.22"/>${lid}<path d="M-40 -8H40L36 36H-36Z" fill="${wood.fill}" ${line}/><path d="M-27 -8L-25 36M27 -8L25 36" stroke="#95550a" stroke-width="11"/><path d="M-27 -6L-25 34M27 -6L25 34" stroke="#ffc53a" stroke-width="6"/><path d="M-40 -10H40V-1H-40Z" ${gold}/><rect x="-10" y="-12" width="20" height="22" rx="6" ${gold}/><circle cy="-3" r="3.5" fill="#7a3a08"/><path d="M0 -3V5" stroke="#7a3a08" stroke-width="3.400"/></g>`.replace(
    '3.400',
    '3.4',
  );
}

/**
 * Corner and edge shrink with small pictures and are capped on large ones. At 200 by 120 the
 * radius is 16.8 and the edge 4; at a height of 20 the edge is only 1.2.
 */
function panel({ width, height }: Canvas): string {
  const radius = Math.min(width, height) * 0.14;
  return plate(
    0,
    0,
    width,
    height,
    Math.min(28, radius),
    ['#fffdf6', '#ffeed4'],
    '#f2b25c',
    Math.min(4, height * 0.06),
  );
}

/**
 * The radius of half the height is a little more than the inset rectangle can hold. SVG limits it
 * to half the real height, which gives fully round ends.
 */
const bar = ({ width, height }: Canvas) =>
  plate(0, 0, width, height, height / 2, ['#8a6ad8', '#5a3fae'], '#3b2878', 2);

function dot({ match, width, height }: Canvas): string {
  const size = Math.min(width, height);
  // The number wraps round four colours: none or 1 gives the green at index 1, and 4 comes back to
  // the yellow at index 0.
  const color = ['#ffd23f', '#7ae06a', '#ff7a8a', '#8fb8ff'][(Number(match[1]) || 1) % 4];
  return `<circle cx="${width / 2}" cy="${height / 2}" r="${size * 0.42}" fill="${color}" stroke="${shade(color, -0.4)}" stroke-width="${size * 0.1}"/><circle cx="${width / 2 - size * 0.12}" cy="${height / 2 - size * 0.14}" r="${size * 0.1}" fill="#fff" opacity="0.8"/>`;
}

/**
 * Takes the state first and returns the draw function, so one shape serves both star recipes. The
 * centre lies at 0.53 of the height, a little below the middle.
 */
const starSign =
  (full: boolean): Recipe['draw'] =>
  ({ width, height }) => {
    const size = Math.min(width, height);
    const face = full ? vertical('#fff6a8', '#ffc52e', '#ff9420') : vertical('#c9c0d8', '#a79cbc');
    return `${face.def}<path d="${star(width / 2, height * 0.53, size * 0.44, 0.52)}" fill="${face.fill}" stroke="${full ? '#a8500a' : '#7a7090'}" stroke-width="${size * 0.07}" stroke-linejoin="round"/>`;
  };

function chapterTitle({ path, width, height }: Canvas): string {
  const tone = tones.pink;
  // The plate is never taller than 0.4 of the width and is centred in what remains. On 280 by 80
  // it fills the height; on 100 by 200 it would be 40 high and start at 80.
  const h = Math.min(height, width * 0.4);
  const y = (height - h) / 2;
  return (
    plate(0, y, width, h, h / 2, tone.face, tone.edge) +
    icon(themeIcon(path), width / 2, height / 2, h * 0.7) +
    `<path d="${star(width * 0.2, height / 2, h * 0.16)}${star(width * 0.8, height / 2, h * 0.16)}" fill="#fff4b8"/>`
  );
}

/** Everything else under "ui/": what a picture shows follows from the words in its name. */
export const interfaceRecipes: Recipe[] = [
  { pattern: /^ui\/q_head\//, size: [160, 160], draw: (canvas) => headPicture(canvas) },
  // A system of the game is shown by a thing, and so is a lot of the auction.
  {
    pattern: /^ui\/(?:xitongkaiqi\/tu_|shangwubu_jpwp\/)([a-z-]+)\.png$/,
    size: [260, 260],
    // The captured part of the name goes straight to thing as the name of what to draw. The group
    // takes only small letters and hyphens, so a name with a digit doesn't match this recipe.
    draw: (canvas) => thing(canvas.match[1], canvas, 0.9),
  },
  { pattern: /\.jpg$/, size: [720, 400], draw: backdrop },
  {
    pattern:
      /(?:bt|tu|btn)_(shengli|shibai|cg|sb|tzcg|tzsb|huode|kswc|cjcg|cgsj|ylq|lq|lqjl|ljgm|qwcz|tishi|gm|gzsm)\d*\.png$/,
    size: [280, 90],
    // The entry spreads into the words and the flag, with the canvas after them. Digits behind the
    // word are ignored, so tu_cg2.png gets the same heading as tu_cg.png. The pattern demands
    // ".png" after them, so "cg" can't swallow the start of "cgsj".
    draw: (c) => heading(...results[c.match[1]], c),
  },
  // Chests that are opened on a page of their own.
  { pattern: /^ui\/baoxiang\/tu_bx(\d*)(?:_\d)?\.png$/, size: [320, 320], draw: chest },
  { pattern: /\/tu_(?:jd)?bx(\d*)(?:_\d)?\.png$/, size: [140, 140], draw: chest },
  { pattern: /(?:pz|zjpz)(\d)\w*\.png$/, size: [70, 44], draw: rankBadge },
  { pattern: /\/xing\d*_(?:0|2|4)\.png$/, size: [36, 36], draw: starSign(false) },
  { pattern: /\/(?:xing\w*|tu_xing\w*)\.png$/, size: [36, 36], draw: starSign(true) },
  { pattern: /\/tu_dian(\d*)\w*\.png$/, size: [20, 20], draw: dot },
  { pattern: /\/tu_gou\w*\.png$/, size: [44, 44], draw: (c) => thing('check-mark', c, 0.9) },
  { pattern: /\/tu_suo\w*\.png$/, size: [60, 60], draw: (c) => thing('locked', c, 0.9) },
  {
    pattern: /\/tu_(?:nan|nv)\.png$/,
    size: [36, 36],
    draw: (c) =>
      icon(
        c.path.includes('nan') ? 'male-sign' : 'female-sign',
        c.width / 2,
        c.height / 2,
        Math.min(c.width, c.height),
      ),
  },
  { pattern: /\/(?:tu_jdt|jdt|pro|progress|vscroll|hscroll)\w*\.png$/, size: [300, 24], draw: bar },
  { pattern: /\/(?:tu_di|di|bg|l_wbk|tu_kuang|kuang)\w*\.png$/, size: [200, 120], draw: panel },
  { pattern: /\/bt_\w*\.png$/, size: [280, 80], draw: chapterTitle },
  { pattern: /\/btn_\w*\.png$/, size: [96, 96], draw: roundButton },
  { pattern: /./, size: [100, 100], draw: (c) => thing(themeIcon(c.path), c, 0.86) },
];

/** Heads in round frames and chats: a person before a light ground. */
export function headPicture(canvas: Canvas): string {
  // The canvas is kept whole because portraitOf needs it too. The clip path has the fixed id
  // "head", which the group refers to, so the two have to be renamed together.
  const { width, height, random } = canvas;
  const light = random.pick(['#ffd9e8', '#d6e8ff', '#e4dcff', '#d8f6e4', '#fff0c4']);
  const ground = vertical(shade(light, 0.3), shade(light, -0.14));
  return `${ground.def}<clipPath id="head"><rect width="${width}" height="${height}" rx="${round(Math.min(width, height) * 0.2)}"/></clipPath><g clip-path="url(#head)"><rect width="${width}" height="${height}" fill="${ground.fill}"/>${portraitOf(canvas, canvas.path, 1)}</g>`;
}
