import { priceAt } from '../company/prices';
import { itemIds } from '../ids';
import { numbered, table } from '../table';

const { banknote, coin, diamond, pen } = itemIds;
const [STUDIO, RELATIONS, MARKETING, BUSINESS] = [1, 2, 3, 4];

/** Name, quality from 2 to 7, the department where somebody can serve, whether it is a woman, and who that is. */
export const staff: readonly (readonly [string, number, number, boolean, string])[] = [
  ['小赵', 2, STUDIO, true, '刚毕业的录音助理，耳机从不离身，泡面从不离手。'],
  ['阿珍', 2, RELATIONS, true, '笑容是她的名片，全城的前台都认识她。'],
  ['老李', 2, MARKETING, false, '跑遍每一家唱片行，鞋底换了八双。'],
  ['小胖', 2, BUSINESS, false, '谈生意先谈吃的，朋友遍天下。'],
  ['钱多多', 3, BUSINESS, true, '一分钱掰成两半花，另一半还能再赚一分。'],
  ['孙晓晓', 3, RELATIONS, true, '化妆箱里藏着一百种心情。'],
  ['周全', 3, MARKETING, false, '计划做到第十二版，连下雨都有预案。'],
  ['吴忧', 3, STUDIO, true, '天大的杂音，到了吴忧手里都变得温柔。'],
  ['郑好', 4, MARKETING, false, '总在正好的时间，出现在正好的地方。'],
  ['冯调', 4, STUDIO, false, '能听出空调和钢琴差了半个音。'],
  ['楚天阔', 4, RELATIONS, false, '镜头后的诗人，一张照片胜过千言万语。'],
  ['魏来', 4, BUSINESS, false, '他口中的“将来”，往往下个月就实现了。'],
  ['蒋不停', 5, RELATIONS, true, '一开口就停不下来，听的人也不想让她停。'],
  ['韩笑', 5, STUDIO, true, '金牌作曲人，旋律总在冲咖啡时冒出来。'],
  ['杨帆', 5, MARKETING, false, '只要有风，就能把唱片卖到海的那一边。'],
  ['金算盘', 5, BUSINESS, false, '珠子一响，黄金万两。'],
  ['顾知音', 6, STUDIO, true, '业内传说：经她之手的歌，没有一首不火。'],
  ['陆一鸣', 6, RELATIONS, false, '平时不声不响，一鸣便是全网头条。'],
  ['沈星辰', 6, MARKETING, true, '把海报贴上了月亮，据说还谈了个好价钱。'],
  ['万事通', 7, BUSINESS, false, '没有他不知道的事，也没有他谈不成的生意。'],
];

/** The departments in the order of their jobs. */
const departments = [STUDIO, MARKETING, RELATIONS, BUSINESS];
const professions = 'DJ 调音 作曲 作词 编辑 渠道 执行 推广 穿搭 美妆 策划 摄影 销售 商务 营销 客服'.split(
  ' ',
);
/** Company levels from which people of a quality can be looked for, from quality 2 on. */
const limits = [1, 1, 1, 5, 15, 25];
/** Skills that help in a department. */
const useful = [
  [1, 2, 8, 15],
  [3, 6, 10, 15],
  [13, 5, 9, 14],
  [4, 7, 11, 12],
];
const skillCounts = [1, 1, 2, 2, 3, 4];

export const tb_staff = table(
  numbered(
    staff.map(([name, quality, department, , describe], i) => {
      const jobs = 4 * departments.indexOf(department);
      const rank = quality - 1;
      const skills = useful[department - 1];
      return {
        name,
        quality,
        describe,
        title: [department],
        // What somebody is an expert for; the best ones know two jobs.
        job: quality < 5 ? [jobs + 1 + (i % 4)] : [jobs + 1 + (i % 4), jobs + 1 + ((i + 1) % 4)],
        icon: `yg_${i + 1}`,
        head: `yg_${i + 1}`,
        // The name of its pictures.
        asset: `yg_${i + 1}`,
        limit: limits[quality - 2],
        ability: 80 * 2 ** (rank - 1),
        xiaoyi: 20 * rank * rank,
        salary: 60 * rank,
        attribute: [1 + (i % 3), 20 * rank],
        skill: Array.from({ length: skillCounts[quality - 2] }, (_, n) => skills[(n + i) % skills.length]),
        max_action: Math.min(1 + Math.floor(quality / 2) + (quality > 4 ? 1 : 0), 5),
      };
    }),
  ),
  { icon: 'ui/icon/{0}.png', skill: 'tb_staff_skill' },
);

