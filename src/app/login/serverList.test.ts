/*
 * Checks how the adapter's list becomes tabs, entries and dots. The helpers `server` and `list`
 * supply a playable default, so that each case names only what differs.
 */
import { afterEach, expect, test } from 'vitest';
import { AppConfig } from '../../core/platform/AppConfig';
import type { ServerEntry, ServerList } from './adapter';
import { readServers, serverTabs, stateDot } from './serverList';

// The flag is shared by the whole application and would change the server names in later tests.
afterEach(() => {
  AppConfig.is_channel = false;
});

const server = (sid: number, more: Partial<ServerEntry> = {}) =>
  ({ sid, show_name: `n${sid}`, status: 1, flag: 0, server_type: 1, username: '', ...more }) as ServerEntry;
const list = (more: Partial<ServerList>): ServerList => ({ success: true, ...more });

test.each([[25, [21, 25], [11, 20], [1, 10]], [20, [11, 20], [1, 10]], [0]])(
  '%i servers come in tens, the newest first',
  (count, ...tabs) => {
    expect(serverTabs(count)).toEqual(tabs);
  },
);

test('the player sees what can be played, and beside it where he has been', () => {
  // Server 2 is null and server 3 of another type, so both drop out, and with 3 its login record.
  // Record 99 matches nothing, while the text '7' finds the number 7.
  const { all, own } = readServers(
    list({
      info: {
        server: { 1: server(1), 2: null, 3: server(3, { server_type: 2 }), 7: server(7, { show_name: '' }) },
      },
      login_record: [3, 99, '7'].map((sid) => ({ sid, last_login: 1 })),
    }),
  );
  expect(all.map(({ serverName, isLoad }) => [serverName, isLoad])).toEqual([
    ['s1 - n1', false],
    ['s7', true],
  ]);
  expect(own).toMatchObject([{ id: 7, is_my: true }]);
});

test('a channel of its own counts from its first server', () => {
  AppConfig.is_channel = true;
  // 7 - 6 = 1 in the name.
  expect(readServers(list({ info: { server: [server(7)] } })).all[0].serverName).toBe('s1 - n7');
});

test.each([
  [1, 0, 'tu_dian2'],
  [1, '4', 'tu_dian4'],
  [1, 2, 'tu_dian3'],
  ['2', 1, 'tu_dian1'],
  [1, 9, ''],
  [0, 0, undefined],
])('a server in state %s with flag %s has the dot "%s"', (status, flag, dot) => {
  // `&&` passes "" and `undefined` through unchanged, which keeps the two cases apart.
  expect(stateDot(status, flag)).toBe(dot && `ui/denglu/${dot}.png`);
});
