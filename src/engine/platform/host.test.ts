/*
 * Checks what `Host` makes of the browser's facts and how calls reach the native shell. The first
 * tests replace `navigator` or put facts in its place; the last one uses the global shell first
 * while it is absent and then with a `FakeShell` installed, which it removes again at the end.
 */
import { afterEach, expect, test, vi } from 'vitest';
import { FakeShell } from './FakeShell';
import { Host } from './host';
import { shell } from './NativeShell';

afterEach(() => vi.unstubAllGlobals());

// The two Mac rows share one user agent and differ only in touches: with 5 it is a tablet, with 0
// a desktop. Touches mean nothing on Windows, where 10 still give a desktop.
test.each([
  ['Mozilla/5.0 (Linux; Android 14; Pixel 8)', 5, 'android'],
  ['Mozilla/5.0 (iPhone; CPU iPhone OS 17_0 like Mac OS X)', 5, 'ios'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 5, 'ios'],
  ['Mozilla/5.0 (Macintosh; Intel Mac OS X 10_15_7)', 0, 'desktop'],
  ['Mozilla/5.0 (Windows NT 10.0; Win64; x64)', 10, 'desktop'],
] as const)('%s with %i touches is %s', (userAgent, maxTouchPoints, kind) => {
  vi.stubGlobal('navigator', { userAgent, maxTouchPoints });
  const host = new Host();
  // Filtering all three flags proves that exactly one is set.
  expect((['android', 'ios', 'desktop'] as const).filter((each) => host[each])).toEqual([kind]);
});

test('facts can be put in place of the device and taken away again', () => {
  const host = new Host();
  host.pretend({ android: true, width: 360 });
  // `desktop` is worked out from the pretended `android`, since the getter reads it through
  // `this`. The height was not given and falls back to the default.
  expect([host.desktop, host.width, host.height]).toEqual([false, 360, 1280]);
  host.pretend();
  expect([host.desktop, host.width]).toEqual([true, 720]);
});

test('without a native shell nothing answers; with one a method answers at once or later', async () => {
  const answer = vi.fn();
  // This call must leave `answer` untouched: the list of its calls further down begins with the
  // login.
  shell.create('Bridge').call('login', '{}', answer);
  expect([shell.present, shell.os]).toEqual([false, '']);

  let logOut = (_text: string) => {};
  const fake = new FakeShell('android', {
    login: (text) => `${text}!`,
    logout: (_text, later) => {
      // Returns nothing, so the fake shell does not answer by itself and the test decides when the
      // answer comes.
      logOut = later;
    },
  });
  const remove = fake.install();
  const bridge = shell.create('Bridge');
  bridge.call('login', 'me', answer);
  bridge.call('logout', '', answer);
  bridge.call('unknown', '', answer);
  // A returned text is handed over in a microtask, so one turn of the queue is enough.
  await Promise.resolve();
  expect([shell.present, shell.os]).toEqual([true, 'android']);
  expect(answer.mock.calls).toEqual([['me!']]);
  logOut('1');
  expect(answer).toHaveBeenLastCalledWith('1');
  expect(fake.calls[0]).toEqual({ className: 'Bridge', method: 'login', text: 'me' });
  remove();
  expect(shell.present).toBe(false);
});
