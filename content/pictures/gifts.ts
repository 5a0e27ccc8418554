/*
 * Draws the pictures of the gift packs. One Look per gift feeds its entrance banner, page banner,
 * tab and title, so a gift keeps its colour and things throughout. The entrance pictures look a
 * name up in gifts directly, while the page pictures go through giftOf, which first replaces the
 * names listed in others. The medals of the privileges and the packs of a day have small tables of
 * their own. Tabs and lettering are drawn by the functions of the funds.
 */
import { type ToneName, tones } from '../kit/palette';
import { tb_lb_mrlb } from '../tables/items/gifts';
import { beams, glow, sparkles } from './backdrops';
import { drawTab, words } from './funds';
import type { Canvas, Recipe } from './recipe';
import { icon, shade, sticker, text, vertical } from './svg';

/**
 * Everything the pictures of one gift share. tone colours the ground and the tab, and the first of
 * signs is also the icon of the tab.
 */
interface Look {
  tone: ToneName;
  /** The largest thing first. */
  signs: readonly string[];
  title: string;
  /**
   * Drawn on wide banners with a title. Gifts with a tab get a narrow entrance picture, so theirs
   * does not appear.
   */
  line: string;
  /**
   * Its presence also sets the size of the entrance picture: 340 wide with a tab, 692 without.
   */
  tab?: string;
}

const look = (tone: ToneName, title: string, line: string, signs: readonly string[], tab?: string): Look => ({
  tone,
  title,
  line,
  signs,
  tab,
});

/** The gifts by the letters in the names of their pictures. */
const gifts: Readonly<Record<string, Look>> = {
  mrlb: look('orange', '每日礼包', '天天有惊喜，免费也能领', ['wrapped-gift', 'gem-stone', 'coin']),
  tqlb: look('violet', '特权礼包', '尊享特权，快人一步', ['crown', 'gem-stone', 'glowing-star']),
  mrcz: look('green', '每日充值', '今日小充，豪礼相送', ['money-bag', 'gem-stone', 'coin']),
  czlb: look('pink', '充值礼包', '连充累充，重重有礼', ['gem-stone', 'wrapped-gift', 'coin']),
  yrlb: look('pink', '艺人礼包', '限时限量，助力成名', ['microphone', 'glowing-star', 'ticket'], '艺人'),
  dslb: look('green', '导师礼包', '名师到位，事半功倍', ['graduation-cap', 'scroll', 'open-book'], '导师'),
  zylb: look('blue', '资源礼包', '物资充足，创作无忧', ['optical-disk', 'fountain-pen', 'package'], '资源'),
  zjlb: look('amber', '座驾礼包', '豪车出行，格外有面子', ['racing-car', 'trophy', 'coin'], '座驾'),
  ljlb: look('violet', '累计充值', '', ['money-bag'], '累充'),
  lxcz: look('orange', '连续充值', '', ['spiral-calendar'], '连充'),
};
/** The same gifts, as other pictures call them. */
const others: Readonly<Record<string, string>> = { ljcz: 'ljlb', lclb: 'ljlb', mrcz: 'lxcz' };

/** Things in a shower of light, and a title where there is room for one. */
function banner({ tone, signs, title, line }: Look, canvas: Canvas, isTitled: boolean): string {
  const { width, height, random } = canvas;
  const { face, edge, lip } = tones[tone];
  // 692 by 200 is wide, since 692 is more than 400; 340 by 200 is not, and has no room for the
  // line.
  const isWide = width > 2 * height;
  const ground = vertical(shade(face[0], 0.1), lip, edge);
  // Middle and size of the main thing, kept to the right because the title stands on the left:
  // about 540, 96 and 132 on the wide banner, 245, 72 and 100 on the narrow one.
  const [x, y, side] = isWide
    ? [width * 0.78, height * 0.48, height * 0.66]
    : [width * 0.72, height * 0.36, height * 0.5];
  // Some gifts have a single sign. left and right are then undefined and are left out below.
  const [main, left, right] = signs;
  const size = isWide ? height * 0.3 : height * 0.2;
  // Measures the room for the title, 272 by 80 on the wide banner. Four letters then get 80 * 0.68
  // = 54.4 from words.
  const letters = isWide ? height : height * 0.92;
  // The things at the sides come before the main one, which may overlap them, and the frame comes
  // last so that nothing covers it.
  return [
    ground.def,
    `<rect width="${width}" height="${height}" fill="${ground.fill}"/>`,
    beams(x, -height * 0.3, height * 2, ['#ffffff', '#fff0b0'], 9, 2.6),
    glow(x, y, height * 0.7, '#fff6c8', 0.85),
    sparkles(random, isWide ? 26 : 14, width, height, 9),
    left ? sticker(icon(left, x - side * 0.62, y + side * 0.34, size * 1.1), '#ffffff', size) : '',
    right ? sticker(icon(right, x + side * 0.56, y + side * 0.36, size), '#ffffff', size) : '',
    sticker(icon(main, x, y, side), '#ffffff', side, side * 0.03),
    isTitled
      ? `<g transform="translate(${isWide ? 28 : 12} ${isWide ? height * 0.2 : height * 0.34})">${words(title, { ...canvas, width: letters * 1.36, height: letters * 0.4 }, undefined, shade(edge, -0.45))}</g>`
      : '',
    isTitled && isWide
      ? text(line, 34, height * 0.74, {
          size: 26,
          anchor: 'start',
          stroke: shade(edge, -0.4),
          strokeWidth: 3,
        })
      : '',
    `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" fill="none" stroke="#ffe9a0" stroke-width="6"/>`,
  ].join('');
}

