import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { DAY, HOUR, midnight, today } from '../../../game/clock';

const { WORLD_DRAFT_STATE_END: LAST } = SharedDefs;
const DAYS = 2;
/** Auditions until noon of the second day; then two hours for each round, and an evening for the winners. */
const ends = [36, 37, 38, 39, 40, 41, 42, 43, 44, 45, 46, 48].map((hours) => hours * HOUR);

export interface Season {
  readonly number: number;
  readonly stage: number;
  /** How much of the auditions is over, from 0 to 1. */
  readonly progress: number;
  /** In seconds. */
  readonly stageEnd: number;
  readonly end: number;
}

/** The season of the world draft at a time: all servers play it together. */
export function seasonAt(time: number): Season {
  const day = today(time);
  const start = midnight(time) - (day % DAYS) * DAY;
  const stage = Math.min(ends.filter((end) => start + end <= time).length, LAST);
  return {
    number: Math.floor(day / DAYS),
    stage,
    progress: Math.min((time - start) / ends[0], 1),
    stageEnd: start + ends[stage],
    end: start + ends[LAST],
  };
}
