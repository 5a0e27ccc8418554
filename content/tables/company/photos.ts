import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { diamond, coin } = itemIds;

/** The places of the photo album by region: what the photo is called, and the landscape that it shows. */
const regions: readonly [name: string, photos: readonly [name: string, landscape: string][]][] = [
  [
    '东部海岸',
    [
      ['江上日出', 'sunrise'],
      ['滨江灯火', 'bridge-at-night'],
      ['天台黄昏', 'cityscape-at-dusk'],
      ['万人体育场', 'stadium'],
    ],
  ],
  [
    '南部都市',
    [
      ['椰风海滩', 'beach-with-umbrella'],
      ['海上落日', 'sunset'],
      ['高楼丛林', 'cityscape'],
      ['孤岛之歌', 'desert-island'],
    ],
  ],
  [
    '西部高原',
    [
      ['大漠驼铃', 'desert'],
      ['雪山之巅', 'snow-capped-mountain'],
      ['高原星河', 'milky-way'],
      ['林间公路', 'national-park'],
    ],
  ],
  [
    '北部雪乡',
    [
      ['晨雾小城', 'foggy'],
      ['山村的清晨', 'sunrise-over-mountains'],
      ['冬夜繁星', 'night-with-stars'],
      ['篝火与帐篷', 'camping'],
    ],
  ],
  [
    '中部古城',
    [
      ['古城门下', 'japanese-castle'],
      ['湖边公园', 'national-park'],
      ['老桥夜色', 'bridge-at-night'],
      ['云中索道', 'mountain'],
    ],
  ],
  [
    '海岛风光',
    [
      ['潮起潮落', 'sunset'],
      ['沙滩音乐会', 'beach-with-umbrella'],
      ['火山脚下', 'volcano'],
      ['无人小岛', 'desert-island'],
    ],
  ],
];

/** Photos come in as many pieces as there are layouts for. */
const sizes = [3, 4, 6, 8];
/** What the pieces of a region's photos add to: one attribute, all, or all by per cent. */
const kinds = [(region: number) => region % 5, (region: number) => 5 + (region % 5), () => 10, () => 11];

export const photos = regions.flatMap(([, list], region) =>
  list.map(([name, landscape], i) => ({ name, landscape, region: region + 1, rank: i })),
);

/** What the company remembers of the places where it has sold its records. */
const memories = [
  '在这里，第一张唱片卖到了深夜。',
  '歌迷们举着灯牌，把整条街都照亮了。',
  '演出散场以后，所有人还在哼着副歌。',
  '这张照片，记录了全省最热闹的一天。',
];

export const tb_region_award = table(
  numbered(
    regions.map(([name], i) => ({
      country: 1,
      region_id: i + 1,
      name,
      banner: `tu_dq${i + 1}`,
      word: `tu_dqm${i + 1}`,
      award: [diamond, 100 + 50 * i, coin, 5000 * (i + 1)],
    })),
  ),
  { award: 'pairs', banner: 'ui/tujian_xp/{0}.jpg', word: 'ui/tujian_xp/{0}.png' },
);

export const tb_album_fragment = table(
  numbered(
    photos.map(({ name, region, rank }, i) => {
      const type_add = kinds[rank](region);
      const isPercent = type_add === 11 || (type_add > 4 && type_add < 10);
      return {
        name,
        photo: itemIds.photo + i + 1,
        country_id: 1,
        region,
        province: regions[region - 1][0],
        describe: `${name}。${memories[rank]}`,
        suipian: sizes[rank],
        up: Array.from({ length: sizes[rank] }, (_, piece) => (isPercent ? 1 : 5 * (piece + 1))),
        type_add,
        picture: `tu_xp${i + 1}`,
        quality: 2 + rank,
      };
    }),
  ),
  { photo: 'tb_item', picture: 'ui/xiangpian/{0}.jpg' },
);
