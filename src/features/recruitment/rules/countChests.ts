import type { Row } from '../../../templates/rows';

/** What the chests count: draws of artists, or searches for tutors. */
export const Counted = { ARTISTS: 1, TUTORS: 2 } as const;

type Chest = Row<'tb_time_box'>;

export interface ChestState {
  readonly chest: Chest;
  /** The chest waits to be opened. */
  readonly isDue: boolean;
  /** How far the player is on the way from the chest before. */
  readonly have: number;
  readonly need: number;
  /** The place in the whole table, from 0. */
  readonly place: number;
}

/** The first chest of a kind that is not opened yet; none when all are. */
export function currentChest(
  table: readonly Chest[],
  type: number,
  count: number,
  isTaken: (id: number) => boolean,
): ChestState | undefined {
  const place = table.findIndex((row) => row.type === type && !(count >= row.time && isTaken(row.id)));
  if (place < 0) return undefined;
  const chest = table[place];
  const before = table[place - 1];
  const start = before?.type === type ? before.time : 0;
  return { chest, isDue: count >= chest.time, have: count - start, need: chest.time - start, place };
}
