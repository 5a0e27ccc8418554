import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

const { banknote, diamond, coin } = itemIds;
const sizes = ['工作室', '音乐社', '唱片行', '传媒公司', '娱乐集团', '环球音乐', '星际音乐'];
const steps = ['起步', '成长', '知名', '热门', '顶级'];

/** The 35 sizes that a company grows through; every tenth moves it to a larger site. */
export const tb_qiye = table(
  rows(35, (id) => ({
    name: `${steps[(id - 1) % 5]}${sizes[Math.floor((id - 1) / 5)]}`,
    scene: 1 + Math.floor((id - 1) / 9),
    scene_lv: 1 + Math.floor((id - 1) / 9),
    show: `tu_qy${1 + Math.floor((id - 1) / 9)}`,
    gear: 1 + ((id - 1) % 5),
    limit: 1 + (id - 1) * 3,
    condition: [1, 500 * id * id, 2, 20 * id * id, 3, 5000 * id * id],
    type: id % 5 ? 0 : 1,
    add_show: [1, id * 2, 2, id],
    add_describe: ['录音室评分提升{0}%', '企业效益提升{0}%'].join('|'),
    award: [diamond, 50 + id * 10, coin, 1000 * id],
    phone: 0,
    shangshi_add: id,
    match_head: `head_${id + 1}`,
    match_name: `${['远方', '蓝海', '橙子', '麦田', '回声'][id % 5]}娱乐`,
    match_nengli: 600 * id * id,
    match_type: [1, 2, 3, 4, 5].map((kind) => kind * 100 * id),
    match_show: [2 + (id % 10), 1 + (id % 8), 1 + (id % 16), 3 + (id % 10), 0],
  })),
  { award: 'pairs', match_head: 'ui/q_head/{0}.jpg' },
);

export const tb_qiye_zonghe = table(
  rows(35, (id) => ({
    bumen_nengli: 10 * id,
    scb_reward_add: id,
    ggb_cost_decrease: Math.min(30, id),
    xc_cost: [banknote, 500 * id],
    jp_worker: 300 * id,
    hwfx_worker: 400 * id,
    staff_ability: 200 * id,
    cost_gold: 100 * id,
    gold_award: [banknote, 2000 * id],
    daily_award: [diamond, 10 + id],
    lt_money_standard: 1000 * id,
    work_number: 2 + Math.floor(id / 6),
    dog_reward_max: [20, 10, 5, 5],
    base_core: 100 * id,
  })),
  { xc_cost: 'pairs', gold_award: 'pairs', daily_award: 'pairs' },
);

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
    name: `${districts[Math.floor((id - 1) / 3)]}${['三段', '二段', '一段'][(id - 1) % 3]}`,
    type: 1 + Math.floor((id - 1) / 3),
    gear: 3 - ((id - 1) % 3),
    hwfx_worker_add: id,
    hwfx_renqi: 100 * id,
    paihangbang_area: 1 + Math.floor(id / 6),
  })),
);

export const tb_lv = table(
  rows(120, (id) => ({
    name: `企业${id}级`,
    integral: 50 + id * 30 + id * id,
    upper: 120,
    jiequ: 1 + Math.floor((id - 1) / 5),
    lv_show: [1, id, 2, 10 + id, 3, 10 + id],
    duanwei_condition: [1, 500 * id, 10, Math.min(35, 1 + Math.floor(id / 4))],
    reward: [diamond, 20, coin, 200 * id],
  })),
  { jiequ: 'tb_jiequ', reward: 'pairs' },
);

/** Buildings by id; a type above 0 makes one a department with levels. */
const buildings: [string, number][] = [
  ['录音室', 1],
  ['公关部', 2],
  ['发行部', 3],
  ['商务部', 4],
  ['接待处', 0],
  ['练习室', 5],
  ['老板室', 6],
  ['停车场', 0],
  ['企业之森', 0],
  ['人事部', 7],
  ['证交所', 8],
  ['喷泉广场', 0],
  ['露天舞台', 0],
  ['池塘公园', 0],
  ['停机坪', 0],
];

export const tb_bumen = table(
  rows(buildings.length, (id) => ({
    name: buildings[id - 1][0],
    bm_name: buildings[id - 1][0],
    type: buildings[id - 1][1],
  })),
);

