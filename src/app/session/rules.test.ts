/*
 * Plays scripted events through `react`, which needs no network, timer or player, and looks at the
 * state and the effects that come out. `play` hands the state from one event to the next, so a
 * test can stop half way and let the same session go on in several ways. Time passes only through
 * `frame` events, which makes waits exact to the millisecond. Most scripts begin at `onTheWay`,
 * where the server still owes an answer, or at `inGame`, where it owes none.
 */
import { expect, test } from 'vitest';
import { OprateCode, type OprateName } from '../../net/protocol/OprateCode';
import {
  type Effect,
  NetworkState,
  NO_SESSION,
  react,
  type SessionEvent,
  type SessionState,
  TRYING,
} from './rules';

const { NETWORK_STATE_INIT: INIT, NETWORK_STATE_LOGIN: LOGIN, NETWORK_STATE_DROP: DROP } = NetworkState;

/** The result of the server with this name. */
const result = (name: OprateName): SessionEvent => ({
  type: 'result',
  result: {
    type: OprateCode[name.startsWith('OPRATE_LOGIN') ? 'OPRATE_LOGIN' : 'OPRATE_CLOSE'],
    reason: OprateCode[name],
  },
});
const frame = (elapsed: number, isBlur = false): SessionEvent => ({ type: 'frame', elapsed, isBlur });
const happens = (type: 'connect' | 'open' | 'entered' | 'closed' | 'offline' | 'lost' | 'leave' | 'blur') =>
  ({ type }) as SessionEvent;

/** Where a session ends, and what was done on its way: the kind of each effect, and the text that it shows. */
function play(events: SessionEvent[], from: SessionState = NO_SESSION) {
  let state = from;
  const effects: Effect[] = [];
  for (const event of events) {
    const [next, done] = react(state, event);
    state = next;
    effects.push(...done);
  }
  // A tip and an alert both show up as their bare text here, so a test that must tell them apart
  // looks at `effects`.
  const told = effects.map((effect) => ('text' in effect ? effect.text : effect.do));
  return { state, effects, told };
}

const inGame = play([happens('connect'), happens('open'), happens('entered')]).state;
const onTheWay = play([happens('connect'), happens('open')]).state;

test('a lost line is taken up again at once, then every three seconds, and all pages hear that it is back', () => {
  const { state, told } = play([happens('closed'), frame(16)], inGame);
  expect(told).toEqual(['hangUp', '嘤嘤嘤，网络似乎不好呢,正在尝试重连~>.<', 'redial']);
  // The failed attempt keeps the wait of 3000 that began with its redial: 2900 + 99 leaves 1 and
  // nothing happens, 2900 + 101 reaches it.
  const failed = play([happens('closed')], state).state;
  expect(play([frame(2900), frame(99)], failed).told).toEqual([]);
  expect(play([frame(2900), frame(101)], failed).told).toEqual(['redial']);
  expect(play([happens('entered')], state).effects).toEqual([{ do: 'enter', isBack: true }]);
  expect(play([happens('entered')], onTheWay).effects).toEqual([{ do: 'enter', isBack: false }]);
});

/**
 * One second is the longest frame that counts in full against the server's patience, so half a
 * minute takes thirty frames and not one long one.
 */
const seconds = (count: number, isBlur = false) => Array.from({ length: count }, () => frame(1000, isBlur));

test('an attempt that opens slowly is left alone, and given up after half a minute', () => {
  const { state } = play([happens('closed'), frame(16)], inGame);
  // The wait of three seconds runs out during these frames, but an attempt that still has its line
  // holds back the next. After 29 of them 1000 of the 30000 milliseconds are left; one more second
  // cuts the line off, and the frame after it redials at once.
  const slow = play(seconds(29), state);
  expect(slow.told).toEqual([]);
  expect(play([happens('open'), happens('entered')], slow.state).told).toEqual(['enter']);
  expect(play(seconds(2), slow.state).told).toEqual(['cutOff', 'hangUp', TRYING, 'redial']);
});

