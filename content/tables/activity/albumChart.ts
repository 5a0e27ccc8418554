import { itemIds } from '../ids';
import { albums } from '../records/albums';
import { numbered, table } from '../table';

const { diamond, coin, disk, pen, training, festivalCoin, recordTicket } = itemIds;
const SONGS = 5;

/** A song that the smaller albums have only on the chart. */
const bonus = [37, 41, 39, 50, 33, 0, 40];

/** The albums that everybody sings, by their numbers in the catalogue. */
export const tb_hy_zjdbzj = table(
  numbered(
    albums.slice(0, 8).map(([album_name, , , songs, album_introduce], i) => ({
      album_icon: `zj_${i + 1}`,
      album_name,
      album_introduce,
      contain_record: [...songs, bonus[i]].slice(0, SONGS),
    })),
  ),
  { album_icon: 'ui/icon/{0}.jpg', contain_record: 'tb_changpian' },
);

/** The album of each week, and the artists who sing it best. */
const weeks: readonly (readonly [album: number, stars: number[]])[] = [
  [1, [2, 13, 9, 15]],
  [6, [8, 16, 5]],
  [2, [21, 6, 11, 22]],
  [8, [14, 18, 23, 3]],
  [3, [20, 7, 12]],
  [7, [10, 22, 4]],
  [5, [6, 3, 13]],
  [4, [19, 24, 15, 9]],
];

export const tb_hy_zjdb = table(numbered(weeks.map(([quality, star]) => ({ quality, star }))), {
  quality: 'tb_hy_zjdbzj',
  star: 'tb_artist',
});

/** A song was sung today; the best sale of a song in this week. */
const [SUNG, SALE] = [1, 2];

const tasks = [
  {
    type: SUNG,
    target: 1,
    title: '每日翻唱',
    word: '今日翻唱{0}首打榜歌曲',
    award: [festivalCoin, 20, disk, 1],
  },
  {
    type: SALE,
    target: 10_000,
    title: '初露锋芒',
    word: '单曲打榜销量达到{0}',
    award: [festivalCoin, 30, coin, 5000],
  },
  {
    type: SALE,
    target: 50_000,
    title: '街头巷尾',
    word: '单曲打榜销量达到{0}',
    award: [festivalCoin, 50, pen, 10, training, 10],
  },
  {
    type: SALE,
    target: 200_000,
    title: '全城热播',
    word: '单曲打榜销量达到{0}',
    award: [festivalCoin, 80, diamond, 60, recordTicket, 2],
  },
  {
    type: SALE,
    target: 1_000_000,
    title: '年度金曲',
    word: '单曲打榜销量达到{0}',
    award: [festivalCoin, 150, diamond, 150, recordTicket, 5, disk, 5],
  },
];

/** What there is to reach in each week. */
export const tb_hy_dbmrtz = table(
  numbered(weeks.flatMap((_, week) => tasks.map((task, order) => ({ group: week + 1, order, ...task })))),
  { award: 'pairs' },
);
