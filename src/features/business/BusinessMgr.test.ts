/*
 * Runs BusinessMgr on a few small tables and checks what it derives from the player's fields:
 * endorsements, rewards, contracts, invitations and lots. Each test starts with a fresh game and
 * manager. game.tell changes fields, and the manager's watchers have reacted by the time the next
 * line reads a result.
 */
import { beforeEach, expect, test } from 'vitest';
import { priceOf } from '../../core/pairs';
import { TemplateStore } from '../../templates/TemplateStore';
import { enterGame } from '../../testing/enterGame';
import { PageId } from '../../ui/registry/PageId';
import { SystemId } from '../../ui/registry/SystemId';
import { StaffMgr } from '../staff/StaffMgr';
import { BusinessMgr } from './BusinessMgr';

const [CONTRACT, COIN, PEN] = [32, 2, 18];
const RESERVE = PageId.BUSINESS_CONTRACT_RESERVE_PAGE;
const { SYS_TUIGUANG, SYS_SHANGWU_JP } = SystemId;
/**
 * Three slots for endorsements, room for 20 contracts, 5 contracts for a search, and an impact of
 * 100 for the auction are the limits that the tests walk up to.
 */
const settings = {
  id: 1,
  position: 3,
  cost: [CONTRACT, 5],
  max_swht: 20,
  lmpact: 100,
  convert_count: 3,
  auction_staff: [50, 100, 200],
  auction_staff_pro: [60, 100, 150],
  scope: [50],
};
const company = { id: 1, cost_gold: 100, gold_award: 1005, bumen_nengli: [0, 10, 20, 30, 40] };
const goods = [
  { id: 1, init: 50, add: 10, fixed: 200, tupe: 1, quality: 2 },
  { id: 2, init: 20, add: 10, fixed: 200, tupe: 0, quality: 1 },
];
const tables = {
  tb_business_config: [settings],
  tb_business: [
    { id: 1, award: [] },
    { id: 2, gold_award: 50, award: [PEN, 4] },
  ],
  tb_qiye_zonghe: [company],
  tb_qiye_auction: [{ id: 1, staff_ability: 100, chaopiao: 999, jetton: 101, prices: [10, 25] }],
  tb_auction_goods: goods,
  tb_number_award: [
    { id: 1, need: 1 },
    { id: 2, need: 3 },
  ],
  tb_item: [{ id: CONTRACT, type: 0 }],
  tb_staff: [{ id: 1, skill: [1, 2] }],
  // He is twice as able in the business department, and half as many chips come on top.
  tb_staff_skill: [
    { id: 1, type: StaffMgr.STAFF_SKILL_ZS, effect: 100 },
    { id: 2, type: StaffMgr.STAFF_SKILL_SW_CM, effect: 50 },
  ],
};

let game: ReturnType<typeof enterGame>;
let business: BusinessMgr;
/**
 * The stub reads this object at each call, so a test can change the policy after the manager has
 * been built.
 */
const policy = { add: 0 };
beforeEach(() => {
  policy.add = 0;
  game = enterGame(tables, { qiyeMgr: { getPolicyAdd: () => policy.add } });
  // Scale 1 selects the only rows of tb_qiye_zonghe and tb_qiye_auction.
  game.tell(({ player }) => player.SetCompanyScale(1));
  business = new BusinessMgr();
  business.init();
});

const put = (slot: number, rest: object) =>
  game.tell(({ player }) => player.SetSwbList(slot, JSON.stringify({ id: 1, ...rest })));

test('endorsements keep their slots, and whatever is no endorsement is none', () => {
  expect([business.brand, business.brandList, business.checkBusinessRed()]).toEqual([null, [], false]);
  put(0, { end_time: game.now.serverTimeBys + 60 });
  put(2, { end_time: game.now.serverTimeBys + 90 });
  // Slot 5 lies beyond the three places of the settings, so its long past end must not light a red
  // dot.
  put(5, { end_time: 1 });
  game.tell(({ player }) => {
    // Neither broken text nor an array is taken for data: the slot is skipped, and the brand stays
    // null.
    player.SetSwbList(1, '{broken');
    player.SetSwbSearchInfo('[1]');
  });
  expect([business.brandList.map(({ index }) => index), business.brand]).toEqual([[0, 2], null]);
  expect(business.checkHudRed()).toBe(false);
  // The endorsement ending at 60 is now over while the one at 90 still runs. One is enough for the
  // dot.
  game.now.serverTimeBys += 61;
  expect(business.checkHudRed()).toBe(true);
  game.closed.add(SYS_TUIGUANG);
  expect([business.checkHudRed(), business.checkClickRed()]).toEqual([false, false]);
});

test('a policy adds to the coins alone', () => {
  // 50 per cent of 1005 is 502.5, cut to 502. The coins follow the fixed award.
  expect(business.getWcReward(2)).toEqual([PEN, 4, COIN, 502]);
  policy.add = 10;
  expect(business.getWcReward(2)).toEqual([PEN, 4, COIN, 552]);
  expect(business.getWcReward(9)).toEqual([]);
});

