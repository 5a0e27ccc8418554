/*
 * Describes the pictures of the recording pages as lists of layers, keyed by image path. Small
 * helpers turn a few choices, such as a tone, a text and a size, into a Skin, and numbered and
 * byQuality spread a list or a function over paths that hold {0}. The results gather in four
 * tables: the pages before a recording, the spotlights, the games, and what follows a recording.
 * The export at the end joins them. The tables are built while the module loads, so a constant
 * that a table reads has to stand above it.
 */
import { ink, type ToneName, tones } from '../palette';
import { button, byQuality, gold, type Layer, numbered, type Skin, skin, tag, token } from './skin';

/** Dark glass with a rim of light, for what stands on a stage. */
const neon = (rim: string, fill: readonly string[] = ['#4a2a9a/.9', '#1f1050/.92']): Skin =>
  skin(80, 80, '30,30,36,30', [
    { draw: 'shadow', inset: [8, 5, 0, 5], opacity: 0.45, blur: 3, radius: 24 },
    { draw: 'shape', fill, radius: 24, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill: 'none', stroke: rim, width: 9, radius: 22, inset: [2, 2, 6, 2], alpha: 0.28 },
    { draw: 'shape', fill: 'none', stroke: rim, width: 3.5, radius: 23, inset: [2, 2, 6, 2] },
    { draw: 'shape', fill: ['#ffffff/.32', '#ffffff/0'], radius: 17, inset: [8, 9, 48, 9] },
  ]);

/**
 * The height alone sets the size of the words, at six tenths: 110 gives 66 and 60 gives 36. The
 * width is just the room they get, and nothing here fits a text to it, so a longer word needs a
 * wider picture from the caller. MISS, GOOD! and PERFECT! share the height 110 and so the same
 * size, but take 300, 330 and 480 in width.
 */
const letters = (text: string, width: number, height: number, color: readonly string[], edge: string): Skin =>
  skin(width, height, undefined, [{ draw: 'text', text, size: height * 0.6, spacing: 3, color, edge }]);
/**
 * Fixes three colours and a dark edge, so that headings from different pages look like one set. In
 * the pairs of labels below, it marks the hit-song variant, such as 金曲能力 beside 录制能力. Both are 130
 * by 44 and hence have letters of 26.4, so one can replace the other without a shift in the
 * layout.
 */
const golden = (text: string, width: number, height: number): Skin =>
  letters(text, width, height, ['#fffbe0', '#ffe16a', '#ff9d2e'], '#7a1c4e');
/**
 * The quiet counterpart of golden, from white to light violet. Its edge comes from the palette and
 * not from a literal, so a change of ink.outline reaches these words but leaves the golden ones as
 * they are.
 */
const pale = (text: string, width: number, height: number): Skin =>
  letters(text, width, height, ['#ffffff', '#d8ccff'], ink.outline);

/** A broad button with words and a thing on it. */
const wide = (text: string, picture: string, tone: ToneName, width = 250, height = 96): Skin =>
  button(
    tone,
    width,
    height,
    34,
    { draw: 'picture', picture, size: 0.58, dx: -width / 2 + 46, dy: -6 },
    { draw: 'text', text, size: 30, dx: 22, dy: -5, edge: tones[tone].edge },
  );

/** A platform with a ring of light, seen from the first row. */
const platform = (tone: ToneName, isLit: boolean): Skin => {
  // The three parts are used in different ways. face is a list that serves whole as a gradient and
  // by its first colour for the light. edge and lip are single colours. The first colour of face
  // must be bare, because the beam appends an opacity to it after a slash.
  const { face, edge, lip } = tones[tone];
  // Draws an ellipse as two half arcs around x = 160, the middle of the 320 wide picture: from the
  // left end over the top to the right end, then back underneath. With rx 156, ry 46 and y 306 it
  // spans x from 4 to 316 and y from 260 to 352, which leaves room for the stroke inside 320 by
  // 360. An rx of 160 or more would push the outline over the sides.
  const oval = (rx: number, ry: number, y: number) =>
    `M${160 - rx} ${y}A${rx} ${ry} 0 0 1 ${160 + rx} ${y}A${rx} ${ry} 0 0 1 ${160 - rx} ${y}Z`;
  // The light widens from 172 at the top to 292 at y = 296 and grows from clear to half opaque on
  // the way down. Its flat foot ends inside the oval around y = 292, which spans about 276 to 308
  // at the beam's outer corners, so the platform hides that straight edge. An unlit platform gets
  // an empty list, and spreading it below adds no layer.
  const beam: Layer[] = isLit
    ? [{ draw: 'path', path: 'M74 0H246L306 296H14Z', fill: [`${face[0]}/0`, `${face[0]}/.5`] }]
    : [];
  // The order of the layers makes the depth. The beam lies at the back, then comes an oval in the
  // lip colour, then one of the same size 14 higher, so that a strip of the first stays visible as
  // the side of the platform. The smaller ring goes on top. Lit and unlit platforms share the size
  // and the ovals, so one can be swapped for the other and nothing moves.
  return skin(320, 360, undefined, [
    ...beam,
    { draw: 'path', path: oval(156, 46, 306), fill: `${lip}`, stroke: edge, width: 3 },
    { draw: 'path', path: oval(156, 46, 292), fill: face, stroke: edge, width: 3 },
    {
      draw: 'path',
      path: oval(126, 34, 290),
      fill: isLit ? ['#ffffff', face[0]] : [edge, lip],
      stroke: '#ffffff',
      width: 3,
    },
  ]);
};

