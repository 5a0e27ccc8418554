import { app } from '../../core/base/app';

/** Whether a system is open, without telling the player what it takes. */
export const isOpen = (system: number): boolean => app.guideMgr.getSysopen(system, false);

/** Whether a guide runs, at a step if one is given. */
export const isGuided = (guide: number, step?: number): boolean =>
  app.guideMgr.guid_id === guide && (step === undefined || app.guideMgr.guid_step === step);
