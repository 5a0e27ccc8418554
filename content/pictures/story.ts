/*
 * Turns a picture path into SVG text for the opening choice of artists, two stages, genre plates,
 * comic panels and chapter titles. A recipe pairs a path pattern with a size and a draw function,
 * and the draw function reads the captured digits from `match`, counted from 1, to pick its row in
 * the tables. The same tables supply paths to `storyPictures`, so an added panel or chapter
 * appears there too. Paints take their ids from the counter in svg.ts, and each paint's `def` has
 * to be part of the returned text or its fill points at nothing.
 */
import { guideSkins } from '../kit/look/guide';
import { tones } from '../kit/palette';
import { artists } from '../tables/people/artists';
import { firstArtists } from '../tables/people/firstArtists';
import { genres } from '../tables/records/records';
import { glow, skyline } from './backdrops';
import { portraitOf } from './icons';
import { concert } from './places';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { drawStage, performer } from './stage';
import { icon, round, shade, star, text, vertical } from './svg';

/**
 * The platforms in `stage` and `debut` are drawn with fixed coordinates for this 720 × 1600
 * canvas, so they do not follow a change here.
 */
const WIDTH = 720;
const HEIGHT = 1600;
/**
 * Keys into `tones`. Cards and tags take them modulo the length, so a fifth card is pink again.
 */
const colors = ['pink', 'orange', 'green', 'violet'] as const;

/**
 * Definition and rectangle travel together, so a scene can join the result straight into its
 * picture. Each call gets its own gradient id, which lets several washes stand in one picture.
 */
const wash = (width: number, height: number, ...stops: string[]): string => {
  const paint = vertical(...stops);
  return `${paint.def}<rect width="${width}" height="${height}" fill="${paint.fill}"/>`;
};

// The first artists.

const offer = (number: string) => firstArtists[(Number(number) - 1) % firstArtists.length];

/** A card with the portrait of an artist and her name. */
function card(canvas: Canvas): string {
  // The frame insets are fixed numbers for a card of 160 × 186. The portrait gets a canvas 48
  // lower than the card, here 138, which leaves the foot free for the name. The clip path has the
  // fixed id `face`, so one picture can hold only one card.
  const { match, width, height } = canvas;
  const [artist] = offer(match[1]);
  const { face, lip, edge } = tones[colors[(Number(match[1]) - 1) % colors.length]];
  const paint = vertical(face[0], face[1], face[2]);
  // Artist numbers count from 1, the array from 0.
  const name = artists[artist - 1][0];
  return [
    paint.def,
    `<rect x="3" y="6" width="${width - 6}" height="${height - 8}" rx="24" fill="${lip}" stroke="${edge}" stroke-width="4"/>`,
    `<rect x="6" y="4" width="${width - 12}" height="${height - 18}" rx="21" fill="${paint.fill}" stroke="#fff" stroke-width="4"/>`,
    `<clipPath id="face"><rect x="12" y="10" width="${width - 24}" height="${height - 60}" rx="16"/></clipPath>`,
    `<rect x="12" y="10" width="${width - 24}" height="${height - 60}" rx="16" fill="#fff" opacity="0.45"/>`,
    `<g clip-path="url(#face)" transform="translate(0 -2)">${portraitOf({ ...canvas, height: height - 48 }, `ui/icon/star_${artist}.png`, 1)}</g>`,
    text(name, width / 2, height - 34, { size: 28, stroke: edge, strokeWidth: 3.5 }),
  ].join('');
}

/**
 * The first item of an offer is the number of the artist; the items after it are her tags.
 */
function name({ match, width, height }: Canvas): string {
  const words = artists[offer(match[1])[0] - 1][0];
  const face = vertical('#ffffff', '#fff0b0', '#ffc93f');
  return `${face.def}${text(words, width / 2, height / 2, { size: height * 0.72, fill: face.fill, stroke: '#7a2a6a', strokeWidth: 6, spacing: 4 })}`;
}