/** Loved, gifted, a bit of both, and all at once. */
const typeIcons = [
  token('fire', 'red', 48),
  token('light-bulb', 'blue', 48),
  token('gem-stone', 'violet', 48),
  token('crown', 'amber', 48),
];

/** The pages before the recording. */
const studio: Record<string, Skin> = {
  'ui/luzhi/panel.png': neon('#b98cff'),
  'ui/luzhi/panel_gold.png': neon('#ffc94a', ['#8a2a5e/.94', '#3f1238/.95']),
  'ui/luzhi_dspj/panel.png': neon('#ffc94a', ['#8a2a5e/.94', '#3f1238/.95']),
  'ui/luzhi/panel_blue.png': neon('#6fd8ff', ['#1f55aa/.92', '#102a66/.94']),
  /** The desk at the foot of a page. */
  'ui/luzhi/foot.png': skin(120, 120, '24,8,8,8', [
    { draw: 'shape', fill: ['#4a2a9a', '#1f1050'], inset: [6, 0, 0, 0] },
    { draw: 'shape', fill: ['#ffe8ff', '#c07aff'], inset: [2, 0, 113, 0] },
  ]),
  /** A disc that turns. */
  'ui/luzhi/disc.png': skin(300, 300, undefined, [{ draw: 'record', label: 'pink' }]),
  /** What it turns on, and the arm that lies on it. */
  'ui/luzhi/turntable.png': skin(380, 320, undefined, [
    { draw: 'shadow', inset: [16, 4, 0, 4], opacity: 0.5, blur: 5, radius: 44 },
    {
      draw: 'shape',
      fill: ['#ffd98a', '#e88a4a', '#a8482e'],
      stroke: '#5a1f2c',
      width: 4,
      radius: 42,
      inset: [4, 4, 14, 4],
    },
    { draw: 'shape', fill: ['#ffffff/.5', '#ffffff/0'], radius: 34, inset: [12, 14, 250, 14] },
    {
      draw: 'path',
      path: 'M58 262A17 17 0 1 1 24 262A17 17 0 1 1 58 262Z',
      fill: '#ffe27a',
      stroke: '#5a1f2c',
      width: 4,
    },
  ]),
  'ui/luzhi/arm.png': skin(130, 190, undefined, [
    {
      draw: 'path',
      path: 'M128 34A30 30 0 1 1 68 34A30 30 0 1 1 128 34Z',
      fill: ['#ffffff', '#b8a8e0'],
      stroke: '#3a2350',
      width: 4,
    },
    { draw: 'path', path: 'M94 34L84 118L34 160', fill: 'none', stroke: '#3a2350', width: 15 },
    { draw: 'path', path: 'M94 34L84 118L34 160', fill: 'none', stroke: '#f4ecff', width: 8 },
    {
      draw: 'path',
      path: 'M48 140L20 160L32 182L62 162Z',
      fill: ['#ff8ab8', '#c5276a'],
      stroke: '#3a2350',
      width: 4,
    },
  ]),
  'ui/luzhi_dszd/card.png': neon('#b98cff'),
  'ui/luzhi_dszd/card_on.png': neon('#ffc94a', ['#8a2a5e/.94', '#3f1238/.95']),
  'ui/luzhi_czyl/shine.png': skin(220, 200, undefined, [{ draw: 'light', color: '#ffd66e' }]),
  'ui/luzhi/spot.png': skin(320, 120, undefined, [{ draw: 'light', color: '#fff0c8' }]),
  'ui/luzhi/speech.png': skin(72, 72, '28,28,32,28', [
    {
      draw: 'sheet',
      fill: ['#ffffff', '#fff3df'],
      frame: gold,
      edge: '#b55d18',
      radius: 26,
      width: 4,
      shadow: 5,
    },
  ]),
  'ui/huodechangpian/bt_hdcp.png': golden('获得唱片', 400, 90),
  'ui/luzhi_jtcp/tu_tj.png': token('thumbs-up', 'amber', 48),
  'ui/luzhi_scdc/bt_tt.png': letters('今日要闻', 240, 60, ['#ff8ab8', '#c5276a'], '#fff3df'),
  'ui/tuisong/tu_jq.png': token('trophy', 'amber', 160),
  'ui/tuisong/tu_hcq.png': token('control-knobs', 'violet', 160),
  'ui/zhenrong/tu_ysz.png': tag('', 'violet', 152, 44),
  'ui/luzhi_cpxz/tu_tzbt1.png': golden('选择唱片', 360, 80),
  'ui/luzhi_cpxz/tu_tzbt2.png': golden('金曲挑战', 360, 80),
  'ui/luzhi_cpxz/btn_jqtz.png': wide('金曲挑战', 'trophy', 'amber'),
  'ui/luzhi_cpxz/btn_ptlz.png': wide('普通录制', 'studio-microphone', 'blue'),
  'ui/luzhi_cpxq/btn_qyyr.png': wide('签约艺人', 'memo', 'pink', 230, 84),
  'ui/luzhi_cpxq/btn_fzdh.png': wide('兑换服装', 'dress', 'violet', 230, 84),
  ...byQuality('ui/luzhi1/tu_ds{0}.png', (quality) =>
    token('teacher', (['gray', 'green', 'blue', 'violet', 'amber', 'red', 'pink'] as const)[quality - 1], 44),
  ),
  'ui/luzhi1/tu_hc.png': tag('互斥', 'red'),
  'ui/luzhi1/tu_qfd.png': tag('互斥', 'red', 104, 52),
  ...numbered('ui/luzhi1/tu_lx{0}.png', typeIcons),
  ...numbered('ui/yiren/tu_lx{0}.png', typeIcons),
  ...numbered('ui/jituan_yrzj/tu_lx{0}.png', typeIcons),
  ...numbered('ui/luzhi1/tu_msx{0}.png', [
    token('microphone', 'pink', 96),
    token('mirror-ball', 'blue', 96),
    token('guitar', 'green', 96),
    token('crown', 'amber', 96),
  ]),
  'ui/luzhi1/tu_mxszd1.png': platform('violet', true),
  'ui/luzhi1/tu_mxszd1_1.png': platform('blue', false),
  'ui/luzhi1/tu_mxszd1_2.png': platform('amber', true),
  'ui/luzhi1/tu_mxszd1_3.png': platform('amber', false),
  'ui/luzhi1/btn_kaishi.png': button('pink', 300, 116, 46),
  'ui/luzhi1/btn_kaishi1.png': button('violet', 300, 116, 46),
  'ui/luzhi1/tu_kaishi1.png': letters('开始录制', 240, 66, ['#ffffff', '#fff3b0'], tones.pink.edge),
  'ui/luzhi1/tu_kaishi2.png': letters('节奏创作', 240, 66, ['#ffffff', '#fff3b0'], tones.violet.edge),
  'ui/luzhi1/tu_mxxz5.png': pale('录制能力', 130, 44),
  'ui/luzhi1/tu_mxxz5_1.png': golden('金曲能力', 130, 44),
  'ui/luzhi1/tu_mxxz7.png': pale('预计销量', 130, 44),
  'ui/luzhi1/tu_mxxz7_1.png': golden('金曲销量', 130, 44),
  'ui/luzhi_tongyong/btn_jzcz.png': token('drum', 'pink', 96),
  'ui/luzhi_tongyong/btn_jzcz2.png': token('drum', 'amber', 96),
  'ui/luzhi_cpcz/tu_czqd2_1.png': token('love-letter', 'pink', 72),
  'ui/luzhi_cpcz/tu_czqd2_2.png': token('check-mark-button', 'green', 72),
};

