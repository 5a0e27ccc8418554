/*
 * Prepares an account at quest 9 over a client, enters with the browser, then sets quests 9, 6 and
 * 23 in turn and calls gotoQuest for each. What is on the screen is printed and kept as pictures,
 * so the result is in the output.
 */
import { expect, test, vi } from 'vitest';
import { TestGame } from '../../core/app/flow/TestGame';
import { TestClient } from '../../../server/game/TestClient';

vi.setConfig({ testTimeout: 900_000, hookTimeout: 300_000 });

test('plays on', async () => {
  const game = await TestGame.start();
  const bot = await TestClient.enter(game.server, 'newcomer');
  await bot.ask('yindao_star', 4);
  for (const guide of [1, 2, 133, 67, 69]) await bot.ask('complete_yindao', guide, 0, 0);
  await bot.ask('complete_zhuxian', 1);
  const { data } = bot.company;
  // Written into the data instead of played: bits 2 to 8, then quest 9 as the current one.
  for (const id of [2, 3, 4, 5, 6, 7, 8]) data.SetZhuXianBit(id, true);
  data.SetCompanyScale(2);
  data.SetZhuXianId(9);
  bot.close();
  // Messages with 404 in them are left out, and the rest are cut to 600 characters.
  game.page.on('console', (m) => m.type() === 'error' && !/404/.test(m.text()) && console.log('PAGE', m.text().slice(0, 600)));
  game.page.on('pageerror', (e) => console.log('PAGEERROR', String(e.stack).slice(0, 900)));
  await game.open();
  await game.login('newcomer');
  await game.tap('NOTICE_PAGE', 'btn_close');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await game.see('HUD_PAGE');
  await game.page.waitForTimeout(4000);
  const look = () =>
    game.page.evaluate(() => {
      const pages = window.game.layers.flatMap((layer: any) => layer.children) as any[];
      const { app } = window.game as any;
      // Made into one string inside the page, so that only text has to cross to the test.
      return JSON.stringify([pages.map((p) => p.viewName), app.guideMgr.hud_pk_target, app.mainScene?.avatarLayer?.searchBuilding?.(3)?.constructor?.name, app.uiRoot.mouseEnabled]);
    });
  console.log('LOOK', await look());
  for (const id of [9, 6, 23]) {
    data.SetZhuXianId(id);
    // Gives the change on the server time to reach the client before gotoQuest is called.
    await game.page.waitForTimeout(3000);
    await game.page.evaluate(() => (window.game.app as any).guideMgr.gotoQuest());
    // Four looks, 1.2 seconds apart, follow what gotoQuest sets going.
    for (let i = 0; i < 4; i++) {
      await game.page.waitForTimeout(1200);
      console.log('LOOK', id, await look());
    }
    await game.page.screenshot({ path: `/tmp/q/goto-${id}.png` });
  }
  await game.close();
  expect(1).toBe(1);
});
