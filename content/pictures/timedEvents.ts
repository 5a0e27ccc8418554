/*
 * Draws the banners of the events and a DJ booth. A banner's file name is its key in `banners`,
 * whose entry holds the backdrop, the people, the title and the line below it, and `way` turns
 * that into the picture. The list of paths comes from the same keys, so a new event starts with a
 * new entry there. The booth is built here from fixed coordinates and needs no canvas.
 */
import { each } from './placeParts';
import type { Canvas, Recipe } from './recipe';
import { type Way, way } from './recruitment';
import { speaker } from './stage';
import { icon, vertical } from './svg';

const deck = (x: number, color: string) => {
  // Centre height and radius of the record. The grooves shrink by 13 from 102 to 50 and so stay
  // outside the label of radius 40.
  const [y, r] = [176, 112];
  return [
    `<rect x="${x - 134}" y="${y - 126}" width="268" height="252" rx="26" fill="#2b2050" stroke="#8f7bd8" stroke-width="4"/>`,
    `<circle cx="${x}" cy="${y}" r="${r}" fill="#120b26"/>`,
    each(
      5,
      (i) =>
        `<circle cx="${x}" cy="${y}" r="${r - 10 - i * 13}" fill="none" stroke="#46386e" stroke-width="2"/>`,
    ),
    `<circle cx="${x}" cy="${y}" r="40" fill="${color}"/><circle cx="${x}" cy="${y}" r="8" fill="#fff"/>`,
    `<path d="M${x + 108} ${y - 104}L${x + 92} ${y + 18}L${x + 58} ${y + 44}" fill="none" stroke="#f0eaff" stroke-width="8" stroke-linecap="round"/>`,
  ].join('');
};

/** The booth from above its front: two decks, the mixer between them, a screen and speakers below. */
function booth(): string {
  // All three definitions are put out first in the returned text, beside the shapes that refer to
  // them.
  const [face, front, screen] = [
    vertical('#6a52b8', '#3d2c7c'),
    vertical('#4a3690', '#241650'),
    vertical('#ff6fc0', '#7a3ce0'),
  ];
  const knobs = each(12, (i) => {
    // Four columns and three rows: knob 6 sits in column 2 of row 1, at (384, 142).
    const [x, y] = [286 + (i % 4) * 49, 98 + Math.floor(i / 4) * 44];
    return `<circle cx="${x}" cy="${y}" r="13" fill="#efe8ff"/><path d="M${x} ${y}v-12" stroke="#5a3cb0" stroke-width="5"/>`;
  });
  const faders = each(4, (i) => {
    // Same columns as the knobs above. The remainder by 42 scatters the handles without random
    // values, at 236, 255, 274 and 251, all within the slot from 226 to 298.
    const x = 286 + i * 49;
    return `<rect x="${x - 4}" y="226" width="8" height="72" rx="4" fill="#150b2c"/><rect x="${x - 14}" y="${236 + ((i * 19) % 42)}" width="28" height="16" rx="5" fill="${['#ff6d9c', '#ffd45a', '#5fd8ff', '#8be06a'][i]}"/>`;
  });
  // The mixer follows the decks because it spans x 258 to 462 and overlaps both of their frames by
  // 22.
  return [
    face.def,
    front.def,
    screen.def,
    `<path d="M30 26H690L720 326H0Z" fill="${face.fill}" stroke="#b9a6f4" stroke-width="5"/>`,
    deck(146, '#ff6fb4'),
    deck(574, '#5fc8ff'),
    `<rect x="258" y="50" width="204" height="262" rx="20" fill="#2b2050" stroke="#8f7bd8" stroke-width="4"/>`,
    knobs,
    faders,
    `<path d="M0 326H720V560Q720 576 704 576H16Q0 576 0 560Z" fill="${front.fill}"/><path d="M0 326H720" stroke="#ffd9f4" stroke-width="6"/>`,
    `<rect x="172" y="352" width="376" height="196" rx="20" fill="${screen.fill}" stroke="#ffe9ff" stroke-width="5"/>`,
    icon('headphone', 360, 450, 150),
    speaker(18, 344, 140, 210),
    speaker(562, 344, 140, 210),
  ].join('');
}

/** What the banners of the events show. */
const banners: Readonly<Record<string, Way>> = {
  tu_xyzm: [
    'bg_wishes',
    [
      ['star_24', 'sing'],
      ['star_20', 'wave'],
    ],
    '心愿招募',
    '许个愿，把TA签回家',
  ],
  tu_pflb: ['bg_yigui', [], '皮肤礼包', '限定造型，独一无二'],
  tu_kszd: ['bg_carpet', [['star_16', 'dance']], '魁首争夺', '开服之初，谁与争锋'],
  tu_djzy: ['bg_club', [['star_23', 'dance']], 'DJ之夜', '今晚，全城为你摇摆'],
  tu_zjdb: ['bg_shelves', [['star_21', 'sing']], '专辑打榜', '把专辑送上榜首'],
  tu_sjc: ['bg_park', [['star_12', 'wave']], '欢乐射击', '瞄准，发射！'],
  tu_cgw: ['bg_tv', [['star_15', 'cheer']], '猜歌达人', '前奏一响，你就知道'],
  tu_yddr: ['bg_stage', [['star_19', 'dance']], '节奏方格', '跟上每一个节拍'],
};

/**
 * `tu_xyzm` also fits the broader second pattern, which has a different size, so keep its own
 * entry ahead of that one.
 */
export const timedEventRecipes: Recipe[] = [
  {
    pattern: /^ui\/yinyueshengdian1\/(tu_xyzm)\.jpg$/,
    size: [682, 425],
    // The name is captured although it is fixed, so that the lookup reads `match[1]` just as the
    // next recipe does.
    draw: (canvas: Canvas) => way(canvas, banners[canvas.match[1]]),
    rigid: true,
  },
  {
    pattern: /^ui\/yinyueshengdian1\/(tu_\w+)\.jpg$/,
    size: [692, 280],
    draw: (canvas: Canvas) => way(canvas, banners[canvas.match[1]]),
    rigid: true,
  },
  { pattern: /^ui\/djzhiye\/tu_booth\.png$/, size: [720, 580], draw: booth, rigid: true },
];

/** Those whose paths the game puts together. */
export const timedEventPictures: string[] = Object.keys(banners).map(
  (name) => `ui/yinyueshengdian1/${name}.jpg`,
);
