import { afterEach, beforeEach, describe, expect, test, vi } from 'vitest';
import { type AppServices, setApp } from '../core/app';
import { AppConfig } from '../core/platform/AppConfig';
import { FakeShell } from '../engine/platform/FakeShell';
import { miniGame } from '../engine/platform/MiniGameHost';
import { OprateCode } from './protocol/OprateCode';
import { WXTool } from './WXTool';

const { OPRATE_RECHARGE, OPRATE_RECHARGE_ORDER_SUCCESS } = OprateCode;
const { OPRATE_RECHARGE_ORDER_FAIL, OPRATE_RECHARGE_SUCCESS } = OprateCode;

const showTip = vi.fn();
const uiRoot = { clearItem: vi.fn() };
const network = { call_gm_command: vi.fn(), call_recharge: vi.fn() };
/**
 * The two levels differ on purpose: the report to the platform takes GetCompanyLv, 3, and the
 * analytics take GetJieQu, 2, so a mix-up would show.
 */
const player = { GetPlayerId: () => 7, GetCompanyLv: () => 3, GetName: () => 'Bob', GetJieQu: () => 2 };
let wxTool: WXTool;
let uninstall = () => {};
let shell: FakeShell;

beforeEach(() => {
  vi.spyOn(console, 'error').mockImplementation(() => {});
  setApp({
    showTip,
    network,
    uiRoot,
    objectMgr: { mainPlayerData: player },
    loginInfo: { cid: 'c1', server: { id: 12, name: 's12' } },
  } as unknown as AppServices);
  wxTool = new WXTool();
});
afterEach(() => {
  uninstall();
  AppConfig.isDebug = false;
  miniGame.host = undefined;
  vi.restoreAllMocks();
  // These spies are shared by all tests here; calls left over from one would count in the next.
  for (const spy of [showTip, ...Object.values(network)]) spy.mockClear();
});

const on = (os: 'android' | 'ios') => {
  shell = new FakeShell(os);
  uninstall = shell.install();
};
/**
 * Only the outer text is parsed. Where a message has `params`, that is a text of its own and the
 * tests parse it again.
 */
const sent = () => shell.calls.map(({ method, text }) => [method, JSON.parse(text)]);
const result = (reason: number, data = '') =>
  wxTool.onMidasOptHander(5, { type: OPRATE_RECHARGE, reason, data });

describe('purchases', () => {
  test('ask the server, which a debug build does as an operator', () => {
    wxTool.gotoRecharge(12, 'x');
    expect(network.call_recharge).toHaveBeenCalledWith(12, 'x');
    AppConfig.isDebug = true;
    // The debug branch comes before the check of the range, so 300 passes here. The missing second
    // argument leaves the space at the end of the command.
    wxTool.gotoRecharge(300);
    expect(network.call_gm_command).toHaveBeenCalledWith('@充值 300 ');
  });

  test('of goods that the message cannot name are refused', () => {
    // 300 is above 255, and 'x' becomes NaN, which fails both comparisons; each ends in the tip.
    wxTool.gotoRecharge(300);
    wxTool.gotoRecharge('x');
    expect(network.call_recharge).not.toHaveBeenCalled();
    expect(showTip.mock.calls).toEqual([['订单失败！'], ['订单失败！']]);
  });

  test('are paid by the shell, reported, and announced with their reward', () => {
    on('android');
    const order = '{"orderId":"o1","price":6,"productId":"p","productName":"n"}';
    const hear = vi.fn();
    wxTool.handel.on(WXTool.EVENT_RECHARGE_SUCCESS, undefined, hear);
    // The success comes before the order here, so order_finish finds no stored order and reports
    // an empty id and a price of 0. The order is stored before order_init is sent, which is why
    // that event carries o1 and 6.
    result(OPRATE_RECHARGE_SUCCESS, '{"id":1,"reward":[1,2]}');
    result(OPRATE_RECHARGE_ORDER_SUCCESS, order);
    expect(hear).toHaveBeenCalledWith({ id: 1, reward: [1, 2] });
    expect(showTip).toHaveBeenCalledWith('充值成功');
    // Nobody who heard of it has shown the reward.
    expect(uiRoot.clearItem.mock.calls).toEqual([[[1, 2]]]);
    const events = sent();
    expect(events.map(([method, message]) => [method, message.type])).toEqual([
      ['TaCallback', 'order_finish'],
      ['testAsyncCallback', 'cz'],
      ['TaCallback', 'order_init'],
    ]);
    expect(JSON.parse(events[0][1].params)).toMatchObject({ order_id: '', pay_amount: 0 });
    expect(events[1][1].params).toBe(order);
    expect(JSON.parse(events[2][1].params)).toEqual({
      main_account_id: '7',
      server: 12,
      role_level: 2,
      role_name: 'Bob',
      version_number: '1.0.0',
      channel_id: 'c1',
      order_id: 'o1',
      pay_amount: 6,
      recharge_id: 'p',
      recharge_name: 'n',
    });
  });

  test('that fail say so, also without data', () => {
    result(OPRATE_RECHARGE_ORDER_FAIL);
    expect(showTip).toHaveBeenCalledExactlyOnceWith('订单失败！');
  });
});

