import { type ToneName, tones } from '../palette';
import { type Layer, type Skin, skin, token } from './skin';

const PRINT = '#4a3524';

/** The name of a paper, as it is printed. */
const masthead = (text: string): Skin =>
  skin(560, 110, undefined, [{ draw: 'text', text, size: 84, spacing: 14, color: PRINT, edge: '#fff8e8' }]);

/** Newsprint: sheets on each other, with a double line around the page. */
const newsprint = skin(280, 280, '90,90,100,90', [
  { draw: 'shadow', inset: [16, 8, 0, 8], opacity: 0.5, blur: 6, radius: 10 },
  {
    draw: 'shape',
    fill: ['#e6d6b8', '#cdb78f'],
    radius: 8,
    inset: [10, 2, 8, 12],
    stroke: '#a98a5c',
    width: 2,
  },
  {
    draw: 'shape',
    fill: ['#fffaf0', '#f7ead0'],
    radius: 8,
    inset: [2, 10, 16, 2],
    stroke: '#b7986a',
    width: 2,
  },
  { draw: 'shape', fill: 'none', radius: 3, inset: [18, 26, 32, 18], stroke: PRINT, width: 4 },
  { draw: 'shape', fill: 'none', radius: 2, inset: [25, 33, 39, 25], stroke: PRINT, width: 1.5 },
]);

/** Lines of an article that nobody has to read. */
const column = skin(
  200,
  150,
  undefined,
  [0, 1, 2, 3, 4, 5].map(
    (i): Layer => ({
      draw: 'shape',
      fill: '#cdb892',
      radius: 5,
      inset: [4 + 25 * i, [0, 12, 4, 20, 0, 84][i], 136 - 25 * i, 0],
    }),
  ),
);

/** A rubber stamp, set by hand. */
const stamp = skin(220, 130, undefined, [
  { draw: 'shape', fill: '#fff4f0/.75', stroke: '#d8342c', width: 8, radius: 22, inset: [10, 8, 10, 8] },
  { draw: 'shape', fill: 'none', stroke: '#d8342c', width: 2.5, radius: 15, inset: [20, 18, 20, 18] },
  { draw: 'text', text: '已 阅', size: 62, color: '#d8342c', turn: -3 },
]);

/** A target of the week. */
const target = (tone: ToneName): Skin =>
  skin(120, 120, '40,40,46,40', [
    {
      draw: 'sheet',
      fill: ['#ffffff', tones[tone].face[0]],
      frame: ['#ffffff', tones[tone].face[1]],
      edge: tones[tone].edge,
      radius: 24,
      width: 5,
      shadow: 5,
    },
  ]);

/** How far the company has come in the award show, from nothing to the first place. */
const trophies: readonly (readonly [string, ToneName])[] = [
  ['admission-tickets', 'gray'],
  ['sports-medal', 'blue'],
  ['sports-medal', 'green'],
  ['3rd-place-medal', 'violet'],
  ['2nd-place-medal', 'blue'],
  ['1st-place-medal', 'amber'],
];

/** Pieces of the company's papers. */
export const paperSkins: Record<string, Skin> = {
  'ui/ribaozhoubao/bt_rb.png': masthead('公司日报'),
  'ui/ribaozhoubao/bt_zb.png': masthead('公司周报'),
  'ui/ribaozhoubao/tu_bz.png': newsprint,
  'ui/ribaozhoubao/tu_wz.png': column,
  'ui/ribaozhoubao/tu_xian.png': skin(40, 6, '1,12,1,12', [{ draw: 'shape', fill: PRINT, radius: 1 }]),
  'ui/ribaozhoubao_ty/tu_yy.png': stamp,
  'ui/ribaozhoubao_ty/tu_mb.png': target('amber'),
  'ui/ribaozhoubao_ty/tu_mb2.png': target('violet'),
  /** Around the target that the player has in mind. */
  'ui/ribaozhoubao_ty/tu_xz.png': skin(130, 130, '52,60,52,52', [
    { draw: 'shape', fill: 'none', stroke: '#7c1844', width: 10, radius: 28, inset: [7, 7, 9, 7] },
    { draw: 'shape', fill: 'none', stroke: '#ff6d9c', width: 6, radius: 28, inset: [7, 7, 9, 7] },
    { draw: 'plate', tone: 'pink', radius: 22, lip: 4, inset: [0, 0, 86, 86] },
    { draw: 'glyph', glyph: 'check', edge: '#7c1844', size: 0.6, inset: [0, 0, 90, 86] },
  ]),
  'ui/ribaozhoubao_ty/tu_ss.png': skin(32, 32, undefined, [
    { draw: 'glyph', glyph: 'up', color: '#5ccf4a', edge: '#175430', size: 1 },
  ]),
  ...Object.fromEntries(
    trophies.map(([picture, tone], i) => [
      `ui/ribaozhoubao_ty/tu_jb${i || ''}.png`,
      token(picture, tone, 84),
    ]),
  ),
};
