/*
 * Plays through draws, themes and chests as a client does, by sending messages to a test server.
 * Each test enters under a name of its own, sets tickets, diamonds or counts directly on the
 * company, and then compares what the messages have left of them. Where the outcome of a draw
 * matters, Math.random is replaced by a fixed number for a while.
 */
import { expect, test, vi } from 'vitest';
import { itemIds } from '../../../content/tables/ids';
import { artistsOf } from '../../../src/features/recruitment/rules/pools';
import { oprateName } from '../../../src/net/protocol/OprateCode';
import { countOf, give } from '../../game/goods';
import type { TestClient } from '../../game/TestClient';
import { TemplateStore } from '../../game/tables';
import { enter } from '../../game/testServer';

const [TICKET, GOLDEN] = [107, 174];
const [BASIC, THEMED] = [0, 1];
/**
 * These are the values of the message's type, not numbers of draws: 1 asks for ten.
 */
const [ONE, TEN] = [0, 1];

/**
 * An answer is a name with its data, which may come as JSON text or already read. The award is
 * flat, two numbers for each draw, so ten draws give 20.
 */
const awardOf = (answer: unknown): number[] => {
  const [, data] = answer as [string, any];
  return (typeof data === 'string' ? JSON.parse(data) : data).award;
};
const purse = ({ company }: TestClient) =>
  [TICKET, GOLDEN, itemIds.diamond].map((item) => countOf(company, item));

test('the first draw is free and brings somebody new; the next ones are paid with tickets, then diamonds', async () => {
  const player = await enter('draws');
  const { company, data } = player;
  company.data.SetDiamond(2000);
  const start = countOf(company, TICKET);
  // Brings the tickets to exactly 4, whatever a new company starts with.
  give(company, [TICKET, 4 - start]);
  const [card, isNew] = awardOf(await player.ask('star_zhaomu', BASIC, ONE));
  expect([isNew, countOf(company, card), purse(player)]).toEqual([1, 1, [4, 0, 2000]]);
  await player.ask('star_zhaomu', BASIC, ONE);
  expect(purse(player)).toEqual([3, 0, 2000]);
  // Seven tickets are missing.
  expect(awardOf(await player.ask('star_zhaomu', BASIC, TEN))).toHaveLength(20);
  // Three tickets were left for ten draws, so seven are bought at 120 each: 2000 - 840 = 1160.
  expect(purse(player)).toEqual([0, 0, 2000 - 7 * 120]);
  // 1 + 1 + 10 draws, with 10 points for each.
  expect([data.GetZhaoMuCount(), data.GetChoukaJiFen()]).toEqual([12, 120]);
  // Neither ten draws nor anything of another pool can be paid now.
  for (const [pool, type] of [
    [BASIC, TEN],
    [THEMED, ONE],
    [7, ONE],
    [BASIC, 9],
  ])
    await player.ask('star_zhaomu', pool, type);
  // Ten draws would now cost 1200 diamonds, 40 more than there are. The other requests must leave
  // no trace either.
  expect([purse(player), data.GetZhaoMuCount()]).toEqual([[0, 0, 1160], 12]);
});

test('a new artist whose song the company has already tells that it came again', async () => {
  const player = await enter('again');
  const { record_reward } = TemplateStore.data.tb_artist.find(({ quality }) => quality === 6)!;
  give(player.company, [record_reward, 1]);
  // The test counts on 0 bringing the very artist whose song was given above.
  const random = vi.spyOn(Math, 'random').mockReturnValue(0);
  player.call('star_zhaomu', BASIC, ONE);
  const results = [];
  // Several messages of the same kind come before the one that ends the draw, so all are collected
  // until then.
  do {
    const { type, reason, data } = await player.next('operation_failed');
    results.push([oprateName(type, reason), data]);
  } while (results.at(-1)![0] !== 'OPRATE_STAR_ZHAOMU_SUCCESS');
  // Restored before the expectation, so that a failure does not leave random numbers fixed for the
  // tests that follow.
  random.mockRestore();
  expect(results).toContainEqual(['OPRATE_ITEM_MUSIC_TRANSFORM_CK', `[${record_reward}]`]);
});

