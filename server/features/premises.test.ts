/*
 * Tests furniture, decoration and the tree against one running server that all tests here share,
 * each with a company of its own name. Requests are sent without waiting for answers; `done` then
 * waits until the server has dealt with them.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { TestClient } from '../game/TestClient';
import { world } from '../game/world';
import { type RunningServer, startServer } from '../startServer';

const [SHELF, DEAR] = [6, 10];
const [PLANT, TEND, PICK] = [0, 1, 2];

let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

async function enter(name: string) {
  const client = await TestClient.enter(server, name, 1);
  // This is the server's own data and not the client's copy, so tests can both read and set it.
  const { data } = world.get(client.data.GetPlayerId())!;
  /** Answers come in order: after this one everything before it is done. */
  const done = async () => {
    client.call('sync_mstime', 0, 0, 0);
    await client.next('sync_mstime');
  };
  return { client, data, done };
}

test('furniture is bought once, by whom the company is large enough, and stands where it belongs', async () => {
  const { client, data, done } = await enter('shelf');
  const [money, income] = [data.GetBanknote(), data.GetBanknoteBenefit()];
  // Nobody can place what he has not bought, so place 1 is still empty further down.
  client.call('build_furniture_placement', SHELF);
  // Just the first of these is sold: the second is owned already, the third needs a larger
  // company.
  for (const id of [SHELF, SHELF, DEAR, 60_000]) client.call('build_buy_furniture', id);
  await done();
  expect([data.GetBanknote(), data.GetBanknoteBenefit()]).toEqual([money - 2000, income + 10]);
  expect([data.GetBuildFurnitureFlag(SHELF), data.GetBuildFurnitureFlag(DEAR)]).toEqual([true, false]);
  expect(data.GetBuildUseFurnitureId(1)).toBe(0);
  client.call('build_furniture_placement', SHELF);
  await done();
  expect(data.GetBuildUseFurnitureId(1)).toBe(SHELF);
});

test('a department is decorated as far as the scale of the company allows', async () => {
  const { client, data, done } = await enter('paint');
  // Department 1 gets both its levels, while the requests for 2 and 9 change nothing.
  for (const type of [1, 1, 2, 9]) client.call('build_decoration', type);
  await done();
  expect([0, 1, 8].map((type) => data.GetBuildDecorateLv(type))).toEqual([2, 0, 0]);
});

test('a tree grows with each watering of the day, and its fruit is picked once', async () => {
  const { client, data, done } = await enter('tree');
  client.call('planting_tree', PLANT);
  await done();
  expect(data.GetTreeQuality()).toBe(0);
  // Set by hand, so that a single watering is enough to make the tree ripe.
  data.SetTreeQuality(2);
  data.SetTreeExp(80);
  const diamonds = data.GetDiamond();
  // One watering counts and takes the tree from 80 to 100. Of the three attempts to pick, one
  // brings the 20 diamonds.
  for (const type of [PICK, TEND, TEND, PICK, PICK]) client.call('planting_tree', type);
  await done();
  expect([data.GetTreeExp(), data.GetTreeNurse(), data.GetDiamond()]).toEqual([100, 1, diamonds + 20]);
});
