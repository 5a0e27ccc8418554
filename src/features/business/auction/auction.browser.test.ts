/*
 * Plays the auction as a player would: changing money into chips, reading the invitation, bidding,
 * buying more chips and leaving. openAuction prepares the player, one member of staff and spies on
 * the dialogs. deal hands out chips and lots, and enterRoom opens the room with them. The tests
 * then alternate taps, imitated answers and stretches of time, and their order matters, because
 * the room reacts differently as time goes on.
 */
import { expect, test, vi } from 'vitest';
import { app } from '../../../core/app';
import { openFeature } from '../../../testing/openFeature';
import { loaded, pass } from '../../../testing/openUi';
import { press } from '../../../testing/press';
import { PageId } from '../../../ui/registry/PageId';
import { STAFF_SELECT, staffChoice } from '../../staff/staffChoice';
import { BusinessMgr } from '../BusinessMgr';
import { pages } from './pages';

const ME = 7;
const DEALER = 4;
const LOTS = [1, 4];
/**
 * The first of the four is the player himself, without a head picture. His three rivals have as
 * many chips as he has.
 */
const members = [`${ME}`, 'r1', 'r2', 'r3'].map((guid, i) => ({
  guid,
  head: i ? `npc_${i}` : '',
  name: `p${guid}`,
  total_price: 2000,
  state: 0,
}));
const lot = (id: number, rest: object = {}) =>
  JSON.stringify({
    id,
    state: 0,
    time: 0,
    final_price: 0,
    fix_price: 100 * id,
    final_guid: '',
    members,
    ...rest,
  });

async function openAuction() {
  const game = await openFeature(pages);
  vi.spyOn(app.network, 'connected', 'get').mockReturnValue(true);
  // Each random draw gives 0.5, which keeps the runs alike.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const alert = vi.spyOn(app.uiRoot, 'alert').mockReturnValue();
  const alertTwo = vi.spyOn(app.uiRoot, 'alertTwo').mockReturnValue();
  const showReward = vi.spyOn(app.uiRoot.topUnder, 'showReward').mockReturnValue();
  game.tell(({ player, staff }) => {
    player.SetCompanyScale(4);
    player.SetBanknote(1e6);
    player.SetDiamond(1000);
    player.SetJetton(0);
    // All twenty slots are emptied, so that lots come from deal alone.
    for (let i = 0; i < 20; i++) player.SetAuctionList(i, '');
    // Staff slots count from 0, so number 4 lies in slot 3.
    staff.SetStaffId(DEALER - 1, DEALER);
    staff.SetStaffLevel(DEALER - 1, 1);
  });
  // Reading empties the list, including requests of other kinds, so a check sees just what was
  // sent since the last one.
  const requests = () => game.sent.splice(0).filter(([name]) => `${name}`.startsWith('auction_'));
  const deal = () =>
    game.tell(({ player }) => {
      player.SetJetton(2000);
      LOTS.forEach((id, i) => void player.SetAuctionList(i, lot(id)));
    });
  const enterRoom = async () => {
    deal();
    const page = await game.open(PageId.BUSINESS_AUCTION_PAGE);
    // Drops whatever was sent up to the opening, so that a test begins with an empty list.
    requests();
    return { page, view: page.view };
  };
  return { ...game, requests, deal, enterRoom, alert, alertTwo, showReward };
}

test('somebody of the department changes money once, and the lots that he is dealt open the room', async () => {
  const { open, requests, deal, tips, root } = await openAuction();
  const { view } = await open(PageId.BUSINESS_AUCTION_CMDH_PAGE);
  expect([view.btn_sure.visible, view.box_tip.visible]).toEqual([false, true]);
  press(view.btn_sure);
  expect(tips).toEqual(['还没选择兑换专员哦~']);
  press(view.box_staff);
  staffChoice.event(STAFF_SELECT, `[${DEALER}]`);
  expect([view.btn_sure.visible, Number(view.txt_chips.text) > 0]).toEqual([true, true]);
  press(view.btn_sure);
  // No answer has come yet, and a second tap must not start a second auction.
  press(view.btn_sure);
  expect(requests()).toEqual([['auction_start', DEALER]]);
  // A brand has changed.
  app.businessMgr.handel.event(BusinessMgr.BUSINESS_CHANGED);
  // The same event tells of brands and of lots, so it must not open the room while there are no
  // lots.
  expect(root.general.isOpened(PageId.BUSINESS_AUCTION_PAGE)).toBe(false);
  // The line is slow.
  pass(5000);
  deal();
  await loaded();
  expect(
    [PageId.BUSINESS_AUCTION_PAGE, PageId.BUSINESS_AUCTION_CMDH_PAGE].map((id) => root.general.isOpened(id)),
  ).toEqual([true, false]);
  root.general.getPage(PageId.BUSINESS_AUCTION_PAGE)!.end();
});

test('the invitation names the player and his host as they are; without one it tells how far it is', async () => {
  const { open, tell, tips, root } = await openAuction();
  tell(({ player }) => player.SetSwbImpact(0));
  const waiting = await open(PageId.BUSINESS_AUCTION_INVITE_PAGE);
  // Even with an impact of 0 the bar keeps a width of 1.
  expect([waiting.view.box_pro.visible, waiting.view.image_pro.width]).toEqual([true, 1]);
  waiting.close();
  tell(({ player, staff }) => {
    // Both names contain markup, which has to appear as escaped text instead of formatting the
    // letter.
    player.SetName('1_1,<b>Bo');
    player.SetPaiMaiRandomName('<i>');
    player.SetSwbImpact(1e6);
    // Empties the only staff slot that was filled, which leads to the tip at the end.
    staff.SetStaffId(DEALER - 1, 0);
  });
  await loaded();
  // The jump in impact has brought up the notice by itself, through chechAuctionInvite, so it is
  // closed before the letter is opened.
  root.general.close(PageId.BUSINESS_AUCTION_INVITE_NOTICE_PAGE);
  const { view } = await open(PageId.BUSINESS_AUCTION_INVITE_PAGE);
  expect(view.txt_name.innerHTML).toContain('&lt;b&gt;Bo');
  expect(view.txt_letter.innerHTML).toContain('【&lt;i&gt;】');
  press(view.btn_go);
  expect(tips).toEqual(['部门没有员工，快去招募吧']);
});

