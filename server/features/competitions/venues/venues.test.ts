/*
 * Plays the venue competition through test clients: a company asks for the venues of a map, sends
 * artists to fight for one, and the test then reads the show from the company's data. Each test
 * first calls open, which pins chance and clears old shows, so that place 0 is the one a first win
 * fills. Where a test would have to wait, it rewrites the stored show with an earlier begun or
 * own_end_time instead. Income is checked by counting light sticks before and after the step that
 * should pay them.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import type { Venue } from '../../../../src/features/competitions/venues/Venue';
import { HOUR, now } from '../../../game/clock';
import { countOf } from '../../../game/goods';
import type { TestClient } from '../../../game/TestClient';
import { TemplateStore } from '../../../game/tables';
import { enterGrown } from '../../../game/testServer';
import { empty, membersOf } from '../../guild/members';
import { strongest } from '../contenders';
import { guildAdd, venueAt } from './holders';
import { suffer } from './index';
import { end, showAt, showsOf } from './shows';

afterEach(() => {
  vi.restoreAllMocks();
});

/** Nobody else attacks, and the company performs nowhere. */
async function open(account: string): Promise<TestClient> {
  vi.spyOn(Math, 'random').mockReturnValue(0.5);
  const player = await enterGrown(account);
  for (const [place] of showsOf(player.company)) end(player.company, place);
  // Ending a show adds its income to showIncome, so the reset has to follow the loop; otherwise
  // sticks of older shows would be paid out in the middle of a test.
  player.company.memory.showIncome = 0;
  return player;
}
async function venuesOn(player: TestClient, map: number): Promise<Venue[]> {
  player.call('business_query', map, '');
  return JSON.parse((await player.next('business_query')).data);
}
/**
 * Two artists, starting at a rank: from 0 gives the two strongest, from 2 takes the four strongest
 * and drops the first two. That second pair is still free after the first has been sent out.
 */
const team = ({ company }: TestClient, from = 0) => JSON.stringify(strongest(company, from + 2).slice(from));
const fight = (player: TestClient, { id, own_guid }: Venue, artists = team(player)) =>
  player.ask('business_fight', 0, `${id}`, own_guid, artists, '[]');
/**
 * Slots never written are empty text, on which JSON.parse would throw, so they are dropped first.
 * The order is that of the slots, not of time.
 */
const records = ({ data }: TestClient) =>
  Array.from({ length: 10 }, (_, i) => data.GetMyBusinessRecord(i))
    .filter(Boolean)
    .map((text) => JSON.parse(text));

test('whoever wins a venue performs there; another company can take it, and leaves what it has brought', async () => {
  const [anna, bela] = [await open('venues1'), await open('venues2')];
  const [venue] = await venuesOn(anna, 30);
  expect([venue.own_guid, (await venuesOn(anna, 30)).length]).toEqual(['', 10]);
  const [result, { award }] = (await fight(anna, venue)) as [string, any];
  expect([result, award[0], anna.data.GetBusinessFightCount()]).toEqual([
    'OPRATE_BUSINESS_NORMAL_SUCCESS',
    itemIds.lightStick,
    1,
  ]);
  const show = showAt(anna.company, 0)!;
  // Times count seconds: a show of two hours starts with 7200 left, and 7000 leaves some slack for
  // a slow run.
  expect([show.id, show.own_end_time - now() > 7000, show.star_list.length]).toEqual([venue.id, true, 2]);
  // They are out now.
  expect(await fight(anna, (await venuesOn(anna, 29))[0], team(anna))).toEqual([]);
  // Both requests still carry the empty own_guid from before Anna's win, so they are refused
  // because the holder has changed. Anna sends her second pair, as her busy artists would get an
  // empty answer instead.
  for (const late of [fight(bela, venue), fight(anna, venue, team(anna, 2))])
    expect(await late).toEqual(['OPRATE_BUSINESS_NORMAL_ERROR_OWNGUID', '']);
  // An hour of income without waiting. With a rate of 2 and neither buff nor card, earned gives 60
  // * 2 * 1000 * 100 / 100000 = 120 sticks, the least expected below.
  anna.company.data.SetMyBusinessInfo(0, JSON.stringify({ ...show, begun: now() - HOUR }));
  const { stars } = anna.company;
  const performer = show.star_list[0].id - 1;
  // The performer improves while the show runs. The strength of a show is worked out from what its
  // artists can do now, so the list and the fight must both give the new hp.
  stars.SetStarForce(performer, stars.GetStarForce(performer) + 1000);
  const [held] = await venuesOn(bela, 30);
  expect([held.own_guid, held.own_award[1] > 0]).toEqual([`${anna.data.GetPlayerId()}`, true]);
  const [, { fightData }] = await fight(bela, held, JSON.stringify(strongest(bela.company, 5)));
  expect(fightData.target_info.hp).toBe(held.hp);
  expect([showAt(anna.company, 0), showAt(bela.company, 0)?.id]).toEqual([undefined, venue.id]);
  // Counted before the next query, since the income of the lost show waits in memory until Anna
  // asks for venues again.
  const sticks = countOf(anna.company, itemIds.lightStick);
  await venuesOn(anna, 1);
  expect(countOf(anna.company, itemIds.lightStick)).toBeGreaterThanOrEqual(sticks + 120);
  const [last] = records(anna).filter(({ target_guid }) => target_guid === `${bela.data.GetPlayerId()}`);
  expect([last.type, last.result]).toEqual([2, 0]);
  anna.call('business_revenge', last.target_guid, '');
  expect(JSON.parse((await anna.next('business_revenge')).data)).toMatchObject([{ id: venue.id }]);
});