/** A bubble in which an idea for a song floats. */
const bubble = (tone: ToneName, side: number): Skin => {
  // Three entries of face are read by index below, and each gets an opacity after a slash. A tone
  // with fewer than three colours would put the word undefined into the fill, and one whose
  // colours already hold an opacity would end up with two.
  const { face, edge } = tones[tone];
  // Half the side is the measure for the round parts, so bubbles of 178 and 170 keep the same
  // proportions. With 178 it is 89: the body is inset by 12.46, which leaves a box 153.08 wide,
  // and its radius of 76.54 is exactly half of that. Change the factors 0.14 and 0.86 together,
  // since they must add up to 1 for a true circle.
  const r = side / 2;
  // The body goes from 0.55 to 0.95 in opacity, so the light behind it shines through more at the
  // top than at the foot. The thin white ring and the curved gloss come after the body because it
  // would dull them otherwise. The gloss scales its stroke with the side, about 6.2 at 178, while
  // the two outlines stay 3 wide at whatever size.
  return skin(side, side, undefined, [
    { draw: 'light', color: face[0] },
    {
      draw: 'shape',
      fill: [`${face[0]}/.55`, `${face[1]}/.75`, `${face[2]}/.95`],
      stroke: edge,
      width: 3,
      radius: r * 0.86,
      inset: [r * 0.14, r * 0.14, r * 0.14, r * 0.14],
    },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffffff',
      width: 3,
      radius: r * 0.78,
      inset: [r * 0.21, r * 0.21, r * 0.21, r * 0.21],
      alpha: 0.55,
    },
    {
      draw: 'path',
      path: `M${side * 0.2} ${side * 0.36}Q${side * 0.26} ${side * 0.2} ${side * 0.44} ${side * 0.17}`,
      fill: 'none',
      stroke: '#ffffff',
      width: side * 0.035,
    },
  ]);
};
/**
 * Looked up with quality - 1, so quality 1 is gray and 7 is pink; a quality above 7 would find no
 * tone. The order matters beyond the bubbles: the plates in the sales table use it by quality too,
 * and the six words for the size of a crowd take its first six tones, from gray for 门可罗雀 to red
 * for 万人空巷. A tone moved here recolours them all.
 */
