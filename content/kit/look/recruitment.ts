import { ink, type Quality, qualities, type ToneName } from '../palette';
import { byQuality, type Skin, skin, tag } from './skin';

/** The face of a drawn card, with the light of its rank. */
const face = (quality: Quality): Skin => {
  const { rim, field, edge } = qualities[quality];
  return skin(160, 214, undefined, [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.5, blur: 3, radius: 22 },
    { draw: 'shape', fill: edge, radius: 22, inset: [1, 1, 4, 1] },
    { draw: 'shape', fill: ['#ffffff', rim[0], rim[1]], radius: 20, inset: [3, 3, 7, 3] },
    { draw: 'shape', fill: ['#ffffff', field[0], field[1]], radius: 15, inset: [9, 9, 13, 9] },
    { draw: 'rays', color: rim[0], count: 14, inset: [10, 10, 54, 10], alpha: 0.45 },
    { draw: 'shape', fill: [rim[1], edge], radius: 12, inset: [160, 10, 14, 10] },
  ]);
};

const back: Skin = skin(160, 214, undefined, [
  { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.5, blur: 3, radius: 22 },
  { draw: 'shape', fill: '#5a1a4c', radius: 22, inset: [1, 1, 4, 1] },
  { draw: 'shape', fill: ['#fff3b8', '#ffc845', '#d88a1f'], radius: 20, inset: [3, 3, 7, 3] },
  { draw: 'shape', fill: ['#a8386c', '#6a1f55', '#3c1040'], radius: 15, inset: [10, 10, 14, 10] },
  { draw: 'rays', color: '#ffb0d0', count: 16, inset: [14, 14, 18, 14], alpha: 0.3 },
  { draw: 'picture', picture: 'glowing-star', size: 0.56, dy: -4, rim: '#fff6d0' },
]);

/** The artists of a rank, in the preview. The numbers of the pictures are one below the rank. */
const heads: readonly (readonly [number: number, text: string, tone: ToneName])[] = [
  [5, 'SP 传奇巨星', 'red'],
  [4, 'SSR 当红天王', 'amber'],
  [3, 'SR 实力唱将', 'violet'],
  [2, 'R 明日之星', 'blue'],
];

export const recruitmentSkins: Record<string, Skin> = {
  ...byQuality('ui/chouka/tu_ckdi{0}.png', face),
  'ui/chouka/tu_kb.png': back,
  'ui/chouka/tu_yyy.png': tag('已拥有', 'gray', 92, 36),
  // Around whatever is chosen.
  'ui/chouka/tu_kuang.png': skin(120, 120, '50,50,50,50', [
    { draw: 'shape', fill: 'none', stroke: '#ffb02e', width: 12, radius: 34, inset: [7, 7, 7, 7] },
    { draw: 'shape', fill: 'none', stroke: '#fff3b0', width: 5, radius: 34, inset: [7, 7, 7, 7] },
  ]),
  // What makes new things of old ones, and what somebody stands on who begins anew.
  'ui/huishou/tu_jiqi.png': skin(380, 380, undefined, [
    { draw: 'shadow', inset: [300, 40, 0, 40], opacity: 0.35, blur: 10, radius: 40 },
    {
      draw: 'shape',
      fill: ['#ffffff', '#c8f4dc', '#6cc8a0'],
      radius: 180,
      inset: [10, 10, 20, 10],
      stroke: '#2c7a5c',
      width: 6,
    },
    { draw: 'shape', fill: ['#2c8a6a', '#48b88c'], radius: 150, inset: [44, 44, 54, 44] },
    { draw: 'rays', color: '#c8ffe4', count: 16, inset: [44, 44, 54, 44], alpha: 0.3 },
    { draw: 'picture', picture: 'recycling-symbol', size: 0.42, dy: -5, rim: '#ffffff' },
  ]),
  'ui/huishou/tu_tai.png': skin(420, 120, undefined, [
    { draw: 'shape', fill: ['#8a5ac8', '#5a2a94'], radius: 60, inset: [20, 2, 2, 2] },
    {
      draw: 'shape',
      fill: ['#f4e4ff', '#c79af0'],
      radius: 50,
      inset: [2, 2, 24, 2],
      stroke: '#7a48b8',
      width: 4,
    },
  ]),
  'ui/huanqiuxunhuisai/tu_double.png': tag('双倍', 'red', 110, 50),
  'ui/chouka/tu_zhe.png': skin(80, 60, undefined, [
    { draw: 'plate', tone: 'red', radius: 20, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '折', size: 26, dx: 18, dy: -3, edge: ink.outline },
  ]),
  'ui/chouka/tu_guang.png': skin(360, 1600, undefined, [
    {
      draw: 'path',
      path: 'M200 0L350 0L160 1600L10 1600Z',
      fill: ['#ffffff/.85', '#fff3c0/.6', '#ffffff/.85'],
    },
  ]),
  ...Object.fromEntries(
    heads.map(([number, text, tone]) => [
      `ui/chouka/tu_pzk${number}.png`,
      skin(400, 56, undefined, [
        { draw: 'plate', tone, radius: 26, lip: 5, inset: [1, 1, 1, 1] },
        { draw: 'text', text, size: 30, dy: -3, edge: ink.outline, spacing: 2 },
      ]),
    ]),
  ),
};
