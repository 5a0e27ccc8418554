import { app } from '../../core/app';
import type { ByteArray } from '../../core/ByteArray';
import { logd } from '../../core/log';
import { TextHelper } from '../../core/text/TextHelper';
import { textures, timer } from '../../engine';
import { Network } from '../../net/Network';
import type { MessageRecord } from '../../net/protocol/codec';
import { OprateCode } from '../../net/protocol/OprateCode';
import { Protocol, SOCKET_CLOSE, SOCKET_ERROR, SOCKET_OPEN } from '../../net/protocol/Protocol';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { Next } from './results';
import { type Effect, isWaiting, NetworkState, NO_SESSION, react, type SessionEvent } from './rules';

type Result = MessageRecord<'operation_failed'>;

/** What a session does with the game around it. */
export interface SessionOwner {
  /** A line opens: whoever comes in over it enters the game anew. */
  onConnect(): void;
  /** The server has accepted the login. */
  checkInGame(): void;
  onMPlayerData(): void;
  onRemoteData(): void;
  /** Lets the player log in anew. */
  backToLogin(): void;
  logingOut(): void;
}

/** Frames until an alert without end comes again. */
const REMIND_AFTER = 200;

/** The player's session on the game server, over as many lines as it takes. */
export class Session {
  private state = NO_SESSION;
  /** Runs when the player has come over the latest line. */
  private enter = () => {};
  /** Whether the account has a company on the server; undefined until the server has accepted this line's login. */
  hasCompany: boolean | undefined;
  /** This line has asked for the company, or for a new one. */
  isEntered = false;

  private readonly effects: { [Name in Effect['do']]: (effect: Effect & { do: Name }) => void } = {
    tip: ({ text }) => app.showTip(text),
    alert: (alert) => this.alert(alert),
    login: () => this.owner.checkInGame(),
    enter: ({ isBack }) => {
      if (!isBack) app.network.forgetQuestions();
      this.owner.onMPlayerData();
      if (!isBack) return;
      app.network.askAgain();
      textures.askAgain();
      app.uiRoot.onReconnect();
    },
    hangUp: () => {
      app.network.close();
      this.awaitPlayer();
    },
    cutOff: () => app.network.cleanSocket(),
    redial: () => {
      logd('updateReConnect connect');
      this.forgetLogin();
      app.network.connect();
    },
    connect: ({ after }) => {
      this.closeNetwork();
      if (after > 0) timer.once(after, this, this.connect);
      else this.connect();
    },
    renewKey: () => app.accountLogin.renewKey(),
    forcedInto: () => app.network.call_forced_into(),
  };

  constructor(private readonly owner: SessionOwner) {}

  get isReconnect(): boolean {
    return this.state.isReconnect === true;
  }

  /** Opens a line to the server that the login names, in place of any other. */
  connect(): void {
    const { network, sync, loginInfo } = app;
    const { wss_host = '', wss_port, server } = loginInfo;
    network.cleanSocket();
    this.owner.onConnect();
    this.handle({ type: 'connect' });
    this.forgetLogin();
    network.addHanlder(Protocol.SMSG_OPERATION_FAILED, this, this.onOptHandler);
    network.addHanlder(Protocol.SMSG_UD_OBJECT, this, this.onObjHandler);
    network.addHanlder(SOCKET_OPEN, this, this.onConnectHandler);
    network.addHanlder(SOCKET_CLOSE, this, this.onCloseHandler);
    network.addHanlder(SOCKET_ERROR, this, this.onErrorHandler);
    network.on(Network.SEND_MSG_NOT_CONNECTED, this, this.onNotConnectedBySendMsg);
    logd('initNetwork ', wss_host, wss_port);
    network.setRemotePoint(wss_host, wss_port, server?.main_id ?? '');
    network.connect();
    SyncEvent.init();
    sync.init();
  }

  /** The line is given up unless the server answers in time. */
  expectAnswer(): void {
    this.handle({ type: 'asked' });
  }

  /** The server owes an answer. */
  get isAsking(): boolean {
    return this.state.patience !== undefined;
  }

  update(elapsed: number): void {
    if (isWaiting(this.state)) this.handle({ type: 'frame', elapsed, isBlur: app.isBlur });
  }

  blur(): void {
    this.handle({ type: 'blur' });
  }

