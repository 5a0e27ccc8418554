import { app } from '../core/app';
import { loge } from '../core/log';
import { AppConfig } from '../core/platform/AppConfig';
import { api } from '../core/platform/api';
import { canDebug, settings } from '../core/settings';
import { StringUtil } from '../core/text/StringUtil';
import { EngineEvent } from '../engine/events/EngineEvent';
import { EventDispatcher } from '../engine/events/EventDispatcher';
import { HttpRequest } from '../engine/net/HttpRequest';
import { miniGame } from '../engine/platform/MiniGameHost';
import { shell } from '../engine/platform/NativeShell';
import type { MessageRecord } from './protocol/codec';
import { OprateCode } from './protocol/OprateCode';
import { resultText } from './protocol/resultTexts';

declare module '../core/app' {
  interface AppServices {
    wxTool: WXTool;
  }
}

/** A purchase that is paid. Whoever shows what it has brought takes that out. */
export interface PaidPurchase {
  readonly id: number;
  reward?: readonly number[];
}

/** The order of a purchase as the game server writes it. */
interface Order {
  orderId?: string;
  price?: number;
  productId?: string;
  productName?: string;
}

/**
 * The game's dealings with the world around it: adapter, native shell, mini-game host, purchases and
 * analytics.
 */
export class WXTool {
  static readonly VERSION = '1.0.0';
  static readonly ADAPTER = settings.adapter;
  static readonly ADAPTER_TEST = settings.adapterTest;
  static readonly ADAPTER_INNER = settings.adapterInner;
  static TYPE_SERVER_LISET = settings.serverList;

  /** Fired on `handel` with the id of the goods and their rewards. */
  static readonly EVENT_RECHARGE_SUCCESS = 'EVENT_RECHARGE_SUCCESS';

  // Messages to the platform.
  static readonly LEVEL_UP = 3;
  static readonly ENTER_GAME = 5;
  static readonly CHECK_UPDATA = 101;

  // Events for the analytics.
  static readonly enter_the_server_successfully = 'enter_the_server_successfully';
  static readonly enter_the_main_interface = 'enter_the_main_interface';
  static readonly create_role = 'create_role';
  static readonly app_login = 'app_login';
  static readonly order_init = 'order_init';
  static readonly order_finish = 'order_finish';
  static readonly level_updata = 'level_event';

  readonly handel = new EventDispatcher();
  private _pay_info = '';

  /**
   * Sends a form and gives the answer, an object, to `onAnswer`; anything else than an object is a failure.
   */
  httpRequest(
    address: string,
    form: string,
    onAnswer: (answer: any) => void,
    onError?: (error: string) => void,
    method: 'get' | 'post' = 'post',
  ): void {
    const fail = (error: string) => {
      loge(`[WXTool]->httpRequest:http req error ${method}&${address}&${error}&`);
      onError?.(error);
      this.showTips('服务器正在维护中...');
    };
    const request = new HttpRequest();
    request.on(EngineEvent.COMPLETE, undefined, (answer: unknown) => {
      if (answer && typeof answer === 'object') onAnswer(answer);
      else fail('no object');
    });
    request.on(EngineEvent.ERROR, undefined, fail);
    request.send(address, form, method, 'json');
  }

  parseUrlParameterToObj(text: string): Record<string, string> {
    return StringUtil.parseParameters(text);
  }

  /** Asks in a dialog of the mini-game host; anywhere else nothing is shown. */
  showTips(
    content: string,
    showCancel = false,
    confirm?: () => void,
    cancel?: () => void,
    title = '提示',
    confirmText = '确定',
    cancelText = '退出',
  ): void {
    miniGame.host?.showModal({ title, content, confirmText, cancelText, showCancel, confirm, cancel });
  }

  /** The device as the mini-game host knows it. */
  static getSystemInfo(): { brand: string; model: string; language: string } {
    const unknown = { brand: '', model: '', language: '' };
    try {
      return { ...unknown, ...miniGame.host?.getSystemInfo() };
    } catch (error) {
      loge('get phone model error!', error);
      return unknown;
    }
  }

  static postDataOpen(message: object): void {
    miniGame.host?.postMessage(message);
  }

