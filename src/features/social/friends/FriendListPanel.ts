import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { PageId } from '../../../ui/registry/PageId';
import { FriendRow, SEND } from './FriendRow';
import { SocialMgr } from './SocialMgr';

/** When the rows of a new list come in, and the time from one to the next. */
export const ROWS = [300, 80] as const;

export const findFriends = (): void => void app.uiRoot.general.open(PageId.SOCIAL_ADD);

/** The player's friends, each of whom he can give something once a day. */
export class FriendListPanel extends TabPanelBase<'HaoYouUI'> {
  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_friend.visible = true;
    view.list_haoyou.itemRender = FriendRow;
    view.label_tips1.text = '没有好友';
    view.label_tips2.visible = false;
    view.label_chat.visible = true;
    scope.tap(view.btn_add, findFriends);
    scope.tap(view.label_chat, findFriends);
    scope.tap(view.btn_zengsong, this.sendAll);
    // Each friend who comes or goes tells it.
    scope.listen(app.socialMgr, SocialMgr.FRIEND_COUNT_CHANGED, () =>
      timer.callLater(this, this.showFriends),
    );
    this.showFriends();
  }

  protected override onClose(): void {
    this.view.box_friend.visible = false;
  }

  private showFriends(): void {
    const { list_haoyou, box_empty } = this.view;
    const { friendInfoArr } = app.socialMgr;
    list_haoyou.array = friendInfoArr;
    box_empty.visible = friendInfoArr.length === 0;
    this.openEffList(list_haoyou, ...ROWS);
  }

  private sendAll(): void {
    if (!app.socialMgr.checkSend()) {
      app.showTip('没有可赠送的好友！');
      return;
    }
    app.network.call_gift_friend('', SEND);
    app.showTip('赠送成功！');
  }
}
