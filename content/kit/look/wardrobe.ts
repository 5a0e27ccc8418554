import { type Quality, qualities, type ToneName } from '../palette';
import { gold, numbered, type Skin, skin, tag } from './skin';

/** Stamped on an outfit. */
export const stamp = (text: string, color: string): Skin =>
  skin(170, 84, undefined, [
    {
      draw: 'shape',
      fill: '#ffffff',
      stroke: color,
      width: 5,
      radius: 18,
      inset: [12, 6, 12, 6],
      alpha: 0.94,
    },
    { draw: 'text', text, size: 32, color, turn: -4 },
  ]);

/** A card in a frame of its rank, with a light behind whoever stands on it. */
const card = (quality: Quality): Skin =>
  skin(190, 290, '40,40,40,40', [
    { draw: 'shadow', inset: [10, 4, 0, 4], opacity: 0.45, blur: 3, radius: 26 },
    {
      draw: 'shape',
      fill: qualities[quality].rim,
      stroke: qualities[quality].edge,
      width: 3,
      radius: 26,
      inset: [2, 3, 7, 3],
    },
    {
      draw: 'shape',
      fill: ['#ffffff', qualities[quality].field[0], qualities[quality].field[1]],
      radius: 20,
      inset: [9, 10, 14, 10],
    },
  ]);

const sheet = (fill: readonly string[], edge: string): Skin =>
  skin(120, 120, '48,48,48,48', [
    { draw: 'shadow', inset: [8, 4, 0, 4], opacity: 0.5, blur: 3, radius: 32 },
    { draw: 'shape', fill: gold, stroke: edge, width: 3, radius: 34, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill, radius: 27, inset: [10, 10, 14, 10] },
  ]);

const grades: readonly (readonly [string, ToneName])[] = [
  ['初始', 'gray'],
  ['精致', 'violet'],
  ['华丽', 'amber'],
  ['传说', 'pink'],
];

/** What lies under the details of an outfit: common ones on cream, rare ones on gold. */
const common = ['#fffdf6', '#fff1dc'];
const rare = ['#fff8d8', '#ffe6ac'];

const details = (folder: string): Record<string, Skin> => ({
  [`ui/${folder}/tu_yhd2.png`]: stamp('已获得', '#3fa02c'),
  [`ui/${folder}/tu_cssz.png`]: stamp('初始造型', '#8a4be0'),
  [`ui/${folder}/tu_yg2.png`]: sheet(common, '#a85f08'),
  [`ui/${folder}/tu_yg2_1.png`]: sheet(rare, '#a8243a'),
});

/** Pieces of the wardrobe, and of a single outfit that somebody shows. */
export const wardrobeSkins: Record<string, Skin> = {
  ...details('yigui'),
  ...details('rongyutuisong'),
  ...numbered('ui/yigui/tu_ygk_{0}.png', ([4, 5, 7] as const).map(card)),
  ...numbered(
    'ui/yigui/tu_pfdj{0}.png',
    grades.map(([text, tone]) => tag(text, tone, 76, 38)),
  ),
  'ui/yigui/tu_yyy.png': tag('已拥有', 'green', 96, 36),
};
