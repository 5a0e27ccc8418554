import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { lightStick, diamond, coin } = itemIds;

/** Business maps, the busiest first. Each has the same ten kinds of venues. */
const maps = [
  '中央大道',
  '明珠广场',
  '金融街',
  '星光商圈',
  '音乐谷',
  '老城门',
  '大学城',
  '电视塔',
  '滨江路',
  '会展中心',
  '钟楼广场',
  '花园街',
  '港湾码头',
  '天桥南',
  '文创园',
  '湖心岛',
  '火车站前',
  '民国老街',
  '体育公园',
  '灯塔海岸',
  '枫林镇',
  '温泉小镇',
  '竹海山庄',
  '云顶雪场',
  '葡萄酒庄',
  '向日葵田',
  '风车村',
  '星空营地',
  '月牙沙滩',
  '小桥人家',
];
const LOOKS = 5;
const VENUES = 10;

/** From the smallest to the largest: what they earn in a minute, and what they add to the income of the guild. */
const venues: readonly (readonly [name: string, earns: number, add: number])[] = [
  ['露天舞台', 2, 0],
  ['唱片街', 2, 0],
  ['大篷剧场', 3, 10],
  ['驻唱酒吧', 3, 10],
  ['演播大厅', 4, 20],
  ['歌剧院', 4, 20],
  ['钢琴音乐厅', 5, 30],
  ['星光剧场', 6, 40],
  ['体育馆', 7, 50],
  ['环球大舞台', 8, 100],
];
/** What the artists of the smallest venue can do together, and how much more those of the next. */
const [EASIEST, HARDER] = [3000, 1.49];

/** Two digits that the player can remember. */
function rounded(value: number): number {
  const step = 10 ** (Math.floor(Math.log10(value)) - 1);
  return Math.round(value / step) * step;
}

export const tb_business_map = table(
  rows(maps.length, (id) => ({ map_name: maps[id - 1], map_asset: `bg_yc${1 + ((id - 1) % LOOKS)}` })),
  { map_asset: 'ui/shangyeyanchu1/{0}.jpg' },
);

/** The venues of all maps. The first of each map is the smallest, the others stand elsewhere on every map. */
export const tb_normal_business = table(
  rows(VENUES * maps.length, (id) => {
    const [map, place] = [Math.ceil(id / VENUES), (id - 1) % VENUES];
    const level = place === 0 ? 1 : 2 + ((place - 1 + 2 * map) % (VENUES - 1));
    const [name, earns, add_award] = venues[level - 1];
    const rush = 1 + (0.3 * (maps.length - map)) / (maps.length - 1);
    return {
      name,
      lv: `${level}级`,
      level,
      assest: `cg${level}`,
      add_award,
      keep_award: [lightStick, earns],
      map_id: map,
      // Whoever performs there when no company does.
      force: rounded(EASIEST * HARDER ** (level - 1) * rush),
    };
  }),
  { assest: 'ui/shangyeyanchu1/{0}.png', map_id: 'tb_business_map', keep_award: 'pairs' },
);

/** What it takes to have another show at the same time: nothing, a district, or a VIP level. */
export const tb_business_theme = table(numbered([{ limit: [0, 0] }, { limit: [2, 5] }, { limit: [1, 3] }]));

const longer = (hours: number) => `演出时间延长<span style='color:#e8680c'>${hours}小时</span>`;

/** Row n makes a show n hours longer. */
export const tb_business_addtime = table(
  numbered([
    { name: '加演一场', describe: longer(1), buy_limit: 5, cost: [diamond, 20] },
    { name: '连演两场', describe: longer(2), buy_limit: 3, cost: [diamond, 35] },
  ]),
  { cost: 'pairs' },
);

/** How many shows of a day bring a gift, and when the shop has other goods. */
export const tb_business_fight_config = table(
  numbered([
    {
      times_num: 5,
      times_reward: [lightStick, 100, diamond, 20, coin, 3000],
      refresh_shop: [diamond, 20],
      shop_refresh_time: [0, 12, 18],
    },
  ]),
  { times_reward: 'pairs', refresh_shop: 'pairs' },
);
