import { ink, type ToneName } from '../palette';
import { type Skin, skin, token } from './skin';

/** A bubble whose tip points to the speaker's head: "l" to the left, "r" to the right. */
const bubble = (side: 'l' | 'r', fill: readonly string[], stroke: string): Skin => {
  const path =
    'M30 3H80A17 17 0 0 1 97 20V40A17 17 0 0 1 80 57H30A17 17 0 0 1 13 40V30L3 20L13 17A17 17 0 0 1 30 3Z';
  const mirrored =
    'M70 3H20A17 17 0 0 0 3 20V40A17 17 0 0 0 20 57H70A17 17 0 0 0 87 40V30L97 20L87 17A17 17 0 0 0 70 3Z';
  return skin(100, 60, side === 'l' ? '32,22,22,34' : '32,34,22,22', [
    { draw: 'path', path: side === 'l' ? path : mirrored, fill, stroke, width: 3 },
  ]);
};

/** The title of a window whose tabs change it. */
const title = (text: string): Skin =>
  skin(240, 62, undefined, [
    { draw: 'text', text, size: 42, spacing: 4, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: ink.outline },
  ]);

/** The rankings that other features open. */
const rankings = {
  bt_xlpm: '销量排名',
  bt_tzpm: '挑战排名',
  bt_fspm: '分数排名',
  bt_ycpm: '应援排名',
  bt_dwpm: '段位排名',
};

/** The tabs of the rankings of all companies. */
const tabs: readonly (readonly [text: string, tone: ToneName])[] = [
  ['企业效率', 'green'],
  ['能力', 'amber'],
  ['唱片销量', 'blue'],
  ['阵容能力', 'orange'],
  ['艺人', 'pink'],
  ['导师', 'violet'],
  ['商会', 'blue'],
  ['艺人粉丝', 'pink'],
  ['关卡进度', 'violet'],
];

const tab = ([text, tone]: (typeof tabs)[number]): Skin =>
  skin(134, 74, undefined, [
    { draw: 'plate', tone, radius: 22, lip: 6, inset: [2, 2, 4, 2] },
    { draw: 'text', text, size: 27, dy: -3, edge: '#3a2350' },
  ]);

export const socialSkins: Record<string, Skin> = {
  ...Object.fromEntries(tabs.map((one, i) => [`ui/paihangbang/btn_${i}.png`, tab(one)])),
  ...Object.fromEntries(
    Object.entries(rankings).map(([name, text]) => [`ui/t_paihangbang/${name}.png`, title(text)]),
  ),
  // New mail and mail that was read, then the same with something attached.
  'ui/youjian/tu_youjian1.png': token('envelope', 'blue', 84),
  'ui/youjian/tu_youjian2.png': token('e-mail', 'gray', 84),
  'ui/youjian/tu_youjian3.png': token('love-letter', 'pink', 84),
  'ui/youjian/tu_youjian4.png': token('wrapped-gift', 'orange', 84),
  // What others say, the player's own words, and notices.
  'ui/liaotian/l_wbk_1.png': bubble('l', ['#ffffff', '#fff8ea'], '#e2c79d'),
  'ui/liaotian/l_wbk_2.png': bubble('r', ['#e2f8c4', '#c6ec98'], '#8dc05a'),
  'ui/liaotian/l_wbk_3.png': skin(100, 60, '24,24,24,24', [
    {
      draw: 'shape',
      fill: ['#fff0bd', '#ffe08f'],
      radius: 20,
      stroke: '#e9ae4a',
      width: 3,
      inset: [2, 2, 2, 2],
    },
  ]),
  'ui/haoyou/bt_wdhy.png': title('我的好友'),
  'ui/haoyou/bt_lqlw.png': title('领取礼物'),
  'ui/haoyou/btn_zs.png': token('wrapped-gift', 'pink', 82),
  'ui/haoyou/btn_lt.png': token('speech-balloon', 'blue', 82),
  'ui/haoyou/xian.png': skin(4, 70, undefined, [{ draw: 'shape', fill: '#e2c79d', radius: 2 }]),
  'ui/liaotian/btn_face.png': token('smiling-face-with-sunglasses', 'amber', 76),
};
