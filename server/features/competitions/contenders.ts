import {
  abilityAdd,
  type Contender,
  type Field,
  forceWith,
  lineupAdd,
} from '../../../src/features/competitions/abilities';
import { GRASSROOTS } from '../../../src/objects/artists';
import { artistsOf, hasArtist } from '../../game/artists';
import type { Fighter } from '../../game/fight';
import { fightersWith } from '../../game/fight';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { policyAdd } from '../recording/company';
import { chance } from './award/day';

const SKILLS = [0, 1, 2, 3];

function contenderOf({ stars, tutors }: Player, id: number): Contender {
  const tutor = stars.GetStarAsstTutor(id - 1);
  return {
    id,
    force: stars.GetStarForce(id - 1),
    skills: SKILLS.map((place) => stars.GetStarSkillLv(id - 1, place)),
    lessons: stars.GetStarCoursesId(id - 1),
    tutor,
    tutorStars: tutor ? tutors.GetTutorStarLv(tutor - 1) : 0,
  };
}

/** Those of a lineup whom the company has, as able as they are in a field. `favour` adds per cent to some. */
export function fightersOf(
  player: Player,
  lineup: readonly number[],
  field: Field,
  favour: (id: number) => number = () => 0,
): Fighter[] {
  const artists = lineup.filter((id) => hasArtist(player, id));
  const together = lineupAdd(artists) + policyAdd(player, field.policy);
  const forces = artists
    .map((id) => contenderOf(player, id))
    .map((artist) => forceWith(artist.force, abilityAdd(artist, field, together + favour(artist.id))));
  return fightersWith(player, artists, forces);
}

/** What an artist of the company can do by one of his attributes in a field, without what a lineup adds. */
export function abilityBy(
  player: Player,
  id: number,
  attribute: number,
  field: Field,
  isExact = false,
): number {
  if (!hasArtist(player, id)) return 0;
  const own = player.stars.GetStarAttr(id - 1, attribute);
  const add = abilityAdd(contenderOf(player, id), field, policyAdd(player, field.policy));
  return forceWith(isExact ? own : Math.floor(own), add);
}

/** The strongest artists of a company. */
export function strongest(player: Player, count: number): number[] {
  const force = (id: number) => player.stars.GetStarForce(id - 1);
  return artistsOf(player)
    .map(({ id }) => id)
    .sort((one, other) => force(other) - force(one))
    .slice(0, count);
}

/** Whom one of the server's companies has: the same seeds give the same. */
export function teamOf(size: number, ...seeds: readonly number[]): { id: number; stars: number }[] {
  const all = TemplateStore.data.tb_artist.map(({ id }) => id).filter((id) => id > GRASSROOTS);
  return Array.from({ length: size }, (_, i) => {
    const [id] = all.splice(Math.floor(all.length * chance(...seeds, i)), 1);
    return { id, stars: 1 + (id % 5) };
  });
}

/** So many places; whoever the company does not have, or names twice, leaves his empty. */
export const seatsOf = (player: Player, asked: readonly number[], size: number): number[] =>
  Array.from({ length: size }, (_, i) => asked[i] ?? 0).map((id, i, all) =>
    hasArtist(player, id) && all.indexOf(id) === i ? id : 0,
  );
