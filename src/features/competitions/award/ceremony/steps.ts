/** What the ceremony shows: a stage is announced, its tree, the player's own duel, and how it has ended. */
export type Show =
  'announcement' | 'bracket' | 'duel' | 'bracketResults' | 'final' | 'finalResults' | 'standings' | 'award';

export interface CeremonyStep {
  /** Counts from 0; the places and the reward are stages of their own. */
  readonly stage: number;
  readonly show: Show;
  /** After so many milliseconds the next step follows; without them the player taps. */
  readonly ms?: number;
}

const TIME_BAOMU = 2000;
const TIME_SHOW_BATTLE = 2500;
const TIME_MY_BATTLE = 6000;

/** Before the final. */
const knockOutStages = [0, 1, 2, 3];
const [FINAL, STANDINGS, AWARD] = [4, 5, 6];

/** The evening in its order. */
export const steps: readonly CeremonyStep[] = [
  ...knockOutStages.flatMap((stage): CeremonyStep[] => [
    { stage, show: 'announcement', ms: TIME_BAOMU },
    { stage, show: 'bracket', ms: TIME_SHOW_BATTLE },
    { stage, show: 'duel', ms: TIME_MY_BATTLE },
    { stage, show: 'bracketResults' },
  ]),
  { stage: FINAL, show: 'announcement', ms: TIME_BAOMU },
  { stage: FINAL, show: 'final' },
  { stage: FINAL, show: 'duel', ms: TIME_MY_BATTLE },
  { stage: FINAL, show: 'finalResults' },
  { stage: STANDINGS, show: 'standings' },
  { stage: AWARD, show: 'award' },
];

/** The step with which a stage begins. */
export const stepOf = (stage: number): number => steps.findIndex((step) => step.stage === stage);

/**
 * The step that is shown instead when the player has no duel in a stage: its results, at once. Those of the tree go on
 * by themselves, since there is nothing of his own to look at.
 */
export function withoutDuel(index: number): CeremonyStep {
  const { stage, show, ms } = steps[index];
  return show === 'final' ? { stage, show: 'finalResults' } : { stage, show: 'bracketResults', ms };
}

/** What follows a step: after the tree comes the duel, if there is one. */
export const RESULTS_AFTER = 2;
