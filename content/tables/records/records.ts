import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { songs } from './songs';

export const tb_changpian = table(
  numbered(
    songs.map(([name, quality, genre, artist, tips], i) => ({
      name,
      quality,
      label: [genre, (genre % 8) + 1],
      type: itemIds.record + i + 1,
      icon: `cp_${i + 1}`,
      tips,
      music: `cp_${i + 1}`,
      music_long: `cp_${i + 1}`,
      only_stars: artist,
      only_stars_val: artist ? [20, 40] : [],
      attr: [i % 5, 20 * quality],
      lock: 0,
      star_number: Math.min(5, 1 + quality),
      star_pos: Array.from({ length: Math.min(5, 1 + quality) }, (_, k) => (k % 3) + 1),
      song_heat: 100 * quality * quality,
      compound: 0,
      is_boom: i % 6 === 0 ? 1 : 0,
      show: 1,
      pos_info: [itemIds.recordPart + i + 1, quality * 10],
    })),
  ),
  {
    icon: 'ui/icon/{0}.jpg',
    label: 'tb_record_genre',
    type: 'tb_item',
    only_stars: 'tb_artist',
    pos_info: 'pairs',
  },
);

export const genres = ['古风', '民谣', '嘻哈', '摇滚', '流行', '舞曲', 'R&B', 'ACG'];

export const tb_record_genre = table(
  rows(8, (id) => ({
    genre: genres[id - 1],
    restrain: (id % 8) + 1,
    same_restrain: ((id + 1) % 8) + 1,
    qufeng_add: 10,
    qufeng_sub: 5,
    max_sale: 1_000_000 * id,
  })),
  { restrain: 'tb_record_genre', same_restrain: 'tb_record_genre' },
);

const albums: [string, string, number[]][] = [
  ['城市日记', '写给每一个认真生活的人。', [11, 12, 13, 14]],
  ['山河入梦', '古老的旋律，年轻的心。', [3, 7, 17, 22]],
  ['霓虹之下', '夜幕降临，音乐开场。', [6, 18, 19, 23]],
  ['星光大道', '通往舞台的路，由歌声铺成。', [1, 5, 10, 24]],
];

export const tb_album = table(
  numbered(
    albums.map(([album_name, album_introduce, contain_record], i) => ({
      album_name,
      album_introduce,
      album_icon: `zj_${i + 1}`,
      album_quality: i + 3,
      actor_id: [2, 21, 20, 24][i],
      contain_record,
      zhuanshu_add: [5, 10, 15, 20, 25],
      promote_1: [1, 4],
      promote_2: [1, 8, 2, 50],
      promote_3: [1, 12, 2, 75],
      promote_4: [1, 16, 2, 100],
      promote_5: [1, 20, 2, 100],
      collect_reward1: [itemIds.diamond, 50 * (i + 1)],
      collect_reward2: [itemIds.starCoin, 20 * (i + 1)],
    })),
  ),
  {
    album_icon: 'ui/icon/{0}.jpg',
    actor_id: 'tb_artist',
    contain_record: 'tb_changpian',
    collect_reward1: 'pairs',
    collect_reward2: 'pairs',
  },
);

export const tb_musci_box = table(
  rows(6, (id) => ({
    name: ['木质音盒', '青铜音盒', '白银音盒', '黄金音盒', '水晶音盒', '星辰音盒'][id - 1],
    icon: `wp_${['drum', 'radio', 'musical-keyboard', 'trophy', 'crystal-ball', 'glowing-star'][id - 1]}`,
    star: id,
    time: 3600 * id,
    describe: '打开后可以获得歌曲碎片与训练道具。',
  })),
  { icon: 'ui/icon/{0}.png' },
);

export const tb_pingji = table(
  numbered(
    [1, 2, 3, 4, 5].flatMap((business_quality) =>
      [2, 3, 4, 5, 6, 7].map((star_quality) => ({
        business_quality,
        star_quality,
        pingji: Math.max(1, Math.min(5, star_quality - business_quality + 2)),
      })),
    ),
  ),
);

const adaptations = ['前奏改编', '副歌改编', '编曲改编', '和声改编'];

export const tb_cpgb_number = table(
  numbered(
    adaptations.flatMap((name, skill) =>
      [1, 2, 3, 4, 5].map((lv) => ({
        skill_id: skill + 1,
        lv,
        name,
        number: lv * 5 + skill,
        describe: '唱片销量提升{0}%',
      })),
    ),
  ),
);

export const tb_cpgb_star = table(
  numbered(
    adaptations.flatMap((name, skill) =>
      [0, 1, 2, 3, 4, 5].map((star) => ({
        skill_id: skill + 1,
        star,
        name,
        add: star * 4,
        cost: [itemIds.recordTicket, (star + 1) * 2],
      })),
    ),
  ),
  { cost: 'pairs' },
);

export const tb_gqhc_turntable = table(
  numbered(
    [1, 2, 3].flatMap((number) =>
      [0, 1, 2, 3, 4, 5].map((i) => ({
        number,
        add: [5, 10, 15, 20, 30, 50][i] * number,
        weight: [30, 25, 20, 15, 8, 2][i],
      })),
    ),
  ),
);
