/*
 * Plays the way into the game in a browser page against a test server, from login and founding to
 * lost files, full servers and accounts in use. All tests share one game and one server, so
 * accounts outlive a test and each test takes names of its own. Trouble comes from two sides:
 * routes spoil what reaches the page, while `order` and `TestClient` act on the server. The tests
 * then go by what the player sees and taps.
 */
import type { Route } from 'playwright';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { postForm, TestClient } from '../../../server/game/TestClient';
import { encode, opcodes } from '../../net/protocol/codec';
import { OprateCode } from '../../net/protocol/OprateCode';
import { TestGame } from '../../testing/TestGame';
import { PageId } from '../../ui/registry/PageId';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
beforeEach(async () => {
  // Routes of the test before must go first, or the fresh start would still run into them.
  await game.page.unrouteAll();
  await game.open();
});
// When the start has failed there is no game to close, and the question mark keeps that first
// error the only one.
afterAll(() => game?.close());

/** Makes trouble on the lines of an account. */
const order = (open_id: string, form: object) => postForm(game.server, 'order', { open_id, ...form });

/** Taps through the opening, whatever it asks for, until the form is there. */
async function readStory() {
  for (;;) {
    const next = await game.page.evaluate(() => {
      const view = window.game.view('CREATE_ROLE')!;
      const open = ['img_ma', 'btn1', 'box_desc', 'image_talk'].filter((name) => {
        // A node counts as open only if it and all its parents below the page are visible: a
        // visible button in a hidden box is passed over.
        for (let node = view[name]; node !== view; node = node.parent) if (!node.visible) return false;
        return !view[name].disabled;
      });
      return view.box_name.visible ? 'form' : open[0];
    });
    if (next === 'form') return;
    // Between two steps of the story nothing may be open; then the loop just waits and looks
    // again.
    if (next) await game.tap('CREATE_ROLE', next);
    await game.pass(300);
  }
}

test('a new player founds his company, though the line is lost meanwhile, and finds it the next time', async () => {
  // The ground of the city does not come while he reads, and late after that.
  let isFounding = false;
  let showGround = () => {};
  // The promise runs its function at once, so `showGround` is the real resolver before any route
  // can wait for it.
  const ground = new Promise<void>((resolve) => {
    showGround = resolve;
  });
  await game.page.route('**/region_map_*', (route) =>
    isFounding ? ground.then(() => route.continue()) : route.abort(),
  );
  await game.login('anna');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  await game.see('CREATE_ROLE');
  await readStory();
  await game.write('CREATE_ROLE', 'txt_name', '星辰唱片');
  // The line is lost after the name is written and before it is sent. The form has to keep the
  // name, for it is not written again.
  await order('anna', { order: 'drop' });
  await game.retry();
  await game.until(() => window.game.app.network.connected);
  isFounding = true;
  await game.tap('CREATE_ROLE', 'btn_sure');
  // The main screen opens while `leaveForm` still holds the form, until the map reports its
  // resources or ten seconds have passed. The check below must run within that time.
  await game.see('HUD_PAGE', 'label_Name', '星辰唱片');
  // He sees no company in the dark.
  expect(await game.page.evaluate(() => !!window.game.view('CREATE_ROLE'))).toBe(true);
  showGround();
  await game.until(() => !window.game.view('CREATE_ROLE'));

  await game.open();
  await game.login('anna');
  await game.see('LOGIN_PAGE', 'txt_name', 's1 - 新公司');
  await game.tap('NOTICE_PAGE', 'btn_close');
  // This first tap takes the tick away, so that entering is refused; the second tap sets it again.
  await game.tap('LOGIN_PAGE', 'btn_check');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await game.hear('请勾选用户协议和隐私政策指引');
  await game.tap('LOGIN_PAGE', 'btn_check');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await game.see('HUD_PAGE', 'label_Name', '星辰唱片');
  expect(game.errors).toEqual([]);
});

