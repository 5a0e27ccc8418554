/*
 * Draws small pictures that many pages share: flying digits and words, sparks, notes, profession
 * badges, platforms, quality grounds and masks. Each recipe's pattern captures a number from the
 * path, and that number selects the text, the colour or the size. The signs all go through one
 * helper that fits words to the canvas it is given, so a row of digits is the same helper called
 * on ten narrow canvases. The exported list of names at the end has to stay in step with the first
 * patterns.
 */
import { qualities } from '../kit/palette';
import { glow } from './backdrops';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, text, vertical } from './svg';

/**
 * Reached with the picture's number less 11, so the order matters: 11 is the first word and 19 the
 * last.
 */
const attributes = ['声线', '舞蹈', '创作', '音准', '魅力', '能力', '销量', '粉丝', '经验'];
const tints = [
  '#ff7a9c',
  '#ffb636',
  '#5aa4f0',
  '#63cf55',
  '#c06ff0',
  '#ff8a2a',
  '#f2545b',
  '#ff8fd0',
  '#4fc4c4',
];

/** Letters or digits for numbers that fly. */
function sign(words: string, color: string, { width, height }: Canvas): string {
  // The fill runs from white to the full colour, and the outline is a darker shade of it.
  const face = vertical('#ffffff', shade(color, 0.5), color);
  // The height sets the size unless the words would be too wide. Two characters on 84 by 46 get
  // min(38.64, 63) = 38.64.
  const size = Math.min(height * 0.84, (width * 1.5) / Math.max(1, words.length));
  return `${face.def}${text(words, width / 2, height / 2, { size, fill: face.fill, stroke: shade(color, -0.5), strokeWidth: size * 0.11 })}`;
}

/**
 * Below 10 the number is shown as it is, 10 is the plus sign, and from 11 on it stands for a word.
 * The remainder starts the words again at 20.
 */
const flying = (number: string): string =>
  Number(number) < 10 ? number : Number(number) === 10 ? '+' : attributes[(Number(number) - 11) % 9];

/**
 * Words need 84 pixels; a single digit or the plus sign fits in 30.
 */
const flyingSize = (number: string) => [Number(number) > 10 ? 84 : 30, 46] as const;

/** Eighth notes in bright colours. */
const note = ({ match, width, height }: Canvas): string => {
  // The digit in the path is optional. An empty match counts as 1, so the plain name and number 1
  // have the same colour.
  const color = tints[Number(match[1] || 1) % tints.length];
  // The note is drawn around the origin in a space of 30 units; 48 pixels give a scale of 1.6.
  const scale = Math.min(width, height) / 30;
  return `<path transform="translate(${width / 2} ${height / 2}) scale(${round(scale)})" d="M-5 9V-10L9 -13V6A5 4 0 1 1 5 2.5V-6L-1 -4.7V9.5A5 4 0 1 1 -5 5.7Z" fill="${color}" stroke="#fff" stroke-width="1.6" stroke-linejoin="round"/>`;
};

/** A ground in the colours of a quality, behind people and cards. */
function qualityGround({ match, width, height }: Canvas): string {
  // Clamped to the qualities from 1 to 7: a 0 is drawn as 1, and an 8 or 9 as 7.
  const { field, rim, edge } =
    qualities[Math.min(7, Math.max(1, Number(match[1]))) as keyof typeof qualities];
  const ground = vertical(field[0], field[1], rim[1]);
  const size = Math.min(width, height);
  const shine = `<path d="${star(width * 0.8, height * 0.16, size * 0.1, 0.24, 4)}${star(width * 0.18, height * 0.3, size * 0.06, 0.24, 4)}" fill="#fff" opacity="0.7"/>`;
  // Half of the border's width lies outside the rectangle, so the inset of 1.5 keeps all 3 pixels
  // within the picture. The corner radius stops at 18: a size of 160 would otherwise give 22.4.
  return `${ground.def}<rect x="1.5" y="1.5" width="${width - 3}" height="${height - 3}" rx="${round(Math.min(18, size * 0.14))}" fill="${ground.fill}" stroke="${edge}" stroke-width="3"/>${shine}`;
}

const professions = ['microphone', 'ballet-shoes', 'guitar', 'glowing-star'];

