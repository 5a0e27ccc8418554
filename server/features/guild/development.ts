import { itemIds } from '../../../content/tables/ids';
import { isFree } from '../../../src/features/guild/buildings/costs';
import { allows } from '../../../src/features/guild/rules/posts';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
import type { Row } from '../../../src/templates/rows';
import { updateArtists } from '../../game/artists';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import type { Guild } from '../../game/Guild';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { buildingOf, log, postOf } from './members';

const { JT_BUILD_TYPE_SCIENCE } = JituanMainData;
const { JITUAN_LOG_TYPE_SJ, JITUAN_LOG_TYPE_ZC } = JituanChatData;
const HUNDREDTHS = 100;
const ATTENDANCE = 3;

/** What a policy is good for once it is published, in hundredths; else 0. */
export const policyOf = ({ data }: Guild, policy: number): number =>
  data.GetPolicyFlag(policy) ? (TemplateStore.getJt_policyTempById(policy)?.award ?? 0) : 0;

interface Step {
  condition: number[];
  cost: number[];
}

/** Takes a step's cost from the fund of a guild, if that and what the step asks for is there. */
function spend({ data }: Guild, { condition: [building, level], cost }: Step): boolean {
  if (building !== undefined && data.GetJiTuanBuildLv(building) < level) return false;
  if (isFree(cost)) return true;
  const [item, price] = cost;
  if (item !== itemIds.guildFund || data.GetFund() < price) return false;
  data.SetFund(data.GetFund() - price);
  return true;
}

/** The guild of a player who may decide about its fund. */
function managedBy({ guild, id }: Player): Guild | undefined {
  return guild && allows(postOf(guild, `${id}`), 'manage') ? guild : undefined;
}

/** Takes a building to its next level. Returns whether that was possible. */
function raise(guild: Guild, building: number): boolean {
  const row = buildingOf(guild, building);
  const next = row && TemplateStore.getGroup_build_develop_sort(building, row.lv + 1);
  if (!next || !spend(guild, row)) return false;
  guild.data.SetJiTuanBuildLv(building, next.lv);
  log(guild, JITUAN_LOG_TYPE_SJ, `${next.name}升级到了${next.lv}级`);
  return true;
}

/** Publishes a policy. Returns whether that was possible. */
function publish(guild: Guild, row: Row<'tb_jt_policy'>): boolean {
  if (guild.data.GetPolicyFlag(row.id) || !spend(guild, row)) return false;
  guild.data.SetPolicyFlag(row.id, true);
  log(guild, JITUAN_LOG_TYPE_ZC, `商会发布了政策“${row.name}”`);
  return true;
}

/** A chairman whom the server plays publishes and builds as soon as the fund allows it, what is lowest first. */
export function develop(guild: Guild): void {
  const { data } = guild;
  if (!data.GetChairmanGuid().startsWith('robot')) return;
  TemplateStore.data.tb_jt_policy.some((row) => publish(guild, row));
  const level = (building: number) => data.GetJiTuanBuildLv(building);
  const buildings = TemplateStore.data.tb_jt_develop
    .filter(({ lv }) => lv === 0)
    .map(({ build_id }) => build_id);
  buildings.sort((one, other) => level(one) - level(other)).some((building) => raise(guild, building));
}

on('jituan_buid', (player, { build_id }) => {
  const guild = managedBy(player);
  if (guild) raise(guild, build_id);
});

on('jituan_policy', (player, { id }) => {
  const row = TemplateStore.getJt_policyTempById(id);
  const guild = managedBy(player);
  if (row && guild) publish(guild, row);
});

everyDay((player) => {
  const points = player.guild ? policyOf(player.guild, ATTENDANCE) / HUNDREDTHS : 0;
  if (points > 0) give(player, [itemIds.contribution, points]);
});

// Skills belong to the player, also after he has left.

on('jituan_study', (player, { study_typ: skill }) => {
  const { guild, data } = player;
  const level = guild ? data.GetJiTuanSkillLv(skill) : 0;
  const row = TemplateStore.getGroup_skill_sort(skill, level);
  const highest = guild ? (buildingOf(guild, JT_BUILD_TYPE_SCIENCE)?.val ?? 0) : 0;
  if (!row || level >= highest || !TemplateStore.getGroup_skill_sort(skill, level + 1)) return;
  if (!pay(player, row.cost)) return;
  data.SetJiTuanSkillLv(skill, level + 1);
  updateArtists(player);
  count(player, 'studying');
});
