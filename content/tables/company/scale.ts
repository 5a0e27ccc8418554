import { itemIds } from '../ids';
import { STAGE as artistStage } from '../people/growth';
import { tutorLimit } from '../people/tutors';
import { wanted } from '../records/stage';
import { numbered, rows, table } from '../table';
import { priceAt } from './prices';

const { banknote, diamond, coin } = itemIds;
const sizes = ['工作室', '音乐社', '唱片行', '传媒公司', '娱乐集团', '环球音乐', '星际音乐'];
const steps = ['起步', '成长', '知名', '热门', '顶级'];

/** The company moves to the next premises at these scales. */
const premises = [
  [1, '梧桐街旧楼'],
  [3, '创意园小院'],
  [7, '滨江写字楼'],
  [14, '星光大厦'],
] as const;

/** The secretary calls from the new premises. */
const MOVED = 6;

/** How the company gets to the next scale: at once, by a contest of abilities, or against other bosses. */
const Way = { DIRECT: 0, CONTEST: 1, BOSSES: 2 } as const;
const wayOf = (id: number) => (id % 5 ? Way.DIRECT : id % 10 ? Way.CONTEST : Way.BOSSES);

/** From this scale on a company has many more artists than sing on a record. */
const MANY_ARTISTS = 7;

/** All artists together must be able to make good records at the next scale. The second one is for everybody. */
const abilityFor = (scale: number): number =>
  scale > 2 ? Math.round((scale < MANY_ARTISTS ? 12.5 : 25) * wanted(scale)) * 100 : 200;

const rivals = ['远方', '蓝海', '橙子', '麦田', '回声'].map((name) => `${name}娱乐`);

/** Another boss: artists as [artist, force, stars …] and a tutor as [tutor, force]. The second one is stronger. */
function boss(id: number, place: 1 | 2) {
  // Whoever is able enough for the next scale can beat both.
  const force = Math.round(Math.min(100 * id * id, 0.055 * abilityFor(id + 1)) * (place === 1 ? 1 : 1.5));
  return {
    artists: [0, 1, 2].flatMap((i) => [2 + ((id + 3 * i + place) % 20), force, 1 + (id % 5)]),
    tutor: [1 + (id % 8), force],
  };
}

/** The 35 scales that a company grows through. Each row tells what leads to the next one. */
export const tb_qiye = table(
  rows(35, (id) => {
    const scene = premises.filter(([scale]) => id >= scale).length;
    const [first, second] = [boss(id, 1), boss(id, 2)];
    const hasSecond = id >= 20;
    return {
      name: `${steps[(id - 1) % 5]}${sizes[Math.floor((id - 1) / 5)]}`,
      scene: premises[scene - 1][1],
      scene_lv: scene,
      show: `tu_qy${1 + Math.floor((id - 1) / 5)}`,
      gear: 1 + ((id - 1) % 5),
      limit: id < 3 ? id : (id - 1) * 3,
      condition: [1, abilityFor(id + 1), 2, 10 * id * id, 3, 3000 * id * id],
      type: wayOf(id),
      add_show: [5, 10 * id, 6, 5 * id, 8, id],
      // Two effects for each of the four departments, as [kind, value]; kind 0 is none.
      add_describe: [1, id, 0, 0, 2, id, 0, 0, 3, id, 0, 0, 4, 200 * id, 0, 0],
      award: [diamond, 50 + id * 10, coin, 1000 * id],
      award_erye: [diamond, 100 + id * 5, banknote, 5000 * id],
      characters: '对手心服口服地递上了合作意向书，还附赠了一份大礼！',
      phone: id > 1 && premises.some(([scale]) => scale === id) ? MOVED : 0,
      shangshi_add: 200 * id,
      match_head: `head_${id + 1}`,
      match_name: rivals[id % 5],
      match_nengli: 300 * id * id,
      match_type: [1, 2, 3, 4, 5].map((kind) => kind * 100 * id),
      match_show: [2 + (id % 10), 1 + (id % 8), 1 + (id % 16), 3 + (id % 10), 0],
      boss_head: [`npc_${1 + (id % 10)}`, `npc_${1 + ((id + 3) % 10)}`].slice(0, hasSecond ? 2 : 1).join('|'),
      boss_name: [rivals[id % 5], rivals[(id + 1) % 5]].slice(0, hasSecond ? 2 : 1).join('|'),
      boss_1: first.artists,
      boss_2: hasSecond ? second.artists : [],
      daoshi_1: first.tutor,
      daoshi_2: hasSecond ? second.tutor : [],
    };
  }),
  { award: 'pairs', award_erye: 'pairs', match_head: 'ui/q_head/{0}.jpg' },
);

