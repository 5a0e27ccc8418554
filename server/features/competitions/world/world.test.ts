/*
 * Plays the world draft through test clients, from the auditions over the knock-out to the letters
 * at the end. The date alone is faked: a test starts at noon of the first day of a season, jumps
 * to a later stage with toStage, and sends a request so that the server notices the new time. Some
 * tests also reach into the company on the server to set scores and counts that would take long to
 * earn. The tests share one world, so each uses company names and days of its own.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { itemIds } from '../../../../content/tables/ids';
import type { MessageName } from '../../../../src/net/protocol/codec';
import { SharedDefs } from '../../../../src/objects/SharedDefs';
import { DAY, HOUR } from '../../../game/clock';
import { countOf, give } from '../../../game/goods';
import type { TestClient } from '../../../game/TestClient';
import { TemplateStore } from '../../../game/tables';
import { enterGrown } from '../../../game/testServer';
import { world } from '../../../game/world';
import { cupOf } from './knockOut';
import { seasonAt } from './season';

const { WORLD_DRAFT_STATE_TWO_START, WORLD_DRAFT_STATE_THREE_READY, WORLD_DRAFT_STATE_END } = SharedDefs;
const { worldDraftCoin } = itemIds;

/**
 * Noon of a second day is 36 hours after the start, when stage 1 begins; stage 0 at noon therefore
 * means a first day. Dates here are in milliseconds, while seasonAt, DAY and HOUR are in seconds.
 */
const noon = new Date().setHours(12, 0, 0, 0);
/** Noon of the first day of a season; each test has two of its own. */
let firstDay = seasonAt(noon / 1000).stage === 0 ? noon : noon + 1000 * DAY;
/**
 * Timers stay real, because the requests and answers of the clients depend on them; a faked clock
 * for all of them would leave the tests waiting.
 */
const setTime = (now: number) => vi.useFakeTimers({ toFake: ['Date'], now });
/**
 * Goes on from noon by half hours, so it lands exactly on the start of a stage: stage 1 is reached
 * after 48 steps, at hour 36. The stage must be one that seasonAt can give, or the loop does not
 * end.
 */
const toStage = (stage: number) => {
  let now = firstDay;
  while (seasonAt(now / 1000).stage !== stage) now += (1000 * HOUR) / 2;
  setTime(now);
};
afterEach(() => {
  vi.useRealTimers();
  // Four days keep the step even, so it is a first day again. They also leave room for the test
  // that goes a season further: it ends 82 hours after its noon, before the next test begins at
  // 96.
  firstDay += 4 * 1000 * DAY;
});

/** What the server answers on the opcode of the question. */
async function answer<K extends MessageName>(player: TestClient, name: K, ...values: any[]): Promise<any> {
  (player.call as any)(name, ...values);
  const { data, result } = (await player.next(name)) as any;
  return JSON.parse(data ?? result);
}

test('a season runs through all its stages within two days', () => {
  const start = new Date(firstDay).setHours(0, 0, 0, 0) / 1000;
  // 96 half hours make up the 48 hours of a season. A Set keeps the order of first appearance, so
  // the check below covers the order of the stages too.
  const stages = Array.from({ length: 96 }, (_, i) => seasonAt(start + (i * HOUR) / 2));
  expect([...new Set(stages.map(({ stage }) => stage))]).toEqual([0, 1, 2, 3, 4, 5, 6, 7, 8, 9, 10, 11]);
  expect(new Set(stages.map(({ number }) => number)).size).toBe(1);
  expect(seasonAt(start + 2 * DAY)).toMatchObject({ stage: 0, number: stages[0].number + 1 });
});

