/*
 * Tests the wishes through requests to a test server, then the table of chances by itself. The
 * first three tests set the purse or the counters just short of a limit, so that the next request
 * shows which rule decides. An empty answer stands for a refusal.
 */
import { expect, test } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { chanceOf, drawPrize } from '../../../src/features/activity/wish/prizes';
import { countOf, give, pay } from '../../game/goods';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

const [CHOOSE, ONE, TEN] = [0, 1, 2];
const TICKET = 163;
const [PRESENT, FOR_DIAMONDS, FOR_MONEY] = [1, 2, 3];

test('a wish is free once a day, then paid with tickets, then with diamonds up to the limit of the day', async () => {
  const player = await enter('wishes');
  const { company, data } = player;
  const { zdzm_limt } = TemplateStore.getHy_configTempById(1)!;
  const purse = () => [data.GetZdzmFreeCount(), countOf(company, TICKET), data.GetDiamond()];
  // Takes away whatever tickets a new company has, so that exactly one is left to spend.
  pay(company, [TICKET, countOf(company, TICKET)]);
  give(company, [TICKET, 1]);
  company.data.SetDiamond(2500);
  // Free draws used, tickets and diamonds after each single draw: the first is free, the second
  // takes the ticket, the third costs 200 diamonds.
  for (const left of [
    [1, 1, 2500],
    [1, 0, 2500],
    [1, 0, 2300],
  ]) {
    expect((await player.ask('zhiding_zhaomu', ONE, 0))[0]).toBe('OPRATE_STAR_ZHAOMU_SUCCESS');
    expect(purse()).toEqual(left);
  }
  await player.ask('zhiding_zhaomu', TEN, 0);
  // Ten draws cost 2000 of the 2300 diamonds. Together with the single one, 11 draws were paid
  // with diamonds today.
  expect([...purse(), data.GetZdzmZsCount()]).toEqual([1, 0, 300, 11]);
  // Too few diamonds, no such draw, and no more for diamonds today.
  for (const type of [TEN, 9]) expect(await player.ask('zhiding_zhaomu', type, 0)).toEqual([]);
  company.data.SetZdzmZsCount(zdzm_limt);
  // 300 diamonds would pay for one draw, so it is the limit of the day that refuses it.
  expect(await player.ask('zhiding_zhaomu', ONE, 0)).toEqual([]);
  expect(purse()).toEqual([1, 0, 300]);
});

test('the wished artist comes for sure at his draw, and nobody else can be wished for', async () => {
  const player = await enter('dreamer');
  const { company, data } = player;
  const [{ star, must_times }] = TemplateStore.data.tb_zdzmyr;
  // Only the first wish is on the list of the period; the other two must leave it in place.
  for (const wished of [star[1], 2, 0]) await player.ask('zhiding_zhaomu', CHOOSE, wished);
  expect(data.GetZDZMStarId()).toBe(star[1]);
  // One draw short of the certain one, so the next request must bring the artist whatever chance
  // says.
  company.data.SetZDZMReCount(must_times[1] - 1);
  const [, result] = (await player.ask('zhiding_zhaomu', ONE, 0)) as [string, { award: number[] }];
  expect(result.award).toEqual([itemIds.artist + star[1], 1]);
  expect([data.GetZDZMReCount(), countOf(company, itemIds.artist + star[1])]).toEqual([0, 1]);
});

test('packs are had by their place in the period, as often as they say', async () => {
  const player = await enter('packer');
  const { company, data } = player;
  const packs = TemplateStore.data.tb_zdzmlb;
  const [present, bundle] = packs;
  // Enough for one bundle with 5 left over, which also shows that the refused requests below cost
  // nothing.
  company.data.SetDiamond(bundle.cost[1] + 5);
  expect(await player.ask('acs_zdzm', PRESENT)).toEqual(['OPRATE_ITEM_USE_SUCCESS', present.reward]);
  expect((await player.ask('acs_zdzm', FOR_DIAMONDS))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  // Had already, too dear, for money, and none of the period.
  for (const place of [PRESENT, FOR_DIAMONDS, FOR_MONEY, 0, packs.length])
    expect(await player.ask('acs_zdzm', place)).toEqual([]);
  expect([data.GetDiamond(), ...[0, 1, 2].map((i) => data.GetActiveZdzmCount(i))]).toEqual([5, 1, 1, 0]);
});

test('each prize comes as often as the preview says', () => {
  const DRAWS = 200_000;
  const prizes = TemplateStore.data.tb_zdzm;
  for (const quality of [5, 6, 7]) {
    expect(prizes.reduce((sum, prize) => sum + chanceOf(prize, quality), 0)).toBe(1000);
    const came = new Map(prizes.map((prize) => [prize, 0]));
    for (let i = 0; i < DRAWS; i++) {
      // Evenly spaced values replace chance, so the result is the same in each run: one in a
      // thousand means 200 of these draws.
      const prize = drawPrize(quality, () => (i + 0.5) / DRAWS);
      came.set(prize, came.get(prize)! + 1);
    }
    // The map began with every prize at 0, so one that never came is checked as well.
    for (const [prize, count] of came)
      expect((1000 * count) / DRAWS).toBeCloseTo(chanceOf(prize, quality), 5);
  }
});
