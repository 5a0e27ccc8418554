import { ink } from '../palette';
import { type Skin, skin, tag } from './skin';

const folder = 'ui/huanqiuxunhuisai_mq/';

const verdict = (text: string, color: readonly string[], edge: string): Skin =>
  skin(460, 130, undefined, [{ draw: 'text', text, size: 84, spacing: 8, color, edge, rim: '#ffffff' }]);

/** A bonus of the music boxes: its thing on a golden key. */
const bonus = (picture: string): Skin =>
  skin(120, 120, undefined, [
    { draw: 'plate', tone: 'amber', radius: 60, lip: 9, inset: [2, 2, 2, 2], gloss: false },
    { draw: 'shape', fill: ['#7a4fd8', '#4a2c9c'], radius: 46, inset: [12, 12, 20, 12] },
    { draw: 'picture', picture, size: 0.56, dy: -4, rim: '#ffffff' },
  ]);

const bonuses = ['money-bag', 'alarm-clock', 'handshake', 'musical-notes', 'violin'];

/** The challenge of famous songs, and the music boxes that it brings. */
export const famousSongSkins: Record<string, Skin> = {
  [`${folder}bt_tzcg.png`]: verdict('挑战成功', ['#fffbe0', '#ffe16a', '#ff9d2e'], '#a83a1c'),
  [`${folder}bt_tzsb.png`]: verdict('挑战失败', ['#ffffff', '#c8d4f4', '#8f9fd0'], '#37407a'),
  ...Object.fromEntries(bonuses.map((picture, i) => [`${folder}tu_buff${i + 1}.png`, bonus(picture)])),
  [`${folder}tu_yyq.png`]: tag('已邀请', 'gray', 130, 56),
  [`${folder}tu_yzf.png`]: tag('已祝福', 'pink', 130, 56),
  [`${folder}tu_vip.png`]: tag('VIP', 'red', 76, 40),
  /** Nobody has given a blessing here yet. */
  [`${folder}tu_kong.png`]: skin(100, 100, undefined, [
    { draw: 'shape', fill: ['#efe0c8', '#dcc6a4'], radius: 22, inset: [2, 2, 2, 2] },
    { draw: 'glyph', glyph: 'plus', color: '#fffdf6', edge: '#c0a274', size: 0.44 },
  ]),
  /** What a ring is made of: the ground under it, and what covers its middle. */
  [`${folder}tu_ring.png`]: skin(240, 240, undefined, [
    { draw: 'light', color: '#8f6af4' },
    { draw: 'shape', fill: ['#fff6c8', '#ffb52e', '#d87a14'], radius: 116, inset: [4, 4, 4, 4] },
    { draw: 'shape', fill: ['#2a1a5c', '#4a35a0'], radius: 106, inset: [14, 14, 14, 14] },
  ]),
  [`${folder}tu_core.png`]: skin(160, 160, undefined, [
    { draw: 'shape', fill: ['#ffe59a', '#f0a030'], radius: 80, inset: [0, 0, 0, 0] },
    { draw: 'shape', fill: ['#8a5af0', '#5a30c0', '#3a1c8c'], radius: 74, inset: [6, 6, 6, 6] },
  ]),
  /** The band under a verdict. */
  [`${folder}tu_di.png`]: skin(720, 190, undefined, [
    {
      draw: 'path',
      path: 'M0 20Q360 -10 720 20V170Q360 200 0 170Z',
      fill: [`${ink.outline}/.9`, '#5a2c9c/.95', `${ink.outline}/.9`],
    },
    { draw: 'path', path: 'M0 24Q360 -6 720 24M0 166Q360 196 720 166', stroke: '#ffd257', width: 4 },
  ]),
  /** Around the song that is chosen. */
  [`${folder}tu_xz.png`]: skin(120, 120, '40,40,40,40', [
    { draw: 'shape', fill: 'none', stroke: '#ff8a2e', width: 9, radius: 26, inset: [5, 5, 9, 5] },
    { draw: 'shape', fill: 'none', stroke: '#fff0a0', width: 3, radius: 26, inset: [5, 5, 9, 5] },
  ]),
};
