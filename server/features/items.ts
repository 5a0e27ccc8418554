import { ItemData } from '../../src/objects/player/ItemData';
import { found } from '../game/found';
import { give } from '../game/goods';
import { TemplateStore } from '../game/tables';

const DAY = 86400;
/** A chest that is offered for a short time. */
const OFFER = 6507;

// A new company has what its first day takes, a grown one some of everything that a bag can hold.
found((player, isGrown) => {
  give(player, TemplateStore.getInitTempById(1)?.item ?? []);
  if (!isGrown) return;
  const kept = [ItemData.ITEM_TYPE_CAILIAO, ItemData.ITEM_TYPE_ITEM, ItemData.ITEM_TYPE_RANDOM, 18, 23];
  for (const { id, type } of TemplateStore.data.tb_item.filter(Boolean))
    if (kept.includes(type)) give(player, [id, type === ItemData.ITEM_TYPE_CAILIAO ? 200 + (id % 300) : 3]);
  // One of the special offers runs.
  const { items } = player;
  for (let place = 0; items.GetEntry(place) > 0; place++)
    if (items.GetEntry(place) === OFFER) items.SetFailTime(place, Math.floor(Date.now() / 1000) + DAY);
});
