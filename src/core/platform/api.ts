import type { NativeObject, NativeShell } from '../../engine/platform/NativeShell';
import { shell } from '../../engine/platform/NativeShell';
import { loge } from '../log';

type Answer<C, T> = (this: C, answer: T) => void;
/** The method of the native object on each system; a missing one does nothing there. */
type Methods = Partial<Record<NativeShell['os'], string>>;

const classes = { android: 'demo.JSBridge', ios: 'JSBridge' };
const general = { android: 'testAsyncCallback', ios: 'testAsyncCallback:' };
const kept = new WeakMap<NativeShell, NativeObject>();

/**
 * The messages to the native side of the app. Outside the shell, or on a system that does not know the
 * message, nothing happens and no answer comes.
 */
export const api = {
  login<C>(caller: C, answer: Answer<C, { token?: string; userID?: string; channel?: string }>): void {
    send({ android: general.android }, { type: 'login' }, (text) => answer.call(caller, parse(text)));
  },

  loginIos<C>(caller: C, answer: Answer<C, { userID?: string; tolkID?: string }>): void {
    send({ ios: 'loginIos:' }, { type: 'login' }, (text) => answer.call(caller, parse(text)), true);
  },

  /** Answers "1" whenever the player has logged out on the platform. */
  logout<C>(caller: C, answer: Answer<C, string>): void {
    const methods = { android: 'loginout', ios: 'loginout:' };
    send(methods, { type: 'loginout' }, (text) => answer.call(caller, text), true);
  },

  loginVersion<C>(caller: C, answer: Answer<C, string>): void {
    send({ ios: 'loginVersion:' }, { type: 'loginVersion' }, (text) => answer.call(caller, text));
  },

  /** Pays an order of the game server, given as its JSON text. */
  recharge<C>(caller: C, order: string, answer?: Answer<C, object>): void {
    send(general, { type: 'cz', params: order }, (text) => answer?.call(caller, parse(text)));
  },

  reportUserInfo(_caller: unknown, text: string): void {
    send({ ios: 'reportUserInfo:' }, text);
  },

  sendMessageToPlatform(_caller: unknown, text: string): void {
    send({ android: general.android }, { type: 'message', params: text });
  },

  loadComplete(): void {
    send(general, { type: 'loadComplete' });
  },

  /** An event for the analytics. */
  sendMessageToTA(_caller: unknown, event: string, text: string): void {
    send({ android: 'TaCallback' }, { type: event, params: text });
  },
};

function send(
  methods: Methods,
  message: object | string,
  answer?: (text: string) => void,
  fresh = false,
): void {
  const method = shell.os && methods[shell.os];
  if (!method) return;
  const native = fresh ? create() : (kept.get(globalThis.nativeShell!) ?? create());
  if (!fresh) kept.set(globalThis.nativeShell!, native);
  native.call(method, typeof message === 'string' ? message : JSON.stringify(message), answer);
}

const create = () => shell.create(classes[shell.os as NativeShell['os']]);

/**
 * An answer that is no object counts as an empty one, which the adapter then refuses. The player's number is
 * read as text: it may be longer than numbers are exact.
 */
function parse(text: string): object {
  try {
    return Object(JSON.parse(text.replace(/("userID"\s*:\s*)(\d+)/, '$1"$2"')));
  } catch (error) {
    loge('the native shell answered', error);
    return {};
  }
}
