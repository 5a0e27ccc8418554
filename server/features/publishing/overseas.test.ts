/*
 * Tests sales abroad from the choice of a market to the weekly ranking, with grown companies
 * because these already have records in their bags. Requests go through the client, while results
 * are mostly read from the company's stored data, since a refused request answers with nothing.
 * Every release follows the same order: start, select, staff, end. Time is moved by hand, so that
 * records run out and weeks pass without waiting.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { refreshPrice, rushPrice } from '../../../src/features/publishing/overseas/overseaRules';
import { DAY, WEEK } from '../../game/clock';
import { TemplateStore } from '../../game/tables';
import { enterGrown } from '../../game/testServer';
import { freeSuitcase, recordAt } from './overseasBag';
import { countSale } from './overseasRanking';

const [PUBLISH, REFRESH] = [0, 1];
const [COLLECT, FINISH_NOW] = [1, 2];
const [ORDINARY, ADVANCED] = [0, 1];
/** Two of the marketing department, and somebody of another one. */
const [SELLER, OTHER_SELLER, SECRETARY] = [3, 15, 2];

// Only the date is faked. Real timers go on running, so that waiting for the server's replies
// still works.
beforeEach(() => void vi.useFakeTimers({ toFake: ['Date'] }));
afterEach(() => void vi.useRealTimers());

const later = (ms: number) => vi.setSystemTime(Date.now() + ms);

test('a record goes abroad with somebody, is received there, and brings money in the end', async () => {
  const client = await enterGrown('exporter');
  const { data, staff } = client.company;
  const [disks, popular] = [data.GetDisk(), data.GetHwFaXingRenQiVal(0)];
  const { market_id_temp: offered, sale } = recordAt(client.company, 1)!;
  // Two of the three markets are offered, so one is left that must be refused without costing a
  // disk.
  const unwanted = [1, 2, 3].find((market) => !offered.includes(market))!;
  await client.ask('haiwaifx_start', PUBLISH, 1, unwanted);
  expect([data.GetHwFaXingCurIndex(), data.GetDisk()]).toEqual([0, disks]);
  await client.ask('haiwaifx_start', PUBLISH, 1, offered[0]);
  // The second record is refused while the first is still being prepared, so only one disk is
  // gone.
  await client.ask('haiwaifx_start', PUBLISH, 2, offered[0]);
  expect([data.GetHwFaXingCurIndex(), data.GetDisk()]).toEqual([1, disks - 1]);
  // Nobody can be sent before the way of release is chosen.
  expect(await client.ask('haiwaifx_staff', SELLER)).toEqual([]);
  await client.ask('haiwaifx_select', ORDINARY);
  expect(await client.ask('haiwaifx_staff', SECRETARY)).toEqual([]);
  const tired = staff.GetStaffConcentration(SELLER - 1);
  const [result, told] = await client.ask('haiwaifx_staff', SELLER);
  // The reply holds two numbers for each singer: the fans before and the fans gained.
  expect([result, told.id, told.star_list.length * 2]).toEqual([
    'OPRATE_FAXING_HW_FAXING_AWARD',
    23,
    told.add_fans.length,
  ]);
  expect(told.sale).toBeGreaterThan(0.4 * sale);
  // Sending somebody empties the record's place in the bag and ends the preparation, so the next
  // record can start.
  expect([data.GetHwFaXingRecordBag(1), data.GetHwFaXingCurIndex(), data.GetFHaiWaiFxCount()]).toEqual([
    '',
    0,
    1,
  ]);
  expect(staff.GetStaffConcentration(SELLER - 1)).toBe(tired + 1);
  // Only the popularity of the chosen market rises, so market 1 changes just when it was the one
  // offered first.
  expect(data.GetHwFaXingRenQiVal(0) > popular).toBe(offered[0] === 1);

  // Collecting before the end is refused.
  expect(await client.ask('haiwaifx_end', 1, COLLECT)).toEqual([]);
  const { end_time, award } = JSON.parse(data.GetHwFaXingRecordList(1));
  const price = rushPrice(end_time - Date.now() / 1000);
  const [diamonds, money] = [data.GetDiamond(), data.GetBanknote()];
  await client.ask('haiwaifx_end', 1, FINISH_NOW);
  // The second request costs nothing, because the first has already moved the end to the present.
  await client.ask('haiwaifx_end', 1, FINISH_NOW);
  expect(data.GetDiamond()).toBe(diamonds - price);
  const [end, { award: paid, award_add: more }] = await client.ask('haiwaifx_end', 1, COLLECT);
  expect([end, paid]).toEqual(['OPRATE_FAXING_HW_FAXING_END', award]);
  // The extra award is an empty list when the department's skill adds nothing, so its amount may
  // be absent.
  expect(data.GetBanknote()).toBe(money + award[award.indexOf(itemIds.banknote) + 1] + (more[1] ?? 0));
  // The place was emptied by the first collection, so nothing is paid twice.
  expect(await client.ask('haiwaifx_end', 1, COLLECT)).toEqual([]);
});

