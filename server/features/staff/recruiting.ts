/*
 * Runs the search for new staff, one candidate at a time. A search picks the candidate by the
 * ability of the interviewers and starts the progress with their share; finished tasks raise it,
 * chests open along the way, and at 100 the candidate joins. All of this is kept in the player's
 * data, where candidate 0 means that nobody is wanted. Starting, giving up and hiring go through
 * the same reset.
 */
import { itemIds } from '../../../content/tables/ids';
import {
  CHESTS,
  chestsFor,
  INTERVIEWERS,
  isDone,
  presentOf,
  reachableQuality,
  seatsAt,
  TaskType,
} from '../../../src/features/staff/recruiting';
import { abilityOf } from '../../../src/features/staff/worth';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Row } from '../../../src/templates/rows';
import { MINUTE, now } from '../../game/clock';
import { count } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { give, pay, showReward, sum } from '../../game/goods';
import { pick } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { recoveryPrice, strangersTo, workerOf } from './staff';

const { BIT_ONE_STAFF_TASK: USED_FREE } = PlayerData;
const { OPRATE_YG, OPRATE_YG_TASK } = OprateCode;
/** What each interviewer and each task add to the progress, in per cent. */
const PER_INTERVIEWER = 5;
/**
 * With one interviewer the progress goes 5, 30, 55, 80, 100, so four tasks win somebody over.
 */
const PER_TASK = 25;
const WHOLE = 100;

const config = () => TemplateStore.getStaff_configTempById(1)!;

/** Those whom the player has chosen or, if he has not, those of the last time. */
function interviewersOf(player: Player, text: string): number[] {
  const { data } = player;
  const chosen = readIds(text);
  const ids = chosen.length
    ? chosen
    : Array.from({ length: INTERVIEWERS }, (_, i) => data.GetStaffRecruitShangZhen(i));
  // Doubles and strangers go before the list is cut to the seats. With one seat and only 1
  // employed, [99, 1, 1, 2, 0] gives [1]; cutting first would leave nobody.
  const able = [...new Set(ids)].filter((id) => workerOf(player, id));
  return able.slice(0, seatsAt(data.GetCompanyScale(), config()));
}

/** Somebody else than now whom the company has never had, if there is anybody. Good interviewers find good people. */
function findCandidate(player: Player, ability: number): Row<'tb_staff'> | undefined {
  const { data } = player;
  const { standard, quality_add } = config();
  const strangers = strangersTo(player).filter(({ id }) => id !== data.GetStaffRecruitId());
  const best = reachableQuality(ability, config());
  const reachable = strangers.filter(({ limit, quality }) => limit <= data.GetCompanyLv() && quality <= best);
  // Goes from the highest standard down. quality_add holds pairs of a quality and its chance in
  // per cent, so standard 1 reads entries 2 and 3. The first one that has candidates and luck
  // wins.
  for (let i = standard.length - 1; i >= 0; i--) {
    const rare = reachable.filter(({ quality }) => quality === quality_add[2 * i]);
    const isLucky = Math.random() * WHOLE < quality_add[2 * i + 1];
    if (ability >= standard[i] && rare.length && isLucky) return pick(rare);
  }
  // If nobody is within reach, any stranger will do, so a search fails only when no stranger is
  // left.
  return pick(reachable.length > 0 ? reachable : strangers);
}

function nextTask({ data }: Player): void {
  const tasks = TemplateStore.data.tb_staff_task;
  // The index keeps growing and wraps around the table: of five tasks, index 7 gives the third.
  const index = data.GetStaffRecruitTaskIndex();
  data.SetStaffRecruitTaskId(tasks[index % tasks.length].id);
  data.SetStaffRecruitTaskIndex(index + 1);
  data.SetStaffRecruitTaskVal(0);
}

function begin({ data }: Player, id: number, interviewers: readonly number[]): void {
  // Unused seats become 0. Giving up and hiring pass no interviewers, so the last line-up is
  // forgotten as well.
  for (let i = 0; i < INTERVIEWERS; i++) data.SetStaffRecruitShangZhen(i, interviewers[i] ?? 0);
  for (let i = 0; i < CHESTS; i++) data.SetStaffTaskJinDuAward(i, false);
  data.SetStaffRecruitJinDu(PER_INTERVIEWER * interviewers.length);
  data.SetStaffRecruitTaskId(0);
  data.SetStaffRecruitTaskIndex(0);
  data.SetStaffRecruitTaskVal(0);
  data.SetStaffRecruitId(id);
}

