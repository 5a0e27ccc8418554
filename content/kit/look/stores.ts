/*
 * Maps picture paths to the drawings of the store floor and its windows, built once at load from a
 * few local makers, shared tags and badges, and layers written in place. The overlying bar borrows
 * from the widgets: it copies the size and grid of the plain bar but replaces the states with a
 * single empty one, so it takes up the same room and paints nothing, while its filled part is the
 * very same object as the widget's. The widgets must therefore be loaded first, and both of their
 * keys must keep their names, since a missing key gives undefined here.
 */
import { ink, type ToneName } from '../palette';
import { type Skin, skin, tag, token } from './skin';
import { widgetSkins } from './widgets';

/** A way out of the store, at the foot of the screen. */
const way = (picture: string, text: string, tone: ToneName): Skin =>
  skin(124, 132, undefined, [
    { draw: 'shadow', inset: [22, 16, 28, 16], opacity: 0.5, blur: 2.5, radius: 34 },
    { draw: 'plate', tone, radius: 34, lip: 8, inset: [4, 12, 30, 12] },
    { draw: 'picture', picture, size: 0.8, rim: '#ffffff', inset: [8, 14, 42, 14] },
    { draw: 'text', text, size: 26, color: '#ffffff', edge: ink.outline, inset: [92, 0, 0, 0] },
  ]);

/** Raises the yield while its owner has the card or the level. */
const bonus = (picture: string, tone: ToneName): Skin => token(picture, tone, 64);

/**
 * No grid is set, and the text keeps its size of 44. Four signs take about 4 * 44 = 176 of the 300
 * pixels, which leaves room for the edge; much longer titles would need a wider picture.
 */
const title = (text: string): Skin =>
  skin(300, 70, undefined, [
    { draw: 'text', text, size: 44, color: ['#fffbe0', '#ffe9a8'], edge: '#8c1f5c' },
  ]);

/**
 * The plate stops 5 pixels above the bottom and the shadow reaches all the way down, so it shows
 * below the plate. The plate is 56 - 1 - 5 = 50 high, and a radius of 24 makes its ends nearly
 * half circles. The text has no inset of its own, so dy raises it by 3 to suit a plate that sits
 * high and has a lip of 6.
 */
const wish = (text: string, tone: ToneName): Skin =>
  skin(172, 56, undefined, [
    { draw: 'shadow', inset: [8, 6, 0, 6], opacity: 0.4, blur: 2, radius: 24 },
    { draw: 'plate', tone, radius: 24, lip: 6, inset: [1, 3, 5, 3] },
    { draw: 'text', text, size: 27, dy: -3, edge: ink.outline },
  ]);

/** The floor of a record store and the windows around it. */
export const storeSkins: Record<string, Skin> = {
  'ui/mendianjingying/btn_xc.png': way('megaphone', '宣传', 'pink'),
  'ui/mendianjingying/btn_mrtz.png': way('crown', '名人挑战', 'amber'),
  'ui/mendianjingying/btn_yrgl.png': way('clipboard', '艺人攻略', 'green'),
  'ui/mendianjingying/btn_yl.png': way('world-map', '总览', 'blue'),
  'ui/mendianjingying/btn_phb.png': way('trophy', '排行', 'violet'),
  'ui/mendianjingying/tu_yk.png': bonus('credit-card', 'amber'),
  'ui/mendianjingying/tu_vip.png': bonus('gem-stone', 'violet'),
  'ui/mendianjingying/tu_zd.png': tag('最低', 'blue', 76, 40),
  'ui/mendianjingying/tu_kwy.png': wish('今日推荐', 'orange'),
  /** An empty place on a shelf. */
  'ui/mendianjingying/btn_tj.png': skin(104, 104, undefined, [
    { draw: 'light', color: '#fff3a0' },
    { draw: 'shape', fill: ['#fffdf0', '#ffe9b8'], radius: 24, inset: [10, 10, 10, 10], alpha: 0.92 },
    { draw: 'shape', fill: 'none', stroke: '#ff9a3c', width: 5, radius: 22, inset: [13, 13, 13, 13] },
    { draw: 'glyph', glyph: 'plus', color: '#ff8a2e', edge: '#b8500c', size: 0.52 },
  ]),
  'ui/shouyishuoming/bt_sysm.png': title('收益说明'),
  'ui/shouyishuoming/bt_mxtg.png': title('艺人通告'),
  'ui/shouyishuoming/bt_mqtz.png': title('名曲挑战'),
  /** A bar that lies on another one. */
  'ui/tongyong/bar_over.png': { ...widgetSkins['ui/tongyong/bar.png'], states: [[]] },
  'ui/tongyong/bar_over$bar.png': widgetSkins['ui/tongyong/bar$bar.png'],
  /** Around the row that is chosen. */
  'ui/mendianjingying/tu_xk.png': skin(120, 120, '40,40,40,40', [
    { draw: 'shape', fill: 'none', stroke: '#ff8a2e', width: 8, radius: 24, inset: [4, 4, 8, 4] },
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 3, radius: 24, inset: [4, 4, 8, 4] },
  ]),
  /** What a place costs. */
  'ui/mendianjingying/tu_gm.png': skin(168, 66, undefined, [
    { draw: 'shadow', inset: [10, 8, 2, 8], opacity: 0.5, blur: 2, radius: 24 },
    { draw: 'plate', tone: 'green', radius: 26, lip: 7, inset: [2, 4, 6, 4] },
  ]),
  /** It can be improved. */
  'ui/mendianjingying/tu_sj.png': token('up-arrow', 'green', 48),
  'ui/mendianjingying/bt_sqsj.png': skin(480, 130, undefined, [
    {
      draw: 'text',
      text: '销量增加',
      size: 76,
      spacing: 8,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: '#8c1f5c',
      rim: '#ffffff',
    },
  ]),
};
