/*
 * Opens the real mall page with a faked server clock and a prepared player, then checks tabs,
 * goods, prices, countdowns and the calls sent to the server. `openMall` does the shared setup and
 * hands back the page with the means to change the player, answer calls and move time. The last
 * tests do without it: one opens the draw points page directly, the other calls `nextHour` by
 * itself.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { ActivityData } from '../../../objects/player/ActivityData';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pages } from '../pages';
import { nextHour } from './nextHour';

/**
 * Tab numbers as the mall page takes them in `setData`.
 */
const [PROPS, OFFERS, CLOTHES, FESTIVAL, AVENUE, FRIENDS, GUILD] = [0, 1, 2, 6, 7, 9, 10];
const [SILK, VELVET] = [663, 664];
/**
 * Half past one in the afternoon by the local clock, in seconds; months count from 0. The
 * countdowns expected below start from here.
 */
const NOW = new Date(2026, 4, 5, 13, 30).getTime() / 1000;

/**
 * The goods of a shop as the server sends them, a single entry. State 1 marks it as sold out, 0 as
 * still for sale.
 */
const text = (state: number) => JSON.stringify([{ id: 100, count: 5, price_type: 14, price: 20, state }]);

async function openMall(tab: number, activity?: object) {
  const activityMgr = Object.assign(new ActivityData(), {
    // Only the daily type has an activity, so the weekly half of the offers stays empty.
    getActivityInfoByType: (type: number) => (type === ActivityData.ACT_TYPE_TEHUI_RI ? activity : undefined),
  });
  const game = await openFeature(pages, { activityMgr });
  let now = NOW;
  // The getter reads `now` on each call, so raising that variable moves the server clock for the
  // page that is already open.
  vi.spyOn(app.sync, 'serverTimeBys', 'get').mockImplementation(() => now);
  game.tell(({ player }) => {
    player.SetDiamond(100);
    player.SetCurrencyXhb(70);
    player.SetAosShop(text(0));
    player.SetClothShopNum(1);
    player.SetClothShopTime(NOW + 3725);
  });
  const page = await game.open(PageId.MUSIC_SHOP, (opened) => opened.setData(tab));
  pass(1000, 50);
  const { view } = page;
  // Moves the clock first and then lets the timers run, so that the next tick of a countdown sees
  // the new time.
  const wait = (seconds: number) => {
    now += seconds;
    pass(1000, 1000);
  };
  return { ...game, activityMgr, page, view, wait };
}

test('the members of a guild find its shop, once it has one', async () => {
  const goods = { id: 3, item_id: 100, item_count: 5, cost: [10, 40], limit: 2 };
  const { open, root, tell } = await openMall(AVENUE);
  // Closed and opened again further down, so that the page starts with the guild, its building and
  // its goods already in place.
  root.general.close(PageId.MUSIC_SHOP);
  pass(500, 50);
  app.groupMgr.SetJiTuanShopInfo(JSON.stringify([goods]));
  app.groupMgr.SetJiTuanBuildLv(3, 1);
  tell(({ player }) => player.SetJiTuanGuid('jituan.1'));
  const { view } = await open(PageId.MUSIC_SHOP, (page) => page.setData(GUILD));
  pass(1000, 50);
  expect([view.btn_group.visible, view.list_item.array[0][0].show_item]).toEqual([true, [100, 5]]);
  // Leaving the guild empties the shop while the page is still open.
  tell(({ player }) => player.SetJiTuanGuid(''));
  expect(view.list_item.array).toEqual([]);
});

test('the tabs that the player can use close up, and each shows its own money', async () => {
  const { view, root } = await openMall(AVENUE);
  // Only visible tab buttons count. They stand 130 apart, at 67, 197 and 327, so hidden ones leave
  // no gap.
  const shown = [...view.box_btn.children]
    .filter(({ name, visible }) => name.startsWith('btn_') && visible)
    .map(({ name, x }) => [name, x]);
  expect(shown.slice(0, 3)).toEqual([
    ['btn_shop', 67],
    ['btn_cloth', 197],
    ['btn_qmxx', 327],
  ]);
  // The list is 815 high above the refresh bar, and 944 in a tab that has no such bar.
  expect([view.label_yyb.text, view.list_item.height, view.image_refresh_btm.visible]).toEqual([
    '70',
    815,
    true,
  ]);
  // Replaced, so that the tap only records which page was asked for and opens nothing.
  const opened = vi.spyOn(root.general, 'open').mockReturnValue(undefined);
  press(view.btn_shop);
  press(view.box_yyb);
  expect([view.list_item.height, view.image_refresh_btm.visible, opened.mock.lastCall![0]]).toEqual([
    944,
    false,
    PageId.EXCHANGE_YYB_PAGE,
  ]);
});

