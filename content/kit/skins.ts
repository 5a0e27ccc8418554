import { ink, type Quality, qualities, type ToneName, tones } from './palette';

export type Inset = readonly [top: number, right: number, bottom: number, left: number];

/** Parts of a drawing, each as large as its state less the `inset`; "skinSvg.ts" paints them. */
export type Layer = { inset?: Inset; alpha?: number } & (
  | { draw: 'plate'; tone: ToneName; radius?: number; lip?: number; pressed?: boolean; gloss?: boolean }
  | { draw: 'well'; fill: readonly string[]; edge: string; radius?: number; depth?: number }
  | {
      draw: 'sheet';
      fill: readonly string[];
      frame: readonly string[];
      edge: string;
      radius?: number;
      width?: number;
      shadow?: number;
      grooves?: boolean;
    }
  | { draw: 'ribbon'; tone: ToneName }
  | { draw: 'frame'; quality: Quality; hollow?: boolean; radius?: number; width?: number }
  | { draw: 'shape'; fill: string | readonly string[]; radius?: number; stroke?: string; width?: number }
  | { draw: 'shadow'; color?: string; opacity?: number; blur?: number; radius?: number }
  | { draw: 'light'; color: string }
  | { draw: 'rays'; color: string; count: number }
  /** Signs of a number font, each in a field of its own. */
  | { draw: 'letters'; letters: string; size: number; color: readonly string[]; edge: string }
  /** The wall of a whole page: a gradient with soft discs and a staff of notes across it. */
  | { draw: 'backdrop'; colors: readonly string[]; light: string }
  | { draw: 'band'; fill: string; line: string }
  | { draw: 'record'; label: ToneName }
  | { draw: 'star'; tone: ToneName; hollow?: boolean }
  | { draw: 'glyph'; glyph: string; color?: string; edge?: string; size?: number; turn?: number; dy?: number }
  | { draw: 'picture'; picture: string; size?: number; dy?: number; turn?: number }
  | {
      draw: 'text';
      text: string;
      size: number;
      color?: string | readonly string[];
      edge?: string;
      /** Outline around the outline, for titles. */
      rim?: string;
      dx?: number;
      dy?: number;
      spacing?: number;
      turn?: number;
    }
  | { draw: 'path'; path: string; fill?: string | readonly string[]; stroke?: string; width?: number }
);

export interface Skin {
  /** The whole picture; its states stand one below the other. */
  size: readonly [width: number, height: number];
  /** Borders that keep their size when the picture is stretched: "top,right,bottom,left". */
  sizeGrid?: string;
  /** For buttons: up, pressed, and then disabled (buttons) or selected (tabs, check boxes). */
  states: readonly (readonly Layer[])[];
}

/** The signs in the pictures of number fonts, in their order. */
export const digitSheet = '0123456789.,+-x/%:';

type State = readonly Layer[];

const skin = (width: number, height: number, sizeGrid: string | undefined, ...states: State[]): Skin => ({
  size: [width, height * states.length],
  sizeGrid,
  states,
});

/** Up, pressed, disabled. The lower 6 pixels hold the shadow. */
function button(tone: ToneName, width: number, height: number, radius: number, ...extra: Layer[]): Skin {
  const face = { draw: 'plate', radius, inset: [2, 4, 6, 4] } as const;
  const shadow: Layer = { draw: 'shadow', inset: [12, 8, 4, 8], opacity: 0.5, blur: 1.6, radius };
  const grid = `${radius + 4},${radius + 12},${radius + 12},${radius + 12}`;
  return skin(
    width,
    height,
    grid,
    [shadow, { ...face, tone }, ...extra],
    [{ ...face, tone, pressed: true }, ...extra.map(lowered)],
    [shadow, { ...face, tone: 'gray' }, ...extra],
  );
}

const lowered = (layer: Layer): Layer => ('dy' in layer ? { ...layer, dy: (layer.dy ?? 0) + 5 } : layer);

const sign = (glyph: string, tone: ToneName, turn = 0): Layer => ({
  draw: 'glyph',
  glyph,
  edge: tones[tone].edge,
  size: 0.5,
  dy: -5,
  turn,
});

