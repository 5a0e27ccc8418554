/*
 * Puts up buildings and raises and extends the departments among them. Both requests check the
 * table rows and the scale of the company before they take any money, and what a step brings goes
 * through improve, which keeps strength and income in step. Companies that are just being founded
 * get their extensions and levels by the same path, without paying.
 */
import type { AnyRow } from '../../../src/templates/rows';
import { count } from '../../game/deeds';
import { found } from '../../game/found';
import { pay } from '../../game/goods';
import { earnMore } from '../../game/income';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const DEPARTMENTS = 4;
const isDepartment = (type: number) => type >= 1 && type <= DEPARTMENTS;

/** A department can do more, and the company earns more. */
function improve(player: Player, type: number, { ability, reward }: AnyRow): void {
  const { data } = player;
  data.SetBuMenFight(type - 1, data.GetBuMenFight(type - 1) + ability);
  earnMore(player, type, reward);
}

function extend(player: Player, type: number): void {
  const { data } = player;
  const extension = data.GetBuildExtendLv(type - 1) + 1;
  // Past the last row nothing changes, so a caller may ask for more extensions than there are.
  const row = TemplateStore.getBumen_buildTempById(extension);
  if (!row) return;
  data.SetBuildExtendLv(type - 1, extension);
  improve(player, type, row);
}

/** The first level is a present. */
function build(player: Player, type: number): void {
  player.data.SetbuildLv(type - 1, 1);
  if (!isDepartment(type)) return;
  player.data.SetBuildDecorateLv(type - 1, 1);
  extend(player, type);
}

on('build_level', (player, { build_id: type }) => {
  const { data } = player;
  // The table also has buildings that are no departments: they can be put up but not raised.
  if (type < 1 || !TemplateStore.data.tb_bumen.some((building) => building.type === type)) return;
  const level = data.GetbuildLv(type - 1);
  if (level === 0) return build(player, type);
  const row = TemplateStore.getBumen_lvTempById(level);
  if (!isDepartment(type) || !row || data.GetCompanyScale() < row.limit) return;
  // Paying comes last, since it takes the money: a refusal after it would cost the player
  // something.
  if (!pay(player, row.cost)) return;
  data.SetbuildLv(type - 1, level + 1);
  improve(player, type, row);
  count(player, 'raising');
});

on('build_extend_level', (player, { build_id: type }) => {
  const { data } = player;
  if (!isDepartment(type)) return;
  const extension = data.GetBuildExtendLv(type - 1);
  const row = TemplateStore.getBumen_buildTempById(extension);
  // The current row names the price and the next one holds the gain: going from 1 to 2 costs row 1
  // and brings row 2. An unbuilt department stands at 0, which has no row.
  if (!row || !TemplateStore.getBumen_buildTempById(extension + 1)) return;
  if (data.GetCompanyScale() >= row.limit && pay(player, row[`cost${type}`])) extend(player, type);
});

// The departments of a grown company have come further, each a bit more than the one before.
found((player, isGrown) => {
  // Grown departments get 7, 9, 11 and 13 extensions; in a new company, one for each that is
  // already built.
  for (let type = 1; type <= DEPARTMENTS; type++) {
    const extensions = isGrown ? 5 + 2 * type : Math.min(player.data.GetbuildLv(type - 1), 1);
    for (let i = 0; i < extensions; i++) extend(player, type);
    // Makes up for raises already in the level: level 3 brings rows 1 and 2, level 1 nothing.
    for (let level = 1; level < player.data.GetbuildLv(type - 1); level++)
      improve(player, type, TemplateStore.getBumen_lvTempById(level)!);
  }
});
