/*
 * Handles outfits as goods, their activation and their wearing, and dresses a grown company. An
 * outfit's bit in the company's data decides all of this: it lets the artist wear the outfit,
 * blocks a second activation, and makes further whole ones turn into a substitute. Activation
 * therefore has to set the bit before it deals with leftovers.
 */
import { activationCost, isFirst, outfitsOf } from '../../../src/features/artists/wardrobe/outfits';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { updateArtist } from '../../game/artists';
import { found } from '../../game/found';
import { bags, countOf, give, keep, pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { artistOf } from './artistOf';

const { OPRATE_STAR, OPRATE_STAR_CLOTHE_JIHUO_SUCCESS } = OprateCode;

keep(ItemData.ITEM_TYPE_CLOTHE, {
  count: bags.count,
  // An outfit that is in the wardrobe already becomes something else.
  add(player, row, count) {
    // The item row points to its outfit by shop_id. Only additions are converted; a negative count
    // still goes to the bag, so whole ones can be paid away after activation.
    const outfit = TemplateStore.getClotheTempById(row.shop_id);
    if (count > 0 && outfit && player.data.GetStarClotheBit(outfit.id))
      give(player, outfit.switch_item, count);
    else bags.add(player, row, count);
  },
});

on('star_clothe_jihuo', (player, { clothe_id }) => {
  const { data } = player;
  const outfit = TemplateStore.getClotheTempById(clothe_id);
  if (!outfit || isFirst(outfit) || data.GetStarClotheBit(clothe_id)) return;
  if (!artistOf(player, outfit.yiren_id)) return;
  if (
    !pay(
      player,
      activationCost(outfit, (item) => countOf(player, item)),
    )
  )
    return;
  // Must come before the leftovers are given back: without the bit, add would put them into the
  // bag unchanged.
  data.SetStarClotheBit(clothe_id, true);
  // Whatever is left of it becomes what another one would become now.
  const rest = [outfit.wupin_id, countOf(player, outfit.wupin_id)];
  // Taking the leftovers out and giving them again sends them through add above. Two whole ones
  // left over come back as twice the switch_item.
  if (pay(player, rest)) give(player, rest);
  updateArtist(player, outfit.yiren_id);
  player.tell(OPRATE_STAR, OPRATE_STAR_CLOTHE_JIHUO_SUCCESS, `${clothe_id}`);
});

/** 0 is what the artist came in. */
on('star_clothe_wear', (player, { star_id, clothe_id }) => {
  const row = artistOf(player, star_id);
  if (!row) return;
  // Besides being activated, the outfit must be one of this artist's own; otherwise the request is
  // silently ignored.
  const isThere =
    clothe_id === 0 ||
    outfitsOf(row).some(({ id }) => id === clothe_id && player.data.GetStarClotheBit(clothe_id));
  if (isThere) player.stars.SetStarClotheId(star_id - 1, clothe_id);
});

/** Outfits that a grown company wears, has in its bag, and has the parts of. */
const ACTIVE = [1, 10];
const WHOLE = [5, 9];
const IN_PARTS = [11, 2];

found((player, isGrown) => {
  if (!isGrown) return;
  // Sets the bits directly, without a price, and puts each outfit on the artist it belongs to.
  for (const id of ACTIVE) {
    const { yiren_id } = TemplateStore.getClotheTempById(id)!;
    player.data.SetStarClotheBit(id, true);
    player.stars.SetStarClotheId(yiren_id - 1, id);
    updateArtist(player, yiren_id);
  }
  // These outfits are not active, so the whole ones stay in the bag as items and can still be
  // activated.
  for (const id of WHOLE) give(player, [TemplateStore.getClotheTempById(id)!.wupin_id, 1]);
  for (const id of IN_PARTS) give(player, TemplateStore.getClotheTempById(id)!.suipian_id);
});
