/*
 * Drives the business pages with a scripted server: a test writes player data or answers, presses
 * buttons, moves the clock, and checks the requests sent and the state of the views. The function
 * openBusiness sets up the feature, the player and the spies, and returns the helpers that share
 * them. Requests are taken out of one log as they are read, so a check sees only what was sent
 * since the previous reading.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../core/app';
import { TemplateStore } from '../../templates/TemplateStore';
import { openFeature } from '../../testing/openFeature';
import { loaded, pass } from '../../testing/openUi';
import { press } from '../../testing/press';
import { PageId } from '../../ui/registry/PageId';
import { pages as rewards } from '../../ui/rewards/pages';
import { pages } from './pages';
import type { EndorseContractRow } from './window/EndorseContractRow';

const { BUSINESS_MAIN_PAGE: WINDOW, BUSINESS_ANI_PAGE: SEARCH, BUSINESS_SEEK_PAGE: OFFER } = PageId;
const [FOUND, ACCEPTED] = [0, 1];
const VIP = 6;
const COIN = 2;
/** Of quality 2. */
const BRAND = 1;

async function openBusiness(tab = 0) {
  // A plain object whose update does nothing, so a test moves the server's time, in seconds, by
  // assigning to it.
  const sync = { serverTimeBys: 1_700_000_000, init() {}, dispose() {}, update() {} };
  const game = await openFeature(pages, { sync }, rewards);
  const { uiRoot } = app;
  const alert = vi.spyOn(uiRoot, 'alert').mockReturnValue();
  vi.spyOn(Math, 'random').mockReturnValue(0);
  game.tell(({ player }) => {
    player.SetCompanyScale(1);
    player.SetVip(VIP);
    player.SetBanknote(1e6);
    player.SetDiamond(1000);
    player.SetShangWuHeTong(5);
  });
  const find = (state: number, exp = 0) =>
    game.tell(({ player }) =>
      player.SetSwbSearchInfo(JSON.stringify({ id: BRAND, name: 'B', title: '', star_id: 2, exp, state })),
    );
  const market = (slot: number, rest: number) =>
    game.tell(({ player }) => {
      const end_time = sync.serverTimeBys + rest;
      player.SetSwbList(slot, JSON.stringify({ id: BRAND, name: `B${slot}`, star_id: 2, end_time }));
    });
  const open = async () => {
    const page = await game.open(WINDOW, (opened) => opened.setData(tab));
    pass(100);
    return page.view;
  };
  const page = <Id extends number>(id: Id) => uiRoot.general.getPage(id);
  // Reading empties the log; requests whose name does not begin with swb are dropped with it.
  const requests = () => game.sent.splice(0).filter(([name]) => `${name}`.startsWith('swb'));
  return { ...game, sync, alert, find, market, open, page, requests };
}

/** The search takes up to three seconds. */
async function search(): Promise<void> {
  // A little more than three seconds, so the search has run out before the page that follows it is
  // awaited.
  pass(3100);
  await loaded();
}

test('a brand that is found is offered after a search, and taken once', async () => {
  const { open, find, page, requests, tell, alert } = await openBusiness();
  const view = await open();
  expect([view.box_seek.visible, view.txt_have.text]).toEqual([true, '已拥有合同：5/90000']);
  press(view.btn_seek);
  press(view.btn_seek);
  expect(requests()).toEqual([['swb_search', 0]]);
  find(FOUND);
  await loaded();
  expect([view.box_seek.visible, !!page(SEARCH), page(OFFER)]).toEqual([false, true, undefined]);
  await search();
  const offer = page(OFFER)!.view;
  expect([page(SEARCH), offer.view_brand.txt_brand.text]).toEqual([undefined, 'B']);
  press(offer.btn_accept);
  press(offer.btn_accept);
  // After 3100 ms without an answer the button sends again, so three presses make two requests.
  pass(3100);
  press(offer.btn_accept);
  expect(requests()).toEqual([['swb_collect'], ['swb_collect']]);
  find(ACCEPTED);
  expect([page(OFFER), view.box_train.visible, view.txt_pro.text]).toEqual([undefined, true, '0%']);

  // One contract fewer than at the start: the press brings an alert in place of a request.
  tell(({ player }) => {
    player.SetSwbSearchInfo('');
    player.SetShangWuHeTong(4);
  });
  press(view.btn_seek);
  expect([requests(), alert.mock.calls[0][2]]).toEqual([[], '前往获取']);
});

