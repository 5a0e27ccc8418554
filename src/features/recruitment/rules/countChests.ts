import type { Row } from '../../../templates/rows';

/** What the chests count: draws of artists, or searches for tutors. */
export const Counted = { ARTISTS: 1, TUTORS: 2 } as const;

type Chest = Row<'tb_time_box'>;

export interface ChestState {
  readonly chest: Chest;
  /** The chest waits to be opened. */
  readonly isDue: boolean;
  /** The player has opened this one, and with it all of its kind. */
  readonly isOpen: boolean;
  /** How far the player is on the way from the chest before. */
  readonly have: number;
  readonly need: number;
  /** The place in the whole table, from 0. */
  readonly place: number;
}

/** The first chest of a kind that is not opened yet, or the last one of them. */
export function currentChest(
  table: readonly Chest[],
  type: number,
  count: number,
  isTaken: (id: number) => boolean,
): ChestState | undefined {
  const places = [...table.keys()].filter((i) => table[i].type === type);
  const isOpened = ({ time, id }: Chest) => count >= time && isTaken(id);
  const place = places.find((i) => !isOpened(table[i])) ?? places.at(-1);
  if (place === undefined) return undefined;
  const chest = table[place];
  const before = table[place - 1];
  const start = before?.type === type ? before.time : 0;
  const isOpen = isOpened(chest);
  return {
    chest,
    isDue: !isOpen && count >= chest.time,
    isOpen,
    have: (isOpen ? chest.time : count) - start,
    need: chest.time - start,
    place,
  };
}
