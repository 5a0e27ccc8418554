import { type OprateName, oprateName } from '../../net/protocol/OprateCode';
import { resultText } from '../../net/protocol/resultTexts';

/** What follows when the player has read an alert. */
export type Next =
  /** Back to the login, in the game as a logout. */
  | 'login'
  | 'logout'
  /** A new line with the same key. */
  | 'connect'
  /** Takes the account over from another device. */
  | 'force'
  /** The same alert again. */
  | 'remind';

/** How a login or a line ends. */
export interface Ending {
  /** Whether a lost line is taken up again; where it says nothing, that stays as it is. */
  reconnect?: boolean;
  tip?: string;
  alert?: string;
  /** Said when the line ends, which is soon. */
  lastWords?: string;
  next?: Next;
  /** The account is locked, or was thrown out: nothing that happens to the line counts any more. */
  isExpelled?: boolean;
  /** The player is asked, and may say no. */
  isQuestion?: boolean;
}

type Answer = Omit<Ending, 'tip' | 'alert' | 'lastWords'> & { says: 'tip' | 'alert' | 'lastWords' };

/** What follows from the reasons that the server gives when it refuses a login or ends a line. */
const answers: Partial<Record<OprateName, Answer>> = {
  OPRATE_LOGIN_NAME_FUCK_PINGBI: { says: 'tip' },
  OPRATE_LOGIN_NAME_EXIST: { says: 'tip' },
  OPRATE_LOGIN_MAX_PLAYER: { reconnect: false, says: 'lastWords' },
  OPRATE_LOGIN_KICK_PLAYER: { reconnect: false, says: 'lastWords' },
  OPRATE_LOGIN_LOCK_IP: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_LOGIN_LOCK_INFO: { reconnect: false, says: 'alert', next: 'login', isExpelled: true },
  OPRATE_LOGIN_SIGN_ERR: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_LOGIN_TIMEOUT: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_LOGIN_ACCOUNT_ERR: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_LOGIN_OTHER_ONLINE: { reconnect: false, says: 'alert', next: 'remind' },
  OPRATE_LOGIN_NOTICE_OTHER_LOGIN1: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_LOGIN_NOTICE_OTHER_LOGIN2: { reconnect: false, says: 'alert', next: 'force', isQuestion: true },

  OPRATE_CLOSE_LOCK_IP: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_CLOSE_LOCK_INFO: { reconnect: false, says: 'alert', next: 'logout', isExpelled: true },
  OPRATE_CLOSE_KICK_PLAYER: { reconnect: false, says: 'alert', next: 'logout', isExpelled: true },
  OPRATE_CLOSE_SIGN_ERR: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_CLOSE_ACCOUNT_ERR: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_CLOSE_TO_SERVER_ERR: { reconnect: false, says: 'alert', next: 'login' },
  OPRATE_CLOSE_MERGE: { reconnect: false, says: 'lastWords' },
  OPRATE_CLOSE_OTHER_ONLINE: { reconnect: false, says: 'alert', next: 'remind' },
  OPRATE_CLOSE_JOIN_MAP_FAIL: { says: 'tip' },
  OPRATE_CLOSE_TELEPORT_NOT_DATA: { says: 'tip' },
  OPRATE_CLOSE_UPDATE_KICK: { reconnect: false, says: 'alert', next: 'logout', isExpelled: true },
};

export function endingOf(type: number, reason: number): Ending | undefined {
  const name = oprateName(type, reason);
  const answer = name && answers[name];
  return answer && { ...answer, [answer.says]: resultText({ type, reason, data: '' }) };
}
