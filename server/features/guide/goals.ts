import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { type Deed, onDeed } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give, reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { strangersTo } from '../staff/staff';

const SLOTS = 12;
/** Tasks about the income and the force of the company. */
const INCOME = 1;
const FORCE = 2;
/** Those that count what the company does. */
const tasksAbout: Partial<Record<Deed, number>> = {
  hit: 0,
  touring: 5,
  challenging: 6,
  budgeting: 8,
  performing: 9,
  hunting: 10,
};
const MOST = 255;
const { OPRATE_ZHUXIAN, OPRATE_PLAYER } = OprateCode;

const slots = Array.from({ length: SLOTS }, (_, i) => i);

/** Gives a company the tasks of its district. Whoever has hired everybody is not to look for somebody new. */
function giveTasks(player: Player): void {
  const { data } = player;
  const isStaffed = strangersTo(player).length === 0;
  const tasks = TemplateStore.data.tb_task_duanwei.filter(
    ({ jiequ, type }) => jiequ === data.GetJieQu() && !(isStaffed && type === tasksAbout.hunting),
  );
  for (const slot of slots) {
    data.SetJieQuTaskId(slot, tasks[slot]?.id ?? 0);
    data.SetJieQuTaskVal(slot, 0);
    data.SetJieQuTaskCount(slot, 0);
  }
}

// A grown company has done all main quests, and sold well today.
found(({ data }, isGrown) => {
  if (!isGrown) return;
  data.SetSaleTargetId(2);
  data.SetSaleTarget(620_000);
  data.SetSaleMaxTarget(864_000);
});

onDeed(({ data }, deed, times) => {
  for (const slot of slots) {
    const task = TemplateStore.getTask_duanweiTempById(data.GetJieQuTaskId(slot));
    if (task && task.type === tasksAbout[deed])
      data.SetJieQuTaskVal(slot, Math.min(data.GetJieQuTaskVal(slot) + times, MOST));
  }
});

follow((player) => {
  const { data } = player;
  const task = TemplateStore.getTask_duanweiTempById(data.GetJieQuTaskId(0));
  if (task?.jiequ !== data.GetJieQu()) giveTasks(player);
  rise(player);
});

// Behind the last main quest the sales of the day are what is left to follow.
follow(({ data }) => {
  if (!data.GetSaleTargetId() && !TemplateStore.getTaskTempById(data.GetZhuXianId())) data.SetSaleTargetId(1);
});

everyDay(({ data }) => data.SetSaleTargetCount(0));

/** A company rises as soon as it has the points and what else its level asks for. */
function rise(player: Player): void {
  const { data } = player;
  const level = TemplateStore.getLvTempById(data.GetCompanyLv());
  const next = TemplateStore.getLvTempById(data.GetCompanyLv() + 1);
  if (!level || !next || data.GetJieQuJiFen() < level.integral || !isMet(player, level.duanwei_condition))
    return;
  data.SetJieQuJiFen(data.GetJieQuJiFen() - level.integral);
  data.SetCompanyLv(next.id);
  give(player, level.reward);
  if (next.jiequ === data.GetJieQu()) return;
  data.SetJieQu(next.jiequ);
  player.tell(OPRATE_PLAYER, OprateCode.OPRATE_PLAYER_JIEQU_LEVEL);
}

/** Conditions as [kind, value …]: the force of the company, and its scale. */
function isMet({ data }: Player, conditions: readonly number[]): boolean {
  const values: Readonly<Record<number, number>> = { 3: data.GetForce(), 10: data.GetCompanyScale() };
  return conditions.every((kind, i) => i % 2 === 1 || (values[kind] ?? 0) >= conditions[i + 1]);
}

on('complete_jiequ', (player, { index }) => {
  const { data } = player;
  const task = index < SLOTS ? TemplateStore.getTask_duanweiTempById(data.GetJieQuTaskId(index)) : null;
  if (!task || data.GetJieQuTaskCount(index) >= task.time) return;
  const values: Readonly<Record<number, number>> = {
    [INCOME]: Math.floor(60 * data.GetBanknoteBenefit()),
    [FORCE]: data.GetForce(),
  };
  const [goal] = [task.number].flat();
  if ((values[task.type] ?? data.GetJieQuTaskVal(index)) < goal) return;
  data.SetJieQuTaskCount(index, data.GetJieQuTaskCount(index) + 1);
  if (!(task.type in values)) data.SetJieQuTaskVal(index, data.GetJieQuTaskVal(index) - goal);
  give(player, task.reward);
  player.tell(OPRATE_ZHUXIAN, OprateCode.OPRATE_ZHUXIAN_JIEQU_SUCCESS, JSON.stringify(task.reward));
});

on('sale_target_award', (player) => {
  const { data } = player;
  const target = TemplateStore.getXiaoliangmbTempById(data.GetSaleTargetId());
  const isOpen = target && data.GetSaleTargetCount() < target.number && data.GetSaleTarget() >= target.target;
  if (!isOpen) return;
  data.SetSaleTargetCount(data.GetSaleTargetCount() + 1);
  if (TemplateStore.getXiaoliangmbTempById(target.id + 1)) data.SetSaleTargetId(target.id + 1);
  data.SetSaleTarget(0);
  reward(player, target.reward);
});