const bubbleTones: readonly ToneName[] = ['gray', 'green', 'blue', 'violet', 'amber', 'red', 'pink'];

/** Behind an exclusive artist, in the colour of what is still to be had of him. */
const spotlights: Record<string, Skin> = numbered(
  'ui/luzhi_cpxq/tu_cpxq{0}.jpg',
  [
    ['#ff8ab8', '#c5276a'],
    ['#5fc8ff', '#036083'],
    ['#b98cff', '#6e1f90'],
    ['#8fa8ff', '#3d43c9'],
  ].map(([light, deep]) =>
    skin(720, 236, undefined, [
      { draw: 'shape', fill: [deep, light, deep] },
      { draw: 'rays', color: '#ffffff', count: 18, inset: [-300, -60, -300, -380], alpha: 0.35 },
      { draw: 'shape', fill: '#ffe27a', inset: [0, 0, 231, 0] },
      { draw: 'shape', fill: '#ffe27a', inset: [231, 0, 0, 0] },
    ]),
  ),
);

/**
 * Smaller than letters and with a fixed size of 23 in a height of 40, so the three results of a
 * round stand on one line whatever their width. The numbering differs between the families that
 * show results: these run from perfect to missed, the words over the microphone run the other way,
 * and the badges begin with a round still to come. An index from one family therefore cannot be
 * used in another.
 */
const verdict = (text: string, width: number, color: readonly string[], edge: string): Skin =>
  skin(width, 40, undefined, [{ draw: 'text', text, size: 23, color, edge }]);

/**
 * The inset of 12 leaves 100 of the 124 for the plate, and a radius of 50 makes that a circle;
 * changing one needs the other changed as well. The light and the edge of the note follow the
 * tone, but the note's own colour is passed separately, so that the gray badge can have a dull
 * note and the amber one a cream note while the others stay white.
 */
const noteBadge = (tone: ToneName, color: string): Skin =>
  skin(124, 124, undefined, [
    { draw: 'light', color: tones[tone].face[0] },
    { draw: 'plate', tone, radius: 50, lip: 6, inset: [12, 12, 12, 12] },
    { draw: 'glyph', glyph: 'note', color, edge: tones[tone].edge, size: 0.42 },
  ]);

