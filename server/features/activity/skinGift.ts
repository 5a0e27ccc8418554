/*
 * Sells one outfit gift in each period of a timed event. Payment only sets a mark; the gift itself
 * is handed out when the player asks for it, or by letter when the period ends first. Two bits,
 * for bought and taken, carry that state and are cleared for each new period.
 */
import { EventType } from '../../../src/objects/global/timedEvents';
import { reward } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { postUnclaimed } from '../../game/post';
import { sellFor } from '../../game/sellers';
import { TemplateStore } from '../../game/tables';
import { hold, inTurn, isHeld, periodOf } from './held';

const { PFLB } = EventType;
const [BOUGHT, TAKEN] = [0, 1];
const { tb_hy_pifu } = TemplateStore.data;

/** The gift of the period, as long as it is paid for and still waits. */
function giftFor(player: Player) {
  const { data } = player;
  const isWaiting = data.GetActivePiFuBit(BOUGHT) && !data.GetActivePiFuBit(TAKEN);
  return isWaiting ? TemplateStore.getHy_pifuTempById(periodOf(player, PFLB)) : null;
}

const nextPeriod = inTurn(PFLB, tb_hy_pifu.length);

/** Another outfit in each period. */
hold(
  PFLB,
  (player) => {
    // Looked up before the next period is chosen, while the period and the bits still belong to
    // the one that ends.
    const gift = giftFor(player);
    if (gift) postUnclaimed(player, TemplateStore.getRechargeTempById(gift.pay_id)!.name, [gift.reward]);
    return nextPeriod(player);
  },
  ({ data }, isNew) => {
    if (isNew) for (const bit of [BOUGHT, TAKEN]) data.SetActivePiFuBit(bit, false);
  },
);

sellFor(new Set(tb_hy_pifu.map(({ pay_id }) => pay_id)), (player, extra) => {
  const { data } = player;
  // The id of a gift is the number of its period, so an order for another period's gift is
  // refused.
  const isSold = isHeld(player, PFLB) && Number(extra) === periodOf(player, PFLB);
  if (!isSold || data.GetActivePiFuBit(BOUGHT)) return undefined;
  return () => {
    data.SetActivePiFuBit(BOUGHT, true);
    // Nothing is delivered with the payment, as the gift waits for its own request.
    return [];
  };
});

on('acs_pflb', (player) => {
  const gift = giftFor(player);
  if (!gift) return;
  // From here on no gift is found, so neither a second request nor the closing letter pays it
  // again.
  player.data.SetActivePiFuBit(TAKEN, true);
  reward(player, gift.reward);
});
