import { app } from '../../../core/app';
import { PageId } from '../../registry/PageId';

/** Shows a reward and goes on after it, or at once when no popup comes: there is nothing in it, or a guide runs. */
export function rewardThen(list: readonly number[], next: () => void): void {
  const { topUnder } = app.uiRoot;
  let isDone = false;
  const goOn = () => {
    if (isDone) return;
    isDone = true;
    next();
  };
  if (list.length > 0) topUnder.showReward(list, null, true, goOn);
  if (!topUnder.isOpened(PageId.COMMON_REWARD_PAGE)) goOn();
}
