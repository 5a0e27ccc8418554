import { app } from '../../core/base/app';
import { ActivityData } from '../../objects/player/ActivityData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { hasWeekPaper, isDayPaperRead, showDayPaper } from './papers';

/** What goes on for a time, and what the player has done in it. */
export class ActivityMgr extends ActivityData {
  // The papers of the company.

  isLookDayPaper(): boolean {
    return isDayPaperRead();
  }
  /** Shows the paper of the day, if there is a new one. */
  ishaveDayPaper(): void {
    showDayPaper();
  }
  ishaveWeekPaper(): boolean {
    return hasWeekPaper();
  }
}

ObjectManager.own(SharedDefs.TYPE_ACTIVITY, () => app.activityMgr);