test('another brand can be looked for; without an answer the old one comes back; leaving it closes the department', async () => {
  const { open, find, page, requests } = await openBusiness();
  find(FOUND);
  await open();
  await loaded();
  await search();
  press(page(OFFER)!.view.btn_seek);
  expect([requests(), page(OFFER), !!page(WINDOW)]).toEqual([[['swb_search', 1]], undefined, true]);
  // No answer comes this time, and the player's record still holds the brand found before, so it
  // is searched for and offered again.
  pass(3100);
  await loaded();
  await search();
  press(page(OFFER)!.view.btn_close);
  expect([page(OFFER), page(WINDOW)]).toEqual([undefined, undefined]);
});

test('the budget is added by itself until the brand is ready, and no further', async () => {
  const { open, find, requests, answer } = await openBusiness();
  // The row has the id 2, like the star_id that find writes, so half of its need_exp shows as 50%.
  const need = TemplateStore.getBusinessTempById(2)!.need_exp;
  find(ACCEPTED);
  const view = await open();
  press(view.box_check);
  press(view.btn_add);
  press(view.btn_add);
  expect(requests()).toEqual([['swb_packaging']]);
  answer('OPRATE_SWB_PACKAGING', { cur: need / 2, rate: 2 });
  find(ACCEPTED, need / 2);
  expect(view.image_crit.visible).toBe(true);
  // 350 ms are enough for the crit image to go and for the next request to leave without a press.
  pass(350);
  expect([view.image_crit.visible, view.txt_pro.text, view.pro.value]).toEqual([false, '50%', 0.5]);
  expect(requests()).toEqual([['swb_packaging']]);
  // The full amount ends the repetition: a further second brings no request.
  answer('OPRATE_SWB_PACKAGING', { cur: need, rate: 1 });
  find(ACCEPTED, need);
  pass(1000);
  expect([requests(), view.box_input.visible, view.image_crit.visible]).toEqual([[], true, false]);
});

test('the reward of an endorsement comes before the invitation that it brings', async () => {
  const { open, find, page, requests, answer, tell, tips, market } = await openBusiness();
  const { business_times } = TemplateStore.getVipTempById(VIP)!;
  const { topUnder } = app.uiRoot;
  const showReward = vi.spyOn(topUnder, 'showReward');
  const invite = vi.spyOn(app.businessMgr, 'isJoinAuction');
  find(ACCEPTED, 1e6);
  const view = await open();
  // Two obstacles are tried one after the other: first the count is at the VIP row's
  // business_times, then it is reset and five endorsements fill the slots. Emptying slot 2 lets
  // the press through.
  tell(({ player }) => player.SetSwbSearchCount(business_times));
  press(view.btn_input);
  tell(({ player }) => player.SetSwbSearchCount(0));
  for (const slot of [0, 1, 2, 3, 4]) market(slot, 60);
  press(view.btn_input);
  expect([tips, requests()]).toEqual([['完成次数不足~', '当前项目存储数量已满，请先领取奖励~'], []]);
  tell(({ player }) => player.SetSwbList(2, ''));
  press(view.btn_input);
  press(view.btn_input);
  expect(requests()).toEqual([['swb_popularize']]);
  tell(({ player }) => {
    player.SetSwbSearchInfo('');
    player.SetSwbImpact(1e4);
  });
  answer('OPRATE_SWB_POPULARIZE', [COIN, 5]);
  // The invitation is not asked for while the reward is open; closing the reward triggers it and
  // shuts the window.
  expect([showReward.mock.calls[0][0], invite.mock.calls, !!page(WINDOW)]).toEqual([[COIN, 5], [], true]);
  topUnder.close(PageId.COMMON_REWARD_PAGE);
  expect([invite.mock.calls.length, page(WINDOW)]).toEqual([1, undefined]);
});

