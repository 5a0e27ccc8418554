import { app } from '../../core/app';
import { TextHelper } from '../../core/text/TextHelper';
import { clock, type Node, type RichText, timer } from '../../engine';
import { HudPart } from '../HudPart';

/** So many wait at most; the last of them makes room for a new one. */
const QUEUE = 6;
const START = 545;
const REST = 8;
const LETTER = 18;
/** Pixels of a millisecond. */
const PACE = 0.06;
/** The bar stands this far above the middle of the screen. */
const ABOVE = 400;

/** What somebody has written, for the player to read. */
export interface ChatLine {
  type: number;
  chat_select: number;
  name: string;
  content: string;
}

type Announcement = Pick<ChatLine, 'name' | 'content'>;

/** What everybody is to read runs through a bar above all pages. */
export class Announcements extends HudPart {
  private readonly _noticeList: Announcement[] = [];
  private _isMarquee = false;
  private _txt_notice_width = 0;
  private bar!: Node;
  private text!: RichText;

  override open(): void {
    const { box_laba, txt_notice } = this.view;
    this.bar = box_laba;
    this.text = txt_notice;
    box_laba.visible = false;
    app.uiRoot.top.addChild(box_laba);
    this.scope.add(() => box_laba.destroy());
  }

  override layout(): void {
    timer.once(100, this, this.place);
  }

  add(announcement: Announcement): void {
    if (this._noticeList.length >= QUEUE) this._noticeList.pop();
    this._noticeList.push(announcement);
  }

  /** A frame: the text moves on, or the next one starts. */
  move(): void {
    if (!this._isMarquee) {
      this.start(this._noticeList.shift());
      return;
    }
    this.text.x -= PACE * clock.delta;
    if (this.text.x > -this._txt_notice_width) return;
    this._isMarquee = false;
    if (this._noticeList.length > 0) return;
    this.bar.visible = false;
    this.text.x = REST;
  }

  private start(announcement: Announcement | undefined): void {
    if (!announcement) return;
    const { name, content } = announcement;
    this._isMarquee = true;
    this.bar.visible = true;
    this.text.x = START;
    this.text.width = LETTER * (content.length + name.length);
    this.text.innerHTML = TextHelper.getServerName(TextHelper.getGongGaoText(content).msg);
    this._txt_notice_width = this.text.textWidth;
  }

  private place(): void {
    const { x, y } = this.view;
    this.bar.position.set(x, y - ABOVE - app.top_offsetY);
  }
}
