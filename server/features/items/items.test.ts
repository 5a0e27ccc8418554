/*
 * Sends item requests as a client of a grown company and checks both the replies and what the
 * company owns afterwards. `enter` gives each test a company under a name of its own, with `ask`
 * for requests and `count` for amounts. Most tests note an amount first and compare with it later,
 * so they depend on differences more than on the starting stock. Where a state is hard to reach by
 * requests, they change the company directly.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';

const USE = 2;
const TOUR_TICKET = 108;
const [CHEST, PARTS, TICKET, INCOME, CHOICE, MISSING] = [6507, 603, 174, 618, 123, 9];
/** A tutor whom a grown company lacks. */
const TUTOR = 8;

async function enter(name: string) {
  const client = await enterGrown(name);
  const { company } = client;
  // Once taken off the client `ask` would lose its `this`, so it is bound; the cast keeps its own
  // type.
  const ask = client.ask.bind(client) as TestClient['ask'];
  return { company, ask, count: (item: number) => countOf(company, item) };
}

test('what comes out of an item is counted for each that was used, and never more than there are', async () => {
  const { company, ask, count } = await enter('anna');
  const coins = count(itemIds.coin);
  // Two pieces bring 10,000 together, so 5000 each.
  expect(await ask('item_opt', USE, 121, 2, '')).toEqual(['OPRATE_ITEM_USE_SUCCESS', [itemIds.coin, 10_000]]);
  expect([count(itemIds.coin), count(121)]).toEqual([coins + 10_000, 1]);
  // One piece is left and two are asked for: the request fails as a whole and does not use the
  // one.
  expect(await ask('item_opt', USE, 121, 2, '')).toEqual(['OPRATE_ITEM_COUNT_ERROR', '']);
  expect(await ask('item_opt', USE, INCOME, 2, '')).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [itemIds.banknote, 8 * 60 * company.data.GetBanknoteBenefit()],
  ]);
  // What comes out is one of three items, so only membership can be checked; the amount is fixed
  // at 5.
  const [, [item, amount]] = await ask('item_opt', USE, 122, 1, '');
  expect([[100, 101, 102].includes(item), amount]).toEqual([true, 5]);
  expect(await ask('item_opt', USE, itemIds.training, 1, '')).toEqual(['OPRATE_ITEM_USE_NOT_FUNCTION', '']);
});

test('parts make something when there are enough', async () => {
  const { company, ask, count } = await enter('ben');
  const tickets = count(TICKET);
  // Twenty parts make one ticket, and 23 are left of the 43 that were there.
  expect(await ask('item_opt', USE, PARTS, 20, '')).toEqual(['OPRATE_ITEM_USE_SUCCESS', [TICKET, 1]]);
  expect([count(TICKET), count(PARTS)]).toEqual([tickets + 1, 23]);
  // The number sent counts, not the stock: 23 parts are there, but 19 do not make a ticket.
  expect(await ask('item_opt', USE, PARTS, 19, '')).toEqual(['OPRATE_ITEM_COUNT_ERROR', '']);

  // The contract belongs to an artist the company does not have yet, so the compound brings the
  // artist.
  give(company, [itemIds.artistContract + MISSING, 100]);
  expect(await ask('star_compound', MISSING)).toEqual([
    'OPRATE_RECYCLE_STAR_COMPOUND_SUCCESS',
    [itemIds.artist + MISSING, 1],
  ]);
  // Artists are kept by id from place 0, so number 9 is at place 8.
  expect(company.stars.GetStarId(MISSING - 1)).toBe(MISSING);

  give(company, [itemIds.tutorPart + TUTOR, 80]);
  expect(await ask('tutor_synthesis', TUTOR)).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [itemIds.tutor + TUTOR, 1],
  ]);
  // The tutor is there by now; the request gets an empty reply, and the 40 parts counted below
  // stay.
  expect(await ask('tutor_synthesis', TUTOR)).toEqual([]);
  expect([company.tutors.GetTutorId(TUTOR - 1), count(itemIds.tutorPart + TUTOR)]).toEqual([TUTOR, 40]);
});

