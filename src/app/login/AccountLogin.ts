import { app } from '../../core/app';
import { SoundMgr } from '../../core/assets/SoundMgr';
import { logd, loge } from '../../core/log';
import { AppConfig } from '../../core/platform/AppConfig';
import { api } from '../../core/platform/api';
import { canDebug } from '../../core/settings';
import { StringUtil } from '../../core/text/StringUtil';
import { Handler } from '../../engine/events/Handler';
import { loader } from '../../engine/load/Loader';
import { shell } from '../../engine/platform/NativeShell';
import { WXTool } from '../../net/WXTool';
import { parseTemplate } from '../../templates/parseTemplate';
import { TemplateStore } from '../../templates/TemplateStore';
import { TEMPLATES } from '../entering/loadBehind';
import {
  type Answer,
  decodeBase64,
  formOf,
  integerText,
  type Notice,
  openIdField,
  parseObject,
  post,
  type ServerEntry,
  type ServerList,
  type SessionAnswer,
  withoutSecrets,
} from './adapter';

declare module '../../core/app' {
  interface AppServices {
    accountLogin: AccountLogin;
    /** The tables and the map have been loaded in this run. */
    readonly needAssetLoaded: boolean;
    /** The connection to the game server is being restored: no login may disturb that. */
    readonly isReconnect: boolean;
    notice_data: Notice[] | undefined;
    alertTips(text: string, confirm?: (() => void) | null, isClosable?: boolean): void;
  }
}

/** What the player sees of a login. */
export interface LoginScreen {
  showLoadProgress(
    text: string,
    value?: number,
    step?: number,
    max?: number,
    onOpened?: (() => void) | null,
    force?: boolean,
  ): void;
  alert(text: string, onConfirm: () => void, label: string): void;
  /** Asks for the account of a debug build, which goes to `loadTemplate`. */
  askAccount(): void;
  closeAccount(): void;
  /** Offers the player's last server beside all others. */
  offerServer(list: ServerList, last: ServerEntry): void;
  chooseServer(list: ServerList): void;
  showNotice(notices: Notice[]): void;
  /** Closes the pages on which servers are chosen. */
  closeServers(): void;
  /** The game server may be entered. */
  startSession(): void;
  /** Nobody logs in any more. */
  releasePictures(): void;
}

/** Refused steps are repeated so many times, and once more, before the player is asked. */
const SILENT_RETRIES = 3;
const RETRY = '重试';

/**
 * The way from the loaded pictures to the key of a game server: tables, account, list of servers, session. It
 * belongs to one screen; what still arrives after `dispose` is dropped.
 */
export class AccountLogin {
  private _retryLoginC = SILENT_RETRIES;
  private isDisposed = false;
  private hasTables = false;
  /** The list whose recommended server was entered without asking the player. */
  private unseenList: ServerList | undefined;
  /** The step that the adapter has not answered yet. */
  private pending = '';

  constructor(private readonly screen: LoginScreen) {}

  dispose(): void {
    this.isDisposed = true;
    loader.cancelLoad(TEMPLATES, this);
  }

  /** The player is in the game. */
  clearDenglu(): void {
    this.resetRetries();
    this.screen.releasePictures();
  }

  onNeedAssetLoaded(): void {
    if (canDebug && AppConfig.isDebug) this.screen.askAccount();
    else this.loadTemplate();
  }

  /** Loads the tables, unless an earlier login has, and logs in. */
  loadTemplate(account = ''): void {
    if (app.needAssetLoaded || this.hasTables) {
      this.login(account);
      return;
    }
    this.showProgress('加载模板中...', 0.2, 0);
    const complete = Handler.create(this, this.loadTemplateComplete, [account], true);
    loader.load(AppConfig.assetUrl + TEMPLATES, complete, null, 'text');
  }

  loadTemplateComplete(account: string, text?: string): void {
    const tables = readTables(text);
    // Whatever came in place of the tables must not come again.
    loader.clearRes(AppConfig.assetUrl + TEMPLATES);
    if (!tables) {
      this.showProgress('加载模板失败，请检查下网络...', 0.2, 0);
      this.screen.alert('加载模板失败，请检查下网络...', () => this.loadTemplate(account), RETRY);
      return;
    }
    logd('template loaded');
    TemplateStore.setData(tables);
    this.hasTables = true;
    this.login(account);
    this.report(AppConfig.UPDATA_COMPLETE);
    this.showProgress('加载模板中...', 0.2, 0.01);
  }

