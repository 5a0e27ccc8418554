import { priceOf } from '../../core/pairs';
import { MINUTE } from '../../core/time';
import { itemIds } from '../../objects/player/itemIds';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

/** How a record is released: as usual, or with a campaign that costs diamonds. */
export const ReleaseType = { ORDINARY: 0, ADVANCED: 1 } as const;

/** What the marketing department adds to a release. */
export interface Marketing {
  /** So many times as many things. */
  readonly rate: number;
  /** Per cent of the sales on top. */
  readonly skill: number;
  /** Per cent that the scale of the company adds to the money of an ordinary release. */
  readonly help: number;
}

/** Types of items that a larger department gets more of. */
const scaled: readonly number[] = [1, 5];
const REWARD_RATE = 1;
/** Banknotes for a hundred copies. */
const PRICE = 150;

/** How many times as many things an extension of the department brings. */
export function rateOf(extension: Row<'tb_bumen_build'> | null | undefined): number {
  const pairs = extension?.add_3 ?? [];
  const at = pairs.findIndex((key, i) => i % 2 === 0 && key === REWARD_RATE);
  return at < 0 ? 1 : pairs[at + 1] / 1000;
}

/** What a release brings, as [item, count …]. The banknotes come last and may be a fraction. */
export function rewardOf(
  channel: Row<'tb_faxing'>,
  type: number,
  sale: number,
  { rate, skill, help }: Marketing,
): number[] {
  const isAdvanced = type === ReleaseType.ADVANCED;
  const list = isAdvanced ? channel.reward_gj : channel.reward_dj;
  const things = list.map((value, i) => {
    const isScaled = i % 2 === 1 && scaled.includes(TemplateStore.getItemTempById(list[i - 1])?.type ?? 0);
    return isScaled ? Math.floor(value * rate) : value;
  });
  const price = PRICE + skill + (isAdvanced ? channel.enlarge : 0);
  const money = (sale * price) / 100;
  return [...things, itemIds.ITEM_BANKNOTE, isAdvanced ? money : (money * (100 + help)) / 100];
}

/** Diamonds that end a release at once which still takes so many seconds. */
export function finishPrice(seconds: number): number {
  return priceOf(seconds / MINUTE, TemplateStore.getFaxing_configTempById(1)?.scb_accomplish_cost);
}
