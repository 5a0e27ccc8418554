/*
 * Drives the purchase popups by pressing their buttons and compares the texts, tips and requests
 * that result. `tell` changes what the server says of the player, `answer` delivers the result of
 * an operation, and `sent` and `tips` collect what the popups send and show. The shared `popups`
 * is made anew before each test, with a player of VIP 1 who has 10,000 diamonds. Several tests
 * first change rows of `TemplateStore`, so that limits and prices are known numbers.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { EngineEvent, EventDispatcher } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { openPopups } from '../../../testing/openPopups';
import { press } from '../../../testing/press';
import { PageId } from '../../registry/PageId';
import { BuyTimes } from './buyTypes';

type Popups = Awaited<ReturnType<typeof openPopups>>;

let popups: Popups;

beforeEach(async () => {
  popups = await openPopups();
  popups.tell((server) => {
    server.SetVip(1);
    server.SetDiamond(10_000);
  });
});

const RED = '#e32121';
const WHITE = '#ffffff';
/**
 * Names for the colours in the markup; one that is missing here would appear in the result as
 * `undefined`.
 */
const colors: Record<string, string> = { '#98ff6f': 'green', '#ff6866': 'red', '#ff8501': 'orange' };
/** A text with "<green …>" around what is green. */
const readable = (markup: string) =>
  markup.replace(
    /<span style='color:(.+?)'>(.*?)<\/span>/g,
    (_, color, text) => `<${colors[color]} ${text}>`,
  );

/**
 * Empty when no alert is open, so a missing alert fails the comparison instead of throwing.
 */
const alertText = () =>
  readable(popups.root.general.getPage(PageId.ONEBUTTONEALERT)?.view.lb_content.innerHTML ?? '');

const openBuyTimes = (type: number, artist?: object) =>
  popups.open(PageId.TONGYONG_BUY_TIMES, (page) => page.setData(type, artist as any));

/**
 * Has just the two fields of a `FanClubArtist` and can send events; the 12 comes back in the
 * request `buy_star_mileage,12`.
 */
const fanClub = () => Object.assign(new EventDispatcher(), { starId: 12, hyhBuyTimes: 0 });

test('every kind of attempt is sold with its own words, price and request', async () => {
  const { sent, root } = popups;
  const seen: Record<string, string> = {};
  // Goes through `BuyTimes` itself, so a kind added there fails this test until its line is added
  // below.
  for (const [name, type] of Object.entries(BuyTimes)) {
    const { view } = await openBuyTimes(type, fanClub());
    const { txt_type, lb_num, lab_limit, lb_cost } = view;
    press(view.btn_buy);
    // `pop` takes the request out again, so a kind that sends nothing shows `undefined` and not
    // the request of the kind before. The template joins the request with commas, as in
    // `buy_add_timer,8,0`.
    seen[name] =
      `${txt_type.text} +${lb_num.text} ${readable(lab_limit.innerHTML)} ${lb_cost.text} → ${sent.pop()}`;
    root.general.closeAll();
  }
  // Has a full-width colon in the time. The two kinds with `warns` have a plain one, which is why
  // their lines are written out below.
  const daily = '（每日 00：00重置）';
  expect(seen).toEqual({
    TYPE_TONGGAO: `完成次数 +5 限购：<green 0/2> ${daily} 20 → buy_add_timer,8,0`,
    TYPE_XUNHUI: '完成次数 +3 <orange VIP1>限购：<green 0/2> （每日 00:00重置） 30 → mingqu_challenge,1,0',
    TYPE_HYPE: `炒作次数 +1 限购：<green 0/1> ${daily} 20 → gongguan_group_buy_num`,
    TYPE_SYYC: `争夺次数 +3 限购：<green 0/2> ${daily} 20 → business_buy,1`,
    TYPE_QMXX: `挑战次数 +3 限购：<green 0/2> ${daily} 20 → draft_buy,1`,
    TYPE_GROUP_BATTLE_LUZHI: `录制次数 +1 限购：<green 0/1> ${daily} 50 → buy_add_timer,1,0`,
    TYPE_BUSINESS: `完成次数 +1 限购：<green 0/1> ${daily} 40 → swb_buy_top_count`,
    TYPE_GEQU: `争夺次数 +5 <orange VIP1>限购：<green 0/1> ${daily} 30 → buy_add_timer,7,0`,
    TYPE_HOUYUANHUI: `发布次数 +1 限购：<green 0/2> ${daily} 30 → buy_star_mileage,12`,
    TYPE_STAFFEMPLOY: '完成次数 +1 限购：<green 0/1> （每日 00:00重置） 20 → buy_add_timer,10,0',
    TYPE_STAR_STRATE: `游戏次数 +1 限购：<green 0/1> ${daily} 30 → buy_add_timer,11,0`,
    TYPE_PLANE_BUY_TIMES: `派遣次数 +1 <orange VIP1>限购：<green 0/1> ${daily} 50 → buy_add_timer,13,0`,
    TYPE_DINGLIU_DRAFT_BUY_TIMES: `挑战次数 +3 限购：<green 0/10> ${daily} 20 → world_draft_buy,1`,
  });
});

