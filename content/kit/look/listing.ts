/*
 * Draws the status pieces of the company's listing: tinted values, phases, links between them,
 * rows and stars. Small factories fix the shape and take the colours, and numbered spreads a list
 * over a path with {0} in it. The place in a list therefore decides the file number, and
 * reordering a list swaps pictures.
 */
import { type Layer, numbered, type Skin, skin, tag } from './skin';

/** Dark glass with a tint: behind a value that has risen or fallen. */
const tinted = (fill: readonly string[], rim: string): Skin =>
  skin(56, 56, '24,26,24,26', [
    { draw: 'shape', fill, radius: 26 },
    { draw: 'shape', fill: 'none', stroke: rim, width: 2, radius: 26, alpha: 0.7 },
  ]);

/**
 * The radius of 44 is half the width, so the ends are fully round; any sign layers follow the
 * plate.
 */
const station = (tone: 'green' | 'orange' | 'gray', ...sign: Layer[]): Skin =>
  skin(88, 94, undefined, [{ draw: 'plate', tone, radius: 44, lip: 7 }, ...sign]);

/**
 * The borders take 16 of the height of 20, so the rounded ends keep their form.
 */
const way = (fill: readonly string[], edge: string): Skin =>
  skin(60, 20, '8,9,8,9', [{ draw: 'well', fill, edge, radius: 9, depth: 2 }]);

/**
 * The borders of 28 and 32 reach past the corner radius of 22.
 */
const row = (fill: readonly string[], frame: readonly string[], edge: string): Skin =>
  skin(100, 84, '28,32,32,32', [{ draw: 'sheet', fill, frame, edge, radius: 22, width: 5, shadow: 4 }]);

/**
 * Amber comes first in its numbered pair, gray second.
 */
const star = (tone: 'amber' | 'gray'): Skin => skin(64, 64, undefined, [{ draw: 'star', tone }]);

/**
 * Rows that appear in pairs differ only in colour, so one can replace the other without moving
 * anything.
 */
export const listingSkins: Record<string, Skin> = {
  ...numbered('ui/tongyong/tu_shizhi{0}.png', [
    tinted(['#7a2442', '#4a1434'], '#ff9a8a'),
    tinted(['#1f5c4a', '#123a3a'], '#8affb0'),
  ]),
  // Phases of the listing: over, current, still to come; and the way between them.
  ...numbered('ui/zhengjiaohui/tu_jd{0}.png', [station('green'), station('orange'), station('gray')]),
  ...numbered('ui/zhengjiaohui/tu_lx{0}.png', [
    way(['#a4ea6c', '#3fb457'], '#175430'),
    way(['#8f86b0', '#6a6090'], '#3a2350'),
  ]),
  'ui/zhengjiaohui/tu_klq.png': tag('可领取', 'orange', 150, 56),
  'ui/zhengjiaohui/tu_rz.png': tag('已认证', 'green', 150, 56),
  'ui/zhengjiaohui2/tu_ylq.png': tag('已领取', 'gray', 200, 64),
  ...numbered('ui/zhengjiaohui2/tu_zt{0}.png', [
    tag('当前板块', 'orange', 130, 50),
    tag('已达成', 'green', 130, 50),
  ]),
  // A row of the preview: any board, and the company's own.
  ...numbered('ui/zhengjiaohui2/tu_di{0}.png', [
    row(['#4a3c98', '#34286e'], ['#8f7ad8', '#5a48a8'], '#1c143b'),
    row(['#c0603c', '#8a2c4c'], ['#ffd27a', '#f0983c'], '#5a1c2c'),
  ]),
  'ui/pingjiang2/tu_kfxx.png': row(['#ffffff', '#f4ead8'], ['#f0dcc0', '#d8b890'], '#a07c50'),
  'ui/pingjiang2/tu_kfxx2.png': row(['#fff4c8', '#ffdc8a'], ['#ffdf7c', '#f5a52e'], '#b0700f'),
  ...numbered('ui/zhengjiaohui2/tu_xx{0}.png', [star('amber'), star('gray')]),
};
