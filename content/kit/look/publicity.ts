/*
 * Draws the pictures for artists' titles and trips, with colours looked up by quality and numbers
 * given by place in a list. The signs come from the table of titles, so a title added there adds a
 * picture here, and the crown moves on to the new last one. The digits run from 1 to 10, as the
 * index starts at 0 and the text adds one. tu_jdt copies the pink bar and then puts a single empty
 * list in place of its states, so the copy has no layers while the shared bar stays as it was;
 * states must come after the spread to win.
 */
import { titles } from '../../tables/people/titles';
import { ink, type Quality, qualities, type ToneName } from '../palette';
import { byQuality, numbered, type Skin, skin, tag, token } from './skin';
import { widgetSkins } from './widgets';

/** The sign of an artist's title, in the light of its rank. */
const sign = (text: string, rank: number): Skin => {
  // Colours stop at quality 7, so rank 9 looks up 7 and rank 3 looks up 3. The cast is needed
  // because Math.min returns a plain number, and it checks nothing: the rank has to be a whole
  // number from 1 up, which i + 1 provides.
  const quality = Math.min(rank, 7) as Quality;
  // Only the colours use the capped quality; the pictures at the sides go by the rank itself. Rank
  // 4 has none, rank 5 gets two stars, and the last rank gets crowns if it is above 4. The side of
  // -1 or 1 mirrors both place and turn, to 104 left or right of the middle.
  const { rim, edge } = qualities[quality];
  return skin(260, 80, undefined, [
    { draw: 'shadow', inset: [16, 14, 0, 14], opacity: 0.4, blur: 3, radius: 30 },
    { draw: 'shape', fill: edge, radius: 33, inset: [6, 10, 6, 10] },
    { draw: 'shape', fill: ['#ffffff', rim[0]], radius: 31, inset: [8, 12, 12, 12] },
    { draw: 'shape', fill: [rim[0], rim[1]], radius: 27, inset: [13, 17, 17, 17] },
    ...(rank > 4
      ? ([-1, 1] as const).map((side) => ({
          draw: 'picture' as const,
          picture: rank === titles.length ? 'crown' : 'glowing-star',
          size: 0.46,
          dx: 104 * side,
          dy: -10,
          turn: 14 * side,
          rim: '#ffffff',
        }))
      : []),
    { draw: 'text', text, size: 32, dy: -2, spacing: 2, color: ['#ffffff', '#fff6d8'], edge: ink.outline },
  ]);
};

/** Lies under everything about a trip, and can be stretched. */
const ground = (quality: Quality): Skin => {
  // The shapes get smaller one by one, so each leaves a border of the one below: the edge shows 2
  // wide at the sides and the rim 6. The margins keep a middle of 40 by 34.
  const { rim, field, edge } = qualities[quality];
  return skin(160, 160, '60,60,66,60', [
    { draw: 'shadow', inset: [12, 5, 0, 5], opacity: 0.45, blur: 3, radius: 28 },
    { draw: 'shape', fill: edge, radius: 28, inset: [1, 1, 6, 1] },
    { draw: 'shape', fill: ['#ffffff', rim[0], rim[1]], radius: 26, inset: [3, 3, 9, 3] },
    { draw: 'shape', fill: ['#fffdf6', field[0]], radius: 20, inset: [9, 9, 15, 9] },
  ]);
};

/** Behind the head of an artist. */
const halo = (quality: Quality): Skin => {
  // Mixes the field and the rim into one gradient and needs no edge. The radius of 20 stays within
  // the margins of 40.
  const { rim, field } = qualities[quality];
  return skin(120, 120, '40,40,40,40', [
    { draw: 'shape', fill: [field[0], rim[1]], radius: 20, inset: [2, 2, 2, 2] },
  ]);
};

/**
 * Goes from weak to strong, and the place in the list becomes the number in the path. The tags
 * share a width of 170, chosen for four characters.
 */
const help: readonly (readonly [text: string, tone: ToneName])[] = [
  ['效果一般', 'gray'],
  ['效果不错', 'blue'],
  ['效果出色', 'violet'],
  ['效果惊人', 'orange'],
];

/** Trips, titles and prestige. */
export const publicitySkins: Record<string, Skin> = {
  ...numbered(
    'ui/chengjiu/tu_ch{0}.png',
    titles.map(([name], i) => sign(name, i + 1)),
  ),
  ...numbered('ui/yirendongtai/tu_sw{0}.png', [
    token('microphone', 'pink', 92),
    token('television', 'blue', 92),
    token('handshake', 'green', 92),
  ]),
  ...byQuality('ui/yirendongtai/tu_pz{0}.png', ground),
  ...byQuality('ui/yirendongtai/tu_tx2_{0}.png', halo),
  // Places for trips: free ones, and those that are taken.
  ...numbered('ui/yirendongtai/tu_jd{0}.png', [
    skin(52, 52, undefined, [
      { draw: 'well', fill: ['#4a3a80', '#5d4a96'], edge: '#2a1f52', radius: 25 },
      { draw: 'picture', picture: 'incoming-envelope', size: 0.6, alpha: 0.25 },
    ]),
    token('incoming-envelope', 'amber', 52),
  ]),
  ...numbered(
    'ui/yirendongtai/tu_xg{0}.png',
    help.map(([text, tone]) => tag(text, tone, 170, 52)),
  ),
  ...numbered(
    'ui/yirendongtai/tu_zi{0}.png',
    Array.from({ length: 10 }, (_, i) =>
      skin(120, 110, undefined, [
        {
          draw: 'text',
          text: `${i + 1}`,
          size: 92,
          color: ['#fffbe0', '#ffd34a', '#ff7a2e'],
          edge: '#7c1844',
          rim: '#ffffff',
        },
      ]),
    ),
  ),
  // What there was before lies over what there is now.
  'ui/yirendongtai/tu_jdt.png': { ...widgetSkins['ui/tongyong/bar_pink.png'], states: [[]] },
  'ui/yirendongtai/tu_jdt$bar.png': widgetSkins['ui/tongyong/bar_pink$bar.png'],
  'ui/yirendongtai/tu_zg.png': tag('已获最高称号', 'amber', 300, 64),
  'ui/yirendongtai/tu_ty.png': tag('特邀', 'red', 84, 42),
  'ui/yirendongtai/tu_wc.png': skin(220, 120, undefined, [
    {
      draw: 'shape',
      fill: '#ffffff',
      stroke: '#3fa02c',
      width: 7,
      radius: 24,
      inset: [24, 8, 24, 8],
      alpha: 0.92,
    },
    { draw: 'text', text: '已完成', size: 46, color: '#3fa02c', turn: -4, spacing: 4 },
  ]),
};
