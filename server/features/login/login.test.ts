/*
 * Plays the way into a company against a running server: session key, get_session, then
 * create_char or login, up to the ud_object packet that brings the data. One server serves all
 * tests here, so each uses accounts of its own, and the name of a company stays taken for later
 * ones. Around this path the tests cover refused names and keys, a second device on the same
 * company, stored client data and a damaged packet.
 */
import { afterAll, beforeAll, expect, test, vi } from 'vitest';
import { OprateCode } from '../../../src/net/protocol/OprateCode';
import { GROWN_COMPANIES } from '../../adapter/sessions';
import { postForm, TestClient } from '../../game/TestClient';
import { type RunningServer, startServer } from '../../startServer';

let server: RunningServer;
beforeAll(async () => {
  server = await startServer(0, []);
});
afterAll(() => server.close());

test('an account founds a company once and finds it again on its next line', async () => {
  const first = await TestClient.connect(server);
  // The second value tells whether the account has a company on this server: '0' leads to
  // create_char, '1' to login.
  expect(await first.login(server, 'anna', 1)).toEqual([OprateCode.OPRATE_LOGIN_SUCCESS, '0']);
  first.call('create_char', '安娜', 'head', 'frame', '', '', '', '2', 255, '', '');
  await first.next('ud_object');
  expect(decodeURIComponent(first.data.GetName())).toMatch(/^\w+_1,安娜$/);
  expect([first.data.GetHead(), first.data.GetSex()]).toEqual(['head', 2]);
  expect(first.data.guid).toBe(`playerdata.${first.data.GetPlayerId()}`);
  first.close();

  const second = await TestClient.connect(server);
  expect(await second.login(server, 'anna', 1)).toEqual([OprateCode.OPRATE_LOGIN_SUCCESS, '1']);
  second.call('login', 255, '', '', '');
  await second.next('ud_object');
  expect(second.data.GetName()).toBe(first.data.GetName());
});

test('a name that is taken or unfit is refused, and another may be tried', async () => {
  await TestClient.enter(server, 'bob');
  const client = await TestClient.connect(server);
  await client.login(server, 'carl', 1);
  const found = (name: string) => client.call('create_char', name, '', '', '', '', '', 1, 255, '', '');
  found('bob');
  expect((await client.next('operation_failed')).reason).toBe(OprateCode.OPRATE_LOGIN_NAME_EXIST);
  // Refused in turn for the signs < and >, for the percent sign of an encoded text, for an
  // invisible character, and for being blank once trimmed.
  for (const name of ['<b>', '%3Cb%3E', 'bob\u200B', ' ']) {
    found(name);
    expect((await client.next('operation_failed')).reason).toBe(OprateCode.OPRATE_LOGIN_NAME_FUCK_PINGBI);
  }
  found('carl');
  await client.next('ud_object');
  expect(client.data.GetPlayerId()).toBeGreaterThan(0);
});

test('a grown company is called as its account, without signs that names may not have', async () => {
  const nameOf = async (account: string) => {
    const { data } = await TestClient.enter(server, account, 2);
    return decodeURIComponent(data.GetName()).split(',')[1];
  };
  expect(await nameOf('ivan')).toBe('ivan');
  expect(await nameOf('<b>|i_v,an&')).toBe('bivan');
  // Without its underscore this is ivan, which the first company here already bears, so a number
  // is added, starting at 2.
  expect(await nameOf('i_van')).toBe('ivan2');
  // Nothing is left of this account, so the fallback name is used.
  expect(await nameOf('_')).toBe('公司');
  expect(await nameOf('x'.repeat(99))).toBe('x'.repeat(15));
});

test('a key with a wrong signature ends the line', async () => {
  const { sessionkey, sign } = await postForm(server, 'get_session_key', { open_id: 'dora', sid: 2 });
  const client = await TestClient.connect(server);
  // Changing just the first digit keeps the length, and the swap between 0 and 1 makes sure that
  // the signature differs.
  client.call(
    'get_session',
    sessionkey,
    sign.replace(/^./, (digit: string) => (digit === '0' ? '1' : '0')),
    '',
  );
  expect((await client.next('operation_failed')).reason).toBe(OprateCode.OPRATE_LOGIN_SIGN_ERR);
  await client.closed();
});

test('a second device takes the company over only when it is told to', async () => {
  const first = await TestClient.enter(server, 'emil');
  const second = await TestClient.connect(server);
  expect((await second.login(server, 'emil', 1))[0]).toBe(OprateCode.OPRATE_LOGIN_NOTICE_OTHER_LOGIN2);
  second.call('forced_into');
  await Promise.all([first.closed(), second.closed()]);
  // The notice was sent before the line closed, so it can still be read afterwards.
  expect(await first.next('operation_failed')).toEqual({
    type: OprateCode.OPRATE_CLOSE,
    reason: OprateCode.OPRATE_CLOSE_OTHER_ONLINE,
    data: '',
  });

  // It need not wait until the first one wakes up.
  const third = await TestClient.enter(server, 'emil');
  third.sleep();
  const fourth = await TestClient.connect(server);
  await fourth.login(server, 'emil', 1);
  fourth.call('forced_into');
  await fourth.closed();
  const fifth = await TestClient.connect(server);
  // The company is free again though the other device was asleep: no notice of another login, only
  // '1' for a known company.
  expect(await fifth.login(server, 'emil', 1)).toEqual([OprateCode.OPRATE_LOGIN_SUCCESS, '1']);
});

test.each([
  ['founded', 'gerd', 1],
  ['known', 'gerda', GROWN_COMPANIES],
])(
  'of two devices that come at once only the later one plays a company that is %s',
  async (_, account, sid) => {
    const devices = [await TestClient.connect(server), await TestClient.connect(server)];
    // Both show their keys before either enters, so neither is warned of the other; only the check
    // on entering can end the earlier line.
    for (const device of devices) await device.login(server, account, sid);
    for (const device of devices) {
      if (sid === GROWN_COMPANIES) device.call('login', 255, '', '', '');
      else device.call('create_char', account, '', '', '', '', '', 1, 255, '', '');
      await device.next('ud_object');
    }
    expect((await devices[0].next('operation_failed')).reason).toBe(OprateCode.OPRATE_CLOSE_OTHER_ONLINE);
    await devices[0].closed();
    expect(devices[1].company.name).toBe(account);
  },
);

test('what the client keeps on the server comes back as a change of its object', async () => {
  const client = await TestClient.enter(server, 'fritz');
  client.call('save_clientdata', 0, 163, '1700000000.75');
  await client.next('ud_object');
  client.call('save_clientdata', 6, 122, '你好');
  await client.next('ud_object');
  const { clientdata } = client.objects;
  // The fraction .75 is cut off, since the slot holds a whole number.
  expect([clientdata.GetUInt32(163), clientdata.GetStr(122)]).toEqual([1700000000, '你好']);
});

test('a damaged message is dropped, and the next one is answered', async () => {
  const report = vi.spyOn(console, 'error').mockImplementation(() => {});
  const client = await TestClient.enter(server, 'gustav');
  // "save_clientdata" that ends inside its key.
  client.sendPacket(new Uint8Array([10, 0, 0, 1]));
  client.call('sync_mstime', 0, 0, 0);
  // A precision of -1 allows a difference of less than 5 seconds.
  expect((await client.next('sync_mstime')).time_now).toBeCloseTo(Date.now() / 1000, -1);
  expect(report).toHaveBeenCalledOnce();
});
