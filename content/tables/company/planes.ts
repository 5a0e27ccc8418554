import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { diamond, coin, banknote, disk, training, crystal, starStone, planePart, ticket } = itemIds;

/** Name, quality, the goods that it carries, what it costs, its privileges, and what is said of it. */
const planes: [string, number, number, number[], number[], string][] = [
  ['云雀号', 2, 2, [banknote, 5000], [], '小巧的螺旋桨飞机，清晨第一个起飞，唱着歌就到了。'],
  ['海鸥号', 2, 3, [diamond, 300], [1], '最爱沿着海岸线飞行，机舱里总有一股海盐味。'],
  ['信天翁号', 2, 3, [diamond, 400], [2], '张开翅膀就能滑翔半个地球，从不赶时间。'],
  ['游隼号', 3, 4, [diamond, 700], [1], '天上最快的邮差，签收单还没写完它已经回来了。'],
  ['金雕号', 3, 4, [diamond, 800], [3], '金色尾翼是它的招牌，塔台每次都想合影。'],
  ['白鹤号', 4, 4, [diamond, 1300], [1, 2], '优雅地穿过云层，连咖啡都不会洒。'],
  ['蓝鲸号', 4, 5, [diamond, 1500], [2, 3], '肚子里装得下一整支乐队和他们的音箱。'],
  ['彗星号', 5, 5, [diamond, 2600], [1, 4], '拖着长长的光尾巴，地面上的人都会许个愿。'],
  ['星舰号', 5, 6, [diamond, 3000], [3, 4], '据说它的导航图上，画着地球以外的演唱会。'],
];

/** The plane stands on the apron by the number of its `scene`. */
export const tb_tjp_plan = table(
  numbered(
    planes.map(([name, quality, have_load, buy_cost1, privilege, describe], i) => ({
      name,
      quality,
      photo: `tu_fj${i + 1}`,
      figure: `feiji${i + 1}`,
      scene: i + 1,
      have_load,
      privilege,
      describe,
      buy_cost1,
    })),
  ),
  {
    buy_cost1: 'pairs',
    photo: 'ui/tingjiping/{0}.png',
    privilege: 'tb_tjp_privilege.number',
    quality: 'tb_tjp_star.quality',
  },
);

const qualities = [2, 3, 4, 5];
const LEVELS = 30;

/** What a plane adds to every attribute of the artists at each of its levels, and what the next one takes. */
export const tb_tjp_step = table(
  numbered(
    qualities.flatMap((quality) =>
      Array.from({ length: LEVELS }, (_, i) => ({
        quality,
        total_attr: 5 * quality + 2 * (quality - 1) * i,
        cost: i + 1 < LEVELS ? [planePart, (quality - 1) * (i + 1)] : [],
      })),
    ),
  ),
  { cost: 'pairs' },
);

/** The same for its stars, from none on; each wants a level. */
export const tb_tjp_star = table(
  numbered(
    qualities.flatMap((quality) =>
      [0, 5, 10, 15, 20, 25].map((lv, star) => ({
        quality,
        lv,
        star,
        total_attr: 10 * quality * star,
        cost: star ? [planePart, 10 * (quality - 1) * star] : [],
      })),
    ),
  ),
  { cost: 'pairs' },
);

/** Name, effect in percent for each star, and what it does. Nothing comes of it without stars. */
const privileges: [string, number, string][] = [
  ['顺风飞行', 4, '飞行时间缩短{0}%'],
  ['贵宾服务', 20, '额外奖励增加{0}%'],
  ['货舱扩容', 10, '采购的物品增加{0}%'],
  ['幸运航线', 10, '返航时有{0}%的概率带回钻石'],
];

export const tb_tjp_privilege = table(
  numbered(
    privileges.flatMap(([name, percent, describe], i) =>
      [0, 1, 2, 3, 4, 5].map((star) => ({
        number: i + 1,
        name,
        photo: `tu_tq${i + 1}`,
        effect: star ? [percent * star] : [],
        describe: star ? describe.replace('{0}', `${percent * star}`) : '飞机升到1星后激活',
      })),
    ),
  ),
  { photo: 'ui/tingjiping/{0}.png' },
);

/** From a level of the plane on, the company needs one too. */
export const tb_tjp_levellimit = table(rows(5, (id) => ({ level: 5 * id, limit: 15 * id })));

type Goods = readonly [item: number, count: number];

/**
 * Name, quality, what opens it (1 the scale of the company, 2 a VIP level, 3 the board of the stock exchange, with the
 * value), the planes that may fly there, minutes, what may be sold there, and the present for every flight.
 */
const destinations: [string, number, number[], number[], number, Goods[], number[]][] = [
  [
    '音乐之都',
    2,
    [1, 1],
    [],
    30,
    [
      [coin, 800],
      [training, 4],
      [training + 1, 4],
      [disk, 1],
    ],
    [planePart, 10],
  ],
  [
    '海岛小镇',
    2,
    [1, 2],
    [],
    60,
    [
      [banknote, 3000],
      [training + 2, 4],
      [itemIds.pen, 3],
      [ticket, 1],
    ],
    [planePart, 15],
  ],
  [
    '雪山度假村',
    3,
    [1, 4],
    [],
    90,
    [
      [crystal, 10],
      [coin, 2500],
      [starStone, 2],
      [disk, 2],
    ],
    [planePart, 20],
  ],
  [
    '时尚之都',
    3,
    [1, 6],
    [4, 5, 6],
    120,
    [
      [itemIds.lightStick, 20],
      [training + 4, 3],
      [banknote, 8000],
      [ticket, 2],
    ],
    [planePart, 30],
  ],
  [
    '沙漠绿洲',
    4,
    [2, 3],
    [],
    180,
    [
      [itemIds.ink, 6],
      [itemIds.fineInk, 2],
      [crystal, 20],
      [coin, 6000],
    ],
    [planePart, 40],
  ],
  [
    '极光之城',
    4,
    [1, 8],
    [6, 7, 8],
    240,
    [
      [itemIds.tutorNotes, 10],
      [itemIds.searchTicket, 2],
      [starStone, 5],
      [disk, 4],
    ],
    [planePart, 55],
  ],
  [
    '黄金海岸',
    5,
    [1, 12],
    [],
    360,
    [
      [itemIds.carCoin, 300],
      [banknote, 25_000],
      [itemIds.starCoin, 60],
      [ticket, 4],
    ],
    [planePart, 80],
  ],
  [
    '环球金融城',
    5,
    [3, 2],
    [8, 9],
    480,
    [
      [diamond, 30],
      [coin, 20_000],
      [itemIds.file, 60],
      [disk, 8],
    ],
    [planePart, 110],
  ],
];

export const tb_tjp_map = table(
  numbered(
    destinations.map(([name, quality, open, have_load, time, goods, extra_reward]) => ({
      name,
      quality,
      open,
      have_load,
      time,
      reward_show: goods.map(([item]) => item),
      // How many of each a merchant has at least.
      reward_num: goods.map(([, count]) => count),
      extra_reward,
    })),
  ),
  { reward_num: 'plain', have_load: 'tb_tjp_plan', reward_show: 'tb_item', extra_reward: 'pairs' },
);
