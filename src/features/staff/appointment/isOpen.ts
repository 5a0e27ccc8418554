import { app } from '../../../core/app';
import type { Row } from '../../../templates/rows';
import { isUnlocked } from '../worth';

/** Whether the player's department has come far enough for a job. */
export function isOpen(job: Row<'tb_job'>): boolean {
  const player = app.player;
  return isUnlocked(job, player.GetbuildLv(job.type - 1), player.GetBuildExtendLv(job.type - 1));
}
