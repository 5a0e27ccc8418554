/*
 * Plays the draft ladder through test clients: challenges, defence, tickets, refreshing, closing
 * time and the daily letter. A test reads what the client has been told from `player.data`, and
 * prepares a situation on the server's side through `player.company`. The companies share one
 * world, so accounts have names of their own and `enterLadder` clears the places of the others.
 * Chance decides whether a company is attacked before its challenge, which is why several tests
 * fix `Math.random`.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import { PlayerData } from '../../../../src/objects/player/PlayerData';
import { artistsOf } from '../../../game/artists';
import { DAY } from '../../../game/clock';
import { countOf, give } from '../../../game/goods';
import type { TestClient } from '../../../game/TestClient';
import { enterGrown } from '../../../game/testServer';
import { world } from '../../../game/world';
import { bestForce, highest, type Rival, rivalAt } from './ladder';

// A fixed `Math.random` or `Date.now` would otherwise carry over into the tests that follow.
afterEach(() => {
  vi.restoreAllMocks();
});

/** A grown company on a ladder on which no other test has left one. */
async function enterLadder(account: string): Promise<TestClient> {
  const player = await enterGrown(account);
  // Rank 0 means no place, so the others hold none that a rival could be looked up on.
  for (const { data } of world.others(player.company)) data.SetDraftRank(0);
  return player;
}

async function rivalsOf(player: TestClient): Promise<Rival[]> {
  player.call('draft_query', '');
  return JSON.parse((await player.next('draft_query')).data);
}
/**
 * The server looks for both the rank and the guid among the rivals it has offered. A refused
 * challenge without a message gives an empty array.
 */
const challenge = (player: TestClient, { rank, own_guid }: Rival, team?: string, count = 1) =>
  player.ask('draft_fight', rank, own_guid, team ?? player.data.GetDraftStarList(), '[]', count);

test('a victory takes the place of whoever is beaten, and others stand above it then', async () => {
  const player = await enterLadder('drafts1');
  const { data } = player;
  const [easy] = await rivalsOf(player);
  expect(easy.rank).toBeLessThan(data.GetDraftRank());
  // The ranking tells the same of him.
  expect(highest(player.company, easy.rank).at(-1)).toEqual(easy);
  // Nobody else attacks meanwhile.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  // 0.5 is above the 0.15 of `SUFFERS`, so no attack moves the company before its own fight.
  const [result, { rank, fightData }] = (await challenge(player, easy)) as [string, any];
  expect([result, rank, data.GetDraftRank()]).toEqual(['OPRATE_DRAFT_SUCCESS', easy.rank, easy.rank]);
  expect(fightData.my_info.hp).toBeGreaterThan(easy.force);
  expect((await rivalsOf(player)).every((rival) => rival.rank < easy.rank)).toBe(true);
  // The victory has drawn new rivals and the company now stands on that rank itself, so the old
  // offer is refused.
  expect((await challenge(player, easy))[0]).toBe('OPRATE_DRAFT_ERROR_OWNGUID');
});

test('a rise that the company is told of is still its own, and beating those below it is none', async () => {
  const player = await enterLadder('drafts7');
  const { data, company } = player;
  const beat = async (rank: number) => {
    // Each round starts from rank 3 with its free challenges back, against a rival of force 1 who
    // is offered directly, so that neither chances nor strength decide the outcome.
    company.data.SetDraftRank(3);
    company.data.SetDraftFightCount(0);
    const rival = { ...rivalAt(company, rank), force: 1 };
    company.memory.draftRivals = [rival];
    const [, told] = (await challenge(player, rival)) as [string, any];
    return [told.rank, data.GetDraftRank()];
  };
  // Others challenge it meanwhile.
  for (let i = 0; i < 60; i++) expect(await beat(2)).toEqual([2, 2]);
  // Rank 95 is below rank 3, so the victory is told with rank 0. The own rank is left unchecked,
  // since an attack may have lowered it.
  expect((await beat(95))[0]).toBe(0);
});