test('whoever has reached his limit is offered the next level that raises it', async () => {
  const { tell, sent, tips } = popups;
  // Row 0 belongs to VIP 1. With 2 purchases made, VIP 2 and 3 also allow just 2, so the search
  // goes on to VIP 4, whose 5 give 5 - 2 = 3 more.
  [2, 2, 2, 5].forEach((limit, i) => {
    TemplateStore.data.tb_vip[i].buy_num = limit;
  });
  tell((server) => server.SetStarTongGaoBuy(2));
  const { view } = await openBuyTimes(BuyTimes.TYPE_TONGGAO);
  press(view.btn_buy);
  expect(alertText()).toBe('提升至<orange VIP4>，可额外获得<orange 3次>购买次数！');
  // No level follows 16, so nothing can be offered and a tip appears instead. The page stays open
  // and has to go by the new level and count.
  tell((server) => {
    server.SetVip(16);
    server.SetStarTongGaoBuy(50);
  });
  press(view.btn_buy);
  expect([tips, sent]).toEqual([['当前购买次数不足'], []]);
});

test('some kinds have a limit without an offer', async () => {
  const { tell, tips, root } = popups;
  tell((server) => {
    // Both counts lie above their limits of 1 and 10, as they may when a limit is passed and not
    // just met.
    server.SetBuyStaffTaskCount(9);
    server.SetWorldDraftBuyCount(20);
  });
  const shown: unknown[] = [];
  for (const type of [BuyTimes.TYPE_STAFFEMPLOY, BuyTimes.TYPE_DINGLIU_DRAFT_BUY_TIMES]) {
    const { view } = await openBuyTimes(type);
    press(view.btn_buy);
    // Leaves out the three characters of the label and keeps ten. The staff kind turns red because
    // it has `warns`; the draft kind stays green at 20 and is cut off before its limit.
    shown.push(readable(view.lab_limit.innerHTML).slice(3, 13), view.lb_cost.text);
    root.general.closeAll();
  }
  expect([shown, tips]).toEqual([
    ['<red 9/1> ', '110', '<green 20/', '50'],
    ['购买次数已达上限~', '当前购买次数不足~'],
  ]);
});

test('an attempt that an item pays needs that item and no diamonds, and follows both', async () => {
  // The first purchase costs 3 of item 32, and a limit of 2 leaves room for a second one after it.
  TemplateStore.data.tb_vip_buy[0].buy_business_times = [32, 3];
  TemplateStore.data.tb_vip[0].buy_business_times = 2;
  // The count is read from `bag` at each call, so changing `contracts` is enough; the page hears
  // of it through the event.
  const bag = Object.assign(new EventDispatcher(), { contracts: 2, getMaterialCount: () => bag.contracts });
  (app as any).itemMgr = bag;
  const { tell, sent, tips } = popups;
  const { view } = await openBuyTimes(BuyTimes.TYPE_BUSINESS);
  press(view.btn_buy);
  // 2 contracts are fewer than 3, and the 10,000 diamonds do not help.
  expect([view.lb_cost.color, tips, sent]).toEqual([RED, ['商务合同不足'], []]);
  bag.contracts = 3;
  bag.event(EngineEvent.CHANGE);
  expect([view.lb_cost.color, view.img_item.skin]).toEqual([WHITE, 'ui/icon/item_32.png']);
  press(view.btn_buy);
  // The second press comes before the server has counted the purchase and must not send another
  // request. Once the count is 1, the price is that of the second row, 60.
  press(view.btn_buy);
  tell((server) => server.SetSwbBuyTopCount(1));
  expect([sent, view.lb_cost.text]).toEqual([[['swb_buy_top_count']], '60']);
});

