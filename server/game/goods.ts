import { pairsOf } from '../../src/core/pairs';
import { OprateCode } from '../../src/net/protocol/OprateCode';
import { currencies, isCurrency } from '../../src/objects/player/currencies';
import { ItemData } from '../../src/objects/player/ItemData';
import { itemIds } from '../../src/objects/player/itemIds';
import type { Row } from '../../src/templates/rows';
import type { Player } from './Player';
import { TemplateStore } from './tables';

/** Where things of a type are kept that do not lie in a bag. */
export interface Keeper {
  count(player: Player, row: Row<'tb_item'>): number;
  /** Takes away when the count is negative. */
  add(player: Player, row: Row<'tb_item'>, count: number): void;
  /** What the player will get for it, as [item, count …], where that depends on what he has. */
  turn?(player: Player, row: Row<'tb_item'>, count: number): number[];
}

const keepers = new Map<number, Keeper>();

/** Names the keeper of a type of items, as artists or their parts. */
export function keep(type: number, keeper: Keeper): void {
  keepers.set(type, keeper);
}

const BAG = 1000;
const { ITEM_TYPE_CAILIAO, ITEM_TYPE_CLOTHE, ITEM_TYPE_RECORD_PART } = ItemData;
const { BAG_TYPE_PACK, BAG_TYPE_CAILIAO, BAG_TYPE_CLOTHE } = ItemData;

function bagOf({ type }: Row<'tb_item'>): number {
  if (type === ITEM_TYPE_CLOTHE) return BAG_TYPE_CLOTHE;
  return type === ITEM_TYPE_CAILIAO || type === ITEM_TYPE_RECORD_PART ? BAG_TYPE_CAILIAO : BAG_TYPE_PACK;
}

/** The place in its bag where an item lies or can be put. */
function placeOf({ items }: Player, row: Row<'tb_item'>): number {
  const first = bagOf(row) * BAG;
  let free = -1;
  for (let place = first; place < first + BAG; place++) {
    const item = items.GetEntry(place);
    if (item === row.id) return place;
    if (item === 0 && free < 0) free = place;
  }
  return free;
}

/** The bags themselves. */
export const bags: Keeper = {
  count(player, row) {
    const place = placeOf(player, row);
    return player.items.GetEntry(place) === row.id ? player.items.GetItemCount(place) : 0;
  },
  add(player, row, count) {
    const { items } = player;
    const place = placeOf(player, row);
    const left = bags.count(player, row) + count;
    if (place < 0) return;
    items.SetEntry(place, left > 0 ? row.id : 0);
    items.SetItemCount(place, Math.max(left, 0));
  },
};

export function countOf(player: Player, item: number): number {
  if (isCurrency(item)) return player.data[`Get${currencies[item]}`]();
  const row = TemplateStore.getItemTempById(item);
  return row ? (keepers.get(row.type) ?? bags).count(player, row) : 0;
}

/** A company that cannot rise yet keeps so many points: its data has no room for more, and would begin anew. */
const MOST_POINTS = 0xffff;

function change(player: Player, item: number, count: number): void {
  const row = TemplateStore.getItemTempById(item);
  if (item === itemIds.ITEM_TUI_GUANG)
    player.data.SetJieQuJiFen(Math.min(countOf(player, item) + count, MOST_POINTS));
  else if (isCurrency(item)) player.data[`Set${currencies[item]}`](countOf(player, item) + count);
  else if (row) (keepers.get(row.type) ?? bags).add(player, row, count);
}

/** Every item of [item, count …] once. */
export function sum(list: readonly number[], times = 1): [item: number, count: number][] {
  const counts = new Map<number, number>();
  for (const [item, count] of pairsOf(list)) counts.set(item, (counts.get(item) ?? 0) + count * times);
  return [...counts];
}

type Payment = (player: Player, item: number, count: number) => void;
const payments: Payment[] = [];

/** Hears of everything that players pay with. */
export function onPayment(payment: Payment): void {
  payments.push(payment);
}

/** Takes [item, count …] from a player, so many times. Nothing is taken if something is missing. */
export function pay(player: Player, cost: readonly number[], times = 1): boolean {
  const costs = sum(cost, times);
  if (costs.some(([item, count]) => !(count >= 0) || countOf(player, item) < count)) return false;
  for (const [item, count] of costs) {
    change(player, item, -count);
    for (const payment of payments) payment(player, item, count);
  }
  return true;
}

export function give(player: Player, rewards: readonly number[], times = 1): void {
  for (const [item, count] of sum(rewards, times)) change(player, item, count);
}

/** Gives something, and tells what it was: people whom the player has already turn into other things. */
export function deliver(player: Player, rewards: readonly number[]): number[] {
  const told = pairsOf(rewards).flatMap(([item, count]) => {
    const row = isCurrency(item) ? null : TemplateStore.getItemTempById(item);
    return (row && keepers.get(row.type)?.turn?.(player, row, count)) ?? [item, count];
  });
  give(player, rewards);
  return told;
}

/** Lets a player see what he has been given. */
export function showReward(player: Player, list: readonly number[]): void {
  player.tell(OprateCode.OPRATE_ITEM, OprateCode.OPRATE_ITEM_USE_SUCCESS, JSON.stringify(list));
}

/** Gives a player something that he sees at once. */
export function reward(player: Player, list: readonly number[]): void {
  showReward(player, deliver(player, list));
}