test('the player hears of contracts that he has gained, not of those that he has spent', () => {
  const hold = (count: number) => game.tell(({ player }) => player.SetShangWuHeTong(count));
  const { general } = game.uiRoot;
  hold(10);
  // The first check remembers the 10 contracts, so the second finds nothing new.
  expect([business.checkShowContract(), business.checkShowContract()]).toEqual([true, false]);
  hold(7);
  // Spending has lowered the known number from 10 to 7, so 9 is a gain again.
  hold(9);
  expect([business.checkShowContract(true), general.getPage(RESERVE)?.data]).toEqual([true, [true, 7]]);
  hold(12);
  general.close(RESERVE);
  // The page was opened for 9 contracts, so no more than 9 are remembered, and 12 still counts as
  // a gain.
  expect(business.checkShowContract()).toBe(true);
  expect([business.isMaxContract(), business.checkSeekRed()]).toEqual([false, true]);
  hold(20);
  expect(business.isMaxContract()).toBe(true);
  game.closed.add(SYS_TUIGUANG);
  // Unlike isMaxContract, checkSeekRed does not ask whether the system is open.
  expect([business.isMaxContract(), business.checkSeekRed()]).toEqual([false, true]);
});

test('a well-known company is invited, once the player has seen what has made it known', () => {
  const { general } = game.uiRoot;
  const invitation = () => general.getPage(PageId.BUSINESS_AUCTION_INVITE_NOTICE_PAGE);
  const impact = (value: number) => game.tell(({ player }) => player.SetSwbImpact(value));
  general.open(PageId.BUSINESS_MAIN_PAGE);
  impact(99);
  // The hold notes the impact of 99 and keeps back the invitation that 100 would bring at once.
  const letIn = business.holdInvite();
  impact(100);
  expect([invitation(), business.isJoinAuction()]).toEqual([undefined, true]);
  letIn();
  expect([!!invitation(), general.getPage(PageId.BUSINESS_MAIN_PAGE)]).toEqual([true, undefined]);
  invitation()!.close();
  // The impact has not changed during this hold, so its release does not invite a second time.
  business.holdInvite()();
  expect(invitation()).toBeUndefined();
  impact(101);
  expect(invitation()).toBeDefined();
  game.closed.add(SYS_SHANGWU_JP);
  expect(business.isJoinAuction()).toBe(false);
});

test('lots are sorted by their first bid, and unknown ones are left out', () => {
  const lot = (slot: number, id: number, fix_price: number) =>
    game.tell(({ player }) =>
      player.SetAuctionList(slot, JSON.stringify({ id, fix_price, members: [null] })),
    );
  lot(0, 1, 100);
  lot(1, 99, 1);
  lot(2, 2, 250);
  lot(4, 2, 100);
  // Slot 4 opens at 20 per cent of 100, which is 20. Slots 0 and 2 both open at 50 and keep their
  // order.
  expect(business.goodsList.map(({ index }) => index)).toEqual([4, 0, 2]);
  // Of 105, 10 per cent is 10.5 and 50 per cent is 52.5, both cut. Kind 3 has no column and gives
  // 0.
  expect([0, 1, 2, 3].map((kind) => business.getGoodsPriceById(1, 105, kind))).toEqual([10, 210, 52, 0]);
  expect([1, 2, 99].map((id) => business.getGoodsChangeById(id))).toEqual([12.5, 0, 0]);
  // Two lots share the id 2. The search follows the sorted list, so the cheaper one in slot 4 is
  // found.
  expect([business.getGoodsById(2)?.index, business.getGoodsById(99)]).toEqual([4, null]);
});

// The skill doubles the ability: 49 becomes 98 and stays below the staff_ability of 100, while 50
// reaches it exactly.
test.each([
  [24, 60],
  [49, 60],
  [50, 100],
  [2500, 150],
])('somebody of ability %i changes %i per cent of the usual money, with skills for it', (ability, share) => {
  TemplateStore.getStaffTempById(1)!.ability = ability;
  game.tell(({ staff }) => staff.SetStaffId(0, 1));
  // Chips are cut twice, and it shows: at 150 per cent, 101 becomes 151 and then 226, where a
  // single cut would give 227.
  expect(business.getExchangeData(1)).toEqual({
    cost: [19, Math.floor((999 * share) / 100)],
    jetton: [33, Math.floor(1.5 * Math.floor((101 * share) / 100))],
  });
  expect(business.getExchangeData(7).cost).toBeUndefined();
});

test('the last price covers whatever takes longer', () => {
  const prices = [30, 20, 120, 50];
  expect([1, 30, 31, 200].map((minutes) => priceOf(minutes, prices))).toEqual([20, 20, 50, 50]);
  expect(priceOf(5, [])).toBe(0);
});

test('whoever has left hears nothing more', () => {
  business.isClick = true;
  expect(business.checkClickRed()).toBe(false);
  const told: string[] = [];
  business.handel.on(BusinessMgr.BUSINESS_CHANGED, null, () => told.push('changed'));
  business.dispose();
  put(0, { end_time: 1 });
  expect(told).toEqual([]);
});
