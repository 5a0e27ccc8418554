/*
 * Draws the pictures of the star funds as SVG text: tabs, titles, grade buttons, captions,
 * backgrounds, and the people and cars the funds are for. A recipe in fundRecipes ties a path
 * pattern to a size and a draw function, and what the pattern captures, read from match, picks a
 * row in one of the tables here. The patterns admit more names than the tables hold, so a key has
 * to be in its table before its path is drawn. fundPictures builds its paths from the same tables,
 * so a new title, caption or kind also adds its pictures to that list.
 */
import { type ToneName, tones } from '../kit/palette';
import { tb_star_jijin } from '../tables/items/starFunds';
import { beams, glow, sparkles } from './backdrops';
import { standing } from './figures';
import { carSign, thing } from './icons';
import { each } from './placeParts';
import { drawPlace } from './places';
import type { Canvas, Recipe } from './recipe';
import { poses } from './stage';
import { icon, round, shade, text, vertical } from './svg';

/** The tabs of the fund hall: what stands on them, what they show, and their colour. */
const tabs: Record<string, TabLook> = {
  qypp: ['品牌', 'crown', 'violet'],
  zsjj: ['钻石', 'gem-stone', 'blue'],
  yrjj: ['艺人', 'glowing-star', 'pink'],
  ygjj: ['员工', 'briefcase', 'orange'],
  dsjj: ['导师', 'graduation-cap', 'green'],
  zjjj: ['座驾', 'racing-car', 'amber'],
};
/**
 * Each key also becomes a bt_ path in fundPictures. ygjj has a tab above but no title, so no
 * bt_ygjj.png is listed.
 */
const titles: Record<string, string> = {
  qypp: '企业品牌通行证',
  zsjj: '钻石基金',
  yrjj: '明星基金',
  dsjj: '导师基金',
  zjjj: '座驾基金',
};

/**
 * Read by position: sign goes to icon, and tone picks the face, edge and lip colours. The gift
 * tabs fill this tuple too, so a change of order has to be made there as well.
 */
type TabLook = readonly [words: string, sign: string, tone: ToneName];

/**
 * Stacks three rounded plates, the darkest role at the back. In a tab of 96 by 96 the edge ends at
 * 94, the lip at 88 and the face at 84, so strips of 6 and 4 stay visible at the bottom and the
 * tab looks raised. Shine, icon and words come last because SVG paints later elements over earlier
 * ones.
 */
export function drawTab([words, sign, tone]: TabLook, { width, height }: Canvas): string {
  const { face, edge, lip } = tones[tone];
  const paint = vertical(...face);
  return [
    paint.def,
    `<rect x="2" y="6" width="${width - 4}" height="${height - 8}" rx="22" fill="${edge}"/>`,
    `<rect x="2" y="2" width="${width - 4}" height="${height - 10}" rx="22" fill="${lip}"/>`,
    `<rect x="5" y="4" width="${width - 10}" height="${height - 16}" rx="19" fill="${paint.fill}"/>`,
    `<ellipse cx="${width / 2}" cy="${height * 0.2}" rx="${width * 0.36}" ry="${height * 0.1}" fill="#fff" opacity="0.35"/>`,
    icon(sign, width / 2, height * 0.37, height * 0.5),
    text(words, width / 2, height * 0.74, { size: width * 0.26, stroke: edge, strokeWidth: width * 0.036 }),
  ].join('');
}

/** Light around the chosen tab. */
const chosen = ({ width, height }: Canvas): string =>
  each(
    4,
    (i) =>
      `<rect x="${4 + 2 * i}" y="${6 + 2 * i}" width="${width - 8 - 4 * i}" height="${height - 12 - 4 * i}" rx="${32 - 2 * i}" fill="none" stroke="${i === 3 ? '#ffffff' : '#ffd84a'}" stroke-width="4" opacity="${0.3 + 0.23 * i}"/>`,
  );

/** Golden letters with a dark edge. */
export function words(
  line: string,
  { width, height }: Canvas,
  colors = ['#ffffff', '#fff0a8', '#ffb936'],
  edge = '#5a1c74',
) {
  // Counts every character as one square as wide as it is high, which suits Chinese letters, and
  // lets the tighter of height and width win. On 360 by 74, seven letters get 338.4 / 7 = 48.3 and
  // four letters stop at 74 * 0.68 = 50.3. An empty line divides by zero, which gives Infinity, so
  // the height decides.
  const size = Math.min(height * 0.68, (width * 0.94) / line.length);
  const face = vertical(...colors);
  return `${face.def}${text(line, width / 2, height / 2, { size, fill: face.fill, stroke: edge, strokeWidth: size * 0.1 })}`;
}

/** The kinds of star funds as their pictures number them, with the place where each is at home. */
const kinds = [
  ['艺人', 'bg_live'],
  ['导师', 'bg_warm'],
  ['员工', 'bg_office'],
  ['座驾', 'bg_street'],
] as const;
/**
 * Picture numbers start at 1, so '1' gives the first row. A number outside 1 to 4 gives undefined,
 * and the callers take the result apart without asking.
 */
