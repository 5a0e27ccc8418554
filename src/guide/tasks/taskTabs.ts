import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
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

/** Whether the player has got so far. */
export function isTabOpen(tab: number): boolean {
  const { system } = tabs[tab];
  return !system || isOpen(system);
}

/** Whether something waits on any tab that the player can open. */
export const hasTaskNews = (): boolean => tabs.some(({ isDue }, i) => isTabOpen(i) && isDue());
