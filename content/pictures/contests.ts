/*
 * Draws the contest banners by handing a table entry to the shared banner painter. An entry names
 * a background, the performers with their poses, and two lines of text. The short key in the path
 * connects the two.
 */
import type { Recipe } from './recipe';
import { type Way, way } from './recruitment';

/** Where players meet others, by the banners that lead there. */
const contests: Record<string, Way> = {
  hb2: [
    'bg_draft',
    [
      ['star_19', 'sing'],
      ['star_20', 'cheer'],
      ['star_15', 'dance'],
    ],
    '全民选秀',
    '让全国认识你的艺人',
  ],
  hb1: [
    'bg_night',
    [
      ['star_17', 'sing'],
      ['star_9', 'dance'],
    ],
    '商业演出',
    '占领最好的场馆',
  ],
  dl1: [
    'bg_gala',
    [
      ['star_23', 'wave'],
      ['star_21', 'cheer'],
    ],
    '世界选秀',
    '海选火热进行中',
  ],
  dl2: [
    'bg_gala',
    [
      ['star_23', 'sing'],
      ['star_21', 'dance'],
    ],
    '世界选秀',
    '巅峰对决即将开始',
  ],
  dl3: [
    'bg_gala',
    [
      ['star_23', 'cheer'],
      ['star_19', 'wave'],
    ],
    '世界选秀',
    '谁是今晚的冠军',
  ],
};

/**
 * The keys become file names here, so a new key also needs a place in the recipe's pattern below.
 */
export const contestPictures = Object.keys(contests).map((name) => `ui/pvp/tu_${name}.jpg`);

export const contestRecipes: Recipe[] = [
  {
    pattern: /^ui\/pvp\/tu_(hb[12]|dl[123])\.jpg$/,
    size: [692, 300],
    scaled: true,
    draw: (canvas) => way(canvas, contests[canvas.match[1]]),
  },
];
