import { app } from '../../../core/app';
import { EngineEvent } from '../../../engine';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { FriendEntry } from './FriendEntry';
import { showPerson } from './showPerson';

/** Where the name stands behind a title, and without one. */
const NAME = [306, 208] as const;
/** Where the button for gifts stands, beside that of the chat or alone. */
const [BESIDE, ALONE] = [29, 77];
/** A button that the server does not answer works again after this time. */
const PATIENCE = 5000;

export const [TAKE, SEND] = [0, 1];

/** A friend in the list. */
export class FriendRow extends ItemViewBase {
  override readonly viewName = 'component.HaoYouT_1UI';
  /** Whether his gift is what matters here. */
  protected readonly isGiver: boolean = false;
  /** Another friend may come to the place of this one before the list is drawn anew. */
  private guid = '';
  private friend: FriendEntry | undefined;
  private readonly sending = this.scope.asking(this.showButtons, PATIENCE);
  private readonly taking = this.scope.asking(this.showButtons, PATIENCE);

  protected override onCreate(): void {
    const { view, scope, isGiver } = this;
    view.box_haoyou.visible = !isGiver;
    view.btn_recieve.visible = isGiver;
    scope.tap(view.btn_chat, this.talk);
    scope.tap(view.btn_send, this.send);
    scope.tap(view.btn_recieve, this.take);
    scope.tap(view.img_head, this.lookUp);
    scope.add(() => this.follow(undefined));
  }

  override set dataSource(friend: FriendEntry | null) {
    this.follow(friend ?? undefined);
    if (!friend) return;
    if (friend.guid !== this.guid) {
      this.sending.answered();
      this.taking.answered();
    }
    this.guid = friend.guid;
    this.show();
  }

  private follow(friend: FriendEntry | undefined): void {
    this.friend?.event.off(EngineEvent.CHANGE, this, this.show);
    this.friend = friend;
    friend?.event.on(EngineEvent.CHANGE, this, this.show);
  }

  private show(): void {
    const { view, friend } = this;
    if (!friend) return;
    showPerson(view, friend, ...NAME);
    view.image_chatRed.visible = friend.isNewChat && !friend.isNpc;
    view.btn_chat.visible = view.btn_line.visible = !friend.isNpc;
    view.btn_send.x = friend.isNpc ? ALONE : BESIDE;
    this.sending.answered(() => friend.isGift);
    this.taking.answered(() => !friend.isRecieve);
    this.showButtons();
  }

  private showButtons(): void {
    const { view, friend } = this;
    if (!friend) return;
    view.btn_send.disabled = friend.isGift || this.sending.isWaiting;
    view.btn_recieve.disabled = !friend.isRecieve || this.taking.isWaiting;
  }

  private talk(): void {
    const { friend, guid } = this;
    if (friend?.guid === guid) app.open(PageId.SOCIAL_CHAT, friend);
  }

  private send(): void {
    if (this.sending.ask(true, () => app.network.call_gift_friend(this.guid, SEND)))
      app.showTip('赠送成功！');
    this.showButtons();
  }

  private take(): void {
    if (app.socialMgr.isGiftMax) app.showTip('今日接收礼物已达上限！');
    else this.taking.ask(true, () => app.network.call_gift_friend(this.guid, TAKE));
    this.showButtons();
  }

  private lookUp(): void {
    if (!this.friend?.isNpc) app.queryInfoMgr.queryPlayInfo(this.guid);
  }
}

/** A friend whose gift waits. */
export class FriendGiftRow extends FriendRow {
  protected override readonly isGiver = true;
}