  /** Logs in through the platform that the native shell belongs to. */
  PlatformLogin(): void {
    if (!shell.present) return;
    const isIos = shell.os === 'ios';
    AppConfig.setCName(isIos ? 3 : 2);
    this.report(AppConfig.SDK_START);
    if (isIos) {
      api.loginIos(this, ({ userID = '', tolkID }) => this.sendPlatformLogin(userID, { userID, tolkID }));
      return;
    }
    api.login(this, ({ token, userID, channel }) => {
      this.report(AppConfig.SDK_LOGIN);
      const id = integerText(userID);
      this.sendPlatformLogin(id, { token, userID: id, channel: integerText(channel) || 0 });
    });
  }

  /** Logs in by the bare name of an account, which only debug builds may do. */
  toAdapterLogin(code: string): void {
    if (!canDebug) return;
    this.ask<{ auth: string; platdata: string }>('login', formOf({ code, debug: 1 }), {
      refusal: '获取登录权限失败！',
      again: () => this.onNeedAssetLoaded(),
      isWhole: ({ auth }) => openIdOf(auth),
      accept: ({ auth, platdata }) => {
        app.loginInfo.wxOpenid = parseObject<{ openid: string }>(decodeBase64(platdata)).openid;
        this.enter(auth);
      },
      fail: () =>
        this.askRetry('您迷失在了没有网络的一次元空间，请找到出口后重试', () => this.toAdapterLogin(code)),
    });
  }

  getServerList(): void {
    this.ask<ServerList>('get_server_info', openIdField(app.loginInfo.openid), {
      refusal: '获取服务器列表失败！',
      again: () => this.getServerList(),
      isWhole: ({ info }) => info?.server,
      accept: (list) => this.onServerList(list as ServerList),
      fail: () => this.askRetry('网络不稳定，请找到出口后重试', () => this.getServerList()),
    });
  }

  /** Asks for the key of the server that the login names. */
  getSession(): void {
    const unseenList = this.unseenList;
    this.unseenList = undefined;
    const again = () => {
      this.unseenList = unseenList;
      this.getSession();
    };
    this.ask<SessionAnswer>('get_session_key', sessionForm(), {
      refusal: '获取sessionKey失败！',
      again,
      isWhole: isWholeSession,
      accept: (session) => this.onSession(session as SessionAnswer),
      explain: (reason) => {
        app.alertTips(reason);
        if (unseenList) this.screen.chooseServer(unseenList);
      },
      fail: () => this.askRetry('网络不稳定，请找到出口后重试', again),
    });
  }

  /** Asks for another key to the same server, without a word to the player. The old one stays until it has come. */
  renewKey(): void {
    post<SessionAnswer>('get_session_key', sessionForm()).then(
      (answer) => {
        if (!this.isDisposed && answer.success && isWholeSession(answer))
          takeSession(answer as SessionAnswer);
      },
      (error) => loge('no new key:', error),
    );
  }

  private resetRetries(): void {
    this._retryLoginC = SILENT_RETRIES;
  }

  private login(account: string): void {
    if (canDebug && AppConfig.isDebug) this.toAdapterLogin(account);
    else this.PlatformLogin();
  }

  private sendPlatformLogin(user: string, fields: Record<string, string | number | undefined>): void {
    if (this.isDisposed) return;
    app.sdk_uuid = user;
    this.ask<{ auth: string }>('login', formOf(fields), {
      refusal: '获取登录权限失败！',
      again: () => this.onNeedAssetLoaded(),
      isWhole: ({ auth }) => openIdOf(auth),
      accept: ({ auth }) => this.enter(auth),
      fail: (error) => {
        app.showTip(`适配服取不到${error}`);
        this.askRetry('网络不稳定，请找到出口后重试', () => this.PlatformLogin());
      },
    });
  }

  private enter(auth: string | undefined): void {
    app.loginInfo.openid = openIdOf(auth);
    this.resetRetries();
    this.getServerList();
  }

  private onServerList(list: ServerList): void {
    this.report(AppConfig.GET_SERVER_LIST);
    this.resetRetries();
    this.screen.closeAccount();
    app.loginInfo.pid = list.pid;
    app.loginInfo.cid = list.cid;
    app.loginInfo.local_ip = list.user_ip;
    AppConfig.is_channel = Boolean(list.is_channel);
    app.soundMgr.playMusic(SoundMgr.MUSIC_LOGIN);
    app.wxTool.TADataInfo(WXTool.enter_the_server_successfully);

    const records = list.login_record?.sort((a, b) => b.last_login - a.last_login);
    const last = findServer(list, records?.[0]?.sid);
    const recommended = findServer(list, list.recommend_sid);
    app.notice_data = list.notice;
    if (last) {
      this.screen.offerServer(list, last);
      if (list.notice?.length) this.screen.showNotice(list.notice);
    } else if (recommended) {
      const { sid, show_name, status, flag } = recommended;
      app.loginInfo.server = { ...app.loginInfo.server, id: sid, name: show_name, state: status, flag };
      this.unseenList = list;
      this.getSession();
      this.showProgress('正在连接服务器...', 0.4, 0.01);
    } else this.screen.chooseServer(list);
  }

