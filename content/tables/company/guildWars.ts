import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { diamond, coin, contribution, disk, points, training } = itemIds;

/** What the places in the battle between guilds bring; the last row is for those who had none. */
export const tb_jt_fight_rank = table(
  rows(9, (place) => ({
    name: place < 9 ? `第${place}名` : '未上榜',
    award:
      place < 9
        ? [diamond, 220 - 20 * place, contribution, 650 - 50 * place, disk, 9 - place, training, 9 - place]
        : [diamond, 20, contribution, 100],
  })),
  { award: 'pairs' },
);

/** What a guild has to sell for each of its goals, in millions. */
const targets = [2, 4, 7, 11, 16, 22, 30, 40];

/** One goal after the other, at three levels of difficulty. */
export const tb_jt_pve = table(
  numbered(
    [1, 2, 3].flatMap((hard) =>
      targets.map((target, i) => ({
        hard,
        target: 1_000_000 * hard * target,
        show_award: [diamond, contribution, coin, disk, training],
        target_reward: [
          ...[diamond, 20 + 10 * i, contribution, 100 + 50 * i, coin, 2000 + 1000 * i],
          ...[disk, 2 + i, training, 3 + i],
        ],
      })),
    ),
  ),
  { show_award: 'tb_item', target_reward: 'pairs' },
);

const themes = [
  '古风雅集',
  '民谣小巷',
  '嘻哈街区',
  '摇滚之夜',
  '流行风暴',
  '舞曲派对',
  '蓝调时光',
  '二次元祭',
];

/** What sells best on a day, and by how many per cent better. */
export const tb_jt_pve_title = table(
  numbered(themes.map((name, i) => ({ name, song_id: [i + 1], add: 20 + 5 * (i % 3) }))),
  { song_id: 'tb_record_genre' },
);

/** The first and the last place that a reward is for. Type 1 is for members, type 2 for guilds. */
const places = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 5],
  [6, 10],
  [11, 20],
  [21, 50],
] as const;

export const tb_jt_pve_rank = table(
  numbered(
    [1, 2].flatMap((type) =>
      places.map((rank, i) => ({
        type,
        rank: [...rank],
        award: [diamond, type * (140 - 20 * i), contribution, type * (400 - 50 * i)],
        award1: i < 5 ? [points, 10 * (6 - i), coin, 1000 * (8 - i)] : [points, 10],
      })),
    ),
  ),
  { award: 'pairs', award1: 'pairs' },
);
