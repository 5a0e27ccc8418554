/*
 * Draws everything on the auction screen as stacks of layers, painted from back to front, on
 * canvases of fixed size. Bubbles, stamps and seats come in variants, so each has a helper that
 * keeps the geometry and takes only colours, words or extra layers; a change of state swaps the
 * picture without moving anything. A bubble's body spans 5 to 72 of its 96 height, and its tail
 * ends at x 82, the middle of 164. Extra layers come last, so the words of the one who gives up
 * lie over the gloss, raised by 9 to sit in the body instead of the middle of the canvas.
 */
import { ink, tones } from '../palette';
import { type Layer, type Skin, skin } from './skin';

/** What somebody bids, above his head. */
const bubble = (face: readonly string[], edge: string, ...extra: Layer[]): Skin =>
  skin(164, 96, undefined, [
    { draw: 'shadow', inset: [12, 8, 14, 8], opacity: 0.45, blur: 3, radius: 24 },
    {
      draw: 'path',
      path: 'M30 5H134A25 25 0 0 1 159 30V47A25 25 0 0 1 134 72H98L82 91L66 72H30A25 25 0 0 1 5 47V30A25 25 0 0 1 30 5Z',
      fill: face,
      stroke: edge,
      width: 4,
    },
    { draw: 'path', path: 'M28 15H136', stroke: '#ffffff', width: 5 },
    ...extra,
  ]);

/** Pressed onto a lot when the hammer has fallen. */
const stamp = (text: string, color: string, edge: string): Skin =>
  skin(280, 150, undefined, [
    { draw: 'shape', fill: '#fff7e6', radius: 30, inset: [4, 4, 4, 4] },
    { draw: 'shape', fill: 'none', stroke: color, width: 9, radius: 28, inset: [4, 4, 4, 4] },
    { draw: 'shape', fill: 'none', stroke: color, width: 3, radius: 18, inset: [17, 17, 17, 17] },
    { draw: 'text', text, size: 78, spacing: 8, color: [color, edge], edge: '#fff7e6' },
  ]);

/** The place of a bidder. */
const seat = (rim: string, fill: readonly string[]): Skin =>
  skin(80, 100, '30,30,36,30', [
    { draw: 'shadow', inset: [8, 5, 0, 5], opacity: 0.5, blur: 3, radius: 24 },
    { draw: 'shape', fill: '#3a0f2c', radius: 24, inset: [1, 1, 5, 1] },
    { draw: 'shape', fill: rim, radius: 23, inset: [3, 3, 8, 3] },
    { draw: 'shape', fill, radius: 19, inset: [8, 8, 13, 8] },
    { draw: 'shape', fill: ['#ffffff/.35', '#ffffff/0'], radius: 15, inset: [10, 11, 62, 11] },
  ]);

/**
 * The dark outline shared by the solid objects: the column and its velvet, the desk, the hammer
 * and its block. It is spread at the end of a layer, so it would override a stroke or width given
 * before it. Highlights do not use it; they are lines with a light stroke of their own or, like
 * the gloss on the velvet, a fill without any outline.
 */
const line = { stroke: '#5a2210', width: 4 } as const;
/**
 * Runs from light to dark and serves as the fill of the price board's rim, the hammer's end bands
 * and the top of the block, and as the frame of the letter. All of them hold the same array, so
 * changing a colour here changes them together, and code that altered the array in place would
 * alter all four.
 */
const gold = ['#fff0b0', '#ffc53a', '#e8951c'];

/**
 * Round tops are built from two arcs whose radius is exactly half the distance they span: on the
 * velvet 4 to 336 is 332, twice 166. Moving an end without changing the radius would flatten the
 * curve or make SVG scale it up. The velvet's side drops from 50 to 66 between its arcs, and the
 * lighter top is laid over it afterwards. The hammer's handle starts at 56 and its head ends at
 * 64, so the head must follow the handle to hide the joint. The glow around a seat is a wide, half
 * transparent stroke below a narrower solid one.
 */
