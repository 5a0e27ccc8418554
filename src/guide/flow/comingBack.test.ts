/*
 * Plays a new account up to quest 3 and leaves the game once at each new sight, then goes on from
 * the main screen. It works as comeBack does, but goes by the name of the sight alone and not by
 * the page below a mask.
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

test('whoever leaves in the middle of something can go on when he is back', async () => {
  const player = new Newcomer(game);
  await game.login('wanderer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  // Without a company there is nothing to come back to, and a hand only points.
  const left = new Set(['CREATE_ROLE', 'hand']);
  await player.playsUntil(3, async ({ name }) => {
    if (left.has(name)) return false;
    // Noted before he leaves: the next time he meets this sight it is tapped, otherwise he would
    // leave again and again.
    left.add(name);
    await game.open();
    await game.enterAgain('wanderer');
    await game.see('HUD_PAGE');
    return true;
  });
  expect([...left]).toEqual(
    expect.arrayContaining(['SELECT_RESULT_STAR', 'COMMON_REWARD_PAGE', 'LOCK_MASK']),
  );
  expect(await player.company()).toMatchObject({ artists: 1, records: 1, hasSold: true, hasChest: true });
  expect(game.errors).toEqual([]);
});