/** The games on the stage. */
const games: Record<string, Skin> = {
  ...byQuality('ui/luzhi_cpcz/tu_qfd{0}.png', (quality) => bubble(bubbleTones[quality - 1], 178)),
  ...byQuality('ui/luzhi_cpcz/tu_qf{0}.png', (quality) => bubble(bubbleTones[quality - 1], 170)),
  ...numbered(
    'ui/luzhi2/tu_xqjd{0}.png',
    ['前奏', '主歌', '副歌', '尾声', '导师'].map((text) => golden(text, 170, 76)),
  ),
  ...numbered(
    'ui/luzhi_gc/tu_gc4_{0}.png',
    ['前奏', '主歌', '副歌', '尾声'].map((text) => golden(text, 150, 70)),
  ),
  'ui/luzhi2/tu_dian3.png': skin(44, 44, undefined, [{ draw: 'star', tone: 'amber' }]),
  'ui/luzhi2/tu_dian1.png': skin(44, 44, undefined, [{ draw: 'star', tone: 'gray' }]),
  // A round of the ring game: still to come, good, perfect, missed.
  ...numbered('ui/luzhi2/tu_jieji2_{0}.png', [
    noteBadge('violet', '#ffffff'),
    noteBadge('green', '#ffffff'),
    noteBadge('amber', '#fff6c8'),
    noteBadge('gray', '#c8d0e8'),
  ]),
  ...numbered('ui/luzhi2/tu_perfect2_{0}.png', [
    verdict('完美', 54, ['#fffbe0', '#ffc83f'], '#8c1f3c'),
    verdict('不错', 81, ['#f4ffd8', '#6ee04a'], '#1c5a24'),
    verdict('错过', 54, ['#ffffff', '#a8b4d0'], '#34406e'),
  ]),
  // The same over the microphone, from missed to perfect.
  ...numbered('ui/luzhi2/word_{0}.png', [
    letters('MISS', 300, 110, ['#ffffff', '#a8b4d0'], '#34406e'),
    letters('GOOD!', 330, 110, ['#f4ffd8', '#6ee04a'], '#1c5a24'),
    letters('PERFECT!', 480, 110, ['#fffbe0', '#ffd23f', '#ff8a1e'], '#8c1f3c'),
  ]),
  /** The time that a point of the line still waits. */
  'ui/luzhi2/tu_daojishi.png': skin(200, 200, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#7a1c2e', width: 18, radius: 90, inset: [10, 10, 10, 10] },
    { draw: 'shape', fill: 'none', stroke: '#ff6a3a', width: 12, radius: 90, inset: [10, 10, 10, 10] },
  ]),
  /** Such a point before and after it is joined. */
  'ui/luzhi2/btn_luzhi1.png': button('blue', 168, 168, 82, {
    draw: 'shape',
    fill: 'none',
    stroke: '#ffffff',
    width: 5,
    radius: 64,
    inset: [18, 20, 24, 20],
    alpha: 0.6,
  }),
  'ui/luzhi2/btn_luzhi2.png': button('pink', 168, 168, 82, {
    draw: 'shape',
    fill: 'none',
    stroke: '#ffffff',
    width: 5,
    radius: 64,
    inset: [18, 20, 24, 20],
    alpha: 0.6,
  }),
  'ui/luzhi2/btn_hit.png': button(
    'orange',
    230,
    230,
    112,
    { draw: 'picture', picture: 'studio-microphone', size: 0.5, dy: -24 },
    { draw: 'text', text: '敲击', size: 40, dy: 62, edge: tones.orange.edge },
  ),
  /** Where a shrinking ring is judged: outside good, inside perfect. */
  'ui/luzhi2/tu_quan.png': skin(500, 500, undefined, [
    { draw: 'shape', fill: '#ff8e00', radius: 250, alpha: 0.16 },
    { draw: 'shape', fill: 'none', stroke: '#ffcf7a', width: 5, radius: 248, inset: [2, 2, 2, 2] },
    { draw: 'shape', fill: '#ff4f9a', radius: 130, inset: [120, 120, 120, 120], alpha: 0.4 },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#ffffff',
      width: 6,
      radius: 128,
      inset: [122, 122, 122, 122],
    },
    { draw: 'shape', fill: '#ffffff', radius: 30, inset: [220, 220, 220, 220], alpha: 0.75 },
    { draw: 'glyph', glyph: 'note', color: '#ff4f9a', edge: '#ffffff', size: 0.09 },
  ]),
  ...Object.fromEntries(
    (
      [
        [1, 'violet'],
        [3, 'pink'],
        [4, 'green'],
        [5, 'blue'],
        [6, 'orange'],
      ] as const
    ).flatMap(([n, tone]) => [
      [
        `ui/luzhi_jzcz/tu_jzcz2_${n}.png`,
        skin(180, 180, undefined, [
          { draw: 'light', color: tones[tone].face[0] },
          { draw: 'plate', tone, radius: 74, lip: 8, inset: [16, 16, 16, 16] },
          {
            draw: 'shape',
            fill: 'none',
            stroke: '#ffffff',
            width: 5,
            radius: 62,
            inset: [27, 27, 33, 27],
            alpha: 0.75,
          },
        ]),
      ],
      [
        `ui/luzhi_jzcz/clip_jzcz${n}.png`,
        skin(480, 80, undefined, [
          {
            draw: 'letters',
            letters: '0123456789',
            size: 60,
            color: ['#ffffff', '#fff3d0'],
            edge: tones[tone].edge,
          },
        ]),
      ],
    ]),
  ),
  /** How far a note was held, filled by a mask. */
  'ui/luzhi_jzcz/tu_quan2.png': skin(400, 400, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#ffb02e', width: 30, radius: 198, inset: [2, 2, 2, 2] },
    { draw: 'shape', fill: 'none', stroke: '#fff3b0', width: 8, radius: 188, inset: [13, 13, 13, 13] },
  ]),
  'ui/luzhi_jzcz/tu_quan.png': skin(440, 440, undefined, [
    { draw: 'shape', fill: 'none', stroke: '#ffffff', width: 10, radius: 212, inset: [8, 8, 8, 8] },
    {
      draw: 'shape',
      fill: 'none',
      stroke: '#7ae6ff',
      width: 4,
      radius: 200,
      inset: [20, 20, 20, 20],
      alpha: 0.7,
    },
  ]),
};

