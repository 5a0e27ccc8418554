import { app } from '../core/base/app';
import { PlayerData } from '../objects/player/PlayerData';
import { SystemGates } from './gates/SystemGates';

declare module '../core/base/app' {
  interface AppServices {
    guideMgr: GuideMgr;
  }
}

const GUID_LUZHI = 2;

/** What opens systems when it changes: the district, the main quest, and all quests and guides that are done. */
const progress = [
  [PlayerData.PLAYERDATA_INT_PLAYER_BYTE1, PlayerData.PLAYERDATA_INT_PLAYER_BYTE1],
  [PlayerData.PLAYERDATA_INT_PLAYER_UINT166, PlayerData.PLAYERDATA_INT_PLAYER_UINT166],
  [PlayerData.PLAYERDATA_INT_ZHU_XIAN_BIT, PlayerData.PLAYERDATA_INT_YIN_DAO_BIT + 4],
] as const;

/** Leads the player through the game, and knows which of its systems are open to him. */
export class GuideMgr extends SystemGates {
  /** The guide that runs, 0 for none. */
  guid_id = 0;
  /** What the guide wants to show behind the building that it taps, "" for nothing. */
  hud_pk_target = '';
  /** Whether the banner of a chapter is on the screen. */
  is_show_zhangjie = false;

  /** The player has entered the game. */
  init(): void {
    const player = app.objectMgr.mainPlayerData;
    for (const [from, to] of progress) player.AddListensSeq(from, to, this, this.checkSysOpen);
  }

  /** What the server keeps for the client has come. */
  initGuid(): void {
    this.checkSysOpen();
  }

  override isComplete(guide: number): boolean {
    if (!this.is_open || guide <= 0) return true;
    const player = app.objectMgr.mainPlayerData;
    return player.GetYinDaoBit(guide) || (guide === GUID_LUZHI && player.GetTotalRecord() > 0);
  }

  /** The player leaves the game. */
  dispose(): void {
    const player = app.objectMgr.mainPlayerData;
    for (const [from, to] of progress) player?.removeListenesSeq(from, to, this, this.checkSysOpen);
  }
}
