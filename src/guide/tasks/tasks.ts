import { app } from '../../core/app';
import { readList } from '../../core/readJson';
import { HtmlUtil } from '../../core/text/HtmlUtil';
import { TextHelper } from '../../core/text/TextHelper';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { UIColor } from '../../ui/registry/UIColor';

export const DAILY = 1;
export const WEEKLY = 2;

/** A task of today or of this week, and how far the player is with it. */
export interface Task {
  row: Row<'tb_daily_task'>;
  val: number;
  /** The player has his reward. */
  isClaimed: boolean;
}

/** The tasks that the server has given the player. */
export function readTasks(classify: number): Task[] {
  return readList(app.player.GetDailyTask()).flatMap((entry) => {
    const row = entry && TemplateStore.getDaily_taskTempById(entry.id);
    return row?.classify === classify ? [{ row, val: entry.val ?? 0, isClaimed: !!entry.state }] : [];
  });
}

export const isReached = ({ row, val }: Task): boolean => val >= row.target;
export const isClaimable = (task: Task): boolean => !task.isClaimed && isReached(task);

/** What can be claimed comes first, what has been claimed last. */
export function sortTask(tasks: readonly Task[]): Task[] {
  const key = (task: Task) => task.row.id + (task.isClaimed ? 0 : 100) + (isClaimable(task) ? 1000 : 0);
  return [...tasks].sort((a, b) => key(b) - key(a));
}

/** "3/5" in the colour of whether that is enough. */
export function progressText(value: number, target: number): string {
  const color = value >= target ? UIColor.COLOR_GREEN : UIColor.COLOR_RED;
  return HtmlUtil.addHtmlColor(`${TextHelper.sampleNum(value)}/${TextHelper.sampleNum(target)}`, color);
}

// The chests that activity points open.

export const chestsOf = (classify: number): Row<'tb_activity_award'>[] =>
  (TemplateStore.data.tb_activity_award ?? []).filter((row) => row?.classify === classify);

export const pointsOf = (classify: number): number =>
  classify === DAILY ? app.player.GetDailyTaskExp() : app.player.GetWeekTaskExp();

export const isChestOpen = ({ id }: Row<'tb_activity_award'>): boolean => app.player.GetDailyTaskBit(id);

/** Whether the player has something to claim among the tasks and chests. */
export function hasTaskReward(classify: number): boolean {
  const points = pointsOf(classify);
  return (
    chestsOf(classify).some((row) => !isChestOpen(row) && points >= row.target_activity) ||
    readTasks(classify).some(isClaimable)
  );
}
