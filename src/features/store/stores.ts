import type { StoreData } from '../../objects/company/StoreData';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';
import { SHELVES, type Shelf, STORES, shelvesOf } from './shelves';

/** A shelf of a store, with what stands on it. */
export interface StoreSlot {
  readonly index: number;
  readonly postion_temp: Shelf;
  readonly is_open: boolean;
  /** The record, 0 for none. */
  readonly musicId: number;
  readonly musicStars: number;
  readonly musicSale: number;
  readonly musicName: string;
  readonly storeLv: number;
}

/** A store that the player owns. */
export interface StoreEntry {
  readonly id: number;
  readonly shop_temp: Row<'tb_mdjy_shop'> | null;
  readonly cpId_list: readonly number[];
  readonly info: readonly StoreSlot[];
}

/** Where a record is sold. */
export type ShelvedRecord = Pick<
  StoreSlot,
  'musicId' | 'musicStars' | 'musicSale' | 'musicName' | 'storeLv'
> & { readonly shop_id: number };

const readShelf = (data: StoreData, store: number, place: number) => ({
  musicId: data.GetStoreMusicId(store, place),
  musicStars: data.GetStoreMusicStars(store, place),
  musicSale: data.GetStoreMusicSale(store, place),
  musicName: data.GetStoreMusicName(store, place),
  storeLv: data.GetStoreMusicLv(store, place),
});

/** A store by its place in the player's data, from 0. */
export function readStore(data: StoreData, i: number): StoreEntry {
  const id = data.GetStoreId(i);
  const shelves = shelvesOf(id);
  return {
    id,
    shop_temp: TemplateStore.getMdjy_shopTempById(id),
    cpId_list: shelves.map((shelf) => shelf.id),
    info: shelves.map((postion_temp, index) => ({
      index,
      postion_temp,
      is_open: data.GetStoreMusicOpen(i, index) > 0,
      ...readShelf(data, i, index),
    })),
  };
}

/** The shelf that a record stands on. */
export function findRecord(data: StoreData, record: number): ShelvedRecord | null {
  if (record > 0)
    for (let i = 0; i < STORES; i++)
      for (let shelf = 0; shelf < SHELVES; shelf++)
        if (data.GetStoreMusicId(i, shelf) === record)
          return { shop_id: data.GetStoreId(i), ...readShelf(data, i, shelf) };
  return null;
}
