import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';

/** Whether a system is open, without telling the player what it takes. */
export const isOpen = (system: number): boolean => app.guideMgr.getSysopen(system, false);

/** Whether one of these guides runs; without any, whether one runs at all. */
export function isGuided(...guides: readonly number[]): boolean {
  const { guid_id } = app.guideMgr;
  return guides.length > 0 ? guides.includes(guid_id) : guid_id > 0;
}

/** Whether the main quest still wants something of a type done, and no guide shows how. */
export function isWanted(type: number): boolean {
  const player = app.player;
  const quest = TemplateStore.getTaskTempById(player.GetZhuXianId());
  return quest?.type === type && !isGuided() && player.GetZhuXianVal() < quest.target;
}
