import { exact, whole } from '../../../core/math/rounding';
import { pairsOf } from '../../../core/pairs';
import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Rank } from '../../competitions/award/contest';

/** What the rules ask of a listed company. */
export type ListedCompany = Pick<
  PlayerData,
  | 'GetListedId'
  | 'GetListedValue'
  | 'GetListedRank'
  | 'GetListedRandom'
  | 'GetListedRewardFlag'
  | 'GetCompanyScale'
>;

export type Reward = Row<'tb_shangshi_reward'>;

export const levelOf = (company: ListedCompany) =>
  TemplateStore.getShangshi_runTempById(company.GetListedId());
export const rewards = (): readonly Reward[] => TemplateStore.data.tb_shangshi_reward ?? [];
export const rewardsOf = (level: number): Reward[] => rewards().filter(({ guban }) => guban === level);

/** The next reward of the company's level, the last one when all are taken. */
export function currentReward(company: ListedCompany): Reward | undefined {
  const own = rewardsOf(company.GetListedId());
  return own.find(({ id }) => !company.GetListedRewardFlag(id)) ?? own.at(-1) ?? rewards()[0];
}

export const isReached = (company: ListedCompany, { target }: Reward): boolean =>
  company.GetListedValue() >= target;

export const canTake = (company: ListedCompany, reward: Reward): boolean =>
  !company.GetListedRewardFlag(reward.id) && isReached(company, reward);

/** Whether everything of the level has been reached and taken. */
export function canRise(company: ListedCompany): boolean {
  const level = levelOf(company);
  return (
    !!level &&
    !!TemplateStore.getShangshi_runTempById(level.id + 1) &&
    rewardsOf(level.id).every(({ id }) => company.GetListedRewardFlag(id)) &&
    company.GetListedValue() >= level.condition
  );
}

/** The value of the first pair whose threshold a place does not pass; 0 when it passes all. */
export function byPlace(pairs: readonly number[], place: number): number {
  return pairsOf(pairs).find(([limit]) => limit >= place)?.[1] ?? 0;
}

/** What a level adds to something, in percent: the highest level that names it counts. */
export function effectOf(level: number, type: number): number {
  for (let id = level; id > 0; id--) {
    const effect = pairsOf(TemplateStore.getShangshi_runTempById(id)?.effect).find(([kind]) => kind === type);
    if (effect) return effect[1];
  }
  return 0;
}

const places: Readonly<Record<number, number>> = {
  [Rank.RANK_1]: 1,
  [Rank.RANK_2]: 2,
  [Rank.RANK_3]: 3,
  [Rank.RANK_4]: 4,
  [Rank.RANK_8]: 8,
  [Rank.RANK_16]: 16,
  [Rank.RANK_32]: 32,
};
const UNPLACED = 999;

/** What the award show is worth to a company before its own bonuses, by how far it has come there. */
export function worthOfAward(company: ListedCompany, rank: number): number {
  const { coefficient = [] } = TemplateStore.getShangshi_configTempById(1) ?? {};
  const percent = byPlace(coefficient, places[rank] ?? UNPLACED);
  const base = levelOf(company)?.basis_gelaimei ?? 0;
  return exact((((base * percent) / 100) * company.GetListedRandom(1)) / 100);
}
export const worthOfScale = (company: ListedCompany): number =>
  TemplateStore.getQiyeTempById(company.GetCompanyScale())?.shangshi_add ?? 0;

/** How much of a gain the company's value takes: more for those high in the ranking, within the level's limits. */
export function gainOf(company: ListedCompany, base: number): number {
  const level = levelOf(company);
  const value = company.GetListedValue();
  if (!level || value >= level.limit[1]) return 0;
  const rank = company.GetListedRank();
  const bonus = rank === 0 ? 0 : byPlace(level.personnel_add, rank);
  const gain = Math.min(whole((base * (100 + bonus)) / 100), level.limit_once[0]);
  return Math.min(gain, level.limit[1] - value);
}
