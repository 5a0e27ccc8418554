import { startBonus } from '../../../src/features/festival/rules';
import { GRASSROOTS } from '../../../src/objects/artists';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { follow } from '../../game/follow';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { world } from '../../game/world';
import { ownsSong } from '../recording/ownSongs';

const SCORE_OF_QUALITY = 1000;

/** Each day of the week has a theme; they begin with that of Monday. */
export const theme = () => TemplateStore.data.tb_folk_song[(new Date().getDay() + 6) % 7];

follow(() => {
  const { global } = world;
  if (global.GetQuanMinKGeZhuTi() !== theme().id) global.SetQuanMinKGeZhuTi(theme().id);
});

/** By how many per cent the artist of the player's challenge raises the first score of a song. */
export function bonusOf(player: Player): number {
  const artist = TemplateStore.getArtistTempById(player.data.GetQuanMinKGeStarId());
  if (!artist) return 0;
  return startBonus(artist.quality, artist.only_collect.filter((song) => ownsSong(player, song)).length);
}

/** What a song of the festival begins with. */
export function firstScore(player: Player, song: number): number {
  const { quality } = TemplateStore.getChangpianTempById(song)!;
  return Math.round((SCORE_OF_QUALITY * quality * (100 + bonusOf(player))) / 100);
}

/** Whether the player takes part today, and this is one of the songs. */
export const isOnProgramme = ({ data }: Player, song: number): boolean =>
  data.GetPlayerBit(PlayerData.BIT_IS_QUANMIN_K_GE_STAR) && theme().song.includes(song);

/** Whether an artist can sing at the festival once more today. The boss always can. */
export function canSingAgain({ stars }: Player, artist: number): boolean {
  const { quality } = TemplateStore.getArtistTempById(artist)!;
  const limit = TemplateStore.getConfigTempById(1)!.flok_song_artist_limit[quality - 2];
  return artist === GRASSROOTS || !limit || stars.GetQuanMinKGeCount(artist - 1) < limit;
}
