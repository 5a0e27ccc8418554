/*
 * Draws the award show from small builders and gathers the results by image path. The builders
 * share one golden gradient and one dark edge, so a change to either recolours titles, shields,
 * signs and plain words together. Several builders are exported, and a change to their fixed sizes
 * reaches whoever imports them as well as the record here. Layers are listed from the back to the
 * front, so a light or plate comes before the picture or text on it.
 */
import { ink, type ToneName } from '../palette';
import { type Layer, numbered, type Skin, skin } from './skin';

/**
 * Gold for lettering, from pale cream to orange. Besides the builders of text, the verdicts for
 * 晋级, 冠军 and 季军 take it as their colour. It is a readonly tuple, so whatever receives it must
 * accept a readonly list, as verdict does.
 */
const shine = ['#fffbe0', '#ffe16a', '#ff9d2e'] as const;
/**
 * The cool counterpart of shine, used for the verdict 淘汰 alone. It has three steps like the gold,
 * so verdict draws both in the same way and only the rim is chosen apart.
 */
const silver = ['#ffffff', '#dfe4f6', '#9aa4c8'] as const;
/**
 * The dark line around golden text and around the arrow. It is passed by shorthand, so the
 * constant has to keep the name of the layer's own property. verdict does not use it but takes
 * ink.outline, and the card of the envelope sets an edge of its own.
 */
const edge = '#7a1c4e';

/**
 * Golden text alone, without a ground. Nothing here measures the text, so the caller has to choose
 * a size that fits: four characters of size 70 with gaps of 4 need about 4 × 70 + 3 × 4 = 292 of
 * the 500 given to 颁奖典礼. left, in contrast, picks the size by length: 66 for 4强 with two
 * characters, 60 for 16强 with three.
 */
export const words = (text: string, width: number, height: number, size: number): Skin =>
  skin(width, height, undefined, [{ draw: 'text', text, size, spacing: 4, color: shine, edge }]);

/** The name of a stage between two stars. */
export const title = (text: string): Skin =>
  skin(420, 84, undefined, [
    { draw: 'band', fill: '#5a1248', line: '#ffd77a' },
    { draw: 'text', text, size: 54, spacing: 6, color: shine, edge },
  ]);

/** How many are left, on a round shield. */
export const left = (text: string, tone: ToneName): Skin =>
  skin(210, 210, undefined, [
    { draw: 'light', color: '#fff3b0' },
    { draw: 'plate', tone, radius: 82, lip: 12, inset: [22, 22, 22, 22] },
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 6, radius: 70, inset: [34, 34, 44, 34] },
    { draw: 'text', text, size: text.length > 2 ? 60 : 66, dy: -6, color: shine, edge },
  ]);

/** What a stage is about. */
export const emblem = (picture: string): Skin =>
  skin(150, 150, undefined, [
    { draw: 'light', color: '#fff3b0' },
    { draw: 'picture', picture, size: 0.78, rim: '#ffffff' },
  ]);

/**
 * Joins a group's letter and a stage into one line, as A组 · 32强. The record calls it for two
 * letters and four stages, eight images in all: the first number in the path is 1 for A and 2 for
 * B, the second is the stage's own number, which jumps from 3 to 7. The name arrives through a
 * template string because the pairs mix numbers and text, and this parameter takes only a string.
 */
const half = (letter: string, stage: string): Skin => words(`${letter}组 · ${stage}`, 340, 60, 40);

/** What a group of places is called. */
const sign = (text: string): Skin =>
  skin(300, 56, undefined, [
    { draw: 'plate', tone: 'pink', radius: 26, lip: 6, inset: [1, 1, 1, 1] },
    { draw: 'text', text, size: 30, dy: -3, color: shine, edge },
  ]);

