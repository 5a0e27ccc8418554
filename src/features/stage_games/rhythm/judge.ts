import { OsuNoteConfig } from './OsuNoteConfig';

const { PERFECT_TIME, GOOD_TIME, STAY_TIME, HOLD_INTERVAL, AUTO_HOLD_INTERVAL } = OsuNoteConfig;

/** What the score of a game is made of. */
export type Units = readonly [miss: number, good: number, perfect: number];

export const MISS: Units = [1, 0, 0];
export const GOOD: Units = [0, 1, 0];
export const PERFECT: Units = [0, 0, 1];

/** A tap so many milliseconds after the time of its note, or before it. */
export function judgeTap(distance: number): Units {
  const away = Math.abs(distance);
  if (away > GOOD_TIME || distance > STAY_TIME) return MISS;
  return away > PERFECT_TIME ? GOOD : PERFECT;
}

/** How long a note was held. Moments have fractions: a whole hold must not come out a hair short. */
export const heldFor = (ms: number, length: number): number => Math.min(Math.max(Math.round(ms), 0), length);

export const unitsOf = (time: number): number => Math.floor(time / HOLD_INTERVAL);

/** A note of some length of which a part was held. What was not held brings something too. */
export function judgeHold(length: number, held: number): Units {
  const holding = Math.min(held, length);
  const perfect = Math.floor((length - holding) / AUTO_HOLD_INTERVAL) + unitsOf(holding);
  return [unitsOf(length) - perfect, 0, perfect];
}

/** The last note of all. */
export const judgeSuperHold = (length: number, held: number): Units =>
  held < length ? [1, 0, unitsOf(held)] : [0, 0, unitsOf(length)];

/** How far the ring of a hold has come round, in degrees: four times as fast while it is held. */
export const ringAngle = (length: number, passed: number, held: number): number =>
  (90 * (passed - held) + 360 * held) / length;
