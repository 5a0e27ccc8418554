/*
 * Draws one post and, under it, the comments of its thread, and keeps rootHeight up to date for
 * whoever stacks the rows. setData redraws everything for another post but only adds to the end
 * for the same one; in between, a CHANGE of the thread adds in the same way. Two fields carry over
 * from one update to the next: how many ids are done, and where the next comment goes. The reply
 * button fills and opens the ArtistReplyBox that the row was given.
 */
import { HtmlUtil } from '../../../core/text/HtmlUtil';
import { EngineEvent, escapeMarkup, RichText } from '../../../engine';
import type { StarMessage } from '../../../profile/phone/StarMessage';
import type { Row } from '../../../templates/rows';
import { TemplateStore } from '../../../templates/TemplateStore';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { AssetPath } from '../../../ui/registry/AssetPath';
import { UIColor } from '../../../ui/registry/UIColor';
import type { ArtistReplyBox } from './ArtistReplyBox';
import { FriendshipValueView } from './FriendshipValueView';
import { friendshipOf, playerName, writerOf } from './phoneSpeakers';

/** Below the words of the post come its picture and what others say. */
const [REST_Y, PHOTO_GAP] = [138, 10];
/** The room above the first comment; each stands a little lower than where the last one ends. */
const [HEAD_ROOM, COMMENT_GAP, FOOT_ROOM] = [31, 10, 50];
const [LINE_GAP, END_GAP] = [25, 10];
const ANSWER = 1;
const ARTIST = 2;

/**
 * Escaped before the colour is added; the other way round, the colour's own markup would be
 * escaped too.
 */
const orange = (name: string) => HtmlUtil.addHtmlColor(escapeMarkup(name), UIColor.COLOR_ORANGE);

/** A post with what others say to it. */
export class ArtistMomentRow extends ItemViewBase {
  override readonly viewName = 'component.HaoYouT_YRHY_PYQ1UI';
  rootHeight = 0;
  private thread: StarMessage | undefined;
  private post = 0;
  private head!: FriendshipValueView;
  private friendship = 0;
  private style!: Partial<RichText>;
  private comments: RichText[] = [];
  /** The lines of the thread that have been drawn, the post among them. */
  private drawn = 1;
  private nextY = HEAD_ROOM;

  constructor(private readonly replies: ArtistReplyBox) {
    super();
  }

  protected override onCreate(): void {
    const { view_head, box_reply } = this.view;
    const { x, width, color, fontSize } = box_reply.txt_reply;
    this.head = new FriendshipValueView(this.scope, view_head);
    this.scope.tap(box_reply.btn_reply, this.reply);
    // The text field serves only as a pattern: its look is kept for the comments, then it goes.
    this.style = { x, width, color, fontSize, bold: true, wordWrap: true };
    box_reply.txt_reply.destroy();
  }

  get info(): StarMessage | undefined {
    return this.thread;
  }

  /** Shows a thread, or what is new in it. */
  setData(thread: StarMessage): void {
    const [post = 0] = thread.nextArr;
    if (thread === this.thread && post === this.post) {
      this.updateReply();
      return;
    }
    // The old thread must be let go first, or its changes would still call this row.
    this.thread?.off(EngineEvent.CHANGE, this, this.updateReply);
    this.thread = thread;
    this.post = post;
    thread.on(EngineEvent.CHANGE, this, this.updateReply);
    for (const comment of this.comments) comment.destroy();
    this.comments = [];
    this.drawn = 1;
    this.nextY = HEAD_ROOM;
    // Taken anew with the post, so updateHG does not show the difference between two artists as a
    // change.
    this.friendship = friendshipOf(thread.starID);
    this.showPost(TemplateStore.getMessageTempById(post), thread);
    this.updateReply();
  }

  /** Tells when the friendship of the artist has changed. */
  updateHG(): void {
    const value = friendshipOf(this.thread?.starID ?? 0);
    if (value !== this.friendship) this.head.showAdd(value - this.friendship);
    this.friendship = value;
  }

  private showPost(row: Row<'tb_message'> | null, thread: StarMessage): void {
    const { txt_name, txt_content, image_photo, box_reply } = this.view;
    const writer = row && writerOf(row, thread);
    txt_name.text = writer?.name ?? '';
    txt_content.text = row?.content ?? '';
    writer?.show?.(this.head);
    image_photo.visible = !!row?.photo;
    if (row?.photo) image_photo.skin = `${AssetPath.ui}haoyou_pyq/${row.photo}.png`;
    // The comments start at 138, or lower with a picture: one 200 high moves them to 348.
    box_reply.y = REST_Y + (row?.photo ? image_photo.height + PHOTO_GAP : 0);
  }

  private updateReply(): void {
    const { thread } = this;
    if (!thread) return;
    for (const id of thread.nextArr.slice(this.drawn)) {
      const row = TemplateStore.getMessageTempById(id);
      if (row) this.addComment(row, thread);
    }
    // Unknown ids count as drawn too. The count stays at 1 or more, because the first id is the
    // post and must not come out as a comment when an empty thread fills.
    this.drawn = Math.max(thread.nextArr.length, 1);
    const { box_reply, image_line } = this.view;
    // With no picture and no comments the background is 31 + 50 = 81 high, the line stands at 138
    // + 81 + 25 = 244 and the row is 254 high.
    box_reply.image_bg.height = this.nextY + FOOT_ROOM;
    box_reply.image_red.visible = thread.isNeedReply();
    image_line.y = box_reply.y + box_reply.image_bg.height + LINE_GAP;
    this.rootHeight = image_line.y + END_GAP;
  }

  private addComment(row: Row<'tb_message'>, thread: StarMessage): void {
    const { box_reply } = this.view;
    const { name } = writerOf(row, thread);
    // The speaker stands first in chat; an artist's row of type ANSWER also names the player as
    // the one spoken to.
    const isAnswer = row.chat[0] === ARTIST && row.msg_type === ANSWER;
    const text = isAnswer
      ? `${orange(name)}回复${orange(playerName())}：${row.content}`
      : `${orange(name)}：${row.content}`;
    const comment = box_reply.addChild(new RichText());
    Object.assign(comment, this.style);
    comment.y = this.nextY + COMMENT_GAP;
    comment.innerHTML = text;
    // Grows by the height of the text alone: a first comment 20 high stands at 41 and leaves 51
    // here, so the second stands at 61.
    this.nextY += comment.textHeight;
    this.comments.push(comment);
  }

  private reply(): void {
    const { thread, replies } = this;
    if (!thread || replies.isOpen) return;
    if (thread.isEnd || !thread.isNeedReply()) {
      replies.lock();
      return;
    }
    // The choices must be set before open, which does nothing while the reply box has none.
    replies.setData(thread.type, thread.index, thread.lastChat?.next ?? []);
    replies.open();
  }

  protected override onDestroy(): void {
    // The thread can outlive the row and would go on calling it.
    this.thread?.off(EngineEvent.CHANGE, this, this.updateReply);
    super.onDestroy();
  }
}