const kindOf = (number: string | number) => kinds[Number(number) - 1];
/**
 * Odd picture numbers take the first grade and even ones the second, so the order of these two
 * rows matters. The colours run from top to bottom.
 */
const grades = [
  { name: '金装', colors: ['#fffbe0', '#ffd84a', '#f08a1c'], edge: '#8a3a08' },
  { name: '红钻', colors: ['#fff0f4', '#ff7a9c', '#d0205c'], edge: '#6a0c34' },
];

/**
 * The light, the beams and the bright disc use fixed coordinates around x = 421, right of the
 * middle, so they fit the 720 by 1600 of the recipe and do not follow another size.
 */
const home = ({ match, ...canvas }: Canvas): string => {
  const { width, height, random } = canvas;
  // The name of the kind is skipped; the second entry becomes the file name under which drawPlace
  // is asked for the background.
  const [, place] = kindOf(match[1]);
  // Darkens the place at the top and still more at the bottom, and leaves it nearly untouched
  // between, where the light falls.
  const dusk = vertical('#1c0a3c/.35', '#1c0a3c/0', '#1c0a3c/.1', '#1c0a3c/.75');
  return [
    drawPlace({ ...canvas, match, path: `ui/jijin/${place}.jpg` }),
    dusk.def,
    `<rect width="${width}" height="${height}" fill="${dusk.fill}"/>`,
    glow(421, 560, 330, '#fff3c8', 0.75),
    beams(421, 60, 800, ['#ffffff', '#ffe9a0'], 5, 0.9),
    `<ellipse cx="421" cy="800" rx="250" ry="42" fill="#2a1248" opacity="0.35"/><ellipse cx="421" cy="790" rx="240" ry="40" fill="#fff3c8"/><ellipse cx="421" cy="784" rx="206" ry="30" fill="#ffffff"/>`,
    sparkles(random, 40, width, 800, 10),
  ].join('');
};

/** A grade to choose, in its three looks; a head stands on it. */
function gradeTab({ match, width, height }: Canvas): string {
  // Buttons run through the grades in turn: 3 gives (3 - 1) % 2 = 0, the first grade, and 4 gives
  // the second.
  const { name, colors, edge } = grades[(Number(match[1]) - 1) % 2];
  // The three looks lie one below the other in a single picture, so a height of 540 gives each
  // 180, starting at 0, 180 and 360.
  const high = height / 3;
  return each(3, (state) => {
    const isChosen = state === 2;
    // The first two looks get the same shaded colours and come out alike; the third alone has the
    // full colours and the thick white rim.
    const paint = vertical(...(isChosen ? colors : colors.map((color) => shade(color, -0.3))));
    return [
      `<g transform="translate(0 ${round(state * high)})">`,
      paint.def,
      `<rect x="5" y="5" width="${width - 10}" height="${high - 10}" rx="24" fill="${paint.fill}" stroke="${isChosen ? '#ffffff' : edge}" stroke-width="${isChosen ? 7 : 4}"/>`,
      `<rect x="12" y="${high - 50}" width="${width - 24}" height="38" rx="17" fill="${edge}"/>`,
      text(name, width / 2, high - 31, { size: 26 }),
      '</g>',
    ].join('');
  });
}

/** Small words over a reward. */
const captions: Record<string, string> = { ljhd: '立即获得', ljkd: '累计可得', jrjl: '今日奖励' };

/**
 * The corner radius is half the height of the inset plate, 16 for a picture 34 high, so both ends
 * are half circles.
 */
function caption({ match, width, height }: Canvas): string {
  const paint = vertical('#ff9ac4', '#e8487c');
  return `${paint.def}<rect x="1" y="1" width="${width - 2}" height="${height - 2}" rx="${height / 2 - 1}" fill="${paint.fill}"/>${text(captions[match[1]], width / 2, height / 2, { size: 24 })}`;
}

/**
 * A plate with a point at the left and the right. The inset of 3 leaves room for the outer half of
 * the stroke, which is 2 wide. '2' gives the full amber, any other digit the shaded violet.
 */
function level({ match, width, height }: Canvas): string {
  const { face, edge } = tones[match[1] === '2' ? 'amber' : 'violet'];
  const paint = vertical(...(match[1] === '2' ? face : face.map((color) => shade(color, 0.35))));
  return `${paint.def}<path d="M${width * 0.14} 3H${width * 0.86}L${width - 3} ${height / 2}L${width * 0.86} ${height - 3}H${width * 0.14}L3 ${height / 2}Z" fill="${paint.fill}" stroke="${edge}" stroke-width="4" stroke-linejoin="round"/>`;
}

function dot({ match, width, height }: Canvas): string {
  const isReached = match[1] === '2';
  // The circle is drawn 2 smaller than this, so that its stroke of 4 ends exactly at the border of
  // the picture: 14 becomes 12 plus 2.
  const r = Math.min(width, height) / 2;
  return `<circle cx="${width / 2}" cy="${height / 2}" r="${r - 2}" fill="${isReached ? '#ffc83a' : '#cbbfe0'}" stroke="#fff" stroke-width="4"/>${isReached ? `<circle cx="${width / 2 - r * 0.2}" cy="${height / 2 - r * 0.25}" r="${r * 0.2}" fill="#fff"/>` : ''}`;
}

