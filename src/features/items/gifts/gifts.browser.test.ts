/*
 * Plays the gift pages against a simulated game. The play helper starts it with running activities
 * and a spy in place of the payment call, and the tests then press controls, feed in server state
 * through tell and move time on with pass. Results are read from what the views show, from the
 * requests gathered in sent, from the tips and from the calls of the spy. Server answers are not
 * automatic: a test has to set the new state itself before a view can change.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { HOUR } from '../../../core/time';
import { clock, EventDispatcher, type List } from '../../../engine';
import { Protocol } from '../../../net/protocol/Protocol';
import { WXTool } from '../../../net/WXTool';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { pushXianShiGift } from '../../../ui/results/offers';
import { pages as rewardPages } from '../../../ui/rewards/pages';
import { ActivityMgr } from '../../activity/ActivityMgr';
import { pages } from '../pages';
import { GiftsRewardPage } from './GiftsRewardPage';
import type { GiftEntry } from './giftEntries';

const { TYPE_LIMIT, TYPE_RECHARGE } = GiftsRewardPage;
const { ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT, ACT_TYPE_MOUNT_LIMIT_GIFT } = ActivityMgr;
const { ACT_TYPE_TIAN_TIAN, ACT_TYPE_LEI_JI } = ActivityMgr;

/**
 * The bit is one less than the id, and the recharge id is 90 more: pack 2 has bit 1 and recharge
 * id 92, which the expectations below rely on.
 */
const pack = (id: number, goal: number) => ({
  id,
  bit: id - 1,
  title: `礼包${id}`,
  reward: [1, 10],
  goal,
  count: 2,
  recharge_id: 90 + id,
});
const step = (id: number, goal: number) => ({ id, bit: id - 1, goal, reward: [1, 10 * id] });

/**
 * The goals 98, 6 and 30 are out of order on purpose of the sorting check: the page must show them
 * as 6, 30, 98.
 */
const running: Readonly<Record<number, object[]>> = {
  [ACT_TYPE_LEI_JI]: [step(1, 98), step(2, 6), step(3, 30)],
  [ACT_TYPE_TIAN_TIAN]: [step(1, 6), step(2, 6), step(3, 6), step(4, 6)],
  [ACT_TYPE_MOUNT_LIMIT_GIFT]: [pack(1, 6)],
  [ACT_TYPE_TUTOR_LIMIT_GIFT]: [pack(1, 6)],
  [ACT_TYPE_STAR_LIMIT_GIFT]: [pack(1, 0), pack(2, 30)],
};

/** The game in which activities of these types run for two more hours. */
async function play(types: readonly number[] = Object.keys(running).map(Number)) {
  const gotoRecharge = vi.fn();
  // Object.create takes over the methods of WXTool without running its constructor; the members
  // given here hide those of the same name.
  const wxTool = Object.assign(Object.create(WXTool.prototype), {
    gotoRecharge,
    TADataInfo() {},
    handel: new EventDispatcher(),
  });
  const game = await openFeature(pages, { wxTool }, rewardPages);
  game.tell(() => {});
  // Whole seconds, taken once. The now that play returns stays at this start value while the
  // server's time moves on.
  const now = Math.floor(app.sync.serverTimeBys);
  // The server's time passes with that of the test.
  Object.assign(app.sync, { serverTime: now, arrived: clock.now });
  const list = types.map((type) => ({
    type,
    start_time: now - HOUR,
    end_time: now + 2 * HOUR,
    info: running[type],
  }));
  // The activities arrive as a server message with a JSON text, so the game's own handler for that
  // message takes them in.
  app.network.disptchHanlder(Protocol.MSG_YUNYING_HUODONG_QUERY, { data: JSON.stringify(list) });
  // Requests from starting up are dropped, so a test sees just its own. The array is emptied in
  // place because the returned copy of game shares it.
  game.sent.length = 0;
  return { ...game, gotoRecharge, now };
}

