import { EventDispatcher } from '../../engine/events/EventDispatcher';
import type { Row } from '../../templates/rows';
import { TemplateStore } from '../../templates/TemplateStore';

const CHAT_LINE = 1;

/** A thread between an artist and the player on the phone. Fires `CHANGE` when it has new lines. */
export class StarMessage extends EventDispatcher {
  static readonly TYPE_CALL = 1;
  static readonly TYPE_MSG = 2;
  /** A post of the artist, with what others say to it. */
  static readonly TYPE_FRIEND = 3;

  /** 0 for a place without a thread. */
  type = 0;
  starID = 0;
  /** Server seconds of the beginning and of the last line. */
  createTime = 0;
  lastTime = 0;
  /** 0 for a post of the player that he has still to send. */
  state = 0;
  /** The first lines of talks that wait for this one to end. */
  preArr: readonly number[] = [];
  /** Whether no line can follow. */
  isEnd = false;
  /** What the player has not seen yet. */
  redCount = 0;
  private lines: readonly number[] = [];

  constructor(readonly index: number) {
    super();
  }

  /** The lines so far, as ids in `tb_message`. */
  get nextArr(): readonly number[] {
    return this.lines;
  }
  set nextArr(lines: readonly number[]) {
    this.lines = lines;
    this.isEnd = lines.length > 0 && !this.lastChat?.next?.length;
  }

  /** The last line that somebody said, -1 if nobody has said anything. */
  getLastStarMsg(): number {
    return this.lastChat?.id ?? -1;
  }

  get lastChat(): Row<'tb_message'> | undefined {
    for (let i = this.lines.length - 1; i >= 0; i--) {
      const row = TemplateStore.getMessageTempById(this.lines[i]);
      if (row?.msg_type === CHAT_LINE) return row;
    }
    return undefined;
  }

  /** Whether the artist waits for an answer, and does not go on himself. */
  isNeedReply(): boolean {
    const last = this.lastChat;
    if (this.type === StarMessage.TYPE_CALL || !last || !isArtistLine(last)) return false;
    return (last.next ?? []).some((id) => {
      const row = TemplateStore.getMessageTempById(id);
      return !!row && !isArtistLine(row);
    });
  }

  /** The line that begins a new talk, -1 for none. */
  hasNewTalk(): number {
    if (this.type !== StarMessage.TYPE_MSG) return -1;
    return this.preArr.find((line) => !this.lines.includes(line)) ?? -1;
  }

  clear(): void {
    this.type = 0;
    this.starID = 0;
    this.redCount = 0;
    this.lastTime = 0;
    this.nextArr = [];
  }
}

export const isArtistLine = ({ chat }: Row<'tb_message'>): boolean => (chat?.[0] ?? 0) !== 0;
