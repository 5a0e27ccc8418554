import {
  abilityAdd,
  type Contender,
  type Field,
  forceWith,
  lineupAdd,
} from '../../../src/features/competitions/abilities';
import type { Fighter } from '../../game/fight';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { policyAdd } from '../recording/company';

const SKILLS = [0, 1, 2, 3];

export const isOwned = ({ stars }: Player, artist: number): boolean =>
  artist > 1 && stars.GetStarId(artist - 1) === artist;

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

/** Those of a lineup whom the company has, as able as they are in a field. */
export function fightersOf(player: Player, lineup: readonly number[], field: Field): Fighter[] {
  const artists = lineup.filter((id) => isOwned(player, id));
  const together = lineupAdd(artists) + policyAdd(player, field.policy);
  return artists.map((id) => {
    const artist = contenderOf(player, id);
    return {
      id,
      name: player.stars.GetStarName(id - 1),
      stars: player.stars.GetStarStars(id - 1),
      force: Math.floor(forceWith(artist.force, abilityAdd(artist, field, together))),
    };
  });
}

export const forceOf = (side: readonly Fighter[]): number => side.reduce((sum, { force }) => sum + force, 0);

/** The strongest artists of a company. */
export function strongest(player: Player, count: number): number[] {
  const force = (id: number) => player.stars.GetStarForce(id - 1);
  return TemplateStore.data.tb_artist
    .map(({ id }) => id)
    .filter((id) => isOwned(player, id))
    .sort((one, other) => force(other) - force(one))
    .slice(0, count);
}
