import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { TestGame } from '../../core/app/flow/TestGame';
import { Newcomer } from './Newcomer';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
  game.page.on('console', (m) => m.type() !== 'error' || /404/.test(m.text()) || console.log('ERR', m.text().slice(0, 400)));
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
      hasChest: player.GetDailyTaskBit(1),
      scale: player.GetCompanyScale(),
    };
  });

test('whoever taps what he sees gets from the comic to his first artist, his first quests and a chest of the day', async () => {
  await game.login('newcomer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  await new Newcomer(game).playsUntil(5);
  expect(await company()).toEqual({ artists: 1, records: 1, hasChest: true, scale: 2 });
  expect(game.errors).toEqual([]);
});

test('whoever leaves in the middle of something can go on when he is back', async () => {
  await game.login('wanderer');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  const left = new Set(['CREATE_ROLE', 'hand']);
  await new Newcomer(game).playsUntil(3, async ({ name, x, y }) => {
    const moment = name === 'LOCK_MASK' ? `${name} ${Math.round(x)} ${Math.round(y)}` : name;
    if (left.has(moment)) return false;
    left.add(moment);
    console.log('LEFT', moment);
    await game.open();
    await game.login('wanderer');
    await game.tap('NOTICE_PAGE', 'btn_close');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await game.see('HUD_PAGE');
    return true;
  });
  expect(await company()).toMatchObject({ artists: 1, records: 1, hasChest: true });
  expect(left.size).toBeGreaterThan(8);
  expect(game.errors).toEqual([]);
});
