/*
 * Runs a shop with six offers drawn from a fixed list and paid for with files. The stock lies in
 * the player's data as JSON, while the hour it was filled for is kept in the player's memory. A
 * new hour or a paid redraw replaces the whole stock, sold offers included; a purchase marks its
 * one offer as sold.
 */
import { itemIds } from '../../../content/tables/ids';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { HOUR } from '../../game/clock';
import { follow } from '../../game/follow';
import { found } from '../../game/found';
import { give, pay } from '../../game/goods';
import { shuffled } from '../../game/luck';
import { on } from '../../game/on';
import type { Player } from '../../game/Player';
import { TemplateStore } from '../../game/tables';

declare module '../../game/Player' {
  interface Memory {
    /** The hour for which the contract shop was filled. */
    contractHour: number;
  }
}

const { OPRATE_RECYCLE, OPRATE_RECYCLE_HETONG_SHOP_REFRESH_SUCCESS, OPRATE_RECYCLE_HETONG_SHOP_BUY_SUCCESS } =
  OprateCode;
const [REDRAW, BUY] = [0, 1];
const OFFERS = 6;

/**
 * The price is in files. State 0 is for sale, anything above is sold.
 */
interface Offer {
  id: number;
  count: number;
  price: number;
  state: number;
}

/** What parts of contracts can buy, as [item, count, price]. */
const goods: readonly (readonly [item: number, count: number, price: number])[] = [
  [175, 3, 60],
  [176, 2, 120],
  // The artists whom everybody gets to know first.
  [itemIds.artistContract + 2, 5, 30],
  [itemIds.artistContract + 3, 5, 30],
  [177, 1, 200],
  [178, 1, 320],
  [itemIds.ticket, 2, 80],
  [itemIds.goldenTicket, 1, 100],
  [itemIds.searchTicket, 1, 70],
  [itemIds.tourTicket, 2, 50],
  [itemIds.crystal, 20, 40],
  [itemIds.starStone, 6, 70],
  [itemIds.tutorContract, 2, 90],
  [itemIds.training + 4, 10, 50],
  [itemIds.coin, 10_000, 30],
];

export const contractGoods = goods.map(([item]) => item);

function draw({ data }: Player): void {
  const chosen = shuffled(goods).slice(0, OFFERS);
  const offers: Offer[] = chosen.map(([id, count, price]) => ({ id, count, price, state: 0 }));
  data.SetHeTongShop(JSON.stringify(offers));
}

follow((player) => {
  // Counts whole hours of the clock, not an hour since the last filling: a stock from 10:59 is
  // replaced at 11:00.
  const hour = Math.floor(Date.now() / (1000 * HOUR));
  if (player.memory.contractHour === hour) return;
  player.memory.contractHour = hour;
  draw(player);
});

on('hetong_shop', (player, { type, buy_index }) => {
  const { data } = player;
  if (type === REDRAW && pay(player, TemplateStore.getConfigTempById(1)!.hs_shop_refresh_cost)) {
    draw(player);
    player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_HETONG_SHOP_REFRESH_SUCCESS);
  }
  if (type !== BUY) return;
  const offers: Offer[] = JSON.parse(data.GetHeTongShop() || '[]');
  const offer = offers[buy_index];
  // Payment is the last test, so a wrong index or a sold offer costs nothing. The sale is stored
  // before the goods are given.
  if (!offer || offer.state > 0 || !pay(player, [itemIds.file, offer.price])) return;
  offer.state = 1;
  data.SetHeTongShop(JSON.stringify(offers));
  give(player, [offer.id, offer.count]);
  player.tell(OPRATE_RECYCLE, OPRATE_RECYCLE_HETONG_SHOP_BUY_SUCCESS);
});

found((player, isGrown) => {
  if (isGrown) give(player, [itemIds.file, 300]);
});
