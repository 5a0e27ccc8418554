import { fight } from '../../../game/fight';
import type { Company } from './company';

/** Two companies that meet; the winner is 1 or 2, and unknown before they have. */
export interface Match {
  readonly one: Company;
  readonly other: Company;
  readonly winner?: number;
}

/** The matches of a round in their groups. */
export type Round = readonly (readonly Match[])[];

/** Each round has two groups. */
const SEMI_FINALS = 3;
const ROUNDS = 5;

const winnerOf = ({ one, other, winner }: Match): Company => (winner === 1 ? one : other);
const loserOf = ({ one, other, winner }: Match): Company => (winner === 1 ? other : one);

function pairs(companies: readonly Company[], isFought: boolean): Match[] {
  return Array.from({ length: companies.length / 2 }, (_, i) => {
    const [one, other] = companies.slice(2 * i, 2 * i + 2);
    return isFought ? { one, other, winner: fight(one.team, other.team).result ? 1 : 2 } : { one, other };
  });
}

/**
 * The rounds of a knock-out that have been drawn, of which some are fought. `grown` tells what a company can do in a
 * round: its artists learn while the cup goes on. The losers of the semi-finals meet for the third place.
 */
export function playCup(
  entrants: readonly Company[],
  drawn: number,
  fought: number,
  grown: (company: Company, round: number) => Company = (company) => company,
): Round[] {
  const half = entrants.length / 2;
  let groups = [entrants.slice(0, half), entrants.slice(half)];
  return Array.from({ length: drawn }, (_, round) => {
    const matches = groups.map((group) =>
      pairs(
        group.map((company) => grown(company, round)),
        round < fought,
      ),
    );
    groups =
      round === SEMI_FINALS
        ? [winnerOf, loserOf].map((pick) => matches.flat().map(pick))
        : matches.map((group) => group.map(winnerOf));
    return matches;
  });
}

/** Everybody by his place: the finalists, those for the third place, and then whoever came furthest. */
export function standingsOf(rounds: readonly Round[]): Company[] {
  const last = rounds[ROUNDS - 1].flat().flatMap((match) => [winnerOf(match), loserOf(match)]);
  const others = rounds
    .slice(0, SEMI_FINALS)
    .reverse()
    .flatMap((round) =>
      round
        .flat()
        .map(loserOf)
        .sort((one, other) => other.force - one.force),
    );
  return [...last, ...others];
}
