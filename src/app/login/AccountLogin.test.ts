/*
 * Runs the login against a stubbed fetch and a screen that only records. A test first changes what
 * the adapter answers, then starts a step, waits until the recorded calls match, and finally
 * compares the requests that were sent. Answers, requests, recorded calls and the login itself are
 * module variables that are set anew before each test, so the order of the tests does not matter.
 */
import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { type AppServices, app, setApp } from '../../core/app';
import { AppConfig } from '../../core/platform/AppConfig';
import { loader } from '../../engine/load/Loader';
import { FakeShell } from '../../engine/platform/FakeShell';
import { WXTool } from '../../net/WXTool';
import { TemplateStore } from '../../templates/TemplateStore';
import { AccountLogin, type LoginScreen } from './AccountLogin';
import { openIdField } from './adapter';
import { LoginInfo } from './LoginInfo';

type Answers = Record<string, (form: URLSearchParams) => unknown>;

const base64 = (text: string) => Buffer.from(text).toString('base64');
const servers = [1, 7].map((sid) => ({ sid, show_name: `n${sid}`, status: 1, flag: 0 }));
/** What the adapter answers, by the last part of the address. */
let answers: Answers;
let requests: [path: string, form: string][];
/** What the player saw, in order. */
let seen: unknown[][];
/**
 * The confirmation of the latest alert; calling it stands for the player's tap on the retry
 * button.
 */
let press: () => void;
let login: AccountLogin;
/**
 * Does nothing until a test installs a shell, so the cleanup can call it without asking.
 */
let uninstall = () => {};

const see =
  (name: string) =>
  (...values: unknown[]) =>
    void seen.push([name, ...values]);

beforeEach(() => {
  // No frame is drawn here: what has come must not wait for the next one.
  loader.frameBudget = Number.POSITIVE_INFINITY;
  // With these answers a login passes the account and the list and ends at the choice of servers,
  // because the list names neither a last nor a recommended server. The session has a port in its
  // host, a port and a wss_port, so that a test can tell which one is taken.
  answers = {
    login: () => ({ success: true, auth: base64('open_id=u%2B1&x=1'), platdata: base64('{"openid":"好"}') }),
    get_server_info: () => ({ success: true, cid: 'c', user_ip: 'ip', info: { server: servers } }),
    get_session_key: () => ({
      success: true,
      host: 'wss://game.example:9/x',
      port: 5,
      wss_port: '443',
      main_sid: 3,
      sessionkey: 'key',
      sign: 'sign',
    }),
  };
  requests = [];
  seen = [];
  vi.stubGlobal('fetch', async (address: string, { body }: { body: string }) => {
    requests.push([address, body]);
    const answer = answers[address.split('/').at(-1)!](new URLSearchParams(body));
    // An answer of undefined makes the request fail as a lost network does, which leads to the
    // fail branch of a step. A refusal is an answer too, with success false, and goes through the
    // silent retries instead.
    if (answer === undefined) throw new Error('no net');
    return Response.json(answer);
  });
  vi.spyOn(console, 'error').mockImplementation(() => {});
  vi.spyOn(console, 'log').mockImplementation(() => {});
  setApp({
    wxTool: new WXTool(),
    loginInfo: new LoginInfo(),
    soundMgr: { playMusic: () => undefined },
    needAssetLoaded: true,
    isReconnect: false,
    sdk_uuid: '',
    showTip: see('tip'),
    alertTips: see('alertTips'),
  } as unknown as AppServices);
  const screen: LoginScreen = {
    showLoadProgress: (text) => see('progress')(text),
    alert: (text, confirm) => {
      see('alert')(text);
      press = confirm;
    },
    askAccount: see('account'),
    closeAccount: () => {},
    offerServer: (_, last) => see('offer')(last.sid),
    chooseServer: () => see('choose')(),
    showNotice: (notices) => see('notice')(notices.length),
    closeServers: () => {},
    startSession: see('session'),
    releasePictures: () => {},
  };
  login = new AccountLogin(screen);
  AppConfig.isDebug = true;
});
afterEach(() => {
  // An answer that comes after the test would otherwise still be recorded, and see writes into
  // whatever array is current, which may be that of the next test.
  login.dispose();
  uninstall();
  uninstall = () => {};
  AppConfig.isDebug = false;
  // The platform logins set 2 or 3 here, which changes the path of later requests.
  AppConfig.setCName(1);
  vi.unstubAllGlobals();
  vi.restoreAllMocks();
});

/**
 * Compares the whole sequence in order, so a call too many fails as well. Progress is left out
 * because it comes between the steps.
 */