test('an offered chest has its price, and ends', async () => {
  const { company, ask, count } = await enter('carl');
  give(company, [CHEST, 1]);
  const diamonds = count(itemIds.diamond);
  expect((await ask('item_opt', USE, CHEST, 1, ''))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  // Opening costs 120 diamonds, and the chest is still there afterwards.
  expect([count(itemIds.diamond), count(CHEST)]).toEqual([diamonds - 120, 1]);
  // The test does not know where the chest lies, so it lets the first 100 places run out; 1 is a
  // time long past.
  for (let place = 0; place < 100; place++) company.items.SetFailTime(place, 1);
  expect((await ask('item_opt', USE, CHEST, 1, ''))[0]).toBe('OPRATE_ITEM_USE_NOT_FUNCTION');
});

test('out of some boxes comes what the player has chosen', async () => {
  const { ask, count } = await enter('dora');
  const parts = count(1110);
  expect(await ask('open_select_box', CHOICE, 2, 2)).toEqual(['OPRATE_ITEM_SELECT_BOX_SUCCESS', [1110, 20]]);
  expect([count(1110), count(CHOICE)]).toEqual([parts + 20, 1]);
  // The first number is how many to open. Only one box is left, so two are refused whatever the
  // choice is.
  expect(await ask('open_select_box', CHOICE, 2, 1)).toEqual(['OPRATE_ITEM_COUNT_ERROR', '']);
});

test('a gift code brings its gift once', async () => {
  const { ask, count } = await enter('emil');
  const diamonds = count(itemIds.diamond);
  expect((await ask('cdkey_award', 'MUSIC666'))[0]).toBe('OPRATE_CD_KEY_SUCCESS');
  expect(count(itemIds.diamond)).toBe(diamonds + 200);
  // The first code has just been used. `toString` is a name that plain objects inherit, so a
  // lookup must not take it for a code.
  for (const [code, why] of Object.entries({ MUSIC666: 7, SPRING2020: 5, toString: 1 }))
    expect(await ask('cdkey_award', code)).toEqual(['OPRATE_CD_KEY_FAIL_KEY_ERROR', why]);
});

test('diamonds for money come doubled once, and raise the VIP level', async () => {
  const { company, ask, count } = await enter('fred');
  const diamonds = count(itemIds.diamond);
  // No order can be made for 99, while 4 is accepted.
  expect((await ask('recharge', 99, ''))[0]).toBe('OPRATE_RECHARGE_ORDER_FAIL');
  expect((await ask('recharge', 4, ''))[0]).toBe('OPRATE_RECHARGE_ORDER_SUCCESS');
  // Orders the same recharge a second time, by command.
  expect((await ask('gm_command', '@充值 4 '))[0]).toBe('OPRATE_RECHARGE_ORDER_SUCCESS');
  // The first purchase is doubled and the second is not: 2 * 980 + 980 = 3 * 980. The diamonds may
  // come after the reply, so the count is asked until it fits.
  await expect.poll(() => count(itemIds.diamond), { timeout: 3000 }).toBe(diamonds + 3 * 980);
  expect([company.data.GetVip(), company.data.GetVipJiFen()]).toEqual([10, 3460]);
});

test('banknotes are sold as often a day as the VIP level allows', async () => {
  const { company, ask, count } = await enter('hugo');
  const { data } = company;
  const notes = count(itemIds.banknote);
  // Two more tries than the limit of this company allows; only ten are counted.
  for (let i = 0; i < 12; i++) await ask('zs_to_jb');
  expect(data.GetZsToJbCount()).toBe(10);
  // Ten sales at 4 * 60 times the benefit make 40 * 60.
  expect(count(itemIds.banknote)).toBe(notes + 40 * 60 * data.GetBanknoteBenefit());
  const [pens, tickets] = [count(itemIds.pen), count(TOUR_TICKET)];
  // Type 4 brings 50 pens and type 5 brings 5 tour tickets; each raises a count of its own.
  for (const type of [4, 5]) await ask('buy_add_timer', type, 0);
  expect([count(itemIds.pen) - pens, count(TOUR_TICKET) - tickets]).toEqual([50, 5]);
  expect([data.GetBuyPenCount(), data.GetTrainTicketBuy()]).toEqual([1, 1]);
  const { vip_level, vip_qzb, xy_buynumber_1, xy_buynumber_2 } = TemplateStore.data.tb_vip.at(-1)!;
  // Sets the level directly to that of the last row, whose columns hold the limits expected below.
  data.SetVip(vip_level);
  // Twelve tries of each type are enough to reach the limits. The counts include the purchase of
  // types 4 and 5 made above.
  for (const type of [4, 5, 6]) for (let i = 0; i < 12; i++) await ask('buy_add_timer', type, 0);
  expect([data.GetBuyPenCount(), data.GetTrainTicketBuy(), data.GetPlaneTicketBuy()]).toEqual([
    vip_qzb.length,
    xy_buynumber_1,
    xy_buynumber_2,
  ]);
});

test('music coins are sold a few times a day, and some things at a price of their own', async () => {
  const { ask, count } = await enter('ida');
  const [coins, notes] = [count(itemIds.coin), count(itemIds.training)];
  const told = [];
  // A sale is answered with two values and a refusal with none, so the lengths show that the
  // twelfth try fails.
  for (let i = 0; i < 12; i++) told.push((await ask('buy_musical_coin')).length);
  expect(told).toEqual([...Array(11).fill(2), 0]);
  // Only a lower bound is checked: the eleven sales bring more than 2500 each on average.
  expect(count(itemIds.coin)).toBeGreaterThan(coins + 11 * 2500);
  expect(await ask('buy_something', itemIds.training, 3, 0)).toEqual([
    'OPRATE_ITEM_USE_SUCCESS',
    [itemIds.training, 3],
  ]);
  // Refused are an item that is not sold this way, an amount of 0, and 4e9, which is more than a
  // signed 32-bit number holds.
  for (const [item, amount] of [
    [itemIds.diamond, 1],
    [itemIds.training, 0],
    [itemIds.training, 4e9],
  ])
    expect(await ask('buy_something', item, amount, 0)).toEqual([]);
  // Only the three bought above have arrived; the refused requests added nothing.
  expect(count(itemIds.training)).toBe(notes + 3);
});

test('the gift of a VIP level comes once, and not before the level', async () => {
  const { company, ask, count } = await enter('gina');
  const diamonds = count(itemIds.diamond);
  expect((await ask('vip_award', 2))[0]).toBe('OPRATE_ITEM_VIP_AWARD');
  // Level 2 has been claimed already, 12 is not reached, and 0 is no level with a gift.
  for (const level of [2, 12, 0]) expect(await ask('vip_award', level)).toEqual([]);
  await ask('vip_award', 1);
  // Compared after both gifts, so this is the balance of what they cost and bring in diamonds.
  expect(count(itemIds.diamond)).toBe(diamonds - 60);
  // The bit of a level is one below it: bits 0 and 1 are set, bit 11 is not.
  expect([1, 2, 12].map((level) => company.data.GetVipAwardBit(level - 1))).toEqual([true, true, false]);
});
