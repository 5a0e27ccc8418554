import { GUEST, lettersFor, mayGo, type Trip } from './trips';

/**
 * Whom the game would send: the first of the company's artists who may take each place, and a guest if the letters are
 * enough for him. Artists who can gain no more fans give way to others.
 */
export function lineUp(
  trip: Trip,
  places: number,
  artists: readonly number[],
  letters: number,
  isAtTop: (artist: number) => boolean,
): number[] {
  const chosen = [0, 0, 0];
  const find = (place: number, isWanted: (artist: number) => boolean) =>
    artists.find((id) => !chosen.includes(id) && mayGo(trip, place, id) && isWanted(id));
  for (let place = 0; place < Math.min(places, chosen.length); place++)
    chosen[place] = find(place, (id) => place !== GUEST || lettersFor(place, id) <= letters) ?? 0;
  for (const [place, id] of chosen.entries())
    if (id > 0 && isAtTop(id)) chosen[place] = find(place, (other) => !isAtTop(other)) ?? id;
  return chosen;
}
