import type { Player } from '../../../game/Player';
import { world } from '../../../game/world';
import { chance } from '../award/day';
import { type Company, companyOf, robotCompany, strengthOf, takesPart } from './company';

const COMPANIES = 32;
const SEED = 11;
/** The weakest and the strongest of those whom the server plays, beside the player. */
const [WEAKEST, STRONGEST] = [0.6, 1.4];

/**
 * Who is in the knock-out of a season. The player for whom it is drawn always is; companies of his server that have been
 * there since the season began come too. He meets the weaker ones first.
 */
export function drawEntrants(player: Player, season: number): Company[] {
  const neighbours = world
    .others(player)
    .filter((one) => takesPart(one) && one.memory.worldSeason?.number === season)
    .map(companyOf)
    .slice(0, COMPANIES / 2);
  const force = strengthOf(player);
  const robots = Array.from({ length: COMPANIES - 1 - neighbours.length }, (_, i) => {
    const strength = WEAKEST + ((STRONGEST - WEAKEST) * i) / COMPANIES;
    return robotCompany(SEED * season, i, force * strength * (0.95 + 0.1 * chance(season, i)));
  });
  const others = [...neighbours, ...robots].sort((one, other) => one.force - other.force);
  const own = Math.floor(COMPANIES * chance(season, player.id));
  // Places whose numbers differ in a higher bit meet later.
  const places = Array.from({ length: COMPANIES }, (_, i) => i ^ own);
  const entrants: Company[] = [];
  places.forEach((place, i) => {
    entrants[place] = i === 0 ? companyOf(player) : others[i - 1];
  });
  return entrants;
}
