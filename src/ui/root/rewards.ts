import { app } from '../../core/app';
import { MathUtil } from '../../core/math/MathUtil';
import { pairsOf } from '../../core/pairs';
import { ItemData } from '../../objects/player/ItemData';
import { TemplateStore } from '../../templates/TemplateStore';

/** An item and how many of it. */
export type Reward = readonly [item: number, count: number];

/** What flies to the money bar: diamonds, banknotes, star coins. */
const MONEY: readonly number[] = [1, 19, 14];

const rowOf = ([item]: Reward) => TemplateStore.getItemTempById(item);

export const isMoney = ([item]: Reward): boolean => MONEY.includes(item);
export const isTutor = (reward: Reward): boolean => rowOf(reward)?.type === ItemData.ITEM_TYPE_TUTOR;
export const isRecord = (reward: Reward): boolean => rowOf(reward)?.type === ItemData.ITEM_TYPE_RECORD;

/** The number of the record or tutor that an item stands for. */
export const numberOf = (reward: Reward): number => rowOf(reward)?.pos ?? 0;

export function isOwnedOutfit(reward: Reward): boolean {
  const row = rowOf(reward);
  return row?.type === ItemData.ITEM_TYPE_CLOTHE && !!app.player.GetStarClotheBit(row.shop_id);
}

/** The pairs of [id, count, id, count …]; with `merge` there is one for each item. */
export function readRewards(list: readonly number[], merge: boolean): Reward[] {
  return pairsOf(merge ? MathUtil.clearUpReward(list) : list);
}
