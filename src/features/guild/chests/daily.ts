import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

export interface DailyTask {
  readonly row: Row<'tb_jt_mrlb'>;
  readonly progress: number;
  readonly isDone: boolean;
  readonly isClaimed: boolean;
}

/** What can be done for the guild today: rewards that wait first, those that were taken last. */
export function dailyTasks(): DailyTask[] {
  const rank = ({ isClaimed, isDone }: DailyTask) => (isClaimed ? 2 : isDone ? 0 : 1);
  return (TemplateStore.data.tb_jt_mrlb ?? [])
    .map((row) => {
      const progress = Math.min(app.player.GetJtDailyTaskVal(row.type), row.target);
      return {
        row,
        progress,
        isDone: progress >= row.target,
        isClaimed: app.player.GetJtDailyTaskFlag(row.id),
      };
    })
    .sort((a, b) => rank(a) - rank(b));
}

/** The first chest that the player has not taken, or the last of all. */
export function currentChest(): { row: Row<'tb_jt_mrlb_award'>; isTaken: boolean } | undefined {
  const chests = TemplateStore.data.tb_jt_mrlb_award ?? [];
  const next = chests.find(({ id }) => !app.player.GetJtDailyTaskReward(id));
  const row = next ?? chests.at(-1);
  return row && { row, isTaken: !next };
}