const FANS = 4000;

/** What the simplest journey of a fan club costs. */
const journeyPrice = (scale: number): number => priceAt(scale, 200 * scale, 0.002);

export const tb_qiye_zonghe = table(
  rows(35, (id) => ({
    bumen_nengli: [0, 1, 3, 6, 10].map((part) => 100 * id * part),
    scb_reward_add: id,
    ggb_cost_decrease: journeyPrice(id) / 20_000,
    // What a fan club's journey costs, by its quality.
    xc_cost: [1, 1, 2, 3, 5, 8].map((part) => journeyPrice(id) * part),
    jp_worker: [0, 150, 300, 600, 1000].map((part) => part * id),
    // How able somebody must be for each grade of what he can do abroad.
    hwfx_worker: [0, 1, 2, 4, 8].map((part) => part * (60 + 20 * id)),
    staff_ability: 200 * id,
    cost_gold: priceAt(id, 100 * id, 0.002),
    gold_award: 2000 * id,
    daily_award: [diamond, 10 + id, coin, 500 * id, itemIds.training, 1 + Math.floor(id / 5)],
    lt_money_standard: 1000 * id,
    work_number: 2 + Math.floor(id / 6),
    dog_reward_max: [20, 10, 5, 5],
    // Core fans whom a journey brings an artist of low quality.
    base_core: 10 * id,
    // Fans whom trips can win for an artist of low quality, and who come after one.
    fans_top_base: FANS * id,
    base_value: 100 * id,
  })),
  { xc_cost: 'plain', dog_reward_max: 'plain', daily_award: 'pairs' },
);

/** Each district has this many company levels. */
const LEVELS = 5;

/** What districts are called: players know how far they are by their level. */
const districts = [
  '新手街区',
  '青年街区',
  '艺术街区',
  '时尚街区',
  '金融街区',
  '星光街区',
  '世界街区',
  '传奇街区',
];

export const tb_jiequ = table(
  rows(24, (id) => ({
    name: `${districts[Math.floor((id - 1) / 3)]}LV${1 + LEVELS * (id - 1)}`,
    type: 1 + Math.floor((id - 1) / 3),
    gear: 3 - ((id - 1) % 3),
    // How able somebody must be who sells records abroad.
    hwfx_worker_add: [1, 2, 4, 8].map((part) => part * (60 + 20 * id)),
    hwfx_renqi: 100 * id,
    // Districts that compete with each other in the award show.
    paihangbang_area: Math.ceil(id / 6),
  })),
);

export const tb_develop_jiequ = table(
  rows(24, (id) => ({
    // Fans whom records can win for an artist of low quality: as many as trips, since a company grows by a third faster.
    fans_top_base: FANS * Math.floor((4 * id) / 3),
  })),
);

