/*
 * Collects the images of the catalogue by path, partly drawn here and partly borrowed from the
 * records of artists and tutors. Borrowed skins are the same objects under a second path, so a
 * change at their source shows here too. Those two records must be filled before this module
 * builds its own.
 */
import { ink, type ToneName } from '../palette';
import { artistSkins } from './artists';
import { numbered, type Skin, skin, tag, token } from './skin';
import { tutorSkins } from './tutors';

/**
 * Large golden words with a pink rim and no ground behind them.
 */
const headline = (text: string): Skin =>
  skin(440, 110, undefined, [
    {
      draw: 'text',
      text,
      size: 72,
      spacing: 6,
      color: ['#fffbe0', '#ffe16a', '#ff9d2e'],
      edge: ink.outline,
      rim: '#ff8fc0',
    },
  ]);

/** Grades of albums. The first has none yet. */
const grades: readonly [string, ToneName][] = [
  ['—', 'gray'],
  ['C', 'green'],
  ['B', 'blue'],
  ['A', 'violet'],
  ['S', 'amber'],
  ['SS', 'orange'],
  ['SSS', 'red'],
];

/**
 * Keeps the entries whose path starts with folder and swaps that beginning for other, so
 * ui/yiren/tu_pzk followed by 1.png becomes ui/xiangqing/tu_pzk followed by 1.png. replace with a
 * string changes the first match only, which is the prefix itself. If nothing matches, the result
 * is empty and no error is raised.
 */
const picturesOf = (folder: string, other: string, all: Record<string, Skin>): Record<string, Skin> =>
  Object.fromEntries(
    Object.entries(all)
      .filter(([path]) => path.startsWith(folder))
      .map(([path, picture]) => [path.replace(folder, other), picture]),
  );

/** Pieces of the catalogue. */
export const catalogueSkins: Record<string, Skin> = {
  ...picturesOf('ui/yiren/tu_pzk', 'ui/xiangqing/tu_pzk', artistSkins),
  'ui/xiangqing/tu_gou1.png': tutorSkins['ui/daoshi/tu_gou1.png'],
  'ui/xiangqing/tu_cw.png': tutorSkins['ui/daoshi/tu_cw.png'],
  'ui/xiangqing/tu_yqy.png': tag('已签约', 'green', 130, 54),
  'ui/xiangqing/tu_wqy.png': tag('未签约', 'gray', 130, 54),
  ...numbered('ui/xiangqing/tu_lx{0}.png', [
    tag('人气型', 'red', 120, 44),
    tag('才华型', 'blue', 120, 44),
    tag('综合型', 'violet', 120, 44),
    tag('全能型', 'amber', 120, 44),
  ]),
  'ui/xiangqing/tu_gc2_zc.png': token('microphone', 'pink'),
  'ui/xiangqing/tu_gc2_wd.png': token('mirror-ball', 'blue'),
  'ui/xiangqing/tu_gc2_yz.png': token('guitar', 'green'),
  'ui/tujian/bt_hdqm.png': headline('获得曲目'),
  'ui/tujian/bt_pjts.png': headline('评级提升'),
  'ui/tujian/tu_jq.png': tag('已集齐', 'amber', 110, 44),
  ...numbered(
    'ui/tongyong/tu_di_zjj{0}.png',
    grades.map(([grade, tone]) => tag(grade, tone, 160, 110)),
    0,
  ),
};
