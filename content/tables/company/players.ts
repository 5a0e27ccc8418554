import { faces } from '../../pictures/faces';
import { itemIds } from '../ids';
import { firstArtists } from '../people/firstArtists';
import { numbered, rows, table } from '../table';

export const tb_frame = table(
  rows(5, (id) => ({ name: ['默认', '音符', '花环', '霓虹', '皇冠'][id - 1], picture: `tu_txk${id}` })),
);

/** The codes that the chat turns into faces. */
const codes = [
  '微笑',
  '大笑',
  '色',
  '星星眼',
  '飞吻',
  '调皮',
  '酷',
  '思考',
  '得意',
  '白眼',
  '害羞',
  '可怜',
  '流泪',
  '大哭',
  '生气',
  '骂人',
  '炸了',
  '庆祝',
  '睡觉',
  '流口水',
  '学霸',
  '嘘',
  '财迷',
  '抱抱',
  '小丑',
  '鬼',
  '赞',
  '鼓掌',
  '拜托',
  '爱心',
  '礼花',
  '玫瑰',
];

export const tb_expression = table(rows(faces.length, (id) => ({ word: `[${codes[id - 1]}]` })));

const family = '林 苏 沈 江 顾 陆 叶 白 许 秦 夏 宋 唐 乔 温 季'.split(' ');
const men = '星辰 子轩 一鸣 浩然 书远 知行 乐天 北川 向阳 景行 云帆 清和 予安 慕白 天佑 凌风'.split(' ');
const women = '雨桐 诗涵 若曦 语嫣 可心 梦瑶 知夏 念念 清欢 晚晴 初雪 星瑶 佳音 悠然 安宁 月笙'.split(' ');

/** Parts of names for whoever lets chance decide. */
export const tb_name = table(
  rows(family.length, (id) => ({
    family_name: family[id - 1],
    name_male: men[id - 1],
    name_female: women[id - 1],
  })),
);

export const tb_init = table(
  numbered([
    {
      star: firstArtists.map(([artist]) => artist),
      // What the first award show brings.
      first_pingjiang: [itemIds.diamond, 100, itemIds.coin, 10_000, itemIds.disk, 3],
      item: [itemIds.diamond, 100, itemIds.coin, 2000, itemIds.disk, 5],
    },
  ]),
  { star: 'tb_artist', first_pingjiang: 'pairs', item: 'pairs' },
);

const { banknote, carCoin } = itemIds;

const cars = ['小红车', '探险家', '城市之光', '出租之王', '风之子', '大家庭'];

const carTexts = [
  '小巧灵活，最适合在街头巷尾跑通告。',
  '翻山越岭，把演唱会带到任何地方。',
  '流线车身，在城市的霓虹下闪闪发光。',
  '全城都认识它，粉丝一招手就停下来。',
  '引擎一响，风都追不上它！',
  '装得下整支乐队，还有所有人的行李。',
];

export const tb_car = table(
  rows(cars.length, (id) => ({
    name: cars[id - 1],
    describe: carTexts[id - 1],
    icon: `car_${id}`,
    photo: `car_${id}`,
    // From above, and how far its exhaust is from its tail.
    photo_1: `car_${id}_1`,
    eff_pos: 0,
    quality: 1 + Math.min(5, id),
    grade: Math.min(5, id),
    // What it raises of an artist, and by how much at first.
    attr: [0, 1, 2, 3, 4].filter((type) => (type + id) % 5 < 1 + Math.ceil(id / 2)),
    attr_var: 50 * id,
    // Each takes two of the kind before it.
    synthesis: 1,
    synthesis_item: id > 1 ? [itemIds.car + id - 1, 2, carCoin, 100 * id] : [carCoin, 400],
    // Parts that can be refitted.
    refit: [0, 1, 2, 3, 4].slice(0, 2 + Math.floor(id / 2)),
    level_limit: 30,
    profit: [carCoin, 20 * id],
    // Races in a day.
    times: 3,
  })),
  {
    icon: 'ui/icon/{0}.png',
    photo: 'maps/map_item/{0}.png',
    photo_1: 'ui/chezi/{0}.png',
    synthesis_item: 'pairs',
    profit: 'pairs',
  },
);

export const tb_car_lv = table(
  rows(30, (id) => ({ level_limit: 2 * id, car_cost: [carCoin, 20 * id], attr: 10 + 2 * id })),
  { car_cost: 'pairs' },
);
export const tb_car_refit = table(
  rows(10, (id) => ({
    icon: `tu_gz${id}`,
    bar_icon: `tu_gzt${Math.ceil(id / 2)}`,
    refit_cost: [carCoin, 50 * id],
    refit_attr: [2 * id, 2 * id, id],
    refit_master: id,
  })),
  { icon: 'ui/qiangchewei_ty/{0}.png', bar_icon: 'ui/qiangchewei_ty/{0}.png', refit_cost: 'pairs' },
);
/** What each part of a car raises, and how many races a day has. */
export const tb_car_config = table(
  numbered([
    {
      join_times: 5,
      add_attr0: [0, 1, 2],
      add_attr1: [1, 2, 3],
      add_attr2: [2, 3, 4],
      add_attr3: [3, 4, 0],
      add_attr4: [4, 0, 1],
    },
  ]),
);

