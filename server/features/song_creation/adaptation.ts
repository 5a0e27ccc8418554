/*
 * Raises a song the company owns by one star on request, at a price that depends on the stars it
 * has.
 */
import { ADAPTABLE_QUALITY } from '../../../src/features/recording/records/OwnedRecord';
import { starCost } from '../../../src/features/song_creation/adaptation/stars';
import { count } from '../../game/deeds';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { ownsSong } from '../recording/ownSongs';

/** A song is adapted, and has a star more. */
on('music_star', (player, { id }) => {
  const song = TemplateStore.getChangpianTempById(id);
  if (!song || song.is_boom || song.quality < ADAPTABLE_QUALITY || !ownsSong(player, id)) return;
  const stars = player.music.GetMusicStar(id - 1);
  const cost = starCost(song, stars);
  // Paying is the last check, so a refused request costs nothing, and a song without a price for
  // its next star stays as it is.
  if (!cost || !pay(player, cost)) return;
  player.music.SetMusicStar(id - 1, stars + 1);
  count(player, 'adapting');
});