test('challenges move both scores, as long as there are some left and eight artists stand ready', async () => {
  setTime(firstDay);
  const player = await enterGrown('world1');
  const { data, company } = player;
  const rivals = await answer(player, 'world_draft_select', 1, '');
  expect(rivals).toHaveLength(6);
  const before = countOf(company, worldDraftCoin);
  const fought = await answer(player, 'world_draft_fight', 1, '');
  // A grown company begins with 60; the win brings it 20 and costs the rival 10.
  expect([fought.result, fought.my_new_rank, fought.target_new_rank]).toEqual([1, 80, rivals[0].rank - 10]);
  expect([data.GetWorldDraftMaxRank(), countOf(company, worldDraftCoin)]).toEqual([80, before + 20]);
  expect(JSON.parse(data.GetWorldDraftFightInfo(0))).toMatchObject({
    fight_type: 1,
    old_rank: 60,
    new_rank: 80,
  });
  // Whoever is beaten makes room for another one.
  expect((await answer(player, 'world_draft_select', 1, ''))[0].name).not.toBe(rivals[0].name);
  const count = () => data.GetWorldDraftFightCount();
  // The second 2 and the unknown artist are dropped, and the line-up is filled with zeros to its
  // eight places.
  await player.ask('world_draft_team', '[2,2,999999]');
  expect(JSON.parse(data.GetWorldDraftTeamInfo())).toEqual([2, 0, 0, 0, 0, 0, 0, 0]);
  await player.ask('world_draft_fight', 1, '');
  // With one artist instead of eight the fight is refused and the count stays where the first
  // fight left it.
  expect(count()).toBe(1);
  company.data.SetWorldDraftFightCount(5);
  await player.ask('world_draft_fight', 1, '');
  expect(count()).toBe(5);
  const diamonds = data.GetDiamond();
  await player.ask('world_draft_buy', 1);
  expect([data.GetWorldDraftBuyCount(), data.GetDiamond()]).toEqual([1, diamonds - 20]);
});

test('the score of a company that is beaten is the one that it has by then', async () => {
  setTime(firstDay);
  await enterGrown('world10');
  const player = await enterGrown('world11');
  // The third rival is taken since it has to be a company that world.get finds, not an invented
  // one. The fight below names it by its position, counted from 1.
  const [, , { guid }] = await answer(player, 'world_draft_select', 2, '');
  const { data } = world.get(Number(guid))!;
  // Changed after the list was sent: the fight must reckon with 200 and not with the score that
  // the player was shown.
  data.SetWorldDraftRank(200);
  const { target_old_rank, target_new_rank } = await answer(player, 'world_draft_fight', 3, '');
  expect([target_old_rank, target_new_rank]).toEqual([200, data.GetWorldDraftRank()]);
});

