import { OprateCode } from '../../net/protocol/OprateCode';
import { endingOf, type Next } from './results';

/** How the line to the game server stands. */
export const NetworkState = {
  /** No connection is wanted. */
  NONE: -1,
  /** A line opens or is open; the player is not in the game yet. */
  NETWORK_STATE_INIT: 0,
  NETWORK_STATE_LOGIN: 1,
  /** The line was lost and is taken up again. */
  NETWORK_STATE_DROP: 2,
  /** The account is in use elsewhere. */
  NETWORK_STATE_FORCE: 3,
  NETWORK_STATE_MERGE: 4,
  /** The server wants the player to log in again. */
  NETWORK_STATE_FORCERELOGIN: 5,
  NETWORK_STATE_ERROR_SERVER: 6,
} as const;

const {
  NONE,
  NETWORK_STATE_INIT: INIT,
  NETWORK_STATE_LOGIN: LOGIN,
  NETWORK_STATE_DROP: DROP,
  NETWORK_STATE_FORCE: FORCE,
  NETWORK_STATE_MERGE: MERGE,
  NETWORK_STATE_FORCERELOGIN: RELOGIN,
} = NetworkState;

export interface SessionState {
  readonly network: number;
  /** Whether a lost line is taken up again; undefined until the player has been in the game. */
  readonly canReconnect?: boolean;
  /** A line is open or opens. */
  readonly hasLine?: boolean;
  /** Milliseconds that the server still has for its answer; undefined while it owes none. */
  readonly patience?: number;
  /** The player has lost his line and is not back yet. */
  readonly isReconnect?: boolean;
  /** Milliseconds until the next attempt. */
  readonly wait?: number;
  /** Why the line ends, as long as the player has not read it; undefined once he has. */
  readonly lastWords?: string;
  /** The player takes his account over from another device. */
  readonly isForced?: boolean;
  /** How often the player's key was refused since he lost his line. */
  readonly refusals?: number;
  readonly isLeaving?: boolean;
  readonly isExpelled?: boolean;
}

export type SessionEvent =
  /** A line begins to open. */
  | { type: 'connect' }
  | { type: 'open' }
  /** Something was sent that the server has to answer. */
  | { type: 'asked' }
  | { type: 'result'; result: { type: number; reason: number } }
  /** The player's data has come. */
  | { type: 'entered' }
  | { type: 'closed' }
  /** The device has no network. */
  | { type: 'offline' }
  /** A request was lost: there is no line. */
  | { type: 'lost' }
  | { type: 'frame'; elapsed: number; isBlur: boolean }
  /** The player has put the game into the background. */
  | { type: 'blur' }
  /** The player agreed to take his account over; `isOpen` tells whether the line still is. */
  | { type: 'force'; isOpen: boolean }
  | { type: 'leave' }
  | { type: 'end' };

export type Effect =
  | { do: 'tip'; text: string }
  | { do: 'alert'; text: string; next: Next; isQuestion?: boolean; isUrgent?: boolean }
  /** The login was accepted. */
  | { do: 'login' }
  /** The player can play; after a lost line all pages hear of it. */
  | { do: 'enter'; isBack: boolean }
  /** Closes the line; what the server sends on the next one belongs to the same player. */
  | { do: 'hangUp' }
  /** Gives up a line on which nobody answers. */
  | { do: 'cutOff' }
  /** Opens the line to the same server once more. */
  | { do: 'redial' }
  /** Forgets the line and opens a new one, as the first one was. */
  | { do: 'connect'; after: number }
  /** Asks for a new key, with which the next line opens. */
  | { do: 'renewKey' }
  | { do: 'forcedInto' };

export type Reaction = readonly [SessionState, readonly Effect[]];

const RETRY_EVERY = 3000;
const PAUSE = 1000;
/** A server that has started anew knows no keys. Who is refused more often has to log in. */
const REFUSALS = 3;
/** Milliseconds after which a server that says nothing counts as gone. */
const PATIENCE = 30_000;
/** While the game is out of sight no frames come, and what the server has sent is not read: that time is not its own. */
const LONGEST_FRAME = 1000;
const SERVER_GONE = '哇，服务器遭遇泥石流了，正在抢救中  ﾍ(;´Д｀ﾍ) ';
export const TRYING = '嘤嘤嘤，网络似乎不好呢,正在尝试重连~>.<';

export const NO_SESSION: SessionState = { network: NONE };
const LINE = { hasLine: true, patience: PATIENCE };
const NO_LINE = { hasLine: false, patience: undefined };

/** What becomes of a session, and what is to be done, when something happens to it. */
export function react(state: SessionState, event: SessionEvent): Reaction {
  switch (event.type) {
    case 'connect':
      return [{ ...state, ...LINE, network: INIT, canReconnect: undefined, lastWords: '' }, []];
    case 'open':
      return [{ ...state, lastWords: '' }, []];
    case 'asked':
      return [state.hasLine ? { ...state, ...LINE } : state, []];
    case 'result':
      return onResult({ ...state, patience: undefined }, event.result);
    case 'entered': {
      // The line that has brought the player may be lost by now.
      if (!state.hasLine) return [state, []];
      const { wait } = state;
      const entered = { network: LOGIN, canReconnect: true, hasLine: true, wait, lastWords: '' };
      return [entered, [{ do: 'enter', isBack: state.isReconnect === true }]];
    }
    case 'closed':
      return onClosed({ ...state, ...NO_LINE });
    case 'offline':
      return isWanted(state)
        ? [{ ...state, ...NO_LINE, network: DROP, canReconnect: true }, [{ do: 'hangUp' }]]
        : [state, []];
    case 'lost':
      return [state, willReconnect(state) ? [{ do: 'tip', text: TRYING }] : []];
    case 'frame':
      return onFrame(state, event.elapsed, event.isBlur);
    case 'blur':
      return [{ ...state, wait: 0 }, []];
    case 'force':
      return [
        { ...state, isForced: true, patience: PATIENCE },
        [event.isOpen ? { do: 'forcedInto' } : { do: 'connect', after: 0 }],
      ];
    case 'leave':
      return [{ ...state, isLeaving: true }, []];
    case 'end':
      return [NO_SESSION, []];
  }
}