function tag({ match, width, height }: Canvas): string {
  // Because the artist's number sits at index 0, tag 1 is simply index 1 and needs no shift. A tag
  // that is absent leaves a bare "#".
  const words = offer(match[1])[Number(match[2])] ?? '';
  // Adding both numbers gives the four tags of one artist four different colours: for artist 1
  // they are green, violet, pink and orange. The same tag of the next artist moves on by one
  // colour.
  const { face, edge } = tones[colors[(Number(match[2]) + Number(match[1])) % colors.length]];
  const paint = vertical(...face);
  return [
    paint.def,
    `<rect x="3" y="5" width="${width - 6}" height="${height - 10}" rx="${height / 2 - 5}" fill="${paint.fill}" stroke="#fff" stroke-width="4"/>`,
    text(`#${words}`, width / 2, height / 2, { size: 30, stroke: edge, strokeWidth: 3 }),
  ].join('');
}

/**
 * Three outlines on the same rectangle, widest and faintest first, so that the narrow bright one
 * ends on top of its own halo. The picture is 16 larger each way than a card.
 */
const chosen = ({ width, height }: Canvas): string =>
  [14, 9, 4]
    .map(
      (line, i) =>
        `<rect x="9" y="9" width="${width - 18}" height="${height - 18}" rx="28" fill="none" stroke="${['#ffe27a', '#ffd23f', '#fffbe0'][i]}" stroke-width="${line}" opacity="${[0.35, 0.8, 1][i]}"/>`,
    )
    .join('');

/**
 * The platform is a side wall from x 10 to 490, a darker lower edge and an ellipse on top. All
 * share the centre 250 and the radius 240, so they have to be moved together.
 */
const stage = ({ random }: Canvas): string =>
  [
    concert(random, HEIGHT, [880, 1420]),
    glow(250, 720, 330, '#fff0c0', 0.75),
    '<path d="M10 960V1006A240 46 0 0 0 490 1006V960Z" fill="#6a34c4"/><path d="M10 990V1006A240 46 0 0 0 490 1006V990A240 46 0 0 1 10 990Z" fill="#4a1c92"/><ellipse cx="250" cy="960" rx="240" ry="46" fill="#c79bff"/><ellipse cx="250" cy="958" rx="190" ry="36" fill="#fff" opacity="0.55"/>',
  ].join('');

/** A new artist comes on. */
const debut = ({ random }: Canvas): string =>
  [
    concert(random, HEIGHT, [890, 1330]),
    glow(360, 620, 380, '#fff0c0', 0.7),
    '<path d="M80 972V1022A280 54 0 0 0 640 1022V972Z" fill="#6a34c4"/><path d="M80 1004V1022A280 54 0 0 0 640 1022V1004A280 54 0 0 1 80 1004Z" fill="#4a1c92"/><ellipse cx="360" cy="972" rx="280" ry="54" fill="#b98cff"/><ellipse cx="360" cy="970" rx="210" ry="36" fill="#fff" opacity="0.5"/>',
  ].join('');

const fresh = ({ width, height }: Canvas): string =>
  `<g transform="rotate(-10 ${width / 2} ${height / 2})">${text('NEW!', width / 2, height / 2, { size: 52, fill: '#ffe93f', stroke: '#d8283c', strokeWidth: 8 })}</g>`;

/**
 * Runs parallel to `genreIcons` and `genres`: one index reads all three. A ninth genre needs a
 * colour and an icon as well, since `shade` cannot slice a missing colour.
 */
const genreColors = ['#c9503f', '#5aa06a', '#3a3a4a', '#c02a4a', '#f08a2a', '#d04fc0', '#5a5ad0', '#3fa8d8'];
const genreIcons = [
  'red-paper-lantern',
  'banjo',
  'billed-cap',
  'guitar',
  'microphone',
  'mirror-ball',
  'saxophone',
  'joystick',
];

