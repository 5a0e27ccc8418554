import { app } from '../../../core/app';
import type { IPoolsObject } from '../../../core/ObjectPool';
import { TextHelper } from '../../../core/text/TextHelper';
import { EngineEvent, timer, type ViewOf } from '../../../engine';
import { Sync } from '../../../net/Sync';
import type { ChatMessage } from '../../../objects/global/ChatMessage';
import { GlobalWorldMsgData } from '../../../objects/global/GlobalWorldMsgData';
import { isMe } from '../../../objects/player/isMe';
import { chatText } from '../../../ui/display/chatText';
import { headPicture } from '../../../ui/display/headPicture';
import { getChengHaoSkin } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { ChatMgr } from './ChatMgr';

const { CHAT_TYPE_LOCAL_SYSTEM, CHAT_TYPE_WORLD_SYSTEM, CHAT_TYPE_LABA } = GlobalWorldMsgData;
/** After so many seconds of silence the time is shown, which takes that much room. */
const [SILENCE, TIME_HEIGHT] = [300, 40];
/** Above the bubble stands the name; below it the next line keeps this distance. */
const [NAME_HEIGHT, GAP] = [42, 5];
/** A bubble is this much wider than its text, and as high until the text needs more. */
const [BUBBLE_MARGIN, BUBBLE_HEIGHT] = [55, 55];
const NOTICE_HEIGHT = 80;
/** Heads come one by one, so that a whole column of them holds up no frame. */
const [SOONEST, LATEST] = [10, 150];
const NO_HEAD = 'ui/tongyong/wpk_3.png';
const SPEAKER = "<img src='ui/icon/item_6.png' style='width:30px;height:28.5px'></img>&nbsp;";

type View = ViewOf<'component.LiaoTian_TUI'>;
type Speaker = View['box_self'];

const isNotice = ({ chat_select, type, guid }: ChatMessage): boolean =>
  chat_select <= ChatMgr.TYPE_WORLD
    ? type === CHAT_TYPE_LOCAL_SYSTEM || type === CHAT_TYPE_WORLD_SYSTEM
    : guid === 'system';

/** A line of a chat: what somebody says, what the player himself says, or what the server lets everybody know. */
export class ChatLineView extends ItemViewBase implements IPoolsObject {
  override readonly viewName = 'component.LiaoTian_TUI';
  readonly poolName = 'ChatLineView';
  /** The room that the line takes in its column. */
  box_height = 0;
  private guid = '';

  protected override onCreate(): void {
    const { box_self, box_other, box_notice } = this.view;
    for (const { txt_content } of [box_self, box_other, box_notice])
      this.scope.listen(txt_content, EngineEvent.LINK, (target: string) => app.chatMgr.chatLink(target));
    for (const { img_head } of [box_self, box_other]) this.scope.tap(img_head, this.lookUp);
  }

  outPool(): void {}

  intoPool(): void {
    timer.clearAll(this);
    this.removeSelf();
    this.box_height = 0;
    this.guid = '';
  }

  /** The content is markup: a text of a player is escaped before it comes here. */
  show(line: ChatMessage, isOwn: boolean): void {
    const { box_self, box_other, box_notice } = this.view;
    const speaker = isOwn ? box_self : box_other;
    const shown = isNotice(line) ? box_notice : speaker;
    const top = this.showTime(line.time);
    for (const box of [box_self, box_other, box_notice]) box.visible = box === shown;
    shown.y = top;
    this.guid = line.guid;
    this.box_height = top + (shown === speaker ? this.showSpeaker(speaker, line) : this.showNotice(line));
    app.chatMgr.last_time = line.time;
  }

  /** Returns the room for it. */
  private showTime(time: number): number {
    const { box_time, txt_time } = this.view;
    box_time.visible = time - app.chatMgr.last_time >= SILENCE;
    if (!box_time.visible) return 0;
    const isToday = Sync.IsSameday(time, app.now);
    txt_time.text = isToday ? Sync.getTimeStr3(time * 1000) : Sync.getTimeStr2(time * 1000);
    return TIME_HEIGHT;
  }

  private showNotice({ content, type }: ChatMessage): number {
    const { image_bg, txt_content } = this.view.box_notice;
    txt_content.innerHTML = chatText(TextHelper.getServerName(content));
    const { textHeight } = txt_content;
    const isLow = type !== CHAT_TYPE_WORLD_SYSTEM && textHeight <= NOTICE_HEIGHT;
    image_bg.height = isLow ? NOTICE_HEIGHT : textHeight + 35;
    txt_content.y = (image_bg.height - textHeight) / 2;
    return image_bg.height + GAP + 10;
  }

  private showSpeaker(view: Speaker, line: ChatMessage): number {
    const { img_sex, img_head, txt_name, img_ch, view_vip, image_bg, txt_content } = view;
    const isOwn = view === this.view.box_self;
    img_sex.skin = `ui/tongyong/${line.sex === 1 ? 'tu_nan' : 'tu_nv'}.png`;
    img_head.skin = NO_HEAD;
    const head = headPicture(line.head);
    const delay = SOONEST + Math.random() * (LATEST - SOONEST);
    if (head)
      timer.once(delay, this, () => {
        img_head.skin = head;
      });
    txt_name.text = TextHelper.getPlayerName(line.name, line.chat_select === ChatMgr.TYPE_WORLD, 12);
    img_ch.visible = line.titleId !== 0;
    if (img_ch.visible) img_ch.skin = getChengHaoSkin(line.titleId);
    img_ch.x = txt_name.x + (isOwn ? -1 : 1) * (txt_name.textWidth + 2);
    view_vip.visible = line.viplv !== 0;
    view_vip.font_lv.value = line.viplv;

    const text = chatText(line.content);
    txt_content.innerHTML = line.type === CHAT_TYPE_LABA ? SPEAKER + text : text;
    const { textWidth, textHeight } = txt_content;
    const isLow = textHeight <= BUBBLE_HEIGHT;
    image_bg.width = textWidth + BUBBLE_MARGIN;
    image_bg.height = isLow ? BUBBLE_HEIGHT : textHeight + 20;
    txt_content.y = NAME_HEIGHT + (image_bg.height - textHeight) / 2;
    if (isOwn) txt_content.x = image_bg.x - image_bg.width + BUBBLE_MARGIN / 2;
    return NAME_HEIGHT + image_bg.height + GAP;
  }

  private lookUp(): void {
    const { guid } = this;
    if (isMe(guid)) app.showTip('是自己啦');
    else if (guid !== 'system') app.queryInfoMgr.queryPlayInfo(guid);
  }
}
