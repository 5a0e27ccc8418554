/*
 * Cuts the connection at chosen moments and checks that the player gets back into the game. On the
 * way in he has to ask for each new try; once inside, the game reconnects by itself without
 * starting its managers again, unless the server demands a new login.
 */
import type { WebSocketRoute } from 'playwright';
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { postForm } from '../../../server/game/TestClient';
import { Protocol } from '../../net/protocol/Protocol';
import { TestGame } from '../../testing/TestGame';

vi.setConfig({ testTimeout: 300_000, hookTimeout: 120_000 });
let game: TestGame;
beforeAll(async () => {
  game = await TestGame.start();
});
afterAll(() => game?.close());

/** Makes trouble on the lines of an account. */
const order = (open_id: string, form: object) => postForm(game.server, 'order', { open_id, ...form });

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
    client.onMessage(pass(server));
    server.onMessage(pass(client));
  });
  await game.open();
  await game.login('carl');
  await game.tap('LOGIN_SERVER_LIST', 'server_list.0');
  for (let i = 0; i < 4; i++) await game.retry();
  await game.see('HUD_PAGE');

  // The handle points to the living object in the page, so each `jsonValue` reads the present
  // count.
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
  const isBack = () => {
    const { network, isReconnect, isPlayerInit } = window.game.app;
    return network.connected && !isReconnect && isPlayerInit;
  };
  await order('carl', { order: 'drop' });
  await game.hear('正在尝试重连');
  // What he wants to know meanwhile is answered once he is back.
  await game.page.evaluate((opcode) => {
    const { app, tips } = window.game;
    app.network.addHanlder(opcode, tips, () => tips.push('ranks'));
    app.network.call_stock_ranks('');
  }, Protocol.CMSG_STOCK_RANKS);
  await game.until(isBack);
  await game.hear('ranks');
  // `onMPlayerData` returns early while `isPlayerInit` holds, so a mere reconnect leaves the
  // managers running.
  expect(await starts.jsonValue()).toEqual({ managers: 0 });

  // A server that has started anew does not know his key.
  await order('carl', { order: 'forget' });
  await order('carl', { order: 'drop' });
  // Without this wait `isBack` could hold at once, before the game has noticed the loss.
  await game.until(() => window.game.app.isReconnect);
  await game.until(isBack);
  expect(await starts.jsonValue()).toEqual({ managers: 0 });

  // The server wants him to log in again: everything starts anew.
  await order('carl', { order: 'tell', type: 2, reason: 8 });
  await game.until((count) => count.managers === 1, starts);
  await game.until(isBack);
});
