/*
 * Builds the pictures of the login page, the loading screen and several single pages from data, as
 * one record that maps a picture's path to its skin. Most entries give a width, a height, an
 * optional string of four margins and a list of layers; a later layer lies over an earlier one, so
 * a plate has to come before its text. Small functions make the skins that differ only in tone,
 * quality or picture. In act the gray tone is also a switch: it lowers the picture's alpha to
 * 0.55. The records are built while the module loads, and importers see only pageSkins.
 */
import { ink, type Quality, qualities, type ToneName, tones } from '../palette';
import { byQuality, gold, type Skin, skin, token } from './skin';
import { widgetSkins } from './widgets';

/**
 * One object stands under both tu_di1_1 and tu_di1_2, so whatever changes it changes both
 * pictures. It is read while this module loads, which means widgets.ts must have filled its record
 * by then.
 */
const card = widgetSkins['ui/tongyong/card.png'];

/**
 * Insets cut an area out of the skin, with the first and third number taken from the height and
 * the other two from the width. In the logo of 560 by 300 the record gets 560 - 130 - 130 = 300 by
 * 300, the microphone 150 by 150, the notes 130 by 130 and the sparkles 100 by 100. These areas
 * are square, so whoever changes the size of the logo has to work the insets out again.
 */
const login: Record<string, Skin> = {
  'ui/denglu/tu_logo.png': skin(560, 300, undefined, [
    { draw: 'record', label: 'pink', inset: [0, 130, 0, 130] },
    {
      draw: 'text',
      text: '音乐公司',
      size: 124,
      spacing: 6,
      dy: 14,
      turn: -4,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: '#8c1f5c',
      rim: '#ffffff',
    },
    { draw: 'picture', picture: 'microphone', size: 0.36, inset: [0, 0, 150, 410], turn: 18 },
    { draw: 'picture', picture: 'musical-notes', size: 0.5, inset: [10, 430, 160, 0], turn: -12 },
    { draw: 'picture', picture: 'sparkles', size: 0.5, inset: [200, 30, 0, 430] },
  ]),
  'ui/denglu/tu_juese.png': skin(48, 48, undefined, [
    { draw: 'plate', tone: 'green', radius: 23, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'person', size: 0.62, dy: -2 },
  ]),
  'ui/denglu/tu_changpian.png': skin(76, 76, undefined, [{ draw: 'record', label: 'amber' }]),
  'ui/denglu/tu_jdt.png': skin(24, 24, '8,5,8,5', [
    { draw: 'shape', fill: ['#fff3a6', '#ffc93f', '#ff8f2b'], radius: 5 },
    { draw: 'shape', fill: '#ffffff', radius: 2, inset: [4, 4, 14, 4], alpha: 0.55 },
  ]),
};

/**
 * The margins 24,40,24,40 leave a middle of 40 by 16 in the 120 by 64 plate. The radius of 22 fits
 * inside both margins, so the round corners stay out of that middle.
 */
const header = (tone: ToneName): Skin =>
  skin(120, 64, '24,40,24,40', [{ draw: 'plate', tone, radius: 22, lip: 5, inset: [1, 1, 1, 1] }]);

/**
 * Takes the whole colour entry of a quality, which the caller looks up. The lower margin is 42
 * rather than 36 because the sheet has a shadow of 5 beneath it; the middle left over is 48 by 42.
 */
const showcase = ({ rim, field, edge }: (typeof qualities)[Quality]): Skin =>
  skin(120, 120, '36,36,42,36', [
    { draw: 'sheet', fill: field, frame: rim, edge, radius: 24, width: 5, shadow: 5 },
  ]);

/**
 * The height falls back to the width, so thing('herb', 44) is a square of 44 by 44.
 */
const thing = (picture: string, width: number, height = width): Skin =>
  skin(width, height, undefined, [{ draw: 'picture', picture, size: 0.9 }]);