const sees = (...expected: unknown[][]) =>
  vi.waitFor(() => expect(seen.filter(([name]) => name !== 'progress')).toEqual(expected), 30_000);
const list = (more: object) => () => ({ success: true, info: { server: servers }, ...more });

describe('the list of servers leads', () => {
  test('to the last server, with the notices', async () => {
    // The later login wins over the order of the records and over the recommended server. Its sid
    // is text while the list has the number 7, so the two must be compared as text.
    const login_record = [
      { sid: 1, last_login: 5 },
      { sid: '7', last_login: 9 },
    ];
    answers.get_server_info = list({ login_record, recommend_sid: 1, notice: [{}] });
    login.toAdapterLogin('bob');
    await sees(['offer', 7], ['notice', 1]);
    // No key is asked for yet: the player has only been offered the server.
    expect(requests.map(([, form]) => form)).toEqual(['code=bob&debug=1', 'open_id=u%2B1']);
    expect(app.loginInfo).toMatchObject({ openid: 'u%2B1', wxOpenid: '好' });
  });

  test('straight into the recommended one', async () => {
    // Server 99 is not in the list, so the record yields no last server and the recommended one is
    // entered without asking.
    answers.get_server_info = list({ recommend_sid: '7', login_record: [{ sid: 99, last_login: 1 }] });
    login.toAdapterLogin('bob');
    await sees(['session']);
    expect(requests.at(-1)).toEqual(['test/get_session_key', 'open_id=u%2B1&toserver=&sid=7']);
    expect(app.loginInfo).toMatchObject({
      key: 'key',
      sign: 'sign',
      wss_host: 'game.example',
      wss_port: 443,
    });
    expect(app.loginInfo.server).toMatchObject({ id: 7, name: 'n7', main_id: 3 });
  });

  test('to a choice of all', async () => {
    login.toAdapterLogin('bob');
    await sees(['choose']);
  });
});

test('whoever taps again while he waits asks for one key, and for that of the server that he chose last', async () => {
  // The second call repeats the pending request and is ignored; the third differs and takes its
  // place, so the answer for server 1 is dropped when it comes. Four taps thus make two requests
  // and one session.
  for (const id of [1, 1, 7, 7]) {
    app.loginInfo.server = { id, name: '', state: 1, flag: 0 };
    login.getSession();
  }
  await sees(['session']);
  expect(requests.map(([, form]) => form)).toEqual([1, 7].map((id) => `open_id=&toserver=&sid=${id}`));
});

describe('when the adapter refuses', () => {
  test('a step is repeated four times before the player is asked', async () => {
    answers.get_server_info = () => ({ success: false });
    login.toAdapterLogin('bob');
    await sees(['alert', '获取服务器列表失败！']);
    // One login and five requests for the list: the counter falls from 3 to -1 over four silent
    // repeats, and the fifth refusal raises the alert. The tap sends one more and resets the
    // counter, which allows four repeats again: 6 + 5 = 11.
    expect(requests.length).toBe(6);
    press();
    await vi.waitFor(() => expect(seen.length).toBe(2));
    expect(requests.length).toBe(11);
  });

  test('an answer that lacks what it is asked for is a refusal', async () => {
    answers.get_server_info = list({ recommend_sid: 1 });
    answers.get_session_key = () => ({ success: true });
    login.toAdapterLogin('bob');
    await sees(['alert', '获取sessionKey失败！']);
  });

  test('a session with a reason, the player reads it and may choose', async () => {
    answers.get_server_info = list({ recommend_sid: 1 });
    // With both a status and a msg the reason is shown at once, without silent repeats. The choice
    // follows because the recommended server was entered before the player had seen the list.
    answers.get_session_key = () => ({ success: false, status: 2, msg: '维护中' });
    login.toAdapterLogin('bob');
    await sees(['alertTips', '维护中'], ['choose']);
  });
});

describe('without an answer', () => {
  test.each([
    ['login', '您迷失在了没有网络的一次元空间，请找到出口后重试'],
    ['get_server_info', '网络不稳定，请找到出口后重试'],
    ['get_session_key', '网络不稳定，请找到出口后重试'],
  ])('of "%s" the player can repeat the step', async (path, text) => {
    answers.get_server_info = list({ recommend_sid: 1 });
    const answer = answers[path];
    answers[path] = () => undefined;
    login.toAdapterLogin('bob');
    await sees(['alert', text]);
    // The good answer must be back before the tap, since the tap sends the request again at once.
    answers[path] = answer;
    press();
    await sees(['alert', text], ['session']);
  });

  test('nothing is asked during a reconnect, nor after the login is over', async () => {
    answers.login = () => undefined;
    (app as { isReconnect: boolean }).isReconnect = true;
    login.toAdapterLogin('bob');
    await vi.waitFor(() => expect(console.error).toHaveBeenCalledTimes(2));
    // This answer lacks auth and would be repeated if it were looked at. The count staying at two,
    // one request for each login, shows that it was dropped.
    answers.login = () => ({ success: true });
    login.toAdapterLogin('bob');
    login.dispose();
    await new Promise((resolve) => setTimeout(resolve, 20));
    expect([seen, requests.length]).toEqual([[], 2]);
  });
});

