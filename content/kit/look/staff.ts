/*
 * Builds the table that maps picture paths to their drawings for the staff pages, once, when the
 * module loads. Small makers turn a quality, a text or a tone into layers; byQuality runs one
 * maker for each entry of qualities, and puts the number of the quality in the path. The skill
 * badges take their number from their place in the list, counting from 1, so a new skill belongs
 * at the end: inserting one shifts the paths of those after it. The makers and constants must
 * stand above the table, because its literal calls and reads them at once.
 */
import { ink, type Quality, qualities, type ToneName } from '../palette';
import { byQuality, type Layer, numbered, type Skin, skin, tag, token } from './skin';

/**
 * The picture is 300 by 70 whatever the text, and the size of 46 doesn't shrink for long words.
 * The two titles made here are two signs with a space between them; a longer one needs its width
 * checked, counting 8 more pixels of spacing per sign.
 */
const title = (text: string): Skin =>
  skin(300, 70, undefined, [
    { draw: 'text', text, size: 46, spacing: 8, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: ink.outline },
  ]);

/** The colours of a rank as a page: light from above, rays, and a rim. */
const ground = (quality: Quality, width: number, height: number): Skin => {
  // Colours come from the palette, so a new quality there must have an edge and at least two
  // colours in both rim and field.
  const { rim, field, edge } = qualities[quality];
  // Layers go from back to front, and the insets 0, 3 and 9 leave the edge and the rim visible as
  // borders. The radii shrink by the same amounts, 30, 27 and 21, so the corners stay parallel;
  // change an inset and its radius together. At 620 by 500 the field is 602 by 482, and the rays
  // start one pixel further in, which keeps them off the rim.
  return skin(width, height, undefined, [
    { draw: 'shape', fill: edge, radius: 30 },
    { draw: 'shape', fill: ['#ffffff', rim[0], rim[1]], radius: 27, inset: [3, 3, 3, 3] },
    { draw: 'shape', fill: ['#ffffff', field[0], field[1]], radius: 21, inset: [9, 9, 9, 9] },
    { draw: 'rays', color: rim[0], count: 16, inset: [10, 10, 10, 10], alpha: 0.28 },
  ]);
};

/** The card of somebody, which can be stretched. */
const card = (quality: Quality): Skin => {
  // The same three colour sets as for the page, so a card and a page of one quality match.
  const { rim, field, edge } = qualities[quality];
  // The grid keeps 50 pixels at the top and sides and 56 at the bottom, so a middle of 20 by 54
  // takes all the stretching. The corners must stay inside those borders: the outermost ends at 1
  // + 26 = 27 pixels, and the field at the bottom at 14 + 18 = 32. Bottom insets are larger than
  // top ones to leave room for the shadow.
  return skin(120, 160, '50,50,56,50', [
    { draw: 'shadow', inset: [10, 5, 0, 5], opacity: 0.45, blur: 3, radius: 26 },
    { draw: 'shape', fill: edge, radius: 26, inset: [1, 1, 5, 1] },
    { draw: 'shape', fill: ['#ffffff', rim[0], rim[1]], radius: 24, inset: [3, 3, 8, 3] },
    { draw: 'shape', fill: [field[0], field[1]], radius: 18, inset: [9, 9, 14, 9] },
  ]);
};

/** Lies under his name. */
const plate = (quality: Quality): Skin => {
  // The field colours are left out; the plate runs from the second rim colour into the edge.
  const { rim, edge } = qualities[quality];
  // Side borders of 24 hold the corners of radius 18, so a long name widens just the middle 42
  // pixels. The pale strip covers 4 to 28 from the top, while rows 22 to 36 stretch, so its lower
  // end grows with the height.
  return skin(90, 60, '22,24,24,24', [
    { draw: 'shape', fill: edge, radius: 18 },
    { draw: 'shape', fill: [rim[1], edge], radius: 16, inset: [2, 2, 3, 2] },
    { draw: 'shape', fill: ['#ffffff/.4', '#ffffff/0'], radius: 12, inset: [4, 6, 32, 6] },
  ]);
};

/** What a skill is about, by its type. */
const skills: readonly (readonly [string, ToneName])[] = [
  ['studio-microphone', 'pink'],
  ['control-knobs', 'violet'],
  ['red-heart', 'pink'],
  ['handshake', 'green'],
  ['chart-increasing', 'blue'],
  ['megaphone', 'orange'],
  ['telephone-receiver', 'blue'],
  ['fire', 'red'],
  ['airplane', 'blue'],
  ['busts-in-silhouette', 'pink'],
  ['money-bag', 'amber'],
  ['crown', 'amber'],
  ['optical-disk', 'green'],
  ['globe-showing-asia-australia', 'green'],
  ['glowing-star', 'violet'],
];

/**
 * Both looks share size, shape and path and differ in colours alone, so one can replace the other
 * without a shift. The radius of 19 is half of the 38 pixels left by the insets, which makes the
 * plate a circle.
 */
const spark = (isLit: boolean): Skin =>
  skin(40, 40, undefined, [
    {
      draw: 'plate',
      tone: isLit ? 'amber' : 'gray',
      radius: 19,
      lip: 4,
      inset: [1, 1, 1, 1],
      gloss: false,
    },
    {
      draw: 'path',
      path: 'M22 6L11 21H18L16 33L29 16H21Z',
      fill: isLit ? '#ffffff' : '#e4e1ec',
      stroke: isLit ? '#b8670c' : '#7c788f',
      width: 2,
    },
  ]);

/** Whether somebody knows a job well. */
const expert: Layer = { draw: 'star', tone: 'amber', inset: [4, 92, 8, 4] };

