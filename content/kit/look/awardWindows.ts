/*
 * Draws the award show's windows, taking the names of prizes and honours from the competition
 * tables, so a new entry there brings its pictures along. The awards list is mapped twice, for the
 * large announcement and for the plate, and the same position means the same prize in both series.
 * Contest areas instead join three local lists by index. On the podium the lower arc has sweep
 * flag 0, which bends it downwards from left to right; with 1 it would bulge up into the top and
 * the side would vanish.
 */
import { awards, honours } from '../../tables/competitions/awards';
import { ink, type ToneName } from '../palette';
import { type Layer, numbered, type Skin, skin, tag } from './skin';

/**
 * The golden gradient of all lettering here except the tags; it is read-only because many layers
 * share the one array.
 */
const shine = ['#fffbe0', '#ffe16a', '#ff9d2e'] as const;

/**
 * The size has to suit the width by hand: a Chinese character is about as wide as its size, so
 * four at 39 take 156 of 166, while at 42 they would need 168.
 */
const words = (text: string, width: number, height: number, size: number, edge = '#7a1c4e'): Skin =>
  skin(width, height, undefined, [{ draw: 'text', text, size, color: shine, edge }]);

/** The name of a prize, on a plate that a trophy stands on. */
const prize = (name: string): Skin =>
  skin(420, 96, undefined, [
    { draw: 'plate', tone: 'pink', radius: 40, lip: 8, inset: [8, 1, 1, 1] },
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 4, radius: 34, inset: [16, 9, 17, 9] },
    { draw: 'picture', picture: 'trophy', size: 0.9, inset: [0, 320, 8, 8], rim: '#ffffff' },
    { draw: 'text', text: name, size: 46, color: shine, edge: '#7a1c4e', dx: 34, dy: 0 },
  ]);

/** A medal between laurels: the prize before its nominations. */
const announced = (name: string): Skin =>
  skin(520, 420, undefined, [
    { draw: 'light', color: '#fff3b0', inset: [0, 50, 0, 50] },
    { draw: 'picture', picture: 'trophy', size: 0.82, dy: -46, rim: '#ffffff' },
    {
      draw: 'text',
      text: name,
      size: 78,
      dy: 150,
      spacing: 4,
      color: shine,
      edge: '#7a1c4e',
      rim: '#ffffff',
    },
  ]);

/**
 * Names of tones by contest area, not the colour table that other modules import under this name.
 * The rank tags reuse it shifted by two: the first takes tones[2], violet, and the third wraps
 * round to tones[0], green.
 */
const tones: readonly ToneName[] = ['green', 'blue', 'violet', 'orange'];
/**
 * Same order as the tones and names of the areas; area(2) joins violet, the mirror ball and the
 * third name.
 */
const areaThings = ['guitar', 'studio-microphone', 'mirror-ball', 'crown'];
/**
 * Its length decides how many signs are made, so a fifth name also needs a fifth tone and thing,
 * otherwise they are undefined.
 */
const areaNames = ['新秀赛区', '精英赛区', '大师赛区', '传奇赛区'];

/** The sign of a contest area. */
const area = (i: number): Skin =>
  skin(300, 260, undefined, [
    { draw: 'light', color: '#ffffff', inset: [0, 30, 40, 30], alpha: 0.7 },
    { draw: 'plate', tone: tones[i], radius: 96, lip: 12, inset: [8, 54, 52, 54] },
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 6, radius: 84, inset: [20, 66, 74, 66] },
    { draw: 'picture', picture: areaThings[i], size: 0.5, dy: -28, rim: '#ffffff' },
    { draw: 'plate', tone: 'pink', radius: 26, lip: 7, inset: [190, 18, 4, 18] },
    { draw: 'text', text: areaNames[i], size: 42, dy: 94, color: shine, edge: '#7a1c4e' },
  ]);

/** A moment of the day on its way: past, now, or still to come. */
const moment = (tone: ToneName, glyph: Layer): Skin =>
  skin(64, 64, undefined, [{ draw: 'plate', tone, radius: 31, lip: 5, inset: [1, 1, 1, 1] }, glyph]);

/**
 * Both kinds share radius, frame width and shadow and differ in colours alone, so marking the
 * player's own entry does not shift what lies on it.
 */
