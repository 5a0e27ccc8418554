/*
 * Opens the two exchange pages with a simulated game, changes player and bag through tell, presses
 * buttons and compares the texts and the requests in sent. openExchange and openShop prepare the
 * player and return the game together with the view or its rows. Expected numbers depend on the
 * real tables, except where a test overwrites one.
 */
import { expect, test, vi } from 'vitest';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

const INCOME = 619;

async function openExchange(vip = 1) {
  const game = await openFeature(pages);
  game.tell(({ player }) => {
    player.SetVip(vip);
    // With this setting an hour brings 600 banknotes, as the 2400 shown for the four fallback
    // hours confirms.
    player.SetBanknoteBenefit(10);
  });
  const { view } = await game.open(PageId.EXCHANGE_DOLLAR_PAGE);
  // Looks the cell up on each call, so the texts are read as they are after the latest change.
  const row = (place: number) => view.list.getCell(place).view;
  return { ...game, row };
}

test('banknotes are sold by the hour, and dearer each time', async () => {
  const { row, tell, sent, root } = await openExchange();
  // Both dialogs are replaced by spies, so the test can count the calls without opening anything.
  const alert = vi.spyOn(root, 'alert').mockReturnValue(undefined as never);
  const source = vi.spyOn(root, 'gotoRechage').mockReturnValue();
  const state = () => [row(0).txt_num.text, row(0).txt_have.text, row(0).txt_cost.text].join(' ');
  expect(state()).toBe('X2400 限购：0/3 20');
  press(row(0).btn_buy);
  // The price is 20 and the player has fewer diamonds, so the press leads to the recharge page.
  // splice empties sent, and later checks start from nothing.
  expect([source.mock.calls.length, sent.splice(0).map(([name]) => name)]).toEqual([1, ['cost_push_gift']]);
  tell(({ player }) => {
    player.SetDiamond(500);
    player.SetZsToJbCount(2);
  });
  press(row(0).btn_buy);
  // The count is still 2, the key of the first request, so this press must not send another.
  press(row(0).btn_buy);
  expect([state(), sent]).toEqual(['X2400 限购：2/3 40', [['zs_to_jb']]]);
  tell(({ player }) => player.SetZsToJbCount(3));
  press(row(0).btn_buy);
  // With 3 of 3 used, the press raises the alert and sent keeps its single entry.
  expect([alert.mock.calls.length, sent.length]).toEqual([1, 1]);
});

test('without a price in the table it takes 120 diamonds for four hours', async () => {
  const { row, tell } = await openExchange(16);
  // After 200 exchanges row 201 is looked up, which supplies neither price nor hours, so both
  // fallbacks apply: 120 diamonds, and 4 × 600 = 2400.
  tell(({ player }) => player.SetZsToJbCount(200));
  expect([row(0).txt_cost.text, row(0).txt_num.text]).toEqual(['120', 'X2400']);
});

test('at the last level of the table nothing more is offered', async () => {
  const { row, tell, sent, tips } = await openExchange(3);
  // Changes the shared table in place, after the game has been opened.
  TemplateStore.data.tb_vip.length = 3;
  tell(({ player }) => {
    player.SetDiamond(500);
    player.SetZsToJbCount(200);
  });
  press(row(0).btn_buy);
  expect([tips, sent]).toEqual([['兑换次数已用完，请明日再来~'], []]);
});

test('income out of the bag is used one by one', async () => {
  const { row, tell, sent, tips } = await openExchange();
  // Nothing is in the bag yet, so this press gives the only tip and no request.
  press(row(1).btn_use);
  tell(({ items }) => {
    items.SetEntry(0, INCOME);
    items.SetItemCount(0, 2);
  });
  press(row(1).btn_use);
  press(row(1).btn_use);
  // 4800 is 8 hours at 600, the income of one item and not of the two held. Two presses at the
  // same count make one request.
  expect([row(1).txt_have.text, row(1).txt_num.text, tips, sent]).toEqual([
    '拥有：2',
    'X4800',
    ['道具不足，无法使用'],
    [['item_opt', 2, INCOME, 1, '']],
  ]);
});

async function openShop(item: number | string | undefined, bought: number, diamonds = 1000) {
  const game = await openFeature(pages);
  game.tell(({ player }) => {
    player.SetVip(1);
    player.SetDiamond(diamonds);
    player.SetBuyPenCount(bought);
    player.SetTrainTicketBuy(bought);
  });
  // A single price leaves room for one ticket purchase a day, whatever the VIP limit allows beyond
  // that.
  TemplateStore.getMusic_configTempById(1)!.ticket_cost1 = [20];
  const page = await game.open(PageId.MUSIC_BUY_PEN, (opened) => opened.setData(item));
  return { ...game, page, view: page.view };
}

// At VIP 1 there are two pen prices, so one purchase made leaves one, at the second price of 40.
// The ticket case also checks that the text '108' is turned into a number.
test.each([
  ['pens, as long as there is a price', undefined, 1, '还可以购买1次', 40, 4],
  ['tickets that a link names', '108', 0, '还可以购买1次', 20, 5],
])('a few things are sold each day: %s', async (_, item, bought, left, price, type) => {
  const { page, view, sent } = await openShop(item, bought);
  expect([view.label_limit.text, view.label_price.text]).toEqual([left, `${price}`]);
  press(view.btn_buy);
  expect([sent, page.isOpened]).toEqual([[['buy_add_timer', type, 0]], false]);
});

test('after the last purchase of the day there is none left', async () => {
  // Three bought against one price would leave -2; the page has to show 0. The 1000 diamonds make
  // sure that the diamond check passes and the limit is what stops the purchase.
  const { view, sent, tips } = await openShop(108, 3);
  press(view.btn_buy);
  expect([view.label_limit.text, tips, sent]).toEqual(['还可以购买0次', ['已达到购买上限'], []]);
});

test('nothing else is sold there', async () => {
  const { page } = await openShop(5, 0);
  // The page closes itself while opening, so some time has to pass before its state is checked.
  pass(16);
  expect(page.isOpened).toBe(false);
});
