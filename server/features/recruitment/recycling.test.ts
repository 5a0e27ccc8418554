/*
 * Checks what comes back when parts, equipment, artists, tutors and staff are given up, and then
 * the contract shop, searches and tours. Most tests work out the refund beforehand, note what the
 * player holds, send the message and compare. Refused requests are expected to answer with an
 * empty list. Several requests are sent twice, to show that nothing is paid or given back a second
 * time.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import {
  partsExchange,
  resetFee,
  spentOn,
  staffRefund,
} from '../../../src/features/recruitment/recycling/refunds';
import { addPiece, pieceAt } from '../../game/equipment';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';

const { diamond, file, artistContract, searchTicket, worldTicket } = itemIds;
const ARTIST = 15;
const PART = artistContract + ARTIST;

/** What the player has of some things. */
const held = ({ company }: TestClient, items: readonly number[]) =>
  items.map((item) => countOf(company, item));
/**
 * Lists of things are flat, with each item followed by its number: [7, 3, 9, 1] splits into the
 * items [7, 9] and the counts [3, 1].
 */
const itemsOf = (list: readonly number[]) => list.filter((_, i) => i % 2 === 0);
const countsOf = (list: readonly number[]) => list.filter((_, i) => i % 2 === 1);
/** What the player has once he got a list. */
const after = (before: readonly number[], list: readonly number[]) =>
  before.map((count, i) => count + countsOf(list)[i]);

test('parts become what the page has shown, and never more of them than there are', async () => {
  const player = await enterGrown('parts');
  const { company } = player;
  const parts = countOf(company, PART);
  const { fee, rewards } = partsExchange([PART, parts]);
  // Diamonds and parts stand first, then the rewards in their own order; that is why the rewards
  // are compared from place 2 on.
  const before = held(player, [diamond, PART, ...itemsOf(rewards)]);
  // Too many at once, too many over two entries, a negative number, none, a missing number,
  // something that is no part, an empty list, and a fraction.
  for (const wish of [
    [PART, parts + 1],
    [PART, parts, PART, 1],
    [PART, -1],
    [PART, 0],
    [PART],
    [diamond, 5],
    [],
    [PART, 1.5],
  ])
    expect(await player.ask('star_recycle', JSON.stringify(wish))).toEqual([]);
  expect(held(player, [diamond, PART, ...itemsOf(rewards)])).toEqual(before);
  // The second tap of a double one finds nothing left.
  const all = JSON.stringify([PART, parts]);
  // call does not wait for an answer, so the second request follows at once. The fee and the
  // rewards must show up only once below.
  player.call('star_recycle', all);
  await player.ask('star_recycle', all);
  expect(held(player, [diamond, PART])).toEqual([before[0] - fee, 0]);
  expect(held(player, itemsOf(rewards))).toEqual(after(before.slice(2), rewards));
});

test('pieces give back what went into them, unless somebody wears one or it is named twice', async () => {
  const player = await enterGrown('pieces');
  const { company } = player;
  const [first, second] = [addPiece(company, 4), addPiece(company, 4)];
  give(company, [itemIds.crystal, 500, itemIds.coin, 100_000]);
  // Belongs to a piece that the artist wears, which must not be taken apart.
  const worn = company.stars.GetStarEquipIndex(ARTIST - 1, 0);
  // Noted after the gifts and before the upgrade, so that the end of the test can ask for exactly
  // this number again.
  const start = held(player, [itemIds.coin]);
  await player.ask('star_equip_qh', 0, first, '');
  // Makes sure that the upgrade did cost coins; otherwise getting them all back would prove
  // nothing.
  expect(held(player, [itemIds.coin])).not.toEqual(start);
  for (const wish of [[first, first], [first, worn], [first, 9999], [0], []])
    expect(await player.ask('equip_recycle', JSON.stringify(wish))).toEqual([]);
  // Still there and still at level 2, so the refused lists, some of which name this piece, have
  // taken nothing from it.
  expect(pieceAt(company, first)?.level).toBe(2);
  const [name] = await player.ask('equip_recycle', JSON.stringify([first, second]));
  expect([name, pieceAt(company, first), pieceAt(company, second)]).toEqual([
    'OPRATE_RECYCLE_EQUIP_RECYCLE_SUCCESS',
    undefined,
    undefined,
  ]);
  expect(held(player, [itemIds.coin])).toEqual(start);
});

test('an artist begins anew and everything that trained him comes back, once', async () => {
  const player = await enterGrown('artist');
  const { company } = player;
  await player.ask('star_xunlian', 0, ARTIST);
  // Worked out before the reset, since afterwards the artist is back at level 1 and stage 0.
  const refund = spentOn(company.stars.GetStarSubItem(ARTIST - 1));
  const fee = resetFee(TemplateStore.getArtistTempById(ARTIST)!.quality);
  const before = held(player, itemsOf(refund));
  const diamonds = countOf(company, diamond);
  player.call('star_transter', ARTIST, ARTIST);
  await player.ask('star_transter', ARTIST, ARTIST);
  expect(held(player, [...itemsOf(refund), diamond])).toEqual([...after(before, refund), diamonds - fee]);
  expect([company.stars.GetStarLv(ARTIST - 1), company.stars.GetStarStage(ARTIST - 1)]).toEqual([1, 0]);
});

