/*
 * Drives two pages of the item feature through a test game: the chest offer with its deadline, and
 * the entry of gift codes. `openChest` fixes the server time, puts one item into place 0 and opens
 * the chest page with it; the tests then change the diamonds, the item or the clock and press a
 * button. What counts is what was sent, which tips came up and whether the page is still open. The
 * gift code test opens its page directly and plays the server's answers itself.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { ItemMgr } from '../ItemMgr';
import { pages } from '../pages';

const CHEST = 6507;
const GIFT = 120;
const PRICE = 120;
const NOW = 1_700_000_000;

async function openChest(seconds = HOUR) {
  const game = await openFeature(pages);
  let now = NOW;
  // The getter reads `now` anew at each access, so `wait` can move the clock while the page is
  // open.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockImplementation(() => now);
  const put = (item: number) =>
    game.tell(({ items }) => {
      items.SetEntry(0, item);
      items.SetItemCount(0, 1);
      // Counted from `NOW` and not from `now`: whatever is put in later ends at the same moment.
      items.SetFailTime(0, NOW + seconds);
    });
  put(CHEST);
  const [item] = game.itemMgr.getItems(0);
  const page = await game.open(PageId.RECHARGE_THBX_PAGE, (opened) => opened.setData(item));
  const wait = (time: number) => {
    // The clock may jump by half an hour while `pass` gets the same 1000 as ever, so the label has
    // to follow the server time and not a count of ticks.
    now += time;
    pass(1000, 1000);
  };
  return { ...game, put, page, view: page.view, wait };
}

test('a chest is opened for its price', async () => {
  const { tell, view, page, sent, root } = await openChest();
  const source = vi.spyOn(root, 'gotoRechage').mockReturnValue();
  expect([view.label_time.text, view.view3.visible, view.box_item.x]).toEqual(['01:00:00后消失', true, 156]);
  const red = view.label_cost.color;
  press(view.btn_buy);
  // Without diamonds the press asks for a recharge with the price and leaves the page open for a
  // second try.
  expect([source.mock.calls, page.isOpened]).toEqual([[[1, PRICE]], true]);
  // Exactly the price is enough: the label changes its colour and the next press buys.
  tell(({ player }) => player.SetDiamond(PRICE));
  expect(view.label_cost.color).not.toBe(red);
  press(view.btn_buy);
  expect([sent.at(-1), page.isOpened]).toEqual([['item_opt', 2, CHEST, 1, ''], false]);
});

test('the time goes on while the game sleeps, and ends the offer', async () => {
  const { tell, view, wait, sent, tips } = await openChest();
  tell(({ player }) => player.SetDiamond(PRICE));
  wait(HOUR / 2);
  expect(view.label_time.text).toBe('00:30:00后消失');
  // 1800 + 1801 = 3601 seconds, one more than the hour that the chest lasts.
  wait(1801);
  press(view.btn_buy);
  expect([view.label_time.text, tips, sent]).toEqual(['已失效', ['已失效~'], []]);
});

test('nothing is opened when something else has come into the place of the chest', async () => {
  const { put, tell, view, page, sent } = await openChest();
  // Place, count and end stay the same and only the item differs, so the page has to compare the
  // item itself before it sends anything.
  put(GIFT);
  tell(({ player }) => player.SetDiamond(PRICE));
  press(view.btn_buy);
  expect([sent, page.isOpened]).toEqual([[], false]);
});

test('a chest that the player declines is not offered on the main screen', async () => {
  const { view, page, itemMgr } = await openChest();
  const told = vi.fn();
  itemMgr.on(ItemMgr.EVENT_THBX, null, told);
  press(view.btn_close_1);
  expect([itemMgr.thbx_show, told.mock.calls.length, page.isOpened]).toEqual([false, 1, false]);
});

test('a gift code is sent as it was written, and its gift is shown', async () => {
  const { open, answer, sent, tips, root } = await openFeature(pages);
  const page = await open(PageId.GIFTEXCHANGE_PAGE);
  const { view } = page;
  const reward = vi.spyOn(root.topUnder, 'showReward').mockReturnValue();
  // Both blank codes and `%zz` end in a tip; only the last one is sent, and without its `&`.
  for (const code of ['', '  ', '%zz', 'Abc&1']) {
    view.edit_code.text = code;
    press(view.btn_exchange);
  }
  const illegal = '文字中含非法字符，请重新输入~';
  // `splice(0)` also empties the tips, so the next check sees only those that the answers bring.
  expect([sent, tips.splice(0)]).toEqual([
    [['cdkey_award', 'Abc1']],
    ['激活码不能为空', '激活码不能为空', illegal],
  ]);
  answer('OPRATE_CD_KEY_FAIL_KEY_ERROR', '6');
  // 6 has a text of its own, 99 gets the general one; both leave the page open.
  answer('OPRATE_CD_KEY_FAIL_KEY_ERROR', '99');
  expect([tips, page.isOpened]).toEqual([['该激活码已被使用过', '激活码有误'], true]);
  answer('OPRATE_CD_KEY_SUCCESS', '[1,200]');
  expect([reward.mock.calls, page.isOpened]).toEqual([[[[1, 200]]], false]);
});
