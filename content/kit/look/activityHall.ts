/*
 * Describes the pictures of the daily presents as lists of layers under their file names, with
 * later layers lying over earlier ones. The wheel is computed as SVG paths around the middle of a
 * 640 square: a golden disc, a violet disc of 282, eight slices that reach 276, and 24 bulbs on
 * the rim. The highlight comes from the same slice function on a canvas of the same size, so it
 * covers a slot exactly when it is laid over the wheel and turned about the middle.
 */
import { type Layer, type Skin, skin, tag } from './skin';

/**
 * Must stay even: colours alternate by slot, so with an odd number the last and first slices would
 * look alike where they meet.
 */
const SLOTS = 8;
const MIDDLE = 320;

/**
 * Angles start at the top and grow clockwise, because y grows downwards and the cosine is
 * subtracted. An angle of 0 with reach 276 gives "320 44", a quarter turn gives "596 320".
 */
const at = (angle: number, reach: number) =>
  `${Math.round(MIDDLE + reach * Math.sin(angle))} ${Math.round(MIDDLE - reach * Math.cos(angle))}`;

/** A slot of the wheel, as a slice that begins so many slots after the top. */
const slice = (slot: number, reach: number): string => {
  // Slot 0 runs from 0 to 45 degrees and ends at "515 125". Slot -1 works too, from 45 degrees
  // left of the top up to it.
  const [from, to] = [slot, slot + 1].map((one) => (one / SLOTS) * 2 * Math.PI);
  return `M${MIDDLE} ${MIDDLE}L${at(from, reach)}A${reach} ${reach} 0 0 1 ${at(to, reach)}Z`;
};

/**
 * Two half circles, because an SVG arc that ends where it starts draws nothing.
 */
const disc = (reach: number): string =>
  `M${MIDDLE - reach} ${MIDDLE}A${reach} ${reach} 0 1 1 ${MIDDLE + reach} ${MIDDLE}A${reach} ${reach} 0 1 1 ${MIDDLE - reach} ${MIDDLE}Z`;

const bulb = (i: number): Layer => {
  // 24 bulbs stand 15 degrees apart, so every third one sits on the border of two slots. Reach 300
  // with radius 8 keeps them between the discs of 282 and 318.
  const angle = (i * Math.PI) / 12;
  const [x, y] = at(angle, 300).split(' ').map(Number);
  return {
    draw: 'path',
    path: `M${x - 8} ${y}A8 8 0 1 1 ${x + 8} ${y}A8 8 0 1 1 ${x - 8} ${y}Z`,
    fill: i % 2 ? '#fff6c0' : '#ffffff',
    stroke: '#e8860c',
    width: 2,
  };
};

const day = (fill: readonly string[], stroke: string): Skin =>
  skin(148, 170, undefined, [
    { draw: 'shadow', inset: [8, 4, 0, 4], opacity: 0.25, blur: 4, radius: 22 },
    { draw: 'shape', fill, stroke, width: 4, radius: 22, inset: [3, 3, 7, 3] },
    { draw: 'shape', fill: ['#ffffff/.6', '#ffffff/.4'], radius: 16, inset: [112, 12, 14, 12] },
  ]);

/** The presents of every day: the month's sign-in, free disks and the wheel of the fans. */
export const activityHallSkins: Record<string, Skin> = {
  'ui/meiriqiandao/tu_mrqddi_3.png': day(['#fff6c8', '#ffd257'], '#ff9d2e'),
  'ui/meiriqiandao/tu_mrqddi_4.png': day(['#fffaf0', '#f3e2c8'], '#e2c9a2'),
  'ui/meiriqiandao/tu_zhezhao.png': skin(148, 170, undefined, [
    { draw: 'shape', fill: ['#2a1b3d/.4', '#2a1b3d/.55'], radius: 22, inset: [3, 3, 7, 3] },
  ]),
  'ui/meiriqiandao/tu_buqian.png': tag('补 签', 'blue', 100, 40),
  'ui/meiriqiandao/tu_zailing.png': tag('再 领', 'red', 100, 40),
  'ui/meiriqiandao/tu_lb2.png': skin(210, 210, undefined, [
    { draw: 'record', label: 'amber', inset: [10, 10, 10, 10] },
    { draw: 'glyph', glyph: 'note', size: 0.16, color: '#7a3b10' },
  ]),
  'ui/meiriqiandao/tu_gpsl5.png': skin(210, 210, undefined, [
    { draw: 'record', label: 'pink', inset: [10, 26, 26, 10] },
    { draw: 'picture', picture: 'wrapped-gift', size: 0.5, dx: 52, dy: 52, rim: '#ffffff' },
  ]),
  'ui/meiriqiandao/tu_zhuanpan.png': skin(640, 640, undefined, [
    { draw: 'path', path: disc(318), fill: ['#ffe48a', '#f08a1c', '#c4560a'] },
    { draw: 'path', path: disc(282), fill: '#7a2c8f' },
    ...Array.from(
      { length: SLOTS },
      (_, slot): Layer => ({
        draw: 'path',
        path: slice(slot, 276),
        fill: slot % 2 ? ['#ffd9ef', '#ff9fd2'] : ['#fffdf4', '#ffeec4'],
        stroke: '#c86ab8',
        width: 3,
      }),
    ),
    ...Array.from({ length: 24 }, (_, i) => bulb(i)),
  ]),
  // Lies left of the top, and turns over the slot after it.
  'ui/meiriqiandao/tu_zpxz.png': skin(640, 640, undefined, [
    { draw: 'path', path: slice(-1, 276), fill: ['#fff06a/.7', '#ffc02a/.35'], stroke: '#ff8a1c', width: 8 },
  ]),
  'ui/meiriqiandao/tu_zhizhen.png': skin(200, 200, undefined, [
    { draw: 'path', path: 'M100 2L136 86H64Z', fill: ['#ffef9a', '#ff9d2e'], stroke: '#a2480a', width: 5 },
    {
      draw: 'shape',
      fill: ['#ffef9a', '#ff9d2e', '#d4620c'],
      stroke: '#a2480a',
      width: 5,
      radius: 70,
      inset: [40, 40, 40, 40],
    },
    { draw: 'shape', fill: ['#ff8ad0', '#c9348f'], radius: 46, inset: [56, 56, 56, 56] },
  ]),
};
