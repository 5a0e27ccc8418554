import { app } from '../../../core/app';
import { EventDispatcher } from '../../../engine/events/EventDispatcher';
import type { ChatMessage } from '../../../objects/global/ChatMessage';
import { GlobalChatObj } from '../../../objects/global/GlobalChatObj';
import { GlobalWorldMsgData } from '../../../objects/global/GlobalWorldMsgData';
import { Lookup } from '../../../profile/lookups/QueryInfoMgr';
import { PageClass } from '../../../ui/registry/PageClass';
import { PageId } from '../../../ui/registry/PageId';

const { CHAT_TYPE_LOCAL, CHAT_TYPE_JITUAN } = GlobalWorldMsgData;

/** The public chat: what was said last in each channel, and what the links in it lead to. */
export class ChatMgr extends EventDispatcher {
  static readonly CHAT_MSG_CHANGED = 'chat_msg_changed';
  /** Brings the lines that have just been said. */
  static readonly CHAT_MSG_SINGLE_CHANGED = 'chat_msg_single_changed';

  static readonly TYPE_LOCAL = 0;
  static readonly TYPE_WORLD = 1;
  static readonly TYPE_JITUAN = 2;
  /** The award show. Its lines are fetched by the chat window and not kept here. */
  static readonly TYPE_PINGJIANG = 3;

  static readonly MAX_COUNT = 30;
  static readonly MAX_BQ_COUNT = 32;

  // What a link leads to, in front of the ids.
  static readonly CK_PLAY = 'guid|';
  static readonly CK_STAR = 'star|';
  static readonly CK_TUTOR = 'tutor|';
  static readonly CK_STAFF = 'staff|';
  static readonly CK_MUSIC = 'music|';
  static readonly CK_CHANGPIAN = 'changpian|';
  static readonly CK_CLOTH = 'cloth|';
  static readonly OPEN_PAGE = 'page|';
  static readonly CK_STAR_EQUIP = 'star_equip|';
  static readonly CK_CANGPIN = 'cangpin|';

  /** The time of the line that was drawn last, wherever: a longer pause after it shows the time. */
  last_time = 0;
  /** By channel, the oldest line first. */
  private readonly channels: ChatMessage[][] = [[], [], []];

  dispose(): void {
    this.offAll();
    for (const lines of this.channels) lines.length = 0;
  }

  updataChat(local: readonly ChatMessage[], world: readonly ChatMessage[]): void {
    this.fill(ChatMgr.TYPE_LOCAL, local);
    this.fill(ChatMgr.TYPE_WORLD, world);
    this.event(ChatMgr.CHAT_MSG_CHANGED);
  }

  updataJiTuanChat(lines: readonly ChatMessage[]): void {
    this.fill(ChatMgr.TYPE_JITUAN, lines);
    this.event(ChatMgr.CHAT_MSG_CHANGED);
  }

  updataSigleChat(lines: readonly ChatMessage[]): void {
    this.event(ChatMgr.CHAT_MSG_SINGLE_CHANGED, [lines]);
  }

  getChatInfoByType(channel: number): readonly ChatMessage[] | null {
    return this.channels[channel] ?? null;
  }

  /** What a player has said last: on the server or, if nobody has, in the guild. */
  getLastContent(): ChatMessage | null {
    const [local, , guild] = this.channels.map((lines) => [...lines].reverse());
    return (
      local.find(({ type }) => type === CHAT_TYPE_LOCAL) ??
      guild.find(({ type }) => type === CHAT_TYPE_JITUAN) ??
      null
    );
  }

  sendChatInfo(type: number, text: string): void {
    app.network.call_chat_send(type, text);
  }

  /** Follows a link, as "star|7|12". One that makes no sense leads nowhere. */
  chatLink(target: string): void {
    const [kind, ...fields] = target.split('|');
    if (fields.length > 0 && Object.hasOwn(links, `${kind}|`)) links[`${kind}|`](fields);
  }

  private fill(channel: number, lines: readonly ChatMessage[]): void {
    const kept = lines.filter(({ guid }) => guid !== '').sort((a, b) => a.time - b.time);
    this.channels[channel].splice(0, Number.POSITIVE_INFINITY, ...kept);
  }
}

type Follow = (fields: readonly string[]) => void;

/** Something of another player: the server brings it, and its page opens. */
const ask =
  (kind: number): Follow =>
  ([owner, id]) =>
    app.network.call_query_player_info(owner, kind, Number(id) || 0, 0, 0);

/** A page about the thing with the id in the second field, or in another one. */
const show =
  (layer: 'general' | 'topUnder', page: number, field = 1): Follow =>
  (fields) => {
    const id = Number(fields[field]);
    if (id > 0) app.uiRoot[layer].open(page, (opened: any) => opened.setData(id));
  };

const links: Readonly<Record<string, Follow>> = {
  [ChatMgr.CK_PLAY]: ([player]) => app.queryInfoMgr.queryPlayInfo(player),
  [ChatMgr.CK_STAR]: ask(Lookup.ARTIST),
  [ChatMgr.CK_TUTOR]: ask(Lookup.TUTOR),
  [ChatMgr.CK_STAFF]: ask(Lookup.STAFF),
  [ChatMgr.CK_MUSIC]: ask(Lookup.RECORD),
  [ChatMgr.CK_CHANGPIAN]: show('general', PageId.TUJIAN_RECORD_XQ_PAGE, 0),
  [ChatMgr.CK_CLOTH]: show('general', PageId.STAR_DRESS_DETAIL_PAGE),
  [ChatMgr.CK_STAR_EQUIP]: show('topUnder', PageId.ITEM_GET_TUJING_EQUIP),
  [ChatMgr.CK_CANGPIN]: show('topUnder', PageId.ITEM_GET_TUJING_CP),
  [ChatMgr.OPEN_PAGE]: ([id, data, system]) => {
    const page = PageClass.linkedPage(id);
    if (page === undefined || (Number(system) > 0 && !app.guideMgr.getSysopen(Number(system)))) return;
    // Pages take numbers, as that of a tab, rather than their letters.
    const value = Number.isNaN(Number(data)) ? data : Number(data);
    app.uiRoot.general.open(page, value ? (opened: any) => opened.setData?.(value) : null);
  },
};

GlobalChatObj.sink = () => app.chatMgr;
