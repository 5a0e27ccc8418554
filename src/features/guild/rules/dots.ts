/*
 * Answers yes or no to whether something in the guild waits for the player: learning, building,
 * publishing, investing, rewards, the banquet, negotiation, selling and rent. The functions
 * compare template rows with the current state of the player and the guild, and they send nothing.
 * Costs pass through `isPayable`, conditions on buildings through `isBuilt`, and tables of skills
 * or buildings are walked with `idsIn`. They keep no state between calls, so a caller has to ask
 * again after a change.
 */
import { app } from '../../../core/app';
import { readObject } from '../../../core/readJson';
import { HOUR } from '../../../core/time';
import { JituanMainData } from '../../../objects/guild/JituanMainData';
import { ItemData } from '../../../objects/player/ItemData';
import { itemIds } from '../../../objects/player/itemIds';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import type { GroupMgr } from '../GroupMgr';
import { isOpeningTime } from './banquet';
import { allows } from './posts';

// What waits for the player in his guild. Each answer reads only what is there already; a missing row means no.

const { JT_BUILD_TYPE_SCIENCE, JITUAN_CEO } = JituanMainData;
/** A policy that nobody has to publish. */
const SILENT = 1;
/** The investment that a ticket pays as well. */
const TICKET_ROW = 3;
const TICKET = 601;

/**
 * Looked up at each call, so a table that is loaded after this module is still found; callers have
 * to handle the missing row.
 */
const config = () => TemplateStore.getJt_configTempById(1);

/** Whether a cost is that item and so much of it is there. Without a cost it is free. */
const isPayable = (cost: readonly number[] | undefined, item: number, held: number) =>
  !cost || cost.length < 2 || (cost[0] === item && held >= cost[1]);

/**
 * A row without a condition gets the empty list, which leaves `building` undefined and passes. A
 * condition of [2, 5] asks for building 2 at level 5 or higher.
 */
const isBuilt = (guild: JituanMainData, [building, level]: readonly number[] = []) =>
  building === undefined || guild.GetJiTuanBuildLv(building) >= level;

/** The numbers from 0 on that a table knows. */
function* idsIn(rowAt: (id: number, level: number) => object | null): Generator<number> {
  // The walk ends at the first id without a row at level 0, so ids behind a gap are not reached:
  // rows for 0, 1 and 3 give 0 and 1. The getter is called as a bare function and gets no `this`.
  for (let id = 0; rowAt(id, 0); id++) yield id;
}

export function canLearn(guild: JituanMainData): boolean {
  const science = TemplateStore.getGroup_build_develop_sort(
    JT_BUILD_TYPE_SCIENCE,
    guild.GetJiTuanBuildLv(JT_BUILD_TYPE_SCIENCE),
  );
  if (!app.guideMgr.getSysComplete(SystemId.SYS_GROUP_SKILL) || !app.player.GetJiTuanGuid() || !science)
    return false;
  for (const skill of idsIn(TemplateStore.getGroup_skill_sort)) {
    const level = app.player.GetJiTuanSkillLv(skill);
    const row = TemplateStore.getGroup_skill_sort(skill, level);
    // Two limits hold for a skill: its own `max_lv` and the `val` of the science building's
    // present level. With `max_lv` 20 and `val` 10, a skill at level 10 is passed over until the
    // building grows.
    if (!row || level >= row.max_lv || level >= science.val) continue;
    if (isPayable(row.cost, itemIds.ITEM_JT_GONGXIAN, app.player.GetJiTuanGongXian())) return true;
  }
  return false;
}

export function canBuild(guild: GroupMgr): boolean {
  if (guild.getMyMemberInfo()?.post !== JITUAN_CEO) return false;
  for (const building of idsIn(TemplateStore.getGroup_build_develop_sort)) {
    const level = guild.GetJiTuanBuildLv(building);
    const row = TemplateStore.getGroup_build_develop_sort(building, level);
    // `row` belongs to the present level, so its cost and condition are those of the next step up.
    if (!row || level >= row.max_lv || !isBuilt(guild, row.condition)) continue;
    if (isPayable(row.cost, itemIds.ITEM_JT_ZIJIN, guild.GetFund())) return true;
  }
  return false;
}

