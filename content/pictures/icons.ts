/*
 * Turns the file names of icons into SVG pictures. The recipes pair a pattern with a size and a
 * draw function; the captured name or number then selects a sticker, a coin, a puzzle piece, a
 * figure or a portrait. Most helpers measure from the shorter side of the canvas, so they work at
 * several sizes. Portraits depend on the bare file name instead of the random of the canvas, which
 * keeps a person the same across folders.
 */
import { cover } from './covers';
import { standing } from './figures';
import { gearRecipes } from './gear';
import { personRandom, personWish } from './people/cast';
import { portrait } from './people/portrait';
import type { Canvas, Recipe } from './recipe';
import { poses } from './stage';
import { hasIcon, icon, radial, round, shade, star, sticker, text, vertical } from './svg';

const middle = ({ width, height }: Canvas) => [width / 2, height / 2, Math.min(width, height)] as const;

/** A soft shadow under a thing that lies on a cell. */
const ground = (x: number, y: number, size: number) =>
  `<ellipse cx="${x}" cy="${round(y + size * 0.4)}" rx="${round(size * 0.3)}" ry="${round(size * 0.06)}" fill="#2a1840" opacity="0.2"/>`;

/** Cut out like a sticker, so that it stands out from paper and from night alike. */
export function thing(name: string, canvas: Canvas, share = 0.8): string {
  const [x, y, size] = middle(canvas);
  // The cap at 0.84 leaves room for the white outline. Cars ask for 0.95 and get 0.84: on 300 by
  // 160 that is an icon of 134.4 with an outline of 3.52.
  return sticker(icon(name, x, y - size * 0.02, size * Math.min(share, 0.84)), '#ffffff', size, size * 0.022);
}

const signs: Record<string, string> = {
  note: 'M-5 9V-10L9 -13V6A5 4 0 1 1 5 2.5V-6L-1 -4.7V9.5A5 4 0 1 1 -5 5.7Z',
  star: star(0, 0.5, 14),
};

/** A coin or token with a sign on it. */
function coin(color: string, sign: string, canvas: Canvas): string {
  const [x, y, size] = middle(canvas);
  const r = size * 0.38;
  const face = radial(shade(color, 0.55), color, shade(color, -0.15));
  const edge = shade(color, -0.45);
  const drawn = signs[sign];
  // A sign is tried as a path from signs, then as an icon, and at last written as text. So "note"
  // uses the path above and "XP" ends as letters. The paths are drawn around 0, 0 for a radius of
  // 20, hence the scale of r / 20.
  const inner = drawn
    ? `<path transform="translate(${x} ${y}) scale(${round(r / 20)})" d="${drawn}" fill="#fffbe8" stroke="${edge}" stroke-width="2.4" stroke-linejoin="round"/>`
    : hasIcon(sign)
      ? icon(sign, x, y, r * 1.25)
      : text(sign, x, y - r * 0.02, { size: r * 1.05, fill: '#fffbe8', stroke: edge, strokeWidth: r * 0.1 });
  return [
    face.def,
    ground(x, y, size),
    `<circle cx="${x}" cy="${y + r * 0.1}" r="${r}" fill="${edge}"/>`,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${face.fill}" stroke="${edge}" stroke-width="${size * 0.025}"/>`,
    `<circle cx="${x}" cy="${y}" r="${r * 0.8}" fill="none" stroke="${shade(color, 0.6)}" stroke-width="${size * 0.022}"/>`,
    inner,
    `<path d="M${x - r * 0.62} ${y - r * 0.42}Q${x - r * 0.4} ${y - r * 0.78} ${x} ${y - r * 0.82}" fill="none" stroke="#fff" stroke-width="${size * 0.04}" stroke-linecap="round" opacity="0.75"/>`,
  ].join('');
}

/** The picture of a part: the whole thing on a torn piece of puzzle. */
function fragment(inner: string, canvas: Canvas, color = '#8fb8ff'): string {
  const [x, y, size] = middle(canvas);
  const s = size / 100;
  const paint = vertical(shade(color, 0.55), color);
  // Drawn around 0, 0 for a canvas of 100 and scaled by s. The inner picture stays outside that
  // group, since it is already in canvas coordinates.
  const piece = 'M-34 -34H-8C-14 -50 14 -50 8 -34H34V-8C50 -14 50 14 34 8V34H-34Z';
  return `${paint.def}<g transform="translate(${x} ${y}) scale(${round(s)})"><path d="${piece}" fill="${paint.fill}" stroke="${shade(color, -0.4)}" stroke-width="4" stroke-linejoin="round"/></g>${inner}`;
}

/**
 * This table is asked before things, so an item listed in both would come out as a coin.
 */
const coins: Record<string, [color: string, sign: string]> = {
  item_2: ['#ffc53a', 'note'],
  item_3: ['#7ed957', 'XP'],
  item_5: ['#ff9a3c', '分'],
  item_10: ['#f07a5a', '贡'],
  item_11: ['#ff8fb0', 'red-heart'],
  item_12: ['#b98cf0', 'microphone'],
  item_14: ['#ff9ad0', 'star'],
  item_16: ['#5ac8e8', 'note'],
  item_29: ['#e8a64a', '拍'],
  item_30: ['#9fb2c8', 'wheel'],
  item_31: ['#ff7a8a', '7'],
  item_33: ['#e0566a', '筹'],
  item_36: ['#7a6ff0', 'DJ'],
  item_37: ['#57b8f0', '募'],
  item_38: ['#c06ff0', 'crown'],
  item_40: ['#4ac08a', '股'],
};

