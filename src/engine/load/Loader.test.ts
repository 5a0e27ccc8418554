/*
 * Runs a `Loader` against a table of files, in place of a server, and a clock moved by hand. A
 * load asks the `source` set in `beforeEach`, which answers one timer turn later. `pass` lets such
 * answers arrive and then moves the time on, which starts what the loader has put off: retries and
 * completions left over from a full frame. Handlers made by `take` write to the shared `answers`,
 * so its order is the order of completion, while `asked` holds the fetches.
 */
import { beforeEach, expect, test, vi } from 'vitest';
import { EngineEvent } from '../events/EngineEvent';
import { Handler } from '../events/Handler';
import { watchReads } from '../testing/underWay';
import { clock } from '../time/Clock';
import { timer } from '../time/Timer';
import { Loader } from './Loader';

let loader: Loader;
let read: () => Promise<void>;
/** What the server has; an address that is missing here fails. */
let files: Record<string, string>;
let asked: string[];
let answers: unknown[];

const page = {
  take(...values: unknown[]) {
    answers.push(...values);
  },
};
/**
 * The given values come before the data in `answers`: `take(1)` on a file with the text "a" adds
 * 1, 'a'.
 */
const take = (...args: unknown[]) => Handler.create(page, page.take, args);

beforeEach(() => {
  clock.manual();
  files = { 'a.txt': 'a', 'b.txt': 'b', 'c.json': '{"c":[1]}' };
  asked = [];
  answers = [];
  loader = new Loader();
  read = watchReads(loader);
  loader.source = async (address, signal) => {
    asked.push(address);
    // The answer comes in a later turn, so a test can still join or cancel the load after `load`
    // has returned.
    await new Promise((resolve) => setTimeout(resolve));
    // A load cancelled during the wait has to reject here, as a real fetch does when its signal is
    // aborted.
    signal?.throwIfAborted();
    if (files[address] === undefined) throw new Error('404');
    return new Response(files[address]);
  };
  vi.spyOn(console, 'error').mockImplementation(() => {});
  return () => void vi.restoreAllMocks();
});

/** Lets everything under way arrive, then frames pass. */
async function pass(ms = 0) {
  await read();
  clock.step(ms);
  timer.update();
  // The timers may have begun new reads, such as retries; these are waited for as well.
  await read();
}

test('gives each kind of file its own form', async () => {
  files['map.bin'] = 'bin';
  loader.load('a.txt', take());
  loader.load('c.json', take());
  // The type is part of what identifies a load, so this one does not join the JSON load of the
  // same address.
  loader.load('c.json', take(), null, 'text');
  loader.load('map.bin?v=1', take());
  // Early enough, as `source` looks into `files` after its wait. The query is cut off to find the
  // type but stays in the address that is fetched.
  files['map.bin?v=1'] = 'bin';
  await pass();
  expect(answers.slice(0, 3)).toEqual(['a', { c: [1] }, '{"c":[1]}']);
  expect(new Uint8Array(answers[3] as ArrayBuffer)).toEqual(new TextEncoder().encode('bin'));
});

test('an address asked twice is fetched once; when loaded it completes within the call', async () => {
  loader.load('a.txt', take(1));
  loader.load('a.txt', take(2));
  await pass();
  expect(answers).toEqual([1, 'a', 2, 'a']);
  loader.load('a.txt', take(3));
  // A list of loaded files counts down within the call, and an empty list completes in the
  // constructor of its batch.
  loader.load(['a.txt'], take(4));
  loader.load([], take(5));
  loader.load('', take(6));
  expect(answers.slice(4)).toEqual([3, 'a', 4, true, 5, true, 6, undefined]);
  expect(asked).toEqual(['a.txt']);

  loader.clearRes('a.txt');
  expect(loader.getRes('a.txt')).toBeUndefined();
  loader.load('a.txt');
  await pass();
  expect([loader.getRes('a.txt'), asked.length]).toEqual(['a', 2]);
});

test('a list tells its progress and at the end whether all have come', async () => {
  loader.load(['a.txt', 'b.txt'], take('all'), take('part'));
  await pass();
  // Progress is 1 - left / total: 1 - 1/2 after the first file, 1 - 0/2 after the second, and it
  // is told before completion.
  expect(answers).toEqual(['part', 0.5, 'part', 1, 'all', true]);
  answers = [];
  // Without retries the first failure is final, so no time has to pass for the list to end.
  loader.retries = 0;
  loader.load(['a.txt', 'missing.txt'], take('all'));
  await pass();
  expect(answers).toEqual(['all', false]);
});

test('a failed load is tried again after a while, then completes with nothing', async () => {
  loader.load('late.txt', take());
  loader.load('missing.txt', take());
  // One millisecond short of `retryDelay`: both files have failed once and neither is asked for
  // again yet.
  await pass(199);
  expect(asked).toHaveLength(2);
  files['late.txt'] = 'here';
  await pass(1);
  expect(answers).toEqual(['here']);
  // The third try exceeds the two retries, so this failure completes with undefined. That makes
  // three requests: the first and two retries.
  await pass(200);
  expect(answers).toEqual(['here', undefined]);
  expect(asked.filter((address) => address === 'missing.txt')).toHaveLength(3);
  expect(loader.loading).toBe(0);
});

test('at most so many loads run side by side', async () => {
  let running = 0;
  let most = 0;
  loader.source = async () => {
    // Counted before the wait, so `most` sees the loads that overlap.
    most = Math.max(most, ++running);
    await new Promise((resolve) => setTimeout(resolve, 1));
    running--;
    return new Response('');
  };
  const addresses = Array.from({ length: 30 }, (_, i) => `${i}.txt`);
  loader.load(addresses, take());
  // On a slow machine the completions take several frames.
  await vi.waitFor(async () => {
    await pass();
    expect(answers).toEqual([true]);
  });
  expect(most).toBe(8);
});

