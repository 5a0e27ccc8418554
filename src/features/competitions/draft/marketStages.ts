import { whole } from '../../../core/math/rounding';
import type { PlayerData } from '../../../objects/player/PlayerData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

// How far a company has occupied the market, for the player as for the server. Stages and fights count from 1.

const GROUP = 5;
const [STAGES, LEADERS] = [1, 2];

type Period = Row<'tb_sczl_hard'>;
export type MarketMode = 'stage' | 'leader' | 'cleared';

export interface Market {
  readonly period: Period;
  /** The current stage; one past the last once all are done. */
  readonly stage: number;
  readonly stages: number;
  /** The next fight, and how many groups of stages are done. */
  readonly leader: number;
  readonly groups: number;
  readonly mode: MarketMode;
}

/** Undefined for a period that the tables do not have. */
export function marketOf(data: PlayerData): Market | undefined {
  const period = TemplateStore.getSczl_hardTempById(data.GetMarkHoldQiShu());
  if (!period) return undefined;
  const [stage, leader, stages] = [
    data.GetMarkHoldId(),
    data.GetMarkHoldBoss(),
    period.difficulty_section.length,
  ];
  const groups = Math.floor((stage - 1) / GROUP);
  const isOver = stage >= stages;
  const isAtGroup = (stage - 1) % GROUP === 0;
  const isCleared = isAtGroup && leader > groups && isOver;
  const isFight = isAtGroup && leader <= groups;
  return {
    period,
    stage,
    stages,
    leader,
    groups,
    mode: isCleared ? 'cleared' : isFight ? 'leader' : 'stage',
  };
}

/** What has to be sold on a stage. */
export const targetOf = ({ standard_difficulty, difficulty_section }: Period, stage: number): number =>
  whole((standard_difficulty * (difficulty_section[stage - 1] ?? 0)) / 100);

export const marketConfig = () => TemplateStore.getSczlconfigTempById(1);

/** What it costs to buy a part of the sales of a stage. */
export function fillPrice(target: number): number {
  const { add = 0, ratio: [part, of] = [0, 1] } = marketConfig() ?? {};
  return of ? whole((((target * add) / 100) * part) / of) : 0;
}

/** By how many per cent a genre sells better in this period. */
export function genreAdd(data: PlayerData, genre: number): number {
  const row = TemplateStore.getSczl_bestaddTempById(data.GetMarkHoldQuFeng());
  return row?.best === genre ? row.best_percentage : 0;
}

const rewardFrom = (row: object | null, column: string): readonly number[] => {
  const reward = (row as Record<string, unknown> | null)?.[column];
  return Array.isArray(reward) ? reward : [];
};
export const stageReward = (period: Period, stage: number) => rewardFrom(period, `difficulty_award${stage}`);
export const leaderReward = (period: Period, fight: number) => rewardFrom(period, `boss_award${fight}`);
export const milestoneReward = (period: number, milestone: number) =>
  rewardFrom(TemplateStore.getSczl_timesawardTempById(period), `award${milestone}`);

const titleOf = (type: number, n: number): string =>
  (TemplateStore.data.tb_sczl_loop ?? []).filter((row) => row.type === type)[n - 1]?.title ?? '';
export const stageTitle = (stage: number): string => titleOf(STAGES, stage);
export const leaderTitle = ({ leader, stages }: Market): string =>
  titleOf(LEADERS, Math.min(leader, stages / GROUP));

export interface Milestone {
  /** From 0. */
  readonly index: number;
  /** Stages to be done. */
  readonly needed: number;
  readonly isReached: boolean;
  /** All gifts have been taken. */
  readonly isOver: boolean;
}

/** The next gift for occupied stages. */
export function nextMilestone(data: PlayerData): Milestone {
  const times = TemplateStore.getSczl_timesawardTempById(data.GetMarkHoldQiShu())?.times ?? [];
  const index = times.findIndex((_, i) => !data.GetMarkHoldAwardBit(i));
  const needed = times[index] || (times.at(-1) ?? 1);
  const isOver = !times[index];
  return { index, needed, isOver, isReached: !isOver && data.GetMarkHoldId() - 1 >= needed };
}
