/*
 * Draws the stock exchange as SVG markup: the hall with its screens and desks, company signs and
 * name plates, envelopes and cards, and the pieces of a price chart. stockRecipes links path
 * patterns to draw functions, which read their variant from the groups in match. RISE and FALL
 * carry the two directions through most of the pictures. The chart pieces choose between them by
 * odd and even numbers in way, whereas limitMark and card test for '2' themselves. In the hall one
 * random is handed from part to part, so the order of the calls affects what each part gets.
 */
import { tones } from '../kit/palette';
import { beams, glow, sparkles } from './backdrops';
import { each, floor, type Place, plant, rect, shape, WIDTH } from './placeParts';
import type { Random } from './random';
import type { Canvas, Recipe } from './recipe';
import { icon, round, shade, star, text, vertical } from './svg';

/** Gains are red and losses green here, as players know them from the exchange. */
const RISE = { light: '#ffb3a6', main: '#ff5a5a', deep: '#c92f4a', glow: '#ff8a7a' };
const FALL = { light: '#c9ffd8', main: '#3fcf7f', deep: '#1c8f5c', glow: '#7affb0' };
/**
 * Odd numbers rise and even ones fall, so 1 and 3 are red, 2 and 4 green. A missing group becomes
 * NaN, which counts as false and gives FALL.
 */
const way = (number: string | undefined) => (Number(number) % 2 ? RISE : FALL);

// The hall.

/** The prices of a day on a large screen. */
function candles(random: Random, x: number, y: number, w: number, h: number): string {
  let drawn = '';
  // Prices are shares of the height counted from the bottom, so 0.3 starts in the lower third.
  let level = 0.3;
  const line: string[] = [];
  const count = 17;
  for (let i = 0; i < count; i++) {
    // The range reaches further up than down, so the prices tend to climb over the 17 candles. The
    // clamp on the next line holds them between 0.1 and 0.92, within the screen.
    const step = random.range(-0.12, 0.17);
    const next = Math.min(0.92, Math.max(0.1, level + step));
    const { main } = next >= level ? RISE : FALL;
    const cx = x + (w * (i + 0.5)) / count;
    // Shares turn into y here, and as y grows downwards the higher price gives the smaller value.
    // From 0.3 to 0.4 with y 0 and h 100, top is 60 and end is 70.
    const [top, end] = [Math.max(level, next), Math.min(level, next)].map((part) => y + h * (1 - part));
    // The body is at least 5 high, so a candle still shows when the price hardly moves or the
    // clamp stops it.
    drawn += `<path d="M${round(cx)} ${round(top - 12)}V${round(end + 12)}" stroke="${main}" stroke-width="3"/><rect x="${round(cx - w / count / 3)}" y="${round(top)}" width="${round((w / count) * 0.66)}" height="${round(Math.max(end - top, 5))}" rx="2" fill="${main}"/>`;
    line.push(`${round(cx)} ${round(y + h * (1 - next) - 24)}`);
    // Each candle opens where the one before closed.
    level = next;
  }
  return `${drawn}<path d="M${line.join('L')}" fill="none" stroke="#ffe27a" stroke-width="4" stroke-linejoin="round" opacity=".85"/>`;
}

/**
 * The frame reaches 10 beyond the given box, so leave that much room around it. The candles are
 * inset by 12 and 20, and the slanted gloss comes last to lie over them like glass.
 */
const screen = (random: Random, x: number, y: number, w: number, h: number) =>
  [
    rect(x - 10, y - 10, w + 20, h + 20, ['#8f7ad8', '#3c2a78'], 18),
    rect(x, y, w, h, ['#141a4a', '#20306e'], 10),
    `<path d="${each(4, (i) => `M${x} ${round(y + (h * (i + 1)) / 5)}h${w}`)}${each(6, (i) => `M${round(x + (w * (i + 1)) / 7)} ${y}v${h}`)}" stroke="#6f8cff" stroke-width="1.5" opacity=".3"/>`,
    candles(random, x + 12, y + 20, w - 24, h - 40),
    shape(`M${x} ${y}h${w * 0.4}L${x} ${y + h * 0.8}Z`, ['#fff/.16', '#fff/0']),
  ].join('');

