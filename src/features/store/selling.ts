import type { OwnedRecord } from '../recording/records/OwnedRecord';
import { raised, shelfBonus } from './shelves';
import type { StoreSlot } from './stores';

/** A record of the company; one that has not been recorded yet is sold nowhere. */
type Recorded = Pick<OwnedRecord, 'is_lock2' | 'starLv' | 'max_sale'> & {
  readonly temp?: { readonly label: readonly number[] } | null;
};
type Slot = StoreSlot | undefined;

/** By how many per cent a record would sell better on a shelf, at its level or another one. */
export function bonusOn(slot: Slot, record: Recorded | null, level = 0): number {
  if (!slot?.is_open || !record?.is_lock2) return 0;
  const { temp, starLv: stars, max_sale: sale } = record;
  const seller = { genre: temp?.label[0] ?? 0, stars, sale };
  return shelfBonus(slot.postion_temp, slot.index, level || slot.storeLv, seller);
}

/** What a record would sell on a shelf. */
export const saleOn = (slot: Slot, record: Recorded | null, level = 0): number =>
  raised(record?.max_sale ?? 0, bonusOn(slot, record, level));

/** Whether a record would sell more than what stands on a shelf. */
export const isBetterOn = (slot: Slot, record: Recorded | null): boolean =>
  !!slot?.is_open && !!record?.is_lock2 && saleOn(slot, record) > slot.musicSale;
