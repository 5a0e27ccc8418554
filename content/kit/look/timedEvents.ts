/*
 * Describes the banners, buttons, tabs and stamps of timed events and of the ranking pages as
 * layered skins under their paths. Local builders fix size and layout, so an entry in the table
 * gives only words, pictures and colours. Headings come from the artists' module and stamps from
 * the wardrobe's, so a change there shows here too. The dark figure is drawn in fixed coordinates
 * for a picture of 220 by 320 and does not follow another size.
 */
import type { ToneName } from '../palette';
import { title } from './artists';
import { type Layer, type Skin, skin } from './skin';
import { stamp } from './wardrobe';

/**
 * The words sit 6 above the middle, since the plate keeps a lip of 10 for its thickness. The
 * caller gives the outline of the words apart from the tone, so a new tone needs a fitting edge as
 * well.
 */
const plate = (text: string, tone: ToneName, edge: string): Skin =>
  skin(300, 100, undefined, [
    { draw: 'plate', tone, radius: 40, lip: 10, inset: [2, 2, 2, 2] },
    { draw: 'text', text, size: 42, edge, dy: -6, spacing: 3 },
  ]);

/** What a tab of the ranking rush leads to. */
const tab = (text: string, picture: string, tone: ToneName): Skin =>
  skin(224, 92, undefined, [
    { draw: 'plate', tone, radius: 24, lip: 7, inset: [2, 2, 4, 2] },
    { draw: 'picture', picture, size: 0.72, dx: -72, dy: -4, rim: '#ffffff' },
    { draw: 'text', text, size: 30, dx: 28, dy: -4, edge: '#3a2350' },
  ]);

/**
 * Offsets count from the middle of the picture, 346 across: the words centre at 346 - 130 = 216,
 * the second picture at 456 and the main one at 576. Long words therefore grow towards the
 * pictures and are not wrapped here. The wish page spells out the same layout by hand for its own
 * banner, so a change of size or offset must be made there too if the two are to match.
 */
const shelf = (
  text: string,
  line: string,
  [main, second]: readonly [string, string],
  fill: readonly string[],
): Skin =>
  skin(692, 214, undefined, [
    { draw: 'shape', fill, stroke: '#fff6c8', width: 5, radius: 30, inset: [8, 4, 4, 4] },
    { draw: 'rays', color: '#ffffff', count: 20, inset: [12, 8, 8, 8], alpha: 0.25 },
    { draw: 'picture', picture: main, size: 0.72, dx: 230, rim: '#ffffff' },
    { draw: 'picture', picture: second, size: 0.44, dx: 110, dy: -34, rim: '#ffffff' },
    { draw: 'text', text, size: 62, dx: -130, dy: -40, color: ['#ffffff', '#fff3b0'], edge: '#2a1248' },
    { draw: 'text', text: line, size: 27, dx: -130, dy: 16, color: '#ffffff', edge: '#2a1248' },
  ]);

/** Somebody who has not come yet. */
const nobody: readonly Layer[] = [
  { draw: 'path', path: 'M110 58a44 44 0 1 0 .1 0Z', fill: '#3a2560' },
  { draw: 'path', path: 'M22 320Q22 158 110 158T198 320Z', fill: '#3a2560' },
  { draw: 'text', text: '?', size: 90, dy: 56, color: '#cbb8f4', edge: '#24153f' },
];

/** Timed events, and the ranking rush of a server's first days. */
export const timedEventSkins: Record<string, Skin> = {
  'ui/yinyueshengdian1/tu_top.png': skin(692, 76, undefined, [
    {
      draw: 'shape',
      fill: ['#ff8ad8', '#8a4be0'],
      stroke: '#fff6c8',
      width: 4,
      radius: 30,
      inset: [4, 4, 4, 4],
    },
    { draw: 'rays', color: '#ffffff', count: 22, inset: [6, 6, 6, 6], alpha: 0.2 },
    { draw: 'text', text: '精彩活动，限时开启', size: 34, edge: '#3d1c74', spacing: 4 },
  ]),
  'ui/djzhiye/bt_djzy.png': title('DJ之夜', 280, 66),
  'ui/djzhiye/tu_banner1.png': shelf(
    '积分商店',
    '气氛越热，积分越多',
    ['shopping-bags', 'mirror-ball'],
    ['#c4f0ff', '#5a9cf8', '#5a3cd0'],
  ),
  'ui/djzhiye/tu_banner2.png': shelf(
    '打碟礼包',
    '备足打碟机，嗨翻整个夜晚',
    ['wrapped-gift', 'headphone'],
    ['#ffe0f4', '#ff7ac4', '#8a3cd8'],
  ),
  'ui/tongyong_huodong/btn_lq.png': plate('领 取', 'orange', '#8a3208'),
  'ui/tongyong_huodong/btn_ylq.png': plate('已领取', 'gray', '#5a5468'),
  'ui/pifulibao/bt_pflb.png': title('限定皮肤', 280, 66),
  'ui/paihangbang/btn_9.png': tab('特惠店', 'shopping-bags', 'pink'),
  'ui/paihangbang/btn_11.png': tab('昨日榜', 'sports-medal', 'blue'),
  'ui/paihangbang/btn_12.png': tab('今日榜', 'trophy', 'amber'),
  'ui/paihangbang/tu_ylq.png': stamp('已领取', '#3f9f4c'),
  'ui/paihangbang/tu_ygq.png': stamp('已过期', '#8d879c'),
  'ui/paihangbang/tu_hei.png': skin(220, 320, undefined, nobody),
};