export const tb_lv = table(
  rows(24 * LEVELS, (id) => {
    const jiequ = Math.ceil(id / LEVELS);
    return {
      name: `企业${id}级`,
      integral: 50 + id * 30 + id * id,
      upper: jiequ * LEVELS,
      jiequ,
      // Per cent that records sell more, and how far artists and tutors can come.
      lv_show: [1, Math.ceil((3 * id) / 5), 2, Math.min(artistStage * (jiequ + 1), 200), 3, tutorLimit(id)],
      duanwei_condition: id % LEVELS ? [] : [3, 300 * id, 10, Math.min(35, 1 + jiequ)],
      reward: [diamond, 20, coin, 200 * id],
    };
  }),
  { jiequ: 'tb_jiequ', reward: 'pairs' },
);

/**
 * Type, text, goal by district, how often it brings points, and the first district whose companies can do it. The type
 * tells the client where that is.
 */
const tasks: readonly [number, string, (district: number) => number, number, number][] = [
  [0, '录制{0}张{1}以上的唱片', () => 1, 5, 1],
  [1, '持续收益达到{0}/小时', (district) => 2000 * district * district, 1, 1],
  [2, '能力值达到{0}', (district) => 500 * district * district, 1, 1],
  [8, '为品牌代言追加{0}次预算', () => 2, 3, 2],
  [10, '寻找{0}位新员工', () => 1, 3, 2],
  [5, '完成{0}次后援会行程', () => 2, 3, 3],
  [9, '完成{0}次艺人通告', () => 3, 3, 3],
  [6, '参加{0}次全民选秀', () => 3, 3, 4],
];

/** What brings points for the company level in each district. */
export const tb_task_duanwei = table(
  numbered(
    Array.from({ length: 24 }, (_, i) => i + 1).flatMap((jiequ) =>
      tasks
        .filter(([, , , , from]) => jiequ >= from)
        .map(([type, describe, goal, time]) => ({
          jiequ,
          type,
          describe,
          number: goal(jiequ),
          time,
          reward: [itemIds.points, 20 * jiequ, coin, 100 * jiequ],
        })),
    ),
  ),
  { jiequ: 'tb_jiequ', reward: 'pairs' },
);

/** Five places for policies, one for each kind. */
export const tb_qiye_pos = table(rows(5, (id) => ({ type: id, open: [1, [2, 4, 6, 9, 12][id - 1]] })));

/**
 * Name, text, kind, what it adds to, by how many per cent, quality, and the scale that brings it: not before the place for
 * its kind opens. Pages name the policy that helps them by its number.
 */
const policies: readonly [string, string, number, number, number, number, number][] = [
  ['练习生计划', '录制时艺人属性提升{0}%', 1, 2, 3, 2, 2],
  ['选角慧眼', '录制时艺人属性提升{0}%', 2, 2, 4, 2, 4],
  ['名师带路', '录制时艺人属性提升{0}%', 1, 2, 6, 3, 5],
  ['先声夺人', '唱片首波销量提升{0}%', 3, 4, 8, 2, 6],
  ['精打细算', '场馆与媒体费用降低{0}%', 2, 5, 5, 3, 8],
  ['说走就走', '艺人动态涨粉提升{0}%', 4, 6, 5, 3, 9],
  ['商业嗅觉', '代言音乐币提升{0}%', 4, 7, 5, 3, 10],
  ['金牌谈判', '代言音乐币提升{0}%', 4, 7, 10, 4, 11],
  ['宣传攻势', '场馆与媒体费用降低{0}%', 3, 5, 8, 4, 13],
  ['为赛而生', '艺人参赛能力提升{0}%', 5, 10, 8, 4, 16],
  ['开门迎客', '艺人门店能力提升{0}%', 5, 11, 8, 5, 20],
  ['众志成城', '销售战奖励提升{0}%', 5, 12, 10, 5, 30],
];

export const tb_qiye_policy = table(
  numbered(
    policies.map(([name, desc, type, policy, number, quality, scale], i) => ({
      name,
      desc,
      type,
      policy,
      number,
      quality,
      show: `tu_zc${i + 1}`,
      open: [1, scale],
    })),
  ),
  { show: 'ui/laobanshi/{0}.jpg' },
);
