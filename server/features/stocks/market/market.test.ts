/*
 * Checks the stock market under a fixed clock, first as a bare Market and then through the
 * messages of players. Prices follow from the date, so moving the clock is enough to reach a
 * closed hour or the end of a week. The players share the market that currentMarket returns, and
 * the tests write to its stocks to set up a case. A refused message shows as an empty answer or as
 * an unchanged count.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { costOf } from '../../../../src/features/stocks/trading';
import { countOf, give } from '../../../game/goods';
import { TemplateStore } from '../../../game/tables';
import { enter, enterGrown } from '../../../game/testServer';
import { world } from '../../../game/world';
import { effectOf, Market, newsOf } from './Market';
import { currentMarket } from './trading';

const { stockCapital: CAPITAL, envelopeKey: KEY, envelope, fineEnvelope, diamond } = itemIds;
const [BUY, SELL] = [0, 1];
const [RISE, FALL] = [1, 2];

/** Days of a week whose Monday is the 4th of May. */
const at = (day: number, hour: number) => new Date(2026, 4, day, hour, 10);
// Just Date is faked, so that timers still run while answers are awaited. Each test begins on a
// Tuesday at 12:10, when the market is open.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'], now: at(5, 12) }));
afterEach(() => void vi.useRealTimers());

test('prices move by the hour within the limits of a day, and are the same for every server', () => {
  const market = new Market();
  const other = new Market();
  const { range } = TemplateStore.getShangshi_configTempById(1)!;
  const seen = new Set<number>();
  for (let hour = 6; hour < 24; hour++) {
    market.advance(at(6, hour).getTime() / 1000);
    const [stock] = market.stocks;
    seen.add(stock.price);
    for (const { gains, price, row } of market.stocks) {
      expect(Math.abs(gains)).toBeLessThanOrEqual(range);
      // The pull towards its worth keeps a stock in this range: at a quarter of it, the pull is 2
      // * (4 - 1) = 6 per cent an hour, more than the 4 of the wildest temper.
      expect(price).toBeGreaterThan(row.price / 4);
      expect(price).toBeLessThan(row.price * 4);
    }
  }
  // This market passes all its hours in one call, the other one hour by hour; both have to end
  // with the same prices, points and lines.
  other.advance(at(6, 23).getTime() / 1000);
  expect(other.stocks).toEqual(market.stocks);
  expect(seen.size).toBeGreaterThan(10);
});

test('a clock that is set right takes nothing back', () => {
  const market = new Market();
  const noon = at(6, 12).getTime() / 1000;
  market.advance(noon);
  const [stock] = market.stocks;
  market.play(stock, RISE, 'anna', noon);
  const { price } = stock;
  // Five seconds are less than the hour from which a market begins anew, which would lose the card
  // and its price.
  market.advance(noon - 5);
  expect([market.stocks[0].price, market.stocks[0].red]).toEqual([price, 1]);
});

test('every day has other news, each of them once, and they move their sectors', () => {
  const ids = newsOf(at(5, 12).getTime() / 1000).map(({ row }) => row.id);
  expect(new Set(ids).size).toBe(10);
  // With type 6 the first sector of the plate rises and the others in it fall; sector 1 is not in
  // it and stays.
  const news = { id: 1, type: 6, plate: [5, 6], rate: 3, desc_id: 1 };
  expect([5, 6, 1].map((sector) => effectOf(news, sector))).toEqual([3, -3, 0]);
});

test('shares are bought and sold in hundreds, within the limit of a day and only while the market is open', async () => {
  const trader = await enter('trader');
  const { company } = trader;
  const { data } = company;
  const [stock] = currentMarket().stocks;
  // Trading depends on how far the stock has moved today, so the gains are set by hand here and
  // below; the price stays as it is.
  stock.gains = 0;
  const { buy_limit } = stock.row;
  give(company, [CAPITAL, 100_000]);
  const before = data.GetStockCapital();

  // Returns the shares held after the attempt, so a refused trade repeats the count from before.
  const held = async (type: number, count: number) => {
    await trader.ask('stock_trading', type, 1, count);
    return data.GetStockCurCount(0);
  };
  // Refused in turn: selling without shares, a count that is not in hundreds, zero, and an unknown
  // type.
  expect([await held(SELL, 100), await held(BUY, 150), await held(BUY, 0), await held(7, 100)]).toEqual([
    0, 0, 0, 0,
  ]);
  expect(await held(BUY, 300)).toBe(300);
  expect(data.GetStockCapital()).toBe(before - costOf(stock.price, 300));
  // With 300 bought, another buy_limit would exceed the day's limit, and 400 are more than there
  // are to sell.
  expect([await held(BUY, buy_limit), await held(SELL, 400)]).toEqual([300, 300]);
  // At the upper limit shares can be sold but not bought; at the lower one it is the other way
  // round.
  stock.gains = 10;
  expect([await held(BUY, 100), await held(SELL, 100)]).toEqual([300, 200]);
  stock.gains = -10;
  expect([await held(SELL, 100), await held(BUY, 100)]).toEqual([200, 300]);
  // Purchases alone count for the day: 300 + 100 = 400, whatever was sold in between.
  expect(data.GetStockDailyCount(0)).toBe(400);
  stock.gains = 0;
  expect([await held(SELL, 300), data.GetStockBuyMoney(0), data.GetStockSellMoney(0)]).toEqual([0, 0, 0]);

  // Tuesday at three in the morning, then Monday at noon, the day of rest.
  for (const time of [at(5, 3), at(4, 12)]) {
    vi.setSystemTime(time);
    expect(await held(BUY, 100)).toBe(0);
  }
});

