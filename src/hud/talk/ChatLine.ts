import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { escapeMarkup } from '../../engine';
import { chatText } from '../../ui/display/chatText';
import { HudPart } from '../HudPart';
import type { ChatLine as Line } from './Announcements';

const CHAT_TYPE_LOCAL_SYSTEM = 1;
/** A line of the system that everybody is to read. */
const TO_ALL = 999;
/** The channels that the line shows: the server, the world, the guild. */
const channels: Readonly<Record<number, string>> = { 2: '世界', 4: '世界', 6: '商会' };
const NAME_WIDTH = 6;

/** The last thing that somebody has said. */
export class ChatLine extends HudPart {
  override open(): void {
    this.initChat();
    const { chatMgr } = app;
    if (chatMgr) this.scope.listen(chatMgr, 'chat_msg_single_changed', this.onMessages);
  }

  initChat(): void {
    const last = app.chatMgr.getLastContent();
    if (last && last.type in channels) this.show(last);
    else this.view.label_Chat.innerHTML = '当前还没人说话哦！';
  }

  private onMessages(...values: (Line | readonly Line[])[]): void {
    for (const line of values.flat()) {
      if (line.type in channels) this.show(line);
      else if (line.type === CHAT_TYPE_LOCAL_SYSTEM && line.chat_select === TO_ALL)
        this.hud.announcements.add(line);
    }
  }

  private show({ type, name, content }: Line): void {
    const speaker = escapeMarkup(TextHelper.getPlayerName(name, true, NAME_WIDTH));
    const line = `【${channels[type]}】${speaker}:${chatText(content)}`;
    this.view.label_Chat.innerHTML = line;
  }
}
