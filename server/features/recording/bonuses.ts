import { mostFansIn } from '../../../src/features/artists/fans';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

/** What the talents of some artists add to something, in per cent. */
export const talentAdd = (artists: readonly number[], talent: number): number =>
  (TemplateStore.getArtist_skillTempById(talent)?.skill_add[0] ?? 0) *
  artists.filter((id) => TemplateStore.getArtistTempById(id)?.stunt === talent).length;

const SALES = 1;

/** By how many per cent the level of the company raises its sales. */
export function levelAdd({ data }: Player): number {
  const bonuses: readonly number[] = TemplateStore.getLvTempById(data.GetCompanyLv())?.lv_show ?? [];
  const at = bonuses.findIndex((kind, i) => i % 2 === 0 && kind === SALES);
  return at < 0 ? 0 : bonuses[at + 1];
}

/** How many of those who like a record become fans of one who sings it: there are only so many people. */
export function newFans({ data, stars }: Player, artist: number, count: number): number {
  const room =
    mostFansIn(data.GetJieQu(), TemplateStore.getArtistTempById(artist)) - stars.GetStarTotalFans(artist - 1);
  return Math.max(Math.min(Math.ceil(count), room), 0);
}
