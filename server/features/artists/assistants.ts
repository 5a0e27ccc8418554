/*
 * Raises one assistant of an artist by a level, if the player has both of them and can pay, and
 * then updates the artist.
 */
import { assistantsOf, levelCost } from '../../../src/features/artists/assistants/assistants';
import { updateArtist } from '../../game/artists';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import { artistOf } from './artistOf';

/** An assistant begins for nothing, and then rises for parts of his own contract. */
on('star_zhushou_lv', (player, { star_id, pos }) => {
  const row = artistOf(player, star_id);
  const assistant = row && artistOf(player, assistantsOf(row)[pos]?.id ?? 0);
  if (!row || !assistant) return;
  const level = player.stars.GetStarZhuShouLv(star_id - 1, pos) + 1;
  const cost = levelCost(row.quality, level, assistant);
  // Without a cost for the next level there is nothing to buy, and the level stays.
  if (!cost || !pay(player, cost)) return;
  player.stars.SetStarZhuShouLv(star_id - 1, pos, level);
  updateArtist(player, star_id);
});
