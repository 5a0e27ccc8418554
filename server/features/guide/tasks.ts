/*
 * Deals out daily and weekly tasks, counts what is done for them and pays for tasks and activity
 * chests. `beginDay` settles the old day and draws the new list; after that the follower compares
 * running totals with those remembered in `memory.counted` and passes each rise to `advance`.
 * Finished tasks give points, and points open chests. The list is kept as JSON text in the
 * player's data, so whoever changes an entry has to write the whole list back.
 */
import { itemIds } from '../../../content/tables/ids';
import type { Counted } from '../../../content/tables/quests/daily';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import type { Row } from '../../../src/templates/rows';
import { count, timesDone } from '../../game/deeds';
import { everyDay } from '../../game/everyDay';
import { follow } from '../../game/follow';
import { give, showReward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postChests } from '../../game/post';
import { TemplateStore } from '../../game/tables';
import { lessonsLeft } from '../artists/training';
import { canWinFans, hasClub } from '../careers/clubs';
import { isOpen } from '../recording/company';

const DAILY = 1;
/**
 * The chests whose bits `beginDay` clears each day. A daily chest added to the table needs its id
 * here too.
 */
const DAILY_CHESTS = [1, 2, 3, 4, 5];
const WEEKLY_CHESTS = [6, 7, 8, 9, 10];
/**
 * Daily points stop here: 240 and 40 more give 255.
 */
const MOST_POINTS = 255;

/**
 * `id` is a row of the task table, `val` runs from 0 up to the target of that row, and `state`
 * turns from 0 to 1 when the award is claimed.
 */
interface Entry {
  id: number;
  val: number;
  state: number;
}

/**
 * Returns fresh objects on each call, so changes to them are lost without `write`. A player with
 * no list stored gets an empty one.
 */
const read = ({ data }: Player): Entry[] => JSON.parse(data.GetDailyTask() || '[]');
const write = ({ data }: Player, tasks: Entry[]) => data.SetDailyTask(JSON.stringify(tasks));
const rowOf = ({ id }: Entry) => TemplateStore.getDaily_taskTempById(id)!;

declare module '../../game/Player' {
  interface Memory {
    /** What was counted when the tasks were last looked at. */
    counted: Record<Counted, number>;
  }
}

/** Numbers that only grow: the tasks count by how much. */
const counts: Readonly<Record<Counted, (player: Player) => number>> = {
  // Never rises here, because `beginDay` advances this kind by itself.
  days: () => 0,
  // Goes by the rows of the table: bits set for ids without a row are not counted, so a claimed
  // quest counts as one.
  quests: ({ data }) =>
    TemplateStore.data.tb_task.filter((quest) => quest && data.GetZhuXianBit(quest.id)).length,
  scale: ({ data }) => data.GetCompanyScale(),
  records: ({ data }) => data.GetTotalRecord(),
  chests: (player) => timesDone(player, 'chest'),
  training: (player) => timesDone(player, 'training'),
  raising: (player) => timesDone(player, 'raising'),
  gigs: (player) => timesDone(player, 'performing'),
  journeys: (player) => timesDone(player, 'touring'),
  festival: (player) => timesDone(player, 'festival'),
  shows: (player) => timesDone(player, 'contending'),
  songs: (player) => timesDone(player, 'covering'),
  policies: ({ data }) => [0, 1, 2, 3, 4].filter((place) => data.GetCompanyPolicyPos(place) > 0).length,
  furniture: ({ data }) =>
    TemplateStore.data.tb_zhuangxiu.filter(({ id }) => data.GetBuildFurnitureFlag(id)).length,
};

/** How many main quests are still to be done. */
const questsLeft = ({ data }: Player): number =>
  TemplateStore.data.tb_task.filter((quest) => quest && quest.id >= data.GetZhuXianId()).length;

const DEPARTMENTS = [1, 2, 3, 4];

/** How many levels the departments can rise before the company grows. */
const levelsLeft = ({ data }: Player): number =>
  DEPARTMENTS.flatMap((type) =>
    TemplateStore.data.tb_bumen_lv.filter(
      ({ id, limit }) => id >= data.GetbuildLv(type - 1) && limit <= data.GetCompanyScale(),
    ),
  ).length;

/** What comes to an end as long as the company does not grow, and how much of it is left. */
const left: Partial<Record<Counted, (player: Player) => number>> = {
  raising: levelsLeft,
  training: lessonsLeft,
  // While fans can still be won there is no limit, so infinity satisfies every target.
  journeys: (player) => (canWinFans(player) ? Number.POSITIVE_INFINITY : 0),
};

