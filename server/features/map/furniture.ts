/*
 * Handles what a company spends on its four departments: pieces of furniture and levels of
 * decoration, both of which raise a department's income at once. A purchase is checked first and
 * paid as the last condition, so a refused one costs nothing. Apart from these fixed sums, a
 * follow callback keeps a percentage bonus up to date and remembers in memory.furnished how much
 * of it is already in the income.
 */
import { furnishedAdd } from '../../../src/objects/company/furnishing';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { pay } from '../../game/goods';
import { earnMore } from '../../game/income';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const { MAX_BUILD_SPACE } = PlayerData;
const DEPARTMENTS = 4;

const furnitureOf = (id: number) => TemplateStore.getZhuangxiuTempById(id);
const scaleOf = ({ data }: Player) => data.GetCompanyScale();

function own(player: Player, id: number): void {
  player.data.SetBuildFurnitureFlag(id, true);
  const { build_type, add } = furnitureOf(id)!;
  earnMore(player, build_type, add);
}

function place({ data }: Player, id: number): void {
  const { build_type, pos } = furnitureOf(id)!;
  // Places of all departments share one list: place 3 of department 2 has index MAX_BUILD_SPACE +
  // 2.
  data.SetBuildUseFurnitureId((build_type - 1) * MAX_BUILD_SPACE + pos - 1, id);
}

declare module '../../game/Player' {
  interface Memory {
    /** What each department earns by the furniture that stands in it. */
    furnished: Record<number, number>;
  }
}

follow((player) => {
  const { data, memory } = player;
  memory.furnished ??= {};
  for (let type = 1; type <= DEPARTMENTS; type++) {
    const before = memory.furnished[type] ?? 0;
    // The bonus already paid is taken out first, or it would earn a bonus itself: a benefit of
    // 1100 with 100 before, at 10 percent, gives 100 again and changes nothing.
    const income = Math.floor(((data.GetBuildBenefit(type - 1) - before) * furnishedAdd(data, type)) / 100);
    if (income === before) continue;
    memory.furnished[type] = income;
    earnMore(player, type, income - before);
  }
});

on('build_buy_furniture', (player, { id }) => {
  const row = furnitureOf(id);
  const { data } = player;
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
  // The row of the current level holds the price of the next. At level 0 there is none, and at the
  // last level the length check stops.
  const row = levels[level - 1];
  if (!row || level >= levels.length || scaleOf(player) < row.limit || !pay(player, row.cost)) return;
  data.SetBuildDecorateLv(build_type - 1, level + 1);
  earnMore(player, build_type, row.add);
});

found((player, isGrown) => {
  const { data } = player;
  // Departments 1 to 4 of a grown company start at levels 5 to 8, those of a new one at 1, if they
  // are built.
  for (let type = 1; type <= DEPARTMENTS; type++)
    if (data.GetbuildLv(type - 1) > 0) data.SetBuildDecorateLv(type - 1, isGrown ? 4 + type : 1);
  if (!isGrown) return;
  // The simplest piece for some places of each department; the rest is in the shop.
  for (const { id, pos, quality } of TemplateStore.data.tb_zhuangxiu) {
    if (quality !== 1 || pos > 3) continue;
    own(player, id);
    // Places 2 and 3 are filled; a piece for place 1 is only owned.
    if (pos > 1) place(player, id);
  }
});
