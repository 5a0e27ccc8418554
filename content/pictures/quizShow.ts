/*
 * Draws the pictures of a quiz about records and the three game banners, as SVG content without an
 * outer element. Some functions take a Canvas and return markup at once; others first take
 * colours, words or a flag and return such a function. The recipe list calls those when the module
 * loads, so every entry holds a ready `draw`. The list of paths at the end repeats some of the
 * recipes' paths by hand, so a renamed picture must be changed in both places.
 */
import { sparkles } from './backdrops';
import { each, rect } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { icon, round, star, text } from './svg';

/**
 * `extra` goes into the tag as it stands, so it must be complete attributes. With 'none' as paint
 * the circle is only a ring, whose stroke comes from `extra` or from the group around it.
 */
const spot = (x: number, y: number, r: number, paint: string, extra = '') =>
  `<circle cx="${round(x)}" cy="${round(y)}" r="${round(r)}" fill="${paint}" ${extra}/>`;

/** A record player from above, without its record and arm. */
const recordPlayer = ({ width: w, height: h }: Canvas): string =>
  [
    rect(4, 12, w - 8, h - 16, ['#4a1f6c', '#2a1048'], 44),
    rect(4, 4, w - 8, h - 20, ['#ffd08a', '#f0784a', '#b8385c'], 44, 'stroke="#fff6d8" stroke-width="5"'),
    rect(22, 22, w - 44, h - 56, ['#8a2f6c', '#5c1c58'], 32),
    spot(w * 0.49, h * 0.5, h * 0.41, '#2a1048'),
    spot(w * 0.49, h * 0.5, h * 0.39, '#6a3fa0'),
    spot(w * 0.85, h * 0.12, 34, '#2a1048'),
    spot(w * 0.85, h * 0.12, 26, '#ffe9b8'),
    each(3, (i) => spot(w * 0.86, h * (0.72 + 0.08 * i), 11, ['#ff6d9c', '#ffe27a', '#8ae8ff'][i])),
  ].join('');

/**
 * A radius in pixels that does not follow the width. It fits the 300 pixel record: the rim is at
 * 148 and the innermost groove at 70, so the hole cuts into neither.
 */
const HOLE = 54;

/** A record without its middle, where the cover shows. */
const record = ({ width: w }: Canvas): string => {
  // `x` serves as both coordinates of the centre, which needs a square picture. A width of 300
  // gives a centre of 150 and a radius of 148, with 2 pixels left at the edge.
  const [x, r] = [w / 2, w / 2 - 2];
  // Two half arcs, out to the right and back, make a circle as path data. Both circles must sit in
  // one path, because the even-odd rule then leaves the inner one unpainted.
  const circle = (radius: number) =>
    `M${x - radius} ${x}a${radius} ${radius} 0 1 0 ${2 * radius} 0a${radius} ${radius} 0 1 0 ${-2 * radius} 0Z`;
  // The factors 0.82 and 0.57 are about the cosine and sine of 35 degrees, so the arc ends on the
  // rim. The two calls turn it by 34 and 214 degrees, half a turn apart, so the gleams lie
  // opposite each other.
  const shine = (turn: number) =>
    `<path d="M${x - 60} ${x}L${x - r} ${x}A${r} ${r} 0 0 1 ${x - r * 0.82} ${x - r * 0.57}L${x - 50} ${x - 34}Z" fill="#fff" opacity=".2" transform="rotate(${turn} ${x} ${x})"/>`;
  // The seven grooves run from radius 70 to 133, between hole and rim. The yellow ring comes after
  // the disc and covers its cut edge; inside it only the small pin is painted.
  return [
    `<path d="${circle(r)}${circle(HOLE)}" fill="#120a24" fill-rule="evenodd"/>`,
    `<g fill="none" stroke="#4a3c68" stroke-width="2">${each(7, (i) => spot(x, x, 70 + i * 10.5, 'none'))}</g>`,
    shine(34),
    shine(214),
    spot(x, x, HOLE, 'none', 'stroke="#ffe27a" stroke-width="6"'),
    spot(x, x, 7, '#ffffff', 'stroke="#120a24" stroke-width="3"'),
  ].join('');
};