/** A company in the tree: at night, or in the light of the player's own. */
const seat = (isOwn: boolean): Skin =>
  skin(72, 84, '30,34,34,34', [
    { draw: 'shadow', inset: [8, 4, 2, 4], opacity: 0.5, blur: 2.4, radius: 24 },
    {
      draw: 'shape',
      fill: isOwn ? ['#ffca58', '#f08a2c', '#c2501c'] : ['#6a4aa8', '#46307c', '#33215e'],
      radius: 24,
      inset: [1, 1, 6, 1],
    },
    {
      draw: 'shape',
      fill: 'none',
      stroke: isOwn ? '#fff3b0' : '#a98be0',
      width: 3,
      radius: 23,
      inset: [2, 2, 7, 2],
    },
  ]);

/** Whether somebody goes on, as a stamp. */
export const verdict = (text: string, color: readonly string[], rim: string): Skin =>
  skin(180, 96, undefined, [
    { draw: 'text', text, size: 66, spacing: 2, turn: -8, color, edge: ink.outline, rim },
  ]);

/**
 * Sets one layer of the caller's on a round plate; the radius of 70 is half the side. The plate
 * has to come first in the list, or it would cover the picture. Both callers give a negative dy,
 * -8 for the crown and -6 for the cross, to move their layer off the centre, away from the lip.
 */
const medal = (picture: Layer, tone: ToneName): Skin =>
  skin(140, 140, undefined, [{ draw: 'plate', tone, radius: 70, lip: 12, inset: [2, 2, 2, 2] }, picture]);

/** A station on the way through the evening. */
export const station = (tone: ToneName): Skin =>
  skin(56, 56, undefined, [
    { draw: 'plate', tone, radius: 28, lip: 5, inset: [1, 1, 1, 1] },
    { draw: 'star', tone: tone === 'amber' ? 'cream' : 'gray', inset: [10, 10, 14, 10] },
  ]);

/**
 * Fill of the card in the envelope, from near white to warm cream. The card's frame and edge have
 * colours of their own, close to those of the envelope's flap.
 */
const paper = ['#fffdf2', '#ffe9b8'] as const;

