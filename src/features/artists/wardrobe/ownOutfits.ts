import { app } from '../../../core/app';
import { ItemData } from '../../../objects/player/ItemData';
import { TemplateStore } from '../../../templates/TemplateStore';
import type { StarData } from '../StarData';
import { activationCost, isFirst, type Outfit } from './outfits';

const { ITEM_TYPE_CLOTHE, BAG_TYPE_CLOTHE, BAG_TYPE_CAILIAO } = ItemData;

/** How many of an outfit, or of the parts of one, lie in the bag. */
export const inBag = (item: number): number =>
  app.itemMgr.getItemCount(
    TemplateStore.getItemTempById(item)?.type === ITEM_TYPE_CLOTHE ? BAG_TYPE_CLOTHE : BAG_TYPE_CAILIAO,
    item,
  );

export const isActive = ({ id }: Outfit): boolean => app.player.GetStarClotheBit(id);
export const isOwned = (outfit: Outfit): boolean => isFirst(outfit) || isActive(outfit);

export const costOf = (outfit: Outfit): number[] => activationCost(outfit, inBag);

/** Whether an outfit waits for its activation, and everything is there. */
export function canActivate(outfit: Outfit): boolean {
  if (isOwned(outfit)) return false;
  const [item, count] = costOf(outfit);
  return inBag(item) >= count;
}

export const isWorn = (outfit: Outfit, { starClothesId }: StarData): boolean =>
  outfit.id === starClothesId || (starClothesId === 0 && isFirst(outfit));