on('staff_task_zhaomu', (player, { ids }) => {
  const { data } = player;
  const interviewers = interviewersOf(player, ids);
  const ability = interviewers.reduce((sum, id) => sum + abilityOf(workerOf(player, id)!), 0);
  const candidate = findCandidate(player, ability);
  // The first search of a day is free. The candidate is checked before paying, so a search that
  // finds nobody costs nothing.
  if (!candidate || (data.GetPlayerBit(USED_FREE) && !pay(player, config().lt_cost))) return;
  data.SetPlayerBit(USED_FREE, true);
  data.SetStaffRecruitCount(Math.min(data.GetStaffRecruitCount() + 1, 255));
  begin(player, candidate.id, interviewers);
  count(player, 'hunting');
  // Must follow begin, which sets the task and its index back to 0.
  nextTask(player);
});

on('staff_task_giveup', (player) => begin(player, 0, []));

/** The task that is under way, if anybody is wanted. */
const taskOf = ({ data }: Player): Row<'tb_staff_task'> | null =>
  data.GetStaffRecruitId() > 0 ? TemplateStore.getStaff_taskTempById(data.GetStaffRecruitTaskId()) : null;

/** How many tasks can be finished today without diamonds. */
const timesOf = ({ data }: Player): number => config().lt_finish_time + data.GetBuyStaffTaskCount();

on('staff_do_task', (player) => {
  const { data } = player;
  const task = taskOf(player);
  // A value above 0 means that the task is already under way or delivered, so nobody pays for it
  // twice.
  if (!task || data.GetStaffRecruitTaskVal() > 0 || data.GetStaffTaskCount() >= timesOf(player)) return;
  // A waiting task stores the time at which it ends; with 30 in extra that is half an hour from
  // now. Other tasks are paid with a present and store their full count at once.
  if (task.type === TaskType.WAIT) data.SetStaffRecruitTaskVal(now() + MINUTE * task.extra[0]);
  else if (pay(player, presentOf(task, data.GetCompanyScale()))) data.SetStaffRecruitTaskVal(task.count);
});

on('staff_task_reward', (player, { fast }) => {
  const { data } = player;
  const task = taskOf(player);
  if (!task) return;
  const isOver = isDone(task, data.GetStaffRecruitTaskVal(), now());
  // A finished task is never charged, even if fast is 1. An unfinished one needs both fast and the
  // payment.
  if (!isOver && !(fast === 1 && pay(player, task.accomplish_cost))) return;
  give(player, task.favorable_add);
  // Diamonds finish more than that. Whoever buys another time afterwards must have it.
  data.SetStaffTaskCount(Math.min(data.GetStaffTaskCount() + 1, timesOf(player)));
  // The cap makes 80 + 25 exactly 100, which the comparison for hiring relies on.
  data.SetStaffRecruitJinDu(Math.min(data.GetStaffRecruitJinDu() + PER_TASK, WHOLE));
  // Read before welcome, which sets the candidate back to 0.
  const id = data.GetStaffRecruitId();
  const isHired = data.GetStaffRecruitJinDu() === WHOLE;
  const award = isHired ? welcome(player, id) : [];
  if (!isHired) nextTask(player);
  const result = { reward: task.favorable_add, complete: Number(isHired), id, award };
  player.tell(OPRATE_YG, OPRATE_YG_TASK, JSON.stringify(result));
});

/**
 * Somebody joins the company, and brings what still lies in the chests. Whoever has come by another way meanwhile stays
 * as he is, and diamonds come for him.
 */
function welcome(player: Player, id: number): number[] {
  const left = chestsFor(TemplateStore.getStaffTempById(id)?.quality)
    .filter((_, i) => !player.data.GetStaffTaskJinDuAward(i))
    .flatMap(({ reward }) => reward);
  // Has to be known before give, after which he is a worker in either case. It only enters the
  // answer; give gets him as an item.
  const paid = workerOf(player, id) ? [itemIds.diamond, recoveryPrice(id)] : [];
  give(player, [...left, itemIds.staff + id, 1]);
  // The page that welcomes him has room for two things.
  const award = sum([...left, ...paid]).flat();
  // Comes after the chests have been read, because it marks them all as unopened.
  begin(player, 0, []);
  return award;
}

on('staff_task_jindu_award', (player, { index }) => {
  const { data } = player;
  const chest = chestsFor(TemplateStore.getStaffTempById(data.GetStaffRecruitId())?.quality)[index];
  // The progress must have reached the rate of the chest, and each chest opens once in a search.
  if (!chest || data.GetStaffTaskJinDuAward(index) || data.GetStaffRecruitJinDu() < chest.rate) return;
  data.SetStaffTaskJinDuAward(index, true);
  give(player, chest.reward);
  showReward(player, chest.reward);
});

// The candidate, the progress and the task outlast the day; the free search returns, and bought
// times run out.
everyDay(({ data }) => {
  data.SetPlayerBit(USED_FREE, false);
  data.SetStaffRecruitCount(0);
  data.SetStaffTaskCount(0);
  data.SetBuyStaffTaskCount(0);
});
