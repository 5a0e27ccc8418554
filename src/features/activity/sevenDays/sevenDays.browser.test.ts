/*
 * Plays the seven-day window in a running game, from the player's data through taps to the
 * requests sent and the things seen. The helper openSevenDays sets the day by moving the
 * registration time, then opens the window. No server answers by itself: the tests change the
 * player with tell and send results with answer, so each step waits for what the test feeds in.
 * Time moves on through pass.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import type { PlayerData } from '../../../objects/player/PlayerData';
import { openGame } from '../../../testing/openGame';
import { pass } from '../../../testing/openUi';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';

/** The window on a day of the company. */
async function openSevenDays(day: number, change: (player: PlayerData) => void = () => {}) {
  const game = await openGame(pages);
  game.tell(({ player }) => {
    // Day 1 registers now and day 3 two days ago, so the day counts from 1.
    player.SetRegTime(app.sync.serverTimeBys - (day - 1) * DAY);
    change(player);
  });
  const page = await game.open(PageId.SEVENDAY_TARGET_PAGE);
  // Requests made while opening are dropped, so that the tests can compare the whole list with
  // what their own taps send.
  game.sent.length = 0;
  return { ...game, page, view: page.view };
}

test('a day opens when it has come, and done tasks come first until they are paid', async () => {
  // The third task of the first day is to raise a department (type 3).
  const game = await openSevenDays(3, (player) => player.SetNsdQrrwCount(3, 1));
  const { list, list_day } = game.view.view_task;
  // Takes the first number of the line and the text after it up to the next tag, enough to tell
  // the tasks apart.
  const lines = () => list.array.map(({ line }: { line: string }) => /\d+[^<]*/.exec(line)![0]);
  const [done] = lines();
  // On day 3 the first day has a red dot for the done task, and the cell with index 3, the fourth
  // day, is locked.
  expect([done, list_day.getCell(0).view.img_red.visible, list_day.getCell(3).view.box_suo.visible]).toEqual([
    '1次',
    true,
    true,
  ]);
  pass(1000);
  await game.tap('list.0.btn_get');
  expect(game.sent).toEqual([['nsd_qrrw', 3]]);
  // The request carried id 3, but the flag is bit 2. Once it is set, the task moves from the first
  // place to the last and the red dot goes out.
  game.tell(({ player }) => player.SetNsdQrrwBit(2, true));
  expect([lines().at(-1), list_day.getCell(0).view.img_red.visible]).toEqual([done, false]);
  await game.tap('list_day.5');
  // Index 5 on day 3 opens in 5 - 3 + 1 = 3 days, and the selection stays on the first day.
  expect([game.tips, list_day.selectedIndex]).toEqual([['该内容将在3天后开放'], 0]);
  await game.tap('list_day.1');
  expect(list_day.selectedIndex).toBe(1);
});