test('a won lot is admired, and everything won is shown once when the auction ends', async () => {
  const { enterRoom, requests, answer, root, showReward } = await openAuction();
  const { page, view } = await enterRoom();
  expect([view.box_show.visible, view.box_pm.visible]).toEqual([true, false]);
  press(view.btn_start);
  expect([view.txt_bid.text, view.btn_bid.label]).toEqual([view.txt_price.text, '出 价']);
  press(view.btn_buy);
  expect([view.view_seat0.txt_bid.text, view.btn_buy.disabled]).toEqual([view.txt_buy.text, true]);
  pass(16);
  pass(16);
  expect(requests()).toEqual([
    ['auction_bid', 1, 0],
    ['auction_bid', 3, 0],
  ]);
  // The guid is the player's own, so this reward belongs to what is shown at the end.
  answer('OPRATE_SWB_AUCTION', { guid: `${ME}`, id: LOTS[0], reward: [100, 8], temp_reward: [100, 8] });
  for (let i = 0; i < 100; i++) pass(16);
  await loaded();
  root.general.close(PageId.BUSINESS_AUCTION_RESULT_PAGE);
  // For the next lot the button works again and the stamp is gone.
  expect([view.btn_buy.disabled, view.image_stamp.alpha]).toEqual([false, 0]);
  press(view.btn_skip);
  for (let i = 0; i < 70; i++) pass(16);
  // The last number is the lot's slot, now 1 for the second lot.
  expect(requests().at(-1)).toEqual(['auction_bid', 3, 1]);
  answer('OPRATE_SWB_AUCTION', { guid: 'r1', id: LOTS[1], reward: [18, 30], temp_reward: [18, 30] });
  // The last answer does not close the room at once. It takes further frames until the page leaves
  // by itself and sends auction_exit.
  expect(page.isOpened).toBe(true);
  for (let i = 0; i < 100; i++) pass(16);
  expect([page.isOpened, requests()]).toEqual([false, [['auction_exit']]]);
  // Just one call, with the player's own 100 and 8. What the rival has won is missing.
  expect(showReward.mock.calls).toEqual([[[100, 8]]]);
});

test('whoever wants to leave is asked, but not when the game itself ends', async () => {
  const { enterRoom, requests, alert } = await openAuction();
  const { page, view } = await enterRoom();
  press(view.btn_close);
  press(view.btn_close);
  // The second tap adds no second question, and the room stays open until there is an answer.
  expect([alert.mock.calls.length, page.isOpened]).toEqual([1, true]);
  // The second argument of alert is the callback, and calling it stands for a yes.
  alert.mock.calls[0][1]!();
  expect([page.isOpened, requests()]).toEqual([false, [['auction_exit']]]);
  const again = await enterRoom();
  press(again.view.btn_start);
  // Unlike the close button, end neither asks nor sends auction_exit. The frames after it would
  // reveal a round that went on without its page.
  again.page.end();
  for (let i = 0; i < 200; i++) pass(16);
  expect([again.page.isOpened, alert.mock.calls.length, requests()]).toEqual([false, 1, []]);
});

test('whoever taps twice to begin bids only with the next tap', async () => {
  const { enterRoom, requests } = await openAuction();
  const { page, view } = await enterRoom();
  press(view.btn_start);
  // This tap follows the start directly and must not count as a bid. After 500 ms the same button
  // does bid.
  press(view.btn_bid);
  pass(500);
  expect(requests()).toEqual([]);
  press(view.btn_bid);
  expect(requests()).toEqual([['auction_bid', 2, 0]]);
  page.end();
});

test('with too few chips more can be bought, once for each tap, as long as there are purchases left', async () => {
  const { enterRoom, requests, alert, alertTwo, tell, root } = await openAuction();
  const { page, view } = await enterRoom();
  press(view.btn_start);
  // One chip does not cover the bid, so the next tap offers more chips through alertTwo.
  tell(({ player }) => player.SetJetton(1));
  pass(500);
  press(view.btn_bid);
  // Calling the fifth argument accepts the offer, which opens the shop.
  alertTwo.mock.calls[0][4]!();
  await loaded();
  const shop = root.general.getPage(PageId.COMMON_EXCHANGE_ITEM_PAGE)!;
  press(shop.view.btn_buy);
  press(shop.view.btn_buy);
  expect(requests()).toEqual([['auction_buy_jetton']]);
  // Imitates the completed purchase: 500 more chips close the shop, and the count of 9 uses up the
  // purchases.
  tell(({ player }) => {
    player.SetJetton(501);
    player.SetJettonCount(9);
  });
  expect(shop.isOpened).toBe(false);
  tell(({ player }) => player.SetJetton(1));
  press(view.btn_bid);
  // With no purchase left, the same shortage leads to a plain alert, and alertTwo stays at its one
  // earlier call.
  expect([alert.mock.calls.length, alertTwo.mock.calls.length]).toEqual([1, 1]);
  page.end();
});