export const tb_bumen_lv = table(
  rows(100, (id) => ({ cost: [banknote, 300 * id + 40 * id * id], limit: 1 + Math.floor((id - 1) / 3) })),
  { cost: 'pairs' },
);

export const tb_bumen_build = table(
  rows(20, (id) => {
    const cost = [banknote, 2000 * id];
    return {
      star: Math.floor(id / 4),
      proportion: 25 * (((id - 1) % 4) + 1),
      limit: 1 + id,
      cost1: cost,
      cost2: cost,
      cost3: cost,
      cost4: cost,
      add_1: id * 2,
      add_2: id * 2,
      add_3: id * 2,
      add_4: id * 2,
      reward: [diamond, 10],
      ability: 50 * id,
    };
  }),
  { cost1: 'pairs', reward: 'pairs' },
);

const policies: [string, string, number][] = [
  ['加班有奖', '部门能力提升{0}%', 1],
  ['零食畅吃', '员工状态恢复提升{0}%', 1],
  ['练习生计划', '艺人属性提升{0}%', 2],
  ['名师带路', '导师属性提升{0}%', 2],
  ['宣传攻势', '唱片首日销量提升{0}%', 3],
  ['粉丝福利', '粉丝增长提升{0}%', 3],
  ['精打细算', '部门升级费用降低{0}%', 4],
  ['开源节流', '企业效益提升{0}%', 4],
  ['出海计划', '海外发行收益提升{0}%', 5],
  ['商业嗅觉', '商业演出收益提升{0}%', 5],
];

export const tb_qiye_policy = table(
  rows(policies.length, (id) => {
    const [name, desc, type] = policies[id - 1];
    return {
      name,
      desc,
      type,
      number: 3 + (id % 4) * 2,
      policy: id,
      quality: 2 + (id % 4),
      show: `tu_zc${id}`,
      open: [1, id],
    };
  }),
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
const stands = ['绿植', '影音', '茶点', '乐器', '书架', '荣誉', '玩具', '收藏'];
const grades = ['原木', '青春', '海洋', '幻彩', '黄金'];

/** Eight places in each department, and five grades of furniture for each place. */
export const tb_zhuangxiu = table(
  rows(4 * 8 * 5, (id) => {
    const [type, pos, lv] = [1 + floor((id - 1) / 40), 1 + (floor((id - 1) / 5) % 8), 1 + ((id - 1) % 5)];
    return {
      build_type: type,
      pos,
      lv,
      quality: lv,
      name: `${grades[lv - 1]}${stands[pos - 1]}角`,
      show: `f${pos}_${lv}`,
      open: [1 + (lv - 1) * 5, 0],
      cost: lv > 3 ? [diamond, 100 * (lv - 2)] : [banknote, 1000 * lv * pos],
      add: 5 * lv * pos,
      add_show: `效益+${5 * lv * pos}/分`,
    };
  }),
  { cost: 'pairs' },
);

export const tb_zhuangxiu_lv = table(
  numbered(
    [1, 2, 3, 4].flatMap((type) =>
      Array.from({ length: 20 }, (_, lv) => ({
        type,
        lv,
        limit: 1 + lv,
        cost: [banknote, 800 * (lv + 1)],
        add: 10 * (lv + 1),
      })),
    ),
  ),
  { cost: 'pairs' },
);

export const tb_zhuangxiu_label = table(
  numbered(
    [1, 2, 3, 4].flatMap((type) => [0, 1, 2, 3, 4].map((place) => ({ type, place, name: stands[place] }))),
  ),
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
        pluck_reward_1: i === 4 ? [diamond, 10 * quality, coin, 500 * quality] : [],
        pluck_reward_2: i === 4 ? [coin, 200 * quality] : [],
      })),
    ),
  ),
  { pluck_reward_1: 'pairs', pluck_reward_2: 'pairs' },
);

export const tb_shangshi_run = table(
  rows(10, (id) => ({
    name: `${['新三板', '创业板', '中小板', '主板', '蓝筹板'][floor((id - 1) / 2)]}${id % 2 ? '·初' : '·终'}`,
    icon: `tu_gb${id}`,
    condition: 10_000 * id * id,
    limit: [10_000 * (id - 1) ** 2, 10_000 * (id + 1) ** 2],
    personnel_add: [10, 5, 50, 3],
    effect: id * 5,
    describe: '上市等级越高，企业效益越高',
    describe_rise: `企业效益提升${id * 5}%`,
  })),
);