const cell = (list: List, place: number) => list.getCell(place).view;
/**
 * Names contain coloured spans, so the tags are removed before texts are compared.
 */
const plain = (text: string) => text.replaceAll(/<[^>]+>/g, '');

test('the gift hall has an entry for each gift, one for both payments, and limited ones in pairs', async () => {
  const game = await play();
  const { view } = await game.open(PageId.ACT_GIFT_PAGE);
  pass(1500, 50);
  const entries = view.list.array.map(({ records }: GiftEntry) => records.map(({ type }) => type));
  expect(entries).toEqual([
    [ActivityMgr.ACT_TYPE_MRLB],
    [ActivityMgr.ACT_TYPE_TQLB],
    [ActivityMgr.ACT_TYPE_MRCZ],
    [ACT_TYPE_TIAN_TIAN],
    [ACT_TYPE_STAR_LIMIT_GIFT, ACT_TYPE_TUTOR_LIMIT_GIFT],
    [ACT_TYPE_MOUNT_LIMIT_GIFT],
  ]);
  // Three limited types make one full pair and one half-filled pair, whose second side must be
  // hidden.
  const [whole, half] = [cell(view.list, 4), cell(view.list, 5)];
  expect([whole.view_2.visible, half.view_1.visible, half.view_2.visible]).toEqual([true, true, false]);
  // The activity had two hours left at the start; as soon as a second has passed the text changes
  // from 02 to 01 hours, so both are accepted.
  expect(whole.view_1.txt_time.text).toMatch(/^0[12]时\d\d分后结束$/);

  const dot = cell(view.list, 2).view_0.image_red;
  expect(dot.visible).toBe(true);
  await game.tap('list.2.view_0');
  expect([game.root.general.isOpened(PageId.GIFTS_DAY_RECHARGE_PAGE), dot.visible]).toEqual([true, false]);
  game.root.general.close(PageId.GIFTS_DAY_RECHARGE_PAGE);
  pass(1000, 50);
  await game.tap('list.4.view_2');
  const opened = game.root.general.getPage(PageId.GIFTS_REWARD_PAGE)!.view;
  pass(200, 50);
  // The right half of the pair was tapped, so the title must be that of the tutor packs and not of
  // the star packs.
  expect(opened.image_title.skin).toContain('bt_dslb');
});

test('a limited pack is bought up to its limit, and a present is claimed', async () => {
  const game = await play();
  const { view } = await game.open(PageId.GIFTS_REWARD_PAGE, (page) =>
    page.setData(TYPE_LIMIT, ACT_TYPE_STAR_LIMIT_GIFT),
  );
  pass(1500, 50);
  press(cell(view.list, 0).$price);
  press(cell(view.list, 1).$price);
  // Pack 1 has goal 0 and goes straight to the server, while pack 2 costs 30 and reaches only the
  // payment spy.
  expect(game.sent).toEqual([['yunying_huodong_base', ACT_TYPE_STAR_LIMIT_GIFT, 1, 0, 0]]);
  expect(game.gotoRecharge.mock.calls).toEqual([[92, 2]]);
  const shown = () => {
    const { $name, $limit, $price, $empty } = cell(view.list, 1);
    return [
      plain($name.innerHTML),
      $name.innerHTML.includes('#ff6866'),
      $limit.text,
      $price.visible,
      $empty.visible,
    ];
  };
  expect(shown()).toEqual(['礼包2(限购:0/2)', false, '限购2次', true, false]);
  // Bit 1 is pack 2, and a count of 2 reaches its limit: the count turns red, none are left and
  // the price gives way to the empty mark.
  game.tell(({ activity }) => activity.SetActStarLimitLiBao(1, 2));
  pass(50);
  expect(shown()).toEqual(['礼包2(限购:2/2)', true, '限购0次', false, true]);
  // The price is hidden by now, but the press still reaches its handler, so the check inside the
  // purchase has to refuse it.
  press(cell(view.list, 1).$price);
  expect([game.tips, game.gotoRecharge.mock.calls.length]).toEqual([['当前无法购买！~'], 1]);
});

