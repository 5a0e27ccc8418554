/*
 * Picks the songs a company can mix with one of its stored records: those it owns that reach the
 * record's limits and suit its genre.
 */
import { composeRow, suits } from '../../src/features/song_creation/synthesizer/synthesis';
import { storedAt } from '../features/song_creation/storedRecords';
import type { Player } from '../game/Player';
import { TemplateStore } from '../game/tables';

/** Songs of the company that fit into every place of a stored record's mix. */
export function songsFor(player: Player, place: number): number[] {
  // Needs a record at this place; `mix` checks that before it asks.
  const record = storedAt(player, place)!;
  const { limit_quality, limit_stars } = composeRow(record)!;
  const [genre] = TemplateStore.getChangpianTempById(record.id)!.label;
  return TemplateStore.data.tb_changpian
    .filter(
      (song) =>
        player.music.GetMusicId(song.id - 1) === song.id &&
        song.quality >= Math.max(...limit_quality) &&
        player.music.GetMusicStar(song.id - 1) >= Math.max(...limit_stars) &&
        suits(song, genre),
    )
    .map(({ id }) => id);
}
