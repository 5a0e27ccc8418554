import type { GroupFightStar, GroupMember } from '../records/GroupMember';

/** Who stands where: each place from 1 on with its artist, or null. Of two at one place the later member's counts. */
export function lineUpOf(
  members: readonly GroupMember[],
  places: number,
): Record<number, GroupFightStar | null> {
  const lineUp: Record<number, GroupFightStar | null> = {};
  for (let place = 1; place <= places; place++) lineUp[place] = null;
  for (const star of starsOf(members)) if (star.index in lineUp) lineUp[star.index] = star;
  return lineUp;
}

/** The artists whom members offer, the strongest first. */
export const poolOf = (members: readonly GroupMember[], withPlaced: boolean): GroupFightStar[] =>
  starsOf(members)
    .filter(({ index }) => withPlaced || index === 0)
    .sort((a, b) => b.force - a.force);

const starsOf = (members: readonly GroupMember[]) =>
  members.flatMap(({ fightStars }) => fightStars.filter(({ starID }) => starID > 0));
