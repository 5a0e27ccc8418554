import { Random } from '../random';
import type { Recipe, Size } from '../recipe';
import { type KindName, kinds } from './kinds';
import { effectSources, firstFrame } from './sources';

export { effectFrames, effectSources, framesOf } from './sources';

interface Look {
  kind: KindName;
  size: Size;
  color: string;
  words?: string;
  /** Loops pass from the last frame to the first without a jump. */
  loop?: boolean;
  /** Side of the square in the middle that the effect lies around. */
  around?: number;
}

const gold = '#ffb52e';
const pink = '#ff5fa8';
const blue = '#3f9bff';
const violet = '#9a5cf5';
const green = '#45c860';
const red = '#f5484f';

const colorWords: Record<string, string> = {
  purple: violet,
  pink,
  green,
  blue,
  orange: '#ff8a2a',
  red,
  yellow: gold,
};
const colorIn = (source: string, other = gold) =>
  colorWords[/purple|pink|green|blue|orange|red|yellow/.exec(source)?.[0] ?? ''] ?? other;

/** The first pattern that matches an effect's name says what it looks like. */
const looks: [RegExp, (source: string) => Look][] = [
  // These lie around the item cell, whose side is 80.
  [/^WPK_PZ5/, () => ({ kind: 'frame', size: [154, 144], color: gold, loop: true, around: 82 })],
  [/^WPK_PZ6/, () => ({ kind: 'frame', size: [154, 144], color: red, loop: true, around: 82 })],
  [/^WPK_PZ7/, () => ({ kind: 'frame', size: [154, 144], color: pink, loop: true, around: 82 })],
  // Over the picture of a button, not over its name.
  [/^HUD_ShuaGuang/, () => ({ kind: 'twinkle', size: [100, 62], color: gold, loop: true })],
  [/^WPK_SAO/, () => ({ kind: 'sweep', size: [150, 150], color: gold, around: 76 })],
  [/huodong_grid/, () => ({ kind: 'frame', size: [200, 200], color: gold, loop: true, around: 84 })],
  // And this one around a record, larger than it is shown.
  [/^Gold$/, () => ({ kind: 'frame', size: [197, 197], color: gold, loop: true, around: 172 })],
  // Around the card of a policy, in a part of its size.
  [/^zhengce_changzhu/, () => ({ kind: 'frame', size: [220, 320], color: gold, loop: true })],
  // Around a reward of the diamond fund, and around the button that buys a star fund.
  [/^JiJin_KLQ/, () => ({ kind: 'frame', size: [360, 130], color: gold, loop: true, around: 90 })],
  [/^huodong_btn0/, () => ({ kind: 'twinkle', size: [304, 122], color: gold, loop: true })],
  // Lights behind whom a star fund is for, on his floor, and along the sheet below.
  [/^yrjj_beijing/, () => ({ kind: 'lights', size: [720, 420], color: pink, loop: true })],
  [/^yyjj_yg_bj1/, () => ({ kind: 'lights', size: [720, 420], color: gold, loop: true })],
  [/^yyjj_yg_bj4/, () => ({ kind: 'lights', size: [448, 420], color: blue, loop: true })],
  [/^yrjj_ds_bj2/, () => ({ kind: 'lights', size: [132, 380], color: green, loop: true })],
  [/^yrjj_zj_bj1/, () => ({ kind: 'lights', size: [488, 300], color: blue, loop: true })],
  [/^yrjj_zj_bj3/, () => ({ kind: 'twinkle', size: [620, 220], color: gold, loop: true })],
  [/^yrjj_conmom/, () => ({ kind: 'twinkle', size: [886, 110], color: gold, loop: true })],
  [/^y[yr]jj_(?:yg|ds|zj)/, () => ({ kind: 'twinkle', size: [500, 130], color: gold, loop: true })],
  // Around and over the weekly card, whose sides are twice as long.
  [/^qirizhuli_zk1/, () => ({ kind: 'frame', size: [285, 200], color: gold, loop: true })],
  [/^qirizhuli_zk2/, () => ({ kind: 'twinkle', size: [290, 170], color: gold, loop: true })],
  // Over the name of a monthly card.
  [/^yueka/, () => ({ kind: 'twinkle', size: [460, 170], color: gold, loop: true })],
  // Over the card of a wished artist.
  [/parallel_light/, () => ({ kind: 'sweep', size: [232, 430], color: gold })],
  // The DJ's booth: his decks and their keys, the mixer, the screen, the speakers, and lights around them.
  [/^djzhiye_dj/, () => ({ kind: 'halo', size: [440, 440], color: pink, loop: true })],
  [/^djzhiye_key/, () => ({ kind: 'twinkle', size: [104, 330], color: gold, loop: true })],
  [/^djzhiye_led_top/, () => ({ kind: 'bars', size: [204, 110], color: blue, loop: true })],
  [/^djzhiye_led_botton/, () => ({ kind: 'bars', size: [634, 150], color: pink, loop: true })],
  [/^djzhiye_sound/, () => ({ kind: 'ripple', size: [166, 220], color: gold, loop: true })],
  [/^djzhiye_bar/, () => ({ kind: 'bars', size: [266, 110], color: gold, loop: true })],
  [/^djzhiye_light0/, () => ({ kind: 'twinkle', size: [720, 120], color: pink, loop: true })],
  [/^djzhiye_light[12]/, () => ({ kind: 'twinkle', size: [204, 70], color: gold, loop: true })],
  [/^djzhiye_beam/, () => ({ kind: 'lights', size: [448, 230], color: violet, loop: true })],
  [/^djzhiye_(?:bg|stage|stand)/, () => ({ kind: 'lights', size: [360, 320], color: pink, loop: true })],
  // Behind an outfit that is sold, on its floor, and over what is told of it.
  [/^pifulibao_bg/, () => ({ kind: 'lights', size: [360, 400], color: violet, loop: true })],
  [/^pifulibao_stage/, () => ({ kind: 'twinkle', size: [360, 130], color: gold, loop: true })],
  [/^pifulibao_audio/, () => ({ kind: 'bars', size: [300, 92], color: pink, loop: true })],
  // Around a hand of the negotiation.
  [/^JiTuan_Tp/, () => ({ kind: 'ripple', size: [270, 270], color: gold, loop: true })],
  // Around the badge of a policy, whose side is 72.
  [/^T_ZhengCe/, () => ({ kind: 'frame', size: [119, 119], color: gold, loop: true, around: 74 })],
  // On the place of a song's owner: he comes, he stands there, he goes.
  [/^luzhi_zhuanshu1/, () => ({ kind: 'pillar', size: [306, 360], color: gold })],
  [/^luzhi_zhuanshu2/, () => ({ kind: 'lights', size: [306, 360], color: gold, loop: true })],
  [/^luzhi_zhuanshu3/, () => ({ kind: 'pillar', size: [306, 360], color: violet })],
  // Around a block of the star avenue.
  [/^XingGuangDaDao_Kuang/, () => ({ kind: 'frame', size: [108, 116], color: gold, loop: true, around: 84 })],
  [/SsrKuang$/, () => ({ kind: 'frame', size: [174, 164], color: gold, loop: true })],
  [/SsrKuang2/, () => ({ kind: 'frame', size: [174, 164], color: pink, loop: true })],
  // When somebody takes a seat, whose side is 75.
  [/^LuZhi_ZuoWei/, (s) => ({ kind: 'burst', size: [150, 152], color: /2/.test(s) ? violet : gold })],
  [
    /_Kuang|XuanZhong|changzhu/,
    (s) => ({ kind: 'frame', size: [220, 260], color: /2|7/.test(s) ? violet : gold, loop: true }),
  ],
  [/ShuaGuang|[Bb]tn|chongzhi|ChongZhi|KLQ|tequan/, () => ({ kind: 'sweep', size: [240, 110], color: gold })],
  // Out of the gramophone, and behind the gauge of the rhythm game.
  [/liuShengJi/, () => ({ kind: 'burst', size: [304, 220], color: gold })],
  [/^LuZhi_Full/, (s) => ({ kind: 'halo', size: [190, 190], color: /2/.test(s) ? gold : pink, loop: true })],
  [/lihua/, () => ({ kind: 'fireworks', size: [480, 480], color: gold })],
  // Around the badge of a ring, and around a point of the line.
  [/^Luzhi_Perfect$/, () => ({ kind: 'burst', size: [310, 227], color: gold })],
  [/^Luzhi_Good$/, () => ({ kind: 'burst', size: [164, 153], color: green })],
  [/^Luzhi_miss$/, () => ({ kind: 'puff', size: [186, 120], color: '#8a93b8' })],
  [/^Luzhi_Change$/, () => ({ kind: 'swirl', size: [187, 203], color: gold })],
  [/^Luzhi_DianLiang1$/, () => ({ kind: 'burst', size: [362, 348], color: gold })],
  [/^Luzhi_DianLiang2$/, () => ({ kind: 'halo', size: [254, 254], color: pink, loop: true })],
  // Where a note of the rhythm game was struck, and around the last one.
  [
    /JieZou\/Click_(?:purple|pink|green|blue)/,
    (s) => ({ kind: 'burst', size: [300, 300], color: colorIn(s) }),
  ],
  [
    /JieZou\/Click_big/,
    (s) => ({ kind: 'halo', size: [300, 300], color: /1/.test(s) ? pink : gold, loop: true }),
  ],
  [
    /JieZou.*perfect|Perfect/i,
    (s) => ({ kind: 'words', size: [320, 130], color: colorIn(s), words: 'PERFECT' }),
  ],
  [/good/i, (s) => ({ kind: 'words', size: [260, 120], color: colorIn(s, green), words: 'GOOD' })],
  [/miss/i, () => ({ kind: 'words', size: [240, 110], color: '#8a93b8', words: 'MISS' })],
  // They burst over a duel of the award show, twice as large.
  [/^PingJiang_VS/, () => ({ kind: 'words', size: [227, 145], color: red, words: 'VS' })],
  [/^PingJiang_DuiJue/, () => ({ kind: 'words', size: [227, 145], color: red, words: '对决' })],
  [/^PingJiang_JinJi$/, () => ({ kind: 'words', size: [292, 134], color: gold, words: '晋级' })],
  [/^PingJiang_TaoTai/, () => ({ kind: 'words', size: [288, 150], color: '#7f8cb4', words: '淘汰' })],
  [/VS$/, () => ({ kind: 'words', size: [300, 200], color: red, words: 'VS' })],
  // The lights before a race; behind its cars: smoke at the start, and what leaves the exhaust.
  [/rendygo/, () => ({ kind: 'countdown', size: [420, 300], color: gold })],
  [/wf_cf$/, () => ({ kind: 'puff', size: [190, 150], color: '#e4dcf4' })],
  [/wf_wq1/, () => ({ kind: 'jet', size: [90, 50], color: '#8fd8ff', loop: true })],
  [/wf_wq2/, () => ({ kind: 'jet', size: [210, 100], color: '#ff8a2a', loop: true })],
  [/wf_wq3/, () => ({ kind: 'puff', size: [150, 130], color: '#b8a8d8', loop: true })],
  // The cells of the grid game: one lights up, counts down, and goes dark again.
  [/JieZouDaShi_ks/, () => ({ kind: 'burst', size: [210, 210], color: gold })],
  [/JieZouDaShi_dj/, () => ({ kind: 'closing', size: [210, 210], color: pink })],
  [/JieZouDaShi_xs/, () => ({ kind: 'puff', size: [210, 210], color: '#8a93b8' })],
  [/JieZouDaShi_bs/, () => ({ kind: 'burst', size: [300, 300], color: pink })],
  [/Full/, () => ({ kind: 'words', size: [280, 120], color: gold, words: 'FULL' })],
  [/wf_sl/, () => ({ kind: 'words', size: [340, 160], color: gold, words: '胜利' })],
  [/wf_sb/, () => ({ kind: 'words', size: [340, 160], color: '#7f8cb4', words: '失败' })],
  [/wf_zd/, () => ({ kind: 'fireworks', size: [480, 320], color: gold, loop: true })],
  [/3bei/, () => ({ kind: 'words', size: [300, 140], color: pink, words: '3倍' })],
  // Around a record whose song has to be guessed, and beside its player.
  [/caige_zhong/, () => ({ kind: 'ripple', size: [380, 380], color: gold, loop: true })],
  [/caige_(?:red|blue)/, (s) => ({ kind: 'lights', size: [124, 400], color: colorIn(s), loop: true })],
  [
    /ShuaXin|Change|change|genghuan|ZhuanHua|HeChengQi/,
    (s) => ({ kind: 'swirl', size: [240, 240], color: /Zhuan/.test(s) ? violet : blue }),
  ],
  [
    /DianJi|ZhiYin|Click|DianLiang|TanXun/,
    (s) => ({ kind: 'ripple', size: [180, 180], color: colorIn(s), loop: true }),
  ],
  [
    /BaoXiang|XiTongKaiQi|JiangBei|yrjj_(?:ssr|sp)|huodong_ssr|yuangongs|Zhuan/,
    (s) => ({ kind: 'halo', size: [300, 300], color: /sp/.test(s) ? pink : gold, loop: true }),
  ],
  [
    /ShangZhen|ShengJi|JiHuo|_up$|Stand/,
    (s) => ({ kind: 'pillar', size: [240, 320], color: /Heng|Sheng/.test(s) ? green : gold }),
  ],
  // Across a whole strip.
  [/SaQian/, () => ({ kind: 'rain', size: [720, 220], color: gold })],
  [/fanli/, () => ({ kind: 'rain', size: [320, 320], color: gold, loop: true })],
  [/dahuo|GongJi/, () => ({ kind: 'fire', size: [240, 240], color: '#ff7a2a', loop: true })],
  // Across the whole screen.
  [
    /ShiChangZhanLing\/TiSheng/,
    () => ({ kind: 'arrows', size: [800, 340], color: gold, words: 'up', loop: true }),
  ],
  [
    /ShiChangZhanLing\/XiaJiang/,
    () => ({ kind: 'arrows', size: [720, 340], color: blue, words: 'down', loop: true }),
  ],
  [/TiSheng/, () => ({ kind: 'arrows', size: [160, 180], color: green, words: 'up', loop: true })],
  [/XiaJiang/, () => ({ kind: 'arrows', size: [160, 180], color: red, words: 'down', loop: true })],
  [/djxg/, () => ({ kind: 'frost', size: [260, 220], color: blue })],
  [
    /wq\d|TuoWei|_cf$/,
    (s) => ({ kind: 'jet', size: [200, 90], color: /3|cf/.test(s) ? blue : '#ff8a2a', loop: true }),
  ],
  [/xfj|Tp$/, () => ({ kind: 'puff', size: [220, 200], color: '#d8ccff' })],
  [
    /light|beam|JuGuangDeng|stage|_stand|beijing|_bg/,
    (s) => ({
      kind: 'lights',
      size: [300, 320],
      color: /0|left|beijing/.test(s) ? pink : violet,
      loop: true,
    }),
  ],
  [
    /bar|sound|audio|led|key|_dj$|_cd$|jindu|mike/,
    (s) => ({ kind: 'bars', size: [240, 100], color: /led|key/.test(s) ? pink : blue, loop: true }),
  ],
  [/star|title|bubble/, () => ({ kind: 'twinkle', size: [260, 140], color: gold, loop: true })],
  [/./, (s) => ({ kind: 'burst', size: [220, 220], color: colorIn(s) })],
];

export function lookOf(source: string): Look {
  for (const [pattern, look] of looks) if (pattern.test(source)) return look(source);
  throw new Error(`No look for the effect "${source}"`);
}

/** "effect/{source}/{10000 + k}.png": frame k of an effect. */
export const effectRecipes: Recipe[] = [
  {
    pattern: /^effect\/(.+)\/\D*(\d{5})\.(?:png|jpg)$/,
    size: (match) => lookOf(match[1]).size,
    draw: ({ match, width, height }) => {
      const source = match[1];
      const { kind, color, words = '', loop, around } = lookOf(source);
      const count = effectSources[source] ?? 12;
      const index = (Number(match[2]) - firstFrame) % count;
      const t = index / (loop ? count : count - 1);
      return kinds[kind]({ width, height, t, color, words, around, random: new Random(source) });
    },
  },
];
