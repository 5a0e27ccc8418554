import { app } from '../../../core/app';
import { EngineEvent, type Node, tween, type ViewOf } from '../../../engine';
import { TemplateStore } from '../../../templates/TemplateStore';
import { Scope } from '../../../ui/page/Scope';

const MOVE = 200;
const PATIENCE = 5000;
const places = [0, 1, 2] as const;

interface Replies {
  readonly type: number;
  readonly index: number;
  /** Lines of `tb_message`, of which the player says one. */
  readonly ids: readonly number[];
}

/** Where the player chooses what to answer. It comes up from the lower edge of the screen. */
export class ArtistReplyBox {
  static readonly OPEN_Y = 967;
  /** Only its bar is in sight, or nothing. */
  static readonly CLOSE_Y = 1220;
  static readonly CLOSE_Y2 = 1320;

  private readonly scope: Scope<this> = new Scope(this);
  private readonly sending = this.scope.asking<Replies>(this.offerAgain, PATIENCE);
  private closedY: number = ArtistReplyBox.CLOSE_Y2;
  private opened = false;
  private replies: Replies | undefined;
  private last: Replies | undefined;

  constructor(
    owner: Pick<Scope<object>, 'add'>,
    private readonly view: ViewOf<'kit.ArtistFriendsUI'>['view_reply'],
    private readonly backdrop: Node,
  ) {
    owner.add(() => this.end());
    const { scope } = this;
    scope.tap(view.btn_send, this.send);
    view.box_bar.listen(EngineEvent.CLICK, this, this.turn);
    backdrop.listen(EngineEvent.CLICK, this, this.close);
    for (const i of places) scope.tap(view[`box_${i}`], this.choose, [i]);
    this.lock();
    this.rest(ArtistReplyBox.CLOSE_Y2);
    view.txt_prompt.text = '点击选择回复内容...';
  }

  get isOpen(): boolean {
    return this.opened;
  }

  /** Closes it at once, at one of its two places. */
  rest(closedY: number): void {
    this.closedY = closedY;
    this.opened = false;
    this.layout();
  }

  /** Stands where the screen has its edge now. */
  layout(): void {
    tween.clearAll(this.view);
    this.view.y = this.place;
    this.backdrop.visible = this.opened;
  }

  open(): void {
    this.move(true);
  }
  close(): void {
    this.move(false);
  }

  /** What the player can answer in a thread. */
  setData(type: number, index: number, ids: readonly number[]): void {
    const { view } = this;
    this.sending.answered();
    this.replies = { type, index, ids };
    view.btn_send.disabled = false;
    view.txt_prompt.text = '点击选择回复内容...';
    for (const i of places) {
      const row = TemplateStore.getMessageTempById(ids[i] ?? 0);
      view[`box_${i}`].visible = row !== null;
      view[`box_${i}`].txt_reply.text = row?.content ?? '';
    }
  }

  /** Nobody waits for an answer. */
  lock(): void {
    this.sending.answered();
    this.shut();
  }

  private get place(): number {
    return (this.opened ? ArtistReplyBox.OPEN_Y : this.closedY) + app.bottom_offsetY;
  }

  private shut(): void {
    // Nothing closes it once it is locked.
    this.close();
    this.replies = undefined;
    this.view.txt_prompt.text = '当前无法回复信息';
    this.view.btn_send.disabled = true;
  }

  private turn(): void {
    this.move(!this.opened);
  }

  private move(opened: boolean): void {
    if (!this.replies || opened === this.opened) return;
    this.opened = opened;
    this.backdrop.visible = opened;
    tween.clearAll(this.view);
    tween.to(this.view, { y: this.place }, MOVE);
  }

  private choose(place: number): void {
    const { replies } = this;
    const id = replies?.ids[place];
    if (!replies || !id) return;
    this.shut();
    this.last = replies;
    this.sending.ask(replies, () => app.network.call_star_msg(replies.type, replies.index, id));
  }

  /** The server has not taken the answer. */
  private offerAgain(): void {
    const { last } = this;
    if (last) this.setData(last.type, last.index, last.ids);
  }

  private send(): void {
    app.showTip('未编辑信息！~');
  }

  private end(): void {
    const { view, backdrop } = this;
    this.scope.end();
    tween.clearAll(view);
    view.box_bar.unlistenAll(this);
    backdrop.unlistenAll(this);
  }
}
