/*
 * Walks through the gift pages in a real browser and saves a picture at chosen stops, for a person
 * to look at. It compares nothing: the run fails only when a step throws or the time limit is
 * reached. Login comes first, then the pages at one screen height, then several again at a greater
 * height.
 */
import { test } from 'vitest';
import { TestGame } from '../../../testing/TestGame';

test('look', { timeout: 400_000 }, async () => {
  const game = await TestGame.start();
  const { page } = game;
  let last = Date.now();
  // The number logged is the time in seconds since the previous note, so it tells how long a stop
  // took.
  const note = (text: unknown) => {
    console.log((Date.now() - last) / 1000, text);
    last = Date.now();
  };
  try {
    await page.setViewportSize({ width: 720, height: 1280 });
    // An init script runs before the page's own scripts, so it has to be registered before the
    // game is opened.
    await page.addInitScript(() => {
      const { prototype } = WebGL2RenderingContext as any;
      const names = ['drawElements', 'drawElementsInstanced', 'drawArrays', 'drawArraysInstanced'];
      // The real functions are kept here, because paint overwrites them on the prototype and must
      // be able to put them back.
      const calls = names.map((name) => [name, prototype[name]]);
      (window as any).paint = (isWanted: boolean) => {
        for (const [name, call] of calls) prototype[name] = isWanted ? call : () => {};
      };
    });
    await game.open();
    await game.login('anna');
    await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
    await game.see('HUD_PAGE');
    await game.until(() => window.game.app.isPlayerInit);
    await game.pass(3000);
    const shot = async (name: string) => {
      // Drawing is switched on, time is given for a frame, and only then is the picture taken.
      // Afterwards the draw calls do nothing until the next shot; before the first one they work
      // normally.
      await page.evaluate(() => (window as any).paint(true));
      await game.pass(20);
      await page.screenshot({ path: `/tmp/gifts204/${name}.png` });
      await page.evaluate(() => (window as any).paint(false));
      note(name);
    };
    // The void keeps evaluate from waiting for the page to finish opening; the see or pass after
    // it does the waiting.
    const open = (id: number) => page.evaluate((one) => void window.game.app.uiRoot.general.open(one), id);
    const close = () => page.evaluate(() => window.game.app.uiRoot.general.closeAll?.());
    await shot('0hud');
    await open(242);
    await game.see('ACT_GIFT_PAGE');
    await game.pass(3000);
    await shot('1hall');
    await game.tap('ACT_GIFT_PAGE', 'list.0.view.view_0');
    await game.see('GIFTS_DAYLY_PAGE');
    await game.pass(2000);
    await game.tap('GIFTS_DAYLY_PAGE', 'list.0.view.$price');
    await game.pass(3000);
    await shot('2daily');
    await page.mouse.click(360, 1240);
    await game.pass(1500);
    await game.tap('GIFTS_DAYLY_PAGE', 'btn_close');
    await game.pass(1500);
    await game.tap('ACT_GIFT_PAGE', 'list.1.view.view_0');
    await game.see('GIFTS_PRIVILEGE_PAGE');
    await game.pass(2500);
    await game.tap('GIFTS_PRIVILEGE_PAGE', 'list.0.view.btn_buy');
    await game.pass(3000);
    await page.mouse.click(360, 1240);
    await game.pass(1500);
    await game.tap('GIFTS_PRIVILEGE_PAGE', 'list.1.view.$icon');
    await game.pass(600);
    await shot('3privilege');
    await game.pass(3500);
    await game.tap('GIFTS_PRIVILEGE_PAGE', 'btn_close');
    await game.pass(1500);
    await game.tap('ACT_GIFT_PAGE', 'list.3.view.view_0');
    await game.see('GIFTS_REWARD_PAGE');
    await game.pass(2500);
    await shot('5payments');
    await game.tap('GIFTS_REWARD_PAGE', 'box_free');
    await game.pass(3000);
    await page.mouse.click(360, 1240);
    await game.pass(1500);
    await game.tap('GIFTS_REWARD_PAGE', 'btn_close');
    await game.pass(1500);
    await game.tap('ACT_GIFT_PAGE', 'list.4.view.view_1');
    await game.see('GIFTS_REWARD_PAGE');
    await game.pass(2500);
    await game.tap('GIFTS_REWARD_PAGE', 'list.1.view.$price');
    // This wait runs on the real clock of the test process, apart from the time that game.pass
    // deals with.
    await new Promise((resolve) => setTimeout(resolve, 2000));
    await game.pass(3000);
    await shot('6bought');
    await page.mouse.click(360, 1240);
    await game.pass(1500);
    await shot('6limited');
    await close();
    await game.pass(1000);
    await open(499);
    await game.see('ACTIVITY_TIME_LIMIT_PAGE');
    await game.pass(3000);
    await shot('7pushed');
    // The new height is set before the pages are closed and opened again, so they are built for
    // the taller screen.
    await page.setViewportSize({ width: 720, height: 1560 });
    await close();
    await game.pass(1000);
    for (const [id, name] of [
      [242, '8hall'],
      [658, '8privilege'],
      [659, '8daily'],
      [661, '8limited'],
    ] as const) {
      await open(id);
      await game.pass(3000);
      await shot(name);
    }
  } finally {
    // This part also runs after a failed step, so the errors and a last picture are kept; the game
    // is closed last because the picture needs its page.
    console.log(game.errors.slice(0, 3));
    await page.screenshot({ path: '/tmp/gifts204/end.png' });
    await game.close();
  }
});
