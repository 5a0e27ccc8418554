/*
 * Draws one row of the list of private chats and opens the conversation when its button is tapped.
 * The row is reused: dataSource puts another chat into the same view and remembers its friend,
 * whom talk then hands to the page it opens. Without a chat the button does nothing.
 */
import { app } from '../../../core/app';
import { TextHelper } from '../../../core/text/TextHelper';
import { headPicture } from '../../../ui/display/headPicture';
import { getChengHaoSkin } from '../../../ui/display/pictures';
import { ItemViewBase } from '../../../ui/page/ItemViewBase';
import { PageId } from '../../../ui/registry/PageId';
import type { PrivateChat } from '../friends/SocialMgr';

/** Where the name stands behind a title, and without one. */
const [BEHIND_TITLE, ALONE] = [273, 192];

/** A friend with whom the player chats, and what was said last. */
export class PrivateChatRow extends ItemViewBase {
  override readonly viewName = 'component.LiaoTianT_SLUI';
  private friend: PrivateChat['f'] | undefined;

  protected override onCreate(): void {
    this.scope.tap(this.view.btn_chat, this.talk);
  }

  override set dataSource(chat: PrivateChat | null) {
    // Cleared along with the chat, so that a tap on an emptied row can't open the friend shown
    // before.
    this.friend = chat?.f;
    if (!chat) return;
    const { img_head, img_sex, img_ch, view_vip, txt_name, txt_msg } = this.view;
    const { head, sex, vip, name, titleID } = chat.f;
    // Stands in when headPicture yields no picture.
    img_head.skin = headPicture(head) || 'ui/tongyong/wpk_3.png';
    img_sex.skin = `ui/tongyong/${sex === 1 ? 'tu_nan' : 'tu_nv'}.png`;
    view_vip.font_lv.value = vip;
    txt_name.text = TextHelper.getPlayerName(name);
    txt_name.x = titleID ? BEHIND_TITLE : ALONE;
    // Hidden for the title 0, since the row may have shown somebody with a title before.
    img_ch.visible = titleID !== 0;
    if (titleID) img_ch.skin = getChengHaoSkin(titleID);
    txt_msg.text = chat.msg;
  }

  private talk(): void {
    const { friend } = this;
    const refresh = () => app.socialMgr.sendChatEvent();
    if (friend) app.uiRoot.general.open(PageId.SOCIAL_CHAT, (page) => page.setData(friend as never), refresh);
  }
}