/** It turns around its upper end. */
const arm = ({ width: w, height: h }: Canvas): string => {
  const x = w / 2;
  // The same line is drawn twice, 17 wide in dark and then 10 wide in light, which leaves an
  // outline of 3.5 pixels on each side. The three discs share one centre at 12% of the height, y
  // 30 of 250, and cover the start of the line.
  return [
    `<path d="M${x} ${h * 0.1}V${h * 0.74}L${x - 16} ${h - 26}" fill="none" stroke="#3a1c54" stroke-width="17" stroke-linecap="round" stroke-linejoin="round"/>`,
    `<path d="M${x} ${h * 0.1}V${h * 0.74}L${x - 16} ${h - 26}" fill="none" stroke="#e8e4f8" stroke-width="10" stroke-linecap="round" stroke-linejoin="round"/>`,
    `<rect x="${x - 32}" y="${h - 44}" width="30" height="40" rx="8" fill="#ff6d9c" stroke="#3a1c54" stroke-width="4" transform="rotate(20 ${x - 16} ${h - 24})"/>`,
    spot(x, h * 0.12, 25, '#3a1c54'),
    spot(x, h * 0.12, 20, '#ffc93f'),
    spot(x, h * 0.12, 8, '#fff6d8'),
  ].join('');
};

/**
 * The dark plate lies lower than the face and must come first. At a height of 100 it ends at y 98
 * and the face at 89, so a dark edge of about 9 pixels shows below.
 */
const button =
  ([light, main, dark]: readonly [string, string, string]) =>
  ({ width: w, height: h }: Canvas) =>
    [
      rect(4, 10, w - 8, h - 12, dark, h / 2 - 8),
      rect(4, 3, w - 8, h - 14, [light, main], h / 2 - 8, 'stroke="#ffffff" stroke-width="4"'),
    ].join('');

/**
 * Everything is measured from the width, so the picture has to be square. The tick is one stroke
 * through three points, the cross two separate strokes; both get their thickness from the same 11%
 * of the width.
 */
const mark =
  (isRight: boolean) =>
  ({ width: w }: Canvas) =>
    [
      spot(w / 2, w / 2 + 2, w / 2 - 3, '#2a1048'),
      spot(w / 2, w / 2, w / 2 - 5, isRight ? '#4cc552' : '#f4525c', 'stroke="#ffffff" stroke-width="5"'),
      `<path d="${isRight ? `M${w * 0.28} ${w * 0.52}L${w * 0.45} ${w * 0.68}L${w * 0.74} ${w * 0.34}` : `M${w * 0.33} ${w * 0.33}L${w * 0.67} ${w * 0.67}M${w * 0.67} ${w * 0.33}L${w * 0.33} ${w * 0.67}`}" fill="none" stroke="#fff" stroke-width="${w * 0.11}" stroke-linecap="round" stroke-linejoin="round"/>`,
    ].join('');

/**
 * The sparkles come first so that the words stay readable on top of them. Letters and outline
 * follow the height: 150 gives a size of 84 and an outline of 10.5.
 */
const result =
  (words: string, fill: string, edge: string) =>
  ({ width: w, height: h, random }: Canvas) =>
    [
      sparkles(random, 12, w, h, 10),
      text(words, w / 2, h / 2, { size: h * 0.56, fill, stroke: edge, strokeWidth: h * 0.07, spacing: 8 }),
    ].join('');

const versus = ({ width: w, height: h }: Canvas): string =>
  [
    `<path d="${star(w / 2, h / 2, h * 0.5, 0.62, 13)}" fill="#ffe27a" stroke="#ffffff" stroke-width="5"/>`,
    text('VS', w / 2, h / 2, { size: h * 0.5, fill: '#f4386c', stroke: '#ffffff', strokeWidth: 9 }),
  ].join('');

/** What each game of the park is about. */
const banners = [
  {
    sky: ['#4a6cf0', '#ff9ad0'],
    main: 'bomb',
    others: ['teddy-bear', 'balloon', 'ferris-wheel'],
    title: '欢乐射击',
  },
  {
    sky: ['#7a3ae0', '#ff7ac0'],
    main: 'studio-microphone',
    others: ['optical-disk', 'headphone', 'musical-notes'],
    title: '猜歌达人',
  },
  {
    sky: ['#1c9cc8', '#7af0c0'],
    main: 'drum',
    others: ['musical-keyboard', 'musical-note', 'guitar'],
    title: '节奏方格',
  },
] as const;

