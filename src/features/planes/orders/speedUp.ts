import { app } from '../../../core/app';
import { itemIds } from '../../../objects/player/itemIds';
import { TemplateStore } from '../../../templates/TemplateStore';

const price = () => TemplateStore.getTjp_configTempById(1)?.tjp_speed_money[1];

/** Diamonds that bring a plane home at once. */
export const speedPrice = (): number => price() ?? 0;

/** Whether the player has them. If not, he is shown where to get more. */
export const canSpeedUp = (): boolean =>
  price() === undefined || app.itemMgr.checkItemCount([itemIds.ITEM_DIAMOND, speedPrice()]);
