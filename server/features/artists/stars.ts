/*
 * Raises an artist by one star on request. The handler checks the district and takes the price
 * before it changes the roster, then sets skills, hands out the award and tells the client the new
 * star; a refusal for want of a step, district or goods is told as a failure.
 */
import { pairsOf } from '../../../src/core/pairs';
import { universalFor } from '../../../src/features/artists/costs';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { hasArtist, updateArtist } from '../../game/artists';
import { countOf, give, pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

const ITEMS = 1;
const RECORD = 3;
const { OPRATE_STAR, OPRATE_STAR_STARS_SUCCESS, OPRATE_STAR_STARS_FAIL } = OprateCode;

on('star_stars', (player, { id }) => {
  const { stars, data } = player;
  const place = id - 1;
  if (!hasArtist(player, id)) return;
  const star = stars.GetStarStars(place) + 1;
  // The price stands in the row of the current star; the limit, skills and award stand in the row
  // of the star to be reached.
  const step = TemplateStore.getStarUpgradeTemp(id, star - 1);
  const next = TemplateStore.getStarUpgradeTemp(id, star);
  if (!step || !next || data.GetJieQu() < next.limit || !pay(player, priceOf(step.cost_pas))) {
    player.tell(OPRATE_STAR, OPRATE_STAR_STARS_FAIL);
    return;
  }
  stars.SetStarStars(place, star);
  for (const [skill, level] of pairsOf<number>(next.skill)) stars.SetStarSkillLv(place, skill - 1, level);
  // The highest rewarded star is stored apart from the current one, so reaching a star again
  // brings no second award.
  if (star > stars.GetStarStarsReward(place)) {
    stars.SetStarStarsReward(place, star);
    if (next.award_type === ITEMS || next.award_type === RECORD) give(player, next.award);
  }
  updateArtist(player, id);
  player.tell(OPRATE_STAR, OPRATE_STAR_STARS_SUCCESS, JSON.stringify({ lv: star }));

  /** The artist's own parts first; universal ones make up for the rest. */
  function priceOf([item, count]: readonly number[]): number[] {
    const universal = universalFor(item);
    // With 30 own parts and a price of 50, this asks for 30 own and 20 universal ones. Where no
    // universal part exists, the full price stands and pay decides.
    const own = Math.min(countOf(player, item), count);
    return universal === 0 || own === count ? [item, count] : [item, own, universal, count - own];
  }
});