  offline(): void {
    this.handle({ type: 'offline' });
  }

  /** The player logs out: what the server says to that is no news. */
  leave(): void {
    this.handle({ type: 'leave' });
  }

  /** Ends the session and whatever still waits to happen to it. */
  end(): void {
    timer.clearAll(this);
    if (this.state.network !== NetworkState.NONE) this.closeNetwork();
    this.handle({ type: 'end' });
    this.forgetLogin();
  }

  private handle(event: SessionEvent): void {
    const [state, effects] = react(this.state, event);
    this.state = state;
    for (const effect of effects) (this.effects[effect.do] as (effect: Effect) => void)(effect);
  }

  private alert({ text, next, isQuestion = false, isUrgent }: Effect & { do: 'alert' }): void {
    let hasAgreed = false;
    const agree = () => {
      hasAgreed = true;
      this.follow(next, text);
    };
    const refuse = () => {
      if (!hasAgreed) this.follow('login', text);
    };
    const label = next === 'connect' ? '重试' : '确 定';
    app.uiRoot.alertOnTop(text, agree, label, isQuestion, isQuestion ? refuse : null, isUrgent);
  }

  private follow(next: Next, text: string): void {
    if (next === 'connect') this.connect();
    else if (next === 'force') this.handle({ type: 'force', isOpen: app.network.connected });
    else if (next === 'remind')
      timer.frameOnce(REMIND_AFTER, this, this.alert, [{ do: 'alert', text, next }]);
    else if (next === 'logout') this.owner.logingOut();
    else this.owner.backToLogin();
  }

  /** Closes the line and hears nothing more of it. */
  private closeNetwork(): void {
    const { network, sync } = app;
    network.removeHanlder(Protocol.SMSG_OPERATION_FAILED, this, this.onOptHandler);
    network.removeHanlder(Protocol.SMSG_UD_OBJECT, this, this.onObjHandler);
    network.removeHanlder(SOCKET_OPEN, this, this.onConnectHandler);
    network.removeHanlder(SOCKET_CLOSE, this, this.onCloseHandler);
    network.removeHanlder(SOCKET_ERROR, this, this.onErrorHandler);
    network.off(Network.SEND_MSG_NOT_CONNECTED, this, this.onNotConnectedBySendMsg);
    network.cleanSocket();
    sync.dispose();
  }

  private forgetLogin(): void {
    this.hasCompany = undefined;
    this.isEntered = false;
  }

  /** The next player object that the server creates is the player's own, also if he has one already. */
  private awaitPlayer(): void {
    const enter = () => {
      // Another line may have taken the place of the one that brought the player.
      if (enter === this.enter) this.handle({ type: 'entered' });
    };
    this.enter = enter;
    app.objectMgr.onMPlayerDataFunc = enter;
  }

  private onConnectHandler(): void {
    logd('onConnectHandler ');
    this.handle({ type: 'open' });
    this.awaitPlayer();
    app.objectMgr.onRemoteDataFunc = () => this.owner.onRemoteData();
    const { key = '', sign = '' } = app.loginInfo;
    app.network.call_get_session(key, sign, '');
  }

  private onOptHandler(opcode: number, result: Result): void {
    const { type, reason, data } = result;
    if (type === OprateCode.OPRATE_LOGIN || type === OprateCode.OPRATE_CLOSE) {
      if (type === OprateCode.OPRATE_LOGIN && reason === OprateCode.OPRATE_LOGIN_SUCCESS)
        this.hasCompany = data === '1';
      this.handle({ type: 'result', result });
    } else if (type === OprateCode.OPRATE_RECHARGE) app.wxTool.onMidasOptHander(opcode, result);
    else {
      app.showTip(TextHelper.getTipsMsg(type, reason) ?? '');
      app.uiRoot.onOptHandler(opcode, result);
    }
  }

  private onObjHandler(_opcode: number, stream: ByteArray): void {
    app.objectMgr.ApplyBlock(stream);
  }

  private onCloseHandler(): void {
    logd('onCloseHandler', this.state.network);
    this.handle({ type: 'closed' });
  }

  private onErrorHandler(_opcode: number, error: unknown): void {
    logd('onErrorHandler:', error);
  }

  private onNotConnectedBySendMsg(): void {
    this.handle({ type: 'lost' });
  }
}