/**
 * Pairs the ending of a path with a key of cards. The first ending is empty, so the blue card
 * lands at tu_cpys5.png, the violet at tu_cpys5_1.png and the amber at tu_cpys5_2.png. With as
 * const the tones keep their literal types; as plain strings they could not index cards in strict
 * type checking, and a tone without a card would go unnoticed.
 */
const mediaTones = [
  ['', 'blue'],
  ['_1', 'violet'],
  ['_2', 'amber'],
] as const;

/**
 * Built once and used twice in the sales table, by the endings above and by number for tu_jq1 to
 * tu_jq3, so a new colour here changes both sets. The fills carry no opacity, unlike the default
 * of neon, and so these cards hide what lies behind their faces.
 */
const cards = {
  blue: neon('#8fe6ff', ['#2f74c8', '#173a8a']),
  violet: neon('#dca8ff', ['#8a48c8', '#43208a']),
  amber: neon('#ffd25a', ['#d8683a', '#8a2448']),
};

/**
 * A seat is built from back to front: the backrest from y = 6 to 50, then the fan, then the
 * cushion from 42 to 70. The fan has to stay between the two plates, so that the cushion covers
 * its lower part and it appears to sit. An empty name leaves the fan out and gives a free seat.
 * The alpha reaches the plates alone, so a faded seat with a fan would still show the fan at full
 * strength.
 */
const seat = (tone: ToneName, alpha = 1, fan = ''): Skin =>
  skin(75, 76, undefined, [
    { draw: 'plate', tone, radius: 16, lip: 5, inset: [6, 10, 26, 10], alpha },
    ...(fan ? [{ draw: 'picture', picture: fan, size: 0.74, dy: -5, rim: '#ffffff' } as const] : []),
    { draw: 'plate', tone, radius: 10, lip: 6, inset: [42, 4, 6, 4], alpha },
  ]);