/**
 * The lens is 260 - 14 - 78 = 168 pixels wide, and its radius of 84 makes it a circle around 98,
 * 98. The golden ring, 150 wide, has the same centre. The handle and the glint are paths with
 * fixed coordinates, so moving the lens by its insets means moving them too.
 */
const magnifier = skin(260, 260, undefined, [
  { draw: 'shadow', inset: [60, 40, 10, 40], opacity: 0.35, blur: 6, radius: 90 },
  {
    draw: 'path',
    path: 'M158 166L176 148L238 210A13 13 0 0 1 220 228Z',
    fill: ['#ffb45a', '#c9500f'],
    stroke: '#6a2608',
    width: 5,
  },
  {
    draw: 'shape',
    fill: ['#bfe9ff/.55', '#ffffff/.25'],
    stroke: '#6a2608',
    width: 5,
    radius: 84,
    inset: [14, 78, 78, 14],
  },
  { draw: 'shape', fill: 'none', stroke: '#ffcf5a', width: 14, radius: 76, inset: [23, 87, 87, 23] },
  { draw: 'path', path: 'M52 92A48 48 0 0 1 96 48', fill: 'none', stroke: '#ffffff', width: 10 },
]);

/** Somebody's papers: a sheet with lines, on which a face can lie. */
const resume = skin(300, 380, undefined, [
  {
    draw: 'sheet',
    fill: ['#ffffff', '#fff6e8'],
    frame: ['#f6dcb4', '#e9bf86'],
    edge: '#c9965a',
    radius: 22,
    width: 5,
    shadow: 8,
  },
  ...[210, 244, 278, 312].map(
    (y, i): Layer => ({
      draw: 'shape',
      fill: i === 3 ? '#f4c6d8' : '#e7d3b8',
      radius: 7,
      inset: [y, i % 2 ? 96 : 44, 366 - y, 44],
    }),
  ),
  { draw: 'shape', fill: ['#d6ecff', '#a6d4ff'], radius: 18, inset: [36, 84, 192, 84] },
]);

/** Pieces of the pages of the staff. */
export const staffSkins: Record<string, Skin> = {
  'ui/yuangong/bt_yg2.png': title('员 工'),
  'ui/yuangong/bt_lt.png': title('猎 头'),
  ...byQuality('ui/tongyong/tu_di_fk{0}.png', card),
  ...byQuality('ui/tongyong/tu_di_ygmz{0}.png', plate),
  ...byQuality('ui/yuangong/tu_jl{0}.jpg', (quality) => ground(quality, 620, 500)),
  ...byQuality('ui/yuangong/tu_jll{0}.jpg', (quality) => ground(quality, 692, 440)),
  ...numbered(
    'ui/yuangong/jn_{0}.png',
    skills.map(([picture, tone]) => token(picture, tone, 76)),
  ),
  'ui/tongyong/tu_ax.png': spark(false),
  'ui/tongyong/tu_ax2.png': spark(true),
  'ui/icon/ygsx_cy.png': token('light-bulb', 'amber', 48),
  'ui/icon/ygsx_kc.png': token('speech-balloon', 'blue', 48),
  'ui/icon/ygsx_yw.png': token('chart-increasing', 'green', 48),
  'ui/yuangong/tu_grjl5.png': tag('招募进度', 'pink', 130, 44),
  'ui/yuangong/tu_grjl6.png': tag('已加入', 'green', 130, 44),
  'ui/yuangong/tu_yrm.png': tag('已任命', 'green', 92, 38),
  'ui/yuangong/tu_dqrm.png': tag('当前任命', 'green', 150, 52),
  'ui/yuangong/tu_yjg.png': tag('已解雇', 'gray', 120, 46),
  'ui/yuangong/tu_tj.png': tag('推荐', 'pink', 84, 40),
  'ui/yuangong/tu_sc.png': skin(126, 44, undefined, [
    ...tag('', 'amber', 126, 44).states[0].slice(0, 1),
    expert,
    { draw: 'text', text: '擅长', size: 24, dx: 16, dy: -2.5, edge: '#8a4f06' },
  ]),
  'ui/yuangong/tu_sc_1.png': tag('可胜任', 'blue', 126, 44),
  'ui/yuangong/tu_jndi.png': skin(72, 72, '28,28,32,28', [
    { draw: 'shadow', inset: [10, 5, 0, 5], opacity: 0.5, blur: 3, radius: 24 },
    { draw: 'shape', fill: ['#5a3fae', '#2b1a66'], radius: 24, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill: 'none', stroke: '#ffd77a', width: 3, radius: 22, inset: [4, 4, 8, 4] },
  ]),
  'ui/yuangong/tu_jndi2.png': skin(44, 26, undefined, [
    { draw: 'path', path: 'M2 26L22 2L42 26Z', fill: '#5a3fae', stroke: '#ffd77a', width: 3 },
  ]),
  'ui/yuangong/tu_fdj.png': magnifier,
  'ui/yuangong/tu_zl.png': resume,
  /** Somebody stands on it. */
  'ui/yuangong/tu_zt.png': skin(230, 70, undefined, [
    {
      draw: 'path',
      path: 'M4 28A111 24 0 0 1 226 28V42A111 24 0 0 1 4 42Z',
      fill: ['#8f6bf0', '#4a2f9e'],
      stroke: '#2f1a70',
      width: 3,
    },
    {
      draw: 'path',
      path: 'M6 28A109 23 0 0 1 224 28A109 23 0 0 1 6 28Z',
      fill: ['#ffffff', '#d6c2ff'],
      stroke: '#6a46c4',
      width: 3,
    },
  ]),
};
