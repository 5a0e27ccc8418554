import { app } from '../../../core/base/app';
import { StringUtil } from '../../../core/base/text/StringUtil';
import { PageId } from '../../../ui/registry/PageId';
import type { StarSelection } from '../TonggaoSelectStarPage';

const BY_ABILITY = -1;

/** Lets the player choose an artist for a group. */
export function askForMember(
  selection: StarSelection,
  genres: readonly number[],
  chosen: (artist: number) => void,
): void {
  const [one, other] = genres.map((genre) => app.teamMgr.getMusicLabel(genre));
  const title = StringUtil.substitute('团体限定SR以上，且为{0}、{1}艺人', one, other);
  app.uiRoot.general.open(PageId.TONGGAO_SELECT_STAR_PAGE, (page) =>
    page.setData(selection, PageId.TEAM_MIAN_PAGE, true, title, BY_ABILITY, chosen, false, false, ''),
  );
}