/** The ceremony of the award show. */
export const ceremonySkins: Record<string, Skin> = {
  ...numbered(
    'ui/pingjiang/bt_jjs_{0}.png',
    ['三十二强赛', '十六强赛', '八强赛', '半决赛', '总决赛'].map(title),
    2,
  ),
  'ui/pingjiang/bt_jjs_7.png': words('颁奖典礼', 500, 96, 70),
  'ui/pingjiang/bt_jjs_8.png': words('荣誉时刻', 500, 96, 64),
  ...numbered('ui/pingjiang/tu_js{0}.png', [words('冠军争夺', 340, 60, 42), words('季军争夺', 340, 60, 42)]),
  ...numbered('ui/pingjiang/tu_jgb{0}.png', [sign('四强 · 八强'), sign('十六强')]),
  /** A stand for somebody of the final. */
  'ui/pingjiang/tu_zt.png': skin(328, 170, undefined, [
    { draw: 'path', path: 'M4 46V112A160 46 0 0 0 324 112V46Z', fill: ['#ffb93f', '#b8501c'] },
    {
      draw: 'path',
      path: 'M164 4A160 42 0 1 0 164 88A160 42 0 1 0 164 4Z',
      fill: ['#fffbe0', '#ffd45a'],
      stroke: '#fff6c8',
      width: 4,
    },
    {
      draw: 'path',
      path: 'M164 16A118 28 0 1 0 164 72A118 28 0 1 0 164 16Z',
      fill: ['#ffffff/.7', '#ffffff/.1'],
    },
  ]),
  ...numbered('ui/pingjiang/tu_shu{0}.png', [
    left('决赛', 'pink'),
    left('4强', 'orange'),
    left('8强', 'violet'),
    left('16强', 'blue'),
    left('32强', 'green'),
  ]),
  ...numbered('ui/pingjiang/tu_bs{0}.png', ['studio-microphone', 'glowing-star', 'trophy'].map(emblem)),
  ...Object.fromEntries(
    ['A', 'B'].flatMap((letter, i) =>
      [
        [1, '32强'],
        [2, '16强'],
        [3, '8强'],
        [7, '半决赛'],
      ].map(([stage, name]) => [`ui/pingjiang/tu_fz${i + 1}_${stage}.png`, half(letter, `${name}`)]),
    ),
  ),
  'ui/pingjiang/tu_jd1.png': station('night'),
  'ui/pingjiang/tu_jd2.png': station('amber'),
  /** The envelope: its back, its front, and the flap that hangs from its upper edge. */
  'ui/pingjiang/tu_xf1.png': skin(520, 300, undefined, [
    { draw: 'shape', fill: ['#c2862e', '#8a5a1c'], radius: 18 },
  ]),
  'ui/pingjiang/tu_xf2.png': skin(520, 300, undefined, [
    {
      draw: 'path',
      path: 'M0 16L236 168Q260 184 284 168L520 16V282Q520 300 502 300H18Q0 300 0 282Z',
      fill: ['#ffe9a0', '#f5b040'],
      stroke: '#a8641c',
      width: 4,
    },
    { draw: 'path', path: 'M8 290L212 152M512 290L308 152', stroke: '#c47a22', width: 4 },
  ]),
  'ui/pingjiang/tu_xf3.png': skin(520, 200, undefined, [
    {
      draw: 'path',
      path: 'M4 4H516L288 184Q260 204 232 184Z',
      fill: ['#ffdf7c', '#f0a030'],
      stroke: '#a8641c',
      width: 4,
    },
  ]),
  'ui/pingjiang/tu_jt.png': skin(72, 72, undefined, [
    { draw: 'glyph', glyph: 'arrow', color: '#ff9d2e', edge, size: 0.9 },
  ]),
  /** The card in it. */
  'ui/pingjiang/tu_xk.png': skin(96, 96, '36,36,36,36', [
    {
      draw: 'sheet',
      fill: paper,
      frame: ['#ffdf7c', '#f0a030'],
      edge: '#a8641c',
      radius: 26,
      width: 7,
      shadow: 6,
    },
  ]),
  /** Around the record that is played now. */
  'ui/pingjiang_tongyong/tu_xz.png': skin(72, 72, '24,24,24,24', [
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 9, radius: 18, alpha: 0.5 },
    { draw: 'shape', fill: 'none', stroke: '#ffd23f', width: 5, radius: 16, inset: [2, 2, 2, 2] },
  ]),
  'ui/pingjiang_tongyong/tu_fz.png': skin(96, 96, '40,40,40,40', [
    { draw: 'shape', fill: ['#ffe27a/.3', '#ff9d2e/.12'], radius: 34 },
    { draw: 'shape', fill: 'none', stroke: '#ffe98f', width: 5, radius: 32, inset: [2, 2, 2, 2] },
  ]),
  'ui/pingjiang_tongyong/wpk5_3.png': seat(false),
  'ui/pingjiang_tongyong/wpk5_4.png': seat(true),
  'ui/pingjiang_tongyong/tu_jj.png': verdict('晋级', shine, '#ffffff'),
  'ui/pingjiang_tongyong/tu_gj.png': verdict('冠军', shine, '#ffffff'),
  'ui/pingjiang_tongyong/tu_jjun.png': verdict('季军', shine, '#ffffff'),
  'ui/pingjiang_tongyong/tu_tt.png': verdict('淘汰', silver, '#6a7296'),
  'ui/pingjiang_tongyong/tu_sl.png': medal(
    { draw: 'picture', picture: 'crown', size: 0.72, dy: -8, rim: '#ffffff' },
    'amber',
  ),
  'ui/pingjiang_tongyong/tu_sb.png': medal({ draw: 'glyph', glyph: 'close', size: 0.7, dy: -6 }, 'gray'),
};
