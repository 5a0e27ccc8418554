/*
 * Tells whether the wish event has something waiting for the player: a draw without diamonds, the
 * first visit of the day, or a free pack not yet taken up to its limit. Both functions read the
 * current state at each call and change nothing.
 */
import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { today } from '../../../objects/global/days';
import { EventType, isRunning } from '../../../objects/global/timedEvents';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Pool, ticketOf } from '../../recruitment/rules/costs';

const { XYZM } = EventType;
const PRESENT = 0;
const TICKET = ticketOf(Pool.WISH);

/** A wish can be made without diamonds, or the player has not looked in today. */
export const hasWish = (): boolean =>
  isRunning(XYZM) &&
  (app.clientDataRemoteMgr.getIntFieldData(ClientData.CLIENTDATA_CLICK_XYZM_TIME) < today() ||
    app.player.GetZdzmFreeCount() === 0 ||
    app.itemMgr.getMaterialCount(TICKET) > 0);

/** A pack costs nothing. */
export function hasWishPresent(): boolean {
  const event = app.activityMgr.getYysdDataByType(XYZM);
  if (!event || app.now >= event.end_time) return false;
  const player = app.player;
  const period = player.GetActiveQiShu(XYZM);
  // Counts the packs of this period alone, whatever their type. If its first pack is sold and its
  // second is a present, the present is looked up at place 1.
  let place = 0;
  for (const { group, type, limit } of TemplateStore.data.tb_zdzmlb) {
    if (group !== period) continue;
    if (type === PRESENT && player.GetActiveZdzmCount(place) < limit) return true;
    place++;
  }
  return false;
}
