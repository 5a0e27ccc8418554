import { tones } from '../palette';
import { privilege } from './gigs';
import { type Skin, skin, tag } from './skin';

/** What else the stores offer: publicity in the street, the strategy game, and the occupied market. */
export const storeModeSkins: Record<string, Skin> = {
  /** A poster for an artist. */
  'ui/mendianjingying_xc/tu_haibao.png': skin(116, 132, undefined, [
    { draw: 'shadow', inset: [10, 6, 2, 6], opacity: 0.4, blur: 2, radius: 16 },
    { draw: 'shape', fill: ['#ffe9f3', '#ffb8d6', '#f58ab8'], radius: 16, inset: [2, 3, 6, 3] },
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 5, radius: 13, inset: [6, 7, 10, 7] },
  ]),
  'ui/mendianjingying_xc/tu_yindao.png': skin(300, 110, undefined, [
    { draw: 'shadow', inset: [14, 8, 4, 8], opacity: 0.5, blur: 3, radius: 30 },
    { draw: 'plate', tone: 'pink', radius: 34, lip: 9, inset: [4, 4, 8, 4] },
    { draw: 'text', text: '给路人发传单吧！', size: 32, dy: -5, edge: tones.pink.edge },
  ]),
  'ui/mendianjingying_xc/tu_tisheng.png': skin(360, 110, undefined, [
    { draw: 'light', color: '#a9ff9a' },
    { draw: 'plate', tone: 'green', radius: 40, lip: 8, inset: [12, 8, 12, 8] },
  ]),
  'ui/mingxinggonglue/tu_tqyjh.png': privilege(['#ffe27a', '#ff9a2e'], '#8a3408', '#fff6c8'),
  'ui/mingxinggonglue/tu_tqyjh2.png': privilege(['#c8c4d6', '#8f89a8'], '#4a4560', '#ecebf2'),
  'ui/mingxinggonglue/tu_shuang.png': tag('消耗双倍', 'red', 130, 46),
  /** The tray on which the papers lie. */
  'ui/mingxinggonglue/tu_pan.png': skin(120, 120, '40,40,46,40', [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.5, blur: 4, radius: 30 },
    { draw: 'shape', fill: ['#ffe9a0', '#ffb93f', '#e88a2a'], radius: 28, inset: [0, 2, 8, 2] },
    { draw: 'well', fill: ['#5a2a86', '#7a3aa4'], edge: '#2c0f4c', radius: 18, inset: [11, 13, 21, 13] },
  ]),
  /** A place for what has been found. */
  'ui/mingxinggonglue/tu_kong.png': skin(110, 110, undefined, [
    { draw: 'well', fill: ['#f1dcc0', '#f7e8d3'], edge: '#a8794a', radius: 24, inset: [3, 3, 3, 3] },
  ]),
  /** A stage of the market, and the current one. */
  'ui/shichangzhanling/tu_gk3.png': skin(132, 132, undefined, [
    { draw: 'shadow', inset: [14, 8, 2, 8], opacity: 0.5, blur: 3, radius: 56 },
    { draw: 'plate', tone: 'violet', radius: 58, lip: 10, inset: [4, 6, 8, 6] },
    { draw: 'shape', fill: 'none', stroke: '#e8d8ff', width: 4, radius: 48, inset: [13, 15, 23, 15] },
  ]),
  'ui/shichangzhanling/tu_gk3_1.png': skin(132, 132, undefined, [
    { draw: 'light', color: '#ffe27a' },
    { draw: 'plate', tone: 'orange', radius: 58, lip: 10, inset: [4, 6, 8, 6] },
    { draw: 'shape', fill: 'none', stroke: '#fff3c0', width: 5, radius: 48, inset: [13, 15, 23, 15] },
  ]),
  /** The way from a low stage to a high one. */
  'ui/shichangzhanling/tu_gk8.png': skin(90, 90, undefined, [
    { draw: 'path', path: 'M8 80C30 78 58 44 82 10', stroke: '#3a2350', width: 20 },
    { draw: 'path', path: 'M8 80C30 78 58 44 82 10', stroke: '#ffe9b0', width: 11 },
  ]),
  'ui/shichangzhanling/tu_yitongguan.png': skin(320, 130, undefined, [
    { draw: 'shape', fill: '#fffbe6', radius: 34, inset: [4, 4, 4, 4], alpha: 0.95 },
    { draw: 'shape', fill: 'none', stroke: '#3fa02c', width: 8, radius: 30, inset: [8, 8, 8, 8] },
    { draw: 'text', text: '已通关', size: 62, spacing: 8, color: ['#63cf55', '#288444'], edge: '#fffbe6' },
  ]),
};
