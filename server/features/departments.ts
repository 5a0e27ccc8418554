import { found } from '../game/found';
import { pay } from '../game/goods';
import { on } from '../game/on';
import type { Player } from '../game/Player';
import { TemplateStore } from '../game/tables';

const DEPARTMENTS = 4;
const isDepartment = (type: number) => type >= 1 && type <= DEPARTMENTS;

/** A department becomes larger: it can do more, and the company earns more. */
function extend({ data }: Player, type: number): void {
  const place = type - 1;
  const extension = data.GetBuildExtendLv(place) + 1;
  const row = TemplateStore.getBumen_buildTempById(extension);
  if (!row) return;
  data.SetBuildExtendLv(place, extension);
  data.SetBuMenFight(place, data.GetBuMenFight(place) + row.ability);
  data.SetBuildBenefit(place, data.GetBuildBenefit(place) + row.reward);
  data.SetBanknoteBenefit(data.GetBanknoteBenefit() + row.reward);
}

/** The first level is a present. */
function build(player: Player, type: number): void {
  player.data.SetbuildLv(type - 1, 1);
  if (isDepartment(type)) extend(player, type);
}

on('build_level', (player, { build_id: type }) => {
  const { data } = player;
  if (type < 1 || !TemplateStore.data.tb_bumen.some((building) => building.type === type)) return;
  const level = data.GetbuildLv(type - 1);
  if (level === 0) return build(player, type);
  const row = TemplateStore.getBumen_lvTempById(level);
  if (!isDepartment(type) || !row || data.GetCompanyScale() < row.limit) return;
  if (pay(player, row.cost)) data.SetbuildLv(type - 1, level + 1);
});

on('build_extend_level', (player, { build_id: type }) => {
  const { data } = player;
  if (!isDepartment(type)) return;
  const extension = data.GetBuildExtendLv(type - 1);
  const row = TemplateStore.getBumen_buildTempById(extension);
  if (!row || !TemplateStore.getBumen_buildTempById(extension + 1)) return;
  if (data.GetCompanyScale() >= row.limit && pay(player, row[`cost${type}`])) extend(player, type);
});

/** So many disks of the recording studio come by themselves, each after a time of its own. */
const DISKS = 3;

on('get_record_card', ({ data }) => {
  const pauses: number[] = TemplateStore.getConfigTempById(1)!.lz_cd_time;
  const count = data.GetRecordReplyCount();
  const now = Math.floor(Date.now() / 1000);
  if (data.GetDisk() >= DISKS || count >= pauses.length || data.GetRecordReplyTime() > now) return;
  data.SetDisk(data.GetDisk() + 1);
  data.SetRecordReplyCount(count + 1);
  data.SetRecordReplyTime(now + (pauses[count + 1] ?? 0));
});

// The departments of a grown company have come further, each a bit more than the one before.
found((player, isGrown) => {
  for (let type = 1; type <= DEPARTMENTS; type++) {
    const extensions = isGrown ? 5 + 2 * type : Math.min(player.data.GetbuildLv(type - 1), 1);
    for (let i = 0; i < extensions; i++) extend(player, type);
  }
});
