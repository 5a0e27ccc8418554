import { itemIds } from '../ids';
import { numbered, rows, table } from '../table';

export const tb_jt_icon = table(
  rows(8, (id) => ({ icon: `jt_logo${id}` })),
  { icon: 'ui/groupIcon/{0}.png' },
);

/** From which level of the guild on there is a post is the second number of its limit. */
export const tb_jt_position = table(
  numbered([
    { name: '会长', describe: '移交会长：管理商会的一切事务', limit: [0, 1] },
    { name: '副会长', describe: '副会长：审批申请、升级建筑、移除成员（最多2人）', limit: [0, 1] },
    { name: '精英', describe: '精英：审批入会申请（最多5人）', limit: [0, 2] },
    { name: '成员', describe: '成员：参与商会的全部活动', limit: [0, 0] },
  ]),
);

const HIGHEST = 10;
const step = (lv: number, from: number, by: number) => from + by * lv;

/** The buildings of a guild in the order of their ids, and what a level of each is good for. */
const buildings = [
  { name: '商会大厅', describe: '商会等级{0}级，其它建筑的等级以此为限', val: (lv: number) => lv },
  { name: '商会宿舍', describe: '商会可容纳{0}名成员', val: (lv: number) => step(lv, 10, 4) },
  { name: '研究院', describe: '商会技能可学习到{0}级', val: (lv: number) => lv },
  { name: '商会商店', describe: '商店可兑换{0}种商品', val: (lv: number) => lv && step(lv, 3, 1) },
  { name: '唱片中心', describe: '唱片销售战收益提升{0}%', val: (lv: number) => 2 * lv },
] as const;

// The rows of the main building come first: row n also tells how many artists a guild of level n sends into battle.
export const tb_jt_develop = table(
  numbered(
    buildings.flatMap(({ name, describe, val }, build_id) =>
      Array.from({ length: HIGHEST + 1 }, (_, lv) => ({
        build_id,
        lv,
        max_lv: HIGHEST,
        name,
        icon: `tu_jz${build_id + 1}`,
        describe,
        // No building gets ahead of the main one, which waits for the dormitory.
        condition: build_id === 0 ? [1, Math.max(lv - 1, 0)] : [0, lv + 1],
        // The first stone costs nothing.
        cost: [itemIds.guildFund, lv === 0 ? 0 : 1000 * (lv + 1) ** 2],
        val: val(lv),
        // Per cent that lent artists earn more.
        additional: build_id === 0 ? 5 * lv : 0,
        fight_population: 12 + lv,
      })),
    ),
  ),
  { cost: 'pairs' },
);
