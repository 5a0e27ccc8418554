/*
 * Draws the images around gigs: empty places, golden titles, the badge of a privilege in two
 * states, and the marks for finished work. The record below is built once from these pieces. Both
 * states of the badge come from one builder, so their shapes match and only colours differ.
 */
import { ink } from '../palette';
import { type Layer, type Skin, skin } from './skin';

/**
 * Fixed at 280 by 90 and size 48; both titles that use it have four characters.
 */
const title = (text: string): Skin =>
  skin(280, 90, undefined, [
    { draw: 'text', text, size: 48, spacing: 6, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: ink.outline },
  ]);

/** The badge of a privilege, in colour while it helps. */
export const privilege = (fill: readonly string[], edge: string, rim: string): Skin =>
  skin(96, 96, undefined, [
    { draw: 'shadow', inset: [8, 6, 0, 6], opacity: 0.45, blur: 3, radius: 44 },
    { draw: 'shape', fill: edge, radius: 44, inset: [2, 4, 6, 4] },
    { draw: 'shape', fill: rim, radius: 42, inset: [5, 7, 10, 7] },
    { draw: 'shape', fill, radius: 36, inset: [11, 13, 16, 13] },
    { draw: 'picture', picture: 'crown', size: 0.5, dy: -15 },
    { draw: 'text', text: '特权', size: 24, dy: 20, color: '#ffffff', edge },
  ]);

/** Pressed onto what is done. */
const stamp: Layer[] = [
  { draw: 'shape', fill: '#fffbe6', radius: 26, inset: [4, 4, 4, 4], alpha: 0.92 },
  { draw: 'shape', fill: 'none', stroke: '#3fa02c', width: 7, radius: 24, inset: [4, 4, 4, 4] },
  { draw: 'text', text: '已完成', size: 42, spacing: 4, color: ['#63cf55', '#288444'], edge: '#fffbe6' },
];

/**
 * The warm colours of tu_tqyjh.png show the privilege at work, the grays of tu_tqyjh2.png show it
 * idle. For tu_ywc.png the list stamp is the whole picture: a pale ground, a green frame, then the
 * text, which would be hidden if the ground came later. The rays of tu_qbwc.png stand before its
 * text for the same reason.
 */
export const gigSkins: Record<string, Skin> = {
  /** Nobody yet. */
  'ui/icon/daoshi_0.png': skin(160, 160, undefined, [
    { draw: 'shape', fill: ['#f6e7d0', '#e8cfa8'], radius: 24 },
    { draw: 'glyph', glyph: 'person', color: '#d0ac7c', edge: '#c09a68', size: 0.86, dy: 10 },
  ]),
  /** A place for a gig that nobody has filled. */
  'ui/tonggao/tu_mqdi2_2.png': skin(626, 152, undefined, [
    { draw: 'shape', fill: ['#4a2f96', '#33206e'], radius: 26 },
    { draw: 'shape', fill: 'none', stroke: '#b79cf5', width: 3, radius: 20, inset: [8, 8, 8, 8] },
  ]),
  'ui/tonggao/bt_kswc.png': title('快速完成'),
  'ui/tonggao/bt_cztg.png': title('重置通告'),
  'ui/tonggao/tu_tqyjh.png': privilege(['#ffe27a', '#ff9a2e'], '#8a3408', '#fff6c8'),
  'ui/tonggao/tu_tqyjh2.png': privilege(['#c8c4d6', '#8f89a8'], '#4a4560', '#ecebf2'),
  'ui/tonggao/tu_ywc.png': skin(180, 84, undefined, stamp),
  'ui/tonggao/tu_qbwc.png': skin(520, 130, undefined, [
    { draw: 'rays', color: '#ffd34a', count: 18 },
    {
      draw: 'text',
      text: '今日通告圆满收官',
      size: 58,
      color: ['#fffbe0', '#ffd34a', '#ff7a2e'],
      edge: '#7c1844',
      rim: '#ffffff',
    },
  ]),
};
