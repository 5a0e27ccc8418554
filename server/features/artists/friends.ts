/*
 * Pays out the gift of a friendship step when the client asks for it, provided the company has the
 * artist and his friendliness has reached the step's threshold.
 */
import { StarRosterData } from '../../../src/objects/company/StarRosterData';
import { hasArtist } from '../../game/artists';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

const { MAX_STAR_INI, STAR_INT_STAR_FRIENDLY_BIT } = StarRosterData;

/** The gift for a step of a friendship, once. */
on('star_friend', (player, { star_id, id }) => {
  const { stars } = player;
  const place = star_id - 1;
  const artist = TemplateStore.getArtistTempById(star_id);
  const step = TemplateStore.getOpinionTempById(id);
  if (!artist || !step || !hasArtist(player, star_id)) return;
  if (stars.GetStarFriendly(place) < step.opinion || stars.GetStarFriendlyBit(place, id - 1)) return;
  // Bits count from 0 and step ids from 1, hence id - 1. Marking comes before the reward, so a
  // repeated request ends at the check above.
  stars.SetBit(place * MAX_STAR_INI + STAR_INT_STAR_FRIENDLY_BIT, id - 1, true);
  reward(player, [artist.contract, step.reward_hetong, ...(step[`reward_${artist.quality}`] ?? [])]);
});
