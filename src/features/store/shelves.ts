import { whole } from '../../core/math/rounding';
import { pairsOf } from '../../core/pairs';
import type { StoreData } from '../../objects/company/StoreData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

// What a record sells on a shelf, for the player as for the server. Shelves count from 0, stores from 1.

export const SHELVES = 6;
export const STORES = 7;

export type Shelf = Row<'tb_mdjy_position'>;

/** A record of the company, as far as its sales depend on it. */
export interface Seller {
  readonly genre: number;
  readonly stars: number;
  /** The best sales of a release. */
  readonly sale: number;
}

const known = new WeakMap<readonly Shelf[], Map<number, readonly Shelf[]>>();

/** Asked for by every red dot about the stores, so each list is made once. */
export function shelvesOf(store: number): readonly Shelf[] {
  const table: readonly Shelf[] = TemplateStore.data.tb_mdjy_position ?? [];
  const lists = known.get(table) ?? new Map<number, readonly Shelf[]>();
  known.set(table, lists);
  const list = lists.get(store) ?? table.filter(({ shop }) => shop === store);
  lists.set(store, list);
  return list;
}

/** The row of a shelf at a level, null for a shelf that has not been improved. */
export const levelOf = (store: number, shelf: number, level: number): Row<'tb_mdjy_lv'> | null =>
  (level > 0 &&
    TemplateStore.data.tb_mdjy_lv?.find(
      (row) => row.shop_id === store && row.record_id === shelf + 1 && row.record_lv === level,
    )) ||
  null;

/** By how many per cent a record sells better on a shelf. */
export function shelfBonus(shelf: Shelf, place: number, level: number, record: Seller): number {
  const genre = shelf.add > 0 && record.genre === shelf.limit ? shelf.add : 0;
  const stars = Math.min(record.stars, shelf.star_number) * shelf.star_add;
  return genre + stars + (levelOf(shelf.shop, place, level)?.add ?? 0);
}

/** What sales become with a bonus in per cent. */
export const raised = (sale: number, percent: number): number => whole((sale * (100 + percent)) / 100);

/** Whether a shelf can be bought: the player has come far enough, and has done what it asks for. */
export function conditionsOf(open: readonly number[]): { kind: number; value: number }[] {
  return pairsOf(open).map(([kind, value]) => ({ kind, value }));
}
/** The kinds of conditions. */
export const Needs = { CITY: 1, QUEST: 2 } as const;

/** How many records are in the stores. */
export const shelvedRecords = (data: StoreData): number =>
  Array.from({ length: STORES * SHELVES }, (_, i) =>
    data.GetStoreMusicId(Math.floor(i / SHELVES), i % SHELVES),
  ).filter((record) => record > 0).length;

/** What the records in all stores sell together. */
export function shelvedSales(data: StoreData): number {
  let sum = 0;
  for (let store = 0; store < STORES; store++)
    if (data.GetStoreId(store) > 0)
      for (let shelf = 0; shelf < SHELVES; shelf++)
        if (data.GetStoreMusicId(store, shelf) > 0) sum += data.GetStoreMusicSale(store, shelf);
  return sum;
}

/** The levels of all shelves that can be used. */
export const shelfLevels = (data: StoreData): number[] =>
  Array.from({ length: STORES * SHELVES }, (_, i) => [Math.floor(i / SHELVES), i % SHELVES] as const)
    .filter(([store, shelf]) => data.GetStoreId(store) > 0 && data.GetStoreMusicOpen(store, shelf) > 0)
    .map(([store, shelf]) => data.GetStoreMusicLv(store, shelf));
