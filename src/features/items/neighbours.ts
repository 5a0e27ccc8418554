import { app } from '../../core/base/app';
import type { ActivityData } from '../../objects/player/ActivityData';

/** An activity that runs for a while. Its rows depend on its type. */
export interface ActivityTimeRecord<Row = Record<string, any>> {
  /** In server seconds. */
  readonly endTime: number;
  readonly temp: readonly Row[];
}

/** What the pages that sell ask of managers that the game does not have yet. */
interface Neighbours {
  activityMgr: ActivityData & {
    getActivityInfoByType(type: number): ActivityTimeRecord | null | undefined;
  };
}

export const neighbours = (): Partial<Neighbours> => app as unknown as Partial<Neighbours>;
