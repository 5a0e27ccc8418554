/*
 * Runs `HttpRequest` against a local HTTP server that answers with the method, path, content type
 * and body it received, so a test can read from the answer what was sent. Three paths differ:
 * `/slow` answers late, `/broken` with status 500 and `/list` with JSON. The server is shared by
 * the tests, while each test makes its own request object and has `record` collect its events in a
 * log.
 */
import { createServer, type Server } from 'node:http';
import type { AddressInfo } from 'node:net';
import { afterAll, beforeAll, expect, test } from 'vitest';
import { EngineEvent } from '../events/EngineEvent';
import { HttpRequest } from './HttpRequest';

let server: Server;
let address: string;

beforeAll(async () => {
  server = createServer(async (request, response) => {
    let body = '';
    for await (const part of request) body += part;
    // The delay keeps the request under way long enough for the next `send` or `abort` to overtake
    // it.
    if (request.url === '/slow') await new Promise((resolve) => setTimeout(resolve, 30));
    if (request.url === '/broken') response.statusCode = 500;
    const { method, url, headers } = request;
    response.end(url === '/list' ? '[1,2]' : `${method} ${url} ${headers['content-type'] ?? ''} ${body}`);
  });
  await new Promise<void>((resolve) => server.listen(0, '127.0.0.1', resolve));
  address = `http://127.0.0.1:${(server.address() as AddressInfo).port}`;
});

afterAll(() => void server.close());

function record(request: HttpRequest) {
  const log: unknown[] = [];
  const ear = {
    // Every argument becomes an entry of its own: a list that was spread over the arguments would
    // show up as 1, 2 instead of [1, 2].
    complete: (...data: unknown[]) => log.push(...data),
    // The object around the text keeps an error apart from an answer with the same words.
    fail: (text: string) => log.push({ text }),
  };
  request.on(EngineEvent.COMPLETE, ear, ear.complete).on(EngineEvent.ERROR, ear, ear.fail);
  return log;
}

test('posts form text, gets text, and reads JSON', async () => {
  const request = new HttpRequest();
  const log = record(request);
  await request.send(`${address}/login`, 'code=a%26b&debug=1', 'post');
  // A get sends neither content type nor body, so the echoed line ends in two spaces with nothing
  // between or after them.
  await request.send(`${address}/info`);
  await request.send(`${address}/list`, '', 'get', 'json');
  expect(log).toEqual([
    'POST /login application/x-www-form-urlencoded code=a%26b&debug=1',
    'GET /info  ',
    [1, 2],
  ]);
});

test('a refusal, an answer that is no JSON and a server that is gone are errors', async () => {
  const request = new HttpRequest();
  const log = record(request);
  await request.send(`${address}/broken`);
  // The server answers with status 200 here; it is the parsing of "GET /info  " that fails.
  await request.send(`${address}/info`, '', 'get', 'json');
  await request.send('http://127.0.0.1:1');
  expect(log).toEqual([
    { text: '500 Internal Server Error' },
    { text: expect.stringContaining('JSON') },
    { text: expect.any(String) },
  ]);
});

test('a late answer to a dropped request is not heard', async () => {
  const request = new HttpRequest();
  const log = record(request);
  // Not awaited, so the next `send` on the same object finds it under way and aborts it. Awaiting
  // it afterwards also shows that a dropped request resolves and does not reject.
  const slow = request.send(`${address}/slow`);
  await request.send(`${address}/list`);
  await slow;
  const dropped = request.send(`${address}/slow`);
  request.abort();
  await dropped;
  expect(log).toEqual(['[1,2]']);
});
