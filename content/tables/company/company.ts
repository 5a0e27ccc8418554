import { DAY, MINUTE } from '../../../src/core/time';
import { furnitureAt } from '../../map/offices';
import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';
import { GROWN, priceAt } from './prices';

const { banknote, diamond, coin } = itemIds;
/** Buildings by id; a type above 0 makes one a department with levels. */
const buildings: [name: string, type: number, about: string][] = [
  ['录音室', 1, '录制唱片的地方，一切从这里开始！'],
  ['公关部', 2, '维系粉丝，让更多人认识公司的艺人。'],
  ['市场部', 3, '把录好的唱片发行出去，赚取钞票。'],
  ['商务部', 4, '为艺人洽谈代言和商务合作。'],
  ['接待处', 0, '欢迎每一位来访的客人。'],
  ['练习室', 5, '艺人们在这里组团、排练。'],
  ['老板室', 6, '规划公司的未来，提升企业规模。'],
  ['停车场', 0, '停放公司的每一辆座驾。'],
  ['企业之森', 0, '和公司一起成长的大树。'],
  ['人事部', 7, '管理公司的人才与资源。'],
  ['证交所', 8, '公司上市，从这里敲钟。'],
  ['喷泉广场', 0, '忙碌之余歇一歇的好地方。'],
  ['露天舞台', 0, '每个周末都有新人登台。'],
  ['池塘公园', 0, '写歌找灵感的好去处。'],
  ['停机坪', 0, '派私人飞机去世界各地采购。'],
];

export const tb_bumen = table(
  rows(buildings.length, (id) => {
    const [name, type, bm_name] = buildings[id - 1];
    return { name, bm_name, type };
  }),
  { id: 'ui/jianshe/tu_jz{0}.png' },
);

/** A level has paid for itself after so many minutes: not quite two days. */
const PAYBACK = (1.75 * DAY) / MINUTE;

export const tb_bumen_lv = table(
  rows(100, (id) => {
    const scale = (id + 2) / 3;
    const price = priceAt(scale, 300 * id + 40 * id * id, 0.025);
    return {
      // Of the next level: an item and its count, and the company scale.
      cost: [banknote, price],
      limit: Math.floor(scale),
      // What the next level brings.
      reward: Math.max(2 + id, Math.round(price / PAYBACK)),
      ability: 20 + 10 * id,
    };
  }),
  { cost: 'pairs' },
);

/** How far a department is with its next star, in per cent. */
const starSteps = [10, 25, 40, 55, 70, 85, 100];

/** Behind these each extension takes much more than the one before: the last ones are for the largest companies. */
const EARLY = 20;

export const tb_bumen_build = table(
  rows(35, (id) => {
    const scale = (id + 1) / 2;
    const price = priceAt(scale, 2000 * id, 0.25 * 1.65 ** Math.max(id - EARLY, 0));
    const cost = [banknote, price];
    return {
      star: Math.ceil(id / starSteps.length),
      // Per cent of the way to the next star; 100 takes it.
      proportion: starSteps[(id - 1) % starSteps.length],
      // The company scale that the next extension takes. Grown companies are held up by its price alone.
      limit: Math.min(Math.ceil(id / 2), GROWN),
      cost1: cost,
      cost2: cost,
      cost3: cost,
      cost4: cost,
      add_1: 500 * id,
      add_2: 100 + 5 * id,
      // [kind, thousandths of the usual reward]
      add_3: [1, 1000 + 10 * id],
      add_4: 10 * id,
      // Banknotes in a minute, later a thousandth of the price each day, and ability that this extension has brought.
      reward: Math.max(5 * id, Math.round(price / 1000 / (DAY / MINUTE))),
      ability: 50 * id,
    };
  }),
  { cost1: 'pairs', cost2: 'pairs', cost3: 'pairs', cost4: 'pairs' },
);

export const tb_hud_output = table(
  numbered(
    [
      ['老板，咖啡机坏了，大家都没精神……', '换新的|喝茶吧', coin],
      ['老板，我写了一首歌，想请您听听！', '现在就听|晚点再说', itemIds.points],
      ['老板，隔壁公司想挖我过去。', '涨工资|祝你好运', banknote],
      ['老板，今天是我的生日！', '买蛋糕|唱生日歌', diamond],
      ['老板，客户说合同想再商量一下。', '一起去谈|坚持原价', itemIds.contract],
    ].map(([describe, content, item]) => ({ describe, content, show: [item as number, 10] })),
  ),
  { show: 'pairs' },
);

const { floor } = Math;
const stands = ['绿植', '影音', '茶点', '乐器', '书架'];
const grades = ['原木', '青春', '海洋', '幻彩', '黄金'];

/** Five places in each department, and five grades of furniture for each place. */
export const tb_zhuangxiu = table(
  rows(4 * 5 * 5, (id) => {
    const [type, pos, lv] = [1 + floor((id - 1) / 25), 1 + (floor((id - 1) / 5) % 5), 1 + ((id - 1) % 5)];
    const scale = 1 + (lv - 1) * 5;
    return {
      // Type of the department in which it can stand, and the place there, counted from 1.
      build_type: type,
      pos,
      // How it looks on the map.
      lv,
      quality: lv,
      name: `${grades[lv - 1]}${stands[furnitureAt(type, pos) - 1]}角`,
      // Its picture in the shop.
      show: `f${furnitureAt(type, pos)}_${lv}`,
      // The company scale and the board of the stock exchange that it takes.
      open: [scale, 0],
      // An item and its count; without one it is not for sale.
      cost: lv > 3 ? [diamond, 100 * (lv - 2)] : [banknote, priceAt(scale, 1000 * pos, 0.015 * pos)],
      // Banknotes that it earns in a minute, and per cent more where it stands.
      add: 5 * lv * pos,
      add_show: lv * pos,
    };
  }),
  { cost: 'pairs', build_type: 'tb_bumen.type' },
);

export const tb_zhuangxiu_lv = table(
  numbered(
    [1, 2, 3, 4].flatMap((type) =>
      Array.from({ length: 20 }, (_, lv) => ({
        type,
        lv: 1 + lv,
        limit: 1 + lv,
        cost: [banknote, priceAt(1 + lv, 800 * (lv + 1), 0.08)],
        add: 10 * (lv + 1),
      })),
    ),
  ),
  { cost: 'pairs', type: 'tb_bumen.type' },
);

export const tb_zhuangxiu_label = table(
  numbered(
    [1, 2, 3, 4].flatMap((type) =>
      stands.map((_, place) => ({ type, place, name: stands[furnitureAt(type, place + 1) - 1] })),
    ),
  ),
  { type: 'tb_bumen.type' },
);

const growth = ['种子', '幼苗', '小树', '大树', '果树'];

export const tb_tree = table(
  numbered(
    [1, 2, 3].flatMap((quality) =>
      growth.map((name, i) => ({
        quality,
        name,
        water: i * 25,
        show: `sz${quality}_${i + 1}`,
        pluck_reward_1: [diamond, 10 * quality, coin, 500 * quality],
        pluck_reward_2: [coin, 200 * quality],
      })),
    ),
  ),
  { pluck_reward_1: 'pairs', pluck_reward_2: 'pairs' },
);