/** Small triangles up and down, as they run over the heads of the brokers. */
const ticker = (random: Random, y: number) =>
  [
    rect(0, y, WIDTH, 44, ['#1a1440', '#2c2064']),
    each(11, (i) => {
      const isUp = random.chance(0.6);
      const x = 18 + i * 60;
      const { main } = isUp ? RISE : FALL;
      // Both triangles are 15 high: the rising one has its base at y + 29 and its tip above, the
      // falling one its base at y + 15 and its tip below.
      return `<path d="${isUp ? `M${x} ${y + 29}h18l-9 -15Z` : `M${x} ${y + 15}h18l-9 15Z`}" fill="${main}"/><rect x="${x + 24}" y="${y + 17}" width="26" height="10" rx="4" fill="${main}" opacity=".75"/>`;
    }),
  ].join('');

/**
 * x is the middle. Capital and base are drawn after the shaft and overlap its ends, which hides
 * the seams: the capital reaches down to 156, while the shaft begins at 150.
 */
const column = (x: number, ground: number) =>
  [
    rect(x - 32, 150, 64, ground - 150, ['#fff3d8', '#e8c88c', '#b88a5c']),
    each(3, (i) => rect(x - 20 + i * 16, 170, 6, ground - 190, '#8a5a3c', 3, 'opacity=".18"')),
    rect(x - 44, 128, 88, 28, ['#fff8e6', '#e0b878'], 6),
    rect(x - 44, ground - 26, 88, 30, ['#fff0cc', '#b8865a'], 6),
  ].join('');

/** A desk with screens, seen from behind. */
const desk = (random: Random, x: number, y: number, size: number) =>
  `<g transform="translate(${x} ${round(y)}) scale(${size})">${[-62, 62]
    .map((at) =>
      [
        rect(at - 54, -104, 108, 74, ['#4a3c90', '#241a54'], 8),
        rect(at - 47, -97, 94, 60, ['#1c2a6c', '#2c4a9c'], 4),
        `<path d="M${at - 40} ${-60 + random.range(0, 14)}L${at - 14} ${-72 + random.range(0, 20)}L${at + 10} ${-64 + random.range(-16, 10)}L${at + 40} ${-84 + random.range(0, 20)}" fill="none" stroke="${random.pick([RISE.main, FALL.main, '#ffe27a'])}" stroke-width="5" stroke-linejoin="round"/>`,
        rect(at - 8, -30, 16, 16, '#241a54'),
      ].join(''),
    )
    .join(
      '',
    )}${rect(-150, -16, 300, 22, ['#ffd9a0', '#d8924c'], 8)}${rect(-138, 4, 276, 74, ['#b86a3c', '#7a3c34'], 6)}</g>`;

/** Where stocks are traded: a wall of prices between golden columns. */
export const exchange: Place = (h, random) => {
  const ground = h * 0.5;
  // The desks go from far to near with growing size, so the near ones cover the far ones. The last
  // pair is placed from the bottom edge and lies lower than the middle desk only while h is above
  // 980. The screen is ground - 330 high and ends 80 above the floor: with h 1600 it runs from 250
  // to 720.
  return [
    rect(0, 0, WIDTH, ground, ['#2c2470', '#5a44b0', '#a878d0', '#ffb894']),
    beams(360, -60, h * 0.6, ['#ffe9b0', '#cfe0ff'], 5, 1.8),
    glow(360, h * 0.2, 420, '#ffe3a8', 0.5),
    screen(random, 96, 250, 528, ground - 330),
    ticker(random, 176),
    column(46, ground),
    column(674, ground),
    icon('bell', 360, 118, 88),
    floor(ground, h, ['#f0c890', '#c8845c', '#6c3c5c'], '#5a2c50'),
    glow(360, ground + 120, 330, '#fff0c8', 0.4),
    desk(random, 170, ground + 90, 0.8),
    desk(random, 550, ground + 90, 0.8),
    desk(random, 360, ground + 300, 1.15),
    desk(random, 90, h - 190, 1.4),
    desk(random, 630, h - 190, 1.4),
    plant(32, ground + 70, 0.9),
    plant(690, ground + 70, 0.9),
    sparkles(random, 24, WIDTH, ground, 10),
  ].join('');
};

