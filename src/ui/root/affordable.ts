import { app } from '../../core/app';

/** Whether the player can pay [item, count …], without leading him to where he gets more. */
export const affordable = (cost: readonly number[]): boolean =>
  app.itemMgr.checkItemCount(cost, 1, false, false);
