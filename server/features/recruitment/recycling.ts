/*
 * Answers two requests in which a player gives up goods for others: a list of artists' parts, or a
 * list of equipment records. Both check the whole request first, then take the payment, and only
 * afterwards hand out the rewards, count the deed and tell the client what came. A request that
 * fails a check or can't be paid ends without an answer and changes nothing.
 */
import {
  EQUIPMENT_FEE,
  equipmentExchange,
  inDiamonds,
  MOST_AT_ONCE,
  partsExchange,
} from '../../../src/features/recruitment/recycling/refunds';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { ItemData } from '../../../src/objects/player/ItemData';
import { count } from '../../game/deeds';
import { pieceAt, removePiece } from '../../game/equipment';
import { give, pay } from '../../game/goods';
import { on } from '../../game/on';
import { readIds } from '../../game/readList';
import { TemplateStore } from '../../game/tables';
import { artistOf } from '../artists/artistOf';

const { OPRATE_RECYCLE, OPRATE_RECYCLE_STAR_RECYCLE_SUCCESS, OPRATE_RECYCLE_EQUIP_RECYCLE_SUCCESS } =
  OprateCode;

on('star_recycle', (player, { star_list }) => {
  const parts = readIds(star_list);
  // Items and numbers take turns in the list, so [501, 3, 502, 1] gives the kinds [501, 502] and
  // the counts [3, 1]. A list of odd length leaves one kind too many, which the comparison of
  // lengths catches.
  const kinds = parts.filter((_, i) => i % 2 === 0);
  const counts = parts.filter((_, i) => i % 2 === 1);
  const isGood =
    kinds.length > 0 &&
    kinds.length === counts.length &&
    kinds.length <= MOST_AT_ONCE &&
    new Set(kinds).size === kinds.length &&
    counts.every((number) => number > 0) &&
    kinds.every((item) => {
      const row = TemplateStore.getItemTempById(item);
      return row?.type === ItemData.ITEM_TYPE_STAR_SUIPIAN && artistOf(player, row.pos);
    });
  if (!isGood) return;
  const { fee, rewards } = partsExchange(parts);
  // Nothing at all is taken from whoever lacks any of it.
  if (!pay(player, [...parts, ...inDiamonds(fee)])) return;
  give(player, rewards);
  count(player, 'recycling');
  player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_STAR_RECYCLE_SUCCESS, JSON.stringify(rewards));
});

on('equip_recycle', (player, { equip_list }) => {
  const records = readIds(equip_list);
  // A record without a piece drops out here, so fewer pieces than records means that one of them
  // was unknown, and the whole request is refused.
  const pieces = records.flatMap((record) => pieceAt(player, record) ?? []);
  const isGood =
    records.length > 0 &&
    records.length <= MOST_AT_ONCE &&
    new Set(records).size === records.length &&
    pieces.length === records.length &&
    pieces.every(({ artist }) => artist === 0);
  // The fee is the same for one piece as for many. It stands behind the check, so a bad request
  // never reaches the payment.
  if (!isGood || !pay(player, inDiamonds(EQUIPMENT_FEE))) return;
  // What was spent on a piece is read before removePiece runs, so the refund does not depend on
  // what is left after the removal.
  const { rewards } = equipmentExchange(
    pieces.map(({ record, row }) => ({
      quality: row.equip_quality,
      spent: player.equips.GetEquipSubItem(record),
    })),
  );
  for (const { record } of pieces) removePiece(player, record);
  give(player, rewards);
  count(player, 'recycling');
  player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_EQUIP_RECYCLE_SUCCESS, JSON.stringify(rewards));
});
