/*
 * Draws the signs, map marks, headings and labels for two groups of pages and exports them as two
 * records, which share title and the palette. Pictures of a numbered family are told apart by
 * their place in the array, so that order must hold. Where a skin lists its own shadow layer, the
 * shadow starts lower than the body and reaches the bottom edge, while the body stops 5 or 7 above
 * it; this is what lets the shadow show below. The two stamps, in green and in red, have the same
 * size and border and differ in colour, text and turn.
 */
import { ink, type ToneName, tones } from '../palette';
import { numbered, type Skin, skin, tag } from './skin';

/**
 * The width does not follow from the text, so the caller has to choose it. At size 76 with a
 * spacing of 8, four Chinese characters need about 4 * 76 + 3 * 8 = 328, which fits into 480 with
 * room for the edge and the rim. The six characters of the heading in challengeSkins need about 6
 * * 76 + 5 * 8 = 496, which is why that call passes 580. A longer text needs the same sum again.
 * The height of 130 is fixed and has room for a single line.
 */
const title = (text: string, width = 380): Skin =>
  skin(width, 130, undefined, [
    {
      draw: 'text',
      text,
      size: 76,
      spacing: 8,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: '#8c1f5c',
      rim: '#ffffff',
    },
  ]);

/** A round head with an arrow: a list is open, or closed. */
const fold = (tone: ToneName, turn: number): Skin =>
  skin(48, 48, undefined, [
    { draw: 'plate', tone, radius: 23, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'arrow', edge: tones[tone].edge, size: 0.56, turn, dy: -2 },
  ]);

/** Where a province is marked on the map. */
const dot = (tone: ToneName): Skin =>
  skin(40, 40, undefined, [
    { draw: 'shape', fill: tones[tone].face, stroke: '#ffffff', width: 6, radius: 18, inset: [3, 3, 3, 3] },
  ]);
/**
 * Takes a plain colour instead of a tone, so a change in the palette reaches the dots above but
 * not these. The two calls give a grayish colour first and an orange one second, the same order in
 * which the dots begin, so the first two numbers of both families match in mood. There is no
 * inset, and no margins are passed either: the shape has the whole 12 by 40 to itself, and its
 * white stroke has to share that narrow width with the colour.
 */
const stalk = (color: string): Skin =>
  skin(12, 40, undefined, [{ draw: 'shape', fill: color, stroke: '#ffffff', width: 3, radius: 4 }]);

/** The provinces of the stores, and their cities. */
export const provinceSkins: Record<string, Skin> = {
  'ui/mendianjingying/tu_jlyl5_1.png': fold('orange', 90),
  'ui/mendianjingying/tu_jlyl5_2.png': fold('blue', 0),
  ...numbered('ui/mendianjingying/tu_dian{0}.png', [dot('gray'), dot('orange'), dot('green')]),
  ...numbered('ui/mendianjingying/tu_xian{0}.png', [stalk('#8a8fb8'), stalk('#ff9a2e')]),
  ...numbered('ui/mendianjingying/tu_tskj{0}.png', [
    tag('热卖', 'orange', 92, 44),
    tag('良好', 'green', 92, 44),
    tag('可提升', 'blue', 110, 44),
  ]),
  'ui/mendianjingying/tu_rexiao.png': tag('热门', 'red', 92, 46),
  'ui/mendianjingying/tu_dacheng.png': skin(150, 84, undefined, [
    { draw: 'shape', fill: 'none', stroke: tones.green.lip, width: 6, radius: 18, inset: [8, 6, 8, 6] },
    { draw: 'text', text: '已达成', size: 36, color: tones.green.lip, edge: '#ffffff', turn: -6 },
  ]),
  'ui/mendianjingying/tu_weidacheng.png': tag('未达成', 'gray', 130, 52),
  'ui/mendianjingying/tu_dangqian.png': tag('进行中', 'orange', 116, 46),
  'ui/mendianjingying/tu_tongguan.png': title('省份通关', 480),
  'ui/mendianjingying/tu_xinshengfen.png': skin(260, 92, undefined, [
    { draw: 'plate', tone: 'pink', radius: 40, lip: 8 },
    { draw: 'text', text: '解锁新省份', size: 38, dy: -5, edge: tones.pink.edge },
  ]),
  'ui/mendianjingying/bt_chengshi.png': title('目标达成', 480),
  'ui/huodexiangpian/tu_hdxp.png': title('获得照片', 480),
  'ui/shichangzhanling/tu_wctz.png': title('完成挑战', 480),
  /** A head of a list, of a city or of a store. */
  'ui/mendianjingying/tu_biaoti.png': skin(120, 76, '28,36,34,36', [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.4, blur: 2.5, radius: 24 },
    { draw: 'plate', tone: 'violet', radius: 26, lip: 7, inset: [2, 3, 5, 3] },
  ]),
  /** Somebody whom one has to beat, on a warm sheet. */
  'ui/mendianjingying/tu_boss.png': skin(120, 120, '40,40,46,40', [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.4, blur: 3, radius: 28 },
    { draw: 'shape', fill: ['#ffe2d2', '#ffb0a4'], radius: 28, inset: [3, 3, 7, 3] },
    { draw: 'shape', fill: 'none', stroke: '#e8455a', width: 5, radius: 26, inset: [5, 5, 9, 5] },
  ]),
};

