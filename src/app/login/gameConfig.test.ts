/*
 * Runs `getGameConfig` through a real `WXTool`, with only `fetch` replaced. Each request takes the
 * next entry of `answers` and leaves its form in `versions`, so a test can script the adapter and
 * then count what was posted. Both arrays and the calls of `askRetry` start empty before each
 * test.
 */
import { afterEach, beforeEach, expect, test, vi } from 'vitest';
import { type AppServices, setApp } from '../../core/app';
import { AppConfig } from '../../core/platform/AppConfig';
import { FakeShell } from '../../engine/platform/FakeShell';
import { clock } from '../../engine/time/Clock';
import { timer } from '../../engine/time/Timer';
import { WXTool } from '../../net/WXTool';
import { getGameConfig } from './gameConfig';

/**
 * An `undefined` entry, or an exhausted queue, makes the fake `fetch` throw, which stands for a
 * network failure.
 */
let answers: unknown[];
let versions: string[];
const askRetry = vi.fn(async () => {});

beforeEach(() => {
  answers = [];
  versions = [];
  vi.stubGlobal('fetch', async (_: string, { body }: { body: string }) => {
    versions.push(body);
    const answer = answers.shift();
    if (answer === undefined) throw new Error('no net');
    return Response.json(answer);
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  setApp({ wxTool: new WXTool() } as AppServices);
  askRetry.mockClear();
});
afterEach(() => {
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
  clock.automatic();
});

// The text "0" is truthy and so counts as given, while the number 0 does not: that is why the last
// but one row loses its hint. Server 5 matches neither adapter and leaves the list type alone.
test.each([
  [{ server_id: 1, pass_examine: '1', template_file: 'hint' }, 'release', true, false, 'hint'],
  [{ server_id: '0', pass_examine: '0' }, 'develop', false, true, ''],
  [{ server_id: '5', pass_examine: 'x' }, 'unchanged', false, false, ''],
  [{ server_id: 0, pass_examine: '1', template_file: 'hint' }, 'develop', false, false, ''],
  [undefined, 'develop', false, false, ''],
])('%j selects the servers "%s"', async (data_list, serverList, isPassed, isSilent, hint) => {
  WXTool.TYPE_SERVER_LISET = 'unchanged';
  answers = [{ success: true, data_list }];
  await getGameConfig(askRetry);
  const { passExamine, isStopMusice, version_info } = AppConfig;
  expect([WXTool.TYPE_SERVER_LISET, passExamine, isStopMusice, version_info]).toEqual([
    serverList,
    isPassed,
    isSilent,
    hint,
  ]);
});

test('four failures, or a refusal, ask the player', async () => {
  // Three failures are retried silently and the fourth asks. The refusal asks at once, and the
  // count begins anew, so the next failure is silent again: 4 + 1 + 2 = 7 requests.
  answers = [undefined, undefined, undefined, undefined, { success: false }, undefined, { success: true }];
  await getGameConfig(askRetry);
  expect(askRetry.mock.calls).toEqual([['服务器正在维护中...'], ['版本号去哪里了？~~！']]);
  expect(versions.length).toBe(7);
});

test('the version is that of the app on iOS, unless it keeps silent', async () => {
  answers = [{ success: true }, { success: true }];
  let uninstall = new FakeShell('ios', { 'loginVersion:': () => '2.3' }).install();
  await getGameConfig(askRetry);
  uninstall();
  uninstall = new FakeShell('ios').install();
  clock.manual();
  const done = getGameConfig(askRetry);
  // One millisecond beyond the 3000 that the app has for its answer; the timer was set before
  // `getGameConfig` first waited.
  clock.step(3001);
  timer.update();
  await done;
  uninstall();
  expect(versions).toEqual(['versions=2.3', 'versions=1.0.0']);
});
