import { app } from '../../core/app';
import { GuideId } from '../../ui/registry/GuideId';
import { chestsOf, DAILY, isChestOpen, isClaimable, pointsOf, readTasks } from './tasks';

/** Steps of the guide through the first tasks. */
const Step = { MAIN_SCREEN: 1, CLAIM: 2, CHEST: 3, CLOSE: 4 } as const;

/** The guide through the first tasks shows what the player can claim next, or where to find it. */
export function followGuide(isWindowOpen: boolean): void {
  const { guideMgr } = app;
  if (guideMgr.guid_id !== GuideId.QUEST_TASKS || guideMgr.guid_step < Step.MAIN_SCREEN) return;
  const [chest] = chestsOf(DAILY);
  if (!chest) return;
  const isOpen = isChestOpen(chest);
  if (!isWindowOpen) {
    if (!isOpen) guideMgr.skipTo(Step.MAIN_SCREEN);
  } else if (!isOpen && pointsOf(DAILY) >= chest.target_activity) guideMgr.skipTo(Step.CHEST);
  else if (!isOpen && readTasks(DAILY).some(isClaimable)) guideMgr.skipTo(Step.CLAIM);
  else guideMgr.skipTo(Step.CLOSE);
}
