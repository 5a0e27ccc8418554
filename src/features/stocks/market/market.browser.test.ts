/*
 * Plays the stock market's pages in a browser against a faked server. openMarket sets up a player,
 * two stocks and a clock that stands still. The tests then tap buttons, change the data through
 * `tell` as a server would, and check both the messages in `sent` and what the views show. Time
 * moves on only where a test says so: `pass` runs the timers, while the mocked clock sets the
 * hour.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { Protocol } from '../../../net/protocol/Protocol';
import { ItemData } from '../../../objects/player/ItemData';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const KEY = 822;
const PLACES = 1000;
/**
 * Days of May 2026: the 5th is a Tuesday, when trade goes on, and the 4th a Monday, when it rests.
 */
const [TUESDAY, MONDAY] = [5, 4];

/** Two stocks are traded, of which the player has the second. */
async function openMarket(day = TUESDAY, hour = 12) {
  const game = await openGame(pages);
  // Months count from 0, so 4 is May; the default is ten past twelve, in local time like the
  // market's own hours.
  const now = new Date(2026, 4, day, hour, 10).getTime() / 1000;
  const clock = vi.spyOn(app.sync, 'serverTimeBys', 'get').mockReturnValue(now);
  // With each bit reported as set, the page's greeting returns early and no reward covers what the
  // tests tap.
  vi.spyOn(app.clientDataRemoteMgr, 'getCommonBit').mockReturnValue(true);
  game.tell(({ player, global, items }) => {
    player.SetStockCapital(2000);
    player.SetVip(1);
    // Places count from 0 and stock ids from 1, so place 1 is stock 2. The player holds 300 shares
    // and paid 2400, which is just their worth at a price of 8.
    player.SetStockCurCount(1, 300);
    player.SetStockBuyMoney(1, 2400);
    [12.34, 8].forEach((price, place) => void global.SetStockPrice(place, price));
    global.SetStockGains(0, 1.5);
    global.SetStockIndex(1);
    items.SetEntry(ItemData.BAG_TYPE_PACK * PLACES, KEY);
    items.SetItemCount(ItemData.BAG_TYPE_PACK * PLACES, 5);
  });
  return { ...game, clock, now, exchange: app.zhengjiaohuiMgr };
}

test('the hall shows every stock while the market is open, and why it is closed', async () => {
  const { open, clock, now, sent, tap } = await openMarket();
  const { view } = await open(PageId.ZHENGJIAOHUI3_PAGE);
  const { view_hall } = view;
  const first = () => view_hall.list.getCell(0).view;
  expect(view_hall.list.array.length).toBe(2);
  expect([first().label_price.text, first().btn_use.disabled]).toEqual(['单价：12.3/股', false]);
  // The ranking belongs to the account, so the hall alone must not ask for it.
  expect(sent.filter(([name]) => name === 'stock_ranks')).toEqual([]);
  // Thirteen hours after 12:10 it is 1:10 on Wednesday: closed for the night but no rest day,
  // which is why the news button stays.
  clock.mockReturnValue(now + 13 * HOUR);
  // Just over a second lets the page's timer tick once and notice the new hour.
  pass(1100);
  expect([first().btn_use.disabled, view_hall.label_rest.visible, view_hall.btn_news.visible]).toEqual([
    true,
    true,
    true,
  ]);
  await tap('我的账户');
  expect(view.view_my.box_state1.list.array.length).toBe(1);
  // Later redraws within ten seconds of the clock send nothing, so one request is all there is.
  expect(sent.filter(([name]) => name === 'stock_ranks').length).toBe(1);
});

test('on Mondays the envelopes wait, and each has its own price', async () => {
  const { open, tap, sent, root } = await openMarket(MONDAY);
  const { view } = await open(PageId.ZHENGJIAOHUI3_PAGE);
  const { box_state0 } = view.view_my;
  // On the rest day the page opens on the account by itself.
  expect([box_state0.visible, view.btn_tab.selectedIndex]).toEqual([true, 1]);
  const costs = () => [box_state0.view_0.label_cost.text, box_state0.view_1.label_cost.text];
  expect(costs()).toEqual(['1', '3']);
  await tap('view_my.box_state0.view_1.btn_open');
  // The second tap comes before any answer and must not send a second request.
  await tap('view_my.box_state0.view_1.btn_open');
  await tap('view_my.box_state0.view_1.box_checkBox');
  // The check box opens ten at once, so 3 keys become 30.
  expect(costs()).toEqual(['1', '30']);
  const openPage = vi.spyOn(root.general, 'open');
  await tap('view_my.box_state0.view_1.btn_open');
  expect(sent.filter(([name]) => name === 'stock_red_envelope')).toEqual([['stock_red_envelope', 821, 1]]);
  // Thirty keys are more than the 5 in the pack: the tap sends no request and leads to the page
  // that is checked here.
  expect(openPage.mock.calls[0][0]).toBe(PageId.ITEM_GET_TUJING);
});

