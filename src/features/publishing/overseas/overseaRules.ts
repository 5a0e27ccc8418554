import { priceOf } from '../../../core/pairs';
import { MINUTE } from '../../../core/time';
import { itemIds } from '../../../objects/player/itemIds';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';

const config = () => TemplateStore.getFaxing_configTempById(1);

/** What the table of markets says of an ordinary release and of an advanced one. */
export const columns = [1, 2] as const;

/** By how many per cent somebody so able raises the income in a district. */
export function workerAdd(ability: number, district: number): number {
  const steps: readonly number[] = TemplateStore.getJiequTempById(district)?.hwfx_worker_add ?? [];
  const adds: readonly number[] = config()?.hwfx_worker_add ?? [];
  return adds[Math.max(steps.filter((step) => ability >= step).length - 1, 0)] ?? 0;
}

/** How well somebody so able suits the work abroad, from 0 to 5. */
export function workerGrade(ability: number, scale: number): number | undefined {
  const steps: readonly number[] | undefined = TemplateStore.getQiye_zongheTempById(scale)?.hwfx_worker;
  const grade = steps?.findIndex((step) => ability < step);
  return grade === -1 ? 5 : grade;
}

/** What the heat of a market adds to the income, as a part of it. */
export function fireAdd(level: number): number {
  const adds: readonly number[] = config()?.hwfx_renqi_add ?? [];
  return (adds[level] ?? 0) / 100;
}

/** What a release brings, as [item, count …]. The banknotes come last and may be a fraction. */
export function earningsAbroad(
  market: Row<'tb_hwfx_market'>,
  type: number,
  money: number,
  add: number,
): number[] {
  const column = columns[type];
  if (!column) return [];
  const rate = market[`reward_money_${column}`] / 10 + add;
  return [...market[`reward_${column}`], itemIds.ITEM_BANKNOTE, money * rate];
}

/** Diamonds for a look at other markets, after so many of them today. */
export function refreshPrice(count: number): number {
  const prices: readonly number[] = config()?.hwfx_market_cost ?? [];
  return prices[count] || prices.at(-1) || 0;
}

/** Diamonds that end a release at once which still takes so many seconds. */
export function rushPrice(seconds: number): number {
  return priceOf(seconds / MINUTE, config()?.hwfx_down_cost);
}
