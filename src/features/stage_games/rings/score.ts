import { GOOD, type Judgement, MISS, PERFECT } from './RingGame';

export interface Hits {
  miss: number;
  good: number;
  /** Perfect hits that begin a streak, and those that go on with one. */
  perfect: number;
  streak: number;
}

export function countHits(judged: readonly Judgement[]): Hits {
  const hits = { miss: 0, good: 0, perfect: 0, streak: 0 };
  judged.forEach((judgement, i) => {
    if (judgement === MISS) hits.miss++;
    else if (judgement === GOOD) hits.good++;
    else if (judged[i - 1] === PERFECT) hits.streak++;
    else hits.perfect++;
  });
  return hits;
}

export interface Worth {
  /** What a stage brings at most. */
  handScore: number;
  /** Parts of it in per cent, by judgement. */
  miss_add: number;
  good_add: number;
  one_prefect: number;
  /** What a hit that goes on with a streak is worth, as a part. */
  streak: number;
  perfectAdd: number;
}

/** What the play of a stage with so many rings has brought so far. */
export function playScore({ miss, good, perfect, streak }: Hits, rings: number, worth: Worth): number {
  const { handScore, miss_add, good_add, one_prefect, perfectAdd } = worth;
  const percents = miss * miss_add + good * good_add + perfect * perfectAdd * one_prefect;
  return rings > 0 ? (handScore * (percents / 100 + streak * perfectAdd * worth.streak)) / rings : 0;
}