test('half a contract comes only for an artist whom the company has, for the client says so', async () => {
  const player = await enter('halves');
  // A company's first draw is a sure one and would spoil the comparison, so it is used up before
  // random numbers are fixed. The two tickets pay for the two draws that count.
  await player.ask('star_zhaomu', BASIC, ONE);
  give(player.company, [TICKET, 2]);
  const random = vi.spyOn(Math, 'random').mockReturnValue(0.99);
  const draw = async () => {
    const [card, amount] = awardOf(await player.ask('star_zhaomu', BASIC, ONE));
    const { compose_need, pos } = TemplateStore.getItemTempById(card)!;
    return { share: amount / compose_need, pos };
  };
  const unknown = await draw();
  give(player.company, [itemIds.artist + unknown.pos, 1]);
  const known = await draw();
  random.mockRestore();
  // Comparing pos as well shows that both draws brought the same artist, and that only owning him
  // changed the share from 0.6 to 0.5.
  expect([unknown.share, known]).toEqual([0.6, { ...unknown, share: 0.5 }]);
});

test('the themed pool has its own tickets, opens with a district, and brings only artists of its theme', async () => {
  const player = await enter('themes');
  const { company, data } = player;
  const { open_pool, switch_cost } = TemplateStore.getConfigTempById(1)!;
  // One district short of the opening: the tickets would do for ten draws, but none may be taken.
  company.data.SetJieQu(open_pool - 1);
  give(company, [GOLDEN, 30]);
  await player.ask('star_zhaomu', THEMED, TEN);
  expect(countOf(company, GOLDEN)).toBe(30);
  company.data.SetJieQu(open_pool);
  company.data.SetDiamond(switch_cost[1]);
  const theme = data.GetZhuTiChouKaId();
  // The diamonds pay for one change. Asking for the present theme or for 99 must cost nothing, or
  // the third request would fail. The last theme is followed by the first: 4 % 4 + 1 = 1.
  for (const wanted of [theme, 99, (theme % 4) + 1]) await player.ask('star_zhaomu_zhuti', wanted);
  expect([data.GetZhuTiChouKaId(), data.GetDiamond()]).toEqual([(theme % 4) + 1, 0]);
  const members = artistsOf(THEMED, (theme % 4) + 1, TemplateStore.data).map(({ id }) => id);
  // Three times ten draws use up the 30 tickets. Cards stand at the even places of an award.
  for (let i = 0; i < 3; i++) {
    const award = awardOf(await player.ask('star_zhaomu', THEMED, TEN)).filter((_, place) => place % 2 === 0);
    for (const card of award) expect(members).toContain(TemplateStore.getItemTempById(card)!.pos);
  }
  // Midnight has passed: the theme of the new day does not take the place of the one that is paid for.
  company.data.SetZhuTiChouKaEndTime(0);
  company.data.SetDiamond(switch_cost[1]);
  await player.ask('star_zhaomu_zhuti', theme);
  expect([data.GetZhuTiChouKaId(), data.GetDiamond()]).toEqual([theme, 0]);
});

test('chests open once, in whatever order, as soon as there were enough draws', async () => {
  const player = await enter('chests');
  const { company, data } = player;
  const [first, second] = TemplateStore.data.tb_time_box;
  company.data.SetZhaoMuCount(first.time);
  const before = countOf(company, first.reward[0]);
  // The second chest still needs more draws, the first is asked for twice, and 200 is no chest.
  // The reward below must have come just once.
  for (const id of [second.id, first.id, first.id, 200]) await player.ask('zhaomu_count_award', id);
  expect([first, second].map(({ id }) => data.GetZhaoMuAwardBit(id))).toEqual([true, false]);
  expect(countOf(company, first.reward[0])).toBe(before + first.reward[1]);
});
