/*
 * Plays a new account from the login to quest 5 in one go, with nothing but taps.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { TestGame } from '../../testing/TestGame';
import { Newcomer } from './Newcomer';

vi.setConfig({ testTimeout: 600_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

test('whoever taps what he sees gets from the comic to his first artist, his first quests and a chest of the day', async () => {
  await game.login('newcomer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  const player = new Newcomer(game);
  // Without a second argument each sight is simply tapped; if quest 5 is not reached after 301
  // taps, this throws.
  await player.playsUntil(5);
  expect(await player.company()).toEqual({ artists: 1, records: 1, hasSold: true, hasChest: true, scale: 2 });
  expect(game.errors).toEqual([]);
});
