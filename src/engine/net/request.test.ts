/*
 * Checks how long `request` puts up with silence, without any real waiting. `fetch` is replaced by
 * one that answers at once with an open stream, into which the tests put bytes by hand, and the
 * clock moves only when they step it. Answers and errors end up in `log` as text with the address
 * in front.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { request } from './request';

/** What each address has sent; an answer ends when its stream is closed. */
let streams: Record<string, ReadableStreamDefaultController<Uint8Array>>;
let log: string[];

beforeEach(() => {
  clock.manual();
  streams = {};
  log = [];
  vi.stubGlobal('fetch', async (address: string, { signal }: { signal: AbortSignal }) => {
    const body = new ReadableStream<Uint8Array>({
      start: (stream) => {
        streams[address] = stream;
        // A real `fetch` breaks off its body when the signal aborts. Without this the pending read
        // would never end and "no answer" would never reach the log.
        signal.addEventListener('abort', () => stream.error(signal.reason));
      },
    });
    return new Response(body);
  });
});
afterEach(() => {
  clock.automatic();
  vi.unstubAllGlobals();
});

const ask = (address: string) =>
  void request(address).then(
    async (answer) => log.push(`${address}: ${await answer.text()}`),
    (error) => log.push(`${address}: ${error.message}`),
  );

async function pass(seconds: number) {
  for (let i = 0; i < seconds; i++) {
    clock.step(1000);
    timer.update();
    // Lets the promises that this second has set off run to their end before the next one begins.
    await new Promise((resolve) => setImmediate(resolve));
  }
}

const send = async (address: string) => {
  streams[address].enqueue(new TextEncoder().encode('x'));
  await pass(0);
};

test('a silent request fails, one that goes on slowly comes whole', async () => {
  ask('silent');
  ask('slow');
  // Both have now been silent for 14 seconds. The byte sets `slow` back to 0 but not `silent`,
  // which is older, so one more second brings that one to 15.
  await pass(14);
  await send('slow');
  await pass(1);
  expect(log).toEqual(['silent: no answer']);
  // `slow` stands at 1 + 13 = 14, one second short of failing, when its second byte comes.
  await pass(13);
  await send('slow');
  streams.slow.close();
  await pass(1);
  expect(log).toEqual(['silent: no answer', 'slow: xx']);
  expect(timer.size).toBe(0);
});

test('a request waits for its turn behind older ones, and time without frames does not count', async () => {
  ask('large');
  ask('next');
  await pass(10);
  // The byte for `large` also sets `next` back to 0, as it was sent later and may be waiting
  // behind it.
  await send('large');
  // Ten minutes go by without a timer update, so they are not counted as 600 seconds: 13 more
  // leave both requests alive, and the 2 after that end them.
  clock.step(600_000);
  await pass(13);
  expect(log).toEqual([]);
  await pass(2);
  expect(log).toEqual(['large: no answer', 'next: no answer']);
});