// Companies.

/** What is on the signs of the companies, with their colour. */
const signs: Readonly<Record<string, string>> = {
  sunflower: '#4fbf6a',
  honeybee: '#ffb02e',
  'gem-stone': '#38b4e8',
  rock: '#8a7ac0',
  'convenience-store': '#ff7a8a',
  'department-store': '#ff9a3c',
  'optical-disk': '#5a6ad8',
  guitar: '#d8704c',
  loudspeaker: '#a06bf7',
  headphone: '#f0588c',
  bank: '#3fa8a0',
  'bellhop-bell': '#e0a02c',
};

function companySign({ match: [, name], width, height }: Canvas): string {
  // A name without an entry in signs still gets a sign, with its own icon on a default blue.
  const [size, color] = [Math.min(width, height), signs[name] ?? '#5a6ad8'];
  const face = vertical(shade(color, 0.55), color, shade(color, -0.2));
  const line = size * 0.045;
  // The dark plate sits 0.8 of a line lower than the bright one and shows below it as a thick
  // edge. At a size of 128 a line is 5.76, so the shift is about 4.6.
  return [
    face.def,
    `<rect x="${line}" y="${line * 1.8}" width="${size - 2 * line}" height="${size - 2.6 * line}" rx="${size * 0.24}" fill="${shade(color, -0.5)}"/>`,
    `<rect x="${line}" y="${line}" width="${size - 2 * line}" height="${size - 2.6 * line}" rx="${size * 0.24}" fill="${face.fill}" stroke="#fff" stroke-width="${line}"/>`,
    `<ellipse cx="${size / 2}" cy="${size * 0.24}" rx="${size * 0.34}" ry="${size * 0.12}" fill="#fff" opacity=".28"/>`,
    icon(name, size / 2, size * 0.49, size * 0.62),
  ].join('');
}

const plates = ['green', 'blue', 'pink'] as const;

/** The ground of a name: the wilder the stock, the warmer. */
function namePlate({ match: [, , type], width: w, height: h }: Canvas): string {
  // The first group of the path is skipped, so both series of plates look alike. Types count from
  // 1 and wrap after three: 1 is green, 3 is pink, 4 is green again.
  const { face, edge } = tones[plates[(Number(type) - 1) % plates.length]];
  return [
    rect(1.5, 1.5, w - 3, h - 3, [face[1], face[2]], h * 0.3, `stroke="${edge}" stroke-width="2.5"`),
    `<rect x="8" y="5" width="${w - 16}" height="${h * 0.28}" rx="${h * 0.14}" fill="#fff" opacity=".28"/>`,
  ].join('');
}

/** A stamp that a stock has reached its limit. */
function limitMark({ match: [, number], width: w, height: h }: Canvas): string {
  // Here 2 means up, the reverse of the chart pieces, so way must not be used for it.
  const isUp = number === '2';
  const { main, deep, light } = isUp ? RISE : FALL;
  return [
    rect(2, 2, w - 4, h - 4, [light, main, deep], h * 0.24, 'stroke="#fff" stroke-width="3"'),
    text(isUp ? '涨停' : '跌停', w / 2, h / 2, { size: h * 0.62, stroke: shade(deep, -0.4) }),
  ].join('');
}

// What the hall says when nobody trades.

const sign =
  (words: string, picture: string, colors: readonly string[]): Recipe['draw'] =>
  ({ width: w, height: h, random }) =>
    [
      glow(w / 2, h / 2, h * 0.62, colors[0], 0.7),
      `<path d="M${w * 0.3} 0L${w * 0.2} ${h * 0.3}M${w * 0.7} 0L${w * 0.8} ${h * 0.3}" stroke="#b8865a" stroke-width="5"/>`,
      rect(w * 0.06, h * 0.28, w * 0.88, h * 0.66, colors.slice(1), 18, 'stroke="#fff" stroke-width="5"'),
      icon(picture, w * 0.27, h * 0.61, h * 0.46),
      text(words, w * 0.63, h * 0.61, { size: h * 0.27, stroke: shade(colors.at(-1)!, -0.5) }),
      sparkles(random, 6, w, h * 0.5, 9),
    ].join('');

// Envelopes and cards.

