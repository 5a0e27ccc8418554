import { app } from '../../../core/app';
import type { StoreEntry } from '../stores';

/** What the player could do for the sales of a store. */
export interface Advice {
  /** The shelf that sells least, -1 for none. */
  readonly least: number;
  /** Where a hint is shown, -1 for nowhere. */
  readonly place: number;
  /** The hint is to put something on an empty shelf. */
  readonly isEmpty: boolean;
}

/** An empty shelf comes first, then a record that has become better, and then the best one that no store has. */
export function adviceFor(store: StoreEntry): Advice {
  const { pveMgr, musicRecordMgr } = app;
  const best = musicRecordMgr.getMaxRecord();
  const shelved = store.info.filter(({ is_open, musicId }) => is_open && musicId > 0);
  const least = shelved.reduce<(typeof shelved)[number] | undefined>(
    (low, slot) => (low && low.musicSale <= slot.musicSale ? low : slot),
    undefined,
  );
  const advise = (place: number, isEmpty = false): Advice => ({ least: least?.index ?? -1, place, isEmpty });

  const isWorthIt = !!best && best.max_sale >= (store.shop_temp?.sales_min ?? 0);
  const empty = store.info.find(({ is_open, musicId }) => is_open && musicId === 0);
  if (empty && isWorthIt) return advise(empty.index, true);
  const better = shelved.find(
    ({ index }) =>
      pveMgr.isMenDianCpCanChange(store, index) ||
      (best && pveMgr.isMenDianCpCanChange(store, index, best.id)),
  );
  if (!better) return advise(-1);
  const isOwn = pveMgr.isMenDianCpCanChange(store, better.index);
  const replacesLeast = !isOwn && least && least.musicSale < best!.max_sale;
  return advise(replacesLeast ? least.index : better.index);
}
