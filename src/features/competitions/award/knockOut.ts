/** Somebody who meets another one in each round, with one record at a time. */
export interface Entrant {
  readonly records: readonly { readonly sale: number }[];
  /** How far he has come, see `Rank`. */
  round: number;
}

export interface Duel<E> {
  readonly player1: E;
  readonly player2: E;
  readonly winner: 1 | 2;
}

/** Who meets whom in the first round, by the places of 32 in the ranking: half of them on each side of the tree. */
export const firstPairs: readonly (readonly [number, number])[] = [
  ...[1, 2, 3, 4, 5, 11, 12, 13],
  ...[6, 7, 8, 9, 10, 14, 15, 16],
].map((place) => [place, 33 - place]);

const THIRD_PLACE = 4;
const winnerOf = <E>({ player1, player2, winner }: Duel<E>) => (winner === 1 ? player1 : player2);
const loserOf = <E>({ player1, player2, winner }: Duel<E>) => (winner === 1 ? player2 : player1);

/**
 * Plays a knock-out of neighbours: in every round the better record wins. Gives two lists a round, one for each half of
 * the tree; of the last ones the first is about the third place, and the second is the final.
 */
export function knockOut<E extends Entrant>(entrants: readonly E[]): Duel<E>[][] {
  const lists: Duel<E>[][] = [];
  const play = (players: readonly E[], round: number): Duel<E>[] => {
    const duels = players.flatMap((player1, i) => {
      if (i % 2) return [];
      const player2 = players[i + 1];
      const [one, other] = [player1, player2].map(({ records }) => records[round]?.sale ?? 0);
      return [{ player1, player2, winner: one > other ? 1 : 2 } as const];
    });
    for (const duel of duels) winnerOf(duel).round++;
    lists.push(duels.slice(0, duels.length / 2), duels.slice(duels.length / 2));
    return duels;
  };
  let left = entrants;
  let duels: Duel<E>[] = [];
  for (let round = 0; round < THIRD_PLACE; round++) {
    duels = play(left, round);
    left = duels.map(winnerOf);
  }
  play([...duels.map(loserOf), ...left], THIRD_PLACE);
  // Both of the final are above whoever wins the third place.
  for (const finalist of left) finalist.round++;
  return lists;
}