  /** Tells the platform of an app update, or how far the player is. */
  senMsgToPlatform(type: number, data = ''): void {
    if (!shell.present) return;
    if (type === WXTool.CHECK_UPDATA) {
      const update = readUpdate(data);
      if (update) api.sendMessageToPlatform(this, JSON.stringify({ type: `${type}`, ...update }));
      return;
    }
    const player = app.objectMgr?.mainPlayerData;
    if (!player || (type !== WXTool.LEVEL_UP && type !== WXTool.ENTER_GAME)) return;
    const { id, name } = app.loginInfo.server ?? {};
    const report = {
      type: `${type}`,
      roleID: `${player.GetPlayerId()}`,
      roleLevel: `${player.GetCompanyLv()}`,
      roleName: player.GetName(),
      serverID: id,
      serverName: name,
    };
    api.reportUserInfo(this, JSON.stringify(report));
  }

  TADataInfo(event: string): void {
    if (shell.os === 'android') api.sendMessageToTA(this, event, JSON.stringify(this.TAdata(event)));
  }

  /** What the analytics learn with an event. */
  TAdata(event: string): object {
    const player = app.objectMgr?.mainPlayerData;
    const data = {
      main_account_id: player ? `${player.GetPlayerId()}` : '',
      server: (player && app.loginInfo.server?.id) ?? '',
      role_level: player?.GetJieQu() ?? 0,
      role_name: player?.GetName() ?? '',
      version_number: WXTool.VERSION,
      channel_id: (player && app.loginInfo.cid) ?? '',
    };
    if (event !== WXTool.order_init && event !== WXTool.order_finish) return data;
    const { orderId = '', price = 0, productId = '', productName = '' } = parse<Order>(this._pay_info);
    return {
      ...data,
      order_id: orderId,
      pay_amount: price,
      recharge_id: productId,
      recharge_name: productName,
    };
  }

  /** Starts the purchase of goods; the game server answers with an order. */
  gotoRecharge(id: number | string, reserve: string | number = ''): void {
    const goods = Number(id);
    if (canDebug && AppConfig.isDebug) app.network.call_gm_command(`@充值 ${goods} ${reserve}`);
    else if (goods >= 0 && goods <= 255) app.network.call_recharge(goods, `${reserve}`);
    else {
      // The message holds one byte: any other number would buy something else.
      loge('no such goods:', id);
      app.showTip('订单失败！');
    }
  }

  /** The results of purchases. */
  onMidasOptHander(_opcode: number, result: MessageRecord<'operation_failed'>): void {
    const { reason, data } = result;
    if (reason === OprateCode.OPRATE_RECHARGE_ORDER_FAIL) app.showTip(resultText(result));
    else if (reason === OprateCode.OPRATE_RECHARGE_ORDER_SUCCESS && shell.present) {
      api.recharge(this, data);
      this._pay_info = data;
      this.TADataInfo(WXTool.order_init);
    } else if (reason === OprateCode.OPRATE_RECHARGE_SUCCESS) {
      app.showTip(resultText(result));
      const purchase = parse<PaidPurchase>(data);
      this.handel.event(WXTool.EVENT_RECHARGE_SUCCESS, purchase);
      // The page that sold it may have closed by now, and some show nothing.
      if (purchase.reward?.length) app.uiRoot.clearItem(purchase.reward);
      this.TADataInfo(WXTool.order_finish);
    }
  }
}

/**
 * An update as in "android-12|https://…". The shell installs what it is led to: nothing but web addresses.
 */
function readUpdate(hint: string): { version: number; url: string } | undefined {
  const [, version, url] = /^android-([^-|]*)\|([^|]*)$/.exec(hint) ?? [];
  if (url === undefined) return undefined;
  const isSafe = /^https:\/\//i.test(url) || (AppConfig.isDebug && /^http:\/\//i.test(url));
  if (isSafe) return { version: Number.parseInt(version, 10), url };
  loge('no address of an update:', url);
  return undefined;
}

/** The object that a text describes; an empty one when it describes none. */
function parse<T extends object>(text: string): T {
  try {
    return Object(text ? JSON.parse(text) : {});
  } catch (error) {
    loge('no JSON:', error);
    return {} as T;
  }
}
