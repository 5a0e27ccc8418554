/*
 * Plays the fan club requests through a test client and then reads the roster and purse of the
 * company to see what changed. Each test enters a grown company under an account of its own. Such
 * a company already has clubs for artists 15 and 20, so the tests that need a new one found it for
 * artist 16. Refusals show either as an answer code or as state that stays as it was.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { enterGrown } from '../../game/testServer';
import { clubAdd } from './clubs';

const ARTIST = 16;
/**
 * Requests take the id of the artist, the roster counts places from zero: artist 16 is at place
 * 15.
 */
const PLACE = ARTIST - 1;
/** He has too few fans for a club, and is no great artist. */
const NEWCOMER = 4;

async function foundClub(player: TestClient) {
  return player.ask('gongguan_create_hyh', ARTIST, '一鸣惊人');
}

test('a fan club is founded once, for a good artist, under a proper name', async () => {
  const anna = await enterGrown('anna');
  const { stars } = anna.company;
  // The angle brackets are not allowed in a name, so the answer is the name code and no club is
  // opened.
  expect(await anna.ask('gongguan_create_hyh', ARTIST, '<b>坏')).toEqual(['OPRATE_GONGGUAN_HYH_NAME', '']);
  await anna.ask('gongguan_create_hyh', NEWCOMER, '苏糖糖后援会');
  expect([stars.IsCreateHyh(PLACE), stars.IsCreateHyh(NEWCOMER - 1)]).toEqual([false, false]);
  expect(await foundClub(anna)).toEqual(['OPRATE_GONGGUAN_HYH_SUCCESS', '']);
  // The club is already open, so this request is dropped and the first name stays.
  await anna.ask('gongguan_create_hyh', ARTIST, '第二个');
  expect([stars.IsCreateHyh(PLACE), stars.GetStarHyhName(PLACE)]).toEqual([true, '一鸣惊人']);
  expect([0, 1, 2].every((offer) => stars.GetStarJourneyId(PLACE, offer) > 0)).toBe(true);
  // The first name is the present one and costs nothing, the second takes 100 of the 150 diamonds,
  // and the third fails for want of money with 50 left.
  anna.company.data.SetDiamond(150);
  for (const name of ['一鸣惊人', '周末见', '来不及']) await anna.ask('gongguan_rename_hyh', ARTIST, name);
  expect([stars.GetStarHyhName(PLACE), anna.company.data.GetDiamond()]).toEqual(['周末见', 50]);
});

test('journeys cost banknotes and bring core fans, levels and their gifts, up to what the company can care for', async () => {
  const ben = await enterGrown('ben');
  const { stars, data } = ben.company;
  await foundClub(ben);
  // Without core fans there is room below the cap, which would otherwise refuse the journey before
  // any price is asked.
  stars.SetStarTotalFans(PLACE, 40_000);
  stars.SetStarCoreFans(PLACE, 0);
  const money = data.GetBanknote();
  const [result, told] = await ben.ask('gongguan_journey', ARTIST, 1);
  expect([result, stars.GetStarMileage(PLACE)]).toEqual(['OPRATE_GONGGUAN_JOURNEY', 1]);
  expect(stars.GetStarCoreFans(PLACE)).toBe((told as any).fans);
  expect(data.GetBanknote()).toBeLessThan(money);
  await ben.ask('gongguan_fast_journey', ARTIST);
  expect(stars.GetStarCoreLv(PLACE)).toBeGreaterThan(0);
  const gift = await ben.ask('star_core_fans_gift', ARTIST);
  expect([gift[0], stars.GetStarHyhLvGift(PLACE)]).toEqual(['OPRATE_ITEM_USE_SUCCESS', 1]);
  // All runs of the day, and one that is bought. There is always room for more fans.
  for (let i = 0; i < 8; i++) {
    stars.SetStarCoreFans(PLACE, 0);
    await ben.ask('gongguan_journey', ARTIST, 0);
  }
  // Ten journeys were asked for in all, but the count stops at 5. The bought one lets it reach 6.
  const done = stars.GetStarMileage(PLACE);
  stars.SetStarCoreFans(PLACE, 0);
  await ben.ask('buy_star_mileage', ARTIST);
  await ben.ask('gongguan_journey', ARTIST, 0);
  expect([done, stars.GetStarMileage(PLACE)]).toEqual([5, 6]);
  stars.SetStarMileage(PLACE, 0);
  // One fan short of all 40,000 is beyond the share that the company can care for. Only this
  // refusal is told to the player; a used-up number of journeys passes in silence.
  stars.SetStarCoreFans(PLACE, 39_999);
  expect(await ben.ask('gongguan_journey', ARTIST, 0)).toEqual(['OPRATE_GONGGUAN_JOURNEY_FAIL', '']);
});

test('other journeys are free once a day; nothing happens without diamonds, a club or such an offer', async () => {
  const carl = await enterGrown('carl');
  const { company } = carl;
  const { stars } = company;
  const offers = () => [0, 1, 2].map((offer) => stars.GetStarJourneyId(PLACE, offer));
  await carl.ask('gongguan_refresh', ARTIST);
  expect(stars.IsGgFreeRefresh(PLACE)).toBe(false);
  await foundClub(carl);
  // Adds or takes the difference, so that exactly 20 diamonds are there.
  give(company, [itemIds.diamond, 20 - countOf(company, itemIds.diamond)]);
  // The first refresh with a club is free and leaves 20, the second costs them all.
  for (const left of [20, 0]) {
    await carl.ask('gongguan_refresh', ARTIST);
    expect(countOf(company, itemIds.diamond)).toBe(left);
  }
  const kept = offers();
  await carl.ask('gongguan_refresh', ARTIST);
  // There is no offer 255, and the newcomer has no club; both requests must leave everything as it
  // was.
  await carl.ask('gongguan_journey', ARTIST, 255);
  await carl.ask('star_core_fans_gift', NEWCOMER);
  expect([offers(), stars.GetStarMileage(PLACE)]).toEqual([kept, 0]);
});

test('records sell better with the clubs of those who sing, the more the higher these have risen', async () => {
  const { company } = await enterGrown('dora');
  const add = (...singers: number[]) => clubAdd(company, singers);
  const [alone, together] = [add(15), add(15, 20, NEWCOMER)];
  expect(add(NEWCOMER)).toEqual({ copies: 0, turnout: 0 });
  expect(together.copies).toBe(alone.copies + add(20).copies);
  // Copies add up, but turnout is shared among all singers. The newcomer brings nothing and still
  // counts, hence the division by three.
  expect(together.turnout).toBeCloseTo((alone.turnout + add(20).turnout) / 3);
  company.stars.SetStarCoreLv(14, company.stars.GetStarCoreLv(14) + 1);
  expect(add(15).copies).toBeGreaterThan(alone.copies);
});
