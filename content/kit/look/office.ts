/*
 * Describes the pictures of the boss's office, the photo album and the department pages, keyed by
 * image path. Lists such as policies, kinds and ranks hold only what varies, and map turns each
 * entry into a skin by way of a factory. The numbered and byQuality helpers then spread the
 * results over paths with {0} in them, so the order of a list is part of its meaning. Pieces meant
 * to lie on each other share a size: the policy pictures, their hollow frames and the plain cover
 * are all 180 × 140.
 */
import { ink, type Quality, qualities, type ToneName, tones } from '../palette';
import { byQuality, numbered, type Skin, skin, tag, token } from './skin';

/** What a page of the office is about, in golden letters. */
const title = (text: string): Skin =>
  skin(320, 70, undefined, [
    {
      draw: 'text',
      text,
      size: 46,
      spacing: 8,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: ink.outline,
    },
  ]);

/** The card of a policy, empty or in the colours of its quality. */
const card = ({ rim, field, edge }: (typeof qualities)[Quality]): Skin =>
  skin(216, 380, undefined, [
    { draw: 'sheet', fill: field, frame: rim, edge, radius: 26, width: 7, shadow: 6 },
    { draw: 'shape', fill: '#ffffff', radius: 16, alpha: 0.4, inset: [222, 20, 28, 20] },
  ]);

/** A policy: a thing before the light of its kind. */
const policy = (picture: string, tone: ToneName): Skin =>
  skin(180, 140, undefined, [
    { draw: 'shape', fill: [tones[tone].face[0], tones[tone].face[1]], radius: 0 },
    { draw: 'light', color: '#ffffff', inset: [0, 10, 0, 10] },
    { draw: 'picture', picture, size: 0.72, rim: '#ffffff' },
  ]);

/**
 * The place in this list picks the number of the picture, so new policies belong at the end. The
 * tones are the five used in kinds, which lets a policy show the colour of its kind: the coin is
 * blue like the money bag there. Changing a tone in one list calls for the same change in the
 * other.
 */
const policies: readonly [string, ToneName][] = [
  ['graduation-cap', 'pink'],
  ['busts-in-silhouette', 'blue'],
  ['books', 'pink'],
  ['megaphone', 'green'],
  ['coin', 'blue'],
  ['airplane', 'amber'],
  ['briefcase', 'amber'],
  ['handshake', 'amber'],
  ['newspaper', 'green'],
  ['sports-medal', 'violet'],
  ['shopping-bags', 'violet'],
  ['crown', 'violet'],
];
/**
 * One tone for each kind, without repeats, so that colour alone tells them apart. The tokens made
 * from this list take their file numbers from its order.
 */
const kinds: readonly [string, ToneName][] = [
  ['microphone', 'pink'],
  ['money-bag', 'blue'],
  ['megaphone', 'green'],
  ['briefcase', 'amber'],
  ['trophy', 'violet'],
];

/** How rare a photo is. */
const ranks: readonly [string, ToneName][] = [
  ['N', 'gray'],
  ['N', 'gray'],
  ['R', 'green'],
  ['SR', 'blue'],
  ['SSR', 'violet'],
  ['SP', 'orange'],
  ['UR', 'red'],
];

/**
 * The duel plates and words are numbered differently. The plates start with sand for a duel still
 * to come, then green and gray; the words start with the win. A win is thus the second plate but
 * the first word. Where tones are listed in place, "as const" keeps them as literal names, since a
 * plain string would not be accepted as a tone. Passing title straight to map works because it
 * takes one parameter; a second one would receive the index.
 */
