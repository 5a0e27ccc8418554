/*
 * Tests naming, training, stars and friendship gifts of an artist over connections to one server,
 * which is started before the tests and closed after them. Each test enters with a name of its
 * own, sets up the server's company object directly, sends requests and then reads the result from
 * that object. Where the answer matters, the test waits for the operation message, which carries
 * successes as well as failures.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import type { MessageArguments, MessageName } from '../../src/net/protocol/codec';
import { OprateCode } from '../../src/net/protocol/OprateCode';
import { countOf, give } from '../game/goods';
import { TestClient } from '../game/TestClient';
import { world } from '../game/world';
import { type RunningServer, startServer } from '../startServer';

const GROWN = 2;
const ARTIST = 15;
/**
 * Requests name an artist by an id from 1, while the stars getters and setters count places from
 * 0.
 */
const PLACE = ARTIST - 1;
let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

/** A client, and what the server has of its company. */
async function enter(name: string) {
  const client = await TestClient.enter(server, name, GROWN);
  const company = world.get(client.data.GetPlayerId())!;
  /** Asks, and waits until the server has answered. */
  const ask = async <K extends MessageName>(request: K, ...values: MessageArguments<K>) => {
    client.call(request, ...values);
    // Some requests get no answer of their own. The answer to this second message shows that the
    // one before it has been dealt with, so the company can be read afterwards.
    client.call('sync_mstime', 0, 0, 0);
    await client.next('sync_mstime');
  };
  return { client, company, ask };
}

test('an artist gets another name once for nothing, and then for diamonds', async () => {
  const { client, company, ask } = await enter('anna');
  // The second name costs 100 and leaves 50, which is too little for the third.
  company.data.SetDiamond(150);
  const names = [];
  for (const name of ['小依', '依依', '阿依']) {
    await ask('star_name', name, ARTIST);
    names.push([company.stars.GetStarName(PLACE), company.data.GetDiamond()]);
  }
  expect(names).toEqual([
    ['小依', 150],
    ['依依', 50],
    ['依依', 50],
  ]);
  client.call('star_name', '<b>依', ARTIST);
  expect(await client.next('operation_failed')).toMatchObject({
    type: OprateCode.OPRATE_STAR,
    reason: OprateCode.OPRATE_STAR_NAME_FUCK_PINGBI,
  });
});

test('an artist is trained up to the limit of his stage, and then goes on to the next', async () => {
  const { client, company, ask } = await enter('ben');
  const { stars, data } = company;
  const state = () => [stars.GetStarLv(PLACE), stars.GetStarStage(PLACE)];
  // The first stage ends at level 20, so at 17 the next stage is still closed.
  stars.SetStarLv(PLACE, 17);
  stars.SetStarStage(PLACE, 0);
  data.SetDollar(1e6);
  await ask('star_jinxiu', ARTIST);
  expect(state()).toEqual([17, 0]);
  client.call('star_xunlian', 1, ARTIST);
  expect((await client.next('operation_failed')).data).toBe('{"lv":20,"add_lv":3}');
  expect(state()).toEqual([20, 0]);
  // Each level costs 100 times the level it starts from: 5400 dollars for the three from 17 to 20.
  expect(data.GetDollar()).toBe(1e6 - 100 * (17 + 18 + 19));
  const force = stars.GetStarForce(PLACE);
  await ask('star_xunlian', 0, ARTIST);
  expect(state()).toEqual([20, 0]);
  client.call('star_jinxiu', ARTIST);
  expect((await client.next('operation_failed')).data).toBe('{"lv":1}');
  expect(stars.GetStarForce(PLACE)).toBeGreaterThan(force);
  // The new stage allows more levels, but without dollars the training changes nothing.
  data.SetDollar(0);
  await ask('star_xunlian', 0, ARTIST);
  expect(state()).toEqual([20, 1]);
});

test('universal parts make up for what an artist lacks for his next star', async () => {
  const { client, company, ask } = await enter('carl');
  const { stars } = company;
  const universal = 176;
  const need = 20;
  stars.SetStarStars(PLACE, 0);
  stars.SetStarStarsReward(PLACE, 0);
  // The artist has 17 of the 20 parts and lacks 3.
  stars.SetStarSuiPian(PLACE, need - 3);
  const spare = countOf(company, universal);
  // Brings the universal parts to exactly 2, whatever the company began with.
  give(company, [universal, 2 - spare]);
  client.call('star_stars', ARTIST, '');
  expect(await client.next('operation_failed')).toMatchObject({ reason: OprateCode.OPRATE_STAR_STARS_FAIL });
  // 17 + 2 = 19 is one short, and a failed attempt must not use up parts.
  expect([stars.GetStarStars(PLACE), stars.GetStarSuiPian(PLACE)]).toEqual([0, need - 3]);
  give(company, [universal, 2]);
  await ask('star_stars', ARTIST, '');
  // Of the 4 universal parts 3 fill the gap, and 1 is left.
  expect([stars.GetStarStars(PLACE), stars.GetStarSuiPian(PLACE), countOf(company, universal)]).toEqual([
    1, 0, 1,
  ]);
  expect(stars.GetStarSkillLv(PLACE, 0)).toBe(2);
});

test('each gift of a friendship is given once', async () => {
  const { company, ask } = await enter('dora');
  const { stars, data } = company;
  stars.SetStarFriendly(PLACE, 120);
  const before = data.GetDiamond();
  // Gift 3 is out of reach at 120, gift 2 pays 50 diamonds, and its repetition pays nothing.
  for (const step of [3, 2, 2]) await ask('star_friend', ARTIST, step);
  expect(data.GetDiamond() - before).toBe(50);
  // The marks count from 0: place 1 belongs to gift 2 and place 2 to gift 3.
  expect([1, 2].map((i) => stars.GetStarFriendlyBit(PLACE, i))).toEqual([true, false]);
});
