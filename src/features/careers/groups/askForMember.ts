/*
 * Opens the artist selection with a title that names the genres wanted, and passes `chosen` on to
 * that page.
 */
import { app } from '../../../core/app';
import { PageId } from '../../../ui/registry/PageId';
import type { StarSelection } from '../TonggaoSelectStarPage';

const BY_ABILITY = -1;

/** Lets the player choose an artist for a group. */
export function askForMember(
  selection: StarSelection,
  genres: readonly number[],
  chosen: (artist: number) => void,
): void {
  // Only the first two genres reach the title, so `genres` needs at least two entries.
  const [one, other] = genres.map((genre) => app.teamMgr.getMusicLabel(genre));
  const title = `团体限定SR以上，且为${one}、${other}艺人`;
  app.open(
    PageId.TONGGAO_SELECT_STAR_PAGE,
    selection,
    PageId.TEAM_MIAN_PAGE,
    true,
    title,
    BY_ABILITY,
    chosen,
    false,
    false,
    '',
  );
}