const things: Record<string, string> = {
  item_1: 'gem-stone',
  item_4: 'optical-disk',
  item_6: 'wrapped-gift',
  item_8: 'page-with-curl',
  item_17: 'high-voltage',
  item_18: 'fountain-pen',
  item_19: 'dollar-banknote',
  item_27: 'receipt',
  item_28: 'magic-wand',
  item_32: 'handshake',
  item_35: 'control-knobs',
  item_71: 'money-bag',
  item_92: 'snowflake',
  item_93: 'water-pistol',
  item_155: 'droplet',
  item_156: 'sweat-droplets',
  item_743: 'rolled-up-newspaper',
};

const cars = [
  'automobile',
  'sport-utility-vehicle',
  'oncoming-automobile',
  'taxi',
  'motorcycle',
  'minibus',
  'pickup-truck',
  'racing-car',
];
const clothes = [
  'dress',
  'kimono',
  'coat',
  'jeans',
  't-shirt',
  'necktie',
  'sari',
  'martial-arts-uniform',
  'womans-clothes',
  'running-shirt',
  'lab-coat',
  'bikini',
];

/**
 * Numbers start at 1 and wrap around. With eight cars, "8" gives the last, "9" the first again,
 * and "0" also the last, because the added length keeps the index from going negative. A longer
 * list changes what the wrapped numbers show.
 */
const nth = (list: string[], number: string): string =>
  list[(Number(number) - 1 + list.length) % list.length];

export const carSign = (number: string): string => nth(cars, number);

const small = { size: [100, 100] as const };
const person = { size: [200, 200] as const };

/** "ui/icon/": items, people, records and all else that the tables name. */
export const iconRecipes: Recipe[] = [
  { ...small, pattern: /\/wp_([\w-]+)\.png$/, draw: (c) => thing(c.match[1], c) },
  {
    ...small,
    pattern: /\/sp_([\w-]+)\.png$/,
    draw: (c) =>
      fragment(icon(c.match[1], c.width / 2, c.height * 0.52, Math.min(c.width, c.height) * 0.5), c),
  },
  {
    ...small,
    pattern: /\/(?:ht|tx)_((?:star|daoshi|yg)_\d+)\.png$/,
    // The prefix is dropped and a plain path rebuilt, so ht_star_3.png shows the same person as
    // star_3.png, at 62% of the size on a piece of puzzle.
    draw: (c) =>
      fragment(
        portraitOf(c, `ui/icon/${c.match[1]}.png`, 0.62),
        c,
        c.match[1].startsWith('star') ? '#ffb4d0' : '#9fd8ff',
      ),
  },
  {
    ...small,
    pattern: /\/(item_\d+)\.png$/,
    draw: (c) => {
      const name = c.match[1];
      // An item that neither table knows becomes a wrapped gift, so a new number still gets a
      // picture.
      return coins[name] ? coin(...coins[name], c) : thing(things[name] ?? 'wrapped-gift', c);
    },
  },
  { size: [240, 240], pattern: /\/(?:cp|music|zj)_?\d*[\w]*\.(?:jpg|png)$/, draw: cover },
  {
    size: [300, 160],
    pattern: /\/(?:car|qc)_?(\d+)\.png$/,
    draw: (c) => thing(carSign(c.match[1]), c, 0.95),
  },
  { ...small, pattern: /\/(?:yf|cloth)_?(\d+)\.png$/, draw: (c) => thing(nth(clothes, c.match[1]), c) },
  ...gearRecipes,
  {
    size: [180, 240],
    pattern: /\/yz_(star_\w+)\.png$/,
    draw: (c) => standing(c.match[1], poses.stand, c.width, c.height),
  },
  {
    ...person,
    pattern: /\/(?:lead|leadtx|star|daoshi|yg|npc|head|dog|robot)_?\w*\.(?:png|jpg)$/,
    draw: (c) => portraitOf(c, c.path, 1),
  },
];

/** The same person wherever the name appears, whatever the folder. */
export function portraitOf(canvas: Canvas, path: string, share: number): string {
  const { width, height } = canvas;
  // Takes away the folder and the extension: ui/icon/star_3.png becomes star_3. Both the random
  // and the wishes for the portrait come from this name, so renaming a file changes the face.
  const name = path.replace(/^.*\/|\.\w+$/g, '');
  const size = Math.min(width, height) * share;
  const body = portrait(personRandom(name), size, size, personWish(name));
  // At full share the portrait stands on the lower edge of the canvas. A smaller one sits slightly
  // below the middle: 62 on a canvas of 100 is moved by 19 across and 38 * 0.55 = 20.9 down.
  return `<g transform="translate(${round((width - size) / 2)} ${round(share < 1 ? (height - size) * 0.55 : height - size)})">${body}</g>`;
}