test('five fights are won against whom the best just beat, and the place that they win is still there', async () => {
  const player = await enterLadder('drafts-five');
  player.company.data.SetDraftRank(10);
  const rivals = await rivalsOf(player);
  // Somebody attacks, and is stronger.
  vi.spyOn(Math, 'random').mockReturnValue(0.99).mockReturnValueOnce(0);
  // The first draw of 0 lets an attack happen, and 0.99 then gives the attacker a form of 1.194.
  // Of the five fights only the first one won is a rise; the later ones report 0, so the answer
  // has to take the highest rank.
  const [, { result, rank }] = await challenge(player, rivals[2], undefined, 5);
  expect([result, rank, player.data.GetDraftRank()]).toEqual([1, rivals[2].rank, rivals[2].rank]);
});

test('whoever is too weak for his place still meets two whom he can beat, also when the others have grown', async () => {
  const player = await enterLadder('drafts-weak');
  player.company.data.SetDraftRank(4);
  const force = bestForce(player.company);
  const beatable = async () => (await rivalsOf(player)).map((rival) => rival.force < force);
  // The one in the middle may be stronger or weaker; the first and the last have to be beatable.
  expect(await beatable()).toEqual([true, expect.any(Boolean), true]);
  const { company } = await enterGrown('drafts-strong');
  for (const { id } of artistsOf(company)) company.stars.SetStarForce(id - 1, 1e6);
  // `draft_query` looks up the offered places anew, so this answer doesn't rest on the forces told
  // before.
  expect(await beatable()).toEqual([true, expect.any(Boolean), true]);
});

test('tickets are used first; without anything left, without artists and for strangers nobody fights', async () => {
  const player = await enterLadder('drafts2');
  const { data, company } = player;
  const rivals = await rivalsOf(player);
  // The second 2 and the unknown artist leave empty seats, so a single artist fights. A ticket
  // pays for it: the free challenges stay unused while the daily count still rises.
  await challenge(player, rivals[1], '[2,2,999999,0,0]');
  expect(data.GetDraftFightCount()).toBe(0);
  expect(data.GetDailyDraftFightCount()).toBe(1);
  const before = data.GetCurrencyDraft();
  // Without a single fighter the handler returns before it spends anything or answers.
  expect(await challenge(player, rivals[1], '[999999]')).toEqual([]);
  expect(await challenge(player, { ...rivals[1], rank: 1 })).toEqual(['OPRATE_DRAFT_ERROR_OWNGUID', '']);
  // Giving a negative count takes all the tickets away; with the free challenges used up as well,
  // nothing is left to pay with.
  give(company, [itemIds.draftTicket, -countOf(company, itemIds.draftTicket)]);
  company.data.SetDraftFightCount(10);
  expect(await challenge(player, rivals[1])).toEqual([]);
  // Even a lost fight brings an award, so an unchanged balance shows that none of the refused
  // challenges was fought.
  expect(data.GetCurrencyDraft()).toBe(before);
  await player.ask('draft_buy', 1);
  expect(data.GetDraftFightBuyCount()).toBe(1);
  // This code says that the fight took place, not that it was won.
  expect((await challenge(player, rivals[1]))[0]).toBe('OPRATE_DRAFT_SUCCESS');
});

test('nobody pays for challenges of a day on which nobody can fight any more', async () => {
  const player = await enterGrown('drafts-late');
  const buy = async (hour: number, minute: number) => {
    // `new Date()` still reads the real clock under this mock, so both times fall on the day of
    // the test.
    vi.spyOn(Date, 'now').mockReturnValue(new Date().setHours(hour, minute));
    const diamonds = player.data.GetDiamond();
    await player.ask('draft_buy', 1);
    return [diamonds - player.data.GetDiamond(), player.data.GetDraftFightBuyCount()];
  };
  // The day closes at 23:30. A minute before, the purchase costs 20 diamonds; a minute after,
  // nothing is paid and the count stays at 1.
  expect([await buy(23, 29), await buy(23, 31)]).toEqual([
    [20, 1],
    [0, 1],
  ]);
});