test('a tutor gives back what he has learned with, as the server said before, and what he can wear no more', async () => {
  const player = await enterGrown('tutor');
  const { company } = player;
  const TUTOR = 5;
  // With 0 as the last number the server only tells what would come back; with 1 it does it. The
  // level checked next shows that asking has changed nothing.
  const [, refund] = (await player.ask('tutor_recycle', TUTOR, 0)) as [string, number[]];
  expect(company.tutors.GetTutorLv(TUTOR - 1)).toBeGreaterThan(1);
  const before = held(player, itemsOf(refund));
  await player.ask('tutor_recycle', TUTOR, 1);
  expect(held(player, itemsOf(refund))).toEqual(after(before, refund));
  // A tutor who has just been reset has nothing left to give back.
  expect(await player.ask('tutor_recycle', TUTOR, 1)).toEqual([]);
  expect([company.tutors.GetTutorLv(TUTOR - 1), company.tutors.GetTutorStarLv(TUTOR - 1)]).toEqual([1, 1]);
  const worn = [1, 2, 3].map((place) => company.tutors.GetTutorWearCangPin(TUTOR - 1, place));
  expect(worn).toEqual([0, 0, 0]);
});

// Level 3 was reached by paying for levels 1 and 2, and star 2 by paying for star 1. Levels cost
// the same item as the second part of the star's price, so the sums are added up in the fourth
// number instead of making an entry of their own.
test('staff: levels and stars are given back, by ascending ids', () => {
  const [one, two] = [1, 2].map((level) => TemplateStore.getStaff_lvTempSort(level, 4)!.cost[1]);
  const star = TemplateStore.getStaff_StarTempSort(1, 4)!.cost;
  expect(staffRefund({ lv: 3, star: 2, quality: 4 })).toEqual([
    star[0],
    star[1],
    star[2],
    star[3] + one + two,
  ]);
  expect(staffRefund({ lv: 1, star: 1, quality: 4 })).toEqual([]);
});

test('the contract shop sells each offer once, for parts', async () => {
  const player = await enterGrown('contracts');
  const { company, data } = player;
  const offer = JSON.parse(data.GetHeTongShop())[2];
  // Exactly the price of one offer, so the purchase leaves 0 files. The second attempt and the
  // place 99, where there is no offer, must change nothing.
  company.data.SetHeTongMoney(offer.price);
  const before = countOf(company, offer.id);
  for (let i = 0; i < 2; i++) await player.ask('hetong_shop', 1, 2);
  await player.ask('hetong_shop', 1, 99);
  expect([JSON.parse(data.GetHeTongShop())[2].state, ...held(player, [file, offer.id])]).toEqual([
    1,
    0,
    before + offer.count,
  ]);
  const diamonds = data.GetDiamond();
  await player.ask('hetong_shop', 0, 0);
  // A redraw costs 20 diamonds and puts a fresh offer, not yet sold, in the place of the sold one.
  expect([JSON.parse(data.GetHeTongShop())[2].state, diamonds - data.GetDiamond()]).toEqual([0, 20]);
});

test('a search takes its tickets, then diamonds, and finds somebody of rank the first time', async () => {
  const player = await enter('search');
  const { company, data } = player;
  // The first search uses up the ticket, and these 480 diamonds pay for the five that follow. Five
  // finds make 10 numbers, as each is a card and a sign.
  company.data.SetDiamond(480);
  const [, [card, isNew]] = (await player.ask('tonggao_tanxun', 1)) as [string, number[]];
  expect([TemplateStore.getItemTempById(card)!.quality >= 4, isNew, countOf(company, searchTicket)]).toEqual([
    true,
    1,
    0,
  ]);
  expect((await player.ask('tonggao_tanxun', 5))[1]).toHaveLength(10);
  for (const times of [1, 5, 3, 0, 255]) expect(await player.ask('tonggao_tanxun', times)).toEqual([]);
  // 1 + 5 searches; the requests in the loop above were refused and do not count.
  expect([data.GetDiamond(), data.GetTanXunCount()]).toEqual([0, 6]);
});

test('a tour brings what was offered; every third one a chest on top', async () => {
  const player = await enterGrown('tours');
  const { company, data } = player;
  const offer = TemplateStore.getTour_showTempById(data.GetTourId())!;
  // Tops the tickets up to what three tours cost, so that the fourth request fails for want of
  // them.
  give(company, [worldTicket, 3 * offer.cost2[1] - countOf(company, worldTicket)]);
  const chests: number[] = [];
  for (let i = 0; i < 3; i++) {
    const [, result] = (await player.ask('tour_go', 2)) as [string, any];
    expect(result.base_award).toEqual(offer.daoju_award2);
    chests.push(result.bx_award.length);
  }
  // Only the third tour brings a chest: four numbers.
  expect(chests).toEqual([0, 0, 4]);
  expect(await player.ask('tour_go', 2)).toEqual([]);
  expect(await player.ask('tour_go', 3)).toEqual([]);
  expect([data.GetTourCount(), countOf(company, worldTicket)]).toEqual([3, 0]);
});
