import type { Shelf } from '../shelves';

/** A shelf for which a window is opened. */
export interface PveSlotRequest {
  /** The store, from 1. */
  readonly mendian_id: number;
  readonly postion_temp: Shelf;
  /** The shelf, from 0. */
  readonly postion: number;
  /** The place of the store in the list of the player's stores. */
  readonly mendian_index?: number;
  readonly cur_sale: number;
}
