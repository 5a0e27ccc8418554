/*
 * Plays through the presale pages in a browser, with a game opened by openRecording and a clock
 * moved on by pass. The tests tap the views, then look at what is shown and at what was sent to
 * the server. The milliseconds follow the timelines of the pages, so a change of an animation can
 * call for other numbers here.
 */
import { expect, test } from 'vitest';
import { app } from '../../../core/app';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { openRecording } from '../testRecording';
import { pages } from './pages';

const { MUSIC_YS, MUSIC_FIRST_SALE, MUSIC_BUILD_SELECT, MUSIC_YSSHOW } = PageId;
/**
 * Keeps the calls whose name starts with record_, so that other traffic does not disturb the
 * comparison.
 */
const requests = (sent: readonly unknown[][]) => sent.filter(([name]) => `${name}`.startsWith('record_'));

test('the player hears why, chooses a plan that he can pay, and sees what comes of it', async () => {
  const game = await openRecording(pages, {}, (player) => player.SetDiamond(10));
  const page = await game.open(MUSIC_YS, (opened) => opened.setTab(1, true));
  pass(3000);
  expect([page.curTab, game.sees('btn_skip')]).toEqual([2, false]);
  // With 10 diamonds the third plan cannot be paid, so nothing may be sent. Whatever opened on top
  // is closed before the free plan is tapped.
  await game.tap('view_3.btn_buy');
  expect(requests(game.sent)).toEqual([]);
  game.root.general.closeAll([MUSIC_YS]);
  await game.tap('view_1.btn_free');
  expect(requests(game.sent)).toEqual([['record_media', '[1]']]);

  game.describe({ client_media: [1], add_labels: [1, 4], first_sale: 500 });
  app.musicMgr.getMusicRecordData(true);
  page.setTab(3, false);
  // The server tells of it once more.
  page.setTab(3, false);
  // After 3090 ms both titles are there and the page is still open. The 1500 ms that follow are
  // enough for it to close.
  pass(490 + 200 + 200 + 300 + 1900);
  expect([game.sees('预售销量+3%'), game.sees('预售销量+12%'), page.isOpened]).toEqual([true, true, true]);
  pass(1500);
  expect(page.isOpened).toBe(false);
});

// Four titles make the wait 800 ms longer, 200 ms for each.
test.each([
  [[], 1900],
  [[1, 2, 3, 4], 2700],
])('the first day with the titles %j can be left after %i ms', async (add_labels, ms) => {
  const game = await openRecording(pages, { first_sale: 123_456, add_labels });
  const page = await game.open(MUSIC_FIRST_SALE);
  // The first press comes 150 ms too early and must do nothing. The 200 ms after it lead 50 ms
  // past the limit, where the same button closes the page.
  pass(ms - 150);
  press(page.view.btn_close1);
  expect(page.isOpened).toBe(true);
  pass(200);
  expect(game.sees('点击继续')).toBe(true);
  await game.tap('btn_close1');
  expect(page.isOpened).toBe(false);
  // Whoever leaves the game does not have to wait.
  const again = await game.open(MUSIC_FIRST_SALE);
  game.root.general.close(MUSIC_FIRST_SALE);
  expect(again.isOpened).toBe(false);
});

test('venues ask for a VIP level, a company level and their rent', async () => {
  const game = await openRecording(pages, {}, (player) => player.SetCompanyLv(10));
  const { view } = await game.open(MUSIC_BUILD_SELECT);
  pass(500);
  const { view_1, view_2, view_3 } = view;
  expect([view_1.lab_cost_1.text, view_2.btn_zu.visible, view_2.box_lock.visible]).toEqual([
    '免费',
    true,
    false,
  ]);
  expect([view_3.btn_zu.visible, view_3.label_limit.text, view_3.lab_jiesuo.text]).toEqual([
    false,
    'VIP3开启',
    '企业等级15后解锁',
  ]);
  await game.tap('view_2.btn_zu');
  expect(requests(game.sent)).toEqual([]);
  game.root.general.closeAll([MUSIC_BUILD_SELECT]);
  // A policy makes it 5% cheaper.
  game.tell(({ player }) => {
    player.SetCompanyPolicyPos(0, 5);
    // At 5% off, 950 pays for a rent of up to 1000, since 1000 * 0.95 = 950.
    player.SetDollar(950);
  });
  await game.tap('view_2.btn_zu');
  expect(requests(game.sent)).toEqual([['record_select_house', 2]]);
});

test('the talk about a record goes on at once when the player has read enough', async () => {
  const game = await openRecording(pages, { calc_score: 100, show_score: 7.5 });
  const page = await game.open(MUSIC_YSSHOW);
  // Falls between 600 ms, when the button appears, and 2200 ms, when the page would go on by
  // itself.
  pass(700);
  await game.tap('btn_next');
  // The score is set about 1473 ms after the tap and the page closes at about 3473 ms. So 1600 ms
  // show the score, and 2100 ms more, 3700 in all, find the page closed.
  pass(1600);
  expect([page.view.box_YR.visible, page.view.view_info.label_pf1.text]).toEqual([true, '7.5']);
  pass(2100);
  expect(page.isOpened).toBe(false);
});