test('other markets and a campaign cost diamonds, and nobody can be in two places', async () => {
  const client = await enterGrown('chooser');
  const { company } = client;
  const { data } = company;
  // Enough for exactly one refresh; the second one below must leave the markets as they are.
  data.SetDiamond(refreshPrice(0));
  const before = recordAt(company, 1)!.market_id_temp;
  await client.ask('haiwaifx_start', REFRESH, 1, 0);
  const { market_id_temp: fresh } = recordAt(company, 1)!;
  // The fresh offer has two different markets, and at least one of them was not in the offer
  // before.
  expect([data.GetDiamond(), fresh.every((market) => before.includes(market)), new Set(fresh).size]).toEqual([
    0,
    false,
    2,
  ]);
  await client.ask('haiwaifx_start', REFRESH, 1, 0);
  expect(recordAt(company, 1)!.market_id_temp).toEqual(fresh);
  await client.ask('haiwaifx_start', PUBLISH, 1, fresh[0]);
  await client.ask('haiwaifx_select', ADVANCED);
  // Without diamonds the campaign is refused, and the type stays null so that the player can
  // choose again.
  expect(recordAt(company, 1)!.type).toBe(null);
  data.SetDiamond(1000);
  await client.ask('haiwaifx_select', ADVANCED);
  expect(data.GetDiamond()).toBe(1000 - TemplateStore.getFaxing_configTempById(1)!.hwfx_gj_cost[1]);
  await client.ask('haiwaifx_staff', SELLER);
  await client.ask('haiwaifx_start', PUBLISH, 2, recordAt(company, 2)!.market_id_temp[0]);
  await client.ask('haiwaifx_select', ORDINARY);
  // The seller is still abroad with the first record, but a colleague of the same department can
  // go.
  expect(await client.ask('haiwaifx_staff', SELLER)).toEqual([]);
  expect((await client.ask('haiwaifx_staff', OTHER_SELLER))[0]).toBe('OPRATE_FAXING_HW_FAXING_AWARD');
});

test('a full bag never keeps anybody from recording, and old records make way', async () => {
  const { company } = await enterGrown('hoarder');
  const { data } = company;
  const text = data.GetHwFaXingRecordBag(1);
  for (let place = 1; place <= 8; place++) data.SetHwFaXingRecordBag(place, text);
  expect(freeSuitcase(company)).toBe(0);
  // Record 2 is marked as being prepared. When all eight have run out, place 1 is freed while
  // place 2 must keep its record.
  data.SetHwFaXingCurIndex(2);
  later(1000 * DAY);
  expect([freeSuitcase(company), !!recordAt(company, 2)]).toEqual([1, true]);
});

test('whoever sells much in a week is paid for his place by mail', async () => {
  const client = await enterGrown('champion');
  const { company } = client;
  const rival = await enterGrown('rival');
  countSale(company, 1, 1e9);
  countSale(rival.company, 1, 9e8);
  const ranking = async (type: number) => {
    client.call('get_rank_info', type, 1, 500);
    const { typ, data } = await client.next('get_rank_info_result');
    return [typ, JSON.parse(data)] as const;
  };
  // Ranking 31 belongs to market 1 and 32 to market 2, where this company has sold nothing and so
  // has place 0.
  const [type, { rank, my_rank, my_val }] = await ranking(31);
  expect([type, my_rank, my_val]).toEqual([31, 1, 1e9]);
  expect(rank.slice(0, 2).map(({ guid }: { guid: string }) => guid)).toEqual([
    `${company.id}`,
    `${rival.company.id}`,
  ]);
  expect((await ranking(32))[1]).toMatchObject({ my_rank: 0, my_val: 0 });
  later(1000 * WEEK);
  // This request comes after the week has passed and brings the settlement: the old rank is stored
  // for each market and the reward arrives by mail.
  await client.ask('faxing_update', 0);
  const { reward_1 } = TemplateStore.getHwfx_paihangTempById(1)!;
  expect([0, 1, 2].map((market) => company.data.GetHwFaXingOldRank(market))).toEqual([1, 0, 0]);
  const letters = Array.from({ length: 20 }, (_, place) => company.mails.GetMailItems(place));
  expect(letters).toContain(`${reward_1}`);
  // The sales of the past week no longer count in the current ranking.
  expect((await ranking(31))[1].my_rank).toBe(0);
  // The other one comes later, and is second all the same.
  await rival.ask('faxing_update', 0);
  expect(rival.company.data.GetHwFaXingOldRank(0)).toBe(2);
});