function envelope({ match: [, number], width: w, height: h, random }: Canvas): string {
  const isFine = number === '2';
  const [light, main, deep] = isFine ? ['#ffd98a', '#f0983c', '#c85a2c'] : ['#ff9a8a', '#f0525c', '#b82c4c'];
  const [x, y] = [122, h * 0.44];
  const paper = isFine ? ['#ffe9a0', '#ffb43c', '#e0782c'] : ['#ff8a7a', '#ea3c4c', '#b81e40'];
  // The group opened by the rotate entry stays open until the '</g>' entry, so what stands between
  // them tilts by 8 degrees about the middle of the envelope. The label comes after it and stays
  // level. The pale panel starts at 218 and ends 20 before the right edge, which makes it 454 wide
  // at a width of 692.
  return [
    rect(2, 2, w - 4, h - 4, [light, main, deep], 26, 'stroke="#fff3d0" stroke-width="4"'),
    `<path d="${each(6, (i) => `M${i * 90 + 6} ${h - 6}L${i * 90 + 120} 6h34L${i * 90 + 40} ${h - 6}Z`)}" fill="#fff" opacity=".05"/>`,
    glow(x, y, 150, '#fff0b8', 0.85),
    rect(218, 18, w - 238, h - 36, ['#fffaf0', '#ffeed4'], 20),
    `<g transform="rotate(-8 ${x} ${round(y)})">`,
    rect(x - 66, y - 96, 132, 192, paper, 14, `stroke="${shade(deep, -0.3)}" stroke-width="4"`),
    shape(`M${x - 64} ${y - 92}h128v40Q${x} ${y + 34} ${x - 64} ${y - 52}Z`, [
      shade(paper[1], 0.15),
      paper[1],
    ]),
    `<circle cx="${x}" cy="${round(y - 12)}" r="32" fill="#ffd84a" stroke="#c87a1c" stroke-width="4"/>`,
    isFine
      ? `<path d="${star(x, y - 12, 20)}" fill="#e0782c"/>`
      : text('福', x, y - 12, { size: 34, fill: '#c8301c', stroke: '#ffe9a0', strokeWidth: 2 }),
    '</g>',
    text(isFine ? '豪华红包' : '普通红包', x, h - 44, { size: 34, stroke: shade(deep, -0.45) }),
    sparkles(random, 14, 220, h - 60, 12),
  ].join('');
}

/** A card that lets a stock rise or fall. */
function card({ match: [, number], width: w, height: h, random }: Canvas): string {
  // As in limitMark, 2 is the rising one.
  const isUp = number === '2';
  const colors = isUp ? ['#ffb07a', '#f0483c', '#8f1c3c'] : ['#8ac4ff', '#3c58c8', '#1c1c58'];
  const { light } = isUp ? RISE : { light: '#a8ffd0' };
  // Shares of the height counted from the top, so falling numbers make a rising line. The last of
  // them also places the arrowhead.
  const steps = isUp ? [0.62, 0.52, 0.56, 0.36, 0.4, 0.18] : [0.2, 0.32, 0.28, 0.46, 0.42, 0.62];
  const points = steps.map((part, i) => [w * (0.16 + i * 0.125), h * part] as const);
  const [tipX, tipY] = points.at(-1)!;
  // The arrowhead is drawn pointing right; -62 degrees turns it up and 62 turns it down, still
  // leaning right.
  const turn = isUp ? -62 : 62;
  // The dark stroke of 26 under the light one of 16 leaves a border of 5 on either side. The icon
  // goes to the corner that the line leaves free: the rocket at 0.26 of the height, above the low
  // start of a rising line, the bomb at 0.6, below the high start of a falling one.
  return [
    rect(3, 3, w - 6, h - 6, colors, 28, 'stroke="#fff" stroke-width="6"'),
    rect(16, 16, w - 32, h - 32, ['#fff/.16', '#fff/0'], 20),
    glow(w / 2, h * 0.4, w * 0.56, light, 0.45),
    `<path d="M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}" fill="none" stroke="#2a1040" stroke-width="26" stroke-linejoin="round" stroke-linecap="round" opacity=".35"/>`,
    `<path d="M${points.map(([x, y]) => `${round(x)} ${round(y)}`).join('L')}" fill="none" stroke="${light}" stroke-width="16" stroke-linejoin="round" stroke-linecap="round"/>`,
    `<path transform="translate(${round(tipX)} ${round(tipY)}) rotate(${turn})" d="M-18 -30L36 0L-18 30Z" fill="${light}"/>`,
    text(isUp ? '红卡' : '黑卡', w / 2, h * 0.1, { size: 40, stroke: shade(colors[2], -0.3) }),
    icon(isUp ? 'rocket' : 'bomb', w * 0.28, h * 0.26 + (isUp ? 0 : h * 0.34), w * 0.26),
    sparkles(random, 12, w, h * 0.7, 12),
  ].join('');
}

