/*
 * Describes the common parts that many pages share: windows, cards, buttons, bars, check marks and
 * scroll pieces. Three tables are built and merged into one at the end, keyed by path. A skin
 * takes width, height, an optional grid of margins and then one list of layers per state, where
 * three lists mean off, pressed and on. The grid reads top, right, bottom, left, like an inset,
 * and has to enclose corners and other details that must not be stretched.
 */
import { type ToneName, tones } from '../palette';
import { button, gold, type Layer, paper, round, type Skin, sign, skin, square } from './skin';

/** A mark that is set and taken away: off, pressed, on. */
function mark(radius: number, on: Layer): Skin {
  // Leaves 44 of the 52 pixels, so a radius of 22 or more makes it round: the radio button passes
  // 25, the check box 14 and keeps its sides.
  const well: Layer = {
    draw: 'well',
    fill: ['#efdcc2', '#fff8ec'],
    edge: '#8a5a2a',
    radius,
    inset: [4, 4, 4, 4],
  };
  // One pixel further out than the well, so that the brown line covers the seam around it.
  const ring: Layer = {
    draw: 'shape',
    fill: 'none',
    stroke: '#c08a4e',
    width: 3,
    radius,
    inset: [3, 3, 3, 3],
  };
  // All three states share the same two layers, and only the top one differs. The pressed state
  // takes a copy of the mark, with alpha written after the spread so that 0.35 wins over any alpha
  // the mark brings. The mark itself stays unchanged for the last state.
  return skin(52, 52, undefined, [well, ring], [well, ring, { ...on, alpha: 0.35 }], [well, ring, on]);
}

/**
 * Makes grooves and their fillings in one size, so that both always fit each other. The height
 * must be more than about 21: the shine keeps 8 above and 62 percent below, which at 36 leaves 36
 * - 8 - 22.32 = 5.68. The width must exceed the height by more than 4, or the grid has no middle.
 */
const strips = (width: number, height: number): Record<string, Skin> => {
  // 16 for a height of 36.
  const radius = (height - 4) / 2;
  // For 64 by 36 this is 16,20,16,20, which leaves a middle 24 wide and 4 high between the
  // margins. The round ends lie within the 20 at each side and so keep their form on long bars. An
  // even height keeps the numbers whole.
  const grid = `${height / 2 - 2},${height / 2 + 2},${height / 2 - 2},${height / 2 + 2}`;
  // The filling stays 5 away from all sides, 54 by 26 in a picture of 64 by 36, so the dark groove
  // remains visible around it. It has the full size and the same grid as the groove, which lets
  // the two lie exactly over each other.
  const bar = (tone: ToneName): Skin =>
    skin(width, height, grid, [
      {
        draw: 'shape',
        fill: [tones[tone].face[0], tones[tone].face[1], tones[tone].face[2]],
        radius: radius - 2,
        inset: [5, 5, 5, 5],
      },
      {
        draw: 'shape',
        fill: ['#ffffff', '#ffffff'],
        radius: 4,
        inset: [8, 14, height * 0.62, 14],
        alpha: 0.5,
      },
    ]);
  // The light shape starts 2 lower than the well and reaches the bottom edge, while the well stops
  // 2 above it. What remains visible is a thin bright rim under the groove.
  const groove = skin(width, height, grid, [
    { draw: 'shape', fill: ['#ffffff', '#ffffff'], radius, inset: [2, 0, 0, 0], alpha: 0.5 },
    { draw: 'well', fill: ['#4a3568', '#5f4782'], edge: '#1d1030', radius, inset: [0, 0, 2, 0], depth: 4 },
  ]);
  // Each name without a suffix is the ground, and the one with $bar is its filling, so they belong
  // in pairs. Four grounds share one groove object; changing it in place would change them all.
  // The ground of bar_over has no layers, which leaves the bar beneath it visible.
  return {
    'ui/tongyong/bar.png': groove,
    'ui/tongyong/bar$bar.png': bar('amber'),
    'ui/tongyong/bar_green.png': groove,
    'ui/tongyong/bar_green$bar.png': bar('green'),
    'ui/tongyong/bar_pink.png': groove,
    'ui/tongyong/bar_pink$bar.png': bar('pink'),
    // Lies over another bar.
    'ui/tongyong/bar_over.png': skin(width, height, grid, []),
    'ui/tongyong/bar_over$bar.png': bar('amber'),
    'ui/tongyong/slider.png': groove,
    'ui/tongyong/slider$bar.png': bar('blue'),
  };
};

