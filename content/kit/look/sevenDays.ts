/*
 * Describes the pictures for the pages of a company's first days: tabs, day cards, prize frames, a
 * stage, the weekly card and the buttons for claiming. Three helpers fix the sizes and the shadow
 * that related pictures share, and the exported table fills them with layers or calls skin
 * directly for single pieces. It is built once, when the module loads, and keyed by image path.
 */
import { ink } from '../palette';
import { title } from './artists';
import { type Layer, type Skin, skin } from './skin';

/**
 * Both states of the button share the plate, the size and the height of the words, so changing
 * from 领取 to 已领取 moves nothing. The tone also picks the edge of the words: a gray violet for the
 * spent button and a dark brown for the orange one. A third tone would fall into the brown branch,
 * so widen the type and this choice together.
 */
const claim = (tone: 'orange' | 'gray', text: string): Skin =>
  skin(300, 88, undefined, [
    { draw: 'plate', tone, radius: 36, lip: 8, inset: [2, 2, 2, 2] },
    { draw: 'text', text, size: 36, edge: tone === 'gray' ? '#5a5468' : '#8a3208', dy: -5 },
  ]);

/**
 * Holds the size of 94 by 134 in one place for the card of a day, the outline around the chosen
 * one and the veil over it. They fit when laid on each other because none sets its own size.
 */
const day = (...layers: Layer[]): Skin => skin(94, 134, undefined, layers);
/**
 * Puts the shadow before the given layers, so it stays beneath them, and lets it reach the lower
 * edge of the picture. The radius shapes the shadow alone; the layers bring their own, as the
 * prize frame does with 30 for the shadow and 28 and 22 for its faces.
 */
const framed = (size: number, radius: number, ...layers: Layer[]): Skin =>
  skin(size, size, undefined, [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.45, blur: 5, radius },
    ...layers,
  ]);

/** The first weeks of a company: their days, prizes and card. */
export const sevenDaySkins: Record<string, Skin> = {
  // Light under the way to the open tab, which stands in its middle.
  'ui/qirizhuli/tu_xz.png': skin(222, 116, undefined, [
    { draw: 'light', color: '#fff0a0' },
    {
      draw: 'shape',
      fill: ['#fff6c0/.5', '#ffd84a/.7'],
      stroke: '#fff6c0',
      width: 4,
      radius: 26,
      inset: [2, 57, 2, 57],
    },
  ]),
  // The same around the way to a contest.
  'ui/kuishouzhengduo/tu_xz.png': skin(140, 120, undefined, [
    {
      draw: 'shape',
      fill: ['#fff6c0/.5', '#ffd84a/.7'],
      stroke: '#fff6c0',
      width: 4,
      radius: 26,
      inset: [2, 4, 2, 4],
    },
  ]),
  'ui/qirizhuli/tu_day.png': day(
    {
      draw: 'shape',
      fill: ['#fffaf0', '#f3e2c8'],
      stroke: '#e2c9a2',
      width: 3,
      radius: 18,
      inset: [2, 2, 2, 2],
    },
    { draw: 'shape', fill: ['#b784f4', '#8a4be0'], radius: 15, inset: [5, 5, 90, 5] },
  ),
  'ui/qirizhuli/tu_day_xz.png': day({
    draw: 'shape',
    fill: ['#ffffff/0', '#ffffff/0'],
    stroke: '#ffc62e',
    width: 7,
    radius: 18,
    inset: [4, 4, 4, 4],
  }),
  'ui/qirizhuli/tu_zhezhao.png': day({
    draw: 'shape',
    fill: ['#2a1b3d/.45', '#2a1b3d/.6'],
    radius: 18,
    inset: [2, 2, 2, 2],
  }),
  'ui/qirizhuli/bt_czkz.png': title('超值馈赠', 360, 70),
  'ui/qirizhuli/tu_jp.png': framed(
    156,
    30,
    { draw: 'shape', fill: ['#ffe48a', '#f08a1c'], radius: 28, inset: [2, 3, 8, 3] },
    { draw: 'shape', fill: ['#7a3cc8', '#4a1a8c'], radius: 22, inset: [9, 10, 15, 10] },
  ),
  'ui/qirizhuli/tu_jp_xz.png': skin(184, 184, undefined, [
    {
      draw: 'shape',
      fill: ['#ffffff/.12', '#ffffff/.12'],
      stroke: '#ffe45a/.45',
      width: 18,
      radius: 40,
      inset: [10, 10, 10, 10],
    },
    {
      draw: 'shape',
      fill: ['#ffffff/0', '#ffffff/0'],
      stroke: '#ffffff',
      width: 6,
      radius: 34,
      inset: [13, 13, 13, 13],
    },
  ]),
  'ui/qirizhuli/tu_wutai.png': skin(360, 110, undefined, [
    { draw: 'path', path: 'M4 56A176 46 0 0 1 356 56V70A176 40 0 0 1 4 70Z', fill: '#6a2ab0' },
    { draw: 'path', path: 'M4 52A176 44 0 1 1 356 52A176 44 0 1 1 4 52Z', fill: ['#ffd0f4', '#e070d8'] },
    { draw: 'path', path: 'M44 50A136 30 0 1 1 316 50A136 30 0 1 1 44 50Z', fill: ['#ffffff', '#ffe0fa'] },
  ]),
  'ui/qirizhuli/tu_zhouka.png': skin(420, 250, undefined, [
    { draw: 'shadow', inset: [14, 8, 0, 8], opacity: 0.45, blur: 8, radius: 34 },
    {
      draw: 'shape',
      fill: ['#fff0a8', '#ffb83a', '#e8701c'],
      stroke: '#fff6d0',
      width: 6,
      radius: 32,
      inset: [5, 5, 13, 5],
    },
    { draw: 'rays', color: '#ffffff', count: 18, inset: [10, 10, 18, 10], alpha: 0.3 },
    { draw: 'picture', picture: 'crown', size: 0.42, dx: -118, dy: -30, rim: '#ffffff' },
    { draw: 'text', text: '超级周卡', size: 52, dx: 56, dy: -48, edge: ink.outline, spacing: 2 },
    { draw: 'text', text: '连领七天', size: 28, dx: 56, dy: 4, color: '#fff6d0', edge: '#8a3208' },
  ]),
  'ui/tongyong_huodong/btn_lq.png': claim('orange', '领 取'),
  'ui/tongyong_huodong/btn_ylq.png': claim('gray', '已领取'),
};
