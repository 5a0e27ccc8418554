/*
 * Runs one stock market shared by the players and handles their queries, trades and cards.
 * Requests and a timer both go through currentMarket(), which advances the market to the present
 * and, if its change counter has moved, copies prices, gains, cards and news into the global
 * values of the world. Trades use the stock found by that call, then move capital and shares in
 * the player's data.
 */
import { itemIds } from '../../../../content/tables/ids';
import { feeOf } from '../../../../src/features/stocks/market/rules';
import { costOf, LOT, mostToTrade, Trade, whyClosed, worthOf } from '../../../../src/features/stocks/trading';
import { DAY, midnight, now } from '../../../game/clock';
import { everyDay } from '../../../game/everyDay';
import { give, pay } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { TemplateStore } from '../../../game/tables';
import { world } from '../../../game/world';
import { Card, Market, newsOf, type Stock } from './Market';

/** How often the server looks for a new hour while nobody asks for anything. */
const LOOK = 5000;
/** The second of the weekly resets: when stocks become capital. */
const SETTLEMENT = 1;

const market = new Market();
let announced = 0;

const config = () => TemplateStore.getShangshi_configTempById(1)!;

/** The next midnight with which a Monday begins. */
export function nextMonday(time = now()): number {
  // getDay() counts from Sunday as 0, so Saturday (6) gives 2 and Sunday gives 8 % 7 = 1. Monday
  // gives 0, which becomes 7: on a Monday the answer is the following one.
  const daysLeft = (8 - new Date(time * 1000).getDay()) % 7 || 7;
  // By noon, whatever the clocks did in between.
  return midnight(midnight(time) + daysLeft * DAY + DAY / 2);
}

/** The market at this moment, as everybody sees it. */
export function currentMarket(): Market {
  market.advance(now());
  if (market.changes === announced) return market;
  announced = market.changes;
  const { global } = world;
  for (const { row, price, gains, red, black } of market.stocks) {
    const place = row.id - 1;
    global.SetStockPrice(place, price);
    global.SetStockGains(place, gains);
    global.SetStockRedCard(place, red);
    global.SetStockblackCard(place, black);
  }
  // News are placed by their position in the list, unlike the stocks above, whose place comes from
  // the row id.
  newsOf(now()).forEach(({ row, hour, time }, place) => {
    const { id, desc_id, rate } = row;
    global.SetStockEvent(place, JSON.stringify({ id, desc_id, hour, time, rate }));
  });
  global.SetGlobalResetWeekly(SETTLEMENT, nextMonday());
  global.SetStockIndex(announced);
  return market;
}

currentMarket();
setInterval(() => {
  const before = announced;
  currentMarket();
  if (announced !== before && world.lines.size > 0) world.update();
}, LOOK).unref();

on('stock_query', (player, { id }) => {
  const stock = currentMarket().get(id);
  if (!stock) return;
  const { points: pos_list, lines: logs } = stock;
  player.send('stock_query', id, JSON.stringify({ stock_info: { pos_list, logs } }));
});

function buy(player: Player, { row, price, gains }: Stock, count: number): void {
  const { data } = player;
  const place = row.id - 1;
  const [have, dailyCount] = [data.GetStockCurCount(place), data.GetStockDailyCount(place)];
  const cost = costOf(price, count);
  // The limits are checked before pay(), so a refused order costs nothing. Gains that have reached
  // the range stop buying, as a fall of the same size stops selling.
  if (count > mostToTrade({ id: row.id, have, dailyCount }, Trade.BUY) || gains >= config().range) return;
  if (!pay(player, [itemIds.stockCapital, cost])) return;
  data.SetStockCurCount(place, have + count);
  data.SetStockBuyMoney(place, data.GetStockBuyMoney(place) + cost);
  data.SetStockDailyCount(place, dailyCount + count);
}

function sell(player: Player, { row, price, gains }: Stock, count: number): void {
  const { data } = player;
  const place = row.id - 1;
  const left = data.GetStockCurCount(place) - count;
  if (left < 0 || gains <= -config().range) return;
  const worth = worthOf(price, count);
  // A fee above the worth must not take capital away: worth 30 with a fee of 50 gives 0, not -20.
  give(player, [itemIds.stockCapital, Math.max(worth - feeOf(price, count), 0)]);
  data.SetStockCurCount(place, left);
  // Whoever holds none begins anew.
  data.SetStockBuyMoney(place, left && data.GetStockBuyMoney(place));
  // Reads as left && (money + worth): with 500 so far and 200 now, 700 is kept while shares
  // remain, and 0 once none are left. The fee is not deducted here.
  data.SetStockSellMoney(place, left && data.GetStockSellMoney(place) + worth);
}

on('stock_trading', (player, { type, id, count }) => {
  const stock = currentMarket().get(id);
  if (!stock || whyClosed(now()) || count === 0 || count % LOT !== 0) return;
  if (type === Trade.BUY) buy(player, stock, count);
  else if (type === Trade.SELL) sell(player, stock, count);
});

on('stock_use_item', (player, { id, type, count }) => {
  const { data } = player;
  const current = currentMarket();
  const stock = current.get(id);
  const allowed = TemplateStore.getVipTempById(data.GetVip())?.shangshi_privilege ?? 0;
  const used = data.GetStockUseCard(0);
  if (!stock || whyClosed(now()) || count !== 1 || used >= allowed) return;
  // Must come before the payment, because type - 1 is the index into privilege_cost.
  if (type !== Card.RISE && type !== Card.FALL) return;
  if (!pay(player, [itemIds.diamond, config().privilege_cost[type - 1]])) return;
  data.SetStockUseCard(0, used + 1);
  current.play(stock, type, data.GetName(), now());
  // Publishes what the card has changed without waiting for the timer.
  currentMarket();
});

everyDay(({ data }) => {
  data.SetStockUseCard(0, 0);
  for (const { id } of TemplateStore.data.tb_shangshi_gupiao) data.SetStockDailyCount(id - 1, 0);
});