test('the light stops on the prize that was won, and then it is shown', async () => {
  const game = await openSevenDays(1, (player) => {
    // Leaves the cells 3 and 8 free, the two that are won below.
    for (const cell of [0, 1, 2, 4, 5, 6, 7]) player.SetNsdCzkzBit(cell, true);
  });
  await game.tap('btn_czkz');
  const { view_czkz: draws } = game.view;
  expect(draws.txt_cost_tence.text).toBe('40');
  await game.tap('box_btn');
  // Without enough points nothing is sent, and the button stays usable.
  expect([game.sent.some(([name]) => name === 'nsd_czkz'), draws.btn_buy.disabled]).toEqual([false, false]);
  game.root.topUnder.closeAll();
  game.tell(({ player }) => player.SetQrmbJiFen(40));
  // The second tap comes while the first draw is still running, so one request is expected, not
  // two.
  for (let i = 0; i < 2; i++) await game.tap('box_btn');
  expect(game.sent.filter(([name]) => name === 'nsd_czkz')).toHaveLength(1);
  game.tell(({ player }) => {
    player.SetQrmbJiFen(0);
    player.SetNsdCzkzBit(8, true);
  });
  // The answer counts the prizes from 1 and the cells from 0: index 9 lands on item_8 and bit 8.
  game.answer('OPRATE_HUODONG_SEVEN_DAY_CZKZ', { index: 9, award: [102, 30] });
  const shown: number[][] = [];
  const { clearItem } = game.root;
  // Catches what would be shown as won, so that the moment can be checked: nothing after 460 ms,
  // the prize after another 300. The real function is put back at the end.
  game.root.clearItem = (list) => void shown.push([...list]);
  // Two rounds of three, and on to the second of them.
  pass(460);
  expect(shown).toEqual([]);
  pass(300);
  const { x, width, scaleX } = draws.item_8;
  expect([shown, draws.image_sel.x, draws.item_8.img_black.visible]).toEqual([
    [[102, 30]],
    x + (width * scaleX) / 2,
    true,
  ]);
  // Without an answer the button works again, and a late one still tells what was won.
  game.tell(({ player }) => player.SetQrmbJiFen(100));
  await game.tap('box_btn');
  expect(draws.btn_buy.disabled).toBe(true);
  // No answer is given before this, so the button is freed by time alone.
  pass(5100);
  expect(draws.btn_buy.disabled).toBe(false);
  game.tell(({ player }) => player.SetNsdCzkzBit(3, true));
  game.answer('OPRATE_HUODONG_SEVEN_DAY_CZKZ', { index: 4, award: [103, 2] });
  pass(1000);
  expect([shown.at(-1), draws.item_3.img_black.visible]).toEqual([[103, 2], true]);
  game.root.clearItem = clearItem;
});

test('the weekly card shows the first day that is not paid', async () => {
  const game = await openSevenDays(4);
  await game.tap('btn_czzk');
  const { view_czzk: card } = game.view;
  expect(card.txt_buy_tip.innerHTML).toContain('4天奖励');
  game.tell(({ player }) => {
    // Bit 0 is the purchase, and bits 1 and 2 are the first two days. With 2 of 4 days paid, the
    // card shows day 3.
    for (const bit of [0, 1, 2]) player.SetNsdCzzkBit(bit, true);
  });
  expect([card.image_day.value, card.txt_day_count.text]).toEqual(['3', '每日领取（2/7）']);
  await game.tap('view_czzk.btn_get');
  game.tell(({ player }) => {
    for (const bit of [3, 4]) player.SetNsdCzzkBit(bit, true);
  });
  // Four days are paid on day 4, so the card stays at 4 and does not show tomorrow's. The next tap
  // gives a tip and sends no second request.
  expect(card.image_day.value).toBe('4');
  await game.tap('view_czzk.btn_get');
  expect([game.sent, game.tips]).toEqual([[['nsd_czzk']], ['今日奖励已领取']]);
});

test('the red dots follow the rows that the week shows, and after the last week nothing opens', async () => {
  // On day 8 the second week has begun. The single login is the first reason for a red dot, and
  // taking its reward removes it.
  const game = await openSevenDays(8, (player) => player.SetNsdQrdlCount(1));
  const due = () => app.activityMgr.updateSevenState();
  expect(due()).toBe(true);
  game.tell(({ player }) => {
    player.SetNsdQrdlBit(0, true);
    // Done, but in the week before.
    player.SetNsdQrrwCount(3, 1);
    player.SetNsdCzkzBit(0, true);
  });
  expect(due()).toBe(false);
  // One below the cost gives no dot, and exactly 3000 does: the limit itself counts.
  game.tell(({ player }) => player.SetNsdZsxfCount(2999));
  expect(due()).toBe(false);
  game.tell(({ player }) => player.SetNsdZsxfCount(3000));
  expect(due()).toBe(true);
  // Registering seven days earlier turns day 8 into day 15, past the last week. The window is
  // opened again because it is the opening that gives the tip.
  game.tell(({ player }) => player.SetRegTime(player.GetRegTime() - 7 * DAY));
  game.page.close();
  await game.open(PageId.SEVENDAY_TARGET_PAGE);
  pass(1000);
  expect([game.tips, game.sees('box_tab')]).toEqual([['活动已结束'], false]);
});
