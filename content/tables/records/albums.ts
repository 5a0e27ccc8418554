import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

/** Name, how fine it is from 1 (shown as the next rank), lead artist, songs, introduction. */
export const albums: readonly (readonly [string, number, number, readonly number[], string])[] = [
  ['城市日记', 3, 2, [11, 12, 13, 14], '写给每一个认真生活的人。'],
  ['山河入梦', 4, 21, [3, 7, 17, 22], '古老的旋律，年轻的心。'],
  ['霓虹之下', 5, 20, [6, 18, 19, 23], '夜幕降临，音乐开场。'],
  ['星光大道', 6, 24, [1, 5, 10, 24], '通往舞台的路，由歌声铺成。'],
  ['慢车窗外', 2, 17, [15, 34, 42, 48], '把行李放下，听一站又一站的风。'],
  ['街头词典', 3, 16, [2, 16, 43, 49, 54], '每个词，都在这条街上混过。'],
  ['像素宇宙', 4, 22, [8, 20, 52, 56], '投币，开始，把心动调到最高难度。'],
  ['车库轰鸣', 5, 23, [4, 9, 21, 44, 57], '门没关，声音全跑出去了。'],
  ['致七座体育场', 6, 24, [45, 50, 53, 58], '散场以后，灯还亮着，歌也是。'],
];

export const tb_album = table(
  numbered(
    albums.map(([album_name, album_quality, actor_id, contain_record, album_introduce], i) => ({
      album_name,
      album_introduce,
      album_icon: `zj_${i + 1}`,
      album_quality,
      actor_id,
      contain_record,
      /** By how many per cent its artists are better in their own songs, by grade. */
      zhuanshu_add: [1, 3, 6, 9, 12, 15].map((add) => add * (album_quality - 1)),
      // What takes it from a grade to the next: 1 all stars of its songs, 2 how many per cent of them are there.
      promote_1: [2, 50],
      promote_2: [1, contain_record.length, 2, 75],
      promote_3: [1, 2 * contain_record.length, 2, 100],
      promote_4: [1, 3 * contain_record.length, 2, 100],
      promote_5: [1, 4 * contain_record.length],
      collect_reward1: [itemIds.diamond, 50 * album_quality, itemIds.starCoin, 20 * album_quality],
      /** Songs of this quality are offered more often, by so many per cent. */
      collect_reward2: [Math.min(album_quality, 5), 2 * album_quality],
    })),
  ),
  {
    album_icon: 'ui/icon/{0}.jpg',
    actor_id: 'tb_artist',
    contain_record: 'tb_changpian',
    collect_reward1: 'pairs',
    collect_reward2: 'plain',
  },
);

/** Rewards for singles, that is songs on no album: how many of them, and what they bring. */
export const tb_danqu = table(
  rows(6, (id) => ({
    shouji: 2 * id,
    award: [itemIds.diamond, 30 * id, itemIds.training, 5 * id, itemIds.recordTicket, id],
  })),
  { award: 'pairs' },
);
