/*
 * Brings an account over a bare client through its first quest and its first song, then hands it
 * to comeBack, which plays on in the browser and leaves at each new sight. It checks where he has
 * left and what his company has at the end.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { TestClient } from '../../../server/game/TestClient';
import { chooseSong, doQuests, sing } from '../../../server/testing/doQuests';
import { TestGame } from '../../testing/TestGame';
import { comeBack } from './comeBack';

vi.setConfig({ testTimeout: 600_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

test('whoever leaves while his first record is sold can go on when he is back', async () => {
  const client = await TestClient.enter(game.server, 'seller');
  await doQuests(client, 1);
  await chooseSong(client);
  await sing(client);
  client.close();
  // The client must be gone before the browser enters with the same account.
  await client.closed();
  await game.enterAgain('seller');
  // No page is given to stop at, so he plays until quest 3.
  const { left, company } = await comeBack(game, 'seller');
  expect(left).toEqual(
    expect.arrayContaining([
      'MUSIC_SCORE',
      'MUSIC_YS',
      'MUSIC_FIRST_SALE',
      'MUSIC_FANS',
      'COMMON_REWARD_PAGE',
      'TASK_MAINLINE_PAGE',
    ]),
  );
  expect(company).toMatchObject({ artists: 1, records: 1, hasSold: true, hasChest: true });
});
