import { app } from '../../../core/app';
import { highestFirst } from '../../../core/highestFirst';
import { creationOf, MADE, RECORD, SLOTS } from '../creationRules';

/** What a place of the music box holds. */
export interface CreationEntry {
  readonly id: number;
  /** 1 for a record, 2 for a treasure box. */
  readonly type: number;
  /** The place, from 0. */
  readonly index: number;
  readonly complete: boolean;
  readonly quality: number;
  /** Whether all fragments are there. */
  readonly craftable: boolean;
}

const worth = ({ complete, craftable, quality, type }: CreationEntry): number =>
  (complete ? 100 : 0) + (craftable ? 100 : 0) + quality + (type === RECORD ? 100 : 0);

/** Everything in the music box, what matters most first. */
export function creationEntries(): CreationEntry[] {
  const player = app.player;
  const entries = Array.from({ length: SLOTS }, (_, index): CreationEntry => {
    const id = player.GetGqczChangPianId(index);
    const type = player.GetGqczChangPianType(index);
    return {
      id,
      type,
      index,
      complete: player.GetGqczChangPianState(index) === MADE,
      quality: creationOf(id, type)?.quality ?? 1,
      craftable: app.gequMgr.getCanHeCheng(id, type),
    };
  });
  return entries.filter(({ id }) => id > 0).sort(highestFirst(worth));
}