test('an endorsement is ended and collected by its slot, wherever it stands by then', async () => {
  const { open, market, page, requests, sync, tell, tips } = await openBusiness(1);
  market(0, 30);
  market(3, 61);
  const view = await open();
  const rows = () => (view.list.cells as readonly EndorseContractRow[]).map((cell) => cell.view);
  const [first, second] = rows();
  expect([first.txt_time.text, second.txt_time.text]).toEqual(['00:00:30', '00:01:01']);
  press(second.btn_jiasu);
  await loaded();
  const { accelerate_cost } = TemplateStore.getBusiness_configTempById(1)!;
  expect(page(PageId.BUSINESS_TIP2_PAGE)!.view.label_price.text).toBe(`${accelerate_cost[1]}`);
  // Clearing slot 0 moves slot 3 to the first row while the dialog is open; the request still
  // names slot 3, not a row.
  tell(({ player }) => player.SetSwbList(0, ''));
  press(page(PageId.BUSINESS_TIP2_PAGE)!.view.btn_receive);
  expect(requests()).toEqual([['swb_rapid', 3]]);

  press(rows()[0].btn_jiasu);
  await loaded();
  // 62 seconds outlast the 61 of slot 3, so the open dialog meets a finished endorsement: a tip,
  // no swb_rapid, and the reward can be asked for.
  sync.serverTimeBys += 62;
  pass(1000);
  press(page(PageId.BUSINESS_TIP2_PAGE)!.view.btn_receive);
  expect(tips).toEqual(['投放已完成~']);
  press(rows()[0].btn_lingqu);
  expect(requests()).toEqual([['swb_reward', 3]]);
});

test('presents are claimed once they are reached, and show before what is in them', async () => {
  const { open, requests, tell } = await openBusiness(1);
  // With a count of 3 the first three presents are within reach and the fourth is not.
  tell(({ player }) => player.SetSwbSearchCount(3));
  const view = await open();
  const presents = [0, 1, 2, 3].map((i) => view[`image_reward${i}`]);
  const [chest, , thing, locked] = presents;
  expect(presents.map(({ wei }) => wei.isPlaying)).toEqual([true, true, true, false]);
  press(chest);
  press(thing);
  expect([requests(), view.view_yl.visible]).toEqual([
    [
      ['swb_count_reward', 0],
      ['swb_count_reward', 2],
    ],
    false,
  ]);
  // A press on a present out of reach opens the preview and sends nothing.
  press(locked);
  expect(view.view_yl.visible).toBe(true);
  press(locked);
  tell(({ player }) => player.SetSwbRewardFlag(2, true));
  expect([requests(), view.view_yl.visible, thing.image_icon.gray, thing.wei.isPlaying]).toEqual([
    [],
    false,
    true,
    false,
  ]);
});

test('the player sees how his contracts have grown, and where they are needed once there are too many', async () => {
  const { tell } = await openBusiness();
  // Called first while the player has 5 contracts; the page later goes from that 5 to the new 9.
  app.businessMgr.checkShowContract();
  const grow = async (count: number) => {
    tell(({ player }) => player.SetShangWuHeTong(count));
    app.businessMgr.checkShowContract(true);
    await loaded();
    return app.uiRoot.general.getPage(PageId.BUSINESS_CONTRACT_RESERVE_PAGE)!;
  };
  const page = await grow(9);
  expect(page.view.txt_count.text).toBe('X5');
  pass(600);
  expect([page.view.txt_count.text, page.view.btn_sure.visible]).toEqual(['X9', false]);
  page.close();
  // 90000 is the second number of the text 5/90000 in the first test; at that count the button
  // shows.
  expect((await grow(90_000)).view.btn_sure.visible).toBe(true);
});
