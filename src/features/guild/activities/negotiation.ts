/** How a hand has ended for the player. */
export const outcomes = { won: 0, draw: 1, lost: 2 } as const;

/** Rock, scissors, paper: each beats the next one. */
export const HANDS = 3;

/** Where the player stands in his negotiations. */
export interface Ladder {
  /** 0 before the start, then one more than the hands won. */
  readonly step: number;
  /** Negotiations begun today, and how many there can be. */
  readonly count: number;
  readonly limit: number;
  /** How many hands can be won. */
  readonly length: number;
}

/** A step beyond the ladder is none. */
export const isRunning = ({ step, length }: Ladder): boolean => step >= 1 && step <= length + 1;

export const canStart = ({ step, count, limit }: Ladder): boolean =>
  (step === 1 && count <= limit) || (step === 0 && count < limit);

export const isDayOver = ({ step, count, limit }: Ladder): boolean => step === 0 && count >= limit;

/** What the other side has shown. */
export const houseHand = (hand: number, outcome: number): number =>
  (hand + (outcome === outcomes.draw ? 0 : outcome === outcomes.won ? 1 : 2)) % HANDS;

/**
 * The number of the hand that has just been played, and of the one that comes next. The server tells the step after the
 * hand: it has gone up if the hand was won.
 */
export const playedHand = (step: number, next: number): [played: number, next: number] =>
  step === next + 1 ? [next, step] : [step, next];
