/*
 * Lists the headings, results, state tags and map buttons of the venue shows, nearly all through
 * builders borrowed from other modules. Only the map button is made here: the orange one gets an
 * extra light outline, and the blue one spreads an empty list and so gains no layer.
 */
import { title } from './artists';
import { verdict } from './ceremony';
import { numbered, type Skin, skin, tag } from './skin';

/**
 * Three stops for the word of a win. The skin module exports another gold, used for frames, so
 * importing that one here would clash with this name.
 */
const gold = ['#fffbe0', '#ffe16a', '#ff9d2e'] as const;
/**
 * The cooler counterpart for a loss; the world draft keeps its own copy of both lists.
 */
const silver = ['#ffffff', '#dfe4f6', '#9aa4c8'] as const;

/** A map in the row of all maps; the one that is shown shines. */
const stop = (tone: 'blue' | 'orange'): Skin =>
  skin(88, 80, undefined, [
    { draw: 'plate', tone, radius: 24, lip: 8, inset: [1, 2, 5, 2] },
    ...(tone === 'orange'
      ? ([
          { draw: 'shape', fill: 'none', stroke: '#fff6c8', width: 4, radius: 20, inset: [6, 8, 16, 8] },
        ] as const)
      : []),
  ]);

/** Shows in venues. */
export const venueSkins: Record<string, Skin> = {
  'ui/shangyeyanchu1/bt_syyc.png': title('商业演出', 300, 70),
  'ui/shangyeyanchu1/bt_wdyccg.png': title('我的场馆', 300, 66),
  'ui/shangyeyanchu1/bt_tdyccg.png': title('对手场馆', 300, 66),
  'ui/shangyeyanchu1/tu_cg.png': verdict('胜利', gold, '#ffffff'),
  'ui/shangyeyanchu1/tu_sb.png': verdict('失败', silver, '#6a7296'),
  'ui/shangyeyanchu1/tu_yc1.png': tag('空闲', 'green', 92, 40),
  'ui/shangyeyanchu1/tu_yc2.png': tag('演出中', 'pink', 92, 40),
  'ui/shangyeyanchu1/tu_jc.png': tag('', 'orange', 80, 44),
  'ui/shangyeyanchu1/tu_tsh.png': tag('同商会成员正在演出', 'blue', 360, 70),
  ...numbered('ui/shangyeyanchu1/tu_dt{0}.png', (['blue', 'orange'] as const).map(stop)),
};