test('a player who comes when his line is lost again does not end the attempts', () => {
  const { state } = play([happens('closed'), frame(16), happens('open'), happens('closed')], inGame);
  // The late player is ignored because the line is gone. Were he let in, the state would become
  // LOGIN without a line and no frame would redial.
  const late = play([happens('entered'), ...seconds(3)], state);
  expect(late.told).toEqual(['redial']);
  expect(late.state.isReconnect).toBe(true);
  expect(play([happens('closed'), happens('entered')], onTheWay).state.network).toBe(INIT);
});

test('time out of sight is no silence of the server', () => {
  // The ten minutes count as one second, which leaves 29000 of the patience.
  expect(play([frame(600_000), happens('entered')], onTheWay).told).toEqual(['enter']);
  expect(play(seconds(30), onTheWay).told).toEqual(['cutOff', expect.stringContaining('泥石流')]);
  // An accepted login clears the patience, so a minute of silence does no harm until `asked`
  // starts it afresh.
  const accepted = play([result('OPRATE_LOGIN_SUCCESS'), ...seconds(60)], onTheWay);
  expect(accepted.told).toEqual(['login']);
  expect(play([{ type: 'asked' }, ...seconds(30)], accepted.state).told[0]).toBe('cutOff');
});

test('nothing is tried while the game is in the background, and at once when it comes back', () => {
  // The first hidden frame sets the wait to 3000 instead of dialling, and the second brings it
  // down to 1. `blur` then clears it, so the next visible frame dials.
  const { state, told } = play(
    [happens('closed'), frame(16, true), frame(2999, true), happens('blur'), frame(1)],
    inGame,
  );
  expect(told.slice(2)).toEqual(['redial']);
  expect(state.isReconnect).toBe(true);
});

// The columns are the reason, what is shown at once, what is shown when the line closes, and what
// follows the alert. The last reason has no ending of its own, so the general text comes with a
// retry.
test.each([
  ['OPRATE_LOGIN_MAX_PLAYER', [], '非常抱歉，当前服务端人数已满！', 'login'],
  ['OPRATE_LOGIN_KICK_PLAYER', [], '难以置信，你的账号瘫痪了，\n快去寻求客服MM的安慰。', 'login'],
  ['OPRATE_LOGIN_LOCK_IP', ['此IP暂时被限制登录。'], undefined, 'login'],
  ['OPRATE_LOGIN_LOCK_INFO', ['您已被封号，请联系客服！'], undefined, 'login'],
  ['OPRATE_LOGIN_RECONNECTION', [], '哇，服务器遭遇泥石流了，正在抢救中  ﾍ(;´Д｀ﾍ) ', 'connect'],
] as const)('after %s the player reads why once, and can go on', (name, atOnce, atTheEnd, next) => {
  const refused = play([result(name)], onTheWay);
  expect(refused.told).toEqual(atOnce);
  // The second `closed` proves that the alert is not repeated: telling the last words also clears
  // them.
  const closed = play([happens('closed'), happens('closed'), frame(9999)], refused.state);
  expect(closed.told).toEqual(atTheEnd ? [atTheEnd] : []);
  expect([...refused.effects, ...closed.effects][0]).toMatchObject({ do: 'alert', next });
});

test('who was thrown out, replaced or refused stays out, whatever the network does', () => {
  // Being thrown out marks the player as expelled; the other two reasons only forbid the
  // reconnect. Both ways have to hold against every event below.
  for (const name of [
    'OPRATE_CLOSE_KICK_PLAYER',
    'OPRATE_CLOSE_OTHER_ONLINE',
    'OPRATE_CLOSE_LOCK_IP',
  ] as const) {
    const { effects, told } = play(
      [result(name), happens('closed'), happens('offline'), happens('lost'), frame(9999)],
      inGame,
    );
    expect(effects.filter((effect) => effect.do === 'alert').length).toBe(1);
    expect(told).not.toContain('redial');
  }
});