describe('messages to the platform', () => {
  // An update needs the prefix android-, a single bar and an https address. Plain http would pass
  // only in a debug build, and the flag is off here. The type goes out as text, the version as a
  // number.
  test.each([
    ['android-12|https://x/a.apk', [{ type: '101', version: 12, url: 'https://x/a.apk' }]],
    ['ios-12|https://x/a', []],
    ['android-12|https://x|y', []],
    ['android-12|file:///x', []],
    ['android-12|http://x/a.apk', []],
    ['', []],
  ])('of the update %j', (hint, messages) => {
    on('android');
    wxTool.senMsgToPlatform(WXTool.CHECK_UPDATA, hint);
    expect(sent().map(([, message]) => JSON.parse(message.params))).toEqual(messages);
  });

  test('about the player go to iOS alone', () => {
    on('ios');
    wxTool.senMsgToPlatform(WXTool.ENTER_GAME);
    // senMsgToPlatform asks only whether a shell is present, so it is the calls to `api` that
    // decide which system hears a message. TADataInfo checks for Android itself.
    wxTool.senMsgToPlatform(WXTool.CHECK_UPDATA, 'android-12|https://x/a.apk');
    wxTool.TADataInfo(WXTool.app_login);
    const report = {
      type: '5',
      roleID: '7',
      roleLevel: '3',
      roleName: 'Bob',
      serverID: 12,
      serverName: 's12',
    };
    expect(sent()).toEqual([['reportUserInfo:', report]]);
    // This replaces `shell` with a new one, so the report from iOS is no longer in its calls.
    on('android');
    wxTool.senMsgToPlatform(WXTool.ENTER_GAME);
    expect(sent()).toEqual([]);
  });
});

describe('requests', () => {
  // Both callbacks settle the same promise; the prefix tells a failure from an answer.
  const ask = (answer: Promise<Response>) => {
    vi.stubGlobal('fetch', () => answer);
    return new Promise((resolve) => {
      wxTool.httpRequest('http://x/login', 'a=1', resolve, (error) => resolve(`failed: ${error}`));
    });
  };
  afterEach(() => vi.unstubAllGlobals());

  test('answer with an object; anything else is a failure', async () => {
    expect(await ask(Promise.resolve(new Response('{"success":true}')))).toEqual({ success: true });
    expect(await ask(Promise.resolve(new Response('<html>')))).toMatch(/^failed: /);
    // `null` is valid JSON but no object, and httpRequest hands on objects only.
    expect(await ask(Promise.resolve(new Response('null')))).toMatch(/^failed: /);
    expect(await ask(Promise.reject(new Error('no net')))).toBe('failed: no net');
  });
});

test('the mini-game host shows tips and knows the device; elsewhere there is none', () => {
  wxTool.showTips('a');
  expect(WXTool.getSystemInfo()).toEqual({ brand: '', model: '', language: '' });
  const showModal = vi.fn();
  const getSystemInfo = () => {
    throw new Error('no');
  };
  // A host that throws gives the same blanks as no host at all, so callers need not guard the
  // call.
  miniGame.host = { showModal, getSystemInfo, postMessage: vi.fn() };
  wxTool.showTips('a', true);
  expect(showModal.mock.lastCall![0]).toMatchObject({ title: '提示', content: 'a', showCancel: true });
  expect(WXTool.getSystemInfo().brand).toBe('');
});
