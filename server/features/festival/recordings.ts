/*
 * Starts the recordings of festival songs and enters the finished ones in the player's day. The
 * day's list has a fixed number of places, filled from the front, and both steps look there for
 * what has been sung. A listed song adds to the sales that decide his rank, and to the counters of
 * the artists who sang it.
 */
import { readObject } from '../../../src/core/readJson';
import { SONGS } from '../../../src/features/festival/rules';
import type { MusicRecordData } from '../../../src/features/recording/data/MusicRecordData';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../src/objects/player/PlayerData';
import { count } from '../../game/deeds';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { isName, select } from '../recording/current';
import { begin, contestSong, refuseName } from '../recording/songs';
import { firstScore, isOnProgramme } from './themes';

const places = Array.from({ length: SONGS }, (_, i) => i);

/**
 * The song id at each place; undefined marks a free one.
 */
const sungBy = ({ data }: Player): (number | undefined)[] =>
  places.map((i) => readObject(data.GetQuanMinKGeInfo(i))?.id);

// A song that is already listed, or a list without a free place, ends the request without an
// answer.
on('quanming_k_ge', (player, { music_id: id, name }) => {
  const sung = sungBy(player);
  // The songs may have changed since the player looked at them.
  if (!isOnProgramme(player, id))
    player.tell(OprateCode.OPRATE_MUSIC_FESTIVAL, OprateCode.OPRATE_MUSIC_FESTIVAL_NEED_REFRESH);
  else if (sung.includes(id) || !sung.includes(undefined)) return;
  else if (!isName(name)) refuseName(player);
  else if (begin(player, 1)) {
    player.data.SetQuanMinKGeState(1);
    const studio_score = firstScore(player, id);
    select(player, { ...contestSong(id, name), studio_score }, PlayerData.RECORD_TYPE_QMKG);
  }
});

/** The recording counts for the player's group, unless its day is over. */
export function listSong(player: Player, recording: MusicRecordData): void {
  const { data, stars } = player;
  const { id, name, total_sale: sale, star_lv, posInfo: star_list } = recording;
  // The first free place, or -1 when the list is full; then neither sales nor counters change.
  const place = sungBy(player).indexOf(undefined);
  if (place < 0 || !isOnProgramme(player, id)) return;
  data.SetQuanMinKGeInfo(place, JSON.stringify({ id, sale, star_lv, name, star_list }));
  data.SetQuanMinKGeSale(data.GetQuanMinKGeSale() + sale);
  count(player, 'festival');
  // Entries without an artist in the table are skipped. Counters lie at the id minus one, and too
  // high a count keeps the artist from singing again that day.
  for (const artist of star_list)
    if (TemplateStore.getArtistTempById(artist))
      stars.SetQuanMinKGeCount(artist - 1, stars.GetQuanMinKGeCount(artist - 1) + 1);
}