/** What follows a recording: presale, venues, sales, fans. */
const sales: Record<string, Skin> = {
  ...Object.fromEntries(mediaTones.map(([end, tone]) => [`ui/luzhi_cpys/tu_cpys5${end}.png`, cards[tone]])),
  ...numbered('ui/luzhi_cpys/tu_cpys6_{0}.png', [
    tag('街头宣传', 'blue', 150, 48),
    tag('电台专访', 'violet', 150, 48),
    tag('全网首发', 'orange', 150, 48),
  ]),
  ...byQuality('ui/tongyong/tu_ch{0}.png', (quality) =>
    skin(170, 56, undefined, [
      { draw: 'plate', tone: bubbleTones[quality - 1], radius: 24, lip: 5, inset: [2, 2, 2, 2] },
    ]),
  ),
  ...numbered('ui/luzhi_xzcd/tu_jq{0}.png', [cards.blue, cards.violet, cards.amber]),
  ...numbered('ui/luzhi_xzcd/tu_jq5_{0}.png', [
    tag('小型', 'blue', 92, 46),
    tag('中型', 'violet', 92, 46),
    tag('大型', 'orange', 92, 46),
  ]),
  ...numbered(
    'ui/luzhi_xzcd/tu_jq4_{0}.png',
    ['#62dcff', '#c79bff', '#ffd23f'].map((color) =>
      skin(260, 220, undefined, [
        { draw: 'light', color },
        { draw: 'rays', color, count: 12, alpha: 0.5 },
      ]),
    ),
  ),
  ...numbered(
    'ui/luzhi_xs/tu_fsrq{0}.png',
    ['门可罗雀', '稀稀落落', '小有人气', '人声鼎沸', '座无虚席', '万人空巷'].map((text, i) =>
      letters(text, 220, 66, ['#ffffff', tones[bubbleTones[i]].face[0]], tones[bubbleTones[i]].edge),
    ),
  ),
  ...numbered(
    'ui/luzhi_xs/tu_wt{0}.png',
    ['街角现场', '城市音乐厅', '星光体育场'].map((text) => golden(text, 260, 60)),
  ),
  'ui/paiming/tu_sheng.png': token('chart-increasing', 'green', 120),
  'ui/luzhi_xs/tu_qdbx6.png': seat('amber', 1, 'star-struck'),
  'ui/luzhi_xs/tu_qdbx6_1.png': seat('pink', 1, 'person-raising-hand'),
  'ui/luzhi_xs/tu_qdbx6_2.png': seat('night'),
  'ui/luzhi_xs/tu_qdbx6_3.png': seat('gray', 0.35),
  ...Object.fromEntries(
    (['', '_1', '_2', '_3'] as const).map((end) => [
      `ui/luzhi_xs/tu_qdbx7${end}.png`,
      skin(660, 40, '0,60,0,60', [
        { draw: 'light', color: '#ffe27a' },
        { draw: 'shape', fill: ['#fffbe0', '#ffc83f'], radius: 4, inset: [16, 20, 16, 20] },
      ]),
    ]),
  ),
  'ui/ribaozhoubao_ty/tu_dc.png': tag('达成', 'green', 116, 60),
  'ui/ribaozhoubao_ty/tu_wdc.png': tag('未达成', 'gray', 116, 60),
  'ui/luzhi_cf/tu_nd.png': tag('挑战', 'red', 84, 44),
  'ui/luzhi3/tu_lzfx_yr.png': token('glowing-star', 'pink', 92),
  'ui/luzhi3/tu_lzfx_ds.png': token('teacher', 'amber', 92),
  'ui/luzhi3/tu_lzfx_bm.png': token('studio-microphone', 'violet', 92),
  'ui/luzhi3/tu_lzfx_fs.png': token('sparkling-heart', 'blue', 92),
  'ui/luzhi3/tu_lzfx_bq.png': token('musical-notes', 'green', 92),
  ...numbered('ui/luzhi3/tu_xl{0}.png', [
    tag('较低', 'red', 84, 44),
    tag('一般', 'orange', 84, 44),
    tag('优秀', 'green', 84, 44),
  ]),
  'ui/luzhi/tu_fsman.png': tag('已满', 'red', 92, 44),
  'ui/luzhi_xs/tu_dcsl.png': golden('粉丝到场', 300, 80),
  'ui/luzhi_xs/tu_dcsl2.png': golden('核心粉丝到场', 380, 80),
  'ui/luzhi_tongyong/tu_lzfx_fs.png': token('light-blue-heart', 'blue', 180),
  'ui/luzhi_tongyong/tu_hxfs.png': token('heart-on-fire', 'pink', 180),
};

/**
 * The one table that other modules get from here. Should the same path occur in two groups, the
 * later group would win without a warning, in the order studio, spotlights, games, sales, so a new
 * picture needs a path that none of the four has yet.
 */
export const recordingSkins: Record<string, Skin> = { ...studio, ...spotlights, ...games, ...sales };
