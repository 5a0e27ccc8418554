/*
 * Gives titles that a player has earned and takes off a worn one that has run out. Both checks are
 * callbacks handed to follow; the first goes through the table of conditions and skips titles
 * already held, so it does not announce them again. Callers elsewhere can use addTitle to grant a
 * title for a number of days.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { MusicData } from '../../../src/objects/company/MusicData';
import { artistsOf, updateArtists } from '../../game/artists';
import { DAY, now } from '../../game/clock';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

const { tb_changpian } = TemplateStore.data;

/** What brings a title, by its number. */
const deserved: Readonly<Record<number, (player: Player) => boolean>> = {
  1: ({ data }) => data.GetTotalRecord() > 0,
  2: ({ data }) => data.GetCompanyLv() >= 10,
  3: (player) => artistsOf(player).length >= 10,
  4: (player) => artistsOf(player).some(({ id }) => player.stars.GetStarStars(id - 1) >= 5),
  5: ({ music }) =>
    tb_changpian.some(({ id }) => music.GetMusicMaxState(id - 1) === MusicData.SALES_TYPE_SHENHUA),
  7: ({ data }) => data.GetCompanyScale() >= 16,
  8: ({ data }) => data.GetCompanyScale() >= 31,
};

/** Those that end last so many days longer, all others come once. */
export function addTitle(player: Player, id: number, days: number): void {
  const { data } = player;
  const title = TemplateStore.getRole_chenghaoTempById(id);
  data.SetTitlesBit(id - 1, true);
  // Time is added to what is left: with 3 days to go, 7 more make 10. An expired title starts from
  // now, so the days since its end do not count against it.
  if (title?.time_type === 1)
    data.SetTitlesTime(id - 1, Math.max(data.GetTitlesTime(id - 1), now()) + days * DAY);
  player.tell(OprateCode.OPRATE_ACHIEVEMENT, OprateCode.OPRATE_ACHIEVEMENT_TITLES_SUCCESS, title?.name);
}

follow((player) => {
  for (const [id, isDeserved] of Object.entries(deserved))
    if (!player.data.GetTitlesBit(Number(id) - 1) && isDeserved(player)) addTitle(player, Number(id), 0);
});

/**
 * A title without a row, or one without a time limit, has not ended.
 */
export const hasEnded = ({ data }: Player, id: number): boolean =>
  TemplateStore.getRole_chenghaoTempById(id)?.time_type === 1 && data.GetTitlesTime(id - 1) < now();

/** Nobody wears a title any longer than it lasts. */
follow((player) => {
  if (!hasEnded(player, player.data.GetTitlesId())) return;
  player.data.SetTitlesId(0);
  // Comes after the title is off, so that the artists are worked out without it.
  updateArtists(player);
});
