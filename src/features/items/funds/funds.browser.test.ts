/*
 * Opens the hall in a browser with a prepared player, presses its buttons and checks what is
 * shown, sent and bought. Each test starts with `openHall`, which sets a common state and replaces
 * the recharge call by a mock. Requests are only recorded, so a test plays the server's answer
 * itself by changing the player through `tell`. The steps within a test build on each other and
 * cannot be reordered.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { DAY } from '../../../core/time';
import type { Button, List } from '../../../engine';
import { WXTool } from '../../../net/WXTool';
import { PlayerData } from '../../../objects/player/PlayerData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages as activityPages } from '../../activity/pages';
import { pages } from '../pages';
import { FundType } from './starFunds';

const { BIT_IS_BUY_ZHANLING } = PlayerData;
/**
 * The numbers of the tabs, as in the TAB_ constants of the page.
 */
const [PASS, DIAMONDS, ARTISTS, CARS] = [0, 1, 2, 5];
/**
 * The last value of a 'jijin' request: the free reward or the one for buyers.
 */
const [FREE, FUND] = [0, 1];

async function openHall(
  tab: number,
  prepare: (game: Awaited<ReturnType<typeof openFeature>>) => void = () => {},
) {
  const gotoRecharge = vi.fn();
  // Built on the prototype without running the constructor; the two own members hide the methods
  // of the same name.
  const wxTool = Object.assign(Object.create(WXTool.prototype), { gotoRecharge, TADataInfo() {} });
  const game = await openFeature(pages, { wxTool }, activityPages);
  game.tell(({ player }) => {
    const now = Math.floor(app.sync.serverTimeBys);
    player.SetZhanLingEndTime(now + 20 * DAY);
    player.SetJiJinQiShu(1);
    // The fifth day.
    player.SetJiJinEndTime(now + 9.5 * DAY);
    player.SetMountJiJinQiShu(1);
    // The car fund has an issue but ended a second ago, so its button is hidden while its tab can
    // still be opened.
    player.SetMountJiJinEndTime(now - 1);
  });
  // Runs before the page opens, so the first drawing already sees the state of the test.
  prepare(game);
  const page = await game.open(PageId.JIJIN_MASS_PAGE, (opened) => opened.setData(tab));
  pass(1500, 50);
  return { ...game, gotoRecharge, page, view: page.view };
}

const rowOf = (list: List, place: number) => list.getCell(place).view;
/**
 * False for a hidden button, otherwise its label and whether it can be pressed.
 */
const buttonOf = ({ btn_use }: { btn_use: Button }) => btn_use.visible && [btn_use.label, !btn_use.disabled];

test('the tabs of funds that run stand side by side, and a fund that never ran gives way to the pass', async () => {
  // Tab 3 is the staff fund, which `openHall` gives no issue, so the page must move to the pass.
  const { view, page } = await openHall(3);
  const places = () =>
    [...view.tab_btn.items].map(({ visible, x }, i) => visible && [i, Math.round(x)]).filter(Boolean);
  expect(places()).toEqual([
    [0, 371],
    [1, 473],
    [2, 575],
  ]);
  expect([page.selectIdx, view.btn_tip.visible, view.image_sel.x]).toEqual([PASS, true, 371 - 61]);
});

test('a row of the pass is claimed, or leads to the purchase once only that is missing', async () => {
  // With 250 points the first two rows are reached and the third is not.
  const game = await openHall(PASS, ({ tell }) => tell(({ player }) => player.SetZhanLingExp(250)));
  const { tell, sent, tips } = game;
  const { list_award: list, btn_one_key } = game.view.view_zhanling;
  const buttons = () => [0, 1, 2].map((place) => buttonOf(rowOf(list, place)));
  expect(buttons()).toEqual([
    ['领 取', true],
    ['领 取', true],
    ['领 取', false],
  ]);
  press(rowOf(list, 0).btn_use);
  expect(sent).toEqual([['zhanling_award', 0, 1]]);
  tell(({ player }) => player.SetZhanLingBit(0, true));
  expect(buttons()[0]).toEqual(['继续领取', true]);
  await game.tap('继续领取');
  // Still one request: with the free part taken, the button opens the purchase and claims nothing.
  expect(sent).toHaveLength(1);
  expect(game.sees('购买立即赠送 活跃度')).toBe(true);
  await game.tap('￥ 68 购买');
  expect(game.gotoRecharge.mock.calls).toEqual([[79, '']]);

  tell(({ player }) => {
    player.SetPlayerBit(BIT_IS_BUY_ZHANLING, true);
    player.SetZhanLingPayBit(0, true);
  });
  expect([buttonOf(rowOf(list, 0)), rowOf(list, 0).img_get.visible]).toEqual([false, true]);
  // Pressed twice in a row, but only one request may go out. Row 0 is fully taken, so the next
  // reward is that of row 1.
  for (let i = 0; i < 2; i++) press(btn_one_key);
  expect(sent.slice(1)).toEqual([['zhanling_award', 1, 0]]);
  // With the points down to 100 there is nothing left to claim, so the press brings a tip and the
  // count of requests stays at 2.
  tell(({ player }) => player.SetZhanLingExp(100));
  pass(2100, 100);
  press(btn_one_key);
  expect([sent.length, tips]).toEqual([2, ['当前无奖励可领取!']]);
});

