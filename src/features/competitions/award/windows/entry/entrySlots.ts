import { SingerRecord } from '../../contest';

/** What the places for records are like: how many there are, and how many need a genre of the day. */
export interface SlotRules {
  readonly shown: number;
  readonly limited: number;
  /** The genres of the limited places; those of the last one differ. */
  readonly genres: readonly number[];
  readonly lastGenres: readonly number[];
}

/** The player's records in the places that the entry shows. The first ones keep theirs; for the others the best count. */
export function entrySlots(
  records: readonly SingerRecord[],
  { shown, limited, genres, lastGenres }: SlotRules,
): SingerRecord[] {
  const free = records.slice(limited).sort((a, b) => b.sale - a.sale);
  const placed = [...records.slice(0, limited), ...free];
  return Array.from({ length: shown }, (_, i) => {
    const slot = new SingerRecord();
    slot.isZD = i < limited;
    if (slot.isZD) slot.styleArr = i < limited - 1 ? genres : lastGenres;
    const record = placed[i];
    if (!record) return slot;
    const { id, name, sale, isNew, compound_info } = record;
    return Object.assign(slot, { id, name, sale, isNew, compound_info });
  });
}

/** The first places that share a reward with the ones after them, up to the next. */
const bands = [1, 2, 3, 4, 5, 9, 17];
const ENTRANTS = 32;

export const isInShow = (rank: number): boolean => rank >= 1 && rank <= ENTRANTS;

/** Which of the seven rewards a place would bring. Whoever is not in the show sees the smallest. */
export const rewardOf = (rank: number): number =>
  isInShow(rank) ? bands.filter((first) => rank >= first).length - 1 : bands.length - 1;
