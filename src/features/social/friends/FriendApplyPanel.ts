/*
 * Lists the applications for friendship and accepts them all at once. The rows come from SocialMgr
 * and are drawn on opening and again after its count changes; accepting sends a request and leaves
 * the list alone until SocialMgr reports a change.
 */
import { app } from '../../../core/app';
import { timer } from '../../../engine';
import { TabPanelBase } from '../../../ui/page/TabPanelBase';
import { ApplicantRow, FULL } from './FriendApplyRow';
import { SocialMgr } from './SocialMgr';

const STEP = 80;

/** Those who want to be the player's friends. */
export class FriendApplyPanel extends TabPanelBase<'HaoYou_TJHYUI'> {
  protected override onOpen(): void {
    const { view, scope } = this;
    view.box_sq.visible = true;
    view.list_sq.itemRender = ApplicantRow;
    view.label_tips1.text = '没有好友申请';
    scope.tap(view.btn_tg, this.acceptAll);
    scope.listen(app.socialMgr, SocialMgr.APPLY_COUNT_CHANGED, () =>
      timer.callLater(this, this.showApplicants),
    );
    // The list is filled before openEffList is given it.
    this.showApplicants();
    this.openEffList(view.list_sq, 0, STEP);
  }

  protected override onClose(): void {
    this.view.box_sq.visible = false;
  }

  private showApplicants(): void {
    const { friendApplyArr } = app.socialMgr;
    this.view.list_sq.array = friendApplyArr;
    this.view.box_empty.visible = friendApplyArr.length === 0;
  }

  private acceptAll(): void {
    const { socialMgr } = app;
    const { friendApplyArr } = socialMgr;
    // Nothing is sent for an empty list or when the player has no room for friends. Otherwise one
    // call carries all the ids, joined as in "7|12".
    if (friendApplyArr.length === 0) app.showTip('没有好友申请哦！~');
    else if (socialMgr.isMaxCountFriend()) app.showTip(FULL);
    else app.network.call_add_friend(friendApplyArr.map(({ guid }) => guid).join('|'));
  }
}