const round = (tone: ToneName, glyph: string, size = 76): Skin => button(tone, size, size + 4, size / 2, sign(glyph, tone));

const square = (tone: ToneName, glyph: string): Skin => button(tone, 72, 76, 20, sign(glyph, tone));

/** One picture for each quality; names count from 1, or from another number by the shift. */
function byQuality(path: string, make: (quality: Quality) => Skin, shift = 0): Record<string, Skin> {
  const all = Object.keys(qualities).map((name) => Number(name) as Quality);
  return Object.fromEntries(all.map((quality) => [path.replace('{0}', `${quality + shift}`), make(quality)]));
}

/** The sleeve of a record, with the disc peeping out. */
const record = (quality: Quality): Skin =>
  skin(120, 120, '28,28,28,28', [{ draw: 'frame', quality, radius: 16, width: 8 }]);

/** A mark that is set and taken away: off, pressed, on. */
function mark(radius: number, on: Layer): Skin {
  const well: Layer = { draw: 'well', fill: ['#efdcc2', '#fff8ec'], edge: '#8a5a2a', radius, inset: [4, 4, 4, 4] };
  const ring: Layer = { draw: 'shape', fill: 'none', stroke: '#c08a4e', width: 3, radius, inset: [3, 3, 3, 3] };
  return skin(52, 52, undefined, [well, ring], [well, ring, { ...on, alpha: 0.35 }], [well, ring, on]);
}

const strips = (width: number, height: number): Record<string, Skin> => {
  const radius = (height - 4) / 2;
  const grid = `${height / 2 - 2},${height / 2 + 2},${height / 2 - 2},${height / 2 + 2}`;
  const bar = (tone: ToneName): Skin =>
    skin(width, height, grid, [
      { draw: 'shape', fill: [tones[tone].face[0], tones[tone].face[1], tones[tone].face[2]], radius: radius - 2, inset: [5, 5, 5, 5] },
      { draw: 'shape', fill: ['#ffffff', '#ffffff'], radius: 4, inset: [8, 14, height * 0.62, 14], alpha: 0.5 },
    ]);
  const groove = skin(width, height, grid, [
    { draw: 'shape', fill: ['#ffffff', '#ffffff'], radius, inset: [2, 0, 0, 0], alpha: 0.5 },
    { draw: 'well', fill: ['#4a3568', '#5f4782'], edge: '#1d1030', radius, inset: [0, 0, 2, 0], depth: 4 },
  ]);
  return {
    'ui/tongyong/bar.png': groove,
    'ui/tongyong/bar$bar.png': bar('amber'),
    'ui/tongyong/bar_green.png': groove,
    'ui/tongyong/bar_green$bar.png': bar('green'),
    'ui/tongyong/bar_pink.png': groove,
    'ui/tongyong/bar_pink$bar.png': bar('pink'),
    'ui/tongyong/slider.png': groove,
    'ui/tongyong/slider$bar.png': bar('blue'),
  };
};

const paper = ['#fffdf6', '#fff5e4'] as const;
const gold = ['#ffe08f', '#ffb650', '#f58f35'] as const;