export const officeSkins: Record<string, Skin> = {
  'ui/laobanshi/bt_qygm.png': title('企业规模'),
  'ui/laobanshi/bt_qyxc.png': title('企业相册'),
  'ui/laobanshi/bt_qyzc.png': title('企业政策'),
  ...byQuality('ui/laobanshi/tu_ka{0}.png', (quality) => card(qualities[quality])),
  ...byQuality('ui/laobanshi/tu_kuang{0}.png', (quality) =>
    skin(180, 140, undefined, [{ draw: 'frame', quality, hollow: true, radius: 16, width: 8 }]),
  ),
  ...numbered(
    'ui/laobanshi/tu_biao{0}.png',
    kinds.map(([picture, tone]) => token(picture, tone, 56)),
  ),
  ...numbered(
    'ui/laobanshi/tu_zc{0}.jpg',
    policies.map(([picture, tone]) => policy(picture, tone)),
  ),
  'ui/laobanshi/tu_suo1.png': skin(180, 140, undefined, [
    { draw: 'shape', fill: ['#8f86a8', '#6d6488'], radius: 0 },
  ]),
  /** Stands in the place of a button while there is nothing to save. */
  'ui/laobanshi/tu_tishi.png': skin(240, 72, undefined, [
    { draw: 'plate', tone: 'gray', radius: 28, lip: 7, inset: [2, 4, 6, 4] },
    { draw: 'text', text: '政策未变更', size: 28, dy: -6, edge: tones.gray.edge },
  ]),
  'ui/laobanshi/tu_xin.png': skin(60, 36, undefined, [
    { draw: 'plate', tone: 'red', radius: 16, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '新', size: 22, dy: -2, edge: tones.red.edge },
  ]),
  'ui/laobanshi/tu_dangqian.png': tag('当前', 'orange', 110, 44),
  /** Hides a piece of a photo until it is found. */
  'ui/xiangpian/tu_suipian.png': skin(150, 100, '16,16,16,16', [
    { draw: 'shape', fill: ['#a99fc4', '#8478a6'], radius: 0, stroke: '#f4efff', width: 3 },
  ]),
  ...numbered(
    'ui/xiangpian/tu_cc{0}.png',
    ranks.map(([text, tone]) => tag(text, tone, 64, 38)),
  ),
  ...numbered(
    'ui/laobanshi/tu_zt{0}.png',
    ['最强艺人', '最强导师', '最强员工', '人气艺人', '最高销量'].map(title),
  ),
  /** A duel that is still to come, won or lost, and the word for it. */
  ...numbered(
    'ui/laobanshi/tu_dian{0}.png',
    (['sand', 'green', 'gray'] as const).map((tone) =>
      skin(52, 52, undefined, [{ draw: 'plate', tone, radius: 24, lip: 4, inset: [2, 2, 2, 2] }]),
    ),
  ),
  ...numbered(
    'ui/laobanshi/tu_sheng{0}.png',
    (
      [
        ['胜', 'green'],
        ['负', 'gray'],
      ] as const
    ).map(([text, tone]) =>
      skin(52, 52, undefined, [{ draw: 'text', text, size: 28, dy: -2, edge: tones[tone].edge }]),
    ),
  ),
  ...numbered(
    'ui/laobanshi/tu_tiao{0}.png',
    (['green', 'red'] as const).map((tone) =>
      skin(40, 28, '10,12,10,12', [{ draw: 'plate', tone, radius: 10, lip: 3, inset: [0, 0, 0, 0] }]),
    ),
  ),
  'ui/laobanshi/tu_guang.png': skin(12, 40, undefined, [
    { draw: 'shape', fill: ['#ffffff', '#fff2a0'], radius: 6, inset: [2, 3, 2, 3] },
  ]),
  'ui/bumenxiangqing/tu_lyp.png': token('studio-microphone', 'pink', 96),
  'ui/bumenxiangqing/tu_scb.png': token('optical-disk', 'blue', 96),
  'ui/bumenxiangqing/tu_ggb.png': token('megaphone', 'orange', 96),
  'ui/bumenxiangqing/tu_swb.png': token('briefcase', 'green', 96),
  'ui/laobanshi/tu_vs.png': skin(110, 80, undefined, [
    {
      draw: 'text',
      text: 'VS',
      size: 58,
      color: ['#fff2a0', '#ff9a2e', '#f2545b'],
      edge: '#6b1230',
      turn: -6,
    },
  ]),
  ...numbered(
    'ui/tujian_xp/tu_dqm{0}.png',
    ['东部海岸', '南部都市', '西部高原', '北部雪乡', '中部古城', '海岛风光'].map((text) =>
      skin(260, 80, undefined, [
        { draw: 'text', text, size: 50, color: ['#ffffff', '#fff0b8'], edge: ink.outline },
      ]),
    ),
  ),
  'ui/laobanshi/tu_jibai.png': skin(130, 56, undefined, [
    { draw: 'plate', tone: 'gray', radius: 18, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '已击败', size: 28, dy: -3, edge: tones.gray.edge },
  ]),
};
