/*
 * Describes the pictures for selling abroad, keyed by image path. Skins needed in more than one
 * place are built once as constants: the grades and the two energy marks serve both the
 * ui/faxinghaiwai and ui/zhenrong folders, so a change to one shows on both. Some numbered lists
 * pass 0 as the first number and others leave it out; the grades and market sizes count from 0,
 * and dropping that argument would leave their numbering to the helper's default.
 */
import { tones } from '../palette';
import { button, numbered, type Skin, skin, tag, token } from './skin';

/** Dark blue glass with a rim of light, before the night sky. */
const cabin: Skin = skin(80, 80, '30,30,36,30', [
  { draw: 'shadow', inset: [8, 5, 0, 5], opacity: 0.5, blur: 3, radius: 26 },
  { draw: 'shape', fill: ['#33479e/.94', '#161a52/.95'], radius: 26, inset: [2, 2, 6, 2] },
  { draw: 'shape', fill: 'none', stroke: '#8fd8ff', width: 8, radius: 24, inset: [2, 2, 6, 2], alpha: 0.28 },
  { draw: 'shape', fill: 'none', stroke: '#9fe0ff', width: 3, radius: 24, inset: [3, 3, 7, 3] },
  { draw: 'shape', fill: ['#ffffff/.24', '#ffffff/0'], radius: 18, inset: [8, 9, 48, 9] },
]);

/**
 * A coloured square of 30 × 30 with a white border and round corners. It is passed directly to
 * map, which also hands over the index, so a second parameter here would silently receive that
 * number.
 */
const chip = (color: string): Skin =>
  skin(36, 36, undefined, [
    { draw: 'shape', fill: color, stroke: '#ffffff', width: 4, radius: 12, inset: [3, 3, 3, 3] },
  ]);

/** How well somebody suits a task. */
const grades = [
  tag('生疏', 'gray', 92, 44),
  tag('一般', 'gray', 92, 44),
  tag('良好', 'green', 92, 44),
  tag('出色', 'blue', 92, 44),
  tag('优异', 'violet', 92, 44),
  tag('完美', 'orange', 92, 44),
];

/** What somebody can still do today, and what he has done. */
const spark = token('high-voltage', 'blue', 40);
/**
 * The insets leave 36 × 36, and a radius of 18 makes that a circle. The outer size of 40 matches
 * the number given for spark.
 */
const spent: Skin = skin(40, 40, undefined, [
  { draw: 'shape', fill: '#2a3068', stroke: '#8a98d8', width: 3, radius: 18, inset: [2, 2, 2, 2] },
]);

/**
 * The two folders number the energy marks in opposite order: tu_ygtl1 is the spent one, while
 * tu_tl1 is the one still available. In the marker around the chosen market, plate and check share
 * the insets 346, 2, 12 and 288, a box of 62 × 62 in the lower right corner of 352 × 420. Both
 * must move together, and the check is lifted by 3, half the plate's lip of 6.
 */
export const overseasSkins: Record<string, Skin> = {
  'ui/faxinghaiwai/cabin.png': cabin,
  'ui/faxinghaiwai/postcard.png': skin(80, 80, '30,30,36,30', [
    { draw: 'shadow', inset: [8, 5, 0, 5], opacity: 0.5, blur: 3, radius: 26 },
    { draw: 'shape', fill: ['#ffffff', '#eef4ff', '#cfdcf8'], radius: 26, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill: 'none', stroke: '#6a86d8', width: 3, radius: 25, inset: [3, 3, 7, 3] },
  ]),
  /** Around the market that has been chosen. */
  'ui/faxinghaiwai/tu_xuan.png': skin(352, 420, undefined, [
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffd23f',
      width: 20,
      radius: 36,
      inset: [4, 4, 8, 4],
      alpha: 0.45,
    },
    { draw: 'shape', fill: 'none', stroke: '#ffe98a', width: 9, radius: 33, inset: [8, 8, 12, 8] },
    { draw: 'plate', tone: 'green', radius: 30, lip: 6, inset: [346, 2, 12, 288] },
    { draw: 'glyph', glyph: 'check', size: 0.6, edge: tones.green.edge, dy: -3, inset: [346, 2, 12, 288] },
  ]),
  ...numbered(
    'ui/faxinghaiwai/tu_hs{0}.png',
    [
      tag('小型市场', 'gray', 124),
      tag('中型市场', 'green', 124),
      tag('大型市场', 'blue', 124),
      tag('超大市场', 'orange', 124),
    ],
    0,
  ),
  ...numbered('ui/faxinghaiwai/tu_xg{0}.png', grades, 0),
  ...numbered('ui/zhenrong/tu_xg{0}.png', grades, 0),
  'ui/faxinghaiwai/tu_ygtl1.png': spent,
  'ui/faxinghaiwai/tu_ygtl3.png': spark,
  'ui/zhenrong/tu_tl1.png': spark,
  'ui/zhenrong/tu_tl2.png': spent,
  ...numbered('ui/icon/tu_gs{0}.png', [
    token('sunrise-over-mountains', 'blue', 72),
    token('star', 'red', 72),
    token('saxophone', 'violet', 72),
    token('crown', 'amber', 72),
    token('coconut', 'green', 72),
    token('lion', 'orange', 72),
    token('tropical-fish', 'pink', 72),
    token('compass', 'blue', 72),
  ]),
  /** What lies under the sectors of a market, and their colours. */
  'ui/faxinghaiwai/pie.png': skin(380, 380, undefined, [
    { draw: 'shadow', inset: [10, 4, 0, 4], opacity: 0.6, blur: 5, radius: 188 },
    { draw: 'shape', fill: ['#ffffff', '#9fc0ff'], radius: 188, inset: [1, 1, 1, 1] },
  ]),
  ...numbered('ui/faxinghaiwai/tu_sq{0}.png', ['#ff6d9c', '#ffb636', '#4fc46a', '#6f8ce8'].map(chip)),
  /** A part of the show that has begun. */
  'ui/faxinghaiwai/tu_bz1.png': token('airplane-departure', 'blue', 84),
  'ui/faxinghaiwai/tu_bz2.png': token('megaphone', 'pink', 84),
  'ui/faxinghaiwai/tu_bz3.png': token('money-bag', 'amber', 84),
  'ui/faxinghaiwai/btn_fx.png': button('pink', 300, 104, 44),
};
