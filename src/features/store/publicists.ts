import type { StoreData } from '../../objects/company/StoreData';
import { publicistsOf } from './income';
import { STORES } from './shelves';

/** The store that an artist advertises, 0 for none. One of them can be left out. */
export function advertisedBy(data: StoreData, artist: number, except = 0): number {
  for (let id = 1; id <= STORES; id++)
    if (id !== except && publicistsOf(data, id).includes(artist)) return id;
  return 0;
}

/** All who advertise a store. */
export const allPublicists = (data: StoreData): Set<number> =>
  new Set(Array.from({ length: STORES }, (_, i) => publicistsOf(data, i + 1)).flat());

/**
 * The place whose artist somebody free would surpass, those that ask for somebody first; -1 for none. `best` is what the
 * best of the free artists would add there, `now` what the one who has it adds.
 */
export function placeToBetter(
  requirement: readonly number[],
  artists: readonly number[],
  best: (place: number) => number,
  now: (artist: number, place: number) => number,
): number {
  const taken = artists.flatMap((artist, place) => (artist > 0 ? [place] : []));
  const choosy = taken.filter((place) => requirement[2 * place] > 0);
  return [...choosy, ...taken].find((place) => best(place) > now(artists[place], place)) ?? -1;
}