/** Some tasks are only for whoever can do them. A company that still has main quests grows on the same day. */
function isPossible(player: Player, { counts: kind, system, target }: Row<'tb_daily_task'>): boolean {
  if (system && !isOpen(player, system)) return false;
  const quests = questsLeft(player);
  // With one quest left, a task that asks for two is not dealt.
  if (kind === 'quests') return quests >= target;
  if (kind === 'journeys' && !hasClub(player)) return false;
  // While main quests remain, the limits in `left` are ignored. Later they apply, and a kind
  // without a limit falls back to its own target, which always suffices.
  return quests > 0 || (left[kind as Counted]?.(player) ?? target) >= target;
}

function advance(player: Player, kind: Counted, by: number): void {
  const tasks = read(player);
  // The filtered list shares its objects with `tasks`, so raising `val` below also changes what is
  // written. Full tasks are passed over.
  const concerned = tasks.filter((task) => rowOf(task).counts === kind && task.val < rowOf(task).target);
  // Never beyond the target: 2 of 3 with 5 more gives 3.
  for (const task of concerned) task.val = Math.min(task.val + by, rowOf(task).target);
  if (concerned.length > 0) write(player, tasks);
}

/** The chests that the player has reached and not opened yet. */
const chestsOf = ({ data }: Player) =>
  TemplateStore.data.tb_activity_award.filter(({ id, classify, target_activity }) => {
    const points = classify === DAILY ? data.GetDailyTaskExp() : data.GetWeekTaskExp();
    return points >= target_activity && !data.GetDailyTaskBit(id);
  });

/** A new day brings new tasks, and a Monday those of the week. */
function beginDay(player: Player, isNewWeek: boolean): void {
  const { data } = player;
  // Has to come before the resets below, since it needs the old points and bits. Weekly chests can
  // still be opened during the week, so they are posted only when it ends.
  const missed = chestsOf(player).filter(({ classify }) => classify === DAILY || isNewWeek);
  postChests(
    player,
    '任务',
    missed.map(({ award }) => award),
  );
  // In the middle of a week its tasks stay, with their progress and state.
  const kept = isNewWeek ? [] : read(player).filter((task) => rowOf(task).classify !== DAILY);
  const fresh = TemplateStore.data.tb_daily_task.filter(
    (task) => (task.classify === DAILY || isNewWeek) && isPossible(player, task),
  );
  write(player, [...fresh.map(({ id }) => ({ id, val: 0, state: 0 })), ...kept]);
  data.SetDailyTaskExp(0);
  if (isNewWeek) data.SetWeekTaskExp(0);
  for (const chest of [...DAILY_CHESTS, ...(isNewWeek ? WEEKLY_CHESTS : [])])
    data.SetDailyTaskBit(chest, false);
  data.SetPlayerBit(PlayerData.BIT_IS_JIEQU_DAYS, false);
  // Works on the stored list, so it has to follow `write`. That is why a fresh login task already
  // starts at 1.
  advance(player, 'days', 1);
}

everyDay(beginDay);

follow((player) => {
  const { memory } = player;
  const before = memory.counted;
  const values = {} as Record<Counted, number>;
  for (const [kind, count] of Object.entries(counts) as [Counted, (player: Player) => number][]) {
    values[kind] = count(player);
    // The first look has nothing to compare with and only remembers. A rise from 3 to 5 advances
    // by 2, a fall by nothing.
    if (before && values[kind] > before[kind]) advance(player, kind, values[kind] - before[kind]);
  }
  memory.counted = values;
});

/** Activity counts for the chests, all else is the player's. */
function reward(player: Player, list: readonly number[]): void {
  const { data } = player;
  // Only the first pair is checked for activity, so it has to stand at the front. From activity 40
  // followed by item 1 with count 50, the points are booked here and `give` gets [1, 50], while
  // the player is shown the whole list.
  const [item, points] = list;
  if (item === itemIds.activity) {
    data.SetDailyTaskExp(Math.min(data.GetDailyTaskExp() + points, MOST_POINTS));
    // The pass of the season counts them too.
    data.SetZhanLingExp(data.GetZhanLingExp() + points);
  } else if (item === itemIds.weeklyActivity) data.SetWeekTaskExp(data.GetWeekTaskExp() + points);
  const isActivity = item === itemIds.activity || item === itemIds.weeklyActivity;
  give(player, isActivity ? list.slice(2) : list);
  showReward(player, list);
}

on('complete_daily_task', (player, { id }) => {
  const tasks = read(player);
  const task = tasks.find((one) => one.id === id);
  // Unknown, already claimed and unfinished tasks all end here without an answer.
  if (!task || task.state || task.val < rowOf(task).target) return;
  task.state = 1;
  write(player, tasks);
  reward(player, rowOf(task).award);
});

on('daily_task_award', (player, { id }) => {
  // `chestsOf` leaves out opened and unreached chests, so a repeated or early request finds
  // nothing.
  const chest = chestsOf(player).find((one) => one.id === id);
  if (!chest) return;
  player.data.SetDailyTaskBit(id, true);
  // Feeds the tasks and main quests that count opened chests.
  count(player, 'chest');
  reward(player, chest.award);
});
