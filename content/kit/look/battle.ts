/*
 * Draws the titles, bands and effects of a fight between two line-ups. The two bands use one
 * helper with different tones, and each gets a bright strip of 8 along its top and bottom, since
 * 172 of its 180 height is cut away. The blow is two computed stars on a 360 square, the smaller
 * and paler one laid over the larger.
 */
import { ink, type ToneName, tones } from '../palette';
import { type Skin, skin } from './skin';

const title = (text: string): Skin =>
  skin(360, 88, undefined, [
    { draw: 'text', text, size: 56, spacing: 6, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: '#7a1c4e' },
  ]);

/** A band of light across the screen. */
const band = (tone: ToneName): Skin =>
  skin(760, 180, undefined, [
    { draw: 'shape', fill: [tones[tone].lip, tones[tone].face[1], tones[tone].lip] },
    { draw: 'rays', color: '#ffffff', count: 22, inset: [-300, 60, -300, -500], alpha: 0.35 },
    { draw: 'shape', fill: '#fff6c8', inset: [0, 0, 172, 0] },
    { draw: 'shape', fill: '#fff6c8', inset: [172, 0, 0, 0] },
  ]);

/** A star with many points: where two sides meet. */
const burst = (points: number, outer: number, inner: number): string => {
  const corner = (i: number) => {
    // Odd corners are notches; tips alternate between full length and 0.78 of it. For burst(16,
    // 178, 84) the radii begin 178, 84, 139, 84. An even number of points is needed, or two long
    // tips meet at the top.
    const [angle, r] = [(Math.PI * i) / points, i % 2 ? inner : outer * (i % 4 ? 0.78 : 1)];
    // 180 is the middle of the 360 canvas, so other canvas sizes would put the star off centre.
    return `${Math.round(180 + r * Math.sin(angle))} ${Math.round(180 - r * Math.cos(angle))}`;
  };
  // Each point needs a tip and a notch, hence twice as many corners; the path starts "M180 2L196
  // 98".
  return `M${Array.from({ length: 2 * points }, (_, i) => corner(i)).join('L')}Z`;
};

/** Fights between two line-ups. */
export const battleSkins: Record<string, Skin> = {
  'ui/zhandou/bt_zd.png': title('巅峰对决'),
  'ui/zhandou/bt_cydbp.png': title('全民选秀'),
  'ui/zhandou/bt_cyzd2.png': title('创意争夺'),
  'ui/zhandou/bt_jituanzhan.png': title('商会战'),
  'ui/zhandou/bt_dlzz.png': title('世界选秀'),
  'ui/zhandou/bt_sczl.png': title('市场占领'),
  'ui/zhandou/tu_hudun.png': skin(200, 200, undefined, [
    { draw: 'light', color: '#8fd8ff' },
    { draw: 'picture', picture: 'shield', size: 0.8, rim: '#ffffff' },
  ]),
  'ui/zhandou/tu_up.png': band('orange'),
  'ui/zhandou/tu_down.png': band('blue'),
  'ui/zhandou/tu_round.png': skin(280, 100, undefined, [
    { draw: 'plate', tone: 'violet', radius: 40, lip: 8 },
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 4, radius: 34, inset: [8, 8, 16, 8] },
  ]),
  'ui/zhandou/tu_vs.png': skin(300, 240, undefined, [
    { draw: 'text', text: 'VS', size: 170, color: ['#ffffff', '#ffe16a', '#ff5a3a'], edge: ink.outline },
  ]),
  'ui/zhandou/tu_hit.png': skin(360, 360, undefined, [
    { draw: 'path', path: burst(16, 178, 84), fill: ['#ffe27a', '#ff7a2a'], stroke: '#c2301c', width: 5 },
    { draw: 'path', path: burst(12, 122, 62), fill: ['#ffffff', '#fff3a8'] },
  ]),
};