test('a company defends its place with its own lineup, and reads who has come', async () => {
  const [anna, bela] = [await enterGrown('drafts3'), await enterGrown('drafts4')];
  // Nobody else attacks meanwhile.
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  // Which of the two stands higher depends on the places that were free when they were founded, so
  // they are sorted by rank.
  const [high, low] = [anna, bela].sort((one, other) => one.data.GetDraftRank() - other.data.GetDraftRank());
  const own = low.data.GetDraftRank();
  const rank = high.data.GetDraftRank();
  await high.ask('draft_select_team', '[2,2,999999]', '[5]');
  // The double and the unknown artist become empty seats, and the tutors sent along are not kept.
  expect([high.data.GetDraftStarList(), high.data.GetDraftTutorList()]).toEqual(['[2,0,0,0,0]', '[]']);
  // Puts the other company on offer directly, as the draw need not have chosen it. The guid must
  // be that of the holder, since it is compared again before the fight.
  low.company.memory.draftRivals = [{ rank, own_guid: `${high.data.GetPlayerId()}` } as Rival];
  const [, record] = (await challenge(low, low.company.memory.draftRivals[0])) as [string, any];
  // The defender fights with the one artist of his stored lineup.
  expect(record.fightData.target_info.star_list).toHaveLength(1);
  // The other one hears of it in his own time.
  const { data } = high.company;
  expect([low.data.GetDraftRank(), data.GetDraftRank()]).toEqual([rank, own]);
  const records = Array.from({ length: 10 }, (_, i) => data.GetDraftRecord(i)).filter(Boolean);
  // Type 2 is a defence, and result 0 is a loss as the defender sees it. Attacks at the founding
  // may have left other records, so the list only has to contain this one.
  expect(records.map((text) => JSON.parse(text))).toContainEqual(
    expect.objectContaining({ type: 2, result: 0, old_rank: rank, new_rank: own }),
  );
});

test('the first change of rivals is free and brings others, the gift waits for its challenges, and goods are sold once', async () => {
  const player = await enterGrown('drafts5');
  const { data, company } = player;
  const diamonds = data.GetDiamond();
  const ranks = async () => (await rivalsOf(player)).map(({ rank }) => rank);
  company.data.SetDraftRank(2);
  const before = await ranks();
  // The first change only sets the bit for the day; with the bit set, the next one costs 20
  // diamonds.
  await player.ask('draft_shuaxin');
  expect(data.GetDiamond()).toBe(diamonds);
  expect((await ranks()).filter((rank) => before.includes(rank))).toEqual([]);
  await player.ask('draft_shuaxin');
  expect(data.GetDiamond()).toBe(diamonds - 20);
  expect(await player.ask('gwzb_times_reward', 2)).toEqual([]);
  // Sets the daily count directly instead of fighting five times.
  company.data.SetDailyDraftFightCount(5);
  expect((await player.ask('gwzb_times_reward', 2))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  expect([
    await player.ask('gwzb_times_reward', 2),
    data.GetPlayerBit(PlayerData.BIT_QMXX_TIMES_REWARD),
  ]).toEqual([[], true]);
  expect((await player.ask('draft_shop', 1, 0))[0]).toBe('OPRATE_DRAFT_DRAFT_SHOP');
  expect(await player.ask('draft_shop', 1, 0)).toEqual([]);
});

test('whoever was away when the day closed finds one letter, for the place that he had then', async () => {
  const [player, other] = [await enterGrown('drafts6'), await enterGrown('drafts8')];
  const { data, memory, mails } = player.company;
  player.close();
  // The server has to notice the closed connection first, or the company would not yet count as
  // away.
  await vi.waitFor(() => expect(player.company.line).toBeUndefined());
  // Several closings now lie in between, but only the latest is compared, so they bring one letter
  // and not three.
  memory.draftRewarded! -= 3 * DAY;
  const rank = data.GetDraftRank();
  // On the next morning somebody takes it.
  data.SetDraftStarList('[]');
  // The loser gets the winner's old place, which is why `rank + 5` is expected at the end. With an
  // empty lineup he has nobody to defend him.
  other.company.data.SetDraftRank(rank + 5);
  const rival = rivalAt(other.company, rank);
  other.company.memory.draftRivals = [rival];
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  // The challenge rewards the holder before it moves him, so the letter names the old rank. That
  // also marks the day as rewarded, and his return brings no second letter.
  await challenge(other, rival);
  await enterGrown('drafts6');
  const letters = Array.from({ length: 30 }, (_, i) => mails.GetMailDetail(i));
  expect([data.GetDraftRank(), letters.filter((text) => text.includes('全民选秀'))]).toEqual([
    rank + 5,
    [`您在全民选秀中排名第${rank}，这是您的奖励！`],
  ]);
});
