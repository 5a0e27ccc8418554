/*
 * Describes the pictures of the world draft as skins under their paths, from headings and medals
 * to the tree of the knock-out. Most entries only pass words and tones to shared builders, while
 * medals, arrows, zone tabs and grounds are made here. Two modules export a builder called title,
 * so both are renamed on import: heading is the one from the artists, band the one from the
 * ceremony. In numbered lists the position decides which file gets which picture. Two of them pass
 * 0 or 2 as a third argument, and the others leave it out.
 */
import type { ToneName } from '../palette';
import { title as heading } from './artists';
import { title as band, emblem, left, station, verdict, words } from './ceremony';
import { platform } from './draft';
import { numbered, type Skin, skin, tag, token } from './skin';

/**
 * Colours for words of success, with the same stops as in the venue skins.
 */
const gold = ['#fffbe0', '#ffe16a', '#ff9d2e'] as const;
/**
 * Used for those who are knocked out, together with a darker outline.
 */
const silver = ['#ffffff', '#dfe4f6', '#9aa4c8'] as const;
/**
 * Ends in a slash because names are appended directly. Only the knock-out pictures use it; paths
 * in the other folders are written in full.
 */
const folder = 'ui/dingliuzhizhan_js/';

/** How one of both has done, over the corner of his head. */
const outcome = (text: string, tone: ToneName): Skin => tag(text, tone, 104, 60);

/**
 * The star's inset leaves 64 by 58 and puts its middle at 18 + 29 = 47, 3 above the middle of the
 * picture, because the plate's lip takes up room below.
 */
const medal = (tone: ToneName): Skin =>
  skin(100, 100, undefined, [
    { draw: 'plate', tone, radius: 50, lip: 9, inset: [1, 1, 1, 1] },
    { draw: 'star', tone: 'cream', inset: [18, 18, 24, 18] },
  ]);

/**
 * The second path is the first one mirrored in a height of 40: the tip moves from 3 to 37, the
 * shoulders from 22 to 18 and the foot from 37 to 3. A change to one needs the same change in the
 * other, measured from 40.
 */
const arrow = (up: boolean): Skin =>
  skin(40, 40, undefined, [
    {
      draw: 'path',
      path: up ? 'M20 3L37 22H27V37H13V22H3Z' : 'M20 37L37 18H27V3H13V18H3Z',
      fill: up ? ['#a6f07a', '#35b04a'] : ['#ff9a8a', '#e03a3a'],
      stroke: '#ffffff',
      width: 3,
    },
  ]);

/** A tab of a zone; the one that is chosen lies on top. */
function zone(text: string): Skin {
  // Gives both layers of one state. The outline of the words is optional, and only the chosen
  // state passes one. The const assertion keeps the draw names literal, so that the list fits the
  // layer type.
  const plate = (tone: ToneName, color: string, edge?: string) =>
    [
      { draw: 'plate', tone, radius: 24, lip: 6, inset: [1, 2, 4, 2] },
      { draw: 'text', text, size: 30, dy: -4, color, edge },
    ] as const;
  // The lists stand for off, pressed and on. The first two are equal, so a press alone shows no
  // change, and only the chosen tab turns pink.
  return skin(
    320,
    74,
    undefined,
    plate('sand', '#8a5a3a'),
    plate('sand', '#8a5a3a'),
    plate('pink', '#ffffff', '#8c1f5c'),
  );
}

/** The ground of a company in a match. */
const side = (fill: readonly string[]): Skin =>
  skin(120, 94, '30,34,34,34', [
    { draw: 'shape', fill, radius: 26, inset: [1, 1, 4, 1] },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffffff',
      width: 3,
      radius: 24,
      inset: [3, 3, 6, 3],
      alpha: 0.55,
    },
  ]);

/** The world draft: its auditions, and the knock-out after them. */
export const worldDraftSkins: Record<string, Skin> = {
  'ui/dingliuzhizhan/bt_dlzz.png': heading('世界选秀', 300, 70),
  'ui/dingliuzhizhan/bt_jfpm.png': heading('积分排名', 300, 70),
  'ui/dingliuzhizhan/bt_jfjl.png': heading('积分奖励', 300, 70),
  'ui/dingliuzhizhan/bt_sd.png': heading('选秀商店', 300, 70),
  'ui/jingjichang_zd/bt_sczl.png': heading('市场占领', 300, 70),
  ...numbered('ui/dingliuzhizhan/tu_jf{0}.png', (['green', 'blue', 'amber'] as const).map(medal)),
  'ui/dingliuzhizhan_hx/tu_tai.png': platform('amber'),
  'ui/dingliuzhizhan/tu_sl.png': outcome('胜利', 'orange'),
  'ui/dingliuzhizhan/tu_sb.png': outcome('失败', 'gray'),
  'ui/dingliuzhizhan/tu_up.png': arrow(true),
  'ui/dingliuzhizhan/tu_down.png': arrow(false),
  'ui/dingliuzhizhan/tu_ylq.png': verdict('已领', gold, '#ffffff'),
  ...numbered(
    `${folder}tu_shu{0}.png`,
    [
      left('冠军', 'pink'),
      left('决赛', 'pink'),
      left('4强', 'orange'),
      left('8强', 'violet'),
      left('16强', 'blue'),
      left('32强', 'green'),
    ],
    0,
  ),
  ...numbered(
    `${folder}bt_jjs_{0}.png`,
    ['十六强争夺', '八强争夺', '四强争夺', '半决赛', '总决赛'].map(band),
    2,
  ),
  ...numbered(`${folder}tu_bs{0}.png`, ['studio-microphone', 'glowing-star', 'trophy'].map(emblem)),
  [`${folder}btn_16.png`]: zone('A赛区 · 16强'),
  [`${folder}btn_16_1.png`]: zone('B赛区 · 16强'),
  [`${folder}btn_8.png`]: zone('A赛区 · 8强'),
  [`${folder}btn_8_1.png`]: zone('B赛区 · 8强'),
  [`${folder}tu_jj.png`]: verdict('晋级', gold, '#ffffff'),
  [`${folder}tu_tt.png`]: verdict('淘汰', silver, '#6a7296'),
  [`${folder}tu_4qzdz.png`]: band('四强争夺战'),
  [`${folder}tu_bjs.png`]: band('半决赛'),
  [`${folder}tu_js.png`]: band('总决赛'),
  [`${folder}tu_asq.png`]: words('A赛区', 240, 60, 40),
  [`${folder}tu_bsq.png`]: words('B赛区', 240, 60, 40),
  [`${folder}bt_gyj.png`]: words('冠军争夺', 240, 60, 40),
  [`${folder}bt_gyj2.png`]: words('季军争夺', 240, 60, 40),
  [`${folder}di_1.png`]: side(['#a83a9c', '#6c2478', '#3e1654']),
  [`${folder}di_2.png`]: side(['#3f72c8', '#2a4894', '#1a2c5c']),
  [`${folder}btn_cha.png`]: token('magnifying-glass-tilted-left', 'amber', 72),
  [`${folder}tu_jt.png`]: skin(100, 80, undefined, [
    {
      draw: 'path',
      path: 'M6 26H50V6L94 40L50 74V54H6Z',
      fill: ['#fff6c8', '#ffc53a', '#f08a2c'],
      stroke: '#8c1f3c',
      width: 6,
    },
  ]),
  [`${folder}tu_wo.png`]: tag('我', 'orange', 36, 36),
  [`${folder}tu_jd0.png`]: station('night'),
  [`${folder}tu_jd1.png`]: station('amber'),
};
