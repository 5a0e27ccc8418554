/*
 * Tests the rankings of a company's first days: places, goals, packs and the letters at the end.
 * Days pass by moving the founding time back, and `memory.day` and `memory.settled` where the
 * daily work has to run as well. The tests share one `world`, so companies from earlier ones can
 * still stand in a ranking, and some tests choose their numbers or reset the others for that
 * reason.
 */
import { expect, test } from 'vitest';
import { DAY } from '../../game/clock';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter, enterGrown } from '../../game/testServer';
import { world } from '../../game/world';

const [BUY, CLAIM] = [1, 2];
/**
 * Types as the ranking request wants them; less 10,000 they are the numbers used by the table and
 * by claims, so 10,011 becomes 11.
 */
const [SONGS, SALES] = [10_011, 10_003];

/**
 * Looks through the first 100 places for letters that contain the phrase; the default one is that
 * of the letters about places.
 */
const letters = ({ company: { mails } }: TestClient, about = '冲榜活动中排名') =>
  Array.from({ length: 100 }, (_, i) => mails.GetMailDetail(i)).filter((text) => text.includes(about));

async function standing(player: TestClient, type: number) {
  player.call('get_rank_info', type, 1, 50);
  const { data } = await player.next('get_rank_info_result');
  return JSON.parse(data);
}

test('a ranking tells when its day ends', async () => {
  const player = await enter('runner');
  const { rank, my_rank, end_time } = await standing(player, SONGS);
  // Hour 24 is midnight at the end of today, and the answer counts in seconds.
  expect(end_time).toBe(new Date().setHours(24, 0, 0, 0) / 1000);
  // Places count from 1. Without a place the index finds no entry, and 0 is compared instead.
  expect(rank[my_rank - 1]?.val ?? 0).toBe(player.data.GetTotalMusicNum());
  expect(rank[0]).toMatchObject({ rank: 1, body: expect.any(Number) });
  const { config } = player.company;
  // On the fourth day the ranking of sales is already over.
  config.SetOpenTime(config.GetOpenTime() - 3 * DAY);
  expect((await standing(player, SALES)).end_time).toBe('end');
});

test('whoever works rises in the ranking, from the first day on', async () => {
  const player = await enter('riser');
  const goal = TemplateStore.getOpen_rank_timeTempById(SONGS - 10_000)!.path_limit[1];
  const placeWith = async (songs: number) => {
    player.company.data.SetTotalMusicNum(songs);
    return (await standing(player, SONGS)).my_rank;
  };
  // The calls run one after the other, so each place is read before the number of songs rises
  // again.
  const [first, then, last] = [await placeWith(1), await placeWith(goal), await placeWith(4 * goal)];
  expect(then).toBeLessThan(first);
  expect(last).toBe(1);
});

test('companies that were founded on one day compete: both see one ranking, and one of them is first', async () => {
  const [anna, berta] = [await enter('twin1'), await enter('twin2')];
  anna.company.data.SetTotalMusicNum(900);
  berta.company.data.SetTotalMusicNum(800);
  const [hers, other] = [await standing(anna, SONGS), await standing(berta, SONGS)];
  // Comparing the whole lists shows that both players see the same ranking, not just fitting
  // places.
  expect([hers.my_rank, other.my_rank, other.rank]).toEqual([1, 2, hers.rank]);
});

test('a company that has something of everything has a place in each ranking', async () => {
  const player = await enterGrown('allround');
  player.company.data.SetWeekTotalSale(1);
  for (const { type } of TemplateStore.data.tb_wholenation)
    expect((await standing(player, type[0])).my_rank, `${type[0]}`).toBeGreaterThan(0);
});