const nominee = (tone: 'card' | 'own'): Skin =>
  skin(96, 96, '34,34,38,34', [
    {
      draw: 'sheet',
      fill: tone === 'own' ? ['#fff6da', '#ffe6a6'] : ['#fffefb', '#f6e9ff'],
      frame: tone === 'own' ? ['#ffdf7c', '#ff9d2e'] : ['#d0a7ff', '#9a63f0'],
      edge: tone === 'own' ? '#b8670c' : '#5b2fa4',
      radius: 26,
      width: 6,
      shadow: 5,
    },
  ]);

/** A beam that swings over the stage; it hangs from its upper end. */
const beam = (color: string): Skin =>
  skin(260, 760, undefined, [
    { draw: 'path', path: 'M112 0H148L258 760H2Z', fill: [`${color}/.85`, `${color}/0`] },
    { draw: 'path', path: 'M122 0H138L196 760H64Z', fill: ['#ffffff/.8', '#ffffff/0'] },
  ]);

/** The windows of the award show. */
export const awardWindowSkins: Record<string, Skin> = {
  'ui/pingjiang_yqh/tu_letter.png': skin(280, 320, '150,120,110,120', [
    {
      draw: 'sheet',
      fill: ['#fffdf3', '#ffeccb'],
      frame: ['#ff9ec0', '#f04d86'],
      edge: '#7c1844',
      radius: 34,
      width: 12,
      shadow: 10,
    },
    { draw: 'shape', fill: 'none', stroke: '#f5a52e', width: 4, radius: 20, inset: [22, 22, 32, 22] },
  ]),
  'ui/pingjiang2/bt_phb.png': words('排行榜', 140, 64, 42),
  'ui/pingjiang2/bt_glm.png': words('格莱美', 140, 64, 42),
  'ui/pingjiang2/bt_qyjx.png': words('企业奖项', 166, 64, 39),
  ...numbered('ui/pingjiang1/tu_dlm{0}.png', awards.map(announced)),
  ...numbered('ui/pingjiang1/tu_jx2_{0}.png', awards.map(prize)),
  ...numbered(
    'ui/pingjiang1/tu_jx1_{0}.png',
    honours.map(([name]) => words(name, 460, 64, 44, ink.outline)),
  ),
  'ui/pingjiang1/tu_jx0.png': words('今日奖项已全部颁出', 460, 64, 44, ink.outline),
  'ui/pingjiang1/tu_tm1.png': nominee('card'),
  'ui/pingjiang1/tu_tm1_2.png': nominee('own'),
  'ui/pingjiang1/tu_wqhg1_1.png': moment('gray', {
    draw: 'picture',
    picture: 'hourglass-not-done',
    size: 0.6,
    dy: -2,
  }),
  'ui/pingjiang1/tu_wqhg1_2.png': moment('orange', {
    draw: 'picture',
    picture: 'glowing-star',
    size: 0.7,
    dy: -2,
  }),
  'ui/pingjiang1/tu_wqhg1_3.png': moment('green', { draw: 'glyph', glyph: 'check', size: 0.6, dy: -2 }),
  'ui/pingjiang1/tu_light.png': beam('#ffe27a'),
  'ui/pingjiang1/tu_podium.png': skin(420, 130, undefined, [
    { draw: 'path', path: 'M0 60V86A210 44 0 0 0 420 86V60Z', fill: ['#d8487a', '#7a1c4e'] },
    { draw: 'path', path: 'M0 60A210 44 0 0 1 420 60A210 44 0 0 1 0 60Z', fill: ['#ffe9b8', '#ffb04a'] },
    { draw: 'path', path: 'M40 60A170 34 0 0 1 380 60A170 34 0 0 1 40 60Z', fill: ['#ffffff', '#ffdc8a'] },
  ]),
  ...numbered(
    'ui/pingjiang2/tu_sqm{0}.png',
    areaNames.map((_, i) => area(i)),
  ),
  'ui/pingjiang2/tu_ywsq1.png': tag('已通过', 'green', 130, 52),
  'ui/pingjiang2/tu_ywsq2.png': tag('所在赛区', 'orange', 156, 52),
  ...numbered(
    'ui/pingjiang_tongyong/tu_rw_{0}.png',
    ['第四名', '5-8名', '9-16名', '17-32名'].map((name, i) => tag(name, tones[(i + 2) % 4], 116, 54)),
    2,
  ),
  'ui/pingjiang_tongyong/tu_rwcg.png': tag('入围', 'pink', 70, 38),
};
