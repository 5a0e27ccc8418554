/*
 * Drives one page through ten rounds of login and logout, and counts what it still holds after the
 * second and after the tenth. The counts cover stage nodes, listeners, network handlers, timers,
 * tweens and loaded files, and both must be equal. All rounds share one game, so anything that a
 * round fails to give back adds up.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { TestGame } from '../../testing/TestGame';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
// When the start itself fails, game is still undefined, and this must not throw on top of that.
afterAll(() => game?.close());

test('ten logins and logouts leave nothing behind', async () => {
  /** Whatever a player could leave in the page, once files that nobody uses have gone. */
  const left = async () => {
    await game.see('LOGINC');
    // Whatever is under way still comes, and goes again.
    await game.until(() => (window.game.engine as any).loader.loads.size === 0);
    await game.pass(10_000);
    return game.page.evaluate(() => {
      const { engine, app } = window.game;
      const { stage, host, timer, tween, loader } = engine as any;
      // Each node counts itself through the initial 1, so a parent with two leaves gives 3.
      const nodes = (node: any): number =>
        node.children.reduce((sum: number, one: any) => sum + nodes(one), 1);
      const listeners = (table: any) =>
        [...(table?.byEvent.values() ?? [])].reduce((sum, list) => sum + list.length, 0);
      const handlers = [...(app.network as any).handlers.values()];
      return {
        nodes: nodes(stage),
        listeners: [host.listeners, stage.listenerTable, (app.network as any).listeners].map(listeners),
        handlers: handlers.reduce((sum, { list }) => sum + list.length, 0),
        timers: timer.size,
        tweens: tween.size,
        // Which of its sounds a button plays is chance.
        files: [...loader.loaded()]
          .filter(([, type]) => type !== 'sound')
          .map(([address]) => address)
          .sort(),
      };
    });
  };
  const play = async () => {
    await game.see('LOGINC');
    await game.page.evaluate(() => window.game.app.accountLogin.loadTemplate('fritz'));
    await game.tap('NOTICE_PAGE', 'btn_close');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await game.see('HUD_PAGE');
    await game.page.evaluate(() => window.game.app.logingOut());
  };
  await game.open();
  await game.enterGrown('fritz');
  await game.page.evaluate(() => window.game.app.logingOut());
  await play();
  // Two rounds are over by now, so whatever is made once and then kept is already in the baseline;
  // the eight that follow make ten.
  const before = await left();
  for (let i = 0; i < 8; i++) await play();
  expect(await left()).toEqual(before);
  expect(game.errors).toEqual([]);
});