test('what the pass brings at once counts the points that come with it', async () => {
  // The 250 points and the 700 that come with the pass make 950, which reaches the first nine
  // rows.
  const { open } = await openHall(PASS, ({ tell }) => tell(({ player }) => player.SetZhanLingExp(250)));
  const { view } = await open(PageId.JIJIN_ZHANLING_REWARD);
  const sum = (item: number, count: number) =>
    TemplateStore.data.tb_jj_qypp_reward.slice(0, count).reduce((all, { reward_2: list }) => {
      // Only even places hold items. In [5, 1, 1, 20] a plain search for item 1 would stop at the
      // count in place 1; this one finds place 2 and so the count 20.
      const place = list.findIndex((one, i) => i % 2 === 0 && one === item);
      return all + (place < 0 ? 0 : list[place + 1]);
    }, 0);
  // The page has merged equal items, so the first pair found holds the whole sum.
  const diamonds = (list: List) => list.array.find(([item]: number[]) => item === 1)[1];
  const { list_cur, list_total } = view;
  expect([diamonds(list_cur), diamonds(list_total)]).toEqual([sum(1, 9), sum(1, 99)]);
});

test('the diamond fund tells what it would pay at once, and closes its offer when it is bought', async () => {
  const game = await openHall(DIAMONDS, ({ tell }) => tell(({ player }) => player.SetCompanyLv(7)));
  const { view_zhuanshi: fund } = game.view;
  expect(fund.txt_diamond_now.text).toBe('现在购买立即可获得560钻石');
  await game.tap('btn_buy');
  expect(game.root.general.isOpened(PageId.HUODONGDATING_STOCKTIP)).toBe(true);
  // Plays the purchase: the flags alone must close the offer and hide the text about what could be
  // had now.
  game.tell(({ activity }) => {
    activity.SetActJiJinFlag(0, true);
    activity.SetActJiJinBaseFlag(1, true);
  });
  const { general } = game.root;
  expect([general.isOpened(PageId.HUODONGDATING_STOCKTIP), fund.txt_diamond_now.visible]).toEqual([
    false,
    false,
  ]);
  // The row in place 1 is requested as 2, while the button for all rows sends 0 instead of a row.
  press(rowOf(fund.list_jj, 1).btn_use);
  press(fund.btn_one_key);
  expect(game.sent).toEqual([
    ['jijin', 2, FREE],
    ['jijin', 0, FUND],
  ]);
});

test('a star fund is bought for whom the player chose, and then pays day by day up to today', async () => {
  const game = await openHall(ARTISTS);
  const { tell, sent } = game;
  const { view_yiren: fund } = game.view;
  const [first, second] = TemplateStore.data.tb_star_jijin.filter(
    ({ time, type, star_type }) => time === 1 && type === FundType.ARTIST && star_type === 1,
  );
  const nameOf = (id: number) => TemplateStore.getArtistTempById(id)!.name;
  expect([fund.txt_name.text, fund.font_cost.value]).toEqual([nameOf(first.star_id), '¥98']);
  // The number of days is wrapped in a colour tag, so the tags are removed before comparing.
  expect(fund.txt_desc.innerHTML.replaceAll(/<[^>]+>/g, '')).toBe('购后可连领14天奖励，当前可立即领取5天');

  await game.tap('btn_change');
  const change = game.root.general.getPage(PageId.JIJIN_STAR_CHANGE)!.view;
  // Confirming without a choice gives a tip and leaves the page open, so the test can go on to
  // choose there.
  press(change.btn_sure);
  expect(game.tips).toEqual(['请先选择要更换的内容！']);
  await game.tap(nameOf(second.star_id));
  press(change.btn_sure);
  expect(sent).toEqual([['star_jijin_change', FundType.ARTIST, 1, 1]]);
  // The request itself changes nothing here; the new order id is the server's answer, and it makes
  // the panel show the second artist.
  tell(({ player }) => player.SetJiJinOrderIdGold(1));
  expect(fund.txt_name.text).toBe(nameOf(second.star_id));
  press(fund.btn_buy);
  expect(game.gotoRecharge.mock.calls).toEqual([[second.recharge_id, second.id]]);

  tell(({ player }) => player.SetJiJinBuyTime(2, 1));
  for (let day = 1; day <= 5; day++) {
    press(fund.btn_get);
    // The days of this fund use the bits from 64 on, so days 1 to 5 set bits 64 to 68. Each bit
    // must be set before the next press, or the same day would be asked for again.
    tell(({ player }) => player.SetJiJinAwardBit(64 + day - 1, true));
    pass(600, 50);
  }
  expect(sent.slice(1)).toEqual([1, 2, 3, 4, 5].map((day) => ['star_jijin_award', second.id, day]));
  expect([fund.btn_get.disabled, fund.btn_change.visible, fund.txt_desc.innerHTML]).toEqual([
    true,
    false,
    '当前奖励已领取，24点重置后可继续领取',
  ]);

  // The other funds use the same view.
  game.view.tab_btn.selectedIndex = DIAMONDS;
  // Cleared by hand, so the name can only be back if the panel has drawn itself anew on the shared
  // view.
  fund.txt_name.text = '';
  game.view.tab_btn.selectedIndex = ARTISTS;
  pass(600, 50);
  expect(fund.txt_name.text).toBe(nameOf(second.star_id));
});

test('a fund whose time is over can be looked at, but not bought', async () => {
  const game = await openHall(CARS);
  const { view_yiren: fund, tab_btn } = game.view;
  // Unlike a fund that never ran, one that is over keeps its tab open, though its button is
  // hidden.
  expect([game.page.selectIdx, tab_btn.item5.visible, fund.txt_time.text]).toEqual([
    CARS,
    false,
    '活动已结束！',
  ]);
  press(fund.btn_buy);
  expect([game.tips, game.gotoRecharge.mock.calls]).toEqual([['活动已结束~'], []]);
});