/** By their type: the name, how rare it is, what it does, and how much where that is no small per cent. */
const skills: readonly (readonly [string, number, string, number?])[] = [
  ['录音专家', 3, '任职时，录制的歌曲评分提升{0}%'],
  ['调音能手', 4, '任职时，金曲挑战的歌曲评分提升{0}%'],
  ['粉丝之友', 4, '后援会的核心粉丝增加{0}%'],
  ['议价高手', 3, '代言获得的音乐币增加{0}%'],
  ['市场嗅觉', 3, '市场部派遣时，能力提升{0}%'],
  ['公关达人', 3, '公关部派遣时，能力提升{0}%'],
  ['传媒人脉', 4, '兑换筹码时，额外获得{0}%'],
  ['全力以赴', 2, '派遣时，能力提升{0}%'],
  ['海外渠道', 5, '海外发行获得的钞票增加{0}%'],
  ['粉丝运营', 4, '派遣时获得的粉丝增加{0}%'],
  ['精打细算', 3, '任职时，竞拍中补充的筹码增加{0}%'],
  ['团队核心', 5, '兑换筹码时，能力提升{0}%'],
  ['发行专家', 4, '发行唱片获得的钞票增加{0}%'],
  ['国际视野', 5, '海外发行获得的积分增加{0}%'],
  ['能力出众', 5, '派遣时，能力额外提升{0}点', 200],
];

export const tb_staff_skill = table(
  numbered(
    skills.map(([skill_name, stars, skill_describe, effect], i) => ({
      skill_name,
      skill_describe,
      stars,
      icon: `jn_${i + 1}`,
      type: i + 1,
      effect: effect ?? 3 + ((i + 1) % 5),
      extra: [0],
    })),
  ),
  { icon: 'ui/yuangong/{0}.png' },
);

const qualities = [2, 3, 4, 5, 6, 7];

export const tb_staff_lv = table(
  numbered(
    qualities.flatMap((quality) =>
      Array.from({ length: 30 }, (_, i) => ({
        quality,
        lv: i + 1,
        total_ability: i * 12 * (quality - 1),
        total_benefit: i * 4 * (quality - 1),
        total_salary: i * 3 * (quality - 1),
        street_lv: 1 + Math.floor(i / 4),
        cost: [banknote, priceAt(1 + i / 4, 500 * (i + 1), 0.01) * (quality - 1)],
      })),
    ),
  ),
  { cost: 'pairs' },
);

export const tb_staff_star = table(
  numbered(
    qualities.flatMap((quality) =>
      [1, 2, 3, 4, 5, 6, 7, 8, 9, 10].map((lv) => ({
        quality,
        lv,
        total_ability: lv * 10,
        total_benefit: lv * 8,
        total_salary: lv * 4,
        total_attr: lv * 15,
        street_lv: 1 + 2 * (lv - 1),
        cost: [pen, 5 * lv * (quality - 1), banknote, priceAt(2 * lv - 1, 1000 * lv, 0.01) * (quality - 1)],
      })),
    ),
  ),
  { cost: 'pairs' },
);

/** Chests on the way to a new member. */
export const tb_lt_reward = table(
  numbered(
    qualities.flatMap((quality) =>
      [25, 50, 75, 100].map((rate) => ({
        quality,
        rate,
        reward: [pen, ((quality - 1) * rate) / 25, diamond, ((quality - 1) * rate) / 5],
      })),
    ),
  ),
  { reward: 'pairs' },
);

const [GIVE, WAIT] = [1, 2];

/** What wins somebody over: a present, or some minutes of patience. */
export const tb_staff_task = table(
  numbered([
    {
      task_name: '送上见面礼',
      type: GIVE,
      extra: [coin, 300],
      count: 1,
      task_describe: '赠送{0}{1}，让TA感受公司的诚意',
      favorable_add: [pen, 4],
      accomplish_cost: [diamond, 10],
    },
    {
      task_name: '安排参观',
      type: WAIT,
      extra: [1],
      count: 1,
      task_describe: '带TA参观公司，还需{0}',
      favorable_add: [pen, 4, coin, 200],
      accomplish_cost: [diamond, 10],
    },
    {
      task_name: '预付签约金',
      type: GIVE,
      extra: [banknote, 2],
      count: 1,
      task_describe: '支付{0}{1}作为签约金',
      favorable_add: [pen, 6],
      accomplish_cost: [diamond, 20],
    },
    {
      task_name: '耐心等待答复',
      type: WAIT,
      extra: [5],
      count: 1,
      task_describe: 'TA正在认真考虑，还需{0}',
      favorable_add: [pen, 6, coin, 300],
      accomplish_cost: [diamond, 20],
    },
    {
      task_name: '请TA喝咖啡',
      type: GIVE,
      extra: [coin, 800],
      count: 1,
      task_describe: '花费{0}{1}，边喝咖啡边聊梦想',
      favorable_add: [pen, 8],
      accomplish_cost: [diamond, 20],
    },
  ]),
  { favorable_add: 'pairs', accomplish_cost: 'pairs' },
);

/** Four seats in each of the four departments. */
export const tb_job = table(
  numbered(
    departments.flatMap((type, i) =>
      [0, 1, 2, 3].map((pos) => ({
        // The type of its department.
        type,
        // The seat there, counted from 0.
        pos,
        // The furniture that it takes, 0 for none.
        show: 0,
        name: professions[4 * i + pos],
        unlock: pos < 2 ? [1, 1 + pos * 4] : [2, pos - 1],
      })),
    ),
  ),
  { type: 'tb_bumen.type' },
);
