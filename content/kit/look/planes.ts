/*
 * Draws the pages about planes: signs for a destination, islands, frames by quality, privileges
 * and labels, collected in one record by picture path. The functions hold what a group has in
 * common and take only what differs. state lays the given sign over its badge as the last layer,
 * as otherwise the plate would cover it. island uses the same two outlines whether it is busy or
 * not and changes just the light and the shore's stroke, so the land does not move when one
 * picture replaces the other.
 */
import { ink, tones } from '../palette';
import { title } from './artists';
import { byQuality, type Layer, numbered, type Skin, skin, tag } from './skin';

/** What a destination says of itself: a sign on a round badge. */
const state = (tone: 'night' | 'green' | 'blue', sign: Layer): Skin =>
  skin(64, 64, undefined, [
    { draw: 'shadow', inset: [8, 4, 0, 4], opacity: 0.5, blur: 2, radius: 30 },
    { draw: 'plate', tone, radius: 29, lip: 5, inset: [2, 3, 4, 3] },
    sign,
  ]);

/** A small island from above, with light around it while a plane is on its way there. */
const island = (isBusy: boolean): Skin =>
  skin(150, 110, undefined, [
    { draw: 'light', color: isBusy ? '#fff3a0' : '#c8f4ff', alpha: isBusy ? 0.95 : 0.5 },
    {
      draw: 'path',
      path: 'M12 60C14 28 44 16 78 18S140 34 138 62S104 98 70 96S10 88 12 60Z',
      fill: ['#ffeebc', '#f2ca80'],
      stroke: isBusy ? '#ff9a2e' : '#b98a4a',
      width: 4,
    },
    {
      draw: 'path',
      path: 'M24 56C28 34 50 26 78 28S128 40 126 58S100 84 70 83S22 78 24 56Z',
      fill: ['#b4ec88', '#6cc468'],
    },
  ]);

/**
 * The gold line ends 13 above the bottom but starts 6 below the top, because the plate ends 4
 * above the bottom and has a lip of 6: 4 + 6 = 10, so the line stays clear of the lip. The picture
 * moves up by 3 for the same reason. The function is handed straight to map, which also passes an
 * index, so a second parameter added here would receive that index.
 */
const privilege = (picture: string): Skin =>
  skin(84, 84, undefined, [
    { draw: 'plate', tone: 'violet', radius: 24, lip: 6, inset: [1, 2, 4, 2] },
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 3, radius: 19, inset: [6, 7, 13, 7] },
    { draw: 'picture', picture, size: 0.6, dy: -3 },
  ]);

/**
 * Paths with {0} stand for a family of pictures, and for the privileges the order of the list
 * decides which number a picture gets. tu_dd1 and tu_dd1_1 share their size and margins, with a
 * middle of 60 by 40, so a raised plate can be replaced by a sunken well without moving its
 * content. The round frames of tu_xcpz come from a radius of 46 in a square of 96, almost half its
 * side.
 */
export const planeSkins: Record<string, Skin> = {
  'ui/tingjiping/bt_tjp.png': title('停机坪', 240, 66),
  'ui/tingjiping/bt_hxfj.png': title('喜提新飞机', 460, 100),
  'ui/tingjiping/tu_max.png': title('已满级', 240, 70),
  'ui/tingjiping/tu_djxz.png': skin(260, 44, undefined, [
    { draw: 'text', text: '点击选择飞机', size: 30, edge: ink.outline },
  ]),
  'ui/tingjiping/tu_jia.png': skin(130, 130, undefined, [
    { draw: 'shape', fill: '#1f2c68', radius: 40, inset: [3, 3, 3, 3], alpha: 0.45 },
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 5, radius: 38, inset: [4, 4, 4, 4] },
    { draw: 'glyph', glyph: 'plus', color: '#fff3a0', edge: '#8a4f06', size: 0.66 },
  ]),
  'ui/tingjiping/xing1_2.png': skin(34, 34, undefined, [{ draw: 'star', tone: 'gray' }]),
  'ui/tingjiping/tu_wjs.png': state('night', {
    draw: 'glyph',
    glyph: 'lock',
    color: '#fff3d6',
    size: 0.62,
    dy: -2,
  }),
  'ui/tingjiping/tu_tj.png': state('green', { draw: 'glyph', glyph: 'plus', size: 0.62, dy: -2 }),
  'ui/tingjiping/tu_djjs.png': state('blue', {
    draw: 'picture',
    picture: 'hourglass-not-done',
    size: 0.62,
    dy: -2,
  }),
  'ui/tingjiping/tu_tjp3.png': island(true),
  'ui/tingjiping/tu_tjp4.png': island(false),
  'ui/tingjiping/tu_dd1.png': skin(120, 100, '30,30,30,30', [
    { draw: 'plate', tone: 'cream', radius: 20, lip: 6, inset: [1, 1, 1, 1] },
  ]),
  'ui/tingjiping/tu_dd1_1.png': skin(120, 100, '30,30,30,30', [
    { draw: 'well', fill: ['#e3c99c', '#f0dcb8'], edge: tones.sand.edge, radius: 20 },
  ]),
  ...byQuality('ui/tingjiping/tu_sdpz{0}.png', (quality) =>
    skin(150, 200, '34,34,34,34', [{ draw: 'frame', quality, radius: 26, width: 7 }]),
  ),
  ...byQuality('ui/tingjiping/tu_xcpz{0}.png', (quality) =>
    skin(96, 96, undefined, [
      { draw: 'frame', quality, radius: 46, width: 7 },
      { draw: 'picture', picture: 'world-map', size: 0.6 },
    ]),
  ),
  ...numbered(
    'ui/tingjiping/tu_tq{0}.png',
    ['rocket', 'wrapped-gift', 'package', 'four-leaf-clover'].map(privilege),
  ),
  'ui/tingjiping/tu_yyy.png': tag('已拥有', 'green', 100, 42),
  'ui/tingjiping/tu_wyy.png': tag('未拥有', 'gray', 86, 36),
  'ui/tingjiping/tu_pqz.png': tag('派遣中', 'blue', 86, 36),
};
