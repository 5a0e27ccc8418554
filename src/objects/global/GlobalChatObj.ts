/*
 * Mirrors the chat fields of the server into three rings of line objects and passes them to
 * whoever shows the chat. Each update refreshes all rings first, then hands over the local and
 * world rings whole, and finally the lines that are new, unless the object has just been created.
 * The line objects are kept and refilled in place, so a holder of a ring sees later updates
 * without fetching it again.
 */
import type { UpdateMask } from '../sync/UpdateMask';
import type { ChatMessage } from './ChatMessage';
import { emptyRing, refreshRing } from './chatRing';
import { GlobalWorldMsgData } from './GlobalWorldMsgData';

/** Who shows the chat. */
export interface ChatSink {
  updataChat(local: readonly ChatMessage[], world: readonly ChatMessage[]): void;
  updataSigleChat(lines: readonly ChatMessage[]): void;
}

// The channels of the rings; announcements are shown in none.
const LOCAL = 0;
const WORLD = 1;
const ANNOUNCEMENT = 999;

/** The chat that all players of a server share. */
export class GlobalChatObj extends GlobalWorldMsgData {
  /** The chat manager names itself here. */
  static sink: (() => ChatSink) | undefined;

  readonly localChat = emptyRing(GlobalChatObj.MAX_LOCAL_INFO);
  readonly worldChat = emptyRing(GlobalChatObj.MAX_WORLD_INFO);
  readonly sysChat = emptyRing(GlobalChatObj.MAX_WORLD_INFO);

  override _after_update = this.onUpdate;

  /** What the player finds when he enters is not news. */
  onUpdate(flags: number, _ints: UpdateMask, _strs: UpdateMask): void {
    // In the order local, world, announcements, which the sink receives too. This runs also
    // without a sink, so the rings stay current.
    const changed = [...this.updataLocal(), ...this.updataWorld(), ...this.updataSys()];
    const sink = GlobalChatObj.sink?.();
    sink?.updataChat(this.localChat, this.worldChat);
    if (!(flags & GlobalChatObj.OBJ_OPT_NEW)) sink?.updataSigleChat(changed);
  }

  updataLocal(): ChatMessage[] {
    return refreshRing(this.localChat, (i) => ({
      ...this.line('Local', i),
      lv: this.GetLocalChatLevel(i),
      titleId: this.GetLocalChatTitles(i),
      chat_select: LOCAL,
    }));
  }

  updataWorld(): ChatMessage[] {
    // No `titleId` is given, so `init` sets it to 0 in a world line.
    return refreshRing(this.worldChat, (i) => ({
      ...this.line('World', i),
      lv: this.GetWorldChatLevel(i),
      chat_select: WORLD,
    }));
  }

  updataSys(): ChatMessage[] {
    return refreshRing(this.sysChat, (i) => ({
      ...this.line('GongGao', i),
      noticeLv: this.GetGongGaoChatNoticeLv(i),
      chat_select: ANNOUNCEMENT,
    }));
  }

  /**
   * Reads what the rings have in common; for "World" the first getter is `GetWorldChatGuid`. An
   * empty guid makes `refreshRing` skip the place.
   */
  private line(ring: 'Local' | 'World' | 'GongGao', i: number): Partial<ChatMessage> {
    return {
      guid: this[`Get${ring}ChatGuid` as const](i),
      name: this[`Get${ring}ChatName` as const](i),
      type: this[`Get${ring}ChatType` as const](i),
      sex: this[`Get${ring}ChatSex` as const](i),
      content: this[`Get${ring}ChatMsg` as const](i),
      time: this[`Get${ring}ChatTime` as const](i),
      head: this[`Get${ring}ChatHead` as const](i),
      viplv: this[`Get${ring}ChatVip` as const](i),
    };
  }
}
