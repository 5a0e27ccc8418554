import { MathUtil } from '../../../core/math/MathUtil';
import { pairsOf } from '../../../core/pairs';
import { readObject } from '../../../core/readJson';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';

// What comes back for what is recycled or reset, as [item, count …]. The pages show it, and the local server gives it.

/** Kinds of parts, or pieces, at once. */
export const MOST_AT_ONCE = 5;
/** Pieces cost the same, whatever they are. */
export const EQUIPMENT_FEE = 10;
/** From here on the player is asked before he gives something away. */
export const PRECIOUS = 5;

/** What was spent, as the server keeps it: {item: count}. */
export const spentOn = (text: string): number[] =>
  Object.entries(readObject(text) ?? {}).flatMap(([item, count]) => [Number(item), Number(count)]);

export interface Exchange {
  /** In diamonds. */
  readonly fee: number;
  readonly rewards: readonly number[];
}

/** Parts of contracts, as [item, count …]. */
export function partsExchange(parts: readonly number[]): Exchange {
  let fee = 0;
  const rewards = pairsOf(parts).flatMap(([item, count]) => {
    const row = TemplateStore.getArtist_recoveryTempById(TemplateStore.getItemTempById(item)?.quality ?? 0);
    fee += (row?.cost[1] ?? 0) * count;
    return pairsOf(row?.recovery ?? []).flatMap(([reward, each]) => [reward, each * count]);
  });
  return { fee, rewards: MathUtil.clearUpReward(rewards) };
}

/** A piece of equipment: its quality, and what went into it. */
export interface Recycled {
  readonly quality: number;
  readonly spent: string;
}

export function equipmentExchange(pieces: readonly Recycled[]): Exchange {
  const rewards = pieces.flatMap(({ quality, spent }) => [
    ...spentOn(spent),
    ...(TemplateStore.getEquip_recoveryTempById(quality)?.recovery ?? []),
  ]);
  return { fee: EQUIPMENT_FEE, rewards: MathUtil.clearUpReward(rewards) };
}

/** For an artist or a tutor, by quality. */
export const resetFee = (quality: number): number =>
  TemplateStore.getConfigTempById(1)?.star_reset_cost[quality - 1] ?? 0;

/** What his levels and stars have cost, by ascending ids. */
export function staffRefund({ lv, star, quality }: { lv: number; star: number; quality: number }): number[] {
  const before = (value: number) => Array.from({ length: Math.max(value - 1, 0) }, (_, i) => i + 1);
  const costs = [
    ...before(lv).map((level) => TemplateStore.getStaff_lvTempSort(level, quality)),
    ...before(star).map((stars) => TemplateStore.getStaff_StarTempSort(stars, quality)),
  ].flatMap((row) => row?.cost ?? []);
  return pairsOf(MathUtil.clearUpReward(costs))
    .sort(([a], [b]) => a - b)
    .flat();
}

/** The one kind of money that all of this takes. */
export const inDiamonds = (count: number): number[] => [itemIds.ITEM_DIAMOND, count];
