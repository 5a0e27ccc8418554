import { itemIds } from '../../../content/tables/ids';
import { isFree } from '../../../src/features/guild/buildings/costs';
import { allows } from '../../../src/features/guild/rules/posts';
import { JituanChatData } from '../../../src/objects/guild/JituanChatData';
import { JituanMainData } from '../../../src/objects/guild/JituanMainData';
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

/** Takes a step's cost from the fund of the player's guild, if he may do that and what it asks for is there. */
function build(player: Player, step: { condition: number[]; cost: number[] } | null): Guild | undefined {
  const { guild } = player;
  if (!guild || !step || !allows(postOf(guild, `${player.id}`), 'manage')) return undefined;
  const { data } = guild;
  const [building, level] = step.condition;
  if (building !== undefined && data.GetJiTuanBuildLv(building) < level) return undefined;
  if (isFree(step.cost)) return guild;
  const [item, price] = step.cost;
  if (item !== itemIds.guildFund || data.GetFund() < price) return undefined;
  data.SetFund(data.GetFund() - price);
  return guild;
}

on('jituan_buid', (player, { build_id }) => {
  const row = player.guild && buildingOf(player.guild, build_id);
  const next = row && TemplateStore.getGroup_build_develop_sort(build_id, row.lv + 1);
  const guild = next ? build(player, row) : undefined;
  if (!guild || !next) return;
  guild.data.SetJiTuanBuildLv(build_id, next.lv);
  log(guild, JITUAN_LOG_TYPE_SJ, `${next.name}升级到了${next.lv}级`);
});

on('jituan_policy', (player, { id }) => {
  const row = TemplateStore.getJt_policyTempById(id);
  if (!row || player.guild?.data.GetPolicyFlag(id)) return;
  const guild = build(player, row);
  if (!guild) return;
  guild.data.SetPolicyFlag(id, true);
  log(guild, JITUAN_LOG_TYPE_ZC, `商会发布了政策“${row.name}”`);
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
