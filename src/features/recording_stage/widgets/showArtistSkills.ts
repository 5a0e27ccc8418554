import { app } from '../../../core/app';
import { PageId } from '../../../ui/registry/PageId';

/** Tells for a moment which of the player's artists help with their skills of these types; the first gives the title. */
export function showArtistSkills(artists: readonly number[], ...types: readonly number[]): void {
  const helpers = artists.filter(
    (artist) =>
      app.starMgr.isHaveStarById(artist) && types.some((type) => app.pveMgr.getSkillAdd(artist, type)),
  );
  if (helpers.length) app.open(PageId.SKILL_ADD_EFF, helpers, types[0]);
}
