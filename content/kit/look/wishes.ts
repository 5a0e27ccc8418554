import { ink } from '../palette';
import { title } from './artists';
import { type Skin, skin } from './skin';

/** What is wished for, and what can be bought for it. */
export const wishSkins: Record<string, Skin> = {
  'ui/xinyuanzhaomu/bt_xyzm.png': title('心愿招募', 280, 66),
  'ui/xinyuanzhaomu/bt_xylb.png': title('心愿礼包', 280, 66),
  'ui/xinyuanzhaomu/tu_xinyuan.png': skin(330, 70, undefined, [
    {
      draw: 'text',
      text: '星愿成真',
      size: 52,
      spacing: 4,
      color: ['#ffffff', '#ffd9f4', '#ff8ad8'],
      edge: '#5a1c74',
    },
  ]),
  // A ray of light that turns behind the wished artist.
  'ui/xinyuanzhaomu/tu_xing.png': skin(640, 640, undefined, [
    { draw: 'rays', color: '#ffe9a8', count: 10, alpha: 0.5 },
  ]),
  'ui/xinyuanzhaomu/tu_banner.png': skin(692, 214, undefined, [
    {
      draw: 'shape',
      fill: ['#ffe4f6', '#ff9fdc', '#a45ae0'],
      stroke: '#fff6c8',
      width: 5,
      radius: 30,
      inset: [8, 4, 4, 4],
    },
    { draw: 'rays', color: '#ffffff', count: 20, inset: [12, 8, 8, 8], alpha: 0.25 },
    { draw: 'picture', picture: 'wrapped-gift', size: 0.72, dx: 230, rim: '#ffffff' },
    { draw: 'picture', picture: 'shooting-star', size: 0.44, dx: 110, dy: -34, rim: '#ffffff' },
    {
      draw: 'text',
      text: '心愿礼包',
      size: 62,
      dx: -130,
      dy: -40,
      color: ['#ffffff', '#fff3b0'],
      edge: ink.outline,
    },
    {
      draw: 'text',
      text: '备好招募券，把心愿带回家',
      size: 27,
      dx: -130,
      dy: 16,
      color: '#ffffff',
      edge: ink.outline,
    },
  ]),
};