test('whoever reaches the goal of the day is rewarded once', async () => {
  const player = await enter('reacher');
  const number = SONGS - 10_000;
  const { limit_award, path_limit } = TemplateStore.getOpen_rank_timeTempById(number)!;
  // One below the goal is refused and the goal itself is enough, so the border belongs to the
  // reward.
  player.company.data.SetTotalMusicNum(path_limit[1] - 1);
  expect(await player.ask('chongbang_opt', CLAIM, number)).toEqual([]);
  player.company.data.SetTotalMusicNum(path_limit[1]);
  expect(await player.ask('chongbang_opt', CLAIM, number)).toEqual(['OPRATE_ITEM_USE_SUCCESS', limit_award]);
  // Twice, of another day, and of none.
  for (const other of [number, SALES - 10_000, 1, 99])
    expect(await player.ask('chongbang_opt', CLAIM, other)).toEqual([]);
});

test('packs are sold on their days only, and counted by their place among those of the day', async () => {
  const player = await enter('shopper');
  const { company, data } = player;
  const { tb_cb_shop } = TemplateStore.data;
  const late = tb_cb_shop.find(({ open_time }) => open_time > 1)!;
  const offers = tb_cb_shop.filter(({ open_time }) => open_time === 1);
  const last = offers.at(-1)!;
  // Pays for one pack more than the limit, so that the refusal comes from the limit and not from a
  // lack of diamonds.
  company.data.SetDiamond(last.cost[1] * (last.limit + 1));
  expect(await player.ask('chongbang_opt', BUY, late.id)).toEqual([]);
  for (let i = 0; i < last.limit; i++)
    expect((await player.ask('chongbang_opt', BUY, last.id))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  expect(await player.ask('chongbang_opt', BUY, last.id)).toEqual([]);
  // The count lies at the pack's position among the day's offers, not at its id: with three
  // offers, the last is at 2.
  expect([data.GetDiamond(), data.GetChongBangShop(offers.length - 1)]).toEqual([last.cost[1], last.limit]);
  // The first request after midnight belongs to the new day.
  company.memory.day = company.memory.day! - 1;
  // The count has started anew, and the price left over above pays for this pack.
  expect((await player.ask('chongbang_opt', BUY, last.id))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
});

test('a ranking that is over stands, and its places are rewarded by letter, also after a day away', async () => {
  const player = await enter('winner');
  // Those of the other tests have done nothing.
  for (const one of world.others(player.company)) one.data.SetTotalMusicNum(0);
  const { data, config, memory } = player.company;
  const places = async () => [
    (await standing(player, SONGS)).my_rank,
    (await standing(player, SALES)).my_rank,
  ];
  data.SetTotalMusicNum(8);
  data.SetWeekTotalSale(14_000);
  // Read while the rankings still run, to be compared with the letters and with the places after
  // the end.
  const then = await places();
  expect(letters(player)).toEqual([]);
  config.SetOpenTime(config.GetOpenTime() - 2 * DAY);
  // Nobody has been there since.
  memory.settled = memory.day = memory.day! - 2;
  player.company.update();
  // Two letters, one for each ranking, in the order of `then`: songs first, sales second.
  expect(letters(player)).toEqual(then.map((place) => expect.stringContaining(`第${place}，`)));
  // The goal of the day on which he was there has not been rewarded yet.
  expect(letters(player, '上期的冲榜活动')).toHaveLength(1);
  // Work done after the end must not move the places: 500 songs would otherwise change the first
  // of them.
  data.SetTotalMusicNum(500);
  expect(await places()).toEqual(then);
});

test('places are rewarded once, though somebody hears at midnight that he leads another ranking', async () => {
  const [leader, other] = [await enter('leader'), await enter('other')];
  for (const { company } of [leader, other]) {
    const { data, config, memory } = company;
    data.SetTotalMusicNum(8);
    config.SetOpenTime(config.GetOpenTime() - DAY);
    // Yesterday counts as the last day dealt with, so the next update has one midnight to make up
    // for.
    memory.settled = memory.day = memory.day! - 1;
  }
  // So much force is meant to put this company first in a different ranking, with news of it
  // during the same update.
  leader.company.data.SetForce(1e6);
  leader.company.update();
  // Just the leader was updated, yet both have their letter, and neither has it twice.
  expect([leader, other].map((player) => letters(player).length)).toEqual([1, 1]);
});
