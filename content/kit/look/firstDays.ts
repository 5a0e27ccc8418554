/*
 * Draws what a new company meets first: buttons and words for the first payment, cards for a
 * month, titles for the first seven days and a large poster. Small builders cover the repeated
 * shapes, and the poster is a single list of layers from shadow to text. Everything ends in one
 * record keyed by image path.
 */
import { title } from './artists';
import { type Layer, type Skin, skin } from './skin';

/**
 * Button lettering of 300 by 64, small enough to lie within a plate of 340 by 104. The size falls
 * back to 40; the one label of five characters passes 38.
 */
const words = (text: string, size = 40): Skin =>
  skin(300, 64, undefined, [
    { draw: 'text', text, size, color: ['#ffffff', '#fff3b0'], edge: '#8a3208', spacing: 2 },
  ]);

/**
 * Extra layers follow the plate in the list and so lie on top of it. The orange button passes none
 * and stays blank, while the gray one carries its text 已领取 in the same image.
 */
const plate = (tone: 'orange' | 'gray', ...layers: Layer[]): Skin =>
  skin(340, 104, undefined, [{ draw: 'plate', tone, radius: 40, lip: 10, inset: [2, 2, 2, 2] }, ...layers]);

/**
 * Leaves the card in two parts by its insets. Of the width of 702 the rays keep 702 - 380 - 10 =
 * 312, and the pale panel keeps 702 - 20 - 308 = 374 on the opposite side, so they overlap by 14.
 * The shadow comes first because the card must cover it.
 */
const card = (fill: readonly string[], stroke: string): Skin =>
  skin(702, 470, undefined, [
    { draw: 'shadow', inset: [10, 8, 0, 8], opacity: 0.45, blur: 8, radius: 36 },
    { draw: 'shape', fill, stroke, width: 7, radius: 34, inset: [6, 6, 12, 6] },
    { draw: 'rays', color: '#ffffff', count: 18, inset: [10, 380, 16, 10], alpha: 0.35 },
    { draw: 'shape', fill: ['#ffffff/.34', '#ffffff/.08'], radius: 24, inset: [76, 20, 24, 308] },
  ]);

/**
 * The index serves both text and path: 三 at index 2 becomes 第三天好礼 under tu_zi3.png. The characters
 * must therefore stay in counting order, and one more entry would add one more image.
 */
const ordinals = ['一', '二', '三', '四', '五', '六', '七'];

/** What welcomes a new company, and the cards that pay for a month. */
export const firstDaySkins: Record<string, Skin> = {
  'ui/shouchong/btn_qwcz.png': plate('orange'),
  'ui/shouchong/btn_ylq.png': plate('gray', {
    draw: 'text',
    text: '已领取',
    size: 42,
    edge: '#5a5468',
    dy: -5,
  }),
  'ui/shouchong/tu_ljgm.png': words('前往充值'),
  'ui/shouchong/tu_qrxz.png': words('选择并领取', 38),
  'ui/shouchong/tu_lqjl.png': words('领取奖励'),
  'ui/shouchong/bt_shouchong.png': title('首充豪礼', 420, 110),
  ...Object.fromEntries(
    ['实力唱将', '人气偶像', '天才创作人'].map((text, i) => [
      `ui/shouchong/tu_star${i + 1}.png`,
      skin(320, 70, undefined, [
        {
          draw: 'text',
          text,
          size: 46,
          color: ['#fffdf0', '#ffd257', '#ff9a2e'],
          edge: '#7a1f3c',
          spacing: 3,
        },
      ]),
    ]),
  ),
  'ui/yueka/tu_baiyin.png': card(['#eef6ff', '#a9c4ee', '#6f86c8'], '#ffffff'),
  'ui/yueka/tu_huangjin.png': card(['#fff6d0', '#ffc95a', '#e8860c'], '#fff6c8'),
  'ui/yueka/bt_baiyin.png': title('超值月卡', 280, 66),
  'ui/yueka/bt_huangjin.png': title('至尊月卡', 280, 66),
  'ui/yueka/tu_gm1.png': skin(190, 56, undefined, [
    { draw: 'text', text: '立即购买', size: 36, edge: '#8a3208', color: ['#ffffff', '#fff3b0'] },
  ]),
  ...Object.fromEntries(
    ordinals.map((day, i) => [`ui/shourixinshou/tu_zi${i + 1}.png`, title(`第${day}天好礼`, 420, 90)]),
  ),
  'ui/qiyefuli/tu_fuli.png': skin(620, 700, undefined, [
    { draw: 'shadow', inset: [14, 10, 0, 10], opacity: 0.45, blur: 10, radius: 44 },
    {
      draw: 'shape',
      fill: ['#ff9fdc', '#8d5cf0', '#3d2a9a'],
      stroke: '#fff6c8',
      width: 8,
      radius: 42,
      inset: [8, 8, 14, 8],
    },
    { draw: 'rays', color: '#ffffff', count: 22, inset: [10, 10, 160, 10], alpha: 0.4 },
    { draw: 'picture', picture: 'microphone', size: 0.46, dy: -30, rim: '#ffffff' },
    { draw: 'picture', picture: 'wrapped-gift', size: 0.2, dx: -190, dy: 90, turn: -12, rim: '#ffffff' },
    { draw: 'picture', picture: 'admission-tickets', size: 0.2, dx: 190, dy: 80, turn: 14, rim: '#ffffff' },
    {
      draw: 'text',
      text: '企业福利',
      size: 88,
      dy: -262,
      color: ['#ffffff', '#fff3b0', '#ffc23a'],
      edge: '#5a1c74',
      spacing: 6,
    },
    { draw: 'text', text: '巨星云集，正在等你签约', size: 38, dy: 196, color: '#ffffff', edge: '#3d1c74' },
  ]),
};
