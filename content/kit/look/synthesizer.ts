/*
 * Describes the pictures of the song mixing page as data: a path goes in, and a list of layers
 * with sizes and colours comes out. Small builders turn a tone or a few colours into one skin, and
 * the table at the end gives each result its path. Layers are listed from the back to the front,
 * so a shadow comes first and words or shine come last. An inset reads top, right, bottom, left.
 * The whole table is built once, when the module loads.
 */
import { type ToneName, tones } from '../palette';
import { byQuality, gold, type Layer, numbered, type Skin, skin, tag } from './skin';

/** Glass of the laboratory with a rim of light. */
const glass = (rim: string, fill: readonly string[]): Skin =>
  skin(80, 80, '30,30,36,30', [
    { draw: 'shadow', inset: [8, 5, 0, 5], opacity: 0.5, blur: 3, radius: 26 },
    { draw: 'shape', fill, radius: 26, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill: 'none', stroke: rim, width: 9, radius: 24, inset: [2, 2, 6, 2], alpha: 0.3 },
    { draw: 'shape', fill: 'none', stroke: rim, width: 3.5, radius: 24, inset: [3, 3, 7, 3] },
    { draw: 'shape', fill: ['#ffffff/.26', '#ffffff/0'], radius: 18, inset: [8, 9, 48, 9] },
  ]);

/** A place for a song, with what it is for at its upper edge. */
const slot = (text: string, tone: ToneName, fill: readonly string[], frame: readonly string[]): Skin => {
  // The edge colour outlines both the sheet and the words, and the first two face colours fill the
  // strip behind the words. With 9 above and 231 below, 276 - 9 - 231 leaves a strip 36 high. The
  // text takes the same inset so that it stays on the strip; change both together.
  const { face, edge } = tones[tone];
  return skin(164, 276, undefined, [
    { draw: 'sheet', fill, frame, edge, radius: 24, width: 6, shadow: 6 },
    { draw: 'shape', fill: [face[0], face[1]], radius: 16, inset: [9, 9, 231, 9] },
    { draw: 'text', text, size: 24, edge, dy: -1, inset: [9, 9, 231, 9] },
  ]);
};

/**
 * The order carries meaning. The lamps of the wheel are numbered by it, and the tutor tags look up
 * quality minus one, so quality 1 is gray, 4 is violet and 7 is pink. Moving a tone recolours both
 * sets.
 */
const cellTones = ['gray', 'green', 'blue', 'violet', 'amber', 'red', 'pink'] as const;

/** A lamp of the wheel, in the colour of what it brings. */
const cell = (tone: ToneName): Skin => {
  // Three discs lie inside each other, and each radius is half the width its inset leaves: 130 - 6
  // = 124 gives 62, 130 - 14 = 116 gives 58, 130 - 28 = 102 gives 51. A changed inset needs a new
  // radius. The bottom insets are 2 or 3 larger than the top ones, which leaves a thicker rim
  // below.
  const { face, lip, edge } = tones[tone];
  return skin(130, 130, undefined, [
    { draw: 'shadow', inset: [10, 6, 0, 6], opacity: 0.5, blur: 4, radius: 62 },
    { draw: 'shape', fill: edge, radius: 62, inset: [3, 3, 5, 3] },
    { draw: 'shape', fill: ['#ffffff', face[0], face[1]], radius: 58, inset: [7, 7, 10, 7] },
    { draw: 'shape', fill: [lip, face[1]], radius: 51, inset: [14, 14, 17, 14] },
    { draw: 'light', color: '#ffffff', inset: [8, 20, 46, 20], alpha: 0.55 },
  ]);
};

/**
 * One outline with the same inset on all four sides. The radius of 90 is more than half of any box
 * it gets here: an inset of 12 in 170 leaves 146, half of which is 73, so no straight side is
 * asked for.
 */
const ring = (color: string, width: number, inset: number, alpha = 1): Layer => ({
  draw: 'shape',
  fill: 'none',
  stroke: color,
  width,
  radius: 90,
  inset: [inset, inset, inset, inset],
  alpha,
});

/**
 * Thirty-six bulbs stand 10 degrees apart. The count is even, so the two colours still alternate
 * where the circle closes: bulb 35 is yellowish and its neighbour 0 is white.
 */
const bulbs = Array.from({ length: 36 }, (_, i): Layer => {
  // 345 is half of the wheel's 690, so it must change with that size. Bulb 0 lands at 676, 345 on
  // the right and bulb 9 at 345, 676 at the bottom. With radius and half the stroke, the farthest
  // point is 676 + 6.5 + 1.25 = 683.75, still on the picture.
  const [x, y] = [Math.cos((i * Math.PI) / 18), Math.sin((i * Math.PI) / 18)].map((at) => 345 + at * 331);
  // Two half circles, there and back, because a single SVG arc that ends where it starts draws
  // nothing.
  const dot = (r: number) => `M${x - r} ${y}A${r} ${r} 0 1 1 ${x + r} ${y}A${r} ${r} 0 1 1 ${x - r} ${y}Z`;
  return { draw: 'path', path: dot(6.5), fill: i % 2 ? '#fff6c0' : '#ffffff', stroke: '#ff9ad8', width: 2.5 };
});