test('payments of each day: past, present and future, with what is claimed at the end', async () => {
  const game = await play();
  game.tell(({ activity }) => {
    // Days count from 0 here, so 2 makes the third day the present one.
    activity.SetActTianTianDay(2);
    activity.SetActTianTian(0, 6);
    activity.SetActLeiJi(40);
  });
  const page = await game.open(PageId.GIFTS_REWARD_PAGE, (opened) =>
    opened.setData(TYPE_RECHARGE, ACT_TYPE_TIAN_TIAN),
  );
  const { view } = page;
  pass(1500, 50);
  const state = (place: number) => {
    const { txt_name, ...controls } = cell(view.list, place);
    const names = ['image_close', 'image_miss', 'image_got', 'btn_go', 'btn_get'];
    return [plain(txt_name.innerHTML), ...names.filter((name) => controls[name].visible)];
  };
  const states = () => view.list.array.map((_: unknown, i: number) => state(i));
  // Day 1 is paid in full and can be claimed, day 2 went by unpaid, day 3 can still be paid and
  // day 4 has not begun.
  expect(states()).toEqual([
    ['第1日充值6元(已累计:6/6)', 'btn_get'],
    ['第2日充值6元(已累计:0/6)', 'image_miss'],
    ['第3日充值6元(已累计:0/6)', 'btn_go'],
    ['第4日充值6元(已累计:0/6)', 'image_close'],
  ]);
  press(cell(view.list, 0).btn_get);
  // The claimed row moves from the first place to the last, which is why place 3 is read next.
  game.tell(({ activity }) => activity.SetActTianTianFlag(0, true));
  pass(50);
  expect(state(3)).toEqual(['第1日充值6元(已累计:6/6)', 'image_got']);

  await game.tap('box_free');
  // The free gift now counts as claimed, so the second tap must give a tip and send nothing.
  game.tell(({ player }) => player.SetHdSimpleGiftBase(1, true));
  await game.tap('box_free');
  expect(game.sent).toEqual([
    ['yunying_huodong_base', ACT_TYPE_TIAN_TIAN, 1, 0, 0],
    ['hd_simple_gift_base', 1],
  ]);
  expect(game.tips).toEqual(['已领取过奖励！~']);

  // The tabs begin at the right.
  press(view.panel_tab.getChildAt(1));
  pass(50);
  // One total of 40 serves the three goals: it covers 6 and 30 but not 98. The free gift belongs
  // to the other tab and is hidden.
  expect([view.box_free.visible, ...states()]).toEqual([
    false,
    ['累计充值6元(已累计:40/6)', 'btn_get'],
    ['累计充值30元(已累计:40/30)', 'btn_get'],
    ['累计充值98元(已累计:40/98)', 'btn_go'],
  ]);
});

test('the gift for today’s payments can be claimed as soon as they reach it', async () => {
  const game = await play();
  const [, gift] = TemplateStore.data.tb_lb_mrcz;
  const { view } = await game.open(PageId.GIFTS_DAY_RECHARGE_PAGE);
  const shown = () => [view.btn_go.visible, view.btn_get.visible, view.image_got.visible];
  // Until the player's gift data is set, none of the three controls may show.
  expect(shown()).toEqual([false, false, false]);
  game.tell(({ player }) => player.SetDailyRechargeGift(1, 2));
  expect([shown(), view.txt_cost.text]).toEqual([[true, false, false], `今日充值：0/${gift.cost}元`]);
  // Paying exactly the cost is enough. No pass follows, so the page has to react to the change
  // itself and not to a later tick.
  game.tell(({ player }) => player.SetTodayRecharge(gift.cost));
  expect(shown()).toEqual([false, true, false]);
  await game.tap('btn_get');
  expect(game.sent).toEqual([['daily_recharge_gift', gift.id]]);
  game.tell(({ player }) => player.SetDailyRechargeGift(0, 1));
  expect(shown()).toEqual([false, false, true]);
});

