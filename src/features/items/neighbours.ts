import { app } from '../../core/base/app';
import type { ActivityData } from '../../objects/player/ActivityData';

/** An activity that runs for a while. Its rows depend on its type. */
export interface ActivityTimeRecord<Row = Record<string, any>> {
  /** In server seconds. */
  readonly endTime: number;
  readonly temp: readonly Row[];
}

interface GuildMember {
  /** How often he has bought each of the goods, as JSON: {id: count}. */
  readonly buyStop: string;
}

/** What the pages that sell ask of managers that the game does not have yet. */
interface Neighbours {
  activityMgr: ActivityData & {
    getActivityInfoByType(type: number): ActivityTimeRecord | null | undefined;
  };
  groupMgr: {
    /** The player's place in his guild. */
    getMyMemberInfo(): GuildMember | null | undefined;
  };
  musicRecordMgr: { getRecordById(record: number): { readonly is_lock2: boolean } | null | undefined };
  tutorMgr: { getTutorById(tutor: number): { readonly id: number } | null | undefined };
}

export const neighbours = (): Partial<Neighbours> => app as unknown as Partial<Neighbours>;