/** Whether a frame can change anything: most of the time it cannot. */
export const isWaiting = (state: SessionState): boolean => state.patience !== undefined || isLost(state);

const isLost = ({ network, canReconnect }: SessionState) =>
  canReconnect === true && (network === DROP || network === RELOGIN);

/** The results of a login and the reasons why a line ends. */
function onResult(state: SessionState, { type, reason }: { type: number; reason: number }): Reaction {
  const isLogin = type === OprateCode.OPRATE_LOGIN;
  if (isLogin && reason === OprateCode.OPRATE_LOGIN_SUCCESS) return [state, [{ do: 'login' }]];
  if (isLogin && reason === OprateCode.OPRATE_LOGIN_FORCE_RELOGIN)
    return [{ ...state, network: RELOGIN, canReconnect: true, wait: PAUSE }, []];
  const isPause =
    reason === OprateCode.OPRATE_CLOSE_TIMEOUT || reason === OprateCode.OPRATE_CLOSE_FORCE_RELOGIN;
  if (!isLogin && isPause) return [NO_SESSION, [{ do: 'connect', after: PAUSE }]];

  const { isReconnect, refusals = 0 } = state;
  if (isLogin && reason === OprateCode.OPRATE_LOGIN_SIGN_ERR && isReconnect && refusals < REFUSALS) {
    const refused = { network: RELOGIN, canReconnect: true, wait: PAUSE, refusals: refusals + 1 };
    return [{ ...state, ...refused }, [{ do: 'renewKey' }]];
  }

  const ending = endingOf(type, reason);
  if (!ending) return [state, []];
  const { reconnect, tip, alert, lastWords, next = 'login', isExpelled, isQuestion } = ending;
  // It was this device, a moment ago, or the player has agreed already.
  if (next === 'force' && (state.isReconnect || state.isForced))
    return [{ ...state, patience: PATIENCE }, [{ do: 'forcedInto' }]];
  if (next === 'remind' && state.isLeaving) return [state, []];

  const after: SessionState = {
    ...state,
    network: isLogin && next === 'remind' ? FORCE : state.network,
    canReconnect: reconnect ?? state.canReconnect,
    isExpelled: isExpelled || state.isExpelled,
    lastWords: alert ? undefined : (lastWords ?? state.lastWords),
  };
  if (tip) return [after, [{ do: 'tip', text: tip }]];
  return [after, alert ? [{ do: 'alert', text: alert, next, isQuestion, isUrgent: isExpelled }] : []];
}

function onClosed(state: SessionState): Reaction {
  const { network, canReconnect, isExpelled, isForced, lastWords } = state;
  if (network === LOGIN || network === DROP || network === MERGE) {
    if (isExpelled) return [state, []];
    const dropped = { ...state, network: DROP, lastWords: undefined };
    if (canReconnect) return [dropped, [{ do: 'hangUp' }, { do: 'tip', text: TRYING }]];
    return [dropped, [{ do: 'hangUp' }, ...farewell(lastWords, 'login')]];
  }
  if (network !== INIT && network !== FORCE) return [state, []];
  if (isForced) return [{ ...state, network: INIT, isForced: false }, [{ do: 'connect', after: 0 }]];
  if (isExpelled) return [state, []];
  // A server that gave a reason would give it again.
  return [{ ...state, lastWords: undefined }, farewell(lastWords, lastWords ? 'login' : 'connect')];
}

/** Tells why the line has ended, unless the player has read that already. */
function farewell(lastWords: string | undefined, next: Next): Effect[] {
  return lastWords === undefined ? [] : [{ do: 'alert', text: lastWords || SERVER_GONE, next }];
}

function onFrame(state: SessionState, elapsed: number, isBlur: boolean): Reaction {
  if (state.patience === undefined) return redial(state, elapsed, isBlur);
  const patience = state.patience - Math.min(elapsed, LONGEST_FRAME);
  if (patience > 0) return redial({ ...state, patience }, elapsed, isBlur);
  const [gone, effects] = onClosed({ ...state, ...NO_LINE });
  return [gone, [{ do: 'cutOff' }, ...effects]];
}

/** Takes a lost line up again, one attempt at a time: on a slow network it opens late. */
function redial(state: SessionState, elapsed: number, isBlur: boolean): Reaction {
  const { network, hasLine, wait = 0 } = state;
  if (!isLost(state)) return [state, []];
  if (wait > elapsed) return [{ ...state, wait: wait - elapsed }, []];
  if (hasLine && network === DROP) return [{ ...state, wait: 0 }, []];
  if (isBlur) return [{ ...state, wait: RETRY_EVERY }, []];
  const effects: Effect[] = network === RELOGIN ? [{ do: 'hangUp' }, { do: 'redial' }] : [{ do: 'redial' }];
  return [{ ...state, ...LINE, network: DROP, wait: RETRY_EVERY, isReconnect: true }, effects];
}

/** A refused, banned or replaced player does not come back by himself. */
const isWanted = ({ network, canReconnect, isExpelled }: SessionState) =>
  network !== NONE && network !== FORCE && canReconnect !== false && !isExpelled;

const willReconnect = (state: SessionState) => isLost(state) || (state.network === LOGIN && isWanted(state));