// The contracts tab needs both conditions: a department above level 0 and an open system. Either
// one alone leaves its button hidden.
test.each([
  [0, true, false],
  [1, false, false],
  [1, true, true],
])('contracts: department at level %i, system open: %s, for sale: %s', async (level, isOpen, isSold) => {
  const { open, root, tell } = await openMall(PROPS);
  const row = TemplateStore.data.tb_shop_open[3];
  root.general.close(PageId.MUSIC_SHOP);
  pass(500, 50);
  tell(({ player }) => player.SetbuildLv(6, level));
  vi.spyOn(app.guideMgr, 'getSysopen').mockReturnValue(isOpen);
  row.openid = 84;
  const { view } = await open(PageId.MUSIC_SHOP);
  // Set back before the expectation, because the table is shared and a failed expectation would
  // otherwise leave the number in it for later tests.
  row.openid = 0;
  expect(view.btn_huishou.visible).toBe(isSold);
});

test('one tap pays one redraw, until its goods have come and slide in', async () => {
  const { view, sent, tell, answer, tips } = await openMall(AVENUE);
  // From 13:30 it is four and a half hours to 18:00, the next hour at which this shop draws.
  expect(view.txt_refresh_timer.text).toBe('下次刷新时间:04:30:00');
  for (let i = 0; i < 2; i++) press(view.btn_refresh);
  // Two taps, one call: the second falls into the wait for the first answer.
  expect(sent).toEqual([['aos_shop', 0, 0]]);
  tell(({ player }) => player.SetAosShop(text(1)));
  const cell = view.list_item.getCell(0);
  // The new goods are already shown, and the cell is still left of its place because the slide has
  // just begun.
  expect([cell.view.view0.image_sale_out.visible, cell.x < 0]).toEqual([true, true]);
  pass(400);
  press(view.btn_refresh);
  // The arrival of the goods ended the wait, so this tap pays for another redraw.
  expect(sent).toHaveLength(2);
  answer('OPRATE_AOS_AOS_SHOP_REFRESH');
  expect(tips).toEqual(['刷新成功']);
});

test('a shop without goods, or with goods that nobody can read, is empty', async () => {
  // Silenced and counted: unreadable goods are to log one error and leave the list empty, without
  // throwing.
  const errors = vi.spyOn(console, 'error').mockReturnValue();
  const { view, tell } = await openMall(FESTIVAL);
  expect(view.list_item.array).toEqual([]);
  tell(({ player }) => player.SetMusicFestivalShop('{oops'));
  expect([view.list_item.array, errors.mock.calls.length]).toEqual([[], 1]);
});

test('the shop of friends has no redraw', async () => {
  const { view, tell } = await openMall(FRIENDS);
  tell(({ player }) =>
    player.SetFriendShop(JSON.stringify([{ item_id: 100, item_num: 2, cost: [11, 30], buy: 1 }])),
  );
  expect([view.btn_refresh.visible, view.list_item.array[0][0]]).toMatchObject([
    false,
    { cost: [11, 30], show_item: [100, 2], sale_out: true },
  ]);
});