function genre({ match, width, height }: Canvas): string {
  const i = (Number(match[1]) - 1) % genres.length;
  // The top is the genre's colour moved 45% of the way to white: #c9503f becomes #e19f95.
  const face = vertical(shade(genreColors[i], 0.45), genreColors[i]);
  return [
    face.def,
    `<rect x="2" y="2" width="${width - 4}" height="${height - 4}" rx="${height * 0.28}" fill="${face.fill}" stroke="#fff" stroke-width="4"/>`,
    icon(genreIcons[i], height * 0.55, height / 2, height * 0.74),
    text(genres[i], width * 0.63, height / 2, { size: height * 0.46, stroke: '#3a2350', strokeWidth: 3 }),
  ].join('');
}

// Comics, in panels of 645 × 280.

type Scene = (random: Random) => string;
/**
 * A tuple, not a plain array, because `wash(...PANEL, …)` must fill its two required number
 * parameters from the spread.
 */
const PANEL = [645, 280] as const;

const street: Scene = (random) =>
  wash(...PANEL, '#ffc48a', '#ff8fa8', '#b06ad0') +
  skyline(random, PANEL[0], 230, 170, '#5a3aa0', ['#ffe9a8', '#ffd0ec'], 5) +
  '<rect y="226" width="645" height="54" fill="#4a2f7a"/>';
const studio: Scene = (random) =>
  `${wash(...PANEL, '#3a1c70', '#7a3fc0', '#ff8ac0')}<g transform="translate(80 -40) scale(0.8)">${drawStage(random)}</g>`;
/**
 * Takes no random values, so the room looks the same in each panel that uses it.
 */
const office: Scene = () =>
  wash(...PANEL, '#ffe9c8', '#ffd0a0') +
  '<rect x="60" y="30" width="150" height="130" rx="10" fill="#bfe6ff" stroke="#fff" stroke-width="8"/><rect y="210" width="645" height="70" fill="#c98a5a"/><path d="M330 150H600V172H330ZM350 172V240M580 172V240" fill="#a8683a" stroke="#5a3420" stroke-width="7"/>';

/** What happens in each panel: the place, who is there, what is in the air, and the words. */
const panels: Record<
  string,
  [place: Scene, people: [string, Parameters<typeof performer>[1]][], thing: string, words: string]
> = {
  '1_1': [street, [['lead_1', 'wave']], 'optical-disk', '第一张唱片，上架啦！'],
  '1_2': [
    studio,
    [
      ['star_4', 'dance'],
      ['star_6', 'sing'],
    ],
    'musical-notes',
    '街头巷尾，都在哼同一段旋律。',
  ],
  '1_3': [office, [['npc_5', 'cheer']], 'chart-increasing', '“董事长！订单打爆了电话！”'],
  '1_4': [
    street,
    [
      ['lead_1', 'cheer'],
      ['npc_5', 'cheer'],
    ],
    'glowing-star',
    '这，只是一个开始。',
  ],
};
/**
 * Stands in for a panel without an entry of its own, such as `yjch2_1` in the list of pictures
 * below.
 */
const plain: (typeof panels)[string] = [studio, [['lead_1', 'wave']], 'sparkles', '未完待续……'];

function comic({ match, width, height, random }: Canvas): string {
  const [place, people, thing, words] = panels[match[1]] ?? plain;
  // Equal gaps between people and edges: one person stands at 322.5, two stand at 215 and 430.
  const step = width / (people.length + 1);
  // Allows 27 for each character of size 26, which suits full-width Chinese signs; ten characters
  // give a plate of 310. The icon's square begins at x 503, so up to 16 characters stay clear of
  // it. People are drawn after the icon, and the plate and frame after the people.
  const plate = 40 + words.length * 27;
  return [
    place(random),
    icon(thing, width - 92, 78, 100),
    ...people.map(([person, pose], i) => performer(person, pose, round(step * (i + 1)), height - 14, 0.33)),
    `<rect x="18" y="16" width="${plate}" height="52" rx="14" fill="#fffbe8" stroke="#4a2350" stroke-width="5"/>`,
    text(words, 18 + plate / 2, 42, { size: 26, fill: '#4a2350' }),
    `<rect x="4" y="4" width="${width - 8}" height="${height - 8}" rx="10" fill="none" stroke="#fff" stroke-width="8"/><rect x="1.5" y="1.5" width="${width - 3}" height="${height - 3}" rx="12" fill="none" stroke="#4a2350" stroke-width="3"/>`,
  ].join('');
}