/**
 * Widths, heights and insets depend on each other in each entry. In tu_xz.png, 176 by 288, the
 * inset 238, 0, 2, 128 leaves a square of 48 in the lower right corner, and plate and check mark
 * share it. The rings of tu_sel.png go from wide and faint to narrow and bright, so the order
 * makes the glow. The last two tones of tu_sb are both blue, so those two pictures look the same.
 */
export const synthesizerSkins: Record<string, Skin> = {
  'ui/hechengqi/glass.png': glass('#7af0ff', ['#2c3fa4/.93', '#121650/.95']),
  'ui/hechengqi/glass_pink.png': glass('#ff9ae0', ['#7a2290/.9', '#330d5a/.94']),
  'ui/hechengqi/tu_cp6.png': slot('曲风结果', 'amber', ['#fffbe6', '#ffe09a'], gold),
  'ui/hechengqi/tu_cp6_1.png': slot('能力加成', 'violet', ['#f8f2ff', '#d8c8ff'], ['#e4d0ff', '#a47cf0']),
  'ui/hechengqi/tu_yy.png': tag('已使用', 'gray', 124, 44),
  'ui/hechengqi/tu_xz.png': skin(176, 288, undefined, [
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffd23f',
      width: 14,
      radius: 30,
      inset: [3, 3, 9, 3],
      alpha: 0.5,
    },
    { draw: 'shape', fill: 'none', stroke: '#fff0a0', width: 7, radius: 28, inset: [5, 5, 11, 5] },
    { draw: 'plate', tone: 'green', radius: 22, lip: 4, inset: [238, 0, 2, 128] },
    { draw: 'glyph', glyph: 'check', size: 0.6, edge: tones.green.edge, dy: -2, inset: [238, 0, 2, 128] },
  ]),
  /** Marks on the bar of the abilities, dark and lit. */
  'ui/hechengqi/tu_di9_1.png': skin(44, 44, undefined, [
    {
      draw: 'shape',
      fill: ['#5a5a9a', '#2a2a66'],
      stroke: '#c8d0ff',
      width: 4,
      radius: 20,
      inset: [3, 3, 3, 3],
    },
  ]),
  'ui/hechengqi/tu_di9_2.png': skin(44, 44, undefined, [
    {
      draw: 'shape',
      fill: ['#fff6a8', '#ffae2b'],
      stroke: '#ffffff',
      width: 4,
      radius: 20,
      inset: [3, 3, 3, 3],
    },
    { draw: 'star', tone: 'amber', inset: [9, 9, 9, 9] },
  ]),
  /** The wheel itself, the light on one of its cells, and what that leaves behind. */
  'ui/hechengqi/tu_zp.png': skin(690, 690, undefined, [
    { draw: 'shape', fill: ['#7a2aa8/.75', '#2a0d5c/.85'], radius: 345, inset: [3, 3, 3, 3] },
    { draw: 'shape', fill: 'none', stroke: '#ffd98a', width: 24, radius: 330, inset: [14, 14, 14, 14] },
    { draw: 'shape', fill: 'none', stroke: '#b8487a', width: 3, radius: 330, inset: [3, 3, 3, 3] },
    { draw: 'shape', fill: 'none', stroke: '#b8487a', width: 3, radius: 330, inset: [26, 26, 26, 26] },
    ...bulbs,
  ]),
  'ui/hechengqi/tu_sel.png': skin(170, 170, undefined, [
    { draw: 'light', color: '#fff3a0' },
    ring('#ffe14a', 22, 12, 0.45),
    ring('#fff6b8', 12, 16),
    ring('#ffffff', 5, 18),
  ]),
  'ui/hechengqi/tu_tail.png': skin(170, 170, undefined, [
    { draw: 'light', color: '#ff8ad8', alpha: 0.9 },
    ring('#ff9ae8', 12, 17, 0.8),
  ]),
  'ui/hechengqi/tu_flash.png': skin(400, 400, undefined, [
    { draw: 'rays', color: '#fff3b0', count: 16 },
    { draw: 'light', color: '#ffffff' },
  ]),
  'ui/hechengqi/tu_double.png': skin(190, 76, undefined, [
    { draw: 'plate', tone: 'red', radius: 30, lip: 6 },
    { draw: 'text', text: '奖励×2', size: 38, color: ['#ffffff', '#ffe98a'], edge: '#771428', dy: -4 },
  ]),
  ...numbered('ui/hechengqi/tu_cjk{0}.png', cellTones.map(cell)),
  /** How good the tutor of a singer is, and which genre a place asks for. */
  ...byQuality('ui/hechengqi/tu_ds{0}.png', (quality) => tag('导师', cellTones[quality - 1], 72, 36)),
  ...numbered(
    'ui/hechengqi/tu_sb{0}.png',
    (['amber', 'green', 'violet', 'red', 'orange', 'pink', 'blue', 'blue'] as const).map((tone) =>
      skin(80, 100, '30,30,34,30', [
        { draw: 'shape', fill: tones[tone].edge, radius: 26, inset: [2, 2, 2, 2] },
        { draw: 'shape', fill: [tones[tone].face[1], tones[tone].lip], radius: 23, inset: [5, 5, 9, 5] },
        { draw: 'shape', fill: ['#ffffff/.35', '#ffffff/0'], radius: 18, inset: [9, 9, 56, 9] },
      ]),
    ),
  ),
};