const windows: Record<string, Skin> = {
  'ui/tongyong/window.png': skin(280, 280, '100,110,116,100', [
    { draw: 'sheet', fill: paper, frame: gold, edge: '#b55d18', radius: 40, width: 9, shadow: 10, grooves: true },
  ]),
  'ui/tongyong/ribbon.png': skin(300, 96, '40,110,40,110', [{ draw: 'ribbon', tone: 'pink' }]),
  'ui/tongyong/ribbon_blue.png': skin(300, 96, '40,110,40,110', [{ draw: 'ribbon', tone: 'blue' }]),
  'ui/tongyong/inset.png': skin(64, 64, '26,26,26,26', [
    { draw: 'well', fill: ['#f1dcc0', '#f7e8d3'], edge: '#a8794a', radius: 22 },
  ]),
  'ui/tongyong/card.png': skin(72, 72, '28,28,32,28', [
    { draw: 'sheet', fill: ['#fffefb', '#fff3df'], frame: ['#f6dcb4', '#e9bf86'], edge: '#c9965a', radius: 22, width: 4, shadow: 5 },
  ]),
  'ui/tongyong/card_pink.png': skin(72, 72, '28,28,32,28', [
    { draw: 'sheet', fill: ['#fff6fa', '#ffe3ee'], frame: ['#ffb3cf', '#ff7fae'], edge: '#d2487e', radius: 22, width: 4, shadow: 5 },
  ]),
  'ui/tongyong/card_blue.png': skin(72, 72, '28,28,32,28', [
    { draw: 'sheet', fill: ['#f6fbff', '#def0ff'], frame: ['#a9d6ff', '#6cb2fb'], edge: '#3474c8', radius: 22, width: 4, shadow: 5 },
  ]),
  /** Dark glass over pictures: counters, tips, names. */
  'ui/tongyong/glass.png': skin(56, 56, '24,26,24,26', [
    { draw: 'shape', fill: ['#2b1648', '#1c0d33'], radius: 26, alpha: 0.72 },
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 2, radius: 26, alpha: 0.22 },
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
  'ui/tongyong/band.png': skin(720, 84, undefined, [
    { draw: 'band', fill: '#2b1648', line: '#ffd77a' },
  ]),
  /** The stage of a reward: night with gold above and below. */
  'ui/tongyong/reward.png': skin(96, 140, '60,8,60,8', [
    { draw: 'shape', fill: ['#3a1c70/0', '#3a1c70/.9', '#52278f/.95', '#52278f/.95', '#3a1c70/.9', '#3a1c70/0'] },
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
  'ui/tongyong/check.png': mark(14, { draw: 'glyph', glyph: 'check', color: '#35b04a', edge: '#ffffff', size: 0.86 }),
  'ui/tongyong/radio.png': mark(25, {
    draw: 'shape',
    fill: ['#ffc04d', '#fb7a1e'],
    stroke: '#ffffff',
    width: 2,
    radius: 14,
    inset: [12, 12, 12, 12],
  }),
  'ui/tongyong/slider$knob.png': skin(60, 60, undefined, [
    { draw: 'plate', tone: 'amber', radius: 28, lip: 6, inset: [2, 2, 2, 2] },
  ]),
};

/** Star rows: the colour tells the tier. */
const stars: Record<string, Skin> = Object.fromEntries(
  (['gray', 'amber', 'green', 'violet', 'red'] as const).map((tone, tier) => [
    `ui/tongyong/xing1_${tier}.png`,
    skin(34, 34, undefined, [{ draw: 'star', tone }]),
  ]),
);

const frames: Record<string, Skin> = {
  ...byQuality('ui/tongyong/pzk_{0}.png', (quality) => skin(100, 100, '24,24,24,24', [{ draw: 'frame', quality }])),
  ...byQuality('ui/tongyong/wpk_1_{0}.png', (quality) =>
    skin(120, 120, '28,28,28,28', [{ draw: 'frame', quality, radius: 24, width: 7 }]),
  ),
  ...byQuality('ui/tongyong/pzk_yr{0}.png', (quality) =>
    skin(100, 100, '24,24,24,24', [{ draw: 'frame', quality, hollow: true }]),
  ),
  ...byQuality('ui/tongyong/tu_di_yr{0}.png', (quality) =>
    skin(150, 200, '34,34,34,34', [{ draw: 'frame', quality, radius: 26, width: 7 }]),
  ),
  ...byQuality('ui/tongyong/tu_di_fk{0}.png', (quality) =>
    skin(120, 120, '28,28,28,28', [{ draw: 'frame', quality, radius: 20, width: 6 }]),
  ),
  ...byQuality('ui/tongyong/tu_jnk{0}.png', (quality) =>
    skin(90, 90, undefined, [{ draw: 'frame', quality, hollow: true, radius: 45, width: 7 }]),
  ),
  ...byQuality('ui/tongyong/pzk_cp{0}.png', (quality) => record(quality), -1),
  ...byQuality('ui/luzhi_tongyong/pzk_cp{0}.png', (quality) => record(quality)),
  'ui/tongyong/head.png': skin(110, 110, '30,30,30,30', [
    { draw: 'sheet', fill: ['#fffdf6', '#ffeed6'], frame: gold, edge: '#b55d18', radius: 30, width: 6, shadow: 3 },
  ]),
  'ui/tongyong/wpk_3.png': skin(100, 100, '24,24,24,24', [
    { draw: 'well', fill: ['#eed9bb', '#f6e7d0'], edge: '#a8794a', radius: 18 },
  ]),
  'ui/tongyong/wpk_3_xz.png': skin(112, 112, '28,28,28,28', [
    { draw: 'shape', fill: 'none', stroke: '#fff3b0', width: 10, radius: 24, alpha: 0.55 },
    { draw: 'shape', fill: 'none', stroke: '#ff8a1e', width: 5, radius: 22, inset: [2, 2, 2, 2] },
  ]),
};

const badges: Record<string, Skin> = {
  'ui/tongyong/tishi_5.png': skin(30, 30, undefined, [
    { draw: 'plate', tone: 'red', radius: 14, lip: 3, inset: [1, 1, 1, 1] },
  ]),
  'ui/tongyong/tishi_4.png': skin(40, 40, undefined, [
    { draw: 'plate', tone: 'red', radius: 19, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'exclaim', size: 0.62, dy: -2 },
  ]),
  'ui/tongyong/tishi_3.png': skin(66, 38, undefined, [
    { draw: 'plate', tone: 'red', radius: 16, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '新', size: 22, dy: -3, edge: tones.red.edge },
  ]),
  'ui/tongyong/tag.png': skin(60, 40, '16,26,16,26', [
    { draw: 'plate', tone: 'violet', radius: 14, lip: 4, inset: [1, 1, 1, 1] },
  ]),
  'ui/tongyong/shou.png': skin(110, 120, undefined, [
    { draw: 'picture', picture: 'backhand-index-pointing-up', size: 1, turn: -38 },
  ]),
  'ui/tongyong/plus.png': skin(40, 40, undefined, [
    { draw: 'plate', tone: 'green', radius: 19, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'plus', size: 0.62, dy: -2 },
  ]),
  'ui/tongyong/tu_you.png': skin(36, 36, undefined, [
    { draw: 'glyph', glyph: 'arrow', color: '#ffe08f', edge: ink.outline, size: 0.9 },
  ]),
  /** Nothing to see, yet it can be tapped. */
  'ui/tongyong/clear.png': skin(8, 8, undefined, []),
  'ui/tongyong/vip.png': skin(96, 40, undefined, [
    { draw: 'plate', tone: 'red', radius: 18, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: 'VIP', size: 22, dx: -20, dy: -2, color: ['#fffbe0', '#ffd24a'], edge: tones.red.edge },
  ]),
  'ui/tongyong/tu_jia1.png': skin(80, 80, undefined, [
    { draw: 'glyph', glyph: 'plus', color: '#c79a63', edge: '#fff6e6', size: 0.8 },
  ]),
  'ui/tongyong/tu_gou.png': skin(64, 64, undefined, [
    { draw: 'glyph', glyph: 'check', color: '#3dbb52', edge: '#ffffff', size: 0.9 },
  ]),
  'ui/tongyong/tu_suo.png': skin(56, 56, undefined, [
    { draw: 'glyph', glyph: 'lock', color: '#fff3d6', edge: ink.outline, size: 0.9 },
  ]),
  'ui/tongyong/tu_shang.png': skin(36, 36, undefined, [
    { draw: 'glyph', glyph: 'up', color: '#57d04c', edge: '#ffffff', size: 0.95 },
  ]),
  'ui/tongyong/tu_xia.png': skin(36, 36, undefined, [
    { draw: 'glyph', glyph: 'up', color: '#ff5d5d', edge: '#ffffff', size: 0.95, turn: 180 },
  ]),
  'ui/tongyong/tu_nan.png': skin(36, 36, undefined, [
    { draw: 'plate', tone: 'blue', radius: 17, lip: 3, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'male', size: 0.66, dy: -1 },
  ]),
  'ui/tongyong/tu_nv.png': skin(36, 36, undefined, [
    { draw: 'plate', tone: 'pink', radius: 17, lip: 3, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'female', size: 0.66, dy: -1 },
  ]),
  'ui/tongyong/tu_xing.png': skin(34, 34, undefined, [{ draw: 'star', tone: 'amber', hollow: true }]),
};

/** Words on a coloured tag. */
const tag = (text: string, tone: ToneName, width = 76, height = 40): Skin =>
  skin(width, height, undefined, [
    { draw: 'plate', tone, radius: height * 0.4, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text, size: height * 0.54, dy: -2.5, edge: tones[tone].edge },
  ]);

/** A thing on a round coloured badge. */
const token = (picture: string, tone: ToneName, size = 52): Skin =>
  skin(size, size, undefined, [
    { draw: 'plate', tone, radius: size / 2, lip: size * 0.08, inset: [1, 1, 1, 1], gloss: false },
    { draw: 'picture', picture, size: 0.64, dy: -size * 0.03 },
  ]);

const numbered = (path: string, pictures: readonly Skin[], from = 1): Record<string, Skin> =>
  Object.fromEntries(pictures.map((one, i) => [path.replace('{0}', `${i + from}`), one]));

/** Genres by the number in their pictures, from 1. */
const genres: readonly [string, ToneName][] = [
  ['ACG', 'pink'],
  ['R&B', 'violet'],
  ['舞曲', 'blue'],
  ['民谣', 'green'],
  ['流行', 'orange'],
  ['摇滚', 'red'],
  ['嘻哈', 'amber'],
  ['古风', 'night'],
];
const genreTags = genres.map(([text, tone]) => tag(text, tone));
const largeGenreTags = genres.map(([text, tone]) => tag(text, tone, 104, 52));

const medal = (tone: ToneName, place: string): Skin =>
  skin(76, 84, undefined, [
    { draw: 'path', path: 'M16 44L8 80L26 72L38 82L50 72L68 80L60 44Z', fill: tones.pink.face, stroke: tones.pink.edge, width: 3 },
    { draw: 'plate', tone, radius: 33, lip: 5, inset: [1, 5, 17, 5] },
    { draw: 'text', text: place, size: 38, dy: -11, edge: tones[tone].edge },
  ]);

const place = (fill: readonly string[], frame: readonly string[], edge: string): Skin =>
  skin(120, 100, '30,40,34,40', [{ draw: 'sheet', fill, frame, edge, radius: 24, width: 5, shadow: 5 }]);

/** What the game says by a picture: genres, attributes, callings, ranks, places. */
const signs: Record<string, Skin> = {
  ...numbered('ui/tongyong/tu_bq{0}.png', genreTags),
  ...numbered('ui/tongyong/tu_bqqb{0}.png', genreTags),
  ...numbered('ui/tongyong/tu_qfbq{0}.png', largeGenreTags),
  ...numbered('ui/luzhi_tongyong/tu_qfbq{0}.png', largeGenreTags),
  ...numbered('ui/luzhi1/tu_qfqf{0}.png', largeGenreTags),
  ...numbered('ui/tongyong/item_{0}.png', [
    token('musical-score', 'green'),
    token('ballet-shoes', 'pink'),
    token('studio-microphone', 'blue'),
    token('fountain-pen', 'amber'),
    token('sparkling-heart', 'violet'),
    token('glowing-star', 'orange'),
  ]),
  ...numbered('ui/tongyong/tu_sf_{0}.png', [
    token('microphone', 'pink'),
    token('mirror-ball', 'blue'),
    token('guitar', 'green'),
    token('crown', 'amber'),
  ]),
  ...numbered('ui/tongyong/tu_sff{0}.png', [
    token('microphone', 'pink', 40),
    token('mirror-ball', 'blue', 40),
    token('guitar', 'green', 40),
    token('crown', 'amber', 40),
  ]),
  ...numbered('ui/tongyong/item_pingduan{0}.png', [
    tag('滞销', 'gray', 92, 46),
    tag('良好', 'green', 92, 46),
    tag('传唱', 'blue', 92, 46),
    tag('经典', 'violet', 92, 46),
    tag('殿堂', 'orange', 92, 46),
    tag('史诗', 'red', 92, 46),
  ]),
  ...numbered('ui/tongyong/tu_top{0}.png', [medal('amber', '1'), medal('gray', '2'), medal('orange', '3')]),
  ...numbered('ui/tongyong/di_6_{0}.png', [
    place(['#fff8d8', '#ffe59a'], ['#ffdf7c', '#f5a52e'], '#b0700f'),
    place(['#fbfcff', '#dfe5f2'], ['#e3e9f5', '#aab6cf'], '#74809b'),
    place(['#fff1e4', '#ffd3ad'], ['#ffc493', '#e58a4a'], '#a4552a'),
    place(['#fffefb', '#fff3df'], ['#f6dcb4', '#e9bf86'], '#c9965a'),
  ]),
  'ui/tongyong/tu_zs.png': tag('专属', 'pink', 66, 38),
  'ui/tongyong/tu_sj1.png': token('alarm-clock', 'blue', 40),
  'ui/tongyong/tu_sj2.png': token('alarm-clock', 'red', 40),
  'ui/tongyong/tu_ax.png': skin(40, 40, undefined, [
    { draw: 'glyph', glyph: 'heart', color: '#8c80a3', edge: '#ffffff', size: 0.8 },
  ]),
  'ui/tongyong/tu_ax2.png': skin(40, 40, undefined, [
    { draw: 'glyph', glyph: 'heart', color: '#ff4f7e', edge: '#ffffff', size: 0.8 },
  ]),
};

const digits = (size: number, color: readonly string[], edge: string): Skin =>
  skin(digitSheet.length * Math.round(size * 0.68), Math.round(size * 1.3), undefined, [
    { draw: 'letters', letters: digitSheet, size, color, edge },
  ]);

/** Numbers that change often or shine. */
const fonts: Record<string, Skin> = {
  'ui/tongyong/font_num.png': digits(36, ['#ffffff', '#ffe9b8'], ink.outline),
  'ui/tongyong/font_lv.png': digits(30, ['#fffbe0', '#ffd24a', '#ff9d2e'], tones.orange.edge),
  'ui/tongyong/font_big.png': digits(64, ['#fffbe0', '#ffd24a', '#ff8a2a'], '#8c1f5c'),
};

/** The state of a server: closed, open, recommended, busy. */
const dots: Record<string, Skin> = Object.fromEntries(
  (['gray', 'green', 'amber', 'red'] as const).map((tone, i) => [
    `ui/denglu/tu_dian${i + 1}.png`,
    skin(28, 28, undefined, [{ draw: 'plate', tone, radius: 13, lip: 3, inset: [1, 1, 1, 1] }]),
  ]),
);

const backdrop = (colors: readonly string[], light: string): Skin =>
  skin(720, 1600, undefined, [{ draw: 'backdrop', colors, light }]);

/** Behind whole pages, as tall as the longest phone. */
const backdrops: Record<string, Skin> = {
  'ui/tongyong/bg_violet.jpg': backdrop(['#4b2f9e', '#7d47b8', '#c95c9f', '#ff8fa3'], '#ffd6f2'),
  'ui/tongyong/bg_blue.jpg': backdrop(['#23408f', '#3f74cf', '#6fb2f0', '#b9e6ff'], '#e3f7ff'),
  'ui/tongyong/bg_warm.jpg': backdrop(['#c2476b', '#f0785f', '#ffae5c', '#ffdc94'], '#fff2c9'),
  'ui/tongyong/bg_green.jpg': backdrop(['#1c6a6b', '#2f9c83', '#7cc987', '#d8efa6'], '#f3ffd6'),
  'ui/tongyong/bg_night.jpg': backdrop(['#140b33', '#2c1a66', '#55308f', '#8a4bb0'], '#c9b3ff'),
};

const login: Record<string, Skin> = {
  'ui/denglu/tu_logo.png': skin(560, 300, undefined, [
    { draw: 'record', label: 'pink', inset: [0, 130, 0, 130] },
    { draw: 'text', text: '音乐公司', size: 124, spacing: 6, dy: 14, turn: -4, color: ['#fffbe0', '#ffe16a', '#ff9d2e'], edge: '#8c1f5c', rim: '#ffffff' },
    { draw: 'picture', picture: 'microphone', size: 0.36, inset: [0, 0, 150, 410], turn: 18 },
    { draw: 'picture', picture: 'musical-notes', size: 0.5, inset: [10, 430, 160, 0], turn: -12 },
    { draw: 'picture', picture: 'sparkles', size: 0.5, inset: [200, 30, 0, 430] },
  ]),
  'ui/denglu/tu_juese.png': skin(48, 48, undefined, [
    { draw: 'plate', tone: 'green', radius: 23, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'glyph', glyph: 'person', size: 0.62, dy: -2 },
  ]),
  'ui/denglu/tu_changpian.png': skin(76, 76, undefined, [{ draw: 'record', label: 'amber' }]),
  'ui/denglu/tu_jdt.png': skin(24, 24, '8,5,8,5', [
    { draw: 'shape', fill: ['#fff3a6', '#ffc93f', '#ff8f2b'], radius: 5 },
    { draw: 'shape', fill: '#ffffff', radius: 2, inset: [4, 4, 14, 4], alpha: 0.55 },
  ]),
};

const header = (tone: ToneName): Skin =>
  skin(120, 64, '24,40,24,40', [{ draw: 'plate', tone, radius: 22, lip: 5, inset: [1, 1, 1, 1] }]);

/** Pieces that single pages name themselves. */
const pages: Record<string, Skin> = {
  /** The cover of a deed, in red leather with gold. */
  'ui/tongyong/deed.png': skin(200, 200, '60,60,66,60', [
    { draw: 'sheet', fill: ['#b3273f', '#8c1b36'], frame: gold, edge: '#5a0f22', radius: 24, width: 8, shadow: 8 },
    { draw: 'shape', fill: 'none', stroke: '#ffd77a', width: 3, radius: 12, inset: [22, 22, 30, 22], alpha: 0.8 },
  ]),
  'ui/tongyong/zhang.png': skin(160, 160, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#d8283c', width: 8, radius: 76, inset: [4, 4, 4, 4], alpha: 0.85 },
    { draw: 'star', tone: 'red', inset: [42, 42, 42, 42], alpha: 0.85 },
    { draw: 'text', text: '产权登记', size: 22, color: '#d8283c', dy: 50, alpha: 0.9 },
  ]),
  'ui/jiangliyulan/tu_kgjl1.png': header('blue'),
  'ui/jiangliyulan/tu_kgjl2.png': header('pink'),
};

/** Shown while pictures load, so these are loaded first of all. */
const loading: Record<string, Skin> = {
  'ui/tongyong/tu_jiazaitu.png': skin(140, 140, undefined, [{ draw: 'record', label: 'pink' }]),
  'ui/tongyong/tu_jiazaitu1.png': skin(52, 52, undefined, [
    { draw: 'glyph', glyph: 'note', color: '#ffd45a', edge: ink.outline, size: 0.9 },
  ]),
  'ui/tongyong/tu_jiazaitu2.png': skin(52, 52, undefined, [
    { draw: 'glyph', glyph: 'note', color: '#ff8fc0', edge: ink.outline, size: 0.9, turn: 12 },
  ]),
  'ui/tongyong/tu_jiazai.png': skin(180, 48, undefined, [{ draw: 'text', text: '加载中…', size: 32, edge: ink.outline }]),
};

/** Every picture that is drawn here, by its path. */
export const skins: Record<string, Skin> = {
  ...windows,
  ...buttons,
  ...strips(64, 36),
  ...stars,
  ...frames,
  ...badges,
  ...signs,
  ...fonts,
  ...dots,
  ...backdrops,
  ...login,
  ...loading,
  ...pages,
};