  private onSession(session: SessionAnswer): void {
    takeSession(session);
    this.screen.closeServers();
    this.screen.showLoadProgress('正在连接服务器...', 0, 0.03);
    this.screen.startSession();
  }

  /**
   * Posts a step and goes on with its answer. Whoever taps again while he waits asks for nothing new, and another server
   * takes the place of the first: a second key would throw the player out of the game that he is in by then.
   */
  private ask<T>(path: string, form: string, step: Step<T>): void {
    const request = `${path}?${form}`;
    if (request === this.pending) return;
    this.pending = request;
    const current =
      <A>(react: (value: A) => void) =>
      (value: A) => {
        if (this.isDisposed || request !== this.pending) return;
        this.pending = '';
        react(value);
      };
    post<T>(path, form).then(
      current((answer) => {
        if (answer.success && step.isWhole(answer)) step.accept(answer);
        else if (step.explain && answer.status && answer.msg) step.explain(answer.msg);
        else this.retryLogin(step.again, answer, step.refusal);
      }),
      current((error: string) => {
        loge(`${step.refusal}error:`, error);
        step.fail(error);
      }),
    );
  }

  private retryLogin(again: () => void, answer: object, text: string): void {
    logd(text, withoutSecrets(answer));
    if (this._retryLoginC < 0) {
      this.askRetry(text, () => {
        again();
        this.resetRetries();
      });
      return;
    }
    this._retryLoginC--;
    again();
  }

  private askRetry(text: string, again: () => void): void {
    if (!app.isReconnect) this.screen.alert(text, again, RETRY);
  }

  /** Takes the place of the progress before. */
  private showProgress(text: string, value: number, step: number): void {
    this.screen.showLoadProgress(text, value, step, -1, null, true);
  }

  private report(step: number): void {
    AppConfig.sendHttpRequest(AppConfig.adapterUrl, step, app);
  }
}

interface Step<T> {
  /** Without these fields an answer is worth as little as a refusal. */
  isWhole(answer: Answer<T>): unknown;
  accept(answer: Answer<T>): void;
  /** Repeats the step, or whatever leads to it. */
  again(): void;
  /** What the player reads when the adapter refuses again and again. */
  refusal: string;
  /** The adapter says itself why it refuses. */
  explain?(reason: string): void;
  /** There was no answer. */
  fail(error: string): void;
}

/** The last entry with this number, given as number or text. */
function findServer({ info }: ServerList, sid: number | string | undefined): ServerEntry | undefined {
  if (sid === undefined) return undefined;
  const servers: (ServerEntry | null)[] = Object.values(info?.server ?? {});
  return servers.filter((server) => `${server?.sid}` === `${sid}`).at(-1) ?? undefined;
}

const openIdOf = (auth: string | undefined) => StringUtil.parseParameters(decodeBase64(auth)).open_id;

function hostOf(address: string): string {
  const withoutScheme = (url: string) => url.slice(url.indexOf('//') + 2);
  if (WXTool.TYPE_SERVER_LISET !== 'debug') return withoutScheme(address).split(':')[0];
  return canDebug && AppConfig.isDebug
    ? withoutScheme(address)
    : withoutScheme(AppConfig.adapterUrl).replace(/\/$/, '');
}

const sessionForm = (): string => {
  const { openid, server } = app.loginInfo;
  return `${openIdField(openid)}&toserver=&${formOf({ sid: server?.id })}`;
};

const isWholeSession = ({ host, port, wss_port, main_sid, sessionkey }: Answer<SessionAnswer>) =>
  host && (wss_port ?? port) && main_sid && sessionkey;

/** From now on lines open with this key. */
function takeSession({ host, port, wss_port, main_sid, sessionkey, sign }: SessionAnswer): void {
  const { loginInfo } = app;
  const isLocal = canDebug && AppConfig.isDebug && WXTool.TYPE_SERVER_LISET === 'debug';
  loginInfo.wss_port = isLocal ? Number(port) + 10000 : Number.parseInt(`${wss_port ?? port}`, 10);
  loginInfo.wss_host = hostOf(host);
  loginInfo.key = sessionkey;
  loginInfo.sign = sign;
  Object.assign(loginInfo.server!, { main_id: main_sid, host, port });
}

function readTables(text: string | undefined) {
  try {
    const tables = text && parseTemplate(text);
    // Any page of a network that wants a login first may come in their place.
    return Object.keys(tables || {}).some((name) => name.startsWith('tb_')) ? tables : undefined;
  } catch (error) {
    loge('no tables:', error);
    return undefined;
  }
}
