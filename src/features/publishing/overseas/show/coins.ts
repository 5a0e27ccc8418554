import { MathUtil } from '../../../../core/math/MathUtil';

/** How long coins come, and how long the last ones take to arrive. */
export const SHOW = 6000;
const ARRIVAL = 1000;

/** A coin of the show. */
export interface OverseaCoinEvent {
  /** In milliseconds of the clock of the coins. */
  readonly time: number;
  /** The sales that it stands for. */
  readonly addValue: number;
  readonly x: number;
  readonly y: number;
  isPlayed: boolean;
}

/** Coins for all sales, in the order in which they come. */
export function coinsFor(sale: number): OverseaCoinEvent[] {
  const { randomRange } = MathUtil;
  const count = randomRange(30, 50);
  const step = Math.floor((SHOW - ARRIVAL) / count);
  const weights = Array.from({ length: count }, () => randomRange(1, 100));
  const sum = weights.reduce((all, weight) => all + weight, 0);
  return weights
    .map((weight, k) => ({
      time: randomRange(step * k, step * (k + 1)),
      addValue: (sale * weight) / sum,
      x: randomRange(70, 620),
      y: randomRange(680, 990),
      isPlayed: false,
    }))
    .sort((a, b) => a.time - b.time);
}