function profession({ match, width, height }: Canvas): string {
  const size = Math.min(width, height);
  // Counts from 0, with 0 in the path treated as 1. Colour and icon use the same remainder by 4,
  // so they stay paired; 5 looks like 1.
  const kind = (Number(match[1]) || 1) - 1;
  const color = ['#ff6d9c', '#ffae2b', '#4b97ff', '#a06bf7'][kind % 4];
  return `<circle cx="${width / 2}" cy="${height / 2}" r="${size * 0.44}" fill="${color}" stroke="#fff" stroke-width="${size * 0.07}"/>${icon(professions[kind % 4], width / 2, height / 2, size * 0.6)}`;
}

/** A platform seen from the front, as people stand on it. */
const platform = ({ width, height }: Canvas): string => {
  const side = vertical('#b58cf0', '#6a3ad0');
  // At 260 by 90 the top is centred at y = 36 with a radius of 27. The side's lower curve reaches
  // 55.8 + 27 = 82.8, still inside the picture.
  const [x, y, r] = [width / 2, height * 0.4, height * 0.3];
  return `${side.def}<path d="M4 ${y}V${height * 0.62}A${x - 4} ${r} 0 0 0 ${width - 4} ${height * 0.62}V${y}Z" fill="${side.fill}" stroke="#4a2496" stroke-width="3"/><ellipse cx="${x}" cy="${y}" rx="${x - 4}" ry="${r}" fill="#e6d2ff" stroke="#4a2496" stroke-width="3"/><ellipse cx="${x}" cy="${y}" rx="${x * 0.72}" ry="${r * 0.66}" fill="#fff" opacity="0.6"/>`;
};

/** Digits and letters that fly, and signs that pages of many features share. */
export const commonRecipes: Recipe[] = [
  {
    pattern: /^scene\/common\/attri_(\d+)\.png$/,
    // The size depends on the number, so it is worked out from the match; the skipped first
    // element is the whole matched path.
    size: ([, n]) => flyingSize(n),
    draw: (c) => sign(flying(c.match[1]), tints[Math.max(0, Number(c.match[1]) - 10) % 9 || 1], c),
  },
  {
    pattern: /^scene\/common\/tu_yf(\d+)\.png$/,
    size: ([, n]) => flyingSize(n),
    draw: (c) => sign(flying(c.match[1]), '#ff6d9c', c),
  },
  {
    pattern: /^scene\/common\/(?:lizi_attri(\d+)|tu_lizi)\.png$/,
    size: [64, 64],
    // The name without a number counts as 12 and takes the second tint. A smaller white glow over
    // the coloured one makes the hot core.
    draw: ({ match, width }) => {
      const color = tints[Math.max(0, Number(match[1] ?? 12) - 11) % 9];
      return (
        glow(width / 2, width / 2, width / 2, color, 0.95) +
        glow(width / 2, width / 2, width * 0.26, '#ffffff', 1)
      );
    },
  },
  {
    /** Ten digits in a row, each in the same room. */
    pattern: /\/(?:font|shuzi|tu_sz)_?\w*\.png$/,
    size: [320, 44],
    // Each digit is drawn on a copy of the canvas a tenth as wide, then moved to its cell. At 320
    // wide digit 3 is centred in its own 32 pixels and shifted by 96.
    draw: (c) =>
      [...'0123456789']
        .map(
          (digit, i) =>
            `<g transform="translate(${(i * c.width) / 10} 0)">${sign(digit, '#ffae2b', { ...c, width: c.width / 10 })}</g>`,
        )
        .join(''),
  },
  { pattern: /\/tu_yinfu(\d?)\.png$/, size: [48, 48], draw: note },
  { pattern: /\/tu_sff?_?(\d)\.png$/, size: [44, 44], draw: profession },
  { pattern: /\/tu_taizi\d*\.png$/, size: [260, 90], draw: platform },
  { pattern: /\/tu_di_(?:zjj|zj|ds|ygmz|yr)(\d)(?:_1)?\.png$/, size: [160, 200], draw: qualityGround },
  {
    pattern: /\/image_mask_\w+\.png$/,
    size: [32, 32],
    // Without a fill attribute SVG paints black, so the whole area is opaque.
    draw: ({ width, height }) => `<rect width="${width}" height="${height}"/>`,
  },
];

/**
 * Two names for each number from 0 to 19, 40 in all. Up to 10 the second is the other kind of
 * digit or plus; from 11 on it is the spark that belongs to a word.
 */
export const flyingPictures: string[] = Array.from({ length: 20 }, (_, i) => [
  `scene/common/attri_${i}.png`,
  ...(i < 11 ? [`scene/common/tu_yf${i}.png`] : [`scene/common/lizi_attri${i}.png`]),
]).flat();