function banner({ match: [, number], width: w, height: h, random }: Canvas): string {
  // The pattern of this recipe admits only 1 to 3, which become rows 0 to 2. A fourth banner needs
  // a new row, a wider pattern and another number in `quizPictures`.
  const { sky, main, others, title } = banners[Number(number) - 1];
  // The twelve rays start behind the main icon and are 0.52 apart, 6.24 in all, which is nearly a
  // full turn of 6.28. Their length of 900 carries them past every edge of the 692 × 250 picture.
  // The main icon follows the three smaller ones, so it lies over them where they meet.
  return [
    rect(0, 0, w, h, sky),
    each(
      12,
      (i) =>
        `<path d="M${w * 0.76} ${h * 0.5}L${w * 0.76 + Math.cos(i * 0.52) * 900} ${h * 0.5 + Math.sin(i * 0.52) * 900}L${w * 0.76 + Math.cos(i * 0.52 + 0.24) * 900} ${h * 0.5 + Math.sin(i * 0.52 + 0.24) * 900}Z" fill="#fff" opacity=".14"/>`,
    ),
    sparkles(random, 20, w, h, 10),
    icon(others[0], w * 0.56, h * 0.62, 92),
    icon(others[1], w * 0.94, h * 0.3, 84),
    icon(others[2], w * 0.9, h * 0.78, 70),
    icon(main, w * 0.76, h * 0.5, 170),
    text(title, w * 0.25, h * 0.3, {
      size: 56,
      fill: '#fff6c8',
      stroke: '#3a1c74',
      strokeWidth: 8,
      spacing: 4,
    }),
  ].join('');
}

/**
 * The name is pattern source, so its dot must arrive escaped. The anchors at both ends keep
 * `tu_gou` from also taking `tu_gou2`.
 */
const of = (name: string) => new RegExp(`^ui/quweidati/${name}$`);

export const quizRecipes: Recipe[] = [
  { pattern: of('tu_changji\\.png'), size: [470, 380], draw: recordPlayer, scaled: true },
  { pattern: of('tu_chang\\.png'), size: [300, 300], draw: record, rigid: true },
  { pattern: of('tu_ba\\.png'), size: [70, 250], draw: arm, rigid: true },
  { pattern: of('tu_vs\\.png'), size: [200, 170], draw: versus, rigid: true },
  {
    pattern: of('tu_zhong\\.png'),
    size: [10, 60],
    // Width and height are written out here instead of being read from the Canvas, so they must be
    // changed together with `size`.
    draw: () => rect(0, 0, 10, 60, ['#ffffff', '#ffe27a', '#ffffff'], 5),
    rigid: true,
  },
  {
    pattern: of('tu_jd\\.png'),
    size: [364, 10],
    draw: () => rect(0, 0, 364, 10, ['#ffb04a', '#f0643c'], 5),
    rigid: true,
  },
  {
    pattern: of('btn_wd1\\.png'),
    size: [500, 100],
    draw: button(['#ffffff', '#e8dcff', '#7a52c8']),
    rigid: true,
  },
  {
    pattern: of('btn_zq\\.png'),
    size: [500, 100],
    draw: button(['#d8ffb8', '#7ad86a', '#2c8a44']),
    rigid: true,
  },
  {
    pattern: of('btn_cw\\.png'),
    size: [500, 100],
    draw: button(['#ffd8d0', '#ff8a80', '#b8304c']),
    rigid: true,
  },
  { pattern: of('tu_gou\\.png'), size: [76, 76], draw: mark(true), rigid: true },
  { pattern: of('tu_gou2\\.png'), size: [76, 76], draw: mark(false), rigid: true },
  { pattern: of('tu_cg\\.png'), size: [460, 150], draw: result('胜 利', '#ffe27a', '#a3320f'), rigid: true },
  { pattern: of('tu_sb\\.png'), size: [460, 150], draw: result('惜 败', '#d4e4ff', '#34406e'), rigid: true },
  {
    pattern: /^ui\/youleyuan\/tu_mtl\.png$/,
    size: [160, 160],
    // The width also gives the vertical centre, which works because the size is square.
    draw: ({ width: w }) => icon('ferris-wheel', w / 2, w / 2, w),
    rigid: true,
  },
  { pattern: /^ui\/youleyuan\/tu_([123])\.jpg$/, size: [692, 250], draw: banner, rigid: true },
];

/** Pictures that only the game's code names. */
export const quizPictures: string[] = [
  ...['btn_zq', 'btn_cw', 'tu_gou', 'tu_gou2', 'tu_sb'].map((name) => `ui/quweidati/${name}.png`),
  ...[1, 2, 3].map((i) => `ui/youleyuan/tu_${i}.jpg`),
];
