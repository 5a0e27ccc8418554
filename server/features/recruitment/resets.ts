/*
 * Sets an artist or a tutor back to the beginning for a fee in diamonds and returns what was
 * spent. Both requests work out the refund from the present growth before they overwrite it, then
 * take the fee, reset, and give the refund last; a reset that came earlier would leave nothing to
 * count.
 */
import { inDiamonds, resetFee, spentOn } from '../../../src/features/recruitment/recycling/refunds';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { updateArtist } from '../../game/artists';
import { count } from '../../game/deeds';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import { artistOf } from '../artists/artistOf';
import { takeOffClosed } from '../tutors/collections';
import { rememberUniversal, tutorRefund } from '../tutors/refund';
import { grow, growthOf, tutorOf } from '../tutors/tutors';

const {
  OPRATE_RECYCLE,
  OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS,
  OPRATE_RECYCLE_TUTOR_RECYCLE,
  OPRATE_RECYCLE_TUTOR_RECYCLE_SUCCESS,
} = OprateCode;
const PREVIEW = 0;

on('star_transter', (player, { main_star_id: id }) => {
  const { stars } = player;
  const row = artistOf(player, id);
  // Artists count from 1 and their places from 0, so artist 17 is read at 16. An empty refund ends
  // the request before any fee is taken.
  const refund = row ? spentOn(stars.GetStarSubItem(id - 1)) : [];
  if (!row || refund.length === 0 || !pay(player, inDiamonds(resetFee(row.quality)))) return;
  stars.SetStarLv(id - 1, 1);
  stars.SetStarStage(id - 1, 0);
  stars.SetStarSubItem(id - 1, '');
  updateArtist(player, id);
  give(player, refund);
  count(player, 'recycling');
  player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_STAR_TRANSTER_SUCCESS, JSON.stringify(refund));
});

on('tutor_recycle', (player, { tutor_id: id, type }) => {
  const row = tutorOf(player, id);
  if (!row) return;
  const growth = growthOf(player, id);
  const refund = tutorRefund(player, row, growth);
  // The preview answers before growth and fee are looked at, so it costs nothing and also works
  // for a tutor who has not grown.
  if (type === PREVIEW) {
    player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_TUTOR_RECYCLE, JSON.stringify(refund));
    return;
  }
  // Keeps a player from paying for a reset of somebody who is still at level 1 in all three; exp
  // alone does not count as growth.
  const hasGrown = growth.lv > 1 || growth.szLv > 1 || growth.stars > 1;
  if (!hasGrown || !pay(player, inDiamonds(resetFee(row.stars)))) return;
  grow(player, id, { lv: 1, szLv: 1, stars: 1, exp: 0 });
  takeOffClosed(player, id);
  // Passes the remembered number with its sign turned, so 12 goes in as -12, and a tutor without
  // an entry counts as 0.
  rememberUniversal(player, id, -(player.memory.universalParts?.[id] ?? 0));
  give(player, refund);
  count(player, 'recycling');
  player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_TUTOR_RECYCLE_SUCCESS, JSON.stringify(refund));
});
