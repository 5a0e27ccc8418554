/*
 * Posts orders for one account and watches what its line does, while a second account stays
 * connected to show that it is left alone. The steps share one line, so drop comes last: it ends
 * the line that the others need.
 */
import { afterAll, beforeAll, expect, test } from 'vitest';
import { postForm, TestClient } from '../../game/TestClient';
import { type RunningServer, startServer } from '../../startServer';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

test('orders tell, delay, cut and drop the lines of one account only', async () => {
  const order = (form: object) => postForm(server, 'order', { open_id: 'anna', ...form });
  const [anna, bob] = [await TestClient.enter(server, 'anna'), await TestClient.enter(server, 'bob')];

  expect(await order({ order: 'tell', type: 2, reason: 3 })).toEqual({ success: true });
  expect(await anna.next('operation_failed')).toEqual({ type: 2, reason: 3, data: '' });

  await order({ order: 'delay', ms: 50 });
  const start = performance.now();
  anna.call('sync_mstime', 0, 0, 0);
  await anna.next('sync_mstime');
  // A little less than the 50 ms ordered, since timers and clocks may round differently.
  expect(performance.now() - start).toBeGreaterThan(45);

  await order({ order: 'cut' });
  anna.call('sync_mstime', 0, 0, 0);
  anna.call('sync_mstime', 0, 0, 0);
  await anna.next('sync_mstime');
  // The first answer arrived cut and was counted as damaged; next returned the second.
  expect(anna.damaged).toBe(1);

  // Any website that is open in the same browser can post a form.
  const foreign = await fetch(`${server.address}test/order`, {
    method: 'POST',
    headers: { origin: 'https://example.com' },
    body: new URLSearchParams({ open_id: 'anna', order: 'drop' }),
  });
  expect(await foreign.json()).toEqual({ success: false });

  await order({ order: 'drop' });
  await anna.closed();
  // No line of the account is left, so the same order now fails.
  expect(await order({ order: 'drop' })).toEqual({ success: false });
  bob.call('sync_mstime', 0, 0, 0);
  await bob.next('sync_mstime');
});
