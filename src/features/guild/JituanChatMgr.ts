import { app } from '../../core/app';
import { emptyRing, refreshRing } from '../../objects/global/chatRing';
import { JituanChatData } from '../../objects/guild/JituanChatData';
import { ObjectManager } from '../../objects/sync/ObjectManager';
import { SyncEvent } from '../../objects/sync/SyncEvent';

/** The channel of the guild. */
const GUILD = 2;

/** What the members of the player's guild have said last, and the log of the guild. */
export class JituanChatMgr extends JituanChatData {
  readonly jituanChat = emptyRing(JituanChatData.MAX_JITUAN_CHAT);

  constructor() {
    super();
    this._after_update = this.onUpdate;
  }

  /** What was there before is not news. */
  private onUpdate(flags: number): void {
    const changed = refreshRing(this.jituanChat, (i) => ({
      guid: this.GetJiTuanChatGuid(i),
      name: this.GetJiTuanChatName(i),
      type: this.GetJiTuanChatType(i),
      sex: this.GetJiTuanChatSex(i),
      content: this.GetJiTuanChatMsg(i),
      time: this.GetJiTuanChatTime(i),
      head: this.GetJiTuanChatHead(i),
      lv: this.GetJiTuanChatLevel(i),
      viplv: this.GetJiTuanChatVip(i),
      chat_select: GUILD,
    }));
    // In another guild nothing is left of what was said in the old one.
    this.jituanChat.forEach((line, i) => {
      if (!this.GetJiTuanChatGuid(i)) line.init();
    });
    app.chatMgr.updataJiTuanChat(this.jituanChat);
    if (!(flags & SyncEvent.OBJ_OPT_NEW)) app.chatMgr.updataSigleChat(changed);
  }

  override onBaseDeleted(): void {
    super.onBaseDeleted();
    for (const line of this.jituanChat) line.init();
    app.chatMgr.updataJiTuanChat(this.jituanChat);
  }
}

ObjectManager.own('jituanchat', () => app.jituanChatMgr);
