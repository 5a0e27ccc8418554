/*
 * Draws the tab buttons and the wide banners for the goals and contests of a new server. The key
 * in the file name selects an entry in one of two tables, which gives the words, the icons and a
 * tone; the tone in turn gives the colours. Buttons are handed on to the shared tab drawing, while
 * banners are composed here from a background, three icons and a title.
 */
import { type ToneName, tones } from '../kit/palette';
import { beams, glow, sparkles } from './backdrops';
import { drawTab, words } from './funds';
import type { Canvas, Recipe } from './recipe';
import { icon, shade, sticker, text, vertical } from './svg';

/** The ways to the tabs, and to the contests of a new server. */
const tabs: Readonly<Record<string, readonly [words: string, sign: string, tone: ToneName]>> = {
  task: ['任务', 'clipboard', 'orange'],
  login: ['登录', 'spiral-calendar', 'green'],
  czkz: ['抽奖', 'slot-machine', 'pink'],
  xfzl: ['消费', 'gem-stone', 'blue'],
  xslb: ['礼包', 'wrapped-gift', 'violet'],
  czzk: ['周卡', 'crown', 'amber'],
  records: ['录制', 'optical-disk', 'pink'],
  artists: ['艺人', 'microphone', 'orange'],
  force: ['能力', 'flexed-biceps', 'green'],
  releases: ['发行', 'package', 'blue'],
  sales: ['销量', 'chart-increasing', 'violet'],
};

interface Banner {
  tone: ToneName;
  title: string;
  line?: string;
  /**
   * The order counts: the drawing code takes size and position by index, the first sign large in
   * the middle and the others small at its sides.
   */
  signs: readonly [main: string, left: string, right: string];
}

/**
 * The keys are also joined into the recipe's pattern, so a new entry is matched at once. They go
 * in unescaped and must therefore contain no characters with a special meaning in a regular
 * expression.
 */
const banners: Readonly<Record<string, Banner>> = {
  rw: {
    tone: 'orange',
    title: '七日目标',
    line: '完成任务，赢取积分抽大奖',
    signs: ['trophy', 'clipboard', 'glowing-star'],
  },
  dl: {
    tone: 'green',
    title: '登录有礼',
    line: '每天来看看，惊喜不间断',
    signs: ['wrapped-gift', 'spiral-calendar', 'ticket'],
  },
  xf: {
    tone: 'blue',
    title: '消费助力',
    line: '钻石花得越多，回馈越丰厚',
    signs: ['gem-stone', 'money-bag', 'ticket'],
  },
  lb: {
    tone: 'violet',
    title: '限时礼包',
    line: '新公司专享，每款限购一次',
    signs: ['wrapped-gift', 'gem-stone', 'glowing-star'],
  },
  records: { tone: 'pink', title: '录制达人', signs: ['optical-disk', 'studio-microphone', 'trophy'] },
  artists: { tone: 'orange', title: '群星闪耀', signs: ['microphone', 'glowing-star', 'trophy'] },
  force: { tone: 'green', title: '实力先锋', signs: ['flexed-biceps', 'glowing-star', 'trophy'] },
  releases: { tone: 'blue', title: '发行先锋', signs: ['package', 'optical-disk', 'trophy'] },
  sales: { tone: 'violet', title: '销量之王', signs: ['chart-increasing', 'optical-disk', 'trophy'] },
};

/** The things stand in the middle: buttons lie on the right side, and the time below the words. */
function banner({ match, width, height, random }: Canvas): string {
  const { tone, title, line = '', signs } = banners[match[1]];
  const { face, edge, lip } = tones[tone];
  const ground = vertical(shade(face[0], 0.1), lip, edge);
  // At 692 by 170 the middle of the group is at about 429, 78 and the main sign is about 105 wide.
  const [x, y, side] = [width * 0.62, height * 0.46, height * 0.62];
  const [main, left, right] = signs.map((sign, i) => {
    // Offsets and sizes are shares of the main sign: the small ones are about 48 wide, 65 to the
    // side and 44 lower.
    const [dx, dy, size] = [
      [0, 0, 1],
      [-0.62, 0.42, 0.46],
      [0.62, 0.42, 0.46],
    ][i];
    return sticker(
      icon(sign, x + dx * side, y + dy * side, size * side),
      '#ffffff',
      size * side,
      side * 0.03,
    );
  });
  // The main sign follows the two small ones so that it lies over them where they meet. The title
  // gets a canvas of its own, 250 by 66, in place of the banner's size.
  return [
    ground.def,
    `<rect width="${width}" height="${height}" fill="${ground.fill}"/>`,
    beams(x, -height * 0.3, height * 2, ['#ffffff', '#fff0b0'], 9, 2.6),
    glow(x, y, height * 0.7, '#fff6c8', 0.85),
    sparkles(random, 22, width, height, 9),
    left,
    right,
    main,
    `<g transform="translate(20 12)">${words(title, { match, random, path: '', width: 250, height: 66 }, undefined, shade(edge, -0.45))}</g>`,
    text(line, 26, 98, { size: 24, anchor: 'start', stroke: shade(edge, -0.4), strokeWidth: 3 }),
    `<rect x="3" y="3" width="${width - 6}" height="${height - 6}" fill="none" stroke="#ffe9a0" stroke-width="6"/>`,
  ].join('');
}

export const firstWeekRecipes: Recipe[] = [
  {
    pattern: /^ui\/(?:qirizhuli|kuishouzhengduo)\/btn_(\w+)\.png$/,
    size: [100, 104],
    // The pattern accepts any word, but only keys of the tab table have something to draw, so a
    // new button needs its entry there first.
    draw: (canvas) => drawTab(tabs[canvas.match[1]], canvas),
    rigid: true,
  },
  {
    pattern: new RegExp(`^ui/(?:qirizhuli|kuishouzhengduo)/tu_(${Object.keys(banners).join('|')})\\.\\w+$`),
    size: [692, 170],
    draw: banner,
    rigid: true,
  },
];