test('the packs of a day are bought alone or together, and the free one is claimed', async () => {
  const game = await play();
  const { view } = await game.open(PageId.GIFTS_DAYLY_PAGE);
  pass(1000, 50);
  const packs = TemplateStore.data.tb_lb_mrlb;
  expect([cell(view.list, 0).$price.label, cell(view.list, 1).$price.label]).toEqual(['领取', '￥6']);
  press(cell(view.list, 0).$price);
  press(cell(view.list, 1).$price);
  press(view.btn_all);
  // The free pack goes to the server; the paid pack and the button for the whole set go to the
  // payment spy, in the order of the presses.
  expect(game.sent).toEqual([['local_daily_gift', 1]]);
  expect(game.gotoRecharge.mock.calls).toEqual([
    [packs[1].pay, 2],
    [105, '0'],
  ]);
  // Sets the bought count of the given packs to their limits, which makes them sold out.
  const buy = (list: typeof packs) =>
    game.tell(({ player }) => {
      for (const { id, limit } of list) player.SetLocalDailyGiftVal(id, limit);
    });
  // Everything but the free pack is sold out. The button for the whole set stays enabled but
  // refuses with a tip; it is disabled only once the free pack is gone too.
  buy(packs.slice(1));
  pass(50);
  expect([view.btn_all.disabled, cell(view.list, 1).$empty.visible]).toEqual([false, true]);
  press(view.btn_all);
  expect([game.tips, game.gotoRecharge.mock.calls.length]).toEqual([['当前无法购买！~'], 2]);
  buy(packs);
  pass(50);
  expect(view.btn_all.disabled).toBe(true);
});

test('a privilege is bought with an item or for money, runs out, or stays', async () => {
  const game = await play();
  game.tell(({ player }) => player.SetDiamond(200));
  game.closed.add(20);
  const { view } = await game.open(PageId.GIFTS_PRIVILEGE_PAGE);
  pass(1500, 50);
  const state = (place: number) => {
    const { btn_buy, txt_limit, box_time, image_forever, image_red } = cell(view.list, place);
    return [btn_buy, txt_limit, box_time, image_forever, image_red].map(({ visible }) => visible);
  };
  // All three are for sale, but only the first has a dot: the second has no item cost, and the
  // third also needs its system to be open.
  expect([0, 1, 2].map(state)).toEqual([
    [true, true, false, false, true],
    [true, true, false, false, false],
    [true, true, false, false, false],
  ]);
  for (const place of [0, 1, 2]) press(cell(view.list, place).btn_buy);
  // Only the name and first argument are compared. No purchase request for privilege 3 appears,
  // because the player lacks what it costs.
  expect(game.sent.map(([name, id]) => [name, id])).toEqual([
    ['buy_tequan_gift', 1],
    ['cost_push_gift', 0],
  ]);
  expect(game.gotoRecharge.mock.calls).toEqual([[106, 2]]);
  game.tell(({ player }) => {
    // The end is three seconds after the start of the test, part of which has gone by already. The
    // end of 1 below stands for a permanent privilege.
    player.SetPrivilegeGiftTime(1, game.now + 3);
    player.SetPrivilegeGiftTime(3, 1);
  });
  pass(50);
  expect([state(0), state(2)]).toEqual([
    [false, false, true, false, false],
    [false, false, false, true, false],
  ]);
  pass(5000, 100);
  // The first privilege is for sale again, but without its dot, since its end is no longer 0.
  expect(state(0)).toEqual([true, true, false, false, false]);
  press(cell(view.list, 0).$icon);
  pass(300, 50);
  expect([view.box_tip.visible, view.txt_name.text]).toEqual([true, '艺人攻略特权']);
  expect(view.txt_desc.text).toContain('三份');
  pass(3000, 100);
  expect(view.box_tip.visible).toBe(false);
});