test('the fan club page closes once the purchase has come, not with any change of the artist', async () => {
  const artist = fanClub();
  const page = await openBuyTimes(BuyTimes.TYPE_HOUYUANHUI, artist);
  // The artist changes but `hyhBuyTimes` is still 0, so this must not pass for a purchase.
  artist.event(EngineEvent.CHANGE);
  expect([page.isOpened, popups.tips]).toEqual([true, []]);
  artist.hyhBuyTimes = 1;
  artist.event(EngineEvent.CHANGE);
  expect([page.isOpened, popups.tips]).toEqual([false, ['购买成功']]);
});

test('the number of items can be stepped, written and filled up, and is always whole and from 1 to 999', async () => {
  const { tell, open } = popups;
  // Without what the server hears of missing money.
  const bought = () => popups.sent.filter(([name]) => name === 'activity_shop');
  tell((server) => server.SetDiamond(100));
  // Item 4 from offer 4 at 30 diamonds each.
  const page = await open(PageId.ITEM_TIPS_SY, (opened) => opened.setMusicData(4, 4, 30));
  const { btn_add, btn_less, btn_max, txt_name, label_price } = page.view;
  const state = () => [
    txt_name.text,
    label_price.text,
    label_price.color,
    btn_less.disabled,
    btn_add.disabled,
  ];
  expect(state()).toEqual(['1', '30', WHITE, true, false]);
  // Stepping may go one beyond the money: 4 cost 120 of 100 diamonds, which turns the price red
  // and blocks `btn_add`. `btn_max` goes back to 3, the most that 100 can pay, and `btn_less` then
  // gives 2.
  for (let i = 0; i < 3; i++) press(btn_add);
  expect(state()).toEqual(['4', '120', RED, false, true]);
  press(btn_max);
  press(btn_less);
  expect(state()).toEqual(['2', '60', WHITE, false, false]);
  // The events come in the order in which typing brings them; the text is read after BLUR, when it
  // has been corrected.
  const written = ['5000', '0', '', '7'].map((text) => {
    txt_name.fire(EngineEvent.FOCUS);
    txt_name.text = text;
    txt_name.fire(EngineEvent.INPUT);
    txt_name.fire(EngineEvent.BLUR);
    return txt_name.text;
  });
  expect(written).toEqual(['999', '1', '1', '7']);
  // Set without any event, so the purchase has to check the text itself: it shows a tip, puts back
  // 1 and sends nothing.
  txt_name.text = '-2.5';
  press(page.view.btn_buy);
  expect([popups.tips, txt_name.text, bought()]).toEqual([['请输入数字~'], '1', []]);
  // 20 diamonds do not pay even one, yet the number stays at 1 and not 0, and the page remains
  // open.
  tell((server) => server.SetDiamond(20));
  press(btn_max);
  press(page.view.btn_buy);
  expect([txt_name.text, bought(), page.isOpened]).toEqual(['1', [], true]);
  // The money would pay 3333, so here the bound of 999 decides.
  tell((server) => server.SetDiamond(100_000));
  press(btn_max);
  press(page.view.btn_buy);
  expect([bought(), page.isOpened]).toEqual([[['activity_shop', 4, 999]], false]);
});

test('an item is paid in the money of its price', async () => {
  const { tell, sent, open } = popups;
  // 350 pay three at 100 each; a fourth would need 400.
  tell((server) => server.SetDollar(350));
  const page = await open(PageId.ITEM_TIPS_SY, (opened) => opened.setData(100, 2));
  press(page.view.btn_max);
  expect([page.view.label_price.text, page.view.image_cost.skin]).toEqual(['300', 'ui/icon/item_2.png']);
  press(page.view.btn_buy);
  expect(sent).toEqual([['buy_something', 100, 3, 0]]);
});

