import { DAY } from '../../../core/time';
import type { Row } from '../../../templates/rows';

const PLACES = 50;

/** What the server keeps of yesterday's place; times in server seconds. */
export interface RankRecord {
  /** When the reward was granted. */
  readonly tm: number;
  /** When it was taken, 0 if it still waits. */
  readonly is_get: number;
  readonly reward: readonly number[];
}

type Band = Pick<Row<'tb_jifen_rank'>, 'rank_max' | 'rank_reward'>;

/** What stands below the ranking: a reward that waits or was taken, that of the own place, or what a place could bring. */
export interface RankReward {
  readonly title: string;
  readonly state: 'waiting' | 'taken' | 'own' | 'possible';
  /** Nothing, where no band has the place. */
  readonly reward: readonly number[] | undefined;
}

export const isWaiting = ({ tm, is_get }: RankRecord, now: number): boolean =>
  tm > 0 && is_get === 0 && tm < now && now < tm + DAY;

const isTaken = ({ tm, is_get }: RankRecord, now: number): boolean =>
  is_get > tm && is_get < tm + DAY && now < tm + DAY;

export const isPlaced = (place: number): boolean => place >= 1 && place <= PLACES;

export function rankReward(
  record: RankRecord | undefined,
  place: number,
  bands: readonly Band[],
  now: number,
): RankReward {
  const rewardOf = (rank: number) => bands.find(({ rank_max }) => rank_max >= rank)?.rank_reward;
  if (record && isWaiting(record, now))
    return { title: '昨日奖励：', state: 'waiting', reward: record.reward };
  if (record && isTaken(record, now)) return { title: '昨日奖励：', state: 'taken', reward: record.reward };
  if (isPlaced(place)) return { title: '当前奖励预览：', state: 'own', reward: rewardOf(place) };
  return { title: '上榜可能获得：', state: 'possible', reward: rewardOf(1) };
}
