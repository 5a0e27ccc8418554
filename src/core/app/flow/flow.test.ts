/*
 * Plays the login flow in a real page against a test server that can be told to drop lines, forget
 * keys or send endings. One `TestGame` serves every test here, and before each the page loses its
 * routes and the game is opened again. What an account has done stays on the server, so the tests
 * use accounts of their own. Functions given to `evaluate` and `until` run inside the page and see
 * only `window.game` and their arguments, not the variables around them.
 */
import type { Route, WebSocketRoute } from 'playwright';
import { afterAll, beforeAll, beforeEach, expect, test, vi } from 'vitest';
import { postForm, TestClient } from '../../../../server/game/TestClient';
import { encode, opcodes } from '../../../net/protocol/codec';
import { OprateCode } from '../../../net/protocol/OprateCode';
import { TestGame } from '../../../testing/TestGame';

vi.setConfig({ testTimeout: 120_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
// Routes outlast a page load. Without `unrouteAll` the files that one test holds back would also
// fail in the next.
beforeEach(async () => {
  await game.page.unrouteAll();
  await game.open();
});
afterAll(() => game?.close());

/** Enters the server where the player was last, once he has read the news. */
async function enterAgain() {
  await game.tap('NOTICE_PAGE', 'btn_close');
  await game.tap('LOGIN_PAGE', 'btn_enter');
}

/** Makes trouble on the lines of an account. */
const order = (open_id: string, form: object) => postForm(game.server, 'order', { open_id, ...form });

/** Taps through the opening, whatever it asks for, until the form is there. */
async function readStory() {
  for (;;) {
    const next = await game.page.evaluate(() => {
      const view = window.game.view('CREATE_ROLE')!;
      // The first name in this order that can be tapped wins. With none the result is undefined,
      // and the loop only lets time pass and asks again.
      const open = ['img_ma', 'btn1', 'box_desc', 'image_talk'].filter((name) => {
        // A node can be visible itself inside a hidden box, so each parent up to the view is asked
        // too.
        for (let node = view[name]; node !== view; node = node.parent) if (!node.visible) return false;
        return !view[name].disabled;
      });
      return view.box_name.visible ? 'form' : open[0];
    });
    if (next === 'form') return;
    if (next) await game.tap('CREATE_ROLE', next);
    await game.pass(300);
  }
}

test('a new player founds his company, though the line is lost meanwhile, and finds it the next time', async () => {
  await game.login('anna');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.1');
  await game.see('CREATE_ROLE');
  await readStory();
  await game.write('CREATE_ROLE', 'txt_name', '星辰唱片');
  // The name is already written and is not written again, so the form must keep it while the line
  // is replaced.
  await order('anna', { order: 'drop' });
  await game.retry();
  await game.until(() => window.game.app.network.connected);
  await game.tap('CREATE_ROLE', 'btn_sure');
  await game.see('HUD_PAGE', 'label_Name', '星辰唱片');

  await game.open();
  await game.login('anna');
  // The account now has a company, so the login page offers its server and no list is tapped.
  await game.see('LOGIN_PAGE', 'txt_name', 's1 - 新公司');
  await game.tap('NOTICE_PAGE', 'btn_close');
  // The box starts ticked: this tap clears it, so that entering is refused with the tip, and the
  // later tap sets it again.
  await game.tap('LOGIN_PAGE', 'btn_check');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await game.hear('请勾选用户协议和隐私政策指引');
  await game.tap('LOGIN_PAGE', 'btn_check');
  await game.tap('LOGIN_PAGE', 'btn_enter');
  await game.see('HUD_PAGE', 'label_Name', '星辰唱片');
  expect(game.errors).toEqual([]);
});

test('whatever does not come on the way into the game can be asked for again', async () => {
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
  // All are held back from the start and each round gives one back, so the list follows the order
  // in which the game needs them. The login and the choice of a server fall between the rounds
  // where their pages appear.
  const missing = new Set(files);
  const answer = (route: Route) =>
    [...missing].some((file) => route.request().url().endsWith(file)) ? route.abort() : route.fallback();
  await game.page.route('**/*', answer);
  await game.open();
  for (const file of files) {
    await game.retry(() => missing.delete(file));
    if (file === 'res/atlas/ui/tongyong.atlas') await game.login('bob');
    if (file === 'get_server_info') await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  }
  await game.see('HUD_PAGE');
});

/** The grown company is there without being founded. */
async function enterGrown(account: string) {
  await game.login(account);
  await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  await game.see('HUD_PAGE');
}

test('a line that is cut at any step is opened again: on the way in when the player says so, in the game by itself', async () => {
  let lines = 0;
  await game.page.routeWebSocket(/^ws:/, (client) => {
    const server = client.connectToServer();
    const cut = lines++;
    let frames = 0;
    const pass = (to: WebSocketRoute) => (frame: string | Buffer) => {
      if (frames++ !== cut || cut > 3) to.send(frame);
      else for (const side of [client, server]) side.close();
    };
    // With a message handler Playwright no longer forwards frames by itself; they go on only
    // through `pass`.
    client.onMessage(pass(server));
    server.onMessage(pass(client));
  });
  // Only sockets made after the routing pass through it, so the game is opened once more.
  await game.open();
  await game.login('carl');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  for (let i = 0; i < 4; i++) await game.retry();
  await game.see('HUD_PAGE');

  // The handle points to an object that lives in the page, so later reads see the current count.
  // It also shows that the page is not reloaded, as the replaced `init` would be gone.
  const starts = await game.page.evaluateHandle(() => {
    const { eventManager } = window.game.app;
    const { init } = eventManager;
    const count = { managers: 0 };
    eventManager.init = () => {
      count.managers++;
      init.call(eventManager);
    };
    return count;
  });
  // A connected line is not enough: the reconnect must be over and the player set up.
  const isBack = () => {
    const { network, isReconnect, isPlayerInit } = window.game.app;
    return network.connected && !isReconnect && isPlayerInit;
  };
  await order('carl', { order: 'drop' });
  // Right after the order `isBack` may still hold for the old line. Waiting for a sign of the loss
  // first keeps the check from passing too early; the waits for `isReconnect` and for the count
  // below do the same.
  await game.hear('正在尝试重连');
  await game.until(isBack);
  expect(await starts.jsonValue()).toEqual({ managers: 0 });

  // A server that has started anew does not know his key.
  await order('carl', { order: 'forget' });
  await order('carl', { order: 'drop' });
  await game.until(() => window.game.app.isReconnect);
  await game.until(isBack);
  expect(await starts.jsonValue()).toEqual({ managers: 0 });

  // The server wants him to log in again: everything starts anew.
  await order('carl', { order: 'tell', type: 2, reason: 8 });
  await game.until((count) => count.managers === 1, starts);
  await game.until(isBack);
});

test('who finds the server silent or full reads so and may try or choose again', async () => {
  const full = encode(opcodes.SMSG_OPERATION_FAILED, [1, OprateCode.OPRATE_LOGIN_MAX_PLAYER, '']);
  let lines = 0;
  let isFull = true;
  await game.page.routeWebSocket(/^ws:/, (client) => {
    if (!isFull) return void client.connectToServer();
    // The first line gets no answer at all, the later ones are told that the server is full.
    // Neither reaches the real server.
    const isSilent = lines++ === 0;
    client.onMessage(() => {
      if (isSilent) return;
      client.send(Buffer.from(full));
      // The text for a full server is among the last words, which are said when the line ends, so
      // the close belongs to the answer.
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
  // `unrouteAll` does not remove WebSocket routes. This one stays for the tests that follow and
  // must now connect them to the server.
  isFull = false;
});

test.each([
  ['kicked', 3, '您已被踢下线'],
  ['merged', 7, '啦啦啦，本服已被合服~~'],
])('after he was %s the player reads why and logs in again', async (account, reason, text) => {
  await enterGrown(account);
  await order(account, { order: 'tell', type: 2, reason });
  // The merged text is shown only when the line ends. The kicked player gets his alert at once,
  // and the close must not take it away.
  await order(account, { order: 'close' });
  await game.see('ONEBUTTONEALERT', 'lb_content', text);
  await game.tap('ONEBUTTONEALERT', 'btn_sure');
  await game.see('LOGINC');
});

test('an account that is in use can be taken over, and the other device hears of it', async () => {
  const other = await TestClient.enter(game.server, 'emil', 2);
  await game.login('emil');
  await enterAgain();
  // Only a part of the text is given; the alert has another line before it.
  await game.see('ONEBUTTONEALERT', 'lb_content', '是否强制登录');
  await game.tap('ONEBUTTONEALERT', 'btn_sure');
  await game.see('HUD_PAGE');
  await other.closed();

  const third = await TestClient.connect(game.server);
  await third.login(game.server, 'emil', 2);
  third.call('forced_into');
  await game.see('ONEBUTTONEALERT', 'lb_content', '请刷新重新登录');
});

test('ten logins and logouts leave nothing behind', async () => {
  /** Whatever a player could leave in the page, once files that nobody uses have gone. */
  const left = async () => {
    await game.see('LOGINC');
    // An unused file stays 5000 ms and the sweep comes once a second, so ten seconds are enough
    // for all but sounds, which stay 20000 ms.
    await game.pass(10_000);
    return game.page.evaluate(() => {
      const { engine, app } = window.game;
      const { stage, host, timer, tween, loader } = engine as any;
      // A node counts as one plus all that hang below it.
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
    // Logs in from within the open page, since loading it anew would wipe out the very leftovers
    // that are counted.
    await game.page.evaluate(() => window.game.app.accountLogin.loadTemplate('fritz'));
    await enterAgain();
    await game.see('HUD_PAGE');
    await game.page.evaluate(() => window.game.app.logingOut());
  };
  await enterGrown('fritz');
  await game.page.evaluate(() => window.game.app.logingOut());
  await play();
  // Measured after two rounds, so that what is made once and kept is already there. Eight more
  // make ten, and one listener forgotten per round would show as eight too many.
  const before = await left();
  for (let i = 0; i < 8; i++) await play();
  expect(await left()).toEqual(before);
  expect(game.errors).toEqual([]);
});
