import { app } from '../../core/base/app';
import { TemplateStore } from '../../templates/TemplateStore';

/** Whether a system is open, without telling the player what it takes. */
export const isOpen = (system: number): boolean => app.guideMgr.getSysopen(system, false);

/** Whether a guide runs, at a step if one is given. */
export const isGuided = (guide: number, step?: number): boolean =>
  app.guideMgr.guid_id === guide && (step === undefined || app.guideMgr.guid_step === step);

/** Goes on with a guide that has led here. */
export function passGuide(guide: number): void {
  if (isGuided(guide)) app.guideMgr.clearMask();
}

/** Whether the main quest still wants something of a type done, and no guide shows how. */
export function isWanted(type: number): boolean {
  const player = app.player;
  const quest = TemplateStore.getTaskTempById(player.GetZhuXianId());
  return quest?.type === type && app.guideMgr.guid_id === 0 && player.GetZhuXianVal() < quest.target;
}