// The chart.

/** What the last step was like: up, down, and as far as a day allows. */
function mark({ match: [, number], width: w, height: h }: Canvas): string {
  const { main, light, deep } = way(number);
  const [x, y, r] = [w / 2, h / 2, Math.min(w, h) / 2 - 3];
  // Numbers above 2 get a star instead of a dot. The star is yellow in both directions, so only
  // its halo and outline tell a rise (3) from a fall (4).
  return Number(number) > 2
    ? `${glow(x, y, r + 3, light, 0.9)}<path d="${star(x, y, r, 0.5)}" fill="#ffe27a" stroke="${deep}" stroke-width="3" stroke-linejoin="round"/>`
    : `<circle cx="${x}" cy="${y}" r="${r * 0.78}" fill="#fff" stroke="${deep}" stroke-width="2"/><circle cx="${x}" cy="${y}" r="${r * 0.46}" fill="${main}"/>`;
}

const bar = ({ match: [, number], width: w, height: h }: Canvas) => {
  const { light, main, deep } = way(number);
  // The bar runs 9 past the bottom of the box, more than its corner radius of 8. Rounded corners
  // and outline therefore show only at the top, and the foot is cut off straight.
  return rect(
    1,
    1,
    w - 2,
    h + 8,
    [`${light}/.95`, `${main}/.85`, `${deep}/.55`],
    8,
    `stroke="${light}" stroke-width="1.5"`,
  );
};

const line = ({ match: [, number], width: w, height: h }: Canvas) => {
  // Renamed to halo, because glow is already the name of an imported function.
  const { main, glow: halo } = way(number);
  return [
    rect(0, 0, w, h, [`${halo}/0`, `${halo}/.5`, `${halo}/0`], h / 2),
    rect(0, h * 0.3, w, h * 0.4, ['#fff', main], h * 0.2),
  ].join('');
};

/** The ground of a chart. */
const chartGround = ({ width: w, height: h }: Canvas) =>
  [
    rect(2, 2, w - 4, h - 4, ['#2c2a72', '#1c1c54', '#26387c'], 20, 'stroke="#8f7ad8" stroke-width="4"'),
    `<path d="${each(6, (i) => `M24 ${round((h * (i + 0.7)) / 6.4)}H${w - 24}`)}" stroke="#8fa4ff" stroke-width="2" stroke-dasharray="10 10" opacity=".25"/>`,
    rect(12, 10, w - 24, h * 0.2, ['#fff/.12', '#fff/0'], 14),
  ].join('');

const arrow = ({ match: [, number], width: w, height: h }: Canvas) => {
  const { light, main, deep } = way(number);
  // Direction depends on 1 alone, while the colours follow odd and even. The two agree for 1 and
  // 2, the numbers that stockPictures lists.
  const isUp = number === '1';
  return shape(
    isUp
      ? `M${w / 2} 3L${w - 3} ${h * 0.54}H${w * 0.7}V${h - 3}H${w * 0.3}V${h * 0.54}H3Z`
      : `M${w / 2} ${h - 3}L${w - 3} ${h * 0.46}H${w * 0.7}V3H${w * 0.3}V${h * 0.46}H3Z`,
    [light, main, deep],
    `stroke="${shade(deep, -0.3)}" stroke-width="2.5" stroke-linejoin="round"`,
  );
};

/**
 * The size follows the height alone, 43.2 at a height of 60, so longer words need a wider picture.
 */
