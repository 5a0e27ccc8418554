/*
 * Lets a player put music boxes into slots, speed them up, open them and swap the bonus that
 * applies to them. Boxes in stock are counters at place `id - 1`; a slot keeps a box id and the
 * second at which it ends. `chestSlots` works out from these and the present time which box runs
 * and which is done, so each handler reads the slots anew. A request that does not fit returns
 * without a change or an answer.
 */
import { withCounts } from '../../../../src/core/pairs';
import { bxQuickCost, chanceOf, chestSlots } from '../../../../src/features/festival/songs/musicBoxes';
import { OprateCode } from '../../../../src/net/protocol/OprateCode';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { MINUTE, now } from '../../../game/clock';
import { count } from '../../../game/deeds';
import { found } from '../../../game/found';
import { give, pay } from '../../../game/goods';
import { pick } from '../../../game/luck';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { TemplateStore } from '../../../game/tables';

const { OPRATE_HQXH, OPRATE_HQXH_MINGQU_BOX_AWARD } = OprateCode;
const { BIT_MQTZ_FIRST_FAST_FREE } = PlayerData;
const DIAMOND = 1;
const COIN = 2;
const MOST = 255;
/** What the bonuses do here, by their `type`: more coins, less time, more pieces. */
const Bonus = { COINS: 1, TIME: 4, PIECES: 5 } as const;

const bonusOf = ({ data }: Player, type: number): number => {
  const bonus = TemplateStore.getMusci_buffTempById(data.GetMingQuBoxBuff());
  return bonus?.type === type ? bonus.number : 0;
};

export function keepBox({ data }: Player, box: number): void {
  // At 255 the counter stays where it is, so one more box is lost.
  data.SetMingQuBoxCount(box - 1, Math.min(data.GetMingQuBoxCount(box - 1) + 1, MOST));
}

found((player, isGrown) => {
  player.data.SetMingQuBoxBuff(1);
  if (isGrown) for (const box of [1, 2, 2, 3]) keepBox(player, box);
});

on('mingqu_add_box', (player, { id, pos }) => {
  const { data } = player;
  const row = TemplateStore.getMusci_boxTempById(id);
  const slots = chestSlots(data, now());
  if (!row || !slots[pos] || slots[pos].bxId || data.GetMingQuBoxCount(id - 1) === 0) return;
  // A new box begins when the last one in the slots ends: behind one of 5 minutes, a box of 15
  // minutes ends in 20. If all are done, their ends lie in the past and the present wins.
  const start = Math.max(now(), ...slots.map(({ bxId, bx_endtime }) => (bxId ? bx_endtime : 0)));
  // The bonus is a percentage off: with 20, a box of 300 seconds takes 240.
  const seconds = Math.round((row.time * MINUTE * (100 - bonusOf(player, Bonus.TIME))) / 100);
  data.SetMingQuBoxCount(id - 1, data.GetMingQuBoxCount(id - 1) - 1);
  data.SetMingQuBoxPosTime(pos, start + seconds);
  data.SetMingQuBoxPosId(pos, id);
});

on('mingqu_fast_box', (player, { pos }) => {
  const { data } = player;
  const slots = chestSlots(data, now());
  const running = slots[pos];
  if (!running?.now || !running.bxtemp) return;
  if (!data.GetPlayerBit(BIT_MQTZ_FIRST_FAST_FREE)) data.SetPlayerBit(BIT_MQTZ_FIRST_FAST_FREE, true);
  else if (!pay(player, [DIAMOND, Math.floor(bxQuickCost(data, running.bxtemp.star))])) return;
  // Those that wait begin earlier.
  const saved = running.bx_endtime - now();
  // The running box ends now and the waiting ones move up by the same time: ends in 5 and 20
  // minutes become 0 and 15.
  for (const { bxId, isget, bx_endtime, pos: place } of slots)
    if (bxId && !isget) data.SetMingQuBoxPosTime(place, bx_endtime - saved);
});

on('mingqu_get_box', (player, { pos }) => {
  const { data } = player;
  const { isget, bxtemp } = chestSlots(data, now())[pos] ?? {};
  if (!isget || !bxtemp) return;
  const { award, pieces } = bxtemp;
  const piece = pick(pieces);
  const chance = chanceOf(data.GetMingQuZuFuCount()) + bonusOf(player, Bonus.PIECES);
  const coins = 100 + bonusOf(player, Bonus.COINS);
  // A flat list of item and amount in turn. Only coins are scaled: with a bonus of 20, 1000 become
  // 1200.
  const reward = [
    ...[piece, 1],
    ...withCounts(award, (count, item) => (item === COIN ? Math.floor((count * coins) / 100) : count)),
    ...(Math.random() * 100 < chance ? [piece, 1] : []),
  ];
  data.SetMingQuBoxPosId(pos, 0);
  data.SetMingQuBoxPosTime(pos, 0);
  give(player, reward);
  count(player, 'unboxing');
  player.tell(OPRATE_HQXH, OPRATE_HQXH_MINGQU_BOX_AWARD, JSON.stringify(reward));
});

on('mingqu_buff', (player) => {
  const { data } = player;
  // Without the present bonus in the draw, whoever pays gets a different one.
  const others = TemplateStore.data.tb_musci_buff.filter(({ id }) => id !== data.GetMingQuBoxBuff());
  const price = TemplateStore.getMusic_configTempById(1)!.music_replace_cost;
  if (pay(player, [DIAMOND, price])) data.SetMingQuBoxBuff(pick(others).id);
});
