import { itemIds } from '../ids';
import { numbered, table } from '../table';

/** Where an artist can be well thought of, and what that helps him to. */
const prestige = [
  ['舞台声望', '发行唱片涨粉+{0}'],
  ['荧幕声望', '后援会涨粉+{0}'],
  ['公益声望', '海外发行涨粉+{0}'],
] as const;
const TOP_PRESTIGE = 10;

export const tb_star_prestige = table(
  numbered(
    prestige.flatMap(([title, desc], i) =>
      Array.from({ length: TOP_PRESTIGE + 1 }, (_, lv) => ({
        type: i + 1,
        lv,
        title,
        desc,
        icon: `tu_sw${i + 1}`,
        // What the next level costs.
        cost: [itemIds.certificate, 2 * (lv + 1)],
        // What it helps with, and by how many per cent.
        effect: [i + 1, 2 * lv],
      })),
    ),
  ),
  { cost: 'pairs', icon: 'ui/yirendongtai/{0}.png' },
);

/** Name, and the fans and the level of the fan club that lead on from it. */
export const titles: readonly (readonly [name: string, fans: number, club: number])[] = [
  ['练习生', 500, 0],
  ['潜力新人', 2000, 0],
  ['人气新星', 8000, 1],
  ['当红艺人', 25_000, 2],
  ['实力唱将', 60_000, 3],
  ['顶流明星', 150_000, 4],
  ['乐坛巨星', 400_000, 5],
  ['时代传奇', 400_000, 5],
];

/** Whoever rises is known on stage first, then on the screen, then for what he does for others. */
const needed = (title: number): number[] =>
  title === titles.length
    ? [1, TOP_PRESTIGE, 2, TOP_PRESTIGE, 3, TOP_PRESTIGE]
    : [1, 2, 3].flatMap((type) => (title >= type ? [type, title + 1 - type] : []));

export const tb_star_title = table(
  numbered(
    titles.map(([name, fans, hyh_level], i) => ({
      name,
      // Pairs of a prestige and the level that the next title takes. 0 stands for all of them together.
      title_id: needed(i + 1),
      fans,
      hyh_level,
      icon: `tu_ch${i + 1}`,
      effect: '录制专属唱片时属性+{0}%',
      // 2 makes the artist better in recordings.
      skill: [2, 2 * i],
    })),
  ),
  { icon: 'ui/chengjiu/{0}.png' },
);
