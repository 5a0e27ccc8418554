import { app } from '../../core/app';
import { readObject } from '../../core/readJson';
import { EngineEvent } from '../../engine/events/EngineEvent';
import { WXTool } from '../../net/WXTool';
import { PlayerData } from '../../objects/player/PlayerData';
import { SharedDefs } from '../../objects/SharedDefs';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';
import type { UpdateMask } from '../../objects/sync/UpdateMask';
import { SystemId } from '../../ui/registry/SystemId';
import { isOpen } from '../../ui/root/gates';
import { dueLines } from '../phone/dueLines';
import { StarMessage } from '../phone/StarMessage';
import { PlayerCounters } from './PlayerCounters';

declare module '../../objects/sync/ObjectManager' {
  interface Owners {
    playerdata: MainPlayerData;
  }
}

const {
  PLAYERDATA_INT_COMPANY_LV,
  PLAYERDATA_INT_JI_JIN_BUY_TIME,
  PLAYERDATA_INT_JI_JIN_QI_SHU,
  PLAYERDATA_INT_PLAYER_BIT,
  PLAYERDATA_INT_ZHAN_LING_BIT,
  PLAYERDATA_INT_ZHAN_LING_EXP,
  PLAYERDATA_STR_FRIEND_MSG,
} = PlayerData;

/** Purchases and rewards of the funds, and rewards, purchases and tasks of the pass: from, and how many slots. */
const fundSlots = [PLAYERDATA_INT_JI_JIN_BUY_TIME, 16] as const;
const passSlots = [PLAYERDATA_INT_ZHAN_LING_BIT, 9] as const;

const MAX_MESSAGE_COUNT = 50;
const CHECK_STAR_MSG_TIME = 4000;

/** The player: what the server keeps of him, what follows from it, and the threads on his phone. */
export class MainPlayerData extends PlayerCounters {
  static readonly MAX_MESSAGE_COUNT = MAX_MESSAGE_COUNT;
  /** The server has changed threads. */
  static readonly EVENT_STAR_MSG_CHANGED = 'EVENT_STAR_MSG_CHANGED';
  /** The player has read a thread. */
  static readonly EVENT_RED_CHANGED = 'EVENT_RED_CHANGED';
  /** Funds, the pass or the company level have changed. */
  static readonly EVENT_JIJIN_CHANGED = 'EVENT_JIJIN_CHANGED';

  private readonly _starMsgArr = Array.from({ length: MAX_MESSAGE_COUNT }, (_, i) => new StarMessage(i));
  private untilCheck = 0;

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  // The phone.

  /** Reads a thread anew from what the server keeps. */
  updateStarMessage(index: number, notify = true): void {
    const thread = this._starMsgArr[index];
    const data = readObject(this.GetFriendMsg(index));
    if (!data) {
      thread.clear();
      return;
    }
    thread.type = data.type ?? 0;
    thread.starID = data.star_id ?? 0;
    thread.createTime = data.create_time ?? 0;
    thread.lastTime = data.time ?? 0;
    thread.state = data.state ?? 1;
    if (!Array.isArray(data.next)) return;
    thread.preArr = Array.isArray(data.pre) ? data.pre : [];
    thread.nextArr = data.next;
    const isRead = thread.type === StarMessage.TYPE_CALL || thread.isEnd;
    const rewards = thread.type === StarMessage.TYPE_CALL ? 0 : rewardsOf(thread).length;
    thread.redCount = (isRead ? 0 : 1) + rewards;
    if (notify) thread.event(EngineEvent.CHANGE);
  }

  updateAllStarMessage(): void {
    for (const { index } of this._starMsgArr) this.updateStarMessage(index);
  }

  /** The threads of a type, those with the latest lines first (0) or the newest (1). */
  getStarMsgArr(type: number, order = 0): StarMessage[] {
    const threads = this._starMsgArr.filter(
      (thread) => type !== 0 && thread.type === type && !isDraft(thread),
    );
    if (order === 0) return threads.sort((a, b) => b.lastTime - a.lastTime);
    return order === 1 ? threads.sort((a, b) => b.createTime - a.createTime) : threads;
  }

  /** Posts that the player can send. */
  getMyPYQMessage(): StarMessage[] {
    return this._starMsgArr.filter(isDraft);
  }

  checkStarFriendRed(): boolean {
    return (
      isOpen(SystemId.SYS_YRHY) &&
      this._starMsgArr.some(({ type, redCount }) => type !== StarMessage.TYPE_CALL && redCount > 0)
    );
  }

  /** Asks every few seconds for the lines that are due. The server adds them to their threads. */
  checkStarMessage(elapsed: number): void {
    this.untilCheck -= elapsed;
    if (this.untilCheck > 0) return;
    this.untilCheck = CHECK_STAR_MSG_TIME;
    const now = app.now;
    for (const thread of this._starMsgArr) {
      if (thread.type === 0) continue;
      for (const line of dueLines(thread, now, rewardsOf(thread)))
        app.network.call_star_msg(thread.type, thread.index, line);
    }
  }

  // What the server has changed.

  private onUpdate(flags: number, ints: UpdateMask, texts: UpdateMask): void {
    const isNew = (flags & SyncEvent.OBJ_OPT_NEW) !== 0;
    // A whole object leaves out the threads that have ended since.
    const threads = this._starMsgArr.filter(
      ({ index }) => isNew || texts.GetBit(PLAYERDATA_STR_FRIEND_MSG + index),
    );
    if (isNew) {
      this.seenCompanyLv = this.GetCompanyLv();
      app.wxTool.senMsgToPlatform(WXTool.ENTER_GAME);
    }
    for (const { index } of threads) this.updateStarMessage(index);
    if (isNew) return;
    if (threads.length > 0) this.event(MainPlayerData.EVENT_STAR_MSG_CHANGED);
    const hasRisen = ints.GetBit(PLAYERDATA_INT_COMPANY_LV);
    if (ints.GetBit(PLAYERDATA_INT_JI_JIN_QI_SHU) || ints.GetBits(...fundSlots))
      this.event(MainPlayerData.EVENT_JIJIN_CHANGED);
    if (
      hasRisen ||
      ints.GetBit(PLAYERDATA_INT_ZHAN_LING_EXP) ||
      ints.GetBit(PLAYERDATA_INT_PLAYER_BIT + 1) ||
      ints.GetBits(...passSlots)
    )
      this.event(MainPlayerData.EVENT_JIJIN_CHANGED);
    if (hasRisen) app.wxTool.senMsgToPlatform(WXTool.LEVEL_UP);
  }
}

const isDraft = ({ type, state }: StarMessage) => type === StarMessage.TYPE_FRIEND && state === 0;

/** Steps of friendship that the artist of a thread rewards and the player has not claimed yet. */
const rewardsOf = ({ starID }: StarMessage): readonly number[] =>
  (starID > 0 && app.starMgr.getStarById(starID)?.getStarFriendAwardID()) || [];

ObjectManager.own(SharedDefs.TYPE_PLAYER, () => new MainPlayerData());
