/*
 * Describes the signs shared across the game, from frames, badges and genre tags to medals,
 * company shields and sheets of digits. Lists in a fixed order supply the variants, and their
 * position or quality becomes the number in the image path, so the order of a list is part of its
 * meaning. Seven tables are built from them when the module loads and joined in the export at the
 * end. Tags made once are stored under several paths, so a change to one shows in each place that
 * uses it.
 */
import { ink, type Quality, type ToneName, tones } from '../palette';
import { byQuality, digitSheet, gold, numbered, type Skin, skin, tag, token } from './skin';

/** Star rows: the colour tells the tier. */
const stars: Record<string, Skin> = Object.fromEntries(
  (['gray', 'amber', 'green', 'violet', 'red'] as const).map((tone, tier) => [
    `ui/tongyong/xing1_${tier}.png`,
    skin(34, 34, undefined, [{ draw: 'star', tone }]),
  ]),
);

/** The sleeve of a record, with the disc peeping out. */
const record = (quality: Quality): Skin =>
  skin(120, 120, '28,28,28,28', [{ draw: 'frame', quality, radius: 16, width: 8 }]);

/**
 * Where a picture here has four margins as its third argument, they are at least as large as the
 * radii given in its layers, such as 34 for a radius of 26. Keep that when changing either, so
 * that the round corners stay within the margins. The tu_jnk pictures have no margins: a radius of
 * 45 on a side of 90 makes them circles. Both sets of pzk_cp use the same drawing, but the first
 * also passes -1 to byQuality.
 */
const frames: Record<string, Skin> = {
  ...byQuality('ui/tongyong/pzk_{0}.png', (quality) =>
    skin(100, 100, '24,24,24,24', [{ draw: 'frame', quality }]),
  ),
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
    {
      draw: 'sheet',
      fill: ['#fffdf6', '#ffeed6'],
      frame: gold,
      edge: '#b55d18',
      radius: 30,
      width: 6,
      shadow: 3,
    },
  ]),
  'ui/tongyong/wpk_3.png': skin(100, 100, '24,24,24,24', [
    { draw: 'well', fill: ['#eed9bb', '#f6e7d0'], edge: '#a8794a', radius: 18 },
  ]),
  /** Darkens what lies in a frame. */
  'ui/tongyong/veil.png': skin(60, 60, '20,20,20,20', [{ draw: 'shape', fill: '#150824', radius: 15 }]),
  'ui/tongyong/wpk_3_xz.png': skin(96, 96, '28,28,28,28', [
    { draw: 'shape', fill: 'none', stroke: '#fff3b0', width: 10, radius: 24, alpha: 0.55 },
    { draw: 'shape', fill: 'none', stroke: '#ff8a1e', width: 5, radius: 22, inset: [2, 2, 2, 2] },
  ]),
};

/** Golden words for good news. */
const words = (text: string): Skin =>
  skin(320, 90, undefined, [
    { draw: 'text', text, size: 62, color: ['#fff7c2', '#ffd23f', '#ff9a2e'], edge: '#a3320f' },
  ]);

/**
 * The helper for golden words fixes the size at 62 and the picture at 320 by 90. Four Chinese
 * characters take about 248 of that width, so a clearly longer heading needs a skin of its own.
 * The ribbon carries no text.
 */
const headings: Record<string, Skin> = {
  'ui/tongyong/bt_tzcg.png': words('投资成功'),
  'ui/yinyuejie/tu_pmjl.png': words('排名奖励'),
  'ui/yinyuejie/tu_pmjl2.png': skin(500, 140, undefined, [{ draw: 'ribbon', tone: 'pink' }]),
};

/**
 * Round badges come from a radius of half the plate: 30 less an inset of 1 on both sides leaves
 * 28, hence 14. The arrow down is the arrow up turned by 180 in red, so a new shape for that glyph
 * changes both. The hollow star has the same 34 by 34 as the filled ones, and can take the place
 * of one in a row.
 */
