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

/** What the player has after his first quests. */
const company = () =>
  game.page.evaluate(() => {
    const player = window.game.app.objectMgr.mainPlayerData;
    return {
      artists: window.game.app.starMgr.starList.length,
      records: player.GetTotalRecord(),
      hasSold: player.GetTotalSale() > 0,
      hasChest: player.GetDailyTaskBit(1),
      scale: player.GetCompanyScale(),
    };
  });

test('whoever taps what he sees gets from the comic to his first artist, his first quests and a chest of the day', async () => {
  await game.login('newcomer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  await new Newcomer(game).playsUntil(5);
  expect(await company()).toEqual({ artists: 1, records: 1, hasSold: true, hasChest: true, scale: 2 });
  expect(game.errors).toEqual([]);
});

test('whoever leaves in the middle of something can go on when he is back', async () => {
  await game.login('wanderer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  // Without a company there is nothing to come back to, and a hand only points.
  const left = new Set(['CREATE_ROLE', 'hand']);
  await new Newcomer(game).playsUntil(3, async ({ name }) => {
    if (left.has(name)) return false;
    left.add(name);
    await game.open();
    await game.login('wanderer');
    await game.tap('NOTICE_PAGE', 'btn_close');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await game.see('HUD_PAGE');
    return true;
  });
  expect([...left]).toEqual(
    expect.arrayContaining(['SELECT_RESULT_STAR', 'COMMON_REWARD_PAGE', 'LOCK_MASK']),
  );
  expect(await company()).toMatchObject({ artists: 1, records: 1, hasSold: true, hasChest: true });
  expect(game.errors).toEqual([]);
});
