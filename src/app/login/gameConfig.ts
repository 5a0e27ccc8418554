import { app } from '../../core/app';
import { AppConfig } from '../../core/platform/AppConfig';
import { api } from '../../core/platform/api';
import { shell } from '../../engine/platform/NativeShell';
import { timer } from '../../engine/time/Timer';
import { WXTool } from '../../net/WXTool';
import { formOf } from './adapter';

interface GameConfig {
  success?: unknown;
  data_list?: { server_id?: number | string | boolean | null; pass_examine?: string; template_file?: string };
}

/** Tells the player what is wrong, and resolves when he wants to try again. */
export type AskRetry = (text: string) => Promise<unknown>;

const ATTEMPTS = 4;
const VERSION_PATIENCE = 3000;

/** Learns from the adapter how this build runs: which adapter is its own, and whether a store reviews it. */
export async function getGameConfig(askRetry: AskRetry): Promise<void> {
  for (let attempt = 1; ; attempt++) {
    const answer = await ask(await clientVersion());
    if (answer?.success) {
      apply(answer.data_list);
      return;
    }
    if (!answer && attempt < ATTEMPTS) continue;
    if (answer) app.wxTool.showTips('版本号去哪里了？~~！');
    await askRetry(answer ? '版本号去哪里了？~~！' : '服务器正在维护中...');
    attempt = 0;
  }
}

/** Undefined when the adapter does not answer. */
function ask(versions: string): Promise<GameConfig | undefined> {
  return new Promise((resolve) => {
    const address = `${AppConfig.adapterUrl}platform_open/get_game_config`;
    app.wxTool.httpRequest(address, formOf({ versions }), resolve, () => resolve(undefined));
  });
}

function apply(config: GameConfig['data_list']): void {
  const { server_id: server, pass_examine, template_file = '' } = config ?? {};
  // The number 0 names no server, the text "0" the test adapter.
  const isGiven = Boolean(server);
  AppConfig.templateFile = '';
  AppConfig.version_info = isGiven ? template_file : '';
  AppConfig.passExamine = isGiven && `${pass_examine}` === '1';
  AppConfig.isStopMusice = isGiven && `${pass_examine}` === '0';
  if (Number(server) === 1) use(WXTool.ADAPTER, 'release');
  else if (!isGiven || Number(server) === 0) use(WXTool.ADAPTER_TEST, 'develop');
}

function use(adapter: string, serverList: string): void {
  AppConfig.adapterUrl = adapter;
  WXTool.TYPE_SERVER_LISET = serverList;
}

/** On iOS the app knows its version; one that keeps silent has ours. */
function clientVersion(): Promise<string> {
  if (shell.os !== 'ios') return Promise.resolve(WXTool.VERSION);
  return new Promise((resolve) => {
    const caller = { resolve };
    timer.once(VERSION_PATIENCE, caller, resolve, [WXTool.VERSION]);
    api.loginVersion(caller, (version) => {
      timer.clearAll(caller);
      resolve(version);
    });
  });
}