test('a card moves a stock for everybody, as often as the VIP level allows', async () => {
  const player = await enter('card player');
  const { company } = player;
  const { data } = company;
  data.SetVip(1);
  const [, stock] = currentMarket().stocks;
  const { price } = stock;
  data.SetDiamond(0);
  await player.ask('stock_use_item', 2, RISE, 1);
  expect(stock.price).toBe(price);
  give(company, [diamond, 1000]);
  // Five cards at once and the unknown type 3 are refused. The first rise is played for 50
  // diamonds, and the fall is then over the allowance of one.
  for (const [type, count] of [
    [RISE, 5],
    [3, 1],
    [RISE, 1],
    [FALL, 1],
  ])
    await player.ask('stock_use_item', 2, type, count);
  const allowed = TemplateStore.getVipTempById(1)!.shangshi_privilege;
  expect([data.GetStockUseCard(0), allowed, data.GetDiamond()]).toEqual([1, 1, 950]);
  // Prices are rounded to cents, so the ratio is only close to 1.05.
  expect(stock.price / price).toBeCloseTo(1.05, 2);
  expect([world.global.GetStockRedCard(1), world.global.GetStockblackCard(1)]).toEqual([1, 0]);
  player.call('stock_query', 2, '');
  const { id, data: answer } = await player.next('stock_query');
  const { pos_list, logs } = JSON.parse(answer).stock_info;
  // The fifth place of a log line holds the name of whoever played the card.
  expect([id, pos_list.at(-1).price, logs.at(-1)[4]]).toEqual([2, stock.price, data.GetName()]);
});

test('on Monday all stocks become capital and keys, once', async () => {
  const young = await enter('young');
  const player = await enterGrown('holder');
  const { company } = player;
  const { data, mails } = company;
  expect(data.GetStockCurCount(0)).toBeGreaterThan(0);
  // Wednesday of the next week: a Monday has passed, and the next message finds the week over.
  vi.setSystemTime(at(13, 12));
  await player.ask('ping_pong');
  const final = data.GetStockFinalCapital();
  expect([final > 0, data.GetStockCurCount(0), data.GetStockBuyMoney(0)]).toEqual([true, 0, 0]);
  const titles = (box: typeof mails) => Array.from({ length: 10 }, (_, place) => box.GetMailTitle(place));
  expect(titles(mails)).toContain('股金排行奖励');
  await young.ask('ping_pong');
  // Without shares there is no letter about the ranking.
  expect(titles(young.company.mails)).not.toContain('股金排行奖励');
  const [capital, keys] = [CAPITAL, KEY].map((item) => countOf(company, item));
  const { duihuan } = TemplateStore.getShangshi_configTempById(1)!;
  // Keys are given for whole multiples of duihuan; the rest earns none.
  const won = Math.floor(final / duihuan);
  expect(await player.ask('stock_settlement')).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [CAPITAL, final, KEY, won],
  ]);
  expect(await player.ask('stock_settlement')).toEqual([]);
  expect([CAPITAL, KEY].map((item) => countOf(company, item))).toEqual([capital + final, keys + won]);
});

test('envelopes take keys, and capital gets dearer each time of a day', async () => {
  const player = await enter('opener');
  const { company } = player;
  const { data } = company;
  expect(await player.ask('stock_red_envelope', envelope, 1)).toEqual([]);
  give(company, [KEY, 14]);
  // Refused with 14 keys: a count of three, an item that is no envelope, and ten fine envelopes.
  for (const [id, count] of [
    [envelope, 3],
    [KEY, 1],
    [fineEnvelope, 10],
  ])
    expect(await player.ask('stock_red_envelope', id, count)).toEqual([]);
  const [result, list] = await player.ask('stock_red_envelope', envelope, 10);
  expect([result, list!.length > 1, countOf(company, KEY)]).toEqual(['OPRATE_ITEM_USE_SUCCESS', true, 4]);

  data.SetDiamond(1000);
  const { buy_gujin } = TemplateStore.getShangshi_configTempById(1)!;
  const capital = data.GetStockCapital();
  // Five attempts, of which the VIP level allows two: the first costs 50 diamonds and the second
  // 70.
  for (let i = 0; i < 5; i++) await player.ask('buy_add_timer', 15, 0);
  const allowed = TemplateStore.getVipTempById(data.GetVip())!.shangshi_gujin_buy;
  expect([data.GetBuyStockMoneyCount(), data.GetStockCapital()]).toEqual([
    allowed,
    capital + allowed * buy_gujin,
  ]);
  expect(data.GetDiamond()).toBe(1000 - 50 - 70);
});

test('at the end of a week everybody is ranked with his shares, whoever looks first', async () => {
  const [early, late] = [await enterGrown('early'), await enterGrown('late')];
  const [{ data }, rich] = [early.company, late.company.data];
  data.SetStockCapital(2_000_000);
  rich.SetStockCapital(0);
  // All his wealth is in shares, so he comes first only if they are counted before the ranking,
  // although the other company sends the first message.
  rich.SetStockCurCount(0, 10_000_000);
  vi.setSystemTime(at(13, 12));
  await early.ask('ping_pong');
  const letters = Array.from({ length: 10 }, (_, place) => early.company.mails.GetMailDetail(place));
  expect(letters.find((text) => text.includes('股金排行'))).toContain('第2，');
});

test('everybody finds himself in the ranking', async () => {
  const player = await enter('ranked');
  player.call('stock_ranks', '');
  const ranks: { guid: string; val: number }[] = JSON.parse((await player.next('stock_ranks')).data);
  const own = ranks.find(({ guid }) => guid === `${player.company.id}`);
  expect(own?.val).toBe(player.company.data.GetStockCapital());
  expect(ranks.map(({ val }) => val)).toEqual(ranks.map(({ val }) => val).sort((a, b) => b - a));
});