test('an outfit that the player has is sold out, and each assortment has its cloth', async () => {
  const { view, tell, wait } = await openMall(CLOTHES);
  // The bag holds 63 silk, 64 velvet and one outfit, which makes the first entry of the opening
  // assortment sold out.
  tell(({ items }) => {
    items.SetEntry(1000, SILK);
    items.SetItemCount(1000, 63);
    items.SetEntry(1001, VELVET);
    items.SetItemCount(1001, 64);
    items.SetEntry(2000, 5001);
    items.SetItemCount(2000, 1);
  });
  const soldOut = () => view.list_cloth.array.flat().map((entry) => entry.sale_out);
  expect([view.label_yyb.text, soldOut(), view.box_cloth_time.visible]).toEqual([
    '64',
    [true, false, false, false, false],
    false,
  ]);
  // One that has gone into the wardrobe is sold out as well.
  const [, second] = view.list_cloth.array.flat();
  const { shop_id: outfit } = TemplateStore.getItemTempById(second.show_item[0])!;
  tell(({ player, items }) => {
    player.SetStarClotheBit(outfit, true);
    items.SetItemCount(1000, 62);
  });
  expect(soldOut().slice(0, 3)).toEqual([true, true, false]);
  tell(({ items }) => items.SetItemCount(1000, 63));
  view.btn_tab.selectedIndex = 1;
  // The new goods are 3725 seconds away, which is 1 hour, 2 minutes and 5 seconds; the text reads
  // one second more. An hour later only the minutes and seconds remain.
  expect([view.label_yyb.text, soldOut().length, view.txt_cloth_time.text]).toEqual([
    '63',
    3,
    '1时2分6秒后刷新',
  ]);
  wait(HOUR);
  expect(view.txt_cloth_time.text).toBe('2分6秒后刷新');
});

test('an offer is sold up to its limit, and gone when the tab opens again', async () => {
  const offer = {
    id: 4,
    bit: 1,
    count: 2,
    title: '礼包',
    reward: [100, 5],
    cost: [1, 30],
    original: [1, 100],
  };
  // Has neither a cost nor an original price, so its cell shows no discount.
  const free = { id: 5, bit: 2, count: 1, title: '赠品', reward: [2, 5] };
  const { view, sent, activityMgr } = await openMall(OFFERS, { endTime: NOW + 60, temp: [offer, free] });
  const cell = (place: number) => view.list_th.getCell(place).view;
  expect([cell(0).lab_limit.text, cell(0).lab_discount.text, cell(1).img_discount.visible]).toEqual([
    '今日限购:0/2',
    '限时3折',
    false,
  ]);
  // A double tap buys once.
  press(cell(0).btn_buy);
  press(cell(0).btn_buy);
  expect(sent).toEqual([['yunying_huodong_base', ActivityData.ACT_TYPE_TEHUI_RI, 4, 1, 0]]);
  // The player has now bought two of the offer with bit 1, which is its limit.
  activityMgr.SetActTeHuiRiCount(1, 2);
  view.list_th.refresh();
  expect([cell(0).img_lost.visible, cell(0).btn_buy.visible]).toEqual([true, false]);
  // Going to another tab and back makes the panel select its offers again. The one that is used up
  // drops out, and the free one remains.
  press(view.btn_shop);
  pass(100);
  press(view.btn_th);
  pass(100);
  expect(view.list_th.array).toHaveLength(1);
});

test('props are for sale as the table lists them', async () => {
  const { view } = await openMall(PROPS);
  const rows: readonly { temp: unknown }[][] = view.list_item.array;
  // Joining the rows gives back the table in its own order. Each row but the last is full, with
  // three goods.
  expect(rows.flat().map(({ temp }) => temp)).toEqual(TemplateStore.data.tb_activity_shop_prop);
  expect(rows.slice(0, -1).every(({ length }) => length === 3)).toBe(true);
});

test('the draw points have their shop on a page of their own too', async () => {
  const { open, tell, sent } = await openFeature(pages);
  tell(({ player }) => {
    player.SetChoukaJiFen(77);
    player.SetDiamond(500);
    player.SetZhaoMuShop(text(0));
  });
  const { view } = await open(PageId.ZHAOMU_SHOP);
  pass(1000, 50);
  expect([view.label_jf.text, view.list_item.array[0].length]).toEqual(['77', 1]);
  press(view.btn_refresh);
  expect(sent).toEqual([['zhaomu_shop', 0, 0]]);
});

// At 13:30 the hour 18 is still to come on the same day. At 12:30 the hour 12 has already begun
// and does not count, so the first hour of the next day is taken. Without hours it is the next
// midnight.
test.each([
  [[0, 12, 18], 13, 18, 0],
  [[0, 12], 12, 0, 1],
  [[], 5, 0, 1],
])('of the hours %j the next one after %i:30 is %i, %i days later', (hours, hour, next, days) => {
  const at = (day: number, hour: number, minute = 0) => new Date(2026, 4, day, hour, minute).getTime() / 1000;
  expect(nextHour(hours, at(5, hour, 30))).toBe(at(5 + days, next));
});