/** What a privilege is for, on a medal. */
const privileges: Readonly<Record<string, readonly [sign: string, tone: ToneName]>> = {
  tu_gonglue: ['chess-pawn', 'violet'],
  tu_luyin: ['studio-microphone', 'blue'],
  tu_tonggao: ['loudspeaker', 'pink'],
};

function medal({ match, width, height }: Canvas): string {
  // The captured name includes tu_ and has to be a key of privileges.
  const [sign, tone] = privileges[match[1]];
  const { face, edge, lip } = tones[tone];
  // The 4 keeps the rim off the border: a picture of 170 gives a radius of 81, and the coloured
  // ground fills 0.86 of it.
  const [x, y, r] = [width / 2, height / 2, Math.min(width, height) / 2 - 4];
  const [rim, ground] = [vertical('#fff6c0', '#ffc23a', '#e8860c'), vertical(face[0], lip, edge)];
  return [
    rim.def,
    ground.def,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="${rim.fill}"/><circle cx="${x}" cy="${y}" r="${r * 0.86}" fill="${ground.fill}"/>`,
    glow(x, y, r * 0.8, '#ffffff', 0.6),
    icon(sign, x, y + r * 0.04, r * 1.05),
    icon('crown', x, y - r * 0.76, r * 0.5),
  ].join('');
}

/** The packs of a day, from the smallest to the richest. */
const packs = ['wrapped-gift', 'optical-disk', 'sports-medal', 'glowing-star'];

/**
 * The digit counts from 0, one less than the id of the row. Pack 0 is the bare gift; the others
 * carry a small sign at the lower right.
 */
function pack({ match, width, height }: Canvas): string {
  const place = Number(match[1]);
  const side = Math.min(width, height);
  const [x, y] = [width / 2, height / 2];
  const gift = sticker(icon('wrapped-gift', x, y, side * 0.74), '#ffffff', side, side * 0.02);
  // The remainder keeps the index inside packs, so a fifth pack would start again with the first
  // sign.
  const sign = icon(packs[place % packs.length], x + side * 0.26, y + side * 0.24, side * 0.36);
  return glow(x, y, side * 0.5, '#fff0a0', 0.9) + gift + (place ? sticker(sign, '#ffffff', side * 0.5) : '');
}

/**
 * The aliases go first, and that matters for mrcz: it is a gift of its own, 每日充值, on the entrance
 * picture, but on the page pictures it stands for lxcz, 连续充值.
 */
const giftOf = ({ match }: Canvas) => gifts[others[match[1]] ?? match[1]];

export const giftRecipes: Recipe[] = [
  {
    pattern: /^ui\/libaorukou\/tu_rk_(\w+)\.jpg$/,
    // The size depends on the captured name, so the name must be in gifts before anything is
    // drawn.
    size: ([, name]) => (gifts[name].tab ? [340, 200] : [692, 200]),
    draw: (canvas) => banner(gifts[canvas.match[1]], canvas, true),
    rigid: true,
  },
  {
    pattern: /^ui\/houtailibao\/tu_(\w+)\.jpg$/,
    size: [692, 200],
    // Without a title, so neither the title nor the line is drawn even though the banner is wide.
    draw: (canvas) => banner(giftOf(canvas), canvas, false),
    rigid: true,
  },
  {
    pattern: /^ui\/houtailibao\/btn_(\w+)\.png$/,
    size: [131, 136],
    draw: (canvas) => {
      // tab is optional in Look but drawTab needs text, hence the empty default.
      const { tab = '', signs, tone } = giftOf(canvas);
      return drawTab([tab, signs[0], tone], canvas);
    },
    rigid: true,
  },
  {
    pattern: /^ui\/houtailibao\/bt_(\w+)\.png$/,
    size: [300, 74],
    draw: (canvas) => words(giftOf(canvas).title, canvas),
  },
  { pattern: /^ui\/tequanlibao\/(tu_[a-z]{3,})\.png$/, size: [170, 170], draw: medal, rigid: true },
  { pattern: /^ui\/meirilibao\/tu_qmlb(\d)_1\.png$/, size: [200, 160], draw: pack, rigid: true },
];

/**
 * These go by one name in all four groups of paths below. The two recharge gifts do not: ljlb is
 * also ljcz and lclb, and lxcz is also mrcz, so they are written out for each group.
 */
const tabbed = ['yrlb', 'dslb', 'zylb', 'zjlb'];

/** Those whose paths the game puts together. */
export const giftPictures: string[] = [
  ...['mrlb', 'tqlb', 'mrcz', 'czlb', ...tabbed].map((name) => `ui/libaorukou/tu_rk_${name}.jpg`),
  ...[...tabbed, 'ljlb', 'lxcz'].map((name) => `ui/houtailibao/btn_${name}.png`),
  ...[...tabbed, 'ljcz', 'mrcz'].map((name) => `ui/houtailibao/tu_${name}.jpg`),
  ...[...tabbed, 'lclb', 'lxcz'].map((name) => `ui/houtailibao/bt_${name}.png`),
  ...tb_lb_mrlb.rows.map(({ id }) => `ui/meirilibao/tu_qmlb${id - 1}_1.png`),
];