test('completions that use up the frame leave the rest to the next one', async () => {
  let now = 0;
  vi.spyOn(performance, 'now').mockImplementation(() => now);
  const slow = {
    work(name: string) {
      answers.push(name);
      // Work is the one thing that moves this time. After the first completion 15 of the 20
      // milliseconds are spent, so a second may start; after it 30 are spent and the third must
      // wait.
      now += 15;
    },
  };
  for (const name of ['1', '2', '3']) {
    files[name] = name;
    loader.load(name, Handler.create(slow, slow.work));
  }
  // Not `pass`, which would already let the next frame begin.
  await read();
  expect(answers).toEqual(['1', '2']);
  // `deliver` sets the spent time back to 0 when it finds a new frame number.
  await pass(16);
  expect(answers).toEqual(['1', '2', '3']);
});

test('a cancelled load answers nobody, its list goes on, and others keep theirs', async () => {
  // The same function under another caller: `cancelLoad` tells handlers apart by their caller.
  const other = { take: page.take };
  loader.load('a.txt', take('page'));
  loader.load('a.txt', Handler.create(other, other.take, ['other']));
  loader.load('b.txt', take('page'));
  loader.load(['b.txt', 'c.json'], take('list'));
  loader.cancelLoad('a.txt', page);
  // Without a caller everyone leaves. The batch of the list is told undefined for this file, so it
  // still reaches its end, but with false.
  loader.cancelLoad('b.txt');
  // Long enough for retries to fall due: an aborted load must not come back.
  await pass(1000);
  expect(answers).toEqual(['other', 'a', 'list', false]);
  expect(loader.getRes('b.txt')).toBeUndefined();

  loader.load('b.txt', take('again'));
  await pass();
  expect(answers.slice(4)).toEqual(['again', 'b']);
});

test('a handler that fails keeps no other from its answer', async () => {
  const broken = {
    fail() {
      throw new Error('broken');
    },
  };
  // First in line on purpose: if its error got out, the handler after it on the same load would
  // not run.
  loader.load('a.txt', Handler.create(broken, broken.fail));
  loader.load('a.txt', take());
  loader.load('b.txt', take());
  await pass();
  expect(answers).toEqual(['a', 'b']);
});

test('a replaced formatter can use the old one, and decides where things are kept', async () => {
  loader.basePath = 'game/';
  const old = loader.format;
  // `getRes` formats what it is given, so an address that is already formatted has to pass
  // unchanged. "a.txt" becomes "common/a.txt" and then "game/common/a.txt", which the pattern lets
  // through.
  loader.format = (address) => old(/^(game\/)?common\//.test(address) ? address : `common/${address}`);
  files['game/common/a.txt'] = 'common a';
  loader.load('a.txt', take());
  await pass();
  expect(asked).toEqual(['game/common/a.txt']);
  expect(['a.txt', 'common/a.txt', loader.format('a.txt')].map((address) => loader.getRes(address))).toEqual([
    'common a',
    'common a',
    'common a',
  ]);
  expect([...loader.loaded()]).toEqual([['game/common/a.txt', 'text']]);
  expect(old('https://example.org/x.png')).toBe('https://example.org/x.png');
});

test('parts come and go with their whole, and only with it', async () => {
  const released: string[] = [];
  // The text of the file names its one part, and the value of the part is the address of the
  // whole, which shows whose part is kept.
  loader.readers.atlas = {
    read: async (address, fetch) => new Map([[(await (await fetch(address)).text()) as string, address]]),
    parts: (data) => data,
    release: (data) => released.push(...data.values()),
  };
  Object.assign(files, { 'one.atlas': 'shared.png', 'two.atlas': 'shared.png' });
  const news = vi.fn();
  loader.on(EngineEvent.LOADED, page, news);
  loader.load('one.atlas');
  await pass();
  expect(news).toHaveBeenCalledWith('one.atlas', new Map([['shared.png', 'one.atlas']]));
  loader.load('shared.png', take());
  expect(answers).toEqual(['one.atlas']);
  // The address belongs to a part and not to a resource, so nothing is let go.
  loader.clearRes('shared.png');
  expect(loader.getRes('shared.png')).toBe('one.atlas');

  loader.load('two.atlas');
  await pass();
  // The second atlas has replaced the part under this path. Clearing the first removes a part only
  // if it is still its own, so the newer one stays.
  loader.clearRes('one.atlas');
  expect(loader.getRes('shared.png')).toBe('two.atlas');
  loader.clearRes('two.atlas');
  expect(loader.getRes('shared.png')).toBeUndefined();
  expect(released).toEqual(['one.atlas', 'two.atlas']);
});

test('code that hangs is given up like any file, and holds up no others', async () => {
  // If code took a turn, the one that hangs would hold the single place and "a.txt" would never
  // begin.
  loader.parallel = 1;
  loader.retries = 0;
  loader.code['code:page'] = () => new Promise(() => {});
  loader.load('code:page', take('code'), null, 'code');
  loader.load('a.txt', take());
  await new Promise((resolve) => setTimeout(resolve, 5));
  expect(answers).toEqual(['a']);
  // `inTime` has to give up within these 15 steps of a second; with no retries left, that ends the
  // load.
  for (let i = 0; i < 15; i++) {
    clock.step(1000);
    timer.update();
  }
  // The rejection reaches the handler through promise callbacks, which run once the test yields.
  await new Promise((resolve) => setTimeout(resolve));
  expect(answers).toEqual(['a', 'code', undefined]);
});