export const auctionSkins: Record<string, Skin> = {
  'ui/shangwubu_jp/tu_wjd3.png': bubble(['#ffffff', '#dcecff'], '#3c78f4'),
  'ui/shangwubu_jp/tu_wjd3_1.png': bubble(['#fffbe0', '#ffd05a'], '#c9500f'),
  'ui/shangwubu_jp/tu_wjd3_2.png': bubble(['#e4e1ec', '#b9b6c6'], '#565268', {
    draw: 'text',
    text: '放弃',
    size: 34,
    spacing: 6,
    dy: -9,
    color: '#ffffff',
    edge: '#565268',
  }),
  'ui/shangwubu_jp/tu_cj.png': stamp('成交', '#e8344a', '#a81432'),
  'ui/shangwubu_jp/tu_lp.png': stamp('流拍', '#6d7f9c', '#46536e'),
  'ui/shangwubu_jp/tu_wjd1.png': seat('#c98a5a', ['#8f3a5c', '#5a1c46']),
  'ui/shangwubu_jp/tu_wjd2.png': seat('#ffd45a', ['#7a52d8', '#41258c']),
  'ui/shangwubu_jp/tu_wjd4.png': skin(100, 100, '36,36,36,36', [
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffc53a',
      width: 14,
      radius: 32,
      inset: [4, 4, 4, 4],
      alpha: 0.45,
    },
    { draw: 'shape', fill: 'none', stroke: '#fff6b8', width: 8, radius: 28, inset: [10, 10, 10, 10] },
  ]),
  // The price of the moment, on a board with a golden rim.
  'ui/shangwubu_jp/tu_jg.png': skin(120, 100, '40,44,44,44', [
    { draw: 'shadow', inset: [8, 5, 0, 5], opacity: 0.5, blur: 3, radius: 34 },
    { draw: 'shape', fill: '#7a3a08', radius: 36, inset: [1, 1, 5, 1] },
    { draw: 'shape', fill: gold, radius: 35, inset: [3, 3, 8, 3] },
    { draw: 'shape', fill: '#7a3a08', radius: 29, inset: [9, 9, 14, 9] },
    { draw: 'shape', fill: ['#5a1c5c', '#2c1046'], radius: 27, inset: [11, 11, 16, 11] },
    { draw: 'shape', fill: ['#ffffff/.28', '#ffffff/0'], radius: 18, inset: [14, 18, 58, 18] },
  ]),
  // Velvet on a column, for what is sold.
  'ui/shangwubu_jp/tu_zt.png': skin(340, 190, undefined, [
    { draw: 'path', path: 'M70 70H270L250 186H90Z', fill: ['#e8b070', '#a85c34', '#7a3a2c'], ...line },
    { draw: 'path', path: 'M112 74L120 182M170 74V184M228 74L220 182', stroke: '#ffdfa0', width: 6 },
    {
      draw: 'path',
      path: 'M4 50A166 44 0 0 1 336 50V66A166 44 0 0 1 4 66Z',
      fill: ['#b81f4c', '#7c1238'],
      ...line,
    },
    {
      draw: 'path',
      path: 'M4 48A166 40 0 0 1 336 48A166 40 0 0 1 4 48Z',
      fill: ['#ff8aa0', '#d8345c'],
      ...line,
    },
    {
      draw: 'path',
      path: 'M52 44A118 24 0 0 1 288 44A118 24 0 0 1 52 44Z',
      fill: ['#ffffff/.45', '#ffffff/.1'],
    },
    { draw: 'path', path: 'M22 78Q170 122 318 78', stroke: '#ffd45a', width: 6 },
  ]),
  // Where the auctioneer stands.
  'ui/shangwubu_jp/tu_jt.png': skin(220, 200, undefined, [
    { draw: 'path', path: 'M26 40H194L178 196H42Z', fill: ['#c4703c', '#8a4228', '#5f2a22'], ...line },
    { draw: 'path', path: 'M60 62H160L152 176H68Z', fill: ['#e09a5a', '#a85c34'], ...line },
    { draw: 'path', path: 'M6 12H214V42H6Z', fill: ['#f4b878', '#b8683a'], ...line },
    { draw: 'path', path: 'M12 18H208', stroke: '#fff0d0', width: 4 },
    { draw: 'picture', picture: 'musical-note', size: 0.36, dy: 20, rim: '#ffd45a' },
  ]),
  // The hammer, and the block on which it falls.
  'ui/shangwubu_jp/tu_chui.png': skin(150, 150, undefined, [
    { draw: 'path', path: 'M67 56H83L88 146H62Z', fill: ['#d98a4c', '#8a4a28'], ...line },
    { draw: 'path', path: 'M22 12H128V64H22Z', fill: ['#f0a868', '#b0602f', '#8a4424'], ...line },
    { draw: 'path', path: 'M10 8H30V68H10ZM120 8H140V68H120Z', fill: gold, ...line },
    { draw: 'path', path: 'M36 22H114', stroke: '#ffe0b8', width: 6 },
  ]),
  'ui/shangwubu_jp/tu_chuizuo.png': skin(110, 50, undefined, [
    { draw: 'path', path: 'M10 18H100L106 46H4Z', fill: ['#b0602f', '#7a3a20'], ...line },
    { draw: 'path', path: 'M10 18A45 12 0 0 1 100 18A45 12 0 0 1 10 18Z', fill: gold, ...line },
  ]),
  'ui/shangwubu_jp/tu_xia.png': skin(60, 44, undefined, [
    { draw: 'glyph', glyph: 'arrow', color: '#ff9a2e', edge: tones.orange.edge, size: 0.9, turn: 90 },
  ]),
  'ui/shangwubu_jp/tu_zhong.png': skin(80, 80, undefined, [
    { draw: 'plate', tone: 'red', radius: 40, lip: 6, inset: [1, 1, 1, 1], gloss: false },
    { draw: 'shape', fill: '#7c1238', stroke: '#ffd45a', width: 4, radius: 32, inset: [7, 7, 11, 7] },
  ]),
  // The blow.
  'ui/shangwubu_jp/tu_peng.png': skin(200, 160, undefined, [
    { draw: 'light', color: '#fff2a8' },
    {
      draw: 'path',
      path: 'M100 8L118 50L168 26L142 70L194 84L140 98L160 146L112 114L92 154L82 112L32 140L54 96L6 80L58 68L38 24L84 50Z',
      fill: ['#ffffff', '#ffe27a', '#ff9a2e'],
      stroke: tones.orange.edge,
      width: 4,
    },
  ]),
  // A letter on thick paper, and the seal that closes it.
  'ui/shangwubu_jp/tu_xin.png': skin(632, 640, undefined, [
    {
      draw: 'sheet',
      fill: ['#fffdf6', '#ffeecb'],
      frame: gold,
      edge: '#8a1c3c',
      radius: 34,
      width: 12,
      shadow: 10,
    },
    { draw: 'shape', fill: 'none', stroke: '#e0a24a', width: 3, radius: 18, inset: [28, 28, 38, 28] },
    {
      draw: 'path',
      path: 'M70 166H562M70 470H562',
      stroke: '#e8c48a',
      width: 3,
    },
  ]),
  'ui/shangwubu_jp/tu_feng.png': skin(110, 110, undefined, [
    { draw: 'star', tone: 'red' },
    { draw: 'plate', tone: 'red', radius: 44, lip: 7, inset: [12, 12, 12, 12] },
    { draw: 'picture', picture: 'musical-note', size: 0.42, dy: -3 },
  ]),
  'ui/shangwubu_jp/tu_yqh.png': skin(520, 120, undefined, [
    {
      draw: 'text',
      text: '拍卖会邀请函',
      size: 68,
      spacing: 4,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: '#8a1c3c',
      rim: ink.white,
    },
  ]),
};