/** Celebrities on their ladder, and the fights with them. */
export const challengeSkins: Record<string, Skin> = {
  'ui/mingrentiaozhan/tu_ytz.png': skin(150, 84, undefined, [
    { draw: 'shape', fill: 'none', stroke: tones.red.lip, width: 6, radius: 18, inset: [8, 6, 8, 6] },
    { draw: 'text', text: '已战胜', size: 36, color: tones.red.lip, edge: '#ffffff', turn: -8 },
  ]),
  'ui/mingrentiaozhan/tu_jiesuo.png': title('解锁目标艺人', 580),
  'ui/mingrentiaozhan/tu_xyw.png': tag('下一位', 'orange', 116, 46),
  /** The card of somebody famous, like a ticket in gold. */
  'ui/mingrentiaozhan/tu_kp.png': skin(140, 140, '50,50,56,50', [
    { draw: 'shadow', inset: [12, 6, 0, 6], opacity: 0.5, blur: 4, radius: 32 },
    {
      draw: 'sheet',
      fill: ['#6a48c8', '#3c2690'],
      frame: ['#ffe08f', '#ffb650', '#f58f35'],
      edge: '#7a3c10',
      radius: 30,
      width: 7,
      shadow: 6,
    },
  ]),
  'ui/mingrentiaozhan/btn_nengliang.png': skin(190, 190, undefined, [
    { draw: 'light', color: '#ffd23f' },
    { draw: 'plate', tone: 'orange', radius: 72, lip: 12, inset: [22, 22, 22, 22] },
    { draw: 'picture', picture: 'high-voltage', size: 0.46, dy: -8, rim: '#ffffff' },
  ]),
  'ui/mingrentiaozhan/tu_jineng.png': skin(380, 110, undefined, [
    {
      draw: 'text',
      text: '能量爆发',
      size: 74,
      color: ['#ffffff', '#ffe16a', '#ff5a3a'],
      edge: ink.outline,
      turn: -3,
    },
  ]),
  /** What a side can still take. */
  'ui/mingrentiaozhan/tu_xt.png': skin(120, 90, '34,40,34,40', [
    { draw: 'shape', fill: ['#3b2e6b/.88', '#1c143b/.9'], radius: 30, inset: [2, 2, 2, 2] },
    { draw: 'shape', fill: 'none', stroke: '#ffd27a', width: 4, radius: 28, inset: [4, 4, 4, 4] },
  ]),
};
