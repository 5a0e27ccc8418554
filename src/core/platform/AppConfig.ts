import { HttpRequest } from '../../engine/net/HttpRequest';
import { logging } from '../log';
import { isDebugBuild, settings } from '../settings';

declare module '../app' {
  interface AppServices {
    /** The player's id on the platform, "" until the platform has named it. */
    sdk_uuid: string;
  }
}

/** Whom a report of the start-up is about. */
interface Starter {
  sdk_uuid: string;
  loginInfo?: { server?: { id: number | string } };
}

/** What holds for the whole run: the kind of build, the adapter, and what the servers say about this game. */
// biome-ignore lint/complexity/noStaticOnlyClass: one set of settings for the whole run
export class AppConfig {
  static readonly MAX_LOG_LEVEL = 4;

  // The steps of the start-up that are reported to the adapter.
  static readonly GAME_START = 1;
  static readonly CHECK_UPDATA = 2;
  static readonly UPDATA_COMPLETE = 3;
  static readonly SDK_START = 4;
  static readonly SDK_LOGIN = 5;
  static readonly GET_SERVER_LIST = 6;
  static readonly GAME_LOGIN = 7;
  static readonly KC_COMPLETE = 8;

  static isDebug = isDebugBuild;
  /** False while a store reviews the build: some things are hidden then. */
  static passExamine = true;
  /** In review, musics with "cp" in their address are silent. */
  static isStopMusice = false;
  /** Servers have been merged: names carry their server. */
  static isMerge = false;
  static is_html = false;
  /** Hint for the native shell that the app has an update. */
  static version_info = '';
  static templateFile = '';
  static is_channel = false;
  /** The screen has a notch. */
  static onIPhoneX = false;
  static adapterUrl = '';
  static assetUrl = '';

  static readonly cNameTable: Readonly<Record<number, string>> = {
    1: 'test/',
    2: 'zs_android/',
    3: 'zs_ios/',
  };
  static cName = 'test/';

  static get log_level(): number {
    return logging.level;
  }
  static set log_level(level: number) {
    logging.level = level;
  }

  static setCName(channel: number): void {
    AppConfig.cName = AppConfig.cNameTable[channel];
  }

  /** The adapter's address for logins. */
  static getAdapterUrl(): string {
    return AppConfig.adapterUrl + AppConfig.cName;
  }

  /**
   * Reports a step of the start-up, if the adapter is that of the released game. Nobody waits for an answer.
   */
  static sendHttpRequest(address: string, step: number, starter: Starter): void {
    if (!address || address !== settings.adapter) return;
    const server = starter.loginInfo?.server?.id ?? 0;
    const report = `par=${step}&s_id=${server}&uuid=${encodeURIComponent(starter.sdk_uuid)}`;
    new HttpRequest().send(`${address}zs_android/start_game`, report, 'post');
  }
}
