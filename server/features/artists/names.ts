/*
 * Renames an artist on request and carries the new name over to the pieces he wears.
 */
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { StarRosterData } from '../../../src/objects/company/StarRosterData';
import { hasArtist } from '../../game/artists';
import { wornBy } from '../../game/equipment';
import { pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';

const { MAX_STAR_INI, STAR_INT_STAR_BIT0 } = StarRosterData;
const IS_RENAMED = 0;

on('star_name', (player, { name, id }) => {
  const { stars } = player;
  const place = id - 1;
  if (!hasArtist(player, id) || name === stars.GetStarName(place)) return;
  // One to six Latin letters, digits or Chinese characters; an empty name or one with a space gets
  // the refusal message.
  if (!/^[a-zA-Z一-龥0-9]{1,6}$/.test(name)) {
    player.tell(OprateCode.OPRATE_STAR, OprateCode.OPRATE_STAR_NAME_FUCK_PINGBI);
    return;
  }
  const price = TemplateStore.getConfigTempById(1)?.re_starname_cost ?? [];
  if (stars.IsStarFirstName(place) && !pay(player, price)) return;
  stars.SetStarName(place, name);
  // Each piece stores a copy of its owner's name, which would go on showing the old one.
  for (const piece of wornBy(player, id)) if (piece) player.equips.SetOwnerName(piece.record, name);
  stars.SetBit(place * MAX_STAR_INI + STAR_INT_STAR_BIT0, IS_RENAMED, true);
});