/** A round button with a thing on it; pale when there is nothing to do. */
const act = (picture: string, tone: ToneName): Skin =>
  skin(90, 90, undefined, [
    { draw: 'plate', tone, radius: 44, lip: 7, inset: [1, 1, 1, 1] },
    { draw: 'picture', picture, size: 0.6, dy: -4, alpha: tone === 'gray' ? 0.55 : 1 },
  ]);

/** Pieces that single pages name themselves. */
const pages: Record<string, Skin> = {
  'ui/huoqulujing/tu_jq2_1.png': token('compass', 'blue', 80),
  'ui/huoqulujing/tu_jq2_2.png': token('shopping-cart', 'amber', 80),
  'ui/huoqulujing/tu_shouchong.png': token('wrapped-gift', 'pink', 88),
  ...byQuality('ui/zhuangxiu/tu_zxdk{0}.png', (quality) => showcase(qualities[quality]), -1),
  ...byQuality('ui/zhuangxiu/tu_zxxgk{0}.png', (quality) => showcase(qualities[quality]), -1),
  'ui/qiyezhisen/tu_caiz1.png': act('red-apple', 'amber'),
  'ui/qiyezhisen/tu_caiz1_1.png': act('red-apple', 'gray'),
  'ui/qiyezhisen/tu_shuidi1.png': act('droplet', 'blue'),
  'ui/qiyezhisen/tu_shuidi1_1.png': act('droplet', 'gray'),
  'ui/qiyezhisen/tu_yezi.png': thing('herb', 44),
  'ui/qiyezhisen/tu_wcs.png': skin(220, 88, undefined, [
    { draw: 'plate', tone: 'gray', radius: 28, inset: [2, 4, 6, 4] },
    { draw: 'text', text: '等待成熟', size: 30, dy: -6, edge: tones.gray.edge },
  ]),
  /** The cover of a deed, in red leather with gold. */
  'ui/tongyong/deed.png': skin(200, 200, '60,60,66,60', [
    {
      draw: 'sheet',
      fill: ['#b3273f', '#8c1b36'],
      frame: gold,
      edge: '#5a0f22',
      radius: 24,
      width: 8,
      shadow: 8,
    },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffd77a',
      width: 3,
      radius: 12,
      inset: [22, 22, 30, 22],
      alpha: 0.8,
    },
  ]),
  'ui/fangchanzheng/zhang.png': skin(160, 160, undefined, [
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#d8283c',
      width: 8,
      radius: 76,
      inset: [4, 4, 4, 4],
      alpha: 0.85,
    },
    { draw: 'star', tone: 'red', inset: [28, 42, 56, 42], alpha: 0.85 },
    { draw: 'text', text: '产权登记', size: 22, color: '#d8283c', dy: 34, alpha: 0.9 },
  ]),
  'ui/jiangliyulan/tu_di1_1.png': card,
  'ui/jiangliyulan/tu_di1_2.png': card,
  'ui/jiangliyulan/tu_kgjl1.png': header('blue'),
  'ui/jiangliyulan/tu_kgjl2.png': header('pink'),
};

/** Shown while pictures load, so these are loaded first of all. */
const loading: Record<string, Skin> = {
  'ui/tongyong/tu_jiazaitu.png': skin(140, 140, undefined, [{ draw: 'record', label: 'pink' }]),
  'ui/tongyong/tu_jiazaitu1.png': skin(52, 52, undefined, [
    { draw: 'glyph', glyph: 'note', color: '#ffd45a', edge: ink.outline, size: 0.9 },
  ]),
  'ui/tongyong/tu_jiazaitu2.png': skin(52, 52, undefined, [
    { draw: 'glyph', glyph: 'note', color: '#ff8fc0', edge: ink.outline, size: 0.9, turn: 12 },
  ]),
  'ui/tongyong/tu_jiazai.png': skin(180, 48, undefined, [
    { draw: 'text', text: '加载中…', size: 32, edge: ink.outline },
  ]),
};

/**
 * No path occurs in two of these records, so the order of the spreads changes nothing. Should a
 * path ever be repeated, the later record would win without an error.
 */
export const pageSkins: Record<string, Skin> = {
  ...login,
  ...loading,
  ...pages,
};