describe('through the platform', () => {
  beforeEach(() => {
    AppConfig.isDebug = false;
  });

  test('Android sends all digits of the player, and escapes what it sends', async () => {
    // The userID has twenty digits, more than a JavaScript number can hold exactly, so it must
    // stay text all the way. The empty channel becomes 0.
    const answer = '{"token":"a&b+c","userID":12345678901234567891,"channel":""}';
    uninstall = new FakeShell('android', { testAsyncCallback: () => answer }).install();
    login.onNeedAssetLoaded();
    await sees(['choose']);
    expect(requests[0]).toEqual([
      'zs_android/login',
      'token=a%26b%2Bc&userID=12345678901234567891&channel=0',
    ]);
    expect(app.sdk_uuid).toBe('12345678901234567891');
  });

  test('iOS sends its two ids, and a failure can be repeated', async () => {
    uninstall = new FakeShell('ios', { 'loginIos:': () => '{"userID":"u","tolkID":"t"}' }).install();
    answers.login = () => undefined;
    login.PlatformLogin();
    // A failed platform login tells the player twice: a tip with the error itself, then the alert
    // that offers the retry.
    await sees(['tip', '适配服取不到no net'], ['alert', '网络不稳定，请找到出口后重试']);
    expect(requests[0]).toEqual(['zs_ios/login', 'userID=u&tolkID=t']);
  });
});

describe('the tables', () => {
  beforeEach(() => {
    (app as { needAssetLoaded: boolean }).needAssetLoaded = false;
    loader.retries = 0;
  });

  test('are read once, however often the platform is refused; after four more tries the player is asked', async () => {
    AppConfig.isDebug = false;
    uninstall = new FakeShell('ios', { 'loginIos:': () => '{"userID":"u","tolkID":"t"}' }).install();
    const source = vi.fn(async () => new Response('{"tb_a":[]}'));
    loader.source = source;
    answers.login = () => ({ success: false });
    login.onNeedAssetLoaded();
    await sees(['alert', '获取登录权限失败！']);
    // Each refusal goes back to onNeedAssetLoaded and so passes loadTemplate again, but the login
    // remembers that it has the tables. Hence five requests, the first and four repeats, for one
    // read of the file.
    expect([requests.length, source.mock.calls.length]).toEqual([5, 1]);
  });

  test('come before the login', async () => {
    const setData = vi.spyOn(TemplateStore, 'setData').mockReturnValue();
    // The file holds a backslash before the apostrophe, an escape that JSON.parse rejects; the
    // tables must still arrive with a plain apostrophe.
    loader.source = async () => new Response('{"tb_a":[{"name":"it\\\'s"}]}');
    login.loadTemplate('bob');
    await sees(['choose']);
    expect(setData).toHaveBeenCalledWith({ tb_a: [{ name: "it's" }] });
  });

  test.each([
    ['missing', undefined],
    ['the sign-in page of a network', '<html>'],
    ['other data', '{"error":1}'],
  ])('that are %s can be asked for again', async (_, text) => {
    loader.source = async () => (text ? new Response(text) : Promise.reject(new Error('missing')));
    login.loadTemplate('bob');
    await sees(['alert', '加载模板失败，请检查下网络...']);
    // Without tables no login is sent. The last two cases do deliver a file, but none with a name
    // that starts with tb_, and it is cleared from the loader so that the retry reads anew.
    expect(requests).toEqual([]);
    loader.source = async () => new Response('{"tb_a":[]}');
    press();
    await sees(['alert', '加载模板失败，请检查下网络...'], ['choose']);
  });
});

test('the id of the player keeps its own escapes', () => {
  // The valid escape %2B stays as it is, while the percent sign before zz begins no escape and
  // becomes %25. Escaping everything would turn %2B into %252B and name another player.
  expect(openIdField('a%2Bb%zz&c d+好')).toBe('open_id=a%2Bb%25zz%26c%20d%2B%E5%A5%BD');
});
