import { app } from '../../core/app';
import { SystemId } from '../../ui/registry/SystemId';
import { hasAchievementReward } from '../honours/achievements';
import { hasNoTargets } from './PaparazziTargetPanel';
import { DAILY, hasTaskReward, WEEKLY } from './tasks';

/** The system behind each tab of the task window, and whether something waits there. */
export const tabs: readonly { system?: number; isDue(): boolean }[] = [
  { isDue: () => hasTaskReward(DAILY) },
  { system: SystemId.SYS_GSRY, isDue: hasAchievementReward },
  { system: SystemId.SYS_QYZB, isDue: () => hasTaskReward(WEEKLY) },
  { system: SystemId.SYS_ZYGZ, isDue: hasNoTargets },
];

/** Whether something waits on any tab that the player can open. */
export const hasTaskNews = (): boolean =>
  tabs.some(({ system, isDue }) => (!system || app.guideMgr.getSysopen(system, false)) && isDue());
