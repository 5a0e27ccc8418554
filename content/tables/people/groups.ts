import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { artists } from './artists';

const { diamond, coin, disk, points, pen, ticket, goldenTicket } = itemIds;
const [VOICE, DANCE, WRITING, PITCH, CHARM] = [0, 1, 2, 3, 4];

/** The company founds its groups one after the other, in these districts. */
const openings = [1, 3, 5, 7];

export const tb_tt_config = table(
  rows(1, () => ({
    combination_open: openings,
    // Trainees and the district that brings them.
    practise_open: openings.flatMap((district, i) => [2 + i, district]).concat(6, 10),
    /** Diamonds for each place of a group. */
    open: [0, 50, 0, 50, 100, 200, 300, 400],
    // An item and its count for each group.
    cost: [diamond, 0, diamond, 100, diamond, 200, diamond, 300],
    rename: [diamond, 50],
    /** Fans without whom nobody can found a group. */
    fans: 1000,
  })),
  { rename: 'pairs' },
);

/** The two genres of each group. */
const genres = [
  [5, 3],
  [4, 2],
  [7, 1],
  [6, 8],
];
const groupIds = genres.map((_, i) => i + 1);

export const tb_tt_group = table(
  numbered(genres.map((type, i) => ({ type, photo_1: `tu_tt${i + 1}`, photo_2: `tu_tth${i + 1}` }))),
  {
    type: 'tb_record_genre',
    photo_1: 'ui/tuantizhaoshengban/{0}.jpg',
    photo_2: 'ui/tuantizhaoshengban/{0}.jpg',
  },
);

/** What a group must be able to do to leave each level. */
const abilities = [1500, 4500, 12_000, 25_000, 45_000, 75_000, 120_000, 200_000, 320_000, 500_000];

/** The levels of each group, with what it takes to rise from them. */
export const tb_tt_lv = table(
  numbered(
    groupIds.flatMap((type) =>
      abilities.map((ability, i) => ({
        type,
        ability,
        // From the sixth level on the company has to come along.
        type_limit: i < 5 ? 0 : 5 + 2 * (i - 4),
        // The second one is what the bond of its members adds to them in a recording, in hundredths of a per cent.
        effect: [1, 500 + 250 * i],
        // The window has room for two kinds, however many levels are taken at once.
        reward: i === 0 ? [] : [diamond, 20 * i, coin, 5000 * i],
      })),
    ),
  ),
  { type: 'tb_tt_group', reward: 'pairs' },
);

/** What comes with more and more of the artists who fit a group. */
export const tb_tt_collect = table(
  numbered([
    { progress: 20, reward: [coin, 5000] },
    { progress: 40, reward: [ticket, 2, coin, 10000] },
    { progress: 60, reward: [disk, 5, points, 50] },
    { progress: 80, reward: [goldenTicket, 1, pen, 5] },
    { progress: 100, reward: [goldenTicket, 3, diamond, 200, pen, 10] },
  ]),
  { reward: 'pairs' },
);

/** Friends and rivals of a group: together they make its members better. */
const bonds: readonly (readonly [group: number, name: string, members: string, ...add: number[]])[] = [
  [1, '放学后的天台', '沈星河 洛依依', VOICE, 120],
  [1, '同一个节拍', '米娅 周一鸣', WRITING, 160],
  [1, '返场三次的约定', '安可 程曜 沈星河', CHARM, 260],
  [1, '世界巡演的门票', '星野梦 程曜 洛依依 安可', VOICE, 600],
  [2, '车库里的第一首歌', '雷鸣 顾长歌', PITCH, 120],
  [2, '公路尽头', '叶知秋 周一鸣', WRITING, 160],
  [2, '冰与火', '冷月 雷鸣 夏奇', PITCH, 260],
  [2, '摇滚不死', '凌霄 夏奇 冷月 雷鸣', WRITING, 600],
  [3, '月下笛声', '顾长歌 云裳', PITCH, 200],
  [3, '深夜电台', '米娅 沈星河', VOICE, 120],
  [3, '千年一曲', '云裳 苍蓝 顾长歌', VOICE, 400],
  [3, '灵魂共振', '程曜 安可 米娅', PITCH, 300],
  [4, '草莓与黑咖啡', '唐果 冷月', DANCE, 160],
  [4, '次元之门', '苍蓝 唐果', CHARM, 200],
  [4, '舞池风暴', '雷鸣 夏奇 冷月', DANCE, 260],
  [4, '霓虹尽头', '凌霄 云裳 苍蓝', CHARM, 600],
];
const idOf = (name: string): number => {
  const place = artists.findIndex(([own]) => own === name);
  if (place < 0) throw new Error(`no artist "${name}"`);
  return place + 1;
};

export const tb_tt_interpersonal = table(
  numbered(
    bonds.map(([type, name, members, ...add]) => ({
      type,
      name,
      star_id: members.split(' ').map(idOf),
      add,
    })),
  ),
  { type: 'tb_tt_group', star_id: 'tb_artist' },
);

/** Names for whoever has no idea. */
const names =
  '星夜乐团 蓝色列车 柠檬汽水 午夜电波 风筝线 第七排 晴天娃娃 银河便车 橘子海 长街灯火 纸飞机 回声计划 小宇宙 薄荷糖 逆光少年 月球来信 光年之外 野火 白昼梦 两点一刻';

export const tb_tt_name = table(numbered(names.split(' ').map((name) => ({ name }))));
