/*
 * Plays a new account from the choice of a server up to MUSIC_SCORE, leaving and coming back at
 * each new sight, and checks where he has left.
 */
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { TestGame } from '../../testing/TestGame';
import { comeBack } from './comeBack';

vi.setConfig({ testTimeout: 600_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(() => game.open());
afterAll(() => game?.close());

test('whoever leaves on the way to his first record can go on when he is back', async () => {
  await game.login('wanderer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  const { left } = await comeBack(game, 'wanderer', 'MUSIC_SCORE');
  // The list may hold more names and in another order: a page that lies below a mask counts as
  // well as the mask.
  expect(left).toEqual(
    expect.arrayContaining([
      'NPC_TALK_PAGE',
      'KAICHANG_SELECT_STAR',
      'SELECT_RESULT_STAR',
      'LOCK_MASK',
      'GET_RECORD_PAGE',
      'MUSIC_RECORD_SELECT',
      'MUSIC_STAR_SELECT',
      'MUSIC_TARGET',
      'MUSIC_GAME',
    ]),
  );
});