/**
 * Grids here follow the drawing. The gold lines of reward.png lie at 22 to 26 and 114 to 118 of
 * 140, inside margins of 60, so only the 20 rows between are stretched and the lines stay 4 thick.
 * In bubble.png the order matters: the outlined tail comes first, then the body, then a smaller
 * tail without outline that hides the body's border where the two meet.
 */
const windows: Record<string, Skin> = {
  'ui/tongyong/window.png': skin(280, 280, '100,110,116,100', [
    {
      draw: 'sheet',
      fill: paper,
      frame: gold,
      edge: '#b55d18',
      radius: 40,
      width: 9,
      shadow: 10,
      grooves: true,
    },
  ]),
  'ui/tongyong/ribbon.png': skin(300, 96, '40,110,40,110', [{ draw: 'ribbon', tone: 'pink' }]),
  'ui/tongyong/ribbon_blue.png': skin(300, 96, '40,110,40,110', [{ draw: 'ribbon', tone: 'blue' }]),
  'ui/tongyong/inset.png': skin(64, 64, '26,26,26,26', [
    { draw: 'well', fill: ['#f1dcc0', '#f7e8d3'], edge: '#a8794a', radius: 22 },
  ]),
  'ui/tongyong/card.png': skin(72, 72, '28,28,32,28', [
    {
      draw: 'sheet',
      fill: ['#fffefb', '#fff3df'],
      frame: ['#f6dcb4', '#e9bf86'],
      edge: '#c9965a',
      radius: 22,
      width: 4,
      shadow: 5,
    },
  ]),
  'ui/tongyong/card_pink.png': skin(72, 72, '28,28,32,28', [
    {
      draw: 'sheet',
      fill: ['#fff6fa', '#ffe3ee'],
      frame: ['#ffb3cf', '#ff7fae'],
      edge: '#d2487e',
      radius: 22,
      width: 4,
      shadow: 5,
    },
  ]),
  'ui/tongyong/card_blue.png': skin(72, 72, '28,28,32,28', [
    {
      draw: 'sheet',
      fill: ['#f6fbff', '#def0ff'],
      frame: ['#a9d6ff', '#6cb2fb'],
      edge: '#3474c8',
      radius: 22,
      width: 4,
      shadow: 5,
    },
  ]),
  /** Dark glass over pictures: counters, tips, names. */
  'ui/tongyong/glass.png': skin(56, 56, '24,26,24,26', [
    { draw: 'shape', fill: ['#2b1648', '#1c0d33'], radius: 26, alpha: 0.72 },
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 2, radius: 26, alpha: 0.22 },
  ]),
  /** The same for coloured words, which glass would not let shine. */
  'ui/tongyong/night.png': skin(56, 56, '24,26,24,26', [
    { draw: 'shape', fill: ['#2b1648', '#1c0d33'], radius: 26 },
    { draw: 'shape', fill: 'none', stroke: '#8a6bb5', width: 2, radius: 26, alpha: 0.6 },
  ]),
  'ui/tongyong/line.png': skin(60, 6, '0,28,0,28', [
    { draw: 'shape', fill: '#d9ae78', radius: 1.5, inset: [0, 0, 3, 0], alpha: 0.7 },
    { draw: 'shape', fill: '#ffffff', radius: 1.5, inset: [3, 0, 0, 0], alpha: 0.9 },
  ]),
  'ui/tongyong/input.png': skin(72, 64, '26,28,26,28', [
    { draw: 'well', fill: ['#fff8ec', '#ffffff'], edge: '#a06c38', radius: 24, depth: 4 },
    { draw: 'shape', fill: 'none', stroke: '#d8a468', width: 3, radius: 24, inset: [0, 0, 1, 0] },
  ]),
  /** A band that fades out to both sides, for short messages. */
  'ui/tongyong/band.png': skin(720, 84, undefined, [{ draw: 'band', fill: '#2b1648', line: '#ffd77a' }]),
  /** The stage of a reward: night with gold above and below. */
  'ui/tongyong/reward.png': skin(96, 140, '60,8,60,8', [
    {
      draw: 'shape',
      fill: ['#3a1c70/0', '#3a1c70/.9', '#52278f/.95', '#52278f/.95', '#3a1c70/.9', '#3a1c70/0'],
    },
    { draw: 'shape', fill: ['#fff1b0', '#ffb93f'], inset: [22, 0, 114, 0] },
    { draw: 'shape', fill: ['#ffb93f', '#fff1b0'], inset: [114, 0, 22, 0] },
  ]),
  'ui/tongyong/bubble.png': skin(160, 140, '40,50,70,70', [
    { draw: 'shadow', inset: [10, 6, 2, 26], opacity: 0.4, blur: 3, radius: 30 },
    { draw: 'path', path: 'M30 62L3 84L32 96Z', fill: '#fff3df', stroke: '#e0a45c', width: 4 },
    { draw: 'shape', fill: paper, stroke: '#e0a45c', width: 4, radius: 30, inset: [2, 2, 8, 24] },
    { draw: 'path', path: 'M32 66L12 82L34 92Z', fill: '#fff9ee' },
  ]),
  'ui/tongyong/black.png': skin(16, 16, '4,4,4,4', [{ draw: 'shape', fill: '#000000' }]),
  'ui/tongyong/white.png': skin(16, 16, '4,4,4,4', [{ draw: 'shape', fill: '#ffffff' }]),
  'ui/tongyong/shade.png': skin(16, 120, '0,4,0,4', [{ draw: 'shape', fill: ['#170a2a/0', '#170a2a/.8'] }]),
  'ui/tongyong/rays.png': skin(640, 640, undefined, [{ draw: 'rays', color: '#ffe79a', count: 14 }]),
  'ui/tongyong/glow.png': skin(200, 200, undefined, [{ draw: 'light', color: '#fff0b0' }]),
};

