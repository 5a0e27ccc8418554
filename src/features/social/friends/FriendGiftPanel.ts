/*
 * Shows the gifts that wait and lets the player take them all at once. The list comes ready from
 * `SocialMgr` and is drawn anew each time the friends' data changes. Taking sends a request and
 * leaves the list alone: a gift drops out only when an update from the server clears its flag.
 */
import { app } from '../../../core/app';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { findFriends, ROWS } from './FriendListPanel';
import { FriendGiftRow, TAKE } from './FriendRow';
import { SocialMgr } from './SocialMgr';

/** The gifts of the friends, of which the player can take so many a day. */
export class FriendGiftPanel extends TabPanelBase<'HaoYouUI'> {
  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_gift.visible = true;
    view.list_lingqu.itemRender = FriendGiftRow;
    view.label_tips1.text = '尚无记录';
    view.label_tips2.visible = true;
    view.label_chat.visible = false;
    scope.tap(view.btn_lingqu, this.takeAll);
    scope.tap(view.btn_lingqu_add, findFriends);
    scope.listen(app.socialMgr, SocialMgr.FRIEND_INFO_CHANGED, this.showGifts);
    this.showGifts();
  }

  protected override onClose(): void {
    this.view.box_gift.visible = false;
  }

  private showGifts(): void {
    const { list_lingqu, box_empty } = this.view;
    const { giftInfoArr } = app.socialMgr;
    list_lingqu.array = giftInfoArr;
    box_empty.visible = giftInfoArr.length === 0;
    this.openEffList(list_lingqu, ...ROWS);
  }

  /**
   * The limit is tested before the empty list, so a player who has reached it hears of that even
   * if nothing waits.
   */
  private takeAll(): void {
    const { isGiftMax, giftInfoArr } = app.socialMgr;
    if (isGiftMax) app.showTip('今日接收礼物已达上限！');
    else if (giftInfoArr.length === 0) app.showTip('没有可接收的礼物！');
    else {
      app.network.call_gift_friend('', TAKE);
      app.showTip('接收成功！');
    }
  }
}