test('chests, rewards and goods are had once, and not before their time', async () => {
  setTime(firstDay);
  const player = await enterGrown('world2');
  const { data, company } = player;
  company.data.SetWorldDraftWeekFightCount(6);
  // Each row holds a request, an id that is due with six fights and a score of 60, and one that is
  // still too early.
  const asks = [
    ['world_draft_box', 1, 2],
    ['world_draft_award', 2, 5],
  ] as const;
  for (const [name, due, early] of asks) {
    expect((await player.ask(name, due))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
    // The id that has just been granted comes first, so a second helping is refused as well as the
    // early and the unknown ones.
    for (const id of [due, early, 0, 99]) expect(await player.ask(name, id)).toEqual([]);
  }
  give(company, [worldDraftCoin, 1000]);
  expect((await player.ask('world_draft_shop', 1))[0]).toBe('OPRATE_ITEM_USE_SUCCESS');
  for (const pos of [1, 0, 10]) expect(await player.ask('world_draft_shop', pos)).toEqual([]);
  expect(JSON.parse(data.GetWorldDraftShopInfo())[0].state).toBe(1);
  // A box that is still closed when the week ends comes by letter.
  company.data.SetWorldDraftBoxBit(0, false);
  // With the remembered day at 0, the next request finds that the day and the week have changed;
  // any request would do.
  company.memory.day = 0;
  await player.ask('ping_pong');
  const letters = Array.from({ length: 10 }, (_, i) => company.mails.GetMailItems(i));
  expect(letters).toContain(`${TemplateStore.getTimesawardTempById(1)!.award}`);
});

test('the knock-out goes on round by round; each fight can be watched once it is over', async () => {
  setTime(firstDay);
  const player = await enterGrown('world3');
  toStage(WORLD_DRAFT_STATE_TWO_START);
  const rounds = await answer(player, 'world_draft_query_player', 0, '');
  // Two rounds are over: 2 groups of 8 fights for 32 companies, then 2 groups of 4 for the 16 that
  // are left.
  expect(rounds.map((groups: unknown[][]) => groups.map((group) => group.length))).toEqual([
    [8, 8],
    [4, 4],
  ]);
  expect(rounds[1][0][0].winner).toBeGreaterThan(0);
  const fight = await answer(player, 'world_draft_query_fight', 4, 1, 1, '');
  // The result is told from the side of player_1, so 1 means the same as a winner of 1.
  expect(fight.result === 1).toBe(rounds[1][0][0].winner === 1);
  expect(fight.fightData.my_info).toMatchObject(rounds[1][0][0].player_1);
  toStage(WORLD_DRAFT_STATE_THREE_READY);
  const later = await answer(player, 'world_draft_query_player', 0, '');
  // The third round is already paired but not yet fought, so its winner is missing, and the first
  // two must not have been drawn anew.
  expect([later.slice(0, 2), later[2][0][0].winner]).toEqual([rounds, undefined]);
  expect(JSON.stringify(rounds)).toContain(`"guid":"${player.data.GetPlayerId()}"`);
});

test('players of one server are in the same knock-out', async () => {
  setTime(firstDay);
  const players = [await enterGrown('world5'), await enterGrown('world6')];
  toStage(WORLD_DRAFT_STATE_END);
  // Both ask at once, so neither may set up a cup of his own while the other one's is being made.
  const [one, other] = await Promise.all(players.map((player) => answer(player, 'world_draft_rank', 2, '')));
  expect(one).toEqual(other);
  const guids = one.map(({ guid }: { guid: string }) => guid);
  for (const { company } of players) expect(guids).toContain(`${company.id}`);
  // Whoever is too late for it looks on.
  expect(await answer(await enterGrown('world9'), 'world_draft_rank', 2, '')).toEqual(one);
  expect(await answer(players[0], 'world_draft_rank', 2, '')).toEqual(one);
});

test('after a rest of the server they still are in the same one', async () => {
  setTime(firstDay);
  const [away, other] = [await enterGrown('world21'), await enterGrown('world22')].map(
    ({ company }) => company,
  );
  const season = seasonAt(firstDay / 1000).number;
  cupOf(other, season, 1, 0);
  // A clone has the same content but is another object, as when each company is read back from
  // storage by itself.
  away.memory.worldCup = structuredClone(other.memory.worldCup);
  cupOf(other, season, 2, 2);
  // toBe compares identity: both companies must hold one and the same cup again, or their rounds
  // could drift apart.
  expect(away.memory.worldCup).toBe(other.memory.worldCup);
});

test('whoever comes back seasons later reads the places that the others have seen', async () => {
  setTime(firstDay);
  const [away, other] = [await enterGrown('world7'), await enterGrown('world8')];
  const { company } = away;
  company.data.SetWorldDraftRank(400);
  other.company.data.SetWorldDraftRank(500);
  // He leaves during the auditions and has not asked for anything since, so his places must be
  // settled without him.
  away.close();
  await away.closed();
  toStage(WORLD_DRAFT_STATE_END);
  const placeIn = (list: { guid: string }[]) => 1 + list.findIndex(({ guid }) => guid === `${company.id}`);
  const { top } = await answer(other, 'world_draft_rank', 1, '');
  const places = [placeIn(top), placeIn(await answer(other, 'world_draft_rank', 2, ''))];
  // From hour 46 of one season to hour 46 of the next. The other player asks first, so the new
  // season has begun before the absent one returns.
  vi.setSystemTime(Date.now() + 48 * 1000 * HOUR);
  await answer(other, 'world_draft_rank', 2, '');
  await enterGrown('world7');
  const letters = Array.from({ length: 30 }, (_, i) => company.mails.GetMailDetail(i));
  // Takes the place out of each reward letter and skips the other letters; the auditions come
  // first, as in places.
  expect(letters.flatMap((text) => /^您在世界选秀.*第(\d+)/.exec(text)?.[1] ?? []).map(Number)).toEqual(
    places,
  );
});

test('a season ends with places and letters, and the next begins from nothing', async () => {
  setTime(firstDay);
  const player = await enterGrown('world4');
  const { company } = player;
  const titles = () =>
    Array.from({ length: 30 }, (_, i) => company.mails.GetMailTitle(i)).filter((title) =>
      title.startsWith('世界选秀'),
    );
  toStage(WORLD_DRAFT_STATE_END);
  const places = await answer(player, 'world_draft_rank', 2, '');
  expect(new Set(places.map(({ name }: { name: string }) => name)).size).toBeGreaterThan(20);
  expect(places).toHaveLength(32);
  // The letter for the cup is still missing, since it is posted when the next season is noticed.
  expect(titles()).toEqual(['世界选秀海选奖励']);
  // Hour 46 and six more make 52, which is four o'clock in the morning of the next season. Asking
  // twice shows that the letters are not posted again.
  vi.setSystemTime(Date.now() + 6 * 1000 * HOUR);
  await player.ask('world_draft_select', 1, '');
  await player.ask('world_draft_select', 1, '');
  // The last one brings what the score has earned and nobody has taken.
  const letters = ['世界选秀海选奖励', '世界选秀决赛奖励', '世界选秀'];
  expect([titles(), player.data.GetWorldDraftRank()]).toEqual([letters, 0]);
});
