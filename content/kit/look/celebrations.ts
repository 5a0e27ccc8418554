import { type Skin, skin } from './skin';

const word = (text: string, color: readonly string[], edge: string): Skin =>
  skin(420, 130, undefined, [{ draw: 'text', text, size: 76, color, edge, rim: '#ffffff', spacing: 6 }]);

const seal = (text: string, width: number, color: string): Skin =>
  skin(width, 110, undefined, [
    {
      draw: 'shape',
      fill: '#ffffff',
      stroke: color,
      width: 6,
      radius: 22,
      inset: [14, 8, 14, 8],
      alpha: 0.94,
    },
    { draw: 'text', text, size: 42, color, turn: -3 },
  ]);

/** What the celebrations of a guild need beside their places. */
export const celebrationSkins: Record<string, Skin> = {
  // How a hand of the negotiation has ended.
  'ui/jituan_tp/tu_cg.png': word('谈判成功', ['#fff7c2', '#ffd23f', '#ff9a2e'], '#8a3a06'),
  'ui/jituan_tp/tu_bfsx.png': word('不分上下', ['#e8f8ff', '#7cc8ff', '#3f86e8'], '#163a7a'),
  'ui/jituan_tp/tu_sb.png': word('谈判失败', ['#f4eaff', '#b9a6d8', '#7f6ba8'], '#34234f'),
  'ui/jituan_tp/tu_jrjs.png': seal('今日谈判已完成', 400, '#e0641e'),
  'ui/jituan_yx/tu_yjs.png': seal('宴席已结束', 300, '#c8423a'),
  // Over a hand that cannot be shown now.
  'ui/jituan_tp/tu_zhezhao.png': skin(200, 200, undefined, [
    { draw: 'shape', fill: ['#2a1b3d/.45', '#2a1b3d/.6'], radius: 92, inset: [7, 8, 9, 8] },
    { draw: 'picture', picture: 'locked', size: 0.34 },
  ]),
  'ui/jituan_tp/tu_beilv.png': skin(150, 150, undefined, [
    { draw: 'plate', tone: 'pink', radius: 70, lip: 8, inset: [4, 4, 4, 4] },
  ]),
  // The edge of the table, which hides whoever sits behind it from the waist down.
  'ui/jituan_tp/tu_zhuozi.png': skin(720, 30, undefined, [
    { draw: 'shape', fill: ['#fff0c8', '#ffd08f', '#c9824a'], radius: 6 },
  ]),
  'ui/jituan_yx/tu_xuanzhong.png': skin(200, 290, undefined, [
    {
      draw: 'shape',
      fill: ['#fff3b0/.8', '#ffd25a/.5'],
      stroke: '#ff8a1c',
      width: 7,
      radius: 24,
      inset: [5, 5, 9, 5],
    },
  ]),
};
