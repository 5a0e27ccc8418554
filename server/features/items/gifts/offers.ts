/*
 * Keeps up to ten timed offers for each player, each slot with an offer id, an end time and a read
 * bit. Offers are opened by a request that names missing items, or for a company that is found as
 * grown. Buying one checks the slot and its price, then ends the offer as it delivers.
 */
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { HOUR, now } from '../../../game/clock';
import { found } from '../../../game/found';
import { deliver } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { readIds, readList } from '../../../game/readList';
import { sellFor } from '../../../game/sellers';
import { TemplateStore } from '../../../game/tables';

const SLOTS = 10;
const { OPRATE_ACT_PUSH, OPRATE_ACT_PUSH_SUCCESS } = OprateCode;

/**
 * A slot never used or already sold has no time ahead of now, so no separate mark is needed.
 */
const isOffered = ({ data }: Player, slot: number) => data.GetPushGiftTime(slot) > now();

function offer({ data }: Player, slot: number, id: number, hours: number): void {
  data.SetPushGiftId(slot, id);
  data.SetPushGiftTime(slot, now() + hours * HOUR);
  data.SetReadPushGiftBit(slot, false);
}

/** What is missing comes as [item, needed, there …]. */
on('cost_push_gift', (player, { cost }) => {
  // Keeps the running offer in slot 0 instead of starting its time afresh.
  if (isOffered(player, 0)) return;
  const missing = readList(cost);
  // Looks at the places 0, 3, 6 and so on: of [174, 5, 2] only 174 is compared, not the amounts.
  const row = TemplateStore.data.tb_tuisonglibao.find(({ show_item }) =>
    missing.some((item, i) => i % 3 === 0 && item === show_item),
  );
  if (!row) return;
  offer(player, 0, row.id, 2);
  player.tell(OPRATE_ACT_PUSH, OPRATE_ACT_PUSH_SUCCESS, '');
});

on('read_push_gift', (player, { indexs }) => {
  for (const slot of readIds(indexs))
    if (slot >= 0 && slot < SLOTS) player.data.SetReadPushGiftBit(slot, true);
});

sellFor(
  new Set(TemplateStore.data.tb_tuisonglibao.map(({ recharge_id }) => recharge_id)),
  (player, extra, price) => {
    const slot = Number(extra);
    // An empty `extra` would count as slot 0, and text that is no number fails the range.
    if (!extra || !(slot >= 0 && slot < SLOTS) || !isOffered(player, slot)) return undefined;
    const row = TemplateStore.getTuisonglibaoTempById(player.data.GetPushGiftId(slot));
    // The price must be that of the offer now in the slot, not of one that was there before.
    if (row?.recharge_id !== price) return undefined;
    return () => {
      // The slot is closed as part of the sale, which keeps the same offer from being sold again.
      player.data.SetPushGiftTime(slot, 0);
      return deliver(player, row.reward);
    };
  },
);

found((player, isGrown) => {
  if (!isGrown) return;
  // They have been seen: nothing opens by itself.
  for (const [slot, id] of [5, 6].entries()) {
    // Offer 5 runs for 30 hours in slot 0, offer 6 for 24 hours in slot 1.
    offer(player, slot, id, 30 - 6 * slot);
    // Comes after `offer`, since that marks the slot as unread.
    player.data.SetReadPushGiftBit(slot, true);
  }
});
