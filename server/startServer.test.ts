/*
 * Starts one real server on a free port and checks what it answers to plain requests, forms and
 * WebSocket handshakes. The tests share that server and its temporary folder: `beforeAll` fills
 * the folder and starts the server, and `afterAll` closes it before the folder goes. The tests
 * only read the files, so their order does not matter.
 */
import { mkdirSync, mkdtempSync, rmSync, writeFileSync } from 'node:fs';
import { type IncomingMessage, request } from 'node:http';
import { tmpdir } from 'node:os';
import { join } from 'node:path';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { WebSocket } from 'ws';
import { isOwn } from './http/isOwn';
import { folder, gameFiles } from './http/sources';
import { type RunningServer, startServer } from './startServer';

/**
 * `secret.txt` lies directly in here, beside the two served folders, so an address that climbed
 * out of `client` or `game` would find it.
 */
const root = mkdtempSync(join(tmpdir(), 'server-'));
let server: RunningServer;

beforeAll(async () => {
  const files = {
    'secret.txt': 'no',
    'client/index.html': 'page',
    'client/assets/a-1.js': '1',
    'game/ui.json': '{}',
  };
  for (const [file, text] of Object.entries(files)) {
    // The parent of "client/assets/a-1.js" is "client/assets"; `recursive` makes both levels and
    // accepts a folder that is already there.
    mkdirSync(join(root, file, '..'), { recursive: true });
    writeFileSync(join(root, file), text);
  }
  // Returns the path itself as the picture, so the test sees which decoded path arrived. Without
  // ".png" there is nothing, and the request ends with 404.
  const make = async (path: string) =>
    path.endsWith('.png') ? { bytes: Buffer.from(path), type: 'image/png' } : undefined;
  server = await startServer(0, [gameFiles(join(root, 'game'), make), folder(join(root, 'client'))]);
});
afterAll(async () => {
  await server.close();
  rmSync(root, { recursive: true });
});

/** `fetch` would tidy the address first. */
function get(
  path: string,
  headers = {},
  method = 'GET',
): Promise<{ status: number; type?: string; text: string; headers: any }> {
  return new Promise((resolve, reject) => {
    request({ port: server.port, path, headers, method }, (response) => {
      let text = '';
      response.on('data', (part) => {
        text += part;
      });
      // A refusal such as 404 resolves too; only a failed connection rejects.
      response.on('end', () => resolve({ status: response.statusCode!, text, headers: response.headers }));
    })
      .on('error', reject)
      .end();
  });
}

// An undefined type means that the answer has no such header.
test.each([
  ['/', 200, 'page', 'text/html; charset=utf-8'],
  ['/?t=1', 200, 'page', 'text/html; charset=utf-8'],
  ['/assets/a-1.js', 200, '1', 'text/javascript; charset=utf-8'],
  ['/ui.json', 200, '{}', 'application/json; charset=utf-8'],
  ['/common/ui/%E5%9B%BE.png', 200, '/common/ui/图.png', 'image/png'],
  ['/common/none.json', 404, '', undefined],
  ['/../secret.txt', 404, '', undefined],
  ['/%2e%2e/secret.txt', 404, '', undefined],
  ['/..%2fsecret.txt', 404, '', undefined],
  ['/a%00', 404, '', undefined],
  ['/%', 400, '', undefined],
])('%s answers %i', async (path, status, text, type) => {
  const answer = await get(path);
  expect([answer.status, answer.text, answer.headers['content-type']]).toEqual([status, text, type]);
});

test('a file that has not changed is not sent again', async () => {
  const { headers } = await get('/ui.json');
  expect((await get('/ui.json', { 'if-none-match': headers.etag })).status).toBe(304);
});

// The table is built before the server runs, so "own" holds the place of an address whose port is
// not known yet.
test.each([
  [undefined, 101],
  ['own', 101],
  ['http://evil.example', 403],
  ['http://127.0.0.1:1', 403],
  ['null', 403],
])('a player from the origin %s is answered with %i', async (origin, status) => {
  // An origin has no slash at the end, so the last character of the address is cut off.
  const socket = new WebSocket(`ws://127.0.0.1:${server.port}`, {
    origin: origin === 'own' ? server.address.slice(0, -1) : origin,
  });
  const answer = await new Promise((resolve) => {
    socket.on('upgrade', ({ statusCode }) => resolve(statusCode));
    socket.on('unexpected-response', (_, { statusCode }) => resolve(statusCode));
    // Terminating a refused socket, which never opened, raises an error event, and without a
    // listener that would be thrown.
    socket.on('error', () => {});
  });
  expect(answer).toBe(status);
  socket.terminate();
});

test('a form is refused when it is unknown or too large, and a port when it is taken', async () => {
  const post = async (path: string, body: string) =>
    (await fetch(server.address + path, { method: 'POST', body })).status;
  expect(await post('nothing', 'a=1')).toBe(404);
  // The form is a known one here, so its size decides.
  expect(await post('login', 'x'.repeat(70_000))).toBe(413);
  await expect(startServer(server.port, [])).rejects.toThrow(`Port ${server.port} is taken`);
});

test('texts come packed as the client can unpack them', async () => {
  const packing = async (accepted: string) =>
    (await get('/ui.json', { 'accept-encoding': accepted })).headers['content-encoding'];
  // A client that accepts only deflate gets the text unpacked.
  expect(await Promise.all(['gzip, deflate, br', 'gzip', 'deflate'].map(packing))).toEqual([
    'br',
    'gzip',
    undefined,
  ]);
});

test('a player on port 80 comes from an origin without a port', () => {
  // Browsers leave the default port out of the origin. Asking `isOwn` directly spares the test
  // from listening on port 80.
  const asked = { headers: { origin: 'http://127.0.0.1' }, socket: { localPort: 80 } };
  expect(isOwn(asked as IncomingMessage)).toBe(true);
});