test('a box gives what the player has chosen, as often as he has boxes', async () => {
  const { sent, tips, open, answer, root } = popups;
  const page = await open(PageId.BEIBAO_SELECTREWARD, (opened) => opened.setData(123, 4));
  const { list_reward: list, btn_sure, btn_max, btn_less, txt_name } = page.view;
  const choose = (index: number) => list.mouseHandler?.runWith({ type: EngineEvent.CLICK }, index);
  expect([list.x, list.cells.length, btn_less.disabled]).toEqual([46, 3, true]);
  press(btn_sure);
  // The second click on the same reward takes the choice back, so `btn_max` finds none, just as
  // `btn_sure` did before. That makes the two tips.
  choose(1);
  choose(1);
  press(btn_max);
  expect([tips, sent, txt_name.text]).toEqual([Array(2).fill('请先选择兑换道具~'), [], '1']);
  choose(2);
  press(btn_max);
  for (let i = 0; i < 2; i++) press(btn_sure);
  // All 4 boxes are opened for index 2, which the request counts from 1 as 3; the second press
  // adds no request.
  expect(sent).toEqual([['open_select_box', 123, 4, 3]]);
  const clearItem = vi.spyOn(root, 'clearItem').mockReturnValue();
  // The result of another operation must leave the page open; only that of the chosen box closes
  // it and passes the reward on.
  answer('OPRATE_ITEM_USE_SUCCESS', []);
  expect(page.isOpened).toBe(true);
  answer('OPRATE_ITEM_SELECT_BOX_SUCCESS', [1111, 40]);
  expect([clearItem.mock.calls, page.isOpened]).toEqual([[[[1111, 40]]], false]);
});

test('music coins are sold within the limit, and those that came are shown', async () => {
  const { tell, sent, tips, open, answer, root } = popups;
  // A price of 0 is shown as a word and not as a number.
  TemplateStore.data.tb_vip_buy[0].yyb_cost = 0;
  const page = await open(PageId.EXCHANGE_YYB_PAGE);
  const { label_cost, label_limit, btn_buy } = page.view;
  expect([label_cost.text, readable(label_limit.innerHTML)]).toEqual(['免费', '限购:<green 0/4>']);
  // Two presses before the server answers are one request, as `sent` shows below.
  press(btn_buy);
  press(btn_buy);
  tell((server) => server.SetBuyMusicalCoinCount(4));
  expect([label_cost.text, readable(label_limit.innerHTML)]).toEqual(['35', '限购:<red 4/4>']);
  press(btn_buy);
  expect([alertText(), sent]).toEqual([
    '提升至<orange VIP2>，可额外获得<orange 1次>购买次数！',
    [['buy_musical_coin']],
  ]);
  tell((server) => {
    server.SetVip(16);
    server.SetBuyMusicalCoinCount(200);
  });
  press(btn_buy);
  expect(tips).toEqual(['今天的次数已经用完啦']);
  const showReward = vi.spyOn(root.topUnder, 'showReward').mockReturnValue();
  // Unlike the box, this page stays open after its reward, so the player can buy again.
  answer('OPRATE_ITEM_BUY_MUSICAL_COIN_SUCCESS', [2, 500]);
  expect([showReward.mock.calls, page.isOpened]).toEqual([[[[2, 500], null, false]], true]);
});

test('a purchase that must be confirmed needs the money', async () => {
  const { tell, open } = popups;
  const confirm = vi.fn();
  const page = await open(PageId.COMMON_BUY_TIP_PAGE, (opened) =>
    opened.setData('？', [1, 12_000], [104, 3], confirm),
  );
  expect([page.view.label_price.text, page.view.label_num.text]).toEqual(['12000', 'X3']);
  press(page.view.btn_buy);
  expect([confirm.mock.calls, page.isOpened]).toEqual([[], true]);
  // Exactly the price is enough. The callback receives the page, and before this it must not have
  // run at all.
  tell((server) => server.SetDiamond(12_000));
  press(page.view.btn_buy);
  expect([confirm.mock.calls, page.isOpened]).toEqual([[[page]], false]);
});
