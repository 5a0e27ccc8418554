/*
 * Answers a gift code with its goods, once for each player. Codes that were redeemed are kept in
 * the player's memory, and a failure is told with its reason.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { give } from '../../game/goods';
import { on } from '../../game/on';

const { OPRATE_CD_KEY, OPRATE_CD_KEY_SUCCESS, OPRATE_CD_KEY_FAIL_KEY_ERROR } = OprateCode;
/** Why a code brings nothing. */
const [UNKNOWN, ENDED, USED_UP, TAKEN] = ['1', '5', '6', '7'];

/** What each code brings, or why it does not any more. */
const codes: Readonly<Record<string, readonly number[] | string>> = {
  MUSIC666: [itemIds.diamond, 200, itemIds.coin, 5000, itemIds.box, 1],
  SPRING2020: ENDED,
  FIRST1: USED_UP,
};

declare module '../../game/Player' {
  interface Memory {
    giftCodes: string[];
  }
}

on('cdkey_award', (player, { code }) => {
  // Looks only at the table's own keys, so an inherited name such as "constructor" counts as
  // unknown.
  const reward = Object.hasOwn(codes, code) ? codes[code] : UNKNOWN;
  const { memory } = player;
  const taken = memory.giftCodes ?? [];
  // A string in the table is a reason for refusal, a list is goods.
  if (typeof reward === 'string' || taken.includes(code)) {
    player.tell(OPRATE_CD_KEY, OPRATE_CD_KEY_FAIL_KEY_ERROR, typeof reward === 'string' ? reward : TAKEN);
    return;
  }
  memory.giftCodes = [...taken, code];
  give(player, reward);
  player.tell(OPRATE_CD_KEY, OPRATE_CD_KEY_SUCCESS, JSON.stringify(reward));
});