test('whatever does not come on the way into the game can be asked for again', async () => {
  // The order is that in which the game complains, as the loop waits for one complaint after the
  // other. From 'ui.json' to 'data/tb_item.json' it follows the awaits in `loadGame`; a new file
  // belongs at its own place.
  const files = [
    'data/first.json',
    'res/atlas/ui/tongyong.atlas',
    'data/template.json',
    'test/login',
    'get_server_info',
    'get_session_key',
    'assets/game-',
    'ui.json',
    'ttf/ZiTi.game.ttf',
    'data/tb_item.json',
    'mapsConf.bin',
  ];
  const missing = new Set(files);
  // The set is read anew for every request, so a deleted name comes through at the next try. Parts
  // of an address are enough: 'assets/game-' fits whatever follows the dash, while
  // 'ttf/ZiTi.game.ttf' leaves 'ttf/ZiTi.ttf' alone.
  const answer = (route: Route) =>
    [...missing].some((file) => route.request().url().includes(file)) ? route.abort() : route.fallback();
  await game.page.route('**/*', answer);
  await game.open();
  for (const file of files) {
    await game.retry(() => missing.delete(file));
    if (file === 'res/atlas/ui/tongyong.atlas') await game.login('bob');
    if (file === 'get_server_info') await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  }
  await game.see('HUD_PAGE');
});

test('who plays on after an update has taken old code away can open the game anew', async () => {
  await game.page.route('**/assets/items-*', (route) => route.fulfill({ status: 404 }));
  await game.enterGrown('otto');
  // The function runs in the page, where the imports of this test do not exist, so the id is
  // handed over.
  await game.page.evaluate((id) => window.game.app.uiRoot.general.open(id), PageId.VIP_PAGE);
  await game.see('ONEBUTTONEALERT', 'lb_content', '请重新打开游戏');
  // The wait for the load begins before the tap; begun afterwards, it could miss a quick reload.
  await Promise.all([game.page.waitForEvent('load'), game.tap('ONEBUTTONEALERT', 'btn_sure')]);
  await game.see('LOGINC');
});

test('at the login a player can read the agreement, and change his account on the platform', async () => {
  await TestClient.enter(game.server, 'paula');
  const device = await game.another();
  await device.page.addInitScript(() => {
    const call = (method: string, _text: string, answer?: (text: string) => void) => {
      if (method === 'loginout') Object.assign(window, { logOut: () => answer?.('1') });
    };
    window.nativeShell = { os: 'android', create: () => ({ call }) };
  });
  await device.open();
  await device.login('paula');
  await device.tap('NOTICE_PAGE', 'btn_close');
  await device.tap('LOGIN_PAGE', 'btn_xy');
  await device.see('TONGYONG_TIPS', 'lb_content', '用户协议');
  await device.page.evaluate('logOut()');
  await device.see('LOGINC');
  expect(await device.page.evaluate(() => !!window.game.view('LOGIN_PAGE'))).toBe(false);
});

test('who finds the server silent or full reads so and may try or choose again', async () => {
  const full = encode(opcodes.SMSG_OPERATION_FAILED, [1, OprateCode.OPRATE_LOGIN_MAX_PLAYER, '']);
  let lines = 0;
  let isFull = true;
  await game.page.routeWebSocket(/^ws:/, (client) => {
    if (!isFull) return void client.connectToServer();
    const isSilent = lines++ === 0;
    client.onMessage(() => {
      if (isSilent) return;
      client.send(Buffer.from(full));
      client.close();
    });
  });
  await game.open();
  await game.login('gustav');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  await game.pass(30_000);
  await game.retry();
  await game.see('ONEBUTTONEALERT', 'lb_content', '非常抱歉，当前服务端人数已满！');
  await game.tap('ONEBUTTONEALERT', 'btn_sure');
  await game.see('LOGINC');
  // `unrouteAll` does not take away routes for web sockets, so this one must let later tests
  // through to the server.
  isFull = false;
});

test.each([
  ['kicked', 3, '您已被踢下线'],
  ['merged', 7, '啦啦啦，本服已被合服~~'],
])('after he was %s the player reads why and logs in again', async (account, reason, text) => {
  await game.enterGrown(account);
  // The reason has to go out first, since a closed line could not carry it.
  await order(account, { order: 'tell', type: 2, reason });
  await order(account, { order: 'close' });
  await game.see('ONEBUTTONEALERT', 'lb_content', text);
  await game.tap('ONEBUTTONEALERT', 'btn_sure');
  await game.see('LOGINC');
});

test('an account that is in use can be taken over, and the other device hears of it', async () => {
  const other = await TestClient.enter(game.server, 'emil', 2);
  await game.enterAgain('emil');
  await game.see('ONEBUTTONEALERT', 'lb_content', '是否强制登录');
  await game.tap('ONEBUTTONEALERT', 'btn_sure');
  await game.see('HUD_PAGE');
  await other.closed();

  // Now the parts are swapped: the page holds the account, and a third client forces it out.
  const third = await TestClient.connect(game.server);
  await third.login(game.server, 'emil', 2);
  third.call('forced_into');
  await game.see('ONEBUTTONEALERT', 'lb_content', '请刷新重新登录');
});