const folder = 'ui\\/yirenjijin\\/';
/**
 * The name is the source of a pattern and not plain text, so dots and digits in it need doubled
 * backslashes. The anchors make the whole path match.
 */
const of = (name: string) => new RegExp(`^${folder}${name}$`);

/**
 * No path fits two of these patterns, since each differs in its folder, its literal letters or its
 * ending, so their order has no effect.
 */
export const fundRecipes: Recipe[] = [
  {
    pattern: /^ui\/jijin\/btn_(\w{4})\.png$/,
    size: [96, 96],
    draw: (canvas) => drawTab(tabs[canvas.match[1]], canvas),
  },
  { pattern: /^ui\/jijin\/tu_xuan\.png$/, size: [122, 126], draw: chosen },
  {
    pattern: /^ui\/jijin\/bt_(\w{4})\.png$/,
    size: [360, 74],
    draw: (canvas) => words(titles[canvas.match[1]], canvas),
  },
  { pattern: /^ui\/qiyepinpai\/tu_dj(\d)\.png$/, size: [96, 52], draw: level },
  { pattern: /^ui\/qiyepinpai\/tu_dian(\d)\.png$/, size: [28, 28], draw: dot },
  { pattern: of('tu_di(\\d)\\.jpg'), size: [720, 1600], draw: home, rigid: true },
  { pattern: of('btn_(\\d)\\.png'), size: [140, 540], draw: gradeTab, rigid: true },
  {
    pattern: of('tu_zi0_(\\d)\\.png'),
    size: [240, 48],
    // Seven characters on a width of 240 give 225.6 / 7 = 32.2, just under the limit of 32.6 set
    // by the height. The edge colour stays the default of words.
    draw: (canvas) => words(`${kindOf(canvas.match[1])[0]}14天豪礼`, canvas, ['#ffffff', '#ffe9f4']),
  },
  {
    pattern: of('tu_zi(\\d)\\.png'),
    size: [300, 64],
    draw: (canvas) => {
      // Two numbers in a row share a kind and differ in grade: 5 gives the first grade and kind 3,
      // so 金装员工基金, and 8 gives the second grade and kind 4, so 红钻座驾基金.
      const number = Number(canvas.match[1]);
      const { name, colors, edge } = grades[(number - 1) % 2];
      const [kind] = kindOf(Math.ceil(number / 2));
      return words(`${name}${kind}基金`, canvas, colors, edge);
    },
  },
  { pattern: of('tu_wz_(\\w{4})\\.png'), size: [116, 34], draw: caption },
  {
    pattern: of('tu_(yg|ds)(\\d+)\\.png'),
    // Some have long plaits.
    size: [400, 500],
    // The id stays text, so it goes into the figure's name just as the path spells it: tu_ds12.png
    // asks for daoshi_12 in the standing pose.
    draw: ({ match: [, kind, id], width, height }) =>
      standing(
        kind === 'yg' ? `yg_${id}` : `daoshi_${id}`,
        kind === 'yg' ? poses.wave : poses.stand,
        width,
        height,
      ),
    scaled: true,
  },
  {
    pattern: /^ui\/chezi\/car_(\d+)\.png$/,
    size: [420, 300],
    draw: (canvas) => thing(carSign(canvas.match[1]), canvas, 0.95),
  },
];

/** Whom the funds are for, but for the artists, who stand there themselves. */
const targets: Readonly<Record<number, (id: number) => string>> = {
  // These keys are the type of a table row and do not follow the numbers of kinds: 3 leads to a ds
  // picture here, while kindOf(3) is 员工. A type without an entry adds nothing to fundPictures, and
  // the Set there drops paths that several rows share.
  1: (id) => `ui/yirenjijin/tu_yg${id}.png`,
  3: (id) => `ui/yirenjijin/tu_ds${id}.png`,
  4: (id) => `ui/chezi/car_${id}.png`,
};

/** Those whose paths the game puts together. */
export const fundPictures: string[] = [
  // The hall asks for the atlas of this folder.
  'ui/tongyong_huodong/tu_huodong.png',
  ...Object.keys(titles).map((name) => `ui/jijin/bt_${name}.png`),
  ...[1, 2].flatMap((i) => [`ui/qiyepinpai/tu_dj${i}.png`, `ui/qiyepinpai/tu_dian${i}.png`]),
  ...Object.keys(captions).map((name) => `ui/yirenjijin/tu_wz_${name}.png`),
  ...kinds.flatMap((_, i) => [`ui/yirenjijin/tu_di${i + 1}.jpg`, `ui/yirenjijin/tu_zi0_${i + 1}.png`]),
  ...Array.from({ length: 8 }, (_, i) => [
    `ui/yirenjijin/btn_${i + 1}.png`,
    `ui/yirenjijin/tu_zi${i + 1}.png`,
  ]).flat(),
  ...new Set(tb_star_jijin.rows.flatMap(({ type, star_id }) => targets[type]?.(star_id) ?? [])),
];