const push = (game: Awaited<ReturnType<typeof play>>, slot: number, id: number, rest: number) =>
  game.tell(({ player }) => {
    player.SetPushGiftId(slot, id);
    // A rest of 0 stores 0 itself instead of the present time, which ends the offer in that slot.
    player.SetPushGiftTime(slot, rest && game.now + rest);
  });

test('pushed gifts are marked as seen once, and leave when their time is over', async () => {
  const game = await play();
  push(game, 0, 3, 5);
  push(game, 4, 5, 30 * HOUR);
  push(game, 6, 4, 1);
  // The list is copied while slot 6 still runs and its offer is ended afterwards, so the page is
  // handed an entry that is already over.
  const gifts = [...app.activityMgr.xianshiPush];
  push(game, 6, 4, 0);
  const { view } = await game.open(PageId.ACTIVITY_TIME_LIMIT_PAGE, (page) => page.setData(gifts));
  // Only slots 0 and 4 are reported as seen and get tabs; the ended slot 6 is left out.
  expect(game.sent).toEqual([['read_push_gift', '[0,4]']]);
  expect([view.list_tab.array.length, plain(view.txt_desc.innerHTML), view.txt_price.text]).toEqual([
    2,
    '缺少签字笔？限时特惠，一次补足！',
    '¥6',
  ]);
  expect(view.btn_close.visible).toBe(false);
  pass(2500, 50);
  expect(view.btn_close.visible).toBe(true);
  press(view.btn_buy);
  expect(game.gotoRecharge.mock.calls).toEqual([[107, 0]]);

  // The next offer comes under the finger.
  push(game, 0, 3, 0);
  // The first press after the offers change must not buy, as the player aimed at the offer before.
  // A little later the same button pays for slot 4.
  press(view.btn_buy);
  expect(game.gotoRecharge).toHaveBeenCalledTimes(1);
  pass(600, 50);
  press(view.btn_buy);
  expect([view.txt_time.text.slice(0, 2), game.gotoRecharge.mock.calls[1]]).toEqual(['29', [108, 4]]);
  push(game, 4, 5, 0);
  pass(1000, 50);
  // With the last offer over the page closes by itself, and the single request shows that nothing
  // was reported as seen twice.
  expect([game.root.general.isOpened(PageId.ACTIVITY_TIME_LIMIT_PAGE), game.sent.length]).toEqual([false, 1]);
});

test('without given gifts all that run are shown, and none counts as seen', async () => {
  const game = await play();
  push(game, 1, 5, 2 * HOUR);
  push(game, 2, 3, HOUR);
  const { view } = await game.open(PageId.ACTIVITY_TIME_LIMIT_PAGE);
  // No setData was called, so the page gathers the offers itself and sends nothing.
  expect([view.list_tab.array.map(({ index }) => index), game.sent]).toEqual([[2, 1], []]);
  await game.tap('list_tab.1');
  expect([view.txt_price.text, cell(view.list_tab, 1).box_1.visible]).toEqual(['¥30', true]);
});

test('a gift that is pushed on the player covers nothing that he has bought there', async () => {
  const game = await play();
  push(game, 0, 3, HOUR);
  pushXianShiGift();
  await loaded();
  const { topUnder } = game.root;
  expect(game.sees('暂不需要')).toBe(true);
  topUnder.showReward([1, 10]);
  await loaded();
  pass(1000, 50);
  await game.tap('点击空白处关闭');
  // Closing the reward must leave the offer on top again, which shows that the reward had been
  // opened above it and not beneath.
  expect([topUnder.isOpened(PageId.COMMON_REWARD_PAGE), topUnder.getTopKey()]).toEqual([
    false,
    PageId.ACTIVITY_TIME_LIMIT_PAGE,
  ]);
});
