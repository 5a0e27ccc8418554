import { HOUR, MINUTE } from '../../../core/time';
import { Sync } from '../../../net/Sync';
import type { Row } from '../../../templates/rows';

export type BanquetPhase = 'none' | 'preparation' | 'meal' | 'over';

type Times = Pick<Row<'tb_jt_config'>, 'preparation_time' | 'receive_time'>;

/** How far a banquet is that has begun at a time, 0 for none. Times are seconds. */
export function banquetPhase(start: number, now: number, config: Times | null): BanquetPhase {
  if (start <= 0 || !config) return 'none';
  const passed = Math.ceil(now) - start;
  const preparation = MINUTE * config.preparation_time;
  if (passed >= preparation + MINUTE * config.receive_time) return 'over';
  return passed <= preparation ? 'preparation' : 'meal';
}

/** Seconds until the phase ends. */
export function phaseRest(start: number, now: number, config: Times): number {
  const { preparation_time, receive_time } = config;
  const isPrepared = banquetPhase(start, now, config) !== 'preparation';
  const end = start + MINUTE * (preparation_time + (isPrepared ? receive_time : 0));
  return Math.max(end - Math.ceil(now), 0);
}

/** The hours in which a banquet can begin stand in threes: a number of their own, from, and to. */
export function isOpeningTime(now: number, times: readonly number[]): boolean {
  const hour = (Math.floor(now) - Sync.getDayZeroTime(now)) / HOUR;
  return times.some((from, i) => i % 3 === 1 && from <= hour && hour <= times[i + 1]);
}

/** From the second level on each brings another dish to the table. */
export const isServed = (dish: number, level: number): boolean => level - 2 >= dish;

type Tier = Row<'tb_jt_preparation'>;

/** What a level of the banquet is; there is nothing above the last one. */
export const tierOf = (tiers: readonly Tier[], level: number): Tier | undefined =>
  tiers.find(({ id }) => id === level + 1) ?? tiers.at(-1);

/** What can be found in the meal, as item, count … What the guild itself gets is no surprise for its members. */
export const surprisesOf = (
  { show_award, award2 }: Pick<Tier, 'show_award' | 'award2'>,
  fund: number,
): number[] =>
  show_award
    .filter((item) => item !== fund)
    .flatMap((item) => {
      const at = award2.findIndex((one, i) => i % 3 === 0 && one === item);
      return [item, at < 0 ? 0 : award2[at + 1]];
    });

/**
 * The place of a weight by chance, where `random` gives a part from 0 to 1 for each that is asked in its turn. Without
 * any luck it is the first.
 */
export function drawByWeight(weights: readonly number[], random: () => number): number {
  let total = weights.reduce((sum, weight) => sum + weight, 0);
  for (const [i, weight] of weights.entries()) {
    if (weight === 0) continue;
    if (weight >= random() * (total - 1) + 1) return i;
    total -= weight;
  }
  return 0;
}
