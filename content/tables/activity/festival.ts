import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { diamond, coin, disk, pen, festivalCoin, recordTicket, lightStick } = itemIds;

/** For each day of the week: its name, two genres, artists who suit them, and songs from easy to hard. */
const themes: readonly (readonly [string, number[], number[], number[]])[] = [
  ['国风雅集', [1, 2], [21, 22, 11, 6, 13], [17, 47, 7]],
  ['草地民谣', [2, 5], [15, 16, 13, 3, 2], [42, 48, 53]],
  ['街头嘻哈', [3, 6], [16, 17, 12, 8, 5], [43, 49, 2]],
  ['摇滚之夜', [4, 3], [18, 17, 14, 5, 3], [44, 21, 4]],
  ['月光情歌', [7, 5], [20, 15, 9, 7, 2], [46, 18, 1]],
  ['电音狂欢', [6, 8], [17, 18, 10, 8, 4], [14, 19, 55]],
  ['次元派对', [8, 5], [22, 19, 10, 9, 2], [45, 20, 8]],
];

export const tb_folk_song = table(
  numbered(themes.map(([name, show_qufeng, star, song]) => ({ name, show_qufeng, star, song }))),
  { show_qufeng: 'tb_record_genre', star: 'tb_artist', song: 'tb_changpian' },
);

/** By how many per cent a song begins better with an artist of the theme, and with each record of his album. */
export const tb_folk_config = table(
  numbered([
    {
      challenge_coefficient: 10,
      challenge_coefficient1: 15,
      add_coefficient1: 3,
      challenge_coefficient2: 20,
      add_coefficient2: 5,
    },
  ]),
);

const STEP = 20;
const chests = ['冠军', '第二、三名', '第四、五名'];
const idsOf = (award: readonly number[]) => award.filter((_, i) => i % 2 === 0);

/** What the places of a group bring, by the level of the company; the last award is for all others. */
export const tb_folk_rankaward = table(
  rows(5, (id) => {
    const award1 = [
      festivalCoin,
      200 + 60 * id,
      diamond,
      40 * id,
      recordTicket,
      2 * id,
      disk,
      3,
      pen,
      5 * id,
    ];
    const award2 = [festivalCoin, 140 + 40 * id, diamond, 25 * id, recordTicket, id, disk, 2];
    const award3 = [festivalCoin, 100 + 20 * id, diamond, 10 * id, coin, 2000 * id];
    return {
      level_limit: [STEP * (id - 1) + 1, STEP * id],
      award1,
      award2,
      award3,
      award4: [festivalCoin, 60 + 10 * id, coin, 1000 * id],
      maybe_award1: idsOf(award1),
      maybe_award2: idsOf(award2),
      maybe_award3: idsOf(award3),
      word: chests.map((place, i) => `${place}可得${[award1, award2, award3][i][1]}枚音乐节纪念币`).join('|'),
    };
  }),
  {
    award1: 'pairs',
    award2: 'pairs',
    award3: 'pairs',
    award4: 'pairs',
    maybe_award1: 'tb_item',
    maybe_award2: 'tb_item',
    maybe_award3: 'tb_item',
  },
);

/** What three songs a day bring. */
export const tb_box_award = table(
  rows(5, (id) => ({
    level_limit: [STEP * (id - 1) + 1, STEP * id],
    award: [festivalCoin, 50 + 20 * id, coin, 1000 * id, lightStick, 5 * id],
  })),
  { award: 'pairs' },
);

/** Places of the album chart from the first to the last that bring the same. */
const places = [
  [1, 1],
  [2, 2],
  [3, 3],
  [4, 10],
  [11, 20],
  [21, 50],
];

export const tb_album_hits_rank = table(
  numbered(
    places.map((rank, i) => ({
      rank,
      award: [festivalCoin, 600 - 100 * i, diamond, 300 - 50 * i, recordTicket, 12 - 2 * i, disk, 6 - i],
    })),
  ),
  { award: 'pairs' },
);
