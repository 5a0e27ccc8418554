import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

/** Name, quality from 1, department types the member can serve. */
export const staff: readonly (readonly [string, number, readonly number[]])[] = [
  ['小赵', 1, [1]],
  ['阿珍', 1, [2]],
  ['老李', 1, [3]],
  ['小胖', 1, [4]],
  ['钱多多', 2, [4, 3]],
  ['孙晓晓', 2, [2, 4]],
  ['周全', 2, [1, 3]],
  ['吴忧', 2, [1, 2]],
  ['郑好', 3, [1, 3]],
  ['冯调', 3, [1]],
  ['楚天阔', 3, [4, 2]],
  ['魏来', 3, [3, 4]],
  ['蒋不停', 4, [2, 4]],
  ['韩笑', 4, [1, 2, 3]],
  ['杨帆', 5, [3, 4]],
  ['金算盘', 5, [1, 2, 3, 4]],
];

export const tb_staff = table(
  numbered(
    staff.map(([name, quality, title], i) => ({
      name,
      quality,
      title: [...title],
      job: title.map((type) => 4 * (type - 1) + 1 + (i % 4)),
      icon: `yg_${i + 1}`,
      head: `yg_${i + 1}`,
      // The name of its pictures.
      asset: `yg_${i + 1}`,
      ability: 80 * 2 ** (quality - 1),
      xiaoyi: 20 * quality * quality,
      salary: 60 * quality,
      attribute: [1 + (i % 3), 20 * quality],
      skill: [(i % 15) + 1],
      max_action: 4 + quality,
    })),
  ),
  { icon: 'ui/icon/{0}.png', skill: 'tb_staff_skill' },
);

const skills = [
  '录音专家',
  '调音能手',
  '粉丝之友',
  '议价高手',
  '市场嗅觉',
  '公关达人',
  '传媒人脉',
  '全力以赴',
  '海外渠道',
  '粉丝运营',
  '精打细算',
  '团队核心',
  '发行专家',
  '国际视野',
  '能力出众',
];

export const tb_staff_skill = table(
  rows(15, (id) => ({
    name: skills[id - 1],
    type: id,
    effect: 3 + (id % 5),
    describe: `${skills[id - 1]}：部门效果提升{0}%`,
  })),
);

const qualities = [1, 2, 3, 4, 5];

export const tb_staff_lv = table(
  numbered(
    qualities.flatMap((quality) =>
      Array.from({ length: 30 }, (_, i) => ({
        quality,
        lv: i + 1,
        total_ability: i * 12 * quality,
        total_benefit: i * 4 * quality,
        total_salary: i * 3 * quality,
        street_lv: 1 + Math.floor(i / 4),
        cost: [itemIds.banknote, 500 * (i + 1) * quality],
      })),
    ),
  ),
  { cost: 'pairs' },
);

export const tb_staff_star = table(
  numbered(
    qualities.flatMap((quality) =>
      [0, 1, 2, 3, 4, 5].map((lv) => ({
        quality,
        lv,
        total_ability: lv * 10,
        total_benefit: lv * 8,
        total_salary: lv * 4,
        total_attr: lv * 15,
        street_lv: 1 + lv * 3,
        cost: [itemIds.training + 3, (lv + 1) * 5 * quality],
      })),
    ),
  ),
  { cost: 'pairs' },
);

/** Chests on the way to a new member. */
export const tb_lt_reward = table(
  numbered(
    qualities.flatMap((quality) =>
      [25, 50, 75, 100].map((rate) => ({ quality, rate, reward: [itemIds.diamond, (quality * rate) / 5] })),
    ),
  ),
  { reward: 'pairs' },
);

export const tb_staff_task = table(
  numbered([
    { type: 1, count: 3, name: '走访招聘会', describe: '完成{0}次招聘' },
    { type: 1, count: 5, name: '校园宣讲', describe: '完成{0}次宣讲' },
    { type: 2, count: 3600, name: '发布招聘启事', describe: '等待应聘者上门' },
  ]),
);

/** Four seats in each of the four departments. */
export const tb_job = table(
  numbered(
    [1, 2, 3, 4].flatMap((type) =>
      [0, 1, 2, 3].map((pos) => ({
        // The type of its department.
        type,
        // The seat there, counted from 0.
        pos,
        // The furniture that it takes, 0 for none.
        show: 0,
        name: ['部长', '主管', '专员', '助理'][pos],
        unlock: pos < 2 ? [1, 1 + pos * 4] : [2, pos - 1],
      })),
    ),
  ),
);