/**
 * The chosen tab starts at the top edge while the other two states start 6 lower, so it stands out
 * above its neighbours. The button for going back a page reuses the arrow, turned by 180 degrees.
 * btn_2 and btn_2_1 take the same arguments as the primary and secondary buttons; change them
 * together, or the looks drift apart.
 */
const buttons: Record<string, Skin> = {
  'ui/tongyong/btn_primary.png': button('orange', 120, 88, 28),
  'ui/tongyong/btn_secondary.png': button('blue', 120, 88, 28),
  'ui/tongyong/btn_green.png': button('green', 120, 88, 28),
  'ui/tongyong/btn_pink.png': button('pink', 120, 88, 28),
  'ui/tongyong/btn_small.png': button('orange', 96, 74, 24),
  'ui/tongyong/btn_small_blue.png': button('blue', 96, 74, 24),
  'ui/tongyong/btn_small_green.png': button('green', 96, 74, 24),
  'ui/tongyong/btn_close.png': round('red', 'close'),
  'ui/tongyong/btn_help.png': round('violet', 'help', 72),
  'ui/tongyong/btn_add.png': square('green', 'plus'),
  'ui/tongyong/btn_less.png': square('blue', 'minus'),
  'ui/tongyong/btn_max.png': square('orange', 'max'),
  'ui/tongyong/btn_back.png': button('blue', 96, 88, 28, sign('back', 'blue')),
  'ui/tongyong/btn_next.png': round('orange', 'arrow'),
  'ui/tongyong/btn_prev.png': button('orange', 76, 80, 38, sign('arrow', 'orange', 180)),
  // The game itself switches buttons between these two.
  'ui/tongyong/btn_2.png': button('orange', 120, 88, 28),
  'ui/tongyong/btn_2_1.png': button('blue', 120, 88, 28),
  'ui/tongyong/tab.png': skin(
    110,
    74,
    '30,34,34,34',
    [{ draw: 'plate', tone: 'sand', radius: 24, lip: 5, inset: [6, 2, 4, 2] }],
    [{ draw: 'plate', tone: 'sand', radius: 24, lip: 5, inset: [6, 2, 4, 2], pressed: true }],
    [
      { draw: 'shadow', inset: [12, 8, 3, 8], opacity: 0.4, blur: 1.6, radius: 24 },
      { draw: 'plate', tone: 'pink', radius: 24, lip: 6, inset: [0, 2, 4, 2] },
    ],
  ),
  'ui/tongyong/check.png': mark(14, {
    draw: 'glyph',
    glyph: 'check',
    color: '#35b04a',
    edge: '#ffffff',
    size: 0.86,
  }),
  'ui/tongyong/radio.png': mark(25, {
    draw: 'shape',
    fill: ['#ffc04d', '#fb7a1e'],
    stroke: '#ffffff',
    width: 2,
    radius: 14,
    inset: [12, 12, 12, 12],
  }),
  'ui/tongyong/vscroll.png': skin(12, 48, '12,4,12,4', [
    { draw: 'shape', fill: ['#d9a05c', '#c4843c'], radius: 5, inset: [1, 1, 1, 1], alpha: 0.85 },
  ]),
  'ui/tongyong/slider$knob.png': skin(60, 60, undefined, [
    { draw: 'plate', tone: 'amber', radius: 28, lip: 6, inset: [2, 2, 2, 2] },
  ]),
};

/**
 * A later spread replaces an earlier entry of the same path without a warning. The slider is split
 * over two tables: its knob is among the buttons, its groove and filling among the strips.
 */
export const widgetSkins: Record<string, Skin> = {
  ...windows,
  ...buttons,
  ...strips(64, 36),
};