test('without chances, a free place or artists nobody fights, nor for what does not exist', async () => {
  const player = await open('venues3');
  const { data, company } = player;
  const [venue] = await venuesOn(player, 28);
  expect(await fight(player, venue, '[999999]')).toEqual([]);
  expect(await fight(player, { ...venue, id: 9999 })).toEqual([]);
  // This kind of fight names no venue. Two artists get no answer here, while five do in the next
  // test.
  expect(await player.ask('business_fight', 2, '', '', team(player), '[]')).toEqual([]);
  company.data.SetBusinessFightCount(5);
  expect(await fight(player, venue)).toEqual([]);
  await player.ask('business_buy', 1);
  expect(data.GetBusinessFightBuyCount()).toBe(1);
  // Lowers two of the values that placesOf compares with the limits, so that one place is left.
  // The first win fills it, and the second fight fails for want of a place, not of artists.
  company.data.SetVip(0);
  company.data.SetJieQu(1);
  expect((await fight(player, venue))[0]).toBe('OPRATE_BUSINESS_NORMAL_SUCCESS');
  const next = (await venuesOn(player, 27))[0];
  expect(await fight(player, next, team(player, 2))).toEqual(['OPRATE_BUSINESS_NOT_POS', '']);
});

test('five artists find the best free venue; a show can be made longer or ended, and pays once', async () => {
  const player = await open('venues4');
  const { data, company } = player;
  const five = JSON.stringify(strongest(company, 5));
  const [, { fightData }] = (await player.ask('business_fight', 2, '', '', five, '[]')) as [string, any];
  expect(fightData.target_info.own_guid).toBe('');
  const { own_end_time, ...show } = showAt(company, 0)!;
  const diamonds = data.GetDiamond();
  // Place 0 is the one with a show. The totals below are for all four calls together: two hours
  // more and 35 diamonds less.
  for (const [place, kind] of [
    [0, 2],
    [0, 3],
    [1, 1],
    [99, 1],
  ])
    await player.ask('business_add_time', place, kind);
  expect([showAt(company, 0)!.own_end_time, data.GetDiamond()]).toEqual([
    own_end_time + 2 * HOUR,
    diamonds - 35,
  ]);
  // Puts back the end from before the extension and moves the start ten minutes into the past.
  // Income counts whole minutes, so a show cancelled at once would pay nothing.
  company.data.SetMyBusinessInfo(0, JSON.stringify({ ...show, own_end_time, begun: now() - 600 }));
  const sticks = countOf(company, itemIds.lightStick);
  expect((await player.ask('business_cancel', 0))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  const paid = countOf(company, itemIds.lightStick);
  expect(paid).toBeGreaterThan(sticks);
  // The elements are evaluated in order, so the sticks are counted after the second cancel has
  // been answered.
  expect([await player.ask('business_cancel', 0), countOf(company, itemIds.lightStick)]).toEqual([[], paid]);
});

test('a show that is over makes room, and one that the server takes can be avenged', async () => {
  const player = await open('venues5');
  const { company } = player;
  await fight(player, (await venuesOn(player, 26))[0]);
  const show = showAt(company, 0)!;
  company.data.SetMyBusinessInfo(0, JSON.stringify({ ...show, own_end_time: now() - 1 }));
  const [venue] = await venuesOn(player, 26);
  expect([venue.own_guid, records(player).some(({ type }) => type === 3)]).toEqual(['', true]);
  await fight(player, venue);
  suffer(company, 1.3);
  const robber = records(player).filter(({ type, result }) => type === 2 && !result);
  expect(showAt(company, 0)).toBeUndefined();
  // While slots are empty, remember fills them from the first on, so the last match is the newest
  // defeat.
  player.call('business_revenge', robber.at(-1).target_guid, '');
  const [home] = JSON.parse((await player.next('business_revenge')).data);
  expect(home.own_guid).toBe(robber.at(-1).target_guid);
});

test('the venue of a guild mate helps no more once another company has taken it', async () => {
  const [{ company: anna }, { company: bela }] = [await open('mates1'), await open('mates2')];
  const isHelpful = (row: (typeof TemplateStore.data.tb_normal_business)[number]) =>
    row.add_award > 0 && venueAt(anna, row).jituan_guid === anna.guild!.guid;
  const row = TemplateStore.data.tb_normal_business.find(isHelpful)!;
  const { id, add_award } = row;
  // All of them together help more than the limit allows.
  const [guild, mate] = [anna.guild!, venueAt(anna, row).own_guid];
  for (const place of membersOf(guild))
    if (![mate, `${anna.id}`].includes(guild.data.GetMemberGuid(place))) empty(guild, place);
  // Taken after the guild has been thinned out, so that the limit cannot hide the loss of a single
  // venue.
  const before = guildAdd(anna);
  const show = { id, begun: now(), own_end_time: now() + HOUR, buff_count: 0, star_list: [] };
  // Written straight into Bela's data without a fight: the sum must follow from who holds the
  // venue now.
  bela.data.SetMyBusinessInfo(0, JSON.stringify(show));
  expect(before - guildAdd(anna)).toBe(add_award);
});
