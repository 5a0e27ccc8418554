import { app } from '../../../core/app';
import { ItemData } from '../../../objects/player/ItemData';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { SystemId } from '../../../ui/registry/SystemId';
import { isOpen } from '../../../ui/root/gates';

type Offer = Row<'tb_tour_show'>;

/** The two tours of an offer. */
export type Tour = 1 | 2;

export const costOf = (offer: Offer, tour: Tour): readonly number[] => offer[`cost${tour}`];
export const rewardOf = (offer: Offer, tour: Tour): readonly number[] => offer[`daoju_award${tour}`];

/** Where the next tour leads: each has its own stop, and then there is only the last one. */
export const stopOf = ({ show }: Offer, tours: number): string => {
  const stops = show.split('|');
  return stops[Math.min(tours, stops.length - 1)];
};

/** Whether the player can set out, or comes home. */
export function isTourDue(): boolean {
  const player = app.player;
  const offer = TemplateStore.getTour_showTempById(player.GetTourId());
  if (!offer || !isOpen(SystemId.SYS_XHYC)) return false;
  if (player.GetTourType() > 0) return app.now >= player.GetTourTime();
  if (player.GetTourCount() >= (TemplateStore.getMusic_configTempById(1)?.frequency ?? 0)) return false;
  return [offer.cost1, offer.cost2].some(
    ([ticket, need]) => app.itemMgr.getItemCount(ItemData.BAG_TYPE_CAILIAO, ticket) >= need,
  );
}