const grades = ['新手车队', '街头车队', '职业车队', '明星车队', '传奇车队'];

/** What the dealer offers a racing team of each grade: item, count, and how many a day. */
export const tb_rank = table(
  rows(grades.length, (id) => ({
    name: grades[id - 1],
    rank_picture: `tu_scdj${id}`,
    name_picture: `${id}`,
    car_shop1: [itemIds.car + id, 1, 2],
    car_shop2: [itemIds.car + id + 1, 1, 1],
    car_shop3: [itemIds.training + 2, 10 * id, 3],
    car_shop4: [itemIds.training, 20 * id, 1],
    // How many races of a day bring a gift.
    day_condition: 3,
    day_award: [itemIds.carCoin, 50 * id, itemIds.diamond, 10 * id],
    // What the next grade takes: points, and what all cars can do together; `need_car` of them must be that strong for a hint.
    integral: 300 * id * id,
    need_car: 1,
    nedd_attr: 400 * 2 ** (id - 1),
    reward:
      id < grades.length ? [itemIds.carCoin, 300 * id, itemIds.diamond, 50 * id, banknote, 10_000 * id] : [],
    // What each place brings.
    add_integral1: 60 + 10 * id,
    add_integral2: 30 + 5 * id,
    add_integral3: 10,
    add_integral4: -5 * (id - 1),
    open_parking: 0,
  })),
  { day_award: 'pairs', reward: 'pairs', open_parking: 'tb_parking' },
);

/** The halls of the showroom: what they earn by themselves, and by how much they raise what a car earns there. */
export const tb_parking = table(
  rows(5, (id) => ({
    name: `${'一二三四五'[id - 1]}号展厅`,
    basics: 50 * id,
    multiple: 100 + 20 * id,
    // Who can rent it: 1 asks for a district, 2 for a VIP level, 3 for the grade of the racing team.
    limit: [0, 0, 1, 1, 2][id - 1],
    limit_val: [0, 0, 3, 4, 5][id - 1],
    open_cost: [banknote, 200_000 * id],
    background: `tu_zt${id}`,
    background_lock: `tu_zt${id}_1`,
    banner: `tu_hf${id}`,
    icon_rail0: `tu_zw${id}`,
    icon_rail1: `tu_zw${id}`,
    icon_rail2: `tu_zw${id}`,
    icon_rail3: `tu_zw${id}`,
  })),
  {
    open_cost: 'pairs',
    background: 'ui/qiangchewei_qczl/{0}.jpg',
    background_lock: 'ui/qiangchewei_qczl/{0}.jpg',
    banner: 'ui/qiangchewei_qczl/{0}.jpg',
    icon_rail0: 'ui/qiangchewei_qczl/{0}.png',
    icon_rail1: 'ui/qiangchewei_qczl/{0}.png',
    icon_rail2: 'ui/qiangchewei_qczl/{0}.png',
    icon_rail3: 'ui/qiangchewei_qczl/{0}.png',
  },
);

/**
 * Ten ways in which a race can go. In each, the first of the four is likely to win: how fast he is, and what waits at his
 * three markers (1 a rush, 2 a skid, 3 ice).
 */
const races: readonly (readonly (readonly [speed: number, buff1: number, buff2: number, buff3: number])[])[] =
  [
    [
      [790, 1, 0, 1],
      [960, 0, 0, 0],
      [830, 1, 0, 0],
      [810, 1, 0, 0],
    ],
    [
      [900, 0, 0, 1],
      [840, 0, 1, 0],
      [830, 1, 0, 0],
      [810, 1, 0, 0],
    ],
    [
      [1210, 0, 2, 1],
      [1270, 0, 3, 0],
      [820, 0, 1, 0],
      [920, 0, 0, 0],
    ],
    [
      [1310, 0, 3, 0],
      [780, 1, 0, 1],
      [1250, 0, 2, 0],
      [920, 0, 0, 0],
    ],
    [
      [1310, 0, 2, 0],
      [1280, 0, 2, 0],
      [940, 0, 0, 0],
      [810, 1, 0, 0],
    ],
    [
      [900, 0, 0, 1],
      [840, 0, 1, 0],
      [1240, 0, 3, 0],
      [1210, 0, 2, 0],
    ],
    [
      [1310, 0, 3, 0],
      [1120, 1, 3, 0],
      [940, 0, 0, 0],
      [920, 0, 0, 0],
    ],
    [
      [850, 0, 1, 0],
      [1270, 2, 0, 0],
      [820, 0, 1, 0],
      [920, 0, 0, 0],
    ],
    [
      [900, 0, 0, 1],
      [1270, 2, 0, 0],
      [1230, 2, 0, 0],
      [800, 0, 1, 0],
    ],
    [
      [1290, 2, 0, 0],
      [740, 1, 1, 0],
      [820, 0, 1, 0],
      [920, 0, 0, 0],
    ],
  ];

export const tb_match = table(
  numbered(
    races.flatMap((starters, i) =>
      starters.map(([speed, buff1, buff2, buff3]) => ({ type: i + 1, speed, buff1, buff2, buff3 })),
    ),
  ),
);
