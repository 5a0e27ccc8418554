/*
 * Lets a company buy and place furniture, raise the decoration of its departments and grow a fruit
 * tree, and gives a company its first state of all three. Each handler checks its conditions
 * against the tables and the player's data and returns without an answer when one fails; where
 * something is bought, payment is the last condition. Ids of departments count from 1 in messages
 * and tables, but their slots in the data count from 0. The tree is kept as quality, growth, end
 * time and a bit for picked fruit, which the three tree actions share.
 */
import { PlayerData } from '../../src/objects/player/PlayerData';
import { found } from '../game/found';
import { countOf, give, pay } from '../game/goods';
import { on } from '../game/on';
import type { Player } from '../game/Player';
import { TemplateStore } from '../game/tables';

const { MAX_BUILD_SPACE, BIT_PICKING_FRUIT } = PlayerData;
const DEPARTMENTS = 4;

// Furniture and decoration.

const furnitureOf = (id: number) => TemplateStore.getZhuangxiuTempById(id);
const scaleOf = ({ data }: Player) => data.GetCompanyScale();

/** Every minute the company earns more, and so does the department that it is due to. */
function earnMore({ data }: Player, department: number, income: number): void {
  // The department's share and the company's total grow by the same amount, so every gain has to
  // pass through here to keep the two in step.
  data.SetBuildBenefit(department - 1, data.GetBuildBenefit(department - 1) + income);
  data.SetBanknoteBenefit(data.GetBanknoteBenefit() + income);
}

function own(player: Player, id: number): void {
  player.data.SetBuildFurnitureFlag(id, true);
  const { build_type, add } = furnitureOf(id)!;
  earnMore(player, build_type, add);
}

function place({ data }: Player, id: number): void {
  const { build_type, pos } = furnitureOf(id)!;
  // Places of all departments lie in one row, MAX_BUILD_SPACE for each. Department 2 with pos 3
  // gets slot MAX_BUILD_SPACE + 2.
  data.SetBuildUseFurnitureId((build_type - 1) * MAX_BUILD_SPACE + pos - 1, id);
}

on('build_buy_furniture', (player, { id }) => {
  const row = furnitureOf(id);
  const { data } = player;
  // A piece without a cost cannot be bought, and one already owned is refused, or its income would
  // be added twice.
  if (!row || row.cost.length === 0 || data.GetBuildFurnitureFlag(id)) return;
  const [scale, board] = row.open;
  const isOpen = scaleOf(player) >= scale && data.GetListedId() >= board;
  if (isOpen && data.GetbuildLv(row.build_type - 1) > 0 && pay(player, row.cost)) own(player, id);
});

on('build_furniture_placement', (player, { id }) => {
  if (furnitureOf(id) && player.data.GetBuildFurnitureFlag(id)) place(player, id);
});

on('build_decoration', (player, { build_type }) => {
  const { data } = player;
  if (build_type < 1 || build_type > DEPARTMENTS) return;
  const level = data.GetBuildDecorateLv(build_type - 1);
  const levels = TemplateStore.data.tb_zhuangxiu_lv.filter(({ type }) => type === build_type);
  // The row of the present level holds the price and the limit of the next step. With five rows,
  // level 4 pays by levels[3] and becomes 5, and level 5 is refused; level 0 finds no row at all.
  const row = levels[level - 1];
  if (!row || level >= levels.length || scaleOf(player) < row.limit || !pay(player, row.cost)) return;
  data.SetBuildDecorateLv(build_type - 1, level + 1);
  earnMore(player, build_type, row.add);
});

// The tree of the company.

const SEED = 744;
const RIPE = 100;
const WATERING = 20;
const QUALITIES = 3;
/** Seconds that the ripe fruit hangs. */
const HARVEST = 86_400;
const PLANT = 0;
const TEND = 1;
const PICK = 2;

const now = () => Math.floor(Date.now() / 1000);

function hasTree({ data }: Player): boolean {
  const end = data.GetTreeTime();
  // An end of 0 means that the fruit is not ripe yet. Once a set end has passed, the tree counts
  // as gone although its quality stays in the data.
  return data.GetTreeQuality() > 0 && (end === 0 || end > now());
}

const tree: Record<number, (player: Player) => void> = {
  [PLANT](player) {
    if (hasTree(player) || countOf(player, SEED) === 0) return;
    pay(player, [SEED, 1]);
    const { data } = player;
    data.SetTreeExp(0);
    data.SetTreeTime(0);
    data.SetTreeQuality(1 + Math.floor(Math.random() * QUALITIES));
    // The bit of the tree before has to go, or the fruit of this one could not be picked.
    data.SetPlayerBit(BIT_PICKING_FRUIT, false);
  },
  [TEND](player) {
    const { data } = player;
    const limit = TemplateStore.getTree_configTempById(1)?.water_time_1 ?? 0;
    if (!hasTree(player) || data.GetTreeExp() >= RIPE || data.GetTreeNurse() >= limit) return;
    data.SetTreeNurse(data.GetTreeNurse() + 1);
    data.SetTreeExp(Math.min(data.GetTreeExp() + WATERING, RIPE));
    // This sets the end once for a tree, because a ripe one is refused above.
    if (data.GetTreeExp() === RIPE) data.SetTreeTime(now() + HARVEST);
  },
  [PICK](player) {
    const { data } = player;
    if (!hasTree(player) || data.GetTreeExp() < RIPE || data.GetPlayerBit(BIT_PICKING_FRUIT)) return;
    const stages = TemplateStore.data.tb_tree.filter(({ quality }) => quality === data.GetTreeQuality());
    // The tree stays after the picking and keeps the place taken until its end; the bit stops a
    // second reward meanwhile.
    data.SetPlayerBit(BIT_PICKING_FRUIT, true);
    give(player, stages.at(-1)?.pluck_reward_1 ?? []);
  },
};

on('planting_tree', (player, { type }) => tree[type]?.(player));

found((player, isGrown) => {
  const { data } = player;
  // Building levels have to be set before this runs, as departments without a building are passed
  // over.
  for (let type = 1; type <= DEPARTMENTS; type++)
    if (data.GetbuildLv(type - 1) > 0) data.SetBuildDecorateLv(type - 1, isGrown ? 1 + type : 1);
  if (!isGrown) return;
  data.SetTreeQuality(2);
  // Two waterings make it ripe: 60, 80, 100.
  data.SetTreeExp(60);
  // The simplest piece for some places of each department; the rest is in the shop.
  for (const { id, pos, quality } of TemplateStore.data.tb_zhuangxiu) {
    if (quality !== 1 || pos > 3) continue;
    // This adds to the income, so whatever sets the income outright has to run earlier.
    own(player, id);
    if (pos > 1) place(player, id);
  }
});