export function canPublish(guild: GroupMgr): boolean {
  if (guild.getMyMemberInfo()?.post !== JITUAN_CEO) return false;
  return (TemplateStore.data.tb_jt_policy ?? []).some(
    ({ id, effect, condition, cost }) =>
      effect !== SILENT &&
      !guild.GetPolicyFlag(id) &&
      isBuilt(guild, condition) &&
      isPayable(cost, itemIds.ITEM_JT_ZIJIN, guild.GetFund()),
  );
}

export function canInvest(): boolean {
  // Without a row for the VIP level the limit is 0, which ends in no two lines below.
  const limit = TemplateStore.getVipTempById(app.player.GetVip())?.jt_investment_num ?? 0;
  if (!app.guideMgr.getSysComplete(SystemId.SYS_GROUP_JX)) return false;
  if (limit - app.player.GetJiTuanGongXianCount() <= 0) return false;
  const tickets = app.itemMgr.getItemCount(ItemData.BAG_TYPE_PACK, TICKET);
  return (TemplateStore.data.tb_jt_investment ?? []).some(({ id, cost1, cost2 }) => {
    // Once a ticket is held, this row is judged by tickets alone: with 1 ticket and a price of 2
    // it says no, however many diamonds there are. With no ticket the diamonds are held against
    // `cost2`.
    if (id === TICKET_ROW && tickets > 0) return tickets >= cost1[1];
    return app.player.GetDiamond() >= (id === TICKET_ROW ? cost2 : cost1)[1];
  });
}

export function hasDailyReward(guild: JituanMainData): boolean {
  const { tb_jt_mrlb_award: chests = [], tb_jt_mrlb: tasks = [] } = TemplateStore.data;
  return (
    chests.some(
      ({ id, target_activity }) =>
        target_activity <= guild.GetJtDailyTask() && !app.player.GetJtDailyTaskReward(id),
    ) ||
    tasks.some(
      ({ id, type, target }) =>
        app.player.GetJtDailyTaskVal(type) >= target && !app.player.GetJtDailyTaskFlag(id),
    )
  );
}

/**
 * What counts as due changes with the phase: opening the banquet for those who may, adding to it
 * while it is prepared, then taking the meal once.
 */
export function isBanquetDue(guild: GroupMgr): boolean {
  const row = config();
  if (!row) return false;
  switch (guild.banquetPhase) {
    case 'none':
      return allows(guild.getMyMemberInfo()?.post, 'manage') && isOpeningTime(app.now, row.open_time);
    case 'preparation':
      return row.add_times > app.player.GetJtHdlCount();
    case 'meal':
      return !app.player.GetPlayerBit(PlayerData.BIT_IS_GET_JT_HDL);
    default:
      return false;
  }
}

export function canNegotiate(): boolean {
  const row = config();
  if (!row || !app.guideMgr.getSysComplete(SystemId.SYS_GROUP_TP)) return false;
  const step = app.player.GetJtCaiQuanId();
  const count = app.player.GetJtCaiQuanCount();
  // Within a negotiation the count may still equal the limit, so with a limit of 3 a count of 3
  // passes. Outside of one, only a count of 0 does.
  return step > 0 ? count <= row.negotiation : count === 0;
}

export function canSell(guild: GroupMgr): boolean {
  const member = guild.getMyMemberInfo();
  // A goal that the guild has passed and whose reward the member has not taken is reason enough,
  // even when no sales are left today.
  if (member && member.pveRewardId < guild.GetPveJinDu()) return true;
  return app.player.GetJtPveCount() < (config()?.pve_count ?? 0);
}

export function hasRentIncome(): boolean {
  const rent = readObject(app.player.GetStarRentInfo());
  const row = config();
  if (!rent || !row || !app.player.GetJiTuanGuid()) return false;
  // `profit_limit` is in hours: with 8, the answer turns to yes exactly 8 hours after `rent.time`.
  return app.now - rent.time >= HOUR * row.profit_limit;
}