const title =
  (words: string): Recipe['draw'] =>
  ({ width: w, height: h }) =>
    text(words, w / 2, h / 2, {
      size: h * 0.72,
      fill: '#fff8dc',
      stroke: tones.pink.edge,
      strokeWidth: h * 0.1,
    });

/**
 * The name is put into a regular expression, so dots in it need a double backslash. The anchors
 * make it fit the whole path and not a part of a longer one.
 */
const own = (name: string) => new RegExp(`^ui/zhengjiaohui3/${name}$`);
const chart = (name: string) => new RegExp(`^ui/zhengjiaohui_tongyong/${name}$`);

/**
 * The groups in each pattern have to come in the order in which the draw function unpacks match.
 * For sign, the first colour is the glow behind the board and the rest fill the board itself, the
 * last one also giving the outline of the words.
 */
export const stockRecipes: Recipe[] = [
  { pattern: own('gs_([a-z-]+)\\.png'), size: [128, 128], draw: companySign, scaled: true },
  { pattern: own('tu_gsmzdi([12])_(\\d)\\.png'), size: [230, 46], draw: namePlate, rigid: true },
  { pattern: own('tu_ggxq1_([12])\\.png'), size: [92, 42], draw: limitMark, scaled: true },
  {
    pattern: own('tu_jydt1_3\\.png'),
    size: [330, 170],
    draw: sign('今日休市', 'teacup-without-handle', ['#ffe9a0', '#7ac8ff', '#3c78e0']),
    rigid: true,
  },
  {
    pattern: own('tu_jydt1_4\\.png'),
    size: [330, 170],
    draw: sign('已下班', 'sleeping-face', ['#c0a8ff', '#8f6ae0', '#4a2c9c']),
    rigid: true,
  },
  { pattern: own('tu_hb1_([12])\\.png'), size: [692, 376], draw: envelope, rigid: true },
  { pattern: own('tu_gjtq([12])\\.png'), size: [270, 380], draw: card, rigid: true },
  { pattern: own('bt_mr\\.png'), size: [220, 60], draw: title('买 入') },
  { pattern: own('bt_mc\\.png'), size: [220, 60], draw: title('卖 出') },
  { pattern: chart('tu_zs_di\\.png'), size: [692, 334], draw: chartGround, scaled: true },
  { pattern: chart('tu_zs1_(\\d)\\.png'), size: [28, 28], draw: mark, rigid: true },
  { pattern: chart('tu_zs2_(\\d)\\.png'), size: [34, 120], draw: bar, rigid: true },
  { pattern: chart('tu_zs3_(\\d)\\.png'), size: [40, 12], draw: line, rigid: true },
  { pattern: chart('tu_cb1_(\\d)\\.png'), size: [36, 40], draw: arrow, rigid: true },
];

/**
 * Fills the first {0} in the path with 1 up to count, so a count of 2 for tu_hb1_{0}.png gives
 * tu_hb1_1.png and tu_hb1_2.png. Keep the counts in step with the digits that the patterns accept.
 */
const numbered = (count: number, path: string): string[] =>
  Array.from({ length: count }, (_, i) => path.replace('{0}', `${i + 1}`));

/** Pictures that only the game's code names. */
export const stockPictures: string[] = [
  ...numbered(3, 'ui/zhengjiaohui3/tu_gsmzdi1_{0}.png'),
  ...numbered(3, 'ui/zhengjiaohui3/tu_gsmzdi2_{0}.png'),
  ...numbered(2, 'ui/zhengjiaohui3/tu_ggxq1_{0}.png'),
  ...numbered(2, 'ui/zhengjiaohui3/tu_hb1_{0}.png'),
  ...numbered(2, 'ui/zhengjiaohui3/tu_gjtq{0}.png'),
  ...['tu_jydt1_3', 'tu_jydt1_4', 'bt_mr', 'bt_mc'].map((name) => `ui/zhengjiaohui3/${name}.png`),
  ...numbered(4, 'ui/zhengjiaohui_tongyong/tu_zs1_{0}.png'),
  ...['tu_zs2', 'tu_zs3', 'tu_cb1'].flatMap((name) =>
    numbered(2, `ui/zhengjiaohui_tongyong/${name}_{0}.png`),
  ),
  'ui/tongyong/bt_gm.png',
];