test('a purchase ends when the shares have come, not when a price moves', async () => {
  const { open, tap, tell, sent, root } = await openMarket();
  const hall = await open(PageId.ZHENGJIAOHUI3_PAGE);
  const page = await open(PageId.ZHENGJIAOHUI3_BUY_PAGE, (one) => one.setData({ id: 1, isBuy: true }));
  const { label_num, label_cost, btn_reduce } = page.view;
  // The page starts with 100 shares, and 100 times 12.34 is 1234. Fewer cannot be chosen.
  expect([label_cost.text, btn_reduce.disabled]).toEqual(['1234', true]);
  await tap('btn_use');
  await tap('btn_use');
  // A price moves while the purchase is on its way. The cost follows to 1250, but this is not the
  // answer and the page stays open.
  tell(({ global }) => global.SetStockPrice(0, 12.5));
  expect([label_cost.text, page.isOpened]).toEqual(['1250', true]);
  tell(({ player }) => {
    player.SetStockCurCount(0, 100);
    // 2000 less the 1250 of the new price leaves 750.
    player.SetStockCapital(750);
  });
  // The shares have come: the purchase page closes and the market behind it turns to the account.
  expect([page.isOpened, hall.view.btn_tab.selectedIndex]).toEqual([false, 1]);
  // Two taps, one order: place 0, stock id 1, 100 shares.
  expect(sent.filter(([name]) => name === 'stock_trading')).toEqual([['stock_trading', 0, 1, 100]]);
  // Longer than the 830 milliseconds of the motion, so the cells must stand at their final places.
  pass(1000);
  expect(hall.view.view_my.box_state1.list.cells.map(({ x, y }) => [x, y])).toEqual([
    [0, 0],
    [0, 138],
  ]);
  expect(label_num.destroyed).toBe(true);

  // Too little capital is left for another hundred.
  await open(PageId.ZHENGJIAOHUI3_BUY_PAGE, (one) => one.setData({ id: 1, isBuy: true }));
  await tap('btn_use');
  // 750 does not pay for 1250, so the tap opens another page instead of sending an order.
  expect(root.general.isOpened(PageId.ZHENGJIAOHUI3_GJGM_PAGE)).toBe(true);
});

test('a stock that is sold out leaves the list', async () => {
  const { open, tap, tell, sent } = await openMarket();
  const hall = await open(PageId.ZHENGJIAOHUI3_PAGE);
  const page = await open(PageId.ZHENGJIAOHUI3_BUY_PAGE, (one) => one.setData({ id: 2, isBuy: false }));
  for (let i = 0; i < 3; i++) await tap('btn_add');
  // All 300 shares are chosen. The second number is the fee: 300 times 8 is 2400, and 5 percent of
  // that is 120.
  expect([page.view.label_num.text, page.view.label_cost.text]).toEqual(['300', '120']);
  await tap('btn_use');
  expect(sent.at(-1)).toEqual(['stock_trading', 1, 2, 300]);
  tell(({ player }) => player.SetStockCurCount(1, 0));
  const { box_state1 } = hall.view.view_my;
  // The sold stock is still listed while it slides out, although the player no longer has it.
  expect(box_state1.list.array.length).toBe(1);
  pass(1000);
  // Once the motion is over the list is drawn from what is held now, which is nothing.
  expect([box_state1.list.array.length, box_state1.view_empty.visible]).toEqual([0, true]);
});

