/*
 * Lets several grown companies meet on one server and checks what they see of each other in
 * rankings, contests, rivals, shows and guilds. Time is a faked date that the tests move by hand;
 * a request such as ping_pong then makes the server catch up with the days that have passed. Some
 * companies leave before such a jump, to show that their results do not depend on being there.
 * Each test enters with account names of its own, so that companies of earlier ones do not get in
 * its way.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { artistsOf } from '../game/artists';
import { DAY, HOUR, midnight, now } from '../game/clock';
import { rankingFor } from '../game/rankings';
import type { TestClient } from '../game/TestClient';
import { TemplateStore } from '../game/tables';
import { enterGrown } from '../game/testServer';
import { enterRecord } from './competitions/award/entries';
import { membersOf, placeOf } from './guild/members';
import { countSale } from './publishing/overseasRanking';

// What companies of one server see of each other, also while somebody is away.

beforeEach(() => {
  // Only Date is faked, so real timers still serve the connections. Months count from 0: 4 is May,
  // and this day is a Wednesday.
  vi.useFakeTimers({ toFake: ['Date'], now: new Date(2026, 4, 20, 10) });
});
afterEach(() => {
  vi.useRealTimers();
});

const idOf = ({ company }: TestClient) => `${company.id}`;
async function leave(player: TestClient): Promise<void> {
  player.close();
  // Waits until the server has let go of the line too; a date moved earlier could find the company
  // still present.
  await vi.waitFor(() => expect(player.company.line).toBeUndefined());
}
async function ranked(player: TestClient, type: number): Promise<string[]> {
  player.call('get_rank_info', type, 1, 200);
  const { data } = await player.next('get_rank_info_result');
  return JSON.parse(data).rank.map(({ guid }: { guid: string }) => guid);
}

test('whoever gets another name bears it wherever others meet him', async () => {
  const [anna, berta, carla] = [await enterGrown('n1'), await enterGrown('n2'), await enterGrown('n3')];
  await berta.ask('apply_friend', idOf(anna), '');
  const [show] = [0, 1, 2].map((i) => berta.data.GetMyBusinessInfo(i)).filter(Boolean);
  // Collects Berta's name from three places on Anna's side: a venue for revenge, a draft rival and
  // an application for friendship.
  const seen = async () => {
    anna.call('business_revenge', idOf(berta), '');
    const [venue] = JSON.parse((await anna.next('business_revenge')).data);
    anna.call('draft_query', '');
    const rivals = JSON.parse((await anna.next('draft_query')).data);
    await anna.ask('update_friend');
    const { social } = anna.company;
    const applicant = [0, 1, 2, 3].find((i) => social.GetApplyGuid(i) === idOf(berta))!;
    const rival = rivals.find(({ own_guid }: { own_guid: string }) => own_guid === idOf(berta));
    return [venue.own_name, rival.own_name, social.GetApplyName(applicant)];
  };
  expect(JSON.parse(show).own_name).toBe(berta.data.GetName());
  // Puts Berta one rank away from Anna, and Carla at 400, so that Berta can come up as a rival.
  anna.company.data.SetDraftRank(berta.company.data.GetDraftRank() + 1);
  carla.company.data.SetDraftRank(400);
  // Rivals are asked for anew until Berta is among them, as seen needs to find her.
  while (!anna.company.memory.draftRivals?.some(({ own_guid }) => own_guid === idOf(berta)))
    await anna.ask('draft_shuaxin');
  expect(new Set(await seen())).toEqual(new Set([berta.data.GetName()]));
  await berta.ask('change_name', 'Bertha');
  const name = berta.company.data.GetName();
  // The number before the comma is 2 after the change of name, and all three places show the new
  // one.
  expect([decodeURIComponent(name), await seen()]).toEqual([`${idOf(berta)}_2,Bertha`, [name, name, name]]);
});

test('companies that have the same stand in one order for both', async () => {
  const [anna, berta] = [await enterGrown('n4'), await enterGrown('n5')];
  // Other companies in the ranking are left out; only the order of these two matters.
  const order = async (player: TestClient) =>
    (await ranked(player, 11)).filter((guid) => [anna, berta].some((one) => idOf(one) === guid));
  expect(await order(anna)).toEqual([idOf(anna), idOf(berta)]);
  expect(await order(berta)).toEqual(await order(anna));
});

test('everybody sees the same rankings, also whoever is smaller', async () => {
  const [anna, berta] = [await enterGrown('n12'), await enterGrown('n13')];
  const { data } = berta.company;
  // Makes Berta smaller in what is ranked, so a ranking built around the viewer's own size would
  // differ between the two.
  data.SetCompanyScale(2);
  data.SetForce(100);
  data.SetYxzxMaxJiFen(3000);
  berta.company.memory.chartSale = 5000;
  for (const { id } of artistsOf(berta.company)) berta.company.stars.SetStarForce(id - 1, 100);
  const rankings = [1, 4, 10, 11, 12, 13, 14, 15, 16, 31, 32, 33, 35, 36, 37, 39];
  for (const type of rankings)
    expect(rankingFor(berta.company, type)!.rank, `${type}`).toEqual(rankingFor(anna.company, type)!.rank);
});

test('a contest is settled for all at once, also for whoever is away', async () => {
  const [anna, berta] = [await enterGrown('n14'), await enterGrown('n15')];
  const work = ({ company }: TestClient, much: number) => {
    countSale(company, 1, much);
    company.data.SetZhuanJiDaBangSale(much);
    company.data.SetStockCapital(much);
    company.data.SetYxzxMaxJiFen(much / 1e5);
  };
  const won = ({ company: { data, mails } }: TestClient) => {
    const texts = Array.from({ length: 30 }, (_, i) => mails.GetMailDetail(i));
    const letters = texts.flatMap((text) => /(销量排行|专辑打榜|股金排行).*第\d+/.exec(text)?.[0] ?? []);
    // Sorted, so that the order in which the letters came does not matter.
    return [...letters.sort(), JSON.parse(data.GetYxzxRankReward())];
  };
  // The texts stand in the order that sort gives them. tm follows the faked date at the moment of
  // the call.
  const places = (place: number) => [
    `专辑打榜中获得第${place}`,
    `股金排行中排名第${place}`,
    `销量排行中获得第${place}`,
    { is_get: 0, tm: midnight(), reward: TemplateStore.data.tb_jifen_rank[place - 1].rank_reward },
  ];
  work(anna, 4e9);
  work(berta, 3e9);
  await leave(anna);
  // A Monday: the week of these results is over, and Berta's request settles it while Anna is
  // away.
  vi.setSystemTime(new Date(2026, 4, 25, 10));
  await berta.ask('ping_pong');
  expect(won(berta)).toEqual(places(2));
  // By the time that Anna hears of the last week, others have done more in the next.
  work(berta, 4.2e9);
  vi.setSystemTime(new Date(2026, 4, 27, 10));
  await enterGrown('n14');
  // Berta's 4.2e9 is more than Anna's 4e9, but it belongs to the week after and must not change
  // the place.
  expect(won(anna)).toEqual(places(1));
});

test('whoever is told something while he is away has his prizes when he is back', async () => {
  const [anna, berta] = [await enterGrown('n19'), await enterGrown('n20')];
  const { data } = anna.company;
  // The first of a ranking gets a title.
  data.SetForce(1e9);
  data.SetYxzxMaxJiFen(5000);
  await leave(anna);
  // Days pass on which only Berta is there to move the server on.
  for (const day of [21, 22, 23]) {
    vi.setSystemTime(new Date(2026, 4, day, 10));
    await berta.ask('ping_pong');
  }
  await (await enterGrown('n19')).ask('shooting_rank_get_reward');
  // is_get is 0 while the prize waits and holds the time of collecting afterwards.
  expect(JSON.parse(data.GetYxzxRankReward()).is_get).toBe(now());
});

test('whoever left early in the week is measured by the same companies as the others', async () => {
  const [anna, berta, carla] = [await enterGrown('n16'), await enterGrown('n17'), await enterGrown('n18')];
  carla.company.data.SetMaxMusicSaleId(1);
  carla.company.music.SetMusicMaxSale(0, 1e9);
  await leave(carla);
  vi.setSystemTime(new Date(2026, 4, 25, 10));
  for (const [i, player] of [anna, berta].entries()) {
    await player.ask('ping_pong');
    // One apart, so that the places are certain: Anna before Berta.
    player.company.data.SetZhuanJiDaBangSale(4e9 - i);
  }
  await leave(berta);
  vi.setSystemTime(new Date(2026, 4, 30, 10));
  await anna.ask('ping_pong');
  // The next Monday, when the week that Berta left early is settled.
  vi.setSystemTime(new Date(2026, 5, 1, 10));
  await anna.ask('ping_pong');
  const places = [anna, berta].map(({ company: { mails } }) => {
    const texts = Array.from({ length: 30 }, (_, i) => mails.GetMailDetail(i));
    return texts.flatMap((text) => /专辑打榜.*第(\d+)/.exec(text)?.[1] ?? []);
  });
  // One entry each also shows that nobody got a second letter for the contest.
  expect(places).toEqual([['1'], ['2']]);
});

test('companies of the same size watch the same award show', async () => {
  const players = [await enterGrown('n10'), await enterGrown('n11')];
  for (const { company } of players)
    enterRecord(company, { id: 1, name: '', sale: 1e9, gold_state: 0, compound_info: [] });
  // DAY is in seconds, so the factor 1000 makes this one day in milliseconds.
  vi.setSystemTime(Date.now() + 1000 * DAY);
  const shows = await Promise.all(
    players.map(async (player) => {
      await player.ask('ping_pong');
      player.call('pingjiang', '');
      return JSON.parse((await player.next('pingjiang')).data);
    }),
  );
  expect(shows[0]).toEqual(shows[1]);
  for (const player of players) expect(Object.keys(shows[0].ranks)).toContain(idOf(player));
});

test('what an absent company has done before counts no more today, and what it is asked waits', async () => {
  const [anna, berta] = [await enterGrown('n6'), await enterGrown('n7')];
  await berta.ask('apply_friend', idOf(anna), '');
  await anna.ask('add_friend', idOf(berta));
  berta.company.memory.sticksToday = 9000;
  berta.company.data.SetWorldDraftRank(9000);
  const auditions = async () => {
    anna.call('world_draft_rank', 1, '');
    return JSON.parse((await anna.next('world_draft_rank')).data).top.map(({ guid }: any) => guid);
  };
  // While Berta is there, her 9000 put her first in both lists.
  expect([(await ranked(anna, 39))[0], (await auditions())[0]]).toEqual([idOf(berta), idOf(berta)]);
  await leave(berta);
  // Two days on, both values are out of date though Berta was not there to see the day change.
  vi.setSystemTime(Date.now() + 2 * 1000 * DAY);
  await anna.ask('ping_pong');
  expect(await ranked(anna, 39)).not.toContain(idOf(berta));
  expect(await auditions()).not.toContain(idOf(berta));
  await anna.ask('mingqu_invite_zhufu', 0, 0, idOf(berta));
  const again = await enterGrown('n7');
  // Anna's invitation was kept for Berta and is found on her return.
  expect(Object.keys(JSON.parse(again.data.GetMingQuBoxGetInviteList()))).toContain(idOf(anna));
});

test('a guild knows since when a member is away, though nobody was there to see him leave', async () => {
  const [anna, berta] = [await enterGrown('n8'), await enterGrown('n9')];
  const guild = anna.company.guild!;
  await berta.ask('jituan_edit_zhi_wei', membersOf(berta.company.guild!)[1], 1);
  await berta.ask('jituan_exit');
  berta.company.data.SetJiTuanJoinCd(0);
  await berta.ask('jituan_apply', guild.guid);
  await anna.ask('jituan_agree_apply', idOf(berta), 1);
  const left = now();
  await Promise.all([leave(anna), leave(berta)]);
  // Thirty hours on, only Berta returns, so Anna has to be shown as away.
  vi.setSystemTime(Date.now() + 30 * 1000 * HOUR);
  await enterGrown('n9');
  const place = placeOf(guild, idOf(anna));
  // A difference of 0 means that the time noted is that of leaving, not that of Berta's return.
  expect([guild.data.IsMemberOnLine(place), left - guild.data.GetMemberOfflineTm(place)]).toEqual([false, 0]);
});
