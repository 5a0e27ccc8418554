/*
 * Tests drawn goods and outfits over a connection to a server that is started once for all tests
 * here. Clients send requests without waiting, then sync before the results are read.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { itemIds } from '../../content/tables/ids';
import { countOf, give } from '../game/goods';
import { TestClient } from '../game/TestClient';
import { world } from '../game/world';
import { type RunningServer, startServer } from '../startServer';

/**
 * Passed as the sid when entering; the test that needs money to spend uses GROWN.
 */
const [NEW, GROWN] = [1, 2];
const [BUY, REDRAW] = [1, 0];
const VELVET = 664;

let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

async function enter(name: string, sid: number) {
  const client = await TestClient.enter(server, name, sid);
  // The server's own object for this player, so count and give work on its state and not on the
  // client's copy.
  const company = world.get(client.data.GetPlayerId())!;
  // Sends one more request and waits for its answer. This relies on requests being handled in
  // order, so that the earlier ones are done by then.
  const sync = async () => {
    client.call('sync_mstime', 0, 0, 0);
    await client.next('sync_mstime');
  };
  return { client, company, sync, count: (item: number) => countOf(company, item) };
}

test('drawn goods are sold once, and other ones come for a price', async () => {
  const { client, sync, count } = await enter('anna', GROWN);
  const goods = () => JSON.parse(client.data.GetAosShop());
  const [coins, diamonds] = [count(itemIds.starCoin), count(itemIds.diamond)];
  const { price } = goods()[2];
  for (let i = 0; i < 2; i++) client.call('aos_shop', BUY, 2);
  client.call('aos_shop', BUY, 99);
  await sync();
  expect([goods()[2].state, count(itemIds.starCoin)]).toEqual([1, coins - price]);
  client.call('aos_shop', REDRAW, 0);
  await sync();
  expect([goods().every(({ state }: { state: number }) => state === 0), count(itemIds.diamond)]).toEqual([
    true,
    diamonds - 30,
  ]);
});

test('an outfit is sold once, for its own cloth', async () => {
  const { client, company, sync, count } = await enter('ben', NEW);
  const outfit = itemIds.clothes + 1;
  client.call('cloth_shop', 1, 1);
  await sync();
  expect(count(outfit)).toBe(0);
  give(company, [VELVET, 500]);
  const held = count(VELVET);
  // The second request finds the outfit in the bag, so 50 velvet are taken once.
  for (let i = 0; i < 2; i++) client.call('cloth_shop', 1, 1);
  await sync();
  expect([count(outfit), count(VELVET)]).toEqual([1, held - 50]);
});
