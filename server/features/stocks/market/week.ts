import { itemIds } from '../../../../content/tables/ids';
import { ClientData } from '../../../../src/core/platform/ClientData';
import { envelopeKeys, keysFor } from '../../../../src/features/stocks/market/rules';
import { StockRedEnvelopeItem } from '../../../../src/features/stocks/records';
import { isRestDay, LOT, worthOf } from '../../../../src/features/stocks/trading';
import { SystemId } from '../../../../src/ui/registry/SystemId';
import { now } from '../../../game/clock';
import { endDay, everyDay } from '../../../game/everyDay';
import { found } from '../../../game/found';
import { give, pay, reward } from '../../../game/goods';
import { on } from '../../../game/on';
import type { Player } from '../../../game/Player';
import { post } from '../../../game/post';
import { entryOf, type Ranking, rankAmong, robots } from '../../../game/rankings';
import { TemplateStore } from '../../../game/tables';
import { isOpen } from '../../recording/company';
import { currentMarket, nextMonday } from './trading';

declare module '../../../game/Player' {
  interface Memory {
    /** When the stocks of the company become capital. */
    stockWeekEnd: number;
  }
}

const config = () => TemplateStore.getShangshi_configTempById(1)!;

const GROWN_CAPITAL = 60_000;
const GROWN_KEYS = 25;
/** What a grown company has of the first stocks. */
const GROWN_SHARES = [5 * LOT, 0, 2 * LOT, 0, 0, 3 * LOT];

found((player, isGrown) => {
  const { data, memory } = player;
  memory.stockWeekEnd = nextMonday();
  give(player, [itemIds.stockCapital, isGrown ? GROWN_CAPITAL : config().gujin_initial]);
  if (!isGrown) return;
  give(player, [itemIds.envelopeKey, GROWN_KEYS]);
  // It has been welcomed to the exchange long ago.
  player.clientData.SetBit(ClientData.CLIENTDATA_COMMON_BIT_0, ClientData.GUID_ZJH3, true);
  // On Mondays all stocks have been sold.
  if (isRestDay(now())) return;
  const { stocks } = currentMarket();
  GROWN_SHARES.forEach((count, place) => {
    data.SetStockCurCount(place, count);
    // Bought when the week began.
    data.SetStockBuyMoney(place, worthOf(stocks[place].closing, count));
  });
});

// The ranking.

const SEED = 71;
const ROBOTS = 60;
const RICHEST = 480_000;

/** What the shares of a company are worth: those of a week that is over at its last prices, until they are sold. */
function sharesOf({ data, memory }: Player): number {
  const isOver = now() >= (memory.stockWeekEnd ?? 0);
  return currentMarket().stocks.reduce(
    (sum, { row, price, closing }) =>
      sum + worthOf(isOver ? closing : price, data.GetStockCurCount(row.id - 1)),
    0,
  );
}

const capitalOf = (player: Player): number =>
  player.data.GetStockCapital() + player.data.GetStockFinalCapital() + sharesOf(player);

function rankingFor(player: Player): Ranking {
  const rivals = robots(SEED, ROBOTS, (i) => Math.floor(RICHEST / (1 + i / 6)));
  return rankAmong(player, rivals, (one) => entryOf(one, capitalOf(one)));
}

on('stock_ranks', (player) => {
  player.send('stock_ranks', JSON.stringify(rankingFor(player).rank));
});

// The end of a week.

/** Sells everything at the prices with which the week ended. */
function settle({ data }: Player): void {
  let capital = data.GetStockFinalCapital();
  for (const { row, closing } of currentMarket().stocks) {
    const place = row.id - 1;
    capital += worthOf(closing, data.GetStockCurCount(place));
    data.SetStockCurCount(place, 0);
    data.SetStockBuyMoney(place, 0);
    data.SetStockSellMoney(place, 0);
  }
  data.SetStockFinalCapital(capital);
}

endDay((player) => {
  const { memory } = player;
  memory.stockWeekEnd ??= nextMonday();
  if (now() < memory.stockWeekEnd) return undefined;
  // Every company has a starting capital, but who can't trade yet knows nothing of the ranking.
  const place = isOpen(player, SystemId.SYS_SH3) ? rankingFor(player).my_rank : 0;
  const row = TemplateStore.data.tb_shangshi_paihangbang.find(
    ({ ranking: [first, last] }) => first <= place && place <= last,
  );
  return () => {
    memory.stockWeekEnd = nextMonday();
    settle(player);
    if (row) post(player, '股金排行奖励', `您在上期的股金排行中排名第${place}，这是您的奖励！`, row.reward);
  };
});

everyDay(({ data }) => data.SetBuyStockMoneyCount(0));

on('stock_settlement', (player) => {
  const { data } = player;
  const capital = data.GetStockFinalCapital();
  if (capital === 0) return;
  data.SetStockFinalCapital(0);
  const keys = keysFor(capital);
  reward(player, [itemIds.stockCapital, capital, ...(keys > 0 ? [itemIds.envelopeKey, keys] : [])]);
});

// What keys and diamonds bring.

const contents = {
  [StockRedEnvelopeItem.PTHB]: () => config().hongbao_show1,
  [StockRedEnvelopeItem.JPHB]: () => config().hongbao_show2,
};

on('stock_red_envelope', (player, { id, count }) => {
  const list = contents[id as keyof typeof contents]?.();
  if (!list || (count !== 1 && count !== 10)) return;
  if (!pay(player, [itemIds.envelopeKey, envelopeKeys(id, count)])) return;
  const found = new Map<number, number>();
  for (let i = 0; i < count; i++) {
    const pair = 2 * Math.floor((Math.random() * list.length) / 2);
    found.set(list[pair], (found.get(list[pair]) ?? 0) + list[pair + 1]);
  }
  reward(player, [...found].flat());
});

/** Sells stock capital, at a higher price each time of a day. */
export function buyCapital(player: Player): void {
  const { data } = player;
  const bought = data.GetBuyStockMoneyCount();
  const allowed = TemplateStore.getVipTempById(data.GetVip())?.shangshi_gujin_buy ?? 0;
  const price = TemplateStore.getVip_buyTempById(bought + 1)?.shangshi_gujin_buy;
  if (isRestDay(now()) || bought >= allowed || !price || !pay(player, price)) return;
  data.SetBuyStockMoneyCount(bought + 1);
  give(player, [itemIds.stockCapital, config().buy_gujin]);
}