const badges: Record<string, Skin> = {
  'ui/tongyong/tishi_5.png': skin(30, 30, undefined, [
    { draw: 'plate', tone: 'red', radius: 14, lip: 3, inset: [1, 1, 1, 1] },
  ]),
  'ui/tongyong/tishi_4.png': skin(66, 38, undefined, [
    { draw: 'plate', tone: 'red', radius: 16, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '新', size: 22, dy: -3, edge: tones.red.edge },
  ]),
  'ui/tongyong/tishi_3.png': skin(66, 38, undefined, [
    { draw: 'plate', tone: 'green', radius: 16, lip: 4, inset: [1, 1, 1, 1] },
    { draw: 'text', text: '可签', size: 22, dy: -3, edge: tones.green.edge },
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
    {
      draw: 'text',
      text: 'VIP',
      size: 22,
      dx: -20,
      dy: -2,
      color: ['#fffbe0', '#ffd24a'],
      edge: tones.red.edge,
    },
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
/**
 * The position in genres decides the number, so ACG is 1 and 古风 is 8. Moving an entry changes the
 * meaning of that number in the two small and the three large families at once; add a new genre at
 * the end.
 */
const genreTags = genres.map(([text, tone]) => tag(text, tone));
/**
 * The same words and tones in the same order at 104 by 52, so a genre keeps its number in either
 * size.
 */
const largeGenreTags = genres.map(([text, tone]) => tag(text, tone, 104, 52));

/**
 * The ribbon is drawn first and reaches from y = 44 to 82, while the plate over it ends at 67, so
 * just the two tails show. The insets leave 66 by 66 for the plate, which a radius of 33 makes a
 * circle. Its centre is at y = 34, above the picture's middle at 42, and the number is therefore
 * raised by 11 to sit on it. The ribbon stays pink whatever the tone.
 */
const medal = (tone: ToneName, place: string): Skin =>
  skin(76, 84, undefined, [
    {
      draw: 'path',
      path: 'M16 44L8 80L26 72L38 82L50 72L68 80L60 44Z',
      fill: tones.pink.face,
      stroke: tones.pink.edge,
      width: 3,
    },
    { draw: 'plate', tone, radius: 33, lip: 5, inset: [1, 5, 17, 5] },
    { draw: 'text', text: place, size: 38, dy: -11, edge: tones[tone].edge },
  ]);

/**
 * The background of a row in a ranking, with the colours passed in and the shape fixed. Four are
 * made, one more than there are medals: the first three go with the places 1 to 3, and the fourth
 * has a plainer cream.
 */
const place = (fill: readonly string[], frame: readonly string[], edge: string): Skin =>
  skin(120, 100, '30,40,34,40', [{ draw: 'sheet', fill, frame, edge, radius: 24, width: 5, shadow: 5 }]);

/** Shields for the seven sizes of a company, and the houses on them: "_1", or "_2" for the second level of all. */
function companyBadges(): Record<string, Skin> {
  // The position gives the number of the size, from 1 to 7, and the tone colours the shield while
  // the second entry names the picture of the house. The literal types kept by as const let each
  // tone index the palette.
  const houses = [
    ['green', 'house-with-garden'],
    ['blue', 'office-building'],
    ['violet', 'classical-building'],
    ['amber', 'castle'],
    ['red', 'stadium'],
    ['pink', 'globe-showing-asia-australia'],
    ['night', 'ringed-planet'],
  ] as const;
  // The outer outline spans x from 8 to 102 and y from 4 to 108 within 110 by 110. The inner one
  // below runs from 17 to 93 and from 14 to 98, which leaves a golden border 9 to 10 wide. Change
  // the two paths together to keep it even.
  const shield = 'M55 4L102 18V56C102 82 82 98 55 108C28 98 8 82 8 56V18Z';
  // Each size yields three pairs of path and skin, and flatMap puts them into one list of 21. With
  // a plain map, fromEntries would receive seven groups and take their pairs for keys and values.
  return Object.fromEntries(
    houses.flatMap(([tone, own], i) => {
      const { face, edge } = tones[tone];
      // The house comes without a shield but in the same 110 by 110, so it can be laid over one.
      // Raising it by 12 moves it into the broad upper part, away from the point.
      const house = (picture: string) =>
        skin(110, 110, undefined, [{ draw: 'picture', picture, size: 0.56, dy: -12 }]);
      // Counts from 1 although i starts at 0: the first size gives tu_qy1.png, tu_qy1_1.png and
      // tu_qy1_2.png.
      const name = `ui/tongyong/tu_qy${i + 1}`;
      return [
        [
          `${name}.png`,
          skin(110, 110, undefined, [
            { draw: 'path', path: shield, fill: gold, stroke: edge, width: 4 },
            { draw: 'path', path: 'M55 14L93 25V56C93 76 77 89 55 98C33 89 17 76 17 56V25Z', fill: face },
          ]),
        ],
        [`${name}_1.png`, house(own)],
        [`${name}_2.png`, house('houses')],
      ];
    }),
  );
}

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
  ...numbered('ui/tongyong/top_{0}.png', [medal('amber', '1'), medal('gray', '2'), medal('orange', '3')]),
  ...numbered('ui/tongyong/di_6_{0}.png', [
    place(['#fff8d8', '#ffe59a'], ['#ffdf7c', '#f5a52e'], '#b0700f'),
    place(['#fbfcff', '#dfe5f2'], ['#e3e9f5', '#aab6cf'], '#74809b'),
    place(['#fff1e4', '#ffd3ad'], ['#ffc493', '#e58a4a'], '#a4552a'),
    place(['#fffefb', '#fff3df'], ['#f6dcb4', '#e9bf86'], '#c9965a'),
  ]),
  ...byQuality('ui/tongyong/tu_di_zj{0}.png', (quality) =>
    skin(170, 170, '40,40,40,40', [{ draw: 'frame', quality, radius: 22, width: 10 }]),
  ),
  ...byQuality('ui/tongyong/tu_di_zj{0}_1.png', (quality) =>
    skin(170, 170, '40,40,40,40', [{ draw: 'frame', quality, hollow: true, radius: 22, width: 10 }]),
  ),
  ...companyBadges(),
  'ui/tongyong/tu_zhengce.png': token('scroll', 'violet', 72),
  'ui/tongyong/disc.png': skin(82, 82, undefined, [{ draw: 'shape', fill: '#000000', radius: 41 }]),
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

/**
 * The width of one character is rounded before it is multiplied, so that the sheet divides into
 * whole pixels. A size of 36 gives 24 per character and a height of 47, and 64 gives 44 and 83.
 * Rounding the total instead could leave cells with fractions, and digits cut from them would
 * drift along the row. The number of cells follows digitSheet, so a longer sheet widens the
 * picture by itself.
 */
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

/**
 * On a path that occurs twice, the later group would replace the earlier one silently. Mind the
 * different counting when adding to a group: the tiers of the stars begin at 0, the dots of the
 * servers at 1.
 */
export const signSkins: Record<string, Skin> = {
  ...stars,
  ...frames,
  ...headings,
  ...badges,
  ...signs,
  ...fonts,
  ...dots,
};
