import { type OprateName, oprateName } from '../../../net/protocol/OprateCode';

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

const FORBIDDEN = '您已被封号，请联系客服！';

/** The reasons that the server gives when it refuses a login or ends a line. */
const endings: Partial<Record<OprateName, Ending>> = {
  OPRATE_LOGIN_NAME_FUCK_PINGBI: { tip: '文字中含非法字符，请重新输入~' },
  OPRATE_LOGIN_NAME_EXIST: { tip: '当前名称已被占用~' },
  OPRATE_LOGIN_MAX_PLAYER: { reconnect: false, lastWords: '非常抱歉，当前服务端人数已满！' },
  OPRATE_LOGIN_KICK_PLAYER: {
    reconnect: false,
    lastWords: '难以置信，你的账号瘫痪了，\n快去寻求客服MM的安慰。',
  },
  OPRATE_LOGIN_LOCK_IP: { reconnect: false, alert: '此IP暂时被限制登录。', next: 'login' },
  OPRATE_LOGIN_LOCK_INFO: { reconnect: false, alert: FORBIDDEN, next: 'login', isExpelled: true },
  OPRATE_LOGIN_SIGN_ERR: { reconnect: false, alert: '登录-sign错误', next: 'login' },
  OPRATE_LOGIN_TIMEOUT: { reconnect: false, alert: '嘤嘤嘤，网络似乎不好呢~>.<', next: 'login' },
  OPRATE_LOGIN_ACCOUNT_ERR: { reconnect: false, alert: '登录-账号错误', next: 'login' },
  OPRATE_LOGIN_OTHER_ONLINE: {
    reconnect: false,
    alert: '您的账号已经在别处登录，\n请刷新重新登录。',
    next: 'remind',
  },
  OPRATE_LOGIN_NOTICE_OTHER_LOGIN1: { reconnect: false, alert: '该账号在其他地方登录', next: 'login' },
  OPRATE_LOGIN_NOTICE_OTHER_LOGIN2: {
    reconnect: false,
    alert: '您的账号已经在其他地方登录，\n是否强制登录？',
    next: 'force',
    isQuestion: true,
  },

  OPRATE_CLOSE_LOCK_IP: { reconnect: false, alert: '此IP暂时被限制登录~~', next: 'login' },
  OPRATE_CLOSE_LOCK_INFO: { reconnect: false, alert: FORBIDDEN, next: 'logout', isExpelled: true },
  OPRATE_CLOSE_KICK_PLAYER: { reconnect: false, alert: '您已被踢下线', next: 'logout', isExpelled: true },
  OPRATE_CLOSE_SIGN_ERR: { reconnect: false, alert: '登录-sign错误~~', next: 'login' },
  OPRATE_CLOSE_ACCOUNT_ERR: { reconnect: false, alert: '登录-账号错误~~', next: 'login' },
  OPRATE_CLOSE_TO_SERVER_ERR: { reconnect: false, alert: '糟糕，这个服务器出大事了~~', next: 'login' },
  OPRATE_CLOSE_MERGE: { reconnect: false, lastWords: '啦啦啦，本服已被合服~~' },
  OPRATE_CLOSE_OTHER_ONLINE: {
    reconnect: false,
    alert: '您的账号已经在别处登录，\n请刷新重新登录~~',
    next: 'remind',
  },
  OPRATE_CLOSE_JOIN_MAP_FAIL: { reconnect: false, tip: '额，进入地图失败~~' },
  OPRATE_CLOSE_TELEPORT_NOT_DATA: { reconnect: false, tip: '传送找不到玩家或找不到地图~~' },
  OPRATE_CLOSE_UPDATE_KICK: {
    reconnect: false,
    alert: '由于服务器合并，您需要重新登录才可正常游戏，本次登录会重置部分系统时间，给您带来的不便敬请谅解。',
    next: 'logout',
    isExpelled: true,
  },
};

export function endingOf(type: number, reason: number): Ending | undefined {
  const name = oprateName(type, reason);
  return name && endings[name];
}
