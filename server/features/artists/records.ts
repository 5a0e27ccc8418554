import { ItemData } from '../../../src/objects/player/ItemData';
import { updateArtist } from '../../game/artists';
import { countOf, give, pay } from '../../game/goods';
import { on } from '../../game/on';
import { TemplateStore } from '../../game/tables';
import { artistOf } from './artistOf';

/** The first source of an item that is sold for its own price. */
const SOLD = 0;

/** A record of the company strengthens an artist who loves it, once. */
on('star_music_exclusive', (player, { star_id, index }) => {
  const record = TemplateStore.getChangpianTempById(artistOf(player, star_id)?.only_collect[index] ?? 0);
  const { stars } = player;
  if (!record || stars.GetStarExclusiveBit(star_id - 1, index) || countOf(player, record.type) === 0) return;
  stars.SetStarExclusiveBit(star_id - 1, index, true);
  updateArtist(player, star_id);
});

on('buy_music', (player, { id }) => {
  const item = TemplateStore.getItemTempById(id);
  if (item?.type !== ItemData.ITEM_TYPE_RECORD || item.come[0] !== SOLD || !item.buy_price.length) return;
  if (countOf(player, id) === 0 && pay(player, item.buy_price)) give(player, [id, 1]);
});
