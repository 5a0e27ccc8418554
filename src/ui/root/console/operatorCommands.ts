import { app } from '../../../core/app';
import { ClientData } from '../../../core/platform/ClientData';
import { LocalStorageMgr } from '../../../core/platform/LocalStorageMgr';
import { timer } from '../../../engine';
import { PageId } from '../../registry/PageId';

export type Command = readonly [prefix: string, run: (numbers: number[]) => unknown];

const RECORDING_STUDIO = 1;

/** Those that can also be written in the chat. */
export const commonCommands: readonly Command[] = [
  ['@ui ', ([page]) => app.uiRoot.general.open(page)],
  [
    '@scale ',
    ([scale]) => {
      timer.scale = scale > 0 ? scale : 1;
    },
  ],
  ['@binlog', () => app.network.call_get_binlog_data('')],
  ['@show', () => app.statistics.show()],
];

const commands: readonly Command[] = [
  ...commonCommands,
  ['@3', () => app.uiRoot.top.open(PageId.OSU_CONFIG)],
  ['@4', () => app.uiRoot.top.open(PageId.GRID_CONFIG)],
  ['@自爆', () => app.uiRoot.general.closeAll()],
  ['@@', () => app.uiRoot.general.open(PageId.DINGLIU_JS_MAIN_PAGE)],
  ['@跳过导师', () => app.network.call_record_select_tutor('')],
  [
    '@顶流',
    ([stage]) => {
      Object.assign(app.dingliuMgr.info, { stage, stageEndTime: app.now + 60 });
    },
  ],
  ['@w', () => {}],
  ['@q', forgetFirstTimes],
  ['@change', ([map]) => app.gameMgr.changeMap(map)],
  [
    '@装修',
    ([slot, furniture]) =>
      app.mainScene.avatarLayer.searchBuilding(RECORDING_STUDIO)?.changeFurnitures(slot, furniture),
  ],
  ['@jqjc', () => app.uiRoot.checkJieQu()],
  ['@line', () => app.uiRoot.general.open(PageId.MUSIC_GAME2)],
  [
    '@clearUI',
    () => {
      app.uiRoot.HUD.visible = false;
    },
  ],
  [
    '@clearScene',
    () => {
      app.mainScene.visible = false;
    },
  ],
];

/** Runs the command that the line begins with, the first if there are several, and returns its prefix. */
export function runFirst(known: readonly Command[], line: string): string | undefined {
  const command = known.find(([prefix]) => line.startsWith(prefix));
  if (!command) return undefined;
  const [prefix, run] = command;
  run(line.slice(prefix.length).trim().split(/\s+/).map(Number));
  return prefix;
}

/** Runs a line of the operator. One without "@" is no command; one that the client does not know goes to the server. */
export function runCommand(line: string): boolean {
  if (!line.includes('@')) return false;
  if (!runFirst(commands, line)) {
    app.network.call_gm_command(line);
    app.uiRoot.HUD.getPage<number>(PageId.HUD_PAGE)?.updataAllActivityRed?.();
  }
  return true;
}

/** Lets the player see again what is shown only once. */
function forgetFirstTimes(): void {
  const { localStorageMgr: local, clientDataRemoteMgr } = app;
  local.setRecordSaleEndTime(0);
  local.setVisitorData('');
  local.setFirstHit(0);
  local.setWatchPingJiang('');
  local.setFirstBoom(0);
  local.setIsFirstStyle('');
  local.setItem(LocalStorageMgr.OVERSEA_STR, '');
  local.setItem(LocalStorageMgr.SALE_GAME_WATCH_INDEX, '');
  local.setIsFirstEnergy('0');
  local.setIsFirstMarket('0');
  local.setIsFirstStarType('0');
  local.setIsFirstJQ('0');
  local.setIsFirstHCQ('0');
  local.setDingliuFlag('');
  clientDataRemoteMgr.setCommonBit(ClientData.GUID_FIRST_BOOM, false);
}
