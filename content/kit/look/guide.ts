/*
 * Describes the pictures of the story, the tasks and the questionnaire, keyed by full path.
 * Repeated shapes come from the small factories above the table, where callers mostly choose words
 * and colours, while single pieces list their layers in place, ground first. In the 580 × 360
 * rules panel each line of text has a box of its own: the middles of the boxes lie at heights 45,
 * 110, 155, 195 and 265, so adding or moving a line means working out its top and bottom insets
 * anew.
 */
import { tones } from '../palette';
import { gold, paper, type Skin, skin, tag } from './skin';

/** A word stamped over a task. */
const stamp = (text: string, color: string): Skin =>
  skin(130, 80, undefined, [
    { draw: 'shape', fill: 'none', stroke: color, width: 6, radius: 18, inset: [8, 6, 8, 6], alpha: 0.9 },
    { draw: 'text', text, size: 34, color, turn: -4 },
  ]);

/** A row in a list, dark enough for words in bright colours. */
const row = (light: string, deep: string, edge: string): Skin =>
  skin(80, 80, '30,30,34,30', [
    {
      draw: 'sheet',
      fill: [light, deep],
      frame: ['#ffffff', '#d9c4ff'],
      edge,
      radius: 22,
      width: 3,
      shadow: 4,
    },
  ]);

/**
 * A large panel whose golden frame and brown edge stay fixed while the caller picks the fill. The
 * four numbers, read as top, right, bottom and left, take 216 of the height and 210 of the width,
 * which leaves a middle of 64 × 70. They also reach well past the corner radius of 40, so the
 * curve stays outside that middle.
 */
const sheet = (fill: readonly string[]): Skin =>
  skin(280, 280, '100,110,116,100', [
    { draw: 'sheet', fill, frame: gold, edge: '#b55d18', radius: 40, width: 9, shadow: 10 },
  ]);

/**
 * A round button for a phone call. The plate's insets leave 118 × 118, so a radius of 58 is nearly
 * half its side and makes it a disc. The shadow ends 2 above the bottom and the plate 8, so a band
 * of 6 shows below. Only the receiver takes the turn: 0 for answering and 135 for hanging up,
 * while plate and shadow stay upright. Its lift of 4 makes up for the lip of 9 at the foot.
 */
const call = (tone: 'green' | 'red', turn: number): Skin =>
  skin(130, 130, undefined, [
    { draw: 'shadow', inset: [16, 10, 2, 10], opacity: 0.5, blur: 3, radius: 60 },
    { draw: 'plate', tone, radius: 58, lip: 9, inset: [4, 6, 8, 6] },
    { draw: 'picture', picture: 'telephone-receiver', size: 0.56, dy: -4, turn, rim: '#ffffff' },
  ]);

/** Pieces of the story and of the tasks. */
export const guideSkins: Record<string, Skin> = {
  'ui/tongyong/btn_tg.png': tag('跳过', 'blue', 120, 62),
  'ui/yindao/tu_jiantou.png': skin(60, 44, undefined, [
    { draw: 'path', path: 'M30 4L56 40H4Z', fill: '#fffaf0', stroke: '#c9965a', width: 4 },
  ]),
  'ui/renwu/tu_jxz.png': stamp('进行中', tones.orange.face[2]),
  'ui/renwu/tu_ywc.png': stamp('已完成', tones.green.lip),
  'ui/renwu/tu_ylq.png': stamp('已领取', '#ffd257'),
  'ui/renwu/btn_tishi.png': skin(72, 72, undefined, [
    { draw: 'plate', tone: 'violet', radius: 34, lip: 6, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '?', size: 42, dy: -4, edge: tones.violet.edge },
  ]),
  'ui/renwu/tu_ylq_1.png': stamp('已领取', tones.green.lip),
  'ui/renwu/btn_shouyi.png': skin(100, 96, undefined, [
    { draw: 'picture', picture: 'money-bag', size: 0.74, dy: -10, rim: '#ffffff' },
    { draw: 'text', text: '收益', size: 26, dy: 32, edge: '#3a2350' },
  ]),
  'ui/renwu/tu_wancheng.png': skin(360, 110, undefined, [
    {
      draw: 'text',
      text: '目标全部达成！',
      size: 44,
      color: ['#fff7c2', '#ffd23f', '#ff9a2e'],
      edge: '#a3320f',
    },
  ]),
  'ui/wenjuandiaocha/btn_wj1.png': skin(131, 136, undefined, [
    { draw: 'plate', tone: 'blue', radius: 30, lip: 9, inset: [2, 2, 2, 2] },
    { draw: 'picture', picture: 'memo', size: 0.5, dy: -24 },
  ]),
  'ui/wenjuandiaocha/tu_xuanzhong.png': skin(122, 126, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#ffe27a', width: 6, radius: 30, inset: [4, 4, 4, 4] },
  ]),
  'ui/wenjuandiaocha/tu_wancheng.png': stamp('已提交', tones.red.lip),
  'ui/renwu/tu_hang.png': row('#7a55c8', '#5a3aa4', '#3c2478'),
  'ui/renwu/tu_jq2.png': row('#ff8fb8', '#e0588e', '#a02c64'),
  'ui/renwu/tu_jq2_1.png': row('#7a55c8', '#5a3aa4', '#3c2478'),
  'ui/renwu/tu_rwd1.png': sheet(paper),
  'ui/renwu/tu_rwd_1.png': sheet(['#fff4fa', '#ffe6f0']),
  'ui/renwu/tu_gzsm.png': skin(580, 360, undefined, [
    { draw: 'sheet', fill: paper, frame: gold, edge: '#b55d18', radius: 30, width: 7, shadow: 8 },
    { draw: 'picture', picture: 'detective', size: 0.5, inset: [20, 370, 130, 20] },
    { draw: 'text', text: '狗仔目标', size: 34, color: '#5b3a1e', inset: [0, 0, 270, 170] },
    { draw: 'text', text: '1. 每周选择五位艺人', size: 26, color: '#8f6b46', inset: [0, 0, 140, 170] },
    { draw: 'text', text: '2. 他们的新闻越多，', size: 26, color: '#8f6b46', inset: [0, 0, 50, 170] },
    { draw: 'text', text: '带回的奖励就越多', size: 26, color: '#8f6b46', inset: [30, 0, 0, 170] },
    { draw: 'text', text: '3. 奖励上限随企业规模提升', size: 26, color: '#8f6b46', inset: [170, 0, 0, 60] },
  ]),
  'ui/juqing/tu_shouji.png': skin(500, 840, undefined, [
    { draw: 'shadow', inset: [20, 8, 0, 8], opacity: 0.6, blur: 6, radius: 60 },
    {
      draw: 'sheet',
      fill: ['#5b2fb0', '#b04fc0', '#ff8fb0'],
      frame: ['#3a2d5c', '#1c1436'],
      edge: '#0d0820',
      radius: 62,
      width: 18,
      shadow: 10,
    },
    { draw: 'shape', fill: '#1c1436', radius: 14, inset: [30, 180, 782, 180] },
  ]),
  'ui/juqing/tu_quan.png': skin(240, 240, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 8, radius: 114, inset: [4, 4, 4, 4] },
  ]),
  'ui/juqing/btn_jieting.png': call('green', 0),
  'ui/juqing/btn_guaduan.png': call('red', 135),
};