test('a stock shows its last prices, and at its limit only what can be done', async () => {
  const { open, tell, sent } = await openMarket();
  const { view } = await open(PageId.ZHENGJIAOHUI3_GGXQ_PAGE, (page) => page.setData(1));
  const stock_info = {
    pos_list: [10, 11, 12].map((price) => ({ price, diff: 1 })),
    logs: [[1, 0, 0, 1, '', 0, 0, 0]],
  };
  // Hands an answer to the network's dispatcher, the way a message from the server arrives.
  const answer = (id: number, data: string) =>
    app.network.disptchHanlder(Protocol.CMSG_STOCK_QUERY, { id, data });
  // An answer about another stock and one that cannot be parsed must both leave the page empty.
  answer(2, JSON.stringify({ stock_info }));
  answer(1, 'no JSON');
  expect(view.list.array.length).toBe(0);
  answer(1, JSON.stringify({ stock_info }));
  const bars = [...view.box_histogram.children];
  // The lines are the last child, drawn over the bars. Taking them off the copied array leaves
  // three bars for three prices, joined by two lines.
  const lines = bars.pop()!;
  expect([lines.children.length, bars.length, view.list.array.length]).toEqual([2, 3, 1]);
  expect([view.btn_buy.visible, view.btn_sell.visible, view.box_tip.visible]).toEqual([true, true, false]);
  tell(({ global }) => {
    // Gains of 10 reach the upper limit, where selling is still possible and buying is not.
    global.SetStockGains(0, 10);
    global.SetStockIndex(2);
  });
  expect([view.btn_buy.visible, view.btn_sell.visible, view.label_tip.text]).toEqual([
    false,
    true,
    '股票涨停时，只可卖出，不可买入',
  ]);
  expect(sent.filter(([name]) => name === 'stock_query').length).toBe(2);
});

test('a card is played once, and nobody is thanked for what midnight does', async () => {
  const { open, tap, tell, tips, sent } = await openMarket();
  tell(({ player }) => player.SetDiamond(500));
  const page = await open(PageId.ZHENGJIAOHUI3_GJTQ_PAGE, (one) => one.setData(1));
  await tap('view_1');
  tell(({ player }) => player.SetStockUseCard(0, 1));
  // The count goes up and back without an order from this page, so it neither closes nor shows a
  // tip.
  tell(({ player }) => player.SetStockUseCard(0, 0));
  expect([page.isOpened, tips]).toEqual([true, []]);
  await tap('btn_use');
  await tap('btn_use');
  expect(sent.filter(([name]) => name === 'stock_use_item')).toEqual([['stock_use_item', 1, 2, 1]]);
  tell(({ player }) => player.SetStockUseCard(0, 1));
  // The same rise to 1 now follows an order of its own: the page closes and says so once.
  expect([page.isOpened, tips]).toEqual([false, ['使用成功']]);
});

test('the ranking opens at once and is drawn again when the answer comes', async () => {
  const { open, tap, player } = await openMarket();
  const { view } = await open(PageId.ZHENGJIAOHUI3_TOP_PAGE);
  pass(50);
  // No answer has come yet, so the page shows an empty list and no place.
  expect([view.txt_rank.text, view.view_empty.visible]).toEqual(['我的排名：未上榜', true]);
  const ranks = ['robot1', player.getGuid()].map((guid, i) => ({
    guid,
    name: 'a_1,Bo',
    head: 'head_3',
    val: 900 - i,
  }));
  app.network.disptchHanlder(Protocol.CMSG_STOCK_RANKS, { data: JSON.stringify(ranks) });
  expect([view.txt_rank.text, view.txt_value.text, view.list.array.length]).toEqual([
    '我的排名：2',
    '股金：899',
    2,
  ]);
  await tap('排行奖励');
  pass(50);
  expect(view.list_reward.array.length).toBeGreaterThan(3);
});

test('the settlement stays until it is collected', async () => {
  const { open, tell, tap, sent, root } = await openMarket(MONDAY);
  // The result is already waiting when the page opens, so opening must show it without any further
  // change.
  tell(({ player }) => player.SetStockFinalCapital(5000));
  await open(PageId.ZHENGJIAOHUI3_PAGE);
  const isOpen = (id: number) => root.general.isOpened(id);
  expect(isOpen(PageId.ZHENGJIAOHUI3_RESULT_PAGE)).toBe(true);
  root.general.close(PageId.ZHENGJIAOHUI3_RESULT_PAGE);
  // Closing the result without collecting closes the market too; opening the market again brings
  // the result back.
  expect(isOpen(PageId.ZHENGJIAOHUI3_PAGE)).toBe(false);
  await open(PageId.ZHENGJIAOHUI3_PAGE);
  await tap('btn_use');
  expect(sent.at(-1)).toEqual(['stock_settlement']);
  // Zero tells that the capital was collected: only the result closes and the market stays.
  tell(({ player }) => player.SetStockFinalCapital(0));
  expect([isOpen(PageId.ZHENGJIAOHUI3_RESULT_PAGE), isOpen(PageId.ZHENGJIAOHUI3_PAGE)]).toEqual([
    false,
    true,
  ]);
  // The next week ends while the player is still there.
  tell(({ player }) => player.SetStockFinalCapital(3000));
  expect(isOpen(PageId.ZHENGJIAOHUI3_RESULT_PAGE)).toBe(true);
});
