import { MINUTE } from '../../../game/clock';

/** How the battle stands. */
export const State = { REST: 0, PREPARATION: 1, RESULTS: 2 } as const;

/** Several battles a day, so that everybody meets each phase; line-ups close in the last hour before the fight. */
const phases = [
  [State.PREPARATION, 150 * MINUTE],
  [State.RESULTS, 60 * MINUTE],
  [State.REST, 30 * MINUTE],
] as const;
const CYCLE = phases.reduce((sum, [, length]) => sum + length, 0);
const CLOSED = 60 * MINUTE;

export interface Phase {
  /** Battles are numbered without a gap. */
  readonly battle: number;
  readonly state: number;
  /** In seconds. */
  readonly end: number;
  /** Members can still change whom they send. */
  readonly isOpen: boolean;
}

export function phaseAt(time: number): Phase {
  const battle = Math.floor(time / CYCLE);
  let end = battle * CYCLE;
  for (const [state, length] of phases) {
    end += length;
    if (time < end) return { battle, state, end, isOpen: state === State.PREPARATION && end - time > CLOSED };
  }
  throw new Error('no phase');
}
