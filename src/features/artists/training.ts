import { pairsOf } from '../../core/pairs';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { trainingCost } from './costs';
import { StarRoster } from './roster/StarRoster';
import type { StarData } from './StarData';

const AT_ONCE = 10;

/** Lists of bonuses are in the order of the artist's attributes. One that has none holds nothing, or 0. */
const bonusAt = (bonuses: unknown, slot: number): number =>
  Array.isArray(bonuses) ? (bonuses[slot] ?? 0) : 0;

export const levelBonus = (level: number, quality: number, slot: number): number =>
  bonusAt(TemplateStore.getTrainTempById(level)?.[`quality_${quality}`], slot);
export const stageBonus = (stage: number, quality: number, slot: number): number =>
  bonusAt(TemplateStore.getTrain_limitTempById(stage)?.[`attr${quality}`], slot);

/** What an attribute comes to by training alone. */
export function trainedValue({ starTemp, starLv, starStage }: StarData, slot: number): number {
  const { attr_val, quality } = starTemp!;
  return attr_val[slot] + stageBonus(starStage, quality, slot) + levelBonus(starLv, quality, slot);
}

/** By how many levels a stage raises the limit of the training. */
export function gainedLevels(stage: number): number {
  const limitOf = (id: number): number => TemplateStore.getTrain_limitTempById(id)?.limit ?? 0;
  return limitOf(stage) - limitOf(stage - 1);
}

export const nextStage = ({ starStage }: StarData): Row<'tb_train_limit'> | null =>
  TemplateStore.getTrain_limitTempById(starStage + 1);

/** Whether the artist goes no further without another stage. */
export function needsStage(star: StarData): boolean {
  const stage = nextStage(star);
  return !!stage && star.starLv >= stage.limit;
}

export const isTrainedOut = ({ starLv }: StarData): boolean =>
  starLv >= StarRoster.MAX_LV || !TemplateStore.getTrainTempById(starLv + 1);

/** How many levels the artist can rise at once. */
export function levelsAtOnce(star: StarData): number {
  const cap = nextStage(star)?.limit ?? TemplateStore.data.tb_train.at(-1)?.id ?? 0;
  return Math.max(Math.min(AT_ONCE, Math.min(cap, StarRoster.MAX_LV) - star.starLv), 0);
}

/** Music coins for so many levels. */
export function trainingPrice({ starLv, starTemp }: StarData, levels: number): number {
  const cost = trainingCost(starTemp!.quality, starLv, levels);
  return pairsOf(cost).reduce((sum, [, count]) => sum + count, 0);
}
