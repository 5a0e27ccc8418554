/*
 * Runs `BinarySocket` against a real WebSocket server on the loopback address that sends every
 * message back to its sender. Server, socket and `log` are made anew before each test. What the
 * socket fires goes into `log`: a message as its data, any other event as its name together with
 * `connected` at that very moment. The tests wait until the log has the expected length and then
 * compare it as a whole, so order and surplus entries count too.
 */
import type { AddressInfo } from 'node:net';
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { WebSocket, WebSocketServer } from 'ws';
import { EngineEvent } from '../events/EngineEvent';
import { BinarySocket } from './BinarySocket';

/** Node ends the process for an error that nobody hears; a browser does not. */
class Client extends WebSocket {
  constructor(url: string) {
    super(url);
    this.on('error', () => {});
  }
}

let server: WebSocketServer;
let port: number;
let socket: BinarySocket;
let log: unknown[];

beforeEach(async () => {
  vi.stubGlobal('WebSocket', Client);
  // Port 0 lets the system pick a free port; its number can be read only after `listening`.
  server = new WebSocketServer({ host: '127.0.0.1', port: 0 });
  await new Promise((resolve) => server.once('listening', resolve));
  port = (server.address() as AddressInfo).port;
  server.on('connection', (peer) => {
    // `ws` hands over texts as bytes too, so without the flag a text would not come back as a
    // text.
    peer.on('message', (data, isBinary) => peer.send(data, { binary: isBinary }));
  });
  log = [];
  socket = new BinarySocket();
  const ear = {
    hear(event: string, data: unknown) {
      log.push(event === 'message' ? data : `${event} ${socket.connected}`);
    },
  };
  for (const event of [EngineEvent.OPEN, EngineEvent.CLOSE, EngineEvent.ERROR, EngineEvent.MESSAGE]) {
    socket.on(event, ear, ear.hear, [event]);
  }
});

afterEach(() => {
  socket.cleanSocket();
  server.close();
  vi.unstubAllGlobals();
});

const logged = (count: number) => vi.waitFor(() => expect(log).toHaveLength(count));

test('is connected when it opens, passes frames whole, and tells when it closes', async () => {
  // There is no connection yet, so this frame is dropped. Were it kept for later, its echo would
  // be a fifth entry in the log.
  socket.send(new Uint8Array([9]));
  socket.openAt('127.0.0.1', port);
  await logged(1);
  // A view that starts at the second byte of its buffer: only 2 and 3 may travel, not the whole
  // buffer behind it.
  socket.send(new Uint8Array([1, 2, 3]).subarray(1));
  await logged(2);
  for (const peer of server.clients) peer.send('text');
  await logged(3);
  socket.close();
  // The state leaves `OPEN` as soon as `close()` is called, before the event arrives.
  expect(socket.connected).toBe(false);
  await logged(4);
  expect(log).toEqual(['open true', new Uint8Array([2, 3]).buffer, 'text', 'close false']);
});

test('a detached socket says nothing more, also when another one takes its place', async () => {
  socket.openAt('127.0.0.1', port);
  // The first connection is still being made when this call detaches and closes it. `ws` reports
  // that as an error, which the listener in `Client` takes up.
  socket.openUrl(`ws://127.0.0.1:${port}/s1`);
  await logged(1);
  socket.cleanSocket();
  expect(socket.connected).toBe(false);
  await vi.waitFor(() => expect(server.clients.size).toBe(0));
  expect(log).toEqual(['open true']);
});

test.each(['ws://127.0.0.1:1', 'no address'])('a connection to %s fails and closes', async (url) => {
  // Port 1 fails later through the socket's own events, while the second text makes the
  // constructor throw. Both must look the same to a listener.
  socket.openUrl(url);
  await logged(2);
  expect(log).toEqual(['error false', 'close false']);
});