test('a server that has started anew gets a new key, and asks for a login when it refuses that too', () => {
  const refused = result('OPRATE_LOGIN_SIGN_ERR');
  const away = play([happens('closed'), frame(16)], inGame).state;
  // The close that follows a refusal changes nothing, as the session already waits out its pause
  // of 1000: 999 leaves 1, and the frame of 2 ends it.
  const once = play([refused, happens('closed'), frame(999)], away);
  expect(once.told).toEqual(['renewKey']);
  const again = play([frame(2)], once.state);
  expect(again.told).toEqual(['hangUp', 'redial']);
  expect(play([happens('open'), happens('entered')], again.state).effects).toEqual([
    { do: 'enter', isBack: true },
  ]);
  // One refusal is already counted in `again`, so two more get a key and the next one reaches the
  // limit of three. Entering the game would set the count back.
  const { effects } = play(
    [refused, frame(1000), refused, frame(1000), refused, happens('closed'), frame(9999)],
    again.state,
  );
  expect(effects.filter((effect) => effect.do === 'renewKey').length).toBe(2);
  expect(effects.filter((effect) => effect.do === 'alert')).toMatchObject([{ next: 'login' }]);
  // Without a lost line before it, the first refusal already leads to the login.
  expect(play([refused], onTheWay).effects).toMatchObject([{ do: 'alert', next: 'login' }]);
});

test('an account that is in use is taken over when the player says so, also if the line is gone by then', () => {
  const asked = play([result('OPRATE_LOGIN_NOTICE_OTHER_LOGIN2')], onTheWay);
  expect(asked.effects).toMatchObject([{ do: 'alert', next: 'force', isQuestion: true }]);
  const taken = play([{ type: 'force', isOpen: true }, happens('closed')], asked.state);
  expect(taken.effects).toEqual([{ do: 'forcedInto' }, { do: 'connect', after: 0 }]);

  // The consent outlives the new line, since `connect` keeps `isForced`; the server's repeated
  // question is then answered without the player.
  const late = play(
    [happens('closed'), { type: 'force', isOpen: false }, happens('connect'), happens('open')],
    asked.state,
  );
  expect(late.effects).toEqual([{ do: 'connect', after: 0 }]);
  expect(play([result('OPRATE_LOGIN_NOTICE_OTHER_LOGIN2')], late.state).effects).toEqual([
    { do: 'forcedInto' },
  ]);
});

test('on a reconnect the older line of this very device is pushed out, and the attempts go on', () => {
  const { state, told } = play(
    [
      happens('closed'),
      frame(16),
      happens('open'),
      result('OPRATE_LOGIN_NOTICE_OTHER_LOGIN2'),
      happens('closed'),
      frame(3000),
    ],
    inGame,
  );
  // The pattern keeps effect names and drops the Chinese tips, as `\w` matches only ASCII letters,
  // digits and the underscore.
  expect(told.filter((what) => /^\w+$/.test(what))).toEqual([
    'hangUp',
    'redial',
    'forcedInto',
    'hangUp',
    'redial',
  ]);
  expect(state.network).toBe(DROP);
});

test('a re-login that the server asks for opens another line after a second', () => {
  expect(play([result('OPRATE_CLOSE_TIMEOUT')], inGame)).toMatchObject({
    state: NO_SESSION,
    effects: [{ do: 'connect', after: 1000 }],
  });
  const asked = play([result('OPRATE_LOGIN_FORCE_RELOGIN'), happens('closed'), frame(999)], inGame);
  expect(asked.told).toEqual([]);
  expect(play([frame(2)], asked.state).told).toEqual(['hangUp', 'redial']);
});

test('without a network the device waits for it, wherever it was on its way; without a session it does nothing', () => {
  for (const state of [onTheWay, inGame]) {
    // Going offline allows the reconnect even before the player was ever in the game, where a mere
    // `closed` would show an alert instead.
    expect(play([happens('offline'), frame(16)], state).told).toEqual(['hangUp', 'redial']);
  }
  expect(play([happens('offline'), frame(16), happens('lost')]).effects).toEqual([]);
});

test('a lost request is only worth a word when the line comes back', () => {
  expect(play([happens('lost')], onTheWay).effects).toEqual([]);
  expect(play([happens('lost')], inGame).effects).toMatchObject([{ do: 'tip' }]);
});

test('during a logout nobody hears that the account is in use elsewhere', () => {
  // This alert would come back each time it is read, so it must not start while the player is
  // leaving.
  expect(play([happens('leave'), result('OPRATE_CLOSE_OTHER_ONLINE')], inGame).effects).toEqual([]);
  // Pins the two starting points that the tests above rely on.
  expect([onTheWay.network, inGame.network]).toEqual([INIT, LOGIN]);
});
