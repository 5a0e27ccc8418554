import { app } from '../../core/app';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** Whether a system is open, without telling the player what it takes. */
export const isOpen = (system: number): boolean => app.guideMgr.getSysopen(system, false);

/** Whether one of these guides runs; without any, whether one runs at all. */
export function isGuided(...guides: readonly number[]): boolean {
  const { guid_id } = app.guideMgr;
  return guides.length > 0 ? guides.includes(guid_id) : guid_id > 0;
}

export const currentQuest = (): Row<'tb_task'> | null =>
  TemplateStore.getTaskTempById(app.player.GetZhuXianId());

/** Whether the main quest still wants something of a type done, and no guide shows how. */
export function isWanted(type: number): boolean {
  const quest = currentQuest();
  return quest?.type === type && !isGuided() && app.player.GetZhuXianVal() < quest.target;
}
