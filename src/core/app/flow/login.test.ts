/*
 * Plays the way into the game in a real page: founding a company, coming back to it, and asking
 * again for files that failed. All tests share one `TestGame`, which is opened anew before each,
 * while the accounts stay known to the server.
 */
import type { Route } from 'playwright';
import { afterAll, beforeAll, beforeEach, expect, test } from 'vitest';
import { TestGame } from './TestGame';

/**
 * Given to the starting hook and to each test, as a browser and a whole login take longer than
 * Vitest allows by default.
 */
const MINUTE = 60_000;
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
}, MINUTE);
beforeEach(() => game.open());
afterAll(() => game?.close());

/** The grown company is there without being founded. */
async function enterGrown(account: string) {
  await game.login(account);
  await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  await game.see('HUD_PAGE');
}

/** Taps through the opening, whatever it asks for, until the form is there. */
async function readStory() {
  for (;;) {
    const next = await game.page.evaluate(() => {
      const view = window.game.view('CREATE_ROLE')!;
      const open = ['img_ma', 'btn1', 'box_desc', 'image_talk'].filter((name) => {
        // Climbs from the node to the view, because a hidden parent hides a node that is itself
        // visible.
        for (let node = view[name]; node !== view; node = node.parent) if (!node.visible) return false;
        return !view[name].disabled;
      });
      return view.box_name.visible ? 'form' : open[0];
    });
    if (next === 'form') return;
    if (next) await game.tap('CREATE_ROLE', next);
    // Gives the page a moment to move on before it is asked again, also when nothing could be
    // tapped.
    await game.page.waitForTimeout(30);
  }
}

test(
  'a new player founds a company; the next time he finds it, and must agree to the terms',
  async () => {
    await game.login('anna');
    await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
    await game.see('CREATE_ROLE');
    await readStory();
    await game.write('CREATE_ROLE', 'txt_name', '星辰唱片');
    await game.tap('CREATE_ROLE', 'btn_sure');
    await game.see('HUD_PAGE', 'label_Name', '星辰唱片');

    await game.open();
    await game.login('anna');
    await game.see('LOGIN_PAGE', 'txt_name', 's1 - 新公司');
    await game.tap('NOTICE_PAGE', 'btn_close');
    await game.tap('LOGIN_PAGE', 'btn_check');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await game.see('TIPS', 'label_Msg', '请勾选用户协议和隐私政策指引');
    await game.tap('LOGIN_PAGE', 'btn_check');
    await game.tap('LOGIN_PAGE', 'btn_enter');
    await game.see('HUD_PAGE', 'label_Name', '星辰唱片');
    expect(game.errors).toEqual([]);
  },
  MINUTE,
);

test(
  'whatever does not come on the way into the game can be asked for again',
  async () => {
    const files = [
      'ui.json',
      'res/atlas/ui/tongyong.atlas',
      'data/template.json',
      'test/login',
      'get_server_info',
      'get_session_key',
      'data/tb_item.json',
      'mapsConf.bin',
    ];
    // Only one file is missing at a time. Each retry lets it through and holds back the next:
    // after `ui.json` comes the atlas. After the last, `files[8]` is undefined and everything
    // passes, which matters because the route stays on the page for later tests.
    let missing = files[0];
    await game.page.route('**/*', (route: Route) =>
      missing && route.request().url().endsWith(missing) ? route.abort() : route.fallback(),
    );
    await game.open();
    for (const [i, file] of files.entries()) {
      await game.retry(() => {
        missing = files[i + 1];
      });
      if (file === 'res/atlas/ui/tongyong.atlas') await game.login('bob');
      if (file === 'get_server_info') await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
    }
    await game.see('HUD_PAGE');
  },
  MINUTE,
);

test(
  'a company that plays',
  async () => {
    await enterGrown('carl');
  },
  MINUTE,
);
