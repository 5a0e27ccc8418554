/*
 * Shows one thread as lines of equal height and keeps the reply box in step with it. Opening draws
 * the whole thread and then listens to it; with each CHANGE updateStarMsg draws only the ids that
 * are new, offers the possible answers or locks the reply box, and has the view scrolled down.
 * Closing stops the listening before it clears up.
 */
import { EngineEvent, timer, type ViewOf } from '../../../engine';
import type { StarMessage } from '../../../profile/phone/StarMessage';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';
import { ArtistMessageLine } from './ArtistMessageLine';
import { ArtistReplyBox } from './ArtistReplyBox';
import { readThread } from './readThread';

const { HEIGHT } = ArtistMessageLine;
const GIFT = 2;
const Speaker = { PLAYER: 0, ARTIST: 2 } as const;

/** What an artist and the player have written to each other, the newest in view. */
export class ArtistThread {
  private readonly scope: Scope<this> = new Scope(this);
  private thread: StarMessage | undefined;
  private lines: ArtistMessageLine[] = [];
  /** The lines of the thread that have been drawn. */
  private drawn = 0;

  constructor(
    private readonly view: ViewOf<'kit.ArtistFriendsUI'>,
    private readonly replies: ArtistReplyBox,
  ) {}

  openStarMsg(thread: StarMessage): void {
    this.thread = thread;
    this.view.box_xx.visible = true;
    this.replies.rest(ArtistReplyBox.CLOSE_Y);
    readThread(thread);
    this.clear();
    this.updateStarMsg();
    // Comes last, so that a CHANGE which readThread may set off above does not draw before the old
    // lines are cleared.
    this.scope.listen(thread, EngineEvent.CHANGE, this.updateStarMsg);
  }

  closeStarMsg(): void {
    this.view.box_xx.visible = false;
    this.scope.end();
    this.clear();
    // Stands after the end of the scope, so a CHANGE set off here draws nothing into the closed
    // view.
    if (this.thread) readThread(this.thread);
    this.thread = undefined;
  }

  private clear(): void {
    for (const line of this.lines) line.destroy();
    this.lines = [];
    this.drawn = 0;
  }

  private updateStarMsg(): void {
    const { thread } = this;
    if (!thread) return;
    for (const line of this.lines) line.checkFriendship();
    for (const id of thread.nextArr.slice(this.drawn)) this.readChatInfo(id, thread.starID);
    this.drawn = thread.nextArr.length;
    this.updateReplyItem(thread);
    timer.callLater(this, this.scrollToEnd);
  }

  /**
   * One id can give no line, one or two: a gift without lv_reward draws nothing itself, and a row
   * with an empty next adds the end mark after its own line.
   */
  private readChatInfo(id: number, artist: number): void {
    const row = TemplateStore.getMessageTempById(id);
    if (!row) return;
    const { content, lv_reward, msg_type, chat, next } = row;
    if (msg_type === GIFT) {
      if (lv_reward > 0) this.add().showAward(artist, content, lv_reward);
    } else if (chat[0] === Speaker.PLAYER) this.add().showSelf(content);
    else if (chat[0] === Speaker.ARTIST) this.add().showStar(artist, content);
    if (next.length === 0) this.add().showEnd();
  }

  private add(): ArtistMessageLine {
    const line = this.view.box_lines.addChild(new ArtistMessageLine());
    // The number of lines before it sets the place: the third line stands at 185 * 2 = 370.
    line.y = HEIGHT * this.lines.length;
    this.lines.push(line);
    return line;
  }

  private updateReplyItem(thread: StarMessage): void {
    // The answers on offer are what may follow the last line of the thread; without a last line
    // the list is empty and no choice is shown.
    if (thread.isNeedReply()) this.replies.setData(thread.type, thread.index, thread.lastChat?.next ?? []);
    else this.replies.lock();
  }

  private scrollToEnd(): void {
    const { box_lines, panel_xx } = this.view;
    // Room for one more line stays free at the end, so three lines give 185 * 4 = 740.
    box_lines.height = HEIGHT * (this.lines.length + 1);
    panel_xx.refresh();
    panel_xx.scrollTo(box_lines.height);
  }
}
