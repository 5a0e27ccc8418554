/*
 * Holds the event in which players wish for an artist and draw for him. Each request is first
 * paid, with the free draw, tickets or diamonds, and then drawn one prize at a time, while a
 * counter of draws leads to a certain win. The periods take turns with their artists and packs,
 * and their beginning sets the wish and the counts of the packs back.
 */
import { itemIds } from '../../../content/tables/ids';
import { drawPrize, prizeFor, sureAfter, wishesOf } from '../../../src/features/activity/wish/prizes';
import { type Times, wishCostOf } from '../../../src/features/recruitment/rules/costs';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { EventType } from '../../../src/objects/global/timedEvents';
import type { Row } from '../../../src/templates/rows';
import { giveDrawn } from '../../game/artists';
import { count } from '../../game/deeds';
import { countOf, pay } from '../../game/goods';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';
import { hold, inPeriod, inTurn, isHeld, periodOf } from './held';
import { sellPacks } from './packs';

const { OPRATE_STAR, OPRATE_STAR_ZHAOMU_SUCCESS } = OprateCode;
const { XYZM } = EventType;
const POOL = 100;
const TICKET = 163;
/** What a request wants: another artist, or draws. */
const [CHOOSE, ONE, TEN] = [0, 1, 2];
const DAILY = 0;
const PERIODS = TemplateStore.data.tb_zdzmyr.length;
const config = TemplateStore.getHy_configTempById(1)!;

/** Each period begins with its featured artist. */
hold(XYZM, inTurn(XYZM, PERIODS), (player, isNew) => {
  const { data } = player;
  data.SetZdzmFreeCount(0);
  data.SetZdzmZsCount(0);
  inPeriod(player, XYZM, TemplateStore.data.tb_zdzmlb).forEach(({ recharge_type }, place) => {
    // Packs that are not daily keep their count until the period changes. Counts go by the place
    // in the period, not by the id of the pack.
    if (isNew || recharge_type === DAILY) data.SetActiveZdzmCount(place, 0);
  });
  if (isNew) data.SetZDZMStarId(wishesOf(periodOf(player, XYZM))!.star[0]);
});

// Draws.

function payWish(player: Player, times: Times): boolean {
  const { data } = player;
  // Only a single draw can be free; ten at once are paid in full and leave the free one untouched.
  if (times === 1 && data.GetZdzmFreeCount() < config.free_zdzm) {
    data.SetZdzmFreeCount(data.GetZdzmFreeCount() + 1);
    return true;
  }
  const held = countOf(player, TICKET);
  const [money, price] = TemplateStore.getItemTempById(TICKET)!.buy_price;
  const cost = wishCostOf({ times, held, price }, data.GetZdzmZsCount(), config.zdzm_limt);
  // Whatever is not paid with diamonds takes tickets, and too few of them refuse the draw.
  if (cost.kind !== 'diamonds') return pay(player, [TICKET, times]);
  if (!pay(player, [money, cost.amount])) return false;
  // Counts draws, not diamonds: one and then ten make 11 towards the limit of the day.
  data.SetZdzmZsCount(data.GetZdzmZsCount() + times);
  return true;
}

/** One prize: [item, count], where 1 stands for an artist who is new, and 0 for one who was there. */
function draw(player: Player, wished: Row<'tb_artist'>): number[] {
  const { data } = player;
  const draws = data.GetZDZMReCount() + 1;
  const isSure = draws >= sureAfter(periodOf(player, XYZM), wished.id);
  // If the artist is certain at 50, a count of 49 makes this draw the one and starts again at 0.
  // Winning him earlier by luck does not set the count back.
  data.SetZDZMReCount(isSure ? 0 : draws);
  const prize = isSure ? [wished.contract_1, 1] : prizeFor(drawPrize(wished.quality, Math.random), wished);
  // One prize of the table only stands for the featured artist, and becomes his contract here.
  const [item, amount] = prize[0] === itemIds.wishedContract ? [featured(player).contract, prize[1]] : prize;
  const isArtist = item === wished.contract_1;
  const isNew = giveDrawn(player, item, amount);
  return [item, isArtist ? Number(isNew) : amount];
}

const featured = (player: Player) =>
  TemplateStore.getArtistTempById(wishesOf(periodOf(player, XYZM))!.star[0])!;

on('zhiding_zhaomu', (player, { type, star_id }) => {
  const { data } = player;
  if (!isHeld(player, XYZM)) return;
  if (type === CHOOSE) {
    // Artists who are not among the wishes of the period have no certain draw, so the old wish
    // stays.
    if (sureAfter(periodOf(player, XYZM), star_id)) data.SetZDZMStarId(star_id);
    return;
  }
  const times = type === ONE ? 1 : 10;
  const wished = TemplateStore.getArtistTempById(data.GetZDZMStarId());
  // Payment comes last, so an unknown type or a missing wish costs nothing.
  if (!wished || type > TEN || !payWish(player, times)) return;
  // The draws run one after the other and share the counter, so the certain win can fall in the
  // middle of ten. The list is flat: ten draws give 20 numbers.
  const award = Array.from({ length: times }, () => draw(player, wished)).flat();
  count(player, 'drawing', times);
  player.tell(OPRATE_STAR, OPRATE_STAR_ZHAOMU_SUCCESS, JSON.stringify({ type: POOL, award }));
});

// The packs are counted in the same counter that the start of a day or period clears above.
sellPacks(XYZM, TemplateStore.data.tb_zdzmlb, 'acs_zdzm', 'ActiveZdzmCount');