// Chapters.

const chapters = ['梦想启航', '小有名气', '商海风云', '星光大道', '世界舞台'];
/**
 * Needs one numeral for each entry of `chapters`, whose length limits the index. Without it the
 * title would read "undefined" in the middle.
 */
const numbers = ['一', '二', '三', '四', '五'];

function chapter({ match, width, height }: Canvas): string {
  const i = (Number(match[2]) - 1) % chapters.length;
  // `zj` asks for the number and `bt` for the title: `tu_zj3` gives 第三章, `tu_bt3` gives 商海风云.
  const isNumber = match[1] === 'zj';
  const face = vertical('#ffffff', '#fff3b8', '#ffd23f');
  return `${face.def}${text(isNumber ? `第${numbers[i]}章` : chapters[i], width / 2, height / 2, { size: height * (isNumber ? 0.7 : 0.78), fill: face.fill, stroke: '#8a1a48', strokeWidth: 6, spacing: 6 })}`;
}

const seal = ({ width, height }: Canvas): string =>
  `<path d="${star(width / 2, height / 2, width * 0.46, 0.84, 18)}" fill="#ffd23f" stroke="#b0560a" stroke-width="5"/>${icon('camera', width / 2, height / 2, width * 0.5)}`;

/** Pictures of the story: the first artists, new ones, comics and chapters. */
export const storyRecipes: Recipe[] = [
  { pattern: /^ui\/kaichang\/btn_(\d)\.png$/, size: [160, 186], draw: card },
  { pattern: /^ui\/kaichang\/tu_mz(\d)\.png$/, size: [240, 84], draw: name },
  { pattern: /^ui\/kaichang\/tu_bq(\d)_(\d)\.png$/, size: [210, 70], draw: tag },
  { pattern: /^ui\/kaichang\/tu_xuanzhong\.png$/, size: [176, 202], draw: chosen },
  { pattern: /^ui\/kaichang\/tu_wutai\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: stage },
  { pattern: /^ui\/chouka\/tu_bj\.jpg$/, size: [WIDTH, HEIGHT], scaled: true, draw: debut },
  { pattern: /^ui\/chouka\/tu_xin\.png$/, size: [150, 90], draw: fresh },
  { pattern: /^ui\/icon\/qufeng_(\d)\.jpg$/, size: [170, 64], draw: genre },
  { pattern: /^ui\/manhua\/(\w+_\d+)\.jpg$/, size: PANEL, scaled: true, draw: comic },
  { pattern: /^ui\/juqing\/tu_(zj|bt)(\d)\.png$/, size: [400, 90], draw: chapter },
  { pattern: /^ui\/juqing\/tu_zhaopian\.png$/, size: [120, 120], draw: seal },
];

/**
 * Counts from 1 as the file names do, and flattens one level so that a callback may return several
 * paths. An artist yields six: card, name and four tags. The patterns above accept a single digit,
 * so these counts must stay below ten.
 */
const each = (count: number, path: (i: number) => string | string[]): string[] =>
  Array.from({ length: count }, (_, i) => path(i + 1)).flat();

/** Those whose paths the game puts together. */
export const storyPictures: string[] = [
  ...Object.keys(guideSkins),
  ...each(firstArtists.length, (i) => [
    `ui/kaichang/btn_${i}.png`,
    `ui/kaichang/tu_mz${i}.png`,
    ...each(4, (tag) => `ui/kaichang/tu_bq${i}_${tag}.png`),
  ]),
  ...each(genres.length, (i) => `ui/icon/qufeng_${i}.jpg`),
  ...each(chapters.length, (i) => [`ui/juqing/tu_zj${i}.png`, `ui/juqing/tu_bt${i}.png`]),
  ...Object.keys(panels).map((panel) => `ui/manhua/${panel}.jpg`),
  'ui/manhua/yjch2_1.jpg',
];
